using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG118;

enum Tip { Move, More, Put }

enum _MG118_PARA_DEF { _000, _001, _002, _003, _004, _005, _006, _MAX }

/// <summary>
/// Putting a dish into the full fridge: groceries are dragged aside until there is a gap, and then the dish into that gap. One
/// variant uses the freezer.
/// </summary>
sealed partial class MG118_Main : CookingGame
{
    const float MG_CLEAR_LIMIT_OFS = 1.3f, EasierTime = 1.1f;
    const string FridgeItem = "MENU_GameSelect_reizou_00";

    /// <summary>The time for each variant, in frames.</summary>
    static readonly float[] t_fTimeTbl = [600, 240, 600, 600, 330, 300, 300];

    static readonly Kind[] Holders =
    [
        Kind.tool_bowl, Kind.tool_bowl_10, Kind.tool_bat_04, Kind.tool_bat_04, Kind.tool_kata_12, Kind.tool_kata_04_00,
        Kind.tool_kata_25,
    ];

    /// <summary>
    /// The view of the fridge, seen from its foot: high enough that the waiting dish hides little of the lower shelf.
    /// The freezer's is as much higher as the freezer.
    /// </summary>
    public static readonly MOVE_CAMERA_PARA View = new(243, new(0, 39, 0), new(343.2f, 0, 0));

    static readonly Vector3 c_vec3ItemPosition = new(0, 55, 0);

    /// <summary>How much higher the freezer's groceries and the dish in front of it are.</summary>
    const float GroceryOffset = 62.5f, DishOffset = 60;

    /// <summary>The dish of each variant.</summary>
    public SceneObject[] m_resPfbIngreds = [];

    /// <summary>Where touches count: on the shelves, just in front of them, and where the dish is dragged.</summary>
    public SceneObject m_objLinkedTpCollider = null!, m_objLinkedTpCollider_Middle = null!, m_objLinkedTpCollider_Front = null!;

    readonly SceneObject[] m_resTools = new SceneObject[(int)eMG118_TOOLS_DEF._MAX];
    SceneObject m_resTool_Reizou = null!, m_resTool_Ingred = null!;
    SceneObject m_resMGLine_Cross = null!, m_resAreaKira = null!;
    SceneObject? m_cmpItem, m_resMgItem;
    int m_iMgParameter;
    tool_reizou_00 m_cmpTool_Reizou = null!;
    eff_PT_AreaKira m_cmpAreaKira = null!;
    MG_Line m_cmpMGLine = null!;

    /// <summary>The groceries, in the order in which touches find them.</summary>
    public List<MG118_Tools> m_cmpListTools { get; } = [];

    public MG118_Ingred m_cmpIngred { get; private set; } = null!;

    /// <summary>For the groceries, and for the dish, whose freezer is a little lower.</summary>
    public Shelves Shelves { get; private set; } = null!;

    bool IsFreezer => m_iMgParameter == (int)_MG118_PARA_DEF._001;

    /// <summary>Where the finger is on one of the planes, seen from the fridge; null if it misses it.</summary>
    public Vector3? TouchOn(SceneObject plane)
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOnSquare(SceneCameras.Main!, touch.X, touch.Y, plane);
        return hit.m_bResult ? hit.m_vec3HitPosition - m_objMainParent.Position : null;
    }

    /// <summary>Keeps a dragged grocery off the others: beside one, or where it was if there are two.</summary>
    /// <param name="second">The second pass, in which one is too many.</param>
    public void AdjustTools(MG118_Tools dat, bool second)
    {
        MG118_Tools? neighbour = null;
        foreach (var other in m_cmpListTools)
        {
            float distance = MathF.Abs(other.Object.LocalPosition.X - dat.Object.LocalPosition.X);
            float room = other.m_fSelfBoundX + dat.m_fSelfBoundX - Touching;
            if (other == dat || !dat.IsOnShelfOf(other) || distance >= room) continue;
            if (second || neighbour is not null)
            {
                dat.SetReturn();
                return;
            }
            neighbour = other;
        }

        if (neighbour is not null) dat.SetReturn(neighbour);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (keluGameInfo.MG_GET_GAMEPARANUM() == (int)_MG118_PARA_DEF._001)
        {
            var place = m_objMainParent.Position + View.m_Vec3Pos + GroceryOffset * Vector3.UnitY;
            qzModel_CameraMain.Set_MoveCameraInfo_MG(place, View.m_Vec3Rot, View.m_fDistance);
        }
    }

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo((int)_MG118_PARA_DEF._MAX - 1);
        m_resMGLine_Cross = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_CROSS)!;
        m_resTool_Reizou = Tool_Common.Load(Kind.tool_reizou_00)!;
        m_resTool_Ingred = Tool_Common.Load(Holders[m_iMgParameter])!;
        for (int i = 0; i < m_resTools.Length; i++) m_resTools[i] = Tool_Common.Load(Kind.tool_reizou_10 + i)!;
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(ItemName(m_iMgParameter));
        m_resAreaKira = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira)!;
    }

    protected override void InitSet()
    {
        m_cmpTool_Reizou = tool_reizou_00.Entry(m_resTool_Reizou, m_objMainParent, Vector3.Zero);

        // It has a lamp inside.
        m_cmpTool_Reizou.Object.WithoutShadow();
        m_cmpItem = Menu_GameSelect_Item.EntryObjItem(ItemName(m_iMgParameter), 0, m_resMgItem);
        Menu_GameSelect_Item.RunObjItem(m_cmpItem, m_objMainParent.PointToWorld(c_vec3ItemPosition));
        Menu_GameSelect_Item.EntryObjItem(FridgeItem, 1, Menu_GameSelect_Item.LoadObjItem(FridgeItem));
    }

    protected override void StartSet()
    {
        FillShelves();
        m_cmpAreaKira = eff_PT_AreaKira.Entry(m_resAreaKira, m_objMainParent2D, Vector3.Zero)!;
        m_cmpMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG).When(() => m_cmpIngred.IsPutEnable());
        bool isEasier = keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY && !IsFreezer;
        TimeSystem.setLimit((int)(t_fTimeTbl[m_iMgParameter] * MG_CLEAR_LIMIT_OFS * (isEasier ? EasierTime : 1)));
    }

    /// <summary>Behind the closed door, the dish goes back to the table for its picture.</summary>
    protected override void ResultSet()
    {
        base.ResultSet();
        m_cmpIngred.Object.Position = qzModel_CameraCenter.GetCenterPos(GAMECTRL_CENTER_DEF._TABLE);
    }

    protected override SceneObject[] Pictured => [m_cmpIngred.Object];

    void FillShelves()
    {
        var fridge = m_cmpTool_Reizou;
        var (left, right, low) = IsFreezer
            ? (fridge.GetLocator_FreezeUL(), fridge.GetLocator_FreezeUR(), fridge.GetLocator_FreezeDL())
            : (fridge.GetLocator_UL(), fridge.GetLocator_UR(), fridge.GetLocator_DL());
        Shelves = new(left.LocalPosition.X, right.LocalPosition.X, left.LocalPosition.Y, low.LocalPosition.Y,
            IsFreezer ? GroceryOffset : 0);
        var layouts = IsFreezer ? MG118_Tbl.InitPositionInfoTblsEx : MG118_Tbl.InitPositionInfoTbls;
        foreach (var (kind, x, up) in layouts[Chance.Range(0, layouts.Length)])
        {
            var place = new Vector3(Shelves.Left - x, Shelves.HeightOf(up), 0);
            m_cmpListTools.Add(MG118_Tools.Entry(m_resTools[(int)kind], fridge.Object, place, kind, up, this));
        }
    }
}
