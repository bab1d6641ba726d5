namespace Kelu.Art;

/// <summary>
/// A flickering ring of gas flames for the big burner. Their height and the colour of their tips show the heat.
/// </summary>
public sealed class Flames : Component
{
    const int Drops = 36;
    const int Levels = 6;
    const int Flickers = 4;
    const float FlickersPerSecond = 14;
    const float RingRadius = 8.2f;

    MeshRenderer _renderer = null!;

    /// <summary>From 0, out, to 1, full heat.</summary>
    public float Heat { get; set; }

    /// <summary>Flames on the deck of a <see cref="Stove"/>.</summary>
    public static Flames Build(SceneObject stove, float heat, string name = "Flames")
    {
        var ring = stove.AddChild(name, new(0, Stove.DeckHeight, 0)).AsMover();
        var renderer = ring.Add(new MeshRenderer { SharedMaterial = Materials.Glow });
        var flames = ring.Add(new Flames { Heat = heat, _renderer = renderer });
        flames.OnUpdate();
        return flames;
    }

    protected override void OnUpdate()
    {
        var level = (int)MathF.Ceiling(Maths.Clamp01(Heat) * Levels);
        var flicker = (int)(Time.Now * FlickersPerSecond) % Flickers;
        _renderer.Mesh = level == 0 ? null : Rings.All[level - 1][flicker];
    }

    static Shape Ring(float heat, int flicker) => Shape.Many(Drops, i =>
    {
        var height = float.Lerp(0.9f, 1.65f, heat) * (1 + 0.2f * Maths.Sin(i * 131 + flicker * 360f / Flickers));
        var width = float.Lerp(1, 1.35f, heat);
        var tip = Color.Lerp(Palette.FlameTip, Palette.Tangerine, 2 * heat - 1);
        return Shape.Lathe(
                5,
                (0.45f, 0, 0, Palette.FlameFoot),
                (0.62f, 0.5f, 0, Color.Lerp(Palette.FlameFoot, Palette.FlameMiddle, 0.45f)),
                (0.46f, 1.1f, 0, Palette.FlameMiddle),
                (0.2f, 1.65f, 0, Color.Lerp(Palette.FlameMiddle, tip, 1.6f * heat)),
                (0, 2.15f, 0, tip))
            .Scale(0.6f * width, height, width).Deform(Lick).Move(RingRadius, 0.5f, 0).Turn(0, i * 360f / Drops, 0);
    });

    /// <summary>A flame leaves the burner outwards, and then curls up around the pan's foot.</summary>
    static Vector3 Lick(Vector3 point) => point with { X = point.X + 2.9f * (1 - MathF.Exp(-0.55f * point.Y)) };

    static class Rings
    {
        public static readonly Mesh[][] All =
        [
            .. Enumerable.Range(1, Levels).Select(level =>
                Enumerable.Range(0, Flickers).Select(flicker => Ring(level / (float)Levels, flicker).ToMesh("Flames")).ToArray()),
        ];
    }
}
