namespace Kelu.Game;

/// <summary>Recognises a swipe around the top middle of the screen, as when a dome is turned by dragging below it.</summary>
public sealed class qzTouchCheck_SwipeRot : Component
{
    const string MAIN_OBJ_NAME = "qzTouchCheck_SwipeRot";

    Step m_nProcNo;
    RESULT m_eResult;
    float m_fAngleMax = 40;
    float m_fStartAngle;
    float m_fAngle;
    float m_fDis_PerSec;
    float m_fDis_PerSecMax = 20;
    SceneObject m_objCenter = null!;
    Camera? m_2DCamera;

    /// <summary>CHECK while a finger is followed; MOVE once it has turned far enough, until a restart.</summary>
    public enum RESULT
    {
        NONE,
        CHECK,
        MOVE,
        MAX,
    }

    enum Step
    {
        Reset = 0,
        WaitForTouch = 100,
        Follow = 200,
        Finished = 99999,
    }

    public static qzTouchCheck_SwipeRot Entry(SceneObject oParent)
    {
        var holder = new SceneObject(MAIN_OBJ_NAME);
        qzModelUtil.SetParent(holder, oParent);
        return holder.Add<qzTouchCheck_SwipeRot>();
    }

    public void SetAngleMax(float fAngle) => m_fAngleMax = fAngle;

    public void SetPerSecMax(float fMax) => m_fDis_PerSecMax = fMax;

    public void SetRestart() => m_nProcNo = Step.Reset;

    public RESULT GetResult() => m_eResult;

    /// <summary>The clockwise turn of the last step in degrees, capped from above only.</summary>
    public float GetLastMoveDis() => Math.Min(m_fDis_PerSec, m_fDis_PerSecMax);

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_objCenter = new SceneObject("center", Object);
        qzAnchor.SetAddComponent(m_objCenter).SetSide(qzAnchor.Side.Top);
        m_2DCamera = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM);
    }

    protected override void OnUpdate()
    {
        switch (m_nProcNo)
        {
            case Step.Reset:
                m_fStartAngle = m_fAngle = m_fDis_PerSec = 0;
                (m_nProcNo, m_eResult) = (Step.WaitForTouch, RESULT.NONE);
                break;
            case Step.WaitForTouch when qzInput.IsTpDat():
                m_fStartAngle = FingerAngle();
                (m_nProcNo, m_eResult) = (Step.Follow, RESULT.CHECK);
                break;
            case Step.Follow when qzInput.IsTpDat():
                Follow();
                break;
            case Step.Follow:
                (m_nProcNo, m_eResult) = (Step.WaitForTouch, RESULT.NONE);
                break;
        }
    }

    void Follow()
    {
        float angle = FingerAngle();
        m_fDis_PerSec = m_fAngle - angle;
        m_fAngle = angle;
        if (Math.Abs(m_fStartAngle - angle) >= m_fAngleMax)
        {
            (m_nProcNo, m_eResult) = (Step.Finished, RESULT.MOVE);
        }
    }

    float FingerAngle()
    {
        Vector3 finger = qzScreenUtil.GetTouchWorldPos(
            qzScreenUtil.eSCREEN_UTIL_BOUND._Z, 0, qzInput.GetTpDat().m_vec3Touch, m_2DCamera);
        Vector3 way = m_objCenter.Position - finger;
        return qzMath_Def.QZ_MATH_ATAN2_DEG(way.Y, way.X);
    }
}
