using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG030.MG030_Main.Proc;

namespace Kelu.MiniGames.MG030;

enum Tip { Fan, Lift, Burnt, Raw }

/// <summary>
/// Grilling skewers over charcoal: fanning heats each of the four heaps, and a skewer is swiped off when it is done. This file
/// sets the stage.
/// </summary>
sealed partial class MG030_Main : MiniGame
{
    const int c_iClearCntMax = 10, c_iNum_UseIngredKind = 4, c_fTimeLimit = 1620, KindSwaps = 5;
    const float c_fFrm_AppUchiwa = 12, FanArrowSize = 0.55f;
    const float EndFrames = 40;
    const string GrillItem = "MENU_GameSelect_grill00";
    const SE c_seSumiyaki_Loop = SE.SE_SUMIYAKI_LOOP_HONOO_CHU;

    static readonly Vector3 c_vec3Scl_Uchiwa = new(0.46f), c_vec3Rot_MGLine = new(0, -180, 0);
    static readonly Vector3 c_vec3Pos_PreUchiwaAdjust = new(0, 2, 30), c_vec3Pos_UchiwaAdjust = new(0, 2, 14.5f);

    static readonly MOVE_CAMERA_PARA EndView = new(74, new(0, 1.5f, -17), new(310, 0, 0));

    /// <summary>The templates of the four kinds of pieces.</summary>
    public SceneObject[] m_resIngredChildren = [];

    /// <summary>Where well-grilled skewers gather.</summary>
    public FinishedRow Finished = null!;

    readonly MG030_IngredBase?[] _skewers = new MG030_IngredBase?[c_iNum_UseIngredKind];
    tool_uchiwa_00[] m_cmpUchiwa = [];
    MG_Line[] m_cmpMGLines = [], m_cmpMGLines_LRSlide = [];
    eff_PT_LightEx m_cmpLightEx = null!;
    SceneObject? _item;

    public MG030_Grill Grill { get; private set; } = null!;

    protected override void Load()
    {
        VariantUpTo(0);
        m_cmpLightEx = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(c_seSumiyaki_Loop);
    }

    protected override void InitSet()
    {
        Grill = MG030_Grill.Entry(m_objMainParent);
        _item = PutOutItem(ItemName(0), m_objMainParent.Position);
        PutOutItem(GrillItem, Grill.Object);
    }

    protected override void StartSet()
    {
        MG_Count.SetInit(c_iClearCntMax);
        m_cmpMGLines = Array.ConvertAll(
            Grill.Prop.m_objLocates_Food, place => Arrow(MG_LINE_PAT_YAJI_S, place.Position, c_vec3Rot_MGLine));
        TimeSystem.setLimit(c_fTimeLimit);
    }

    /// <summary>Four skewers drop onto the grill, and then the fans come.</summary>
    protected override bool PreMainFunc()
    {
        if (m_iProc == PreIngred && HasArrived(_item))
        {
            for (int slot = 0; slot < _skewers.Length; slot++) _skewers[slot] = NewSkewer(slot);
            SoundManager.playLoopSE(c_seSumiyaki_Loop);
            m_iProc = PreWait;
        }
        if (m_iProc != PreWait || !Array.TrueForAll(_skewers, skewer => skewer!.IsOnGrill)) return false;

        m_cmpUchiwa = [.. Grill.Prop.m_objLocates_Sumi.Select(BringFan)];
        m_iProc = Play;
        return true;
    }

    protected override void JustStart() => m_cmpMGLines_LRSlide = [.. Grill.Prop.m_objLocates_Sumi.Select(coals =>
    {
        var arrow = Arrow(MG_LINE_PAT_SLIDE, coals.Position + c_vec3Pos_UchiwaAdjust + FanArrowOffset, FanArrowAngles);
        arrow.CellLineScale_Per(FanArrowSize, 1, FanArrowSize);
        arrow.Change(INST_CHANGE_COMMAND.INST_IN);
        return arrow;
    })];

    /// <summary>Ends with a close look at the finished skewers, if there are any.</summary>
    protected override void ResultSet()
    {
        int done = MG_Count.getMgCntMaru();
        if (done > 0) qzMoveCamera.Entry_Kill(qzModel_CameraMain.Get_clsCamera(), EndView, EndFrames);
        _GameMainCommon.GameResult(Grades.ByHalf(done, c_iClearCntMax));
    }

    MG_Line Arrow(MG_LINE_PAT_NO pattern, Vector3 place, Vector3 angles)
    {
        var arrow = MG_Line.EntryWithObject(Object, pattern);
        arrow.Line360_3D(place, pattern, angles);
        arrow.Change(INST_CHANGE_COMMAND.INST_OUT);
        return arrow;
    }

    MG030_IngredBase NewSkewer(int slot)
    {
        int[] kinds = [0, 1, 2, 3];
        for (int i = 0; i < KindSwaps; i++)
        {
            int one = Chance.Range(0, kinds.Length), other = Chance.Range(0, kinds.Length);
            (kinds[one], kinds[other]) = (kinds[other], kinds[one]);
        }

        var skewer = MG030_IngredBase.Entry(Grill.Prop.GetLocate_Food(slot)!, kinds.Select(kind => m_resIngredChildren[kind]));
        (skewer.m_cmpYaji, skewer.m_cmpLightEx) = (m_cmpMGLines[slot], m_cmpLightEx);
        m_cmpMGLines[slot].Change(INST_CHANGE_COMMAND.INST_OUT);
        return skewer;
    }

    tool_uchiwa_00 BringFan(SceneObject coals, int slot)
    {
        var place = m_objMainParent.PointFromWorld(coals.Position);
        var fan = tool_uchiwa_00.Entry(
            Tool_Common.Load(eRES_TOOL_COMMON.tool_uchiwa_00)!, m_objMainParent, place + c_vec3Pos_PreUchiwaAdjust);
        fan.SetScale(c_vec3Scl_Uchiwa);
        fan.SetRotate(new(FanLean, 0, MG030_Tbl.s_vec3RotUchiwaTbl[slot]));
        task_ModelCircleJump.Entry(fan.Object, place + c_vec3Pos_UchiwaAdjust, 0, c_fFrm_AppUchiwa, in_bAutoRelease: true);
        return fan;
    }
}
