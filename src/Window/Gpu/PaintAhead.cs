using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelu.Window;

/// <summary>
/// Paints new textures on a thread of its own before they are shown. Scenes make their end boards, faces and effects while they
/// open, and painting these only when they appear would make the game stumble just then.
/// </summary>
internal sealed class PaintAhead : IDisposable
{
    /// <summary>In milliseconds.</summary>
    const int PauseBeforeTidying = 300, PauseForFrames = 10;

    /// <summary>Until its photo is taken, an arranged scene weighs far more than that. A frame takes one.</summary>
    const int MostArranged = 4;

    /// <summary>What their scenes leave behind is old by then, and the collector would be long in coming to it.</summary>
    const int PhotosBetweenCollections = 12;

    /// <summary>Unpacked pictures weigh much, too.</summary>
    const int MostUnpacked = 2;

    readonly ConcurrentQueue<Texture> _made = new();
    readonly BlockingCollection<WeakReference<Texture>> _waiting = [];

    /// <summary>Textures with a finished shot, which weighs as much as an unpacked picture. They go first.</summary>
    readonly BlockingCollection<WeakReference<Texture>> _developed = [];
    readonly ConcurrentQueue<WeakReference<Texture>> _arranged = new();
    readonly ConcurrentQueue<(Texture Texture, int Version, SKBitmap Pixels)> _unpacked = new();
    readonly Thread _worker;
    volatile string? _scene;
    int _photos;

    public PaintAhead()
    {
        Texture.Made += _made.Enqueue;
        _worker = new(Work) { Name = "Painter", IsBackground = true, Priority = ThreadPriority.BelowNormal };
        _worker.Start();
    }

    /// <summary>Hands over this frame's textures. Until the frame is drawn, their painters may still lack something.</summary>
    public void Release()
    {
        _scene = Scenes.Current;
        while (_made.TryDequeue(out var texture)) (texture.IsDeveloped ? _developed : _waiting).Add(new(texture));
    }

    /// <summary>A texture whose photo has only to be taken, or null.</summary>
    public Texture? NextPhoto()
    {
        while (_arranged.TryDequeue(out var reference))
            if (reference.TryGetTarget(out var texture) && texture.Photo is not null) return texture;
        return null;
    }

    /// <summary>A texture that will be shown soon, with its pixels, which the caller disposes of; or null.</summary>
    public (Texture Texture, SKBitmap Pixels)? NextPicture()
    {
        while (_unpacked.TryDequeue(out var next))
        {
            if (next.Texture.Version == next.Version) return (next.Texture, next.Pixels);
            next.Pixels.Dispose();
        }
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
        string? tidied = null;
        BlockingCollection<WeakReference<Texture>>[] queues = [_developed, _waiting];
        while (!_waiting.IsCompleted)
        {
            if (BlockingCollection<WeakReference<Texture>>.TryTakeFromAny(queues, out var reference, PauseBeforeTidying) >= 0)
            {
                if (_waiting.IsAddingCompleted) return;
                if (reference!.TryGetTarget(out var texture)) TryPaint(texture, reference);
            }
            else if (_scene != tidied)
            {
                // A scene that opens leaves behind what it was built and painted with, as much as it keeps itself.
                tidied = _scene;
                CollectBesideTheGame();
            }
        }
    }

    /// <summary>What fails here is painted when it is shown, or left out; this thread must not end the program.</summary>
    void TryPaint(Texture texture, WeakReference<Texture> reference)
    {
        try
        {
            Paint(texture, reference);
        }
        catch (Exception failure)
        {
            Log.Exception(failure, _worker.Name!);
        }
    }

    void Paint(Texture texture, WeakReference<Texture> reference)
    {
        texture.PaintAhead();
        if (texture.Photo is not null)
        {
            WaitForRoom(_arranged, MostArranged);
            // Meanwhile the screen may have needed it, and had it taken.
            if (texture.Photo is not { } photo) return;
            photo.Arrange(texture.Width, texture.Height);
            _arranged.Enqueue(reference);
            if (++_photos % PhotosBetweenCollections == 0) CollectBesideTheGame();
        }
        else if (texture.IsDueSoon)
        {
            WaitForRoom(_unpacked, MostUnpacked);
            _unpacked.Enqueue((texture, texture.Version, texture.ToBitmap()));
        }
    }

    void WaitForRoom<T>(ConcurrentQueue<T> queue, int most)
    {
        while (queue.Count >= most && !_waiting.IsAddingCompleted) Thread.Sleep(PauseForFrames);
    }

    static void CollectBesideTheGame() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
}
