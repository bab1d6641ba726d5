/*
 * Shapes the counters, wall cupboards and sink, and two samples that show a picture on its own. A
 * counter is two parts: CounterShape, coloured from a counter picture through texture coordinates,
 * and Fittings, which are painted. The constructor lines counters up along x with one AddCounter,
 * which leaves the parts to the static one that BuildCounter also uses. The counter with a sink
 * only has a hole; Basin fills it once Furnish places it at SinkOffset, so both must keep to the
 * same basin constants.
 */
using SkiaSharp;
using static Kelu.Art.Palette;

namespace Kelu.Art;

public sealed partial class Kitchen
{
    const float BasinHalfWidth = 24;
    const float BasinHalfDepth = 16;

    // The counter picture has two stripes, and a shape takes its colour from the middle of one.
    static Vector2 TopStripe => new(0.5f, 0.75f);

    static Vector2 CupboardStripe => new(0.5f, 0.25f);

    /// <summary>
    /// Changes the sink's place from room to counter coordinates: the sink counter stands at x =
    /// -76, so -78.105 becomes -2.105.
    /// </summary>
    static float SinkOffset => SinkPlace.X + CounterWidth;

    static void TopAndCupboard(SKCanvas canvas, Color cupboards)
    {
        Patterns.Plain(canvas, cupboards);
        using var brush = Patterns.Brush(cupboards == Cupboard ? Counter : Color.Lerp(Counter, cupboards.Lighter(0.4f), 0.45f));
        // This is the canvas's upper half, which texture coordinates reach at 0.75 because they
        // count upwards.
        canvas.DrawRect(0, 0, Patterns.Side, Patterns.Side / 2, brush);
    }

    /// <summary>One counter on its own, to show a <see cref="CounterPicture"/>.</summary>
    public static void BuildCounter(SceneObject place, Texture picture) => AddCounter(
        place, Materials.Clay.Pictured(picture), Meshes.Of(() => CounterShape(hasSink: false)));

    /// <summary>A framed piece of the wall, to show a <see cref="WallPicture"/>.</summary>
    public static void BuildTiles(SceneObject place, Texture picture)
    {
        const float width = 4 * WallTile, height = 3 * WallTile;
        // y / height * 3 runs from -1.5 to 1.5, and the added half moves that to -1 to 2, so whole
        // tiles meet the frame at top and bottom.
        place.Part("Tiles", Materials.Glow.Pictured(picture), () => Shape.Sheet(width, height)
            .Map(point => new Vector2(-point.X / width * 4, point.Y / height * 3 + 0.5f)));
        place.Part("Frame", Materials.Clay, () => Shape.Box(width + 3, 1.8f, 1.8f, 0.7f).Move(0, height / 2, 0)
            .Add(Shape.Box(width + 3, 1.8f, 1.8f, 0.7f).Move(0, -height / 2, 0))
            .Add(Shape.Box(1.8f, height, 1.8f, 0.7f).Move(width / 2, 0, 0).AndMirrored()).Paint(Trim));
    }

    SceneObject AddCounter(string name, float x, Material material, Mesh mesh)
    {
        var counter = Furniture.AddChild(name, new(x, 0, 0));
        AddCounter(counter, material, mesh);
        return counter;
    }

    static void AddCounter(SceneObject place, Material material, Mesh mesh)
    {
        place.Part("Counter", material, mesh);
        place.Part("Fittings", Materials.Clay, Fittings);
    }

    static Shape CounterShape(bool hasSink)
    {
        const float half = CounterWidth / 2, noseZ = CounterFrontZ - 1.6f;
        static Shape Top(float fromX, float toX, float fromZ, float toZ) =>
            Shape.Ground(toX - fromX, toZ - fromZ, cells: 4).Move((fromX + toX) / 2, 0, (fromZ + toZ) / 2);

        // Four strips leave the basin's hole open, from x = -26.105 to 21.895 and from z = -16 to
        // 16.
        var top = hasSink
            ? Shape.Join(
                Top(-half, half, WallZ, -BasinHalfDepth),
                Top(-half, half, BasinHalfDepth, noseZ),
                Top(-half, SinkOffset - BasinHalfWidth, -BasinHalfDepth, BasinHalfDepth),
                Top(SinkOffset + BasinHalfWidth, half, -BasinHalfDepth, BasinHalfDepth))
            : Top(-half, half, WallZ, noseZ);
        // Half a circle of radius 1.6, from y = -3.2 up to y = 0, where it meets the top; halfway
        // it reaches CounterFrontZ.
        var nose = Shape.Surface(4, 6, (u, v) =>
            new((0.5f - u) * CounterWidth, -1.6f - 1.6f * Maths.Cos(v * 180), noseZ + 1.6f * Maths.Sin(v * 180)));
        var side = Shape.Sheet(noseZ - WallZ, -FloorY).Turn(0, 90, 0).Move(half, FloorY / 2, (noseZ + WallZ) / 2);
        // The paint comes before the drawers and doors are added, so only the body behind them is
        // darkened.
        var cupboard = Shape.Sheet(CounterWidth, -FloorY - 2).Move(0, FloorY / 2 - 1, noseZ - 1).Add(side.AndMirrored())
            .Paint(Color.White.Darker(0.25f))
            .Add(Shape.Box(35, 11, 2, 0.7f).Move(19, -10.5f, noseZ - 1).AndMirrored())
            .Add(Shape.Box(35, 53, 2, 0.7f).Move(19, -45, noseZ - 1).AndMirrored());
        // All points of a piece share one texture coordinate, so its colour is flat, and another
        // picture recolours the counter without a new mesh.
        return top.Add(nose).Map(_ => TopStripe).Add(cupboard.Map(_ => CupboardStripe));
    }

    /// <summary>The strip along the wall and the knobs of drawers and doors.</summary>
    static Shape Fittings() => Shape.Box(CounterWidth + 1.2f, 3.6f, 1.6f, 0.6f).Move(0, 0, WallZ + 0.6f)
        .Add(Knob().Move(19, -10.5f, CounterFrontZ - 0.8f).Add(Knob().Move(6, -26, CounterFrontZ - 0.8f)).AndMirrored())
        .Paint(Trim);

    static Shape Knob() => Shape.Ball(1.7f, 1.7f, 1.1f, segments: 10);

    static Shape WallCupboards()
    {
        var cupboard = Shape.Box(70, 38, 18, 1.9f).Paint(Color.White.Darker(0.15f))
            .Add(Shape.Box(31, 32, 2, 0.7f).Move(17, 0, 9).AndMirrored())
            .Map(_ => CupboardStripe)
            .Add(Knob().Move(5, -10, 10.6f).AndMirrored().Map(_ => TopStripe));
        return cupboard.Copy().Move(-CounterWidth, 0, 0).Add(cupboard).Move(0, 76, WallZ + 8);
    }

    static Shape Basin()
    {
        // The rim's radius of 18.6 and the bowl's of 15.6 lie on either side of BasinHalfDepth, so
        // the rim rests on the counter while the bowl hangs in the hole.
        var basin = Shape.Lathe(
            64, (18.6f, 0, 0, Enamel), (18.5f, 0.7f, 0.3f), (15.6f, 0.7f, 0.7f), (14.6f, -9, 2, Hob), (0, -9.4f));
        var tap = Shape.Sweep([new(0, 0, -21), new(0, 13, -21), new(0, 19, -17), new(0, 18, -11), new(0, 14, -9.5f)], 1.15f)
            .Add(Shape.Cylinder(2.2f, 2.4f, 0.7f).Move(0, 0, -21))
            .Add(Shape.Cylinder(2, 0.3f).Move(0, -9.4f, 0))
            .Paint(SteelShade);
        static Shape Valve(float x, Color color) =>
            Shape.Lathe(12, (1.2f, 0, 0, Steel), (1, 2), (2, 2.2f, 0.5f, color), (1.8f, 3.8f, 0.7f), (0, 3.9f))
                .Move(x, 0, -21.5f);
        // Only the bowl is squared and stretched by 24 / 16 = 1.5; tap and valves join afterwards
        // and keep their form.
        return basin.Deform(point => Shape.Squared(point) * new Vector3(BasinHalfWidth / BasinHalfDepth, 1, 1))
            .Add(tap).Add(Valve(6.5f, Coral)).Add(Valve(-6.5f, Sky));
    }
}
