namespace Kelu.Game;

/// <summary>Both top menus with all that surrounds them, and the older one as players find it who come from a very old version.</summary>
sealed class OldMenuGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_TopMenu_Online", static () => Open("Menu_TopMenu2", GoOnline));
        catalogue.Scene("Gallery_OldTopMenu_Online", static () => Open("Menu_TopMenu", GoOnline));
        catalogue.Scene("Gallery_OldTopMenu_Locked", static () => Open("Menu_TopMenu", ComeFromOldVersion));
    }

    static void Open(string menu, Action prepare) => Ui.Group(null, "Page").Add(new Way { Menu = menu, Prepare = prepare });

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
        public string Menu = null!;
        public Action Prepare = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            Prepare();
            After(0.1f, () => Launch.Open(Menu));
        }
    }
}
