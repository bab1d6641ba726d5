namespace Kelu.Game;

/// <summary>A magic wand whose beam grows until it reaches the ball at its end. The game calls its steps every frame.</summary>
public sealed class tool_2D_stick_00 : Component
{
    /// <summary>How much the beam's scale grows in a frame.</summary>
    const float F_EXTEND_LINE = 0.1f;

    const float SwaySpeed = 240, SwayAngle = 4;

    /// <summary>The end of a beam of scale 1.</summary>
    static readonly Vector3 VEC_POS_BALL = new(0, 825, 0);

    public SceneObject m_objBeamLine = null!, m_objBeamBall = null!;

    /// <summary>Two looks each: as usual, and when it hits.</summary>
    public SceneObject[] m_objBeamLine_DispObj = [], m_objBeamBall_DispObj = [];

    float m_fScaleLine;
    float m_fTimeCnt;
    bool m_bIsExtendLine;
    task_ModelEffect_Yureru? m_compShakeTask;

    public void SetActive(bool active) => m_objBeamLine.Active = m_objBeamBall.Active = active;

    /// <summary>The ball only shows once the beam has reached it.</summary>
    public void SetPosBall(Vector3 position) => (m_objBeamBall.Position, m_objBeamBall.Active) = (position, m_bIsExtendLine);

    public void SetRotLine()
    {
        var way = m_objBeamBall.Position - m_objBeamLine.Position;
        m_objBeamLine.Angles = m_objBeamLine.Angles.WithZ(Maths.Atan2(way.Y, way.X) - 90);
    }

    public void SetScaleLine() =>
        m_fScaleLine = Vector3.Distance(m_objBeamLine.Position, m_objBeamBall.Position) / VEC_POS_BALL.Y;

    public void SetExtendBeamLine()
    {
        m_fTimeCnt += qzSysDef.qzCOUNT_UP();
        float scale = m_fTimeCnt * F_EXTEND_LINE;
        m_bIsExtendLine |= scale >= m_fScaleLine;
        m_objBeamLine.LocalScale = m_objBeamLine.LocalScale.WithY(m_bIsExtendLine ? m_fScaleLine : scale);
    }

    public void ResetBeam() => (m_fTimeCnt, m_bIsExtendLine, m_objBeamBall.Active) = (0, false, false);

    public void ChangeColorBall() => ShowHit(true);

    public void ReturnColorBall() => ShowHit(false);

    public void setShakeEffect(SceneObject obj)
    {
        if (m_compShakeTask == null)
            m_compShakeTask = task_ModelEffect_Yureru.Entry(obj, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, SwayAngle);
    }

    /// <summary>Leaves it as tilted as it is.</summary>
    public void EndShakeEffect()
    {
        m_compShakeTask?.Releas_Yureru(false);
        m_compShakeTask = null;
    }

    public void setBeamParent(SceneObject parent)
    {
        m_objBeamBall.SetParent(parent);
        m_objBeamLine.SetParent(parent);
    }

    public Vector3 GetRotLine() => m_objBeamLine.Angles + new Vector3(0, 0, 90);

    public Vector3 GetBallPos() => m_objBeamBall.Position;

    void ShowHit(bool hits)
    {
        foreach (var looks in new[] { m_objBeamLine_DispObj, m_objBeamBall_DispObj })
            (looks[0].Active, looks[1].Active) = (!hits, hits);
    }
}
