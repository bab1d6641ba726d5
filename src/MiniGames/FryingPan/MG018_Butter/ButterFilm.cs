namespace Kelu.MiniGames.MG018;

/// <summary>
/// The melted butter in the pan: one soft sheet that lies hidden below the floor and rises through it where that is greased, so
/// that the spots flow together into a pool with a round edge. Where it is still dry, the pan shows.
/// </summary>
sealed class ButterFilm : Component
{
    const int Cells = 46;
    const float SpotRadius = 3.2f, GrowingFrames = 30, TrailFrames = 10;

    /// <summary>How much butter it takes at a place to cover the floor.</summary>
    const float Covering = 0.3f, FullAbove = 0.5f;
    const float Depth = 0.4f;

    /// <summary>How far around a dry place the floor can be seen, and how wide the butter's edge is there.</summary>
    const float DryRadius = 1.7f, EdgeWidth = 0.8f;

    readonly List<Vector3> _dry = [];
    readonly List<Spot> _spots = [];
    MeshRenderer _renderer = null!;
    float[] _lasting = [], _amounts = [];

    /// <summary>Has its origin on the floor.</summary>
    public static ButterFilm Build(SceneObject pan)
    {
        var sheet = pan.AddChild("Butter film").WithoutShadow();
        var mesh = Meshes.Of(() => Shape.Surface(Cells, Cells, PointAt).Map(MeltedButter.UvAt));
        sheet.Showing(mesh, MeltedButter.Look);
        return sheet.Add(new ButterFilm
        {
            _renderer = sheet.Get<MeshRenderer>()!,
            _lasting = new float[mesh.VertexCount],
            _amounts = new float[mesh.VertexCount],
        });
    }

    /// <summary>No butter shows there until it is greased.</summary>
    public void KeepDry(Vector3 place) => _dry.Add(place);

    /// <summary>Melted butter appears there, and stays.</summary>
    public void Grease(Vector3 place)
    {
        _dry.Remove(place);
        _spots.Add(new(place, Frames: 0, IsTrail: false));
    }

    /// <summary>The butter has just passed there.</summary>
    public void Smear(Vector3 place) => _spots.Add(new(place.WithY(0), Frames: 0, IsTrail: true));

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (_spots.Count == 0 || frames == 0) return;

        _lasting.CopyTo(_amounts, 0);
        var mesh = _renderer.EditMesh();
        for (int i = _spots.Count - 1; i >= 0; i--)
        {
            var spot = _spots[i] = _spots[i] with { Frames = _spots[i].Frames + frames };
            AddTo(_amounts, mesh, spot);
            if (!spot.IsOver) continue;
            if (!spot.IsTrail) AddTo(_lasting, mesh, spot);
            _spots.RemoveAt(i);
        }

        foreach (var place in _dry) Uncover(_amounts, mesh, place, DryRadius);

        for (int i = 0; i < _amounts.Length; i++)
        {
            float rise = Math.Clamp((_amounts[i] - Covering) / FullAbove, -1, 1);
            mesh.Positions[i].Y = Depth * (rise < 0 ? rise : rise * (2 - rise) * (1 + Ripple(mesh.Positions[i])));
        }
        mesh.Apply(smoothNormals: true);
    }

    static Vector3 PointAt(float u, float v)
    {
        var (x, z) = (1 - 2 * u, 1 - 2 * v);
        var place = new Vector3(x * MathF.Sqrt(1 - z * z / 2), 0, z * MathF.Sqrt(1 - x * x / 2));
        return (MeltedButter.Radius * place).WithY(-Depth);
    }

    /// <summary>From −0.5 to 0.5: uneven enough for the light to glide over it.</summary>
    static float Ripple(Vector3 place) =>
        0.25f * (Maths.Sin(60 * place.X + 35 * place.Z) + Maths.Sin(85 * place.Z - 40 * place.X + 40));

    static void AddTo(float[] amounts, EditableMesh mesh, Spot spot)
    {
        for (int i = 0; i < amounts.Length; i++)
        {
            float nearness = 1 - Vector3.DistanceSquared(mesh.Positions[i].WithY(0), spot.Place) / (SpotRadius * SpotRadius);
            if (nearness > 0) amounts[i] += spot.Amount * nearness * nearness;
        }
    }

    static void Uncover(float[] amounts, EditableMesh mesh, Vector3 place, float radius)
    {
        for (int i = 0; i < amounts.Length; i++)
        {
            float distance = Vector3.Distance(mesh.Positions[i].WithY(0), place);
            amounts[i] = Math.Min(amounts[i], Covering + FullAbove * (distance - radius) / EdgeWidth);
        }
    }

    readonly record struct Spot(Vector3 Place, float Frames, bool IsTrail)
    {
        public bool IsOver => Frames >= (IsTrail ? TrailFrames : GrowingFrames);

        public float Amount => IsTrail ? 0.5f * Math.Max(1 - Frames / TrailFrames, 0) : Math.Min(Frames / GrowingFrames, 1);
    }
}
