/*
 * Adds up the rate of each frame until the interval has run out in unscaled time, then shows the
 * mean and starts over; s_clsLabel must be set before the start.
 */
namespace Kelu.Game;

/// <summary>Shows the mean frame rate on a label. It counts in game time, so it reads 0 while that stands.</summary>
public sealed class qzDebug_Fps : Component
{
    public SceneObject s_clsLabel = null!;
    public float s_updateInterval = 1;

    qzFontText s_uilabelTxt = null!;
    float s_accumulated;
    float s_timeUntilNextInterval;
    int s_numFrames;

    public static void SetFpsFree() => Application.TargetFrameRate = -1;

    public static void SetFps60() => Application.TargetFrameRate = 60;

    public static void SetFps30() => Application.TargetFrameRate = 30;

    protected override void OnStarted()
    {
        s_uilabelTxt = s_clsLabel.GetInTree<qzFontText>()!;
        s_timeUntilNextInterval = s_updateInterval;
    }

    protected override void OnUpdate()
    {
        s_timeUntilNextInterval -= Time.UnscaledDelta;
        // At normal speed a frame of 0.02 s adds 50 and one of 0.01 s adds 100. The two show 75,
        // the mean of the rates, and not two frames over 0.03 s, which would be 67.
        s_accumulated += Time.Scale / Time.UnscaledDelta;
        s_numFrames++;
        if (s_timeUntilNextInterval > 0) return;
        s_uilabelTxt.SetText($"FPS:{s_accumulated / s_numFrames}");
        (s_accumulated, s_numFrames, s_timeUntilNextInterval) = (0, 0, s_updateInterval);
    }
}
