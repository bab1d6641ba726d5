namespace Kelu.Game;

/// <summary>
/// Both top menus with all that surrounds them, and the older one as players find it who come from a very old version.
/// </summary>
sealed class OldMenuGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_TopMenu_Online", static () => OpenOnline("Menu_TopMenu2"));
        catalogue.Scene("Gallery_OldTopMenu_Online", static () => OpenOnline("Menu_TopMenu"));
        catalogue.Scene("Gallery_OldTopMenu_Locked", static () => Open("Menu_TopMenu", ComeFromOldVersion));
    }

    static void Open(string menu, Action prepare) => Ui.Group(null, "Page").Add(new Way { Menu = menu, Prepare = prepare });

    static void OpenOnline(string menu)
    {
        // Without a network at the start, its recipes would be free.
        SampleFriends.Attach();
        Open(menu, GoOnline);
    }

    static void ComeFromOldVersion()
    {
        SampleFilms.Attach();
        keluSaveData.SET_TOPMENU_BUTTON_GAMEPARK();
    }

    static void GoOnline()
    {
        SampleFilms.Attach();
        SwapGallery.Configure(FB_RENTAL_LIMIT_MODE.ALL);
        DevicePlatform.Current = new SampleGameService { AnswersAtOnce = true };
        SampleContest.Begin();
        foreach (string server in (string[])["links", "assets"]) Servers.Current.Set(server, "http://localhost/");
        _MenuSystem.SET_JSON_STOREURL_JX10("http://localhost/sibling");
        _MenuSystem.SET_MM_VERSION_JSON(2);
        _MenuSystem.SET_MM_AGE(_MenuSystem.AGE_KOUKOKU_OFF);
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
