/*
 * Answers questions about main quests with fixed, empty results, so callers carry on as if no
 * quest existed. Entry opens no window and returns null, so test its result before calling
 * IsProcEnd on it.
 */
namespace Kelu.Game;

/// <summary>The window of the main quests, answering as it does while none is on offer.</summary>
public partial class Quest_Main : Menu_Window
{
    public static bool IsMainQuestOn() => false;

    /// <summary>
    /// _MAX is set to 3 by hand; counting on from _BROWSE, which is 1, would give 2.
    /// </summary>
    public enum eQUEST_APP_PATTERN { _UPDATE, _BROWSE, _MAX = 3 }

    public enum eQUEST_STATUS_END { _NONE, PLAY, CLEAR, END, ENDALL, _END }

    public static SceneObject Template => null!;

    public static QZ_FILE_SERVER_DATA?[]? LoadPresent() => null;

    public static QZ_FILE_SERVER_DATA?[]? LoadPresent_AfterMode() => null;

    public bool IsProcEnd() => true;

    /// <summary>
    /// ePattern_Ret keeps the value the caller passed in.
    /// </summary>
    public static Quest_Main? Entry(SceneObject template, SceneObject objOya, Quest_Main.eQUEST_APP_PATTERN ePattern, Sprite[] icons, Vector3 vec3Pos, QZ_FILE_SERVER_DATA?[]? present, bool bNextDay, RECIPE_NO_DEF eLoginBonus, ref Quest_Main.eQUEST_APP_PATTERN ePattern_Ret) => null;

    public static eQUEST_STATUS_END GetQuestStatusEnd() => eQUEST_STATUS_END._NONE;

    public static RECIPE_NO_DEF GetAfterPresentOn() => RECIPE_NO_DEF.NONE;

    public static eTOOL_CHG_COLOR_DEF SearchTool() => eTOOL_CHG_COLOR_DEF.MAX;
}
