namespace Kelu.Game;

public static partial class qzSystem
{
    /// <summary>Stops sound and game time. Touch input and unscaled counters go on.</summary>
    public static void StopPause()
    {
        SoundManager.pauseSoundAll();
        StopTimeScale();
        s_bStopGame = true;
    }

    public static void ResumePause()
    {
        ResumeTimeScale();
        SoundManager.resumeSoundAll();
        s_bStopGame = false;
    }
}
