/*
 * Moves one pizza through its states and keeps its look and flags in step. Entry makes it,
 * OnStarted sends it to its ready place, and OnUpdate advances the states that end by themselves:
 * moving, baking, tumbling, scorching. Wait, PreBurn, Catched, PreHitAway and PreScorch have no
 * step there and last until MG216_Main, which polls the flags, calls a setter. The limit must be
 * assigned before the glide starts, and the light before the pizza is done.
 */
using static Kelu.MiniGames.MG216.MG216_Ingred.Proc;

namespace Kelu.MiniGames.MG216;

/// <summary>A pizza on its way through the oven.</summary>
sealed class MG216_Ingred : Component
{
    public enum Proc
    {
        App, Wait, Move = 10, PreBurn = 20, Burn, BurnAfter, Catched = 60, PreHitAway = 70, HitAway, PreScorch = 80, WaitScorch,
        End = 99,
    }

    const float c_fFrm_App = 0.2f * qzSysDef._FPS_UPDATE, c_fFrm_HitAway = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_WaitScorch = 1.5f * qzSysDef._FPS_UPDATE, c_fLen_HitAway = 30, c_fHeight_HitAway = 60;
    const SE c_seBecha = SE.SE_KYOTSU_OTOSU_BECHA2;

    // Seconds of its animation. Up to each of them it changes a little, so that a keen eye can tell.
    const float DoneAt = 1, BurntAt = 2, Foretaste = 0.7f;

    static readonly Vector3 c_vec3Rot_HitAway = new(1080, 0, 0);

    /// <summary>Shows it raw, done and burnt, a second apart.</summary>
    public Animator m_cmpLinkedAnimator = null!;

    /// <summary>What is left of it after the wall.</summary>
    public SceneObject m_objLinkedScorch = null!;

    public Vector3 m_vec3Pos_Limit;
    public eff_PT_LightEx m_cmpLinkedPtLight = null!;

    Proc m_iProc;
    float m_fCounter_Burn, m_fFrm_BurnLimit;
    Vector3 m_vec3Pos_App;
    bool m_bPause;
    task_ModelCircleJump? m_cmpMove;
    eff_PT_MGNormalSmoke m_cmpLinkedMGNormalSmoke = null!;

    public bool IsWait => m_iProc == Proc.Wait;

    public bool IsPreHitAway => m_iProc == PreHitAway;

    public bool IsPreScorch => m_iProc == PreScorch;

    public bool IsEnd => m_iProc == End;

    /// <summary>
    /// A raw pizza that is fetched has neither this nor IsLost set.
    /// </summary>
    public bool IsDone { get; private set; }

    /// <summary>
    /// Covers the second half of the time between done and burnt: with a limit of 100 frames, from
    /// a count of 50 on. PreScorch belongs to it too, until MG216_Main answers with SetScorch.
    /// </summary>
    public bool IsAboutToBurn => IsPreScorch || (m_iProc == BurnAfter && m_fCounter_Burn >= m_fFrm_BurnLimit / 2);

    /// <summary>Burnt, or thrown against the wall.</summary>
    public bool IsLost { get; private set; }

    public static MG216_Ingred Entry(SceneObject res, SceneObject parent, Vector3 pos, Vector3 app)
    {
        var pizza = res.Copy(parent).At(pos).Get<MG216_Ingred>()!;
        pizza.m_vec3Pos_App = app;
        return pizza;
    }

    public void SetProcMove(float frm)
    {
        Jump(m_vec3Pos_Limit, 0, frm);
        m_iProc = Move;
    }

    public void SetProcPreBurn()
    {
        // Ends the glide where the pizza is now, and from that depth MG216_Main works out the
        // baking time.
        ReleaseMove();

        // It may have reached the wall in this very frame.
        IsLost = false;
        m_iProc = PreBurn;
    }

    /// <param name="limit">The frames until it is done, and again until it burns.</param>
    public void SetProcBurn(float limit)
    {
        PizzaArt.Enlarge(m_cmpLinkedMGNormalSmoke.Object);
        m_cmpLinkedMGNormalSmoke.SetStart();
        (m_fFrm_BurnLimit, m_fCounter_Burn) = (limit, 0);
        // With the count back at zero, a raw pizza that is put back must bake its whole time
        // again.
        m_iProc = Burn;
    }

    /// <summary>
    /// OnUpdate has no step for this state, so the baking stops at once and IsDone keeps its value
    /// for Judge.
    /// </summary>
    public void SetProcCatched() => m_iProc = Catched;

    public void SetProcHitAway()
    {
        Jump(Object.LocalPosition + new Vector3(0, 0, c_fLen_HitAway), c_fHeight_HitAway, c_fFrm_HitAway);
        // The 1080 degrees are three full turns during the throw; Flatten then sets the angles to
        // zero.
        m_cmpMove!.SetRotate(c_vec3Rot_HitAway);
        m_iProc = HitAway;
    }

    public void SetScorch()
    {
        Show(BurntAt);
        m_cmpLinkedMGNormalSmoke.SetScorch();
        m_fCounter_Burn = 0;
        m_iProc = WaitScorch;
    }

    public void ReleaseMove()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
    }

    public void SetPause() => m_bPause = true;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        // The animation must not run by itself, as Show picks its second from the baking count.
        m_cmpLinkedAnimator.Speed = 0;
        Jump(m_vec3Pos_App, 0, c_fFrm_App);
        m_cmpLinkedMGNormalSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, Object, Vector3.Zero, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        m_cmpLinkedMGNormalSmoke.SetUseSingleSmoke(false);
    }

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        App when HasMoved() => Proc.Wait,
        Move when HasMoved() => Lose(PreHitAway),
        Burn or BurnAfter when !m_bPause => Bake(),
        HitAway when HasMoved() => Flatten(),
        WaitScorch when FrameCounter.Reaches(ref m_fCounter_Burn, c_fFrm_WaitScorch) => End,
        _ => m_iProc,
    };

    /// <summary>
    /// With a limit of 100 frames, a count of 50 shows second 0.35 while raw and 1.35 once done.
    /// Since the foretaste covers just 0.7 of each second, the look jumps when the pizza becomes
    /// done, and again when SetScorch shows it burnt.
    /// </summary>
    Proc Bake()
    {
        bool isOver = FrameCounter.Reaches(ref m_fCounter_Burn, m_fFrm_BurnLimit);
        if (m_iProc == BurnAfter)
        {
            if (isOver) return Lose(PreScorch);
            Show(DoneAt + Foretaste * m_fCounter_Burn / m_fFrm_BurnLimit);
            return BurnAfter;
        }

        if (!isOver)
        {
            Show(Foretaste * DoneAt * m_fCounter_Burn / m_fFrm_BurnLimit);
            return Burn;
        }

        Show(DoneAt);
        m_cmpLinkedPtLight.EntryPTLightEx(Object, EFF_PT_LIGHT_EX_TYPE.BIG);
        IsDone = true;
        return BurnAfter;
    }

    Proc Lose(Proc next)
    {
        (IsDone, IsLost) = (false, true);
        return next;
    }

    Proc Flatten()
    {
        m_cmpLinkedAnimator.Object.Active = false;
        m_objLinkedScorch.Active = true;
        Object.LocalAngles = Vector3.Zero;
        SoundManager.playSEone(c_seBecha);
        return End;
    }

    void Show(float second) => qzModelAnim_Mecanim.ChangeAnim_Second(m_cmpLinkedAnimator, 0, 0, second);

    void Jump(Vector3 place, float height, float frames) =>
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, height, frames);

    bool HasMoved()
    {
        // With no move at all this counts as finished, since null is not equal to false.
        if (m_cmpMove?.IsEnd() == false) return false;
        ReleaseMove();
        return true;
    }
}
