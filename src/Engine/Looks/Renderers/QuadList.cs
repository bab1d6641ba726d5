using System.Runtime.InteropServices;

namespace Kelu.Engine;

/// <summary>A corner of a free-form quad.</summary>
public readonly record struct QuadCorner(Vector3 Position, Vector2 Uv, Color Color);

/// <summary>Collects the quads of <see cref="QuadRenderer"/>s. A quad without a texture shows the material's, or plain colour.</summary>
public sealed class QuadList
{
    private const uint AlphaBits = 0xFF000000;

    private readonly List<QuadVertex> vertices = [];
    private readonly List<Texture> textures = [];
    private Matrix4x4 transform;
    private Material material = Material.Flat;
    private Vector4 tint;
    private Vector3 min;
    private Vector3 max;

    public static Rect WholeTexture => new(0, 0, 1, 1);

    /// <summary>Takes the quads into world space. It starts as the renderer's object's; set the identity to give world places.</summary>
    public ref Matrix4x4 Transform => ref transform;

    /// <summary>The camera's axes in world space, for quads that face it.</summary>
    public Vector3 ViewRight { get; set; } = Vector3.UnitX;

    public Vector3 ViewUp { get; set; } = Vector3.UnitY;

    public Vector3 ViewForward { get; set; } = Vector3.UnitZ;

    public int Count => textures.Count;

    /// <summary>Four for each quad.</summary>
    public ReadOnlySpan<QuadVertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    /// <summary>One for each quad.</summary>
    public ReadOnlySpan<Texture> Textures => CollectionsMarshal.AsSpan(textures);

    /// <summary>An upright rectangle in the plane z = 0.</summary>
    public void Add(Texture? texture, Rect area, Rect uv, Color color)
    {
        Vector3 corner = new(area.X, area.Y, 0);
        Vector3 across = new(area.Width, 0, 0);
        Vector3 up = new(0, area.Height, 0);
        Add(texture, corner, corner + across, corner + across + up, corner + up, uv, color);
    }

    public void Add(Texture? texture, Vector3 lowerLeft, Vector3 lowerRight, Vector3 upperRight, Vector3 upperLeft, Rect uv, Color color)
    {
        uint packed = Pack(color);
        if (packed == 0)
            return;
        textures.Add(texture ?? material.Texture ?? Texture.White);
        AddVertex(lowerLeft, new Vector2(uv.X, uv.Y), packed);
        AddVertex(lowerRight, new Vector2(uv.X + uv.Width, uv.Y), packed);
        AddVertex(upperRight, new Vector2(uv.X + uv.Width, uv.Y + uv.Height), packed);
        AddVertex(upperLeft, new Vector2(uv.X, uv.Y + uv.Height), packed);
    }

    /// <summary>Any four corners in order round the quad; give the last twice for a triangle.</summary>
    public void Add(Texture? texture, in QuadCorner a, in QuadCorner b, in QuadCorner c, in QuadCorner d)
    {
        textures.Add(texture ?? material.Texture ?? Texture.White);
        AddVertex(a.Position, a.Uv, Pack(a.Color));
        AddVertex(b.Position, b.Uv, Pack(b.Color));
        AddVertex(c.Position, c.Uv, Pack(c.Color));
        AddVertex(d.Position, d.Uv, Pack(d.Color));
    }

    /// <summary>Appends a renderer's quads and answers the box around them.</summary>
    public Bounds Collect(QuadRenderer renderer)
    {
        transform = renderer.Object.LocalToWorld;
        material = renderer.SharedMaterial;
        tint = AsVector(material.Color) * AsVector(material.Tint);
        min = new Vector3(float.MaxValue);
        max = new Vector3(float.MinValue);
        int before = Count;
        renderer.AddQuads(this);
        return Count > before ? Boxes.Between(min, max) : new Bounds(renderer.Object.Position, Vector3.Zero);
    }

    public void Clear()
    {
        vertices.Clear();
        textures.Clear();
    }

    private void AddVertex(Vector3 position, Vector2 uv, uint color)
    {
        Vector3 place = Vector3.Transform(position, transform);
        min = Vector3.Min(min, place);
        max = Vector3.Max(max, place);
        vertices.Add(new QuadVertex(place, uv * material.TextureScale + material.TextureOffset, color));
    }

    // With premultiplied colours, light that covers nothing is simply added.
    private uint Pack(Color color)
    {
        uint packed = QuadVertex.Premultiply(AsVector(color) * tint);
        return material.Shader.Kind == ShaderKind.Additive ? packed & ~AlphaBits : packed;
    }

    private static Vector4 AsVector(Color color) => new(color.R, color.G, color.B, color.A);
}
