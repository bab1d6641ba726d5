namespace Kelu.Game;

/// <summary>
/// The way that the finger has taken in the last moments, or since a swipe counted. A quick hand swipes again while the game
/// still shows what its last swipe has done; with this, such a swipe counts as soon as the next one is asked for.
/// </summary>
public static class SwipeTrail
{
    public const float SecondsKept = 0.6f;

    /// <summary>Swipes that follow each other belong together for so long.</summary>
    const float SecondsOfSeries = 2.5f;

    static readonly Queue<Sample> s_samples = [];
    static float s_countedAt = float.NegativeInfinity;

    /// <summary>A place of the finger; <see cref="IsDown"/> is false for the one at which it lifted.</summary>
    public readonly record struct Sample(float Time, Vector3 Place, bool IsDown);

    public static Queue<Sample> Samples => s_samples;

    /// <summary>Whether the trail begins in the middle of the swipe that counted last.</summary>
    public static bool BeginsInSwipe { get; private set; }

    /// <summary>Whether the last swipe has counted so lately that another may belong to it.</summary>
    public static bool IsInSeries => Time.Now - s_countedAt < SecondsOfSeries;

    /// <summary>Whether a flick that ended then may count now: none has counted since, and it is not longer ago than this.</summary>
    public static bool IsFresh(float time, float seconds) => time > s_countedAt && Time.Now - time <= seconds;

    /// <summary>Every frame, with the first finger.</summary>
    public static void Follow(TPData touch)
    {
        while (s_samples.TryPeek(out var oldest) && Time.Now - oldest.Time > SecondsKept)
        {
            BeginsInSwipe &= oldest.IsDown;
            s_samples.Dequeue();
        }

        if (touch.m_bTouchOn || touch.m_bTouchOn_Ended)
        {
            s_samples.Enqueue(new(Time.Now, touch.m_vec3Touch, touch.m_bTouchOn));
        }
    }

    /// <summary>A swipe has counted that was complete at this sample, or now: what led to it is spent.</summary>
    public static void Spend(int sample = int.MaxValue)
    {
        while (sample-- > 0 && s_samples.Count > 0)
        {
            s_samples.Dequeue();
        }

        (BeginsInSwipe, s_countedAt) = (true, Time.Now);
    }
}
