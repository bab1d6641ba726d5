using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// What becomes of an egg. Shells stand upright around the origin and fit the whole <see cref="Foods.Egg"/>;
/// <see cref="Foods.BoiledEgg"/> is the egg without its shell, which can be cut; <see cref="EggShell"/> covers it in pieces.
/// </summary>
public static class Eggs
{
    const int Around = 44, Rows = 16;

    /// <summary>Inside, the shell is so much smaller.</summary>
    const float InnerSize = 0.93f;

    /// <summary>A jagged crack around the waist, on the player's side; at 1 it goes all the way round.</summary>
    public static SceneObject Crack(SceneObject egg, float share) =>
        egg.Part("Crack", Materials.Clay, Meshes.Of(MathF.Round(share, 1), CrackLine)).WithoutShadow();

    /// <summary>The half with the pointed end is the upper one. Their jagged rims fit together.</summary>
    public static SceneObject ShellHalf(SceneObject? parent, Color shell, bool isUpper) => new SceneObject("Shell half", parent)
        .Showing(Meshes.Of((shell, isUpper), key => HalfOf(key.shell, key.isUpper)), Materials.Clay);

    /// <summary>Fresh out of the shell: a clear white of radius 4 that wobbles, and the yolk on it.</summary>
    public static Jelly Raw(SceneObject? parent)
    {
        var egg = new SceneObject("Raw egg", parent);
        egg.Part("White", Clear, White).WithoutShadow();
        Yolk(egg).At(0.3f, 0.25f, 0.2f);
        return egg.Add<Jelly>();
    }

    /// <summary>A glossy dome of radius 1.8 that rests on y = 0.</summary>
    public static SceneObject Yolk(SceneObject? parent) => new SceneObject("Yolk", parent).Showing(
        Meshes.Of(() => Shape.Lathe(
            (0, 0, 0, Palette.Yolk.Darker(0.1f)), (1.85f, 0.35f, 0.6f, Palette.Yolk), (1.2f, 1.5f, 1.1f), (0, 1.7f))),
        Materials.Wet);

    static readonly Material Clear =
        new("Egg white") { Gloss = 0.9f, Glow = 0.2f, Blended = true, Color = Color.White.WithAlpha(0.72f) };

    /// <param name="size">1 on the shell.</param>
    static Vector3 PointAt(float degrees, float latitude, float size = 1)
    {
        float height = 2.6f * Maths.Sin(latitude);
        float radius = 2 * Maths.Cos(latitude) * (1 - 0.055f * height);
        return new Vector3(radius * Maths.Cos(degrees), height, radius * Maths.Sin(degrees)) * size;
    }

    /// <summary>The latitude at which the shell breaks.</summary>
    static float BreakAt(float degrees) => 4 + 11 * MathF.Abs(Maths.Repeat(degrees / 15, 2) - 1) + 4 * Maths.Sin(3 * degrees);

    static Shape CrackLine(float share)
    {
        int steps = 2 * Math.Max((int)MathF.Round(12 * share), 1);
        Vector3[] points = [.. Enumerable.Range(0, steps + 1)
            .Select(i => 90 + 15 * (i - steps / 2)).Select(degrees => PointAt(degrees, BreakAt(degrees), 0.97f))];
        return Shape.Sweep(points, along => 0.04f + 0.06f * MathF.Sin(MathF.PI * along), 1, steps * 2, segments: 5).Paint(Sauce);
    }

    static Shape HalfOf(Color shell, bool isUpper) => Shape.Surface(Around, Rows, (u, v) =>
        {
            float degrees = 360 * u, end = isUpper ? 90 : -90;
            float along = (isUpper ? v : 1 - v) * Rows;
            return along < Rows / 2
                ? PointAt(degrees, float.Lerp(end, BreakAt(degrees), along / (Rows / 2 - 1)), InnerSize)
                : PointAt(degrees, float.Lerp(BreakAt(degrees), end, (along - Rows / 2) / (Rows / 2)));
        })
        .Paint(point => IsOutside(point) ? shell : Enamel);

    static bool IsOutside(Vector3 point)
    {
        float taper = 1 - 0.055f * point.Y;
        return (point / new Vector3(2 * taper, 2.6f, 2 * taper)).Length() > 0.965f;
    }

    static Shape White() => Shape.Lathe(40, (0, 0), (4, 0, 0.2f), (3.7f, 0.4f, 0.4f), (2, 0.6f, 1), (0, 0.65f)).Deform(point =>
    {
        float angle = MathF.Atan2(point.Z, point.X);
        float reach = 1 + 0.07f * MathF.Sin(3 * angle + 1) + 0.05f * MathF.Sin(5 * angle);
        return point * new Vector3(reach, 1, reach);
    });
}
