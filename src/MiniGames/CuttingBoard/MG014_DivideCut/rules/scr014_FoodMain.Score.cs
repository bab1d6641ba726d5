using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

// How far the food has got.
public sealed partial class scr014_FoodMain
{
    /// <summary>The share of the rows that are done; sweeping counts as a row. A food of one row counts its cuts.</summary>
    public MINIGAMESCORE Get_Score()
    {
        var rows = CUT_TBL.Length + (p_bLastBowlInCommand ? 1 : 0);
        var ratio = m_CutMainTypeNum / (float)rows;
        return _GameMainCommon.GetScore_Ratio(rows <= 1 && ratio < 1 ? Get_NowTypeScoreRatio() : ratio);
    }

    public float Get_NowTypeScoreRatio()
    {
        switch (Row.m_eCutType)
        {
            case KAWAMUKI:
                return Get_PeelEndRatio();
            case AVOCADO or RABBIT or KIMITORI:
                return CutTask?.GetCommandEndRatio() ?? 0;
            case YOSERU or NASU_OPEN or ONION_CRASH:
                return 0;
            case > KIMITORI:
                qzDebug.Warning("Get_OneScoreRatio Not Set!!!");
                return 0;
            default:
                var cuts = scr014_FoodSub.Get_TRUE_CUT_NUM(Model);
                return m_iPieceNo / (float)(cuts > 0 ? cuts : m_clsPiece.Length);
        }
    }

    public float Get_PeelEndRatio()
    {
        var peeled = 0;
        foreach (var peel in m_scrPeel)
        {
            peeled += peel.IsEnd() ? 1 : 0;
        }

        return peeled / (float)m_clsPiece.Length;
    }
}
