using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG139;

/// <summary>The brown lace on the side of a crêpe that has been in the pan.</summary>
static class CrepePicture
{
    const float Side = 200;

    /// <param name="color">Of the batter.</param>
    public static Material Baked(Color color) => new("Baked crêpe")
    {
        Gloss = 0.3f,
        Texture = Painter.Texture(color.R > 0.98f ? "Crêpe" : "Galette", Side, Side, p => Paint(p, color), mipmaps: true),
    };

    static void Paint(Painter p, Color color)
    {
        var light = Color.Lerp(color, Garnish.Golden, 0.35f);
        var brown = Color.Lerp(Garnish.Golden, Garnish.Crust, 0.7f);
        p.Fill(p.Whole, light).Soft(Ring(96, 16), brown, blur: 9);
        for (int i = 0; i < 90; i++)
        {
            var place = Shape.Spread(i * 37 % 90, 90, 92);
            float radius = 4 + 9 * Shape.Jitter(i);
            var spot = (Circle(radius) + Circle(0.7f * radius).At(0.8f * radius, 0.4f * radius))
                .Turned(360 * Shape.Jitter(i, 1)).At(place.X, place.Z);
            p.Soft(spot, (i % 3 == 0 ? brown.Darker(0.15f) : brown).WithAlpha(0.5f), blur: 3);
            p.Soft(Circle(0.45f * radius).At(place.X, place.Z), light.Lighter(0.15f).WithAlpha(0.75f), blur: 1.6f);
        }

        // The pale rim sets those in a stack apart.
        p.Soft(Ring(100, 5), light.Lighter(0.45f), blur: 1);
    }
}
