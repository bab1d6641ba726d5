using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG267;

enum Tip { Pump, More, Stop, TooWeak, TooStrong }

/// <summary>
/// Cutting potatoes into fries: strokes down charge the press, and a rest lets it go. Too few strokes only squeeze the potato,
/// and too many blow the machine off the table.
/// </summary>
sealed class MG267_PotatoCutter : CookingGame
{
    const int Potatoes = 3;
    const float CAMERA_FRAME_END = 40;
    const float EFF_C_KIRA_WIDTH = 320, EFF_C_KIRA_HEIGHT = 300, EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_WAIT = 60;
    const int MG_CLEAR_LIMIT = 1500, EFF_C_KIRA_MAX = 15;
    const string CutterItem = "MENU_GameSelect_p_cutter_00_00";

    static readonly MOVE_CAMERA_PARA CAMERA_PARA_END = new(100, new(-35, 5, 0), new(310, 0, 0));

    /// <summary>The template of the potato's actor, and of the tray's.</summary>
    public SceneObject p_FileData = null!, RES_BAT = null!;

    /// <summary>Holds the machine and its actor; switched off until the machine is there.</summary>
    public SceneObject p_ToolObj = null!;
    public SceneObject p_StartPosObj = null!;

    scr267_Cutter m_scrCutter = null!;
    scr267_Food m_scrFood = null!;
    scr267_Bat m_scrBat = null!;
    SceneObject RES_EFF_C_KIRA = null!, RES_EFF_HART = null!;
    SceneObject? s_objTool_Bowl_MENU, RES_EFF_INGRED;

    /// <summary>The tray, once there are fries on it.</summary>
    SceneObject? _fries;
    Routine? _intro;
    bool m_bDirection;

    public Tip? Advice => m_scrCutter.Advice;

    /// <summary>The strokes of the present charge, if there is one.</summary>
    public int? Charge => m_scrCutter.Charge;

    public Vector3 PumpPlace => m_scrCutter.LOCATER_LINE.Position;

    public override int Done => MG_Count.getMgCntMaru();

    protected override int Goal => Potatoes;

    protected override bool IsBusy => m_bDirection || m_scrFood.m_bDirection || m_scrCutter.m_bDirection;

    protected override void Load()
    {
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        RES_EFF_HART = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        RES_EFF_INGRED = MG_IngredMove.Load();
        MG_Count.Load(m_objMainParent2D);
        scr267_Food.LoadSound();
        scr267_Cutter.LoadSound();
    }

    protected override void InitSet()
    {
        s_objTool_Bowl_MENU = PutOutItem(ItemName(0), p_StartPosObj);
        var cutter = Tool_Common.Load(eRES_TOOL_COMMON.tool_p_cutter_00_00)!.Copy(p_ToolObj);
        m_scrCutter = p_ToolObj.GetInTree<scr267_Cutter>(includeInactive: true)!;
        m_scrCutter.OBJ_CUTTER = cutter;
        p_ToolObj.Active = true;
        PutOutItem(CutterItem, p_ToolObj);
        MG_Count.SetInit(Potatoes);
    }

    protected override void StartSet() => TimeSystem.setLimit(MG_CLEAR_LIMIT);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        _intro ??= StartRoutine(BringNext());
        return _intro.IsDone;
    }

    protected override void JustStart() => StartRoutine(CutAll());

    protected override void ResultSet()
    {
        base.ResultSet();
        m_scrFood.StopRoutines();
        m_scrCutter.Set_End();
    }

    protected override SceneObject[] Pictured => _fries != null ? [_fries] : [p_ToolObj, m_scrFood.Object];

    /// <summary>The tray slides in, and the next potato drops into the machine.</summary>
    IEnumerator<Wait> BringNext()
    {
        if (_fries == null) m_scrBat = scr267_Bat.Entry(Object, RES_BAT);
        m_scrBat.Set_Start();
        m_scrFood = scr267_Food.Entry(Object, p_FileData, m_scrCutter, m_scrBat);
        yield return Wait.For(m_scrFood.StartRoutine(m_scrFood.DropIn()));
    }

    IEnumerator<Wait> CutAll()
    {
        while (true)
        {
            yield return Wait.For(m_scrFood.StartRoutine(m_scrFood.Cut()));
            (m_bDirection, m_scrFood.m_bDirection) = (true, false);
            MG_Count.plusMgCnt();
            _fries = m_scrBat.Object;
            if (Done == Potatoes) break;

            var heart = eff_PT_ox.EntryEff_Heart(RES_EFF_HART, m_scrBat.Object)!;
            yield return Wait.Until(() => heart == null);
            yield return Wait.For(m_scrFood.StartRoutine(m_scrFood.MoveOut(RES_EFF_INGRED)));
            m_scrFood.Object.Destroy();
            m_scrBat.MakeRoom();
            yield return Wait.For(StartRoutine(BringNext()));
            m_bDirection = false;
        }

        yield return Wait.Until(qzMoveCamera.Entry(SceneCameras.Main, CAMERA_PARA_END, CAMERA_FRAME_END)!.Finish);
        eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, 0, 0, EFF_C_KIRA_HEIGHT, EFF_C_KIRA_WIDTH, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX)!
            .SetDispFace();
        yield return Wait.Seconds(EFF_C_KIRA_WAIT / qzSysDef._FPS_UPDATE);
        m_bDirection = false;
    }
}
