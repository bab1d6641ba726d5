namespace Kelu.Window;

/// <summary>The finished picture. Unlike the window's own it outlasts the frame, so only what changes has to be drawn.</summary>
internal sealed unsafe class KeptFrame : IDisposable
{
    readonly GlState _state;
    readonly RenderTarget _flat;
    readonly RenderTarget _deep;

    public KeptFrame(GpuDevice gpu, PixelBox box)
    {
        _state = gpu.State;
        _flat = new(_state, box, Gl.Rgba);
        if (gpu.CanFlipTargets) StoreTopRowFirst();
        _deep = new(_state, _flat);
        if (gpu.CanFlipTargets) StoreTopRowFirst();
    }

    public PixelBox Box => _flat.Box;

    /// <param name="depth">Software OpenGL takes its short cut for upright rectangles only in a target without depth.</param>
    public void Bind(bool depth = false) => (depth ? _deep : _flat).Bind();

    /// <param name="bar">How high the black bars above and below it are.</param>
    public void CopyToWindow(int bar)
    {
        Bind();
        Gl.BindFramebuffer(Gl.DrawFramebuffer, 0);
        PixelBox window = new(Box.Width, Box.Height + 2 * bar + 1);
        if (bar > 0) _state.Clear(window, Color.Black, depth: false);
        _state.Scissor(window);
        Gl.BlitFramebuffer(0, 0, Box.Width, Box.Height, 0, bar, Box.Width, bar + Box.Height, Gl.ColorBit, Gl.Nearest);
    }

    public void Dispose()
    {
        _deep.Dispose();
        _flat.Dispose();
    }

    // That is how the window is stored, which makes copying into it thirty times cheaper.
    static void StoreTopRowFirst() => Gl.SetFramebufferParameter(Gl.FlipY, 1);
}
