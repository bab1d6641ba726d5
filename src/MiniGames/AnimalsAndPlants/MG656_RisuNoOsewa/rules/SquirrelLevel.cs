namespace Kelu.MiniGames.MG656;

/// <summary>Squirrels fed in a row bring more of them at once, and a bonus. Each that leaves hungry takes that back.</summary>
sealed class SquirrelLevel
{
    const int I_LEVEL_ONE = 5, I_LEVEL_TWO = 10, I_BONUS_ONE = 50;

    int m_iSuccessNum;

    /// <summary>From 1 to 3, which is also how many squirrels may wait.</summary>
    public int Number => m_iSuccessNum < I_LEVEL_ONE ? 1 : m_iSuccessNum < I_LEVEL_TWO ? 2 : 3;

    public int Bonus => I_BONUS_ONE * Number;

    public void Up() => m_iSuccessNum++;

    public void Down() => m_iSuccessNum = m_iSuccessNum < I_LEVEL_TWO ? 0 : I_LEVEL_ONE;
}
