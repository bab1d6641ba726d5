/*
 * Builds a still scene of a boat on a sea that is cut open to show what swims in it. Build lays
 * the sky and the far scenery first, then calls Sea and Boat, and last places the fish of Shoal by
 * their rows. All of it hangs under the one SceneObject that is passed in and shares its
 * coordinates: the camera stands on the side of larger z, so the sheet of water at z -30 is a
 * backdrop and the fish hang before it.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A cat fishes from her boat, and sees nothing of all that swims below it.</summary>
static class AnglersDream
{
    /// <summary>
    /// WaterLine carries the waves, the foam, the rays, the island and the boat, so these move
    /// together. Bottom moves the sand alone: the reef's pieces have their heights, -42 to -47,
    /// written out and must be shifted by hand.
    /// </summary>
    const float WaterLine = 26, Bottom = -46;

    static readonly (Func<Shape> Fish, float X, float Y, float Z, float Size, bool ToTheRight)[] Shoal =
    [
        (Catches.Koi, 33, 15, 4, 1, false), (Catches.SkyBlueFish, 12, 13, -6, 0.9f, true),
        (Catches.YellowFish, -12, 14, 5, 0.95f, false), (Catches.Sunfish, -36, 9, -2, 1.05f, true),
        (Catches.PurpleFish, 38, -3, 0, 0.95f, false), (Catches.RedFish, 14, -3, 6, 1.1f, true),
        (Catches.PinkFish, -12, -3, 5, 1, true), (Catches.GreenFish, -37, -11, 3, 1, false),
        (Catches.Octopus, 30, -19, 4, 1.1f, false), (Catches.Coelacanth, 5, -20, 2, 1, true),
        (Catches.BlueFish, -17, -19, -3, 0.9f, false), (Catches.Lobster, 6, -38, 10, 0.85f, false),
        (Catches.NavyFish, -39, -27, -3, 0.85f, true),
    ];

    public static void Build(SceneObject place)
    {
        PictureProps.Sky(place, -90, 90, Rgb(0x9FDCF8), Rgb(0x9FDCF8), Rgb(0xD9F3FF), Rgb(0x7CC6F6), Rgb(0x58B0F0));
        place.Part("Clouds", Materials.Clay, static () => Scenery.Cloud(1).Scale(0.42f).Move(34, 43, -60)
            .Add(Scenery.Cloud(4).Scale(0.34f).Move(-38, 45, -60))).WithoutShadow();
        place.Part("Sun", Materials.Glow, static () => Shape.Ball(6.5f, 6.5f, 1).Paint(Rgb(0xFFE88A)).Move(48, 48, -64))
            .WithoutShadow();
        place.Part("Gulls", Materials.Glow, static () => Shape.Many(3, static i => PictureProps.Bird(Enamel)
            .Scale(1.2f + 0.3f * (i % 2)).Move(-17 - 7 * i, 47 + 4 * (i % 2), -58))).WithoutShadow();
        place.Part("Island", Materials.Clay, static () => Scenery.Rock(9, Rgb(0xE9D8A8), 2).Scale(1.3f, 0.5f, 1)
            .Move(-36, WaterLine, -40)
            .Add(Scenery.Palm().Scale(0.62f).Move(-34, WaterLine + 2, -38))
            .Add(Scenery.Lighthouse().Scale(0.62f).Move(-43, WaterLine + 2, -42))).WithoutShadow();

        Sea(place);
        Boat(place);
        // The row's index names the part and sets its tilt, which runs through -6, 0 and 6
        // degrees, so fish 4 lies level (4 % 3 * 6 - 6 = 0). Inserting a row renames and tilts the
        // fish after it anew.
        foreach (var (index, fish) in Shoal.Index())
            place.Part($"Fish {index}", Materials.Wet, Meshes.Of(fish.Fish)).At(fish.X, fish.Y, fish.Z).Scaled(fish.Size)
                .Turned(0, fish.ToTheRight ? 196 : 14, index % 3 * 6 - 6);
    }

    static void Sea(SceneObject place)
    {
        Color[] depths = [Rgb(0x234C94), Rgb(0x2C74BE), Rgb(0x3FA4DA), Rgb(0x86E0E8)];
        // The height runs from a straight lower edge at -60 to the wave at v = 1, so the swing of
        // the sine fades with depth.
        place.Part("Water", Materials.Glow, Shape.Surface(90, 24, static (u, v) =>
                new((0.5f - u) * 130, float.Lerp(-60, WaterLine + 1.1f * MathF.Sin(u * 40), v), -30))
            .PaintAcross(at =>
            {
                // Three blends lie between four colours: at.Y 0.5 gives 1.5, halfway from
                // depths[1] to depths[2]. The cap keeps the top edge at 2.997; a full 1 would give
                // 3 and read depths[4], past the end.
                float step = Math.Min(at.Y, 0.999f) * 3;
                return Color.Lerp(depths[(int)step], depths[(int)step + 1], step % 1);
            }).ToMesh()).WithoutShadow();
        // Repeats the wave of the water with the same 90 columns, from 0.9 below its edge to 0.1
        // above and one unit nearer to the camera. Change the sine in both places or the foam
        // leaves the edge.
        place.Part("Foam", Materials.Glow, Shape.Surface(90, 1, static (u, v) =>
            new((0.5f - u) * 130, WaterLine + 1.1f * MathF.Sin(u * 40) - 0.9f + v, -29)).Paint(Enamel).ToMesh()).WithoutShadow();
        // The floor climbs as it recedes, from about -56 at z 20 to about -37 at z -28, and so
        // ends just in front of the sheet of water at z -30.
        place.Part("Sand", Materials.Clay, static () => Shape.Surface(40, 10, static (u, v) => new((0.5f - u) * 140,
            Bottom - 10 + 3.5f * MathF.Sin(u * 9) + 19 * v, 20 - 48 * v)).Paint(Rgb(0xF5DDA6)));
        place.Part("Reef", Materials.Clay, static () => Shape.Join(
            SeaFloor.Coral(Coral).Scale(1.2f).Move(42, -42, -8), SeaFloor.Coral(Rose).Move(-26, -42, -12),
            SeaFloor.Coral(Tangerine).Scale(0.9f).Move(22, -42, -12), SeaFloor.Weed(Leaf).Scale(1.4f).Move(31, -44, -14),
            SeaFloor.Weed(Mint).Scale(1.6f).Move(-46, -44, -12), SeaFloor.Weed(DarkLeaf).Scale(1.2f).Move(8, -43, -14),
            SeaFloor.Weed(Lilac).Scale(1.1f).Move(-8, -43, -14), SeaFloor.Chest().Scale(0.95f).Turn(0, 18, 0).Move(-24, -46, 10),
            SeaFloor.Starfish(Tangerine).Scale(0.8f).Move(19, -47, 14), SeaFloor.Starfish(Cherry).Scale(0.65f).Move(-42, -46, 12),
            Scenery.Rock(6, Rgb(0x8E9BD0), 3).Move(46, -44, 4), Scenery.Rock(4, Rgb(0xA9B2DE), 5).Move(-10, -47, 12)));
        // The remainder is taken of 3 * i, so the rays are 5, 8, 7 and 6 wide at the top. The
        // factor 1 + v doubles that at the lower end.
        place.Part("Rays", Materials.Oil.Tinted(Color.White.WithAlpha(0.13f)), static () => Shape.Many(4, static i =>
            Shape.Surface(1, 6, (u, v) => new(42 - 24 * i + (5 + 3 * i % 4) * (u - 0.5f) * (1 + v) - 22 * v,
                WaterLine - 2 - 58 * v, -25)))).WithoutShadow();
        // i % 8 picks one of eight swarms by its centre, and the jitter scatters the fish around
        // it. Fish 13 belongs to swarm 5, near x -4 and y -12, is turned by 180 degrees, and is
        // Sunshine because 13 % 4 / 2 is 0.
        place.Part("Small fry", Materials.Clay, static () => Shape.Many(44, static i =>
            Fry(i % 4 / 2 == 0 ? Sunshine : Coral.Lighter(0.2f))
            .Turn(0, i % 8 < 4 ? 0 : 180, 0).Scale(0.8f + 0.4f * Shape.Jitter(i))
            .Move(new[] { 22, -26, 44, -46, 24, -4, 46, -24 }[i % 8] + 7 * (Shape.Jitter(i, 1) - 0.5f),
                new[] { 7, 3, 8, 20, -11, -12, -14, -9 }[i % 8] + 7 * (Shape.Jitter(i, 2) - 0.5f), -8))).WithoutShadow();
        place.Part("Bubbles", Materials.Glow, static () => Shape.Many(34, static i => Detail.Coarse(static () => Shape.Ball(0.7f))
            .Scale(0.5f + Shape.Jitter(i, 3)).Paint(Glass)
            .Move(i % 4 * 24 - 40 + 4 * Shape.Jitter(i, 1), -38 + 58 * Shape.Jitter(i, 2), -20)));
    }

    /// <summary>
    /// The eye joins after the body and tail are painted, so that it keeps its own colour.
    /// </summary>
    static Shape Fry(Color color) => Detail.Coarse(() => Shape.Ball(1.5f, 0.75f, 0.5f)
        .Add(Shape.Ball(0.6f, 0.9f, 0.2f).Move(-1.8f, 0, 0)).Paint(color)
        .Add(Shape.Ball(0.22f).Move(0.8f, 0.15f, 0.4f).Paint(Text)));

    static void Boat(SceneObject place)
    {
        // The boat's origin lies on the water line, so within it y 0 is the surface and the hull
        // reaches 3 below.
        var boat = place.AddChild("Boat", new(10, WaterLine, 0));
        // The outline goes up the outside to the rim and back down the inside, which leaves the
        // hull hollow. Halving z then makes the round bowl twice as long as it is wide.
        boat.Part("Hull", Materials.Clay, static () => Shape.Lathe(40, (0, -3), (8, -3, 2), (12.5f, 2.6f, 0.5f),
            (11.3f, 2.6f, 0.4f), (7, -1), (0, -1))
            .Scale(1, 1, 0.5f).Paint(static point => point.Y > 1.4f ? Enamel : Coral));
        Bystanders.Cat(boat).Object.At(-1, 1.2f, 0).Scaled(0.72f).Turned(0, 24, 0);
        // Rod tip, line and float share x 17 and z 4 and must be moved together. The line ends at
        // (27, 14, 4) in the place, close to the koi at (33, 15, 4).
        boat.Part("Rod", Materials.Clay, static () => Shape.Capsule(new(3, 5, 4), new(17, 15, 4), 0.36f, 0.16f).Paint(Wood)
            .Add(Shape.Capsule(new(17, 15, 4), new(17, -12, 4), 0.1f).Paint(Enamel))
            .Add(Tackle.Float().Scale(0.36f).Move(17, 0.4f, 4)));
    }
}
