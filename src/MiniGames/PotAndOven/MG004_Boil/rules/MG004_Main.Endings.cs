/*
 * Counts the failures, plays the ending that they or the END command lead to, and turns the count
 * into the grade. WatchAction calls Fail for a command that runs out of time and, at the third,
 * Spoil, which picks between scorching and boiling over. From then on MainFunc reaches RunEnding
 * each frame, which steps through the chosen ending until c_iProc_End finishes the game.
 */
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;
using static Kelu.MiniGames.MG004.MG004_Main.Proc;

namespace Kelu.MiniGames.MG004;

// Failures, the three endings (served, scorched, boiled over) and the grade.
sealed partial class MG004_Main
{
    const int c_iFailCountMax = 3;
    const float c_fKogeWaitMax = 240, c_fKogeSeDelay = 2, c_fLastDirectionLength = 115, c_fLastDirectionFrame = 120;
    const SE c_seOverFloaw = SE.SE_KYOTSU_FUKIKOBORERU, c_seMiss = SE.SE_JYOUCHU_BATSU_HYOUJI;
    const SE c_seGaaaan = SE.SE_GOCHISOU_HYOUKA_BAD;

    static readonly Vector3 c_vec3Pos_EffectFail = new(0, -50, 0);

    int m_iFailCount;
    bool m_bScorch;

    protected override void ResultSet()
    {
        if (m_bScorch) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        _GameMainCommon.GameResult(m_iFailCount switch
        {
            0 => MINIGAMESCORE.GOOD,
            1 => MINIGAMESCORE.NORMAL,
            2 => MINIGAMESCORE.BAD,
            _ => MINIGAMESCORE.BAD_ZERO,
        });
    }

    protected override SceneObject[] Pictured => [Pot.Object];

    void Fail(MG004_Action action)
    {
        m_cmpLinkedCommandBar.keluSetCurrentCmdNG();
        action.m_bFailure = true;
        // The count still has its old value here, so the three failures fill icons 0, 1 and 2; it
        // must be raised only afterwards.
        m_objFailIcon[m_iFailCount].SetJudgeIcon(_MG_UPPER_ICON_KIND_DEF._MG_UPPER_ICON_KIND_X_FACE);
        eff_PT_ox.EntryEff_Heart(m_resEffectFail, c_vec3Pos_EffectFail);
        SoundManager.playSE(c_seMiss);
        m_iFailCount++;
    }

    /// <summary>The last failure. Its action comes to rest by itself.</summary>
    Proc Spoil(MG004_Action action)
    {
        m_cmpLinkedCommandBar.keluStopCmdIcon();
        Action = null;
        if (action is MG004_Put put) put.m_bFailureAllEnd = true;
        // A missed heat command boils over in any dish, missed stirring only in the two noodle
        // dishes; everything else, such as putting in food, scorches.
        bool boilsOver = action is MG004_FireControl || (action is MG004_KeepMix && m_iMgParameter is _SOBA or _EBITEN_UDON);
        return boilsOver ? c_iProc_FailOverflowCamReturn : c_iProc_FailScorchApp;
    }

    /// <summary>
    /// MainFunc also comes here from Wait with no active command and from CameraReturn while the
    /// camera moves; the last arm leaves those states as they are.
    /// </summary>
    Proc RunEnding() => m_iProc switch
    {
        c_iProc_FailScorchApp => Scorch(),
        c_iProc_FailScorchWait when HasWaited(c_fKogeWaitMax) => c_iProc_End,
        c_iProc_FailOverflowCamReturn => MoveCameraBack(c_iProc_FailOverflowApp),
        c_iProc_FailOverflowApp when m_cmpMoveCamera.Get_End() => BoilOver(),
        c_iProc_FailOverflowWait when Pot.IsEnd() => c_iProc_End,
        c_iProc_LastDirectionMoveCam => CloseIn(),
        c_iProc_LastDirectionWaitCam when m_cmpMoveCamera.Get_End() => Sparkle(),
        c_iProc_LastDirectionWaitEff when HasWaited(c_fLastDirectionFrame) => c_iProc_End,
        _ => m_iProc,
    };

    Proc Scorch()
    {
        m_bScorch = true;
        Pot.SetSuimenScorch();
        m_cmpLinkedSmoke.SetScorch();
        SoundManager.playSE(c_seGaaaan, delay: c_fKogeSeDelay);
        return c_iProc_FailScorchWait;
    }

    /// <summary>
    /// The pot decides how long this lasts: up to 30 frames to rise to the brim, then 180 of
    /// spilling, before Pot.IsEnd is true.
    /// </summary>
    Proc BoilOver()
    {
        SoundManager.playSE(c_seOverFloaw);
        Pot.SetSuimenOverFlow();
        return StopCamera(c_iProc_FailOverflowWait);
    }

    Proc CloseIn()
    {
        Object.Add(new RoomWithout { Appliances = ["KitchenSwitch"] });     // its upper edge would come into the picture
        MoveCamera(c_fLastDirectionLength);
        // The last of the three looks; DipUtensil set index 1 before play began.
        if (m_iMgParameter == _MEAT_BALL) Pot.SetIngredMaterial(2);
        return c_iProc_LastDirectionWaitCam;
    }

    Proc Sparkle()
    {
        m_cmpLinkedCircleKira.SetDispStart();
        return StopCamera(c_iProc_LastDirectionWaitEff);
    }
}
