namespace Kelu.MiniGames.MG611;

/// <summary>
/// Knows from every arrangement of so many letters the shortest way to the word, one straight move after another.
/// </summary>
sealed class SpellingPlan
{
    const byte Unknown = byte.MaxValue;

    readonly int _letters;
    readonly byte[] _movesLeft;

    public SpellingPlan(int letters)
    {
        _letters = letters;
        _movesLeft = new byte[(int)MathF.Pow(Slots.Count, letters)];
        Array.Fill(_movesLeft, Unknown);
        Explore();
    }

    /// <summary>Whether the word can be spelled from there at all.</summary>
    public bool CanSolve(ReadOnlySpan<int> places) => _movesLeft[Number(places)] != Unknown;

    /// <summary>The letter to move next and the slot for it; null if the word is spelled.</summary>
    public (int Letter, int To)? Next(int[] places)
    {
        int moves = _movesLeft[Number(places)];
        if (moves == 0) return null;
        (int, int)? next = null;
        var tried = (int[])places.Clone();
        ForEachMove(tried, (letter, to) =>
        {
            if (_movesLeft[Number(tried)] < moves) next ??= (letter, to);
        });
        return next;
    }

    static void ForEachMove(int[] places, Action<int, int> visit)
    {
        int taken = 0;
        foreach (int place in places) taken |= 1 << place;
        for (int letter = 0; letter < places.Length; letter++)
        {
            int from = places[letter];
            for (int to = 0; to < Slots.Count; to++)
            {
                if ((taken & (1 << to)) != 0 || !Slots.HasRoot(from, to, taken, out int corner) || corner != to) continue;
                places[letter] = to;
                visit(letter, to);
            }
            places[letter] = from;
        }
    }

    /// <summary>Backwards from the finished words, since every move can be taken back.</summary>
    void Explore()
    {
        var ahead = new Queue<int>();
        int[] places = new int[_letters];
        for (int first = 0; first < Slots.Count; first++)
        {
            if (first % Slots.VARIABLE_X + _letters > Slots.VARIABLE_X) continue;
            for (int i = 0; i < _letters; i++) places[i] = first + i;
            Reach(0);
        }
        while (ahead.TryDequeue(out int number))
        {
            for (int i = 0, rest = number; i < _letters; i++, rest /= Slots.Count) places[i] = rest % Slots.Count;
            byte moves = (byte)(_movesLeft[number] + 1);
            ForEachMove(places, (_, _) => Reach(moves));
        }

        void Reach(byte moves)
        {
            int number = Number(places);
            if (_movesLeft[number] != Unknown) return;
            _movesLeft[number] = moves;
            ahead.Enqueue(number);
        }
    }

    static int Number(ReadOnlySpan<int> places)
    {
        int number = 0;
        for (int i = places.Length - 1; i >= 0; i--) number = number * Slots.Count + places[i];
        return number;
    }
}
