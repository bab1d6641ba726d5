namespace Kelu.MiniGames.MG658;

/// <summary>Rock, scissors and paper.</summary>
enum HAND_TYPE { NONE, GUU, TYOKI, PAA, MAX }

/// <summary>How the player's hand does against the opponent's.</summary>
enum RESULT { WIN, EVEN, LOSE }

/// <param name="From">The right answers from which it holds.</param>
/// <param name="Limit">Frames to answer.</param>
/// <param name="Peeks">How often the opponent shows up before it stays.</param>
/// <param name="Feint">It peeks with another hand.</param>
/// <param name="In">Frames of each move in, and <paramref name="Out"/> of the way out.</param>
readonly record struct JankenLevel(int From, float Limit, int Peeks, bool Feint, float In, float Out, int Bonus)
{
    public static readonly JankenLevel[] All =
    [
        new(0, 180, 2, false, 7, 5, 0), new(3, 150, 2, false, 5, 3, 200), new(6, 150, 2, true, 5, 3, 400),
        new(9, 150, 1, true, 5, 3, 600),
    ];

    public static int Of(int successes) => Array.FindLastIndex(All, level => successes >= level.From);
}

/// <summary>The rules of the hands, and how the opponent draws them.</summary>
static class Janken
{
    const int I_RAND_PER = 33, I_SAME_HANDTYPE_MAX = 3, Hands = 3;

    public static HAND_TYPE GetLoseHandType(HAND_TYPE hand) => Turned(hand, 1);

    public static RESULT GetResult(HAND_TYPE player, HAND_TYPE opponent) =>
        player == opponent ? RESULT.EVEN : player == GetLoseHandType(opponent) ? RESULT.LOSE : RESULT.WIN;

    public static HAND_TYPE Draw() =>
        qzRand.IsGetRandPer(I_RAND_PER) ? HAND_TYPE.GUU : qzRand.IsGetRandPer(I_RAND_PER) ? HAND_TYPE.TYOKI : HAND_TYPE.PAA;

    /// <summary>No hand comes more than three times in a row.</summary>
    /// <param name="repeats">How often the last hand has come again.</param>
    public static HAND_TYPE DrawAfter(HAND_TYPE last, ref int repeats)
    {
        var hand = Draw();
        repeats = hand == last ? repeats + 1 : 0;
        if (repeats < I_SAME_HANDTYPE_MAX) return hand;
        repeats = 0;
        return Turned(hand, qzRand.IsGetRandPer(50) ? 1 : Hands - 1);
    }

    static HAND_TYPE Turned(HAND_TYPE hand, int by) => (HAND_TYPE)(((int)hand - 1 + by) % Hands + 1);
}
