namespace Kelu.Game;

/// <summary>Where something stands under its parent, how large it is and how it is turned.</summary>
public readonly record struct POSSCAROT(Vector3 m_v3Pos, Vector3 m_v3Scale, Vector3 m_v3Rotate)
{
    public Vector3 GetPos() => m_v3Pos;

    public Vector3 GetScale() => m_v3Scale;

    public Vector3 GetRotate() => m_v3Rotate;
}
