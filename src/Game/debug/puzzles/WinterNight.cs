/*
 * Builds a snowy village square at night around a decorated tree. Build sets up the sky and the
 * snow, then calls Village for the houses, pines and strings of lamps, and FestiveTree for the
 * tree; figures, presents and falling flakes come last. Present and Firework return shapes that
 * their callers merge into larger parts, while Snowman and FestiveTree add parts to a child object
 * made for them. Baubles colours lights and presents alike.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The winter festival in a snowy village, at night and full of lights.</summary>
static class WinterNight
{
    static readonly Color Night = Rgb(0x2E3A86), Snow = Rgb(0xDDE4FF);
    /// <summary>
    /// Indexed modulo 5 throughout, so it must not get shorter than five entries; longer ones would
    /// go unused.
    /// </summary>
    static readonly Color[] Baubles = [Cherry, Sunshine, Sky, Coral, Rose];

    public static void Build(SceneObject place)
    {
        PictureProps.Sky(place, -30, 48, Rgb(0x8E86D8), Rgb(0x8E86D8), Rgb(0x4F55B0), Night, Rgb(0x1F2A68));
        // The stars are painted before the moon and the fireworks join them, which keeps those in
        // their own colours. Both lie at z -231, one unit in front of the stars.
        place.Part("Stars", Materials.Glow, static () => Shape.Many(60, static i =>
                Detail.Coarse(static () => Shape.Ball(0.8f, 0.8f, 0.2f)).Scale(0.4f + Shape.Jitter(i, 4))
                    .Move(190 * (Shape.Jitter(i, 1) - 0.5f), 6 + 44 * Shape.Jitter(i, 2), -232)).Paint(Enamel)
            .Add(Shape.Ball(9, 9, 1).Paint(Rgb(0xFFF3C4)).Move(48, 34, -231)).Add(Firework(Coral, -44, 32, 14))
            .Add(Firework(Sunshine, -20, 42, 10)).Add(Firework(Mint, 18, 36, 11))).WithoutShadow();
        // The ripples grow with v from nothing at the near edge. Beyond v 0.4, at z -6, a bank
        // rises as well, to about 12 at the far edge, give or take 30 percent along its length.
        place.Part("Snow", Materials.Clay, static () => Shape.Surface(36, 30, static (u, v) => new((0.5f - u) * 420,
                1.2f * MathF.Sin(u * 30) * v + 26 * MathF.Pow(Math.Max(v - 0.4f, 0), 1.5f) * (1 + 0.3f * MathF.Sin(u * 17)),
                    110 - 290 * v))
            .Paint(static point => Color.Lerp(Snow, Rgb(0x8C97DC), Maths.SmoothStep(0, -120, point.Z)))).WithoutShadow();
        Village(place);
        FestiveTree(place.AddChild("Tree", new(0, 0, -14)));

        PictureProps.Visitor(place, 0, 20, 4, 0.95f, -20);
        PictureProps.Visitor(place, 2, 31, -6, 0.9f, -24);
        PictureProps.Visitor(place, 5, -21, -2, 0.95f, 22);
        PictureProps.Visitor(place, 4, -36, 10, 0.9f, 20);
        Figurines.Kelu(place, Acts.Cheer, 1.5f, EyeLook.Starry, MouthLook.Laugh).At(9, 0, 18).Scaled(0.25f).Turned(0, -8, 0);
        Figurines.Brom(place, Acts.BothThumbs, 1, EyeLook.Bright, MouthLook.Laugh).At(-11, 0, 17).Scaled(0.24f).Turned(0, 8, 0);
        Snowman(place.AddChild("Snowman", new(36, 0, 16)));
        // Paper and ribbon are two steps apart in a list of five, so a present does not get the
        // same entry for both. The second row below keeps the same distance with 3 and 1.
        place.Part("Presents", Materials.Clay, static () => Shape.Many(9, static i =>
            Present(Baubles[i % 5], Baubles[(i + 2) % 5])
            .Scale(0.8f + 0.5f * Shape.Jitter(i)).Turn(0, 37 * i, 0).Move(23 - 5.8f * i, 0, 1 + 5 * Shape.Jitter(i, 2))));
        place.Part("More presents", Materials.Clay, static () => Shape.Many(8, static i =>
            Present(Baubles[(i + 3) % 5], Baubles[(i + 1) % 5])
            .Scale(1.1f + 0.4f * Shape.Jitter(i, 3)).Turn(0, 51 * i, 0).Move(37 - 10.4f * i, 0, 34 + 5 * (i % 2))));
        // Size, x, y and z use four different jitters, so that the flakes fill a volume and form
        // no line.
        place.Part("Flakes", Materials.Glow, static () => Shape.Many(70, static i => Detail.Coarse(static () => Shape.Ball(0.5f))
            .Scale(0.4f + 0.9f * Shape.Jitter(i, 4)).Move(100 * (Shape.Jitter(i, 1) - 0.5f), 2 + 62 * Shape.Jitter(i, 2),
                34 - 60 * Shape.Jitter(i, 3)))
            .Paint(Enamel)).WithoutShadow();
    }

    static void Village(SceneObject place)
    {
        (float X, float Z, Color Wall, float Turn)[] houses =
        [
            (42, -38, Coral, -14), (22, -46, Sunshine, -8), (-22, -46, Sky, 8), (-42, -36, Rose, 16), (2, -60, Mint, 0),
        ];
        foreach (var (x, z, wall, turn) in houses)
        {
            var house = place.AddChild("House", new(x, 0.5f, z)).Scaled(2.2f).Turned(0, turn, 0);
            house.Part("Walls", Materials.Clay, Scenery.House(wall.Darker(0.35f), Enamel).ToMesh());
            // The windows are a part of their own because they glow while the walls do not. As
            // children of the house they share its size and turn.
            house.Part("Windows", Materials.Glow, static () => Shape.Box(1.7f, 1.7f, 0.3f, 0.1f).Move(2, 4, 3.75f)
                .Add(Shape.Box(1.3f, 1.3f, 0.3f, 0.1f).Move(0, 8, 4.35f)).Paint(Rgb(0xFFD873)));
        }
        // The row bends around the village: the outermost pines stand at z -40, the two middle
        // ones at about -62.
        place.Part("Pines", Materials.Clay, static () => Shape.Many(8, static i =>
            Scenery.Pine(i % 2 == 0 ? Rgb(0x4C8FA0) : Rgb(0x7FA6D0), i)
            .Scale(0.95f + 0.4f * Shape.Jitter(i)).Move(54 - 15.4f * i, 0.5f, -66 + 26 * MathF.Abs(i - 3.5f) / 3.5f)));
        place.Part("Lamps", Materials.Glow, static () => PictureProps.Garland(new(46, 32, -20), new(2, 41, -16), 7, 9, Lamp)
            .Add(PictureProps.Garland(new(-2, 41, -16), new(-46, 32, -20), 7, 9, static i => Lamp(i + 2)))).WithoutShadow();

        static Shape Lamp(int i) => Detail.Coarse(() => Shape.Ball(1.1f).Paint(Baubles[i % 5].Lighter(0.3f)));
    }

    static void FestiveTree(SceneObject tree)
    {
        // Cones 11 high start 6.2 apart, so each overlaps the next by 4.8. The top lies at 4 + 4 *
        // 6.2 + 11 = 39.8; the star's height of 41.5 is a plain number and has to be adjusted when
        // these change.
        const int Tiers = 5;
        const float Step = 6.2f, Height = 11;
        // The second paint runs over trunk and cones together and knows the trunk by its colour,
        // so the trunk must be painted Cocoa first. The 40 is roughly the height of the tree.
        tree.Part("Green", Materials.Clay, static () => Shape.Cylinder(2.2f, 5).Paint(Cocoa).Add(Shape.Many(Tiers, static i =>
            Shape.Lathe(30, (0, 0), (RadiusOf(i), 0, 1), (0, Height)).Move(0, 4 + Step * i, 0))
            .Paint(static (point, color) => color == Cocoa ? color : Color.Lerp(Rgb(0x2F8C66), Rgb(0x6CC68A), point.Y / 40))));
        tree.Part("Lights", Materials.Glow, static () => Shape.Many(60, static i =>
        {
            float height = 1 + 33 * i / 60f;
            // Lights 55 to 59 sit above height 31, where the division gives 5; the cap keeps them
            // on the topmost cone.
            int tier = Math.Min((int)(height / Step), Tiers - 1);
            // The cone's radius shrinks evenly to 0 over Height. Light 30 is at height 17.5, on
            // tier 2, 5.1 above its foot: 8.1 * (1 - 5.1 / 11) is about 4.3, right on the surface.
            float radius = RadiusOf(tier) * (1 - (height - Step * tier) / Height);
            // Moved out first and turned afterwards, so that the turn carries the light around the
            // trunk. The golden angle of 137.5 degrees keeps the lights from lining up in columns.
            return Detail.Coarse(() => Shape.Ball(0.95f)).Paint(Baubles[i % 5].Lighter(0.15f)).Move(0, 4 + height, radius)
                .Turn(0, 137.5f * i, 0);
        }));
        tree.Part("Star", Materials.Glow, static () => Shape.Extrude(Outline.Star(5, 4.4f, 2.1f, 0.4f), 1.2f).Turn(90, 0, 0)
            .Paint(Sunshine)
            .Move(0, 41.5f, 0));

        // Gives 12.5 for the lowest tier and 3.7 for the fifth. It falls below 0 at tier 6, which
        // limits how far Tiers can grow.
        static float RadiusOf(int tier) => 12.5f - 2.2f * tier;
    }

    /// <summary>
    /// Each group is painted before it joins the rest. Only the eye is mirrored: the two buttons
    /// are added after that, in the middle, and share its colour.
    /// </summary>
    static void Snowman(SceneObject place) => place.Part("Snowman", Materials.Clay, static () =>
        Shape.Ball(5.2f).Move(0, 4.4f, 0).Add(Shape.Ball(3.9f).Move(0, 11.4f, 0)).Paint(Enamel)
            .Add(Shape.Torus(3.1f, 1).Paint(Cherry).Move(0, 8.6f, 0))
            .Add(Shape.Cylinder(2.9f, 3.6f).Add(Shape.Cylinder(4.4f, 0.6f)).Paint(Iron).Move(0, 14.2f, 0))
            .Add(Shape.Capsule(new(0, 11.4f, 3.6f), new(0, 11, 6.6f), 0.7f, 0.2f).Paint(Carrot))
            .Add(Shape.Ball(0.55f).Move(1.4f, 12.8f, 3.5f).AndMirrored().Add(Shape.Ball(0.6f).Move(0, 5.4f, 5.1f))
                .Add(Shape.Ball(0.6f).Move(0, 3.2f, 5.1f))
                .Paint(Text)));

    /// <summary>
    /// The ribbon's bands are 0.2 longer and higher than the box and share its centre, so they
    /// stand out by 0.1 and are not hidden in the paper.
    /// </summary>
    static Shape Present(Color paper, Color ribbon) => Detail.Coarse(() =>
        Shape.Box(4.6f, 3.8f, 4.6f, 0.4f).Move(0, 1.9f, 0).Paint(paper)
        .Add(Shape.Box(1.1f, 4, 4.8f, 0.2f).Add(Shape.Box(4.8f, 4, 1.1f, 0.2f)).Move(0, 1.9f, 0).Paint(ribbon))
        .Add(Shape.Ball(1.3f, 0.8f, 0.7f).Turn(0, 0, 25).Move(1.1f, 4.4f, 0).AndMirrored().Paint(ribbon)));

    /// <summary>
    /// The angle goes round three times in 42 sparks, so sparks 14 apart share a direction. Sparks
    /// 0, 28 and 14 lie on one ray, on the inner, middle and outer ring, which makes 14 rays of
    /// three sparks that grow larger and lighter outwards.
    /// </summary>
    static Shape Firework(Color color, float x, float y, float radius) => Shape.Many(42, i =>
    {
        float reach = radius * (i % 3 + 1) / 3f;
        return Detail.Coarse(static () => Shape.Ball(1, 1, 0.2f)).Scale(0.5f + 0.28f * (i % 3))
            .Paint(color.Lighter(0.2f * (i % 3)))
            .Move(x + reach * Maths.Cos(360f * i / 42 * 3), y + reach * Maths.Sin(360f * i / 42 * 3), -231);
    });
}
