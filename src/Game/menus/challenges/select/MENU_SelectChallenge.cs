/*
 * Carries one visit to the challenge screen, from the choice of its category to the change of
 * scene. OnCreated settles the category and builds the buttons; OnStarted turns touch off and
 * starts Visit, the routine in which the rest of the stay takes place. Visit shows the
 * explanations that are due, goes back to a game if the player was sent to one, and then lets
 * React turn touches into routines until _isLeaving is set. Leave stores what the next scene, or
 * the next visit here, has to know.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>
/// The challenges of one category. A game that is touched opens its panel, from which it is played for a coin; after the play
/// the screen opens with that panel again.
/// </summary>
public sealed partial class MENU_SelectChallenge : Component
{
    public const string SceneName = "Menu_SelectChallenge";

    const float IconOfKindScale = 0.62f, IconOfKindSpeed = 10, IconOfKindSway = 7;

    /// <summary>The page number with which screens tell one another a game.</summary>
    internal const int GamePage = 5;

    /// <summary>
    /// A smaller Z lies nearer to the viewer: the darkness at -8 covers the games, pop-ups at -11
    /// stand before it, and a game's panel at -20 stands before both.
    /// </summary>
    static readonly Vector3 P_Z_BLACK_BOARD = new(0, 0, -8), POS_POPUP_BASE = new(0, 0, -11),
        POS_EVERYPLAY_BUTTON_BOARD = new(-364, -24, -8);

    public qzMenu_Root m_cmpLinkedMenuRoot = null!;
    public SceneObject Wall = null!, Frame = null!, TitlePlace = null!, p_BoadBase = null!, p_ScrollParentObj = null!,
        CategoryPlace = null!;
    public qzFontText p_FontTask = null!;

    /// <summary>Where the publisher's advert goes while a panel is open.</summary>
    public SceneObject rect = null!;

    public task_SpriteButton StoreButton = null!;
    public task_HaveCoinBoard Purse = null!;

    CHALLENGE_SELECT_KIND s_SelectKind;
    /// <summary>
    /// _isLeaving is set by Leave and StartGame and not taken back, as the scene ends after either.
    /// </summary>
    bool s_FirstMGDispFlag, s_InitPopUpNotDispFlag, _isLeaving;
    /// <summary>
    /// The row of the panel opened last, or NoRow when the store is entered by the screen's own
    /// button. Leave passes it on when the way leads to the store.
    /// </summary>
    int s_ChallengeTblNo = NoRow;
    task_SelectChallenge_Server s_ServerTask = null!;
    MENU_SelectChallengeCategory s_SelCategory = null!;
    task_EveryplayButton_Board s_task_EveryplayButton_Board = null!;

    static bool IsAfterGame => GET_MENU_MODE_CALLME() is GO_GAME or GO_GAME_SCENE or MGRESULT;

    /// <summary>Whether the player has been sent to one game.</summary>
    bool Check_FirstStartMGDisp => IsAfterGame
        || (GET_MENU_MODE_CALLME() == ITEM_STORE || s_FirstMGDispFlag) && GET_MENU_PAGE_NO_EX(GamePage) > NoRow;

    protected override void OnCreated()
    {
        // Read and cleared at once, so that it counts for one visit. It must come before the
        // choice of the category, because Check_FirstStartMGDisp looks at it.
        s_FirstMGDispFlag = GET_CHALLENGE_INIT_MG_DISP();
        SET_CHALLENGE_INIT_MG_DISP(false);
        // A category that was asked for comes first, then that of the game the player was sent to,
        // and last that of the present ranking. The request is cleared below, or it would also
        // decide the next visit.
        s_SelectKind = GET_DEF_OPEN_CHALLENGE_SELECT_KIND() is var asked and not CHALLENGE_SELECT_KIND.NONE ? asked
            : Check_FirstStartMGDisp ? keluChallenge_Tbl.GetSelectKind(GET_MENU_PAGE_NO_EX(GamePage))
            : MENU_SelectChallenge_Ranking.GetNowRankingKind();
        SET_DEF_OPEN_CHALLENGE_SELECT_KIND(CHALLENGE_SELECT_KIND.NONE);
        // Holds back the explanations of contest and recording when the player returns from a play
        // or came by way of the main menu.
        s_InitPopUpNotDispFlag = IsAfterGame || GET_MENU_MODE_CALLME_ORIGIN() == MAIN;
        keluEveryPlay.SetStatusSaveCombin();
        // Needs the category, so it cannot move above the choice.
        AddGames();
        Furnish();
    }

    protected override void OnStarted()
    {
        if (IsAfterGame) SoundManager.playBGM(BGM.TITLE);
        qzGCConnectCheck.Init(qzGCConnectCheck.Template);
        if (GET_MENU_MODE_CALLME() != GAME_HOUSE) keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_GAMEPARK);
        keluGAI.LogScreen(keluChallenge_Tbl.GetGAI_Enum(s_SelectKind));
        SET_MM_CHALLENGE_IN();
        // Keeps the buttons dead while the curtain opens and explanations run. It reaches into the
        // category bar and the recording button, which Furnish has made by now.
        SetTouch(false);
        StartRoutine(Visit());
    }

    protected override void OnUpdate() => Purse.SetCoinDisp();

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        // The panel's loop asks this task at each poll, so it must exist before any game is
        // opened.
        s_ServerTask = task_SelectChallenge_Server.SetInit(Object, null);
        if (!s_InitPopUpNotDispFlag && ContestExplanation.IsDue)
            yield return Wait.For(StartRoutine(ContestExplanation.Show(Object)));
        // May set s_InitPopUpNotDispFlag, and the explanation of recording is then left for
        // another visit. The order of the two thus decides which is shown first.
        yield return Wait.For(StartRoutine(ExplainCourse()));
        if (!s_InitPopUpNotDispFlag && RecordingExplanation.IsDue)
            yield return Wait.For(StartRoutine(RecordingExplanation.Show(Object, POS_POPUP_BASE.Z)));
        MarkContest();
        // ReturnToGame brings in the screen's own buttons itself, after the points have been
        // counted.
        if (Check_FirstStartMGDisp) yield return Wait.For(StartRoutine(ReturnToGame()));
        else ShowOwnButtons();

        while (!_isLeaving) yield return this.Answer(React, SetTouch);
    }

    IEnumerator<Wait> ReturnToGame()
    {
        int row = GET_MENU_PAGE_NO_EX(GamePage);
        // Put up before the points are counted and then handed to OpenGame, which uses it instead
        // of a second one and removes it when the panel closes.
        var darkness = Darken();
        if (GET_MENU_MODE_CALLME() == MGRESULT && IsCourse) yield return Wait.For(StartRoutine(CountPoints()));
        // Clears the mark whether or not points were counted, so that SettleAtTheEnd does not
        // count this play later.
        CLR_UDEDAMESHI_UNCOUNTED();
        ShowOwnButtons();
        // A row that is not among this category's games leads to the first place instead.
        yield return Wait.For(StartRoutine(OpenGame(_games.Find(game => game.Row == row) ?? _games[0], darkness)));
    }

    void ShowOwnButtons()
    {
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        ShowStoreButton(true);
        ShowSkillTestButton();
        s_task_EveryplayButton_Board.SetStartFunc(null);
    }

    /// <summary>Takes the screen's own buttons away while the player reads.</summary>
    IEnumerator<Wait> WithoutOwnButtons(IEnumerator<Wait> reading)
    {
        m_cmpLinkedMenuRoot.Set_ButtonAnimOut();
        StoreButton.SetButtonAnimOut();
        SkillTestButton.SetButtonAnimOut();
        s_task_EveryplayButton_Board.SetOut();
        // ShowPoints and ChangeRecording are iterators: none of their steps run until they are
        // started here, after the buttons have been sent away.
        yield return Wait.For(StartRoutine(reading));
        ShowOwnButtons();
    }

    void Furnish()
    {
        p_FontTask.SetText(keluTextTable.Get(MENU_GameHouse_Tbl.GetNameEnum(s_SelectKind)));
        ChallengeColors.Dress(Frame, p_FontTask, s_SelectKind, ChallengeColors.SeasonNow);
        if (s_SelectKind != CHALLENGE_SELECT_KIND.SHOP) ShowKind();
        p_BoadBase.Active = s_SelectKind != CHALLENGE_SELECT_KIND.SHOP;
        // The shops stand on a square of their own in place of the board, which is why the board
        // is hidden for them.
        if (s_SelectKind == CHALLENGE_SELECT_KIND.SHOP) ShopSquare.Build(Wall, p_ScrollParentObj);
        else if (s_SelectKind == CHALLENGE_SELECT_KIND.SEASON) Decorate();
        s_SelCategory = MENU_SelectChallengeCategory.entryCategoryJumpBtn(CategoryPlace, Vector3.Zero, s_SelectKind);
        // The bar is hidden rather than left out, because React and SetTouch use it in either
        // case.
        s_SelCategory.Object.Active = GET_MENU_MODE_CALLME_ORIGIN() != MAIN;
        s_task_EveryplayButton_Board =
            task_EveryplayButton_Board.SetInit(Object, POS_EVERYPLAY_BUTTON_BOARD, task_EveryplayButton_Board.TYPE_.TATE);
    }

    /// <summary>The category's own icon at the end of the title.</summary>
    void ShowKind()
    {
        var icon = Data_GameHouseChallengeIcon.GetIconData(Data_GameHouseChallengeIcon.Template, s_SelectKind)!;
        var sign = Ui.Image(TitlePlace, icon).Object.Scaled(IconOfKindScale, IconOfKindScale, 1);
        task_ModelEffect_Yureru.Entry(sign, eMODELEFFECT_MODE_DEF.ROT_Z, IconOfKindSpeed, IconOfKindSway);
    }

    void Decorate()
    {
        // Puts one pair on each side. The popper at x -214 keeps its direction, and the one at 214
        // is mirrored by the scale of -1, so the two face each other.
        foreach (int side in (int[])[-1, 1])
        {
            Ui.Picture(p_ScrollParentObj, "party_popper", 62).Object.At(side * 214, 118, 0).Scaled(-side, 1, 1);
            Ui.Picture(p_ScrollParentObj, "red_paper_lantern", 62).Object.At(side * 162, 68, 0);
        }
    }

    /// <summary>Who has come from the store gets back there by the return button.</summary>
    void ShowStoreButton(bool on)
    {
        if (on && !CHK_COME_ITEM_STORE()) StoreButton.SetButtonAnimIn();
        else StoreButton.SetButtonAnimOut();
    }

    /// <summary>What the player's last touch leads to; null while there was none.</summary>
    IEnumerator<Wait>? React()
    {
        // Games are asked first, so a touched game wins over the other buttons. A game that can be
        // bought but is not yet open also gets its panel; places without a game go to Refuse.
        if (_games.Find(static game => game.Button.GetButtonTask().IsButtonTouch()) is { } touched)
            return keluChallenge_Tbl.CheckCanBuy(touched.Row) ? OpenGame(touched) : Refuse(touched);
        if (m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) return Leave(ReturnTarget());
        if (StoreButton.IsButtonTouch())
        {
            // Forgets a panel opened earlier in this visit. With NoRow the way back from the store
            // leads to the category only, not to that game.
            s_ChallengeTblNo = NoRow;
            return GoToStore(keluChallenge_Tbl.GetFirstMGTblNo(s_SelectKind));
        }
        // No panel is open here, so the explanation has to bring its own darkness.
        if (SkillTestButton.IsButtonTouch()) return WithoutOwnButtons(ShowPoints(darkens: true));
        if (s_task_EveryplayButton_Board.CheckNowAnim()) return WithoutOwnButtons(ChangeRecording(darkens: true));
        return s_SelCategory.getCategoryChangeScene() is var other and not NONE ? Leave(other) : null;
    }

    void SetTouch(bool on)
    {
        // The games' own buttons are switched only here; while a panel is open they stay off and
        // SetOwnTouch alone is used.
        foreach (var game in _games) game.Button.Set_ButtonTouchOn(on);
        SetOwnTouch(on);
        s_SelCategory.setCategoryChangeBtnOn(on);
    }

    /// <summary>Switches the buttons that also serve while a panel is open.</summary>
    void SetOwnTouch(bool on)
    {
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
        StoreButton.SetButtonTouchOn(on);
        SkillTestButton.SetButtonTouchOn(on);
        if (on) s_task_EveryplayButton_Board.SetButtonTouchOn();
        else s_task_EveryplayButton_Board.SetButtonTouchOff();
    }

    IEnumerator<Wait> ChangeRecording(bool darkens)
    {
        // Beside an open panel the darkness is there already, and a second one would darken the
        // screen twice.
        var darkness = darkens ? Darken() : null;
        s_task_EveryplayButton_Board.OpenSettings();
        yield return Wait.Until(() => !s_task_EveryplayButton_Board.CheckNowAnim());
        if (darkness != null) keluFunc_Menu.CloseKelu_BlackBoard(darkness);
    }

    /// <summary>Says when the game comes, if that is known; else it only wobbles.</summary>
    IEnumerator<Wait>? Refuse(Game game)
    {
        // An empty place has no row to look a week up by, so it is sorted out before the table is
        // asked.
        if (game.Row != NoRow && keluChallenge_Tbl.WeekOf(game.Row) is var week && PopUp_EventStartTimeKokuchi.IsDue(week))
            return WithoutOwnButtons(PopUp_EventStartTimeKokuchi.Show(Object, P_Z_BLACK_BOARD, game.Icon, week));
        // The wobble runs by itself. Returning null tells the caller that there is no routine to
        // wait for.
        task_QuestionTouchAnim.SetInit(game.Button.GetButtonTask().Content);
        return null;
    }

    /// <summary>
    /// Not an iterator itself: the store's selection is set as soon as this is called, and the
    /// caller receives the routine of Leave to run.
    /// </summary>
    IEnumerator<Wait> GoToStore(int row)
    {
        MENU_ItemStore_OneKindData.SET_ITEM_STORE_LAST_SELECT_DATA_Challenge(row);
        return Leave(ITEM_STORE);
    }

    IEnumerator<Wait> Leave(MENUCHOICE_MODE next)
    {
        // Set before the first wait, so that the loops which started this routine end once it is
        // done.
        _isLeaving = true;
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        SET_MENU_PAGE_NO_EX(GamePage, 0);
        // Only the store sends the player back to the same spot. OnCreated then reads the category
        // as the one asked for, and a row above NoRow makes Visit open that game's panel.
        if (next == ITEM_STORE)
        {
            SET_DEF_OPEN_CHALLENGE_SELECT_KIND(s_SelectKind);
            SET_MENU_PAGE_NO_EX(GamePage, s_ChallengeTblNo);
        }
        SetMenuChoiceMode(CHALLENGE, next);
    }

    static MENUCHOICE_MODE ReturnTarget()
    {
        // Comes before the other cases, so that a visit from the store returns there whatever menu
        // was opened first.
        if (CHK_COME_ITEM_STORE()) return ITEM_STORE;
        var target = GET_TOP_CALL_MENU() switch
        {
            MAIN or GAME_HOUSE or MN_COMBI => GAME_HOUSE,
            CHALLENGE => MAIN,
            _ => GET_MENU_MODE_CALLME_ORIGIN(),
        };
        // An origin that cannot be returned to becomes the game house: if the top menu is none of
        // those listed and the origin is CHALLENGE, the player would otherwise land on this same
        // screen again.
        return target is NONE or CHALLENGE or ITEM_STORE ? GAME_HOUSE : target;
    }
}
