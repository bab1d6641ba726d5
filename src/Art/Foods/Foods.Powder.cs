/*
 * Shapes a rippled mound from rings that shrink from the foot, v = 0, to the top, v = 1.
 */
namespace Kelu.Art;

// Flour, sugar, salt.
public static partial class Foods
{
    /// <summary>A soft mound of powder on y = 0.</summary>
    public static Shape PowderHeap(float radius, float height, Color color) => Shape.Surface(48, 14, (u, v) =>
    {
        var around = Vector2.UnitX.Rotated(360 * u) * radius * (1 - v);
        // Six whole waves close the seam; the last factor stills them at foot and top.
        float ripple = 0.06f * Maths.Sin(360 * 6 * u + 200 * v) * Maths.Sin(180 * v);
        float rise = Maths.Sin(90 * MathF.Sqrt(v)) * (0.5f + 0.5f * Maths.Sin(90 * v));
        return new Vector3(around.X, height * (rise + ripple), around.Y);
    }).Paint(point => color.Darker(0.22f * (1 - point.Y / height)));
}
