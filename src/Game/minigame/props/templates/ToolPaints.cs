namespace Kelu.Game;

/// <summary>The textures in which the recolourable utensils come.</summary>
public static class ToolPaints
{
    /// <summary>By colour number.</summary>
    static readonly Color[] Paints =
    [
        Palette.Coral, Palette.Sky, Palette.Sunshine, Palette.Mint, Palette.Rose, Palette.Lilac, Palette.Tangerine,
        Palette.Cocoa, Palette.Cherry, Palette.KnifeGrip,
    ];

    /// <summary>The colour at a position of a utensil's list, for the swatches of the customisation screens.</summary>
    public static Color ColorOf(eTOOL_CHG_COLOR_DEF utensil, int index) => (utensil, index) switch
    {
        (eTOOL_CHG_COLOR_DEF._FRYPAN, 0) => Tools.Pan.Paint,
        (eTOOL_CHG_COLOR_DEF._HOUCHOU, 0) => Tools.Knife.Paint,
        (eTOOL_CHG_COLOR_DEF._MANAITA, 0) => Tools.Board.Paint,
        (eTOOL_CHG_COLOR_DEF._MANAITA, _) => PaintOf(utensil, index).Lighter(0.35f),
        (eTOOL_CHG_COLOR_DEF._MAT, 0) => Tools.Cloth.Paint,
        (eTOOL_CHG_COLOR_DEF._HAND_MIXER, 0) => Tools.HandMixer.Paint,
        _ => PaintOf(utensil, index),
    };

    internal static void Register(Catalogue catalogue)
    {
        foreach (var utensil in RecolourableTool.All)
        {
            foreach (var index in Enumerable.Range(0, ToolColorTbl.c_iHaveColorMax))
            {
                var path = utensil.TexturePath(ToolColorTbl.GetColorNumberFromIndex(utensil.Kind, index));
                catalogue.Asset(path, () => PictureOf(utensil.Kind, index, Path.GetFileName(path)));
            }
        }
    }

    /// <summary>The texture of a utensil in the colour at a position of its list.</summary>
    internal static Texture PictureOf(eTOOL_CHG_COLOR_DEF utensil, int index, string name) =>
        Patterns.Picture(PatternOf(utensil), name, ColorOf(utensil, index));

    static Color PaintOf(eTOOL_CHG_COLOR_DEF utensil, int index) => Paints[ToolColorTbl.GetColorNumberFromIndex(utensil, index)];

    static Pattern PatternOf(eTOOL_CHG_COLOR_DEF utensil) => utensil switch
    {
        eTOOL_CHG_COLOR_DEF._MANAITA => Patterns.GluedWood,
        eTOOL_CHG_COLOR_DEF._MAT => Patterns.Gingham,
        _ => Patterns.Plain,
    };
}
