using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The square around which the shops stand, in place of a board.</summary>
static class ShopSquare
{
    const float Spread = 1.16f;

    static readonly Vector2 Size = new(880, 560);

    static Sprite Lawn => Painter.Sprite("ShopSquare", Backdrops.Width, Backdrops.Height, p =>
    {
        p.Fill(p.Whole, (Palette.Leaf.Lighter(0.66f), Palette.Leaf.Lighter(0.36f)));
        var path = Box(Backdrops.Width, 120, 60);
        var square = Oval(Size.X, Size.Y);
        p.Fill((path + square).At(0, -8), Palette.Wood.Lighter(0.3f))
            .Fill(path + square, (Palette.Trim, Palette.Counter.Lighter(0.3f)));
        for (float ring = 0.88f; ring > 0.2f; ring -= 0.22f)
            p.Fill(Oval(ring * Size.X, ring * Size.Y).Stroked(3), Palette.Wood.WithAlpha(0.35f));
    }, pixelsPerUnit: 1);

    /// <param name="middle">Holds the shops, which spread over the whole screen.</param>
    public static void Build(SceneObject wall, SceneObject middle)
    {
        middle.Scaled(Spread, Spread, 1);
        Ui.Backdrop(wall, Lawn);
        Ui.Picture(middle, "fountain", 100, y: -32);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-300, 116), (300, 116), (-240, -176), (240, -176)])
            Ui.Picture(middle, "deciduous_tree", 84, x, y);
    }
}
