using System.Runtime.InteropServices;

namespace Kelu.Game;

/// <summary>
/// The touches of this frame, which the whole game reads instead of the engine's input. They come in three views: the
/// current one, the "just" view of touches that began or ended, and the frame before. One finger can be selected; until
/// it lifts, queries without a slot follow it alone.
/// <para>
/// In a pause the touches stand still like the game's time, and when it ends the game sees them as they are. When a mini-game's
/// time is up, a held finger counts as lifted one frame later, so that the game can end before it takes that for letting go. When
/// it is over, queries answer as if nothing touched.
/// </para>
/// </summary>
public sealed partial class qzInput : Component
{
    public const int TOUCH_MAX = 5;
    const int NoFinger = TouchViews.NoFinger;

    static readonly TPData s_strTPData_NoTouch = new();

    /// <summary>What the game knows of the touches.</summary>
    static readonly TouchViews s_game = new();

    /// <summary>The touches as they are, for what works in a pause.</summary>
    static readonly TouchViews s_device = new();

    static readonly List<Touch> s_heard = [];
    static SceneObject[] s_pauseButtons = [];
    static int s_fingerOnPauseButton = NoFinger;
    static readonly DoubleClick s_clicks = new();
    static bool s_wasClosed;
    static bool s_lacksFocus;

    /// <summary>Takes the snapshot. The main object calls it first thing in every frame.</summary>
    public static void Run()
    {
        // What is held while input is withheld has not been lifted.
        if (Input.IsWithheld)
        {
            s_device.Ignore([]);
        }
        else
        {
            s_device.Take(Input.Touches);
        }

        ReadOnlySpan<Touch> touches = TouchesOfTheGame();

        bool isClosed = Check_NotTouchTiming();
        if (IsStandingStill() || (isClosed && !s_wasClosed))
        {
            s_game.Rest();
        }
        else if (isClosed || Input.IsWithheld)
        {
            s_game.Ignore(touches);
        }
        else
        {
            s_game.Take(s_clicks.Merge(touches));
        }

        s_wasClosed = isClosed;
    }

    /// <summary>Whether a mini-game has closed input, because its time has run out or it is over.</summary>
    public static bool Check_NotTouchTiming() =>
        keluGameInfo.GET_MG_STATE() is MG_STATE_DEF.RUN or MG_STATE_DEF.END or MG_STATE_DEF.REP_BEF
        && (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK)
            || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END));

    /// <summary>
    /// Keeps what presses the pause button from the game, which may take a click anywhere for an answer. What still presses the one
    /// before touches the game from now on.
    /// </summary>
    public static void SetPauseButton(params SceneObject[] buttons) =>
        (s_pauseButtons, s_fingerOnPauseButton) = (buttons, NoFinger);

    /// <summary>A double-click counts as one click for as long as this game lasts, unless just that is asked for.</summary>
    public static void TakeDoubleClickForOne(Component game, Func<Vector2, bool>? unless = null) =>
        (s_clicks.Game, s_clicks.IsAskedFor) = (game, unless);

    /// <summary>
    /// For a game that asks for two fingers, until it is released. Elsewhere the one that the right mouse button presses on the
    /// other side of the screen would click what nobody points at.
    /// </summary>
    public static void enableMultiTouchMode() => Input.MultiTouch = true;

    public static void disableMultiTouchMode() => Input.MultiTouch = false;

    public static bool getMultiTouchMode() => Input.MultiTouch;

    static ReadOnlySpan<Touch> TouchesOfTheGame()
    {
        s_heard.Clear();
        foreach (Touch touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && IsOnPauseButton(touch))
            {
                s_fingerOnPauseButton = touch.FingerId;
            }

            if (touch.FingerId != s_fingerOnPauseButton)
            {
                s_heard.Add(touch);
            }
            else if (!touch.IsDown)
            {
                s_fingerOnPauseButton = NoFinger;
            }
        }

        return CollectionsMarshal.AsSpan(s_heard);
    }

    static bool IsOnPauseButton(Touch touch) => Array.Exists(s_pauseButtons, button => qzCommon.chkPointCellIn(
        touch.Position.WithZ(0), button, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_LAST), MGMULTI_NO_DEF.MAX));

    /// <summary>A window that loses the focus lets go of the mouse, one frame before the pause that it asks for begins.</summary>
    static bool IsStandingStill()
    {
        bool lackedFocus = s_lacksFocus;
        s_lacksFocus = !Application.HasFocus;
        return qzSystem.s_bStopGame || (s_lacksFocus && !lackedFocus);
    }

    static bool IsOpen(bool evenInPause = false) =>
        evenInPause || keluGameInfo.GET_MG_STATE() is not (MG_STATE_DEF.END or MG_STATE_DEF.REP_BEF);

    static TouchViews Views(bool evenInPause) => evenInPause ? s_device : s_game;

    static TPData[] View(bool just, bool evenInPause) => just ? Views(evenInPause).Just : Views(evenInPause).Now;
}
