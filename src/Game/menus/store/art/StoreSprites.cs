/*
 * Draws the store's furniture from code. Each sprite is painted on a canvas somewhat larger than
 * its shape, and the public sizes give the shape alone. Ribbon differs from the rest: it places an
 * object in the scene and returns it.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The store's furniture: a dresser with tabs, and the boards between its shelves.</summary>
static class StoreSprites
{
    /// <summary>
    /// Sizes without the margin: the dresser's canvas is 600 by 464 for a body of 560 by 424, and
    /// the tabs add 16 each way.
    /// </summary>
    public const float Width = 560, Height = 424, TopTabWidth = 64, TopTabHeight = 74, RightTabWidth = 88, RightTabHeight = 118;

    /// <summary>The tints of white tabs that are not open, or never will be.</summary>
    public static readonly Color OtherTab = Palette.Rgb(0xFFD9B0), LockedTab = Palette.Rgb(0xD3B5A2);

    static readonly SlabColors Oak = new(Palette.Rgb(0xFFD9A8), Palette.Wood, Palette.Rgb(0xC98650));

    public static Sprite Dresser => Painter.Sprite("Dresser", Width + 40, Height + 40, p => p
        .Slab(Box(Width, Height, 30), Oak, lip: 9)
        .Fill(Box(Width - 26, Height - 26, 20), (Palette.Rgb(0xFFFBF2), Palette.Rgb(0xFDEBD3)))
        .Sunk(Box(Width - 26, Height - 26, 20), depth: 5), pixelsPerUnit: 1.5f);

    public static Sprite Shelf => Painter.Sprite("Shelf", Width, 30, p => p.Slab(Box(Width - 26, 12, 3), Oak, lip: 5));

    public static Sprite TopTab => Painter.Sprite("TopTab", TopTabWidth + 16, TopTabHeight + 16, p => p
        .Slab(Box(TopTabWidth, TopTabHeight, 18), Slabs.Cream, lip: 5));

    public static Sprite RightTab => Painter.Sprite("RightTab", RightTabWidth + 16, RightTabHeight + 16, p => p
        .Slab(Box(RightTabWidth, RightTabHeight, 24), Slabs.Cream, lip: 6));

    /// <summary>
    /// The coloured disc goes over a larger white one, which leaves a white ring around it.
    /// </summary>
    public static Sprite Swatch(Color color) => Painter.Sprite("Swatch", 28, 28, p => p
        .Shadow(Circle(11), drop: 2, blur: 2).Fill(Circle(11), Color.White).Fill(Circle(8.5f), color), color);

    /// <summary>A ribbon with a word or two.</summary>
    public static SceneObject Ribbon(SceneObject parent, eKELU_TEXT words, SlabColors colors, float y)
    {
        var ribbon = Ui.Image(parent, UiSprites.Card(124, 28, colors, corner: 14), y: y, turn: -4, name: "Ribbon").Object;
        // Sets the depth outright, whatever Ui.Image gave it; a lower z is nearer the viewer.
        ribbon.LocalPosition = ribbon.LocalPosition.WithZ(-3);
        // 112 of the card's 124 units, which keeps the words off its ends.
        Texts.On(ribbon, words, colors, 16, width: 112);
        return ribbon;
    }
}
