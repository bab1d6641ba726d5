using static Kelu.Game._MenuSystem;
using static Kelu.Game.MAINMENU_INFO;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>
/// The game house, from which the player goes to a category of games. On the way in it may explain the weekly contest or
/// invite to the skill test.
/// </summary>
public sealed class MENU_GameHouse : Component
{
    public const string SceneName = "Menu_GameHouse";

    /// <summary>The chance in percent that the player is invited to the skill test.</summary>
    const int PER_FIRST_INFO = 40;

    const float RANKING_ICON_FADE_CNT = 10, ContestWidth = 360, SecondsPerAct = 3.4f;

    static readonly Vector3 POS_FIRST_INFO = new(0, 0, -8), POS_CONTEST_TEXT_BOARD = new(140, 290, -1);

    public qzMenu_Root m_compMenuRoot = null!;

    /// <summary>Null while there is no store.</summary>
    public task_SpriteButton StoreButton = null!;

    /// <summary>The attractions in the order of their kinds, without the contest.</summary>
    public SceneObject[] Attractions = [];

    GameHouseBooth[] _booths = [];
    task_SelectChallenge_Server _ranking = null!;
    MENUCHOICE_MODE _next = MENUCHOICE_MODE.NONE;
    bool _hasBegunWeek, _hasShownWeek;

    protected override void OnCreated()
    {
        _booths = [.. Attractions.Select((attraction, index) =>
            GameHouseBooth.Build(Object, GAMEHOUSE_KIND.CHALLENGE + index, attraction))];
    }

    protected override void OnStarted()
    {
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_GAMEPARK);
        SET_MM_CHALLENGE_IN();
        SET_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX.CHALLENGE);
        _ranking = task_SelectChallenge_Server.SetInit(Object, null);
        StartRoutine(Visit());
        StartRoutine(Perform());
    }

    static bool MayInvite() =>
        CHK_MM_MODE_UDEDAMESHI_CHALLENGE()
        && (!IS_SAVE_UDEDAMESHI_REBORN_OPEN(0)
            || (GET_SAVE_UDEDAMESHI_REBORN_EXP() == 0 && !IS_POPUP_DISP(POPUP_TYPE.UDEDAMESHI_CHALLENGE)));

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        task_TitleTag.SetInit(task_TitleTag.Template, Object, MENUCHOICE_MODE.GAME_HOUSE);

        bool isNewToContest = ContestExplanation.IsDue;
        if (isNewToContest) yield return Wait.For(StartRoutine(ContestExplanation.Show(Object)));
        if (_ranking.s_StartFuncEndFlag) yield return Wait.For(StartRoutine(BeginWeek()));
        if (!isNewToContest && _hasBegunWeek && !_hasShownWeek && qzRand.IsGetRandPer(PER_FIRST_INFO) && MayInvite())
            yield return Wait.For(StartRoutine(Invite()));

        if (_next == MENUCHOICE_MODE.NONE) Open();
        while (_next == MENUCHOICE_MODE.NONE)
        {
            yield return Wait.Frame;
            _next = ReadInput();

            // Nobody has to wait for the ranking server: the house is open meanwhile.
            if (_next != MENUCHOICE_MODE.NONE || _hasBegunWeek || !_ranking.s_StartFuncEndFlag) continue;
            var week = StartRoutine(BeginWeek());
            if (!week.IsDone) yield return Wait.For(week);
        }
        yield return Wait.For(StartRoutine(Leave(_next)));
    }

    void Open()
    {
        m_compMenuRoot.Set_ButtonAnimIn();
        StoreButton.SetButtonAnimIn();
        SetTouch(true);
    }

    /// <summary>Shows what a new week of the contest has brought, if there is one.</summary>
    IEnumerator<Wait> BeginWeek()
    {
        _hasBegunWeek = true;
        if (keluRankingServer.CheckRankingExist()) AnnounceContest();
        if (task_SelectChallenge_StartFunc.SetInit(Object, _ranking) is not { } start) yield break;
        _hasShownWeek = true;
        SetTouch(false);
        yield return Wait.Until(() => start.HasEnded);
        if (start.CheckGoItemStore()) _next = GoToStore();
        else if (start.CheckGoChallengeSelect())
        {
            MENU_SelectChallenge_Ranking.SetChallengeSceneChange_InitOpenRankingMG();
            _next = MENUCHOICE_MODE.CHALLENGE;
        }
        else
        {
            start.Release();
            SetTouch(true);
        }
    }

    /// <summary>One attraction after another, since a fair that moves everywhere is restless and dear to draw.</summary>
    IEnumerator<Wait> Perform()
    {
        int[] turns = [0, 3, 5, 2, 6, 4];
        for (int turn = 0; ; turn++)
        {
            yield return Wait.Seconds(SecondsPerAct);
            _booths[turns[turn % turns.Length]].Perform();
        }
    }

    /// <summary>Who accepts leaves at once.</summary>
    IEnumerator<Wait> Invite()
    {
        SET_POPUP_DISP(POPUP_TYPE.UDEDAMESHI_CHALLENGE);
        var invitation = task_PopUp_UdedameshiExp.Entry(task_PopUp_UdedameshiExp.Template, Object, UDE_EXP_PP_MODE.NORMAL);
        (invitation.m_vec3Pos, invitation.m_bUseBlackBoard) = (POS_FIRST_INFO, true);
        yield return Wait.Until(invitation.IsEnd);
        bool accepted = invitation.GetSelectButton() == task_keluDialog_2DCom.eBUTTON_SELECT.OK;
        SET_SAVE_UDEDAMESHI_REBORN_OPEN(accepted ? 1 : 0);
        invitation.Release();
        if (accepted) _next = Enter(GAMEHOUSE_KIND.CHALLENGE);
    }

    void AnnounceContest()
    {
        var board = Ui.Image(Object, UiSprites.Band(ContestWidth, 46, Slabs.Violet), name: "Contest")
            .Object.At(POS_CONTEST_TEXT_BOARD);
        Texts.On(board, eKELU_TEXT.CHA_MAIN_TITLE, Slabs.Violet, 22, width: ContestWidth - 50);
        task_CellFade.EntryTask_Kill(board, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, RANKING_ICON_FADE_CNT, useBase: true);
    }

    /// <summary>Where the player has just chosen to go, or NONE.</summary>
    MENUCHOICE_MODE ReadInput()
    {
        if (Array.Find(_booths, static booth => booth.WasPressed()) is { } booth) return Enter(booth.Kind);
        if (StoreButton.IsButtonTouch()) return GoToStore();
        if (m_compMenuRoot.Get_ButtonTouch() != QZ_MENU_ROOT_BUTTON.RETURN) return MENUCHOICE_MODE.NONE;
        return GET_TOP_CALL_MENU() == MENUCHOICE_MODE.MN_COMBI ? MENUCHOICE_MODE.MN_COMBI : MENUCHOICE_MODE.MAIN;
    }

    /// <summary>It opens on the shelf of this week's contest.</summary>
    static MENUCHOICE_MODE GoToStore()
    {
        MENU_ItemStore_OneKindData.SET_ITEM_STORE_LAST_SELECT_DATA_Challenge(keluRankingServer.GetCurrentChallengeID());
        return MENUCHOICE_MODE.ITEM_STORE;
    }

    MENUCHOICE_MODE Enter(GAMEHOUSE_KIND kind)
    {
        if (kind == GAMEHOUSE_KIND.PUZZLE) return MENUCHOICE_MODE.PICS_PUZZLE;
        SET_DEF_OPEN_CHALLENGE_SELECT_KIND(MENU_GameHouse_Tbl.GetCHALLENGE_SELECT_KIND(kind));
        return MENUCHOICE_MODE.CHALLENGE;
    }

    IEnumerator<Wait> Leave(MENUCHOICE_MODE next)
    {
        SetTouch(false);
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        SetMenuChoiceMode(MENUCHOICE_MODE.GAME_HOUSE, next);
    }

    void SetTouch(bool on)
    {
        foreach (var booth in _booths) booth.Button.SetButtonTouchOn(on);
        StoreButton.SetButtonTouchOn(on);
        m_compMenuRoot.SetButtonTouch(on);
    }
}
