namespace Kelu.Art;

/// <summary>The look of dough that is rolled out and cut, dusted with flour.</summary>
public static class RolledDough
{
    /// <summary>
    /// The colours of <see cref="Dusted"/> as a picture: so the flour has sharp edges between the rings of a rope, too.
    /// </summary>
    public static readonly Material DustedPicture = Materials.Clay.Pictured(Painter.Texture(
        "Dusted dough", 2, 2, static p => p.Fill(p.Whole, Dusted(0, -90)).Soft(Figure.Box(4, 2).At(0, 1), Dusted(0, 90), 0.12f),
        pixelsPerUnit: 8));

    public static Color Buttery => Color.Lerp(Palette.Dough, Palette.Butter, 0.3f);
    public static Color Ginger => Color.Lerp(Palette.Dough, Garnish.Crust, 0.45f);
    public static Color Cocoa => Color.Hex(0x9A6048);
    public static Color Spinach => Color.Hex(0xBFE07C);
    public static Color Pastry => Color.Lerp(Palette.Dough, Palette.Butter, 0.12f);

    public static Material Floured(Color color) =>
        Materials.Mottled(color.Lighter(0.16f), 0.35f, frequency: 0.03f, gloss: 0.12f).Tinted(color);

    /// <summary>
    /// The colour of a place on a rope that was rolled on a floured board. Flour lies around it in a broad spiral: a plain one
    /// would have the colour of the hands.
    /// </summary>
    /// <param name="along">From −1 at one end to 1 at the other.</param>
    /// <param name="angle">Around the rope, in degrees.</param>
    public static Color Dusted(float along, float angle) => Color.Lerp(
        Color.Lerp(Buttery, Garnish.Golden, 0.5f), Palette.Enamel,
        0.8f * Maths.SmoothStep(-0.3f, 0.3f, FlourAt(along, angle)));

    public static Vector2 PlaceOnPicture(float along, float angle) => new(0.5f, 0.5f + 0.5f * FlourAt(along, angle));

    static float FlourAt(float along, float angle) => Maths.Sin(angle + 1440 * along);
}
