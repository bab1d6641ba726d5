/*
 * Runs two separate motions of the ice machine from OnUpdate: the swing of the lid and the rolling
 * of the eyes. The StartAnim and StopAnim methods only set flags or wake the animator, and the
 * updates that follow do the work and clear the flags. Opening and closing share one counter,
 * m_fAnimCnt, so they are meant to run one after the other. Callers poll isEndOpen and isEndClose
 * to learn that the lid has arrived.
 */
namespace Kelu.Game;

/// <summary>The machine for shaved ice ("kakigori"): a lid ("huta") to open and close, a crank, and eyes that roll.</summary>
public sealed class tool_kakigori : Component
{
    const int ANIM_EYE = 0;
    const float OpenAngle = -90;

    /// <summary>The frames that the lid takes.</summary>
    const float m_fAnimSpd = 30;

    /// <summary>The frames for which the eyes roll on when they are asked to stop.</summary>
    const float EyeRunOn = 30;

    static readonly Vector3 FoodShift = new(-3, 0, 0);

    public SceneObject m_oKakigori_00 = null!;
    public SceneObject m_oKakigori_01 = null!;
    public SceneObject m_oLocatorHandleTop = null!;
    public SceneObject m_oKakigori_Recovery = null!;
    public bool m_bOpened, m_bClosed;

    func_SaveAnimID m_anAnim = null!;
    SceneObject m_oHuta = null!;
    float m_fAnimCnt;
    float m_fDelay = EyeRunOn;
    bool m_bOpen, m_bClose;
    bool m_bEyeStart, m_bEye, m_bDelay;

    public static tool_kakigori? GetSource(SceneObject obj) => obj.Get<tool_kakigori>();

    public void StartAnim_Open() => m_bOpen = true;

    /// <summary>
    /// The counter goes back to 0 because the opening leaves it at 30; without that the lid would
    /// be shut in a single update.
    /// </summary>
    public void StartAnim_Close() => (m_bClose, m_fAnimCnt) = (true, 0);

    public bool isEndOpen() => m_bOpened;

    public bool isEndClose() => m_bClosed;

    public void StartAnim_Eye()
    {
        if (m_bEye) return;
        // Played on the first call only; later calls just resume the animator that LetEyesRunOut
        // stopped.
        if (!m_bEyeStart) m_anAnim.Play(ANIM_EYE);
        (m_bEyeStart, m_bEye, m_bDelay) = (true, true, false);
        qzModelAnim_Mecanim.SetResume(m_anAnim.GetModelAnimator());
    }

    public void StopAnim_Eye() => m_bDelay = true;

    protected override void OnCreated()
    {
        Prop.HookUpCrank(m_oKakigori_00, m_oKakigori_01, m_oLocatorHandleTop);
        m_anAnim = func_SaveAnimID.GetObj(Object)!;
        m_oHuta = Object.Child("tool_kakigoori_00a/rotate00")!;
        Object.Child("tool_kakigoori_00a/pos_handle_00/pos_food_00")!.LocalPosition += FoodShift;
        m_oKakigori_Recovery.Active = false;
    }

    protected override void OnUpdate()
    {
        if (m_bOpen && SwingLid(0, OpenAngle)) (m_bOpen, m_bOpened) = (false, true);
        if (m_bClose && SwingLid(OpenAngle, 0)) (m_bClose, m_bClosed) = (false, true);
        if (m_bEye && m_bDelay) LetEyesRunOut();
    }

    /// <summary>Answers whether the lid has arrived.</summary>
    bool SwingLid(float from, float to)
    {
        // Capped at 30, so the last step lands exactly on the target angle. When opening, a count
        // of 15 gives a share of 0.5 and an angle of -45.
        m_fAnimCnt = Math.Min(m_fAnimCnt + qzSysDef.qzCOUNT_UP(), m_fAnimSpd);
        m_oHuta.Turned(float.Lerp(from, to, m_fAnimCnt / m_fAnimSpd), 0, 0);
        return m_fAnimCnt >= m_fAnimSpd;
    }

    /// <summary>
    /// Counts the delay down while the eyes still roll, then refills it for the next stop and halts
    /// the animator.
    /// </summary>
    void LetEyesRunOut()
    {
        m_fDelay -= qzSysDef.qzCOUNT_UP();
        if (m_fDelay > 0) return;
        (m_fDelay, m_bEye, m_bDelay) = (EyeRunOn, false, false);
        qzModelAnim_Mecanim.SetStop(m_anAnim.GetModelAnimator());
    }
}
