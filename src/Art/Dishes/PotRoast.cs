/*
 * Lays out the meat and vegetables as separate morsels, each with its own place and turn, from
 * Garnish pieces and two local shapes.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// The roast with its vegetables as it goes into the iron pot, piece by piece. Brown it with <see cref="Cooking"/>.
/// </summary>
public static class PotRoast
{
    /// <summary>
    /// In the first morsel the meat must stay the first helping, because BuildMark outlines only
    /// that one. It is white since its material brings the colour. The strings are rings set
    /// upright: the 0.9 scale becomes their height, 3.35 × 0.9 ≈ 3, to match the meat's
    /// half-height.
    /// </summary>
    public static readonly Morsel[] Morsels =
    [
        new(new(2.4f, 0.6f, -2), 15,
            new Helping(Materials.Mottled(Color.Hex(0xC97F6C), 0.45f, 0.3f, 0.5f).Tinted(Color.Hex(0xE79A86)),
                () => Blob(Color.White, 4.6f, 3, 3.7f, 3).Craggy(0.06f)),
            new Helping(Materials.Vegetable, () => Herbs(60, 3.4f, 0.5f).Move(0, 5.6f, 0)
                .Add(Shape.Torus(3.35f, 0.16f).Scale(0.9f, 1, 1).Turn(0, 0, 90).Paint(EggCream).Move(0, 3, 0).Row(3, 2.3f)))),
        new(new(-5.4f, 0.6f, -2.8f), 0, new Helping(Materials.Vegetable,
            () => Potato().Move(0, 0, 1.9f).Add(Potato().Scale(0.85f).Turn(0, 60, 0).Move(0.5f, 0, -2)))),
        new(new(-3.1f, 0.6f, 4.8f), 25, new Helping(Materials.Vegetable, () => CarrotChunk().Turn(0, 12, 0).Row(2, 3.1f))),
        new(new(3.4f, 0.6f, 5), 0, new Helping(Materials.Vegetable, () => CherryTomato().Scale(1.25f).Row(2, 3))),
    ];

    static Shape Potato() => Blob(PotatoFlesh, 1.9f, 1.6f, 1.7f, 2.3f).Wobble(0.04f);

    /// <summary>
    /// Turned to lie along z, then moved back by half its length of 5.2 to centre it.
    /// </summary>
    static Shape CarrotChunk() => Shape.Lathe(20, (0, 0, 0, CarrotCore), (0.6f, 0, 0, CarrotCore), (0.75f, 0, 0, Palette.Carrot),
            (1.5f, 0, 0.2f), (1.1f, 5.2f, 0.3f), (0, 5.2f)).Turn(90, 0, 0).Move(0, 1.4f, -2.6f);
}
