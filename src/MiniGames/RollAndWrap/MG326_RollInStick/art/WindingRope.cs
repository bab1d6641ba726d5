namespace Kelu.MiniGames.MG326;

/// <summary>
/// A rope of dough that comes from a disc and winds around a mould that hangs above, from the tip up. When its object sinks, it
/// lands on the disc in a heap.
/// </summary>
sealed class WindingRope : Component
{
    /// <summary>How much of the rope is wound, from 0 to 1, for clips.</summary>
    public static readonly Animated<float> Winding =
        Animated.Of<WindingRope, float>(rope => rope._amount, (rope, value) => rope._amount = value);

    const int Rings = 120, Corners = 14, Steps = 24;
    const float Size = HornMould.Size;

    /// <summary>The turns of a whole horn, and those that hold the rope's end before the first stroke.</summary>
    const float Turns = 4.3f, FirstTurns = 0.55f;

    /// <summary>Where the rope arrives on the mould and leaves the disc, in degrees from the player's side to the left.</summary>
    const float Arrival = -8, Departure = -75;

    const float EndLength = 8;
    const float CreaseDepth = 0.8f;
    const float CoilRadius = 6.6f, Flatness = 0.66f;

    /// <summary>How far a lying horn has turned over, and where its open end is then.</summary>
    const float Fallen = 78;
    static readonly Vector3 LyingPlace = new(0, 3.6f, 4.4f);

    static readonly float Length = LengthAt(Turns);
    static readonly float[] Radii = [.. Enumerable.Range(0, Rings).Select(static ring => RadiusOf(ring))];

    static readonly Color[] Dough = [.. Enumerable.Range(0, Rings * Corners).Select(static i =>
        RolledDough.Dusted(2f * (i / Corners) / (Rings - 1) - 1, 360f * (i % Corners) / Corners))];

    readonly Vector3[] _middles = new Vector3[Rings];
    readonly (Vector3 Place, float Distance)[] _hanging = new (Vector3, float)[Steps + 1];
    MeshRenderer _renderer = null!;
    float _amount, _rest;
    (float Amount, float Height) _shown = (-1, 0);

    /// <summary>How far the mould has turned when so much of the rope is wound, in degrees.</summary>
    public static float TurnAt(float amount) => 360 * (TurnsAt(amount) - FirstTurns);

    /// <param name="rest">The parent's height over the stand while the rope hangs on the mould.</param>
    public static WindingRope Build(SceneObject parent, string name, float rest)
    {
        var renderer = parent.Part(name, Materials.Clay, Skin).Get<MeshRenderer>()!;
        return renderer.Object.Add(new WindingRope { _renderer = renderer, _rest = rest });
    }

    /// <summary>A whole rope, rolled up on the table.</summary>
    public static Shape Snail() => Shape.Sweep(
        [.. Enumerable.Range(0, 21).Select(static i => Around(36 * i, Size * (4.9f - 0.19f * i), Size))], _ => Size,
            steps: 60, segments: Corners)
        .Paint(static point => RolledDough.Dusted(0.1f * point.X, 40 * point.Z));

    /// <summary>A horn on its mould, lying around the origin with its opening towards +z.</summary>
    public static Shape Lying()
    {
        var middles = Enumerable.Range(0, 49).Select(static i => OnMould(Turns * i / 48, Turns)).ToArray();
        return Shape.Sweep(
                middles, static along => RadiusOf((Rings - 1) * Math.Clamp(along, 0.01f, 0.985f)), steps: 72, segments: 10)
            .PaintAcross(static at => Color.Lerp(
                RolledDough.Dusted(2 * at.Y - 1, 360 * at.X), Garnish.Crust, CreaseDepth * Creased(-Maths.Sin(360 * at.X))))
            .Add(Bakery.HornMould().Scale(Size).Turn(180, 0, 0).Move(0, HornMould.Opening, 0))
            .Move(0, -HornMould.Opening, 0).Turn(Fallen, 0, 0).Move(LyingPlace);
    }

    /// <summary>Where a lying horn would have to be to look like the one on a stand.</summary>
    public static SceneObject PlaceOn(SceneObject stand)
    {
        var upright = Rotations.Euler(-Fallen, 0, 0);
        var place = stand.AddChild("Place", HornMould.Opening * Vector3.UnitY - upright * LyingPlace);
        place.LocalRotation = upright;
        return place;
    }

    protected override void OnLateUpdate()
    {
        var now = (_amount, Object.Parent!.LocalPosition.Y);
        if (now == _shown) return;

        _shown = now;
        PlaceMiddles();
        ShowSkin();
    }

    static Shape Skin()
    {
        var shape = new Shape();
        for (int ring = 0; ring < Rings; ring++)
            for (int i = 0; i < Corners; i++)
            {
                float angle = 360f * i / Corners;
                shape.AddVertex(Around(angle, 1, ring), color: Dough[ring * Corners + i]);
            }

        for (int i = 0; i < (Rings - 1) * Corners; i++)
        {
            int beside = i % Corners == Corners - 1 ? i + 1 - Corners : i + 1;
            shape.AddTriangle(i, i + Corners, beside);
            shape.AddTriangle(beside, i + Corners, beside + Corners);
        }

        return shape;
    }

    // The horn's measures by its turns, from the tip on.
    static float TurnsAt(float amount) => float.Lerp(FirstTurns, Turns, amount);

    static float LengthAt(float turns) => MathF.Tau * Size * (0.22f * turns + 0.21f * turns * turns);

    static float TurnsOf(float length) => (MathF.Sqrt(0.0484f + 0.84f * length / (MathF.Tau * Size)) - 0.22f) / 0.42f;

    /// <summary>Of the rope, which thins out at its ends.</summary>
    static float RadiusOf(float ring)
    {
        float place = Length * ring / (Rings - 1), radius = Size * (0.91f + 0.06f * TurnsOf(place));
        float fromTip = 1 - Maths.Clamp01(Math.Min(place, Length - place) / (EndLength * radius));
        return radius * MathF.Sqrt(1 - fromTip * fromTip);
    }

    static Vector3 Around(float angle, float radius, float height) =>
        new(radius * Maths.Sin(angle), height, radius * Maths.Cos(angle));

    /// <summary>The way on around the mould or the disc.</summary>
    static Vector3 WayAt(float angle) => new(Maths.Cos(angle), 0, -Maths.Sin(angle));

    static Vector3 OnMould(float turns, float wound) => Around(
        Arrival + 360 * (wound - turns), Size * (0.22f + 0.42f * turns), HornMould.Opening - Size * (8.9f - 1.8f * turns));

    static Vector3 OnDisc(float distance) =>
        Around(Departure + distance / CoilRadius * Maths.RadiansToDegrees, CoilRadius, HornMould.Floor + 0.95f * Size);

    void PlaceMiddles()
    {
        float turns = TurnsAt(_amount), wound = LengthAt(turns);
        Hang(OnMould(turns, turns), OnDisc(0));
        int step = 0;
        for (int i = 0; i < Rings; i++)
        {
            float distance = Length * i / (Rings - 1) - wound;
            if (distance <= 0)
            {
                _middles[i] = OnMould(TurnsOf(distance + wound), turns);
                continue;
            }

            while (step < Steps && _hanging[step].Distance < distance) step++;
            var (before, after) = (_hanging[step - 1], _hanging[step]);
            _middles[i] = distance > after.Distance
                ? OnDisc(distance - after.Distance)
                : Vector3.Lerp(before.Place, after.Place, (distance - before.Distance) / (after.Distance - before.Distance));
        }
    }

    /// <summary>Lays out the rope's way from the disc up to the mould.</summary>
    void Hang(Vector3 top, Vector3 bottom)
    {
        float height = top.Y - bottom.Y;
        var above = top - WayAt(Arrival) * (3.5f + 0.2f * height);
        var below = bottom - WayAt(Departure) * 2.5f + 0.4f * height * Vector3.UnitY;
        _hanging[0] = (top, 0);
        for (int i = 1; i <= Steps; i++)
        {
            float t = (float)i / Steps, left = 1 - t;
            var place = left * left * left * top + 3 * left * left * t * above + 3 * left * t * t * below + t * t * t * bottom;
            _hanging[i] = (place, _hanging[i - 1].Distance + Vector3.Distance(_hanging[i - 1].Place, place));
        }
    }

    /// <summary>How dark a place is where one winding lies on the next, by how far it looks up or down.</summary>
    static float Creased(float up) => up > 0 ? 0.5f * up * up * up : up * up;

    void ShowSkin()
    {
        float sunk = _rest - _shown.Height, wound = Rings * LengthAt(TurnsAt(_amount)) / Length;
        var mesh = _renderer.EditMesh();
        var colors = mesh.Colors;
        var side = Vector3.UnitX;
        for (int ring = 0; ring < Rings; ring++)
        {
            var way = Vector3.Normalize(_middles[Math.Min(ring + 1, Rings - 1)] - _middles[Math.Max(ring - 1, 0)]);
            if (ring == 0) side = Vector3.Cross(Vector3.UnitY, way);
            side = Vector3.Normalize(side - way * Vector3.Dot(side, way));
            var up = Vector3.Cross(way, side);

            // What reaches the disc is pressed flat and spreads.
            float radius = Radii[ring], floor = HornMould.Floor + Flatness * Size * (1 + 0.2f * Maths.Sin(27 * ring));
            var middle = _middles[ring] - sunk * Vector3.UnitY;
            float pressed = Maths.Clamp01((floor + 0.1f * Size - middle.Y) / Size);
            middle = (middle * (1 + 0.3f * pressed)).WithY(Math.Max(middle.Y, floor) - _shown.Height);
            var section = new Vector3(1, float.Lerp(1, Flatness, pressed), 1);
            float crease = CreaseDepth * Maths.Clamp01((wound - ring) / 4);
            for (int i = 0; i < Corners; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / Corners);
                var outward = side * cos - up * sin;
                int vertex = ring * Corners + i;
                mesh.Positions[vertex] = middle + outward * section * radius;
                colors[vertex] = Color.Lerp(Dough[vertex], Garnish.Crust, crease * Creased(outward.Y));
            }
        }

        mesh.Apply(smoothNormals: true);
    }
}
