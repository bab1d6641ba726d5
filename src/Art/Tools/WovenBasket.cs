/*
 * Builds a basket as a scene object with two parts: walls that wear a painted weave, and twisted
 * cords in plain clay. Build hands the record itself to the mesh functions, which read nothing but
 * its settings and the constants. One weave texture serves baskets of every colour, since its pale
 * shades are multiplied by Wicker.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// A basket of willow that stands on y = 0, in any size and colour:
/// <code>new WovenBasket { Radius = 9, Rim = Palette.Sky }.Build(parent);</code>
/// </summary>
public sealed record WovenBasket : IShared
{
    /// <summary>
    /// Twists must be whole, or the cord's pattern would jump where the angle wraps round. An even
    /// number of Staves lets the even rows of the weave end on the stave they began with.
    /// </summary>
    const int Staves = 24, Twists = 26, Bands = 6;

    /// <summary>How thick the wall and the floor are.</summary>
    const float Wall = 0.5f;

    /// <summary>
    /// Each stave and each band gets 48 pixels, which makes 1152 × 288; at one pixel per unit,
    /// PaintWeave measures in pixels.
    /// </summary>
    static readonly Material Weave =
        Materials.Clay.Pictured(Painter.Texture("Weave", 48 * Staves, 48 * Bands, PaintWeave, pixelsPerUnit: 1, mipmaps: true));

    /// <summary>At the rim, where it is widest.</summary>
    public float Radius { get; init; } = 7;

    public float Height { get; init; } = 7.5f;

    /// <summary>The foot's share of the radius.</summary>
    public float Foot { get; init; } = 0.74f;

    public Color Wicker { get; init; } = Palette.Rgb(0xFFD490);

    /// <summary>Of the cord around the rim.</summary>
    public Color Rim { get; init; } = Palette.Coral;

    /// <summary>Two loops at its sides.</summary>
    public bool HasHandles { get; init; }

    /// <summary>
    /// Returns the new child, so the caller can place it. The lambdas are static and get the basket
    /// as their argument, so they cannot capture anything else.
    /// </summary>
    public SceneObject Build(SceneObject parent, string name = "Basket")
    {
        var basket = parent.AddChild(name);
        basket.Part("Wicker", Weave, Meshes.Of(this, static basket => basket.Walls()));
        basket.Part("Cord", Materials.Clay, Meshes.Of(this, static basket => basket.Cords()));
        return basket;
    }

    Shape Walls()
    {
        // With the default sizes the foot is 5.18 and the belly 6.31, the latter at 0.42 of the
        // height. Foot × Radius must exceed Wall, or the inner radii turn negative.
        float foot = Foot * Radius, belly = float.Lerp(foot, Radius, 0.62f);
        // Outside, inside and floor are separate so that each has its own paint; the inside
        // darkens from 0.14 at the rim to about 0.4 at the floor. The open gap between the walls'
        // top edges is left for the rim's cord to cover.
        return Shape.Lathe(40, (foot, 0), (belly, 0.42f * Height), (Radius, Height)).Paint(Wicker)
            .Add(Shape.Lathe(40, (Radius - Wall, Height), (belly - Wall, 0.42f * Height), (foot - Wall, Wall))
                .Paint(point => Wicker.Darker(0.42f - 0.28f * point.Y / Height)))
            .Add(Shape.Lathe(40, (foot - Wall, Wall), (0, Wall)).Paint(Wicker.Darker(0.42f)));
    }

    Shape Cords()
    {
        // Grows more slowly than the basket: 0.675 at radius 7, 0.825 at 9.
        float thick = 0.075f * Radius + 0.15f;
        var cords = Cord(Radius - 0.5f * Wall, thick, Rim).Move(0, Height, 0)
            .Add(Cord(Foot * Radius + 0.1f, 0.55f * thick, Wicker.Darker(0.1f)).Move(0, 0.4f * thick, 0));
        if (!HasHandles) return cords;
        float wide = 0.3f * Radius, high = 0.38f * Radius;
        return cords.Add(Shape.Sweep(
                [new(0, 0, wide), new(0.3f * wide, high, 0.8f * wide), new(0.3f * wide, high, -0.8f * wide), new(0, 0, -wide)],
                0.8f * thick)
            .Move(Radius - 0.5f * Wall, Height, 0).Paint(Rim).AndMirrored());
    }

    /// <summary>A ring of two strands that are twisted around each other.</summary>
    static Shape Cord(float radius, float thick, Color color)
    {
        // The first point comes again at the end to close the section, and is appended before the
        // shift so that it moves out with the others.
        Corner[] section =
            [.. Outline.Polar(8, _ => thick).Append((thick, 0)).Select(point => point with { X = point.X + radius })];
        // Four steps for each twist, enough to show its ridge and its hollow.
        return Shape.Lathe(4 * Twists, section)
            .Deform(point =>
            {
                float ring = new Vector2(point.X, point.Z).Length();
                // The nearest point on the cord's centre line. This holds only around y = 0, so
                // callers move the cord afterwards.
                var middle = new Vector3(point.X, 0, point.Z) * (radius / ring);
                // Scales the section by 0.86 to 1.12. Points move straight away from the centre
                // line, which leaves both of Bulge's angles as they were, so the paint still
                // matches the ridges.
                return middle + (point - middle) * (0.86f + 0.26f * Bulge(point));
            })
            .Paint(point => Color.Lerp(color.Darker(0.22f), color.Lighter(0.12f), Bulge(point)));

        float Bulge(Vector3 point)
        {
            float around = MathF.Atan2(point.Z, point.X);
            float across = MathF.Atan2(point.Y, new Vector2(point.X, point.Z).Length() - radius);
            // Doubling the angle across gives two ridges, one for each strand: at around = 0 the
            // result is 1 at 0° and 180°, and 0 at 90°. The other term turns them along the ring.
            return 0.5f + 0.5f * MathF.Cos(Twists * around + 2 * across);
        }
    }

    /// <summary>Strands that go over one stave and under the next, in shades that the wicker's colour multiplies.</summary>
    static void PaintWeave(Painter p)
    {
        float cell = p.Width / Staves, band = p.Height / Bands;
        Color shade = Palette.Rgb(0xB98468), stave = Palette.Rgb(0xEED2B8), strand = Palette.Rgb(0xFFFCF4);
        p.Fill(p.Whole, shade);
        for (int i = 0; i < Staves; i++)
            p.Fill(Box(0.5f * cell, p.Height + 4).At((i + 0.5f) * cell - p.Width / 2, 0), stave);
        for (int row = 0; row < Bands; row++)
        {
            // Odd rows start one stave later, which makes the weave alternate. In even rows the
            // last step, i = Staves, paints at the right edge what the first strand loses at the
            // left.
            for (int i = row % 2; i <= Staves; i += 2)
            {
                float x = (i + 0.5f) * cell - p.Width / 2, y = (row + 0.5f) * band - p.Height / 2;
                // At 1.74 cells wide, with two cells from one strand to the next, 0.26 of a cell
                // stays free for the stave between them.
                var over = Box(1.74f * cell, 0.84f * band, 0.4f * band).At(x, y);
                // The order matters: shadow, strand, then gloss, each over the last.
                p.Soft(over.At(0, -3), shade.Darker(0.3f).WithAlpha(0.6f), blur: 3)
                    .Fill(over, (strand, Color.Lerp(strand, stave, 0.6f)))
                    .Soft(Pill(0.9f * cell, 0.14f * band).At(x, y + 0.2f * band), Color.White, blur: 2);
            }
        }
    }
}
