/*
 * Fills the screen with one button for each place of the category. AddGames collects the table
 * rows that belong to s_SelectKind, pads them up to the number of places from PlacesOf, and has
 * AddButton place each one. The resulting _games list keeps the order of the places and is what
 * touches, the ranking mark and the return from a play look games up in.
 */
using static Kelu.Game.CHALLENGE_SELECT_KIND;
using static Kelu.Game.keluChallenge_Tbl;

namespace Kelu.Game;

// The games of the category, and the places that are still empty.
public sealed partial class MENU_SelectChallenge
{
    const int NoRow = -1, ONE_LINE_BUTTON_NUM = 5;
    const float DIV_X_2D_ICON = 120, DIV_Y_2D_ICON = -120, SIZE_GAME_HOUSE_BUTTON = 1.25f, ShopIconSize = 0.85f;

    static readonly Vector3 POS_BUTTON_DEF = new(-240, 145, 0);

    readonly List<Game> _games = [];

    /// <param name="Row">Its row in the challenge table; <see cref="NoRow"/> for an empty place.</param>
    sealed record Game(int Row, Sprite Icon, task_SelectOneChallenge Button);

    /// <summary>
    /// AddGames compares icons with this one to tell its places apart, so repeated reads must give
    /// sprites that compare equal.
    /// </summary>
    static Sprite Blank => UiSprites.Flat(1, 1);

    static Sprite Question => Symbols.Sticker(Symbol.Question, 50, Slabs.Secondary);

    static Sprite IconOf(int row) => keluFunc_Menu.ReadKelu_MGIcon(GetEnumNo(row), GetTblData(row).m_sGameParaNo)!;

    /// <summary>
    /// The least number of places to show. With 0 the category shows its games only and no empty
    /// places.
    /// </summary>
    static int PlacesOf(CHALLENGE_SELECT_KIND kind) => kind switch
    {
        NORMAL => 0,
        SEASON => CHALLENGE_SEASON_BUTTON_NUM,
        SHOP => CHALLENGE_GAME_HOUSE_SHOP_NUM,
        _ => CHALLENGE_GAME_HOUSE_BUTTON_NUM,
    };

    /// <summary>
    /// The first test that applies decides, so a game that cannot be bought yet is SOON whatever
    /// else holds, and PLAY_NEW is only for a game that is already open.
    /// </summary>
    static CHALLENGE_OFFER OfferOf(int row) =>
        !CheckCanBuy(row) ? CHALLENGE_OFFER.SOON
        : !CheckMGOpen(row) ? CHALLENGE_OFFER.BUY
        : CheckNewDisp(row) ? CHALLENGE_OFFER.PLAY_NEW
        : CHALLENGE_OFFER.PLAY;

    void AddGames()
    {
        int[] rows = [.. Rows.Where(row => GetSelectKind(row) == s_SelectKind && CheckMGExist(row))];
        bool hasAnnounced = false;
        for (int place = 0; place < Math.Max(rows.Length, PlacesOf(s_SelectKind)); place++)
        {
            int row = place < rows.Length ? rows[place] : NoRow;
            bool isGame = row != NoRow && !IsPast(row);
            // Of the places without a game, the first says that more are coming.
            var icon = isGame ? IconOf(row) : hasAnnounced && row == NoRow ? Question : Blank;
            var button = AddButton(place, icon, isGame);
            button.Show(isGame ? OfferOf(row) : icon == Blank ? CHALLENGE_OFFER.SOON : CHALLENGE_OFFER.NONE);
            // With three current games and five places, place 3 stays blank and says SOON, and
            // place 4 gets the question mark and no offer. A past game keeps its row, but counts
            // as a place without a game and is blank.
            hasAnnounced |= !isGame;
            _games.Add(new(row, icon, button));
        }
    }

    task_SelectOneChallenge AddButton(int place, Sprite icon, bool isGame)
    {
        var (position, scale, iconScale) = s_SelectKind switch
        {
            SHOP => (GetGameHouseShopPos(place), 1, ShopIconSize),
            SEASON => (GetSeasonButtonPos(place), GetSeasonButtonScale(place).X, GetSeasonButtonIconScale(place).X),
            NORMAL => (POS_BUTTON_DEF + new Vector3(
                DIV_X_2D_ICON * (place % ONE_LINE_BUTTON_NUM), DIV_Y_2D_ICON * (place / ONE_LINE_BUTTON_NUM), 0), 1,
                ICON_BASE_SIZE.X),
            _ => (GetGameHouseButtonPos(place), SIZE_GAME_HOUSE_BUTTON, ICON_BASE_SIZE.X),
        };
        var tile = s_SelectKind == SHOP ? ChallengeTile.Shop(place, isGame)
            : isGame ? ChallengeTile.Square(place)
            : ChallengeTile.Empty;
        return task_SelectOneChallenge.SetInit(
            p_ScrollParentObj, $"Game{place}", position with { Z = 0 }, scale, tile, icon, iconScale);
    }
}
