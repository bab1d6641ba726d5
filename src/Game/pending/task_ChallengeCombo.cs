namespace Kelu.Game;

/// <summary>Stand-in for the combo counter.</summary>
public static class task_ChallengeCombo
{
    public static void SetInit(SceneObject objOya) { }
    public static void Release() { }
}
