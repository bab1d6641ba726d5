namespace Kelu.Window;

/// <summary>
/// Draws models into a clear texture and lays them over the window, touching only the boxes that they cover. All cameras take
/// turns at the one texture. Models that are neither smoothed nor enlarged go straight to the window.
/// </summary>
internal sealed class MoverLayer(GpuDevice gpu, Painter painter)
{
    const int MostSamples = 2;

    readonly BoxSet _boxes = new();
    RenderTarget? _target;

    /// <param name="smooth">Whether they are drawn at double size.</param>
    public void Draw(DrawList list, ItemGroup movers, PassKind kind, bool smooth, PixelBox window)
    {
        _boxes.Clear();
        foreach (var item in movers.Solid) _boxes.Add(item.Box);
        foreach (var item in movers.Blended) _boxes.Add(item.Box);
        if (_boxes.IsEmpty) return;

        var canvas = list.View.Canvas;
        int samples = smooth ? MostSamples : 1;
        var pixels = canvas.Times(samples);
        var texture = Bind(canvas, smooth, window);
        foreach (var box in _boxes.Boxes)
            gpu.State.Clear(box.Grown(1).Times(samples).Within(pixels), texture is null ? null : Color.Clear, depth: true);
        painter.Begin(list, kind, pixels, limit: pixels);
        painter.Draw(movers.Solid);
        painter.Draw(movers.Blended);
        if (texture is null) return;

        RenderTarget.BindWindow(window);
        foreach (var box in _boxes.Boxes)
            gpu.Copy(texture.Color, box.ShareOf(canvas), window, Blending.Over, used: (float)samples / MostSamples);
    }

    /// <inheritdoc cref="Painter.WarmUp"/>
    public void WarmUp(DrawList list, ItemGroup still, bool smooth, PixelBox window)
    {
        Bind(list.View.Canvas, smooth, window);
        painter.Begin(list, PassKind.OverStill, list.View.Canvas, limit: new(1, 1));
        painter.WarmUp(still.Solid);
        painter.WarmUp(still.Blended);
    }

    /// <summary>Null stands for the window.</summary>
    RenderTarget? Bind(PixelBox canvas, bool smooth, PixelBox window)
    {
        if (!smooth && canvas == window)
        {
            RenderTarget.BindWindow(window);
            return null;
        }
        if (_target?.Box != canvas.Times(MostSamples))
        {
            _target?.Dispose();
            _target = new(gpu.State, canvas.Times(MostSamples), Gl.Rgba8, depth: true);
        }
        _target.Bind();
        return _target;
    }
}
