using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG126;

enum Tip { Roll, TooFast }

/// <summary>
/// Rolling up ("maku") sheets of sponge cake, one after the other, by a swipe away from the player. Only a very hasty one
/// tears the sheet. The grade is how many are rolled in time.
/// </summary>
sealed partial class MG126_Maku : StepwiseGame<Tip>
{
    public const int CLEAR_MAX = 5;

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(120.7f, new(0, 0, 0), new(300, 0, 0));

    static readonly Vector3 HAND_START_POS = new(0, 0, 50), DISH_POS = new(0, 5, 0);

    /// <summary>So large that a roll finds room.</summary>
    const float DishSize = 1.35f;

    public float p_TimeLimit = 10800;

    /// <summary>Templates, in the order of play: the sheets, and the rolls that they become.</summary>
    public SceneObject[] p_IngredData = [], p_IngredAfterData = [];

    /// <summary>Beside the tray, of the rolls that are done.</summary>
    public Gathering Slices = null!;

    /// <summary>Is put under the dish.</summary>
    public SceneObject p_StandData = null!;

    Camera p_Camera = null!;
    SceneObject p_HandL = null!, p_HandR = null!, p_DishObj = null!, p_GushaData = null!, p_MaruData = null!, _tray = null!;
    SceneObject? p_IngredMoveEffect, _item, _served;
    eff_PT_LightEx p_EffectTask = null!;
    MG_Line s_YajiData = null!;
    bool s_NgFlag;
    int s_ClearNum;

    /// <summary>The sheet, and later its roll.</summary>
    public SceneObject Cake { get; private set; } = null!;

    /// <summary>Rolled up so far.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    public Tip? Advice => s_NgFlag ? Tip.TooFast : Step;

    /// <summary>Where the sheet can be taken.</summary>
    public SceneObject CommandObj => Cake.Descendant(SpongeSheet.CommandObj)!;

    SceneObject GushaPos => Cake.Descendant(SpongeSheet.GushaPos)!;

    protected override void Load()
    {
        VariantUpTo(0);
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_SPEED);
        MG_Count.Load(m_objMainParent2D);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_IngredMoveEffect = MG_IngredMove.Load();
        p_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void InitSet()
    {
        SetKiji();
        _tray = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_04)!.Copy(Cake).At(Vector3.Zero);
        _tray.LocalScale = SpongeSheet.TraySize;
        _item = PutOutItem(ItemName(0), Cake);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        p_DishObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_01_02)!.Copy(Object).AsMover().At(DISH_POS).Hidden();
        foreach (var part in p_DishObj.Children) part.Scaled(DishSize, 1, DishSize);
        p_StandData.Copy(p_DishObj);
        p_HandL = Hand(eKELU_HAND_FILE_NO.Hand_02, eKELU_HAND_ANIM_NO.hand_02_MG126_01);
        p_HandR = Hand(eKELU_HAND_FILE_NO.Hand_01, eKELU_HAND_ANIM_NO.hand_01_MG126_01);
        qzGesture.EntryGesture();
        TimeSystem.setLimit((int)p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;

        // It stays when sheets come and go.
        _tray.SetParent(Object);
        return true;
    }

    protected override SceneObject[] Pictured => s_ClearNum > 0 ? [p_DishObj] : [_tray, Cake];

    SceneObject Hand(eKELU_HAND_FILE_NO file, eKELU_HAND_ANIM_NO animations) =>
        Hand_Common.SetInit(Hand_Common.Load(file)!, Hand_Common.LoadAnim(animations), Object).At(HAND_START_POS);

    void SetKiji() => Cake = p_IngredData[s_ClearNum].Copy(Object).At(Vector3.Zero);
}
