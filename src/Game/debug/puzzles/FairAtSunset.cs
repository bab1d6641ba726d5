/*
 * Builds a fairground against an evening sky. Build works from back to front: sky, sun and clouds
 * beyond z -220, then meadow and trees, then the rides through Ride, and last the flowers,
 * visitors and garlands. Lamps is the shared palette of the toy balloons, flowers and garlands,
 * each of which picks from it by its own index rule.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The funfair of the game house when the sun goes down.</summary>
static class FairAtSunset
{
    /// <summary>
    /// Must keep five entries, since its users count on that number. The flowers' rule rounds and
    /// clamps, so flowers 0 to 6 take colour 0, then come four each of colours 1, 2 and 3, and
    /// flowers 19 to 25 take colour 4.
    /// </summary>
    static readonly Color[] Lamps = [Sunshine, Coral, Mint, Sky, Rose];

    public static void Build(SceneObject place)
    {
        PictureProps.Sky(place, -50, 46, Rgb(0xFFE0A0), Rgb(0xFFE0A0), Rgb(0xFFB58C), Rgb(0xF08AA8), Rgb(0x9A7AD8),
            Rgb(0x6F63C4));
        place.Part("Sun", Materials.Glow, static () => Shape.Ball(11, 11, 1).Paint(Rgb(0xFFF0B8)).Move(-24, 8, -230))
            .WithoutShadow();
        // Each pair of clouds is painted before the next shapes are added, so that a later colour
        // does not run over an earlier one.
        place.Part("Clouds", Materials.Glow, static () => Scenery.Cloud(1).Scale(0.7f).Move(-50, 22, -225)
            .Add(Scenery.Cloud(6).Scale(0.6f).Move(44, 26, -225)).Paint(Rgb(0xFFC7BE))
            .Add(Scenery.Cloud(3).Scale(0.5f).Move(60, -6, -225).Add(Scenery.Cloud(5).Scale(0.42f).Move(-66, -9, -225))
                .Paint(Rgb(0xFFE9C8)))
            .Add(Shape.Many(7, static i => PictureProps.Bird(Rgb(0x7A4E8C)).Scale(1.2f + 0.3f * (i % 3))
                .Move(34 - 7 * i, 6 + 5 * MathF.Abs(i - 3) - 9 * (i % 2), -224))))
            .WithoutShadow();
        // Flat up to v 0.45, which is z -20.5, and then bending down to about -9 at the far edge,
        // so that the ground drops away behind the rides.
        place.Part("Meadow", Materials.Clay, static () => Shape.Surface(30, 30, static (u, v) =>
                new((0.5f - u) * 400, -30 * MathF.Pow(Math.Max(v - 0.45f, 0), 2), 110 - 290 * v))
            .Paint(static point => Color.Lerp(Rgb(0xF2C994), Rgb(0xC9A7D8), Maths.SmoothStep(10, -130, point.Z))))
                .WithoutShadow();
        place.Part("Trees", Materials.Clay, static () => Shape.Many(16, static i => Scenery.Tree(i % 3 == 0 ? Rgb(0xE88FA8)
                : i % 3 == 1 ? Rgb(0x8C7CC8) : Rgb(0x6FA8A0), i).Scale(1.1f + 0.5f * Shape.Jitter(i))
            .Move(84 - 11.2f * i, -1, -66 - 12 * Shape.Jitter(i, 2)))).WithoutShadow();

        Ride(place, GAMEHOUSE_KIND.SEASON, 2, -20, 1.35f, 20);
        Ride(place, GAMEHOUSE_KIND.GAME_HOUSE_00, 33, -24, 1.1f, -14);
        Ride(place, GAMEHOUSE_KIND.GAME_HOUSE_01, -33, -22, 1.05f, 12);
        Ride(place, GAMEHOUSE_KIND.SHOP, 34, 12, 0.95f, -18);
        Ride(place, GAMEHOUSE_KIND.CHALLENGE, -33, 13, 0.85f, 16);
        FairDecoration.Balloon(place.AddChild("Balloon", new(-26, 26, -60)).Scaled(0.95f));
        FairDecoration.Balloon(place.AddChild("Balloon far", new(24, 35, -90)).Scaled(0.6f));

        place.Part("Toy balloons", Materials.Clay, static () => ToyBalloons()).At(2.45f, 38.3f, -60).WithoutShadow();

        // In beds of one colour each, so that no two tiles are alike.
        place.Part("Flowers", Materials.Clay, static () => Shape.Many(26, static i =>
            Flower(Lamps[Math.Clamp((i - 3) / 4, 0, 4)], i))).WithoutShadow();

        (float X, float Z, int Kind)[] crowd =
            [(15, 14, 0), (4, 20, 3), (-9, 15, 1), (20, 30, 5), (-14, 30, 2), (4, 36, 4), (36, 34, 1), (-34, 36, 0)];
        // The kind also sets the way a visitor faces, -30, 0 or 30 degrees: kind 5 gives 30 * (2 -
        // 1) = 30.
        foreach (var (x, z, kind) in crowd) PictureProps.Visitor(place, kind, x, z, 0.72f, 30 * (kind % 3 - 1));
        // The first two strings meet at (2, 40, -12) and look like one. row / 2 is whole-number
        // division, so they carry 11 bulbs each and the third, longer one 15. Adding row to i
        // shifts the colours from string to string.
        place.Part("Garlands", Materials.Glow, static () => Shape.Join(
            (((Vector3 From, Vector3 To)[])[(new(48, 31, -4), new(2, 40, -12)), (new(2, 40, -12), new(-48, 31, -4)),
                (new(48, 24, 10), new(-48, 24, 10))])
            .Select(static (ends, row) => PictureProps.Garland(ends.From, ends.To, 7, 11 + 4 * (row / 2), i => Detail.Coarse(() =>
                Shape.Ball(1, 1.2f, 1).Paint(Lamps[(i + row) % 5].Lighter(0.25f)).Move(0, -1.2f, 0)))))).WithoutShadow();
    }

    /// <summary>Somebody has let go of them.</summary>
    static Shape ToyBalloons() => Shape.Many(5, static i =>
    {
        // An arch: the middle balloon is highest at 9 and the outer ones hang at 5.2. i % 2 sets
        // neighbours one unit apart in depth.
        var place = new Vector3(4.6f * (i - 2), 9 - 1.9f * MathF.Abs(i - 2), i % 2);
        // The strings all start at (0, -6, 0), as if held in one hand, and end 3 below the centre,
        // which is the balloon's own half height.
        return Shape.Ball(2.5f, 3, 2.5f).Move(place.X, place.Y, place.Z).Paint(Lamps[i])
            .Add(Shape.Capsule(new(0, -6, 0), place - new Vector3(0, 3, 0), 0.14f).Paint(Enamel));
    });

    /// <summary>
    /// One petal is repeated five times around the stem's axis, and only then is the blossom tipped
    /// by 38 degrees and lifted onto the stem. The size is applied before the last move, so it does
    /// not stretch the row, which runs from x 46 to -46.5.
    /// </summary>
    static Shape Flower(Color color, int i) => Detail.Coarse(() =>
        Shape.Capsule(Vector3.Zero, new(0, 3, 0), 0.25f).Paint(DarkLeaf)
        .Add(Shape.Ball(0.9f, 0.5f, 0.9f).Move(0, 0, 1).Around(5).Paint(color).Turn(38, 0, 0).Move(0, 3.4f, 0.2f))
        .Add(Shape.Ball(0.7f).Paint(Butter).Move(0, 3.7f, 0.6f)))
        .Scale(0.9f + 0.5f * Shape.Jitter(i)).Move(46 - 3.7f * i, 0, 47 + 9 * Shape.Jitter(i, 2));

    static void Ride(SceneObject place, GAMEHOUSE_KIND kind, float x, float z, float size, float turn) =>
        Attractions.Build(place, kind).At(x, 0, z).Scaled(size).Turned(0, turn, 0);
}
