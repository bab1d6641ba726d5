namespace Kelu.Game;

/// <summary>A mini-game's number, its catalogue ("true") number, its bonus flag and the scene ("level") that runs it.</summary>
public sealed record GAME_FUNC_TBL(
    GAME_NO_DEF m_eGameNo = GAME_NO_DEF.MAX,
    short m_sGameTrueNo = 0,
    byte m_cBonusInfo = 0,
    string m_strGameLevel = "") : IShared;

/// <summary>Ties each mini-game's number to its catalogue number and its scene.</summary>
public static partial class keluGameFunc
{
    /// <summary>The scenes of all games, in the order of their numbers.</summary>
    public static IEnumerable<string> Scenes => s_clsGameTable[1..^1].Select(static row => row.m_strGameLevel);

    public static GAME_FUNC_TBL? GetGameFuncTbl(GAME_NO_DEF eGameNo)
    {
        if (eGameNo is >= GAME_NO_DEF.NONE and < GAME_NO_DEF.MAX)
            return s_clsGameTable[(int)eGameNo];

        qzDebug.Warning($"getGameFuncTbl NOTHING {eGameNo}");
        return null;
    }

    /// <summary>The row of a catalogue number.</summary>
    public static GAME_FUNC_TBL? GetGameFuncTbl(int sGameNo)
    {
        foreach (var row in s_clsGameTable)
        {
            if (row.m_sGameTrueNo == sGameNo)
                return row;
        }

        qzDebug.Warning($"getGameFuncTbl NOTHING {sGameNo}");
        return null;
    }
}
