using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kelu.Window;

/// <summary>
/// The graphics card: its switches, its copies of meshes and textures, and plain rectangles drawn with any program.
/// </summary>
internal sealed unsafe class GpuDevice
{
    const long Megabyte = 1 << 20;

    readonly GpuCache<GpuTexture> _textures = new(budget: 36 * Megabyte);
    readonly GpuProgram _copy = new("area.vert", "copy.frag");
    readonly HashSet<Texture> _ordered = [];
    readonly HashSet<Texture> _photos = [];
    readonly int _noVertices;

    public GpuDevice()
    {
        Gl.Load();
        State.Reset();
        _noVertices = Gl.New(Gl.GenVertexArrays);
        Name = Marshal.PtrToStringUTF8(Gl.GetString(Gl.RendererName)) ?? "";
        string[] software = ["llvmpipe", "softpipe", "SwiftShader", "Software", "Basic Render"];
        IsSoftware = software.Any(Name.Contains);
        CanFlipTargets = IsSoftware && Gl.Has("GL_MESA_framebuffer_flip_y");
    }

    public string Name { get; }

    /// <summary>Whether the processor stands in for a graphics card.</summary>
    public bool IsSoftware { get; }

    public bool CanFlipTargets { get; }

    public GlState State { get; } = new();

    public GpuCache<GpuMesh> Meshes { get; } = new(budget: 12 * Megabyte);

    /// <summary>
    /// Apart from the others, since a page of photos brings a hundred times as many. None is drawn again, but for plates and the
    /// like.
    /// </summary>
    public GpuCache<GpuMesh> PhotoMeshes { get; } = new(budget: 2 * Megabyte);

    /// <summary>What the copies of meshes and textures weighed when they were last swept.</summary>
    public long Bytes => Meshes.Bytes + PhotoMeshes.Bytes + _textures.Bytes;

    public GpuTexture CopyOf(Texture texture) => _textures.Get(texture.Id).Follow(texture, State);

    public void Take(Texture texture, SKBitmap painted) => _textures.Get(texture.Id).Follow(texture, State, painted);

    /// <summary>The name of a texture's copy, whose pixels may be missing until <see cref="DeliverOrders"/>.</summary>
    public int Order(Texture texture)
    {
        var copy = _textures.Get(texture.Id);
        if (texture.Photo is not null) _photos.Add(texture);
        else if (copy.HasPixelsOf(texture)) copy.Follow(texture, State);
        else _ordered.Add(texture);
        return copy.Name;
    }

    /// <summary>Takes the photos that were ordered since the last call. Their scenes may order textures, too.</summary>
    public Texture[] TakePhotoOrders()
    {
        if (_photos.Count == 0) return [];
        var ordered = _photos.ToArray();
        _photos.Clear();
        return ordered;
    }

    /// <summary>
    /// Paints the ordered textures on all cores, no more at once than keep these busy, for their pixels take much room.
    /// </summary>
    public void DeliverOrders()
    {
        // Apart, for the closure over there is made even where nothing is ordered.
        if (_ordered.Count > 0) PaintOrdered();
    }

    /// <summary>Draws a share of a texture into the same share of the target.</summary>
    /// <param name="used">How much of the texture's width and height holds the picture, if not all.</param>
    public void Copy(int texture, Rect share, PixelBox target, Blending blending, Vector2? used = null)
    {
        State.Use(_copy);
        State.Bind(Unit.Picture, texture);
        Fill(_copy, share, target, blending, used);
    }

    /// <summary>Runs the program in use, which has the vertex shader "area.vert", over a share of the target.</summary>
    public void Fill(GpuProgram program, Rect share, PixelBox target, Blending blending, Vector2? used = null)
    {
        State.Set(blending, DepthUse.Off, Sides.Both);
        State.Scissor(target);
        program.Set(Uniform.Area,
            [new Vector4(share.X, share.Y, share.Width, share.Height), new Vector4(used ?? Vector2.One, 0, 0)]);
        Gl.BindVertexArray(_noVertices);
        Gl.DrawArrays(Gl.TriangleStrip, 0, 4);
    }

    /// <inheritdoc cref="GpuCache{T}.MakeRoom"/>
    public void MakeRoom()
    {
        Meshes.MakeRoom();
        _textures.MakeRoom();
    }

    public void EndFrame()
    {
        Meshes.EndFrame();
        _textures.EndFrame();
        State.Release();
    }

    void PaintOrdered()
    {
        var painted = new SKBitmap[4 * Environment.ProcessorCount];
        foreach (var batch in _ordered.Chunk(painted.Length))
        {
            Parallel.For(0, batch.Length, i => painted[i] = batch[i].ToBitmap());
            foreach (var (i, texture) in batch.Index())
                using (painted[i]) Take(texture, painted[i]);
        }
        _ordered.Clear();
    }
}
