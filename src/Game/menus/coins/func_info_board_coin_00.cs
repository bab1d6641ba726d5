/*
 * Tints the parts of a coin board from a table of colour schemes. The static SetColor finds the
 * component on an object and does nothing if there is none.
 */
namespace Kelu.Game;

/// <summary>Colours the three parts of a board of coins: its rim, the line within it and its face.</summary>
public sealed class func_info_board_coin_00 : Component
{
    public enum COLOR_TYPE { BASE, BLUE, GREEN, RED, MAX }

    const int Line = 1;

    /// <summary>
    /// One row for each COLOR_TYPE in order, with colours in the order of p_BoardPart.
    /// </summary>
    static readonly uint[][] Schemes =
    [
        [0xFFC594, 0x7E0707, 0xFEFFC5], [0xFFFFFF, 0x87F0FF, 0x1EAAFF],
        [0xFFFFFF, 0xBEFF19, 0x23966E], [0xFFC594, 0xD41C1C, 0xFEFFC5],
    ];

    public SceneObject[] p_BoardPart = [];

    public static func_info_board_coin_00? GetComponent(SceneObject? obj) => obj?.Get<func_info_board_coin_00>();

    public static void SetColor(SceneObject? obj, COLOR_TYPE eType, float fPer = 1) => GetComponent(obj)?.SetColor(eType, fPer);

    public void SetColor(COLOR_TYPE eType, float fPer = 1)
    {
        // MAX has no row, so it pairs nothing and leaves the board's colours alone.
        foreach (var (part, color) in p_BoardPart.Zip(Schemes.ElementAtOrDefault((int)eType) ?? []))
            qzModel_Material.SetColor_AllRendersEx(part, Shown(part, Palette.Rgb(color)), fPer);
    }

    Color Shown(SceneObject part, Color color) =>
        part == p_BoardPart[Line] ? Harmony.Face(color) : Harmony.Wash(color).Lighter(0.4f);
}
