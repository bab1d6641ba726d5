using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG007;

enum Tip { Mash, Missed }

/// <summary>
/// Mashing: wherever the player taps the tray, the masher comes down. Three hits make mush of a piece, and time is short.
/// </summary>
sealed partial class MG007_Main : CookingGame
{
    const int c_fTimeLimit = 600;
    const int Variants = 4;
    const float TrayFloor = 0.4f;

    static readonly Vector3[] c_vec3Pos_Locator = [new(0, 0.2f, 0), new(0, 0.2f, 0), new(0, 0.2f, 0), new(0, 0.7f, 0)];

    /// <summary>By variant, how many of its models take turns.</summary>
    static readonly int[] c_iUseIngredNumTbl = [2, 2, 2, 2];

    public SceneObject m_resLocator = null!, m_resMashHand = null!;

    /// <summary>By variant.</summary>
    public SceneObject[] m_InData = [];

    /// <summary>The area that takes the taps.</summary>
    public SceneObject m_objTpCollider = null!;

    public HeldMasher Masher = null!;

    SceneObject m_resPtKira = null!, m_resEffectTouch = null!;
    SceneObject m_objTool = null!;
    SceneObject? m_cmpMenuItem;
    MG_Line m_cmpLinkedMGLine = null!;
    eff_PT_MGNormalSmoke m_cmpMGNormalSmoke = null!;
    LastTouch _lastTouch = null!;
    int m_iMgParameter;

    public MG007_Locator m_cmpLocator { get; private set; } = null!;

    public override int Done => m_cmpLocator.GetNowMashLevelAll();

    protected override int Goal => m_cmpLocator.GetMaxMashLevelAll();

    protected override bool IsBusy => m_iProc == Step.Praise;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    /// <summary>Whether the food has just been cooked.</summary>
    public static bool IsSmoke() => keluGameInfo.MG_GET_GAMEPARANUM() is not (2 or 3);

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo(Variants - 1);
        m_resPtKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_resEffectTouch = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00)!;
        m_cmpLinkedMGLine = MG_Line.EntryWithObject(m_objMainParent2D, MG_LINE_PAT_TOUCH);
    }

    protected override void InitSet()
    {
        m_objTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(m_objMainParent).At(0, 0, 0);

        // Drawn after the food, which hides most of it.
        foreach (var tray in m_objTool.GetAllInTree<MeshRenderer>()) tray.SortingOrder = MashBed.TraysOrder;
        m_cmpLocator = MG007_Locator.Entry(m_resLocator, m_objTool, c_vec3Pos_Locator[m_iMgParameter], rot: 0);
        var data = m_InData[m_iMgParameter].Get<MG007_Data>()!;
        var crumbs = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._11_10)!;
        var steam = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._13_00)!;
        for (int i = 0; i < m_cmpLocator.GetLocatesLength(); i++)
        {
            m_cmpLocator.AddIngred(data.m_resIngreds[i % c_iUseIngredNumTbl[m_iMgParameter]], i, crumbs, steam);
        }

        data.Bed.Copy(m_objTool).At(0, TrayFloor, 0).Get<MashBed>()!.Places = m_cmpLocator;
        _lastTouch = data.Table.Copy(m_objMainParent).At(0, 0, 0).GetInTree<LastTouch>()!;
        m_cmpMenuItem = PutOutItem(ItemName(m_iMgParameter), m_objTool);
        m_objTpCollider.LocalScale = new(24, m_objTpCollider.LocalScale.Y, 18.5f);
        if (m_iMgParameter == 3) MG_IngredName.SetIngredName_RecpeTbl();
    }

    protected override void StartSet()
    {
        m_cmpMGNormalSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, m_objMainParent, Vector3.Zero, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_03);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(m_cmpMenuItem)) return false;
        if (IsSmoke())
        {
            m_cmpMGNormalSmoke.m_bAppSingleSmoke = false;
            m_cmpMGNormalSmoke.SetStart();
        }

        return true;
    }

    protected override void JustStart() => PointAtNext(INST_IN);

    protected override SceneObject[] Pictured => [m_objTool];

    void PointAtNext(INST_CHANGE_COMMAND appear)
    {
        int next = m_cmpLocator.GetNotEndIngredIndex();
        if (next < 0)
        {
            m_cmpLinkedMGLine.Change(INST_OUT);
            return;
        }

        m_cmpLinkedMGLine.Line_MdlPos(m_cmpLocator.m_objLocates[next], MG_LINE_PAT_TOUCH);
        m_cmpLinkedMGLine.Change(appear);
    }
}
