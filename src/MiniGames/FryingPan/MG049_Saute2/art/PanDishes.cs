using static Kelu.Art.Browning;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG049;

/// <summary>What is in the pan, by variant: as the step before leaves it, and with all that is still to come.</summary>
static class PanDishes
{
    /// <summary>In a clump of rice.</summary>
    const int Grains = 16;

    /// <summary>By what pasta and rice turn browner with each look. It is little, so that the sauce shows.</summary>
    static readonly Color Warm = new(1, 0.96f, 0.84f);

    /// <summary>Much darker than the pan, which it would else be taken for.</summary>
    static readonly Color Ink = Color.Hex(0x17112B);

    static readonly Material Burnt = Golden[^1];

    static readonly Material[] Pale = [Golden[0], Golden[1], Golden[1].Tinted(Warm), Golden[1].Tinted(Warm * Warm), Burnt];

    public static PanDish[] All => [FriedRice, PestoPasta, Carbonara, SquidPasta];

    static PanDish FriedRice => new(Floor: 1, Cover: Yolk,
        new("Rice", 30, 7.2f, 2.9f, Pale, () => RiceClump(0), () => RiceClump(1))
        {
            MixedLooks = Sauced(Butter.Lighter(0.5f), Butter),
        },
        new("Egg", 14, 7, 2.6f, Seared, EggBit) { Joins = 1, Lift = 1.3f },
        new("Crab", 14, 6.6f, 2.8f, Seared, Preparations.CrabMeat) { Joins = 2, Lift = 1.6f },
        new("Leek", 18, 7, 2.7f, Seared, LeekRing) { Joins = 2, Lift = 1.6f, Tilt = 40 });

    static PanDish PestoPasta => new(Floor: 0.6f, Cover: Pea,
        new Portion("Bow tie", 22, 6.6f, 2.6f, Pale, () => BowTie(0), () => BowTie(1), () => BowTie(2))
        {
            Lift = 0.6f, MixedLooks = Sauced(new(0.98f, 1, 0.88f), Pea, share: 0.3f),
        });

    static PanDish Carbonara => new(Floor: 0.6f, Cover: Butter,
        Spaghetti(new(1, 1, 0.95f), EggCream),
        new("Bacon", 14, 6, 2.6f, Seared, BaconBit) { Lift = 1.5f, Tilt = 30 });

    static PanDish SquidPasta => new(Floor: 0.6f, Cover: Ink,
        Spaghetti(new(0.34f, 0.3f, 0.42f), PanInside.Darker(0.3f)),
        new("Squid", 11, 6, 2.6f, Golden, () => Detail.Coarse(Preparations.SquidRing)) { Lift = 1.4f, Tilt = 30 },
        new("Tomato", 7, 5.4f, 2.4f, Seared, TomatoBit) { Lift = 1.6f });

    static Portion Spaghetti(Color tint, Color sauce) =>
        new("Spaghetti", 14, 5.7f, 2.2f, Pale, () => Tangle(0), () => Tangle(1), () => Tangle(2))
        {
            Tilt = 12, MixedLooks = Sauced(tint, sauce),
        };

    /// <summary>The looks of something pale to which a sauce clings in patches.</summary>
    static Material[] Sauced(Color tint, Color sauce, float share = 0.45f)
    {
        var fresh = Materials.Mottled(sauce, share, 0.3f, gloss: 0.85f).Tinted(tint);
        return [fresh, fresh, fresh.Tinted(tint * Warm), fresh.Tinted(tint * Warm * Warm), Burnt];
    }

    /// <summary>A few grains that stick together, so that the heap comes apart like rice.</summary>
    static Shape RiceClump(int seed) => Shape.Ball(1.35f, 0.65f, 1.25f, segments: 8).Paint(Color.Lerp(Color.White, Grain, 0.2f))
        .Add(Shape.Many(Grains, i =>
        {
            float height = 1 - (2 * i + 1f) / Grains, width = MathF.Sqrt(1 - height * height), angle = 137.5f * i;
            return Shape.Ball(0.68f, 0.34f, 0.34f, segments: 5).Paint(Color.White)
                .Turn(0, 180 * Shape.Jitter(i, seed), 30 * Shape.Jitter(i, seed + 1) - 15)
                .Move(1.45f * width * Maths.Cos(angle), 0.8f * height, 1.35f * width * Maths.Sin(angle));
        }));

    static Shape EggBit() => Shape.Ball(1, 0.35f, 0.75f, segments: 10).Wobble(0.1f).Paint(Sunshine);

    static Shape LeekRing() => Detail.Coarse(() => Shape.Torus(0.55f, 0.2f, 10)).Paint(Leaf);

    static Shape BaconBit() =>
        Detail.Coarse(() => Garnish.Block(MeatRaw, 1.9f, 0.6f, 1).Add(Garnish.Block(Fat, 2, 0.7f, 0.35f).Move(0, -0.05f, 0.2f)));

    static Shape TomatoBit() => Shape.Ball(0.7f, 0.4f, 0.6f, segments: 8).Paint(Tomato);

    static Shape BowTie(int number) => BowTies.One(number).Scale(1.2f);

    /// <summary>Some spaghetti that stick together.</summary>
    static Shape Tangle(int seed) => Shape.Many(7, strand => Shape.Sweep([.. Enumerable.Range(0, 6).Select(i =>
        {
            float luck = Shape.Jitter(6 * strand + i, seed), height = 0.25f + 1.3f * Shape.Jitter(6 * strand + i, seed + 7);
            float angle = 80 * i + 51 * strand, reach = 1.4f + 1.7f * luck;
            return new Vector3(reach * Maths.Cos(angle), height, reach * Maths.Sin(angle));
        })], _ => 0.27f, steps: 13, segments: 4).Paint(Butter.Lighter(0.35f * Shape.Jitter(strand, seed))));
}
