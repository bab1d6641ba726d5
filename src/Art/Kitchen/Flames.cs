namespace Kelu.Art;

/// <summary>
/// A flickering ring of gas flames for the big burner. Their height and the colour of their tips show the heat.
/// </summary>
public sealed class Flames : Component
{
    const int Drops = 20;
    const int Levels = 6;
    const int Flickers = 4;
    const float FlickersPerSecond = 14;
    const float RingRadius = 9.5f;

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
        var height = float.Lerp(0.55f, 1.75f, heat) * (1 + 0.14f * Maths.Sin(i * 131 + flicker * 360f / Flickers));
        var width = float.Lerp(0.75f, 1.5f, heat);
        var tip = Color.Lerp(Palette.FlameTip, Palette.Tangerine, 2 * heat - 1);
        return Shape.Lathe(
                8,
                (0, 0, 0, Palette.FlameFoot),
                (0.5f, 0.2f),
                (0.62f, 0.6f, 0, Color.Lerp(Palette.FlameFoot, Palette.FlameMiddle, 0.7f)),
                (0.42f, 1.15f, 0, Palette.FlameMiddle),
                (0.2f, 1.6f, 0, Color.Lerp(Palette.FlameMiddle, tip, 1.6f * heat)),
                (0, 2.05f, 0, tip))
            .Scale(width, height, width).Turn(0, 0, -4 - 5 * heat).Move(RingRadius, 0.1f, 0).Turn(0, i * 360f / Drops, 0);
    });

    static class Rings
    {
        public static readonly Mesh[][] All =
        [
            .. Enumerable.Range(1, Levels).Select(level =>
                Enumerable.Range(0, Flickers).Select(flicker => Ring(level / (float)Levels, flicker).ToMesh("Flames")).ToArray()),
        ];
    }
}
