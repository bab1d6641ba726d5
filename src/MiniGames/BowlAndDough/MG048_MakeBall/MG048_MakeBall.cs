using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG048;

enum Tip { Take, Top, Roll }

/// <summary>
/// Rolling balls: a portion is dragged from the bowl onto the open hand, perhaps with something to wrap in it, and circling
/// fingers make it round. This file sets the stage.
/// </summary>
sealed partial class MG048_MakeBall : CookingGame
{
    public const int CLEAR_MAX = 5;

    const float DishSize = 0.42f;

    /// <summary>To the player, and out of the picture.</summary>
    const float HandsWayOut = 38;

    public static readonly MOVE_CAMERA_PARA BOWL_CAMERA_DATA = new(85.6955f, new(-2.7f, 5.9f, -5.5f), new(292.4f, 0, 0));
    static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(71.8f, new(0, 4.8f, -2.8f), new(292.4f, 0, 0));
    static readonly Vector3 HAND_POS = new(0, 8, 0), HAND_ROT = new(0, 15, 0);
    static readonly Vector3 BOWL_POS = new(-10, 0, -10);
    static readonly Vector3 DISH_POS = new(-11, 7, 2), DISH_SET_POS = new(5, 3, 0);

    /// <summary>By variant.</summary>
    public SceneObject[] p_FileData = [];

    /// <summary>What is done, on the table.</summary>
    public SceneObject[] Served = [];

    Camera p_Camera = null!;
    MG048_MakeBall_Data s_GameData = null!;
    SceneObject p_IngredMoveEffect = null!, p_MaruData = null!;
    SceneObject p_BowlObj = null!, s_BowlInObj = null!, p_DishObj = null!;
    SceneObject? s_objTool_Bowl_MENU;
    MG_Line s_YajiData = null!, s_RollYajiData = null!, s_RollYajiData_D = null!;
    MG_IngredMove? s_MoveTask;
    Vector3 s_HandBasePos;

    /// <summary>The open hand; null until it comes in.</summary>
    public SceneObject? p_HandObj { get; private set; }

    protected override void Load()
    {
        int variant = VariantUpTo(p_FileData.Length - 1);
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_GameData = p_FileData[variant].Get<MG048_MakeBall_Data>()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_RollYajiData = RollArrow();
        s_RollYajiData_D = RollArrow();
        MG_Count.Load(m_objMainParent2D);
        p_IngredMoveEffect = MG_IngredMove.Load()!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!;
    }

    protected override void InitSet()
    {
        p_BowlObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl_03)!.Copy(Object).At(BOWL_POS);
        s_BowlInObj = s_GameData.p_BowlInData.Copy(p_BowlObj).At(0, 0, 0);
        s_objTool_Bowl_MENU = PutOutItem(ItemName(VariantUpTo(p_FileData.Length - 1)), p_BowlObj);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        p_DishObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_03)!.Copy(Object).At(DISH_POS).AsMover().Hidden();
        p_DishObj.Child(Tools.Plate.Name)!.Scaled(DishSize);
        TimeSystem.setLimit((int)s_GameData.p_TimeLimit);
    }

    /// <summary>The hand comes in.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        if (s_MoveTask == null)
        {
            p_HandObj = OpenHand.Build(Object).At(HAND_POS);
            p_HandObj.LocalAngles = HAND_ROT;
            s_HandBasePos = p_HandObj.LocalPosition;
            s_MoveTask = BringHandIn();
            return false;
        }

        return HasMoved();
    }

    protected override void JustStart()
    {
        // The bowl looks as if it could be touched, so all of it can.
        qzModelUtil.SetColliderOne(p_BowlObj, eColliderType.BOX, bTrigger: true);
        SetBowlCommand();
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? Served[0].Parent! : p_BowlObj];

    protected override bool EndsAside => true;

    /// <summary>Until a stroke counts, and again for a finger that circles beside the middle, which turns nothing.</summary>
    MG_Line RollArrow() => MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE_CURVE)
        .When(() => s_MoveFlag == MG048_MOVE.ROLL_COMMAND && s_Cnt > 0, isReminder: true);

    MG_IngredMove BringHandIn() =>
        MG_IngredMove.Entry(p_HandObj, IN_Z, null, -HandsWayOut)!;

    /// <summary>Whether what was moving has arrived.</summary>
    bool HasMoved()
    {
        if (s_MoveTask is { } move)
        {
            if (!move.Finish()) return false;
        }

        s_MoveTask = null;
        return true;
    }
}
