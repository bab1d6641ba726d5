using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG058;

/// <summary>
/// Scooping the sprouts out of potatoes: each is circled with a finger, on the front and then on the back. In a recipe three
/// potatoes are graded; a challenge counts points until the time is up. This half sets the game up; the other plays it.
/// </summary>
public sealed partial class MG058_PickBud : CookingGame
{
    const int MG_CLEAR_LIMIT = 1740, CHALLENGE_TIME = 1800;

    /// <summary>The longest trail of a finger, in design units.</summary>
    const float LINE_LENGTH = 250;

    /// <summary>The height at which a potato lies in the tub.</summary>
    const float Afloat = 4.3f, SecondsToFall = 0.3f;

    static readonly Vector3 c_vec3ItemPosition = new(-78.105f, -10, 0);

    /// <summary>The templates of the potatoes, in the order of play.</summary>
    public SceneObject[] m_resIngreds = [];

    /// <summary>The ones that are done, on a plate out of sight.</summary>
    public SceneObject[] Served = [];

    public SceneObject Tub = null!;

    /// <summary>Where the item from step select goes.</summary>
    public SceneObject m_objLinkedPutObject = null!;

    SceneObject? RES_EFF_MARU, RES_EFF_C_KIRA, RES_INGREDMOVE, RES_TOUCH_DISP, RES_SHIBUKI, RES_TOOL_SPOON;
    SceneObject? s_objMenu, m_resMgItem;
    eff_PT_LightEx SCR_EFF_KIRA = null!, s_EffectTask = null!;
    qzTouchDisp m_scrTouchDisp = null!;
    string m_strItemFileName_Ingred = "";
    bool _hasStarted;

    /// <summary>The potato on show.</summary>
    public scr058_Food m_scrFood { get; private set; } = null!;

    protected override void Load()
    {
        scr058_Food.LoadSound();
        scr058_Spoon.LoadSound();
        m_strItemFileName_Ingred = "MENU_GameSelect_058_00";
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + m_strItemFileName_Ingred);
        RES_EFF_MARU = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00);
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira);
        RES_SHIBUKI = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_sibuki_01_00);
        SCR_EFF_KIRA = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        s_EffectTask = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.COLORFUL_00);
        RES_INGREDMOVE = MG_IngredMove.Load();
        RES_TOUCH_DISP = qzTouchDisp.Load();
        RES_TOOL_SPOON = Tool_Common.Load(eRES_TOOL_COMMON.tool_spoon_00);
        MG_Count.Load(m_objMainParent2D);
        if (IsChallenge) MG_NumberScore.LoadAndEntry(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        s_objMenu = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Ingred, 1, m_resMgItem);
        Menu_GameSelect_Item.SetObjItem_Start(s_objMenu, 0, m_objLinkedPutObject);
        Menu_GameSelect_Item.RunObjItem(s_objMenu, c_vec3ItemPosition);
        MG_Count.SetInit(m_resIngreds.Length);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : MG_CLEAR_LIMIT);
        m_scrTouchDisp = qzTouchDisp.SetTask(Object, RES_TOUCH_DISP, 0, LINE_LENGTH);
        m_scrTouchDisp.SetTouchOff(true);
        CreateFood();
    }

    protected override bool PreMainFunc()
    {
        if (!_hasStarted && HasArrived(s_objMenu))
        {
            _hasStarted = true;
            m_scrFood.Set_Start();
        }

        return _hasStarted && m_scrFood.IsEnd();
    }

    protected override void JustStart() => m_scrTouchDisp.SetTouchOff(false);

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Set_DirectionEnd();
        m_scrFood.Set_End();
        // Nobody holds it any longer.
        Tween.MoveToLocal(m_scrFood.Object, new(Y: Afloat), SecondsToFall);
    }

    protected override SceneObject[] Pictured => Done > 0 ? [Served[0].Parent!] : [Tub, m_scrFood.Object];

    void CreateFood()
    {
        m_scrFood = scr058_Food.Entry(Object, m_resIngreds[m_iModelNo], RES_TOOL_SPOON)!;
        m_scrFood.Set_Resources(SCR_EFF_KIRA, RES_INGREDMOVE, m_scrTouchDisp, RES_SHIBUKI);
    }
}
