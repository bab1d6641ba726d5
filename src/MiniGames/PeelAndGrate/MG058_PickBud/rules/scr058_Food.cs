/*
 * Takes one potato through its visit, driven by the commands of MG058_PickBud and by OnUpdate.
 * Set_Start or Set_MoveIn lets it leap in, Set_Pick opens the front, and when the sprouts there
 * are picked it glitters, turns and opens the back in the same way; Set_MoveOut lets it leap off.
 * Each of these phases ends in Step.Idle, which the game polls through IsEnd to go on.
 * Set_Resources has to come before OnStarted, which grows the sprouts and passes the resources on.
 */
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG058.eMG058_FOOD_FACE;

namespace Kelu.MiniGames.MG058;

/// <summary>
/// FRONT is zero and so the face a new potato starts with; MAX is no face but the mark that both
/// are done.
/// </summary>
public enum eMG058_FOOD_FACE { FRONT, BACK, MAX }

/// <summary>A potato: it leaps in, has its front and then its back cleared of sprouts, and leaps off.</summary>
public sealed class scr058_Food : Component
{
    const SE SE_MOVE_IN = SE.SE_KYOTSU_TOBUOTO_HANYOU, SE_MOVE_OUT = SE.SE_MOYACHI_CHIGIRI_UGOKASU, SE_ROLL = SE.SE_SURIOROSU1;
    const float FOOD_JUMP_HEIGHT = 10;

    /// <summary>Fits the guide to a sprout.</summary>
    const float GuideSize = 0.8f;

    static readonly Vector3 FOOD_POS_START = new(0, -15, 0), FOOD_POS_SET = new(0, 9, 0);
    static readonly Vector3 FOOD_ROT_TURN = new(0, 180, 0), EFF_KIRA_OFS = new(0, 150, 0);
    static readonly float FOOD_FRAME_SET = qzSysDef.qzCHG_FPS(15), FOOD_FRAME_TURN = qzSysDef.qzCHG_FPS(15);
    static readonly float FOOD_FRAME_IN = qzSysDef.qzCHG_FPS(10), EFF_KIRA_FRAME = qzSysDef.qzCHG_FPS(10);

    /// <summary>All that is seen of the potato.</summary>
    public SceneObject OBJ_GROUP = null!;

    /// <summary>Where the sprouts grow, in the order in which the guide visits them.</summary>
    public SceneObject[] LOCATER_BUD_FRONT = [], LOCATER_BUD_BACK = [];

    /// <summary>The kinds of sprouts.</summary>
    public SceneObject[] RES_BUD = [];
    public SceneObject RES_SPOON = null!;

    MG058_PickBud _game = null!;
    SceneObject? RES_EFFECT_FOOD, RES_TOOL_SPOON, m_resIngredMove;
    scr058_Bud[] m_scrBudFront = [], m_scrBudBack = [];
    task_ModelCircleJump? m_scrCircleJump;
    MG_IngredMove? m_scrIngredMove;
    qzTouchDisp m_scrTouchDisp = null!;
    MG_Line m_scrMGLine = null!;
    eff_PT_LightEx m_scrPtLight = null!;
    eMG058_FOOD_FACE m_eFace;
    Step m_iProc;
    float m_fCount;

    enum Step { Idle = 0, LeapingIn = 10, Begin = 20, Picking, Glitter, Turning, LeapingOff = 30 }

    /// <summary>Something is being shown that the end of time must not cut short.</summary>
    public bool m_bDirection { get; private set; }

    /// <summary>The last stroke has scooped out a sprout. Who goes on circling makes no mistake.</summary>
    internal bool HasStrokeSucceeded { get; set; }

    /// <summary>The sprouts that can be picked now.</summary>
    public IReadOnlyList<scr058_Bud> Buds => m_iProc == Step.Picking ? Present : [];

    scr058_Bud[] Present => m_eFace == FRONT ? m_scrBudFront : m_scrBudBack;

    public static scr058_Food? Entry(SceneObject parent, SceneObject? template, SceneObject? spoon)
    {
        if (!Given.Template(template)) return null;

        var food = template.Copy(parent).At(0, 0, 0).GetInTree<scr058_Food>()!;
        (food._game, food.RES_TOOL_SPOON) = (parent.Get<MG058_PickBud>()!, spoon);
        return food;
    }

    public static void LoadSound() => SoundManager.loadSE(SE_MOVE_IN, SE_MOVE_OUT, SE_ROLL);

    public void Set_Resources(eff_PT_LightEx light, SceneObject? ingredMove, qzTouchDisp trail, SceneObject? splash) =>
        (m_scrPtLight, m_resIngredMove, m_scrTouchDisp, RES_EFFECT_FOOD) = (light, ingredMove, trail, splash);

    public void Set_Start()
    {
        LeapIn(FOOD_FRAME_SET);
        // Set_MoveIn can do without this, as the game is busy during its Entering step anyway; in
        // Begin and Picking, IsBusy asks this flag.
        m_bDirection = true;
    }

    public void Set_MoveIn() => LeapIn(FOOD_FRAME_IN);

    public void Set_Pick() => m_iProc = Step.Begin;

    public void Set_MoveOut()
    {
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, m_resIngredMove);
        SoundManager.playSEone(SE_MOVE_OUT);
        m_iProc = Step.LeapingOff;
    }

    public void Set_End() => (m_iProc, m_fCount) = (Step.Idle, 0);

    public void Set_DirectionEnd() => m_scrTouchDisp.SetTouchOff(true);

    public bool IsEnd() => m_iProc == Step.Idle;

    protected override void OnStarted()
    {
        Object.LocalPosition = FOOD_POS_START;
        m_scrBudFront = [.. LOCATER_BUD_FRONT.Select(place => Grow(place, isBack: false))];
        m_scrBudBack = [.. LOCATER_BUD_BACK.Select(place => Grow(place, isBack: true))];
        foreach (var bud in m_scrBudBack) bud.Set_Active(false);
        // Set_MoveIn may come before this runs, right after the potato is made, so the step
        // decides whether it is seen.
        OBJ_GROUP.Active = m_iProc == Step.LeapingIn;
        var arrow = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_CIRCLE);
        m_scrMGLine = MG_Line.EntryWithObject(Object.AddChild("Guide").Scaled(GuideSize), arrow, eSYS_LAYER_DEF.eL_DEFALUT);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.LeapingIn when Lands():
                m_bDirection = false;
                m_iProc = Step.Idle;
                break;
            case Step.LeapingOff when m_scrIngredMove!.Get_End():
                m_scrIngredMove.Release();
                m_iProc = Step.Idle;
                break;
            case Step.Begin: BeginSide(); break;
            case Step.Picking: WatchBuds(); break;
            case Step.Glitter when FrameCounter.Reaches(ref m_fCount, EFF_KIRA_FRAME): TurnOver(); break;
            case Step.Turning when Lands():
                m_bDirection = false;
                m_iProc = Step.Begin;
                break;
        }
    }

    scr058_Bud Grow(SceneObject place, bool isBack)
    {
        var bud = scr058_Bud.Entry(place, RES_BUD[Chance.Range(0, RES_BUD.Length)], RES_TOOL_SPOON)!;
        bud.Set_Resources(RES_SPOON, RES_EFFECT_FOOD, this, m_scrTouchDisp, isBack);
        return bud;
    }

    /// <summary>The leap begins in the next frame, as the potato has just been made.</summary>
    void LeapIn(float frames)
    {
        m_iProc = Step.LeapingIn;
        Object.LocalPosition = FOOD_POS_START;
        OBJ_GROUP.Active = true;
        m_scrCircleJump = Jump(FOOD_POS_SET, FOOD_JUMP_HEIGHT, frames);
        SoundManager.playSEone(SE_MOVE_IN);
    }

    void BeginSide()
    {
        // Set_Pick comes first, so that the roll check exists when the guide is linked to the
        // first sprout. A side needs at least one sprout, as the guide begins at Present[0].
        foreach (var bud in Present) bud.Set_Pick();
        Present[0].Set_LineDisp(m_scrMGLine, INST_IN);
        m_scrTouchDisp.SetTouchOff(false);
        m_iProc = Step.Picking;
    }

    void WatchBuds()
    {
        if (qzCommon.chkTPcellJust_Camera(Object, qzModel_CameraMain.Get_clsCamera()!))
        {
            // A new touch is a new stroke, so the success of the last one no longer silences the
            // tips.
            HasStrokeSucceeded = false;
            if (!Array.Exists(Present, bud => bud.IsTouched)) Caption.Say(Tip.Beside);
        }
        // Holds off the end of time from the last circle on, while sprouts are still being
        // scooped. After the front it stays set through glitter and turn until the potato has come
        // round; after the back it is cleared below.
        m_bDirection |= Array.TrueForAll(Present, bud => bud.m_bDirection);
        // The first sprout not yet picked, or -1 if none is left. With sprouts 0 and 1 picked it
        // is 2 and the guide goes there; with 1 picked but 0 not, it is 0 and the guide stays
        // where it is.
        int done = Array.FindIndex(Present, bud => !bud.IsEnd());
        if (done > 0) Present[done].Set_LineDisp(m_scrMGLine, INST_OUT_IN_WAIT);
        if (done >= 0)
        {
            // The haste clock runs just here, so glitter, turn and leaps cost no points.
            _game.FowardTimeCount();
            return;
        }

        m_scrTouchDisp.SetTouchOff(true);
        // After the front, 0 becomes 1 and the potato turns; after the back, 1 becomes 2, which is
        // MAX, and the potato is done.
        if (++m_eFace == MAX)
        {
            (m_iProc, m_bDirection) = (Step.Idle, false);
            return;
        }

        m_scrPtLight.EntryPTLightEx(Object, EFF_KIRA_OFS);
        m_iProc = Step.Glitter;
    }

    void TurnOver()
    {
        // A jump to its own place with no height, so that only the rotation is seen.
        m_scrCircleJump = Jump(Object.LocalPosition, 0, FOOD_FRAME_TURN);
        m_scrCircleJump.SetRotate(FOOD_ROT_TURN);
        // Shown before the turn, so that they come into view with the back.
        foreach (var bud in m_scrBudBack) bud.Set_Active(true);
        SoundManager.playSEone(SE_ROLL);
        m_iProc = Step.Turning;
    }

    task_ModelCircleJump Jump(Vector3 place, float height, float frames) =>
        task_ModelCircleJump.Entry(Object, place, height, frames);

    bool Lands() => m_scrCircleJump!.Finish();
}
