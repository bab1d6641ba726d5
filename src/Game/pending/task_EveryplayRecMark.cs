namespace Kelu.Game;

/// <summary>Stand-in for the mark that is shown during a recording. No device records, and no mark is shown.</summary>
public static class task_EveryplayRecMark
{
    public static void SetRecMark(SceneObject? in_RecData, bool in_AnimFlag, bool in_isChallenge) { }

    public static void ReleaseRecMark(bool in_EndAnimFlag) { }
}
