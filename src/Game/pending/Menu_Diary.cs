namespace Kelu.Game;

/// <summary>Stand-in for the diary. Nothing can be decorated, so nothing is noted at the end of a recipe.</summary>
public sealed class Menu_Diary : Component
{
    public static void SetDiaryEndFunc(task_DiaryCustom? compDiaryCustom) { }
}
