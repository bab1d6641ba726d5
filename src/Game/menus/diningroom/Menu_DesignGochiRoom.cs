using static Kelu.Game.Menu_DesignGochiRoom.BUTTON_RES;

namespace Kelu.Game;

/// <summary>
/// The screen on which the dining room is furnished: a button lies on each part, and a board offers what that part can be. One
/// can also just look at the room and its table, from all sides.
/// </summary>
public sealed partial class Menu_DesignGochiRoom : Component
{
    internal enum BUTTON_RES { NONE, MODORU, TABLE, VIEW, SHARE }

    public const string SceneName = "Menu_GochiRoom";

    const float MOVE_CAMERA_FRM = 20;

    // Places in movCamDat.
    const int RoomView = 0, TableView = 1, FeastView = 2, BareTableView = 3;

    /// <summary>The room, its table, the feast as its eater sees it, and the table without room for the board.</summary>
    public static readonly MOVE_CAMERA_PARA[] movCamDat =
    [
        new(460, new(0, -41.16f, 0), new(348, 0, 0)), new(282, new(0, -67, 0), new(322, 0, 0)),
        new(239, new(0, -52, 0), new(322, 180, 0)), new(282, new(0, -55, 0), new(322, 0, 0)),
    ];

    public qzMenu_Root m_compMenuRoot = null!;
    public SceneObject m_prefabGochiRoom = null!;

    Menu_GochiRoom _room = null!;
    BUTTON_RES m_eButton_Result;

    /// <summary>The table's parts are on offer, and not the room's.</summary>
    bool _isAtTable;

    protected override void OnCreated() => Menu_GochiRoom.Load(in_DesignMode: true);

    protected override void OnStarted()
    {
        _room = Menu_GochiRoom.Entry(m_prefabGochiRoom, Object);
        SoundManager.playBGM(BGM.MENU);
        StartRoutine(Visit());
    }

    Wait Play(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    IEnumerator<Wait> Visit()
    {
        yield return Wait.Until(_room.isLoad);
        _room.setStart();
        yield return Curtains.OpenAtOnce();
        for (bool stays = true; stays;)
        {
            yield return Play(Furnish());
            switch (m_eButton_Result)
            {
                case TABLE: _isAtTable = true; break;
                case VIEW: yield return Play(Look()); break;
                case MODORU when _isAtTable: _isAtTable = false; break;
                default: stays = false; break;
            }
            if (stays) yield return Play(MoveCamera(_isAtTable ? TableView : RoomView));
        }

        yield return Curtains.Close();
        _MenuSystem.SetMenuChoiceMode(MENUCHOICE_MODE.PICS_PUZZLE, MENUCHOICE_MODE.MAIN);
        _room.Release();
    }

    static IEnumerator<Wait> MoveCamera(int view)
    {
        yield return Wait.Until(qzMoveCamera.Entry(SceneCameras.Main, movCamDat[view], MOVE_CAMERA_FRM)!.Finish);
    }
}
