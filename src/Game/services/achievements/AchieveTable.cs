namespace Kelu.Game;

/// <summary>One achievement: a rung of the ladder of thresholds over one of the play counts.</summary>
public sealed record AchieveTable(
    int AchieveIdx = -1, int StartSteps = 0, int MaxSteps = 0, AchieveTable._ACHIEVE_TARGET Kind = default) : IShared
{
    public enum _ACHIEVE_TARGET { NONE, RECIPE, GOLD, COOK, COMBI, DISCOVER, MAX }

    public float Percent(int count) => Math.Clamp((float)count / MaxSteps * 100, 0, 100);
}
