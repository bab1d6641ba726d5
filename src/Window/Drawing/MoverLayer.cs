namespace Kelu.Window;

/// <summary>
/// Draws models into a clear texture and lays them over the frame, touching only the damaged boxes that they cover. All
/// cameras take turns at the one texture. Models that are neither smoothed nor enlarged go straight to the frame.
/// </summary>
internal sealed class MoverLayer(GpuDevice gpu, ItemPainter painter, Damage damage, FineColors colors)
{
    const int MostSamples = 2;

    /// <summary>Software OpenGL clears a whole target several times faster, pixel for pixel, than a part of one.</summary>
    const float ShareWorthAWholeClear = 0.25f;

    readonly BoxSet _covered = new();
    readonly List<PixelBox> _boxes = [];
    RenderTarget? _target;

    /// <summary>Between two frames others may draw there; null while there is none.</summary>
    public RenderTarget? Target => _target is { HasLostColors: false } ? _target : null;

    /// <param name="smooth">Whether they are drawn at double size.</param>
    public void Draw(DrawList list, ItemGroup movers, PassKind kind, bool smooth, KeptFrame frame)
    {
        FindBoxes(movers);
        if (_boxes.Count == 0) return;

        var canvas = list.View.Canvas;
        int samples = smooth ? MostSamples : 1;
        var texture = Bind(canvas, smooth, frame);
        Color? color = texture is null ? null : Color.Clear;
        var whole = texture?.Box ?? canvas;
        foreach (var box in _boxes)
        {
            // Enlarging reads a pixel beyond the box.
            var limit = (canvas == frame.Box ? box : box.Grown(1).Within(canvas)).Times(samples);
            bool clearsAll = box == _boxes[0] && limit.Area > whole.Area * ShareWorthAWholeClear;
            gpu.State.Clear(clearsAll ? whole : limit, color, depth: true);
            painter.Begin(list, kind, canvas.Times(samples), limit);
            painter.Draw(movers.Solid);
            painter.Draw(movers.Blended);
        }
        if (texture is null) return;

        frame.Bind();
        foreach (var box in _boxes)
            gpu.Copy(texture.Color, damage.ShareOf(box), frame.Box, Blending.Over,
                used: new Vector2((float)samples / MostSamples));
    }

    /// <inheritdoc cref="ItemPainter.WarmUp"/>
    public void WarmUp(DrawList list, ItemGroup still, bool smooth, KeptFrame frame)
    {
        Bind(list.View.Canvas, smooth, frame);
        painter.Begin(list, PassKind.OverStill, list.View.Canvas, limit: new(1, 1));
        painter.WarmUp(still.Solid);
        painter.WarmUp(still.Blended);
    }

    /// <summary>The largest comes first.</summary>
    void FindBoxes(ItemGroup movers)
    {
        _boxes.Clear();
        foreach (var damaged in damage.Boxes)
        {
            _covered.Clear();
            foreach (var item in movers.Solid) _covered.Add(item.Box.Within(damaged));
            foreach (var item in movers.Blended) _covered.Add(item.Box.Within(damaged));
            _boxes.AddRange(_covered.Boxes);
        }
        _boxes.Sort(static (a, b) => b.Area - a.Area);
    }

    /// <summary>Null stands for the frame.</summary>
    RenderTarget? Bind(PixelBox canvas, bool smooth, KeptFrame frame)
    {
        if (!smooth && canvas == frame.Box)
        {
            frame.Bind(depth: true);
            return null;
        }
        if (Target?.Box != canvas.Times(MostSamples))
        {
            _target?.Dispose();
            _target = new(gpu.State, colors.For(canvas.Times(MostSamples)));
        }
        _target!.Bind();
        return _target;
    }
}
