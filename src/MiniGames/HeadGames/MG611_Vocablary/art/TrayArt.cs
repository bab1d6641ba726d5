/*
 * Paints the letter tray and the slot lights for MG611_Vocablary_Panel, whose Entry calls AddTray
 * once and then AddLight for each slot. The lights start hidden, and the panel shows one under a
 * held letter or under a finished word. Both paintings use Cell, so a light has the size of its
 * hollow.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG611;

/// <summary>A baking tray with twelve hollows.</summary>
static class TrayArt
{
    const float Side = MG611_Vocablary_Panel.BUTTON_SIZE, Width = Side * Slots.VARIABLE_X, Height = Side * Slots.VARIABLE_Y;

    static readonly Color Metal = Palette.Rgb(0x8FB8E8), Hollow = Palette.Rgb(0x6C93D0);

    static Figure Cell => Box(Side - 13, Side - 13, 20);

    public static void AddTray(SceneObject parent) => Ui.Image(parent, Painter.Sprite("Tray", Width + 90, Height + 90, p =>
    {
        var tray = Box(Width + 24, Height + 24, 34);
        p.Slab(tray, new SlabColors(Metal.Lighter(0.45f), Metal.Lighter(0.1f), Metal.Darker(0.45f)), lip: 10);
        for (int row = 0; row < Slots.VARIABLE_Y; row++)
            for (int column = 0; column < Slots.VARIABLE_X; column++)
            {
                // These are the centres that the panel's PlaceOf reckons, slot 0 at (-312.5,
                // 62.5). The 2.5 and 0.5 fit six columns and two rows only.
                var cell = Cell.At(Side * (column - 2.5f), Side * (0.5f - row));
                p.Fill(cell, (Hollow.Darker(0.1f), Hollow.Lighter(0.18f))).Sunk(cell, depth: 5, strength: 0.34f);
            }
    }));

    public static SceneObject AddLight(SceneObject parent, Vector3 place)
    {
        var light = Ui.Image(parent, Painter.Sprite("Light", Side + 30, Side + 30, p => p
            .Soft(Cell.Grown(3), Palette.Sunshine.WithAlpha(0.9f), blur: 6)
            .Fill(Cell, (Palette.Rgb(0xFFE680), Palette.Rgb(0xFFF6C8))).Outline(Cell.Grown(-2), Color.White, 4)));
        light.Object.LocalPosition = place;
        return light.Object;
    }
}
