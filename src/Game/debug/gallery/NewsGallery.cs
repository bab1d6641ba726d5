/*
 * Plays the menus' announcement boards, which BoardPage registers as scenes from the table Boards.
 * An entry is a routine that gets the page, opens its board, sets it up, waits for the board to
 * report its end and releases it. Announce holds this course for the variants of
 * task_PresentNewsDisp, which differ only in the callback they pass. Routines whose board needs
 * friends, a contest, films, pages or a publisher put the samples in place before they open it. No
 * routine here repeats itself; each runs through once and ends.
 */
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Game;

/// <summary>Shows the boards that announce something or give it, each in a scene of its own, again and again.</summary>
sealed class NewsGallery : IContent
{
    const GAME_NO_DEF Game = GAME_NO_DEF._614;

    /// <summary>
    /// The name completes the scene name, so "Season" becomes Gallery_News_Season. The empty
    /// callback of "Present" leaves the board in the mode that SetInit gives it.
    /// </summary>
    static readonly (string Name, Func<SceneObject, IEnumerator<Wait>> Show)[] Boards =
    [
        ("Season", GreetSeasons),
        ("SeasonGame", GiveSeasonGame),
        ("Game", ShowGame),
        ("Information", ShowInformation),
        ("Ingredients", ListIngredients),
        ("StatusCard", ExplainStatusCard),
        ("StampCard", PressStamp),
        ("Modes", PresentModes),
        ("Choice", ChooseNotices),
        ("Present", static page => Announce(page, static _ => { })),
        ("Event", static page => Announce(page, static board => board.SetChallengeEvent(Season._HALLOWEEN, Game, Icon))),
        ("Contest", static page => Announce(page, static board => board.SetMode_ChallegeContest(Game, Icon))),
        ("LogIn", static page => Announce(page, static board => board.SetMode_FBLogin())),
        ("Friends", static page => Announce(page, static board => board.SetMode_FBFriend())),
        ("Trial", static page => Announce(page, static board => board.SetMode_Otameshi())),
        ("Restaurant", static page => Announce(page, static board => board.SetMode(task_PresentNewsDisp.eMODE_DEF.RESTAURANT))),
    ];

    /// <summary>
    /// A property, so the icon is read when a board asks for it and not when the static table is
    /// built. It may be null.
    /// </summary>
    static Sprite? Icon => keluFunc_Menu.ReadKelu_MGIcon(Game);

    public void Register(Catalogue catalogue) => BoardPage.Register(catalogue, "Gallery_News_", Boards);

    static IEnumerator<Wait> GreetSeasons(SceneObject page)
    {
        // Goes by the numeric order of the enum, both ends included, so a season inserted between
        // them joins the round. Each dialog is released before the next one is entered.
        for (var season = Season._HALLOWEEN; season <= Season._SUMMER_FESTIVAL; season++)
        {
            var dialog = task_GetPresentDialog.Entry(task_GetPresentDialog.Template, page, new(0, 0, -10));
            // bOn is false for _SPRING alone; the other seasons in the range get true.
            dialog.SetMode_SeasonBG(season, bOn: season != Season._SPRING);
            yield return Wait.Until(dialog.IsEnd);
            dialog.Release();
        }
    }

    static IEnumerator<Wait> GiveSeasonGame(SceneObject page)
    {
        var present = task_SeasonMGGetFunc.SetInit_MG(task_SeasonMGGetFunc.Template, page, Game, Icon);
        yield return Wait.Until(present.CheckEnd);
        present.Release();
    }

    static IEnumerator<Wait> Announce(SceneObject page, Action<task_PresentNewsDisp> choose)
    {
        var board = task_PresentNewsDisp.SetInit(task_PresentNewsDisp.Template, page, new(0, 0, -10));
        board.SetBlackBoard();
        board.SetFadeOutOn();
        // Runs after the common settings, so a callback can still override them, and before the
        // first wait, so the board is set up before this routine gives up control.
        choose(board);
        yield return Wait.Until(board.CheckEnd);
        board.Release();
    }

    /// <summary>What the main menu could tell a player who has a network and a contest: a board, and later a toast.</summary>
    static IEnumerator<Wait> ChooseNotices(SceneObject page)
    {
        SampleFriends.Attach();
        // The contest has to begin before GetCurrentChallengeMG asks which game it is about; that
        // game then also chooses the icon.
        SampleContest.Begin();
        var contest = keluRankingServer.GetCurrentChallengeMG();
        var chooser = task_TopMenu_Kokuchi.EntryKokuchi(
            task_TopMenu_Kokuchi.Template, GAME_NO_DEF.NONE, contest, keluFunc_Menu.ReadKelu_MGIcon(contest));
        chooser.PAR_CHALLENGE_NOT_PLAY_RANKING_NORMAL = 100;
        // A fixed time instead of a check for the end: the board and the later toast have to fit
        // into these 12 seconds, because the chooser is released afterwards whatever it is
        // showing.
        yield return Wait.Seconds(12);
        chooser.Release();
    }

    static IEnumerator<Wait> ShowGame(SceneObject page)
    {
        var window = GetChallengeMG_Main.Entry(
            GetChallengeMG_Main.Template, page, new(0, 0, -10), GetChallengeMG_Main.ResourceLoad(Game)!);
        yield return Wait.Until(window.IsEnd);
        window.Release();
    }

    static IEnumerator<Wait> ShowInformation(SceneObject page)
    {
        // The pages are put in place before the board that shows them is entered.
        SamplePages.Show(SamplePages.Link, SamplePages.Question, SamplePages.Update);
        var board = task_InfoJson.EntryInfoBoard(task_InfoJson.Template, page, new(0, 0, -10));
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    /// <summary>With a publisher, who has an advert for it.</summary>
    static IEnumerator<Wait> ListIngredients(SceneObject page)
    {
        PublisherPlatform.Current = new SamplePublisher();
        var list = task_PopUp_FoodonInfo.SetInit(
            task_PopUp_FoodonInfo.Template, page, new(0, 0, -10), keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(list.CheckEnd);
        list.Release();
    }

    static IEnumerator<Wait> ExplainStatusCard(SceneObject page)
    {
        var popUp = PopUp_StatusCard.Entry(PopUp_StatusCard.Template, page, new(0, 0, -10), PopUp_StatusCard.POPUPMODE.FIRST);
        yield return Wait.Until(popUp.isEnd);
        popUp.Release();
    }

    /// <summary>The saved card stays as it is.</summary>
    static IEnumerator<Wait> PressStamp(SceneObject page)
    {
        var prize = GameSecret.Get_LoginBonus_RecipeOpen();
        // An array of one, so that Load has a slot to put the file in and the wait below can look
        // at the same slot.
        var dish = new QZ_FILE_SERVER_DATA?[1];
        LoginBonus_Main.Load(prize, dish);
        // An empty slot means there is nothing to wait for. Otherwise any state but LOAD ends the
        // wait, so the card also opens after a load that did not succeed.
        yield return Wait.Until(() => dish[0] == null || Menu_RecipeFood.IsLoad_RecipeFood(dish) != QZ_FILEIO_SERVER_STATE.LOAD);
        var card = LoginBonus_Main.EntrySkipSave(LoginBonus_Main.Template, page, new(0, 0, -10), prize, dish);
        // The card is waited for twice: first for the stamp to be pressed, then, once SetEscape
        // has sent it off, for its end. Without SetEscape between them nothing here would tell the
        // card to leave.
        yield return Wait.Until(card.IsPushStampEnd);
        card.SetEscape();
        yield return Wait.Until(card.IsEnd);
        card.Release();
    }

    /// <summary>With films, which have buttons only then.</summary>
    static IEnumerator<Wait> PresentModes(SceneObject page)
    {
        SampleFilms.Attach();
        // One set of buttons serves all five pop-ups, since each is entered with it. It is
        // therefore made before the loop and destroyed only after the last pop-up has been
        // released.
        var buttons = Menu_TopMenu_Button.Entry(Menu_TopMenu_Button.Template, page, Vector3.Zero);
        foreach (var mode in (Mode[])[Mode.CHALLENGE, Mode.DESIGN, Mode.RESTAURANT, Mode.RECIPEMOVIE, Mode.KELUMOVIE])
        {
            var popUp = task_PopUp_NewButton.Entry(task_PopUp_NewButton.Template, page, new(0, 0, -10), buttons, mode, false);
            popUp.SetPrefab(task_PopUp_NewButton.Load());
            // Only the restaurant's pop-up has this text switched off; it has to happen before the
            // wait, while the pop-up is being set up.
            if (mode == Mode.RESTAURANT) popUp.SetModeSelectTextActiveOff();
            yield return Wait.Until(popUp.isEnd);
            popUp.Release();
        }

        buttons.Object.Destroy();
    }
}
