/*
 * Lets the game pass through step select: the load checks report success at once, and Is_End waits
 * only for the camera.
 */
namespace Kelu.Game;

/// <summary>Stand-in for step select.</summary>
public sealed partial class Menu_GameSelect : Component
{
    public static void ReleaseAll() { }

    public static void ReleaseAll(bool bFullDestroy, bool bFile_GameSelect) { }

    public static bool LoadMGScene() => false;

    public static QZ_FILEIO_SERVER_STATE IsLoadMGScene() => QZ_FILEIO_SERVER_STATE.SUCCESS;

    public static void SetLoadMGScene() { }

    public static bool Is_End()
    {
        // The state changes only when somebody polls, and each poll after the camera has stopped
        // sets it again.
        if (qzModel_CameraMain.Is_MoveEnd()) keluGameInfo.SET_MG_STATE(MG_STATE_DEF.MG_SELECT_END);
        return qzModel_CameraMain.Is_MoveEnd();
    }

    public static void LoadGameSelect() { }

    public static QZ_FILEIO_SERVER_STATE IsLoadGameSelect_End() => QZ_FILEIO_SERVER_STATE.SUCCESS;
}
