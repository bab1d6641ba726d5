namespace Kelu.MiniGames.MG304;

/// <summary>The hand that tosses the cherries, palm up, from the player's left.</summary>
static class TossingHand
{
    public const string Toss = "Toss";

    const string Part = HandTemplates.ModelName;

    public static AnimationController Clips() => new(
        Clip.Once("Wait").Computed((pose, _) => Pose(pose, 0)),
        Clip.Once(Toss, 0.4f).Computed((pose, time) =>
            Pose(pose, time < 0.1f ? Maths.Sin(900 * time) : Maths.Cos(300 * (time - 0.1f)))));

    /// <param name="lift">How far it is up.</param>
    static void Pose(Posing pose, float lift)
    {
        pose.Move(Part, new(0.6f, -1.9f + 2.2f * lift, 1.6f));
        pose.Turn(Part, new Vector3(0, 90, 180 + 16 * lift));
        pose.Scale(Part, new(0.85f));
    }
}
