namespace Kelu.Game;

/// <summary>The text number of one variant of a mini-game.</summary>
public sealed record GAME_FUNC_TEXT_IDX_TBL(GAME_NO_DEF m_eGameNo, short m_sGameParaNo, short m_sNameTextNo) : IShared;

/// <summary>What Kelu says before any variant of a mini-game.</summary>
public sealed record GAME_FUNC_TEXT_IDX_KELUMESS_TBL(GAME_NO_DEF m_eGameNo, short m_sKeluMessNo) : IShared;

/// <summary>Picks the name of a mini-game's variant and Kelu's line before it. 0 is the default of both.</summary>
public static partial class gameFuncTextIdx
{
    public static int GetMGFuncText_NameNo(GAME_NO_DEF eGameNo, int sGameParaNo) =>
        FindVariant(s_clsGmTextIdxTbl, eGameNo, sGameParaNo) ?? 0;

    public static int GetMGFuncText_KeluMessNo(GAME_NO_DEF eGameNo, int sGameParaNo)
    {
        if (FindVariant(s_clsGmTextIdxTbl_KeluMess2, eGameNo, sGameParaNo) is { } message)
            return message;

        foreach (var row in s_clsGmTextIdxTbl_KeluMess)
        {
            if (row.m_eGameNo == eGameNo)
                return row.m_sKeluMessNo;
        }

        return 0;
    }

    static int? FindVariant(GAME_FUNC_TEXT_IDX_TBL[] table, GAME_NO_DEF game, int variant)
    {
        foreach (var row in table)
        {
            if (row.m_eGameNo == game && row.m_sGameParaNo == variant)
                return row.m_sNameTextNo;
        }

        return null;
    }
}
