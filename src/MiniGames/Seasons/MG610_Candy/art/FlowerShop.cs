/*
 * Builds the scenery that stands still: a counter with a cloth runner along z = 0, where the box
 * slides, then the floor for the customers, then a stepped stand with buckets of flowers. Build
 * hangs them all on one object, in which Stall then places its visitors. Depths must agree with
 * Stall: its customers wait at z = -28 to -31, between the counter's edge at -19 and the stand's
 * front at -35.
 */
namespace Kelu.MiniGames.MG610;

/// <summary>The shop around the belt: a wooden counter, whose top is y = 0, and beyond it a stand full of flowers.</summary>
static class FlowerShop
{
    const float Width = 200, CounterDepth = 90, CounterEdge = -19, FloorY = Shop.FloorY;
    const float RunnerWidth = 19, LaceSize = 2.6f, CheckSize = 6;
    const float StandFront = -35, StepDepth = 12, StepHeight = 5.5f, PotsApart = 14;
    const int Steps = 3, PotsInRow = 13;

    static readonly Color Wood = Palette.Rgb(0xE8A06A), Paint = Palette.Rgb(0x4FAE9B), Tiles = Palette.Rgb(0xB98FCB),
        Cloth = Palette.Rgb(0xF2557C), Leaves = Palette.Rgb(0x4E9E62);

    static readonly MG610_COLOR[] Sorts =
        [MG610_COLOR.PINK, MG610_COLOR.WHITE, MG610_COLOR.YERROW, MG610_COLOR.PURPLE, MG610_COLOR.ORANGE, MG610_COLOR.SKY];

    public static SceneObject Build(SceneObject root)
    {
        var shop = root.AddChild("Shop");
        // Placed by its middle, 26, so that it reaches from z = -19 to 71 and also carries the
        // belt at 27.
        shop.Part("Counter", Materials.Clay.Patterned(Patterns.Boards, Wood), static () => Floor(CounterDepth, 46))
            .At(0, 0, CounterEdge + CounterDepth / 2);
        // Three layers lie close together: the counter at 0, the lace at 0.08 and the runner at
        // 0.12. The runner thus covers the inner half of each scallop.
        shop.Part("Runner", Materials.Clay.Patterned(Patterns.Gingham, Cloth), static () => Floor(RunnerWidth, CheckSize))
            .At(0, 0.12f, 0);
        shop.Part("Lace", Materials.Clay, Lace);
        shop.Part("Edge", Materials.Enamel, static () => Shape.Box(Width, 3, 3, 1.2f).Paint(Wood.Darker(0.22f))
            .Move(0, -1.1f, CounterEdge));
        shop.Part("Floor", Materials.Clay.Patterned(Patterns.Boards, Tiles), static () => Floor(60, 30))
            .At(0, FloorY, CounterEdge - 30);
        shop.Part("Stand", Materials.Clay, Stand);
        // Three steps of 13 buckets with nine blooms each make 351 blossoms, so any detail added
        // to Blossoms.Model counts 351 times here.
        shop.Part("Flowers", Materials.Clay, static () => Detail.Coarse(Flowers));
        return shop.WithoutShadow();
    }

    /// <summary>As wide as the shop, with a picture of the given size on it.</summary>
    static Shape Floor(float depth, float pictureSize) => Shape.Ground(Width, depth, cells: 8).MapFromAbove(pictureSize);

    /// <summary>White scallops along both sides of the runner.</summary>
    static Shape Lace() => Shape.Many((int)(Width / LaceSize), static i => Shape.Lathe(10, (0.62f * LaceSize, 0), (0, 0))
        .Move((i + 0.5f) * LaceSize - Width / 2, 0.08f, 0)).Paint(Palette.Enamel) is var row
        ? row.Copy().Move(0, 0, RunnerWidth / 2).Add(row.Move(0, 0, -RunnerWidth / 2)) : row;

    static Shape Stand() => Shape.Many(Steps, static i => Shape.Box(Width, StepHeight, StepDepth, 0.8f)
        .Paint(Paint.Lighter(0.1f * i)).Move(0, FloorY + (i + 0.5f) * StepHeight, StandFront - (i + 0.5f) * StepDepth));

    static Shape Flowers()
    {
        var pots = Array.ConvertAll(Sorts, Pot);
        return Shape.Many(Steps * PotsInRow, i =>
        {
            // Each step begins two sorts farther on, so that equal buckets don't stand behind each
            // other: bucket 13, the first on the second step, takes sort 2, YERROW, where the one
            // below is PINK. The second step is also shifted by half a space.
            var (step, place) = Math.DivRem(i, PotsInRow);
            return pots[(place + 2 * step) % pots.Length].Copy().Move(PotsApart * (place - PotsInRow / 2 + 0.5f * (step % 2)),
                FloorY + (step + 1) * StepHeight, StandFront - (step + 0.5f) * StepDepth);
        });
    }

    /// <summary>A white bucket with a round bunch of one sort.</summary>
    static Shape Pot(MG610_COLOR sort)
    {
        const int Blooms = 9;
        // The blooms are spread over a ball slightly higher and taller than that of the leaves, so
        // that they aren't buried in it.
        return Shape.Lathe(14, (0, 0), (4.2f, 0, 0.4f), (5.4f, 8, 0.4f), (0, 8)).Paint(Palette.Enamel.Darker(0.08f))
            .Add(Shape.Ball(6.2f, 4.6f, 6).Wobble(0.1f).Paint(Leaves).Move(0, 9.5f, 0))
            .Add(Blossoms.Model(sort).Scale(0.56f).OverBall(Blooms, new(6.2f, 4.8f, 6), lowest: 0.05f).Move(0, 9.8f, 0));
    }
}
