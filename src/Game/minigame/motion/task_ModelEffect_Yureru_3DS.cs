/*
 * Turns elapsed frames into an angle on one axis: OnUpdate adds the frames, lets EndCycle wrap or
 * end the count, then writes the angle for the share of the cycle. The step decides whether it
 * goes on. A finished task keeps its last pose, or after SetAutoKill removes itself one update
 * later.
 */
using static Kelu.Game.eME_YURERU_3DS_MODE;

namespace Kelu.Game;

/// <summary>The axis of a rocking. "Oku" starts tilted back and ends upright.</summary>
public enum eME_YURERU_3DS_MODE { NONE, ROT_X, ROT_Y, ROT_Z, ROT_X_OKU, MAX }

/// <summary>Rocks a model on a sine, by frames: without end or for so many cycles.</summary>
public sealed class task_ModelEffect_Yureru_3DS : Component
{
    public const float YURAYURA_PARA_ROT_LARGE = 30;
    public const float FRAME_YURERU_ROT = 30;

    Step m_sProc;
    float m_fFrame;
    bool m_ReleaseFlag;
    float m_fFrameMax = FRAME_YURERU_ROT;
    float m_fRot_Large = YURAYURA_PARA_ROT_LARGE;
    int m_iLoopCntMax;
    int m_iLoopCnt;
    eME_YURERU_3DS_MODE m_eMode;
    Vector3 m_vec3Rot_Init;

    enum Step { Rocking = 0, Stopped = 80, Removing = 90 }

    public static task_ModelEffect_Yureru_3DS Entry(SceneObject objModel, eME_YURERU_3DS_MODE eMode) =>
        Entry_LoopCnt(objModel, eMode, 0);

    public static task_ModelEffect_Yureru_3DS Entry_LoopCnt(SceneObject objModel, eME_YURERU_3DS_MODE eMode, int iLoopCntMax) =>
        objModel.Add(new task_ModelEffect_Yureru_3DS { m_eMode = eMode, m_iLoopCntMax = iLoopCntMax,
            m_vec3Rot_Init = objModel.LocalAngles });

    /// <summary>Sets the frames of a cycle and its reach in degrees.</summary>
    public void SetParam(float frm, float rot) => (m_fFrameMax, m_fRot_Large) = (frm, rot);

    /// <summary>
    /// Works only with a cycle limit, since EndCycle returns before it reads the flag when the
    /// limit is 0 or less.
    /// </summary>
    public void SetAutoKill() => m_ReleaseFlag = true;

    public void Restart_Yureru() => (m_fFrame, m_iLoopCnt, m_sProc) = (0, 0, Step.Rocking);

    public void Releas_Yureru(bool bInit = true)
    {
        if (bInit) Object.LocalAngles = m_vec3Rot_Init;
        m_sProc = Step.Stopped;
        Remove();
    }

    protected override void OnUpdate()
    {
        if (m_sProc == Step.Removing) Remove();
        if (m_sProc != Step.Rocking) return;
        m_fFrame += qzSysDef.qzCOUNT_UP();
        if (m_fFrame >= m_fFrameMax) EndCycle();

        // With a reach of 30 the sine gives -30 at a quarter of the cycle, 30 at three quarters
        // and 0 at the end. ROT_X_OKU gives -30, 0, 30 and 0 at shares 0, 1/3, 2/3 and 1.
        float share = m_fFrame / m_fFrameMax;
        float angle = -m_fRot_Large * (m_eMode == ROT_X_OKU ? Maths.Cos(270 * share) : Maths.Sin(360 * share));
        if (m_eMode is ROT_X or ROT_X_OKU) Object.LocalAngles = Object.LocalAngles.WithX(angle);
        else if (m_eMode == ROT_Y) Object.LocalAngles = Object.LocalAngles.WithY(angle);
        else if (m_eMode == ROT_Z) Object.LocalAngles = Object.LocalAngles.WithZ(angle);
    }

    void EndCycle()
    {
        // Keeps the surplus so that the rhythm holds: 30.5 of 30 frames goes on at 0.5.
        m_fFrame -= m_fFrameMax;
        if (m_iLoopCntMax <= 0 || ++m_iLoopCnt < m_iLoopCntMax) return;
        // Makes the share exactly 1, so the last angle written is 0.
        m_fFrame = m_fFrameMax;
        m_sProc = m_ReleaseFlag ? Step.Removing : Step.Stopped;
    }
}
