namespace Kelu.MiniGames.MG121;

/// <summary>Curly strands of mince that are pressed out along +x, droop under their weight, and finally tear off.</summary>
sealed class Strands : Component
{
    public const float Thickness = 0.56f;

    const int Count = 12, Rings = 24, Sides = 5;
    const float FullLength = 10.5f, FallHeight = 13;

    /// <summary>How eagerly the picture follows the growth, which comes in jerks; per second.</summary>
    const float Eagerness = 14;

    const float HeapHeight = -10.5f;

    /// <summary>From 0 to 1: how far they have come out, and how far they have then fallen.</summary>
    public float Growth, Fall;

    float _shownGrowth;
    [NotCopied] EditableMesh _mesh = null!;

    protected override void OnCreated()
    {
        _mesh = Object.Showing(Tubes, Materials.Vegetable).NeverShaded().Get<MeshRenderer>()!.EditMesh();
        Bend();
    }

    protected override void OnLateUpdate()
    {
        if (Time.Delta == 0 || (Fall == 0 && Math.Abs(Growth - _shownGrowth) < 0.001f)) return;
        _shownGrowth = Maths.Lerp(_shownGrowth, Growth, Eagerness * Time.Delta);
        Bend();
    }

    /// <summary>The triangles and colours; <see cref="Bend"/> gives the corners their places.</summary>
    static Mesh Tubes { get; } = new(
        nameof(Strands),
        new Vector3[Count * Rings * Sides],
        [.. Enumerable.Range(0, Count * Rings * Sides).Where(i => i / Sides % Rings < Rings - 1).SelectMany(QuadAt)],
        colors: [.. Enumerable.Range(0, Count * Rings * Sides).Select(i => (Color32)Mince.Marbled(FatAt(i / Sides)))]);

    static float FatAt(int ring) => 0.55f * Shape.Jitter(ring) * Shape.Jitter(ring / Rings, 3);

    static int[] QuadAt(int corner)
    {
        int beside = corner - corner % Sides + (corner + 1) % Sides;
        return [corner, beside, corner + Sides, beside, beside + Sides, corner + Sides];
    }

    void Bend()
    {
        for (int strand = 0; strand < Count; strand++)
        {
            float length = _shownGrowth * FullLength * float.Lerp(0.85f, 1.1f, Shape.Jitter(strand));
            for (int ring = 0; ring < Rings; ring++) PlaceRing(strand, ring, length);
        }

        _mesh.Apply(smoothNormals: true);
    }

    /// <summary>The first and the last ring shrink to a point, and close the strand.</summary>
    void PlaceRing(int strand, int ring, float length)
    {
        float fromTip = length * (1 - Maths.InverseLerp(1, Rings - 2, ring));
        float along = length - fromTip - Thickness;
        var middle = PointOf(strand, along, fromTip);
        var way = Vector3.Normalize(PointOf(strand, along + 0.2f, fromTip - 0.2f) - middle);
        var up = Vector3.Normalize(Vector3.Cross(Vector3.UnitZ, way));
        var side = Vector3.Cross(way, up);
        bool isEnd = ring is 0 or Rings - 1;
        if (isEnd) middle += way * Thickness * (ring == 0 ? -0.8f : 0.8f);
        for (int i = 0; i < Sides; i++)
        {
            var outwards = isEnd ? default : up * Maths.Cos(360f * i / Sides) + side * Maths.Sin(360f * i / Sides);
            _mesh.Positions[(strand * Rings + ring) * Sides + i] = middle + outwards * Thickness;
        }
    }

    /// <summary>The curl counts from the tip, so that it travels with the meat.</summary>
    Vector3 PointOf(int strand, float along, float fromTip)
    {
        var hole = Shape.Spread(strand, Count, 3.1f);
        float bend = 4.2f + 0.75f * hole.X;
        float angle = Math.Min(along / bend * Maths.RadiansToDegrees, 90);
        float hanging = Math.Max(along - bend * MathF.PI / 2, 0);
        float curl = 0.5f * Maths.SmoothStep(0, 3, along);
        float phase = 80 * fromTip + 137 * strand;
        float outwards = bend + curl * Maths.Sin(phase);
        var point = new Vector3(
            outwards * Maths.Sin(angle), hole.X - bend + outwards * Maths.Cos(angle) - hanging, hole.Z + curl * Maths.Cos(phase));
        return Fall > 0 ? Fallen(point, strand) : point;
    }

    /// <summary>They tear off one after the other, and coil up where they meet the heap.</summary>
    Vector3 Fallen(Vector3 point, int strand)
    {
        float share = Maths.InverseLerp(0, 0.7f, Fall - 0.3f * Shape.Jitter(strand, 5));
        point += new Vector3(2.5f * share, -FallHeight * share * share, 0);
        float excess = Math.Max(HeapHeight - point.Y, 0);
        var coil = Rotations.Euler(0, 137 * strand + 25 * excess, 0) * Vector3.UnitX * Math.Min(0.4f * excess, 1.5f);
        return point + coil + Vector3.UnitY * 0.7f * excess;
    }
}
