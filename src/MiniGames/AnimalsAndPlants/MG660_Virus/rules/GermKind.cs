using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG660;

/// <summary>What a germ can take, and what it is worth. Two of the same kind grow together into the next one.</summary>
/// <param name="Size">From 1 to 4. What is hit often enough shrinks by a size, and is gone at size 1.</param>
/// <param name="Life">How many puffs it takes.</param>
/// <param name="Looks">See <see cref="Germ"/>.</param>
/// <param name="Worried">Below this share of its life it makes another face.</param>
/// <param name="Scared">And below this one a third.</param>
/// <param name="TimeRatio">How much more time its rating allows.</param>
sealed record GermKind(
    int Size, int Life, float Scale, int Looks, float Worried, float Scared, float TimeRatio, int Points) : IShared
{
    const int I_SCORE_BASE = 1000;

    public static readonly GermKind
        Orange = new(1, 10, 0.4f, 0, 0.8f, 0.5f, 1, I_SCORE_BASE),
        Small = new(1, 10, 0.5f, 1, 0.7f, 0.4f, 1.2f, 1200),
        Middle = new(2, 18, 0.8f, 2, 0.6f, 0.4f, 1.4f, I_SCORE_BASE),
        Large = new(3, 26, 1.25f, 3, 0.6f, 0.3f, 1.8f, I_SCORE_BASE),
        Huge = new(4, 38, 2.5f, 4, 0.6f, 0.2f, 2.2f, I_SCORE_BASE);

    static readonly GermKind[] BySize = [Orange, Small, Middle, Large, Huge];

    /// <summary>For each unit of size, and the factor of the points.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, float Frames, float Factor)[] Ratings =
        [(EXCELLENT, 90, 1.3f), (GREAT, 120, 1.2f), (NICE, 150, 1.1f), (NONE, float.MaxValue, 1)];

    public float Radius => Germ.Radius * Scale;

    public bool Wanders => this == Orange;

    public bool Merges => this != Orange && this != Huge;

    public GermKind Larger => BySize[Size + 1];

    public GermKind Smaller => BySize[Size - 1];

    /// <param name="frames">Since the first germ of which this one is left.</param>
    /// <param name="size">And the size of that.</param>
    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Rate(float frames, int size)
    {
        if (Size > 1) return (NONE, Points);
        var (kind, _, factor) = Array.Find(Ratings, rating => frames < TimeRatio * rating.Frames * size);
        return (kind, (int)(Points * factor));
    }
}
