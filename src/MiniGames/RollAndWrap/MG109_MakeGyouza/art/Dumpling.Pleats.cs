using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG109;

// The folds into which its edge is pinched: the skin's own, laid over each other from left to right.
static partial class Dumpling
{
    const float PleatLength = 3.8f, PleatHeight = 0.95f, PleatWidth = 21, PleatLean = 14;

    /// <summary>Those of one pinch.</summary>
    static Shape PleatsAt(int pinch) => Shape.Many(2, i => Pleat(AngleOf(pinch + 0.5f * i - 0.25f)));

    /// <summary>Modelled flat, from 0 to 1 across the fold and from belly to edge, and then laid onto the folded skin.</summary>
    static Shape Pleat(float angle) => Shape.Surface(20, 14, (across, outwards) => new(across, 0, outwards))
        .Paint(point => Color.Lerp(SkinAt(ReachOf(point.Z)), Wafer, 0.6f * Maths.SmoothStep(0, 0.6f, point.Z)
            * MathF.Max(Maths.SmoothStep(0.5f, 0.05f, point.X), Maths.SmoothStep(0.88f, 0.95f, point.X))))
        .Deform(point =>
        {
            float width = PleatWidth * float.Lerp(0.3f, 1, point.Z);
            float height = PleatHeight * Maths.SmoothStep(0, 0.55f, point.Z) * (0.2f + 0.8f * Maths.SmoothStep(0, 0.75f, point.X))
                * Maths.SmoothStep(0, 0.1f, point.X) * Maths.SmoothStep(1, 0.9f, point.X) - 0.08f;
            float reach = ReachOf(point.Z) + 0.35f * point.Z * MathF.Sqrt(4 * point.X * (1 - point.X));
            return OnFoldedSkin(angle + PleatLean * (1 - point.Z) - width * (point.X - 0.5f), reach)
                + new Vector3(0, height, 0);
        });

    static float ReachOf(float outwards) => Radius + PleatLength * (outwards - 1);

    /// <summary>Where a point of the skin's upper half comes to lie.</summary>
    static Vector3 OnFoldedSkin(float angle, float reach)
    {
        var point = new Vector3(reach * Maths.Cos(angle), 0, -reach * Maths.Sin(angle));
        point = Round.Moved(Lips.Moved(Over.Moved(point, 180), 1), 1);
        return Pinched.Aggregate(point, (moved, pinch) => pinch.Moved(moved, 1));
    }
}
