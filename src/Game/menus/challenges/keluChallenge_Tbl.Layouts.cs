/*
 * Looks up button places by button number in three fixed tables, one for each page.
 * ElementAtOrDefault absorbs a number that is negative or too large, so callers need no range
 * check, but they can't tell a missing button from one at the origin.
 */
namespace Kelu.Game;

// Where the game buttons stand on the season, game-house and shop pages. A button that doesn't exist gets the zero vector.
public static partial class keluChallenge_Tbl
{
    /// <summary>
    /// Keep each of these three counts equal to the length of its table below.
    /// </summary>
    public const int CHALLENGE_SEASON_BUTTON_NUM = 8;
    public const int CHALLENGE_GAME_HOUSE_BUTTON_NUM = 12;
    public const int CHALLENGE_GAME_HOUSE_SHOP_NUM = 6;

    public static readonly Vector3 ICON_BASE_SIZE = new(0.9f, 0.9f, 1);
    /// <summary>
    /// Goes with the one button of double size, number 3; the other seven use ICON_BASE_SIZE.
    /// </summary>
    public static readonly Vector3 ICON_LARGE_BUTTON_SIZE = new(0.8f, 0.8f, 1);

    /// <summary>
    /// Numbers don't follow reading order: 3 is the large button on top, 0 to 2 stand below it and
    /// 4 to 7 form the lowest row.
    /// </summary>
    static readonly CHALLENGE_SEASON_SET_DATA[] g_SeasonButtonTbl_CURRENT =
    [
        new(new(-120, -95, -11), Vector3.One, ICON_BASE_SIZE),
        new(new(0, -95, -11), Vector3.One, ICON_BASE_SIZE),
        new(new(120, -95, -11), Vector3.One, ICON_BASE_SIZE),
        new(new(0, 85, -11), new(2, 2, 1), ICON_LARGE_BUTTON_SIZE),
        new(new(-180, -215, -11), Vector3.One, ICON_BASE_SIZE),
        new(new(-60, -215, -11), Vector3.One, ICON_BASE_SIZE),
        new(new(60, -215, -11), Vector3.One, ICON_BASE_SIZE),
        new(new(180, -215, -11), Vector3.One, ICON_BASE_SIZE),
    ];

    /// <summary>
    /// Runs left to right, then down, in steps of 150: number 6 is column 2 of row 1, at x = -225 +
    /// 300 = 75 and y = 120 - 150 = -30.
    /// </summary>
    static readonly Vector3[] g_GameHouseButtonTbl =
    [
        new(-225, 120, -11), new(-75, 120, -11), new(75, 120, -11), new(225, 120, -11),
        new(-225, -30, -11), new(-75, -30, -11), new(75, -30, -11), new(225, -30, -11),
        new(-225, -180, -11), new(-75, -180, -11), new(75, -180, -11), new(225, -180, -11),
    ];

    /// <summary>
    /// Left and right alternate in mirrored pairs, the middle pair set wider.
    /// </summary>
    static readonly Vector3[] g_GameHouseShopTbl =
    [
        new(-122, 80, -10), new(122, 80, -10),
        new(-250, -30, -10), new(250, -30, -10),
        new(-122, -142, -10), new(122, -142, -10),
    ];

    public static Vector3 GetSeasonButtonPos(int iButtonNo) => SeasonButton(iButtonNo)?.Pos ?? default;
    public static Vector3 GetSeasonButtonScale(int iButtonNo) => SeasonButton(iButtonNo)?.Scale ?? default;
    public static Vector3 GetSeasonButtonIconScale(int iButtonNo) => SeasonButton(iButtonNo)?.IconScale ?? default;
    public static Vector3 GetGameHouseButtonPos(int iButtonNo) => g_GameHouseButtonTbl.ElementAtOrDefault(iButtonNo);
    public static Vector3 GetGameHouseShopPos(int iButtonNo) => g_GameHouseShopTbl.ElementAtOrDefault(iButtonNo);

    static CHALLENGE_SEASON_SET_DATA[] GetPosTbl() => g_SeasonButtonTbl_CURRENT;

    /// <summary>
    /// Null for an unknown number, which the three getters turn into a zero vector.
    /// </summary>
    static CHALLENGE_SEASON_SET_DATA? SeasonButton(int button) => GetPosTbl().ElementAtOrDefault(button);
}
