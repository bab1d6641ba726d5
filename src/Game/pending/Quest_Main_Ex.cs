/*
 * Gives callers empty answers about extra quests: Entry and both loaders return null, and the
 * saved-quest questions return false. The setters keep nothing, so IsSaveQuestEx_Go is still false
 * after SetSaveQuestEx_Go.
 */
namespace Kelu.Game;

/// <summary>The window of the extra quests, answering as it does while none is on offer.</summary>
public partial class Quest_Main_Ex : Menu_Window
{
    public static SceneObject Template => null!;

    public static QZ_FILE_SERVER_DATA?[]? LoadPresent() => null;

    public static QZ_FILE_SERVER_DATA?[]? LoadPresent_AfterMode() => null;

    public bool IsProcEnd() => true;

    /// <summary>
    /// As nothing is written to ePattern_Ret, the caller must set it beforehand.
    /// </summary>
    public static Quest_Main_Ex? Entry(SceneObject template, SceneObject objOya, Quest_Main.eQUEST_APP_PATTERN ePattern, Sprite[] icons, Vector3 vec3Pos, QZ_FILE_SERVER_DATA?[]? present, bool bNextDay, RECIPE_NO_DEF eLoginBonus, ref Quest_Main.eQUEST_APP_PATTERN ePattern_Ret) => null;

    public static void SetQuestClear() { }

    public static bool IsSaveQuestEx_Cnt() => false;

    public static bool IsSaveQuestEx_Go() => false;

    public static void SetSaveQuestEx_Go() { }

    public static void DelSaveQuestEx() { }
}
