namespace Kelu.Game;

/// <summary>A mini-game that can be played for points.</summary>
/// <param name="m_sGameParaNo">The variant that the challenge plays.</param>
/// <param name="m_bDefOpen">Open from the start.</param>
/// <param name="m_bNewScore">Scored by the newer combo formula.</param>
/// <param name="m_strSeasonComboName">What a combo spells while the game's season runs.</param>
public sealed record CHALLENGE_MG_DATA(
    GAME_NO_DEF m_eGameNo = GAME_NO_DEF.NONE,
    short m_sGameParaNo = 0,
    bool m_bDefOpen = false,
    bool m_bOpen = false,
    CHALLENGE_SELECT_KIND m_bKind = CHALLENGE_SELECT_KIND.NONE,
    bool m_bNewScore = false,
    CHALLENGE_SELECT_COLOR_KIND m_eColorKind = CHALLENGE_SELECT_COLOR_KIND.NORMAL,
    keluEvent_Season.EVENT_MODE_DEF m_eEventMode = keluEvent_Season.EVENT_MODE_DEF.NONE,
    string m_strSeasonComboName = "") : IShared;

/// <summary>A row of the challenge table that this version withholds.</summary>
public sealed record CHALLENGE_NOT_OPEN_TABLE_DATA(short m_iNotOpenTblNo) : IShared;

/// <summary>The place and size of a button of the season page, and the size of its icon.</summary>
public sealed record CHALLENGE_SEASON_SET_DATA(Vector3 Pos, Vector3 Scale, Vector3 IconScale) : IShared;
