namespace Kelu.Game;

/// <summary>Stand-in for the loader of the diary's decoration. It reports an error, so the diary is not offered.</summary>
public sealed class task_DiaryCustom_Load : Component
{
    public static task_DiaryCustom_Load SetInit(SceneObject objOya) => objOya.Add<task_DiaryCustom_Load>();

    public QZ_FILEIO_SERVER_STATE IsLoadDiaryCustom() => QZ_FILEIO_SERVER_STATE.ERROR;

    public SceneObject? GetLoadDiaryCustom() => null;
}
