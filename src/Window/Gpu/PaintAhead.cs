using System.Collections.Concurrent;

namespace Kelu.Window;

/// <summary>
/// Paints new textures on a thread of its own before they are shown. Scenes make their end boards, faces and effects while they
/// open, and painting these only when they appear would make the game stumble just then.
/// </summary>
internal sealed class PaintAhead : IDisposable
{
    readonly ConcurrentQueue<Texture> _made = new();
    readonly BlockingCollection<WeakReference<Texture>> _waiting = [];
    readonly ConcurrentQueue<WeakReference<Texture>> _arranged = new();
    readonly Thread _worker;

    public PaintAhead()
    {
        Texture.Made += _made.Enqueue;
        _worker = new(Work) { Name = "Painter", IsBackground = true, Priority = ThreadPriority.BelowNormal };
        _worker.Start();
    }

    /// <summary>Hands over this frame's textures. Until the frame is drawn, their painters may still lack something.</summary>
    public void Release()
    {
        while (_made.TryDequeue(out var texture)) _waiting.Add(new(texture));
    }

    /// <summary>A texture whose photo has only to be taken, or null.</summary>
    public Texture? NextPhoto()
    {
        while (_arranged.TryDequeue(out var reference))
            if (reference.TryGetTarget(out var texture) && texture.Photo is not null) return texture;
        return null;
    }

    public void Dispose()
    {
        Texture.Made -= _made.Enqueue;
        _waiting.CompleteAdding();
        _worker.Join();
    }

    void Work()
    {
        foreach (var reference in _waiting.GetConsumingEnumerable())
        {
            if (_waiting.IsAddingCompleted) return;
            if (!reference.TryGetTarget(out var texture)) continue;
            texture.PaintAhead();
            if (texture.Photo is not { } photo) continue;
            photo.Arrange(texture.Width, texture.Height);
            _arranged.Enqueue(reference);
        }
    }
}
