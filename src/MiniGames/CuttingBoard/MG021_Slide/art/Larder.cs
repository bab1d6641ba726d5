/*
 * Defines what can be sliced, as one Joint for each variant number in All. The foods above it give
 * skin, cut face and decoration, and the methods below turn them into carvings that lie along x,
 * the direction in which Joint cuts. Joint calls these methods only when it first needs the shape
 * and keeps the result, so filling the table builds no carvings. A new food needs an entry in All,
 * from which the scene registers its templates.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG021;

/// <summary>The foods by variant.</summary>
static class Larder
{
    /// <summary>
    /// Static fields are set from top to bottom, and the foods below read these colours while they
    /// are made. Moved below them, the colours would still be unset.
    /// </summary>
    static readonly Color Caramel = MeatDone.Darker(0.2f), Crust = MeatDoneSpots.Lighter(0.08f);
    static readonly Color Purple = Cherry.Darker(0.5f);

    static readonly Color Glaze = Color.Lerp(MeatDone, Tangerine, 0.4f);

    static readonly Food Ham = Foods.Ham with
    {
        Name = "glazed ham", Skin = Glaze, Wrinkles = 0, Crown = Scores, Seeds = Seams,
        Face = [(0.5f, Coral.Lighter(0.25f)), (0.82f, Coral.Lighter(0.35f)), (0.86f, Fat), (0.94f, Fat), (1, Glaze)],
    };

    /// <summary>Rolled, tied and braised.</summary>
    static readonly Food RoastPork = new("roast pork", 13, 3.4f, Foods.Ham.Profile, Caramel,
        [(0.3f, MeatHalfSpots.Lighter(0.35f)), (0.8f, MeatHalfSpots.Lighter(0.45f)), (0.88f, Fat), (0.93f, Fat), (1, Caramel)])
    {
        // The strings of the crown are 1.8 apart, each as wide as the roast is at that spot. The
        // first is 5.4 from the middle, so it asks the profile at 0.5 - 5.4 / 13, about 0.085, and
        // ends up at y = -11.9 on a roast that reaches from -13 to 0.
        Seeds = () => Swirl(Fat),
        Crown = () => Shape.Many(7, i => Shape.Torus(3.4f * Foods.Ham.Profile(0.5f + 1.8f * (i - 3) / 13), 0.16f, 28)
            .Move(0, 1.8f * (i - 3) - 6.5f, 0)).Paint(EggCream),
        Material = Materials.Wet,
    };

    static readonly Food Tentacle = new("octopus", 15, 2.3f, _ => 1, Purple,
        [(0.75f, Enamel), (0.86f, Enamel), (0.92f, Rose), (1, Purple)]);

    static readonly Food TunaBlock = new("tuna", 13, 3.4f, _ => 1, Preparations.TunaRed,
        [(0.9f, Preparations.TunaRed.Lighter(0.1f)), (1, Preparations.TunaRed)])
    {
        // Each pale line shifts by 0.4 in x from end to end, which is also their spacing, so one
        // ends at the x where the next begins: -1 to -0.6, then -0.6 to -0.2.
        Seeds = () => Shape.Many(5, i =>
            Shape.Sweep([new(0.4f * i - 1, 0, -0.8f), new(0.4f * i - 0.8f, 0, 0), new(0.4f * i - 0.6f, 0, 0.8f)],
            _ => 0.022f, steps: 5, segments: 4).Paint(Preparations.TunaRed.Lighter(0.5f))),
    };

    static readonly Food Lamb = new("lamb roast", 13, 3.5f, _ => 1, Crust,
        [(0.55f, MeatRaw.Lighter(0.12f)), (0.78f, MeatRawSpots.Darker(0.1f)), (0.9f, MeatHalf), (1, Crust)])
    {
        Crown = () => Shape.Many(70, i =>
        {
            // With a jitter from 0 to 1, the herbs lie up to 5.5 from the middle and up to 75
            // degrees to either side of the top.
            float along = 11 * Shape.Jitter(i) - 5.5f, turn = 150 * Shape.Jitter(i, 1) - 75;
            // Follows the roast's rounded outline: 1 in the middle and about 0.73 at 5.5. It has
            // to stay within 6.5, where the girth reaches 0.
            float girth = MathF.Cbrt(1 - MathF.Pow(MathF.Abs(along / 6.5f), 3));
            // The order matters: a flake is spun flat, moved out to the surface, and only then
            // swung around the long axis, which carries it around the roast.
            return Shape.Ball(0.4f, 0.1f, 0.2f, segments: 5).Turn(0, 360 * Shape.Jitter(i, 2), 0)
                .Paint(i % 3 == 0 ? DarkLeaf : Pea).Move(0, 3.1f * girth, 0).Turn(turn, 0, 0).Scale(1, 1, 1.15f)
                .Move(along, -6.5f, 0);
        }).Add(Meats.Shank().Move(0, -6.5f, 0)),
    };

    /// <summary>
    /// The numbers are the slices, without the end piece, and their thickness. The food must be
    /// longer than their product, or nothing is left for the end piece: the tuna, about 13 long,
    /// loses 7 * 1.2 = 8.4.
    /// </summary>
    public static readonly Dictionary<int, Joint> All = new()
    {
        [0] = new(() => [Meats.Beef.Grounded()], 5, 1.6f),
        [2] = new(() => [Lying(Ham).Scaled(1.1f)], 6, 1.3f),
        [3] = new(() => [Meats.Chicken.Scaled(1.25f).Grounded()], 5, 1.5f) { IsSmall = true },
        [6] = new(() => [Lying(RoastPork)], 6, 1.3f) { IsSmall = true },
        [7] = new(() => [Meats.Pork.Grounded()], 5, 1.6f),
        [8] = new(() => [Octopus()], 6, 1.7f) { IsSmall = true, Tips = false, Scatter = 5, Push = -10 },
        [9] = new(() => [Tuna()], 7, 1.2f) { IsSmall = true },
        [10] = new(SpringOnions, 6, 1.7f) { IsSmall = true, Tips = false, Scatter = 6 },
        [11] = new(() => [LambRoast()], 6, 1.4f) { IsSmall = true },
    };

    /// <summary>
    /// Foods are made upright along y. Grounding comes last, because the turn changes which point
    /// is lowest.
    /// </summary>
    static Carving Lying(Food food) => Carving.Of(food).Turned(0, 0, 90).Grounded();

    /// <summary>Diamonds that are cut into the upper side of a ham, with a clove where they meet.</summary>
    static Shape Scores()
    {
        const int Lines = 4;
        const float Apart = 2.4f, Reach = 84;
        var ham = Foods.Ham;
        Vector3 On(float along, float angle)
        {
            // RadiusAt takes a share of the length, while along is measured from the middle, so 0
            // becomes 0.5. Angle 0 points along x, which Lying turns upwards.
            float radius = ham.RadiusAt(0.5f + along / ham.Length);
            return new(radius * Maths.Cos(angle), along, radius * Maths.Sin(angle));
        }

        // Nine lines each way, clamped to 4.9 from the middle so that they stay on the ham. A line
        // moves 1.2 per step, so at step 2, angle 42, it has moved by one whole spacing and
        // crosses a line of the other way. The cloves sit on such crossings, at angles -42, 0 and
        // 42.
        return Shape.Many(2 * Lines + 1, i => Shape.Many(2, way => Shape.Sweep(
                [.. Enumerable.Range(-4, 9).Select(step =>
                    On(Maths.Clamp(Apart * (i - Lines) + (way == 0 ? 1 : -1) * Apart * step / 2, -4.9f, 4.9f),
                        Reach * step / 4))],
                _ => 0.1f, steps: 16, segments: 4))).Paint(Glaze.Darker(0.4f))
            .Add(Shape.Many(15, i => Shape.Ball(0.26f, 0.26f, 0.26f, segments: 6).Paint(Sauce.Darker(0.3f))
                .Move(On(Apart * (i / 3 - 2), Reach / 2 * (i % 3 - 1)))))
            .Move(0, -ham.Length / 2, 0);
    }

    /// <summary>The fat between the muscles, on a face of radius 1.</summary>
    static Shape Seams() => Shape.Many(3, i => Shape.Sweep(
            [new(0.05f, 0, 0), new(0.25f, 0, 0.09f), new(0.5f, 0, 0.02f), new(0.8f, 0, 0.14f)],
            along => 0.02f + 0.03f * along, steps: 10, segments: 4).Paint(Fat).Turn(0, 120 * i + 25, 0));

    /// <summary>A spiral on a face of radius 1.</summary>
    static Shape Swirl(Color color) => Shape.Sweep([.. Enumerable.Range(0, 16).Select(i =>
    {
        // The radius grows with the angle. The last point, i = 15, is at 10.5 radians, over one
        // and a half turns, and 0.78 from the centre, inside the face.
        var (sin, cos) = MathF.SinCos(0.7f * i);
        return new Vector3(0.052f * i * cos, 0, 0.052f * i * sin);
    })], _ => 0.035f, steps: 40, segments: 4).Paint(color);

    /// <summary>With two rows of suckers towards the player, and a face where it was cut from the octopus.</summary>
    static Carving Octopus()
    {
        // One in the middle of each slice, and more on the end piece.
        float[] pairs = [0.012f, 0.1f, 0.17f, 0.238f, 0.319f, 0.4f, 0.47f, 0.54f, 0.61f, 0.68f, 0.75f, 0.82f, 0.89f];
        Vector3[] spine = [new(-7.5f, 0, 0), new(-2, 0, 0.3f), new(3, 0, -0.3f), new(7, 0, 0.6f), new(9, 0, 2.4f)];
        // Shared by the arm and its suckers, so that these stay on the skin as the arm thins from
        // 2.4 to 0.5.
        static float Girth(float along) => 2.4f - 1.9f * along;
        var arm = Shape.Sweep(spine, Girth, 1, 40, 20)
            .Paint(point => Color.Lerp(Purple, Rose.Darker(0.15f), Maths.SmoothStep(0.2f, 1.8f, point.Z + 0.4f * point.Y)));
        // The crown is lowered by half the food's length of 15. Cutting at x = -8.2, just beyond
        // the spine's start, leaves the flat face.
        return Carving.Of(Tentacle with { Crown = () => Shape.Many(2 * pairs.Length, Sucker).Move(0, -7.5f, 0) }, arm)
            .Above(Vector3.UnitX, -8.2f).Grounded();

        Shape Sucker(int i)
        {
            // Two suckers share a place, one in each row: i = 5 is in the third pair, at 0.17,
            // turned by 76. The direction is taken 0.01 to either side, so places must keep that
            // far from both ends of the spine.
            float along = pairs[i / 2];
            var way = Shape.CurveAt(spine, along + 0.01f) - Shape.CurveAt(spine, along - 0.01f);
            return Shape.Lathe(12, (0, 0.1f), (0.5f, 0.1f, 0.1f, Enamel), (0.62f, 0.45f, 0.2f), (0.3f, 0.45f, 0.1f),
                (0, 0.2f, 0, Rose))
                .Scale(0.42f * Girth(along) + 0.1f).Move(0, Girth(along) - 0.12f, 0).Turn(i % 2 == 0 ? 38 : 76, Maths.Atan2(-way.Z, way.X), 0)
                .Move(Shape.CurveAt(spine, along));
        }
    }

    /// <summary>
    /// The sine exceeds 0.86 for about a sixth of each wave, which gives thin pale stripes on a
    /// slant.
    /// </summary>
    static Carving Tuna() => Carving.Of(TunaBlock, Shape.Ball(6.5f, 1.7f, 3.2f, squareness: 7, segments: 30)
        .Paint(static point => Preparations.TunaRed
            .Lighter(MathF.Sin(2.2f * point.X + 1.1f * point.Z) > 0.86f ? 0.45f : 0))).Grounded();

    static Carving LambRoast() => Carving.Of(Lamb, Meats.LambLegShape()
        .Paint(point => Color.Lerp(Crust, Caramel, 0.5f + 0.5f * MathF.Sin(1.9f * point.X + 2.3f * point.Z)))).Grounded();

    /// <summary>From white roots to green leaves, which spread a little.</summary>
    static Carving[] SpringOnions()
    {
        // The stalks are grounded before they are spread 1.8 apart, and the jitter along x keeps
        // their ends from lining up.
        var onion = Foods.Leek with { Name = "spring onion", Crown = null };
        return [.. Enumerable.Range(0, 5).Select(i => Carving.Of(onion, Stalk(i - 2)).Grounded()
            .Moved(new(0.8f * Shape.Jitter(i), 0, 1.8f * (i - 2))))];

        // The leaves lean outwards by 0.5 for each place from the middle, so an outermost stalk,
        // at 3.6, ends at 4.6.
        static Shape Stalk(int side) => Shape.Sweep(
                [new(-8, 0, 0), new(-3, 0, 0), new(3, 0, 0), new(9, 0, 0.5f * side)],
                along => 0.95f - 0.45f * along * along, 1, 30, 14)
            .Paint(point => Color.Lerp(Enamel, Color.Lerp(Leaf, DarkLeaf, Maths.SmoothStep(2, 10, point.X)),
                Maths.SmoothStep(-5, 1, point.X)));
    }
}
