namespace Kelu.Art;

/// <summary>The look of dough that is rolled out and cut, dusted with flour.</summary>
public static class RolledDough
{
    public static Color Buttery => Color.Lerp(Palette.Dough, Palette.Butter, 0.3f);
    public static Color Ginger => Color.Lerp(Palette.Dough, Garnish.Crust, 0.45f);
    public static Color Cocoa => Color.Hex(0x9A6048);
    public static Color Spinach => Color.Hex(0xBFE07C);
    public static Color Pastry => Color.Lerp(Palette.Dough, Palette.Butter, 0.12f);

    public static Material Floured(Color color) =>
        Materials.Mottled(color.Lighter(0.16f), 0.35f, frequency: 0.03f, gloss: 0.12f).Tinted(color);

    /// <summary>The colour of a place on a rope that was rolled on a floured board, which has left patches of flour.</summary>
    /// <param name="along">From −1 at one end to 1 at the other.</param>
    /// <param name="angle">Around the rope, in degrees.</param>
    public static Color Dusted(float along, float angle)
    {
        float wave = Maths.Sin(2 * angle + 520 * along) + Maths.Sin(3 * angle - 810 * along) + Maths.Sin(angle + 1130 * along);
        var dough = Color.Lerp(Buttery, Garnish.Golden, 0.34f + 0.12f * Maths.Sin(2 * angle - 300 * along));
        return Color.Lerp(dough, Palette.Enamel, 0.4f * Maths.SmoothStep(1.1f, 2.3f, wave));
    }
}
