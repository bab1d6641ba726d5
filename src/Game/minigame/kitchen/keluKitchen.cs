namespace Kelu.Game;

/// <summary>
/// The kitchen in which the games play. The first one to come alive is the main kitchen and outlives its scene; one
/// placed in a later scene hands its settings over and goes. Scenes place theirs with <see cref="KitchenTemplates.Place"/>.
/// </summary>
public sealed partial class keluKitchen : Component
{
    public const string TemplatePath = _Fenk_Folder.KITCHEN + "keluKitchen";
    public const string TableBlockName = "kit_table";

    /// <summary>The counters of table, stove and sink.</summary>
    public static readonly IReadOnlyList<string> CounterNames = ["kit_table_00", "kit_table_01", "kit_table_02"];

    /// <summary>The walls at the back, on the left and on the right.</summary>
    public static readonly IReadOnlyList<string> WallNames = ["kitApl_wall_00", "kitApl_wall_02", "kitApl_wall_01"];

    static SceneObject? s_ObjKitchen_Main;
    static keluKitchen? s_compKitchen_Main;

    public KELU_KITCHEN_BASE g_strKitchenBase = new();
    public KELU_KITCHEN_WALL g_strKitchenWall = new();
    public KELU_KITCHEN_FLOOR g_strKitchenFloor = new();
    public KELU_KITCHEN_TENJYO g_strKitchenTenjyo = new();

    /// <summary>Table block, walls, floor and ceiling.</summary>
    public SceneObject[] g_clsOya_Arry = [];

    public SceneObject? g_resSwitch;
    public SceneObject? g_resConro;
    public SceneObject? g_resToolCloth;
    public SceneObject? g_objLinkedSwitch;
    public SceneObject? g_objLinkedConro;
    public SceneObject? g_objLinkedToolCloth;

    /// <summary>Whether it takes the colours that the player chose.</summary>
    public bool g_bTexCngOn = true;

    public SceneObject? g_objSwitch;
    public SceneObject? g_objConro;
    public SceneObject? g_objToolCloth;

    /// <summary>A true null once the main kitchen is gone, however it went.</summary>
    static keluKitchen? Main => s_compKitchen_Main == null ? null : s_compKitchen_Main;

    SceneObject TableBlock => g_clsOya_Arry[0];

    SceneObject Walls => g_clsOya_Arry[1];

    SceneObject Floor => g_clsOya_Arry[2];

    SceneObject Ceiling => g_clsOya_Arry[3];

    protected override void OnCreated()
    {
        if (Main is { } main)
        {
            HandOverTo(main);
            return;
        }

        s_ObjKitchen_Main = Object;
        s_compKitchen_Main = this;
        Object.KeptAcrossScenes = true;
        if (g_bTexCngOn)
        {
            LoadSavedColors();
        }

        TableBlock.Active = true;
        PlaceStove();
        PlaceCloth();
        Tool_Common.ClearTextureBuffer();
    }

    protected override void OnStarted()
    {
        if (Main != this)
        {
            return;
        }

        if (g_bTexCngOn)
        {
            ApplyPictures();
        }

        qzModel_Material.SetOutline_Active(Object, false);
        setDisp();
    }

    static SceneObject? PlaceCopy(SceneObject? template, string templateName, SceneObject? anchor, string anchorName)
    {
        if (template != null && anchor != null)
        {
            return template.Copy(anchor).At(Vector3.Zero);
        }

        qzDebug.Warning($"{(template == null ? templateName : anchorName)} is null!!!");
        return null;
    }

    void HandOverTo(keluKitchen main)
    {
        main.g_strKitchenBase = g_strKitchenBase;
        main.g_strKitchenWall = g_strKitchenWall;
        main.g_strKitchenFloor = g_strKitchenFloor;
        main.g_strKitchenTenjyo = g_strKitchenTenjyo;
        main.setDisp();
        main.TableBlock.Active = true;
        Object.Destroy();
    }

    void PlaceStove()
    {
        g_objConro = PlaceCopy(g_resConro, nameof(g_resConro), g_objLinkedConro, nameof(g_objLinkedConro));
        g_objSwitch = PlaceCopy(g_resSwitch, nameof(g_resSwitch), g_objLinkedSwitch, nameof(g_objLinkedSwitch));
        if (g_objSwitch?.At(-2.8f, 0, 0).Scaled(0.5f).Turned(270, 0, 0).Get<task_KitchenSwitch>() is { } control)
        {
            control.m_objLinkedConro = g_objConro;
        }
    }

    void PlaceCloth()
    {
        if (g_objToolCloth != null)
        {
            g_objToolCloth.Destroy();
        }

        g_objToolCloth = PlaceCopy(g_resToolCloth, nameof(g_resToolCloth), g_objLinkedToolCloth, nameof(g_objLinkedToolCloth));
        g_objToolCloth?.At(0, -0.5f, 0).Scaled(1.2f, 1, 1.2f).Turned(0, 0, 0);
    }

    void setDisp()
    {
        SetCounterCollider(CounterNames[0], g_strKitchenBase.m_bTable_Colider);
        SetCounterCollider(CounterNames[1], g_strKitchenBase.m_bConro_Colider);
        SetCounterCollider(CounterNames[2], g_strKitchenBase.m_bSink_Colider);
        Ceiling.Active = g_strKitchenTenjyo.m_bTenjyo;
    }

    void SetCounterCollider(string counter, bool enabled) => Prop.EnableColliders(TableBlock.Child(counter)!, enabled);
}
