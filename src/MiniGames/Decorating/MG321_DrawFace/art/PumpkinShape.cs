using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG321;

/// <summary>A large pumpkin without its lid, and patches that follow its round side.</summary>
static class PumpkinShape
{
    const float Radius = 9.2f, HalfHeight = 7.4f, Middle = 7.2f, Top = 5.8f;

    public static Shape Hollowed() => Shape.Ball(Radius, HalfHeight, Radius, segments: 64)
        .Deform(point => (point * Ribs(Maths.Atan2(point.X, point.Z))).WithY(MathF.Min(point.Y, Top) + Middle))
        .Paint(point => Color.Lerp(Carrot.Darker(0.14f), Carrot, Maths.SmoothStep(0, 9, point.Y)))
        .Add(Disc(Butter, 5.4f, 0.3f).Move(0, Middle + Top - 0.1f, 0))
        .Add(Disc(Chocolate, 4.5f, 0.32f).Move(0, Middle + Top - 0.1f, 0));

    /// <summary>The point of its front that is seen there from the middle of its face, lifted off the skin.</summary>
    public static Vector3 PointAt(Vector2 place, float lift)
    {
        float angle = -float.RadiansToDegrees(place.X / Radius);
        float reach = Radius * MathF.Sqrt(1 - place.Y * place.Y / (HalfHeight * HalfHeight)) * Ribs(angle) + lift;
        return new(reach * Maths.Sin(angle), Middle + place.Y, reach * Maths.Cos(angle));
    }

    public static Shape Patch(Func<float, Vector2> figure, Vector2 middle, Vector2 size, Color color, float height) =>
        Shape.Surface(60, 6, (around, inwards) => PointAt(
            middle + figure(1 - around) * size * MathF.Min(1.2f * (1 - inwards), 1),
            inwards == 0 ? -0.1f : height)).Paint(color);

    /// <summary>Shallow, and with none where the eyes are.</summary>
    static float Ribs(float angle) => 1 - 0.045f * MathF.Pow(MathF.Abs(Maths.Cos(4 * angle + 90)), 8);
}
