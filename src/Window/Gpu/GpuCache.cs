namespace Kelu.Window;

/// <summary>Something of the engine as the graphics card holds it.</summary>
internal abstract class GpuCopy : IDisposable
{
    public long LastUsed { get; set; }

    public long Bytes { get; protected set; }

    public abstract void Dispose();
}

/// <summary>Keeps the graphics card's copies by their original's number, and frees those that are no longer shown.</summary>
internal sealed class GpuCache<T>(long budget) where T : GpuCopy, new()
{
    /// <summary>Long enough for a whole recipe: what is dropped has to be painted again in the middle of a frame.</summary>
    const int FramesKept = 5 * 60 * 60;
    const int FramesBetweenSweeps = 10;

    readonly Dictionary<int, T> _copies = [];
    long _frame;

    public long Bytes { get; private set; }

    public T Get(int id)
    {
        if (!_copies.TryGetValue(id, out var copy)) _copies[id] = copy = new();
        copy.LastUsed = _frame;
        return copy;
    }

    public void EndFrame()
    {
        if (++_frame % FramesBetweenSweeps == 0) ShrinkTo(budget);
    }

    /// <summary>A new scene shows other things. Those that were shown last are the likeliest to come again.</summary>
    public void MakeRoom() => ShrinkTo(budget / 2);

    // Over the budget it grows less and less patient, but never drops what the last frame showed.
    void ShrinkTo(long bytes)
    {
        int patience = FramesKept;
        do FreeOlderThan(patience);
        while (Bytes > bytes && (patience /= 2) > 0);
    }

    void FreeOlderThan(int frames)
    {
        Bytes = 0;
        foreach (var (id, copy) in _copies)
        {
            if (_frame - copy.LastUsed <= frames) Bytes += copy.Bytes;
            else if (_copies.Remove(id)) copy.Dispose();
        }
    }
}
