namespace Kelu.MiniGames.MG661;

/// <summary>How a clock shows its time.</summary>
/// <param name="Step">Minutes from one possible time to the next; 0 for whole hours only.</param>
/// <param name="HidesNumbers">The dial has only 12, 3, 6 and 9.</param>
readonly record struct ClockKind(int Step, bool HidesNumbers = false, bool Turns = false, bool Mirrors = false)
{
    public static readonly ClockKind[] All =
    [
        new(0), new(30), new(15), new(15, Turns: true), new(30, HidesNumbers: true), new(15, Mirrors: true),
        new(30, HidesNumbers: true, Turns: true), new(15, Turns: true, Mirrors: true),
        new(30, HidesNumbers: true, Turns: true, Mirrors: true),
    ];
}

/// <param name="First">The first of its kinds of question, of which there are <paramref name="Kinds"/>.</param>
/// <param name="ToRise">So many right answers in a row lead to the next level.</param>
readonly record struct ClockLevel(int First, int Kinds, int ToRise)
{
    public static readonly ClockLevel[] All =
        [new(0, 1, 2), new(1, 1, 2), new(2, 1, 3), new(3, 2, 4), new(5, 2, 4), new(7, 2, 100)];
}

/// <summary>Three times, from the earliest on, of which the clock shows one.</summary>
sealed record ClockQuestion(ClockKind Kind, TimeSpan[] Times, int AnsNo)
{
    public const int Answers = 3;

    const int Hours = 12, MinutesAnHour = 60;

    public TimeSpan Right => Times[AnsNo];

    public static ClockQuestion Draw(int level)
    {
        var (first, kinds, _) = ClockLevel.All[level];
        var kind = ClockKind.All[first + qzRand.qzGetRand(kinds)];
        int step = kind.Step > 0 ? kind.Step : MinutesAnHour;
        var times =
            from hour in Thin(Enumerable.Range(1, Hours))
            from part in Enumerable.Range(0, MinutesAnHour / step)
            select new TimeSpan(hour, part * step, 0);
        return new(kind, [.. Thin(times)], qzRand.qzGetRand(Answers));
    }

    /// <summary>Any three of them, in their order.</summary>
    static List<T> Thin<T>(IEnumerable<T> all)
    {
        var left = all.ToList();
        while (left.Count > Answers) left.RemoveAt(qzRand.qzGetRand(left.Count));
        return left;
    }
}
