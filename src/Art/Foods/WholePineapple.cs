/*
 * Builds a pineapple from two parts under a new root: a slightly squared ball with a painted skin,
 * and a crown sunk half a unit into its top. PaintSkin draws the texture, whose size follows from
 * Columns, Rows and CellSize. Crown sets copies of Blade around the axis.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>A pineapple with its crown. The fruit is 10 high, around the origin.</summary>
public static class WholePineapple
{
    public const float Radius = 3.9f, HalfHeight = 5;

    const int Columns = 12, Rows = 8, CellSize = 42, Leaves = 17;

    static readonly Material Skin = Materials.Vegetable.Pictured(
        Painter.Texture("Pineapple", CellSize * Columns, CellSize * Rows, PaintSkin, pixelsPerUnit: 1, mipmaps: true));

    /// <summary>With a <see cref="FruitFace"/> that looks towards +z.</summary>
    public static SceneObject Build(SceneObject parent, string name = "Pineapple")
    {
        var root = parent.AddChild(name);
        root.Part("Fruit", Skin, static () => Shape.Ball(Radius, HalfHeight, Radius, squareness: 2.4f));
        root.Part("Crown", Materials.Vegetable, Crown).At(0, HalfHeight - 0.5f, 0);
        return root;
    }

    /// <summary>Pointed leaves that stand more upright the further up they grow.</summary>
    static Shape Crown() => Shape.Many(Leaves, static i =>
    {
        float share = i / (Leaves - 1f), length = float.Lerp(3.4f, 5.2f, share);
        // The colour comes first, while the leaf still stands upright and Y / length runs from 0
        // at its foot to 1 at its point. The tilt must precede the turn about the axis, or all
        // leaves would lean the same way.
        return Blade(length, 0.62f).Paint(point => Color.Lerp(Palette.DarkLeaf, Palette.Pea, Maths.Clamp01(point.Y / length)))
            .Turn(float.Lerp(62, 6, share), 0, 0).Move(0, 0.8f * share, 0).Turn(0, 137.5f * i, 0);
    });

    /// <summary>A long leaf that stands on the origin and bends over towards +z.</summary>
    public static Shape Blade(float length, float width) => Detail.Coarse(() =>
        Shape.Ball(width, length / 2, 0.3f * width, segments: 8).Move(0, length / 2, 0)
            .Deform(point => point + new Vector3(0, 0, 0.22f * point.Y * point.Y / length)));

    static void PaintSkin(Painter p)
    {
        Color gold = Palette.Rgb(0xFFC03C), groove = Palette.Rgb(0xC9782E), tip = Palette.Rgb(0xE8923A);
        p.Fill(p.Whole, groove);
        for (int row = -1; row <= 2 * Rows; row++)
        {
            for (int column = -1; column <= Columns; column++)
            {
                // Odd lines of diamonds are shifted by half a cell, so some are centred on x = 0
                // and x = 504, and the halves cut off at the two sides match.
                float x = (column + row % 2 * 0.5f + 0.5f) * CellSize - p.Width / 2, y = row * CellSize / 2 - p.Height / 2;
                var scale = Polygon((-18, 0), (0, -18), (18, 0), (0, 18)).Grown(2).At(x, y);
                p.Fill(scale, (gold.Lighter(0.25f), gold.Darker(0.08f))).Fill(Oval(9, 6).At(x, y - 2), tip)
                    .Soft(Oval(14, 5).At(x, y + 10), Color.White.WithAlpha(0.55f), blur: 2);
            }
        }
    }
}
