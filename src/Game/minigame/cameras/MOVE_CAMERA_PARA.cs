namespace Kelu.Game;

/// <summary>Where a camera is to go: its viewing distance, and its rig's local position and Euler angles.</summary>
public sealed class MOVE_CAMERA_PARA(float fDistance, Vector3 vec3Pos, Vector3 vec3Rot)
{
    public float m_fDistance = fDistance;
    public Vector3 m_Vec3Pos = vec3Pos;
    public Vector3 m_Vec3Rot = vec3Rot;

    public MOVE_CAMERA_PARA() : this(0, Vector3.Zero, Vector3.Zero) { }
}
