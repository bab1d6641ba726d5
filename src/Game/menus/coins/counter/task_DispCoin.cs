using static Kelu.Game.MOVE_COIN_DISP;

namespace Kelu.Game;

/// <summary>What a coin counter is doing. NONE: it has left.</summary>
public enum MOVE_COIN_DISP { WAIT, IN_ANIM, IN_ANIM_AFTER_WAIT, CHANGE_ANIM, CANT_CHANGE_ANIM, OUT_ANIM, NONE }

/// <summary>
/// The coin counter: a coin with an amount on it, through which every screen pays or charges coins and trial tickets.
/// It pops in, applies its amount to the save with <see cref="SetChangeAnim"/> and shrinks away. This file moves it.
/// </summary>
public sealed partial class task_DispCoin : Component
{
    public static readonly float CHANGE_ANIM_CNT = qzSysDef.qzCHG_FPS60(40);

    const float SIZE_RATIO_BASE = 1, SIZE_RATIO_LARGE = 1.2f, SIZE_RATIO_CHANGE_ANIM = 0.4f, SIZE_RATIO_CANT_CHANGE_ANIM = 0.2f;
    const float DIV_RZ_CANT_CHANGE_ANIM = 30;

    static readonly float IN_ANIM_CNT = qzSysDef.qzCHG_FPS60(20), IN_ANIM_AFTER_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly float CANT_CHANGE_ANIM_CNT = qzSysDef.qzCHG_FPS60(20), OUT_ANIM_CNT = qzSysDef.qzCHG_FPS60(20);

    public SceneObject p_CoinObj = null!, p_BaseObj = null!;
    public float s_BaseScale = 1;

    MOVE_COIN_DISP s_MoveFlag;
    float s_Cnt, s_PausePlusCnt;
    bool m_bRunAll, m_bAnimOut_Auto;

    public static SceneObject Template => UiTemplates.Of<task_DispCoin>();

    bool LeavesByItself => m_bRunAll || m_bAnimOut_Auto;

    public void SetInAnim(bool bSe = true)
    {
        if (bSe) SoundManager.playSEone(SE.GARDEN_MUSHROOM_PULL);
        Object.Active = true;
        p_BaseObj.Scaled(s_BaseScale, s_BaseScale, 1);
        SetNowScale(0);
        Begin(IN_ANIM);
    }

    public void SetChangeAnimOut()
    {
        SetChangeAnim();
        m_bAnimOut_Auto = true;
    }

    public void SetOutAnim() => Begin(OUT_ANIM);

    /// <summary>Comes in, counts to the new number of coins, goes out and is released.</summary>
    public IEnumerator<Wait> CountAndGo()
    {
        SetInAnim();
        yield return Wait.Until(CheckAnimEnd);
        SetChangeAnim();
        yield return Wait.Until(CheckAnimEnd);
        SetOutAnim();
        yield return Wait.Until(CheckAnimEnd);
        Release();
    }

    /// <summary>Shows a change that the purse knows of already: comes in, counts, goes out and is released.</summary>
    public IEnumerator<Wait> ShowPaid(float size)
    {
        SetSkipAddCoin();
        SetBaseSize(size);
        SetInAnim();
        yield return Wait.Until(CheckAnimEnd);
        SetChangeAnimOut();
        yield return Wait.Until(CheckAnimEnd);
        Release();
    }

    public bool CheckAnimEnd() => s_MoveFlag is WAIT or NONE;

    /// <summary>The overall scale from the next animation on.</summary>
    public void SetBaseSize(float fScale) => s_BaseScale = fScale;

    /// <summary>The frames by which it moves on at each update while the game's clock stands still.</summary>
    public void SetPauseCnt(float fStep) => s_PausePlusCnt = fStep;

    public void SetNowScale(float fScale) => p_CoinObj.Scaled(fScale, fScale, 1);

    public void Release() => Object.Destroy();

    internal static float FrameStep(float pausedStep) =>
        qzSysDef.qzCOUNT_UP() is > 0 and var step ? step : Math.Max(pausedStep, 0);

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case IN_ANIM: PopIn(Advance(IN_ANIM_CNT)); break;
            case IN_ANIM_AFTER_WAIT: Rest(Advance(IN_ANIM_AFTER_CNT)); break;
            case CHANGE_ANIM: Pulse(Advance(CHANGE_ANIM_CNT)); break;
            case CANT_CHANGE_ANIM: Shake(Advance(CANT_CHANGE_ANIM_CNT)); break;
            case OUT_ANIM: Shrink(Advance(OUT_ANIM_CNT)); break;
        }
    }

    void Begin(MOVE_COIN_DISP state) => (s_MoveFlag, s_Cnt) = (state, 0);

    /// <summary>Counts one update of a state of so many frames, and gives the share that is over.</summary>
    float Advance(float frames)
    {
        s_Cnt = Math.Min(s_Cnt + FrameStep(s_PausePlusCnt), frames);
        return s_Cnt / frames;
    }

    void PopIn(float done)
    {
        float swing = Maths.Sin(180 * done);
        SetNowScale(done <= 0.5f ? SIZE_RATIO_LARGE * swing : SIZE_RATIO_BASE + (SIZE_RATIO_LARGE - SIZE_RATIO_BASE) * swing);
        if (done >= 1) Begin(IN_ANIM_AFTER_WAIT);
    }

    void Rest(float done)
    {
        if (done < 1) return;
        Begin(WAIT);
        if (m_bRunAll) SetChangeAnim();
    }

    void Pulse(float done)
    {
        SetNowScale(SIZE_RATIO_BASE + SIZE_RATIO_CHANGE_ANIM * Maths.Sin(360 * done));
        if (done < 1) return;
        Begin(LeavesByItself ? OUT_ANIM : WAIT);
        if (!LeavesByItself) HideCheerer();
        SendThanksAway();
    }

    void Shake(float done)
    {
        float swing = done < 1 ? Maths.Sin(720 * done) : 0;
        SetNowScale(SIZE_RATIO_BASE + SIZE_RATIO_CANT_CHANGE_ANIM * swing);
        p_BaseObj.LocalAngles = new(0, 0, DIV_RZ_CANT_CHANGE_ANIM * swing);
        if (done >= 1) Begin(LeavesByItself ? OUT_ANIM : WAIT);
    }

    void Shrink(float done)
    {
        float scale = done < 1 ? s_BaseScale * Maths.Sin(90 + 90 * done) : 0;
        p_BaseObj.Scaled(scale, scale, 1);
        if (done >= 1) Begin(NONE);
    }
}
