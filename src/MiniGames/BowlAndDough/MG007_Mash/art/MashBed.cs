namespace Kelu.MiniGames.MG007;

/// <summary>
/// The mush on the floor of the tray. What one piece gives runs into that of
/// its neighbours, so that in the end all of it is one bed.
/// </summary>
sealed class MashBed : Component
{
    /// <summary>
    /// The tray's place in the order of drawing. The bed comes after it while the tray still hides most of the bed.
    /// </summary>
    public const int TraysOrder = 1;

    const int Columns = 60, Rows = 42;
    const float Reach = 6.7f, Sunk = -0.3f, RidgeHeight = 0.42f, Dome = 0.9f, GrowthASecond = 6;

    /// <summary>From one prong of a fork to the next.</summary>
    const float Prongs = 2;

    /// <summary>By hits, how much of a piece is mush.</summary>
    static readonly float[] Shares = [0, 0.42f, 0.7f, 1];

    /// <summary>Half the floor's width and depth.</summary>
    static readonly Vector2 Floor = new(12.1f, 8.5f);

    public MG007_Locator Places = null!;
    public float Height;
    public Color Mush, Rim;
    public bool IsDry;

    MeshRenderer _renderer = null!;
    float[] _shares = [];

    /// <summary>By vertex, from the bottom of a furrow to the top of a ridge.</summary>
    float[] _ridges = [];

    public static SceneObject Build(Material material, float height, Color mush, Color rim, bool isDry)
    {
        var bed = new SceneObject("Bed").Showing(Meshes.Of(Flat), material).NeverShaded();
        return bed.Add(new MashBed { Height = height, Mush = mush, Rim = rim, IsDry = isDry }).Object;
    }

    protected override void OnStarted()
    {
        _renderer = Object.Get<MeshRenderer>()!;
        _renderer.SortingOrder = TraysOrder + 1;
        _shares = new float[Places.GetLocatesLength()];
        _ridges = Array.ConvertAll(_renderer.Mesh!.Positions.ToArray(), at => IsDry ? Crumbs(at.X, at.Z) : Furrows(at.X, at.Z));
    }

    protected override void OnLateUpdate()
    {
        bool grows = false;
        for (int i = 0; i < _shares.Length; i++)
        {
            float share = Shares[Places.GetMashLevel(i)];
            if (_shares[i] == share) continue;
            _shares[i] = Math.Min(_shares[i] + GrowthASecond * Time.Delta, share);
            grows = true;
        }

        if (grows) Show();
    }

    void Show()
    {
        if (_shares.Sum() > _shares.Length / 2f) _renderer.SortingOrder = TraysOrder - 1;
        var mesh = _renderer.EditMesh();
        var places = mesh.Positions;
        var colors = mesh.Colors;
        var (furrow, crest) = (Color.Lerp(Mush, Mush * Mush, 0.5f).Darker(0.16f), Mush.Lighter(0.22f));
        for (int i = 0; i < places.Length; i++)
        {
            var (x, z) = (places[i].X, places[i].Z);
            float depth = Maths.SmoothStep(0.05f, 0.85f, MushAt(x, z));

            float ridge = _ridges[i];
            float dome = IsDry ? 0 : Dome * (1 - x * x / (Floor.X * Floor.X)) * (1 - z * z / (Floor.Y * Floor.Y)) - 0.2f;
            places[i].Y = Sunk + depth * (Height + dome - Sunk + RidgeHeight * ridge);
            colors[i] = (Color32)Color.Lerp(Rim, Color.Lerp(furrow, crest, ridge), Maths.SmoothStep(0.35f, 0.9f, depth));
        }

        mesh.Apply(smoothNormals: true);
    }

    /// <summary>What the masher has drawn: bows that lie another way at each place.</summary>
    float Furrows(float x, float z)
    {
        float sum = 0, weights = 0.001f;
        for (int i = 0; i < _shares.Length; i++)
        {
            var place = Places.m_objLocates[i].LocalPosition;
            float away = (x - place.X) * (x - place.X) + (z - place.Z) * (z - place.Z);
            float weight = 1 / (1 + away * away * away / 300);
            var (along, across) = (Maths.Cos(37 + 74 * i), Maths.Sin(37 + 74 * i));
            float side = along * (x - place.X) + across * (z - place.Z), ahead = along * (z - place.Z) - across * (x - place.X);
            sum += weight * Maths.Sin(360 / Prongs * (side + 0.09f * ahead * ahead));
            weights += weight;
        }

        // Here and there it is smoother.
        float smooth = 0.5f + 0.5f * MathF.Sin(0.55f * x + 1.5f * MathF.Sin(0.4f * z + 2))
            * MathF.Sin(0.6f * z + 1.2f * MathF.Sin(0.5f * x));
        return 0.5f + 0.5f * float.Lerp(1, 0.25f, smooth) * Math.Clamp(1.3f * sum / weights, -1, 1);
    }

    static float Crumbs(float x, float z) =>
        0.5f + 0.5f * MathF.Sin(3.1f * x + 2 * MathF.Sin(1.7f * z)) * MathF.Sin(3.3f * z + 2 * MathF.Sin(1.9f * x + 1));

    /// <summary>Above 0 where there is any, and about 1 wherever pieces have been mashed side by side.</summary>
    float MushAt(float x, float z)
    {
        float wall = MathF.Pow(MathF.Pow(MathF.Abs(x) / Floor.X, 8) + MathF.Pow(MathF.Abs(z) / Floor.Y, 8), 1f / 8);
        if (wall >= 1) return 0;

        x += 0.4f * MathF.Sin(1.3f * z) + 0.2f * MathF.Sin(2.9f * z + 1);
        z += 0.4f * MathF.Sin(1.1f * x + 2) + 0.2f * MathF.Sin(2.7f * x);
        float sum = 0;
        for (int i = 0; i < _shares.Length; i++)
        {
            var place = Places.m_objLocates[i].LocalPosition;
            float near = 1 - ((x - place.X) * (x - place.X) + (z - place.Z) * (z - place.Z)) / (Reach * Reach);
            if (near > 0) sum += _shares[i] * near * near;
        }

        return sum * (1 - Maths.SmoothStep(0.9f, 1, wall));
    }

    static Shape Flat() => Shape.Surface(Columns, Rows, static (u, v) =>
        new Vector3((1 - 2 * u) * Floor.X, Sunk, (1 - 2 * v) * Floor.Y));
}
