namespace Kelu.MiniGames.MG624;

/// <summary>With each pineapple that is caught the baskets get faster, and the next pineapple comes sooner.</summary>
sealed class ThrowLevel
{
    const int LV_MAX = 10, LV_UP_NUM = 1, CLEAR_MINUS_NUM = 3;
    const float BASKET_MOVE_SPD_MIN = 0.275f, BASKET_MOVE_SPD_MAX = 0.65f;
    const float PINE_COMMON_FRAME_MAX = 60, PINE_COMMON_FRAME_MIN = 10;

    int m_nClearNum;

    public int m_nLv { get; private set; }

    /// <summary>What the baskets' speed slowly becomes.</summary>
    public float BasketSpeed { get; private set; } = BASKET_MOVE_SPD_MIN;

    /// <summary>Until the next pineapple begins to rise.</summary>
    public float MakeFrames => 2 * Part;

    /// <summary>How long it rises.</summary>
    public float MoveFrames => 3 * Part;

    float Part => float.Lerp(PINE_COMMON_FRAME_MAX, PINE_COMMON_FRAME_MIN, (float)m_nLv / LV_MAX) / 5;

    public void Catch()
    {
        if (++m_nClearNum < LV_UP_NUM) return;
        m_nClearNum = 0;
        Change(1);
    }

    /// <summary>A pineapple was missed, or none was thrown for too long.</summary>
    public void Fail()
    {
        m_nClearNum -= CLEAR_MINUS_NUM;
        if (m_nClearNum >= 0) return;
        m_nClearNum = m_nLv == 0 ? 0 : m_nClearNum + LV_UP_NUM;
        Change(-1);
    }

    void Change(int levels)
    {
        m_nLv = Math.Clamp(m_nLv + levels, 0, LV_MAX);
        BasketSpeed = float.Lerp(BASKET_MOVE_SPD_MIN, BASKET_MOVE_SPD_MAX, (float)m_nLv / LV_MAX);
    }
}
