namespace Kelu.Art;

/// <summary>
/// The bubbles on a liquid, all in one mesh: foam that gathers from the rim inwards, and a boil's bubbles that swell and burst.
/// </summary>
sealed class Froth
{
    const int FoamCount = 110, BoilCount = 40, Spokes = 10, PointsOfDome = 1 + 2 * Spokes;

    /// <summary>How much of the foam appears within which share of <see cref="Show"/>'s amount.</summary>
    const float Growth = 0.25f;

    const float GoldenAngle = 137.508f;

    /// <summary>The radius of a bubble of size 1, as a share of the surface's.</summary>
    const float UnitSize = 0.115f;

    /// <summary>Bubbles are darker where they touch, or pale foam would be one white patch.</summary>
    static readonly Color Crease = Color.Hex(0xE2B7A4);

    static readonly Vector3[] Dome = BuildDome();

    MeshRenderer _renderer = null!;
    Bubble[] _boil = [];
    Vector3[] _foam = [];
    bool _isShown;

    public static Froth Build(SceneObject liquid) => new()
    {
        _renderer = liquid.Part("Froth", Materials.Wet, Domes).AsMover().Hidden().Get<MeshRenderer>()!,
        _boil = new Bubble[BoilCount],
        _foam = [.. Enumerable.Range(0, FoamCount).Select(FoamAt)],
    };

    public void Paint(Color color) => _renderer.Material.Color = color;

    /// <param name="foam">The share of the surface that foam covers.</param>
    /// <param name="boil">How hard it boils, from 0 to 1.</param>
    public void Show(in LiquidShape shape, float foam, float boil, float seconds)
    {
        bool isNeeded = foam > 0 || boil > 0 || _isShown;
        _renderer.Object.Active = isNeeded;
        if (!isNeeded) return;

        var mesh = _renderer.EditMesh();
        _isShown = false;
        for (int i = 0; i < FoamCount; i++)
        {
            var (place, size) = (_foam[i].XY, _foam[i].Z);
            float grown = Maths.SmoothStep(0, Growth, foam * (1 + Growth) - i / (float)FoamCount);
            float breath = 1 + (0.05f + 0.12f * boil) * MathF.Sin(shape.Time * (2 + 5 * boil) + 2.4f * i);
            Put(mesh, i, shape, place, grown * size * breath);
        }

        for (int i = 0; i < BoilCount; i++)
        {
            ref var bubble = ref _boil[i];
            bubble.Age += seconds * (0.7f + boil);
            if (bubble.Age >= bubble.Life) bubble = NewBubble(boil);
            float age = Maths.Clamp01(bubble.Age / bubble.Life);
            float size = bubble.Size * MathF.Sqrt(age) * (1 - Maths.SmoothStep(0.9f, 1, age));
            Put(mesh, FoamCount + i, shape, bubble.Place, size);
            _isShown |= bubble.Size > 0;
        }

        mesh.Apply();
    }

    /// <summary>The harder the boil, the more of them come, the larger and the nearer to the middle.</summary>
    static Bubble NewBubble(float boil) => new()
    {
        Place = new Vector2(MathF.Sqrt(Chance.Range(boil > 0.6f ? 0 : 0.3f, 0.85f)), 0).Rotated(Chance.Range(0f, 360f)),
        Size = Chance.Value < 0.15f + boil ? Chance.Range(0.35f, 0.6f + 0.75f * boil) * MathF.Min(4 * boil, 1) : 0,
        Life = Chance.Range(0.35f, 0.9f),
    };

    static void Put(EditableMesh mesh, int number, in LiquidShape shape, Vector2 place, float size)
    {
        float scaled = size * shape.Plane.Size * UnitSize;
        var middle = shape.PointAt(place) - Vector3.UnitY * (0.12f * scaled);
        var points = mesh.Positions.Slice(number * PointsOfDome, PointsOfDome);
        for (int i = 0; i < PointsOfDome; i++) points[i] = middle + Dome[i] * scaled;
    }

    /// <summary>A place (x, y) and a size; the first ones lie at the rim.</summary>
    static Vector3 FoamAt(int number)
    {
        var random = new Random(number);
        float size = float.Lerp(0.75f, 1.35f, random.NextSingle());
        float share = MathF.Sqrt(1 - 0.97f * (number + random.NextSingle()) / FoamCount);
        return new Vector2(MathF.Min(share, 1.03f - size * UnitSize), 0).Rotated(number * GoldenAngle).WithZ(size);
    }

    static Shape Domes() => Shape.Many(FoamCount + BoilCount, _ =>
    {
        var dome = new Shape();
        foreach (var point in Dome) dome.AddVertex(point, color: point.Y > 0 ? Color.White : Crease);
        for (int i = 0; i < Spokes; i++)
        {
            int next = (i + 1) % Spokes;
            dome.AddTriangle(0, 1 + next, 1 + i);
            dome.AddTriangle(1 + i, 1 + next, 1 + Spokes + i);
            dome.AddTriangle(1 + next, 1 + Spokes + next, 1 + Spokes + i);
        }

        return dome;
    });

    static Vector3[] BuildDome()
    {
        return [Vector3.UnitY * 0.9f, .. Ring(0.64f, 0.68f), .. Ring(1, 0)];

        IEnumerable<Vector3> Ring(float radius, float height) =>
            Enumerable.Range(0, Spokes).Select(i => Rotations.Euler(0, -360f * i / Spokes, 0) * new Vector3(radius, height, 0));
    }

    record struct Bubble(Vector2 Place, float Size, float Age, float Life);
}
