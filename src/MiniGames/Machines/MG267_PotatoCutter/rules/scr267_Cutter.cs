using static Kelu.Game.CHARGE_COMMAND_END_STATUS;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG267;

/// <summary>How a press went: too weak, right or too strong.</summary>
enum eMG267_FRY_MODE { NONE, NORMAL, STRONG }

/// <summary>Turns the player's strokes into one press of the machine, and plays what comes of it.</summary>
sealed class scr267_Cutter : Component
{
    public const int CHARGE_MAX = 10, CHARGE_MAX_OVER = 14;

    /// <summary>
    /// Where strokes count, in design units: wider than by default, so that the lever can be dragged by its grip, too.
    /// </summary>
    const int TouchWidth = 700;

    const float CHARGE_ROT = -90, CHARGE_STAND = 90, ANIM_PER = 0.3f;
    const float ANIM_SPEED_NONE = 0.5f, ANIM_SPEED_NORMAL = 0.8f;
    const float MOVE_FRAME_NONE = 20, MOVE_FRAME_NORMAL = 17.5f, MOVE_FRAME_STRONG = 7.5f;
    const float CAMERA_SHAKE_RATIO = 0.7f, CAMERA_SHAKE_FRAME = 40;
    const float FALL_FRAME = 20, JUMP_FRAME = 60, BOFUN_FRAME = 20, BOFUN_TIME = 1f / 6;
    const float EFF_SHOCK_ROT = 45, EFF_SHOCK_DIV = 60, EFF_FRAME = 4, EFF_EMITTER_RATIO = 20;
    const int EFF_SHOCK_NUM = 3;
    const SE SE_BOFUN = SE.SE_WD1_KYOTSU_BOFUN, SE_FALL = SE.SE_KYOTSU_OTOSU_HANNYOU, SE_CUTER = SE.SE_KYOTSU_FRYING_PAN_KAESU;
    const SE SE_CUT = SE.SE_TOKOROTEN_LEVER_OSU, SE_WEAK = SE.KELU4_MGCOM_BOYON, SE_CHARGE = SE.SE_GNOCCHI_TSUKURU_TSUBUSU;
    const SE SE_FRY = SE.SE_EVENT_CHARA_TOBIDASU;

    static readonly Vector3 CAMERA_SHAKE_VEC = new(1, 1, 0), EFF_SHOCK_POS = new(230, -100, 0);
    static readonly Vector3 FALL_POS_UP = new(0, 50, 0), JUMP_POS = new(-160, 100, 0), JUMP_ROT = new(0, 0, -1440);
    static readonly Vector3 BOFUN_SCALE = new(1.1f, 0.9f, 1.1f), BOFUN_SCALE2 = new(0.9f, 1.1f, 0.9f);

    public SceneObject OBJ_CUTTER = null!;

    /// <summary>Where the guide to the strokes stands.</summary>
    public SceneObject LOCATER_LINE = null!;

    /// <summary>
    /// Something is being shown that must not be cut short. Who waits for it takes over a frame later, and clears this then.
    /// </summary>
    public bool m_bDirection;

    tool_p_cutter_00_00 m_scrCutter = null!;
    MG_Line m_scrMGLine_Charge = null!, m_scrMGLine_Slide2 = null!, m_scrMGLine_Yubi = null!;
    SceneObject m_ChargeCommandEffectData = null!, m_resEffGusha = null!, m_resEffSmoke = null!, m_resEffShock = null!;
    task_ChargeCommand? m_scrCharge;

    public eMG267_FRY_MODE m_eMode { get; private set; }

    public int? Charge => m_scrCharge == null ? null : m_scrCharge.GetCommandNum();

    public Tip? Advice => Charge switch
    {
        null => null,
        >= CHARGE_MAX => Tip.Stop,
        > CHARGE_MAX / 2 => Tip.More,
        _ => Tip.Pump,
    };

    public SceneObject Outlet => m_scrCutter.Get_Locater(eTOOL_P_CUTTER_LOCATER.POTATO_01)!;

    /// <summary>The share of the press that shows: it follows the pulse of each stroke, more so with a higher charge.</summary>
    float AnimPer => ANIM_PER * Math.Max(0, Maths.Sin(
        180f * m_scrCharge!.GetCommandNum() / CHARGE_MAX * m_scrCharge.GetAnimCnt() / m_scrCharge.GetOneAnimCntMax()));

    public static void LoadSound() => SoundManager.loadSE(SE_BOFUN, SE_CUTER, SE_CUT, SE_CHARGE);

    public void Set_Parent(SceneObject model) => model.SetParent(m_scrCutter.Get_Locater(eTOOL_P_CUTTER_LOCATER.MOVE));

    public void Set_End()
    {
        StopRoutines();
        m_bDirection = false;
        EndCharge();
    }

    /// <summary>Back onto the table from above.</summary>
    public IEnumerator<Wait> DropIn()
    {
        m_scrCutter.Set_PlayAnim(eTOOL_P_CUTTER_ANIM.NONE);
        OBJ_CUTTER.At(FALL_POS_UP).Turned(0, 0, 0);
        var fall = task_ModelCircleJump.Entry(OBJ_CUTTER, Vector3.Zero, 0, FALL_FRAME)!;
        SoundManager.playSE(SE_FALL);
        yield return Wait.Until(fall.Finish);
        task_Bofun.Entry(Object, OBJ_CUTTER, BOFUN_SCALE, BOFUN_SCALE2, BOFUN_TIME, SE_BOFUN, 0, true);
        SoundManager.playSE(SE_BOFUN);
        yield return Frames(2 * BOFUN_FRAME);
    }

    /// <summary>Counts strokes until the player rests or overdoes it.</summary>
    public IEnumerator<Wait> Pump()
    {
        m_scrCharge = task_ChargeCommand.EntryTask_XRoll(SceneCameras.Main, LOCATER_LINE, CHARGE_ROT, CHARGE_STAND, CHARGE_MAX,
            m_scrMGLine_Charge, m_scrMGLine_Slide2, m_ChargeCommandEffectData, CHARGE_MAX_OVER);
        m_scrCharge.SetYubi(m_scrMGLine_Yubi);
        m_scrCharge.GetCheckTask()!.qzSetCheckLineCommandStartTouchWid(TouchWidth);
        yield return Wait.Until(m_scrCharge.CheckJustPlay);

        m_bDirection = true;
        while (m_scrCharge.CheckJustPlay() || (m_scrCharge.GetEndStatus() == NONE && !m_scrCharge.CheckAnimEnd()))
        {
            m_scrCutter.Set_ParAnim(AnimPer);
            yield return Wait.Frame;
        }

        m_eMode = m_scrCharge.GetEndStatus() switch
        {
            NG => eMG267_FRY_MODE.STRONG,
            OK => eMG267_FRY_MODE.NORMAL,
            _ => eMG267_FRY_MODE.NONE,
        };
        EndCharge();
    }

    /// <summary>The potato is stronger.</summary>
    public IEnumerator<Wait> PressWeakly()
    {
        Press(eTOOL_P_CUTTER_ANIM.NORMAL, ANIM_SPEED_NONE);
        yield return Frames(MOVE_FRAME_NONE);

        m_scrCutter.Set_StopAnim();
        ShowBlow();
        var shake = qzMoveCamera.Entry_Shake(SceneCameras.Main, CAMERA_SHAKE_VEC, CAMERA_SHAKE_FRAME)!;
        SoundManager.playSE(SE_WEAK);
        yield return Wait.Until(shake.Finish);
        m_scrCutter.Set_ReturnAnim();
        yield return Wait.Until(m_scrCutter.IsEnd);
        if (!TimeSystem.isLimitEnd()) Caption.Say(Tip.TooWeak);
    }

    public IEnumerator<Wait> PressThrough()
    {
        Press(eTOOL_P_CUTTER_ANIM.NORMAL, ANIM_SPEED_NORMAL);
        yield return Frames(MOVE_FRAME_NORMAL);
        SoundManager.playSE(SE_CUT);
    }

    /// <summary>The machine flies away through the upper right corner, smoking.</summary>
    public IEnumerator<Wait> BlowUp()
    {
        Caption.Say(Tip.TooStrong);
        Press(eTOOL_P_CUTTER_ANIM.STRONG, ANIM_SPEED_NORMAL);
        yield return Frames(MOVE_FRAME_STRONG);

        m_scrCutter.Set_StopAnim();
        ShowBlow();
        var flight = task_ModelCircleJump.Entry(OBJ_CUTTER, JUMP_POS, 0, JUMP_FRAME)!;
        flight.SetRotate(JUMP_ROT);
        SoundManager.playSE(SE_FRY);
        var shake = qzMoveCamera.Entry_Shake_DivRatio(SceneCameras.Main, CAMERA_SHAKE_RATIO, CAMERA_SHAKE_FRAME)!;
        var smoke = task_EffContinue.Entry(OBJ_CUTTER, m_resEffSmoke, EFF_FRAME)!;
        smoke.Set_Particle_ER(EFF_EMITTER_RATIO);
        var corner = new Vector3(Screen.Width / 2 - 140, 190, defineApl.Z_EFF);
        var mark = eff_Gusha.Entry(m_resEffGusha, corner, in_eDirect: eEF_GUSHA_DIRECT.DL)!;
        yield return Wait.Until(flight.Finish);
        smoke.Release();
        yield return Wait.Until(() => shake.Get_End() && mark == null);
        shake.Release();
    }

    protected override void OnStarted()
    {
        m_scrCutter = tool_p_cutter_00_00.Get_Component(OBJ_CUTTER)!;
        (m_scrMGLine_Charge, m_scrMGLine_Slide2, m_scrMGLine_Yubi) =
            (Arrow(MG_LINE_PAT_CHARGE_00), Arrow(MG_LINE_PAT_SLIDE_2), Arrow(MG_LINE_PAT_TOUCH));
        m_ChargeCommandEffectData = task_ChargeCommand.LoadCommandEffect();
        m_resEffGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_resEffShock = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        m_resEffSmoke = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_02_00)!;
    }

    static Wait Frames(float count) => Wait.Seconds(count / qzSysDef._FPS_UPDATE);

    MG_Line Arrow(MG_LINE_PAT_NO pattern) => MG_Line.EntryWithObject(Object.Parent, pattern);

    void EndCharge()
    {
        if (m_scrCharge != null) m_scrCharge.ReleaseTask(true);
        m_scrCharge = null;
    }

    void Press(eTOOL_P_CUTTER_ANIM how, float speed)
    {
        m_scrCutter.Set_AnimSpeed(speed);
        m_scrCutter.Set_PlayAnim(how);
        SoundManager.playSE(SE_CUTER);
    }

    void ShowBlow() => eff_EF_Shock_00.SetInit(
        m_resEffShock, EFF_SHOCK_POS, EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, EFF_SHOCK_ROT, EFF_SHOCK_DIV, EFF_SHOCK_NUM);
}
