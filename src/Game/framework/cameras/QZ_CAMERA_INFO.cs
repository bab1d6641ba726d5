namespace Kelu.Game;

/// <summary>The pose of a camera rig: its local position and Euler angles, and how far the camera stands from it.</summary>
public sealed class QZ_CAMERA_INFO(Vector3 vec3Pos, Vector3 vec3Rot, float fLen)
{
    public Vector3 m_vec3Pos = vec3Pos;
    public Vector3 m_vec3Rot = vec3Rot;
    public float m_fLen = fLen;

    public QZ_CAMERA_INFO() : this(Vector3.Zero, Vector3.Zero, 0) { }
}
