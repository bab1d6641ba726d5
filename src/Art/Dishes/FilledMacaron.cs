using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

/// <summary>
/// Macarons of five kinds, with jam between their shells. Each kind has its colour and its mark. They are 4.3 high and 5.8 wide.
/// </summary>
public static class FilledMacaron
{
    public const int Kinds = 5;

    /// <summary>The height of the lower shell's flat side, on which the jam goes, and of the upper shell's.</summary>
    public const float JamAt = 2, LidAt = 2.4f;

    /// <summary>Strawberry, kiwi, lemon, grape and blueberry.</summary>
    public static Color[] JamColors { get; } =
        [Cherry, Color.Hex(0x5DB52C), Color.Lerp(Sunshine, Tangerine, 0.3f), Color.Hex(0x9A55D8), Color.Hex(0x3F7FE8)];

    public static Shape Whole(int kind) => Lower(kind).Add(Jam(kind).Scale(1.12f, 0.8f, 1.12f).Move(0, JamAt - 0.15f, 0))
        .Add(Upper(kind).Move(0, LidAt, 0));

    public static Shape Lower(int kind) => Shell(kind).Turn(180, 0, 0).Move(0, JamAt, 0);

    public static Shape Upper(int kind) => Shell(kind).Add(Mark(kind, Color.White).Move(0, 1.88f, 0));

    /// <summary>As it was poured.</summary>
    public static Shape Jam(int kind) =>
        Shape.Lathe(36, (0, 0), (2.35f, 0, 0.35f), (2.2f, 0.7f, 0.4f), (0, 0.75f)).Paint(JamColors[kind]);

    /// <summary>
    /// A heart, a clover, a star, a diamond or a ring, 2.6 wide and flat, with its lower end towards the player.
    /// </summary>
    public static Shape Mark(int kind, Color color) => kind == 4
        ? Shape.Torus(0.95f, 0.32f, 28).Paint(color).Scale(1, 0.5f, 1).Move(0, 0.12f, 0)
        : Layers(
            kind switch
            {
                0 => Heart(1.05f),
                1 => Outline.Polar(40, static angle => 1 + 0.36f * MathF.Cos(4 * angle)),
                2 => Outline.Star(5, 1.5f, 0.72f, 0.15f),
                _ => Outline.Star(4, 1.45f, 0.88f, 0.1f),
            },
            (color, 0.28f));

    static Shape Shell(int kind)
    {
        var color = Bakery.MacaronColors[kind];
        return Bakery.MacaronShell(1).Paint((_, shade) => shade * color.Lighter(0.12f));
    }
}
