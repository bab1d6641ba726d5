using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>What several dishes are mostly made of. Each rests on y = 0.</summary>
public static partial class Preparations
{
    static readonly Color ClamBelly = Color.Hex(0xFFD68A), ClamFrill = Color.Hex(0xC9743A);

    /// <summary>The surface of a filled bowl.</summary>
    public static Shape Broth(Color color) =>
        Shape.Lathe(40, (8.6f, 0, 0, color.Darker(0.15f)), (7.4f, 0.05f, 0, color), (0, 0.05f));

    public static Shape Rice(Color color, float radius, float height) => Dome(color, radius, 0.85f * height)
        .Add(Bit(color, 0.55f, 0.26f, 0.26f).Strewn((int)(5 * radius * radius), radius, 0.8f * height).Move(0, 0.2f * height, 0));

    /// <summary>A nest of strands wound about a mound.</summary>
    public static Shape Noodles(Color color, float radius, float height, float thickness = 0.3f) => Shape.Many(34, strand =>
        Shape.Sweep([.. Enumerable.Range(0, 6).Select(i =>
        {
            var reach = Math.Clamp((strand + 4) / 37f + 0.3f * (Shape.Jitter(6 * strand + i) - 0.5f), 0.05f, 1);
            var (sin, cos) = MathF.SinCos(2.4f * strand + 0.6f * i);
            return new Vector3(radius * reach * cos, thickness + height * (1 - reach * reach), radius * reach * sin);
        })], _ => thickness, 1, 15, 5).Paint(color.Lighter(0.25f * Shape.Jitter(strand))))
        .Add(Dome(color.Darker(0.15f), 0.82f * radius, 0.88f * height));

    /// <summary>Roughens something round into crumbs or batter.</summary>
    public static Shape Craggy(this Shape piece, float depth = 0.16f) => piece.Deform(point => point + depth * new Vector3(
        MathF.Sin(4.3f * point.Z + 3 * point.Y), MathF.Sin(3.7f * point.X) * MathF.Sin(4.1f * point.Z),
            MathF.Sin(4.7f * point.X - 3 * point.Y)));

    /// <summary>A deformation that gives something turned so many soft grooves.</summary>
    public static Vector3 Fluted(Vector3 point, int flutes) =>
        (point * (1 + 0.04f * MathF.Cos(flutes * MathF.Atan2(point.Z, point.X)))).WithY(point.Y);

    /// <summary>Paints by height, from a colour at the foot to one at the top.</summary>
    public static Shape Baked(this Shape piece, Color foot, Color top, float height) =>
        piece.Paint(point => Color.Lerp(foot, top, Maths.Clamp01(point.Y / height)));

    /// <summary>Slabs of one outline on top of one another.</summary>
    public static Shape Layers(Corner[] outline, params (Color Color, float Height)[] layers)
    {
        const float overlap = 0.08f;
        var (stack, top) = (new Shape(), layers.Sum(static layer => layer.Height - overlap));

        // From above, the upper ones hide the lower: whoever draws them first needn't paint what they hide.
        foreach (var (color, height) in layers.Reverse())
        {
            top -= height - overlap;
            stack.Add(Shape.Extrude(outline, height, MathF.Min(0.25f, height / 3)).Paint(color).Move(0, top + height / 2, 0));
        }
        return stack;
    }

    /// <summary>Thin strips of omelette, strewn over a round.</summary>
    public static Shape EggStrips(float radius) => Shape.Many(3, i =>
        Bit(Sunshine.Lighter(0.18f * i), 1.1f, 0.18f, 0.2f).Strewn(34, radius, seed: i));

    /// <summary>A sheet of dough or omelette, half of it cut into strips.</summary>
    public static Shape HalfInStrips(Color color) => Shape.Box(6.5f, 1.5f, 11, 0.3f).Paint(color).Move(3.4f, 0.75f, 0)
        .Add(Shape.Many(7, i => Shape.Box(0.75f, 0.9f, 11, 0.3f).Paint(color.Lighter(0.3f * (i % 2)))
            .Turn(0, 5 - 10 * Shape.Jitter(i), 0).Move(-0.5f - 0.98f * i, 0.45f, 0.9f * Shape.Jitter(i, 1))));

    public static Corner[] Round(float radius) => Outline.Polar(36, _ => radius);

    /// <summary>A slice of a round, or a round that lacks one. Its tip is the origin and its middle points along −z.</summary>
    public static Corner[] Sector(float radius, int degrees) =>
    [
        (0, 0, 0.2f),
        .. Enumerable.Range(0, degrees / 10 + 1).Select(i => MathF.SinCos(float.DegreesToRadians(270 - degrees / 2f + 10 * i)))
            .Select(at => new Corner(radius * at.Cos, radius * at.Sin)),
    ];

    /// <summary>Its tip points at the player.</summary>
    public static Corner[] Heart(float size) =>
    [
        (0, size, 0.2f * size), (-1.25f * size, -0.3f * size, 0.6f * size), (-0.55f * size, -1.1f * size, 0.5f * size),
            (0, -0.5f * size),
        (0.55f * size, -1.1f * size, 0.5f * size), (1.25f * size, -0.3f * size, 0.6f * size),
    ];

    /// <summary>Two eyes and a smile, flat on y = 0.</summary>
    public static Shape Smile(Color color, float size) =>
        Shape.Ball(0.2f, 0.12f, 0.26f, segments: 10).Move(0.6f, 0, -0.4f).AndMirrored()
        .Add(Shape.Sweep([new(-0.7f, 0, 0.3f), new(0, 0, 0.7f), new(0.7f, 0, 0.3f)], _ => 0.12f, 1, 8, 6)).Scale(size)
        .Paint(color);

    public static Shape Shrimp() => Shape.Sweep(
            [new(1.3f, 0, -0.9f), new(1.4f, 0, 0.7f), new(0, 0, 1.5f), new(-1.3f, 0, 0.6f), new(-1.3f, 0, -0.6f)],
            along => 0.85f - 0.5f * along + 0.06f * MathF.Sin(38 * along), 0.9f, 24, 8)
        .Paint(point => Color.Lerp(Coral, Fat, 0.4f + 0.4f * MathF.Sin(9 * MathF.Atan2(point.Z, point.X))))
        .Add(ShrimpTail().Scale(0.6f).Move(-1.3f, 0, -0.7f)).Move(0, 0.7f, 0);

    /// <summary>It stands upright, open at the top.</summary>
    public static Shape CrabClaw() => Shape.Ball(0.85f, 1.2f, 0.6f).Move(0, 1.2f, 0)
        .Add(Shape.Sweep([new(0.4f, 1.6f, 0), new(1, 2.6f, 0), new(0.35f, 3.5f, 0)], along => 0.5f - 0.35f * along))
        .Add(Shape.Sweep([new(-0.4f, 1.8f, 0), new(-0.75f, 2.5f, 0), new(-0.2f, 3.1f, 0)], along => 0.38f - 0.25f * along))
        .Baked(Tangerine, Tomato, 1.4f);

    /// <summary>A piece out of a leg, red on top.</summary>
    public static Shape CrabMeat() => Detail.Coarse(() => Shape.Capsule(new(-1, 0, 0), new(1, 0, 0), 0.52f)
        .Paint(point => point.Y > 0.1f ? Coral : Cream));

    /// <summary>Its tail points up and away from the player.</summary>
    public static Shape Tempura() => Tempura(Fritter.Shrimp).Turn(14, -90, 0).Move(0, 2.1f, 0);

    /// <summary>Anything fried in batter, around its origin.</summary>
    public static Shape Tempura(Fritter food) => food.Coat()
        .Paint(point => Color.Lerp(Golden, Butter, 0.5f + 0.5f * MathF.Sin(5 * point.X) * point.Y)).Add(food.Bare!());

    /// <summary>Slices of raw salmon, wound into a rose.</summary>
    public static Shape SalmonRose() => Shape.Many(8, i => Petal(0.4f + 0.22f * i).Turn(0, 137 * i, 0))
        .Add(Blob(Salmon, 1.8f, 0.8f, 1.8f));

    /// <summary>A thin slice, bent around the middle and open at its pale edge.</summary>
    static Shape Petal(float away) => Shape.Ball(0.5f + 0.75f * away, 1.3f - 0.15f * away, 0.28f, segments: 14)
        .Paint(point => Color.Lerp(Salmon, Fat, point.Y > 0.8f ? 0.7f : 0)).Deform(point =>
        {
            float angle = point.X / away, radius = away + point.Z + 0.25f * Math.Max(point.Y, 0);
            return new(radius * MathF.Sin(angle), point.Y + 1.1f, radius * MathF.Cos(angle));
        });

    /// <summary>A slice of boiled egg.</summary>
    public static Shape EggStar() => Layers(Outline.Star(5, 1.6f, 0.95f, 0.25f), (Cream, 0.6f))
        .Add(Detail.ShownAt(4, () => Disc(Yolk, 0.5f, 0.75f)));

    public static Color MincedMeat => Color.Lerp(MeatRaw, MeatRawSpots, 0.35f);

    /// <summary>A lump of mince around the origin, kneaded with onions and herbs.</summary>
    public static Shape SeasonedMince(Vector3 radii, int specks, float speckSize = 1) =>
        Shape.Ball(radii.X, radii.Y, radii.Z).Paint(MincedMeat)
            .Add(Speck(Butter).Scale(speckSize).OverBall(5 * specks / 8, radii, 0.1f))
            .Add(Speck(DarkLeaf).Scale(speckSize).OverBall(3 * specks / 8, radii, 0.1f).Scale(-1, 1, 1));

    public static Shape Speck(Color color) => Shape.Ball(0.32f, 0.2f, 0.28f, 3, 6).Paint(color);

    /// <summary>By number, the knobs of the picks.</summary>
    public static readonly Color[] PickColors = [Coral, Sunshine, Sky, Lilac];

    /// <summary>
    /// A wooden pick, 5 long, with its tip at the origin. Its knob is a ball, a star, a cube or a ring, in a colour of its own.
    /// </summary>
    public static Shape Pick(int number)
    {
        int kind = number % PickColors.Length;
        var knob = kind switch
        {
            0 => Shape.Ball(0.7f, 0.7f, 0.7f, segments: 14),
            1 => Shape.Extrude(Outline.Star(5, 1.1f, 0.6f, 0.15f), 0.7f),
            2 => Shape.Box(1.2f, 1.2f, 1.2f, 0.15f),
            _ => Shape.Torus(0.75f, 0.3f).Turn(90, 0, 0),
        };
        return Shape.Capsule(Vector3.Zero, new(0, 4.6f, 0), 0.12f, 0.24f).Paint(Wood)
            .Add(knob.Paint(PickColors[kind]).Move(0, 4.6f, 0));
    }

    public static Shape Clam(Color shell) => Blob(shell, 1.2f, 0.35f, 1.5f)
        .Add(Blob(ClamBelly, 0.7f, 0.3f, 0.9f).Move(0, 0.4f, 0))
        .Add(Blob(shell, 1.2f, 0.25f, 1.5f).Add(Blob(shell.Lighter(0.6f), 0.95f, 0.2f, 1.2f).Move(0, -0.06f, 0))
            .Move(0, 0, 1.4f).Turn(-68, 0, 0).Move(0, 0.3f, -1.2f));

    /// <summary>A cooked clam: a plump golden belly with a dark frill all around.</summary>
    public static Shape ClamMeat() => Shape.Ball(1.45f, 0.75f, 1.15f)
        .Deform(point =>
        {
            float edge = Maths.SmoothStep(0.7f, 1, point.WithY(0).Length() / 1.3f);
            return point + Vector3.UnitY * 0.16f * edge * MathF.Sin(9 * MathF.Atan2(point.Z, point.X));
        })
        .Paint(point => Color.Lerp(ClamBelly, ClamFrill,
            Maths.SmoothStep(0.72f, 0.86f, (point / new Vector3(1.45f, 1, 1.15f)).WithY(0).Length())))
        .Move(0, 0.35f, 0);

    public static Shape HalfEgg() => Blob(Cream, 1.6f, 0.7f, 2.1f, 2.5f).Add(Blob(Yolk, 0.95f, 0.25f, 1).Move(0, 1.1f, 0.2f));

    /// <summary>A pink fish cake with a white heart.</summary>
    public static Shape FishCake() => Layers(Outline.Star(8, 1.6f, 1.25f, 0.25f), (Rose, 0.5f)).Add(Disc(Cream, 0.8f, 0.6f));

    /// <summary>With the stripes of the grill.</summary>
    public static Shape GrilledRiceCake() =>
        Blob(Cream, 2.6f, 1.1f, 2, 3.5f).Add(Blob(Golden, 0.3f, 0.25f, 1.4f).Row(3, 1.1f).Move(0, 1.95f, 0));

    public static Shape SpringOnion(float radius) => Shape.Torus(0.36f, 0.14f, 14).Paint(Leaf).Strewn(9, radius, 0.3f);

    /// <summary>A slice of roast, rosy within.</summary>
    public static Shape RoastSlice() => Shape.Lathe(24, (0, 0, 0, MeatDoneSpots), (2.7f, 0, 0.2f), (2.7f, 0.6f, 0.2f),
        (2.3f, 0.6f, 0, MeatHalf), (1.8f, 0.6f, 0, MeatRaw), (0, 0.6f)).Scale(1, 1, 0.8f);

    /// <summary>A stick along x through so many pieces.</summary>
    public static Shape Skewer(int count, float spacing, Func<int, Shape> piece) =>
        Shape.Many(count, i => piece(i).Move(spacing * ((count - 1) / 2f - i) + 1.2f, 0, 0))
            .Add(Shape.Capsule(new(-9, 1.2f, 0), new(7.6f, 1.2f, 0), 0.22f).Paint(Bamboo));

    /// <summary>Fried in its skin and glazed, with mayonnaise.</summary>
    public static Shape ChickenSteak() => Blob(Crust, 5.5f, 0.95f, 4.9f, 2.5f).Wobble(0.05f, 3).Craggy(0.16f)
        .Add(Coat(Gravy.Lighter(0.12f), 5.5f, 0.95f, 4.9f, 2.5f, cover: 0.5f, runs: 0.5f))
        .Add(Drizzle(Cream, 7.4f, 4.4f, 0.2f, 0.3f).Move(0, 2.3f, 0));

    /// <summary>Standing in a red box.</summary>
    public static Shape Fries() => Shape.Lathe((0, 0), (3, 0, 0.4f), (4, 5.5f, 0.2f), (3.7f, 5.5f), (0, 4)).Deform(Shape.Squared)
        .Scale(1, 1, 0.65f).Paint(Cherry)
        .Add(Shape.Many(15, i => Chip().Scale(1.5f, 1, 1).Turn(0, 0, 90 - 5 * (i % 5 - 2))
            .Move(1.35f * (i % 5 - 2) + 0.4f, 5 + 1.6f * Shape.Jitter(i), 1.2f * (i / 5 - 1))))
        .Add(Layers(Outline.Star(5, 1.5f, 0.8f, 0.2f), (Sunshine, 0.4f)).Turn(96, 0, 0).Move(0, 2.9f, 2.3f));

    public static Shape ShrimpTail() =>
        Shape.Ball(0.55f, 0.2f, 1.3f, segments: 10).Paint(Tomato).Move(0, 0, -1).Turn(0, 22, 0).AndMirrored();
}
