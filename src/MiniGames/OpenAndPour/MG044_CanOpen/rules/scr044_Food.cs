/*
 * Runs one can as a state machine: OnUpdate looks at m_iProc once a frame and calls the method for
 * that step, or waits until the step's task or animation has ended. Entry makes the can and
 * Set_Resources equips it; Set_Start then lets it drop in, Set_Main begins play, and both lead
 * back to Idle, which IsEnd reports. The opener, scr044_Kankiri, follows the strokes, and the can
 * asks it for them to cut its notches. Advice, CanLift and IsDirection are worked out afresh from
 * the step and the counts.
 */
using static Kelu.Game.eTOUCH_SHAKE_LOOP_VEC;

namespace Kelu.MiniGames.MG044;

/// <summary>
/// The numbers index OBJ_LOCATER, which Can.Build fills in this order.
/// </summary>
enum eMG044_FOOD_LOCATER { TOOL, EFF, LINE, MAX }

/// <summary>The lid at rest, cut off, lifted after the last notch but one, and after the last but two.</summary>
enum eMG044_FOOD_ANIM { NONE, MISS, OPEN_02, OPEN_01, MAX }

/// <summary>The can: counts the notches around its lid, and turns under the opener.</summary>
sealed partial class scr044_Food : Component
{
    /// <summary>So many notches before the last one the lid can be lifted.</summary>
    public const int LiftableNotches = 2;

    const SE SE_OPEN = SE.SE_WD1_KYOTSU_HALF_CUT, SE_MISS = SE.SE_KYOTSU_OTOSU_BECHA, SE_KANKIRI = SE.SE_WD1_KYOTSU_HAMARU;
    const float CAMERA_LOOK_FRAME = 20, CAMERA_SHAKE_RATIO = 0.9f, CAMERA_SHAKE_FRAME = 40;
    const float INGRED_IN_HEIGHT = task_IngredIn.P_Y_MULTI_START_DEF;

    /// <summary>A stroke sooner than this after the one before is too fast; so many in a row throw the opener off.</summary>
    const float WARNING_FRAME = 16;
    const int WARNING_MAX = 5;

    /// <summary>After so many frames without a notch nobody is too fast any more.</summary>
    const float WarnedFrames = 60;

    /// <summary>
    /// Indexed by eMG044_FOOD_ANIM. Can.Lid builds its clips under these names, so the enum, this
    /// list and the clips must stay in step.
    /// </summary>
    public static readonly string[] strAnimName = ["MG044_10__a00", "MG044_10__a01", "MG044_10__a02", "MG044_10__a03"];

    /// <summary>The camera while it is played, and while the opener flies off; both from the can's parent.</summary>
    public static readonly MOVE_CAMERA_PARA CAMERA_PARA_00 = new(60, new(0, 7, 0), new(310, 0, 0));
    static readonly MOVE_CAMERA_PARA CAMERA_PARA_01 = new(80, new(-7, 6, 0), new(300, 0, 0));
    static readonly Vector3 WARNING_LEN = Vector3.UnitX;

    public SceneObject OBJ_GROUP = null!;
    public SceneObject[] OBJ_LOCATER = [], OBJ_HOLE = [];

    Step m_iProc;
    /// <summary>
    /// Time since the last notch, in frames; it runs only while the can is being turned.
    /// </summary>
    float m_fCount;
    Animator m_comAnim = null!;
    SceneObject? m_resEffShock, m_resEffWipe, m_resEffGusha;
    SceneObject m_objKankiri = null!;
    scr044_Kankiri m_scrKankiri = null!;
    MG_Line m_scrMGLine = null!;
    /// <summary>
    /// Null until enough notches are cut, and again once the lid opens or Set_End is called.
    /// </summary>
    qzTouchCheck_Line? m_scrTouchLine;
    eff_PT_LightEx? m_scrPtLight, m_scrPtLight2;
    MG_IngredMove? m_scrIngredMove;
    qzMoveCamera? m_scrMoveCamera;
    MG_RecoveryWipe? m_scrRecoveryWipe;
    task_IngredIn? m_scrIngredIn;
    /// <summary>
    /// The stroke that cuts the next notch; a fresh can begins with UP again.
    /// </summary>
    eTOUCH_SHAKE_LOOP_VEC m_eShakeVec = UP;
    int m_iHoleNo, m_iWarningNo;

    /// <summary>
    /// The order matters: Advice takes the steps from CutLid on as a lost lid, and IsDirection
    /// those from LiftLid on as something to watch. A new step must be put on the right side of
    /// both.
    /// </summary>
    enum Step
    {
        Idle, BeginDrop, Dropping,
        BeginPlay, Turning,
        FlyOff, Shaking, Fetching, BeginReturn, Returning,
        LiftLid, LidLifting,
        CutLid, LidFalling, Splat, CanLeaves, CanArrives,
    }

    /// <summary>
    /// One quick stroke passes without a word: Slower shows after the second to the fourth in a
    /// row, and only within 60 frames of the last notch. Once the lid can be lifted, Lift takes its
    /// place.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        Step.Shaking or Step.Fetching => Tip.FetchOpener,
        >= Step.CutLid => Tip.CutOff,
        Step.Turning when CanLift => Tip.Lift,
        Step.Turning => m_iWarningNo is > 1 and < WARNING_MAX && m_fCount < WarnedFrames ? Tip.Slower : Tip.Turn,
        _ => null,
    };

    /// <summary>
    /// With 16 notches this holds from the 14th cut on, and the player may still go on cutting.
    /// </summary>
    public bool CanLift => m_iHoleNo >= OBJ_HOLE.Length - LiftableNotches;

    public bool IsTurning => m_iProc == Step.Turning;

    public scr044_Kankiri Opener => m_scrKankiri;

    static Camera MainCamera => SceneCameras.Main!;

    SceneObject Parent => Object.Parent!;

    public static scr044_Food? Entry(SceneObject parent, SceneObject? template, SceneObject resWipe)
    {
        if (!Given.Template(template)) return null;

        var can = template.Copy(parent).At(Vector3.Zero).GetInTree<scr044_Food>()!;
        can.m_resEffWipe = resWipe;
        return can;
    }

    public static void LoadSound() => SoundManager.loadSE(SE_KANKIRI);

    /// <summary>
    /// Must be called before OnStarted, which looks for the opener in m_objKankiri and passes the
    /// first light on to it.
    /// </summary>
    public void Set_Resources(
        SceneObject opener, eff_PT_LightEx orange, eff_PT_LightEx blue, SceneObject resShock, SceneObject resGusha)
    {
        (m_objKankiri, m_resEffShock, m_resEffGusha) = (opener, resShock, resGusha);
        (m_scrPtLight, m_scrPtLight2) = (orange, blue);
    }

    public void Set_Start() => m_iProc = Step.BeginDrop;

    public void Set_Main() => m_iProc = Step.BeginPlay;

    public void Set_End()
    {
        m_iProc = Step.Idle;
        ReleaseSwipe();
    }

    /// <summary>
    /// Idle is also the step of a new can, so this is true before the drop, after landing and after
    /// the lid is lifted.
    /// </summary>
    public bool IsEnd() => m_iProc == Step.Idle;

    /// <summary>Something is to be seen to its end.</summary>
    public bool IsDirection =>
        m_iProc is Step.BeginReturn or Step.Returning or >= Step.LiftLid || m_scrKankiri.IsDirection;

    public SceneObject Get_Locater(eMG044_FOOD_LOCATER kind) => OBJ_LOCATER[(int)kind];

    public int GetHoleNum() => m_iHoleNo;

    public int GetHoleMax() => OBJ_HOLE.Length;

    protected override void OnStarted()
    {
        m_comAnim = Object.GetInTree<Animator>(includeInactive: true)!;
        OBJ_GROUP.Active = false;
        // Taken off the can, which turns with each notch, so that the swipe keeps its place and
        // direction.
        Get_Locater(eMG044_FOOD_LOCATER.LINE).SetParent(Parent);
        m_scrKankiri = m_objKankiri.GetInTree<scr044_Kankiri>()!;
        m_scrKankiri.m_scrPtLight = m_scrPtLight;
        // The opener drops in as a part of the can, until Land takes it off.
        m_scrKankiri.Set_Parent(Get_Locater(eMG044_FOOD_LOCATER.TOOL), reset: true);
        // The two hints exclude each other: the strokes are shown until the lid can be lifted, the
        // swipe from then on.
        m_scrKankiri.Arrow.When(() => IsTurning && !CanLift);
        m_scrMGLine = MG_Line.EntryWithObject(Parent, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S).When(() => IsTurning && CanLift);
    }

    /// <summary>
    /// A step whose condition isn't met matches no case and so waits for another frame. A step that
    /// is set in here is carried out in the next frame.
    /// </summary>
    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.BeginDrop: Drop(); break;
            case Step.Dropping when m_scrIngredIn!.m_bTerminate: Land(); break;
            case Step.BeginPlay: BeginPlay(); break;
            case Step.Turning: Turn(); break;
            case Step.FlyOff: ThrowOpenerOff(); break;
            case Step.Shaking when m_scrMoveCamera!.Get_End(): EndShaking(); break;
            case Step.Fetching when m_scrKankiri.IsIdle: m_iProc = Step.BeginReturn; break;
            case Step.BeginReturn: MoveCamera(CAMERA_PARA_00, Step.Returning); break;
            case Step.Returning when m_scrMoveCamera!.Get_End(): EndReturning(); break;
            case Step.LiftLid: OpenLid(SE_OPEN, Step.LidLifting); break;
            case Step.LidLifting when IsLidAtRest: m_iProc = Step.Idle; break;
            case Step.CutLid: OpenLid(SE_MISS, Step.LidFalling); break;
            case Step.LidFalling when IsLidAtRest: Spill(); break;
            case Step.Splat when m_scrRecoveryWipe!.CheckEnd(): SendCanAway(); break;
            case Step.CanLeaves when m_scrIngredMove!.Get_End(): BringCan(); break;
            case Step.CanArrives when m_scrIngredMove!.Get_End(): BeginAgain(); break;
        }
    }

    void Drop()
    {
        m_scrIngredIn = task_IngredIn.Entry(Object, INGRED_IN_HEIGHT);
        OBJ_GROUP.Active = true;
        m_iProc = Step.Dropping;
    }

    /// <summary>
    /// Without a reset the opener stays where it has landed, but no longer turns with the can.
    /// </summary>
    void Land()
    {
        m_scrIngredIn!.Release();
        m_scrKankiri.Set_Parent(Parent, reset: false);
        m_iProc = Step.Idle;
    }
}
