using static Kelu.Art.Palette;

namespace Kelu.Art;

// What is grated, and what becomes of it. All of it rests on y = 0.
public static partial class Foods
{
    /// <summary>How high the foods stand before they are worn away from below.</summary>
    public const float GratableHeight = 8.4f;

    static readonly Color BreadCrust = Color.Lerp(Wafer, MeatDone, 0.45f), CrumbGold = Color.Hex(0xEDB766);
    static readonly Color GingerSkin = Color.Hex(0xDDB866);

    /// <summary>On a side of the cheese, where its holes are and how wide.</summary>
    static readonly Vector3[] CheeseHoles =
        [new(-2.2f, 4.6f, 1), new(0.4f, 3, 1.3f), new(2.6f, 4.9f, 0.7f), new(-1.5f, 1.6f, 0.7f), new(2.2f, 1.2f, 0.9f)];

    /// <summary>A piece of a tin loaf, 9 wide and 6 deep, its cut face towards the player.</summary>
    public static Shape TinLoaf(float height = GratableHeight)
    {
        Corner[] outline =
        [
            (-4, 0, 0.5f), (4, 0, 0.5f), (4, 5.2f, 0.6f), (4.7f, 6.6f, 1.2f), (3.6f, 8.4f, 1.4f), (-3.6f, 8.4f, 1.4f),
            (-4.7f, 6.6f, 1.2f), (-4, 5.2f, 0.6f),
        ];
        var crumb = Slab(6.3f, EggCream).Deform(point => new(0.9f * point.X, 4.2f + 0.89f * (point.Y - 4.2f), point.Z));
        return Slab(6, BreadCrust).Add(crumb).WornTo(height);

        Shape Slab(float depth, Color color) => Shape.Extrude(outline, depth, 0.3f).Paint(color).Turn(-90, 0, 0);
    }

    /// <summary>The upper end of a radish, with what is left of its leaves.</summary>
    public static Shape RadishEnd(float height = GratableHeight) => Shape.Lathe(
            40, (0, 0), (3.6f, 0, 0.3f), (3.9f, 5, 3), (3.5f, 8, 1.6f), (1, 8.4f, 0.5f), (0, 8.4f))
        .Paint(point => Color.Lerp(Enamel, Leaf.Lighter(0.35f), 0.8f * Maths.SmoothStep(4.4f, 8.2f, point.Y)))
        .Add(Shape.Capsule(new(0.8f, 8, 0), new(1.7f, 8.8f, 0), 0.5f, 0.6f).Paint(Pea).Around(5)).WornTo(height);

    /// <summary>With holes, 8 wide and deep, and 6.4 high.</summary>
    public static Shape CheeseBlock()
    {
        const float Side = 4, Height = 6.4f;
        return Shape.Box(2 * Side, Height, 2 * Side, 0.6f).Move(0, Height / 2, 0)
            .Paint(point => point.Y > Height - 0.4f ? Yolk : Sunshine).Add(Shape.Many(4, Holes));

        Shape Holes(int face) => Shape.Many(CheeseHoles.Length, i => Hole(CheeseHoles[i], face % 2 == 0 ? 1 : -1))
            .Paint(point => Yolk.Darker(float.Lerp(0.05f, 0.4f, Maths.SmoothStep(0, Height, point.Y)))).Turn(0, 90 * face, 0);

        static Shape Hole(Vector3 bubble, float mirror) =>
            Shape.Ball(bubble.Z, 0.9f * bubble.Z, 0.1f, segments: 12).Move(mirror * bubble.X, bubble.Y, Side);
    }

    /// <summary>A broad root, 8 wide, with short knobs on top and rings all over.</summary>
    public static Shape GingerRoot()
    {
        return Knob(new(-2.7f, 2.2f, 0), 84, 5.4f, 2.2f)
            .Add(Knob(new(-2.2f, 3, 0), -24, 2.4f, 1.25f))
            .Add(Knob(new(0.4f, 3, 0), 12, 3, 1.45f))
            .Add(Knob(new(2.2f, 3, 0), 48, 2, 1.2f)).Wobble(0.03f);

        static Shape Knob(Vector3 from, float lean, float length, float girth) => Shape
            .Sweep([default, new(0, length, 0)], along => girth * (1 - 0.12f * along), steps: 18)
            .Paint(point => GingerSkin.Darker(0.6f * Maths.SmoothStep(0.6f, 1, Maths.Sin(330 * point.Y))))
            .Turn(0, 0, -lean).Move(from);
    }

    /// <summary>A heap of these radii and height.</summary>
    public static Shape Breadcrumbs(Vector3 size) => Mound(size, Color.Lerp(EggCream, CrumbGold, 0.5f)).Add(Shape.Many(130, i =>
        Shape.Ball(0.5f, 0.26f, 0.7f, segments: 5).Paint(Color.Lerp(EggCream, CrumbGold, 0.8f * Shape.Jitter(i, 5)))
            .Turn(0, 70 * i, 30 * Shape.Jitter(i)).Move(OnMound(i, 130, size))));

    /// <summary>A wet heap of these radii and height.</summary>
    public static Shape GratedRadish(Vector3 size) => Mound(size, Color.Lerp(Enamel, PaleLeaf, 0.25f)).Add(Shape.Many(60, i =>
        Shape.Ball(0.11f * size.X, 0.08f * size.Y, 0.16f * size.Z, segments: 6).Paint(Enamel)
            .Turn(0, 70 * i, 20 * Shape.Jitter(i)).Move(OnMound(i, 60, size))));

    static Shape WornTo(this Shape food, float height) =>
        food.Deform(point => point with { Y = Math.Max(point.Y - GratableHeight + height, 0) });

    static Shape Mound(Vector3 size, Color color) =>
        Shape.Lathe(40, [(0, 0), .. Enumerable.Range(0, 9).Select(i => Slope(i / 8f))]).Paint(color)
            .Deform(point => point * size);

    /// <summary>Distance from the middle and height of a mound's side, from its foot to its top.</summary>
    static Corner Slope(float share) => (1 - share, MathF.Pow(MathF.Sin(share * MathF.PI / 2), 1.4f));

    static Vector3 OnMound(int i, int count, Vector3 size)
    {
        var place = Shape.Spread(i, count, 1);
        return size * place.WithY(Slope(1 - place.Length()).Y);
    }
}
