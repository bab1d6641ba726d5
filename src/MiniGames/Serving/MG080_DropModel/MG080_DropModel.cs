using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG080.MOVE_DROP_MODEL_;

namespace Kelu.MiniGames.MG080;

enum Tip { Flick, TooSlow, TooFast, MuchTooFast }

/// <summary>
/// Turning puddings out: a flick from the mould to the dish. Only at the right speed does the pudding land whole. A slow one
/// leaves it in its mould, a fast one breaks it, and an even faster one sends it flying. This file sets the stage.
/// </summary>
sealed partial class MG080_DropModel : CookingGame
{
    public const int CLEAR_MAX = 5;

    const int CHALLENGE_TIME = 1200;
    const float P_Y_DROP_MODEL_DISH = 0.5f, DIV_Y_DROP_MODEL_DISH_ON = 2;
    const float DIV_DROP_MODEL_START = 14, DIV_DROP_MODEL_SWING_MOVE = 4;
    const float DROP_MODEL_MAIN_SCALE = 0.5f, DishSize = 0.8f, PutDownSeconds = 0.4f;

    /// <summary>The way of the swing, and the mould's tilt, which points its opening that way.</summary>
    const float DROP_MODEL_MOVE_R = 292.5f, DROP_MODEL_ROTATE_R = DROP_MODEL_MOVE_R + 90;

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(115, new(0, 9.2f, -4), new(340, 0, 0));
    static readonly MOVE_CAMERA_PARA NEAR_CAMERA_DATA = new(54.43077f, new(0, 5, -2.5f), new(340, 0, 0));

    /// <summary>Where the pudding lands, and the mould's place before and after its swing.</summary>
    static readonly Vector3 Landing = new(0, P_Y_DROP_MODEL_DISH + DIV_Y_DROP_MODEL_DISH_ON, 0);
    static readonly Vector3 s_StartPos = Landing - Along(DIV_DROP_MODEL_START);
    static readonly Vector3 s_SwingAfterPos = s_StartPos + Along(DIV_DROP_MODEL_SWING_MOVE);

    public SceneObject PuddingInMould = null!, WholePudding = null!, BrokenPudding = null!;
    public FinishedRow Finished = null!;
    public int p_TimeLimit;

    Camera p_Camera = null!;
    SceneObject _mouldTemplate = null!, _dishTemplate = null!, _pudding = null!, _mould = null!, _dish = null!;
    SceneObject p_EffGushaData = null!, p_MaruData = null!;
    SceneObject? p_IngredMoveData, _item;

    /// <summary>The dish with the last pudding that landed whole.</summary>
    SceneObject? _served;

    eff_PT_LightEx s_EffectTask = null!;
    MG_Line s_YajiData = null!;
    bool s_FirstYajiFlag;

    /// <summary>Without the hand that holds it.</summary>
    public SceneObject Mould => _mould.Children[0];

    public SceneObject Dish => _dish;

    /// <summary>An empty mould still hangs in the air where it was swung.</summary>
    protected override SceneObject[] Pictured =>
        _served is { } served ? [served] : IsWaitingForFlick ? [_dish, _mould] : [_dish];

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_SPEED);
        _mouldTemplate = Tool_Common.Load(eRES_TOOL_COMMON.tool_pudding_type_00_00)!;
        _dishTemplate = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_03)!;
        p_EffGushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_IngredMoveData = MG_IngredMove.Load();
        s_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        SoundManager.loadSE(SE.SE_EVENT_CHARA_TOBIDASU);
    }

    protected override void InitSet()
    {
        SetDropModelMainModel();
        _mould.Active = _dish.Active = false;
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), Object.AddChild("Start"));
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_IngredMove == null && s_MoveFlag == COMMAND)
        {
            _dish.Active = true;
            s_IngredMove = MG_IngredMove.Entry(_dish, IN);
            s_MoveFlag = NEXT_IN_MAIN_WAIT;
        }

        s_MoveFlag = RunStep();
        return s_MoveFlag == COMMAND;
    }

    protected override void JustStart() => SetDropModelCommandTask();

    /// <summary>The hand puts down a mould that is still full.</summary>
    protected override void ResultSet()
    {
        base.ResultSet();
        if (!IsWaitingForFlick) return;
        Tween.MoveToLocal(_mould, Landing, PutDownSeconds, Ease.InOutSine);
        Tween.TurnToLocal(_mould, Vector3.Zero, PutDownSeconds, Ease.InOutSine);
    }

    /// <summary>Along the way from the mould to the dish.</summary>
    static Vector3 Along(float length) => new(length * Maths.Cos(DROP_MODEL_MOVE_R), length * Maths.Sin(DROP_MODEL_MOVE_R), 0);

    /// <summary>A full mould in a hand, and an empty dish.</summary>
    void SetDropModelMainModel()
    {
        _mould = _mouldTemplate.Copy(Object).AsMover();
        _mould.At(s_StartPos).Turned(0, 0, DROP_MODEL_ROTATE_R).Scaled(DROP_MODEL_MAIN_SCALE);
        _pudding = PuddingInMould.Copy(_mould).At(0, 0, 0);
        _dish = _dishTemplate.Copy(Object).At(0, P_Y_DROP_MODEL_DISH, 0).Scaled(DishSize).AsMover();
    }

    /// <summary>Waits for a flick from the mould to the dish, and shows its arrow.</summary>
    void SetDropModelCommandTask()
    {
        s_TouchCommandTask = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_ModelPosRot(Object, _mould, _dish, true);
        s_TouchCommandTask.s_pCamera = p_Camera;
        s_TouchCommandTask.SetStartSpdCheck();
        if (s_FirstYajiFlag)
        {
            s_TouchCommandTask.qzPassLineCommandYaji(s_YajiData);
            return;
        }

        s_TouchCommandTask.qzSetLineCommandYaji(MG_LINE_PAT_NO.MG_LINE_PAT_SPEED, s_YajiData);
        s_YajiData.StretchTo(_dish.Position);
        s_FirstYajiFlag = true;
    }
}
