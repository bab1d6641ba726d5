using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A large pumpkin on y = 0 that becomes a lantern, with its lid, and patches that follow its round side.</summary>
public static class PumpkinShape
{
    public const float Radius = 9.2f;

    /// <summary>Where the lid comes off, and how wide the pumpkin is there.</summary>
    public const float LidHeight = Middle + Top, LidRadius = 5.7f;

    const float HalfHeight = 7.4f, Middle = 7.2f, Top = 5.8f;

    public static Shape Whole() => Skin(point => point).Add(Stalk());

    /// <summary>In its place.</summary>
    public static Shape Lid() =>
        Skin(point => point.Y > Top ? point : (point.WithY(0) * MathF.Min(LidRadius / point.WithY(0).Length(), 1)).WithY(Top))
            .Add(Disc(Butter, LidRadius - 0.4f, 0.3f).Move(0, LidHeight - 0.2f, 0)).Add(Stalk());

    /// <summary>Seen from the side, dark within.</summary>
    public static Shape Hollowed() => Opened().Add(Disc(Butter, 5.4f, 0.3f).Move(0, LidHeight - 0.1f, 0))
        .Add(Disc(Chocolate, 4.5f, 0.32f).Move(0, LidHeight - 0.1f, 0));

    /// <summary>Without the lid, and flat where that was.</summary>
    public static Shape Opened() => Skin(point => point.WithY(MathF.Min(point.Y, Top)));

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

    static Shape Skin(Func<Vector3, Vector3> trim) => Shape.Ball(Radius, HalfHeight, Radius, segments: 64)
        .Deform(point => (trim(point) * Ribs(Maths.Atan2(point.X, point.Z))).WithY(trim(point).Y + Middle))
        .Paint(point => Color.Lerp(Carrot.Darker(0.14f), Carrot, Maths.SmoothStep(0, 9, point.Y)));

    static Shape Stalk() => Shape.Sweep([new(0, -0.6f, 0), new(0.2f, 1, 0), new(1.1f, 2.3f, 0)], along => 1.25f - 0.5f * along)
        .Paint(DarkLeaf).Move(0, Middle + HalfHeight, 0);

    /// <summary>Shallow, and with none where the eyes are.</summary>
    static float Ribs(float angle) => 1 - 0.045f * MathF.Pow(MathF.Abs(Maths.Cos(4 * angle + 90)), 8);
}
