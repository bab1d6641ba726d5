using static Kelu.Game.TOOL_HANDMIXER_SWITCH_;
using static Kelu.MiniGames.MG061.MOVE_HAND_MIXER_;

namespace Kelu.MiniGames.MG061;

enum Tip { Switch, Stir, Slower, Spilt }

enum MOVE_HAND_MIXER_
{
    PRE_INIT, PRE_START_BOWL_IN, PRE_BOWL_MOVE, PRE_INIT_INGRED_NAME, PRE_INGRED_IN_ANIM, PRE_TOOL_IN_ANIM, SWITCH_COMMAND,
    TOUCH_COMMAND, ROLL_COMMAND, RECOVERY, END_WAIT,
}

/// <summary>
/// Whipping: switch the hand mixer on, slow or fast, and circle around the bowl. Each three quarters of a turn count, those at
/// full speed for more, but whoever stirs too wildly gets it all over the kitchen.
/// </summary>
sealed partial class MG061_HandMixer : CookingGame
{
    public const int ROLL_PLAY_MAX = 90;

    const float PRE_INIT_INGRED_NAME_CNT = 60, PRE_IN_CNT = 30, END_WAIT_CNT = 60;
    const float P_X_START_BOWL = 20, P_Y_MIXER_START = 20, P_Y_MIXER_OUT = 30, P_Y_ROLL_CENTER = 6;
    const float DIV_Y_START_JUNP = 10, DIV_Y_HAND_MIXER_WIND_EFFECT = -8;
    const int MeterSpeed = 2;
    const SE SE_MIXER_DOUSA = SE.SE_MIXER_DOUSA;

    public int p_TimeLimit;
    public float P_X_MIXER_CENTER, P_Z_MIXER_CENTER, DIV_TOOL_MOVE, p_TouchCheckR;
    public SceneObject p_HandMixer = null!, p_RollCenter = null!, p_Part_Maru = null!, p_GushaData = null!, p_WindData = null!;
    public MG_Meter p_MeterTask = null!;

    Camera p_Camera = null!;
    SceneObject p_Bowl = null!, s_YajiObj = null!, _beside = null!;
    SceneObject? s_WindObj, s_BichaData, s_Splash, s_SplashKyou, s_objTool_Bowl_MENU;
    MG061_HandMixer_Ingred s_IngredTask = null!;
    MG061_HandMixer_Bowl s_BowlTask = null!;
    tool_handmixer_00 s_ToolTask = null!;
    MG_Line s_TouchYajiData = null!;
    MOVE_HAND_MIXER_ s_MoveFlag;
    float s_Cnt;

    public TOOL_HANDMIXER_SWITCH_ s_SwitchNo { get; private set; }

    public override int Done => s_ClearNum;

    protected override int Goal => ROLL_PLAY_MAX;

    protected override bool IsBusy => s_MoveFlag == RECOVERY || (s_MoveFlag == END_WAIT && s_Cnt < END_WAIT_CNT);

    public SceneObject FastButton => s_ToolTask.p_Obj_SwitchR;

    public bool IsStirring => s_MoveFlag is TOUCH_COMMAND or ROLL_COMMAND;

    public Tip? Advice => s_MoveFlag switch
    {
        SWITCH_COMMAND => Tip.Switch,
        TOUCH_COMMAND when s_TouchFlag => Tip.Switch,
        TOUCH_COMMAND or ROLL_COMMAND => s_BowlTask.IsAgitated ? Tip.Slower : Tip.Stir,
        RECOVERY => Tip.Spilt,
        _ => null,
    };

    float P_Y_MIXER_BASE => 4.2f + s_IngredTask.p_MainSetY;

    public static string SetPath(int variant) => $"{_heslip_Folder.MG}MG061_{variant:00}";

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        s_IngredTask = qzFileIO.LoadObjectOne(new(SetPath(variant)))!.Get<MG061_HandMixer_Ingred>()!;
        s_BichaData = MG_RecoveryWipe.Load(s_IngredTask.p_BichaType);
        s_Splash = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._01_00);
        s_SplashKyou = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._20_00);
        SoundManager.loadSE(SE_MIXER_DOUSA);
        s_YajiObj = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_ROLL)!;
        s_TouchYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
            .When(() => s_MoveFlag == SWITCH_COMMAND);
    }

    protected override void InitSet()
    {
        s_ToolTask = tool_handmixer_00.GetComp(p_HandMixer)!;
        p_HandMixer.Active = false;
        p_Bowl = s_IngredTask.p_BowlData.Copy(Object);
        s_IngredTask = s_IngredTask.Object.Copy(p_Bowl).Get<MG061_HandMixer_Ingred>()!;
        _beside = WhippingPlace.Lay(Object, keluGameInfo.MG_GET_GAMEPARANUM());
        var seenAt = Vector3.Zero;
        if (s_IngredTask.CheckIsStartBowl())
        {
            p_Bowl.LocalPosition = new(P_X_START_BOWL, 0, 0);
            seenAt = BesideRim;
            foreach (var part in p_Bowl.Children) part.LocalPosition += seenAt;
        }

        string name = ItemName(keluGameInfo.MG_GET_GAMEPARANUM());
        s_objTool_Bowl_MENU = Menu_GameSelect_Item.EntryObjItem(name, 1, Menu_GameSelect_Item.LoadObjItem(name));
        Menu_GameSelect_Item.SetObjItem_Start(s_objTool_Bowl_MENU, 0, p_Bowl);
        Menu_GameSelect_Item.RunObjItem(s_objTool_Bowl_MENU, p_Bowl.LocalPosition + seenAt);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(p_TimeLimit);
        p_MeterTask.SetMaxAndBlink(ROLL_PLAY_MAX, ROLL_PLAY_MAX, true);
    }

    protected override void JustStart()
    {
        s_TouchYajiData.Line360_MdlFollow_3D(s_ToolTask.p_Obj_SwitchR, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH, new(90, 0, 0));
        s_BowlTask = MG061_HandMixer_Bowl.SetAdd(p_Bowl);
        s_BowlTask.SetBowlOutCntMax(NG_PLUS_OUT_CNT_MAX);
        p_RollCenter.LocalPosition = p_RollCenter.LocalPosition.WithY(P_Y_ROLL_CENTER + s_IngredTask.p_MainSetY);
    }

    protected override void Play()
    {
        switch (s_MoveFlag)
        {
            case SWITCH_COMMAND: SwitchOn(); break;
            case TOUCH_COMMAND: AwaitFinger(); break;
            case ROLL_COMMAND: Stir(); break;
            case RECOVERY when s_BichaTask!.CheckEnd(): Recover(); break;
            case END_WAIT: LiftMixer(); break;
        }

        s_IngredTask.Rising = s_MoveFlag == RECOVERY ? 0 : Maths.InverseLerp(0.5f, 1, s_BowlTask.Fullness);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        SoundManager.stopSE(SE_MIXER_DOUSA);
        s_ToolTask.SetSwitchOFF();
        s_IngredTask.SetSiwtchNo(OFF);
    }

    protected override SceneObject[] Pictured => [p_Bowl];
}
