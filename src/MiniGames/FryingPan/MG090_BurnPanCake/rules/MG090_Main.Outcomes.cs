/*
 * Plays out a serving, a loss, a raw catch or a burn, each in two steps: first the effect runs on
 * m_fCounter, then plate or food moves and the step lasts until that is over. Success and loss
 * send the plate away and bring new food, raw food returns to the pan, and burnt food leaves by
 * itself before its successor comes.
 */
using static Kelu.MiniGames.MG090.MG090_Main.Proc;

namespace Kelu.MiniGames.MG090;

// What follows when something has landed on the plate, missed it, or burnt.
sealed partial class MG090_Main
{
    const float c_fFrm_WaitEffect = 1.5f * qzSysDef._FPS_UPDATE;

    /// <summary>The last one that was done on both sides. It stays on the plate, hidden while the next one fries.</summary>
    SceneObject? _served;

    Proc IsServed()
    {
        m_fCounter = 0;
        // The burn counts are kept, so raw food goes on browning from where it was.
        if (!m_cmpIngred.IsBurnOk)
        {
            ShowFailure(m_cmpIngred.Object, Tip.Raw);
            return FailNoBurnWaitDirection;
        }

        if (_served != null) _served.Destroy();
        _served = m_cmpIngred.Object;
        eff_PT_ox.SpreadHearts(m_resEffectGood, m_cmpIngred.Object);
        MG_Count.plusMgCnt();
        return SuccessWaitDirection;
    }

    Proc LoseIngred()
    {
        m_fCounter = 0;
        ShowFailure(m_cmpLinkedTool.GetCenterObj(), Tip.Away);
        return FailAwayWaitDirection;
    }

    void ShowFailure(SceneObject where, Tip mistake)
    {
        Caption.Say(mistake);
        var seen = qzModel_Matrix.Get_ScreenTranse(where);
        // The place is converted to the screen, and its depth replaced by that of effects.
        eff_Gusha.Entry(m_resEffectGusha, seen.WithZ(defineApl.Z_EFF));
    }

    Proc FollowSuccess()
    {
        if (m_iProc == SuccessWaitCatchEscape) return m_cmpLinkedCatchTool.IsEnd ? RenewAfterPlate() : m_iProc;
        if (!FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitEffect)) return m_iProc;
        // At the goal the plate stays out with the food on it.
        if (Done >= Goal) return End;

        // SetStop has left the plate at End, so it must start to escape before the next step tests
        // IsEnd.
        m_cmpLinkedCatchTool.SetProcEscape();
        return SuccessWaitCatchEscape;
    }

    Proc FollowFlyingAway()
    {
        if (m_iProc == FailAwayWaitCatchEscape) return m_cmpLinkedCatchTool.IsEnd ? RenewAfterPlate() : m_iProc;
        if (!FrameCounter.Reaches(ref m_fCounter, eff_Gusha.EFF_FRAME_DEF)) return m_iProc;

        m_cmpLinkedCatchTool.SetProcEscape();
        return FailAwayWaitCatchEscape;
    }

    Proc RenewAfterPlate()
    {
        // The catch or loss left FollowToss before it could end the shake.
        EndShake();
        return RenewIngred();
    }

    /// <summary>What isn't done yet goes back into the pan.</summary>
    Proc FollowReturn()
    {
        if (m_iProc == FailNoBurnWaitDirection)
        {
            if (!FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitEffect)) return m_iProc;

            m_cmpLinkedCatchTool.SetProcReturnToWait();
            m_cmpIngred.SetProcJumpEx();
            return FailNoBurnWaitCatchEscape;
        }

        // The plate's return and the food's hop run side by side, and play resumes after the later
        // of them.
        if (!m_cmpLinkedCatchTool.IsWait || !m_cmpIngred.IsWait) return m_iProc;

        EndShake();
        ArmFlick();
        return WaitInput;
    }

    Proc FollowScorch()
    {
        // The plate is not awaited here, as a burn only sends it back to its waiting place.
        if (m_iProc == ScorchWaitReset) return m_cmpIngred.IsEnd ? RenewIngred() : m_iProc;
        if (!FrameCounter.Reaches(ref m_fCounter, eff_PT_MGNormalSmoke.c_fWaitScorchFrame)) return m_iProc;

        m_cmpIngred.SetProcEscape();
        return ScorchWaitReset;
    }
}
