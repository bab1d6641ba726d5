/*
 * Plays a fixed round of pop-ups in a coroutine, opening each only after the one before has ended
 * and been released. `ShowAll` first waits for `ShowContest`, then shows the two invitations, the
 * points and the notice of an event, and starts itself anew. Some pop-ups read saved state, so the
 * points, the sample contest and the new record are set before the pop-ups are made.
 */
namespace Kelu.Game;

/// <summary>Shows the pop-ups of the skill test and the notices about games, one after another.</summary>
sealed class ChallengeGallery : Component, IContent
{
    const int Points = 45;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Challenges", () => Ui.Group(null, "Page").Add<ChallengeGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_EXP(Points);
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        yield return Wait.For(StartRoutine(ShowContest()));
        foreach (var mode in (UDE_EXP_PP_MODE[])[UDE_EXP_PP_MODE.NORMAL, UDE_EXP_PP_MODE.CONGRATS])
        {
            var invitation = task_PopUp_UdedameshiExp.Entry(task_PopUp_UdedameshiExp.Template, Object, mode, GAME_NO_DEF._010);
            invitation.m_bUseBlackBoard = true;
            yield return Wait.Until(invitation.IsEnd);
            invitation.Release();
        }

        // The record is reported before the entry of the points, so that the pop-up can find it
        // when it is made.
        _MenuSystem.SET_UDEDAMESHI_NEW_RECORD();
        var points = task_PopUp_GetPoint.Entry(task_PopUp_GetPoint.Template, Object);
        points.SetCircleKira(FrontEffects.CircleSparkle);
        yield return Wait.Until(points.IsEnd);
        points.Release();

        var week = keluEvent_SeasonTbl.GetEventGamePark(GAME_NO_DEF._606);
        var notice = PopUp_EventStartTimeKokuchi.SetInit(PopUp_EventStartTimeKokuchi.Template, Object, new(0, 0, -8),
            PopUp_EventStartTimeKokuchi.LoadEventMGIcon(week), week, keluFunc_Menu.ReadKelu_WhiteBoard());
        // The notice is a plain scene object, so its end and its release go through
        // `task_PopUpCom` instead of methods of its own.
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(notice));
        task_PopUpCom.Release(notice);
        // A new routine takes over and this one ends, so the round repeats without nesting.
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowContest()
    {
        SampleContest.Begin();
        var target = task_PopUp_ChallengeTarget.Entry(task_PopUp_ChallengeTarget.Template, Object,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        target.SetCenterIconPushStart();
        // The store button counts as an answer too: no store is opened here, and the round simply
        // goes on.
        yield return Wait.Until(() => target.isEnd() || target.IsStoreButtonPush());
        target.Release();

        foreach (var type in (PP_CBONUS_TYPE[])[PP_CBONUS_TYPE.COIN_ANIM_B, PP_CBONUS_TYPE.LOSE_ANIM])
        {
            var bonus = task_PopUp_ChallengeBonus.Entry(task_PopUp_ChallengeBonus.Template, Object, type, new(0, 0, -8));
            yield return Wait.Until(bonus.isEnd);
            bonus.Release();
        }
    }
}
