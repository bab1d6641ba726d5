using static Kelu.Art.Palette;

namespace Kelu.Art;

// What shows a value.
public static partial class Tools
{
    /// <summary>By digit, which of the bars are lit: top, the upper two, middle, the lower two, bottom.</summary>
    static readonly string[] LitBars = ["1110111", "0010010", "1011101", "1011011", "0111010", "1101011", "1101111", "1010010",
        "1111111", "1111011"];

    /// <summary>Its plate is at y = 18, and its display at <see cref="ScalesDisplay"/> faces +z.</summary>
    public static readonly Tool Scales = new("scales", Coral,
        () => Shape.Ball(11, 6.6f, 9.5f, squareness: 3.4f, segments: 44).Move(0, 6.6f, 0),
        () => Shape.Lathe((0, 16.8f, 0, Steel), (8.6f, 17, 0.4f), (9.4f, 18.2f, 0.3f), (8.8f, 18.3f, 0.3f), (8.2f, 17.7f, 0.3f),
            (0, 17.6f))
            .Add(Shape.Cylinder(2.4f, 5, 0.4f).Move(0, 12.4f, 0).Paint(SteelShade))
            .Add(Shape.Box(15, 7.4f, 1.6f, 0.7f).Paint(Enamel).Move(0, 6.4f, 9.2f))
            .Add(Shape.Box(13.2f, 5.8f, 0.6f, 0.2f).Paint(Iron).Move(0, 6.4f, 10)));

    public static Vector3 ScalesDisplay => new(0, 6.4f, 10.4f);

    /// <summary>A few lumps of charcoal, 8 wide; the embers between them are apart.</summary>
    public static Shape Charcoal() =>
        Detail.Coarse(() => Shape.Ball(1.35f, 1, 1.2f, squareness: 3).Wobble(0.16f).Heap(11, 3.5f, 2, tumble: 90))
        .Paint(point => Iron.Darker(0.15f + 0.1f * MathF.Sin(3 * point.X + 2 * point.Z)));

    /// <summary>To be tinted by the heat.</summary>
    public static Shape Embers() =>
        Detail.Coarse(() => Shape.Ball(3.9f, 1.5f, 3.9f, squareness: 2.6f).Wobble(0.1f, seed: 3)).Move(0, 0.6f, 0)
        .Paint(point => Color.White.Darker(Math.Clamp(0.3f - 0.16f * point.Y, 0, 0.4f)));

    /// <summary>One digit, 2.6 × 4.4, around the origin and facing +z.</summary>
    public static Shape Digit(int digit)
    {
        (Vector3 From, Vector3 To)[] bars =
        [
            (new(1, 2, 0), new(-1, 2, 0)), (new(1.1f, 1.8f, 0), new(1.1f, 0.2f, 0)), (new(-1.1f, 1.8f, 0), new(-1.1f, 0.2f, 0)),
            (new(1, 0, 0), new(-1, 0, 0)), (new(1.1f, -0.2f, 0), new(1.1f, -1.8f, 0)),
                (new(-1.1f, -0.2f, 0), new(-1.1f, -1.8f, 0)),
            (new(1, -2, 0), new(-1, -2, 0)),
        ];
        return Detail.Coarse(() =>
            Shape.Join(bars.Where((_, i) => LitBars[digit][i] == '1').Select(bar => Shape.Capsule(bar.From, bar.To, 0.3f))));
    }
}
