/*
 * Paints a table in three layers, shadow with stools, edge and top, and pictures the dessert for
 * its guest. The table that uses them turns edge and top together and leaves the shadow still.
 * ColorOf, Shape and Pattern go by the same kind, so edge and top fit each other.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG659;

/// <summary>The tables from above. They turn, so light and shadow are laid under them and not painted on.</summary>
static class TableArt
{
    const float Radius = 196;

    /// <summary>By their numbers among the dishes.</summary>
    static readonly int[] Desserts = [19, 20, 30, 42, 76];

    static readonly Color Oak = Palette.Rgb(0xF8D29C), Cloth = Palette.Rgb(0xA8D8F5), Lacquer = Palette.Rgb(0xFFE3EA);
    static readonly Color Check = Color.White.WithAlpha(0.45f);

    static readonly SlabColors Cushion =
        new(Palette.Coral.Lighter(0.35f), Palette.Coral.Lighter(0.1f), Palette.Coral.Darker(0.4f));

    /// <summary>With the stools beside the table.</summary>
    public static Sprite Shadow => Painter.Sprite("TableShadow", 560, 470, p =>
    {
        p.Soft(Circle(Radius + 4).At(8, -26), Palette.Shadow.WithAlpha(0.3f), blur: 12);
        // Their middles lie on the rim of the round table, so its top hides the inner half.
        foreach (int side in (int[])[-1, 1])
            p.Slab(Circle(44).At(196 * side, -8), Cushion);
    }, pixelsPerUnit: 1);

    /// <summary>The edge, which shows below the top.</summary>
    public static Sprite Side(int kind) => Painter.Sprite(
        "TableSide", 440, 440, p => p.Fill(Shape(kind), ColorOf(kind).Darker(0.5f)), kind, pixelsPerUnit: 1);

    public static Sprite Top(int kind) => Painter.Sprite("TableTop", 440, 440, p =>
    {
        var (top, color) = (Shape(kind), ColorOf(kind));
        p.Fill(top, color);
        // Patterns are painted beyond the rim and cut off here.
        p.Inside(top, () => Pattern(p, kind, color));
        p.Outline(top.Grown(-4), color.Lighter(0.65f), 7);
    }, kind, pixelsPerUnit: 1.5f);

    /// <summary>A dessert, from above.</summary>
    /// <param name="number">From 0 on, without end.</param>
    public static Sprite Order(int number) => Photos.Of("Order", 186, 160, place =>
    {
        // Starts over after five: order 7 has remainder 2 and shows dish 30.
        var dish = Dishes.ByNumber[Desserts[number % Desserts.Length]];
        dish.Ware.Build(place, "Ware");
        dish.BuildFood(place, "Food").At(0, dish.Ware.Floor, 0);
    }, number % Desserts.Length, pitch: 48);

    static Color ColorOf(int kind) => kind switch { 0 => Oak, 1 => Cloth, _ => Lacquer };

    /// <summary>
    /// The rim of the cloth is 18 circles at steps of 20 degrees, a full turn; they reach 168 + 34
    /// = 202 from the middle, 20 beyond the circle under them.
    /// </summary>
    static Figure Shape(int kind) => kind switch
    {
        0 => Circle(Radius),
        1 => Enumerable.Range(0, 18).Aggregate(
            Circle(Radius - 14), static (cloth, i) => cloth + Circle(34).At(0, Radius - 28).Turned(20 * i)),
        _ => Box(1.8f * Radius, 1.8f * Radius, 110),
    };

    static void Pattern(Painter p, int kind, Color color)
    {
        switch (kind)
        {
            case 0:
                for (int i = -3; i <= 3; i++)
                {
                    p.Fill(Box(2 * Radius, 3.5f).At(0, 56 * i + 28), color.Darker(0.2f));
                    // The grain is shifted by -13, -22, -31, 0, 31, 22 and 13 from plank to plank,
                    // so it doesn't line up.
                    p.Pen(Curve("M-150 0 Q-90 9 -30 0 M30 6 Q90 -4 150 5").At(i * 31 % 40, 56 * i), color.Darker(0.12f), 3);
                }
                break;
            case 1:
                // Stripes of 26 every 52 leave equal gaps; where two cross, the white is laid on
                // twice and makes the brighter squares of the check.
                for (int i = -4; i <= 4; i++)
                    p.Fill(Box(26, 440).At(52 * i, 0), Check).Fill(Box(440, 26).At(0, 52 * i), Check);
                break;
            default:
                p.Fill(Ring(150, 10), color.Darker(0.1f));
                for (int i = 0; i < 12; i++) p.Fill(Heart(22).At(0, 118).Turned(30 * i), color.Darker(0.08f));
                break;
        }
    }
}
