namespace Kelu.Art;

/// <summary>
/// Draws a guide at one moment of its animation. Its arrows lie in the object's XZ plane, in design units: seen from +y
/// by the game's camera, -x is right and -z is up. Hands and marks stand upright, however the guide is turned.
/// </summary>
public abstract class GuideRenderer : QuadRenderer
{
    /// <summary>How much of one round of the animation has passed, from 0 to 1.</summary>
    public float Progress { get; set; }

    /// <summary>Lays a sprite into the guide's plane; of a partly filled one only the top shows.</summary>
    protected static void AddFlat(QuadList quads, Sprite sprite, float scale = 1, float alpha = 1, float fill = 1)
    {
        Vector2 size = sprite.Size * scale, min = -sprite.Pivot * size, max = min + size;
        min.Y += size.Y * (1 - fill);
        quads.Add(
            sprite.Texture, InPlane(min), InPlane(new(max.X, min.Y)), InPlane(max), InPlane(new(min.X, max.Y)),
            new Rect(0, 1 - fill, 1, fill), Color.White.WithAlpha(alpha));
    }

    /// <summary>Lays an arrow into the guide's plane. Where that is stretched along the arrow, its head isn't.</summary>
    /// <param name="head">How far the head reaches beyond the path.</param>
    protected static void AddArrow(QuadList quads, Sprite sprite, float head, float alpha)
    {
        // The head's wings reach back along the path.
        const float Wings = 14;
        float stretch =
            Vector3.TransformNormal(Vector3.UnitZ, quads.Transform).Length()
            / Vector3.TransformNormal(Vector3.UnitX, quads.Transform).Length();
        Vector2 min = -sprite.Pivot * sprite.Size, max = min + sprite.Size;
        float end = min.Y + head, neck = Math.Min(end + Wings / stretch, max.Y), share = (head + Wings) / sprite.Size.Y;
        AddPart(end - head / stretch, neck, 0, share);
        AddPart(neck, max.Y, share, 1 - share);

        void AddPart(float bottom, float top, float from, float height) => quads.Add(
            sprite.Texture, InPlane(new(min.X, bottom)), InPlane(new(max.X, bottom)), InPlane(new(max.X, top)),
            InPlane(new(min.X, top)), new Rect(0, from, 1, height), Color.White.WithAlpha(alpha));
    }

    /// <summary>Stands a sprite on a place of the guide's plane, facing the camera, and shifts it on the screen.</summary>
    protected static void AddUpright(
        QuadList quads, Sprite sprite, Vector2 place = default, Vector2 shift = default, float scale = 1, float alpha = 1)
    {
        var toWorld = quads.Transform;
        float unit = Vector3.TransformNormal(Vector3.UnitX, toWorld).Length();
        Vector2 size = sprite.Size * scale * unit, min = shift * unit - sprite.Pivot * size;
        var corner = Vector3.Transform(InPlane(place), toWorld) + quads.ViewRight * min.X + quads.ViewUp * min.Y;
        Vector3 across = quads.ViewRight * size.X, up = quads.ViewUp * size.Y;
        quads.Transform = Matrix4x4.Identity;
        quads.Add(
            sprite.Texture, corner, corner + across, corner + across + up, corner + up, sprite.Uv, Color.White.WithAlpha(alpha));
        quads.Transform = toWorld;
    }

    /// <summary>A ring that spreads and fades as <paramref name="share"/> goes from 0 to 1.</summary>
    protected static void AddRipple(QuadList quads, float share)
    {
        if (share is <= 0 or >= 1) return;
        AddUpright(quads, GuideSprites.Ripple, scale: 0.45f + 0.65f * MathF.Sqrt(share), alpha: 1 - share * share);
    }

    /// <summary>0 until the one moment of the round, 1 from the other, and a soft rise between them.</summary>
    protected float Between(float from, float to) => Maths.SmoothStep(from, to, Progress);

    protected static Vector3 InPlane(Vector2 point) => new(-point.X, 0, -point.Y);
}
