using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG302;

enum Tip { Cherry, Clam, Slow, Fast }

/// <summary>
/// Flicking cherries off their stalks, or clams out of their shells, into a bowl. Too slow a flick only squashes them, too fast a
/// one sends them past the bowl. New ones come the sooner, the longer all goes well.
/// </summary>
sealed partial class MG302_Main : CookingGame
{
    const int c_fTimeLimit = 1140, c_fTimeLimit_Challenge = 3600;
    const float c_fFrm_ToolBatApp = 12;

    /// <summary>The usual bowl would dwarf a cherry.</summary>
    public const float BowlSize = 0.82f;

    static readonly Vector3 c_vec3Pos_IngredBase = new(0, 6, 17.5f), c_vec3Pos_IngredMass = Vector3.Zero;
    static readonly Vector3 c_vec3Pos_ToolBatInit = new(0, 3.5f, 46.5f), c_vec3Pos_ToolBatApp = new(0, 3.5f, 26.5f);
    static readonly Vector3 c_vec3Rot_InstLine = new(0, -180, 0);

    /// <summary>By kind, cherries or clams: what goes into the bowl, what stays behind, and the bowl's contents.</summary>
    public SceneObject[] m_resIngred = [], m_resIngredShell = [], m_resIngredMass = [];

    /// <summary>By kind, what the tray brings along.</summary>
    public SceneObject[] Supplies = [];

    /// <summary>The level on which a held ingredient feels the finger.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    readonly MG302_Ingred?[] m_cmpIngreds = new MG302_Ingred?[MG302_Tbl.Places.Length];
    readonly MG302_Shell?[] m_cmpIngredShells = new MG302_Shell?[MG302_Tbl.Places.Length];
    SceneObject m_resTool_Bowl = null!, m_resTool_Bat = null!, m_resEfGood = null!, m_resShibuki = null!, m_resGusha = null!;
    SceneObject _bowl = null!;
    SceneObject? m_resMgItem, m_objMenuItem, m_objTool_Bat;
    Gathering m_cmpIngredMass = null!;
    MG_Meter? m_cmpLinkedMeter;
    task_ModelCircleJump? m_cmpMove;
    int m_iMgParameter;

    /// <summary>Cherries hang in pairs; the other variants have clams.</summary>
    public static bool AreCherries => ChosenVariant() == 0;

    public IReadOnlyList<MG302_Ingred?> Ingreds => m_cmpIngreds;

    int Kind => m_iMgParameter == 0 ? 0 : 1;

    protected override void Load()
    {
        m_iMgParameter = ChosenVariant();
        m_resTool_Bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!;
        m_resTool_Bat = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_04)!;
        m_resShibuki = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._07_00)!;
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(ItemName(Kind));
        MG302_Ingred.LoadSe();
        m_resEfGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        if (!IsChallenge) m_cmpLinkedMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        _bowl = m_resTool_Bowl.Copy(m_objMainParent).At(0, 0, 0).Scaled(BowlSize);
        m_cmpIngredMass = m_resIngredMass[Kind].Copy(m_objMainParent).At(c_vec3Pos_IngredMass).Get<Gathering>()!;

        m_objMenuItem = Menu_GameSelect_Item.EntryObjItem(ItemName(Kind), 2, m_resMgItem);
        Menu_GameSelect_Item.SetObjItem_Start(m_objMenuItem, 0, _bowl);
        Menu_GameSelect_Item.SetObjItem_Start(m_objMenuItem, 1, m_cmpIngredMass.Object);
        Menu_GameSelect_Item.RunObjItem(m_objMenuItem, Vector3.Zero);
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        m_cmpLinkedMeter?.SetMaxAndBlink(MG302_Tbl.Goal);
        m_cmpLinkedMeter?.Set(0, MeterMode);
        for (int i = 0; i < MG302_Tbl.Places.Length; i++) PlaceArrow(i);
        TimeSystem.setLimit(IsChallenge ? c_fTimeLimit_Challenge : c_fTimeLimit);
    }

    /// <summary>The tray slides in, and from it hop the first three.</summary>
    protected override bool PreMainFunc()
    {
        if (m_objTool_Bat == null)
        {
            if (!Menu_GameSelect_Item.IsObjItem_End(m_objMenuItem)) return false;
            m_objTool_Bat = m_resTool_Bat.Copy(m_objMainParent).At(c_vec3Pos_ToolBatInit);
            Supplies[Kind].Copy(m_objTool_Bat);
            m_cmpMove = task_ModelCircleJump.Entry(m_objTool_Bat, c_vec3Pos_ToolBatApp, 0, c_fFrm_ToolBatApp);
        }

        if (!m_cmpMove!.Finish()) return false;
        MakeIngred(waitFrames: 0);
        return true;
    }

    protected override SceneObject[] Pictured => Done > 0 ? [_bowl, m_cmpIngredMass.Object] : [m_objTool_Bat!];

    static int ChosenVariant() => VariantUpTo(2);

    /// <summary>Only one at a time, for who doesn't go on by himself: they would hide the food.</summary>
    void PlaceArrow(int number)
    {
        var arrow = MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_NO.MG_LINE_PAT_SPEED)
            .When(() => Array.FindIndex(m_cmpIngreds, static it => it?.IsWaitingForFlick == true) == number, isReminder: true)
            .PaleWhen(qzInput.IsTpDat);
        arrow.MoveLocal(c_vec3Pos_IngredBase + MG302_Tbl.Places[number]);
        arrow.Object.LocalAngles = c_vec3Rot_InstLine;
    }
}
