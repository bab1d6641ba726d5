/*
 * Runs the game proper: MainFunc advances m_iProc by at most one step per frame and then checks
 * the heat. When the command bar has an active command, SetPlayProcess looks up its row in the
 * schedule and adds the matching action to the object; WatchAction then waits for it to end or for
 * its time to run out. Action is set only in the three action states, and after a heat command the
 * camera goes back before the next one starts. The endings share m_iProc and are reached through
 * RunEnding.
 */
using static Kelu.Game._EFF_CONRO_POW_DEF;
using static Kelu.Game.eKELU_CMD_ICON;
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;
using static Kelu.MiniGames.MG004.MG004_Main.Proc;

namespace Kelu.MiniGames.MG004;

// Play: the commands one after another, each as an action of its own.
sealed partial class MG004_Main
{
    internal enum Proc
    {
        c_iProc_Wait, c_iProc_FireControl, c_iProc_Put, c_iProc_KeepMix, c_iProc_CameraReturn, c_iProc_FailScorchApp,
        c_iProc_FailScorchWait, c_iProc_FailOverflowCamReturn, c_iProc_FailOverflowApp, c_iProc_FailOverflowWait,
        c_iProc_LastDirectionMoveCam, c_iProc_LastDirectionWaitCam, c_iProc_LastDirectionWaitEff, c_iProc_End,
    }

    const float c_fCameraMoveFrame = 30;
    const float UsualRadius = 5, SpatulaRadius = 4.2f;
    const SE c_seYakuLoop_Jaku = SE.SE_KYOTSU_LOOP_NIRU_JYAKU, c_seYakuLoop_Chu = SE.SE_KYOTSU_LOOP_NIRU_CHU;
    const SE c_seYakuLoop_Kyo = SE.SE_KYOTSU_LOOP_NIRU_KYOU;

    static readonly SE[] Simmering = [c_seYakuLoop_Jaku, c_seYakuLoop_Chu, c_seYakuLoop_Kyo];

    Proc m_iProc;
    int m_iNowOrder;
    _EFF_CONRO_POW_DEF m_eNowPower;
    qzMoveCamera m_cmpMoveCamera = null!;

    /// <summary>What the current command asks for; null between two commands.</summary>
    public MG004_Action? Action { get; private set; }

    /// <summary>The command that is being played, or that was last.</summary>
    public clsCommandOrderInfo Order => Recipe.Schedule[m_iNowOrder];

    /// <summary>
    /// The first match wins: Burnt and Spilt come before an action's own advice, and the camera's
    /// way back gives no tip because Action is already null.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        _ when m_bScorch => Tip.Burnt,
        c_iProc_FailOverflowApp or c_iProc_FailOverflowWait => Tip.Spilt,
        _ when Action != null => Action.Advice,
        c_iProc_Wait => Tip.Watch,
        _ => null,
    };

    /// <summary>The spatula's blade reaches further out than it is held.</summary>
    float StirRadius => Recipe.Utensil == Utensil.Spatula ? SpatulaRadius : UsualRadius;

    /// <summary>At which height the utensil works: a ladle at the surface, the others near the floor.</summary>
    float StirHeight => Recipe.Utensil switch
    {
        Utensil.Ladle => 6,
        Utensil.Spatula when m_iMgParameter != _MEAT_BALL => 3.5f,
        _ => 1.2f,
    };

    protected override void MainFunc()
    {
        m_iProc = m_iProc switch
        {
            c_iProc_Wait when m_cmpLinkedCommandBar.GetActiveCommand() != MG_CommandBar.ACTIVE_NONE => SetPlayProcess(),
            c_iProc_FireControl or c_iProc_Put or c_iProc_KeepMix => WatchAction(Action!),
            c_iProc_CameraReturn when m_cmpMoveCamera.Get_End() => StopCamera(c_iProc_Wait),
            _ => RunEnding(),
        };
        // Called whatever the state, so sound and bubbles follow the switch during the endings
        // too.
        WatchFire();
        if (m_iProc == c_iProc_End || IsTimeUp) _GameMainCommon.GameEndInit();
    }

    static void SimmerAt(_EFF_CONRO_POW_DEF power)
    {
        // The comparisons rely on the powers being declared from weakest to strongest, and give
        // the same three groups as the pot's SetPower: up to LOW, up to HIGH, and above.
        var (wanted, volume) = power switch
        {
            <= _EFF_CONRO_POW_LOW => (c_seYakuLoop_Jaku, 1),
            <= _EFF_CONRO_POW_HIGH => (c_seYakuLoop_Chu, 1.5f),
            _ => (c_seYakuLoop_Kyo, 2),
        };
        foreach (var loop in Simmering)
        {
            if (loop == wanted) SoundManager.playSEoneShot(loop, loop: true, volume);
            else SoundManager.stopSE(loop);
        }
    }

    Proc SetPlayProcess()
    {
        m_iNowOrder = m_cmpLinkedCommandBar.GetActiveCommand();
        switch (Order.m_iOrder)
        {
            case eKELU_CMD_ICON_END:
                return c_iProc_LastDirectionMoveCam;
            case eKELU_CMD_ICON_STIR:
                Begin(new MG004_KeepMix { m_iMixNum = Order.Turns, c_fRotWidth = StirRadius, c_fOtamaPosY = StirHeight });
                return c_iProc_KeepMix;
            case eKELU_CMD_ICON_ENTER:
                // Candidates are indexes into the same table that the intro pours from: [2, 0]
                // offers models 2 and 0, in that order.
                Begin(new MG004_Put { m_resIngreds = [.. Order.Candidates.Select(number => m_resIngreds_UsedPut[number])] });
                return c_iProc_Put;
            // Any other icon counts as a heat command, so its row must have a Power.
            default:
                Begin(new MG004_FireControl { m_eTargetPower = Order.Power, m_cmpConroSwitch = m_cmpLinkedConroSwitch });
                return c_iProc_FireControl;
        }
    }

    void Begin<T>(T action) where T : MG004_Action, new()
    {
        // Set before Add, since the heat and stirring actions read Game in their very first step.
        action.Game = this;
        Action = Object.Add(action);
    }

    Proc WatchAction(MG004_Action action)
    {
        // What was done in the very frame in which its time ran out still counts.
        if (m_cmpLinkedCommandBar.keluGetCurrentCmdNG() && m_cmpLinkedCommandBar.GetActiveCommand() != MG_CommandBar.ACTIVE_NONE)
        {
            Fail(action);
            if (m_iFailCount == c_iFailCountMax) return Spoil(action);
        }

        // After a first or second failure the state stays until the action has wound itself up,
        // for instance until the utensil is back in its place; only then is it released.
        if (!action.IsEnd()) return m_iProc;

        action.Release();
        Action = null;
        // The camera went to the stove for a heat command, so it is brought back before the next
        // command can start.
        return m_iProc == c_iProc_FireControl ? MoveCameraBack(c_iProc_CameraReturn) : c_iProc_Wait;
    }

    Proc MoveCameraBack(Proc next)
    {
        MoveCamera(m_fDefCameraLength);
        return next;
    }

    /// <summary>
    /// The mover stays until StopCamera releases it, so the state that follows has to wait for
    /// Get_End and then call that.
    /// </summary>
    void MoveCamera(float distance) => m_cmpMoveCamera = qzMoveCamera.Entry(
        MainCamera, distance, m_vec3DefCameraPosition, m_vec3DefCameraRotation, c_fCameraMoveFrame)!;

    Proc StopCamera(Proc next)
    {
        m_cmpMoveCamera.Release();
        return next;
    }

    void WatchFire()
    {
        var power = m_cmpLinkedConroSwitch.GetNowPower();
        if (power == m_eNowPower) return;

        m_eNowPower = power;
        Pot.SetPower(power);
        SimmerAt(power);
    }
}
