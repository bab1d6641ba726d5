using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG052;

enum Tip { Roll, Longer }

/// <summary>
/// Rolling out dough: holding it brings the rolling pin, and every stroke over it makes it longer. Some recipes need one large
/// sheet, others several small ones in a row. This file sets the stage.
/// </summary>
sealed partial class MG052_Nobasu : CookingGame
{
    const int Variants = 5, ChangingVariant = 4;
    const float P_Y_INGRED_FALL_START = 50, P_Y_INGRED_FALL_END = 0.4f;

    static readonly Vector3 TOOL_POS = new(0, 3, 0);

    /// <summary>By variant.</summary>
    public SceneObject[] p_FileData = [];

    /// <summary>What the item from step select turns into, and the parent of the dough.</summary>
    public SceneObject p_StartBowl = null!, p_Parent3D = null!;

    /// <summary>What is rolled out already, where there are several.</summary>
    public Gathering RolledOut = null!;

    /// <summary>The lumps that are still to come, beside the table's middle.</summary>
    public SceneObject[] Waiting = [];

    Camera p_Camera = null!;
    SceneObject _dough = null!, p_Part_Maru = null!, p_IngredMoveData = null!;
    SceneObject? s_objTool_Bowl_MENU;
    MG_Meter? p_MeterTask;
    MG_Line s_YajiData = null!, s_TouchYajiData = null!;
    RollingPin _pin = null!;

    /// <summary>How many doughs are to be rolled out.</summary>
    public int s_DoughNum { get; private set; } = 5;

    public override int Done => CheckMultiNorma ? s_ClearCnt : s_OneCommandCnt;

    protected override int Goal => CheckMultiNorma ? s_DoughNum : s_OneCommandMax;

    protected override bool IsBusy => s_MoveFlag is not (MOVE_NOBASU_.COMMAND or MOVE_NOBASU_.NONE);

    bool CheckMultiNorma => s_DoughNum > 1;

    /// <summary>Whether the doughs take turns in two looks.</summary>
    public static bool IsChanging() => keluGameInfo.MG_GET_GAMEPARANUM() == ChangingVariant;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        _dough = p_FileData[VariantUpTo(Variants - 1)];
        s_DoughNum = MG052_Nobasu_Ingred.GetTask(_dough).p_DoughNum;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => IsRolling && s_TouchFlag && s_PreCommandSign == 0);
        s_TouchYajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_PRESS)
            .When(() => IsRolling && !s_TouchFlag, isReminder: true);
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_IngredMoveData = MG_IngredMove.Load()!;
        MG_Count.Load(m_objMainParent2D);
        if (!CheckMultiNorma) p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_objTool_Bowl_MENU = PutOutItem(ItemName(VariantUpTo(Variants - 1)), p_StartBowl);
        MG_Count.SetInit(CheckMultiNorma ? s_DoughNum : 0);
    }

    protected override void StartSet()
    {
        var pin = Tool_Common.Load(eRES_TOOL_COMMON.tool_nobasu_00)!.Copy(Object).At(TOOL_POS).AsMover();
        _pin = pin.Add<RollingPin>();
        pin.Add<ReachingHand>();
        pin.Active = false;
        TimeSystem.setLimit((int)MG052_Nobasu_Ingred.GetTask(_dough).p_TimeLimit);
    }

    /// <summary>The first dough lies there when the count-down begins, so that one sees what to press.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        Advance();
        return IsRolling;
    }

    protected override SceneObject[] Pictured =>
        CheckMultiNorma && s_ClearCnt > 0 ? [RolledOut.Object] : s_EndIngredObj.Length > 0 ? s_EndIngredObj : [s_IngredObj!];

    protected override bool EndsAside => CheckMultiNorma;
}
