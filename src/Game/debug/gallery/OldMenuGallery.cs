namespace Kelu.Game;

/// <summary>The older top menu with all that surrounds it, and as players find it who come from a very old version.</summary>
sealed class OldMenuGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_OldTopMenu_Online", static () => Open(GoOnline));
        catalogue.Scene("Gallery_OldTopMenu_Locked", static () => Open(ComeFromOldVersion));
    }

    static void Open(Action prepare) => Ui.Group(null, "Page").Add(new Way { Prepare = prepare });

    static void ComeFromOldVersion()
    {
        SampleFilms.Attach();
        keluSaveData.SET_TOPMENU_BUTTON_GAMEPARK();
    }

    static void GoOnline()
    {
        SampleFilms.Attach();
        SampleFriends.Attach();
        SwapGallery.Configure(FB_RENTAL_LIMIT_MODE.ALL);
        DevicePlatform.Current = new SampleGameService { AnswersAtOnce = true };
        SampleContest.Begin();
        Servers.Current.Set("links", "http://localhost/");
        _MenuSystem.SET_JSON_STOREURL_JX10("http://localhost/sibling");
        _MenuSystem.SET_MM_VERSION_JSON(2);
    }

    sealed class Way : Component
    {
        public Action Prepare = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            Prepare();
            After(0.1f, static () => Launch.Open("Menu_TopMenu"));
        }
    }
}
