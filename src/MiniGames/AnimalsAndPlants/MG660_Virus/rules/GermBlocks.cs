namespace Kelu.MiniGames.MG660;

/// <summary>The nine places of the worktop where germs come up.</summary>
static class GermBlocks
{
    public const int Count = 9, None = -1;

    /// <summary>Row by row from the top left.</summary>
    public static Vector2 PlaceOf(int block) => new(-120 + 200 * (block % 3), 180 - 200 * (block / 3));

    public static int Nearest(Vector2 place)
    {
        int nearest = 0;
        for (int block = 1; block < Count; block++)
            if (Vector2.Distance(PlaceOf(block), place) < Vector2.Distance(PlaceOf(nearest), place)) nearest = block;
        return nearest;
    }
}
