using static Kelu.MiniGames.MG090.MG090_Main.Proc;

namespace Kelu.MiniGames.MG090;

enum Tip { Wait, Flip, Serve, Catch, Hurry, Raw, Away, Burnt }

/// <summary>
/// Frying pancakes, eggs or patties: the player flicks them over once a side is done, and catches them on a plate when both are.
/// Three good ones end the game; what burns or falls only costs time.
/// </summary>
sealed partial class MG090_Main : CookingGame
{
    public enum Proc
    {
        PreEntryIngred, EntryInIngred, PourInIngred, WaitReady,
        WaitInput = 10,
        PreIngredJumping = 20, IngredJumping,
        SuccessWaitDirection = 31, SuccessWaitCatchEscape,
        FailAwayWaitDirection = 41, FailAwayWaitCatchEscape,
        FailNoBurnWaitDirection = 51, FailNoBurnWaitCatchEscape,
        ScorchWaitDirection = 101, ScorchWaitReset,
        End = 999,
    }

    const int c_iClearCountMax = 3;
    const float c_fFrm_MovePanInit = 0.1f * qzSysDef._FPS_UPDATE;
    const string m_strItemFileName_Tool = "MENU_GameSelect_Frypan00";
    const SE c_seYakuLoop_Chu = SE.SE_KYOTSU_YAKU_LOOP_CHU;

    static readonly Vector3 c_vec3Pos_Frypan = new(0, 1, 10), c_vec3IngredPosition_Init = new(0, 2, -10);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, 0), c_vec3ToolPosition = new(74.04176f, 5.3f, 0);

    public MG_Line m_cmpLinkedYaji = null!;
    public tool_frypan_00_00 m_cmpLinkedTool = null!;
    public MG090_Catch m_cmpLinkedCatchTool = null!;

    /// <summary>Where a flick begins.</summary>
    public SceneObject m_objLinkedTpChecker = null!;

    public SideMeters Meters = null!;
    public SceneObject m_resEffectGood = null!, m_resEffectGusha = null!;
    public eff_PT_MGNormalSmoke m_cmpMGSmoke = null!;

    int m_iMgParameter;
    Proc m_iProc;
    float m_fCounter;
    SceneObject m_resIngred = null!, m_resInIngred = null!, m_resDekitayo = null!;
    SceneObject? _foodItem, _panItem;
    Menu_GameSelect_Item? m_cmpMenuItem;
    task_DekitayoIconAnim s_DekitayoIconTask = null!;
    task_PanShake_Weak? m_cmpShakeWeak;
    qzTouchCheck_Line? m_cmpInput_Line;

    public Proc Step => m_iProc;

    public MG090_Ingred m_cmpIngred { get; private set; } = null!;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => c_iClearCountMax;

    /// <summary>What happens to a burnt one holds up nothing.</summary>
    protected override bool IsBusy => m_iProc is not (WaitInput or End) && !m_bScorch;

    protected override bool IsOver => m_iProc == End;

    bool IsEgg => m_iMgParameter == MG090_Tbl.Egg;

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo(MG090_Tbl.Patty);
        m_resIngred = qzFileIO.LoadObjectOne(new(MG090_Tbl.GetIngredPath(m_iMgParameter)))!;
        m_resInIngred = qzFileIO.LoadObjectOne(new(MG090_Tbl.GetInIngredPath(m_iMgParameter)))!;
        m_resDekitayo = task_DekitayoIconAnim.Load();
        _foodItem = Menu_GameSelect_Item.LoadObjItem(ItemName(m_iMgParameter));
        _panItem = Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Tool);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        CreateIngred();
        s_DekitayoIconTask = task_DekitayoIconAnim.SetInit(m_resDekitayo, m_objMainParent2D, 0, 150, 0);
        m_cmpLinkedCatchTool.m_objParent2D = m_objMainParent2D;
        m_cmpLinkedCatchTool.SetTouchYaji(MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)!, Object);

        var food = Menu_GameSelect_Item.EntryObjItem(ItemName(m_iMgParameter), 0, _foodItem);
        Menu_GameSelect_Item.RunObjItem(food, c_vec3ItemPosition);
        m_cmpMenuItem = food?.Get<Menu_GameSelect_Item>();

        var tool = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Tool, 2, _panItem);
        Menu_GameSelect_Item.SetObjItem_Start(tool, 0, m_cmpLinkedTool.Object);
        Menu_GameSelect_Item.SetObjItem_Start(tool, 1, m_cmpLinkedCatchTool.Object);
        Menu_GameSelect_Item.RunObjItem(tool, c_vec3ToolPosition);
    }

    protected override void StartSet()
    {
        Bands = BurnBands.OfDifficulty;
        Meters.Show(Bands);
        MG_Count.SetInit(c_iClearCountMax);
        TimeSystem.setLimit(MG090_Tbl.c_fTimeTbl[m_iMgParameter]);
    }

    protected override bool PreMainFunc()
    {
        m_iProc = m_iProc == PreEntryIngred && (m_cmpMenuItem == null || m_cmpMenuItem.Is_End()) ? HeatPan() : FollowArrival();
        return m_iProc == WaitInput;
    }

    protected override void JustStart() => ArmFlick();

    protected override void Play()
    {
        if (m_iProc is WaitInput or PreIngredJumping or IngredJumping) WatchInputCatch();
        m_iProc = m_iProc switch
        {
            WaitInput when IsFlicked() => ShakePan(),
            WaitInput => WatchBurnCount(),
            PreIngredJumping or IngredJumping => FollowToss(),
            SuccessWaitDirection or SuccessWaitCatchEscape => FollowSuccess(),
            FailAwayWaitDirection or FailAwayWaitCatchEscape => FollowFlyingAway(),
            FailNoBurnWaitDirection or FailNoBurnWaitCatchEscape => FollowReturn(),
            ScorchWaitDirection or ScorchWaitReset => FollowScorch(),
            _ => FollowArrival(),
        };
        m_cmpLinkedCatchTool.SetExpand(m_cmpIngred is { IsJump: true, IsTooLow: false } && !m_bScorch && IsDone);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        if (_served != null) m_cmpLinkedCatchTool.SetOnTable();
        else if (m_iProc is ScorchWaitReset or EntryInIngred) SetNextIntoPicture();
    }

    protected override SceneObject[] Pictured =>
        _served != null ? [m_cmpLinkedCatchTool.Object, _served] : [m_cmpLinkedTool.Object, m_cmpIngred.Object];

    /// <summary>A burnt one has left the pan, and the next isn't in it yet.</summary>
    void SetNextIntoPicture()
    {
        CreateIngred();
        m_cmpIngred.Object.Scaled(1).Active = false;
    }

    Proc HeatPan()
    {
        Meters.FadeIn();
        keluKitchen.Get_SwitchComponent()?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIDDLE);
        SoundManager.playLoopSE(c_seYakuLoop_Chu);
        task_ModelCircleJump.Entry(m_cmpLinkedTool.Object, c_vec3Pos_Frypan, 0, c_fFrm_MovePanInit,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: true, in_bCheckKinematic: true);
        m_cmpLinkedTool.SetObjLinkedMakuActive(true);
        m_cmpLinkedTool.SetMakuDispAnim();
        return BringIngred();
    }

    void CreateIngred() => m_cmpIngred = MG090_Ingred.Entry(
        m_resIngred, m_cmpLinkedTool.Object, m_objMainParent, c_vec3IngredPosition_Init, m_cmpLinkedCatchTool);
}
