namespace Kelu.Game;

/// <summary>Sits on a game's root object and moves it to the station of the kitchen at which the game takes place.</summary>
public sealed class keluGameContorl : Component
{
    /// <summary>The root of the game's 2D objects.</summary>
    public SceneObject m_objMGMain2D = null!;

    GAMECTRL_CENTER_DEF m_eCenter_Bk = GAMECTRL_CENTER_DEF._TABLE;

    public static keluGameContorl? GetComp_MGMain(SceneObject objMGMain)
    {
        var control = objMGMain.Get<keluGameContorl>();
        if (control == null) qzDebug.Error($"{objMGMain.Name} has no keluGameContorl.");
        return control;
    }

    public SceneObject GetObj_MGMain_2D() => m_objMGMain2D;

    protected override void OnStarted()
    {
        var station = qzModel_CameraCenter.GetCenterMode();
        if (station != GAMECTRL_CENTER_DEF.NONE && station != m_eCenter_Bk)
        {
            m_eCenter_Bk = station;
            Object.LocalPosition = qzModel_CameraCenter.GetCenterPos(station);
        }
        keluGameInfo.SET_MGCAMERA_CENTER(station);
        if (qzModel_CameraCenter.GetCenterMode_Now() == GAMECTRL_CENTER_DEF._NO_KITCHEN) keluKitchen.Destroy_Kitchen();
    }
}
