namespace Kelu.MiniGames.MG014;

/// <summary>
/// Cutting vegetables: one food after another lands on the board and is worked through its cuts
/// (<see cref="scr014_FoodMain"/>). The grade is the share of the foods that are finished in time or, with a single food,
/// the share of its cuts. This half sets the game up; the other plays it.
/// </summary>
public sealed partial class MG014_DivideCut : CookingGame
{
    public const string DataPrefix = _Porlund_Folder.MG014 + "MG014_";
    const string m_strMENUGameSelect_Set_01 = "MENU_GameSelect_Manaita00";

    static readonly SE[] PreloadedSounds =
    [
        SE.SE_JYOUCHU_MARU_HYOUJI, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_PASTA_HAKARU_IRERU, SE.SE_SUMESHI_MAZERU,
        SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO,
    ];

    /// <summary>The board ("manaita") with its component, and its model alone.</summary>
    public SceneObject OBJ_MANAITA = null!, OBJ_MANAITA_MODEL = null!;

    /// <summary>Templates: knife ("hotyo"), steadying hand, flash of a cut, heart, ring of sparkles.</summary>
    public SceneObject? RES_HOTYO, RES_HAND, RES_EFF_CUT, RES_EFF_OK, RES_EFF_C_KIRA;
    public eff_PT_LightEx SCR_EFF_KIRA = null!;
    public ScrapDish Scraps = null!;

    /// <summary>Where the food's item from step select goes.</summary>
    public Vector3 MENU_SET_00_POS = new(0, 50, 0), MENU_SET_00_ROT, MENU_SET_00_SCA = Vector3.One;

    /// <summary>Where the board's item goes.</summary>
    public Vector3 MENU_SET_01_POS, MENU_SET_01_ROT, MENU_SET_01_SCA = Vector3.One;

    /// <summary>Where the bowl waits.</summary>
    public Vector3 MENU_END_00_POS = new(40, 0, 0);

    Camera MAIN_CAMERA = null!;
    int m_iParaNo;
    MG014_TblData m_BaseData = null!;

    /// <summary>The templates of the bowl and of the foods, by <see cref="eMG014_FILE_NO"/>.</summary>
    SceneObject?[] m_objFileData = [];
    SceneObject?[] m_objFileData_ObjItem_Array = [];
    string m_strMENUGameSelect_Set_00 = "";
    SceneObject m_objMGGameSelect_Set_00 = null!;
    SceneObject m_objMGGameSelect_End_00 = null!, _tray = null!;
    SceneObject? s_objMenu_Set_00;
    scr014_Hand m_scrHand = null!;
    scr014_Hotyo m_scrHotyo = null!;
    scr014_Manaita m_scrManaita = null!;
    scr014_Bowl m_scrBowl = null!;
    bool _hasFoodEntered;

    enum eMG014_FILE_NO { BOWL, FOOD }

    enum eMG014_MENU_NO { FOOD, MANAITA }

    /// <summary>The food on the board.</summary>
    public scr014_FoodMain m_scrFood { get; private set; } = null!;

    /// <summary>The foods that are finished.</summary>
    public override int Done => m_iModelNo;

    public int m_iModelMax { get; private set; }

    protected override int Goal => m_iModelMax;

    protected override bool IsBusy => m_iProc != Step.Ended && (m_iProc != Step.Cutting || m_scrFood.IsDirection());

    protected override MINIGAMESCORE Grade => m_iModelMax > 1 ? base.Grade : m_scrFood.Get_Score();

    /// <summary>All foods that are finished, and the present one if it is on its way into the bowl or the first.</summary>
    protected override SceneObject[] Pictured =>
        Done > _served.Count || m_scrFood.IsSwept || Done == 0 ? [.. _served, .. Serve(m_scrFood)] : [.. _served];

    protected override void Load()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        m_iParaNo = keluGameInfo.MG_GET_GAMEPARANUM();
        m_strMENUGameSelect_Set_00 = ItemName(m_iParaNo);
        m_objFileData_ObjItem_Array =
        [
            Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + m_strMENUGameSelect_Set_00),
            Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + m_strMENUGameSelect_Set_01),
        ];
        m_BaseData = MG014_TblData.GetData(qzFileIO.LoadObjectOne(new QZ_FILE_PARA($"{DataPrefix}{m_iParaNo:00}")))!;
        m_iModelMax = m_BaseData.p_IngredKindData.Length;
        m_objFileData = [Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl), .. m_BaseData.p_IngredKindData];
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(PreloadedSounds);
    }

    protected override void InitSet()
    {
        m_objMGGameSelect_Set_00 = Object.AddChild("StartPos", MENU_SET_00_POS);
        (m_objMGGameSelect_Set_00.LocalAngles, m_objMGGameSelect_Set_00.LocalScale) = (MENU_SET_00_ROT, MENU_SET_00_SCA);
        m_objMGGameSelect_End_00 = m_objFileData[(int)eMG014_FILE_NO.BOWL]!.Copy(Object).At(MENU_END_00_POS).Hidden();

        _tray = LinedTray.Build(Object, TrayWidth, TrayDepth, MG014_Scene.MatColor).At(-1.5f, 1 - LinedTray.Floor, 0).Hidden();
        m_BaseData.Beside.Copy(Object).At(0, 0, 0);
        Scraps.Object.Active = m_BaseData.HasScraps;
        s_objMenu_Set_00 = TakeItem(m_strMENUGameSelect_Set_00, eMG014_MENU_NO.FOOD, m_objMGGameSelect_Set_00);
        Menu_GameSelect_Item.RunObjItem(s_objMenu_Set_00, MENU_SET_00_POS, MENU_SET_00_ROT, MENU_SET_00_SCA);
        var board = TakeItem(m_strMENUGameSelect_Set_01, eMG014_MENU_NO.MANAITA, OBJ_MANAITA_MODEL);
        Menu_GameSelect_Item.RunObjItem(board, MENU_SET_01_POS, MENU_SET_01_ROT, MENU_SET_01_SCA);
        MG_Count.SetInit(m_iModelMax);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit((int)m_BaseData.p_TimeLimit);
        m_scrHand = scr014_Hand.Entry(Object, RES_HAND)!;
        m_scrHotyo = scr014_Hotyo.Entry(Object, RES_HOTYO)!;
        m_scrManaita = scr014_Manaita.Get_Component(OBJ_MANAITA)!;
        m_scrBowl = scr014_Bowl.Entry(Object, m_objMGGameSelect_End_00)!;
        CreateFood();
    }

    protected override bool PreMainFunc()
    {
        if (!_hasFoodEntered && HasArrived(s_objMenu_Set_00))
        {
            _hasFoodEntered = true;
            BringFoodIn();
        }

        return m_objMGGameSelect_End_00.Active = _hasFoodEntered && m_scrFood.IsEnd();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Set_End();
    }

    /// <summary>What the food lies on or in. While it is being swept, the rest is still on the board.</summary>
    SceneObject[] Serve(scr014_FoodMain food) =>
        !food.IsSwept ? [_tray, food.Object]
        : m_scrManaita.p_PartHitFlag ? [m_scrBowl.Object, OBJ_MANAITA]
        : [m_scrBowl.Object];

    SceneObject? TakeItem(string name, eMG014_MENU_NO kind, SceneObject successor)
    {
        var item = Menu_GameSelect_Item.EntryObjItem(name, 1, m_objFileData_ObjItem_Array[(int)kind]);
        Menu_GameSelect_Item.SetObjItem_Start(item, 0, successor);
        return item;
    }

    void CreateFood()
    {
        m_scrFood = scr014_FoodMain.Entry(Object, m_objFileData[(int)eMG014_FILE_NO.FOOD + m_iModelNo])!;
        m_scrFood.Set_Resources(RES_EFF_CUT, SCR_EFF_KIRA);
        m_scrFood.Set_Script(m_scrManaita, m_scrBowl);
        m_scrFood.Scraps = Scraps;
    }

    void BringFoodIn()
    {
        m_scrFood.Set_Start(m_scrHand);
        MG_IngredName.SetIngredName_RecpeTbl();
    }
}
