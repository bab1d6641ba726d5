namespace Kelu.MiniGames.MG039;

/// <summary>Moves what is sliced along the slicer with the finger, and back when that lifts.</summary>
sealed class PushedFood : Component
{
    public const float Start = 2.6f;

    const float End = -3, Speed = 60;

    /// <summary>The area that takes the strokes.</summary>
    public SceneObject Area = null!;

    protected override void OnUpdate()
    {
        float target = UnderFinger() ?? Start;
        float step = Speed * Time.Delta;
        float z = Object.LocalPosition.Z;
        Object.LocalPosition = Object.LocalPosition.WithZ(z + Math.Clamp(target - z, -step, step));
    }

    float? UnderFinger()
    {
        if (!qzInput.IsTpDat()) return null;
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOfWorld(SceneCameras.Main!, touch.X, touch.Y, Area.Position);
        return hit.m_bResult ? Math.Clamp(Object.Parent!.PointFromWorld(hit.m_vec3HitPosition).Z, End, Start) : null;
    }
}
