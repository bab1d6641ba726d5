/*
 * Builds a merry-go-round from a base, roof and crown that stand still and a disc that carries six
 * seats. Each seat is turned to its own angle and holds a pole and a rider at the same distance
 * from the middle. One looping clip spins the disc and moves the riders up and down. It finds them
 * by the names given in Build, so names and clip paths must change together.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The festivals: a merry-go-round on which things of all seasons ride.</summary>
static class Carousel
{
    const float Ring = 7.6f;

    static readonly Func<Shape>[] Riders = [Pumpkin, Snowman, Tree, Rabbit, Lantern, Present];

    public static void Build(SceneObject place)
    {
        place = place.AddChild("Ride").Scaled(0.88f);
        place.Part("Base", Materials.Clay, Base);
        place.Part("Roof", Attractions.Striped(Rose), static () => Attractions.Tent(11.2f, 6.4f, stripes: 12)).At(0, 14.4f, 0);
        place.Part("Crown", Materials.Enamel, Crown).At(0, 14.4f, 0);
        var disc = place.AddChild("Disc").AsMover();
        // Steps of 60 degrees fit six riders exactly; a seventh would land at 360, on top of the
        // first.
        foreach (var (number, rider) in Riders.Index())
        {
            var seat = disc.AddChild($"Seat{number}").Turned(0, number * 60, 0);
            // The pole starts at 1, inside the base whose top is at 1.9, so no gap shows at its
            // foot.
            seat.Part("Pole", Materials.Enamel, static () =>
                Shape.Capsule(new(0, 1, Ring), new(0, 14, Ring), 0.24f).Paint(Brass));
            seat.Part("Rider", Materials.Clay, rider).At(0, 4.2f, Ring);
        }

        var ride = Clip.Loop("Ride", 18).Spin("Disc", new(0, 360, 0));
        for (int number = 0; number < Riders.Length; number++)
        {
            // Neighbours move in opposition. As the number of seats is even, this also holds
            // between the last and the first.
            float lift = number % 2 == 0 ? 1.5f : -1.5f;
            // Two waves of 9 seconds fill the loop of 18, and the first and last keys are 0, so it
            // repeats without a jump.
            ride.MoveY($"Disc/Seat{number}/Rider", 0, (2.25f, lift), (4.5f, 0), (6.75f, -lift), (9, 0), (11.25f, lift),
                (13.5f, 0), (15.75f, -lift), 0);
        }
        place.Animate(ride);
    }

    /// <summary>
    /// The column starts at 1.8, just inside the deck. Its bands change colour every pi / 2.2, or
    /// about 1.43 units of height.
    /// </summary>
    static Shape Base() =>
        Shape.Lathe((0, 0, 0, Lilac), (11.6f, 0, 0.3f), (11.6f, 1, 0.3f), (10.6f, 1, 0, Trim), (10.6f, 1.9f, 0.3f), (0, 1.9f))
        .Add(Shape.Lathe((2.6f, 1.8f), (2.6f, 13.8f), (0, 13.8f))
            .Paint(static point => MathF.Sin(2.2f * point.Y) > 0 ? Enamel : Rose));

    static Shape Crown() =>
        Shape.Many(12, static i => Detail.Coarse(static () => Shape.Ball(0.55f)).Paint(i % 2 == 0 ? Sunshine : Enamel)
            .Move(0, -0.1f, 11.4f).Turn(0, 30 * i, 0))
        .Add(Attractions.Finial(Coral).Move(0, 6.2f, 0));

    static Shape Pumpkin() => Detail.Coarse(static () => Shape.Many(7, static i =>
            Shape.Ball(1.35f, 1.8f, 1.35f).Move(0, 0, 1.15f).Turn(0, i * 360 / 7f, 0)).Paint(Carrot))
        .Add(Shape.Capsule(new(0, 1.5f, 0), new(0.3f, 2.7f, 0), 0.4f).Paint(DarkLeaf))
        .Add(Creature(0.95f, 0.3f, 2.4f));

    static Shape Snowman() =>
        Detail.Coarse(static () => Shape.Ball(2.1f).Move(0, -0.4f, 0).Add(Shape.Ball(1.55f).Move(0, 2.3f, 0)).Paint(Enamel)
        .Add(Shape.Torus(1.2f, 0.4f).Paint(Coral).Move(0, 1.2f, 0))
        .Add(Shape.Cylinder(1.15f, 1.4f).Add(Shape.Cylinder(1.8f, 0.3f)).Paint(Iron).Move(0, 3.5f, 0))
        .Add(Shape.Capsule(new(0, 2.3f, 1.4f), new(0, 2.2f, 2.5f), 0.28f, 0.08f).Paint(Carrot)))
        .Add(Creature(0.55f, 2.7f, 1.35f));

    /// <summary>
    /// Tier i has a radius of 2.6, 2.05 or 1.5 and its foot at -1, 0.5 or 2. The balls take i % 3
    /// as their tier, and steps of 137 degrees keep them from lining up.
    /// </summary>
    static Shape Tree() => Detail.Coarse(static () => Shape.Cylinder(0.5f, 1.4f).Paint(Cocoa).Move(0, -2, 0)
        .Add(Shape.Many(3, static i => Shape.Lathe((0, 0), (2.6f - 0.55f * i, 0, 0.3f), (0, 2.9f)).Move(0, -1 + 1.5f * i, 0))
            .Paint(DarkLeaf))
        .Add(Shape.Many(8, static i => Shape.Ball(0.36f).Paint(i % 2 == 0 ? Cherry : Sunshine)
            .Move(0, -0.6f + 1.45f * (i % 3), 2.3f - 0.5f * (i % 3)).Turn(0, 137 * i, 0)))
        .Add(Shape.Ball(0.7f).Paint(Sunshine).Move(0, 5, 0)));

    static Shape Rabbit() => Detail.Coarse(static () => Shape.Ball(1.9f, 1.7f, 2.1f).Add(Shape.Ball(1.4f).Move(0, 1.9f, 0.9f))
        .Add(Shape.Ball(0.5f, 1.5f, 0.35f).Turn(0, 0, -9).Move(0.65f, 3.9f, 0.5f).AndMirrored()).Paint(Rose.Lighter(0.55f))
        .Add(Shape.Ball(0.7f).Move(0, 0.2f, -2.1f).Paint(Enamel)))
        .Add(Creature(0.6f, 2.2f, 2.05f));

    static Shape Lantern() => Detail.Coarse(static () => Shape.Ball(2, 2.1f, 2).Paint(static point =>
            MathF.Sin(7 * point.Y) > 0.1f ? Tomato : Coral)
        .Add(Shape.Cylinder(1.1f, 0.5f).Move(0, 1.8f, 0).Add(Shape.Cylinder(1.1f, 0.5f).Move(0, -2.3f, 0)).Paint(Iron))
        .Add(Shape.Capsule(new(0, -2.4f, 0), new(0, -3.5f, 0), 0.3f).Paint(Brass)));

    /// <summary>
    /// The ribbons are 0.15 larger than the box, so they stand out by 0.075 on each side instead of
    /// sharing its faces.
    /// </summary>
    static Shape Present() => Detail.Coarse(static () => Shape.Box(3.4f, 2.8f, 3.4f, 0.3f).Paint(Sky)
        .Add(Shape.Box(0.8f, 2.95f, 3.55f, 0.1f).Add(Shape.Box(3.55f, 2.95f, 0.8f, 0.1f)).Paint(Sunshine))
        .Add(Shape.Ball(0.95f, 0.6f, 0.5f).Turn(0, 0, 25).Move(0.85f, 1.8f, 0).AndMirrored().Paint(Sunshine)));

    /// <summary>
    /// The eyes are 2 * apart from each other, since one is placed at x = apart and then mirrored.
    /// </summary>
    static Shape Creature(float apart, float y, float z) =>
        Shape.Ball(0.3f, 0.42f, 0.2f).Paint(Text).Move(apart, y, z).AndMirrored();
}
