using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.MiniGames.MG202.eMG202_MG_NO;

namespace Kelu.MiniGames.MG202;

enum Tip { Watch, Pull, Wrong }

enum eMG202_MG_NO { PIZZA, PAELLA, CHOCO, GANACHE, MAX }

/// <summary>
/// Topping a dish in the right order: numbers show it, then the pieces are dragged off their tray. After a mistake a new tray
/// comes with a new order.
/// </summary>
sealed class MG202_TearLeaf : CookingGame
{
    const float CAMERA_FRAME_END = 40;
    const float EFF_C_KIRA_WIDTH = 320, EFF_C_KIRA_HEIGHT = 300, EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_WAIT = 60;
    const int EFF_C_KIRA_MAX = 15;

    static readonly MOVE_CAMERA_PARA CAMERA_PARA_END = new(90, new(0, 0, -2.5f), new(300, 0, 0));

    static readonly Vector3 c_vec3Pos_PutTool = new(0, 0, -2.5f);

    /// <summary>By variant, in frames.</summary>
    static readonly int[] MG202_TimeTbl = [1860, 1980, 1620, 1860];

    /// <summary>By variant, what is topped and with what.</summary>
    public SceneObject[] m_resPfbIngreds = [];

    /// <summary>A shown number.</summary>
    public SceneObject RES_NUMBER = null!;

    /// <summary>By variant, how large the tool under the dish is, and the paint of a tray.</summary>
    public (Vector3 Size, Color? Paint)[] ToolLooks = [];

    SceneObject RES_EFF_C_KIRA = null!, m_resPutTool = null!, _tool = null!;
    SceneObject? m_resMgItem, m_cmpItem;
    eMG202_MG_NO m_iParaNo;
    bool _hasStarted;
    Routine? _finale;

    public scr202_Food m_scrFood { get; private set; } = null!;

    public override int Done => m_scrFood.m_iFoodNo;

    protected override int Goal => m_scrFood.Stages;

    protected override bool IsBusy => _finale == null ? m_scrFood.IsDirection() : !_finale.IsDone;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    public Tip? Advice => _finale == null ? m_scrFood.Advice : null;

    /// <summary>The mousse stands higher than the other dishes.</summary>
    public static bool IsInGlass => ChosenVariant() == GANACHE;

    public static eMG202_MG_NO ChosenVariant() => (eMG202_MG_NO)VariantUpTo((int)MAX - 1);

    protected override void Load()
    {
        m_iParaNo = ChosenVariant();
        m_resPutTool = Tool_Common.Load(m_iParaNo switch
        {
            PAELLA => tool_PaellaNabe_00_00, GANACHE => tool_kata_12, _ => tool_bat_04,
        })!;
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(ItemName((int)m_iParaNo));
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
    }

    protected override void InitSet()
    {
        var light = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        light.LoadLightType(EFF_PT_LIGHT_EX.ORANGE_00);
        m_scrFood = scr202_Food.Entry(Object, m_resPfbIngreds[(int)m_iParaNo], m_iParaNo);
        m_scrFood.Set_Resources(new(
            RES_NUMBER, eff_PT_Common.LoadCustomEffect(pPT_Gusha)!, eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_shock_01_00)!,
            eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!, light, m_objMainParent2D));
        var (size, paint) = ToolLooks[(int)m_iParaNo];
        _tool = m_resPutTool.Copy(m_objMainParent).At(c_vec3Pos_PutTool);
        _tool.LocalScale = size;
        if (paint is { } color) Tools.Tray.Repaint(_tool, color);

        m_cmpItem = Menu_GameSelect_Item.EntryObjItem(ItemName((int)m_iParaNo), 2, m_resMgItem);
        Menu_GameSelect_Item.SetObjItem_Start(m_cmpItem, 0, m_scrFood.GetPutModel());
        Menu_GameSelect_Item.SetObjItem_Start(m_cmpItem, 1, _tool);
        Menu_GameSelect_Item.RunObjItem(m_cmpItem, c_vec3Pos_PutTool);
    }

    protected override void StartSet() => TimeSystem.setLimit(MG202_TimeTbl[(int)m_iParaNo]);

    /// <summary>The first tray slides in.</summary>
    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(m_cmpItem)) return false;

        if (!_hasStarted) m_scrFood.Set_Start();
        _hasStarted = true;
        return m_scrFood.IsEnd();
    }

    protected override void JustStart() => m_scrFood.Set_Main();

    protected override void Play()
    {
        if (m_scrFood.IsEnd()) _finale ??= StartRoutine(Celebrate());
    }

    IEnumerator<Wait> Celebrate()
    {
        yield return Wait.Until(qzMoveCamera.Entry(SceneCameras.Main, CAMERA_PARA_END, CAMERA_FRAME_END)!.Finish);
        eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, 0, 0, EFF_C_KIRA_HEIGHT, EFF_C_KIRA_WIDTH, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        yield return FrameCounter.Frames(EFF_C_KIRA_WAIT);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Set_End();
    }

    protected override SceneObject[] Pictured => [m_scrFood.Dish, _tool];
}
