/*
 * Maps a category of games to its text and colour through one table whose row number is the
 * GAMEHOUSE_KIND value. A CHALLENGE_SELECT_KIND is first converted by a switch and then takes the
 * same path, so both enums lead to the same row. Values without a row end in a fallback instead of
 * an exception.
 */
using static Kelu.Game.CHALLENGE_SELECT_KIND;

namespace Kelu.Game;

/// <summary>The name and the colour of each category of challenge games, the same on every screen.</summary>
public static class MENU_GameHouse_Tbl
{
    /// <summary>
    /// The rows must keep the order of GAMEHOUSE_KIND, since Of indexes by value. Rows 3 and 7
    /// share a colour, so a colour does not identify a kind.
    /// </summary>
    static readonly (eKELU_TEXT Name, Color32 Color)[] Kinds =
    [
        (eKELU_TEXT.MAX, new(161, 214, 249)),
        (eKELU_TEXT.GPA_UDEDAMESI, new(255, 135, 0)),
        (eKELU_TEXT.GPA_FESTIVAL, new(255, 200, 238)),
        (eKELU_TEXT.GPA_ATAMA, new(210, 170, 255)),
        (eKELU_TEXT.GPA_SODATEYOU, new(145, 255, 145)),
        (eKELU_TEXT.GPA_OTETUDAI, new(255, 120, 170)),
        (eKELU_TEXT.COIN_PUZZLE_TTL, new(110, 200, 255)),
        (eKELU_TEXT.GPA_OMISE, new(210, 170, 255)),
    ];

    static readonly (eKELU_TEXT Name, Color32 Color) Unknown = (eKELU_TEXT.MAX, Color.White);

    /// <summary><see cref="eKELU_TEXT.MAX"/> for a kind without a name.</summary>
    public static eKELU_TEXT GetNameEnum(GAMEHOUSE_KIND eKind) => Of(eKind).Name;
    public static eKELU_TEXT GetNameEnum(CHALLENGE_SELECT_KIND eKind) => GetNameEnum(GetGAMEHOUSE_KIND(eKind));

    public static Color32 GetBaseColor(GAMEHOUSE_KIND eKind) => Of(eKind).Color;
    public static Color32 GetBaseColor(CHALLENGE_SELECT_KIND eKind) => GetBaseColor(GetGAMEHOUSE_KIND(eKind));

    /// <summary>
    /// The way back through GetCHALLENGE_SELECT_KIND returns each value listed here except PAZZLE,
    /// which becomes PUZZLE and then NONE.
    /// </summary>
    public static GAMEHOUSE_KIND GetGAMEHOUSE_KIND(CHALLENGE_SELECT_KIND eKind) => eKind switch
    {
        NORMAL => GAMEHOUSE_KIND.CHALLENGE,
        SEASON => GAMEHOUSE_KIND.SEASON,
        GAME_HOUSE_00 => GAMEHOUSE_KIND.GAME_HOUSE_00,
        GAME_HOUSE_01 => GAMEHOUSE_KIND.GAME_HOUSE_01,
        GAME_HOUSE_02 => GAMEHOUSE_KIND.GAME_HOUSE_02,
        SHOP => GAMEHOUSE_KIND.SHOP,
        PAZZLE => GAMEHOUSE_KIND.PUZZLE,
        _ => GAMEHOUSE_KIND.MAX,
    };

    /// <summary>NONE for the contest and the picture puzzles.</summary>
    public static CHALLENGE_SELECT_KIND GetCHALLENGE_SELECT_KIND(GAMEHOUSE_KIND eKind) => eKind switch
    {
        GAMEHOUSE_KIND.CHALLENGE => NORMAL,
        GAMEHOUSE_KIND.SEASON => SEASON,
        GAMEHOUSE_KIND.GAME_HOUSE_00 => GAME_HOUSE_00,
        GAMEHOUSE_KIND.GAME_HOUSE_01 => GAME_HOUSE_01,
        GAMEHOUSE_KIND.GAME_HOUSE_02 => GAME_HOUSE_02,
        GAMEHOUSE_KIND.SHOP => SHOP,
        _ => NONE,
    };

    /// <summary>
    /// The cast checks both ends at once: -1 becomes 4294967295, which is not below 8, and gets
    /// Unknown.
    /// </summary>
    static (eKELU_TEXT Name, Color32 Color) Of(GAMEHOUSE_KIND kind) =>
        (uint)kind < Kinds.Length ? Kinds[(int)kind] : Unknown;
}
