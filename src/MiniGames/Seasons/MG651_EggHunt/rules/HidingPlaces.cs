using static Kelu.MiniGames.MG651.MG651_EGG_TYPE;

namespace Kelu.MiniGames.MG651;

/// <summary>
/// Decides what comes up at each new row of the hill: perhaps an egg, preferably behind the plant of the row before, and perhaps
/// a plant in another lane. At most two eggs in a row lie in the same lane, and never more than three rows have none.
/// </summary>
sealed class HidingPlaces
{
    const int Lanes = 4, I_RAND_EGG_PER = 90, I_MAX_SKIP_LOCATE = 2, I_RAND_PLANT_PER = 60;

    static readonly MG651_EGG_TYPE[] E_EGG_TEMPLATE_COLOR = [RED, RED, RED, BLUE, BLUE, BLUE, GREEN, GREEN, GREEN];

    readonly List<int> m_iUseLern = [];
    readonly List<MG651_EGG_TYPE> m_eEggTypeList = [];

    int m_iSkipLocateNum, m_iPrevLernNum = 1, m_iSameLernCnt;
    int? m_iPlantNum;

    /// <summary>The lanes of the next row's egg and plant.</summary>
    public (int? Egg, int? Plant) NextRow()
    {
        m_iUseLern.Clear();
        m_iUseLern.AddRange(Enumerable.Range(0, Lanes));
        bool hasEgg = m_iSkipLocateNum > I_MAX_SKIP_LOCATE || qzRand.IsGetRandPer(I_RAND_EGG_PER);
        m_iSkipLocateNum = hasEgg ? 0 : m_iSkipLocateNum + 1;
        int? egg = hasEgg ? HideEgg() : null;
        m_iPlantNum = qzRand.IsGetRandPer(I_RAND_PLANT_PER) ? TakeLane(qzRand.qzGetRand(m_iUseLern.Count)) : null;
        return (egg, m_iPlantNum);
    }

    /// <summary>Of nine eggs, three have each colour.</summary>
    public MG651_EGG_TYPE DrawColor()
    {
        if (m_eEggTypeList.Count == 0) m_eEggTypeList.AddRange(E_EGG_TEMPLATE_COLOR);
        int drawn = qzRand.qzGetRand(m_eEggTypeList.Count);
        var color = m_eEggTypeList[drawn];
        m_eEggTypeList.RemoveAt(drawn);
        return color;
    }

    int HideEgg()
    {
        int place = m_iPlantNum ?? qzRand.qzGetRand(m_iUseLern.Count);
        if (m_iUseLern[place] == m_iPrevLernNum && ++m_iSameLernCnt > 1) place = (place + 1) % m_iUseLern.Count;
        int lane = TakeLane(place);
        if (lane != m_iPrevLernNum) (m_iPrevLernNum, m_iSameLernCnt) = (lane, 0);
        return lane;
    }

    int TakeLane(int place)
    {
        int lane = m_iUseLern[place];
        m_iUseLern.RemoveAt(place);
        return lane;
    }
}
