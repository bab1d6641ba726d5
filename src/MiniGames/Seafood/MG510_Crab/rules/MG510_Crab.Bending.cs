using static Kelu.Game.eTOUCH_SHAKE_LOOP_RESULT;
using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG510;

// Each swing to the other side cracks the shell a little. A jerk snaps the leg, and the meat with it.
sealed partial class MG510_Crab
{
    /// <summary>The bend at both ends, in degrees, and the way of the finger that leads there, in design units.</summary>
    const float PlusPos = 10, BendLength = 50;

    /// <summary>The way of the finger that counts as a swing.</summary>
    const float s_NewLimitLen2 = 5;

    /// <summary>A swing that is shorter than so many frames and longer than so many design units snaps the leg.</summary>
    const float FAST_FRAME = 1.5f, LONG_LENGTH = 50;

    /// <summary>How a snapped leg swings out, and back.</summary>
    const float SnapSwing = 70, SnapFrames = 4, SnapBackFrames = 40;

    /// <summary>So many swings break a leg.</summary>
    public int s_BreakCntMax;

    task_TouchShakeLoop s_ShakeTask = null!;

    /// <summary>The side of the last swing that counted, 1 for up and -1 for down.</summary>
    int _side;
    int s_BreakCnt;
    bool s_bMiss;

    /// <summary>Makes a leg ready to be bent.</summary>
    void Arm()
    {
        s_ShakeTask = task_TouchShakeLoop.EntryTask(IngredObj, MAIN_CAMERA, eTOUCH_SHAKE_LOOP_MODE.UD)!;
        (s_ShakeTask.m_bFreeTouch, s_ShakeTask.m_fFrameFast) = (false, FAST_FRAME);
        s_ShakeTask.SetTask_LongLength(LONG_LENGTH);
        (_side, s_BreakCnt, s_bMiss) = (0, 0, false);
    }

    /// <summary>Until the leg breaks, or snaps. Who lets go can go on later.</summary>
    Wait Bend()
    {
        m_LineMOVE.Line3D(Grip.Position);
        SlippingGrip? hold = null;
        return Command(CrabStep.Bend, () =>
        {
            CountTime();
            if (hold == null)
            {
                if (!qzCommon.chkTPcell_Camera(IngredObj, MAIN_CAMERA)) return false;
                SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
                m_LineMOVE.Change(INST_OUT);
                hold = new(BendLength);
            }

            if (qzInput.IsTpDat()) return IsBroken(hold);
            hold = null;
            m_LineMOVE.Change(INST_IN_WAIT);
            return false;
        });
    }

    /// <summary>Lets the leg follow the finger.</summary>
    bool IsBroken(SlippingGrip hold)
    {
        float travel = hold.Follow(qzInput.GetTpDat().Point.Y - OnScreen(Grip).Y);
        float bend = travel / BendLength * PlusPos;
        if (MathF.Abs(travel) >= s_NewLimitLen2 && MathF.Sign(travel) != _side) Swing(MathF.Sign(travel));

        s_bMiss = s_ShakeTask.m_eShakeLoopResult is OVER or LONG_FAST;
        if (s_bMiss) Snap(bend = s_ShakeTask.m_eShakeLoopVec == eTOUCH_SHAKE_LOOP_VEC.UP ? PlusPos : -PlusPos);
        bool isBroken = !s_bMiss && s_BreakCnt >= s_BreakCntMax && bend * _side > 0;
        m_PosMove.LocalAngles = m_PosMove.LocalAngles.WithY(isBroken ? 0 : -bend);
        return s_bMiss || isBroken;
    }

    void Swing(int side)
    {
        _side = side;
        s_Model.Crack(++s_BreakCnt, s_BreakCntMax);
        SoundManager.playSE(SE.SE_KARAMUKI_EBI_UGOKASU);
        eff_EF_Shock_05.SetInit(PART_SHOCK05, OnPlane(m_PosMove.Position));
    }

    void Snap(float bend)
    {
        Caption.Say(PullTip.Snapped);
        s_Model.Tear();
        eff_EF_Shock_06.SetInit(PART_SHOCK06, OnPlane(m_PosMove.Position));
        if (bend > 0) SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
    }

    /// <summary>A snapped leg whips out and comes back by itself.</summary>
    IEnumerator<Wait> SwingBack()
    {
        float from = Maths.DeltaAngle(0, m_PosMove.LocalAngles.Y), to = from + MathF.Sign(from) * SnapSwing;
        yield return Turn(from, to, SnapFrames);
        yield return Turn(to, 0, SnapBackFrames);

        Wait Turn(float start, float end, float frames)
        {
            float seconds = frames / qzSysDef._FPS_UPDATE;
            Tween.Value(Object, start, end, seconds, Ease.Linear,
                angle => m_PosMove.LocalAngles = m_PosMove.LocalAngles.WithY(angle));
            return Wait.Seconds(seconds);
        }
    }
}
