namespace Kelu.Game;

/// <summary>Stand-in for the diary: nothing was decorated, so nothing is noted.</summary>
public sealed class Menu_Diary : Component
{
    public static void SetDiaryEndFunc(task_DiaryCustom? compDiaryCustom) { }
}
