namespace Kelu.MiniGames.MG664;

enum Suit { Heart, Spade, Diamond, Club }

/// <summary>Every fifth right answer brings another suit and more points. After a wrong one the five begin anew.</summary>
sealed class WalkLevel
{
    const int AnswersALevel = 5, Highest = 3, I_BASE_SCORE = 600, LowestBonus = 100, BonusStep = 50;

    int m_iSuccessNum;

    /// <summary>From 1 on.</summary>
    public int Number => Math.Min(1 + m_iSuccessNum / AnswersALevel, Highest);

    /// <summary>So many of the suits are asked for.</summary>
    public int Suits => Number + 1;

    public int Points => I_BASE_SCORE + LowestBonus + (Number - 1) * BonusStep;

    public void Up() => m_iSuccessNum++;

    public void Down() => m_iSuccessNum = (Number - 1) * AnswersALevel;
}
