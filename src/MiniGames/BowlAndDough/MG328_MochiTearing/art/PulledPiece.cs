using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG328;

/// <summary>
/// What is pulled out of the rice cake towards +x: a round end on a neck, which gets thinner the longer it is. Torn off, it
/// draws itself together and lies on the board.
/// </summary>
sealed class PulledPiece : Component
{
    const int Rings = 34, Around = 22;

    /// <summary>
    /// In a whole rice cake: where it begins, how wide it is there, and the middle of its round end before a pull.
    /// </summary>
    const float Root = 3, RootRadius = 3.9f, NearMiddle = 4.2f;

    const float SmallRadius = 1.5f, FullRadius = 3, Flatness = 0.62f;
    const float Stiffness = 260, Damping = 17, SwayRate = 16;

    MeshRenderer _renderer = null!;
    float _stretch, _speed, _sway, _torn;

    /// <summary>How far it is to be pulled out; 1 is just right.</summary>
    public float Stretch { get; set; }

    /// <summary>How far its end is dragged aside, along z.</summary>
    public float Sway { get; set; }

    public bool IsTorn { get; set; }

    /// <summary>What is left of the rice cake that it is pulled from; it must not stick out of that at its root.</summary>
    public float Left { get; set; } = 1;

    /// <summary>The tip of its end, where a hand holds it.</summary>
    public Vector3 Tip => new(Middle + Radius, 1.2f, _sway);

    float Middle => float.Lerp(NearMiddle * Left, RiceCakeBoard.PiecePlace.X, _stretch);

    float Radius => float.Lerp(SmallRadius, FullRadius, Math.Min(_stretch, 1));

    public static SceneObject Build()
    {
        var root = new SceneObject("Piece").AsMover();
        root.Add(new BoxCollider { Center = new(RiceCakeBoard.PiecePlace.X, 2, 0), Size = new(9, 5, 9), IsTrigger = true });
        var model = root.Part("Rice cake", Materials.Wet, Tube);
        return root.Add(new PulledPiece { _renderer = model.Get<MeshRenderer>()! }).Object;
    }

    /// <summary>As it lies on the tray, around its origin.</summary>
    public static Shape Done() => Garnish.Blob(RiceCake, FullRadius, Flatness * FullRadius, 0.9f * FullRadius, 2.4f)
        .Paint(point => RiceCakeBoard.ColorAt(point.Y, 2 * Flatness * FullRadius));

    protected override void OnLateUpdate()
    {
        float seconds = Math.Min(Time.Delta, 0.03f);
        if (seconds <= 0) return;

        var before = (_stretch, _sway, _torn);
        _speed += ((Stretch - _stretch) * Stiffness - _speed * Damping) * seconds;
        _stretch += _speed * seconds;
        if (MathF.Abs(_speed) + MathF.Abs(Stretch - _stretch) < 0.003f) (_stretch, _speed) = (Stretch, 0);
        _sway = float.Lerp(Sway, _sway, MathF.Exp(-SwayRate * seconds));
        if (MathF.Abs(Sway - _sway) < 0.01f) _sway = Sway;
        if (IsTorn) _torn = 1;
        if (before != (_stretch, _sway, _torn)) Show(_renderer.EditMesh());
    }

    static Shape Tube()
    {
        var shape = new Shape();
        for (int i = 0; i < (Rings + 1) * Around; i++)
            shape.AddVertex(new(Shape.Jitter(i), Shape.Jitter(i, 1), Shape.Jitter(i, 2)));
        for (int i = 0; i < Rings * Around; i++)
        {
            int beside = i % Around == Around - 1 ? i + 1 - Around : i + 1;
            shape.AddTriangle(i, beside, i + Around);
            shape.AddTriangle(beside, beside + Around, i + Around);
        }

        // Nothing is seen of it until it is pulled.
        return shape.Scale(0);
    }

    void Show(EditableMesh mesh)
    {
        float root = Root * Left, first = float.Lerp(root, Middle - Radius, _torn), last = Middle + Radius;
        for (int ring = 0; ring <= Rings; ring++)
        {
            float x = float.Lerp(first, last, 0.5f - 0.5f * Maths.Cos(180f * ring / Rings)), radius = RadiusAt(x);
            float middle = Flatness * radius + 0.9f * Left * (1 - _torn) * MathF.Exp((root - x) / 2);
            float aside = _sway * Maths.SmoothStep(root, Middle, x);
            for (int i = 0; i < Around; i++)
            {
                float angle = 360f * i / Around;
                float y = Math.Max(middle + Flatness * radius * Maths.Cos(angle), 0);
                int point = ring * Around + i;
                mesh.Positions[point] = new(x, y, aside + radius * Maths.Sin(angle));
                mesh.Colors[point] = RiceCakeBoard.ColorAt(y, 2 * Flatness * FullRadius);
            }
        }

        mesh.Apply(smoothNormals: true);
    }

    float RadiusAt(float x)
    {
        float along = (x - Middle) / Radius, end = Radius * MathF.Sqrt(Math.Max(1 - along * along, 0));
        float thin = Math.Max(float.Lerp(2.4f, 0.8f, Math.Min(_stretch, 1)) - 1.4f * Math.Max(_stretch - 1, 0), 0.25f);
        float neck = (1 - _torn) * (thin + (RootRadius * Left - thin) * MathF.Exp((Root * Left - x) / 1.2f));
        if (x > Middle) neck *= end / Radius;
        return MathF.Cbrt(end * end * end + neck * neck * neck);
    }
}
