using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG025;

/// <summary>What lies on the board before it is minced, each in its own place.</summary>
static class Ingredients
{
    public static readonly Color Chocolate = Liquids.Chocolate.Color;

    public static readonly Food Chilli = Foods.Carrot with
    {
        Name = "chilli", Length = 9, Radius = 0.9f, Skin = Tomato, Wrinkles = 0, Crown = null,
        Face = [(0.5f, Butter), (0.9f, Tomato.Lighter(0.2f)), (1, Tomato)],
    };

    public static readonly Food Gherkin = Foods.Cucumber with
    {
        Name = "gherkin", Length = 10, Radius = 1.8f, Skin = Color.Lerp(DarkLeaf, Pea, 0.4f), Specks = PaleLeaf,
    };

    /// <summary>The two ends of a leek, for cutting.</summary>
    public static readonly Food White = Foods.Leek with { Length = 14, Radius = 1.1f, Crown = null };

    public static readonly Food Green = White with { Length = 4.5f, Radius = 0.9f, Skin = Leaf };

    /// <summary>Long foods lie across the blade, so that it cuts slices.</summary>
    public const float Across = 78;

    public static Shape Leeks() => Leeks(Foods.Leek.Whole().Scale(0.85f).Turn(0, 0, 90));

    public static Shape Chillies() => Chillies(
        Chilli.Whole().Add(Shape.Capsule(new(0, 4.2f, 0), new(0.4f, 5.8f, 0), 0.22f).Paint(DarkLeaf)).Turn(0, 0, 90));

    /// <summary>Each in its place, whole or cut.</summary>
    public static Shape Leeks(Shape leek) =>
        Shape.Many(2, i => leek.Copy().Turn(0, 5 - 12 * i, 0).Move(0, 1.1f, -2.6f - 2.2f * i))
            .Turn(0, Across, 0).Scale(0.85f).Move(0, 0, -1);

    public static Shape Chillies(Shape chilli) =>
        Shape.Many(3, i => chilli.Copy().Turn(0, 20 * i - 12, 0).Move(1.5f * i - 2, 0.9f, 0.6f + 1.8f * i)).Turn(0, Across, 0);

    public static Shape GarlicBulbs() => Shape.Many(3, i =>
        Foods.Garlic.Whole().Scale(0.75f).Turn(20, 70 * i, 0)
            .Move(3.4f + 2.6f * (i % 2), 1.5f, 2.2f + 1.7f * i)).Turn(0, Across, 0);

    public static Shape Gherkins() => SideBySide(Gherkin.Whole().Turn(0, 0, 90));

    /// <summary>Three of a food that lies along x.</summary>
    public static Shape SideBySide(Shape food) =>
        Shape.Many(3, i => food.Copy().Turn(0, 12 * (i - 1), 0).Move(0.8f * (i - 1), 1.6f, 3.6f * (i - 1)))
            .Turn(0, Across, 0);

    public static Shape ChocolateBar() => Shape.Many(15, i => ChocolateBlock().Move(2.6f * (i % 5 - 2), 0, 2.6f * (i / 5 - 1)))
        .Add(Shape.Box(13, 0.8f, 7.8f, 0.2f).Paint(Chocolate.Darker(0.15f)).Move(0, 0.4f, 0));

    public static Shape ChocolateBlock() =>
        Shape.Extrude(Outline.Rectangle(2.5f, 2.5f, 0.2f), 1.6f, 0.4f).Paint(Chocolate).Move(0, 0.8f, 0);
}
