using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG049.MG049_Main.Proc;

namespace Kelu.MiniGames.MG049;

enum Tip { Shake, Pour, Hurry, Ready, Again, Flick, Missed, Burnt }

/// <summary>
/// Sautéing by the pan alone: ten shakes stir the food, then the other ingredients are swiped in, and from then on every ten
/// shakes lead to a series of tosses, which goes on for as long as the player flicks the pan in time. Food that lies still burns.
/// </summary>
sealed partial class MG049_Main : CookingGame
{
    public enum Proc
    {
        PreEntryIngred = 0, PreWaitIngredIn = 1,
        Normal_Wait = 2, Jump_WaitCamera, Jump_WaitInput, Jump_Success, Jump_Failure,
        InIngred_WaitApp, InIngred_WaitInput, InIngred_WaitIn, InIngred_WaitOut,
        PreInIngred = 50, PreWaitInIngred, PreWaitOutInIngred,
        CompDirection = 90, Scorch, End = 99,
    }

    const int c_iSauteMax = 100, c_iSauteLevelMax = 2, MeterSpeed = 2;
    const int c_fTimeLimit = 2560;
    const float c_fFrm_AppOil = 0.5f * qzSysDef._FPS_UPDATE;
    const SE c_seYakuLoop_Chu = SE.SE_KYOTSU_YAKU_LOOP_CHU, c_seYakuLoop_Kyo = SE.SE_KYOTSU_YAKU_LOOP_KYOU;

    /// <summary>Turned aside, the handle is seen in the tossing hand, and beside the caption.</summary>
    const float HandleTurn = -38;

    static readonly Vector3 PanMiddle = new(0, 0, -10);

    static readonly Vector3 c_vec3IngredInitPosition = new(0, 25, -20), c_vec3ToolInitPosition = new(0, 0, 10);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, 0);

    public SceneObject m_resIngred = null!, m_resEffestGood = null!, m_resSmokeBofun = null!;
    public eff_PT_MGNormalSmoke m_cmpLinkedSmoke = null!;
    public eff_PT_AreaKira m_cmpLinkedAreaKira = null!;
    public MG_Meter m_cmpLinkedMeter = null!;

    int m_iMgParameter;
    Proc m_iProc;
    int m_iSauteLevel, m_iSauteCount;
    float m_fCounter;
    MG049_Tbl _dish = null!;
    SceneObject[] m_resInIngreds = [];
    SceneObject? m_resInIngredEx;
    SceneObject? _foodItem;
    task_KitchenSwitch? m_cmpLinkedConroSwitch;
    MG_Line m_cmpLinkedYajiTmg01 = null!;

    public Proc Step => m_iProc;

    /// <summary>What shakes and tosses have added up to.</summary>
    public override int Done => m_iSauteCount;

    protected override int Goal => c_iSauteMax;

    protected override bool IsBusy =>
        _isFlicked || m_iProc is Jump_Success or InIngred_WaitIn or InIngred_WaitOut or CompDirection or Scorch;

    protected override bool IsOver => m_iProc == End;

    /// <summary>Shows how to pour, and how to flick.</summary>
    public MG_Line m_cmpLinkedYajiInIngred { get; private set; } = null!;

    public MG_Line m_cmpLinkedYajiTmg00 { get; private set; } = null!;

    public SceneObject m_objTool { get; private set; } = null!;

    public MG049_Ingred m_cmpIngred { get; private set; } = null!;

    public Tip? Advice => m_iProc switch
    {
        Scorch => Tip.Burnt,
        Normal_Wait when HasStopped && Caption.Said is not Tip.Missed => Tip.Hurry,
        InIngred_WaitApp or InIngred_WaitInput or InIngred_WaitIn when IsAboutToBurn => Tip.Hurry,
        Normal_Wait or InIngred_WaitIn => Tip.Shake,
        InIngred_WaitInput => Tip.Pour,
        Jump_WaitCamera => Tip.Ready,
        Jump_Success when m_iSauteCount < c_iSauteMax => _isLanding ? Tip.Flick : Tip.Again,
        Jump_WaitInput => Tip.Flick,
        _ => null,
    };

    bool IsFriedRice => m_iMgParameter == MG049_Tbl.FriedRice;

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo(MG049_Tbl.All.Length - 1);
        _dish = MG049_Tbl.All[m_iMgParameter];
        m_resInIngreds =
            [.. _dish.InIngredPaths.Select(it => qzFileIO.LoadObjectOne(new(_Porlund_Folder.PUT_INGRED + it.Name))!)];
        if (IsFriedRice) m_resInIngredEx = MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_07_00_Egg);
    }

    protected override void InitSet()
    {
        m_cmpLinkedConroSwitch = keluKitchen.Get_SwitchComponent();
        m_objTool = Tool_Common.Load(IsFriedRice ? eRES_TOOL_COMMON.tool_Cfrypan_00 : eRES_TOOL_COMMON.tool_frypan_00_00)!
            .Copy(m_objMainParent).At(c_vec3ToolInitPosition).AsMover();
        PlayerHand.Gripping(m_objTool.Children[0], IsFriedRice ? Tools.Wok : Tools.Pan);
        m_objTool.Children[0].TurnAround(m_objTool.PointToWorld(PanMiddle), Vector3.UnitY, HandleTurn);

        _foodItem = PutOutItem(ItemName(m_iMgParameter), c_vec3ItemPosition);
        PutOutItem(IsFriedRice ? "MENU_GameSelect_Cfrypan_00" : "MENU_GameSelect_Frypan00", m_objTool);
    }

    protected override void StartSet()
    {
        m_cmpLinkedMeter.SetMaxAndBlink(c_iSauteMax, c_iSauteMax);
        m_cmpLinkedMeter.Set(0, MeterSpeed);
        TimeSystem.setLimit(c_fTimeLimit);
        MakeArrows();
    }

    protected override bool PreMainFunc()
    {
        m_iProc = m_iProc switch
        {
            PreEntryIngred when Menu_GameSelect_Item.IsObjItem_End(_foodItem) => HeatPan(),
            PreWaitIngredIn => DropFood(),
            PreInIngred => BringEgg(),
            PreWaitInIngred when m_cmpInIngred.IsEnd_IntoIngred() => TakeEgg(),
            PreWaitOutInIngred when m_cmpMoveInIngred.IsEnd() => PutContainerAway(Normal_Wait),
            _ => m_iProc,
        };
        return m_iProc == Normal_Wait;
    }

    protected override void JustStart() => m_cmpInput_ShakeLoop =
        task_TouchShakeLoop.EntryTask(m_cmpIngred.Object, qzModel_CameraMain.Get_clsCamera(), eTOUCH_SHAKE_LOOP_MODE.UD)!;

    protected override void Play()
    {
        if (m_iProc is Normal_Wait or Jump_WaitCamera or Jump_Failure
            or InIngred_WaitApp or InIngred_WaitInput or InIngred_WaitIn) ShakingWeak();

        m_iProc = m_iProc switch
        {
            Normal_Wait => GoOnAfterShakes(),
            Jump_WaitCamera when HasCameraArrived() => AwaitFirstFlick(),
            Jump_WaitInput => AwaitFlick(),
            Jump_Success => FollowToss(),
            Jump_Failure when HasCameraArrived() => ShakeAgain(),
            InIngred_WaitApp when m_cmpInIngred.IsEnd_MoveIn() => AskForPour(),
            InIngred_WaitInput when IsSwiped() => Pour(),
            InIngred_WaitIn when m_cmpInIngred.IsEnd_IntoIngred() => TakeIngred(),
            InIngred_WaitOut when m_cmpMoveInIngred.IsEnd() => PutContainerAway(BringNextIngred()),
            CompDirection when FrameCounter.Reaches(ref m_fCounter, eff_PT_AreaKira.c_fDefaultAppCountMax) => End,
            Scorch when FrameCounter.Reaches(ref m_fCounter, eff_PT_MGNormalSmoke.c_fWaitScorchFrame) => End,
            _ => m_iProc,
        };
        if (m_iProc == InIngred_WaitIn) m_cmpIngred.Model.Join(m_cmpInIngred.Poured);
        WatchScorch();
        WatchSauteLevel();
        m_cmpLinkedMeter.SetTarget(m_iSauteCount, MeterSpeed);
    }

    protected override SceneObject[] Pictured => [m_objTool, m_cmpIngred.Object];

    void MakeArrows()
    {
        const float Away = 180, Upright = -60;
        var lower = IsFriedRice ? Vector3.Zero : new(0, -3, 0);
        m_cmpLinkedYajiInIngred = Arrow(MG_LINE_PAT_YAJI_S, Vector3.Zero, Vector3.Zero).When(() => Advice == Tip.Pour);
        Arrow(MG_LINE_PAT_SLIDE, new Vector3(0, 7.5f, 3.4f) + lower, Vector3.Zero)
            .When(() => Advice == Tip.Hurry || (Advice == Tip.Shake && m_iContinousCount == 0));
        m_cmpLinkedYajiTmg00 = Arrow(MG_LINE_PAT_YAJI_TMG_00, new Vector3(0, 8.5f, 14) + lower, new(Upright, Away, 0))
            .When(() => m_iProc is Jump_WaitCamera or Jump_WaitInput);
        m_cmpLinkedYajiTmg01 = Arrow(MG_LINE_PAT_YAJI_TMG_01, new Vector3(0, 8.5f, 14) + lower, new(Upright, Away, 0));
        m_cmpLinkedYajiTmg01.Change(INST_CHANGE_COMMAND.INST_OUT);

        MG_Line Arrow(MG_LINE_PAT_NO pattern, Vector3 place, Vector3 angles)
        {
            var arrow = MG_Line.EntryWithObject(m_objMainParent, pattern);
            arrow.Line360_3D(m_objMainParent.Position + place, pattern, angles);
            return arrow;
        }
    }

    /// <summary>Oils the pan, lights the stove, and lets the food fall.</summary>
    Proc HeatPan()
    {
        m_cmpLinkedConroSwitch?.SetNowPowerDirect(
            IsFriedRice ? _EFF_CONRO_POW_DEF._EFF_CONRO_POW_MAXIMUM : _EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIDDLE);
        m_cmpLinkedConroSwitch?.SetConroUseReverseFire(true);
        SoundManager.playLoopSE(IsFriedRice ? c_seYakuLoop_Kyo : c_seYakuLoop_Chu);
        if (tool_frypan_00_00.GetComponentSub(m_objTool) is { } pan)
        {
            pan.SetObjLinkedMakuActive(true);
            pan.SetMakuDispAnim();
            task_ModelCircleJump.Entry(m_objTool, _dish.PanPlace, 0, c_fFrm_AppOil, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y,
                in_bAutoRelease: true, in_bCheckKinematic: true);
        }

        m_cmpIngred =
            MG049_Ingred.Entry(m_resIngred, m_objTool, m_objMainParent, c_vec3IngredInitPosition, m_resSmokeBofun);
        return PreWaitIngredIn;
    }

    Proc DropFood()
    {
        if (m_cmpIngred.IsPreWait) m_cmpIngred.SetProcPreFall();
        if (!m_cmpIngred.IsWait) return PreWaitIngredIn;

        m_cmpLinkedSmoke.SetStart();
        return IsFriedRice ? PreInIngred : Normal_Wait;
    }

    /// <summary>The food gets its colour with the count that the player has reached.</summary>
    void WatchSauteLevel()
    {
        if (m_bScorch || m_iSauteLevel >= c_iSauteLevelMax) return;
        if (m_iSauteCount >= MG049_Tbl.s_iChangeSauteTbl[m_iSauteLevel]) m_cmpIngred.SetColor(++m_iSauteLevel);
    }

    Proc Finish()
    {
        m_cmpLinkedAreaKira.SetExecute();
        m_fCounter = 0;
        MoveCamera(_dish.NormalView, c_fFrm_ModeChange);
        return CompDirection;
    }
}
