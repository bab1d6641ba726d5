/*
 * Prepares a round of grilling and holds the state that the round shares, above all _skewers and
 * m_cmpUchiwa, both indexed by slot. InitSet creates the grill, on which StartSet then lays one
 * swipe arrow for each food place. PreMainFunc is to be called until it returns true: it waits for
 * the item, drops the skewers, waits until they lie on the grill and brings the fans. JustStart
 * hangs its press guides on those fans, so it must come after that.
 */
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG030;

enum Tip { Fan, Lift, Burnt, Raw }

/// <summary>
/// Grilling skewers over charcoal: fanning heats each of the four heaps, and a skewer is swiped off when it is done. This file
/// sets the stage.
/// </summary>
sealed partial class MG030_Main : CookingGame
{
    const int c_iClearCntMax = 10, c_iNum_UseIngredKind = 4, c_fTimeLimit = 1620, KindSwaps = 5;
    const float c_fFrm_AppUchiwa = 12;

    /// <summary>Who traces an arrow a little short has still swiped.</summary>
    const float ArrowStretch = 1.2f;

    const string GrillItem = "MENU_GameSelect_grill00";
    const SE c_seSumiyaki_Loop = SE.SE_SUMIYAKI_LOOP_HONOO_CHU;

    static readonly Vector3 c_vec3Scl_Uchiwa = new(0.46f), c_vec3Rot_MGLine = new(0, -180, 0);
    static readonly Vector3 c_vec3Pos_PreUchiwaAdjust = new(0, 2, 30), c_vec3Pos_UchiwaAdjust = new(0, 2, 14.5f);

    /// <summary>The templates of the four kinds of pieces.</summary>
    public SceneObject[] m_resIngredChildren = [];

    /// <summary>Where well-grilled skewers gather.</summary>
    public FinishedRow Finished = null!;

    /// <summary>
    /// Indexed by slot. An entry is null before the first drop and again after TakeAway, until Play
    /// fills it with a new skewer.
    /// </summary>
    readonly MG030_IngredBase?[] _skewers = new MG030_IngredBase?[c_iNum_UseIngredKind];
    tool_uchiwa_00[] m_cmpUchiwa = [];
    eff_PT_LightEx m_cmpLightEx = null!;
    SceneObject? _item;
    /// <summary>
    /// Keeps PreMainFunc from dropping a second set while it waits for the first to land.
    /// </summary>
    bool _hasSkewers;

    public MG030_Grill Grill { get; private set; } = null!;

    public override int Done => MG_Count.getMgCntMaru();

    protected override int Goal => c_iClearCntMax;

    /// <summary>A skewer is being looked at, or on its way there or out.</summary>
    protected override bool IsBusy => Array.Exists(
        _skewers, static skewer => skewer is { IsOnGrill: false, m_iProc: not MG030_IngredBase.Proc.App });

    /// <summary>
    /// The picture shows the dish as soon as one skewer has succeeded, otherwise the grill.
    /// </summary>
    protected override SceneObject[] Pictured => [Done > 0 ? Finished.Object : Grill.Object];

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
        foreach (var (slot, place) in Grill.Prop.m_objLocates_Food.Index())
        {
            // The condition looks the skewer up by slot each time, so the arrow goes on working
            // when another skewer takes the place.
            var arrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S).When(() => IsToLift(slot));
            arrow.Line360_3D(place.Position, MG_LINE_PAT_YAJI_S, c_vec3Rot_MGLine);
            arrow.CellLineScale_Per(1, 1, ArrowStretch);
        }
        TimeSystem.setLimit(c_fTimeLimit);
    }

    /// <summary>Four skewers drop onto the grill, and then the fans come.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;

        if (!_hasSkewers)
        {
            for (int slot = 0; slot < _skewers.Length; slot++) _skewers[slot] = NewSkewer(slot);
            SoundManager.playLoopSE(c_seSumiyaki_Loop);
            _hasSkewers = true;
        }
        // The fans wait for the slowest skewer. No entry can be null here, since the block above
        // has filled them all.
        if (!Array.TrueForAll(_skewers, skewer => skewer!.IsOnGrill)) return false;

        // Select also passes the index, which BringFan takes as its slot. So the fans stand in the
        // order of the heaps, and one index serves fan, heap and skewer.
        m_cmpUchiwa = [.. Grill.Prop.m_objLocates_Sumi.Select(BringFan)];
        return true;
    }

    protected override void JustStart()
    {
        foreach (var (slot, fan) in m_cmpUchiwa.Index())
            MG_Line.EntryWithObject(Object, MG_LINE_PAT_PRESS).When(() => IsToFan(slot)).Line_MdlFollow(fan.Object, MG_LINE_PAT_PRESS);
    }

    MG030_IngredBase NewSkewer(int slot)
    {
        // Swapping entries only reorders them, so each skewer still gets every kind exactly once.
        // If both picks are equal, nothing changes. For example, swapping places 0 and 2 turns 0,
        // 1, 2, 3 into 2, 1, 0, 3.
        int[] kinds = [0, 1, 2, 3];
        for (int i = 0; i < KindSwaps; i++)
        {
            int one = Chance.Range(0, kinds.Length), other = Chance.Range(0, kinds.Length);
            (kinds[one], kinds[other]) = (kinds[other], kinds[one]);
        }

        var skewer = MG030_IngredBase.Entry(Grill.Prop.GetLocate_Food(slot)!, kinds.Select(kind => m_resIngredChildren[kind]));
        skewer.m_cmpLightEx = m_cmpLightEx;
        return skewer;
    }

    tool_uchiwa_00 BringFan(SceneObject coals, int slot)
    {
        // The fan becomes a child of m_objMainParent, so the heap's world position has to be
        // converted into that parent's space first.
        var place = m_objMainParent.PointFromWorld(coals.Position);
        var fan = tool_uchiwa_00.Entry(
            Tool_Common.Load(eRES_TOOL_COMMON.tool_uchiwa_00)!, m_objMainParent, place + c_vec3Pos_PreUchiwaAdjust);
        fan.SetScale(c_vec3Scl_Uchiwa);
        fan.SetRotate(new(FanLean, 0, MG030_Tbl.s_vec3RotUchiwaTbl[slot]));
        // The fan was created at z offset 30 from its heap and jumps to 14.5 within 12 frames.
        task_ModelCircleJump.Entry(fan.Object, place + c_vec3Pos_UchiwaAdjust, 0, c_fFrm_AppUchiwa, in_bAutoRelease: true);
        return fan;
    }
}
