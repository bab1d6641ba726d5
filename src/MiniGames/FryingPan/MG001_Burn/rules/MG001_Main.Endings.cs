/*
 * Plays the closing show or one of the three failures, then grades the run. MainFunc calls
 * RunEnding with m_eProc in an ending state; each method does its work once and returns the next
 * state, and the waiting states repeat until their guard holds. Being served ends in _END
 * directly, while the failures go through Fail, which sets the flags that Grade and ResultSet
 * read.
 */
using static Kelu.MiniGames.MG001._MG001_BURN_PROC_DEF;

namespace Kelu.MiniGames.MG001;

// The four endings (served, burnt, dropped, burst) and the grade.
sealed partial class MG001_Main
{
    /// <summary>
    /// Waits are counted in update frames, so _FPS_UPDATE * 3 stands for three seconds.
    /// </summary>
    const float c_fCameraMoveFrame = qzSysDef._FPS_UPDATE * 0.5f, c_fMoveDistance = 95, LookAbovePan = 2;
    const float c_fWaitKiraMax = qzSysDef._FPS_UPDATE;
    const float c_fGaaaanWait = qzSysDef._FPS_UPDATE * 3, c_fWaitBombFrame = qzSysDef._FPS_UPDATE * 3;
    const SE c_seGaaaan = SE.SE_GOCHISOU_HYOUKA_BAD;

    /// <summary>The sum of both faces' burn levels from which a spoilt patty is still fit to eat.</summary>
    const int EdibleBurnLevels = 3;

    /// <summary>
    /// One counter serves all the timed waits, since a run passes through only one of them.
    /// </summary>
    float m_fWaitCounter;

    /// <summary>The run has failed, for whatever reason.</summary>
    bool m_bTimeOver;

    bool m_bScorch;
    qzMoveCamera m_cmpMoveCamera = null!;
    eff_Gusha m_cmpGusha = null!;

    protected override void ResultSet()
    {
        if (m_bScorch) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        _GameMainCommon.GameResult(Grade());
    }

    protected override SceneObject[] Pictured => [m_objPan, m_objMeat];

    /// <summary>
    /// A run without failure is GOOD. After a failure the browning counts first: levels 2 and 1 sum
    /// to 3 and give NORMAL, even without a finished turn. Below 3, one turn finished earlier lifts
    /// BAD_ZERO to BAD.
    /// </summary>
    MINIGAMESCORE Grade()
    {
        if (!m_bTimeOver) return MINIGAMESCORE.GOOD;
        if (m_cmpHumburg.BurnLevelSum >= EdibleBurnLevels) return MINIGAMESCORE.NORMAL;
        return m_bTurnOk ? MINIGAMESCORE.BAD : MINIGAMESCORE.BAD_ZERO;
    }

    /// <summary>
    /// A waiting state whose guard is still false falls through to the last arm, which returns
    /// m_eProc unchanged, so it is asked again on the next call. _END stays put in the same way.
    /// </summary>
    _MG001_BURN_PROC_DEF RunEnding() => m_eProc switch
    {
        _LAST_DIRECTION_MOVE_CAMERA => CloseIn(),
        _LAST_DIRECTION_MOVE_CAMERA_WAIT when m_cmpMoveCamera.Get_End() => StopCamera(),
        _LAST_DIRECTION => Sparkle(),
        _LAST_DIRECTION_WAIT when HasWaited(c_fWaitKiraMax) => _END,
        _TIME_OVER => Scorch(),
        _TIME_OVER_WAIT when m_cmpHumburg.IsJumpEnd() => Groan(),
        _TIME_OVER_WAIT2 when HasWaited(c_fGaaaanWait) => Fail(isScorched: true),
        _OUT => MarkFall(),
        _OUT_WAIT when m_cmpGusha.IsEnd() => ClearMark(),
        _BOMB => Splatter(),
        _BOMB_WAIT when HasWaited(c_fWaitBombFrame) => Fail(),
        _ => m_eProc,
    };

    bool HasWaited(float frames) => FrameCounter.Reaches(ref m_fWaitCounter, frames);

    _MG001_BURN_PROC_DEF CloseIn()
    {
        // The pan may still be on its way down.
        var target = m_objMainParent.PointToWorld(c_vec3PanMovePosition + Vector3.UnitY * LookAbovePan).WithZ(0);
        var angles = qzModel_CameraMain.Get_GameObj_Parent()!.LocalAngles;
        m_cmpMoveCamera = qzMoveCamera.Entry(MainCamera, c_fMoveDistance, target, angles, c_fCameraMoveFrame)!;
        return _LAST_DIRECTION_MOVE_CAMERA_WAIT;
    }

    _MG001_BURN_PROC_DEF StopCamera()
    {
        m_cmpMoveCamera.Release();
        return _LAST_DIRECTION;
    }

    /// <summary>
    /// The patty is made kinematic first, so that physics cannot move it from under the topping.
    /// The topping hangs on the pan but is placed half a patty above the meat along the world's up
    /// axis, so it lies on top whichever face is down. It is shown only once it is in place,
    /// because showing it starts the drop.
    /// </summary>
    _MG001_BURN_PROC_DEF Sparkle()
    {
        m_cmpHumburg.SetKinematic();
        Topping.SetParent(m_objPan);
        Topping.Position = m_objMeat.Position + Vector3.UnitY * PattyArt.HalfHeight;
        Topping.Active = true;
        m_cmpCircleKira.SetDispStart();
        return _LAST_DIRECTION_WAIT;
    }

    /// <summary>
    /// Grade can be asked here, before Fail, because FinishStep has already set m_bTimeOver. Only
    /// BAD_ZERO turns the patty black; NORMAL and BAD leave it singed.
    /// </summary>
    _MG001_BURN_PROC_DEF Scorch()
    {
        m_cmpHumburg.SetJump();
        m_cmpHumburg.SetScorch(isEdible: Grade() != MINIGAMESCORE.BAD_ZERO);
        m_cmpSmoke.SetScorch();
        return _TIME_OVER_WAIT;
    }

    static _MG001_BURN_PROC_DEF Groan()
    {
        SoundManager.playSE(c_seGaaaan);
        return _TIME_OVER_WAIT2;
    }

    // The mark grows from the patty towards the middle of the screen.
    _MG001_BURN_PROC_DEF MarkFall()
    {
        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        var seen = qzModel_Matrix.Get_ScreenTranse(MainCamera, flatCamera, m_objMeat.Position);
        // The patty's place on the screen picks the opposite corner: seen at (-100, 50), upper
        // left, the mark grows down and to the right (DR). Zero on both axes also gives DR, as the
        // first arm includes it.
        var direction = seen switch
        {
            { X: <= 0, Y: >= 0 } => eEF_GUSHA_DIRECT.DR,
            { X: <= 0 } => eEF_GUSHA_DIRECT.UR,
            { Y: <= 0 } => eEF_GUSHA_DIRECT.UL,
            _ => eEF_GUSHA_DIRECT.DL,
        };
        m_cmpGusha = eff_Gusha.Entry(m_resGusha, seen.WithZ(defineApl.Z_EFF), in_eDirect: direction);
        // ClearMark still asks for the end of the mark and releases it itself, so it must not
        // release itself before.
        m_cmpGusha.Set_AutoRelease(false);
        return _OUT_WAIT;
    }

    _MG001_BURN_PROC_DEF ClearMark()
    {
        m_cmpGusha.Release();
        return Fail();
    }

    _MG001_BURN_PROC_DEF Splatter()
    {
        // Not under the patty: its squash and its turn would bend the splats.
        MG_RecoveryWipe.SetTask(MainCamera, null, m_resBicha).SetGushaEffectData(m_resGusha);
        return _BOMB_WAIT;
    }

    /// <summary>
    /// A fall leaves the paused turn attached, and it is released here; after a burnt or burst
    /// patty FinishStep has done so and the call does nothing. m_bTimeOver is set for falls and
    /// bursts too, or Grade would call them GOOD.
    /// </summary>
    _MG001_BURN_PROC_DEF Fail(bool isScorched = false)
    {
        ReleaseStep();
        (m_bTimeOver, m_bScorch) = (true, isScorched);
        return _END;
    }
}
