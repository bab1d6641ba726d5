namespace Kelu.Window;

/// <summary>
/// The patch of floor that a view's shadow map covers. It depends on the view alone, so that it stands still while the camera
/// does. The light falls from above, a little from the viewer's left and from behind the scene.
/// </summary>
internal readonly struct ShadowSpace
{
    /// <summary>The softness of shadows was chosen for a map this many units wide; other widths scale it.</summary>
    const float DesignSpan = 76;

    const float SmallestSpan = 56;
    const float SpanPerViewWidth = 1.62f;
    const float SpanPerViewHeight = 2.9f;

    /// <summary>A camera that is more level than this sees no floor.</summary>
    const float LeastPitch = 0.03f;

    /// <summary>
    /// How far, in units of the map, the blur carries a shadow beyond its caster, and how far below the floor it fades.
    /// </summary>
    static readonly Vector3 Spread = new(2.3f, 0.6f, 2.3f);

    static readonly Vector2 SlantPerHeight = new(14f / 60, -12f / 60);

    readonly Matrix4x4 _ontoFloorAsSeen;
    readonly Vector3 _spreadAsSeen;

    public ShadowSpace(in View view)
    {
        Matrix4x4.Invert(view.FromWorld, out var toWorld);
        float height = toWorld.Translation.Y - view.Floor;
        if (view.Pitch < LeastPitch || height <= 0) return;

        // The middle of the map lies where the line of sight is a quarter of the view's height above the floor.
        float descent = -view.Forward.Y;
        float distance = view.Orthographic ? (height - view.HalfSize.Y / 2) / descent : height / (descent + view.HalfSize.Y / 2);
        var size = 2 * view.HalfSize * (view.Orthographic ? 1 : distance);
        float span = Math.Max(SmallestSpan, Math.Max(size.X * SpanPerViewWidth, size.Y * SpanPerViewHeight));
        var middle = (toWorld.Translation + view.Forward * distance) with { Y = view.Floor };

        var level = view.Right with { Y = 0 };
        var right = level.LengthSquared() > 1e-4f ? Vector3.Normalize(level) : Vector3.UnitX;
        var ahead = Vector3.Cross(right, Vector3.UnitY);
        Unit = span / DesignSpan;
        var slant = right * SlantPerHeight.X + ahead * SlantPerHeight.Y;
        var flatten = Matrix4x4.Identity with { Y = new(slant, 0), Translation = (Vector3.UnitY - slant) * view.Floor };
        _ontoFloorAsSeen = flatten * view.FromWorld;
        _spreadAsSeen = new Bounds(default, 2 * Unit * Spread).Transformed(view.FromWorld).Extents;
        var axes = new Matrix4x4(
            right.X / span, ahead.X / span, 0, 0,
            SlantPerHeight.X / span, SlantPerHeight.Y / span, 1 / Unit, 0,
            right.Z / span, ahead.Z / span, 0, 0,
            0.5f, 0.5f, 0, 1);
        FromWorld = Matrix4x4.CreateTranslation(-middle) * axes;
    }

    public bool Exists => Unit > 0;

    /// <summary>The length in the world of one unit of the map's heights.</summary>
    public float Unit { get; }

    /// <summary>Gives the place on the map, from 0 to 1, in x and y, and the height above the floor in z.</summary>
    public Matrix4x4 FromWorld { get; }

    /// <summary>
    /// The pixels that a caster's shadow can fall on: those between it, even if it is out of sight, and its shadow on the floor.
    /// </summary>
    public PixelBox PixelsOf(in Bounds caster, float reach, in Matrix4x4 world, in View view)
    {
        var above = view.ShareOf(caster, reach, world * view.FromWorld, _spreadAsSeen);
        var below = view.ShareOf(caster, reach, world * _ontoFloorAsSeen, _spreadAsSeen);
        return view.PixelsOf(above is { } one && below is { } other ? one.Union(other) : above ?? below);
    }
}
