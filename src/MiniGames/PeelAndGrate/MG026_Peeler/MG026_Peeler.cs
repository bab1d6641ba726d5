using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG026.eMG026_MG_NO;

namespace Kelu.MiniGames.MG026;

/// <summary>The foods of a step. The numbers are the variants of the recipe table.</summary>
public enum eMG026_MG_NO { POTATO, POTA_CARRO, KIWI, MAX }

/// <summary>
/// Peeling: one food after another comes into the hand, and loses its skin in five strips on each of its four sides. The grade is
/// the share of the strips. This half sets the game up; the other plays it.
/// </summary>
public sealed partial class MG026_Peeler : CookingGame
{
    /// <summary>By variant, the names of the foods in the order of play.</summary>
    public static readonly string[][] MG026_FoodTbl = [["MG026_00"], ["MG026_00", "MG026_01"], ["MG026_02"]];

    static readonly Vector3 MENU_SET_00_POS = new(-30, 0, -10);

    /// <summary>By variant, in frames.</summary>
    static readonly float[] MG_CLEAR_LIMIT = [660, 1500, 660];

    /// <summary>Plays this variant instead of the chosen one, if it is above 0.</summary>
    public int PARA_NUM;

    /// <summary>The level between camera and food on which a touch lies.</summary>
    public SceneObject SCREEN_UTIL_PLANE = null!;

    /// <summary>Holds the templates of the foods.</summary>
    public SceneObject RES_FOODS = null!;

    Camera MAIN_CAMERA = null!;
    SceneObject? RES_PEELER, RES_HAND, RES_CIRCLE_KIRA, RES_FOOD_CHANGE, p_Part_Maru;
    SceneObject? m_resLine_MG_LINE_PAT_KOKOKARA;
    eff_PT_LightEx SCR_EFF_KIRA = null!;
    SceneObject[] m_clsMgData = [];
    SceneObject?[] m_objFileData_ObjItem_Array = [];
    string m_strMENUGameSelect_Set_00 = "";
    int m_iParaNo;
    scr026_Peeler m_scrPeeler = null!;
    scr026_Hand m_scrHand = null!;
    Intro _intro;
    int m_sPeelNum;

    /// <summary>Out of sight, with the foods as far as they are peeled. The strips are those of the last one.</summary>
    SceneObject _plate = null!;
    SceneObject[] _skin = [];

    enum Intro { Curtain = 0, Hand = 11, Food = 21 }

    /// <summary>The food in the hand; null before the first one has come.</summary>
    public scr026_Food? m_scrFood { get; private set; }

    public int m_iModelMax => m_clsMgData.Length;

    /// <summary>The strips peeled so far, from all foods.</summary>
    public override int Done => m_sPeelNum;

    protected override int Goal => scr026_Food.Strips * m_iModelMax;

    protected override MINIGAMESCORE Grade => Done == 0 ? MINIGAMESCORE.BAD_ZERO : base.Grade;

    protected override void Load()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        m_iParaNo = PARA_NUM > 0 ? PARA_NUM : keluGameInfo.MG_GET_GAMEPARANUM();
        if (m_iParaNo >= (int)MAX) m_iParaNo = (int)POTATO;
        m_clsMgData = [.. MG026_FoodTbl[m_iParaNo].Select(name => qzModelUtil.GetObjectByName(RES_FOODS, name)!)];

        m_strMENUGameSelect_Set_00 = $"MENU_GameSelect_026_{m_iParaNo:00}";
        m_objFileData_ObjItem_Array = [Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + m_strMENUGameSelect_Set_00)];
        RES_CIRCLE_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira);
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00);
        RES_FOOD_CHANGE = eff_PT_Common.LoadCustomEffect(pPT_foodChange_00);
        SCR_EFF_KIRA = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        SCR_EFF_KIRA.BurstSize = 0.5f;
        m_resLine_MG_LINE_PAT_KOKOKARA = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_KOKOKARA);
        RES_PEELER = Tool_Common.Load(eRES_TOOL_COMMON.tool_peeler_00);
        RES_HAND = Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_12);
        MG_Count.Load(m_objMainParent2D);
        scr026_Food.LoadSound();
        scr026_Hand.LoadSound();
    }

    protected override void InitSet()
    {
        var start = Object.AddChild("StartPosObj", MENU_SET_00_POS);
        var item = Menu_GameSelect_Item.EntryObjItem(m_strMENUGameSelect_Set_00, 1, m_objFileData_ObjItem_Array[0]);
        Menu_GameSelect_Item.SetObjItem_Start(item, 0, start);
        Menu_GameSelect_Item.RunObjItem(item, MENU_SET_00_POS);
        MG_Count.SetInit(m_iModelMax);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit((int)MG_CLEAR_LIMIT[m_iParaNo]);
        m_scrPeeler = scr026_Peeler.Entry(Object, RES_PEELER)!;
        m_scrPeeler.SCREEN_UTIL_PLANE = SCREEN_UTIL_PLANE;
        _plate = Tools.Plate.Build(Object).Hidden();
    }

    /// <summary>The hand comes first, and then its first food.</summary>
    protected override bool PreMainFunc()
    {
        if (_intro == Intro.Curtain && IsCurtainAtRest)
        {
            m_scrHand = scr026_Hand.Entry(Object, RES_HAND)!;
            m_scrHand.Set_Start();
            _intro = Intro.Hand;
        }
        else if (_intro == Intro.Hand && m_scrHand.Get_End())
        {
            BringFood().Set_Start();
            _intro = Intro.Food;
        }

        return _intro == Intro.Food && m_scrFood!.Get_End();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        if (IsOver) return;
        m_scrFood!.TurnToRest(_skin[0].Parent!);
        m_scrFood.Set_End();
        m_scrPeeler.Set_End();
        m_scrHand.Set_End();
    }

    protected override SceneObject[] Pictured => [_plate];

    /// <summary>A strip of the food in the hand has come off.</summary>
    internal void CountStrip(int number)
    {
        m_sPeelNum++;
        _skin[number].Active = false;
    }

    scr026_Food BringFood()
    {
        _skin = PeelFoods.Serve(m_clsMgData[m_iModelNo], _plate, m_iModelNo, m_iModelMax);
        m_scrFood = scr026_Food.Entry(Object, m_clsMgData[m_iModelNo], m_resLine_MG_LINE_PAT_KOKOKARA, SCR_EFF_KIRA)!;
        MG_IngredName.SetIngredName_RecpeTbl();
        return m_scrFood;
    }
}
