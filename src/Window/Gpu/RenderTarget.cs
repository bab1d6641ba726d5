namespace Kelu.Window;

/// <summary>Textures that can be drawn into.</summary>
internal sealed unsafe class RenderTarget : IDisposable
{
    readonly GlState _state;
    readonly int _framebuffer = Gl.New(Gl.GenFramebuffers);
    readonly RenderTarget? _lender;
    bool _isGone;

    public RenderTarget(GlState state, PixelBox box, int format, bool depth = false, bool room = false)
    {
        _state = state;
        Box = box;
        Bind();
        Color = Attach(Gl.ColorAttachment0, format, Gl.Linear);
        if (depth) Depth = Attach(Gl.DepthAttachment, Gl.Depth24, Gl.Nearest);
        if (room) Room = AttachRoom();
        if (Gl.CheckFramebufferStatus(Gl.Framebuffer) != Gl.FramebufferComplete)
            throw new NotSupportedException($"The graphics driver can't draw into a texture of {box.Width} x {box.Height}.");
    }

    /// <summary>Draws into another target's colours, with a depth of its own.</summary>
    public RenderTarget(GlState state, RenderTarget colors, bool room = false)
    {
        _state = state;
        Box = colors.Box;
        Bind();
        (Color, _lender) = (colors.Color, colors);
        Gl.FramebufferTexture2D(Gl.Framebuffer, Gl.ColorAttachment0, Gl.Texture2D, Color, 0);
        Depth = Attach(Gl.DepthAttachment, Gl.Depth24, Gl.Nearest);
        if (room) Room = AttachRoom();
    }

    public PixelBox Box { get; }

    public int Color { get; }

    public int Depth { get; }

    /// <summary>For each pixel, how much room is left for a further shadow.</summary>
    public int Room { get; }

    /// <summary>Whether the target that lent it its colours is gone, and their name perhaps another texture's by now.</summary>
    public bool HasLostColors => _lender is { _isGone: true };

    public void Bind()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, _framebuffer);
        Gl.Viewport(0, 0, Box.Width, Box.Height);
    }

    public void Dispose()
    {
        Gl.Free(Gl.DeleteFramebuffers, _framebuffer);
        ReadOnlySpan<int> own = [_lender is null ? Color : 0, Depth, Room];
        foreach (int texture in own) Gl.Free(Gl.DeleteTextures, texture);
        _state.Reset();
        _isGone = true;
    }

    int AttachRoom()
    {
        int* outputs = stackalloc int[] { Gl.ColorAttachment0, Gl.ColorAttachment0 + 1 };
        Gl.DrawBuffers(2, outputs);
        return Attach(Gl.ColorAttachment0 + 1, Gl.R8, Gl.Nearest);
    }

    int Attach(int place, int format, int filter)
    {
        int texture = _state.NewTexture(Box.Width, Box.Height, format, filter);
        Gl.FramebufferTexture2D(Gl.Framebuffer, place, Gl.Texture2D, texture, 0);
        return texture;
    }
}
