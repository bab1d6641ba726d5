namespace Kelu.MiniGames.MG126;

/// <summary>How the hands push the sheet's edge over, and what they do when it tears.</summary>
static class RollingHands
{
    const string Part = HandTemplates.ModelName;
    const float Size = 0.95f;

    /// <param name="side">1 for the left hand, −1 for the right.</param>
    public static AnimationController Clips(float side) => new(
        Clip.Once(SpongeSheet.Roll, SpongeSheet.RollSeconds).Computed((pose, time) =>
        {
            float amount = SpongeSheet.AmountAt(time);
            float push = 0.5f * Maths.Sin(1080 * amount + 90 * side) * MathF.Min(4 * amount * (1 - amount), 1);
            Pose(pose, side, AtRoll(amount) + new Vector3(0, push, push), Vector3.Zero);
        }),
        Clip.Once(SpongeSheet.Tear, SpongeSheet.TearSeconds).Computed((pose, time) =>
        {
            float amount = SpongeSheet.HastyAmountAt(time);
            float fright = 1 - MathF.Pow(1 - Maths.InverseLerp(SpongeSheet.TearsAt, SpongeSheet.TearsAt + 0.35f, time), 3);
            float tremble = 0.3f * Maths.Sin(2400 * time) * fright;
            Pose(pose, side, AtRoll(amount) + fright * new Vector3(8 + tremble, 6, 16), fright * new Vector3(-35, 25, 0));
        }));

    /// <summary>The left hand's place with its fingertips on the roll.</summary>
    static Vector3 AtRoll(float amount)
    {
        float radius = SpongeSheet.RadiusAt(amount);
        return new(8, 1.3f * radius + 2.5f - 1.1f * amount, SpongeSheet.EdgeAt(amount) + radius + 1.2f + 1.8f * amount);
    }

    static void Pose(Posing pose, float side, Vector3 place, Vector3 angles)
    {
        pose.Move(Part, place * new Vector3(side, 1, 1));
        pose.Turn(Part, (angles + new Vector3(-12, 14, 0)) * new Vector3(1, side, side));
        pose.Scale(Part, new(Size));
    }
}
