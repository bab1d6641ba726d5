namespace Kelu.Window;

internal enum Blending { Off, Over, Multiply, Largest }

internal enum DepthUse { Off, Test, TestAndWrite }

internal enum Sides { Both, Clockwise, CounterClockwise }

/// <summary>The texture units. Every program's sampler "uName" reads the unit of that name.</summary>
internal enum Unit { Picture, Noise, Shadows, MovingShadows, StillDepth, Room }

/// <summary>Sets the graphics card's switches, skipping those that stand right already.</summary>
internal sealed unsafe class GlState
{
    readonly int[] _textures = new int[Enum.GetValues<Unit>().Length];
    Blending? _blending;
    DepthUse? _depth;
    Sides? _sides;
    PixelBox? _scissor;
    GpuProgram? _program;

    /// <summary>Forgets what it knew, after somebody else may have drawn.</summary>
    public void Reset()
    {
        (_blending, _depth, _sides, _scissor, _program) = (null, null, null, null, null);
        Array.Fill(_textures, -1);
        Gl.Enable(Gl.ScissorTest);
        Gl.DepthFunc(Gl.LessOrEqual);
    }

    /// <summary>Leaves the switches as the graphics library expects them.</summary>
    public void Release()
    {
        Set(Blending.Over, DepthUse.Off, Sides.CounterClockwise);
        Gl.DepthMask(1);
        Gl.Disable(Gl.ScissorTest);
        Gl.ActiveTexture(Gl.Texture0);
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.BindVertexArray(0);
    }

    public void Set(Blending blending, DepthUse depth, Sides sides)
    {
        if (_blending != blending) SetBlending(blending);
        if (_depth != depth) SetDepth(depth);
        if (_sides == sides) return;
        _sides = sides;
        Switch(Gl.CullFace, sides != Sides.Both);
        Gl.FrontFace(sides == Sides.CounterClockwise ? Gl.CounterClockwise : Gl.Clockwise);
    }

    public void Use(GpuProgram program)
    {
        if (_program == program) return;
        _program = program;
        program.Use();
    }

    public void Bind(Unit unit, int texture)
    {
        if (_textures[(int)unit] != texture) BindToChange(texture, unit);
    }

    /// <summary>Binds a texture so that the next calls for pixels and parameters mean it.</summary>
    public void BindToChange(int texture, Unit unit = Unit.Picture)
    {
        _textures[(int)unit] = texture;
        Gl.ActiveTexture(Gl.Texture0 + (int)unit);
        Gl.BindTexture(Gl.Texture2D, texture);
    }

    /// <summary>Makes a texture without mipmaps from pixels, or an empty one.</summary>
    public int NewTexture(
        int width, int height, int format, int filter, int wrap = Gl.ClampToEdge, ReadOnlySpan<byte> rgba = default)
    {
        int texture = Gl.New(Gl.GenTextures);
        BindToChange(texture);
        SetPixels(width, height, format, rgba);
        SetSampling(filter, filter, wrap);
        return texture;
    }

    /// <summary>
    /// Gives the bound texture its size and pixels. Asking for blue first lets the driver store them in that order, the only one
    /// for which software OpenGL has its short cut for upright rectangles.
    /// </summary>
    public static void SetPixels(int width, int height, int format, ReadOnlySpan<byte> rgba, int level = 0)
    {
        int layout = format == Gl.Depth24 ? Gl.DepthComponent : Gl.Bgra;
        Gl.TexImage2D(Gl.Texture2D, level, format, width, height, 0, layout, Gl.UnsignedByte, null);
        if (rgba.IsEmpty) return;
        fixed (byte* pixels = rgba) Gl.TexSubImage2D(Gl.Texture2D, level, 0, 0, width, height, Gl.Rgba, Gl.UnsignedByte, pixels);
    }

    public static void SetSampling(int shrinking, int enlarging, int wrap)
    {
        Gl.TexParameteri(Gl.Texture2D, Gl.MinFilter, shrinking);
        Gl.TexParameteri(Gl.Texture2D, Gl.MagFilter, enlarging);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapS, wrap);
        Gl.TexParameteri(Gl.Texture2D, Gl.WrapT, wrap);
    }

    public void Scissor(PixelBox box)
    {
        if (_scissor == box) return;
        _scissor = box;
        Gl.Scissor(box.Left, box.Bottom, box.Width, box.Height);
    }

    /// <summary>Clears a box of the current target: to a colour if one is given, and its depth if asked.</summary>
    public void Clear(PixelBox box, Color? color, bool depth)
    {
        Scissor(box);
        if (depth) SetDepth(DepthUse.TestAndWrite);
        if (color is { } c) Gl.ClearColor(c.R, c.G, c.B, c.A);
        Gl.Clear((color is null ? 0 : Gl.ColorBit) | (depth ? Gl.DepthBit : 0));
    }

    void SetBlending(Blending blending)
    {
        _blending = blending;
        Switch(Gl.Blend, blending != Blending.Off);
        Gl.BlendEquation(blending == Blending.Largest ? Gl.Max : Gl.Add);
        if (blending == Blending.Multiply) Gl.BlendFunc(Gl.Zero, Gl.SourceColor);
        else Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
    }

    void SetDepth(DepthUse depth)
    {
        _depth = depth;
        Switch(Gl.DepthTest, depth != DepthUse.Off);
        Gl.DepthMask((byte)(depth == DepthUse.TestAndWrite ? 1 : 0));
    }

    static void Switch(int ability, bool on) => (on ? Gl.Enable : Gl.Disable)(ability);
}
