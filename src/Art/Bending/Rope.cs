namespace Kelu.Art;

/// <summary>
/// A rope or strip that grows along a path: piped cream, soft ice, sauce, noodles, peel that curls off. <see cref="To"/> is how
/// much of the path it has reached, and <see cref="From"/> how much of its beginning is gone again, both from 0 to 1.
/// </summary>
public sealed class Rope : Component
{
    const int CapRings = 4;
    const float ThinAtNozzle = 0.65f;

    /// <summary><see cref="To"/>, for clips.</summary>
    public static readonly Animated<float> Growing = Animated.Of<Rope, float>(rope => rope.To, (rope, value) => rope.To = value);

    RopePath _path = null!;
    RopeLook _look = null!;
    RopeSection _section = null!;
    MeshRenderer _renderer = null!;

    [NotCopied]
    bool _isShown;

    public float From { get; set => Change(ref field, value); }

    public float To { get; set => Change(ref field, value); } = 1;

    /// <summary>Where it grows, seen from its object: the place of a nozzle.</summary>
    public Vector3 Tip => _path.At(To * _path.Length).Place;

    /// <param name="pointAt">The path from 0 to 1. It needn't be walked evenly.</param>
    public static Rope Build(SceneObject parent, string name, Material material, RopeLook look, Func<float, Vector3> pointAt)
    {
        var (path, section) = (new RopePath(pointAt, 0.55f * look.Radius), new RopeSection(look));
        var renderer = parent.Part(name, material, section.Skin(path.Rings + 2 * CapRings)).Get<MeshRenderer>()!;
        var rope = renderer.Object.Add(new Rope { _path = path, _look = look, _section = section, _renderer = renderer });
        rope.Show();
        return rope;
    }

    /// <summary>The same through a few points, smoothly.</summary>
    public static Rope Build(SceneObject parent, string name, Material material, RopeLook look, params Vector3[] points) =>
        Build(parent, name, material, look, along => Shape.CurveAt(points, along));

    protected override void OnLateUpdate()
    {
        if (!_isShown) Show();
    }

    void Change(ref float field, float value)
    {
        value = Maths.Clamp01(value);
        if (field == value) return;
        field = value;
        _isShown = false;
    }

    void Show()
    {
        _isShown = true;
        var (from, to) = (From * _path.Length, Math.Max(To, From) * _path.Length);
        _renderer.Enabled = to > from;
        if (!_renderer.Enabled) return;

        var mesh = _renderer.EditMesh();
        var (start, end) = (_path.At(from), _path.At(to));

        // A short piece is a thin one, so that it wells out of nothing.
        float size = Math.Min((to - from) / (2 * _look.Radius), 1);
        for (int i = 0; i < CapRings; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / (2 * CapRings));
            PlaceRing(mesh, i, start, from, sin * size, -cos * size);
            PlaceRing(mesh, 2 * CapRings + _path.Rings - 1 - i, end, to, sin * size, cos * size);
        }

        // Rings that it hasn't reached wait at its ends.
        for (int i = 0; i < _path.Rings; i++)
        {
            float distance = Math.Clamp(i * _path.Spacing, from, to);
            var frame = distance == from ? start : distance == to ? end : _path[i];
            PlaceRing(mesh, CapRings + i, frame, distance, size, 0);
        }

        mesh.Apply();
    }

    /// <param name="width">As a share of the look's.</param>
    /// <param name="ahead">How far the ring stands out beyond its place, as a share of the radius.</param>
    void PlaceRing(EditableMesh mesh, int ring, in RopeFrame frame, float distance, float width, float ahead)
    {
        float radius = _look.RadiusAt(distance / _path.Length) * FullnessAt(distance);
        var middle = frame.Place + frame.Way * (ahead * radius * _look.Flatness);
        var (sin, cos) = MathF.SinCos(_look.Twist * distance * Maths.DegreesToRadians);
        var (side, up) = (frame.Side * cos + frame.Up * sin, frame.Up * cos - frame.Side * sin);
        for (int i = 0; i < _section.Count; i++)
        {
            var (corner, normal) = _section[i];
            int vertex = ring * _section.Count + i;
            mesh.Positions[vertex] = middle + (side * corner.X + up * corner.Y) * (radius * width);
            var outwards = side * normal.X + up * normal.Y;
            mesh.Normals[vertex] = Vector3.Normalize(outwards * Math.Max(width, 0.01f) + frame.Way * ahead);
        }
    }

    float FullnessAt(float distance)
    {
        if (_look.Swelling == 0) return 1;
        float thinness = ThinAtNozzle * Math.Min((1 - To) * _path.Length / _look.Swelling, 1);
        return 1 - thinness * Math.Max(1 - (To * _path.Length - distance) / _look.Swelling, 0);
    }
}
