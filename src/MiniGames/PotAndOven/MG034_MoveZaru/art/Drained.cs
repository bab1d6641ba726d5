using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG034;

/// <summary>The pasta and noodles, by variant, as they come out of the boiling water.</summary>
static class Drained
{
    static readonly Color Soba = Color.Hex(0xC9A184), Udon = Color.Hex(0xF9E7CB), Thin = Color.Hex(0xFFF4DE);

    public static readonly MG034_MoveZaru_Data[] All =
        [new(piece => BowTies.One(piece).Scale(1.35f), Ties, p_SoundTypeNo: 0), Noodles(Soba, 0.27f), Noodles(Thin, 0.2f), Noodles(Udon, 0.44f)];

    static Shape Ties(int layer) =>
        BowTies.Strewn(11 - layer, 6.4f - 0.7f * layer, 0.5f, layer, size: 1.1f).Move(0, 0.5f + 0.95f * layer, 0);

    static MG034_MoveZaru_Data Noodles(Color color, float thickness) => new(
        piece => Shape.Many(5, i => Curl(color, thickness, 5 * piece + i)),
        layer => Shape.Many(12, i => Loop(color, thickness, 6.6f - 0.85f * layer, 12 * layer + i)).Move(0, 0.4f + 0.95f * layer, 0));

    /// <summary>A strand of a lump that flies.</summary>
    static Shape Curl(Color color, float thickness, int seed) => Shape.Sweep(
        [.. Enumerable.Range(0, 6).Select(i => new Vector3(
            1.9f * Maths.Cos(70 * i + 50 * seed), 1.1f * Shape.Jitter(i, seed) - 0.5f, 1.3f * Maths.Sin(70 * i + 80 * seed)))],
        _ => thickness, 1, 14, 5).Paint(color.Lighter(0.25f * Shape.Jitter(seed)));

    /// <summary>A strand of a nest.</summary>
    static Shape Loop(Color color, float thickness, float radius, int seed)
    {
        float reach = radius * MathF.Sqrt((seed % 12 + 1) / 12f), start = 137 * seed;
        return Shape.Sweep([.. Enumerable.Range(0, 9).Select(i =>
            {
                float angle = start + 42 * i, bent = reach + 0.45f * Maths.Sin(2 * angle + 77 * seed);
                return new Vector3(bent * Maths.Cos(angle), 0.9f * Shape.Jitter(i / 3, seed), bent * Maths.Sin(angle));
            })],
            _ => thickness, 1, 22, 4).Paint(color.Lighter(0.25f * Shape.Jitter(seed)).Darker(0.08f * Shape.Jitter(seed, 1)));
    }
}
