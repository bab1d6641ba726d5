using System.Runtime.InteropServices;

namespace Kelu.Engine;

/// <summary>A corner of a free-form quad.</summary>
public readonly record struct QuadCorner(Vector3 Position, Vector2 Uv, Color Color);

/// <summary>
/// Collects the quads of <see cref="QuadRenderer"/>s. A quad without a texture shows the material's, or plain colour.
/// </summary>
public sealed class QuadList
{
    readonly List<QuadVertex> _vertices = [];
    readonly List<Texture> _textures = [];
    Matrix4x4 _transform;
    Material _material = Material.Flat;
    Vector4 _tint;
    Vector3 _min;
    Vector3 _max;

    public static Rect WholeTexture => new(0, 0, 1, 1);

    /// <summary>
    /// Takes the quads into world space. It starts as the renderer's object's; set the identity to give world places.
    /// </summary>
    public ref Matrix4x4 Transform => ref _transform;

    /// <summary>The camera's axes in world space, for quads that face it.</summary>
    public Vector3 ViewRight { get; set; } = Vector3.UnitX;

    public Vector3 ViewUp { get; set; } = Vector3.UnitY;

    public Vector3 ViewForward { get; set; } = Vector3.UnitZ;

    public int Count => _textures.Count;

    /// <summary>Four for each quad.</summary>
    public ReadOnlySpan<QuadVertex> Vertices => CollectionsMarshal.AsSpan(_vertices);

    /// <summary>One for each quad.</summary>
    public ReadOnlySpan<Texture> Textures => CollectionsMarshal.AsSpan(_textures);

    /// <summary>An upright rectangle in the plane z = 0.</summary>
    public void Add(Texture? texture, Rect area, Rect uv, Color color)
    {
        Vector3 corner = new(area.X, area.Y, 0);
        Vector3 across = new(area.Width, 0, 0);
        Vector3 up = new(0, area.Height, 0);
        Add(texture, corner, corner + across, corner + across + up, corner + up, uv, color);
    }

    public void Add(
        Texture? texture, Vector3 lowerLeft, Vector3 lowerRight, Vector3 upperRight, Vector3 upperLeft, Rect uv, Color color)
    {
        uint packed = Pack(color);
        if (packed == 0)
            return;
        _textures.Add(texture ?? _material.Texture ?? Texture.White);
        AddVertex(lowerLeft, new Vector2(uv.X, uv.Y), packed);
        AddVertex(lowerRight, new Vector2(uv.X + uv.Width, uv.Y), packed);
        AddVertex(upperRight, new Vector2(uv.X + uv.Width, uv.Y + uv.Height), packed);
        AddVertex(upperLeft, new Vector2(uv.X, uv.Y + uv.Height), packed);
    }

    /// <summary>Any four corners in order round the quad; give the last twice for a triangle.</summary>
    public void Add(Texture? texture, in QuadCorner a, in QuadCorner b, in QuadCorner c, in QuadCorner d)
    {
        _textures.Add(texture ?? _material.Texture ?? Texture.White);
        AddVertex(a.Position, a.Uv, Pack(a.Color));
        AddVertex(b.Position, b.Uv, Pack(b.Color));
        AddVertex(c.Position, c.Uv, Pack(c.Color));
        AddVertex(d.Position, d.Uv, Pack(d.Color));
    }

    /// <summary>Appends a renderer's quads and answers the box around them.</summary>
    public Bounds Collect(QuadRenderer renderer)
    {
        _transform = renderer.Object.Matrix;
        _material = renderer.SharedMaterial;
        _tint = _material.Color.ToVector4() * _material.Tint.ToVector4();
        _min = new Vector3(float.MaxValue);
        _max = new Vector3(float.MinValue);
        int before = Count;
        renderer.AddQuads(this);
        return Count > before ? Bounds.Between(_min, _max) : new Bounds(renderer.Object.Position, Vector3.Zero);
    }

    public void Clear()
    {
        _vertices.Clear();
        _textures.Clear();
    }

    void AddVertex(Vector3 position, Vector2 uv, uint color)
    {
        Vector3 place = Vector3.Transform(position, _transform);
        _min = Vector3.Min(_min, place);
        _max = Vector3.Max(_max, place);
        _vertices.Add(new QuadVertex(place, uv * _material.TextureScale + _material.TextureOffset, color));
    }

    // With premultiplied colours, light that covers nothing is simply added.
    uint Pack(Color color) => QuadVertex.Premultiply(color.ToVector4() * _tint);
}
