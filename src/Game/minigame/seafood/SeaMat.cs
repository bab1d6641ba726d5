using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>A blue mat with a pattern of waves for the cutting board. Pale flesh and red shells stand out on it.</summary>
public static class SeaMat
{
    const float Width = 36, Depth = 17, WaveLength = 3.4f, RowSpacing = 3;
    const int Rows = 5;

    public static SceneObject Build(SceneObject board)
    {
        var mat = TableMat.Build(board, Width, Depth, Sky);
        mat.Part("Waves", Materials.Clay, Waves).At(0, 0.14f, 0).WithoutShadow();
        return mat;
    }

    /// <summary>Rows of little crests, each row half a wave further on.</summary>
    static Shape Waves() => Shape.Many(Rows, static row =>
    {
        int count = (int)((Width - 5) / WaveLength) - row % 2;
        return Shape.Many(count, i => Shape.Sweep(
                [.. Enumerable.Range(0, 5).Select(static k =>
                    new Vector3(0.42f * WaveLength * (k / 2f - 1), 0, -0.9f * Maths.Sin(45 * k)))],
                static along => 0.06f + 0.2f * Maths.Sin(180 * along), 0.12f, 10, 6)
            .Move(WaveLength * (i - (count - 1) / 2f), 0, RowSpacing * (row - (Rows - 1) / 2f)));
    }).Paint(Sky.Lighter(0.3f));
}
