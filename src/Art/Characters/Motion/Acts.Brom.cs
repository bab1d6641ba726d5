/*
 * Gives Brom's acts at table as functions from seconds to a BodyPose, put together from a few arm
 * poses and the timing helpers Wave, Bump and Hop. Fingers do more than shape the hand: Arm shows
 * the cutlery only with Grip, so a pose with other fingers also hides spoon or fork.
 */
using static Kelu.Art.Fingers;

namespace Kelu.Art;

// At table
public static partial class Acts
{
    static ArmPose Ready => new(50, 60, 0, 20, 1.1f, new(-30, 75, -70), Grip);
    static ArmPose Spooning => new(112, 70, 40, 20, 1.05f, new(5, -15, -45), Grip);
    static ArmPose Stiff => new(55, 25, -5, 20, 1, new(-30, 75, -40), Grip);

    /// <summary>He drums softly with his cutlery.</summary>
    public static Act AwaitDish { get; } = new(2.8f, t => new(
        new(0, 0, Wave(t, 2.8f)), new(3, 0, -3 * Wave(t + 0.5f, 2.8f)), Ready.Raised(3 * Wave(t, 1.4f)),
        Ready.Raised(-3 * Wave(t, 1.4f))))
    { Loops = true, Verve = 0.3f };

    /// <summary>One spoonful, and he chews.</summary>
    public static Act Spoonful { get; } = new(2, t =>
    {
        // 0 until 0.1 s, up to 1 at 0.6 s, held until 0.9 s and back to 0 at 1.4 s. The chewing is
        // multiplied by 1 − lift, so the head is steady while the spoon is up.
        float lift = Maths.SmoothStep(0.1f, 0.6f, t) - Maths.SmoothStep(0.9f, 1.4f, t);
        return new(new(4 * lift, 0, 0), new(5 * lift + 2 * Wave(t, 0.4f) * (1 - lift), -4 * lift, 3),
            Ready.Towards(Spooning, lift), Ready);
    }) { Verve = 0.2f };

    /// <summary>The cover is lifted: he leans in to see.</summary>
    public static Act Peer { get; } = new(1.3f, t =>
        new(new(9 * Maths.SmoothStep(0.3f, 0.9f, t), 0, 0), new(2, 0, 4), Ready.Raised(14), Ready.Raised(14)) { Height = 1.02f })
    { Verve = 0.7f };

    public static Act Gulp { get; } = new(1.3f, t =>
        new(default, new(10 * Bump(t, 0.5f, 1.1f) - 10 * Bump(t, 0, 0.7f), 0, 0), Ready, Ready)
        {
            Height = 1 + 0.04f * Bump(t, 0, 0.7f) - 0.05f * Bump(t, 0.5f, 1.1f),
        }) { Verve = 0.2f };

    public static Act Approve { get; } = new(1.4f, t =>
        new(new(0, 4, 2), new(2 + 5 * Bump(t, 0.7f, 1.3f), 4, -4), Thumb, Ready)) { ChangeSeconds = 0.7f, Verve = 0.7f };

    public static Act Praise { get; } = new(1.5f, ThumbsUp) { ChangeSeconds = 0.85f };

    /// <summary>
    /// The pose ignores the time, and without Breathes the Puppet halts the breath where it is, so
    /// the body is still once the change is over.
    /// </summary>
    public static Act Freeze { get; } = new(1, _ => new(default, new(-2, 0, 0), Stiff, Stiff) { Height = 1.02f })
    { Loops = true, Breathes = false, ChangeSeconds = 0.25f, Verve = 0.6f };

    public static Act Delight { get; } = new(1.6f, t =>
    {
        var arm = new ArmPose(90, 70, 45, 20, 1, new(-65, 10, 45), Open);
        return new(new(-4, 0, 3 * Wave(t, 1.6f)), new(-6, 0, 7 * Wave(t - 0.1f, 1.6f)), arm, arm)
        {
            Shift = new(0, 3 * Hop(t, 0.8f), 0),
            Height = 1.03f,
            Stride = 8 * Wave(t, 1.6f),
            LegSpread = 5,
        };
    }) { Loops = true };

    /// <summary>
    /// Wave − 1 runs from −2 to 0, so the spoon arm dips up to 12 degrees below Spooning and does
    /// not rise above it.
    /// </summary>
    public static Act Gobble { get; } = new(0.4f, t => new(
        new(5, 0, 2), new(6 + 3 * Wave(t - 0.1f, 0.4f), -4, 5), Spooning.Raised(6 * (Wave(t, 0.4f) - 1)),
        new(55, 65, 10, 20, 1.15f, new(-25, 70, -65), Grip))
    {
        Droop = 10 * Wave(t, 0.4f),
    }) { Loops = true, ChangeSeconds = 0.3f, Verve = 0.4f };

    public static Act Jump { get; } = new(1.5f, t => Cheering(t, 1.3f * Hop(t - 0.1f, 0.7f))) { Loops = true };

    public static Act Shiver { get; } = new(1.6f, t =>
    {
        var arm = new ArmPose(80, 100, 35, 20, 1.15f, new(-50, -35, 55), Fist);
        return new(new(5, 0, 0), new(3, 0, -5), arm, arm) { Shift = new(Wave(t, 1 / 12f), 0, 0), Height = 0.96f, Droop = 22 };
    }) { Verve = 0.5f };

    /// <summary>
    /// The remainder of 0.7 repeats the head's twitch, which is 0.15 s long and comes at 0 s and
    /// again at 0.7 s.
    /// </summary>
    public static Act Wince { get; } = new(1.4f, t =>
    {
        var arm = Stiff with { Fingers = Spread };
        return new(new(-5, 0, 2), new(-3, -6, 5 + 3 * Bump(t % 0.7f, 0, 0.15f)), arm, arm) { Droop = -14 };
    }) { Breathes = false, ChangeSeconds = 0.3f, Verve = 0.6f };

    public static Act LookAbout { get; } = new(1.6f, t =>
    {
        // Doubled and clamped, the wave rests at each side: it holds 1 from about 0.13 s to 0.67 s
        // instead of just touching it at 0.4 s.
        float look = Math.Clamp(2 * Wave(t, 1.6f), -1, 1);
        return new(new(0, 5 * look, 0), new(0, 18 * look, -2 * look), Ready, Ready);
    }) { Loops = true, Verve = 0.3f };
}
