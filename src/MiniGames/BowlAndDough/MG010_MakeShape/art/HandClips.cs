namespace Kelu.MiniGames.MG010;

/// <summary>Where the hands go and how they move. All is laid out for the right hand, and mirrored for the left.</summary>
static class HandClips
{
    public const string Wrist = "Wrist", Fingers = "Fingers", CatchState = "Catch";
    public const int CatchLayer = 1;

    const float ThrowSeconds = 0.4f, TripSeconds = 0.5f;

    /// <summary>Places from the station: between the hands, above the cloth, and on it.</summary>
    public static readonly Vector3 Middle = new(0, 8.5f, 11), Bowl = new(-12.8f, 0, -8), Plate = new(12.5f, 0, -7.5f);

    static readonly Stance Holding = new(new(-6.4f, 0, 0), new(22, -58, 122), 0.3f);
    static readonly Stance Throwing = new(new(-4.6f, 1.6f, 0), new(22, -34, 104), 0.1f);
    static readonly Stance InBowl = new(Bowl - Middle + new Vector3(0, 6, 1), new(-22, -4, 0), 0.75f);
    static readonly Stance OnPlate =
        new((Plate - Middle) * new Vector3(-1, 1, 1) + new Vector3(0, 2.2f, 0), new(-8, -4, 0), 0.1f);

    /// <summary>The right hand throws with the first state and returns with the last, the left one the other way.</summary>
    public static AnimationController For(MG010_HAND_KIND kind)
    {
        var names = MG010_Hand.States[(int)kind];
        bool isRight = kind == MG010_HAND_KIND.R;
        float mirror = isRight ? 1 : -1;
        var away = isRight ? InBowl : OnPlate;
        var swing = Clip.Once(names[isRight ? 0 : ^1], ThrowSeconds)
            .Computed((pose, time) => Show(pose, Holding.Towards(Throwing, Maths.Sin(180 * time / ThrowSeconds)), mirror));
        var trip = Clip.Once(names[(int)MG010_HAND_ANIM_NO.OUT], TripSeconds).Computed((pose, time) =>
        {
            float share = Maths.SmoothStep(0, TripSeconds, time);
            Show(pose, Holding.Towards(away, share), mirror);
            pose.Move(Wrist, 7 * Maths.Sin(180 * share) * Vector3.UnitY);
        });
        var back = swing.Reversed(names[isRight ? ^1 : 0]);
        var giving = Clip.Once(CatchState, 0.3f, Ease.OutQuad)
            .MoveY(Fingers, 0, (0.05f, 0.9f), 0).TurnX(Fingers, 0, (0.05f, 7), 0);
        var home = trip.Reversed(names[(int)MG010_HAND_ANIM_NO.IN]);
        return new AnimationController(isRight ? swing : back, trip, home, isRight ? back : swing)
            .Layer("Giving", Clip.Once("Still"), giving);
    }

    static void Show(Posing pose, Stance stance, float mirror)
    {
        // The rules place each hand's root a little beyond the middle.
        pose.Move(Wrist, (stance.Place + MG010_MakeShape.P_X_HAND * Vector3.UnitX) * new Vector3(mirror, 1, 1));
        pose.Turn(Wrist, stance.Angles * new Vector3(1, mirror, mirror));
        pose.Value(Fingers, PlayerHand.Squeezing) = stance.Squeeze;
    }

    /// <param name="Place">Of the lump in the palm, from <see cref="Middle"/>.</param>
    readonly record struct Stance(Vector3 Place, Vector3 Angles, float Squeeze)
    {
        public Stance Towards(Stance other, float share) => new(
            Vector3.Lerp(Place, other.Place, share),
            Vector3.Lerp(Angles, other.Angles, share),
            float.Lerp(Squeeze, other.Squeeze, share));
    }
}
