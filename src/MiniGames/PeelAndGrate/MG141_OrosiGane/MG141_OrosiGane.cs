/*
 * Sets up a round of grating and brings its things in. Load picks a variant and loads its data and
 * effects, InitSet lets the item from step select enter, and StartSet copies grater and gratings
 * from the data. PreMainFunc is then called repeatedly and moves s_MoveFlag from SET_INIT to
 * TOUCH_COMMAND, where it returns true and play begins. The variant's p_FallAnimFlag decides
 * whether the gratings lie in the bowl or on the grater.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG141.MOVE_OROSI_GANE_;

namespace Kelu.MiniGames.MG141;

/// <summary>
/// SET_INIT has to stay first: s_MoveFlag has no initial value of its own and so starts at zero.
/// PreMainFunc runs the steps up to TOUCH_COMMAND.
/// </summary>
enum MOVE_OROSI_GANE_
{
    SET_INIT, START_TOOL_IN, START_TOOL_IN2, START_INGRED_IN, TOUCH_COMMAND, MOVE_COMMAND, INGRED_FALL_END_WAIT, END_WAIT, NONE,
    PRE_NG_RECOVERY, NG_RECOVERY,
}

/// <summary>
/// Grating: the food is rubbed to and fro on the grater and becomes smaller as what is below grows. Too many quick strokes make
/// it fly off. This half sets the game up; the others play it.
/// </summary>
public sealed partial class MG141_OrosiGane : CookingGame
{
    public const string DataPrefix = _heslip_Folder.MG + "MG141_";

    /// <summary>The pieces that it takes.</summary>
    public const int INGRED_IN_MAX = 70;

    /// <summary>
    /// Picked by p_CameraNo: cheese uses the first, ginger and garlic the second, which is nearer
    /// and aims lower. 318.6 degrees is 41.4 short of a full turn, the pitch that MG141_Scene gives
    /// the stage.
    /// </summary>
    static readonly MOVE_CAMERA_PARA[] MG141_CameraTbl =
        [new(121.77f, new(0, 5, -9.3f), new(318.6f, 0, 0)), new(98, new(0, 1.4f, -9.3f), new(318.6f, 0, 0))];

    /// <summary>Where the item from step select goes, the bowl, and where praise is shown.</summary>
    public SceneObject p_StartBowlPosObj = null!, p_BowlObj = null!, p_OKPosObj = null!;

    /// <summary>Holds what falls and flies. Its origin is the middle of the bowl's foot.</summary>
    public SceneObject p_Parent3D = null!;

    Camera p_Camera = null!;
    SceneObject? p_BuruBuruData, p_Part_Maru, p_GushaData, p_RecoveryEffect, _spray;
    SceneObject? m_objFileData_ObjItem_Array, s_objTool_Bowl_MENU;
    eff_PT_LightEx p_LineKiraTask = null!;
    MG_Meter p_MeterTask = null!;
    MG_Line s_YajiData = null!;
    /// <summary>
    /// _data is the loaded variant, kept as the pattern; s_BowlIngredTask belongs to its copy in
    /// the scene.
    /// </summary>
    SceneObject _data = null!, s_ToolObj = null!, s_ReturnPointObj = null!;
    MG141_OrosiGane_Tool s_ToolTask = null!;
    MG141_OrosiGane_Ingred s_BowlIngredTask = null!;
    task_ToolIn? s_ToolInTask;
    task_IngredIn? s_IngredInTask;
    string m_strMENUGameSelectName_StartBowl = "";
    MOVE_OROSI_GANE_ s_MoveFlag;

    /// <summary>The food on the grater.</summary>
    public SceneObject s_IngredObj { get; private set; } = null!;

    /// <summary>The ends of a stroke along the grater.</summary>
    public (Vector3 From, Vector3 To) Stroke => (End(s_ToolTask.p_MinPosObj), End(s_ToolTask.p_MaxPosObj));

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        // Gives 0 to 2; variant 1, for example, loads the template ending in MG141_01, which
        // MG141_Scene registers.
        int variant = VariantUpTo(Graters.Variants - 1);
        _data = qzFileIO.LoadObjectOne(new QZ_FILE_PARA($"{DataPrefix}{variant:00}"))!;
        _spray = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._16_00);
        var data = _data.Get<MG141_OrosiGane_Ingred>()!;
        s_YajiData = MG_Line.EntryWithObject(p_Parent3D, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE)
            .When(() => s_MoveFlag == TOUCH_COMMAND, isReminder: true);
        m_strMENUGameSelectName_StartBowl = ItemName(variant);
        m_objFileData_ObjItem_Array =
            Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + m_strMENUGameSelectName_StartBowl);
        qzModel_CameraMain.Set_MoveCameraInfo_MG(MG141_CameraTbl[data.p_CameraNo]);

        p_BuruBuruData = eff_PT_Common.LoadCustomEffect(pPT_EF_BuruBuru);
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha);
        p_RecoveryEffect = eff_PT_Common.LoadCustomEffect(pPT_EF_Recovery);
        p_LineKiraTask = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        p_BowlObj.Active = false;
    }

    protected override void InitSet()
    {
        s_objTool_Bowl_MENU =
            Menu_GameSelect_Item.EntryObjItem(m_strMENUGameSelectName_StartBowl, 1, m_objFileData_ObjItem_Array);
        Menu_GameSelect_Item.SetObjItem_Start(s_objTool_Bowl_MENU, 0, p_StartBowlPosObj);
        Menu_GameSelect_Item.RunObjItem(s_objTool_Bowl_MENU, p_StartBowlPosObj.LocalPosition);
    }

    protected override void StartSet()
    {
        var data = _data.Get<MG141_OrosiGane_Ingred>()!;
        s_ToolObj = data.p_ToolModelData.Copy(Object);
        s_ToolTask = s_ToolObj.Get<MG141_OrosiGane_Tool>()!;
        // Cheese falls, so its gratings hang in the bowl, raised by a p_BowlIngredY of 1; ginger
        // and garlic gather on the grater and move with it.
        s_BowlIngredTask = _data.Copy(data.p_FallAnimFlag ? p_BowlObj : s_ToolObj).At(0, data.p_BowlIngredY, 0)
            .Get<MG141_OrosiGane_Ingred>()!;
        TimeSystem.setLimit((int)data.TIME_LIMIT);
        p_MeterTask.SetMaxAndBlink(INGRED_IN_MAX);
        s_ToolObj.Active = false;
    }

    /// <summary>Bowl, grater and food come one after another.</summary>
    protected override bool PreMainFunc()
    {
        // The item from step select has to arrive first; until then the steps below wait.
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        switch (s_MoveFlag)
        {
            case SET_INIT:
                // Without a bowl s_ToolInTask stays null, and the next step goes straight on to
                // the grater.
                if (s_BowlIngredTask.p_FallAnimFlag) s_ToolInTask = task_ToolIn.Entry(p_BowlObj);
                s_MoveFlag = START_TOOL_IN;
                break;
            case START_TOOL_IN when s_ToolInTask == null || s_ToolInTask.isEnd():
                s_ToolInTask?.Release();
                s_ToolInTask = task_ToolIn.Entry(s_ToolObj);
                s_MoveFlag = START_TOOL_IN2;
                break;
            case START_TOOL_IN2 when s_ToolInTask!.isEnd():
                s_ToolInTask.Release();
                // The food is made only now, as a child of the grater that has finished coming in.
                // The hidden twin keeps the home pose while the other copy is rubbed about.
                s_ReturnPointObj = PutFood().Hidden();
                s_IngredObj = PutFood();
                s_IngredInTask = task_IngredIn.Entry(s_IngredObj);
                MG_IngredName.SetIngredName_RecpeTbl();
                s_MoveFlag = START_INGRED_IN;
                break;
            case START_INGRED_IN when s_IngredInTask!.isEnd():
                s_IngredInTask.Release();
                p_MeterTask.FadeIn(MG_Meter.METER_FADE_DEF);
                s_MoveFlag = TOUCH_COMMAND;
                return true;
        }

        return false;
    }

    /// <summary>From left to right, as the caption says, however the grater lies.</summary>
    protected override void JustStart() =>
        s_YajiData.Line360_MdlFollow_3D(s_IngredObj, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE, new(0, 90, 0));

    protected override void ResultSet()
    {
        base.ResultSet();
        if (s_RescveryTask != null) s_RescveryTask.SetStop();
    }

    /// <summary>
    /// The parent of the gratings is the bowl for cheese and the grater for the others.
    /// </summary>
    protected override SceneObject[] Pictured => [Done > 0 ? s_BowlIngredTask.Object.Parent! : s_ToolObj];

    /// <summary>
    /// Takes just the corner's Z, so that a stroke runs down the middle, and stops at 85% of the
    /// way: for cheese 11 becomes 9.35, so a stroke is 18.7 long.
    /// </summary>
    Vector3 End(SceneObject corner) => s_ToolObj.PointToWorld(0.85f * corner.LocalPosition.Z * Vector3.UnitZ);

    /// <summary>A new copy of the food at its home on the grater.</summary>
    SceneObject PutFood()
    {
        var food = s_BowlIngredTask.p_MainModelObj.Copy(s_ToolObj).At(s_BowlIngredTask.p_BasePosDev);
        food.LocalAngles = new(0, s_BowlIngredTask.p_IngredRY, 0);
        // The width applies to X and Z; the height stays as the copied model has it.
        food.LocalScale = new(s_BowlIngredTask.p_IngredSizeW, food.LocalScale.Y, s_BowlIngredTask.p_IngredSizeW);
        Shrink(food);
        return food;
    }
}
