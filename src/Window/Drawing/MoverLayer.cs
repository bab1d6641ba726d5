namespace Kelu.Window;

/// <summary>
/// Draws models into a clear texture and lays them over the window, touching only the boxes that they cover. All cameras take
/// turns at the one texture. Models that are neither smoothed nor enlarged go straight to the window.
/// </summary>
internal sealed class MoverLayer(GpuDevice gpu, ItemPainter painter)
{
    const int MostSamples = 2;

    /// <summary>Software OpenGL clears a whole target several times faster, pixel for pixel, than a part of one.</summary>
    const float ShareWorthAWholeClear = 0.25f;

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
        Clear(texture, canvas, samples);
        painter.Begin(list, kind, pixels, limit: pixels);
        painter.Draw(movers.Solid);
        painter.Draw(movers.Blended);
        if (texture is null) return;

        RenderTarget.BindWindow(window);
        foreach (var box in _boxes.Boxes)
            gpu.Copy(texture.Color, box.ShareOf(canvas), window, Blending.Over, used: (float)samples / MostSamples);
    }

    /// <inheritdoc cref="ItemPainter.WarmUp"/>
    public void WarmUp(DrawList list, ItemGroup still, bool smooth, PixelBox window)
    {
        Bind(list.View.Canvas, smooth, window);
        painter.Begin(list, PassKind.OverStill, list.View.Canvas, limit: new(1, 1));
        painter.WarmUp(still.Solid);
        painter.WarmUp(still.Blended);
    }

    void Clear(RenderTarget? texture, PixelBox canvas, int samples)
    {
        int covered = 0;
        foreach (var box in _boxes.Boxes) covered += box.Area;
        Color? color = texture is null ? null : Color.Clear;
        if (covered * samples * samples > (texture?.Box ?? canvas).Area * ShareWorthAWholeClear)
        {
            gpu.State.Clear(texture?.Box ?? canvas, color, depth: true);
            return;
        }
        foreach (var box in _boxes.Boxes) gpu.State.Clear(box.Grown(1).Within(canvas).Times(samples), color, depth: true);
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
