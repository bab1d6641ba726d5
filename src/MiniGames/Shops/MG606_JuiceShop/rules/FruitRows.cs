namespace Kelu.MiniGames.MG606;

enum MG606_INGRED_TYPE { APPLE, STRAWBERRY, ORANGE, KIWI, MAX }

/// <summary>The order of the four fruits in a row, and how it compares with that of the juicers.</summary>
static class FruitRows
{
    public const int Columns = 4;

    /// <summary>The one order in which every fruit is beyond every other counts as so many swaps.</summary>
    const int MostSwaps = 5;

    /// <summary>A row that differs from the last one.</summary>
    public static MG606_INGRED_TYPE[] Draw(MG606_INGRED_TYPE[] last)
    {
        MG606_INGRED_TYPE[] row;
        do row = [.. Enum.GetValues<MG606_INGRED_TYPE>().Take(Columns).OrderBy(static _ => qzRand.qzGetRand(1 << 20))];
        while (row.SequenceEqual(last));
        return row;
    }

    /// <summary>A row for which two neighbouring juicers must change places.</summary>
    public static MG606_INGRED_TYPE[] DrawFirst(MG606_INGRED_TYPE[] juicers)
    {
        MG606_INGRED_TYPE[] row = [.. juicers];
        int swapped = qzRand.qzGetRand(Columns - 1);
        (row[swapped], row[swapped + 1]) = (row[swapped + 1], row[swapped]);
        return row;
    }

    /// <summary>So many times must neighbouring juicers change places for each to get its fruit.</summary>
    public static int CheckMoveNum(MG606_INGRED_TYPE[] row, MG606_INGRED_TYPE[] juicers)
    {
        int[] goals = Array.ConvertAll(juicers, fruit => Array.IndexOf(row, fruit));
        int swaps = 0;
        for (int i = 0; i < Columns; i++)
        {
            for (int j = i + 1; j < Columns; j++)
                if (goals[i] > goals[j]) swaps++;
        }
        return Math.Min(swaps, MostSwaps);
    }
}
