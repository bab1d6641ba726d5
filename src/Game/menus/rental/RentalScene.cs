using static Kelu.Game.GameSecret.ePack_ItemIdx;
using static Kelu.Game.keluText_EnglishTbl;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>Builds the screen on which friends swap recipes: a board for the seasons' packs, and one for the others.</summary>
sealed class RentalScene : IContent
{
    const float BoardWidth = 820, TileHeight = 80, Gap = 6, RowStep = 90;

    static readonly Pack[] Seasons = [PACK_06, PACK_07, PACK_08, PACK_09, PACK_11, PACK_12, PACK_13, PACK_14];
    static readonly Pack[] Others = [PACK_01, PACK_02, PACK_03, PACK_04, PACK_05];

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_Rental.SceneName, Build);

    static void Build()
    {
        var root = Ui.Group(null, "RecipeSwap");
        Ui.Backdrop(root, Backdrops.Wallpaper(Palette.Mint, "love_letter", "shortcake", "spaghetti", "cupcake"));

        // Between the backdrop and the boards, so that it covers nothing.
        var sparkle = FrontEffects.AreaSparkle(root);
        sparkle.SetSortingOrder(0);
        var icons = keluFunc_Menu.ReadKelu_RecipeIconAll();
        var seasons = Ui.Board(
            root, BoardWidth, 226, keluTextTable.Get(eKELU_TEXT.RTL_EVENTPACK), y: 84, band: Slabs.Primary);
        var others = Ui.Board(root, BoardWidth, 136, keluTextTable.Get(eKELU_TEXT.RTL_PACK), y: -134, band: Slabs.Good);
        var corner = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        root.Add(new MENU_Rental
        {
            Packs = [.. Tiles(others, Others, eTEXT.PACK, 5, -12, icons), .. Tiles(seasons, Seasons, eTEXT.EVENT, 4, 34, icons)],
            m_tkFBInviteBtn = Invitation(corner),
            m_tkExplainIncludeTxt = Explanation(root),
            m_oScreenStar = sparkle,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
            p_oTitleTag = task_TitleTag.Template,
        });
    }

    static IEnumerable<RENTAL_PACK_ICON> Tiles(
        SceneObject board, Pack[] packs, eTEXT name, int columns, float top, Sprite[] icons)
    {
        float step = (BoardWidth - 30) / columns;
        return packs.Select((pack, index) => Tile(board, pack, $"{GetTextName(name)} {index + 1}", icons, step - Gap,
            (index % columns - (columns - 1) / 2f) * step, top - index / columns * RowStep));
    }

    static RENTAL_PACK_ICON Tile(
        SceneObject board, Pack pack, string name, Sprite[] icons, float width, float x, float y)
    {
        float room = Math.Min(width * 0.43f, 82);
        var button = Buttons.Tile(board, $"{pack}", width, TileHeight, x, y, corner: 22).Shown();
        float left = -width / 2, words = width - room - 10, wordsX = (room - 6) / 2;
        var rows = Enumerable.Range(0, 2).Select(entry => GameSecret.Get_SecretTbl_Entry(GameSecret.Chg_SecretNo(pack), entry));
        foreach (var (row, place) in rows.Zip<GAME_SECRET_TBL?, Vector2>([new(0.42f, 14), new(0.66f, -10)]))
        {
            if (row == null) continue;
            var icon = keluFunc_Menu.GetKelu_RecipeIcon(icons, row.m_eRecipeNo);
            Ui.Image(button.Content, icon, left + room * place.X, place.Y).Object.Scaled(room / 136);
        }

        var ask = Ui.Group(button.Content, "Ask", width / 2 - 42, TileHeight / 2 + 3);
        Ui.Image(ask, UiSprites.Card(82, 26, Slabs.Over, corner: 13));
        Texts.On(ask, eKELU_TEXT.RTL_RENTAL, Slabs.Over, 16, width: 72);
        return button.Object.Add(new RENTAL_PACK_ICON
        {
            m_ePackNo = pack,
            Button = button,
            Name = Texts.On(button.Content, name, Slabs.Secondary, 19, wordsX, 9, words),
            m_tkModeTxt = Texts.On(button.Content, "", Slabs.Secondary, 17, wordsX, -18, words),
            m_oPurchased = Ui.Image(button.Content, Symbols.Sticker(Symbol.Check, 26), left + 16, 24).Object,
            m_oLock = Ui.Image(button.Content, Symbols.Sticker(Symbol.Lock, 44, Slabs.Violet), left + room * 0.54f, 2).Object,
            m_tkFontText_Rental = ask,
        });
    }

    static task_SpriteButton Invitation(SceneObject corner)
    {
        var button = Buttons.Tile(corner, "Invite", 76, 72, -58, -54).Shown();
        Ui.Picture(button.Content, "love_letter", 54);
        return button;
    }

    static qzFontText Explanation(SceneObject root)
    {
        var board = Ui.Group(root, "Explanation", y: -260);
        Ui.Image(board, UiSprites.Card(700, 92, Slabs.White, corner: 30));
        Ui.Image(board, Portraits.Kelu(96), -300, 12);
        Texts.Body(board, eKELU_TEXT.RTL_RECIPE, 24, -110, 28, 260);
        Ui.Image(board, UiSprites.Card(224, 28, Slabs.Violet, corner: 14), 206, 29);
        Texts.On(board, eKELU_TEXT.RTL_ONEDAY_ONLY, Slabs.Violet, 17, 206, 29, 200);
        return Texts.Body(board, "", 19, 42, -16, 560, 44);
    }
}
