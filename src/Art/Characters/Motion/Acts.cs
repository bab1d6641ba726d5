/*
 * Describes motion as functions of time that keep no state: an Act turns seconds into a BodyPose.
 * In each late update the Puppet asks the current act for its pose, fits the arms to a stout body
 * and blends from the pose before over ChangeSeconds, with Verve setting how much it gathers and
 * overshoots. Wave, Bump, Hop and Fading shape the timing, while Cheering, ThumbsUp and Pumped are
 * whole poses that several acts share, so a change to one of those shows in each act that uses it.
 */
using static Kelu.Art.Fingers;

namespace Kelu.Art;

/// <summary>
/// Everything that a body can do. Any body can play any act; those made for Kelu are here, Brom's in the other file.
/// </summary>
public static partial class Acts
{
    /// <summary>
    /// The Roll also decides how Puppet fits an arm to a stout body. Below −20, as here, the arm is
    /// moved clear: Raise 50 becomes 58, Swing 10 becomes 22 and Elbow 70 becomes 60. Otherwise
    /// only Stretch is capped, so Aloft's 1.5 becomes 1.15.
    /// </summary>
    static ArmPose OnHip => new(50, 10, -30, 70, 1, new(-20, 45, -65), Fist);
    static ArmPose Thumb => new(75, 40, 60, 20, 1.3f, new(5, 40, -65), ThumbUp);
    static ArmPose OnCheek => new(100, 60, 40, 20, 1.15f, new(-60, 70, -30), Open);
    static ArmPose Pumping => new(80, 50, 50, 25, 1.1f, new(-25, -60, 80), Fist);
    static ArmPose Aloft => new(116, 12, 75, 5, 1.5f, new(-25, -10, 15), Spread);

    /// <summary>Fists on her hips, she shifts her weight and looks about a little.</summary>
    public static Act Wait { get; } = new(2.8f, t => new(
        new(0, 2 * Wave(t, 8.4f), -2 * Wave(t + 1.4f, 5.6f)), new(1, 5 * Wave(t, 11.2f), 1 + 4 * Wave(t + 1.1f, 5.6f)), OnHip,
        OnHip)
    {
        Droop = 4,
    }) { Loops = true, Verve = 0.35f };

    /// <summary>
    /// Fingers.Point is written out because plain Point would mean this act.
    /// </summary>
    public static Act Point { get; } = new(2.8f, t => new(
        new(0, -8, -4), new(0, 10, -6 + 2 * Wave(t, 2.8f)), OnHip,
        new(85 + 3 * Wave(t, 1.4f), 25, 80, 20, 1.4f, new(-5, -5, 20), Fingers.Point))
    {
        Stride = 4,
        Droop = -6,
    }) { Loops = true, Verve = 0.7f };

    /// <summary>Two hops with both arms up, and then she waves.</summary>
    public static Act Cheer { get; } = new(1.5f, t => Cheering(t, t < 1.5f ? Hop(t - 0.1f, 0.7f) : 0));

    public static Act BothThumbs { get; } = new(1.3f, ThumbsUp) { ChangeSeconds = 0.75f };

    public static Act OneThumb { get; } = new(1.2f, t => new(
        new(2, 10, 3), new(2, 2, 8 + 2 * Wave(t, 2.4f)), Thumb.Raised(2 * Wave(t, 1.2f)), OnHip)
    {
        Droop = 8,
    }) { ChangeSeconds = 0.65f };

    public static Act Shock { get; } = new(1.2f, t =>
    {
        // The arms tremble five times a second by up to 6 degrees, and Fading brings that to
        // nothing just as the act ends.
        var arm = new ArmPose(90, 30, 65, 20, 1.25f, new(-45, -35, 50), Spread).Raised(6 * Wave(t, 0.2f) * Fading(t, 1.2f));
        return new(new(-8, 0, 0), new(-6, 0, 0), arm, arm)
        {
            Shift = new(0, 6 * Bump(t, 0.1f, 0.45f), 0),
            Height = 1.04f,
            LegSpread = 8,
            Droop = -22,
        };
    }) { ChangeSeconds = 0.4f };

    public static Act SmallFists { get; } = new(1, t => Pumped(t, 0.5f)) { Verve = 0.6f };

    public static Act Fists { get; } = new(1.3f, t => Pumped(t, 1));

    /// <summary>Bliss or dismay: the face decides.</summary>
    public static Act HandsOnCheeks { get; } = new(1.6f, t => new(
        new(0, 6 * Wave(t, 1.6f), 3 * Wave(t, 1.6f)), new(2, 0, 6 * Wave(t - 0.1f, 1.6f)), OnCheek, OnCheek));

    public static Act Shrug { get; } = new(1.6f, t =>
    {
        var arm = new ArmPose(70 + 12 * Bump(t, 0.3f, 1), 30, 70, 20, 1.15f, new(-5, 85, -5), Open);
        // The head's shake fades over 2 s, longer than the act's 1.6 s, so a fifth of it, up to
        // 2.8 degrees, is left at the nominal end.
        return new(default, new(4, 4 + 14 * Wave(t, 0.7f) * Fading(t, 2), 10), arm, arm) { Droop = 12 };
    }) { Verve = 0.5f };

    /// <summary>
    /// The head's turn takes 5.6 s, twice the nominal length, so it relies on seconds that count on
    /// past 2.8. If they started over there, only the half between −6 and −3 degrees would show.
    /// </summary>
    public static Act ArmsFolded { get; } = new(2.8f, t => new(
        new(-3, 0, 0), new(7, -6 + 3 * Wave(t, 5.6f), 6 + 2 * Wave(t, 2.8f)),
        new(70, 105, 40, 35, 1, new(10, 40, -60), Open), new(64, 92, 35, 40, 1.1f, new(-10, 45, -65), Open))
    {
        Droop = 10,
    }) { Loops = true, Verve = 0.4f };

    public static Act Drum { get; } = new(0.6f, t =>
    {
        ArmPose down = new(70, 70, 30, 20, 1.1f, new(5, 45, -20), Fist),
            up = new(105, 50, 35, 20, 1.15f, new(-20, 65, -25), Fist);
        // The two shares below add up to 1, so one fist is up while the other is down: a beat of 1
        // puts the right one fully up, and 0 leaves both halfway.
        float beat = Wave(t, 0.6f);
        return new(new(2, 6 * beat, 0), new(3, 0, 5 * beat), down.Towards(up, 0.5f + beat / 2), down.Towards(up, 0.5f - beat / 2))
        {
            Height = 1 + 0.015f * Wave(t, 0.3f),
        };
    }) { Loops = true, ChangeSeconds = 0.3f, Verve = 0.5f };

    /// <summary>The spoon goes to her mouth, the other hand to her cheek.</summary>
    public static Act Taste { get; } = new(1.6f, t => new(
        new(0, 4, 2 * Wave(t, 2)), new(-3 + 2 * Wave(t, 0.4f) * Fading(t, 1.6f), 4, 4 + 4 * Wave(t, 2)),
        new(90 + 10 * Bump(t, 0.2f, 1), 65, 45, 20, 1.25f, new(20, -15, -70), Grip),
        new(100, 40, 45, 25, 1.15f, new(-50, 115, -70), Open))
    {
        Droop = 4,
    }) { Verve = 0.5f };

    /// <summary>Thanks for the meal: she bows with her hands together.</summary>
    public static Act Thanks { get; } = new(1.6f, t =>
    {
        var arm = new ArmPose(72, 88, 40, 25, 1.05f, new(-65, 10, 25), Open);
        // The bow is deepest at 0.9 s, when the head's tilt of 4 degrees has gone and it faces
        // straight down the middle.
        float bow = Bump(t, 0.4f, 1.4f);
        return new(new(10 * bow, 0, 0), new(9 * bow, 0, 4 - 4 * bow), arm, arm);
    }) { Verve = 0.4f };

    /// <summary>A little dance on the spot: from one foot to the other, with the arms going round.</summary>
    public static Act Dance { get; } = new(1.2f, t =>
    {
        // The hop below equals the size of this beat, so the body is highest at either side, at
        // 0.3 s and 0.9 s, and touches down as it crosses the middle.
        float beat = Wave(t, 1.2f);
        var arm = new ArmPose(70, 45, 40, 60, 1.05f, new(-10, 30, -40), Fist);
        return new(new(2, 8 * beat, 5 * beat), new(0, -6 * beat, -6 * beat), arm.Raised(16 * beat), arm.Raised(-16 * beat))
        {
            Shift = new(2.5f * beat, 3 * Hop(t, 0.6f), 0),
            Stride = 10 * beat,
            LegSpread = 5,
            Droop = 8 * beat,
        };
    }) { Loops = true, Verve = 0.6f };

    /// <summary>From −1 to 1 and back in so many seconds.</summary>
    internal static float Wave(float t, float seconds) => MathF.Sin(t * MathF.Tau / seconds);

    /// <summary>Softly up to 1 and back between two moments.</summary>
    static float Bump(float t, float from, float to) => MathF.Pow(MathF.Sin(MathF.PI * Maths.InverseLerp(from, to, t)), 2);

    /// <summary>One arc from 0 to 1 and back after another.</summary>
    static float Hop(float t, float seconds) => MathF.Abs(Wave(MathF.Max(t, 0), 2 * seconds));

    /// <summary>
    /// Falls evenly from 1 to 0 and stays there. Without the clamp it would turn negative, and a
    /// shake multiplied by it would grow again after the end.
    /// </summary>
    static float Fading(float t, float seconds) => 1 - Maths.Clamp01(t / seconds);

    /// <summary>
    /// A hop of 0 stands with the legs 4 degrees apart and 1 is a full leap, 8 up. Larger values
    /// are allowed: Jump goes to 1.3, which is 10.4 up.
    /// </summary>
    static BodyPose Cheering(float t, float hop) =>
        new(new(-5, 0, 3 * Wave(t, 1.4f)), new(-6, 0, 6 * Wave(t - 0.1f, 1.4f)), Aloft.Raised(7 * Wave(t, 0.7f)),
            Aloft.Raised(7 * Wave(t, 0.7f)))
        {
            Shift = new(0, 8 * hop, 0),
            Height = 1 + 0.05f * hop,
            LegSpread = 4 + 12 * hop,
            Stride = 14 * hop,
            Droop = -10,
        };

    static BodyPose ThumbsUp(float t)
    {
        var arm = Thumb.Raised(2 * Wave(t, 1.1f));
        return new(new(0, 0, 2 * Wave(t, 2.2f)), new(-2, 0, 3 + 4 * Wave(t - 0.15f, 2.2f)), arm, arm) { LegSpread = 5 };
    }

    static BodyPose Pumped(float t, float zeal)
    {
        // Two pumps that meet at 0.85 s, where both are 0, with their peaks at 0.65 s and 1.05 s.
        float pump = zeal * (Bump(t, 0.45f, 0.85f) + Bump(t, 0.85f, 1.25f));
        // Less zeal starts lower and moves less: at 1 the Raise goes from 80 down to 66, at 0.5
        // from 74 down to 67.
        var arm = Pumping.Raised(12 * (zeal - 1) - 14 * pump);
        return new(new(4 * pump, 0, 0), new(-4, 0, -5 + 2 * Wave(t, 2.4f)), arm, arm)
        {
            Height = 0.99f - 0.04f * pump,
            LegSpread = 6 * zeal,
        };
    }
}
