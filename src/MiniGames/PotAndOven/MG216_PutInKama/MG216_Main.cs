/*
 * Runs the pizza game as a state machine over m_iProc, whose handlers do one step and return the
 * next state. PreMainFunc lights the fires and waits for the first pizza, JustStart sends it
 * gliding, and Play then goes round: swipe, bake, fetch, judge, carry off, bring the next. The
 * pizza, an MG216_Ingred, keeps its own state; the game polls its flags and tells it when to go
 * on. Paddle and pizza take turns as each other's parent, so the paddle must be detached before
 * its pizza is destroyed.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG216.MG216_Main.Proc;

namespace Kelu.MiniGames.MG216;

enum Tip { Drop, Wait, Far, Fetch, Hurry, TooEarly, Burnt, Crash }

/// <summary>
/// Baking pizza in a stone oven (kama): it glides in on the paddle, and a swipe jerks that away from under it. Where it then lies
/// decides how long it bakes. Another swipe fetches it, neither raw nor burnt; three good ones end the game.
/// </summary>
sealed partial class MG216_Main : CookingGame
{
    /// <summary>
    /// Zero, the value in a new component, is where PreMainFunc begins. A good pizza goes from
    /// WaitEffect by way of WaitPaddleEscape and WaitIngredReady to the next WaitInputPut, while a
    /// raw one goes back to WaitPaddleOut and bakes again.
    /// </summary>
    public enum Proc
    {
        PreWaitMenuItem, PreWaitIngredIn = 2, Wait, WaitInputPut = 10, WaitPaddleOut = 21,
        WaitIngredBurn = 30, WaitIngredScorch, WaitPaddleIn = 41, WaitEffect, WaitPaddleEscape,
        WaitIngredAway = 70, WaitEffectIngredAway, WaitIngredReady = 80, End = 99,
    }

    /// <summary>Into the oven the arrow looks short, and who traces it a little short or slanting must still have swiped.</summary>
    const float FetchingStretch = 1.6f;

    public SceneObject m_resIngred = null!;

    int m_iMgParameter;
    float m_fCounter;
    SceneObject? _pizzaItem;
    SceneObject m_resPtFire = null!, m_resEfGood = null!, m_resEfGusha = null!, m_resEfShock = null!;
    SceneObject m_objTool_Paddle = null!, _served = null!;
    MG_Guide m_objGuide = null!;
    eff_PT_LightEx m_cmpLinkedPtLight = null!;
    task_ModelCircleJump? m_cmpMove;
    qzTouchCheck_Line? m_cmpInput;
    qzMoveCamera? m_cmpMoveCamera;

    public Proc m_iProc { get; private set; }

    public MG216_Ingred m_cmpIngred { get; private set; } = null!;

    /// <summary>The arrow along which to pull a pizza out.</summary>
    public MG_Line m_cmpLinkedMGLine_L { get; private set; } = null!;

    /// <summary>The arrow along which to jerk the paddle away.</summary>
    public MG_Line m_cmpLinkedMGLine_R { get; private set; } = null!;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => m_iProc is not (WaitInputPut or WaitIngredBurn or End);

    protected override SceneObject[] Pictured => [Done > 0 ? _served : m_cmpIngred.Object];

    /// <summary>
    /// The order of the arms counts: IsDone is still true while the pizza is about to burn, so
    /// Hurry must be tried before Fetch. Far is for a raw pizza lying more than RingReach short of
    /// the ring: with PastRing at -12 it says Far, at -10 Wait.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        WaitInputPut => Tip.Drop,
        WaitIngredBurn when m_cmpIngred.IsAboutToBurn => Tip.Hurry,
        WaitIngredBurn => m_cmpIngred.IsDone ? Tip.Fetch : PastRing < -RingReach ? Tip.Far : Tip.Wait,
        WaitIngredScorch => Tip.Burnt,
        WaitEffect when !m_cmpIngred.IsDone => Tip.TooEarly,
        WaitIngredAway or WaitEffectIngredAway => Tip.Crash,
        _ => null,
    };

    protected override void Load()
    {
        m_iMgParameter = VariantUpTo(0);
        m_resPtFire = effPT_Fire_EX.Load(eEFF_FIRE_TYPE._01_00)!;
        m_resEfGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_resEfShock = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        m_cmpLinkedPtLight = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        m_cmpLinkedPtLight.LoadLightType(EFF_PT_LIGHT_EX.BLUE_00);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        var oven = m_objMainParent.AddChild("Oven").Add(new RoomWith()).Object;
        foreach (var kind in (eRES_TOOL_COMMON[])[eRES_TOOL_COMMON.tool_kama_00, eRES_TOOL_COMMON.tool_sumi_00_00])
            Tool_Common.Load(kind)!.Copy(oven).At(c_vec3Pos_Tool);
        _served = PizzaArt.Serve(m_objMainParent).At(c_vec3Pos_IngredReady.WithY(StoneOven.Floor)).Hidden();

        m_objTool_Paddle = Tool_Common.Load(eRES_TOOL_COMMON.tool_paddle_00)!.Copy(m_objMainParent).At(c_vec3Pos_IngredInit);

        _pizzaItem = PutOutItem(ItemName(m_iMgParameter), c_vec3ItemPosition);
    }

    protected override void StartSet()
    {
        const eKELU_GUIDE_FILE_NO Ring = eKELU_GUIDE_FILE_NO.Guide_16_00;
        m_objGuide = MG_Guide.Entry(MG_Guide.Load(Ring)!, Ring, m_objMainParent, c_vec3Pos_Put, Vector3.One);
        m_objGuide.Object.Active = false;
        MG_Count.SetInit(c_iClearCntMax);
        m_cmpLinkedMGLine_L = Arrow();
        m_cmpLinkedMGLine_L.CellLineScale_Per(1, 1, FetchingStretch);
        // It pales while the pizza would lie beside the ring.
        m_cmpLinkedMGLine_R = Arrow().When(() => m_iProc == WaitInputPut).PaleWhen(() => !IsInRing);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (m_iProc == PreWaitMenuItem && Menu_GameSelect_Item.IsObjItem_End(_pizzaItem)) m_iProc = LightFire();
        if (m_iProc == PreWaitIngredIn && m_cmpIngred.IsWait) m_iProc = Proc.Wait;
        return m_iProc == Proc.Wait;
    }

    protected override void JustStart() => m_iProc = Slide();

    protected override void Play()
    {
        // The state is matched before its guard runs, and that matters: HasMoved and Reaches
        // change what they look at, and HasMoved needs a move under way. In WaitIngredAway a
        // missing camera move counts as ended, since null differs from false. When no arm matches,
        // the state stays as it is.
        m_iProc = m_iProc switch
        {
            WaitInputPut => WatchSlide(),
            WaitPaddleOut when HasMoved() => Bake(),
            WaitIngredBurn => WatchBaking(),
            WaitIngredScorch when m_cmpIngred.IsEnd => Fetch(),
            WaitPaddleIn when HasMoved() => Judge(),
            WaitEffect when FrameCounter.Reaches(ref m_fCounter, m_fFrm_WaitEffect) => CarryOn(),
            WaitPaddleEscape when HasMoved() => BringNext(),
            WaitIngredAway when m_cmpIngred.IsEnd && m_cmpMoveCamera?.Get_End() != false => Regret(),
            WaitEffectIngredAway when FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitEffectGusha) => TakeAway(),
            WaitIngredReady when m_cmpIngred.IsWait => Slide(),
            _ => m_iProc,
        };
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        // Halts the baking alone, so that a pizza still in the oven does not burn behind the
        // result.
        m_cmpIngred.SetPause();
    }

    /// <summary>
    /// No state leads back to PreWaitMenuItem, so this runs once and neither the fires nor the
    /// looping sound are doubled.
    /// </summary>
    Proc LightFire()
    {
        BringIngred();
        SoundManager.playLoopSE(c_seYakuLoop_Chu);
        foreach (var place in c_vec3Pow_PtFire)
        {
            var fire = effPT_Fire_EX.Entry(m_resPtFire, m_objMainParent, eEFF_FIRE_TYPE._01_00, eEFF_FIRE_COLOR._DEF,
                eEFF_FIRE_APP_PAT._DEF, place, kill: false)!;
            PizzaArt.Enlarge(fire);
            StoneOven.SetOnCharcoal(fire);
        }

        return PreWaitIngredIn;
    }

    Proc BringNext()
    {
        // The old pizza goes first, as BringIngred overwrites the reference to it. TakeAway made
        // it a child of the paddle, so the paddle outlives it.
        m_cmpIngred.Release();
        BringIngred();
        return WaitIngredReady;
    }

    void BringIngred()
    {
        m_cmpIngred = MG216_Ingred.Entry(m_resIngred, m_objMainParent, c_vec3Pos_IngredInit, c_vec3Pos_IngredReady);
        m_cmpIngred.m_vec3Pos_Limit = c_vec3Pos_PutLimit;
        m_cmpIngred.m_cmpLinkedPtLight = m_cmpLinkedPtLight;
        // As a child of the pizza the paddle glides along with it, until WatchSlide or HitWall
        // hands it back to the main parent. Its position is set afterwards, being relative to the
        // new parent.
        m_objTool_Paddle.SetParent(m_cmpIngred.Object);
        m_objTool_Paddle.LocalPosition = c_vec3Pos_Paddle;
    }

    MG_Line Arrow()
    {
        const MG_LINE_PAT_NO Pattern = MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S;
        var arrow = MG_Line.EntryWithObject(m_objMainParent, Pattern);
        arrow.Line360_3D(m_objMainParent.Position + c_vec3Pos_InstL, Pattern, c_vec3Rot_InstL);
        arrow.Change(INST_CHANGE_COMMAND.INST_OUT);
        return arrow;
    }

    void AskForSwipe(float direction, MG_Line arrow)
    {
        m_cmpInput = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            Object, m_objTool_Paddle, direction, StartJustTouchFlag: false);
        m_cmpInput.qzPassLineCommandYaji(arrow);
    }

    /// <summary>
    /// True once for each swipe, as the check is released on success. With no check pending it is
    /// false.
    /// </summary>
    bool IsSwiped()
    {
        if (m_cmpInput?.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return false;
        ReleaseSwipe();
        return true;
    }

    void ReleaseSwipe()
    {
        m_cmpInput?.qzReleaseLineCommandTask();
        m_cmpInput = null;
    }

    /// <summary>
    /// Takes the place of a pizza and adds the same offset as BringIngred, so that the paddle ends
    /// up under that spot. Each move is given the same number of frames, however far it goes.
    /// </summary>
    void MovePaddle(Vector3 place) => m_cmpMove = task_ModelCircleJump.Entry(
        m_objTool_Paddle, place + c_vec3Pos_Paddle, 0, c_fFrm_IngredReady);

    bool HasMoved()
    {
        // Asked just in the three states entered through MovePaddle, so a move exists. It is
        // dropped when finished, and asking again without a new one would fail on null.
        if (!m_cmpMove!.Finish()) return false;
        m_cmpMove = null;
        return true;
    }
}
