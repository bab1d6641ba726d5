using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A kind of squid, from which its parts are modelled. It lies along x, its arms towards −x, the player's right; its body begins
/// at x = 0 and lies on y = 0.
/// </summary>
/// <param name="Length">Of the body without head and arms.</param>
/// <param name="Radius">Of the body where it is thickest.</param>
/// <param name="Dorsal">
/// The colour of the skin along the back; the sides are paler. Pink would look like a person's.
/// </param>
/// <param name="Freckles">The colour of its spots.</param>
public sealed record RawSquid(string Name, float Length, float Radius, Color Dorsal, Color Freckles) : IShared
{
    /// <summary>How much lower than wide the body is.</summary>
    const float Flatness = 0.86f;
    const float Wall = 0.62f, SkinThickness = 0.13f;

    /// <summary>Plump, with a short arrowhead of fins: for rings.</summary>
    public static readonly RawSquid Plump =
        new("plump squid", 15, 3, Color.Lerp(Aubergine, Lilac, 0.4f), Aubergine.Darker(0.45f));

    /// <summary>Slender, with fins along most of its body: for sushi.</summary>
    public static readonly RawSquid Spear = new("spear squid", 16.5f, 2.25f, Lilac, Aubergine)
    { FinLength = 10, FinSlant = 0 };

    /// <summary>Along the body.</summary>
    public float FinLength { get; init; } = 7;

    public float FinWidth { get; init; } = 3.7f;

    /// <summary>Where a fin is widest: towards the arms, an arrowhead, if it is negative.</summary>
    public float FinSlant { get; init; } = -0.55f;

    /// <summary>The body's axis.</summary>
    public float Middle => Flatness * Radius;

    static Color Flesh => OnionFlesh;

    /// <summary>Bluish towards the tip.</summary>
    Color FleshAt(float x) => Color.Lerp(Flesh, Lilac, 0.06f + 0.26f * Maths.SmoothStep(0.35f, 1, x / Length));

    /// <summary>Of the body at a place along it.</summary>
    public float RadiusAt(float x)
    {
        float share = Maths.Clamp01(x / Length);
        return Radius * (0.9f + 0.13f * Maths.Sin(190 * share)) * MathF.Pow(1 - MathF.Pow(share, 2.6f), 0.85f);
    }

    /// <summary>The upper side of the body.</summary>
    public float TopAt(float x) => Middle + Flatness * RadiusAt(x);

    /// <summary>A slice of the peeled body, which is a tube that closes towards its tip.</summary>
    public Shape Slice(float from, float to)
    {
        // They crowd towards the tip, where it curves most.
        int rows = (int)(to - from) + 4;
        IEnumerable<Corner> Side(float inset) => Enumerable.Range(0, rows + 1)
            .Select(row => float.Lerp(from, to, to < Length ? row / (float)rows : Maths.Sin(90f * row / rows)))
            .Select(x => new Corner(MathF.Max(RadiusAt(x) - inset, 0), x));

        // A rim as soft as flesh.
        bool IsRim(int row) => row == 0 || (row == rows && to < Length);
        var outside = Side(0).Select((corner, row) => corner with { X = corner.X - (IsRim(row) ? 0.1f : 0) });
        Corner[] profile = [.. outside, .. Side(Wall).Reverse(), outside.First()];
        return Lying(Shape.Lathe(36, profile).Paint(point => IsInside(point) ? Flesh.Darker(0.12f) : FleshAt(point.Y)));

        bool IsInside(Vector3 point) => point.WithY(0).Length() < RadiusAt(point.Y) - 0.9f * Wall;
    }

    public SceneObject BuildSkin(SceneObject parent) =>
        parent.Part("Skin", Materials.Wet, Meshes.Of(this, squid => squid.Skin()));

    /// <summary>A fin as it grows on the body's near side, with the root along x around the origin.</summary>
    public SceneObject BuildFin(SceneObject parent, string name) =>
        parent.Part(name, Materials.Wet, Meshes.Of(this, squid => squid.Fin()));

    /// <summary>The head with its arms, and inside the body its soft neck.</summary>
    public SceneObject BuildHead(SceneObject parent)
    {
        var head = parent.AddChild("Head");
        head.Part("Arms", Materials.Wet, Meshes.Of(this, squid => squid.Arms()));
        head.Part("Face", Materials.Wet, Meshes.Of(this, squid => squid.Face()));
        return head;
    }

    /// <summary>The line in which a fin meets the body on the near side: its middle, and its slant in degrees about y.</summary>
    public (Vector3 Place, float Slant) FinRoot()
    {
        float middle = Length - 0.56f * FinLength, reach = 0.3f * FinLength;
        var (front, back) = (RadiusAt(middle - reach), RadiusAt(middle + reach));
        return (new(middle, 1.12f * Middle, (front + back) / 2 - 0.25f), Maths.Atan2(front - back, 2 * reach));
    }

    Shape Skin() => Lying(Shape.Surface(28, 46, (u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            float radius = RadiusAt(v * Length) + SkinThickness * MathF.Min(20 * (1 - v), 1);
            return new(radius * cos, v * (Length + SkinThickness), radius * sin);
        })).Paint(point => SkinAt(MathF.Abs(point.Z) / Radius)).Add(Lying(Spots()));

    /// <summary>Strewn over the upper side of the skin, before it is laid down.</summary>
    Shape Spots()
    {
        const int Count = 64;
        return Shape.Many(Count, i =>
        {
            float x = 0.35f + (i + 0.5f) / Count * 0.87f * Length, size = 0.13f + 0.17f * Shape.Jitter(i);
            float angle = 180 + 78 * MathF.Sin(2.4f * i) * (0.4f + 0.6f * Shape.Jitter(i, 1));
            return Detail.Coarse(() => Shape.Ball(0.05f, size, size, segments: 10)).Paint(Freckles)
                .Move(RadiusAt(x) + SkinThickness, x, 0).Turn(0, angle, 0);
        });
    }

    /// <param name="aside">From the back, 0, to the side, 1.</param>
    Color SkinAt(float aside) => Color.Lerp(Dorsal, Color.Lerp(Dorsal, Steel, 0.5f), Maths.SmoothStep(0.1f, 0.95f, aside));

    Shape Fin() => Shape.Ball(FinLength / 2, 0.42f, FinWidth, squareness: 1.25f, segments: 28)
        .Deform(point => new(
            point.X + FinSlant * point.Z,
            point.Y + 0.12f * MathF.Sin(1.3f * point.X) * point.Z / FinWidth,
            MathF.Max(point.Z, 0)))
        .Paint(point => Color.Lerp(Dorsal, Steel, 0.25f + 0.5f * point.Z / FinWidth));

    Shape Arms()
    {
        const int Count = 8;
        var arms = Shape.Many(Count, i =>
        {
            float aside = (i - (Count - 1) / 2f) / (Count / 2f);
            float reach = 6.6f - 1.8f * aside * aside, wave = i % 2 == 0 ? 0.55f : -0.5f;
            return Shape.Sweep(
                [new(-2.6f, Middle - 0.3f, 1.1f * aside), new(-4.4f, 0.95f, 2 * aside),
                    new(-2.4f - 0.65f * reach, 0.6f, 3 * aside + wave), new(-2.4f - reach, 0.45f, 3.7f * aside - 0.6f * wave)],
                along => 0.72f * (1 - along) + 0.2f, steps: 12, segments: 8);
        });

        // Two longer ones end in a club.
        static float Club(float along) =>
            0.36f + 0.5f * Maths.SmoothStep(0.72f, 0.88f, along) - 0.45f * Maths.SmoothStep(0.9f, 1, along);
        Vector3[] near = [new(-2.6f, 1, 0.9f), new(-6, 0.5f, 2.9f), new(-9.4f, 0.42f, 2.2f), new(-12, 0.5f, 3.4f)];
        Vector3[] far = [new(-2.6f, 1, -0.9f), new(-6, 0.5f, -2.7f), new(-9.2f, 0.42f, -3.7f), new(-12.4f, 0.5f, -2.4f)];
        return arms.Add(Shape.Sweep(near, Club, 0.7f, 20, 8)).Add(Shape.Sweep(far, Club, 0.7f, 20, 8))
            .Add(Shape.Ball(2.3f, 0.92f * Middle, 0.9f * Radius, 2.3f).Move(-1.7f, Middle, 0))
            .Paint(point => SkinAt(point.X < -2.5f ? 0.3f - 0.12f * (point.Y - 1) : MathF.Abs(point.Z) / Radius));
    }

    Shape Face() => Eye().Move(-2, 1.5f * Middle, 0.52f * Radius)
        .Add(Eye().Move(-2, 1.5f * Middle, -0.52f * Radius)).Add(Neck());

    /// <summary>A dark bead, which looks at nobody: this is food. Squid, crab and shrimp have the same.</summary>
    internal static Shape Eye() => Shape.Ball(0.8f, 0.8f, 0.8f, segments: 32).Paint(Text);

    Shape Neck() => Shape.Sweep([new(-0.6f, Middle, 0), new(1.8f, Middle - 0.1f, 0), new(4.4f, Middle - 0.3f, 0)],
            along => Radius * (0.62f - 0.44f * along * along))
        .Paint(point => Lilac.Lighter(0.3f + 0.4f * Maths.SmoothStep(0, 3, point.X)));

    /// <summary>Lays what stands upright on its side.</summary>
    Shape Lying(Shape upright) => upright.Turn(0, 0, -90).Scale(1, Flatness, 1).Move(0, Middle, 0);
}
