/*
 * Builds the scenery around the game: a painted backdrop, a curved sheet of grass, and a bench,
 * trees and flowers on it. The height of the grass comes from one function of x and z, On, which
 * the sheet, the trees, the bushes and the flowers share, so a change to the slope moves them
 * along. Size and Height don't affect this art, which is in the stage's units; they tell the scene
 * how to lay the rules' space over it.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG628;

/// <summary>A sunny hill with trees at its sides. At its foot the grass lies around y = 1.</summary>
static class BirdHill
{
    /// <summary>The rules' units in the world, and where their origin is.</summary>
    public const float Size = 0.25f, Height = 8;

    /// <summary>
    /// 191 by 90 has nearly the proportions of the 1360 by 640 texture, about 2.12 to 1, so the
    /// painted clouds and hills aren't stretched. Change them together.
    /// </summary>
    const float BackdropZ = -95, BackdropWidth = 191, BackdropHeight = 90;

    static readonly Color Grass = Rgb(0xA6DE82);

    static readonly Material View = new("Bird hill")
    {
        Texture = Painter.Texture("Bird hill", 1360, 640, PaintView, mipmaps: true), Glow = 1,
    };

    public static void Build(SceneObject parent)
    {
        var hill = parent.AddChild("Bird hill");
        hill.Part("View", View, static () => Shape.Sheet(BackdropWidth, BackdropHeight)).At(0, 27, BackdropZ).WithoutShadow();
        // With u and v from 0 to 1, the sheet spans x from 70 to -70 and z from 60 to -56, so it
        // ends well before the backdrop at -95.
        hill.Part("Grass", Materials.Clay, static () => Shape.Surface(36, 24, static (u, v) => On(70 - 140 * u, 60 - 116 * v))
            .Paint(static point => Color.Lerp(Grass, Grass.Lighter(0.28f), Maths.SmoothStep(10, -50, point.Z)))).WithoutShadow();
        // Its planks lie at z = 29, 32.7 and 36.4. The baskets' z of 130 in the rules is 32.5
        // here, over the middle one, so moving either means moving both.
        hill.Part("Bench", Materials.Clay, Bench);
        hill.Part("Trees", Materials.Clay, Meshes.Of(MiniGameStage.RoomAtSides, Trees));
        hill.Part("Flowers", Materials.Clay, Flowers).WithoutShadow();
    }

    /// <summary>A place on the grass, which falls off behind the last houses.</summary>
    static Vector3 On(float x, float z)
    {
        // Flat as far as z = -2, then 0.29 up for each unit back. From z = -40 a square term bends
        // it down: the rise is 11 at -40, 13.9 - 3 = 10.9 at -50, and highest near -45.
        float rise = 0.29f * MathF.Max(-z - 2, 0) - 0.03f * MathF.Pow(MathF.Max(-z - 40, 0), 2);
        return new(x, 1 + rise + 0.35f * MathF.Sin(0.2f * x + 0.12f * z), z);
    }

    /// <summary>The baskets stand on it.</summary>
    static Shape Bench() => Shape.Many(3, static i => Shape.Box(46, 1, 3.4f, 0.4f).Move(0, 2.4f, 29 + 3.7f * i)
        .Paint(i % 2 == 0 ? Wood : Wood.Lighter(0.12f)));

    static Shape Trees(float side)
    {
        // The more room at the sides, the farther out everything stands, from x = 29.5 at 0 to 36
        // at 1. The places below are offsets from it, so the groups keep their shape.
        float near = float.Lerp(29.5f, 36, side);
        return Shape.Join(
            Scenery.Tree(Rgb(0x7CCB62), 1).Scale(1.15f).Move(On(near, -6)),
            Scenery.Pine(Rgb(0x4DB388), 2).Move(On(near + 9, -20)),
            Scenery.Pine(Rgb(0x4DB388), 3).Scale(1.1f).Move(On(-near, -8)),
            Scenery.Tree(Rgb(0x8ED46E), 4).Move(On(-near - 8, -22)),
            Bush(near - 4, 20, 1), Bush(near + 2, 25, 2), Bush(-near + 3, 22, 3), Bush(-near - 4, 16, 4),
            Scenery.Tree(Rgb(0x8ED46E), 5).Scale(0.8f).Move(On(near - 1, -38)),
            Scenery.Pine(Rgb(0x5CBE94), 6).Scale(0.8f).Move(On(-near - 1, -40)));
    }

    static Shape Bush(float x, float z, int seed) => Detail.Coarse(() => Shape.Join(
            Shape.Ball(3.4f, 2.9f, 2.6f).Move(0, 1.6f, 0), Shape.Ball(2.5f, 2.2f, 2.2f).Move(3.2f, 1, 0.4f),
            Shape.Ball(2.4f, 2, 2.2f).Move(-3.1f, 0.9f, 0.5f)).Wobble(0.04f, seed)
        .Paint(static point => Color.Lerp(Rgb(0x5FB56A), Rgb(0x9ADB7C), Maths.SmoothStep(0, 4.4f, point.Y)))
        .Add(Shape.Many(7, i => Shape.Ball(0.5f).Paint(i % 2 == 0 ? Rose : Enamel)
            .Move(6.4f * (Shape.Jitter(i, seed) - 0.5f), 1.4f + 2 * Shape.Jitter(i, seed + 1), 2.5f)))).Move(On(x, z));

    static Shape Flowers() => Detail.Coarse(static () => Shape.Many(34, static i =>
    {
        Color[] petals = [Enamel, Rose, Sunshine, Lilac];
        // Places lie within 38 to either side and from z = 24 back to -38. On supplies the height,
        // and the flower is then lifted by 0.5 to stand clear of the grass.
        var place = On(76 * (Shape.Jitter(i, 1) - 0.5f), 24 - 62 * Shape.Jitter(i, 2));
        // Five petals, 72 degrees apart, close the circle. The heart is Sunshine except on
        // Sunshine petals, index 2, where it would not stand out.
        return Shape.Many(5, static petal => Shape.Ball(0.42f, 0.16f, 0.42f, segments: 8).Move(0.6f, 0, 0).Turn(0, 72 * petal, 0))
            .Paint(petals[i % petals.Length])
            .Add(Shape.Ball(0.36f, 0.3f, 0.36f, segments: 8).Paint(i % petals.Length == 2 ? Tangerine : Sunshine))
            .Turn(24, 0, 0).Move(place + new Vector3(0, 0.5f, 0));
    }));

    static void PaintView(Painter p)
    {
        var day = Outdoors.Day;
        // Painted from back to front, as later shapes cover earlier ones: sky, clouds, then hills.
        p.Fill(p.Whole, (day.Zenith, day.Horizon)).Fill(Box(1400, 300).At(0, 190), (day.Zenith, day.Horizon));
        day.Cloud(p, -350, 30, 0.8f).Cloud(p, 235, 20, 0.7f).Cloud(p, 470, 45, 1)
            .Hill(p, Oval(900, 300).At(-430, -200), far: 0.66f).Hill(p, Oval(1000, 280).At(380, -196), far: 0.55f);
    }
}
