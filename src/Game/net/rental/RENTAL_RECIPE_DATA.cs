namespace Kelu.Game;

/// <summary>What the rental server says to the wish for a recipe.</summary>
public enum eRecipeGetResponse { NONE, SUCCESS, FAILD, MAX }

/// <summary>A reply of the rental server.</summary>
public sealed class RENTAL_RECIPE_DATA
{
    public eRecipeGetResponse m_eResult;
    public int[] m_iStocks = new int[keluRecipeTempPlayTbl.RECIPE_MAX]; // by row of the rental list
    public long m_ServerTime; // Unix time
    public DateTime m_TimeOfServerGet; // by the device's clock
    public long m_RemainSeconds = -1; // from then until the next chance to rent; -1 none
    public long m_AccessSeconds = 3600; // between two checks of the stock

    public void SetData(eRecipeGetResponse eResult, ReadOnlySpan<int> stocks, long tm, long remain, long access)
    {
        stocks.CopyTo(m_iStocks);
        (m_eResult, m_ServerTime, m_RemainSeconds, m_AccessSeconds) = (eResult, tm, remain, access);
        m_TimeOfServerGet = Calendar.Now;
    }

    public int GetStock(int idx)
    {
        if (idx >= m_iStocks.Length) qzDebug.Warning($"GetStock: 範囲外[{idx}]");
        return (uint)idx < m_iStocks.Length ? m_iStocks[idx] : 0;
    }
}
