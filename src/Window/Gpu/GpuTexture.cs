/*
 * Keeps one texture on the graphics card in step with its original. Follow compares version and
 * sampling, and returns at once if both still match. Otherwise it binds the texture, sets the
 * sampling, and uploads pixels only if they are outdated or lack mipmaps that are now wanted.
 * Upload also finds out whether the picture is opaque.
 */
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kelu.Window;

internal sealed unsafe class GpuTexture : GpuCopy
{
    /// <summary>Chooses a finer mipmap than the size asks for, which keeps small pictures crisp.</summary>
    const float MipmapBias = -0.4f;

    const uint FullAlpha = 0xFF000000;

    int _version = -1;
    bool _hasMipmaps;
    (TextureFilter, TextureWrap)? _sampling;

    public int Name { get; } = Gl.New(Gl.GenTextures);

    public bool IsOpaque { get; private set; }

    public bool HasPixelsOf(Texture texture) => _version == texture.Version;

    /// <param name="painted">Its pixels, if they are at hand.</param>
    public GpuTexture Follow(Texture texture, GlState state, SKBitmap? painted = null)
    {
        if (HasPixelsOf(texture) && _sampling == (texture.Filter, texture.Wrap)) return this;
        state.BindToChange(Name);
        int enlarging = texture.Filter == TextureFilter.Point ? Gl.Nearest : Gl.Linear;
        // Trilinear filtering gets mipmaps even if the texture doesn't ask for them; point
        // filtering gets none even if it does.
        bool mipmaps = texture.Filter == TextureFilter.Trilinear || (texture.Mipmaps && enlarging == Gl.Linear);
        // The sampling comes first, since from that the driver guesses how much room the pixels need.
        Gl.TexParameterf(Gl.Texture2D, Gl.LodBias, mipmaps ? MipmapBias : 0);
        int wrap = texture.Wrap == TextureWrap.Repeat ? Gl.Repeat : Gl.ClampToEdge;
        int betweenMipmaps = texture.Filter == TextureFilter.Trilinear ? Gl.LinearMipmapLinear : Gl.LinearMipmapNearest;
        GlState.SetSampling(mipmaps ? betweenMipmaps : enlarging, enlarging, wrap);
        if (!HasPixelsOf(texture) || (mipmaps && !_hasMipmaps)) Upload(texture, painted, mipmaps);
        _sampling = (texture.Filter, texture.Wrap);
        // Four bytes a pixel, and a third more for the mipmaps: 256 by 256 pixels weigh 262144
        // bytes without them and 349525 with them.
        Bytes = texture.Width * texture.Height * (mipmaps ? 16L : 12L) / 3;
        return this;
    }

    public override void Dispose() => Gl.Free(Gl.DeleteTextures, Name);

    void Upload(Texture texture, SKBitmap? painted, bool mipmaps)
    {
        // Only a bitmap made here is disposed of; a painted one stays the caller's. It must live
        // to the end of the method, since the span points into its memory.
        using var own = painted is null ? texture.ToBitmap() : null;
        var pixels = (painted ?? own!).GetPixelSpan();
        GlState.SetPixels(texture.Width, texture.Height, Gl.Rgba, pixels);
        _hasMipmaps = mipmaps;
        if (mipmaps) UploadMipmaps(MemoryMarshal.Cast<byte, uint>(pixels), texture.Width, texture.Height);
        // Alpha is the highest byte, so a pixel is opaque exactly if its number is at least
        // FullAlpha. A single lower one makes this false.
        IsOpaque = !MemoryMarshal.Cast<byte, uint>(pixels).ContainsAnyExceptInRange(FullAlpha, uint.MaxValue);
        _version = texture.Version;
        texture.ForgetPixels();
    }

    static void UploadMipmaps(ReadOnlySpan<uint> picture, int width, int height)
    {
        // Goes down to a single pixel, as OpenGL requires of a complete set: 5 by 2 becomes 2 by
        // 1, then 1 by 1.
        for (int level = 1; width > 1 || height > 1; level++)
        {
            picture = Mipmaps.Halve(picture, width, height);
            (width, height) = (Math.Max(width / 2, 1), Math.Max(height / 2, 1));
            GlState.SetPixels(width, height, Gl.Rgba, MemoryMarshal.AsBytes(picture), level);
        }
    }
}
