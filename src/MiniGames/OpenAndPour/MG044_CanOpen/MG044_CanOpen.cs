using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG044;

enum Tip { Turn, Slower, FetchOpener, Lift, CutOff }

/// <summary>
/// Opening a can: strokes up and down turn the opener, and cut one notch after another around the lid. Near the end a swipe lifts
/// it. One who goes on turning cuts it off and spoils the can.
/// </summary>
sealed class MG044_CanOpen : CookingGame
{
    const int MG_CLEAR_LIMIT = 540;
    const float EFF_C_KIRA_WIDTH = 320, EFF_C_KIRA_HEIGHT = 300, EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_WAIT = 60;
    const int EFF_C_KIRA_MAX = 15;

    static readonly Vector3 c_vec3ItemPosition = new(0, 60, -30);

    /// <summary>Which splat a spoiled can makes, by variant.</summary>
    static readonly BICHA_TYPE_[] Splats = [BICHA_TYPE_.B15, BICHA_TYPE_.B24, BICHA_TYPE_.B30];

    /// <summary>The can of each variant.</summary>
    public SceneObject[] m_resIngreds = [];

    /// <summary>What each can stands on, with what lies beside it.</summary>
    public SceneObject[] Places = [];

    /// <summary>Plays this variant instead of the recipe's; 0 for the recipe's.</summary>
    public int PARA_NUM;
    public SceneObject RES_CMP_KANKIRI = null!;

    SceneObject RES_TOOL_KANKIRI = null!, RES_EFF_C_KIRA = null!, RES_EFF_GUSHA = null!, RES_EFF_SHOCK = null!;
    SceneObject m_resBicha = null!;
    SceneObject? m_resMgItem, m_cmpMenuItem;
    eff_PT_LightEx SCR_EFF_KIRA = null!, SCR_EFF_KIRA2 = null!;
    int m_iParaNo;
    string m_strItemFileName_Ingred = "";
    Step m_iProc;
    float m_fCount;

    enum Step { Drop, Dropping, Play, Ring, End }

    public scr044_Food m_scrFood { get; private set; } = null!;

    public Tip? Advice => m_iProc == Step.Play ? m_scrFood.Advice : null;

    /// <summary>An unopened can counts by its notches.</summary>
    public override int Done => m_iProc >= Step.Ring ? Goal : m_scrFood.GetHoleNum();

    protected override int Goal => m_scrFood.GetHoleMax();

    protected override bool IsOver => m_iProc == Step.End;

    protected override bool IsBusy => m_iProc == Step.Ring || m_scrFood.IsDirection;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    protected override void Load()
    {
        m_iParaNo = PARA_NUM >= 1 ? PARA_NUM : keluGameInfo.MG_GET_GAMEPARANUM();
        if (m_iParaNo >= m_resIngreds.Length) m_iParaNo = 0;
        m_strItemFileName_Ingred = ItemName(m_iParaNo);
        m_resMgItem = Menu_GameSelect_Item.LoadObjItem(m_strItemFileName_Ingred);
        scr044_Food.LoadSound();
        m_resBicha = MG_RecoveryWipe.Load(Splats[m_iParaNo])!;
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        RES_EFF_GUSHA = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        RES_EFF_SHOCK = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        SCR_EFF_KIRA = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
        SCR_EFF_KIRA2 = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.BLUE_00);
        RES_TOOL_KANKIRI = Tool_Common.Load(eRES_TOOL_COMMON.tool_kankiri_00)!;
    }

    protected override void InitSet()
    {
        m_cmpMenuItem = Menu_GameSelect_Item.EntryObjItem(m_strItemFileName_Ingred, 1, m_resMgItem);
        Menu_GameSelect_Item.RunObjItem(m_cmpMenuItem, c_vec3ItemPosition);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(MG_CLEAR_LIMIT);
        Places[m_iParaNo].Copy(Object).Add<RoomWith>();
        var opener = scr044_Kankiri.Entry(Object, RES_CMP_KANKIRI)!;
        opener.RES_KANKIRI = RES_TOOL_KANKIRI;
        m_scrFood = scr044_Food.Entry(Object, m_resIngreds[m_iParaNo], m_resBicha)!;
        m_scrFood.Set_Resources(opener.Object, SCR_EFF_KIRA, SCR_EFF_KIRA2, RES_EFF_SHOCK, RES_EFF_GUSHA);
    }

    protected override bool PreMainFunc()
    {
        if (m_iProc == Step.Drop && HasArrived(m_cmpMenuItem))
        {
            m_scrFood.Set_Start();
            m_iProc = Step.Dropping;
        }

        return m_iProc == Step.Dropping && m_scrFood.IsEnd();
    }

    protected override void JustStart()
    {
        m_scrFood.Set_Main();
        m_iProc = Step.Play;
    }

    protected override void Play()
    {
        if (m_iProc == Step.Play && m_scrFood.IsEnd()) Celebrate();
        else if (m_iProc == Step.Ring && FrameCounter.Reaches(ref m_fCount, EFF_C_KIRA_WAIT)) m_iProc = Step.End;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.Set_End();
    }

    protected override SceneObject[] Pictured => [m_scrFood.Object];

    void Celebrate()
    {
        eff_PT_CircleKira.Entry(
            RES_EFF_C_KIRA, 0, 0, EFF_C_KIRA_HEIGHT, EFF_C_KIRA_WIDTH, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        m_iProc = Step.Ring;
    }
}
