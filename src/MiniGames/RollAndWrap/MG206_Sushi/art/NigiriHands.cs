/*
 * Poses both hands from one number, press, which is 0 at rest and 1 when pressed hardest. Each
 * hand has a clip that holds the pose for 0, and a Squeeze clip in which PressAt turns time into
 * press. Since that ends at 0 again, a squeeze begins and ends in the resting pose, and the hands
 * meet only if both clips are started together.
 */
namespace Kelu.MiniGames.MG206;

/// <summary>The left hand holds the rice in its palm; the right one presses it, and goes aside in between.</summary>
static class NigiriHands
{
    public const string Squeeze = "Squeeze";

    const string Hand = HandTemplates.ModelName;
    const float Seconds = 0.4f, PressedFrom = 0.13f, PressedTo = 0.24f, LeftSize = 1.3f, RightSize = 1.05f;

    static readonly Vector3 Aside = new(-9.6f, 3, 3.4f), Pressing = new(-0.6f, 4.1f, 4);

    public static AnimationController Left() => new(
        Clip.Once("Hold").Computed(static (pose, _) => PoseLeft(pose, 0)),
        Clip.Once(Squeeze, Seconds).Computed(static (pose, time) => PoseLeft(pose, PressAt(time))));

    public static AnimationController Right() => new(
        Clip.Once("Wait").Computed(static (pose, _) => PoseRight(pose, 0)),
        Clip.Once(Squeeze, Seconds).Computed(static (pose, time) => PoseRight(pose, PressAt(time))));

    /// <summary>
    /// Rises until 0.13 s, stays at 1 until 0.24 s and is back at 0 at 0.4 s; at 0.32 s, half way
    /// down, it is 0.5.
    /// </summary>
    static float PressAt(float time) => Maths.SmoothStep(0, PressedFrom, time) * (1 - Maths.SmoothStep(PressedTo, Seconds, time));

    /// <summary>Palm up, and a little hollow.</summary>
    static void PoseLeft(Posing pose, float press)
    {
        pose.Move(Hand, new(0, -0.6f * press, 0));
        pose.Turn(Hand, 0, 0, 180);
        pose.Scale(Hand, new(LeftSize));
        pose.Value(Hand, PlayerHand.Squeezing) = 0.25f + 0.3f * press;
    }

    static void PoseRight(Posing pose, float press)
    {
        // The sine lifts the hand by 2 half way, and by nothing at either end.
        pose.Move(Hand, Vector3.Lerp(Aside, Pressing, press) + new Vector3(0, 2 * Maths.Sin(180 * press), 0));
        pose.Turn(Hand, -18, float.Lerp(-20, 14, press), 0);
        pose.Scale(Hand, new(RightSize));
    }
}
