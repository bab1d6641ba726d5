namespace Kelu.Game;

public enum CURTAIN_REQ { NONE, OPEN, CLOSE, MAX }

/// <summary>NONE while the curtain moves.</summary>
public enum CURTAIN_MODE { NONE, OPEN, CLOSE, MAX }

public static partial class _MenuSystem
{
    public static KeluCurtain? GetComp_Curtain() => Info.m_compCurtain;

    public static KeluCurtain.LOAD_DATA GET_CURTAIN_LOADBUFF() => Info.m_clsCurtainData;

    public static keluKitchen.LOAD_DATA GET_KITCHEN_LOADBUFF() => Info.m_clsKitchenData;

    public static void LoadMenu()
    {
        task_SceneWhiteFade.Load_File();
        KeluCurtain.LoadAll((int)keluUseItem.GetKitchenBG_Event());
    }

    public static void EntryMenu(SceneObject? objOya) =>
        Info.m_compCurtain = KeluCurtain.Entry(Info.m_clsCurtainData, objOya, Vector3.Zero);

    /// <summary>A request to open is only taken while the curtain is fully closed.</summary>
    public static void SET_CURTAIN_REQUEST(CURTAIN_REQ eMode)
    {
        if (eMode == CURTAIN_REQ.CLOSE) Info.m_compCurtain?.SetClose();
        else if (eMode == CURTAIN_REQ.OPEN && GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE) Info.m_compCurtain?.SetOpen();
    }

    public static CURTAIN_MODE GET_CURTAIN_STATUS() => Info.m_compCurtain switch
    {
        { } curtain when curtain.IsClosed() => CURTAIN_MODE.CLOSE,
        { } curtain when !curtain.IsOpened() => CURTAIN_MODE.NONE,
        _ => CURTAIN_MODE.OPEN,
    };
}
