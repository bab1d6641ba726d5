using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// A fish's skin, with and without its scales, and the layers of its flesh: in white and soft shades, which suit any colour.
/// </summary>
public static class FishPicture
{
    /// <summary>How wide the layers of muscle are, and how far they lean back for each unit from the backbone.</summary>
    internal const float Flake = 1.9f, Lean = 0.8f;

    /// <summary>The three pictures lie one below the other, flesh in the middle, with white strips between them.</summary>
    const float Length = 32, Breadth = 12, Apart = Breadth + 1, Height = 3 * Apart, PixelsPerUnit = 25;

    const int Freckles = 420;

    const float ScaleLength = 1.05f, ScaleWidth = 1.1f;

    static readonly Color Shade = Color.Hex(0x9C93C8), Blush = Color.Hex(0xDE7F78);

    /// <summary>For all that <see cref="RawFish"/> models.</summary>
    public static readonly Material Material = Materials.Wet.Pictured(
        Painter.Texture("Raw fish", Length, Height, Paint, PixelsPerUnit, mipmaps: true));

    internal static Vector2 Plain => new(0.5f, 0.5f + 0.5f * Apart / Height);

    /// <param name="angle">Around the body. Both sides look the same.</param>
    internal static Vector2 OfSkin(float x, float angle, bool isScaled)
    {
        float across = Breadth * (MathF.Abs(Maths.DeltaAngle(0, angle)) / 180 - 0.5f);
        return new(x / Length + 0.5f, 0.5f + (across + (isScaled ? -Apart : Apart)) / Height);
    }

    internal static Vector2 OfFlesh(float x, float z) => new(x / Length + 0.5f, 0.5f + z / Height);

    static void Paint(Painter p)
    {
        p.Fill(p.Whole, Color.White);
        p.At(0, -Apart, () => p.Inside(Box(Length, Breadth), () => PaintScales(p)));
        p.Inside(Box(Length, Breadth), () => PaintFlesh(p));
        p.At(0, Apart, () => p.Inside(Box(Length, Breadth), () => PaintBareSkin(p)));
    }

    static void PaintScales(Painter p)
    {
        int rows = (int)(Breadth / ScaleWidth * 2), columns = (int)(Length / ScaleLength);
        for (int row = 1; row < rows; row++)
        {
            // They fade towards the belly.
            float y = 0.5f * ScaleWidth * row - Breadth / 2, strength = float.Lerp(0.5f, 0.22f, MathF.Abs(2 * y / Breadth));
            for (int i = 0; i < columns; i++)
                p.Fill(Arc(0.58f * ScaleWidth, -75, 150, 0.12f).At(ScaleLength * (i + 0.5f * (row % 2)) - Length / 2, y),
                    Shade.WithAlpha(strength));
        }
        p.Soft(Box(Length, 0.3f), Shade.WithAlpha(0.6f), 0.1f);
    }

    /// <summary>Freckled, most of all along the back, with a row of soft marks along the side.</summary>
    static void PaintBareSkin(Painter p)
    {
        for (float x = -Length / 2; x < Length / 2; x += 2.1f)
            p.Soft(Oval(1.2f, 3.4f).At(x, 0.2f), Shade.WithAlpha(0.26f), 0.45f);
        for (int i = 0; i < Freckles; i++)
        {
            float y = Breadth * (0.5f - 0.8f * MathF.Pow(Shape.Jitter(i, 1), 1.6f));
            p.Fill(Circle(0.07f + 0.1f * Shape.Jitter(i, 2)).At(Length * (Shape.Jitter(i) - 0.5f), y), Shade.WithAlpha(0.6f));
        }
        p.Soft(Box(Length, 0.16f), Shade.WithAlpha(0.5f), 0.06f);
    }

    static void PaintFlesh(Painter p)
    {
        const float Side = Breadth / 2;
        for (float x = -Length; x < Length; x += Flake)
        {
            p.Soft(Layer(x + 0.42f, 0.7f), Blush.WithAlpha(0.34f), 0.3f);
            p.Fill(Layer(x + 0.14f, 0.1f), Blush.WithAlpha(0.45f));
        }
        p.Soft(Box(Length, 1.1f), Blush.WithAlpha(0.5f), 0.4f);

        static Figure Layer(float x, float thickness) =>
            Line(thickness, (x + Lean * Side, -Side), (x, 0), (x + Lean * Side, Side));
    }
}
