using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG128.MOVE_MIXER_;

namespace Kelu.MiniGames.MG128;

enum Tip { Hold, LetGo, Rattle, Press, Refit }

enum MOVE_MIXER_
{
    PRE_INGRED_SET, PRE_INGRED_IN, PRE_FUTA_IN, PRE_FUTA_IN_END_WAIT, COMMAND_SWITCH_OFF, COMMAND_SWITCH_ON, RECOVERY,
    RECOVERY_END_CAMERA, END_WAIT,
}

/// <summary>
/// Mixing: hold the switch until everything is smooth. After a while the lid begins to rattle; then one must let go and press it
/// shut, or it flies off and has to be put back.
/// </summary>
sealed partial class MG128_Mixer : CookingGame
{
    public const int CLEAR_MAX = 900;

    /// <summary>The usual view of either mixer, and that in which the lid is put back.</summary>
    public static readonly MOVE_CAMERA_PARA BaseCamera = new(128.5901f, new(0, 14.2f, -1.6f), new(340.7f, 0.4f, 0));
    static readonly MOVE_CAMERA_PARA OutCamera = new(142.13f, new(-13.1f, 14.5f, -2), new(336.3f, 358.8f, 0));

    public int p_TimeLimit;

    /// <summary>Where the splat appears, seen from the lid that has landed.</summary>
    public Vector3 GUSHA_POS_OFS;

    Camera p_Camera = null!;
    SceneObject p_GushaData = null!;
    SceneObject? p_RecoveryEffect, _item;
    MG_Meter p_MeterTask = null!;
    eff_PT_LightEx p_LineKiraTask = null!;
    MG_Line s_SwitchArrow = null!, s_LidArrow = null!;
    SceneObject s_LidData = null!;
    tool_mixer_Base s_MixerTask = null!;
    MG128_Mixer_Ingred s_IngredTask = null!;
    MOVE_MIXER_ s_MoveFlag;
    float s_Cnt;

    float s_ClearNum;
    readonly HeldOn _heldOn = new();

    /// <summary>The frames for which it has mixed.</summary>
    public override int Done => (int)s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is RECOVERY or RECOVERY_END_CAMERA && !IsLidOff;

    public bool IsLidOff => s_MoveFlag == RECOVERY && !s_RecoveryTask!.IsDirection();

    public bool IsLidLoose => s_MoveFlag is COMMAND_SWITCH_OFF or COMMAND_SWITCH_ON && s_FutaCnt >= WarningStart;

    public bool CanMix => s_MoveFlag is COMMAND_SWITCH_OFF or COMMAND_SWITCH_ON;

    public SceneObject Switch => s_MixerTask.GetFutaSwitchObj() ?? s_MixerTask.GetSwitchObj();

    /// <summary>Where the lid is best pressed, where it belongs, and the one that has flown off.</summary>
    public SceneObject LidPlace => s_MixerTask.GetFutaYajiPosObj();
    public SceneObject Lid => s_MixerTask.GetFutaObj()!;
    public SceneObject FallenLid => s_RecoveryTask!.Object;

    public Tip? Advice => _heldOn.IsInVain(s_MoveFlag == COMMAND_SWITCH_OFF) ? Tip.LetGo : s_MoveFlag switch
    {
        COMMAND_SWITCH_OFF or COMMAND_SWITCH_ON when !IsLidLoose => Tip.Hold,
        COMMAND_SWITCH_ON when !_wasLidLoose => Tip.Rattle,
        COMMAND_SWITCH_OFF or COMMAND_SWITCH_ON => Tip.Press,
        RECOVERY when IsLidOff => Tip.Refit,
        _ => null,
    };

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_RecoveryEffect = eff_PT_Common.LoadCustomEffect(pPT_EF_Recovery);
        p_LineKiraTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        SoundManager.loadSE(SE.SE_MIXER_DOUSA);
        s_SwitchArrow = Arrow().When(() => s_MoveFlag == COMMAND_SWITCH_OFF && !IsLidLoose, isReminder: true);
        s_LidArrow = Arrow().When(() => IsLidLoose && !s_FirstFutaTouchFlag);
    }

    protected override void InitSet()
    {
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        var contents = qzFileIO.LoadObjectOne(new(MG128_Mixer_Ingred.Path(variant)))!;
        int mixer = contents.Get<MG128_Mixer_Ingred>()!.p_MixerItemNo;
        var machine = Tool_Common.Load(eRES_TOOL_COMMON.tool_mixer_00 + mixer)!.Copy(Object);
        s_MixerTask = tool_mixer_Base.GetMixerComponent(machine)!;
        s_LidData = Tool_Common.Load(eRES_TOOL_COMMON.tool_mixer_futa_00 + mixer)!;
        s_IngredTask = contents.Copy(machine).Get<MG128_Mixer_Ingred>()!;
        _item = PutOutItem(ItemName(variant), machine);
        PutOutItem($"MENU_GameSelect_mixer_{mixer:00}", machine);
    }

    protected override void StartSet()
    {
        s_MixerTask.InitFutaModel(s_LidData);
        Lid.LocalPosition = new(0, DIV_Y_FUTA_IN, 0);
        s_MixerTask.SetSwitchCollis();
        s_MixerTask.SetFutaCollis();
        p_MeterTask.SetMaxAndBlink(CLEAR_MAX, CLEAR_MAX, true);
        DrawLidLimit();
        TimeSystem.setLimit(p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        s_MoveFlag = RunIntro();
        return s_MoveFlag == COMMAND_SWITCH_OFF;
    }

    protected override void JustStart()
    {
        s_SwitchArrow.Line360_MdlFollow_3D(Switch, MG_LINE_PAT_PRESS, new(90, 0, 0));
        s_LidArrow.Line360_MdlFollow_3D(LidPlace, MG_LINE_PAT_PRESS, new(90, 0, 0));
    }

    protected override void Play() => s_MoveFlag = RunStep();

    protected override void ResultSet()
    {
        base.ResultSet();
        StopMotor();
    }

    protected override SceneObject[] Pictured => [s_MixerTask.Object];

    MG_Line Arrow() => MG_Line.EntryWithObject(Object, MG_LINE_PAT_PRESS);
}
