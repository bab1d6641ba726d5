namespace Kelu.Game;

/// <summary>
/// Marks what the player must see while it moves about. What floats above the game, as caption and score do, turns see-through
/// where such a thing comes beneath it. (A thing that rests had better lie beside them.)
/// </summary>
public sealed class InPlay : Component
{
    static readonly List<InPlay> s_all = [];

    /// <summary>How far it is seen around its place, in design units.</summary>
    public float Reach = 40;

    public static bool IsAnything => s_all.Count > 0;

    /// <summary>How many design units lie between a part of the screen and the nearest of these things.</summary>
    /// <param name="area">In pixels.</param>
    public static float DistanceTo(Rect area)
    {
        float nearest = float.PositiveInfinity;
        foreach (var thing in s_all)
        {
            if (!thing.IsRunning || Camera.Showing(thing.Object.Layer) is not { } camera) continue;
            var place = camera.WorldToScreen(thing.Object.Position).XY;
            var closest = new Vector2(MathF.Min(MathF.Max(place.X, area.X), area.Max.X),
                MathF.Min(MathF.Max(place.Y, area.Y), area.Max.Y));
            float distance = Vector2.Distance(place, closest) * qzSysDef.SCREEN_HEIGHT / Screen.Height;
            nearest = MathF.Min(nearest, MathF.Max(distance - thing.Reach, 0));
        }
        return nearest;
    }

    protected override void OnCreated() => s_all.Add(this);

    protected override void OnDestroyed() => s_all.Remove(this);
}
