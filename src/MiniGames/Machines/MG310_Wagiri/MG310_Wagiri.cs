using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG310.MG310_MOVE;

namespace Kelu.MiniGames.MG310;

enum Tip { Press, Spare, TooSoon, Late, Squashed }

enum MG310_MOVE { COMMAND, DOWN_ANIM, UP_ANIM, OK_WAIT, NG_WAIT }

/// <summary>
/// Pineapples drop into a slicer, which is to be pressed shut while one lies in it: neither sooner nor on a duck. Each cut makes
/// them come faster.
/// </summary>
sealed partial class MG310_Wagiri : CookingGame
{
    public const int CLEAR_MAX = 8;
    const float P_X_2D_QUES_YAJI = 45;
    const string SlicerItem = "MENU_GameSelect_wagiri_00";

    public int p_TimeLimit;
    public SceneObject p_IngredData = null!;

    /// <summary>The one that waits on the table.</summary>
    public SceneObject Supply = null!;

    /// <summary>On a plate out of sight, a ring for each cut.</summary>
    public SceneObject[] Served = [];

    /// <summary>The height of the question mark beside the arrow.</summary>
    public float DIV_Y_QUES_YAJI;

    SceneObject p_ToolObj = null!, p_NGIngredData = null!, p_MaruData = null!, p_GushaData = null!;
    SceneObject s_MeterData = null!, s_MeterIconData = null!;
    SceneObject? _item;
    MG_Line s_YajiData = null!;
    tool_wagiri_Base s_ToolTask = null!;
    qzTouchCheck_Line s_LineCommand = null!;
    MG310_MOVE s_MoveFlag;
    bool _hasTried, _isLate;

    public SceneObject LidHandle => s_ToolTask.GetYajiPosObj();

    public bool CanPress => s_MoveFlag == COMMAND;

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => !CanPress || Dropped is { IsLeaving: true };

    /// <summary>What is in the slicer, or on the way there.</summary>
    public MG310_Wagiri_Ingred? Dropped => s_IngredTask != null ? s_IngredTask : null;

    public Tip? Advice => s_MoveFlag switch
    {
        NG_WAIT => _squashed == MG310_INGRED_KIND.NG ? Tip.Squashed : Tip.TooSoon,
        _ when Dropped is { s_KindNo: MG310_INGRED_KIND.NG } => Tip.Spare,
        _ => _isLate ? Tip.Late : Tip.Press,
    };

    protected override void Load()
    {
        // It never leads to a mistake: it is there only while a press is right.
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S)
            .When(() => CanPress && Dropped is { IsWaiting: true, s_KindNo: MG310_INGRED_KIND.OK });
        s_MeterIconData = MG_Meter.loadIcon(MG_METER_ICON_ENUM.CLOCK);
        s_MeterData = MG_Meter.Load(eMeterNo.MG_Meter_24_00);
        p_NGIngredData = MG_Enemy.Load(ENEMY_TYPE.MG_enemy_01_00)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        p_ToolObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_wagiri_00)!.Copy(Object);
        _item = PutOutItem(ItemName(0), p_ToolObj);
        PutOutItem(SlicerItem, p_ToolObj);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        s_ToolTask = tool_wagiri_Base.GetComponentSub(p_ToolObj)!;
        return true;
    }

    protected override void JustStart()
    {
        s_ToolTask.SetColliderON();
        s_LineCommand =
            qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(s_ToolTask.GetCutObj(), 270, StartJustTouchFlag: false);
        s_YajiData.Line360_MdlFollow_3D(LidHandle, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, new(90, 0, 0));
        s_LineCommand.qzPassLineCommandYaji(s_YajiData);
        s_YajiData.setIcon(P_X_2D_QUES_YAJI, DIV_Y_QUES_YAJI);
    }

    protected override void Play()
    {
        s_MoveFlag = RunStep();
        if (Dropped is { s_HitFlag: true }) SetNGFunc();
        SeeMiss();
        if (IsDropDue()) Drop();
    }

    /// <summary>
    /// One is late until the next pineapple lies there. Who did something in time, but not the right thing, has to read again what
    /// that is.
    /// </summary>
    void SeeMiss()
    {
        if (Dropped is { IsMissed: true }) _isLate = !_hasTried;
        else if (Dropped is { IsWaiting: true }) (_isLate, _hasTried) = (false, _hasTried || qzInput.IsTpDat());
        else _hasTried = false;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        Dropped?.SetTimeEndFunc();
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? Served[0].Parent! : Supply];
}
