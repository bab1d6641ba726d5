using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;

namespace Kelu.MiniGames.MG004;

/// <summary>
/// Simmering a dish by the orders of a command bar: set the flame, stir, put the right ingredient in. Each order has a window of
/// time; the third that is missed spoils the dish. This file sets the stage, and the others play.
/// </summary>
sealed partial class MG004_Main : MiniGame
{
    const float c_fYajiScale = 0.75f;

    /// <summary>Guide arrows lie just above the surface.</summary>
    static readonly Vector3 c_vec3Pos_InstRoll = new(0, 8, 0);
    static readonly Vector3 c_vec3Pos_InstArrive = new(0, 9, 1), c_vec3Rot_InstArrive = new(50, 0, 0);

    /// <summary>The hands point beside an ingredient's middle, so that it stays in sight.</summary>
    static readonly Vector3 HandOffset = new(34, -8, 0);

    static readonly Vector3 c_vec3Pos_CommandBar = new(0, 450, 0), c_vec3Pos_Meter_00_08 = new(-300, 120, 0);
    static readonly Vector3 c_vec3Pos_OtamaInit = new(-40, 6, 0);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, 0), c_vec3ToolPosition = new(74.04176f, 4.3f, 0);
    static readonly Vector2[] sc_vec3FailIconPosition = [new(220, 190), new(300, 190), new(380, 190)];

    public MG004_InNabe Pot = null!;

    /// <summary>The working end of the utensil.</summary>
    public SceneObject m_objLinkedOtama = null!;

    /// <summary>The plane along which an ingredient is dragged.</summary>
    public SceneObject m_objLinkedPutIngredMove = null!;

    public SceneObject[] m_resIngreds = [];
    public SceneObject m_resDai = null!, m_resPtLight_Circle = null!;
    public SceneObject m_resEfPtGood = null!, m_resEfBad = null!, m_resEffectFail = null!;
    public eff_PT_MGNormalSmoke m_cmpLinkedSmoke = null!;
    public eff_PT_CircleKira m_cmpLinkedCircleKira = null!;

    _eMG004_PARA_DEF m_iMgParameter;
    SceneObject[] m_resIngreds_UsedPut = [];
    SceneObject? m_objItem;
    Vector3 m_vec3DefCameraPosition, m_vec3DefCameraRotation;
    float m_fDefCameraLength;
    MG_UpperIcon[] m_objFailIcon = [];
    int _taken = -1;

    public SceneObject Stove => m_objMainParent;

    public SceneObject m_objLinkedFoodLocator => Pot.m_objLinkedLocateFood01;

    public MG_CommandBar m_cmpLinkedCommandBar { get; private set; } = null!;

    public SceneObject m_objLinkedMixMeter { get; private set; } = null!;

    public MG_Line m_cmpMgYaji_Roll { get; private set; } = null!;

    protected override int GameStatusFlag => GAME_COMMON_TASK_TBL.F_GAME_STATUS_NO_TIMER;

    static Camera MainCamera => qzModel_CameraMain.Get_clsCamera()!;

    static task_KitchenSwitch m_cmpLinkedConroSwitch => keluKitchen.Get_SwitchComponent()!;

    Recipe Recipe => MG004_Tbl.Recipes[(int)m_iMgParameter];

    string m_strItemFileName_Tool => m_iMgParameter == _MEAT_BALL ? "MENU_GameSelect_Frypan00" : "MENU_GameSelect_nabe00";

    /// <summary>The dish that is being cooked.</summary>
    public static _eMG004_PARA_DEF ChosenDish() => (_eMG004_PARA_DEF)VariantUpTo((int)_MAX - 1);

    protected override void Load()
    {
        m_iMgParameter = ChosenDish();
        m_resIngreds_UsedPut = [.. Recipe.PutList.Select(kind => MG_InIngredAnim.Load(kind)!)];
        SoundManager.loadSE(Simmering);
    }

    protected override void InitSet()
    {
        m_cmpLinkedConroSwitch.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        m_objLinkedOtama.LocalPosition = c_vec3Pos_OtamaInit;

        string food = ItemName((int)m_iMgParameter);
        m_objItem = Menu_GameSelect_Item.EntryObjItem(food, 1, Menu_GameSelect_Item.LoadObjItem(food));
        Menu_GameSelect_Item.SetObjItem_Start(m_objItem, 0, m_objLinkedOtama);
        Menu_GameSelect_Item.RunObjItem(m_objItem, c_vec3ItemPosition);

        var vessel = Menu_GameSelect_Item.EntryObjItem(
            m_strItemFileName_Tool, 1, Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Tool));
        Menu_GameSelect_Item.SetObjItem_Start(vessel, 0, Pot.Object);
        Menu_GameSelect_Item.RunObjItem(vessel, c_vec3ToolPosition);
    }

    protected override void StartSet()
    {
        var rig = qzModel_CameraMain.Get_GameObj_Parent()!;
        (m_vec3DefCameraPosition, m_vec3DefCameraRotation) = (rig.Position, rig.LocalAngles);
        m_fDefCameraLength = MainCamera.Object.LocalPosition.Z;
        MakeArrows();

        m_cmpLinkedCommandBar = MG_CommandBar.Entry(
            MG_Meter.Load(eMeterNo.MG_CommandBar), c_vec3Pos_CommandBar.X, c_vec3Pos_CommandBar.Y, c_vec3Pos_CommandBar.Z)!;
        m_cmpLinkedCommandBar.Object.SetParent(m_objMainParent2D);
        m_objLinkedMixMeter = MG_Meter.Load(eMeterNo.MG_meter_00_08).Copy(m_objMainParent2D).At(c_vec3Pos_Meter_00_08).Scaled(0);
    }

    /// <summary>The ingredient lands in the pot: its colour spreads, and food that only came with it floats.</summary>
    public void TakeIn()
    {
        if (_taken == m_iNowOrder) return;
        _taken = m_iNowOrder;
        if (Order.m_iChgColor) Pot.SetSuimenNextColor();
        foreach (var (kind, ingredient) in Recipe.HiddenUntil)
            if (ingredient == Order.Candidates[0]) Pot.SetIngredApp(kind);
    }

    void MakeArrows()
    {
        m_cmpMgYaji_Roll = Arrow(MG_LINE_PAT_ROLL, Vector3.Zero, c_vec3Pos_InstRoll);
        Arrow(MG_LINE_PAT_DRAG_POINT, c_vec3Rot_InstArrive, c_vec3Pos_InstArrive).When(() => Action is MG004_Put { IsDragging: true });
        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        foreach (var slot in MG004_Put.t_IngredAppPositionTbl)
        {
            var middle = Stove.Position + slot + 2 * Vector3.UnitY;
            var place = qzModel_Matrix.Get_ScreenTranse(MainCamera, flatCamera, middle) + HandOffset;
            var arrow = MG_Line.EntryWithObject(Object, MG_Line.Load(MG_LINE_PAT_QUESTION), eSYS_LAYER_DEF.eL_2D_COM);
            arrow.LineZ(place.X, place.Y, defineApl.Z_INST_LINE, MG_LINE_PAT_QUESTION);
            arrow.Object.LocalScale *= c_fYajiScale;
            arrow.When(() => Action is MG004_Put { IsWaiting: true });
        }

        MG_Line Arrow(MG_LINE_PAT_NO pattern, Vector3 angles, Vector3 place)
        {
            var arrow = MG_Line.EntryWithObject(Object, pattern);
            arrow.Line360_3D(Stove.Position + place, pattern, angles);
            arrow.Change(INST_CHANGE_COMMAND.INST_OUT);
            return arrow;
        }
    }

    void MakeFailIcons() => m_objFailIcon = Array.ConvertAll(sc_vec3FailIconPosition, place =>
    {
        var icon = MG_UpperIcon.Entry(
            MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_UpperIcon_02), m_objMainParent2D, new(place, defineApl.Z_MG_ICON));
        MG_UpperIcon.GetComponentSub(icon).SetIconAlphaHalf(true);
        return MG_UpperIcon.GetComponentSub(icon);
    });
}
