/*
 * Turns stirring into the spin and size of a disc of dough. A stir changes only goals,
 * m_fTargetRotSpd for speed and m_fSpreadPoint for size; ControlSpin and Stretch then bring the
 * real values towards them a little per frame and hand them to Dough and the wind. OnUpdate runs
 * the current step first, so that the sway and the view from below use this frame's step, speed
 * and height, and OnLateUpdate corrects the height last. Entry needs Initialize after it, because
 * the size that stirring can reach is 0 until a share is set.
 */
using static Kelu.MiniGames.MG146.MG146_Pizza.Step;

namespace Kelu.MiniGames.MG146;

/// <summary>
/// The dough. It spins and grows as it is stirred, flies when it is tossed, and breaks through the ceiling if tossed too hard.
/// This file has its spin; the game drives its steps.
/// </summary>
sealed partial class MG146_Pizza : Component
{
    public const float c_fSpreadMax = 45;

    const float c_fSpreadAdd = 1, c_fSpreadNowAdd = 0.1f, c_fSpreadAddJumpBonus = 5;
    const float c_fRotSpdMax = 10, c_fRotSpdAdd = 0.1f, c_fRotSpdDec = 0.01f, c_fRotSpdPreDec = 1, c_fRotAddForce = 1;
    const float c_fDecFrameWaitMax = 1, DecayWithoutFinger = 4;
    const float c_fWindScaleDef = 4, c_fWindScaleMax = 9, c_fWindFadeFrame = 6;
    const float c_fSideRotMax = 7.5f, c_fSideRotAdd = 10, c_fSideRotFrame = 180;

    /// <summary>Between these heights the camera comes to see the dough from below.</summary>
    const float SeenAbove = 50, EyeHeight = 95;

    /// <summary>Spins; its flaps hang unless it spins fast.</summary>
    public StretchedDough Dough = null!;

    SceneObject m_objLinkedParent = null!, m_objLinkedEfWind = null!, m_resPtSmoke = null!;
    float m_fSpreadNow, m_fSpreadNowMax, m_fRotSpeed = c_fRotSpdMax, m_fTargetRotSpd, m_fDecFrameWait, m_fSideRotCounter;
    /// <summary>
    /// The first is raised by a stir and cleared at the end of ControlSpin, so that the speed loses
    /// nothing in a frame with a stir.
    /// </summary>
    bool m_fTargetUpdate, m_bIsInput;
    Step m_iProc;

    internal enum Step
    {
        PreFall, PreFallWait, PreSpread, Spinning, JumpReady, JumpMin, JumpOK, JumpNG, HitTenjyo, Penetrate, End, FlyAwayEnd,
    }

    /// <summary>
    /// The size that the dough is growing to. The size on show, m_fSpreadNow, lags behind it, so
    /// IsFull can be true while the dough is still widening.
    /// </summary>
    public float m_fSpreadPoint { get; private set; }

    /// <summary>How large stirring can make it at present; only tossing goes beyond.</summary>
    public float GetSpreadPointNowMax => c_fSpreadMax * m_fSpreadNowMax;

    /// <summary>From -1 to 1.</summary>
    public float GetSpdPer => m_fRotSpeed / c_fRotSpdMax;

    public bool IsFull => m_fSpreadPoint >= c_fSpreadMax;

    public bool IsRolling => m_iProc == Spinning;

    public bool IsEnd => m_iProc == End;

    /// <summary>
    /// The three answers below are nested: FlyAwayEnd counts as hit, penetrated and flown away,
    /// while HitTenjyo counts as hit alone. IsEnd stays false for a dough that flew away, so
    /// whoever waits for the end must ask for both.
    /// </summary>
    public bool IsHitTenjyo => m_iProc is HitTenjyo or Penetrate or FlyAwayEnd;

    public bool IsPenetrate => m_iProc is Penetrate or FlyAwayEnd;

    public bool IsFlyAwayEnd => m_iProc == FlyAwayEnd;

    /// <param name="ridden">The grip at whose height it stays.</param>
    public static MG146_Pizza Entry(
        SceneObject res, SceneObject parent, Vector3 pos, Vector3 scl, SceneObject ridden, SceneObject resWind)
    {
        // The template must carry this component. The wind is made a child of the copy, so it
        // travels with the dough.
        var pizza = res.Copy(parent).At(pos).Scaled(scl.X, scl.Y, scl.Z).Get<MG146_Pizza>()!;
        pizza.m_objLinkedParent = ridden;
        pizza.m_objLinkedEfWind = resWind.Copy(pizza.Object).At(0, 0, 0).Scaled(2, 1, 2);
        return pizza;
    }

    public static void LoadSe() => SoundManager.loadSE(c_sePizzaRoll);

    public void Initialize(SceneObject smoke, float spreadNowMax) => (m_resPtSmoke, m_fSpreadNowMax) = (smoke, spreadNowMax);

    /// <summary>
    /// A lower share does not shrink a dough that is already larger; it only stops stirring from
    /// adding more.
    /// </summary>
    public void SetSpreadNowMax(float share) => m_fSpreadNowMax = share;

    public void SetIsInput(bool isStirred) => m_bIsInput = isStirred;

    /// <summary>
    /// Bounded by the full 45 and not by the present limit: with a share of 0.5 the limit is 22.5,
    /// yet a bonus takes 22.5 to 27.5.
    /// </summary>
    public void AddJumpBonus() => m_fSpreadPoint = Math.Min(m_fSpreadPoint + c_fSpreadAddJumpBonus, c_fSpreadMax);

    public void AddAngularForce(bool in_bRollRight)
    {
        float force = in_bRollRight ? c_fRotAddForce : -c_fRotAddForce;
        // Stirring against the spin first uses up the speed that is there: from 3, four stirs to
        // the left lead to -1.
        m_fTargetRotSpd = Maths.Clamp(m_fTargetRotSpd + force, -c_fRotSpdMax, c_fRotSpdMax);
        m_fTargetUpdate = true;
        SoundManager.playSEoneShot(c_sePizzaRoll);
        // The check keeps what tosses have gained. At a limit of 22.5 a stir takes 22 to 22.5, but
        // leaves 27.5 alone, where the minimum by itself would pull it back.
        if (m_fSpreadPoint < GetSpreadPointNowMax) m_fSpreadPoint = Math.Min(m_fSpreadPoint + c_fSpreadAdd, GetSpreadPointNowMax);
    }

    /// <summary>Comes down onto the table, for good. Answers how deep that is.</summary>
    public float LieDown()
    {
        const float Height = 0.5f;
        // Measured before the tween starts, as the height changes from then on. From a height of
        // 10 the answer is 9.5.
        float way = Object.LocalPosition.Y - Height;
        Enabled = false;
        (Dough.Droop, Dough.SeenFromBelow) = (0, 0);
        Object.LocalAngles = Vector3.Zero;
        Tween.MoveToLocal(Object, new Vector3(0, Height, 0), MG146_Hand.SinkSeconds, Ease.InQuad);
        return way;
    }

    protected override void OnStarted()
    {
        // The shader comes first, as alpha shows only with a transparent one. The wind then stays
        // invisible until FadeWind brings it in.
        qzModel_Material.SetShaderAuto_Alpha(m_objLinkedEfWind, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        qzModel_Material.SetAlpha_AllRenders(m_objLinkedEfWind, 0);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        RunStep(frames);
        Sway(frames);
        Dough.SeenFromBelow = Maths.SmoothStep(SeenAbove, EyeHeight, Object.LocalPosition.Y);
    }

    /// <summary>It rides on the hand, which has moved by now; else the knuckles would come through it at each toss.</summary>
    protected override void OnLateUpdate()
    {
        // In the other steps the height is left alone, so that a dough in the air is not pulled
        // back to the grip.
        if (m_iProc is Spinning or JumpReady or End)
            Object.LocalPosition = Object.LocalPosition.WithY(m_objLinkedParent.Position.Y);
    }

    void Spin(float frames)
    {
        Dough.Object.LocalAngles = new(0, Dough.Object.LocalAngles.Y + m_fRotSpeed * frames, 0);
        // Either direction tightens the flaps: at a speed of 5 or -5 the droop is 0.5, and at full
        // speed 0.
        Dough.Droop = 1 - MathF.Abs(GetSpdPer);
    }

    void ControlSpin(float frames)
    {
        if (m_fTargetUpdate) m_fDecFrameWait = 0;
        else if ((m_fDecFrameWait += frames) >= c_fDecFrameWaitMax)
        {
            m_fDecFrameWait -= c_fDecFrameWaitMax;
            // At one frame per call the goal loses 0.01 while a finger stirs and 0.04 without one,
            // so full speed lasts 1000 or 250 frames.
            float loss = c_fRotSpdDec * (m_bIsInput ? 1 : DecayWithoutFinger) * frames;
            m_fTargetRotSpd = Maths.MoveTowards(m_fTargetRotSpd, 0, loss);
        }

        // The real speed follows by 0.1 a frame, so one stir, worth 1, takes ten frames to be felt
        // in full.
        m_fRotSpeed = Maths.MoveTowards(m_fRotSpeed, m_fTargetRotSpd, c_fRotSpdAdd * frames);
        Spin(frames);
        m_fTargetUpdate = false;
    }

    void Stretch(float frames)
    {
        if (m_fSpreadNow >= m_fSpreadPoint) return;

        // Stopping at the goal keeps the size from overshooting. One stir's growth of 1 is spread
        // over ten frames.
        m_fSpreadNow = Math.Min(m_fSpreadNow + c_fSpreadNowAdd * frames, m_fSpreadPoint);
        Dough.Spread = Math.Min(m_fSpreadNow / c_fSpreadMax, 1);
        float width = float.Lerp(c_fWindScaleDef, c_fWindScaleMax, Dough.Spread);
        m_objLinkedEfWind.LocalScale = new(width, m_objLinkedEfWind.LocalScale.Y, width);
    }

    void Sway(float frames)
    {
        float share = MathF.Abs(GetSpdPer);
        bool sways = m_iProc is Spinning or JumpReady;
        // The sway quickens with the spin: at full speed the counter gains 10 a frame and a cycle
        // of 180 takes 18 frames, at half speed 36. Outside these steps it is 0, whose sine is 0,
        // so the dough is level.
        m_fSideRotCounter = sways ? (m_fSideRotCounter + c_fSideRotAdd * share * frames) % c_fSideRotFrame : 0;
        Object.LocalAngles = new(0, 0, c_fSideRotMax * share * Maths.Sin(360 * m_fSideRotCounter / c_fSideRotFrame));
    }

    void FadeWind(eCELLFADE_MODE mode) => task_CellFade.EntryTask_Kill(
        m_objLinkedEfWind, eCELLFADE_TYPE.ALPHA, mode, c_fWindFadeFrame);
}
