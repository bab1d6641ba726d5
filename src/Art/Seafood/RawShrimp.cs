using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A kind of raw shrimp, from which its parts are modelled. It lies on its side on y = 0, with its head towards +x, the player's
/// left, and its belly towards the player. Its neck is at the origin.
/// </summary>
/// <param name="Shell">The colour of the shell.</param>
/// <param name="Bands">The colour of its markings.</param>
/// <param name="Flesh">The colour beneath.</param>
/// <param name="Girth">From the middle to the back at the neck.</param>
public sealed record RawShrimp(string Name, Color Shell, Color Bands, Color Flesh, float Girth) : IShared
{
    /// <summary>How many plates the shell of the tail has, and how many pairs of legs are below it.</summary>
    public const int Plates = 6, Legs = 5;

    /// <summary>The body's bend, in degrees.</summary>
    const float Arc = 58;
    const float Flatness = 0.88f;

    /// <summary>Plump and banded, with red legs: for frying.</summary>
    public static readonly RawShrimp Tiger = new("tiger shrimp", Color.Lerp(Sky, SteelShade, 0.45f).Darker(0.1f),
        Color.Lerp(KnifeGrip, Iron, 0.4f), Color.Lerp(Glass, Fat, 0.75f), 2.35f);

    /// <summary>Slender and pink with pale stripes, a long spike and long feelers: for sushi.</summary>
    public static readonly RawShrimp Sweet = new("sweet shrimp", Coral.Lighter(0.12f), Enamel,
        Color.Lerp(Rose, Fat, 0.75f), 1.95f)
    { Length = 13, IsStriped = true };

    /// <summary>From the neck to the tail fan.</summary>
    public float Length { get; init; } = 11.5f;

    /// <summary>Its markings run along it, not around it.</summary>
    public bool IsStriped { get; init; }

    /// <summary>The height of its axis.</summary>
    public float Middle => Flatness * Girth;

    Color Limbs => IsStriped ? Coral : Tangerine.Darker(0.25f);

    /// <summary>A point of the axis, from the neck, 0, to the tail fan, 1, and the body's turn about y there.</summary>
    public (Vector3 Place, float Yaw) PoseAt(float along)
    {
        float radius = Length / (Arc * Maths.DegreesToRadians), angle = Arc * (along - 0.5f), start = -0.5f * Arc;
        var (x, z) = (Maths.Sin(start) - Maths.Sin(angle), Maths.Cos(start) - Maths.Cos(angle));
        return (new(radius * x, Middle, radius * z), angle);
    }

    /// <summary>Where along the body a plate is, and a pair of legs.</summary>
    public static float PlateAt(int index) => (index + 0.5f) / Plates;

    public static float LegsAt(int index) => (index + 0.6f) / (Legs + 0.8f);

    public float GirthAt(float along) => Girth * (1 - 0.52f * MathF.Pow(along, 1.3f));

    /// <summary>The untouched shrimp.</summary>
    public void BuildWhole(SceneObject parent)
    {
        BuildFlesh(parent);
        BuildHead(parent);
        for (int i = 0; i < Plates; i++) BuildPlate(parent, i);
        for (int i = 0; i < Legs; i++) BuildLegs(parent, i);
    }

    /// <summary>The peeled body with the tail fan, which stays on.</summary>
    public SceneObject BuildFlesh(SceneObject parent)
    {
        var flesh = parent.AddChild("Flesh");
        flesh.Part("Body", Materials.Wet, Meshes.Of(this, shrimp => shrimp.Body()));
        flesh.Part("Fan", Materials.Wet, Meshes.Of(this, shrimp => shrimp.Fan()));
        return flesh;
    }

    /// <summary>A plate of the shell, from 0 at the neck, in its place.</summary>
    public SceneObject BuildPlate(SceneObject parent, int index)
    {
        var (place, yaw) = PoseAt(PlateAt(index));
        return parent.Part($"Plate {index}", Materials.Wet, Meshes.Of((this, index), key => key.Item1.Plate(key.index)))
            .At(place).Turned(0, yaw, 0);
    }

    /// <summary>A pair of the legs below the tail, from 0 at the neck, in its place.</summary>
    public SceneObject BuildLegs(SceneObject parent, int index)
    {
        float along = LegsAt(index);
        var (place, yaw) = PoseAt(along);
        return parent.Part($"Legs {index}", Materials.Wet, Meshes.Of((this, along), key => key.Item1.Paddles(key.along)))
            .At(place).Turned(0, yaw, 0);
    }

    /// <summary>The head, with its neck at the origin.</summary>
    public SceneObject BuildHead(SceneObject parent)
    {
        var (place, yaw) = PoseAt(0);
        var head = parent.AddChild("Head", place).Turned(0, yaw, 0);
        head.Part("Shell", Materials.Wet, Meshes.Of(this, shrimp => shrimp.Head()));
        return head;
    }

    Shape Body()
    {
        // It begins a little before the neck, and rounds off there.
        const float Start = -0.07f;
        float Around(float share)
        {
            float along = float.Lerp(Start, 1, share), gap = 1 - Maths.Clamp01((along - Start) / 0.15f);
            return 0.93f * GirthAt(Math.Max(along, 0)) * (1 - 0.07f * Joint(along)) * MathF.Sqrt(1.0004f - gap * gap);
        }

        var points = Enumerable.Range(0, 9).Select(i => PoseAt(float.Lerp(Start, 1, i / 8f)).Place).ToArray();
        return Shape.Sweep(points, Around,
                Flatness, steps: 10 * Plates, segments: 22)
            .Paint((point, _) => Color.Lerp(Flesh, Color.Lerp(Flesh, Coral, 0.9f), Joint(-point.X / (0.96f * Length))));

        // 1 where two segments meet.
        static float Joint(float along) => MathF.Pow(Maths.Cos(180 * Plates * along), 10);
    }

    Shape Fan()
    {
        var (place, yaw) = PoseAt(1);
        var blade = Shape.Ball(2, 0.24f, 0.78f, segments: 14)
            .Paint(point => Color.Lerp(Limbs, IsStriped ? Enamel : Bands, 0.5f * Maths.SmoothStep(-0.4f, -1.9f, point.X)));
        return Shape.Many(5, i => blade.Copy().Move(-1.7f, 0.12f * (i % 2), 0).Turn(0, 24 * (i - 2), 0))
            .Add(Shape.Ball(1.2f, 0.85f, 0.95f, segments: 12).Paint(Limbs)).Turn(0, yaw, 0).Move(place.WithY(0.75f * Middle));
    }

    /// <summary>Bent around the back, a little wider behind, where it covers the next one.</summary>
    Shape Plate(int index)
    {
        const int Around = 14, Rows = 5;
        const float FromBelly = 28, ToBelow = 205, Thickness = 0.14f;
        float half = 0.62f * Length / Plates, middle = PlateAt(index);
        return Shape.Surface(2 * Around + 1, Rows, (u, v) =>
        {
            int column = (int)MathF.Round(u * (2 * Around + 1));
            bool isOuter = column <= Around;
            float share = (isOuter ? column : 2 * Around + 1 - column) / (float)Around;
            float back = 1 - v, edge = v is 0 or 1 ? 0.5f : isOuter ? 1 : 0;
            float girth = GirthAt(middle + (back - 0.5f) / Plates) * (1 + 0.07f * back) + Thickness * edge;
            float angle = float.Lerp(FromBelly, ToBelow, share);
            float x = half * (1 - 2 * back) - 0.35f * Maths.Sin(angle);
            return new(x, Flatness * girth * Maths.Sin(angle), girth * Maths.Cos(angle));
        }).Paint(point => PlateColor(point, half, GirthAt(middle)));
    }

    Color PlateColor(Vector3 point, float half, float girth)
    {
        float mark = IsStriped
            ? 0.75f * Maths.SmoothStep(0.55f, 0.95f, Maths.Cos(5.2f * Maths.Atan2(point.Y, point.Z)))
            : Maths.SmoothStep(0.15f, -0.45f, point.X / half);
        return Color.Lerp(Shell.Lighter(0.28f * Maths.SmoothStep(-0.2f, 1, point.Z / girth)), Bands, mark);
    }

    Shape Paddles(float along)
    {
        float girth = GirthAt(along);
        var paddle = Shape.Ball(0.5f, 0.3f, 1.25f, segments: 14).Paint(Limbs).Move(0, 0, 1.1f);
        return paddle.Copy().Turn(0, -24, 0).Add(paddle.Copy().Turn(0, -40, 0).Move(0.15f, -0.55f, -0.1f))
            .Move(0, -0.2f * girth, 0.8f * girth);
    }

    Shape Head()
    {
        // The spike over the eyes continues the back.
        var shell = Shape.Sweep([new(-0.2f, 0, 0), new(2.6f, 0.1f, 0.1f), new(5.6f, 0, 0.1f)],
                along => Girth * (1.15f - 0.79f * MathF.Pow(along, 1.7f)), Flatness, 16, 22)
            .Add(Shape.Sweep(
                [new(3, 0.2f, -0.55f * Girth), new(6, 0.4f, -0.62f * Girth), new(IsStriped ? 10.5f : 8.6f, 0.5f, -0.95f * Girth)],
                along => 0.5f - 0.42f * along, steps: 8, segments: 8))
            .Paint(point => Color.Lerp(Color.Lerp(Shell.Lighter(0.1f), Bands, IsStriped
                ? 0.75f * Maths.SmoothStep(0.6f, 0.95f, Maths.Cos(5.2f * Maths.Atan2(point.Y, point.Z)))
                : Maths.SmoothStep(0.55f, 0.95f, Maths.Sin(70 * point.X + 40))), Limbs, Maths.SmoothStep(4.5f, 7, point.X)));
        var legs = Shape.Many(4, i => Shape.Sweep(
            [new(1.2f + 0.9f * i, -0.5f, 0.7f * Girth), new(0.9f + 1.15f * i, 0.1f, 1.1f * Girth + 1.5f),
                new(-0.6f + 1.2f * i, -0.6f, 1.1f * Girth + 3)],
            along => 0.3f - 0.16f * along, steps: 8, segments: 6)).Paint(Limbs);
        float reach = IsStriped ? 1.3f : 1;
        var feelers = Shape.Sweep(
                [new(5.6f, 0.3f, 0), new(8.4f * reach, 1, -1.6f), new(8 * reach, 1, -4.4f), new(4, 0.6f, -5.6f * reach)],
                along => 0.17f - 0.09f * along, steps: 18, segments: 5)
            .Add(Shape.Sweep([new(5.6f, 0.2f, 0.3f), new(8.6f, 0.6f, 0.8f), new(10.4f * reach, 0.4f, 2.8f)],
                along => 0.17f - 0.09f * along, steps: 12, segments: 5)).Paint(Limbs);
        return shell.Add(legs).Add(feelers).Add(RawSquid.Eye().Move(4.5f, 0.62f * Girth, -0.1f));
    }
}
