namespace Kelu.Art;

/// <summary>
/// What is left of a food after any number of straight cuts, each of which shows the food's inside:
/// <c>Carving.Of(Foods.Onion).Above(Vector3.UnitX, 0).Turned(0, 0, 90).Grounded().ToMesh()</c> is half an onion, face down.
/// A carving never changes. Show its mesh with <see cref="Material"/>, and keep the mesh: it is modelled at each call.
/// </summary>
public sealed partial class Carving : IShared
{
    readonly Facet[] _whole;
    readonly Matrix4x4 _pose;
    readonly Cut[] _cuts;

    /// <summary>Games keep all pieces of all their foods for good, and most need them only while a scene is built.</summary>
    readonly WeakReference<Facet[]?> _carved = new(null);

    Carving(Food food, Facet[] whole, Matrix4x4 pose, Cut[] cuts) => (Food, _whole, _pose, _cuts) = (food, whole, pose, cuts);

    public Food Food { get; }

    public Material Material => Materials.Wet.Pictured(CutFace.Of(Food));

    public bool IsEmpty => Facets.Length == 0;

    public Bounds Bounds => Bounds.Around([.. Facets.SelectMany(facet => facet.Points).Select(point => point.Place)]);

    Facet[] Facets
    {
        get
        {
            if (!_carved.TryGetTarget(out var facets)) _carved.SetTarget(facets = Carve());
            return facets;
        }
    }

    /// <summary>The whole food, upright around the origin. A shape of its own may stand for the turned one.</summary>
    public static Carving Of(Food food, Shape? shape = null)
    {
        var body = Triangles(shape ?? (food with { Crown = null }).Whole(), isFlesh: true);
        var crown = Triangles(food.Crown?.Invoke().Move(0, food.Length / 2, 0) ?? new Shape(), isFlesh: false);
        return new(food, [.. body, .. crown], Matrix4x4.Identity, []);
    }

    /// <summary>Keeps what lies further than <paramref name="level"/> along a direction.</summary>
    /// <param name="showsFace">False leaves the cut open, as for a patch of peel.</param>
    public Carving Above(Vector3 way, float level, bool showsFace = true) =>
        new(Food, _whole, _pose, [.. _cuts, new(new(way.Normalized, -level), showsFace)]);

    public Carving Below(Vector3 way, float level, bool showsFace = true) => Above(-way, -level, showsFace);

    /// <summary>The pieces between cuts across a direction, from the lowest to the highest. Some may be empty.</summary>
    public Carving[] Divided(Vector3 way, params float[] levels) =>
    [
        .. Enumerable.Range(0, levels.Length + 1)
            .Select(i => (Piece: i > 0 ? Above(way, levels[i - 1]) : this, Number: i))
            .Select(it => it.Number < levels.Length ? it.Piece.Below(way, levels[it.Number]) : it.Piece),
    ];

    /// <summary>The same piece in the skin and with the inside of another food, and without leaves or stalk.</summary>
    public Carving Peeled(Food inside)
    {
        Point Repaint(Point point) => point with { Color = inside.Skin.Darker(Food.Skin.G - point.Color.G) };
        return new(inside, [.. _whole.Where(facet => facet.IsFlesh).Select(facet => facet.Changed(Repaint))], _pose, _cuts);
    }

    /// <summary>Only the skin, with every cut left open.</summary>
    public Carving Hollowed() => new(Food, _whole, _pose, [.. _cuts.Select(cut => cut with { ShowsFace = false })]);

    public Carving Moved(Vector3 offset) => Transformed(Matrix4x4.CreateTranslation(offset));

    public Carving Turned(float x, float y, float z) => Turned(new(x, y, z));

    public Carving Turned(Vector3 angles) => Transformed(Matrix4x4.CreateFromQuaternion(Rotations.Euler(angles)));

    public Carving Scaled(float factor) => Transformed(Matrix4x4.CreateScale(factor));

    /// <summary>Moved to rest on y = 0 with its middle over the origin.</summary>
    public Carving Grounded() => Moved(-Bounds.Center.WithY(Bounds.Min.Y));

    /// <param name="pivot">The point that becomes the mesh's origin.</param>
    public Mesh ToMesh(Vector3 pivot = default)
    {
        var points = Facets.SelectMany(facet => facet.Points).ToList();
        var vertices = points.Distinct().ToList();
        var numbers = vertices.Index().ToDictionary(it => it.Item, it => it.Index);
        var indices = Facets.SelectMany(facet => Enumerable.Range(1, facet.Points.Length - 2)
            .SelectMany(i => new[] { facet.Points[0], facet.Points[i], facet.Points[i + 1] }));
        return new(
            Food.Name,
            [.. vertices.Select(point => point.Place - pivot)],
            [.. indices.Select(point => numbers[point])],
            [.. vertices.Select(point => point.Normal.Normalized)],
            [.. vertices.Select(point => (Color32)point.Color)],
            [.. vertices.Select(point => point.Uv)]);
    }

    static IEnumerable<Facet> Triangles(Shape shape, bool isFlesh)
    {
        var mesh = shape.ToMesh();
        Point At(int corner)
        {
            var vertex = mesh.Indices[corner];
            return new(mesh.Positions[vertex], mesh.Normals[vertex], mesh.Colors[vertex], CutFace.Blank);
        }

        return Enumerable.Range(0, mesh.TriangleCount).Select(i => new Facet([At(3 * i), At(3 * i + 1), At(3 * i + 2)], isFlesh));
    }

    Carving Transformed(Matrix4x4 matrix) => new(
        Food,
        _whole,
        _pose * matrix,
        [.. _cuts.Select(cut => cut with { Plane = Plane.Normalize(Plane.Transform(cut.Plane, matrix)) })]);

    Facet[] Carve()
    {
        Point Pose(Point point) => point with
        {
            Place = Vector3.Transform(point.Place, _pose),
            Normal = Vector3.TransformNormal(point.Normal, _pose),
        };

        Facet[] skin = _pose.IsIdentity ? _whole : [.. _whole.Select(facet => facet.Changed(Pose))];
        return [.. skin.Select(facet => Trim(facet, except: -1)).Concat(Faces(skin)).Where(facet => facet.Exists)];
    }

    /// <summary>What lies on the side to which the plane's normal points is kept.</summary>
    readonly record struct Cut(Plane Plane, bool ShowsFace);
}
