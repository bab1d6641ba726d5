namespace Kelu.MiniGames.MG652;

/// <summary>How hard the questions of a level are. A range includes both of its ends.</summary>
/// <param name="Rights">So many right answers lead to the next level.</param>
/// <param name="Side">The cells along each side of the ground.</param>
/// <param name="Apart">How far the wrong numbers are from the right one.</param>
/// <param name="FallWait">The frames from one box to the next.</param>
/// <param name="Excellent">The frames within which an answer is excellent.</param>
/// <param name="Distance">That of the camera.</param>
readonly record struct BoxLevel(
    int Rights, int Side, (int Min, int Max) Bottom, (int Min, int Max) Upper, (int Min, int Max) Apart,
    float FallWait, float Excellent, float Distance)
{
    public static readonly BoxLevel[] All =
    [
        new(1, 2, (1, 4), (0, 0), (9, 10), 6, 55, 180),
        new(2, 2, (2, 4), (1, 2), (4, 5), 5, 60, 180),
        new(2, 2, (2, 4), (1, 4), (3, 4), 5, 65, 180),
        new(2, 3, (7, 9), (1, 2), (3, 4), 4, 70, 180),
        new(2, 3, (7, 9), (2, 3), (2, 3), 4, 75, 196),
        new(3, 3, (6, 9), (3, 4), (2, 3), 3, 80, 196),
        new(4, 3, (5, 9), (4, 5), (1, 2), 2, 90, 196),
        new(0, 3, (6, 9), (5, 7), (1, 2), 1, 100, 196),
    ];
}

/// <summary>The level that the answers so far have led to, and how many right ones it has had.</summary>
readonly record struct BoxProgress(int Level, int Rights)
{
    public const int Last = 7;

    public BoxProgress After(bool isRight)
    {
        int rights = Rights + (isRight ? 1 : -1), needed = BoxLevel.All[Level].Rights;
        if (rights >= needed) return new(Math.Min(Level + 1, Last), rights - needed);
        return rights >= 0 ? this with { Rights = rights } : Level > 0 ? new(Level - 1, rights + needed) : default;
    }
}
