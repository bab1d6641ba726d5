/*
 * Gives backup callers a component whose jobs do nothing and count as finished at once. Entry
 * creates it on a new object under objOya, and Release destroys that object.
 */
namespace Kelu.Game;

/// <summary>Stand-in for the driver of the backup server's jobs.</summary>
public sealed class keluSaveServer : Component
{
    public Action<keluSaveServer>? m_funcCB_ProcEnd;

    public const string TemplatePath = "";

    public bool m_bDownloadOn;

    public static keluSaveServer Entry(SceneObject? objOya) => new SceneObject("SaveServer", objOya).Add<keluSaveServer>();

    /// <summary>
    /// The prefab is ignored, as the object is built bare.
    /// </summary>
    public static keluSaveServer Entry(SceneObject? prefab, SceneObject? objOya) => Entry(objOya);

    public void Run_Download_DateTime() { }

    public void Run_SendAndDownload() { }

    public bool IsRunEnd() => true;

    public void Release() => Object.Destroy();

    /// <summary>
    /// Returns null, which Run_SendDataEx accepts.
    /// </summary>
    public static keluSaveServer? Entry_DontDestroy(SceneObject? prefab) => null;

    public static void Run_SendDataEx(keluSaveServer? compServer) { }
}
