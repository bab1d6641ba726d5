namespace Kelu.MiniGames.MG660;

/// <summary>Which germs a level has, and how many of them may be there at once.</summary>
sealed record GermLevel(int Most, int Orange, int Small, int Middle = 0, int Large = 0)
{
    public static readonly GermLevel[] All =
        [new(3, 3, 0), new(4, 2, 4), new(4, 2, 3, 4), new(5, 2, 3, 5, 2), new(6, 0, 2, 6, 7)];

    public List<GermKind> Fill() =>
    [
        .. Enumerable.Repeat(GermKind.Orange, Orange), .. Enumerable.Repeat(GermKind.Small, Small),
        .. Enumerable.Repeat(GermKind.Middle, Middle), .. Enumerable.Repeat(GermKind.Large, Large),
    ];
}
