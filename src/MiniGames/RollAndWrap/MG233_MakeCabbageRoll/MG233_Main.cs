/*
 * Drives the game from setup to the last roll. Load fetches effects and guide lines, InitSet lays
 * out board and bowl, and PreMainFunc holds back the start until the first leaf has landed and the
 * strainer has come. Steps then repeats sifting, filling and wrapping, hands the roll to Finished
 * and drops the next leaf. The stages share m_scrFood, which DropLeaf replaces for each roll, and
 * the count in MG_Count, by which the loop ends.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG233;

enum Tip { Flour, Fill, Beside, FoldUp, FoldRight, FoldLeft, Roll, Pin }

/// <summary>
/// Making cabbage rolls, one after the other: a leaf is dusted with flour, filled, folded, rolled up and pinned. The grade is how
/// many are done in time.
/// </summary>
sealed partial class MG233_Main : StepwiseGame<Tip>
{
    public const int MG_CLEAR_MAX = 5;

    const int EFF_C_KIRA_MAX = 15;
    const float EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_WAIT = 60;

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(90, new(0, 0, -3), new(300, 0, 0));

    /// <summary>Out of sight, so that the first leaf can drop from there.</summary>
    static readonly Vector3 MENU_POS_SET = new(0, 40, 0);

    static readonly Vector3 FOOD_POS_SET = new(0, 1.5f, 0);
    static readonly Vector2 EFF_C_KIRA_SIZE = new(250, 250);

    /// <summary>
    /// In frames. MG233_Scene puts 4800 in place of this default.
    /// </summary>
    public int MG_CLEAR_LIMIT = 3600;

    public LeafStack LeavesLeft = null!;
    public FinishedRow Finished = null!;

    /// <summary>Templates: a leaf with its <see cref="MG233_Food"/>, and the filling in its bowl.</summary>
    public SceneObject p_IngredData = null!, p_BowlIngredData = null!;

    Camera MAIN_CAMERA = null!;
    SceneObject RES_EFF_C_KIRA = null!, RES_EFF_INGRED = null!;
    SceneObject? _item;
    [NullIfNeverSet] task_IngredIn? m_scrIngredIn;

    /// <summary>
    /// Null until PreMainFunc first calls DropLeaf, and another object after each later call, so a
    /// reference to it must not be kept from one roll to the next.
    /// </summary>
    public MG233_Food m_scrFood { get; private set; } = null!;

    public override int Done => MG_Count.getMgCntMaru();

    protected override int Goal => MG_CLEAR_MAX;

    protected override void Load()
    {
        VariantUpTo(0);
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        RES_EFF_INGRED = MG_IngredMove.Load()!;
        m_scrLine_TOUCH = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => Step == Tip.Flour);
        m_scrLine_TOUCH.Line(LINE_POS_TOUCH.X, LINE_POS_TOUCH.Y, MG_LINE_PAT_TOUCH);
        m_scrLine_YAJI_S = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        // This hint and the next take turns: one shows the drag until the filling is carried, the
        // other from then on.
        m_scrLine_DRAG = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG)
            .When(() => Step == Tip.Fill && !_isCarrying, isReminder: true);
        m_scrLine_DRAG_POINT = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG_POINT).When(() => _isCarrying);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        PutOutItem(StepItems.Board, Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(Object).At(0, 0, 0));
        _item = PutOutItem(ItemName(0), Object.PointToWorld(MENU_POS_SET));
        m_objBowl = p_BowlIngredData.Copy(Object).At(BOWL_POS_OUT).Hidden();
        MG_Count.SetInit(MG_CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(MG_CLEAR_LIMIT);

    /// <summary>The first leaf drops onto the board, and the strainer comes, to be seen before the clock runs.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        // Once the strainer is on its way only its end counts, so HasLanded, which removes the
        // drop's task, is not called for this leaf again.
        if (_strainerMove is not null) return _strainerMove.Get_End();

        if (m_scrIngredIn is null)
        {
            m_objBowl.Active = true;
            DropLeaf();
        }

        if (HasLanded()) _strainerMove = BringStrainer();
        return false;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        if (_isCarrying) m_scrFood.OBJ_INGREDIENTS.Active = false;
    }

    protected override SceneObject[] Pictured => [Done > 0 ? Finished.Object : m_scrFood.Object];

    protected override bool EndsAside => true;

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            yield return Wait.For(StartRoutine(SiftFlour()));
            yield return Wait.For(StartRoutine(Fill()));
            yield return Wait.For(StartRoutine(Wrap()));
            eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, 0, 0, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX)
                .SetDispFace();
            MG_Count.plusMgCnt();
            yield return FrameCounter.Frames(EFF_C_KIRA_WAIT);
            // Take needs the roll that is just done, so it must come before DropLeaf puts a new
            // leaf in m_scrFood.
            var leaving = Finished.Take(m_scrFood.Object, RES_EFF_INGRED);
            qzMoveCamera.Entry_Kill(MAIN_CAMERA, BASE_CAMERA_DATA, MG_IngredMove.MOVE_FRAME);
            yield return Wait.Until(leaving.Finish);
            // Checked before the next drop, because LeavesLeft holds 5 leaves: one goes before the
            // start and one after each of the first four rolls. A sixth Take would reach for index
            // -1.
            if (Done == Goal) yield break;

            DropLeaf();
            yield return Wait.Until(HasLanded);
        }
    }

    void DropLeaf()
    {
        m_scrFood = p_IngredData.Copy(Object).At(FOOD_POS_SET).Get<MG233_Food>()!;
        m_scrFood.ChoosePick(MG_Count.getMgCntNow());
        LeavesLeft.Take();
        m_scrIngredIn = task_IngredIn.Entry(m_scrFood.Object);
    }

    /// <summary>
    /// More than a question: the call that finds the drop ended also removes its task. DropLeaf
    /// must have run before, as m_scrIngredIn is null until then.
    /// </summary>
    bool HasLanded()
    {
        if (!m_scrIngredIn!.m_bTerminate) return false;
        m_scrIngredIn.Remove();
        return true;
    }
}
