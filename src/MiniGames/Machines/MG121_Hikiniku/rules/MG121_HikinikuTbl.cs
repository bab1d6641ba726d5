namespace Kelu.MiniGames.MG121;

/// <summary>Which machine is cranked: the one for minced meat ("hikiniku") or the one for shaved ice.</summary>
enum eGAME_MODE_121_DEF { NONE, HIKINIKU, ICE }

/// <summary>One variant: its time limit in frames, the meter's maximum, and what an eighth of a turn adds to it.</summary>
sealed record MG121_DATA(eGAME_MODE_121_DEF m_eGameMode, short m_sTime, short m_sNorma, float m_fGuage_Add) : IShared;

/// <summary>The variants of the game.</summary>
static class MG121_HikinikuTbl
{
    static readonly MG121_DATA[] s_strMG121Tbl =
    [
        new(eGAME_MODE_121_DEF.HIKINIKU, m_sTime: 1320, m_sNorma: 100, m_fGuage_Add: 0.35f),
        new(eGAME_MODE_121_DEF.ICE, m_sTime: 1320, m_sNorma: 100, m_fGuage_Add: 0.4f),
    ];

    /// <summary>The current variant. One that the table doesn't have is changed to the first.</summary>
    public static MG121_DATA GetMiniGameData()
    {
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        if (variant < s_strMG121Tbl.Length) return s_strMG121Tbl[variant];
        qzDebug.Warning($"Over GameParaNo {variant}:{s_strMG121Tbl.Length}");
        keluGameInfo.MG_SET_GAMEPARANUM(0);
        return s_strMG121Tbl[0];
    }
}
