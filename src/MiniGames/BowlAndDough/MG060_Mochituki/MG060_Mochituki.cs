using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG060.MG060_MOVE;

namespace Kelu.MiniGames.MG060;

enum Tip { Pound, Ouch }

enum MG060_MOVE { PRE_FALL_ANIM, PRE_BOFUN_ANIM, COMMAND, ATTACK_ANIM, NG_ANIM_HAND, LAST_HAND_WAIT, END_WAIT, END }

/// <summary>
/// Pounding rice cake: every click swings the pestle, and after every blow a helping hand turns the rice, which the next
/// blow must not meet. A steady rhythm makes both faster. This file sets the stage.
/// </summary>
sealed partial class MG060_Mochituki : CookingGame
{
    /// <summary>How far above its place the rice begins to fall.</summary>
    const float P_Y_BASE_START = 30;

    const float INGRED_IN_CNT = 30, BOFUN_ANIM_CNT = 0.1f, START_CAMERA_CNT = 120;

    /// <summary>In frames, for a recipe and for a challenge.</summary>
    const int TimeLimit = 2700, CHARANGE_TIME = 3600;

    /// <summary>The variant that is played for points; it looks the same.</summary>
    const int Challenge = 1;

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.2f), BOFUN_MIN_SCALE = new(0.9f);

    /// <summary>Where the pestle strikes, above the rice's own place.</summary>
    static readonly Vector3 RiceTop = new(0, 13, 0);

    public SceneObject p_IngredData = null!;

    /// <summary>The camera during play; while the rice falls it is further away.</summary>
    public MOVE_CAMERA_PARA BASE_CAMERA_DATA = null!;

    SceneObject _mortar = null!, Rice = null!, s_Kine = null!;
    SceneObject s_SmokeEffectData = null!, s_ShockEffect = null!, s_KiraParticle = null!;
    SceneObject? s_objTool_Bowl_MENU;
    Animator _swing = null!;
    PoundedRice _rice = null!;
    MG060_Mochituki_Hand s_HandTask = null!;
    MG_Line s_YajiData = null!;
    MG_Meter? s_MeterTask;
    eff_PT_LightEx? SpreadTask;
    task_Bofun m_scrBofun = null!;

    /// <summary>Where the pestle strikes.</summary>
    public SceneObject Top { get; private set; } = null!;

    static Camera p_Camera => qzModel_CameraMain.Get_clsCamera()!;

    protected override void Load()
    {
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => IsSafe, isReminder: !IsChallenge);
        s_SmokeEffectData = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!;
        s_ShockEffect = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        s_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        if (IsChallenge) SpreadTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        else s_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _mortar = Tool_Common.Load(eRES_TOOL_COMMON.tool_usu_00)!.Copy(Object).At(0, 0, 0);
        Rice = p_IngredData.Copy(_mortar.Get<tool_usu_00>()!.GetIngredPosObj()).At(0, P_Y_BASE_START, 0);
        Top = Rice.AddChild("Top", RiceTop);
        _rice = Rice.Get<PoundedRice>()!;
        s_objTool_Bowl_MENU = PutOutItem(ItemName(VariantUpTo(Challenge)), Rice);
    }

    protected override void StartSet()
    {
        s_HandTask = MG060_Mochituki_Hand.SetInit(Rice.Parent!, RiceTop, _rice);
        s_Kine = Tool_Common.Load(eRES_TOOL_COMMON.tool_kine_00)!.Copy(Object).At(RiceTop);
        _swing = s_Kine.Get<Animator>()!;
        qzModelAnim_Mecanim.SetStop(_swing);
        s_MeterTask?.SetMaxAndBlink(CLEAR_MAX);
        TimeSystem.setLimit(IsChallenge ? CHARANGE_TIME : TimeLimit);
    }

    /// <summary>The rice falls into the mortar.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        if (s_MoveFlag == PRE_FALL_ANIM)
        {
            Fall();
            return false;
        }

        if (!m_scrBofun.isEnd()) return false;
        m_scrBofun.Release(true);
        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, START_CAMERA_CNT);
        Enter(COMMAND);
        return true;
    }

    protected override void JustStart() => s_YajiData.Line_MdlPos(Top, MG_LINE_PAT_TOUCH);

    protected override SceneObject[] Pictured => [_mortar];

    void Enter(MG060_MOVE step) => (s_MoveFlag, s_Cnt) = (step, 0);

    void Fall()
    {
        if (s_Cnt == 0) SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), INGRED_IN_CNT);
        Rice.At(0, P_Y_BASE_START * (1 - s_Cnt / INGRED_IN_CNT), 0);
        if (s_Cnt < INGRED_IN_CNT) return;

        m_scrBofun = task_Bofun.Entry_Relative(
            Rice, Rice, BOFUN_MAX_SCALE, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_NONE, 0, false);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        Enter(PRE_BOFUN_ANIM);
    }
}
