/*
 * Computes the movements of dough and hands from shared curves and durations, so that separate
 * animators stay in step if they start together at the same speed. OfDough makes the dough's clips
 * and OfHand those of one hand. In push and pull both read Travel for the way and Pressure for the
 * force, except that a push blends the hand's squeeze between its stances.
 */
namespace Kelu.MiniGames.MG120;

/// <summary>How dough and hands move together. The dent is always under the palms.</summary>
static class Strokes
{
    public const string DoughName = "MG120_00_00";

    /// <summary>The places of the movements in each of the following lists.</summary>
    public const int Push = 0, Pull = 1, Lift = 2, Slap = 3;

    const float StrokeSeconds = 0.45f, LiftSeconds = 0.4f, SlapSeconds = 0.6f;
    const string HandPart = HandTemplates.ModelName, DoughPart = DoughBody.Part;

    const float HandSize = 0.82f;

    /// <summary>How much longer a push makes the dough.</summary>
    const float Longer = 0.24f;

    public static readonly string[] Dough = [.. Enumerable.Range(0, 4).Select(i => $"{DoughName}__a{i:00}")];
    /// <summary>
    /// The hands have no state for Slap, so that index is out of range in both lists.
    /// </summary>
    public static readonly string[] LeftHand = ["hand_02_002_00", "hand_02_002_01", "hand_02_002_02"];
    public static readonly string[] RightHand = ["hand_01_002_00", "hand_01_002_01", "hand_01_002_02"];

    // Of the left hand: near the player, after a push, and holding the dough from below.
    static readonly Stance Near = new(new(5.2f, 6.3f, 6.8f), new(-6, 16, -14), 0.1f);
    static readonly Stance Far = new(new(4.9f, 6.6f, 2.2f), new(6, 10, -12), 0);
    static readonly Stance Below = new(new(7.8f, 3.4f, 1), new(10, 26, -78), 0.25f);

    // Over a stroke, from 0 to 1.
    static readonly Curve<float> Pressure = [0, (0.15f, 1), (0.75f, 1), 0];
    /// <summary>
    /// Travel is complete at 0.8 and then holds, while Pressure lets go from 0.75 on, so the hands
    /// come to rest before the stroke ends.
    /// </summary>
    static readonly Curve<float> Travel = [0, (0.8f, 1, Ease.InOutSine), 1];

    public static Clip[] OfDough() =>
    [
        Clip.Once(Dough[Push], StrokeSeconds).Computed((pose, time) => PoseDough(pose, time / StrokeSeconds, isPush: true)),
        Clip.Once(Dough[Pull], StrokeSeconds).Computed((pose, time) => PoseDough(pose, time / StrokeSeconds, isPush: false)),
        Clip.Once(Dough[Lift], LiftSeconds).Squash(DoughPart, 1, (0.5f * LiftSeconds, 0.86f), 1.08f),
        Clip.Once(Dough[Slap], SlapSeconds)
            .Set(DoughPart, DoughBody.Spreading,
                0.45f, (0.12f, 0.5f), (0.3f, 0.12f, Ease.InOutSine), (0.42f, 0.2f, Ease.InOutSine), 0),
    ];

    public static AnimationController OfHand(string[] states, float mirror) => new(
        Clip.Once(states[Push], StrokeSeconds).Computed((pose, time) =>
            PoseHand(pose, Near.Towards(Far, Travel.At(time / StrokeSeconds)), mirror)),
        Clip.Once(states[Pull], StrokeSeconds).Computed((pose, time) =>
        {
            float share = time / StrokeSeconds;
            var stance = Far.Towards(Near, Travel.At(share));
            // The pull replaces the blended squeeze of the stances by a grip that rises to 0.7 and
            // is gone at both ends.
            PoseHand(pose, stance with { Squeeze = 0.7f * Pressure.At(share) }, mirror);
        }),
        Clip.Once(states[Lift], LiftSeconds).Computed((pose, time) =>
            PoseHand(pose, Near.Towards(Below, Maths.SmoothStep(0, 0.6f * LiftSeconds, time)), mirror)));

    static void PoseDough(Posing pose, float share, bool isPush)
    {
        float travel = Travel.At(share), way = isPush ? -1 : 1, pressure = Pressure.At(share);
        // A push ends at length 1.24, and a pull starts there and returns to 1, so the two join
        // without a jump. Width and height become 1 / sqrt(1.24), about 0.9, which keeps the
        // volume.
        float length = 1 + Longer * (isPush ? travel : 1 - travel);
        pose.Scale(DoughPart, new(1 / MathF.Sqrt(length), 1 / MathF.Sqrt(length), length));
        pose.Value(DoughPart, DoughBody.Pressing) =
            new(new(0, way * float.Lerp(-3.4f, 1.6f, travel)), 0.85f * pressure, new(0, way * travel * pressure));
    }

    static void PoseHand(Posing pose, Stance stance, float mirror)
    {
        // A reflection from left to right negates x of the place, but y and z of the angles. With
        // a mirror of -1, Near goes from x 5.2 to -5.2, and its angles become (-6, -16, 14).
        pose.Move(HandPart, stance.Place * new Vector3(mirror, 1, 1));
        pose.Turn(HandPart, stance.Angles * new Vector3(1, mirror, mirror));
        pose.Scale(HandPart, new(HandSize));
        pose.Value(HandPart, PlayerHand.Squeezing) = stance.Squeeze;
    }

    readonly record struct Stance(Vector3 Place, Vector3 Angles, float Squeeze)
    {
        public Stance Towards(Stance other, float share) => new(
            Vector3.Lerp(Place, other.Place, share),
            Vector3.Lerp(Angles, other.Angles, share),
            float.Lerp(Squeeze, other.Squeeze, share));
    }
}
