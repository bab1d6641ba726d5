namespace Kelu.Game;

/// <summary>The film of oil in pan and pot: it breathes, and slides when the vessel is tilted.</summary>
public sealed class tool_frypan_00_00_maku_00 : Component
{
    const float c_fScaleCntMax = 30;
    const float c_fScaleDef = 0.9f;
    const float c_fScaleAdd = 0.01f;
    const float c_fMoveLen = 1.5f;
    const float c_fRotMax = 15;

    /// <summary>The pan or pot whose tilt counts.</summary>
    public SceneObject Vessel = null!;

    float m_fScaleCounter;
    Vector3 m_vec3DefaultPosition;

    protected override void OnStarted()
    {
        m_fScaleCounter = 0;
        Object.LocalScale = new Vector3(c_fScaleDef, 1, c_fScaleDef);
        m_vec3DefaultPosition = Object.LocalPosition;
    }

    protected override void OnUpdate()
    {
        m_fScaleCounter = (m_fScaleCounter + qzSysDef.qzCOUNT_UP()) % c_fScaleCntMax;
        var scale = c_fScaleDef + c_fScaleAdd * Maths.Sin(360 * m_fScaleCounter / c_fScaleCntMax);
        Object.LocalScale = new Vector3(scale, 1, scale);

        var tilt = Vessel.Angles;
        Object.LocalPosition = m_vec3DefaultPosition + new Vector3(Slide(tilt.Z), 0, Slide(tilt.X));
    }

    static float Slide(float angle) => c_fMoveLen * Math.Clamp(Maths.DeltaAngle(0, angle) / c_fRotMax, -1, 1);
}
