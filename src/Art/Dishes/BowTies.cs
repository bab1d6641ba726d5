namespace Kelu.Art;

/// <summary>Pasta pinched in its middle, of three doughs that take turns: with spinach, egg and tomato.</summary>
public static class BowTies
{
    const int Columns = 12, Around = 12;

    static readonly Color[] Doughs = [RolledDough.Spinach, Color.Hex(0xFFDC84), Color.Hex(0xFF7A55)];

    /// <summary>One of each dough, for models.</summary>
    public static readonly Func<Shape>[] Kinds = [static () => One(0), static () => One(1), static () => One(2)];

    /// <summary>The colour of the first, second, … piece.</summary>
    public static Color Dough(int number) => Doughs[number % Doughs.Length];

    /// <summary>What a pinch makes of a dough.</summary>
    public static Color Pinched(Color dough) => dough.Darker(0.2f);

    /// <summary>One that is 4.4 wide.</summary>
    public static Shape One(int number)
    {
        var dough = Dough(number);
        return Shape.Surface(Columns, Around, (u, v) => PointAt(2 * u - 1, 360 * v))
            .Paint(point => Color.Lerp(Pinched(dough), dough.Lighter(0.12f), Maths.SmoothStep(0.1f, 1.1f, MathF.Abs(point.X))));
    }

    /// <summary>Many, strewn over a disc or a dome.</summary>
    public static Shape Strewn(int count, float radius, float dome = 0, int seed = 0, float size = 1) =>
        Garnish.Strew(count, radius, dome, seed, i => One(i).Scale(size));

    /// <summary>It is a flat tube with a waist, where three folds stand up.</summary>
    /// <param name="along">From −1 at one end to 1 at the other.</param>
    /// <param name="angle">Around the tube.</param>
    static Vector3 PointAt(float along, float angle)
    {
        float waist = MathF.Exp(-9 * along * along), depth = 1.5f - 1.05f * waist;
        float side = -Maths.Cos(angle), end = MathF.Abs(along) > 0.99f ? 0 : 1;
        float folds = (0.5f * waist + 0.14f) * Maths.Cos(360 * side) + 0.3f * waist;
        float teeth = 0.13f * (end - 1) * Maths.Cos(540 * side);
        return new((2.2f + teeth) * along, 0.45f + folds + end * 0.2f * Maths.Sin(angle), depth * side);
    }
}
