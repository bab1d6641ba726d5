namespace Kelu.Art;

/// <summary>
/// A liquid that falls from its object in one strand. It begins to fall when <see cref="Flow"/> rises above 0, and its end falls
/// after it when that is 0 again.
/// </summary>
public sealed class LiquidStream : Component
{
    const int Rings = 18, Sides = 12;
    const float Gravity = 160;

    /// <summary>A strand this old has reached whatever lies below.</summary>
    const float Longest = 1.2f;

    /// <summary>The strand ends a little below the surface, which isn't flat.</summary>
    const float Sinking = 0.012f;

    /// <summary>A little luminous: a thin strand in its own shade would look like wood.</summary>
    static readonly Material Strand = new("Stream") { Gloss = 0.8f, Glow = 0.35f };

    MeshRenderer _renderer = null!;
    float _head, _tail;

    /// <summary>How thick it is, from 0 to 1.</summary>
    public float Flow { get; set; }

    /// <summary>Its radius where it leaves, at full flow.</summary>
    public float Radius { get; set; } = 0.9f;

    /// <summary>How fast it leaves, in units a second.</summary>
    public Vector3 Push { get; set; }

    /// <summary>The height, in the world, at which it lands.</summary>
    public float Ground { get; set; }

    /// <summary>True while it reaches what it falls on.</summary>
    public bool Lands { get; private set; }

    /// <summary>Where it lands.</summary>
    public Vector3 Landing => PointAt(FallTime);

    float FallTime =>
        (Push.Y + MathF.Sqrt(Push.Y * Push.Y + 2 * Gravity * MathF.Max(Object.Position.Y - Ground, 0.1f))) / Gravity;

    /// <summary>Lets it leave just so fast that it lands there.</summary>
    public void AimAt(Vector3 place)
    {
        (Ground, Push) = (place.Y, Vector3.Zero);
        Push = (place - Object.Position).WithY(0) / FallTime;
    }

    public static LiquidStream Build(SceneObject? parent, LiquidLook look)
    {
        var root = new SceneObject("Stream", parent);
        // The strand is modelled in the world, so that tilting its vessel doesn't tilt it.
        var strand = new SceneObject("Strand", root).Showing(Meshes.Of(Tube), Strand).AsMover().Hidden();
        var stream = root.Add(new LiquidStream { _renderer = strand.Get<MeshRenderer>()! });
        stream.Paint(look.Color, look.Opacity);
        return stream;
    }

    public void Paint(Color color, float opacity = 1)
    {
        var material = _renderer.Material;
        (material.Color, material.Blended) = (color.WithAlpha(opacity), opacity < 1);
    }

    protected override void OnLateUpdate()
    {
        float end = MathF.Min(FallTime, Longest);
        if (Flow > 0 || _head > 0) _head = MathF.Min(_head + Time.Delta, end);
        _tail = Flow > 0 || _head == 0 ? 0 : _tail + Time.Delta;
        if (_tail >= end) (_head, _tail) = (0, 0);
        Lands = _head >= end && _head > 0;
        _renderer.Object.Active = _head > 0;
        if (_head > 0) Form();
    }

    static Shape Tube()
    {
        var shape = new Shape();
        for (int ring = 0; ring < Rings; ring++)
            for (int side = 0; side < Sides; side++)
                shape.AddVertex(new(MathF.Cos(side * MathF.Tau / Sides), -ring, MathF.Sin(side * MathF.Tau / Sides)));

        for (int ring = 0; ring < Rings - 1; ring++)
        {
            for (int side = 0; side < Sides; side++)
            {
                int next = (side + 1) % Sides, below = (ring + 1) * Sides;
                shape.AddTriangle(ring * Sides + side, ring * Sides + next, below + side);
                shape.AddTriangle(ring * Sides + next, below + next, below + side);
            }
        }

        return shape;
    }

    Vector3 PointAt(float time) => Object.Position + Push * time - Vector3.UnitY * (Gravity / 2 * time * time);

    void Form()
    {
        var strand = _renderer.Object;
        (strand.Position, strand.Rotation) = (Object.Position, Quaternion.Identity);
        var mesh = _renderer.EditMesh();
        float thickness = Radius * (0.35f + 0.65f * MathF.Max(Flow, _tail > 0 ? 0.3f : 0));
        for (int ring = 0; ring < Rings; ring++)
        {
            // Closer together at both ends, which are round.
            float along = (1 - MathF.Cos(ring * MathF.PI / (Rings - 1))) / 2;
            float time = float.Lerp(_tail, _head + (Lands ? Sinking : 0), along);
            float roundness = MathF.Sqrt(MathF.Min(MathF.Min(along, Lands ? 1 : 1 - along) * 12, 1));
            float foot = Lands ? 1 + 1.1f * Maths.SmoothStep(0.88f, 1, along) : 1;
            float wobble = 1 + 0.12f * MathF.Sin(26 * time - 19 * Time.Now);
            float radius = thickness * wobble * roundness * foot / MathF.Sqrt(1 + 2.2f * time);
            var middle = PointAt(time) - Object.Position;
            for (int side = 0; side < Sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
                mesh.Positions[ring * Sides + side] = middle + new Vector3(cos, 0, sin) * radius;
            }
        }

        mesh.Apply(smoothNormals: true);
    }
}
