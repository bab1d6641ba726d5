using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG241;

enum Tip { Cut }

/// <summary>
/// Carving raw ham (nama ham): lead the knife along it, and a thin slice comes
/// off. Whoever lets go on the way goes on from there.
/// </summary>
sealed class MG241_NamaHam : StepwiseGame<Tip>
{
    public const int CLEAR_MAX = 5;

    const float ON_MOVE_CNT = 10, END_WAIT_CNT = 60;
    const float P_X_ITEM_OUT = 40, DIV_X_ITEM_START = 1, DIV_Y_INGRED_UP = 5, DIV_Y_PART_INGRED_BASE = -1;
    const string START_POS_OBJ_NAME = "pos_cut_00", END_POS_OBJ_NAME = "pos_cut_01";

    /// <summary>Of the slice that is gathered up on the plate.</summary>
    static readonly Vector3 SliceOnPlate = new(0.3f, 1.2f, 0.7f);

    /// <summary>Beside the slice, which is to be seen.</summary>
    static readonly Vector3 PraiseOffset = new(300, 0, 0);

    public int p_TimeLimit = 10800;

    /// <summary>Where the stand goes, and the ham, with the places where a cut begins and ends.</summary>
    public SceneObject p_IngredBaseObj = null!;
    public Ham p_IngredObj = null!;

    /// <summary>A slice. Its first animation is the cut.</summary>
    public SceneObject p_PartIngredData = null!;

    /// <summary>The slices on the plate, which appear one after another.</summary>
    public SceneObject[] Served = [];

    Camera p_Camera = null!;
    const float Beyond = 2;

    MG_Line s_YajiData = null!;
    SceneObject? _item, p_IngredMoveEffect, p_MaruData;
    SceneObject s_PartIngredObj = null!;
    MG_IngredMove? s_MoveTask;
    float s_StartX, s_EndX, s_BaseY;
    int s_ClearNum;

    /// <summary>The finger leads the knife.</summary>
    bool _isHeld;

    /// <summary>The knife.</summary>
    public SceneObject s_ItemObj { get; private set; } = null!;

    /// <summary>The slices that are off.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override SceneObject[] Pictured => [Done > 0 ? Served[0].Parent! : p_IngredBaseObj];

    public bool IsAwaitingCut => Step != null && !_isHeld;

    public Vector3 EndOfCut => Object.PointToWorld(new(s_EndX, s_BaseY, 0));

    /// <summary>How far the knife has got, from 0 to 1.</summary>
    float Progress => (s_ItemObj.LocalPosition.X - s_StartX) / (s_EndX - s_StartX);

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S).When(() => IsAwaitingCut, isReminder: true);
        MG_Count.Load(m_objMainParent2D);
        p_IngredMoveEffect = MG_IngredMove.Load();
        p_MaruData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
    }

    protected override void InitSet()
    {
        Tool_Common.Load(eRES_TOOL_COMMON.tool_hamdai_00)!.Copy(p_IngredBaseObj);
        _item = PutOutItem(ItemName(0), p_IngredBaseObj);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    /// <summary>The knife hops in.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_MoveTask == null)
        {
            var start = PlaceOf(START_POS_OBJ_NAME);
            (s_StartX, s_EndX, s_BaseY) = (start.X + DIV_X_ITEM_START, PlaceOf(END_POS_OBJ_NAME).X, start.Y);
            s_ItemObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_hamknife_00)!.Copy(Object).AsMover();
            s_MoveTask = BringKnife();
        }

        return s_MoveTask.Finish();
    }

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            s_PartIngredObj = p_PartIngredData.Copy(Object).At(0, s_BaseY + DIV_Y_PART_INGRED_BASE, 0);
            PointToEnd();
            yield return Command(Tip.Cut, FollowHand);

            _isHeld = false;
            SoundManager.playSEone(SE.SE_KYOTSU_AJIMI_EAT);
            p_IngredObj.Cut = s_ClearNum + 1;
            yield return Wait.For(StartRoutine(LiftSlice()));

            Saw(false);
            eff_PT_ox.EntryEff_Heart(p_MaruData, s_PartIngredObj, PraiseOffset);
            MG_Count.plusMgCnt();
            s_ClearNum++;
            yield return FrameCounter.Frames(END_WAIT_CNT);
            var leaving = FlyToPlate();
            if (s_ClearNum < CLEAR_MAX) BringKnife().SetAutoKill();
            yield return Wait.Until(leaving.Get_End);
            s_PartIngredObj.Destroy();
            Served[s_ClearNum - 1].Active = true;
            if (s_ClearNum == CLEAR_MAX) yield break;
        }
    }

    /// <summary>Whether the knife has got through.</summary>
    bool FollowHand()
    {
        if (!_isHeld)
        {
            if (!qzCommon.chkTPcell_Camera(s_ItemObj, p_Camera)) return false;
            SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
            Saw(true);
            _isHeld = true;
        }

        if (!qzInput.IsTpDat())
        {
            Saw(false);
            PointToEnd();
            _isHeld = false;
            return false;
        }

        var touch = qzInput.GetTpDat();
        var point = qzScreenUtil.qzGetPointOfWorld(p_Camera, touch.Point.X, touch.Point.Y, s_ItemObj.Position);
        float before = s_ItemObj.LocalPosition.X;
        float x = point.m_bResult ? Math.Clamp(Object.PointFromWorld(point.m_vec3HitPosition).X, before, s_EndX) : before;
        if (x == before) return false;
        SoundManager.playSEoneShot(SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO);
        s_ItemObj.LocalPosition = s_ItemObj.LocalPosition.WithX(x);
        s_PartIngredObj.Get<Animator>()!.Play(Ham.Cutting, start: Progress);
        return x == s_EndX;
    }

    /// <summary>From wherever the knife stands, and a little too far.</summary>
    void PointToEnd()
    {
        s_YajiData.Line360_MdlPosOfs_3D(s_ItemObj, Vector3.Zero, MG_LINE_PAT_YAJI_S, new(0, 90, 0));
        s_YajiData.StretchTo(Object.PointToWorld(s_ItemObj.LocalPosition.WithX(s_EndX + Beyond)));
    }

    IEnumerator<Wait> LiftSlice()
    {
        for (float count = 0; count < ON_MOVE_CNT;)
        {
            count = MathF.Min(count + qzSysDef.qzCOUNT_UP(), ON_MOVE_CNT);
            float share = count / ON_MOVE_CNT;
            s_PartIngredObj.LocalPosition = new(0, s_BaseY + DIV_Y_PART_INGRED_BASE + DIV_Y_INGRED_UP * share, 0);
            s_ItemObj.LocalPosition = s_ItemObj.LocalPosition.WithX(float.Lerp(s_EndX, P_X_ITEM_OUT, share));
            yield return Wait.Frame;
        }
    }

    /// <summary>The plate stands behind; seen from above, the slice is over it when it is at its side.</summary>
    MG_IngredMove FlyToPlate()
    {
        var plate = Served[0].Parent!;
        float way = Object.PointFromWorld(plate.Position).X;
        Tween.ScaleTo(s_PartIngredObj, SliceOnPlate, MG_IngredMove.MOVE_FRAME / qzSysDef._FPS_UPDATE, Ease.InSine);
        return MG_IngredMove.Entry(
            s_PartIngredObj, eINGRED_MOVE_MODE.OUT, p_IngredMoveEffect, way, in_fHeight: 0, changeAt: plate.Position)!;
    }

    MG_IngredMove BringKnife() =>
        MG_IngredMove.Entry(s_ItemObj.At(s_StartX, s_BaseY, 0), eINGRED_MOVE_MODE.IN)!;

    void Saw(bool isSawing) => s_ItemObj.GetInTree<Animator>()!.Speed = isSawing ? 1 : 0;

    Vector3 PlaceOf(string marker) => Object.PointFromWorld(p_IngredObj.Object.Child(marker)!.Position);
}
