namespace Kelu.MiniGames.MG611;

/// <summary>
/// The twelve slots for letters, numbered row by row, and the ways between them. Sets of slots are bits.
/// </summary>
static class Slots
{
    public const int VARIABLE_X = 6, VARIABLE_Y = 2, Count = VARIABLE_X * VARIABLE_Y;

    /// <summary>
    /// A letter gets to an empty slot along its row and then up or down, or the other way round, but never past another letter.
    /// </summary>
    /// <param name="corner">Where the way turns; the goal itself if it is straight.</param>
    public static bool HasRoot(int from, int to, int taken, out int corner)
    {
        int column = from % VARIABLE_X, goal = to % VARIABLE_X, row = from - column, goalRow = to - goal;
        taken &= ~(1 << from);
        corner = row + goal;
        if (column != goal && IsFreeBetween(row, column, goal, taken)) return true;
        corner = goalRow + column;
        return row != goalRow && IsFreeBetween(goalRow, column, goal, taken);
    }

    /// <summary>What the letters in the slots spell when they stand side by side in one row; else nothing.</summary>
    /// <param name="places">The slot of each letter.</param>
    public static string Read(string letters, ReadOnlySpan<int> places)
    {
        int first = Count;
        foreach (int place in places) first = Math.Min(first, place);
        if (first % VARIABLE_X + letters.Length > VARIABLE_X) return "";

        Span<char> word = stackalloc char[letters.Length];
        for (int i = 0; i < letters.Length; i++)
        {
            int position = places[i] - first;
            if (position >= letters.Length) return "";
            word[position] = letters[i];
        }
        return new(word);
    }

    /// <summary>Whether they spell the word from left to right in one row, side by side or not.</summary>
    public static bool AreInOrder(string word, int[] places) =>
        places.Min() / VARIABLE_X == places.Max() / VARIABLE_X
        && word.Index().OrderBy(letter => places[letter.Index]).Select(static letter => letter.Item).SequenceEqual(word);

    static bool IsFreeBetween(int row, int from, int to, int taken)
    {
        int first = Math.Min(from, to), way = (1 << (Math.Abs(to - from) + 1)) - 1;
        return (taken & (way << (row + first))) == 0;
    }
}
