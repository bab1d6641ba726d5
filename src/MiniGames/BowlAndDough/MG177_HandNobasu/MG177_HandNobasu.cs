using static Kelu.Game.eKELU_HAND_FILE_NO;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG177;

enum Tip { Hold, Back, Sideways }

/// <summary>
/// Rolling lumps of dough into long ropes: two hands lie on the dough and follow the finger to and fro, and all the way that it
/// goes makes the rope longer. This file sets the stage.
/// </summary>
sealed partial class MG177_HandNobasu : CookingGame
{
    const int TIME_LIMIT = 10800;

    static readonly Vector3 HAND_L_POS = new(4.3f, 5.6f, 42.7f), HAND_R_POS = new(-4.3f, 5.6f, 42.7f);

    /// <summary>By variant.</summary>
    public SceneObject[] p_FileData = [];

    /// <summary>What the item from step select turns into, and the parent of the dough.</summary>
    public SceneObject p_StartBowl = null!, p_Parent3D = null!;

    /// <summary>The lumps that are still to come, and the ropes that are done.</summary>
    public SceneObject[] Waiting = [], Ropes = [];

    /// <summary>Looks on.</summary>
    public LivingModel Baker = null!;

    Camera p_Camera = null!;
    SceneObject _dough = null!, p_Part_Maru = null!, p_FoodChangeEffect = null!;
    SceneObject p_HandLModel = null!, p_HandRModel = null!;
    SceneObject[] _hands = [];
    SceneObject? s_objTool_Bowl_MENU;
    MG_Line s_YajiData = null!;

    /// <summary>How many lumps are to be rolled out.</summary>
    public int s_LumpMax { get; private set; } = 5;

    public override int Done => s_ClearCnt;

    protected override int Goal => s_LumpMax;

    protected override bool IsBusy => s_MoveFlag is not (MG177_MOVE.COMMAND or MG177_MOVE.NONE);

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        _dough = p_FileData[VariantUpTo(p_FileData.Length - 1)];
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE).When(() => IsRolling && !s_TouchFlag, isReminder: true);
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_FoodChangeEffect = MG_IngredMove.Load()!;
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_objTool_Bowl_MENU = PutOutItem(ItemName(VariantUpTo(p_FileData.Length - 1)), p_StartBowl);
        s_LumpMax = MG177_HandNobasu_Ingred.GetTask(_dough).GetLumpMax();
        MG_Count.SetInit(s_LumpMax);
    }

    protected override void StartSet()
    {
        p_HandLModel = RollingHand.Build(Hand_01, Object, HAND_L_POS);
        p_HandRModel = RollingHand.Build(Hand_02, Object, HAND_R_POS);
        _hands = [p_HandLModel, p_HandRModel];
        TimeSystem.setLimit(TIME_LIMIT);
    }

    protected override bool PreMainFunc() => HasArrived(s_objTool_Bowl_MENU);

    protected override SceneObject[] Pictured => [p_StartBowl];

    protected override bool EndsAside => true;
}
