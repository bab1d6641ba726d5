using static Kelu.Game._MenuSystem;
using static Kelu.Game.eKELU_TEXT;
using Season = Kelu.Game.keluEvent_Season.EVENT_MODE_DEF;

namespace Kelu.Game;

/// <summary>
/// Chooses what the main menu announces when it opens: at most one thing on a board, and at most one in a toast that follows the
/// menu's title. Its owner asks whether the player wants to go there.
/// </summary>
public sealed partial class task_TopMenu_Kokuchi : Component
{
    /// <summary>What is announced on the board.</summary>
    public enum eKOKUCHI_MODE { NONE, CHALLENGE = 2, FB_LOGIN, MAX }

    const int LongestToast = 3;

    static readonly Vector3 VEC_PRESENT_KOKUCHI = new(0, 0, -10);

    /// <summary>From Halloween on.</summary>
    static readonly eKELU_TEXT[] SeasonToasts =
    [
        PRE_HALLOWEEN_CHALLENGE, PRE_CHRISTMAS_CHALLENGE, PRE_NEW_YEAR_CHALLENGE, PRE_VALENTINE_CHALLENGE, PRE_SPRING_CHALLENGE,
        PRE_MOTHERS_DAY_CHALLENGE, PRE_FATHERS_DAY_CHALLENGE, PRE_SUMMER_FES_CHALLENGE,
    ];

    eKOKUCHI_MODE m_eKokuchiMode;
    bool m_bTouchOn;
    Routine? _show;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_TopMenu_Kokuchi)).Add<task_TopMenu_Kokuchi>().Object);

    /// <param name="eGetEventMG">The game that the menu gives to the player now, if any.</param>
    /// <param name="eContestMG">This week's contest, if any.</param>
    public static task_TopMenu_Kokuchi EntryKokuchi(
        SceneObject template, GAME_NO_DEF eGetEventMG, GAME_NO_DEF eContestMG, Sprite? spriteContest)
    {
        var chooser = Placing.Copy<task_TopMenu_Kokuchi>(template, null);
        (chooser.m_eGetEventMG, chooser.m_eKokuchi_ContestMG, chooser.m_sprite_KokuchiMG) =
            (eGetEventMG, eContestMG, spriteContest);
        return chooser;
    }

    /// <summary>Where the player wants to go, once they have said so.</summary>
    /// <param name="eEventMode">The running season, if the choice took notice of it.</param>
    public eKOKUCHI_MODE IsTouchOn(out Season eEventMode)
    {
        eEventMode = m_bTouchOn ? m_eEventMode : Season.NONE;
        return m_bTouchOn ? m_eKokuchiMode : eKOKUCHI_MODE.NONE;
    }

    /// <summary>Whether the board is done with. A toast goes by itself.</summary>
    public bool IsEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_eKokuchiMode = IS_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.TOPMENU_KOKUCHI) ? eKOKUCHI_MODE.NONE
            : IsLogInDue(onBoard: true) ? eKOKUCHI_MODE.FB_LOGIN
            : IsChallengeDue(onBoard: true) ? eKOKUCHI_MODE.CHALLENGE
            : eKOKUCHI_MODE.NONE;
        _show = StartRoutine(ShowBoard());
        var title = task_TitleTag.SetInit(task_TitleTag.Template, Object, MENUCHOICE_MODE.MAIN);
        if (title == null) ShowToast();
        else title.SetCallBack(ShowToast);
    }

    IEnumerator<Wait> ShowBoard()
    {
        if (m_eKokuchiMode == eKOKUCHI_MODE.NONE) yield break;
        SET_POPUP_DISP(MAINMENU_INFO.POPUP_TYPE.TOPMENU_KOKUCHI);
        var board = task_PresentNewsDisp.SetInit(task_PresentNewsDisp.Template, Object, VEC_PRESENT_KOKUCHI);
        board.SetBlackBoard();
        board.SetFadeOutOn();
        if (m_eKokuchiMode == eKOKUCHI_MODE.FB_LOGIN) board.SetMode_FBLogin();
        else board.SetMode_ChallegeContest(m_eKokuchi_ContestMG, m_sprite_KokuchiMG);
        yield return Wait.Until(board.CheckEnd);
        m_bTouchOn = board.CheckOKEnd();
        board.Release();
    }

    void ShowToast()
    {
        if (ChooseToast() is not { } text || keluTextTable.Get(text) is not { Length: > 0 } words) return;
        int lines = words.AsSpan().Count('\n') + 1;
        if (lines > LongestToast)
        {
            qzDebug.Warning("改行が多すぎです。\n" + words);
            return;
        }

        var toast = task_TitleTag.SetInit_Board(task_TitleTag.Template, Object, words, TOAST_BORD_TYPE.RESTAURANT);
        if (lines > 1) toast.SetLineToScale((task_TitleTag.LINE_DEF)lines);
    }

    eKELU_TEXT? ChooseToast() =>
        IsChallengeDue(onBoard: false) ? _isSeasonGame ? SeasonToasts[(int)m_eEventMode - 1] : TMN_CHALLENGE_RANKING
        : IsLogInDue(onBoard: false) ? FB_GET_ITEM
        : TopMenuNotices.IsFriendsDue(PAR_FB_FRIEND) ? FB_INVITE_KOKUCHI
        : TopMenuNotices.IsTrialDue(PAR_OTAMESHI) ? OTM_KOKUCHI
        : TopMenuNotices.IsPresentDue(PAR_PRESENT) ? PRE_SETSUMEI
        : null;
}
