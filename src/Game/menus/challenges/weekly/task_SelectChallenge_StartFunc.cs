namespace Kelu.Game;

/// <summary>
/// What the weekly contest has to show when a visit begins: last week's result, the bonus cards, this week's game and an
/// invitation to the social network. Its owner acts on the ending and releases it.
/// </summary>
public sealed class task_SelectChallenge_StartFunc : Component
{
    enum Ending { None, Done, ItemStore, ChallengeSelect }

    /// <summary>The chance in percent that this week's game is announced.</summary>
    const int PER_POPUP_CHALLENGE_TARGET = 40;

    const float P_Z_BLACK_BOARD = -7;

    internal static readonly Vector3 POS_RANKING_RESULT = new(0, 20, -12), POS_CONTEST_BONUS = new(0, 0, -8);

    static readonly Vector3 POS_FB_KOKUCHI = new(0, 0, -8), POS_TARGET = new(0, 0, -13);

    LastWeekResult? _lastWeek;
    SceneObject? m_oBBoard;
    Ending _ending;
    bool _hasTarget, _showsTarget;

    /// <summary>Credits last week's result and begins the new week, if there is one. All that follows only shows it.</summary>
    /// <param name="server">A sequence whose opening exchange is over.</param>
    /// <returns>Null when there is nothing to show.</returns>
    public static task_SelectChallenge_StartFunc? SetInit(SceneObject parent, task_SelectChallenge_Server server)
    {
        var lastWeek = server.s_EventStartFlag ? MENU_SelectChallenge_Ranking.SettleLastWeek(server) : null;
        MENU_SelectChallenge_Ranking.SetWeekChangeFunc(server);
        bool hasTarget = server.s_MGTargetStartFlag, showsTarget = hasTarget && qzRand.IsGetRandPer(PER_POPUP_CHALLENGE_TARGET);

        // A bonus may be left from a visit that was broken off.
        if (lastWeek == null && !showsTarget && keluSaveData.GET_SAVE_CHALLENGE_BONUS_RANK() == 0) return null;
        return Ui.Group(parent, "StartFunc").Add(new task_SelectChallenge_StartFunc
        {
            _lastWeek = lastWeek, _hasTarget = hasTarget, _showsTarget = showsTarget,
        });
    }

    public bool CheckEnd() => _ending == Ending.Done;

    public bool CheckGoItemStore() => _ending == Ending.ItemStore;

    public bool CheckGoChallengeSelect() => _ending == Ending.ChallengeSelect;

    /// <summary>Whether it has ended in any of the three ways.</summary>
    public bool HasEnded => _ending != Ending.None;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => StartRoutine(Run());

    IEnumerator<Wait> Run()
    {
        if (_lastWeek != null || keluSaveData.GET_SAVE_CHALLENGE_BONUS_RANK() > 0)
            yield return Wait.For(StartRoutine(PresentLastWeek()));
        if (_lastWeek != null && _hasTarget) yield return Wait.For(StartRoutine(AnnounceNext()));
        if (_showsTarget) yield return Wait.For(StartRoutine(ShowTarget()));
        if (HasEnded) yield break;

        if (m_oBBoard != null)
        {
            keluFunc_Menu.CloseKelu_Board(m_oBBoard);
            yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        }
        _ending = Ending.Done;
    }

    void Darken()
    {
        if (m_oBBoard != null) return;
        m_oBBoard = keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), Object, new(0, 0, P_Z_BLACK_BOARD), eSYS_LAYER_DEF.eL_2D_COM);
    }

    IEnumerator<Wait> PresentLastWeek()
    {
        Darken();
        var kelu = ContestKelu.JumpIn(Object);
        if (_lastWeek != null)
        {
            var board = task_RankingResult.Entry(Object, POS_RANKING_RESULT, _lastWeek, kelu);
            yield return Wait.Until(board.CheckEnd);
            board.Release();
        }
        if (keluSaveData.GET_SAVE_CHALLENGE_BONUS_RANK() is > 0 and var rank)
        {
            var bonus = task_ContestBonus.Entry(Object, POS_CONTEST_BONUS, rank, kelu);
            yield return Wait.Until(bonus.IsEnd);
            bonus.Release();
        }
        yield return kelu.Leave();
        kelu.Release();
    }

    IEnumerator<Wait> AnnounceNext()
    {
        Darken();
        var title = task_NextWord.Entry(task_NextWord.Template, Object);
        title.Object.LocalPosition = POS_TARGET;
        yield return Wait.Until(title.isEnd);
        title.Release();
    }

    IEnumerator<Wait> ShowTarget()
    {
        Darken();
        var target = task_PopUp_ChallengeTarget.Entry(task_PopUp_ChallengeTarget.Template, Object, blackBoardData: null);
        target.Object.LocalPosition = POS_TARGET;
        target.SetCenterIconPushStart();
        yield return Wait.Until(() => target.isEnd() || target.IsStoreButtonPush());
        if (target.IsCenterIconButtonPush()) _ending = Ending.ChallengeSelect;
        else if (target.IsStoreButtonPush()) _ending = Ending.ItemStore;
        else
        {
            target.Release();
            bool invites = qzFB.HasNetwork && PopUp_FBKokuchi_Ranking.CheckPopUpInRand() && !keluFacebook.FB_IsLogin();
            if (invites) yield return Wait.For(StartRoutine(InviteToNetwork()));
        }
    }

    IEnumerator<Wait> InviteToNetwork()
    {
        _MenuSystem.SET_CHALLENGE_FB_KOKUCHI_DISP_FLAG(true);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        var notice = PopUp_FBKokuchi_Ranking.SetInit(
            PopUp_FBKokuchi_Ranking.Template, Object, POS_FB_KOKUCHI, task_Loading.Template);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(notice));
        task_PopUpCom.Release(notice);
    }
}
