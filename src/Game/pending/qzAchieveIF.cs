namespace Kelu.Game;

/// <summary>Stand-in for the platform's achievements and leaderboards.</summary>
public static class qzAchieveIF
{
    public static void Init(SceneObject objOya) { }

    public static void RegistLB(int iBoard, long lScore) { }
}
