using static Kelu.MiniGames.MG049.MG049_Main.Proc;

namespace Kelu.MiniGames.MG049;

// Shaking the pan, and burning the food by not doing so.
sealed partial class MG049_Main
{
    const int c_iContinousCount_ModeChange = 10, c_iAddSauteCount_Normal = 1;
    const float c_fScorchTimeLimit = 5 * qzSysDef._FPS_UPDATE, OilBurnsSeconds = 0.6f;

    /// <summary>Shakes since the last phase.</summary>
    int m_iContinousCount;

    /// <summary>Frames since the food was last moved.</summary>
    float m_fNoInputTime;

    bool m_bScorch;

    /// <summary>The finger has just swiped something in, so its next swing is no shake.</summary>
    bool m_bIntoAf;

    task_TouchShakeLoop m_cmpInput_ShakeLoop = null!;
    task_PanShake_Weak? m_cmpShakeWeak;

    /// <summary>The pan has rested for longer than it takes to read that it is to be shaken.</summary>
    bool HasStopped => m_fNoInputTime >= 1.2f * qzSysDef._FPS_UPDATE;

    bool IsAboutToBurn => m_fNoInputTime >= c_fScorchTimeLimit / 2;

    void ShakingWeak()
    {
        if (m_cmpShakeWeak != null)
        {
            if (HasWeakShakeEnded()) m_cmpInput_ShakeLoop.ResetTask();
            return;
        }

        if (m_cmpInput_Line != null && m_cmpInput_Line.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_NO_TOUCH)
        {
            m_bIntoAf = true;
            return;
        }

        if (m_cmpInput_Line != null || !qzInput.IsTpDat()) m_bIntoAf = false;
        if (!m_cmpInput_ShakeLoop.IsTask_InputOn()) m_fNoInputTime += qzSysDef.qzCOUNT_UP();
        else if (m_bIntoAf) m_bIntoAf = false;
        else Shake();
    }

    void Shake()
    {
        m_fNoInputTime = 0;
        if (++m_iContinousCount <= c_iContinousCount_ModeChange) m_iSauteCount += c_iAddSauteCount_Normal;
        m_cmpShakeWeak = task_PanShake_Weak.Entry(m_objTool);
        m_cmpIngred.SetProcRoll();
    }

    bool HasWeakShakeEnded()
    {
        if (m_cmpShakeWeak == null) return true;
        if (!m_cmpShakeWeak.IsEnd() || !m_cmpIngred.IsWait) return false;

        m_cmpShakeWeak.Release();
        m_cmpShakeWeak = null;
        return true;
    }

    Proc GoOnAfterShakes()
    {
        if (m_iSauteCount >= c_iSauteMax) return Finish();
        if (m_iContinousCount < c_iContinousCount_ModeChange) return Normal_Wait;
        if (!m_cmpIngred.IsInIngred) return BringNextIngred();

        MoveCamera(_dish.JumpView, c_fFrm_ModeChange);
        m_cmpLinkedYajiTmg00.AnimFrame(0, stopF: true);
        return Jump_WaitCamera;
    }

    void WatchScorch()
    {
        if (m_iProc is not (Normal_Wait or InIngred_WaitApp or InIngred_WaitInput or InIngred_WaitOut)) return;

        if (m_fNoInputTime >= c_fScorchTimeLimit) Burn();
        else if (IsAboutToBurn) m_cmpLinkedSmoke.SetPreScorch();
        else m_cmpLinkedSmoke.SetNormal();
    }

    void Burn()
    {
        m_bScorch = true;
        keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        m_cmpLinkedSmoke.SetScorch();
        if (Grades.ByThirds(Done, Goal) != MINIGAMESCORE.BAD_ZERO) m_cmpIngred.Model.KeepFromCharring();
        m_cmpIngred.SetColor(MG049_Ingred.Burnt);
        if (tool_frypan_00_00.GetComponentSub(m_objTool) is { } pan)
            Tween.ScaleTo(pan.m_objLinkedMaku.Children[0], Vector3.UnitY, OilBurnsSeconds, Ease.InQuad);
        ReleaseSwipe();
        if (m_cmpInIngred != null && m_iProc != InIngred_WaitOut) SendContainerAway(autoRelease: true);
        m_fCounter = 0;
        m_iProc = Scorch;
    }
}
