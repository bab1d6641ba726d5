namespace Kelu.Window;

/// <summary>Where the light of the clay look comes from.</summary>
internal static class ClayLight
{
    /// <summary>The light rides with the camera but follows only part of its pitch; this is the part that it doesn't.</summary>
    const float PitchLeftBehind = 0.6f;

    static readonly Vector3 ToLight = Vector3.Normalize(new(-0.30f, 0.72f, 0.62f));
    static readonly Vector3 Highlight = Vector3.Normalize(Vector3.Normalize(new(-0.30f, 0.75f, 0.60f)) + Vector3.UnitZ);

    /// <summary>Row by row the ways to the light, to its highlight and up, with z pointing at the viewer.</summary>
    public static Matrix4x4 Ways(float pitch) =>
        Matrix4x4.Create(new Vector4(ToLight, 0), new Vector4(Highlight, 0), Vector4.UnitY, Vector4.UnitW)
        * Matrix4x4.CreateRotationX(pitch * PitchLeftBehind);
}
