namespace Kelu.Window;

/// <summary>
/// Colours at double size, for pictures that are halved as soon as they are drawn. The layers take turns at them, since they
/// are large.
/// </summary>
internal sealed class FineColors(GpuDevice gpu)
{
    RenderTarget? _target;

    public RenderTarget For(PixelBox box)
    {
        if (_target?.Box == box) return _target;
        _target?.Dispose();
        return _target = new(gpu.State, box, Gl.Rgba);
    }
}
