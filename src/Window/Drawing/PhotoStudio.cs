using System.Diagnostics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kelu.Window;

/// <summary>
/// Draws the scenes of <see cref="Photo"/> into their textures, with the light and the shadows of the game, on a clear ground.
/// </summary>
internal sealed unsafe class PhotoStudio(
    GpuDevice gpu, ItemPainter painter, ShadowMapper mapper, RenderTarget shadows, MoverLayer movers)
{
    const int Samples = 2;

    /// <summary>
    /// The targets of larger photos, which are few, weigh too much to be kept, and take long to claim: those are drawn where the
    /// movers are, if there is such a place. In pixels.
    /// </summary>
    const int MostKept = 300 * 300;

    /// <summary>Enough to keep all cores busy, and no more, for arranged scenes weigh much.</summary>
    static readonly int MostArranged = 2 * Environment.ProcessorCount;

    static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(6);

    readonly SceneSurvey _survey = new();
    readonly DrawList _list = new(gpu, gpu.PhotoMeshes);
    readonly ItemGroup _everything = new();

    /// <summary>Kept for the next photo, which mostly has the same size: the driver is slow to let go of freed ones.</summary>
    (RenderTarget Fine, RenderTarget Halved)? _targets;

    /// <summary>
    /// Takes the photos that something on the screen is waiting for. Those that are left out are clear, and ordered again by the
    /// next frame that wants them.
    /// </summary>
    /// <param name="atOnce">All of them, however long it takes; else one, and more only while there is time.</param>
    public void TakeOrdered(bool atOnce)
    {
        // A photo within a photo would be taken too late to show, but no photo has one.
        var ordered = gpu.TakePhotoOrders();
        if (ordered.Length == 0) return;
        long start = Stopwatch.GetTimestamp();
        foreach (var few in ordered.OrderByDescending(static texture => texture.Photo?.IsArranged).Chunk(MostArranged))
        {
            if (atOnce) Parallel.ForEach(few, static texture => texture.Photo?.Arrange(texture.Width, texture.Height));
            foreach (var texture in few)
            {
                Take(texture);
                gpu.Order(texture);
                if (!atOnce && Stopwatch.GetElapsedTime(start) > Patience) return;
            }
        }
    }

    public void Take(Texture texture)
    {
        if (texture.Photo is not { } photo) return;
        photo.Arrange(texture.Width, texture.Height);
        photo.Take(() => Draw(texture));
        gpu.PhotoMeshes.EndFrame();
        gpu.PhotoMeshes.MakeRoom();
    }

    void Draw(Texture texture)
    {
        using var shot = new SKBitmap(texture.Width, texture.Height);
        var pixels = MemoryMarshal.Cast<byte, Color32>(shot.GetPixelSpan());
        pixels.Clear();
        _survey.Take();
        if (_survey.Cameras is [var camera, ..])
        {
            var canvas = new PixelBox(texture.Width, texture.Height);
            _list.Collect(camera, _survey, canvas);
            gpu.DeliverOrders();
            var (fine, halved) = TargetsFor(canvas);
            var drawn = canvas.Times(Samples);
            DrawModels(fine, drawn);
            halved.Bind();
            gpu.Copy(fine.Color, new(0, 0, 1, 1), canvas, Blending.Off, used: drawn.Size / fine.Box.Size);
            Gl.ReadPixels(0, 0, canvas.Width, canvas.Height, Gl.Rgba, Gl.UnsignedByte, (void*)shot.GetPixels());
            for (int y = 0; y < canvas.Height; y++) pixels.Slice(y * canvas.Width, canvas.Width).Reverse();
            pixels.Reverse();
            if (canvas.Area > MostKept) LetGo();
        }
        texture.Develop(shot.GetPixelSpan());
    }

    (RenderTarget Fine, RenderTarget Halved) TargetsFor(PixelBox canvas)
    {
        if (_targets is { } known && known.Halved.Box == canvas) return known;
        LetGo();
        var fine = canvas.Times(Samples);
        bool isGuest = canvas.Area > MostKept && movers.Target is { } large && fine.Within(large.Box) == fine;
        var targets = (isGuest ? movers.Target! : new RenderTarget(gpu.State, fine, Gl.Rgba, depth: true),
            new RenderTarget(gpu.State, canvas, Gl.Rgba));
        _targets = targets;
        return targets;
    }

    void LetGo()
    {
        if (_targets is not { } known) return;
        if (known.Fine != movers.Target) known.Fine.Dispose();
        known.Halved.Dispose();
        _targets = null;
    }

    void DrawModels(RenderTarget target, PixelBox box)
    {
        _everything.TakeAll(_list);
        if (_list.Shadows.Exists) mapper.Draw(shadows, _list.Shadows, _everything.Casters);
        gpu.State.Bind(Unit.Shadows, shadows.Color);
        target.Bind();
        gpu.State.Clear(box, Color.Clear, depth: true);
        painter.Begin(_list, PassKind.Plain, box, box);
        painter.Draw(_list.Solid);
        painter.Draw(_list.Blended);
    }
}
