/*
 * Ties the timer to one game of a shared screen, so that it counts only while that game is
 * selected. The static entries build it from the template, place it and cancel its animation. On
 * start it looks up its game's number, which the counting test and the end check then use.
 */
namespace Kelu.Game;

/// <summary>
/// The kitchen timer of a game that shares the screen with others: it has one place, and runs only in its game's turn.
/// </summary>
public sealed class keluTimer_Multi : keluTimer
{
    MGMULTI_NO_DEF m_Multi_No;

    /// <summary>
    /// Without a multi system the test is true, so the timer counts as if its game were alone.
    /// </summary>
    protected override bool IsCounting =>
        _MGMultiSystem.GetComp_MGMultiSystem() is not { } system || system.GetMGMultiNo_Select() == m_Multi_No;

    public static new keluTimer_Multi Entry_Main(
        SceneObject? objOya, eSYS_LAYER_DEF eLayer, float frm, int mode, float x, float y, float z, float fade, float scale,
        bool blinkF)
    {
        var timer = TimerTemplate.Build<keluTimer_Multi>(null);
        timer.Place(objOya, eLayer, frm, mode, new(x, y, z), fade, scale, blinkF);
        timer.AnimationCancel();
        return timer;
    }

    public static new keluTimer_Multi keluTimerMeter(
        SceneObject? objOya, eSYS_LAYER_DEF eLayer, float frm, int mode, float x, float y, float z, float fade, float scale) =>
        Entry_Main(objOya, eLayer, frm, mode, x, y, z, fade, scale, blinkF: false);

    public static new keluTimer_Multi keluTimerMeterBlink(
        SceneObject? objOya, eSYS_LAYER_DEF eLayer, float frm, int mode, float x, float y, float z, float fade, float scale) =>
        Entry_Main(objOya, eLayer, frm, mode, x, y, z, fade, scale, blinkF: true);

    public override bool endCheck() => base.endCheck() && _GameMainCommon_Multi.CheckTimeEndTiming(m_Multi_No);

    public void AnimationEnable() => m_bTimerAnim = true;

    /// <summary>
    /// Drops the fraction, so 59.9 gives 59.
    /// </summary>
    public int getFrame() => (int)m_Frm;

    protected override void OnStarted()
    {
        base.OnStarted();
        m_Multi_No = keluGameContorl_Multi.GetMGMultiNo(Object);
    }

    /// <summary>
    /// Replaces the position handed to Entry_Main with the shared-screen one.
    /// </summary>
    protected override void OnBeginningToRun() =>
        Object.At(defineApl.MULTI_TIMER_X, defineApl.MULTI_TIMER_Y, defineApl.MULTI_TIMER_Z);
}
