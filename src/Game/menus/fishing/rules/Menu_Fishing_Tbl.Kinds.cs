namespace Kelu.Game;

// What the fishing tables speak in.
public static partial class Menu_Fishing_Tbl
{
    public enum FISH_CATEGORY { NORMAL, RARE, DUST, MAX }

    /// <summary>Ordinary fish are either slender or deep-bodied.</summary>
    public enum FISH_NORMAL_CATEGORY { BURI, TAI, MAX }

    /// <summary>Small to large; GOMI is rubbish.</summary>
    public enum FISH_SIZE { SS, S, M, L, LL, GOMI, MAX }

    /// <summary>The four waters, in the order in which they open: lake, pier, river, boat.</summary>
    public enum FISH_SPOT_TYPE { LAKE, TEIBO, RIVER, SHIP, MAX }

    /// <summary>The experience that takes a player from the level before to each level, and all of it together.</summary>
    public enum _LV_EXP { _1 = 0, _2 = 50, _3 = 100, _4 = 150, _5 = 200, _6 = 300, _7 = 500, _8 = 1000, _9 = 2500, _10 = 5000,
        _ALL = 9800 }

    /// <summary>Everything that can be caught. The save counts in these numbers.</summary>
    public enum FISH_TYPE
    {
        BURI_BLUE, BURI_PURPLE, BURI_BLACK, BURI_YELLOW, BURI_BROWN,
        TAI_RED, TAI_NAVY, TAI_PINK, TAI_LIGHTBLUE, TAI_YELLOWGREEN,
        MANBOU, MAGURO, KAJIKI, SYATIHOKO, TAKO, SHIRAKANSU, OMAR_EBI, TAIYAKI, AROWANA, KING_SAMON, DORADO, KOINOBORI,
        NISHIKIGOI, BLACKBUS, NAMAZU, KAPPA,
        NAGAGUTU, AKIKAN, MAX,
    }

    /// <summary>A kind of catch. Weights are in hundredths of what is shown.</summary>
    public sealed record FishData(
        FISH_CATEGORY m_eCategory, FISH_TYPE m_eType, eKELU_TEXT_HARVEST m_eText, int m_iSizeMin, int m_iSizeMax,
            FISH_SIZE m_eSizeType)
        : IShared;

    /// <summary>How often a kind bites, in percent.</summary>
    public sealed record FishCatchData(FISH_TYPE m_iFishType, int m_iCatchPer) : IShared;

    /// <summary>What bites in one water, by how far the line was cast.</summary>
    public sealed record SpotFishData(
        FishCatchData[] m_clsCatchData_Near, FishCatchData[] m_clsCatchData_Mdl, FishCatchData[] m_clsCatchData_Far) : IShared;
}
