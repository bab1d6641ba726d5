namespace Kelu.Window;

/// <summary>
/// Draws models into a clear texture and lays them over the window, touching only the boxes that they cover.
/// All cameras take turns at the one texture.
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
        if (_target?.Box != canvas.Times(MostSamples))
        {
            _target?.Dispose();
            _target = new(gpu.State, canvas.Times(MostSamples), Gl.Rgba8, depth: true);
        }

        _target.Bind();
        foreach (var box in _boxes.Boxes) gpu.State.Clear(box.Grown(1).Times(samples).Within(_target.Box), Color.Clear, depth: true);
        painter.Begin(list, kind, canvas.Times(samples), canvas.Times(samples));
        painter.Draw(movers.Solid);
        painter.Draw(movers.Blended);

        RenderTarget.BindWindow(window);
        foreach (var box in _boxes.Boxes)
            gpu.Copy(_target.Color, box.ShareOf(canvas), window, Blending.Over, used: (float)samples / MostSamples);
    }
}
