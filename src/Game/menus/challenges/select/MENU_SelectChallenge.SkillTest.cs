using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

// The skill tests are a course: each play brings points, and each full level opens the next game that the player lacks.
public sealed partial class MENU_SelectChallenge
{
    const float CIRCLE_KIRA_WAIT_FRM = 90, RingRadius = 45, RingScale = 0.5f;

    /// <summary>In front of a panel's darkness.</summary>
    const float WonGameZ = -10;

    public task_SpriteButton SkillTestButton = null!;

    static bool IsCourseOpen => _MenuSystem.CHK_MM_MODE_UDEDAMESHI_CHALLENGE()
        && GET_SAVE_UDEDAMESHI_REBORN_LV() < keluChallenge_Tbl.GetUdedameshiExpTblMax();

    bool IsCourse => s_SelectKind == CHALLENGE_SELECT_KIND.NORMAL && IsCourseOpen;

    /// <summary>When the program ends between a skill test and this scene, its points count all the same.</summary>
    internal static void SettleAtTheEnd()
    {
        if (!_MenuSystem.CHK_UDEDAMESHI_UNCOUNTED() || !IsCourseOpen) return;
        if (keluGameInfo.GET_CHALLENGE_HIGH_SCORE_ON()) _MenuSystem.SET_UDEDAMESHI_NEW_RECORD();
        task_PopUp_GetPoint.Earn();
    }

    void ShowSkillTestButton()
    {
        if (IsCourse) SkillTestButton.SetButtonAnimIn();
        else SkillTestButton.SetButtonAnimOut();
    }

    /// <summary>
    /// Explains the course at the first visit. Who comes to another category before anybody has spoken of it is taken to know it.
    /// </summary>
    IEnumerator<Wait> ExplainCourse()
    {
        bool isFirstVisit = !s_InitPopUpNotDispFlag || _MenuSystem.GET_MENU_MODE_CALLME_ORIGIN() == MENUCHOICE_MODE.MAIN;
        bool isDue = isFirstVisit && IsCourse && !IS_SAVE_UDEDAMESHI_REBORN_OPEN(1);
        if (!isDue && (s_InitPopUpNotDispFlag || IS_SAVE_UDEDAMESHI_REBORN_OPEN(0))) yield break;

        if (isDue) yield return Wait.For(StartRoutine(ShowPoints(darkens: true)));
        SET_SAVE_UDEDAMESHI_REBORN_OPEN(0);
        SET_SAVE_UDEDAMESHI_REBORN_OPEN(1);
        // One explanation a visit is enough.
        s_InitPopUpNotDispFlag = true;
    }

    IEnumerator<Wait> ShowPoints(bool darkens)
    {
        var board = task_PopUp_UdedameshiExp.Entry(task_PopUp_UdedameshiExp.Template, Object, UDE_EXP_PP_MODE.ONLY_BATSU);
        (board.m_vec3Pos, board.m_bUseBlackBoard) = (POS_POPUP_BASE, darkens);
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }

    /// <summary>Shows something in place of the panel, which then opens again.</summary>
    IEnumerator<Wait> InPlaceOfPanel(Game game, IEnumerator<Wait> reading)
    {
        s_DispTask.SetOutAnim();
        yield return Wait.Until(s_DispTask.CheckEnd);
        s_DispTask.Release();
        yield return Wait.For(StartRoutine(WithoutOwnButtons(reading)));
        OpenPanel(game);
    }

    /// <summary>Counts the points of the play that has just ended, and hands over what they have won.</summary>
    IEnumerator<Wait> CountPoints()
    {
        int level = GET_SAVE_UDEDAMESHI_REBORN_LV();
        if (GET_SAVE_UDEDAMESHI_REBORN_EXP() == 0) LogCourse(KELU_GAI_ACTION.eACTION_START);
        var points = task_PopUp_GetPoint.Entry(task_PopUp_GetPoint.Template, Object);
        points.SetCircleKira(FrontEffects.CircleSparkle);
        yield return Wait.Until(() => points.HasSaved);
        _MenuSystem.CLR_UDEDAMESHI_INFO_DAT();
        yield return Wait.Until(points.IsEnd);
        points.Release();
        foreach (int row in points.Won)
            yield return Wait.For(StartRoutine(Present(_games.Find(game => game.Row == row)!, level++)));
    }

    /// <summary>The games belong to the player at once. Presenting them only shows it.</summary>
    internal static IReadOnlyList<int> WinGames(int levels)
    {
        var won = new List<int>();
        while (won.Count < levels && keluChallenge_Tbl.GetMGOpenUdedameshi() is var row and not NoRow)
        {
            keluGameInfo.SetChallengScore(row, keluGameInfo.CHALLENGE_SCORE_OPEN);
            won.Add(row);
            LogCourse(KELU_GAI_ACTION.eACTION_GET);
        }
        return won;
    }

    IEnumerator<Wait> Present(Game game, int level)
    {
        var board = task_PopUp_UdedameshiExp.Entry(task_PopUp_UdedameshiExp.Template, Object, UDE_EXP_PP_MODE.CONGRATS,
            keluChallenge_Tbl.GetEnumNo(game.Row));
        (board.m_vec3Pos, board.m_nLv) = (POS_POPUP_BASE, level);
        yield return Wait.Until(board.IsEnd);
        board.Release();

        var button = game.Button.Object;
        game.Button.Show(OfferOf(game.Row));
        button.LocalPosition = button.LocalPosition.WithZ(WonGameZ);
        FrontStage.CheerOfKelu();
        yield return Wait.Until(task_ModelEffect_In.Entry(button, eME_IN_MODE._001_001).Finish);
        var place = button.Position;
        var ring = eff_PT_CircleKira.Entry(FrontEffects.CircleSparkle, null, place.X, place.Y + 10, -20, RingRadius, RingRadius,
            in_fMaxFrame: 30, in_fMaxApp: 10, in_bDisp: true);
        ring.SetScale(RingScale);
        yield return FrameCounter.Frames(CIRCLE_KIRA_WAIT_FRM);
        yield return Wait.Until(() => ring == null);
        button.LocalPosition = button.LocalPosition.WithZ(0);
    }

    static void LogCourse(KELU_GAI_ACTION action) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_UDEDAMESHI, action, KELU_GAI_LABEL.eLABEL_NONE);
}
