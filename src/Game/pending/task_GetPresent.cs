namespace Kelu.Game;

/// <summary>Stand-in for the presentation of a present: it shows nothing.</summary>
public sealed class task_GetPresent : Component
{
    public enum MODE_TYPE { NONE, RECIPE, TOOL, SEAL }

    public static SceneObject Template => null!;

    public static task_GetPresent EntryQuest(MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType, int iCol, SceneObject objOya) => Entry();

    public static task_GetPresent EntryLoginStamp(MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType, int iCol, SceneObject objOya) => Entry();

    public static task_GetPresent EntryTicket(SceneObject template, SceneObject objOya) => Entry();

    public static task_GetPresent EntryCoin(SceneObject template, SceneObject objOya, keluGameInfo.KELU_TICKET_ITEM eItem) => Entry();

    public bool IsOutStart() => true;

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();

    static task_GetPresent Entry() => new SceneObject(nameof(task_GetPresent)).Add<task_GetPresent>();
}
