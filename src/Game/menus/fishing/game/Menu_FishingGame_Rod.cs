namespace Kelu.Game;

/// <summary>
/// The player's rod. It rests over the water, swings while a cast is measured, throws, springs back, and jerks up when a fish is
/// struck or pulled.
/// </summary>
public sealed class Menu_FishingGame_Rod : Component
{
    /// <summary>An endless swing, the strike, a jerk towards the fish, one springy swing. MAX keeps the mode as it is.</summary>
    public enum SWING_MODE { _NONE, _LOOP, _HIT, _SHAKU, _SWING, MAX }

    enum Step { Lower = -3, Held = -2, Lift = -1, Rest = 0, Swing = 1, Frozen = 2, Throw = 3, Spring = 4, Settle = 5 }

    const float SWING_ROT_Z_MAX = 35, SWING_SCL_Y_MAX = 1.4f, ROD_OUT_JUMP_Y = -qzSysDef.SCREEN_HEIGHT;

    /// <summary>Where the tip gets when it leans left at full power, with some room, and how much of that the power decides.</summary>
    const float ReachLeft = 560, ReachOfPower = 370;

    const string ReelRests = "HV_FishingRod_00__a00", ReelTurns = "HV_FishingRod_00__a01";

    static readonly float ROD_OUT_FRM = qzSysDef.qzCHG_FPS60(30), ThrowFrames = qzSysDef.qzCHG_FPS60(30);

    /// <summary>What stretches as the rod comes up, what only turns with it, and the tip, to which the line is tied.</summary>
    public SceneObject m_objRod = null!, Grip = null!, Tip = null!;

    public SpriteRenderer m_pRod = null!, m_pButt = null!, m_pReel = null!, m_pRHandleR = null!;

    /// <summary>By the level of the rod, and by that of the reel.</summary>
    public Sprite[] m_pRodTex = [], m_pButtTex = [], m_pReelTex = [], m_pRHndRTex = [];

    Step m_iProc;
    float m_fFrame, m_swingFrm = 1, m_swingPow;
    SWING_MODE m_Mode;
    int m_biyoyonCnt;
    bool m_swingDir, m_swingLoop;
    Animator m_animReel = null!;
    task_ModelCircleJump? tskJump;

    public static Menu_FishingGame_Rod Entry(SceneObject prefObj, SceneObject Oya, Vector3 Pos)
    {
        var rod = prefObj.Copy(Oya).At(Pos).Get<Menu_FishingGame_Rod>()!;
        rod.m_animReel = rod.Grip.Animate(Clip.Once(ReelRests), Clip.Loop(ReelTurns, 0.45f).TurnZ("Handle", 0, -360));
        rod.SetTexture();
        return rod;
    }

    /// <param name="dirR">Whether it leans to the right.</param>
    public void SetSwing(float frm, float pow, bool dirR, SWING_MODE mode)
    {
        // A narrow window has less room: the tip would leave the picture, and the line would come from outside.
        if (!dirR) pow = MathF.Min(pow, 1 - (ReachLeft - Screen.Width / 2) / ReachOfPower);
        (m_swingFrm, m_swingPow, m_swingDir, m_Mode) = (frm, pow, dirR, mode);
        if (mode == SWING_MODE._HIT) SetReelAnim(true);
        switch (mode)
        {
            case SWING_MODE._LOOP: (m_swingLoop, m_iProc) = (true, Step.Swing); break;
            case SWING_MODE._HIT or SWING_MODE._SHAKU: (m_swingLoop, m_iProc, m_fFrame) = (false, Step.Lift, 0); break;
            case SWING_MODE._SWING: (m_swingLoop, m_iProc, m_fFrame) = (false, Step.Swing, 0); break;
        }
    }

    /// <summary>Freezes a swing, or lets the rod go on or come down.</summary>
    public void SetSwingStop(bool on, SWING_MODE chgMode)
    {
        if (chgMode != SWING_MODE.MAX) m_Mode = chgMode;
        if (on)
        {
            if (m_iProc == Step.Swing) m_iProc = Step.Frozen;
            return;
        }

        if (m_iProc == Step.Frozen) m_iProc = Step.Swing;
        if (m_iProc is not (Step.Held or Step.Lift)) return;
        if (m_iProc == Step.Lift) SetLoopCancel();
        SetReelAnim(m_Mode == SWING_MODE._SHAKU);
        m_iProc = Step.Lower;
    }

    /// <summary>Comes back to rest the shortest way.</summary>
    public void SetLoopCancel()
    {
        m_swingLoop = false;
        if (m_fFrame < m_swingFrm / 2) m_fFrame = m_swingFrm - m_fFrame;
    }

    /// <summary>Throws from the frozen pose: near its rest, weakly.</summary>
    public void SetThrow()
    {
        float phase = m_fFrame / m_swingFrm, lift = phase <= 0.5f ? phase : 1 - phase;
        m_swingPow = MathF.Min(m_swingPow, m_swingPow / 10 + 2 * m_swingPow * lift);
        (m_swingFrm, m_fFrame, m_swingLoop, m_iProc) = (ThrowFrames, lift * ThrowFrames, false, Step.Throw);
    }

    /// <summary>Whether the line has left the rod.</summary>
    public bool IsThrowOk() => m_iProc == Step.Spring;

    public bool IsAnimWait() => m_iProc == Step.Rest;

    public void SetReelAnim(bool on) => m_animReel.Play(on ? ReelTurns : ReelRests);

    public void SetInit()
    {
        (m_iProc, m_fFrame) = (Step.Rest, 0);
        Pose(0);
    }

    /// <summary>Dips out of the picture and comes back with its new look.</summary>
    public void SetLvUp()
    {
        tskJump = task_ModelCircleJump.Entry(Object, Object.LocalPosition, ROD_OUT_JUMP_Y, ROD_OUT_FRM);
        After(ROD_OUT_FRM / 2 / qzSysDef._FPS_UPDATE, SetTexture);
    }

    public bool IsLvUp() => tskJump == null || tskJump.IsEnd();

    public void SetTexture()
    {
        int rod = Menu_Fishing_Tbl.getLv_Rod(), reel = Menu_Fishing_Tbl.getLv_Reel();
        (m_pRod.Sprite, m_pButt.Sprite) = (m_pRodTex[rod], m_pButtTex[rod]);
        (m_pReel.Sprite, m_pRHandleR.Sprite) = (m_pReelTex[reel], m_pRHndRTex[reel]);
    }

    protected override void OnUpdate()
    {
        if (m_iProc is Step.Rest or Step.Held or Step.Frozen) return;
        m_fFrame += qzSysDef.qzCOUNT_UP();
        float passed = m_fFrame / m_swingFrm;
        Pose(TakePhase(passed));
        if (!m_swingLoop) m_iProc = NextStep(passed);
    }

    /// <summary>The phase of the swing: 0 at rest, a half at the top, and up to 2 leaning the other way.</summary>
    float TakePhase(float passed)
    {
        if (m_iProc == Step.Settle && passed > 2) return Hold(2);
        if (m_iProc is not (Step.Swing or Step.Lower) || passed <= 1) return passed;
        if (!m_swingLoop) return Hold(1);
        if (m_iProc == Step.Swing) SoundManager.playSE(SE.SE_MARUKUMAGERU, vol: 0.5f, delay: 0.1f);
        return Hold(passed - 1);

        float Hold(float phase)
        {
            m_fFrame = phase * m_swingFrm;
            return phase;
        }
    }

    void Pose(float phase)
    {
        float lift = m_swingPow * Maths.Sin(180 * phase);
        m_objRod.LocalAngles = Grip.LocalAngles = new(0, 0, (m_swingDir ? -SWING_ROT_Z_MAX : SWING_ROT_Z_MAX) * lift);
        m_objRod.LocalScale = new(1, 1 + SWING_SCL_Y_MAX * lift, 1);
    }

    Step NextStep(float passed)
    {
        switch (m_iProc)
        {
            case Step.Lift when passed >= 0.5f: return Step.Held;
            case Step.Throw when passed >= 1:
                m_fFrame /= 2;
                m_swingFrm /= 2;
                m_swingPow /= 4;
                SetReelAnim(true);
                return Step.Spring;
            case Step.Spring when passed >= 2:
                m_swingFrm *= 0.75f;
                m_swingPow /= 2;
                m_fFrame = m_swingFrm;
                m_biyoyonCnt = (m_biyoyonCnt + 1) % 2;
                return m_biyoyonCnt == 0 ? Step.Settle : Step.Spring;
            case Step.Settle when passed >= 2:
                m_fFrame = 0;
                return Step.Rest;
            case Step.Swing or Step.Lower when passed >= 1:
                if (m_Mode == SWING_MODE._SHAKU) SetReelAnim(false);
                m_fFrame = 0;
                return Step.Rest;
            default: return m_iProc;
        }
    }
}
