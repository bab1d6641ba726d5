/*
 * Sets up a kitchen with two figures behind a counter laden with food. Build places everything by
 * hand under the SceneObject it is given. The height y 0 is the counter's top: dishes, food and
 * tools stand on it, the figures start well below it, and the towels hang in front at z 31. Shelf
 * and the towels share one list of colours.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A morning in the kitchen: Kelu and Brom behind a counter full of what they are cooking.</summary>
static class CookingTogether
{
    public static void Build(SceneObject place)
    {
        // The object itself is dropped: what it adds comes from its constructor, which is not
        // given the place.
        _ = new Kitchen();
        Figurines.Kelu(place, Acts.Cheer, 1.5f, EyeLook.Gleeful, MouthLook.Delighted).At(17, -19, -7).Scaled(0.56f)
            .Turned(0, -6, 0);
        Figurines.Brom(place, Acts.OneThumb, 1, EyeLook.Bright, MouthLook.Laugh).At(-19, -25, -8).Scaled(0.52f).Turned(0, 8, 0);

        foreach (var (item, x, y, size) in ((int, float, float, float)[])
            [(2, 2.5f, 17, 1.5f), (0, 33, 20, 1.5f), (4, 13, 27, 1.3f)])
            place.Part($"Wall item {item}", Materials.Clay, Meshes.Of(Furniture.WallItemShapes[item])).At(x, y, -17).Scaled(size);
        place.Part("Shelf", Materials.Clay, Shelf).At(-20, 44.5f, -21);

        PictureProps.Dish(place, 42, 0, 0, 12, 1.05f, 20);
        PictureProps.Dish(place, 1, 24, 0, 21, 0.9f, -15);
        PictureProps.Dish(place, 34, -25, 0, 20, 0.95f, 40);
        Foods.Whole(place, Foods.Tomato).At(11, 0, 24);
        Foods.Whole(place, Foods.Pepper).At(4.5f, 0, 26);
        Foods.Whole(place, Foods.Aubergine).At(-8, 0, 25).Turned(0, 60, 0);
        Foods.Whole(place, Foods.Lemon).At(36, 0, 12);
        Foods.Whole(place, Foods.Apple).At(-37, 0, 10);
        Foods.Whole(place, Foods.Mushroom).At(-13.5f, 0, 18);
        Tools.Shaker.Build(place).At(13, 0, 14);
        Tools.Kettle.Build(place).At(38, 0, -6).Turned(0, 40, 0).Scaled(0.9f);
        // Size, x and z each take another jitter of the same i; with one shared number the specks
        // would fall along a line.
        place.Part("Spilled flour", Materials.Clay, static () => Shape.Many(26, static i =>
            Detail.Coarse(static () => Shape.Ball(0.5f, 0.2f, 0.5f))
            .Scale(0.5f + Shape.Jitter(i)).Move(3 - 9 * Shape.Jitter(i, 1), 0.1f, 19 + 4 * Shape.Jitter(i, 2)))
            .Paint(Enamel));
        place.Part("Towels", Materials.Clay, static () => Shape.Many(5, static i => Shape.Box(9, 13, 1, 0.5f)
            .Paint(Towels[i]).Move(31 - 15.5f * i, -9, 31)));
    }

    /// <summary>
    /// Read by index for five towels, so it needs five entries. Shelf takes them modulo 5, which
    /// gives its sixth jar the first colour again, and a change here recolours the jars too.
    /// </summary>
    static Color[] Towels => [Sunshine, Sky, Mint, Lilac, Cherry];

    /// <summary>With jars of all colours.</summary>
    static Shape Shelf() => Shape.Box(34, 1.2f, 7, 0.4f).Paint(Wood).Add(Shape.Many(6, static i =>
        Shape.Cylinder(2.1f, 4 + i % 3, 0.6f).Paint(Towels[i % 5])
            .Add(Shape.Cylinder(2.3f, 1.1f, 0.3f).Move(0, 4 + i % 3, 0).Paint(Enamel))
            .Move(13.5f - 5.4f * i, 0.6f, 0)));
}
