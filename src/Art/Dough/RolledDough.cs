namespace Kelu.Art;

/// <summary>The look of dough that is rolled out and cut, dusted with flour.</summary>
public static class RolledDough
{
    public static Color Buttery => Color.Lerp(Palette.Dough, Palette.Butter, 0.3f);
    public static Color Ginger => Color.Lerp(Palette.Dough, Garnish.Crust, 0.45f);
    public static Color Cocoa => Color.Hex(0x9A6048);
    public static Color Spinach => Color.Hex(0xBFE07C);
    public static Color Pastry => Color.Lerp(Palette.Flour, Palette.Dough, 0.5f);

    public static Material Floured(Color color) =>
        Materials.Mottled(color.Lighter(0.35f), 0.4f, frequency: 0.09f, gloss: 0.1f).Tinted(color);
}
