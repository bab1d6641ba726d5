/*
 * Dresses the kitchen in two steps that the constructor runs. Decorate hangs windows, shelf,
 * bunting, rail and spices in room coordinates. Furnish stands things on the table and sink
 * counters in the coordinates of those counters and puts the rest under Furniture, so it can run
 * only once these objects exist. The static methods return shapes built around their own origin,
 * and nearly all pass through Background, which asks for coarse detail. Window also serves the
 * dining room.
 */
using SkiaSharp;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// What makes the room lived in. It keeps to the wall and the back of the counters, where no game needs the space,
// and is joined into one shape a station, so that a camera draws only what it is near.
public sealed partial class Kitchen
{
    const float WindowWidth = 30;
    const float WindowHeight = 19;
    const float WindowY = 21;

    /// <summary>A window with its flowers and valance, to hang on a wall that faces +z.</summary>
    internal static SceneObject Window(SceneObject wall)
    {
        var window = wall.AddChild("Window");
        var view = Materials.Glow.Patterned(Landscape, Daylight);
        window.Part("View", view, () => Shape.Sheet(WindowWidth, WindowHeight).Move(0, 0, 0.2f));
        window.Part("Frame", Materials.Clay, Background(WindowFrame));
        return window;
    }

    static void Decorate(SceneObject wall)
    {
        // The wall is closely filled here: the shelf reaches from x = -39 to -7, and the sill of
        // the first window starts at -0.5.
        foreach (var x in (float[])[17, SinkPlace.X, 165])
            Window(wall).At(x, WindowY, WallZ);

        wall.Part("Shelf", Materials.Vegetable, Background(Shelf)).At(-23, 15, WallZ + 3);
        wall.Part("Bunting", Materials.Clay, Background(Bunting)).At(-21, 36, WallZ + 0.6f);
        wall.Part("Rail", Materials.Enamel, Background(Rail)).At(StovePlace.X - 10, 27, WallZ + 1.4f);
        wall.Part("Spices", Materials.Vegetable, Background(Spices)).At(StovePlace.X + 22, 18, WallZ + 3);
    }

    void Furnish()
    {
        TableCounter.Part("Crock", Materials.Vegetable, Background(Crock)).At(38, 0, -20.5f);
        TableCounter.Part("Bottles", Materials.Enamel, Background(Bottles)).At(-34, 0, -21.5f);
        SinkCounter.Part("Basin", Materials.Enamel, Background(Basin)).At(SinkOffset, 0, 0).WithoutShadow();
        SinkCounter.Part("Dishes", Materials.Enamel, Background(Dishes)).At(SinkOffset - 19, 0, -21.5f);
        // Furniture documents the names of the fridge, the oven and the rice pot, so they have to
        // stay as they are.
        Furniture.Part("fridge", Materials.Enamel, Background(() => Tools.Fridge.ToShape())).At(FridgePlace);
        Furniture.Part("oven", Materials.Enamel, Background(() => Tools.Oven.ToShape())).At(OvenPlace);
        Furniture.Part("rice pot", Materials.Enamel, Background(() => Tools.RicePot.ToShape())).At(RicePotPlace);
        Furniture.Part("Hearth", Materials.Clay, Background(Hearth)).At(RicePotPlace.WithY(FloorY));
        // It would hang over nothing where the furniture is taken away.
        Furniture.Part("Hood", Materials.Enamel, Background(Hood)).At(StovePlace.X, 56, WallZ + 10).WithoutShadow();
        Furniture.Part("Plant", Materials.Vegetable, () => Plant(Sky).Scale(7)).At(140, FloorY, 0);
    }

    static Mesh Background(Func<Shape> recipe) => Meshes.Of(recipe, Detail.Coarse);

    static void Landscape(SKCanvas canvas, Color sky)
    {
        using var air = Patterns.Brush(Color.White);
        using var gradient = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, Patterns.Side), [Patterns.Skia(sky), Patterns.Skia(Trim)], SKShaderTileMode.Clamp);
        air.Shader = gradient;
        canvas.DrawPaint(air);
        // DrawOval takes width and height as radii, so a hill centred at y = 280 with height 105
        // rises to 175.
        void Oval(Color color, float x, float y, float width, float height)
        {
            using var brush = Patterns.Brush(color, blur: 1.2f);
            canvas.DrawOval(x, y, width, height, brush);
        }

        foreach (var (x, y) in ((float, float)[])[(78, 78), (182, 116)])
        {
            Oval(Color.White, x, y, 19, 19);
            Oval(Color.White, x, y + 9, 34, 12);
        }

        Oval(Meadow.Lighter(0.35f), 200, 280, 130, 105);
        Oval(Meadow, 45, 285, 130, 90);
    }

    static Shape WindowFrame()
    {
        const float x = WindowWidth / 2, y = WindowHeight / 2;
        var frame = Shape.Box(1.8f, WindowHeight, 2, 0.7f).Move(x, 0, 0.6f).AndMirrored()
            .Add(Shape.Box(1, WindowHeight, 1.4f).Move(0, 0, 0.5f))
            .Add(Shape.Box(WindowWidth + 5, 1.6f, 5.4f, 0.7f).Move(0, -y, 2.2f))
            .Paint(Sleeve);
        // The discs are 4.1 wide but only 3.7 apart, so every other one stands 0.2 further
        // forward, which keeps overlapping faces out of one plane.
        var valance = Shape.Many(9, i => Shape.Cylinder(2.05f, 1, 0.24f, 14).Scale(1, 1, 1.4f).Turn(90, 0, 0)
            .Paint(i % 2 == 0 ? Coral.Lighter(0.15f) : Enamel)
            .Move((i - 4) * 3.7f, y - 0.8f, 1.2f + i % 2 * 0.2f));
        return frame.Add(valance).Add(Shape.Capsule(new(-x - 2, y + 1.4f, 2), new(x + 2, y + 1.4f, 2), 1.1f).Paint(Wood))
            .Add(Plant(Brick).Scale(0.85f).Move(x - 5, 0.8f - y, 2.6f));
    }

    /// <summary>
    /// The plank's upper face is y = 0, so things placed on it need no lift.
    /// </summary>
    static Shape Plank(float width) => Shape.Box(width, 1.3f, 6.4f, 0.55f).Move(0, -0.65f, 0).Paint(Wood)
        .Add(Shape.Ball(0.7f, 2, 3, segments: 14).Move(width / 2 - 4, -1.9f, -2).AndMirrored().Paint(Grain));

    static Shape Shelf() => Plank(32)
        .Add(Tools.Jar.ToShape(Oil).Move(11.5f, 0, 0))
        .Add(Tools.Jar.ToShape(Cherry.Lighter(0.2f)).Scale(0.8f).Move(5, 0, 0))
        .Add(Tools.Cup.ToShape(Sky).Scale(0.7f).Move(-1.5f, 0, 0))
        .Add(Plant(Lilac).Move(-11, 0, 0));

    static Shape Spices() => Plank(20).Add(Shape.Many(3, i =>
        Tools.Shaker.ToShape(i == 0 ? Enamel : i == 1 ? Cocoa : Tangerine).Scale(0.85f).Move(5.6f * (1 - i), 0, 0)));

    /// <summary>
    /// Each leaf turns 137 degrees on from the last, giving 0, 137, 274, 51, 188 and 325, so no two
    /// point the same way. The tilt grows from 8 to 48 degrees, and later leaves start lower.
    /// </summary>
    static Shape Plant(Color pot) =>
        Shape.Lathe(20, (0, 0, 0, pot), (1.8f, 0), (2.3f, 2.6f), (2.7f, 2.7f), (2.7f, 3.6f, 0.2f), (2.2f, 3.6f), (0, 3, 0, Cocoa))
            .Add(Shape.Many(6, i => Shape.Ball(0.45f, 2.2f, 1.1f, segments: 8).Paint(i % 2 == 0 ? Pea : Leaf)
                .Move(0, 2.4f, 0).Turn(0, i * 137, 8 + 8 * i).Move(0, 3.6f - 0.15f * i, 0)));

    static Shape Bunting()
    {
        Color[] colors = [Coral, Sunshine, Sky, Rose, Mint, Lilac];
        Vector3[] cord = [new(18, 0, 0), new(9, -2.6f, 0), new(-9, -2.6f, 0), new(-18, 0, 0)];
        // The flags sit at shares 0.13 to 0.87 of the cord and tilt from 15 to -15 degrees. These
        // steps suit six colours: a seventh flag would land at 1.018, past the cord's end.
        return Shape.Sweep(cord, 0.16f).Paint(Cocoa.Lighter(0.4f)).Add(Shape.Many(colors.Length, i =>
            Shape.Extrude([(-2.1f, 0), (2.1f, 0), (0, 4.6f, 0.3f)], 0.3f).Paint(colors[i].Lighter(0.15f))
                .Turn(90, 0, 0).Turn(0, 0, 15 - 6 * i).Move(Shape.CurveAt(cord, 0.13f + 0.148f * i))));
    }

    static Shape Rail()
    {
        Tool[] hanging = [Tools.Whisk, Tools.Spatula, Tools.Peeler, Tools.Brush];
        // The index chooses the colour as well as the place, so reordering the tools gives Sky to
        // another one.
        return Shape.Capsule(new(-16, 0, 0), new(16, 0, 0), 0.6f).Paint(Wood).Add(Shape.Many(hanging.Length, i =>
            hanging[i].ToShape(i == 1 ? Sky : null).Scale(0.72f).Turn(0, 0, 180).Turn(-90, 0, 0)
                .Move(11 - 7.4f * i, -11.6f, 1.2f)));
    }

    /// <summary>
    /// The taper needs the box still centred: y from -9 to 9 gives factors from 1 down to 0.5, so
    /// 54 units narrow to 27, close to the chimney's 24. The chimney ends 95 above the origin,
    /// which Furnish puts at 56, so it passes the ceiling at 150 by one unit. Whoever moves the
    /// hood has to adjust the chimney too.
    /// </summary>
    static Shape Hood() => Shape.Box(60, 5, 26, 1.9f).Paint(Hob)
        .Add(Shape.Box(54, 18, 22, 1.9f).Deform(point => point with { X = point.X * (0.75f - point.Y / 36) }).Move(0, 10, -1)
            .Add(Shape.Box(24, CeilingY - 70, 16, 1.9f).Move(0, CeilingY / 2 - 20, -3)).Paint(Enamel));

    static Shape Crock() => Shape.Lathe(
            28, (0, 0, 0, Lilac.Lighter(0.2f)), (3.6f, 0, 1), (3.8f, 7.5f, 0.24f), (3.2f, 7.5f, 0.24f), (3, 3, 0, Burner), (0, 3))
        .Add(Shape.Many(3, i => Shape.Capsule(Vector3.Zero, new(0, 10, 0), 0.4f)
            .Add(Shape.Ball(1.4f, 0.45f, 2.1f, segments: 20).Turn(90, 0, 0).Move(0, 11, 0))
            .Paint(i == 1 ? Coral : Wood).Turn(4 - 4 * i, 0, 13 * (i - 1)).Move(0, 1 + i % 2, 0)));

    static Shape Bottles() => Tools.Bottle.ToShape(Oil).Scale(0.9f)
        .Add(Tools.SqueezeBottle.ToShape(Palette.Tomato.Lighter(0.15f)).Scale(0.8f).Move(-5.4f, 0, 1));

    static Shape Dishes() => Tools.SqueezeBottle.ToShape(Mint).Scale(0.75f)
        .Add(Shape.Box(6, 1.6f, 3.6f).Paint(Sunshine).Add(Shape.Box(6, 0.8f, 3.6f).Paint(Pea).Move(0, 1.1f, 0))
            .Move(37, 0.8f, 0));

    /// <summary>
    /// The ring of blocks ends 8.35 above the floor and RicePotPlace is 8 above it, so the pot sits
    /// on the blocks without a gap.
    /// </summary>
    static Shape Hearth() => Shape.Cylinder(20, 3, 1).Paint(Trim)
        .Add(Shape.Box(5, 5.5f, 9).Paint(Brick).Move(12, 5.6f, 0).Around(8));
}
