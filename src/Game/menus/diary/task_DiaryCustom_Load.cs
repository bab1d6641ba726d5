/*
 * Loads the template into the first place of an array when the component is created; one method
 * then tells from that place whether loading worked, and another hands the template out.
 */
namespace Kelu.Game;

/// <summary>Loads the template of the diary's decoration. It is part of the game, so it is there at once.</summary>
public sealed class task_DiaryCustom_Load : Component
{
    public const string TemplatePath = _heslip_Folder.COMMON + "task_DiaryCustom";

    public object?[] m_clsFileData_DiaryCustom_Array = new object?[2];

    public static task_DiaryCustom_Load SetInit(SceneObject? objOya = null) =>
        new SceneObject("task_DiaryCustom_Load", objOya).Add<task_DiaryCustom_Load>();

    public QZ_FILEIO_SERVER_STATE IsLoadDiaryCustom() =>
        m_clsFileData_DiaryCustom_Array[0] == null ? QZ_FILEIO_SERVER_STATE.ERROR : QZ_FILEIO_SERVER_STATE.SUCCESS;

    /// <summary>
    /// Gives null, after a warning, when the first place is empty or holds something other than a
    /// SceneObject.
    /// </summary>
    public SceneObject? GetLoadDiaryCustom()
    {
        var template = m_clsFileData_DiaryCustom_Array[0] as SceneObject;
        if (template == null) qzDebug.Warning("setLoadDiaryCustom()：ファイルがありません。");
        return template;
    }

    protected override void OnCreated() =>
        qzFileIO.LoadObject([new(TemplatePath), new()], m_clsFileData_DiaryCustom_Array);
}
