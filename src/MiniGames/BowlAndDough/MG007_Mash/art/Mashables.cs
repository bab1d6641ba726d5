using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG007.Larder;

namespace Kelu.MiniGames.MG007;

/// <summary>The food of each variant, as its recipe's step before leaves it.</summary>
static class Mashables
{
    static readonly Food Strawberry = Foods.Strawberry with { Name = "hulled strawberry", Crown = null };

    static readonly Color PumpkinMash = Color.Hex(0xFFA02E), BerryMash = Color.Hex(0xF0485C);
    static readonly Color PotatoMash = PotatoFlesh.Lighter(0.25f);

    public static readonly Mashable[] All =
    [
        new([() => BoiledPumpkin(-35), () => BoiledPumpkin(40).Scale(0.95f, 1.1f, 0.95f)], Materials.Wet,
            () => Shape.Ball(1.35f, 1, 1.1f, 3, 9).Wobble(0.1f).Paint(Palette.Carrot), PumpkinMash)
            { Beside = HalfPumpkin, Last = Foods.ButterPat },
        new([BoiledPotato, HalfPotato], Materials.Vegetable,
            () => Shape.Ball(1.35f, 1.05f, 1.15f, 2.6f, 9).Wobble(0.1f).Paint(Butter.Lighter(0.3f)), PotatoMash)
            { Beside = Potatoes, Last = Foods.ButterPat },
        new([() => Strawberry.Whole().Turn(90, 0, 0).Move(0, 2.9f, 0).Scale(0.95f), HalfBerry], Materials.Wet,
            () => Shape.Ball(1.3f, 0.95f, 1, segments: 9).Wobble(0.1f)
                .Paint(point => Color.Lerp(Cherry, Fat, Maths.SmoothStep(0.2f, 0.9f, point.Y))), BerryMash)
        {
            Rim = Cherry.Darker(0.1f),
            Beside = Berries,
            Last = () => KitchenHerbs.Mint().Scale(1.25f),
        },
        new([RoundBiscuits, SquareBiscuits], Materials.Clay,
            () => Shape.Extrude([(-1.2f, -0.9f, 0.1f), (1.1f, -1, 0.1f), (0.3f, 1.2f, 0.1f)], 0.7f, 0.12f).Paint(Grain), Wafer)
            { IsDry = true, Floor = -0.3f, Beside = Biscuits, Last = Foods.ButterPat },
    ];

    /// <summary>It leans, so that its skin shows.</summary>
    static Shape BoiledPumpkin(float turn) =>
        Foods.PumpkinChunk(isBoiled: true).Scale(1.38f).Turn(-58, 0, 0).Turn(0, turn, 0).Move(0, 2.4f, 0);

    static Shape BoiledPotato() => Foods.PeeledPotato.Whole().Turn(0, 0, 90).Scale(0.8f).Wobble(0.03f).Move(0, 2.4f, 0);

    static Shape HalfPotato() => Foods.PeeledPotato.Wedge(0, 180).Turn(90, 62, 0).Scale(0.84f).Move(0, 2.5f, 0);

    static Shape HalfBerry() => Strawberry.Wedge(0, 180).Turn(90, 20, 0).Scale(0.98f).Move(0, 2.8f, 0);

    /// <summary>Two lie on top of one another, or there would be little to crush.</summary>
    static Shape RoundBiscuits() => Stacked(Shape.Cylinder(2.9f, 0.95f, 0.3f).Paint(Grain.Lighter(0.12f))
        .Add(Holes(9, 2.1f)).Add(Shape.Torus(2.55f, 0.14f).Move(0, 0.92f, 0).Paint(Crust.Lighter(0.2f))));

    static Shape SquareBiscuits() => Stacked(Shape.Extrude(Outline.Polar(44, Scalloped), 0.95f, 0.25f).Move(0, 0.48f, 0)
        .Paint(Wafer.Darker(0.05f)).Add(Holes(8, 1.9f)));

    static float Scalloped(float angle)
    {
        float square = MathF.Pow(MathF.Pow(MathF.Cos(angle), 8) + MathF.Pow(MathF.Sin(angle), 8), -1f / 8);
        return 2.45f * square + 0.1f * MathF.Cos(22 * angle);
    }

    static Shape Holes(int count, float radius) =>
        Shape.Cylinder(0.17f, 0.06f, 0.02f, 8).Paint(Crust.Darker(0.2f)).Strewn(count, radius).Move(0, 0.93f, 0);

    static Shape Stacked(Shape biscuit) => biscuit.Copy().Add(biscuit.Turn(3, 40, -4).Move(0.3f, 1, 0.2f));
}
