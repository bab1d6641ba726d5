using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG114;

enum Tip { Spin, Drop, Taken, Missed, Late }

/// <summary>
/// Decorating on a turntable: a topping hangs over its edge, and a click lets it hop down. It must meet a place that is still
/// free. Each hit makes the table faster, each miss slower.
/// </summary>
sealed partial class MG114_Main : CookingGame
{
    /// <summary>How far from a free place a topping may come down.</summary>
    public const float c_fLen_PutOk = 2.6f;

    /// <summary>Where to lead the food so that it spins: to the right, in front of its axis.</summary>
    const float c_fRot_InputRoll = 0;
    const int c_fTimeLimit = 1800;
    const SE c_seTouch = SE.SE_1ST_FINGER_TEST, c_seRollInit = SE.SE_MARUKUMAGERU;

    static readonly Vector3 c_vec3ItemPosition = new(0, 0, 2);

    public SceneObject m_resEfGusha = null!, m_resEfShock = null!;
    public eff_PT_AreaKira m_cmpLinkedAreaKira = null!;

    /// <summary>Where a drag may begin that starts the table.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    SceneObject[] m_resIngreds = [];
    SceneObject m_resIngredBase = null!, m_resIngredShadow = null!, m_resTool = null!, m_resPtBohun = null!, m_resEfGood = null!;
    SceneObject? m_resDish, m_resMgItem, m_cmpMenuItem;
    MG_Line m_cmpLinkedMGLine = null!, m_cmpLinkedMGLine_Roll = null!;
    int m_iMgParameter;
    int[] m_iTextureNo = [];
    MG114_Ingred_Base_Kakigoori? s_KakigooriBaseTask;

    public MG114_Ingred_Base m_cmpIngredBase { get; private set; } = null!;

    public override int Done => m_cmpIngredBase.GetPutIngredNum();

    protected override int Goal => m_cmpIngredBase.GetPutLocatorNum();

    protected override bool IsBusy => m_iProc is not (Step.WaitRollInput or Step.WaitIngredTouch or Step.End);

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    MG114_VARIANT Variant => MG114_Tbl.Variants[m_iMgParameter];

    protected override void Load()
    {
        m_iMgParameter = ChosenVariant();
        m_resIngreds = [.. Enumerable.Range(0, Variant.Toppings).Select(i => LoadProp(MG114_Tbl.IngredName(m_iMgParameter, i)))];
        m_resIngredBase = LoadProp(MG114_Tbl.BaseName(m_iMgParameter));
        m_resIngredShadow = LoadProp(Variant.Shadow);
        m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_table_08)!;
        if (Variant.Pop == MG114_POP.Dish) m_resDish = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_06);
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(ItemName(m_iMgParameter));
        m_resPtBohun = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!;
        m_resEfGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_cmpLinkedMGLine = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
            .When(() => IsWaitingForClick)
            .PaleWhen(() => m_cmpIngredBase.FreePlaceAt(m_cmpIngred!.Object.Position) < 0);
        m_cmpLinkedMGLine_Roll = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        m_iTextureNo = [.. Enumerable.Range(0, task_ChangeObject.Entry(m_resIngreds[0])?.GetMaxNum() ?? 0)];
    }

    protected override void InitSet()
    {
        m_cmpIngredBase = MG114_Ingred_Base.Entry(m_resIngredBase, m_objMainParent, Variant.BasePosition, m_iMgParameter);
        s_KakigooriBaseTask = m_cmpIngredBase.Object.Get<MG114_Ingred_Base_Kakigoori>();
        if (m_resDish is { } dish) s_KakigooriBaseTask?.SetInit(dish);
        var table = m_resTool.Copy(m_cmpIngredBase.Object).At(Variant.TablePosition).Scaled(Variant.TableSize)
            .Turned(0, Variant.TableTurn, 0);

        m_cmpMenuItem = Menu_GameSelect_Item.EntryObjItem(ItemName(m_iMgParameter), 2, m_resMgItem);
        Menu_GameSelect_Item.SetObjItem_Start(m_cmpMenuItem, 0, m_cmpIngredBase.Object);
        Menu_GameSelect_Item.SetObjItem_Start(m_cmpMenuItem, 1, table);
        Menu_GameSelect_Item.RunObjItem(m_cmpMenuItem, c_vec3ItemPosition);
        qzRand.Shaffle(m_iTextureNo);
    }

    protected override void StartSet() => TimeSystem.setLimit(c_fTimeLimit);

    protected override bool PreMainFunc() => Menu_GameSelect_Item.IsObjItem_End(m_cmpMenuItem);

    protected override void JustStart() => WaitForSpin();

    protected override void Play() => m_iProc = RunStep();

    protected override void ResultSet()
    {
        base.ResultSet();
        m_cmpIngredBase.SetProcStop();
        m_cmpIngredBase.FacePlayer();
    }

    protected override SceneObject[] Pictured => [m_cmpIngredBase.Object];

    public static int ChosenVariant() => VariantUpTo(MG114_Tbl.Variants.Length - 1);

    static SceneObject LoadProp(string name) => qzFileIO.LoadObjectOne(new(_Morvane_Folder.MG114_PROPS + name))!;
}
