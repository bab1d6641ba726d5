using static Kelu.MiniGames.MG012.eSET_ANIM_012;

namespace Kelu.MiniGames.MG012;

/// <summary>The animations of hand and dough. Both follow one path, so the dent is always under the palm.</summary>
static class Strokes
{
    public const string HandPart = "Hand";

    const float SwipeSeconds = 0.95f, CircleSeconds = 1.7f;
    const float SwipeReach = 3, CircleReach = 2.6f;
    const float PressedHeight = 8.8f;

    static readonly eSET_ANIM_012[] All = [LEFT, RIGHT, DOWN, UP, ROLL_L, ROLL_R];

    /// <summary>Between strokes the hand hovers over the rim, where it hides neither dough nor arrow.</summary>
    static readonly Vector3 RestPlace = new(-11, 11, 9.4f), RestAngles = new(-2, -10, 20), PressAngles = new(-26, -12, 0);

    // Over the length of a stroke, from 0 to 1.
    static readonly Curve<float> Nearness = [0, (0.18f, 1, Ease.OutQuad), (0.78f, 1), 0];
    static readonly Curve<float> Pressure = [0, (0.1f, 0), (0.28f, 1), (0.66f, 1), (0.84f, 0), 0];
    static readonly Curve<float> Travel = [0, (0.2f, 0), (0.72f, 1, Ease.InOutSine), 1];

    public static Clip[] HandClips() =>
        [.. All.Select((gesture, i) => Of(gesture, scr012_Hand.strAnimName[i], PoseHand))];

    public static Clip[] DoughClips() => [Clip.Once($"{NONE}"), .. All.Select(gesture => Of(gesture, $"{gesture}", PoseDough))];

    static Clip Of(eSET_ANIM_012 gesture, string name, Action<Posing, eSET_ANIM_012, float> poseAt)
    {
        float seconds = gesture.IsCircle ? CircleSeconds : SwipeSeconds;
        return Clip.Once(name, seconds).Computed((pose, time) => poseAt(pose, gesture, time / seconds));
    }

    static void PoseHand(Posing pose, eSET_ANIM_012 gesture, float share)
    {
        var (place, pressure) = (PalmAt(gesture, share), Pressure.At(share));
        var onDough = new Vector3(place.X, PressedHeight + 3 * (1 - pressure) + 0.22f * place.Y, place.Y + 1.2f);
        pose.Move(HandPart, Vector3.Lerp(RestPlace, onDough, Nearness.At(share)));
        pose.Turn(HandPart, Vector3.Lerp(RestAngles, PressAngles + new Vector3(0, 3 * place.X, 0), Nearness.At(share)));
        pose.Value(HandPart, PlayerHand.Squeezing) = 0.1f + 0.8f * pressure * Travel.At(share);
    }

    static void PoseDough(Posing pose, eSET_ANIM_012 gesture, float share)
    {
        var way = gesture.IsCircle ? PalmAt(gesture, share) / CircleReach : WayOf(gesture.Direction);
        pose.Value(DoughBody.Part, DoughBody.Pressing) =
            new(PalmAt(gesture, share), Pressure.At(share), way * Travel.At(share) * Pressure.At(share));
    }

    /// <summary>The palm's x and z in the bowl.</summary>
    static Vector2 PalmAt(eSET_ANIM_012 gesture, float share) => gesture.IsCircle
        ? WayOf(Travel.At(share) * (gesture == ROLL_L ? 450 : -450)) * CircleReach
        : WayOf(gesture.Direction) * float.Lerp(-0.8f, 1, Travel.At(share)) * SwipeReach;

    /// <summary>The player sees both x and z run backwards.</summary>
    static Vector2 WayOf(float screenDegrees) => -Vector2.UnitX.Rotated(screenDegrees);
}
