/*
 * Models a stuffed cabbage roll as layers over one curved surface. OnRoll turns an angle and a
 * place along z into a point, and the body, flap, rib and veins take their points from it, so a
 * change there moves them together. The overload with a number adds a pick.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// A boiled cabbage leaf, wrapped around meat.
public static partial class Preparations
{
    /// <summary>A cabbage leaf around meat, with a pick in it.</summary>
    public static Shape CabbageRoll(int pick) => CabbageRoll().Add(PickInRoll(pick));

    /// <summary>
    /// Pick has its tip at the origin, so turning before moving puts the tip at exactly this point,
    /// inside the roll.
    /// </summary>
    public static Shape PickInRoll(int number) => Pick(number).Turn(-28, 0, 0).Move(0.5f, 2.2f, 0.8f);

    /// <summary>It lies along z, 9 long.</summary>
    public static Shape CabbageRoll()
    {
        // The meat shines through where the leaf lies tight.
        var body = Shape.Surface(Detail.Of(36), Detail.Of(20), static (u, v) => OnRoll(MathF.Tau * u, MathF.Cos(MathF.PI * v)))
            .Paint(static point => Color.Lerp(BoiledLeaf, LeafOnMeat, Maths.Clamp01(1.15f - MathF.Abs(point.Z) / 4)
                * (0.45f + 0.3f * MathF.Sin(2.1f * point.Z + 1.3f * point.X))));
        // The flap stands 0.22 off the body up to u = 2/3, then sinks to 0 at u = 1, where it
        // merges with the roll.
        var flap = Shape.Surface(Detail.Of(20), Detail.Of(28), static (u, v) =>
                OnRoll(float.Lerp(LeafEdge(v), -0.4f, u), 1.84f * v - 0.92f, 0.22f * MathF.Min(1, 3 * (1 - u))))
            .PaintAcross(static at => Color.Lerp(Leaf.Darker(0.12f), BoiledLeaf, MathF.Sqrt(MathF.Min(1, 1.5f * at.X))));
        return body.Add(flap).Add(Rib(0.2f, 0, 0.26f, 0.72f))
            .Add(Shape.Many(4, static i => Vein(0.8f - 0.44f * i, 1).Add(Vein(0.68f - 0.44f * i, -1))));

        static float LeafEdge(float along) => 2.15f + 0.35f * MathF.Sin(7 * along) + 0.1f * MathF.Sin(31 * along);

        static Shape Rib(float angle, float lean, float thickness, float reach) => Shape.Sweep(
            [.. Enumerable.Range(-3, 7).Select(i => OnRoll(1.05f + angle + lean * i, reach * i / 3f, 0.16f))],
            along => thickness * (1.15f - 0.6f * along), 0.8f, 18, 6).Paint(BoiledLeaf.Lighter(0.65f));

        // Veins start at 1.25, the rib's angle (1.05 + 0.2).
        static Shape Vein(float from, int side) => Shape.Sweep(
            [.. Enumerable.Range(0, 4).Select(i => OnRoll(1.25f + 0.24f * i * side, from - 0.07f * i, 0.2f))],
            along => 0.14f - 0.08f * along, 0.8f, 8, 5).Paint(BoiledLeaf.Lighter(0.55f));
    }

    static Color BoiledLeaf => Color.Hex(0xC4E36B);

    static Color LeafOnMeat => Color.Hex(0xF0C088);

    /// <summary>A place on a plump, slightly crumpled roll along z.</summary>
    /// <param name="angle">From its left side, over the top.</param>
    static Vector3 OnRoll(float angle, float along, float above = 0)
    {
        const float squareness = 2.6f;
        var (sin, cos) = MathF.SinCos(angle);
        // Max keeps Pow from giving NaN beyond the ends; at along = ±1 the girth is 0, which
        // closes the roll.
        float girth = MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(along), 3.4f)), 1 / 2.4f)
            / MathF.Pow(MathF.Pow(MathF.Abs(sin), squareness) + MathF.Pow(MathF.Abs(cos), squareness), 1 / squareness);
        // Whole multiples of the angle make the surface meet itself after a full turn.
        float crumple = 1 + 0.035f * MathF.Sin(4 * angle + 3 * along) + 0.06f * along * along * MathF.Sin(9 * angle);
        return new(girth * (2.25f * crumple + above) * cos, 2 + girth * (2 * crumple + above) * sin, 4.5f * along);
    }
}
