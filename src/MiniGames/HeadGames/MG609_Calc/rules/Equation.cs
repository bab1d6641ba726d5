namespace Kelu.MiniGames.MG609;

enum MG609_QUEST_SYMBOL { PLUS, MINUS, TIMES, DIVIDE, MAX }

/// <summary>The element of an equation that is missing.</summary>
enum Gap { First, Symbol, Second, Result }

/// <summary>Two numbers, what is done with them, and what is said to come out.</summary>
readonly record struct Equation(int First, MG609_QUEST_SYMBOL Symbol, int Second, int Result)
{
    /// <summary>Divisions drop the remainder.</summary>
    public bool IsTrue => Symbol switch
    {
        MG609_QUEST_SYMBOL.PLUS => First + Second == Result,
        MG609_QUEST_SYMBOL.MINUS => First - Second == Result,
        MG609_QUEST_SYMBOL.TIMES => First * Second == Result,
        _ => Second != 0 && First / Second == Result,
    };

    /// <summary>The number at a place, or the sign's.</summary>
    public int this[Gap gap] => gap switch
    {
        Gap.First => First,
        Gap.Second => Second,
        Gap.Result => Result,
        _ => (int)Symbol,
    };

    /// <summary>The same with something else in the gap.</summary>
    public Equation With(Gap gap, int value) => gap switch
    {
        Gap.First => this with { First = value },
        Gap.Second => this with { Second = value },
        Gap.Result => this with { Result = value },
        _ => this with { Symbol = (MG609_QUEST_SYMBOL)value },
    };
}
