/*
 * Builds the shapes of four foods, bow ties and three noodles, each from two functions: one gives
 * a flying piece by its number, the other a layer of the pile. Higher layers are narrower, and
 * InColander keeps them within the wall. The seeds come from these numbers, so the strands differ
 * from layer to layer.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG034;

/// <summary>The pasta and noodles, by variant, as they come out of the boiling water.</summary>
static class Drained
{
    static readonly Color Soba = Color.Hex(0xDCCBB0), Udon = Color.Hex(0xF9E7CB), Thin = Color.Hex(0xFFF4DE);

    public static readonly MG034_MoveZaru_Data[] All =
        [new(Handful, Ties, p_SoundTypeNo: 0), Noodles(Soba, 0.4f), Noodles(Thin, 0.32f), Noodles(Udon, 0.58f)];

    /// <summary>
    /// The heap is moved to its height first, because InColander reads the wall's radius from
    /// point.Y.
    /// </summary>
    static Shape Ties(int layer) => InColander(
        BowTies.Strewn(11 - layer, 6.6f - 0.65f * layer, 0.5f, layer, size: 1.4f).Move(0, 0.5f + 1.15f * layer, 0));

    /// <summary>What lies on the colander's floor bends up at its wall.</summary>
    static Shape InColander(Shape heap) => heap.Deform(static point =>
    {
        const float Gap = 0.5f;
        var colander = Tools.Colander.Hollow!;
        float reach = colander.RadiusAt(Maths.Clamp01(point.Y / (colander.Rim - colander.Floor))) - Gap;
        // Points within reach keep their place, as the share stops at 1; one that is 8 from the
        // axis where the reach is 6 is drawn in to 0.75 of its distance.
        float share = MathF.Min(1, reach / point.WithY(0).Length());
        return point * new Vector3(share, 1, share);
    });

    /// <summary>What the water washes out at a time.</summary>
    static Shape Handful(int piece) => Shape.Many(3, i => BowTies.One(piece + i).Scale(1.3f)
        .Turn(40 * i, 100 * i + 50 * piece, 25 * i).Move(1.7f * (i - 1), 0.9f * (i % 2), 1.1f * (i - 1)));

    static MG034_MoveZaru_Data Noodles(Color color, float thickness) => new(
        piece => Shape.Many(7, i => Curl(color, thickness, 5 * piece + i)),
        layer => InColander(Shape.Many(12, i => Loop(color, thickness, 7.2f - 0.8f * layer, 12 * layer + i))
            .Move(0, 0.4f + 1.1f * layer, 0)));

    /// <summary>A strand of a lump that flies.</summary>
    static Shape Curl(Color color, float thickness, int seed) => Shape.Sweep(
        [.. Enumerable.Range(0, 6).Select(i => new Vector3(
            3 * Maths.Cos(70 * i + 50 * seed), 4 * Shape.Jitter(i, seed) - 2, 3 * Maths.Sin(70 * i + 80 * seed)))],
        _ => thickness, 1, 14, 5).Paint(color.Lighter(0.25f * Shape.Jitter(seed)));

    /// <summary>A strand of a nest.</summary>
    static Shape Loop(Color color, float thickness, float radius, int seed)
    {
        // The remainder is the strand's number in its layer, so share runs from about 0.18 for
        // strand 0 to 0.97 for strand 11. The root spreads the strands evenly over the area
        // instead of crowding the middle.
        float share = MathF.Sqrt((seed % 12 + 0.4f) / 12), reach = radius * share, start = 137 * seed;
        return Shape.Sweep([.. Enumerable.Range(0, 9).Select(i =>
            {
                // Nine points 42 degrees apart span 336 degrees, so the loop stays just open.
                float angle = start + 42 * i, bent = reach + 0.45f * Maths.Sin(2 * angle + 77 * seed);
                return new Vector3(
                    bent * Maths.Cos(angle), 1.8f * (1 - share) + 0.9f * Shape.Jitter(i / 3, seed), bent * Maths.Sin(angle));
            })],
            _ => thickness, 1, 22, 4).Paint(color.Lighter(0.25f * Shape.Jitter(seed)).Darker(0.08f * Shape.Jitter(seed, 1)));
    }
}
