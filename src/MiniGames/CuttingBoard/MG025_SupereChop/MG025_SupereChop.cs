namespace Kelu.MiniGames.MG025;

/// <summary>
/// Mincing: the ingredients drop onto the board, and each tap on the knife chops them finer. The grade is how far a meter got.
/// </summary>
public sealed class MG025_SupereChop : CookingGame
{
    const int MG_CLEAR_LIMIT = 3600, EFF_C_KIRA_MAX = 15;
    const string s_MENUGameSelectName_Manaita = "MENU_GameSelect_Manaita00";

    static readonly Vector2 EFF_C_KIRA_SIZE = new(250, 250);
    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15), EFF_C_KIRA_WAIT = qzSysDef.qzCHG_FPS(30);

    /// <summary>The templates of the foods, by variant.</summary>
    public SceneObject[] p_FileData = [];

    /// <summary>Where the ingredients' item from step select goes.</summary>
    public SceneObject p_StartBowl = null!;

    SceneObject m_resFood = null!, OBJ_MANAITA = null!, _plate = null!;
    SceneObject? m_ManaitaData, RES_HOTYO, RES_HAND, RES_CIRCLE_KIRA, s_objTool_Bowl_MENU;
    SceneObject?[] s_FileData_MenuObj = [];
    string s_MENUGameSelectName = "";
    scr025_Hotyo m_scrTool = null!;
    scr025_Hand m_scrHand = null!;
    MG_Meter m_scrMeter = null!;
    Step m_iProc;
    float m_fCount;

    /// <summary>A tap that waits for the knife.</summary>
    bool m_bTouch;

    enum Step { Curtain, Food, Tools, Waiting, Chopping, Ring, Ending }

    public scr025_Food m_scrFood { get; private set; } = null!;

    public override int Done => m_scrFood.m_iChopNo;

    protected override int Goal => m_scrFood.CHOP_MAX;

    protected override bool IsBusy => m_iProc is Step.Chopping or Step.Ring;

    protected override SceneObject[] Pictured => [_plate, m_scrFood.Object];

    public Tip? Advice => m_iProc is Step.Ring or Step.Ending ? null : m_scrFood.m_iChopNo < 12 ? Tip.Click : Tip.Finer;

    protected override void Load()
    {
        scr025_Food.LoadSound();
        scr025_Hand.LoadSound();
        int variant = VariantUpTo(p_FileData.Length - 1);
        m_resFood = p_FileData[variant];
        m_ManaitaData = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00);
        RES_HOTYO = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_01);
        RES_HAND = Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_21);
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira);
        m_scrMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        s_MENUGameSelectName = $"MENU_GameSelect_025_{variant:00}";
        s_FileData_MenuObj =
        [
            Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + s_MENUGameSelectName),
            Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + s_MENUGameSelectName_Manaita),
        ];
    }

    protected override void InitSet()
    {
        OBJ_MANAITA = m_ManaitaData!.Copy(Object).At(0, 0, 0);
        _plate = Tools.Plate.Build(Object).At(0, 0.5f, 0).Hidden();
        s_objTool_Bowl_MENU = TakeItem(s_MENUGameSelectName, s_FileData_MenuObj[0], p_StartBowl);
        TakeItem(s_MENUGameSelectName_Manaita, s_FileData_MenuObj[1], OBJ_MANAITA);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(MG_CLEAR_LIMIT);
        m_scrFood = scr025_Food.Entry(Object, m_resFood)!;
        m_scrTool = scr025_Hotyo.Entry(Object, RES_HOTYO)!;
        m_scrTool.Guide.When(() => m_iProc == Step.Waiting, isReminder: true);
        m_scrHand = scr025_Hand.Entry(Object, RES_HAND)!;
    }

    protected override bool PreMainFunc()
    {
        if (m_iProc == Step.Curtain && HasArrived(s_objTool_Bowl_MENU))
        {
            m_scrFood.Set_Start();
            m_iProc = Step.Food;
        }
        else if (m_iProc == Step.Food && m_scrFood.IsEnd())
        {
            m_scrTool.Set_Start();
            m_scrHand.Set_Start();
            m_iProc = Step.Tools;
        }
        else if (m_iProc == Step.Tools && m_scrTool.IsEnd())
        {
            m_iProc = Step.Waiting;
        }

        return m_iProc == Step.Waiting;
    }

    protected override void Play()
    {
        m_bTouch |= m_scrTool.Get_Touch();
        m_iProc = m_iProc switch
        {
            Step.Waiting when m_bTouch => Chop(),
            Step.Chopping when m_scrTool.IsEnd() => Done >= Goal ? ShowRing() : Step.Waiting,
            Step.Ring when FrameCounter.Reaches(ref m_fCount, EFF_C_KIRA_WAIT) => Step.Ending,
            _ => m_iProc,
        };
    }

    static SceneObject? TakeItem(string name, SceneObject? template, SceneObject successor)
    {
        var item = Menu_GameSelect_Item.EntryObjItem(name, 1, template);
        Menu_GameSelect_Item.SetObjItem_Start(item, 0, successor);
        Menu_GameSelect_Item.RunObjItem(item, successor.LocalPosition);
        return item;
    }

    Step Chop()
    {
        m_bTouch = false;
        m_scrHand.Set_Chop();
        m_scrTool.Set_Chop();
        m_scrMeter.m_Target = (int)(m_scrFood.Set_Chop() * m_scrMeter.m_Max);
        return Step.Chopping;
    }

    Step ShowRing()
    {
        eff_PT_CircleKira.Entry(
            RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        return Step.Ring;
    }
}
