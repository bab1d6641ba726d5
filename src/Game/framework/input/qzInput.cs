namespace Kelu.Game;

/// <summary>
/// The touches of this frame, which the whole game reads instead of the engine's input. They come in three views: the
/// current one, the "just" view of touches that began or ended, and the frame before. One finger can be selected; until
/// it lifts, queries without a slot follow it alone. During a pause and after a mini-game's end, input is closed and
/// queries answer as if nothing touched.
/// </summary>
public sealed partial class qzInput : Component
{
    public const int TOUCH_MAX = 5;
    const int NoFinger = -1;

    static readonly TPData[] s_strTPData_Normal = NewView();
    static readonly TPData[] s_strTPData_Just = NewView();
    static readonly TPData[] s_strTPData_Bf = NewView();
    static readonly TPData s_strTPData_NoTouch = new();
    static int s_iFingerIndex_On = NoFinger;

    /// <summary>Takes the snapshot. The main object calls it first thing in every frame.</summary>
    public static void Run()
    {
        qzInputLength.FollowScreen();
        ReadOnlySpan<Touch> touches = Input.Touches;
        for (int slot = 0; slot < TOUCH_MAX; slot++)
        {
            Remember(s_strTPData_Normal[slot], s_strTPData_Bf[slot]);
            Clear(s_strTPData_Normal[slot]);
            Clear(s_strTPData_Just[slot]);
            if (slot < touches.Length)
            {
                Record(touches[slot], s_strTPData_Normal[slot], s_strTPData_Just[slot]);
            }
        }

        if (FindSlot(s_iFingerIndex_On) < 0)
        {
            s_iFingerIndex_On = NoFinger;
        }
    }

    /// <summary>Whether a mini-game has closed input, because its time has run out or it is over.</summary>
    public static bool Check_NotTouchTiming() =>
        keluGameInfo.GET_MG_STATE() is MG_STATE_DEF.RUN or MG_STATE_DEF.END or MG_STATE_DEF.REP_BEF
        && (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK)
            || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END));

    public static void enableMultiTouchMode() => Input.MultiTouch = true;

    public static void disableMultiTouchMode() => Input.MultiTouch = false;

    public static bool getMultiTouchMode() => Input.MultiTouch;

    static bool IsOpen(bool evenInPause = false) => evenInPause || (!qzSystem.s_bStopGame && !Check_NotTouchTiming());

    static TPData[] View(bool just) => just ? s_strTPData_Just : s_strTPData_Normal;

    static TPData[] NewView() => [.. Enumerable.Range(0, TOUCH_MAX).Select(_ => new TPData())];

    static TOUCH_STATE_DEF getStatus(TouchPhase phase) => TOUCH_STATE_DEF.BEGAN + (int)phase;

    static void Remember(TPData now, TPData before)
    {
        before.m_vec3Touch = now.m_vec3Touch.WithZ(0);
        before.m_bTouchOn = now.m_bTouchOn;
        before.m_bTouchOn_Ended = now.m_bTouchOn_Ended;
        before.m_eStatus = now.m_eStatus;
        before.m_iFingerId = now.m_iFingerId;
    }

    /// <summary>The position stays: games read where a finger was after it has gone.</summary>
    static void Clear(TPData record)
    {
        record.m_bTouchOn = record.m_bTouchOn_Ended = false;
        record.m_eStatus = TOUCH_STATE_DEF.NONE;
        record.m_iFingerId = NoFinger;
    }

    static void Record(Touch touch, TPData now, TPData just)
    {
        now.m_eStatus = just.m_eStatus = getStatus(touch.Phase);
        now.m_iFingerId = just.m_iFingerId = touch.FingerId;
        now.m_bTouchOn_Ended = just.m_bTouchOn_Ended = !touch.IsDown;
        now.m_bTouchOn = touch.IsDown;
        just.m_bTouchOn = touch.Phase == TouchPhase.Began;

        // An ended touch carries its own last place; the slot's could be that of another finger that has just left it.
        now.m_vec3Touch = touch.Position.WithZ(0);
        if (just.m_bTouchOn || just.m_bTouchOn_Ended)
        {
            just.m_vec3Touch = now.m_vec3Touch;
        }
    }
}
