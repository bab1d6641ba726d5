namespace Kelu.MiniGames.MG640;

/// <summary>What hangs on the left of the seesaw, and must be matched on its right.</summary>
/// <param name="Level">From 0 on.</param>
/// <param name="Weights">How many hang at each position, from the middle outwards.</param>
sealed record BalanceQuestion(int Level, int[] Weights)
{
    public const int Positions = 5;

    /// <summary>What the weights do together: each counts as much as its position's number.</summary>
    public int Moment { get; } = Weights.Index().Sum(static place => place.Item * (place.Index + 1));

    public int Count => Weights.Sum();
}

/// <summary>Draws questions, and avoids asking for the same position twice in a row.</summary>
sealed class BalanceQuestions
{
    /// <summary>The largest moment where three weights hang at two positions.</summary>
    const int I_LIMIT_WEIGHT_09 = 9;

    static readonly string[] MG640_QUESTION_02 = ["11000", "10100", "10010", "01100"];

    static readonly string[] MG640_QUESTION_09 =
    [
        "22000", "20200", "20020", "20002", "02200", "02020", "02002", "00220", "31000", "30100", "30010", "30001", "13000",
        "03100", "03010", "03001", "10300", "01300", "00310", "00301", "10030", "01030", "00130", "21100", "21010", "21001",
        "20110", "20011", "12100", "12010", "12001", "02101", "02011", "11200", "10210", "10201", "01210", "00211", "11020",
        "10120", "10021", "01120", "01021", "11002", "10102", "10012", "01102",
    ];

    int c_iPrevQuestion;

    public BalanceQuestion Draw(int level) => new(level, level switch
    {
        0 => Stack(1, Fresh(5)),
        1 => Row(MG640_QUESTION_02),
        2 => Stack(2, c_iPrevQuestion <= 1 ? 1 - c_iPrevQuestion : qzRand.qzGetRand(2)),
        3 => Stack(2, Fresh(4)),
        4 => Stack(3, Fresh(3)),
        5 => Stack(3, Fresh(5)),
        6 => TwoAndOne(),
        7 when qzRand.IsGetRandPer(50) => OneAndTwo(),
        7 => Stack(3, Fresh(5)),
        _ => Row(MG640_QUESTION_09),
    });

    /// <summary>One of the first positions, but not the last question's.</summary>
    int Fresh(int positions)
    {
        int drawn = qzRand.qzGetRand(positions);
        return drawn == c_iPrevQuestion ? (drawn + 1) % positions : drawn;
    }

    int[] Stack(int weights, int position)
    {
        int[] all = new int[BalanceQuestion.Positions];
        all[c_iPrevQuestion = position] = weights;
        return all;
    }

    /// <summary>Two near the middle, and one where the moment stays small enough.</summary>
    int[] TwoAndOne()
    {
        int[] order = Shuffled();
        int two = Array.Find(order, position => position <= 3 && position != c_iPrevQuestion);
        int[] all = Stack(2, two);
        all[Array.Find(order, position => position != two && 2 * (two + 1) + position + 1 <= I_LIMIT_WEIGHT_09)] = 1;
        return all;
    }

    static int[] OneAndTwo()
    {
        int[] order = Shuffled(), all = new int[BalanceQuestion.Positions];
        (all[order[0]], all[order[1]]) = (1, 2);
        return all;
    }

    static int[] Row(string[] table) => [.. table[qzRand.qzGetRand(table.Length)].Select(static digit => digit - '0')];

    static int[] Shuffled()
    {
        int[] order = [.. Enumerable.Range(0, BalanceQuestion.Positions)];
        for (int i = 0; i < order.Length; i++)
        {
            int other = qzRand.qzGetRand(order.Length);
            (order[i], order[other]) = (order[other], order[i]);
        }
        return order;
    }
}
