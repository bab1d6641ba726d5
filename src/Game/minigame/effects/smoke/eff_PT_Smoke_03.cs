/*
 * Animates one puff through a small state machine. Entry copies the template and calls SetUp,
 * which turns the enum choices into numbers and hides the puff at zero scale. OnUpdate then spends
 * one update waiting, starts the movement and animation in Rise, and calls End when the movement
 * is over. A puff that reaches OnStarted without SetUp is either set up as a dark one, if
 * debugSelf is on, or destroyed with a warning.
 */
namespace Kelu.Game;

public enum _EFF_SMOKE_03_COLOR_DEF { _WHITE, _BLACK, _MAX }

public enum _EFF_SMOKE_03_FRAME_DEF { _NORMAL, _SLOW, _MAX }

public enum _EFF_SMOKE_03_SCALE_DEF { _NORMAL, _BIG, _MAX }

public enum _EFF_SMOKE_03_HEIGHT_DEF { _NORMAL, _MAX }

/// <summary>One puff of smoke: it grows, rises and removes itself.</summary>
public sealed class eff_PT_Smoke_03 : Component
{
    /// <summary>
    /// The animation length that Rise fits into the puff's life: the playing speed is this divided
    /// by m_fFrame, so 60 frames play at half the speed of 30.
    /// </summary>
    public const float c_fAnimFrame = qzSysDef._FPS_UPDATE * 2;

    const int c_iProcPreWait = 0, c_iProcMake = 1, c_iProcRising = 2, c_iProcEnd = 99;

    /// <summary>Lets a puff that was placed by hand show itself, as a dark one.</summary>
    public bool debugSelf;
    public Animator m_cmpLinkedAnimator = null!;

    int m_iProc;
    float m_fFrame;
    float m_fScale;
    float m_fHeight;
    int m_iColor;
    task_ModelCircleJump? m_cmpMove;
    /// <summary>
    /// True until SetUp has run; OnStarted uses it to recognise a puff that was not made through
    /// Entry.
    /// </summary>
    bool m_bInvalid = true;

    public static eff_PT_Smoke_03 Entry(
        SceneObject res, SceneObject? parent, Vector3 pos, _EFF_SMOKE_03_COLOR_DEF color, _EFF_SMOKE_03_FRAME_DEF frm = default,
        _EFF_SMOKE_03_SCALE_DEF scl = default, _EFF_SMOKE_03_HEIGHT_DEF height = default)
    {
        var puff = EffectSpawn.CopyUnder(res, parent, pos).Get<eff_PT_Smoke_03>()!;
        puff.SetUp(color, frm, scl, height);
        return puff;
    }

    public static eff_PT_Smoke_03 Entry_Normal(
        SceneObject res, SceneObject? parent, Vector3 pos, _EFF_SMOKE_03_COLOR_DEF color) =>
        Entry(res, parent, pos, color);

    public static eff_PT_Smoke_03 Entry_Scorch(SceneObject res, SceneObject? parent, Vector3 pos) =>
        Entry(res, parent, pos, _EFF_SMOKE_03_COLOR_DEF._BLACK);

    public static eff_PT_Smoke_03 Entry_Bomb(SceneObject res, SceneObject? parent, Vector3 pos) =>
        Entry(res, parent, pos, _EFF_SMOKE_03_COLOR_DEF._BLACK, _EFF_SMOKE_03_FRAME_DEF._SLOW, _EFF_SMOKE_03_SCALE_DEF._BIG);

    public void SetRotate(Vector3 r) => Object.LocalAngles = r;

    protected override void OnStarted()
    {
        if (!m_bInvalid) return;
        if (debugSelf)
        {
            SetUp(_EFF_SMOKE_03_COLOR_DEF._BLACK, default, default, default);
            return;
        }
        qzDebug.Warning("please use - Entry - function!!!");
        End();
    }

    protected override void OnUpdate()
    {
        // Each state takes its own update, so the puff stays at zero scale for one update before
        // Rise.
        if (m_iProc == c_iProcPreWait) m_iProc = c_iProcMake;
        else if (m_iProc == c_iProcMake) Rise();
        else if (m_iProc == c_iProcRising && m_cmpMove!.IsEnd()) End();
    }

    static T Pick<T>(string what, int choice, params ReadOnlySpan<T> values)
    {
        // The cast turns a negative choice into a huge number, so one comparison catches both
        // ends. A colour of _MAX is 2, outside the two values, and falls back to "white" after the
        // warning.
        if ((uint)choice < values.Length) return values[choice];
        qzDebug.Warning($"{what} is invalid!!!");
        return values[0];
    }

    void SetUp(
        _EFF_SMOKE_03_COLOR_DEF color, _EFF_SMOKE_03_FRAME_DEF frm, _EFF_SMOKE_03_SCALE_DEF scl, _EFF_SMOKE_03_HEIGHT_DEF height)
    {
        Object.LocalScale = Vector3.Zero;
        m_bInvalid = false;
        m_fFrame = Pick(nameof(frm), (int)frm, 30, 60);
        m_fScale = Pick(nameof(scl), (int)scl, 0.75f, 1.5f);
        m_fHeight = Pick(nameof(height), (int)height, 20);
        m_iColor = qzModelAnim_Mecanim.GetStateHashID(m_cmpLinkedAnimator, 0, Pick(nameof(color), (int)color, "white", "black"));
        // Holds the animation still until Rise sets its start and speed.
        m_cmpLinkedAnimator.Speed = 0;
    }

    void Rise()
    {
        qzModelAnim_Mecanim.SetTime(m_cmpLinkedAnimator, m_iColor, 0, 0, 0);
        m_cmpLinkedAnimator.Speed = c_fAnimFrame / m_fFrame;
        var top = Object.LocalPosition + Vector3.UnitY * m_fHeight;
        m_cmpMove = task_ModelCircleJump.Entry(Object, top, 0, m_fFrame);
        // The growth takes a quarter of the life: 7.5 frames of 30, or 15 of 60.
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, m_fFrame / 4, 1, m_fScale);
        m_iProc = c_iProcRising;
    }

    void End()
    {
        // No branch of OnUpdate matches this state, so a further update does nothing.
        m_iProc = c_iProcEnd;
        Object.Destroy();
    }
}
