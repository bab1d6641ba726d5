using static Kelu.MiniGames.MG233.eMG233_FOOD_ANIM;

namespace Kelu.MiniGames.MG233;

// How the leaf gives way, and when.
static partial class CabbageWrap
{
    const float FoldSeconds = 0.34f, RollSeconds = 0.6f, PinSeconds = 1, RolledAt = 0.7f;

    /// <summary>From this line the near edge is folded up, in an arc of this radius.</summary>
    const float Line = 0.3f, Radius = 2;

    /// <summary>By which the roll grows with each turn.</summary>
    const float Turn = 0.8f;

    const float SideLine = 3.3f, SideRadius = 2.2f, FlatRadius = 0.6f;

    /// <summary>Where the roll ends up.</summary>
    const float RollPlace = -0.6f, RollHeight = 2.4f;

    /// <summary>How high the pin is at first, halfway, and when it is pushed in.</summary>
    const float Raised = 5.5f, HalfIn = 1.6f, PushedIn = -0.7f;

    static readonly float Length = Line - (Middle - Blade.Depth / 2);

    static readonly Bend NearFold = new(Vector3.UnitZ, Line, MathF.PI * Radius);
    static readonly SideFold LeftFold = new(1), RightFold = new(-1);
    static readonly Tumble Rolling = new(-Vector3.UnitZ, -Line, Length, Radius, Turn);
    static readonly Mould Plump = new(new(0, RollHeight, Line - Length), new(5.15f, RollHeight, 2.6f));

    static AnimationController Clips() => new(
        State(APPEAR, 1, static (pose, time) =>
        {
            Pose(pose, 0, 0, 0);
            pose.Fade(Flour, MathF.Sqrt(time));
        }),
        State(UP, FoldSeconds, static (pose, time) => Pose(pose, Over(time), 0, 0)),
        State(RIGHT, FoldSeconds, static (pose, time) => Pose(pose, 1, Over(time), 0)),
        State(LEFT, FoldSeconds, static (pose, time) => Pose(pose, 1, 1, Over(time))),
        State(ROLL, RollSeconds, static (pose, time) =>
        {
            float rolled = Maths.SmoothStep(0, RolledAt * RollSeconds, time);
            float settled = Maths.InverseLerp(RolledAt * RollSeconds, RollSeconds, time);
            Pose(pose, 1, 1, 1, rolled, settled);
            pose.Squash(Leaf, 1 - 0.16f * Maths.Sin(360 * settled) * (1 - settled));
        }),
        State(PIN, PinSeconds, static (pose, time) =>
        {
            Pose(pose, 1, 1, 1, 1, 1);
            float arrived = Maths.SmoothStep(0.5f, 0.75f, time), pushed = Maths.InverseLerp(0.82f, 0.92f, time);
            float after = Maths.InverseLerp(0.9f, PinSeconds, time);
            pose.Value(Pin, Animated.Active) = true;
            pose.Move(Pin, new(0, float.Lerp(Raised, HalfIn, arrived) + (PushedIn - HalfIn) * pushed, 0));
            pose.Squash(Leaf, 1 - 0.12f * Maths.Sin(360 * after) * (1 - after));
        }));

    static Clip State(eMG233_FOOD_ANIM animation, float seconds, Action<Posing, float> track) =>
        Clip.Once(MG233_Food.strAnimName[(int)animation], seconds).Computed(static (pose, _) =>
        {
            pose.Value(Pin, Animated.Active) = false;
            pose.Value(Core, Animated.Active) = false;
            pose.Fade(Flour, 1);
        }).Computed(track);

    /// <summary>A fold goes over quickly, and springs back a little.</summary>
    static float Over(float time)
    {
        float share = time / FoldSeconds;
        return share < 0.7f ? Maths.SmoothStep(0, 0.7f, share) : 1 - 0.1f * Maths.Sin(180 * Maths.InverseLerp(0.7f, 1, share));
    }

    static void Pose(Posing pose, float near, float left, float right, float rolled = 0, float settled = 0)
    {
        pose.Value(Leaf, NearFold.Amount) = 176 * near;
        pose.Value(Leaf, LeftFold.Amount) = 172 * left;
        pose.Value(Leaf, RightFold.Amount) = 176 * right;
        pose.Value(Leaf, Rolling.Amount) = rolled;
        pose.Value(Leaf, Plump.Amount) = settled;

        // It closes the roll's ends.
        pose.Value(Core, Animated.Active) = settled > 0;
        pose.Move(Leaf, new(0, 0, (RollPlace - (Line - Length)) * rolled));
    }

    /// <summary>It lies flat on the leaf, but goes over the filling near the player.</summary>
    sealed class SideFold(float side) : Bend(new(side, 0, 0), SideLine, 0)
    {
        protected override float LengthAt(Vector3 point) =>
            MathF.PI * float.Lerp(FlatRadius, SideRadius, Maths.SmoothStep(-5, -2, point.Z));
    }
}
