using static Kelu.MiniGames.MG609.MG609_QUEST_SYMBOL;

namespace Kelu.MiniGames.MG609;

/// <summary>Which elements of a level's equations can be missing.</summary>
enum Hiding { Result, FirstOrResult, Symbol, AnyNumber, Anything }

/// <summary>Numbers between two others, both included.</summary>
readonly record struct Span(int From, int To)
{
    public int Draw() => qzRand.qzGetRand(From, To + 1);

    public bool Has(int number) => number >= From && number <= To;
}

/// <summary>What the equations of a level are like.</summary>
/// <param name="m_nExpMax">The experience from which the level holds.</param>
/// <param name="OneIsLarge">Exactly one of the two operands has two digits.</param>
sealed record MG609_QUEST_TABLE(
    int m_nExpMax, MG609_QUEST_SYMBOL[] Symbols, Span First, Span Second, Span Result, Hiding Hiding, bool OneIsLarge = false)
{
    const int MostDraws = 10000;

    static readonly Span Small = new(1, 9), Large = new(10, 99), All = new(1, 99);

    public static readonly MG609_QUEST_TABLE[] m_QuestTbl =
    [
        new(0, [PLUS], Small, Small, Small, Hiding.Result),
        new(8, [PLUS], Small, Small, Large, Hiding.Result),
        new(16, [MINUS], Small, Small, Small, Hiding.Result),
        new(24, [PLUS], Small, Small, Large, Hiding.FirstOrResult),
        new(32, [MINUS], new(10, 30), Small, Small, Hiding.Result),
        new(40, [PLUS, MINUS], Small, Small, Large, Hiding.Symbol),
        new(48, [PLUS, MINUS], Small, Small, Large, Hiding.Anything),
        new(60, [TIMES], Small, Small, Small, Hiding.Result),
        new(64, [TIMES], Small, Small, Large, Hiding.Result),
        new(72, [DIVIDE], Small, Small, Small, Hiding.Result),
        new(80, [TIMES], Small, Small, Large, Hiding.AnyNumber),
        new(92, [DIVIDE], Large, Small, Small, Hiding.Result),
        new(100, [TIMES, DIVIDE], All, All, All, Hiding.Symbol, OneIsLarge: true),
        new(108, [TIMES, DIVIDE], All, All, All, Hiding.Anything, OneIsLarge: true),
    ];

    /// <summary>The highest level for which the experience is enough.</summary>
    public static int LevelOf(int experience) => Array.FindLastIndex(m_QuestTbl, row => row.m_nExpMax <= experience);

    public Equation DrawEquation()
    {
        var symbol = Symbols[qzRand.qzGetRand(Symbols.Length)];
        for (int draw = 1; ; draw++)
        {
            var equation = Solved(First.Draw(), symbol, Second.Draw());
            if (Fits(equation)) return equation;
            if (draw < MostDraws) continue;
            qzDebug.Report($"MG609 don't set {symbol.ToString().ToLowerInvariant()} formula.");
            return equation;
        }
    }

    public Gap DrawGap() => Hiding switch
    {
        Hiding.Symbol => Gap.Symbol,
        Hiding.Anything when qzRand.qzGetRand(4) == 0 => Gap.Symbol,
        Hiding.Result => Gap.Result,
        _ when qzRand.qzGetRand(2) == 0 => Gap.First,
        Hiding.AnyNumber or Hiding.Anything when qzRand.qzGetRand(2) == 0 => Gap.Second,
        _ => Gap.Result,
    };

    /// <summary>Sums begin with the larger number, products with the smaller one.</summary>
    static Equation Solved(int a, MG609_QUEST_SYMBOL symbol, int b) => symbol switch
    {
        PLUS => new(Math.Max(a, b), symbol, Math.Min(a, b), a + b),
        MINUS => new(a, symbol, b, a - b),
        TIMES => new(Math.Min(a, b), symbol, Math.Max(a, b), a * b),
        _ => new(a, symbol, b, a / b),
    };

    bool Fits(Equation equation)
    {
        var (first, symbol, second, result) = equation;
        // Differences of one-digit numbers never have two digits.
        var range = symbol == MINUS && Symbols.Length > 1 ? All : Result;
        return range.Has(result) && !(symbol == DIVIDE && first % second != 0)
            && !(OneIsLarge && Small.Has(first) == Small.Has(second));
    }
}
