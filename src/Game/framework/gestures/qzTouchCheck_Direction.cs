using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.Game;

/// <summary>
/// Recognises a drag that begins on a model and goes far enough within a window of directions. It reports input for as
/// long as the finger keeps going that way.
/// </summary>
public sealed class qzTouchCheck_Direction : Component
{
    /// <summary>Less than one frame at the design rate, so that an uneven frame does not make it two.</summary>
    const float FramesOfRest = 0.7f;

    /// <summary>How far a movement can be off because both its ends may be whole units.</summary>
    const float PixelError = 1.4f;

    public MGMULTI_NO_DEF m_eMultiNo;

    Camera? MAIN_CAMERA;
    Step m_iProc;
    float m_fDistance;
    float m_fRotMin;
    float m_fRotMax;
    Vector3 m_vec3PosStart;
    Vector3 m_vec3Pos;
    Vector3 m_vec3Pos_bk;
    float m_fRot;
    MG_Line? m_scrMGLine;
    float framesStill;

    enum Step
    {
        Show = 0,
        WaitForTouch = 10,
        Drag = 11,
        Input = 20,
    }

    public static qzTouchCheck_Direction? Entry(
        SceneObject? in_objModel, Camera? in_comCamera, float in_fDistance = qzTouchCheck.KELU_LINE_DIST) =>
        Entry(in_objModel, in_comCamera, in_fDistance, 0, TouchGeometry.FullTurn);

    public static qzTouchCheck_Direction? Entry(
        SceneObject? in_objModel, Camera? in_comCamera, float in_fRotMin, float in_fRotMax) =>
        Entry(in_objModel, in_comCamera, qzTouchCheck.KELU_LINE_DIST, in_fRotMin, in_fRotMax);

    /// <summary>The window lies within 0 to 360 and cannot reach across 0.</summary>
    public static qzTouchCheck_Direction? Entry(
        SceneObject? in_objModel, Camera? in_comCamera, float in_fDistance, float in_fRotMin, float in_fRotMax)
    {
        if (in_objModel == null || in_comCamera == null)
        {
            qzDebug.Warning(in_objModel == null ? "WARNING!! No Model!!" : "WARNING!! No Camera!!");
            return null;
        }

        var task = in_objModel.Add<qzTouchCheck_Direction>();
        task.MAIN_CAMERA = in_comCamera;
        task.m_fDistance = (int)in_fDistance;
        task.m_fRotMin = in_fRotMin;
        task.m_fRotMax = in_fRotMax;
        return task;
    }

    public bool IsInput() => m_iProc == Step.Input;

    public float Get_Distance() => qzInput.IsTpDat() ? qzMath_Def.DIST(qzInput.GetTpDat().m_vec3Touch, m_vec3PosStart) : 0;

    public float Get_DistancePer() => qzInput.IsTpDat() ? Get_Distance() / m_fDistance : 0;

    /// <summary>The direction of the drag, -180 to 180; the last one when no finger is down.</summary>
    public float Get_Rot()
    {
        if (qzInput.IsTpDat())
        {
            Vector3 way = qzInput.GetTpDat().m_vec3Touch - m_vec3PosStart;
            m_fRot = qzMath_Def.ATAN2_DEG(way.Y, way.X);
        }

        return m_fRot;
    }

    public Vector3 Get_PosStart() => m_vec3PosStart;

    public eTPSPEED Get_Speed() => eTPSPEED.NORMAL;

    public eTPSPEED_SIMPLE Get_SpeedSimple() => eTPSPEED_SIMPLE.NORMAL;

    /// <summary>Has no effect: this recogniser rates every drag as normal.</summary>
    public void Set_SpdCheck()
    {
    }

    public void Reset()
    {
        m_iProc = Step.Show;
        m_vec3PosStart = Vector3.Zero;
    }

    public void Set_Line(MG_Line? in_scrMGLine) => Set_Line(in_scrMGLine, Object.Position);

    public void Set_Line(MG_Line? in_scrMGLine, Vector3 in_vec3Pos)
    {
        m_scrMGLine = in_scrMGLine;
        m_scrMGLine?.Line3D(in_vec3Pos);
    }

    public void Set_MultiNo(MGMULTI_NO_DEF in_eMultiNo) => m_eMultiNo = in_eMultiNo;

    public void Release()
    {
        m_scrMGLine?.Change(INST_OUT);
        Remove();
    }

    protected override void OnUpdate()
    {
        if (Time.Scale == 0)
        {
            return;
        }

        m_vec3Pos_bk = m_vec3Pos;
        m_vec3Pos = qzInput.GetTpDat().m_vec3Touch;
        m_iProc = m_iProc switch
        {
            Step.WaitForTouch => WaitForTouch(),
            Step.Drag when qzInput.IsTpDat() => Drag(),
            Step.Input => qzInput.IsTpDat() ? KeepInput() : Step.WaitForTouch,
            _ => Enter(Step.WaitForTouch, INST_IN),
        };
    }

    Step Enter(Step step, INST_CHANGE_COMMAND command)
    {
        m_scrMGLine?.Change(command);
        return step;
    }

    Step WaitForTouch()
    {
        if (!qzCommon.chkTPcellJust_Camera(Object, MAIN_CAMERA) && !qzCommon.chkTPcell_Camera(Object, MAIN_CAMERA))
        {
            return Step.WaitForTouch;
        }

        m_vec3PosStart = qzInput.GetTpDat().m_vec3Touch;
        GripSound.Play();
        return Enter(Step.Drag, INST_OUT_HALF);
    }

    Step Drag()
    {
        if (!IsInWindow())
        {
            PullOriginAlong();
            return Step.Drag;
        }

        return Get_Distance() < m_fDistance ? Step.Drag : Enter(Step.Input, INST_OUT_IN_WAIT);
    }

    Step KeepInput()
    {
        // A fast display shows frames between two reports of the mouse; these must not read as a finger at rest.
        framesStill = m_vec3Pos != m_vec3Pos_bk ? 0 : framesStill + qzSysDef.qzCOUNT_UP();
        if (framesStill >= FramesOfRest)
        {
            m_vec3PosStart = m_vec3Pos;
        }

        bool inWindow = framesStill is > 0 and < FramesOfRest || IsInWindow();
        PullOriginAlong();
        if (inWindow)
        {
            return Step.Input;
        }

        Reset();
        return Step.WaitForTouch;
    }

    bool IsInWindow()
    {
        float doubt = Get_Distance() > 0 ? Maths.Atan2(PixelError, Get_Distance()) : 0;
        return m_fRotMin <= m_fRotMax
            && qzTouchCheck.qzCheckAngle(Get_Rot(), (m_fRotMin + m_fRotMax) / 2, (m_fRotMax - m_fRotMin) / 2 + doubt);
    }

    void PullOriginAlong()
    {
        if (Get_Distance() > 1)
        {
            m_vec3PosStart = m_vec3Pos;
        }
    }
}
