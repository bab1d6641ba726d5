/*
 * Builds the leaf under the shrimps, with lemon beside it, as a child of the board. Blade and
 * Veins both take their outline from WidthAt, so a change there moves the edge and the rib ends
 * together.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG520;

/// <summary>A large leaf along x, on which shrimps are laid out as at the fishmonger's.</summary>
static class LeafBed
{
    const float HalfLength = 15.5f, HalfWidth = 7.4f;
    const int Ribs = 11;

    public static SceneObject Build(SceneObject board)
    {
        var bed = board.AddChild("Bed");
        bed.Part("Leaf", Materials.Vegetable, static () => Blade().Add(Veins())).WithoutShadow();
        bed.Part("Lemon", Materials.Vegetable, static () => Foods.Lemon.Piece(0, 0.5f).Move(0, 2, 0)
            .Add(Foods.Lemon.Slice().Turn(20, 0, 0).Move(3, 0.6f, 1.4f))).At(-16, 0, 7);
        return bed;
    }

    static Shape Blade() => Shape.Surface(64, 20, static (u, v) =>
    {
        // Turns u and v from 0 to 1 into -1 to 1 around the middle. The height falls from 0.16 at
        // the midrib to 0.06 at the edge.
        float along = 2 * u - 1, across = 2 * v - 1;
        return new(HalfLength * along, 0.16f - 0.1f * across * across, WidthAt(along) * across);
    }).Paint(static point => Color.Lerp(Pea, DarkLeaf, 0.35f + 0.3f * MathF.Abs(point.Z) / HalfWidth));

    static Shape Veins() => Shape.Sweep([new(HalfLength + 2, 0.1f, 0.2f), new(0, 0.2f, 0), new(-HalfLength, 0.1f, 0)],
            along => 0.34f - 0.24f * along, 0.5f)
        .Add(Shape.Many(Ribs, static i =>
        {
            // The ribs start at 0.86 and the last ends near -0.79, which keeps WidthAt within its
            // range.
            float from = 0.86f - 1.6f * i / Ribs, to = from - 0.2f;
            return Shape.Many(2, side => Shape.Sweep(
                [new(HalfLength * from, 0.17f, 0), new(HalfLength * to, 0.08f, (2 * side - 1) * 0.93f * WidthAt(to))],
                along => 0.14f - 0.08f * along, 0.5f));
        })).Paint(Leaf.Lighter(0.12f));

    /// <summary>
    /// Takes -1 to 1 only: beyond that the base is negative and the power gives NaN. The half width
    /// is 7.4 at 0, about 6.5 at 0.5 and 0 at the tips.
    /// </summary>
    static float WidthAt(float along) => HalfWidth * MathF.Pow(1 - MathF.Pow(MathF.Abs(along), 2.6f), 0.7f);
}
