/*
 * Builds the blade as a tool whose moving part, the rocker, has its origin in the centre of the
 * circle that the edge follows. Turning the tool and holding that centre at a fixed height makes
 * the edge roll on the board, which is what MG357_Kizamu.Pose does. Shapes below are therefore
 * given from the centre, with the edge at a depth of Radius.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG357;

/// <summary>A curved blade with a knob at each end. Its edge is part of a circle, on which it rocks.</summary>
static class Mezzaluna
{
    /// <summary>The name of the part whose origin is the middle of that circle.</summary>
    public const string Rocker = "Rocker";

    public const float Radius = 25;

    const float HalfLength = 13.4f, Height = 4.4f, KnobX = 12.2f, KnobFoot = -19.4f;

    public static void Build(SceneObject root)
    {
        var rocker = root.AddChild(Rocker, new(0, Radius + 0.9f, 0)).AsMover();
        // Exchanging two axes sets the outline upright but also mirrors it, so InsideOut turns the
        // faces outwards again. Painting comes last because it measures the distance from the
        // centre in the upright shape: the outer 0.9 is the bright edge.
        rocker.Part("Steel", Materials.Steel, () => Shape.Extrude(Crescent(), 0.5f, 0.18f)
            .Deform(point => new(point.X, point.Z, point.Y))
            .InsideOut()
            .Paint(point => new Vector2(point.X, point.Y).Length() > Radius - 0.9f ? Steel : SteelShade));
        rocker.Part("Knobs", Materials.Enamel, () => Shape.Lathe(
                (0, -0.6f, 0, Brass), (0.95f, -0.6f, 0.3f), (0.95f, 0.9f, 0.3f, Wood), (1.15f, 1.2f, 0.8f), (1.75f, 4.4f, 1.4f),
                (0, 4.9f))
            .Move(KnobX, KnobFoot, 0).AndMirrored());
        rocker.Add(new BoxCollider { Center = new(0, -17, 0), Size = new(32, 18, 8), IsTrigger = true });
    }

    /// <summary>The player's hands on the knobs.</summary>
    public static void Hold(SceneObject tool)
    {
        var rocker = tool.Child(Rocker)!;
        PlayerHand.Left(rocker, HandPose.Fist).Object.At(KnobX, KnobFoot + 4.5f, 1).Turned(6, 48, 0).Scaled(0.8f)
            .Add<ReachingHand>();
        PlayerHand.Right(rocker, HandPose.Fist).Object.At(-KnobX, KnobFoot + 4.5f, 1).Turned(6, -48, 0).Scaled(0.8f)
            .Add<ReachingHand>();
    }

    static Corner[] Crescent()
    {
        const int steps = 14;
        // About 32 degrees to each side. That is a little more than the 30 degrees of MostRoll, so
        // the lowest point stays on the edge at full tilt.
        float end = MathF.Asin(HalfLength / Radius);
        var edge = Enumerable.Range(0, steps + 1).Select(i => (2f * i / steps - 1) * end)
            .Select(angle => new Corner(Radius * MathF.Sin(angle), -Radius * MathF.Cos(angle)));
        // Runs from right to left, against the edge, so that both together make one closed
        // outline. The blade is 4.4 high in the middle and about 1.6 at its ends.
        var back = Enumerable.Range(0, steps + 1).Select(i => 1 - 2f * i / steps)
            .Select(share => new Corner(HalfLength * share, Height - Radius + 1.1f * share * share));
        return [.. edge, .. back];
    }
}
