/*
 * Gives games and menus static access to the one main kitchen, so callers need no reference to it.
 * Calls go through Main or the stored object and return null or do nothing when there is none.
 * Scene settings are written to the kitchen's records and applied by setDisp, while
 * SetActive_Parts switches an object directly. For the ceiling, Set_TenjyoInit rewinds the break
 * and Set_TenjyoBomb lets it run.
 */
namespace Kelu.Game;

// What games and menus ask of the main kitchen. Without one, nothing happens.
public sealed partial class keluKitchen
{
    /// <summary>The state in which the ceiling breaks open.</summary>
    public const string CeilingState = "kit_tenjyo_00__a00";

    public static SceneObject? Get_GameObj() => s_ObjKitchen_Main;

    public static SceneObject? GetObj_Wall() => Main?.Walls;

    public static SceneObject? Get_TenjyoObj() => Main?.Ceiling;

    public static SceneObject? Get_SwitchObj() => Main?.g_objSwitch;

    public static task_KitchenSwitch? Get_SwitchComponent() => Get_SwitchObj()?.Get<task_KitchenSwitch>();

    /// <summary>The kitchen has no movement of its own.</summary>
    public static bool Is_MoveEnd() => true;

    public static void setConroSwitchOff() => Get_SwitchComponent()?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);

    public static void Destroy_Kitchen()
    {
        Main?.Object.Destroy();
        // Both references are cleared so that later calls find no kitchen instead of a destroyed
        // one.
        s_ObjKitchen_Main = null;
        s_compKitchen_Main = null;
    }

    public static void SetDefault()
    {
        if (Main is not { } main)
        {
            return;
        }

        main.g_strKitchenBase = new KELU_KITCHEN_BASE();
        main.g_strKitchenWall = new KELU_KITCHEN_WALL();
        main.g_strKitchenFloor = new KELU_KITCHEN_FLOOR();
        // The ceiling's record is off by default, so it is switched on here. The new records also
        // turn the three counter colliders off.
        main.g_strKitchenTenjyo = new KELU_KITCHEN_TENJYO { m_bTenjyo = true };
        main.setDisp();
    }

    public static void SetActive_Table(bool bDispOn) => SetActive_Parts(PARTS_KITCHEN._TABLE, bDispOn);

    public static void SetActive_Parts(PARTS_KITCHEN eParts, bool bDispOn)
    {
        // The records keep their old values, as only the object is switched. A value that names no
        // part, such as MAX, changes nothing.
        if (Main?.PartOf(eParts) is { } part)
        {
            part.Active = bDispOn;
        }
    }

    public static void SetKitche_ColiderOnOff(bool bTable_Colider, bool bConro_Colider, bool bSink_Colider)
    {
        if (Main is not { } main)
        {
            return;
        }

        main.g_strKitchenBase.m_bTable_Colider = bTable_Colider;
        main.g_strKitchenBase.m_bConro_Colider = bConro_Colider;
        main.g_strKitchenBase.m_bSink_Colider = bSink_Colider;
        main.setDisp();
    }

    public static void Set_TenjyoInit()
    {
        if (Main?.Ceiling.Get<Animator>() is { } animator)
        {
            // Starts the state from time 0 and holds it there, with the hole closed.
            animator.Play(CeilingState, 0, 0);
            animator.Speed = 0;
        }
    }

    /// <summary>
    /// Runs on from wherever the clip stands, so breaking the ceiling again needs Set_TenjyoInit
    /// first.
    /// </summary>
    public static void Set_TenjyoBomb() => Main?.Ceiling.Get<Animator>()?.Speed = 1;

    public static void Set_TenjyoDisp()
    {
        if (Main is { } main)
        {
            main.Ceiling.Active = true;
            // Keeps the record in step with the object.
            main.g_strKitchenTenjyo.m_bTenjyo = true;
        }
    }

    public static void RemakeToolCloth()
    {
        if (Main is { } main)
        {
            main.PlaceCloth();
        }
        else
        {
            qzDebug.Warning("keluKitchenがありません！");
        }
    }

    /// <summary>
    /// Centre, left and right follow each other in the enum, so the distance from the centre is the
    /// index of the name: _WALL_L (6) minus _WALL_C (5) gives WallNames[1].
    /// </summary>
    SceneObject? PartOf(PARTS_KITCHEN part) => part switch
    {
        PARTS_KITCHEN._TABLE => TableBlock,
        >= PARTS_KITCHEN._TABLE_C and <= PARTS_KITCHEN._TABLE_R => TableBlock.Child(CounterNames[part - PARTS_KITCHEN._TABLE_C]),
        PARTS_KITCHEN._WALL => Walls,
        >= PARTS_KITCHEN._WALL_C and <= PARTS_KITCHEN._WALL_R => Walls.Child(WallNames[part - PARTS_KITCHEN._WALL_C]),
        PARTS_KITCHEN._FLOOR => Floor,
        PARTS_KITCHEN._TENJYO => Ceiling,
        _ => null,
    };
}
