namespace Kelu.Game;

/// <summary>The wait of a step machine, in frames at 60 a second.</summary>
public static class FrameCounter
{
    /// <summary>Counts this frame. When the count gets to <paramref name="frames"/>, it is cleared for the next wait.</summary>
    /// <param name="pausedStep">What a frame counts while the game is paused.</param>
    public static bool Reaches(ref float count, float frames, float pausedStep = 0)
    {
        count += qzSysDef.qzCOUNT_UP() is > 0 and var step ? step : pausedStep;
        if (count < frames) return false;
        count = 0;
        return true;
    }

    /// <summary>A routine's wait of so many frames.</summary>
    public static Wait Frames(float frames) => Wait.Seconds(frames / qzSysDef._FPS_UPDATE);

    public static Wait MoreThan(float frames) => Frames(frames + 1);

    /// <summary>A routine's wait of so many frames for somebody who looks on, which a touch ends.</summary>
    public static Wait FramesOrTouch(float frames)
    {
        float count = 0;
        return Wait.Until(() => Reaches(ref count, frames) || qzInput.IsTpDatJust());
    }

    /// <summary>A routine's wait during which each frame shows something, with the share of the time that is over.</summary>
    public static Wait Over(float frames, Action<float> show)
    {
        float count = 0;
        return Wait.Until(() =>
        {
            count += qzSysDef.qzCOUNT_UP();
            show(MathF.Min(count / frames, 1));
            return count >= frames;
        });
    }
}
