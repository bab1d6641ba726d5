/*
 * Lays a net of rings and spokes over a ground and lets it rise out of the food where paste is
 * added. Build makes the mesh, has LayOut work out what stays fixed for each point, and calls Show
 * for the bare start. Spread only notes a goal; OnUpdate moves the amounts towards the goals and
 * calls Show again, which rewrites the mesh. Surface, LayOut and Show must number the points
 * alike, as ring × Spokes + spoke, with the corners of the bits after the last ring.
 */
namespace Kelu.Art;

/// <summary>
/// Paste that is spread bit by bit: around each of its dabs it grows from smears with holes to a thick layer.
/// </summary>
public sealed class PasteLayer : Component
{
    /// <summary>
    /// Rings counts the gaps between rings, so 16 rings of 60 points make 960 points.
    /// </summary>
    const int Rings = 15, Spokes = 60;

    /// <summary>How much more paste a place needs until it is fully covered, once it begins to be.</summary>
    const float Transition = 0.8f;

    /// <summary>
    /// For an amount that goes from 0 to 1; a smaller change takes less in proportion.
    /// </summary>
    const float SecondsToSpread = 0.3f;

    static readonly Vector3[] BitCorners =
        [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ];

    /// <summary>
    /// Eight triangles of an octahedron, as indices into BitCorners, so the order of the corners
    /// there must stay.
    /// </summary>
    static readonly int[] BitFaces = [0, 2, 4, 4, 2, 1, 1, 2, 5, 5, 2, 0, 4, 3, 0, 1, 3, 4, 5, 3, 1, 0, 3, 5];

    Paste _paste = null!;
    MeshRenderer _renderer = null!;

    /// <summary>By point of the surface: where it is, the way out, when it is covered, and the ridge there.</summary>
    Vector3[] _places = [], _outwards = [];

    /// <summary>
    /// A turn of 0 is covered first, one of 1 last.
    /// </summary>
    float[] _turns = [], _ridges = [];

    /// <summary>
    /// By spoke alone, since the way into the food is the same all along a spoke.
    /// </summary>
    readonly Vector3[] _inwards = new Vector3[Spokes];

    /// <summary>By point, each dab's share in it.</summary>
    float[] _shares = [];

    float[] _goals = [], _amounts = [];

    /// <param name="dabs">The places whose amounts can be set.</param>
    public static PasteLayer Build(SceneObject parent, Paste paste, PasteGround ground, Vector3[] dabs)
    {
        var model = parent.Part("Paste", paste.Material, Meshes.Of(paste, Surface));
        var layer = model.Add(new PasteLayer
        {
            _paste = paste,
            _renderer = model.Get<MeshRenderer>()!,
            _goals = new float[dabs.Length],
            _amounts = new float[dabs.Length],
        });
        // LayOut reads the paste's depth and fills the arrays that Show loops over, so it has to
        // run between the two. All amounts are still 0, which leaves the whole layer sunk.
        layer.LayOut(ground, dabs);
        layer.Show();
        return layer;
    }

    /// <param name="amount">From 0 to 1.</param>
    public void Spread(int dab, float amount) => _goals[dab] = amount;

    protected override void OnUpdate()
    {
        bool changes = false;
        for (int i = 0; i < _goals.Length; i++)
        {
            // Dabs that have reached their goal are skipped, so a layer at rest does not rebuild
            // its mesh.
            if (_amounts[i] == _goals[i]) continue;
            _amounts[i] = Maths.MoveTowards(_amounts[i], _goals[i], Time.Delta / SecondsToSpread);
            changes = true;
        }

        if (changes) Show();
    }

    static Shape Surface(Paste paste)
    {
        // Only the number and order of points, the triangles and the colours of the bits last from
        // here; Show overwrites the other colours and all positions.
        var shape = new Shape();
        for (int i = 0; i < (Rings + 1) * Spokes; i++)
        {
            var place = Vector2.UnitX.Rotated(360f * (i % Spokes) / Spokes) * (i / Spokes + 1);
            shape.AddVertex(new(place.X, 0, place.Y), color: paste.Color);
        }

        for (int ring = 0; ring < Rings; ring++)
        {
            for (int spoke = 0; spoke < Spokes; spoke++)
            {
                // The remainder closes the ring: spoke 59 of ring 0 joins points 59 and 0 to 119
                // and 60.
                var (inner, next) = (ring * Spokes + spoke, ring * Spokes + (spoke + 1) % Spokes);
                shape.AddTriangle(inner, next + Spokes, inner + Spokes);
                shape.AddTriangle(inner, next, next + Spokes);
            }
        }

        for (int bit = 0; bit < paste.Bits; bit++)
        {
            int first = (Rings + 1) * Spokes + bit * BitCorners.Length;
            var color = paste.BitColor.Darker(0.12f * Shape.Jitter(bit, 5));
            foreach (var corner in BitCorners) shape.AddVertex(corner, color: color);
            for (int i = 0; i < BitFaces.Length; i += 3)
                shape.AddTriangle(first + BitFaces[i], first + BitFaces[i + 1], first + BitFaces[i + 2]);
        }

        return shape;
    }

    void LayOut(PasteGround ground, Vector3[] dabs)
    {
        int count = (Rings + 1) * Spokes;
        (_places, _outwards) = (new Vector3[count], new Vector3[count]);
        (_turns, _ridges) = (new float[count], new float[count]);
        _shares = new float[count * dabs.Length];
        // Distances are measured in typical gaps between neighbouring dabs, so the same falloff
        // suits dense and sparse ones. It takes at least two dabs at different places, as Min
        // throws when there is no other.
        float spacing = 1.1f * dabs.Average(dab => dabs.Where(other => other != dab).Min(other => Vector3.Distance(dab, other)));
        for (int i = 0; i < count; i++)
        {
            float along = (float)(i / Spokes) / Rings, angle = 360f * (i % Spokes) / Spokes;
            var place = _places[i] = ground.PlaceAt(along, angle);
            // 0 on an edge and 1 from three rings inwards. The root below bends that into a round
            // lip: one ring in, rim is 0.4 and the height 0.8 of the full one.
            float rim = MathF.Min(MathF.Min(1 - along, ground.HasTwoEdges ? along : 1) * Rings / 2.5f, 1);
            _ridges[i] = ground.RidgeAt(along, angle);
            _outwards[i] = ground.OutwardAt(angle) * MathF.Sqrt(rim * (2 - rim));

            float nearest = float.MaxValue, sum = 0;
            var shares = _shares.AsSpan(i * dabs.Length, dabs.Length);
            for (int dab = 0; dab < dabs.Length; dab++)
            {
                float distance = Vector3.Distance(place, dabs[dab]) / spacing;
                nearest = MathF.Min(nearest, distance);
                // The tiny addend keeps the sum above 0 where a point is so far from all dabs that
                // Exp gives 0.
                sum += shares[dab] = MathF.Exp(-5 * distance * distance) + 0.00001f;
            }

            // Shares of a point add up to 1, so equal amounts in all dabs give that same amount
            // everywhere.
            foreach (ref float share in shares) share /= sum;
            // Places near a dab come first, and the streaks fray the border. The clamp matters: a
            // turn above 1 would never be fully covered.
            _turns[i] = Maths.Clamp01(0.6f * nearest + 0.35f * Streak(place));
            _inwards[i % Spokes] = ground.OutwardAt(angle) * -_paste.Depth;
        }
    }

    void Show()
    {
        var mesh = _renderer.EditMesh();
        int dabs = _amounts.Length;
        for (int i = 0; i < _places.Length; i++)
        {
            float amount = 0;
            var shares = _shares.AsSpan(i * dabs, dabs);
            for (int dab = 0; dab < dabs; dab++) amount += shares[dab] * _amounts[dab];
            // Amount 0 covers nothing and amount 1 everything, whatever the turn. At 0.5, a turn
            // of 0.1 is fully covered, one of 0.5 half, and one of 0.9 not at all.
            float cover = Maths.Clamp01((amount * (1 + Transition) - _turns[i]) / Transition);
            float ridges = 1 - _paste.Smoothness * Maths.SmoothStep(0.7f, 1, amount);
            float thickness = (_paste.Thickness + ridges * _paste.Ridges * _ridges[i]) * (0.35f + 0.65f * amount);
            // Holes are not cut out: an uncovered point lies below the ground, where the food
            // hides it.
            mesh.Positions[i] = _places[i] + Vector3.Lerp(_inwards[i % Spokes], _outwards[i] * thickness, cover);
            var tint = Color.Lerp(Color.White, _paste.Furrow, ridges * (0.5f - 0.5f * _ridges[i]));
            mesh.Colors[i] = Color.Lerp(_paste.Smear, _paste.Color, amount * amount * cover) * tint;
        }

        // Has to follow the loop above, as each bit sits on a position written there.
        for (int bit = 0; bit < _paste.Bits; bit++) ShowBit(mesh, bit);
        mesh.Apply(smoothNormals: true);
    }

    /// <summary>Each lies half sunk in a point of the surface.</summary>
    void ShowBit(EditableMesh mesh, int bit)
    {
        // As many points lie on an inner ring as on an outer one: fewer of them get a bit.
        int ring = 1 + (int)((Rings - 2) * MathF.Sqrt(Shape.Jitter(bit, 1))), spoke = (int)(Spokes * Shape.Jitter(bit, 2));
        // Bits thus sink and rise with the paste. BitSize is half their extent, as the corners lie
        // 1 from the middle.
        var middle = mesh.Positions[ring * Spokes + spoke];
        var turn = Rotations.Euler(0, 360 * Shape.Jitter(bit, 3), 40 * Shape.Jitter(bit, 4) - 20);
        int first = _places.Length + bit * BitCorners.Length;
        for (int i = 0; i < BitCorners.Length; i++) mesh.Positions[first + i] = middle + turn * (BitCorners[i] * _paste.BitSize);
    }

    /// <summary>From 0 to 1.</summary>
    static float Streak(Vector3 place) => 0.5f + 0.25f * (
        MathF.Sin(1.9f * place.X + 0.7f * place.Z + place.Y)
        + MathF.Sin(1.6f * place.Z - 0.9f * place.X + 1.3f * place.Y + 1.3f));
}
