using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>Melted butter from above: golden swirls, foam in little islands, and the light of the window.</summary>
public static class MeltedButter
{
    /// <summary>Of the whole picture, which <see cref="UvAt"/> lays on a level surface.</summary>
    public const float Radius = 9.2f;

    public static readonly Color Color = Color.Lerp(Palette.Sunshine, Palette.Yolk, 0.45f);

    public static readonly Material Look = new("Melted butter")
    {
        Gloss = 0.7f, Glow = 0.25f, Blended = true, Texture = Painter.Texture("Melted butter", Side, Side, Paint),
    };

    /// <summary>How much of the pan it hides.</summary>
    const float Thickness = 0.88f;

    /// <summary>Of the picture, in its own units: 10 for each of the pan's.</summary>
    const float Side = 20 * Radius;

    public static Vector2 UvAt(Vector3 point) => new(0.5f - point.X / (2 * Radius), 0.5f - point.Z / (2 * Radius));

    /// <summary>A greased pan: a flat pool with a wavy edge.</summary>
    public static Shape Pool(float radius) =>
        Foods.Puddle(Color.White).Paint(Color.White).Scale(radius, 1.5f, radius).Map(UvAt);

    static void Paint(Painter p)
    {
        p.Fill(p.Whole, Color.WithAlpha(Thickness));
        for (int i = 0; i < 16; i++)
        {
            var place = Shape.Spread(i, 16, 92);
            var swirl = Arc(14 + 16 * Shape.Jitter(i), 360 * Shape.Jitter(i, 1), 150, 5 + 7 * Shape.Jitter(i, 2));
            p.Soft(swirl.At(place.X, place.Z), (i % 2 == 0 ? Palette.Oil : Palette.Butter).WithAlpha(0.5f), blur: 3);
        }

        for (int i = 0; i < 60; i++)
        {
            // Neighbours in the count lie close together, and so make islands.
            var island = Shape.Spread(i / 6, 10, 80);
            var bubble = Circle(1 + 1.7f * Shape.Jitter(i, 3))
                .At(island.X + 16 * Shape.Jitter(i, 4) - 8, island.Z + 12 * Shape.Jitter(i, 5) - 6);
            p.Fill(bubble, Palette.Butter.Lighter(0.45f).WithAlpha(0.75f)).Pen(bubble, Color.White.WithAlpha(0.8f), 0.5f);
        }

        var light = Color.White.WithAlpha(0.85f);
        p.Fill(Arc(70, 118, 34, 4.5f), light).Fill(Arc(70, 104, 6, 4.5f), light).Fill(Arc(71, -52, 16, 3), light);
        p.Fill(Arc(34, 128, 26, 3), light.WithAlpha(0.6f));
    }
}
