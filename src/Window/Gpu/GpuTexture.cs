using System.Runtime.InteropServices;

namespace Kelu.Window;

internal sealed unsafe class GpuTexture : GpuCopy
{
    /// <summary>Chooses a finer mipmap than the size asks for, which keeps small pictures crisp.</summary>
    const float MipmapBias = -0.4f;

    const uint FullAlpha = 0xFF000000;

    int _version = -1;
    (TextureFilter, TextureWrap)? _sampling;

    public int Name { get; } = Gl.New(Gl.GenTextures);

    public bool IsOpaque { get; private set; }

    public bool HasPixelsOf(Texture texture) => _version == texture.Version;

    public GpuTexture Follow(Texture texture, GlState state)
    {
        if (HasPixelsOf(texture) && _sampling == (texture.Filter, texture.Wrap)) return this;
        state.BindToChange(Name);
        if (!HasPixelsOf(texture)) Upload(texture);
        _sampling = (texture.Filter, texture.Wrap);

        int enlarging = texture.Filter == TextureFilter.Point ? Gl.Nearest : Gl.Linear;
        bool mipmaps = texture.Filter == TextureFilter.Trilinear || (texture.Mipmaps && enlarging == Gl.Linear);
        if (mipmaps) Gl.GenerateMipmap(Gl.Texture2D);
        Gl.TexParameterf(Gl.Texture2D, Gl.LodBias, mipmaps ? MipmapBias : 0);
        int wrap = texture.Wrap == TextureWrap.Repeat ? Gl.Repeat : Gl.ClampToEdge;
        int betweenMipmaps = texture.Filter == TextureFilter.Trilinear ? Gl.LinearMipmapLinear : Gl.LinearMipmapNearest;
        GlState.SetSampling(mipmaps ? betweenMipmaps : enlarging, enlarging, wrap);
        Bytes = texture.Width * texture.Height * (mipmaps ? 16L : 12L) / 3;
        return this;
    }

    public override void Dispose() => Gl.Free(Gl.DeleteTextures, Name);

    void Upload(Texture texture)
    {
        var pixels = texture.Pixels;
        GlState.SetPixels(texture.Width, texture.Height, Gl.Rgba, pixels);
        IsOpaque = !MemoryMarshal.Cast<byte, uint>(pixels).ContainsAnyExceptInRange(FullAlpha, uint.MaxValue);
        _version = texture.Version;
        texture.ForgetPixels();
    }
}
