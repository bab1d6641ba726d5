namespace Kelu.Game;

/// <summary>How a panel offers its colours.</summary>
enum ColorButtons
{
    /// <summary>Small chips below a preview of the item.</summary>
    Chips,

    /// <summary>The item itself in two columns.</summary>
    Wide,

    /// <summary>The item itself in three or four columns.</summary>
    Large,
}

/// <summary>Where the colour buttons of a panel stand, and how large they are.</summary>
static class ColorLayouts
{
    public static Vector2 PlaceOf(ColorButtons kind, int color, int count) => kind switch
    {
        ColorButtons.Chips => Chip(color, count),
        ColorButtons.Wide => Wide(color, count),
        _ => Large(color, count),
    };

    public static Vector2 SizeOf(ColorButtons kind, int count) => (kind, count) switch
    {
        (ColorButtons.Chips, <= 8) => new(72),
        (ColorButtons.Chips, _) => new(60),
        (ColorButtons.Wide, <= 6) => new(180, 126),
        (ColorButtons.Wide, _) => new(180, 96),
        (_, <= 9) => new(112),
        (_, <= 12) => new(85, 108),
        _ => new(85),
    };

    static Vector2 Chip(int k, int n) => n switch
    {
        1 => new(0, -95),
        2 => new(90 * k - 45, -95),
        3 => new(90 * k - 90, -95),
        5 or 6 => InRows(k, n, columns: 3, step: 90),
        7 or 8 => InRows(k, n, columns: 4, step: 90),
        9 or 10 => InRows(k, n, columns: 5, step: 65),
        >= 11 and <= 15 => new(65 * (k % 5) - 130, k < 10 ? -62 * (k / 5) - 35 : -159),
        _ => Halved(k, n),
    };

    /// <summary>Full rows 100 apart; a last row that is one short stands centred.</summary>
    static Vector2 InRows(int k, int n, int columns, float step)
    {
        int inRow = k < columns ? columns : n - columns;
        return new(step * (k % columns - (inRow - 1) / 2f), -100 * (k / columns) - 45);
    }

    static Vector2 Halved(int k, int n)
    {
        const float RowWidth = 260;
        int inRow = n / 2;
        float step = RowWidth / (inRow + 1);
        return new(step * (k % inRow) - step * (inRow - 1) / 2, -100 * (k / inRow) - 45);
    }

    static Vector2 Wide(int k, int n)
    {
        var (top, step) = n > 6 ? (160, 106) : (145, 145);
        return new(190 * (k % 2) - 95, top - step * (k / 2));
    }

    static Vector2 Large(int k, int n) => n switch
    {
        <= 6 => new(120 * (k % 3) - 120, 90 - 180 * (k / 3)),
        <= 9 => new(120 * (k % 3) - 120, 120 - 120 * (k / 3)),
        <= 12 => new(90 * (k % 4) - 135, 120 - 120 * (k / 4)),
        _ => new(90 * (k % 4) - 135, 140 - 95 * (k / 4)),
    };
}
