using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A kind of raw fish, from which its parts are modelled. It lies on its side around the origin, its head towards −x, the
/// player's right, and its belly towards the player. What is left without head and tail has its middle at x = 0.
/// </summary>
/// <param name="Trunk">The length without head and tail.</param>
/// <param name="Breadth">From the middle to the back, where it is widest.</param>
/// <param name="Thickness">From the middle to the side on which it lies.</param>
/// <param name="Back">The colour of the skin along the back.</param>
/// <param name="Belly">The colour of the skin below.</param>
/// <param name="Flesh">The colour of a cut face.</param>
/// <param name="Grain">The colour of the lines in it.</param>
public sealed partial record RawFish(
    string Name, float Trunk, float Breadth, float Thickness, Color Back, Color Belly, Color Flesh, Color Grain) : IShared
{
    /// <summary>How thick the tail is at its end, and where the fish is widest, both as shares.</summary>
    const float Slimmest = 0.17f, Widest = 0.58f;

    /// <summary>Angles around the body: 0 at the belly, 90 on the upper side, 180 at the back.</summary>
    const float Near = 0, Far = 180, Round = 360;

    /// <summary>Big and blue, with small yellow fins and a tail like a moon: for sushi.</summary>
    public static readonly RawFish Tuna = new("tuna", 15.5f, 5.3f, 4.2f, Color.Lerp(KnifeGrip, Sky, 0.2f),
        Color.Lerp(Glass, Enamel, 0.45f), Cherry.Darker(0.1f), Rose)
    { HasMoonTail = true, IsScaled = true, Fins = Sunshine, Stripe = Sky.Lighter(0.2f), HeadLength = 7.4f, TailLength = 3.4f };

    /// <summary>Olive green and freckled, with pale flesh: for frying.</summary>
    public static readonly RawFish Cod = new("cod", 14, 4.5f, 3.2f, Color.Lerp(DarkLeaf, Dough, 0.42f),
        Color.Lerp(EggCream, Butter, 0.25f), Palette.Cod, Enamel)
    { Fins = Tangerine.Darker(0.12f), Stripe = Coral.Lighter(0.25f), HeadLength = 6.2f, TailLength = 2.8f };

    public float HeadLength { get; init; }

    /// <summary>Without its fin.</summary>
    public float TailLength { get; init; }

    public Color Fins { get; init; }

    /// <summary>The colour of a soft stripe along the side.</summary>
    public Color Stripe { get; init; }

    public bool HasMoonTail { get; init; }

    /// <summary>Its skin shows its scales; others are scaled first.</summary>
    public bool IsScaled { get; init; }

    /// <summary>Its lower side has settled on the board, so that no part of it hangs in the air.</summary>
    public bool IsBedded { get; init; }

    /// <summary>Where the head is cut off.</summary>
    public float Neck => -Trunk / 2;

    /// <summary>Where the tail is cut off.</summary>
    public float TailCut => Trunk / 2;

    float Nose => Neck - HeadLength;

    float Root => TailCut + TailLength;

    /// <summary>How wide and thick the fish is at a place along it, as a share of where it is most.</summary>
    public float FullnessAt(float x)
    {
        float share = Maths.InverseLerp(Root, Nose, x);
        return share < Widest
            ? float.Lerp(Slimmest, 1, MathF.Pow(Maths.Sin(90 * share / Widest), 1.1f))
            : MathF.Pow(Math.Max(1 - MathF.Pow((share - Widest) / (1 - Widest), 2.3f), 0), 0.58f);
    }

    /// <summary>A point of the skin, or so far above it.</summary>
    public Vector3 PointAt(float x, float angle, float above = 0)
    {
        float fullness = FullnessAt(x), up = Maths.Sin(angle), aside = Maths.Cos(angle);
        return IsBedded && up < 0
            ? new(x, -Thickness * MathF.Sqrt(-up * fullness),
                Breadth * fullness * MathF.Sign(aside) * MathF.Sqrt(MathF.Abs(aside)))
            : new(x, (Thickness * fullness + above) * up, (Breadth * fullness + above) * aside);
    }

    /// <summary>The height of the upper side above the middle, 0 beside the fish.</summary>
    public float TopAt(float x, float z)
    {
        float fullness = FullnessAt(x), aside = z / (Breadth * Math.Max(fullness, 0.01f));
        return Thickness * fullness * MathF.Sqrt(Math.Max(1 - aside * aside, 0));
    }

    public Shape Whole() => Skin(Nose, Root, Near, Round).Add(Plain(Face().Add(TailFin()).Add(BackFins()).Add(Freckles(-1))));

    public Shape Head() => Skin(Nose, Neck, Near, Round).Add(Plain(Face().Add(CutAcross(Neck, Near, Round).InsideOut())));

    public Shape Tail() => Skin(TailCut, Root, Near, Round).Add(Plain(TailFin().Add(CutAcross(TailCut, Near, Round))));

    /// <summary>The half above the bones, with the fins of back and belly.</summary>
    public Shape UpperFillet() => Half(Near, Far).Add(CutAlong(0.9f, groove: 0).InsideOut())
        .Add(Plain(BackFins().Add(Freckles(1))));

    /// <summary>The half below the bones, with its cut face up.</summary>
    public Shape LowerFillet() => Half(Far, Round).Add(CutAlong(0.3f, groove: 0.5f));

    /// <summary>Backbone and ribs, lying flat between the two.</summary>
    public Shape Bones()
    {
        const float Gap = 1.45f, Margin = 0.7f;
        int ribs = (int)((Trunk - 2 * Margin) / Gap);
        var bones = Shape.Sweep([new(Neck + 0.5f, 0, 0), new(0, 0, 0), new(TailCut - 0.5f, 0, 0)], along =>
            0.56f - 0.14f * along + 0.1f * Maths.Cos(360 * ribs * along), steps: 4 * ribs, segments: 10);
        for (int i = 0; i < ribs; i++)
        {
            float x = Neck + Margin + Gap * (i + 0.35f), reach = 0.86f * Breadth * FullnessAt(x + 1.1f);
            var rib = Shape.Sweep([new(x, 0, 0), new(x + 0.5f, 0.05f, 0.5f * reach), new(x + 1.3f, 0, reach)],
                along => 0.25f - 0.1f * along, steps: 4, segments: 6);
            bones.Add(rib.Copy().Scale(1, 1, -1)).Add(rib);
        }

        return bones.Paint(Enamel);
    }

    /// <summary>Scales on the upper side of the trunk, between two shares of its length from the neck.</summary>
    /// <param name="where">If given, only the scales at such places.</param>
    public Shape Scales(float from, float to, Predicate<Vector3>? where = null)
    {
        const float Size = 0.86f, Apart = 1.12f, Lean = 9, Edge = 14;
        var (dark, pale) = (Color.Lerp(Sky, Enamel, 0.2f), Color.Lerp(Glass, Sky, 0.15f));
        var scale = Shape.Lathe(10, (Size, 0, 0, Color.Lerp(Sky, KnifeGrip, 0.35f)), (0.62f * Size, 0.14f), (0, 0.2f));
        int rows = (int)MathF.Round((to - from) * Trunk / Apart);
        return Shape.Many(rows, row =>
        {
            float x = Neck + float.Lerp(from, to, (row + 0.5f) / rows) * Trunk, fullness = FullnessAt(x);
            int count = (int)(2.7f * Breadth * fullness / Apart);
            return Shape.Many(count, i =>
            {
                float angle = float.Lerp(Edge, Far - Edge, (i + 0.25f + 0.5f * (row % 2)) / count);
                var (up, aside) = (Maths.Sin(angle) / Thickness, Maths.Cos(angle) / Breadth);
                var place = PointAt(x, angle, 0.05f);
                if (where?.Invoke(place) == false) return new Shape();

                var color = Color.Lerp(pale, dark, Maths.SmoothStep(60, 150, angle))
                    .Lighter(0.35f * Shape.Jitter(7 * row + i));
                return scale.Copy().Paint((point, rim) => point.Y < 0.1f ? Color.Lerp(rim, color, 0.4f) : color)
                    .Turn(0, 0, Lean).Turn(Maths.Atan2(aside, up), 0, 0).Move(place);
            });
        });
    }

    Shape Half(float from, float to) => Skin(Neck, TailCut, from, to)
        .Add(Plain(CutAcross(Neck, from, to).Add(CutAcross(TailCut, from, to).InsideOut())));

    Shape Skin(float from, float to, float fromAngle, float toAngle)
    {
        int columns = (int)(1.6f * (to - from)) + 4, rows = (int)((toAngle - fromAngle) / 11);
        return Shape.Surface(columns, rows, (u, v) =>
        {
            // The rows crowd towards the nose, where it curves most.
            float share = from == Nose ? Maths.Sin(90 * u) : u;
            return PointAt(float.Lerp(to, from, share), float.Lerp(fromAngle, toAngle, v));
        }).Paint(SkinAt).Map(point => FishPicture.OfSkin(point.X, Maths.Atan2(point.Y / Thickness, point.Z / Breadth), IsScaled));
    }

    Color SkinAt(Vector3 point)
    {
        float aside = point.Z / (Breadth * Math.Max(FullnessAt(point.X), 0.05f));
        float wave = 0.1f * MathF.Sin(0.9f * point.X);
        var skin = Color.Lerp(Back, Belly, Maths.SmoothStep(-0.25f + wave, 0.4f + wave, aside));
        return Color.Lerp(skin, Stripe, 0.6f * MathF.Exp(-MathF.Pow((aside - 0.16f - wave) / 0.17f, 2)));
    }

    static Shape Plain(Shape shape) => shape.Map(static _ => FishPicture.Plain);

    /// <summary>A round cut face, or half of one, that looks towards the head.</summary>
    Shape CutAcross(float x, float from, float to)
    {
        const int Rings = 12;
        return Shape.Surface((int)(to - from) / 9, Rings, (angle, depth) =>
                Vector3.Lerp(new(x, 0, 0), PointAt(x, float.Lerp(from, to, angle)), depth))
            .PaintAcross(at => at.Y switch
            {
                < 0.14f => Enamel,
                > 0.95f => Belly,
                _ => Color.Lerp(Flesh, Grain,
                    0.55f * MathF.Pow(MathF.Abs(Maths.Sin(540 * at.Y + 40 * Maths.Sin(720 * at.X))), 6)),
            });
    }

    /// <summary>The cut face above which the bones lie, with the grain of the flesh, as fine as the cells are.</summary>
    /// <param name="groove">How deep the backbone has lain in it.</param>
    Shape CutAlong(float cell, float groove)
    {
        return Shape.Surface((int)(Trunk / cell), (int)(2 * Breadth / cell), (u, v) =>
                PointAt(float.Lerp(TailCut, Neck, u), 0) * new Vector3(1, 1, 1 - 2 * v))
            .Deform(point => point.WithY(point.Y - groove * (MathF.Exp(-point.Z * point.Z) + 0.3f * FlakeAt(point)
                * Maths.SmoothStep(Breadth * FullnessAt(point.X), 0.8f * Breadth * FullnessAt(point.X), MathF.Abs(point.Z)))))
            .Paint(point =>
            {
                float across = MathF.Abs(point.Z) / (Breadth * FullnessAt(point.X));
                var flesh = Color.Lerp(Color.Lerp(Flesh, Rose, 0.22f * (1 - across)), Grain, 0.6f * MathF.Pow(FlakeAt(point), 6));
                return Color.Lerp(flesh, SkinAt(point), Maths.SmoothStep(0.88f, 0.97f, across));
            }).Map(static point => FishPicture.OfFlesh(point.X, point.Z));
    }

    /// <summary>1 where two layers of muscle meet, and 0 in the middle between.</summary>
    static float FlakeAt(Vector3 point) =>
        0.5f + 0.5f * Maths.Cos(360 * (point.X - FishPicture.Lean * MathF.Abs(point.Z)) / FishPicture.Flake);
}
