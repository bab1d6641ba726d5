namespace Kelu.Game;

/// <summary>Stand-in for the mark that is shown during a recording.</summary>
public static class task_EveryplayRecMark
{
    public static void ReleaseRecMark(bool bEndAnim) { }

    public static void SetRecMark(SceneObject? template, bool bScaleIn, bool bChallengeOnly) { }
}
