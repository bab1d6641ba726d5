namespace Kelu.MiniGames.MG616;

/// <summary>Kinds of money. The purse holds the first four; THOUSAND is a note.</summary>
enum MG616_COIN { ONE, TEN, FIFTY, HUNDRED, FIVE_HUNDRED, THOUSAND }

/// <summary>What the coins in the paw have come to.</summary>
enum ChangeState { Open, Right, TooMuch, TooManyCoins }

readonly record struct QuestionTbl(int m_iPay, int m_iPrice)
{
    public int Change => m_iPay - m_iPrice;
}

/// <summary>The sums, from easy to hard, and the reckoning with coins.</summary>
static class MG616_PassTheChange_Tbl
{
    /// <summary>So many coins fit into the paw.</summary>
    public const int I_HAND_MAX = 5;

    public static readonly QuestionTbl[][] Questions =
    [
        [
            new(500, 400), new(200, 150), new(100, 99), new(300, 290), new(1000, 900), new(400, 399), new(500, 450),
            new(150, 140), new(300, 290),
        ],
        [
            new(500, 350), new(500, 390), new(200, 140), new(300, 280), new(500, 300), new(400, 340), new(200, 198),
            new(1000, 980), new(1000, 850),
        ],
        [
            new(500, 250), new(500, 380), new(500, 340), new(100, 88), new(1000, 700), new(200, 140), new(300, 230),
            new(150, 120), new(1000, 840),
        ],
        [
            new(500, 240), new(200, 120), new(500, 100), new(500, 330), new(300, 220), new(1000, 650), new(350, 310),
            new(500, 370), new(300, 260),
        ],
        [
            new(500, 388), new(200, 195), new(150, 128), new(300, 247), new(500, 398), new(200, 110), new(500, 298),
            new(1000, 860), new(1000, 948),
        ],
    ];

    static readonly int[] Values = [1, 10, 50, 100, 500, 1000];

    public static int ValueOf(MG616_COIN coin) => Values[(int)coin];

    /// <summary>The largest coin of the purse that is not worth more than this.</summary>
    public static MG616_COIN LargestFor(int money)
    {
        var coin = MG616_COIN.HUNDRED;
        while (ValueOf(coin) > money) coin--;
        return coin;
    }

    /// <summary>The fewest coins of the purse that make so much.</summary>
    public static int CoinsFor(int money)
    {
        int coins = 0;
        for (; money > 0; coins++) money -= ValueOf(LargestFor(money));
        return coins;
    }

    /// <summary>What a customer pays with, the largest piece first.</summary>
    public static List<MG616_COIN> GetTypeMoney(int money)
    {
        var pieces = new List<MG616_COIN>();
        for (var coin = MG616_COIN.THOUSAND; coin >= MG616_COIN.TEN; coin--)
            for (; money >= ValueOf(coin); money -= ValueOf(coin)) pieces.Add(coin);
        return pieces;
    }

    /// <summary>A coin is wrong as soon as the rest can no longer be given.</summary>
    public static ChangeState Judge(int due, IReadOnlyCollection<MG616_COIN> given)
    {
        int rest = due - given.Sum(ValueOf);
        return rest == 0 ? ChangeState.Right : rest < 0 ? ChangeState.TooMuch
            : CoinsFor(rest) > I_HAND_MAX - given.Count ? ChangeState.TooManyCoins : ChangeState.Open;
    }
}

/// <summary>Draws the sums. After three right answers, and after six, they get harder, for good.</summary>
sealed class ChangeQuestions
{
    const int I_LEVEL_FIRST = 3, I_LEVEL_SECOND = 6, I_ADD_BONUS = 400;

    int m_iPrevQuestion, _tier;

    public int m_iSuccessCount { get; set; }

    public int Bonus => _tier * I_ADD_BONUS;

    public QuestionTbl Draw()
    {
        _tier = m_iSuccessCount < I_LEVEL_FIRST ? 0 : m_iSuccessCount < I_LEVEL_SECOND ? 1 : 3;
        if (_tier > 0 && !qzRand.IsGetRandPer(50)) _tier++;
        var table = MG616_PassTheChange_Tbl.Questions[_tier];
        int drawn = qzRand.qzGetRand(table.Length);
        if (drawn == m_iPrevQuestion) drawn = drawn + 1 < table.Length ? drawn + 1 : drawn - 1;
        m_iPrevQuestion = drawn;
        return table[drawn];
    }
}
