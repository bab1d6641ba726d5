/*
 * Builds the swap's objects and hands them to MENU_Rental, which does all that happens afterwards.
 * Two boards carry the packs, and Tiles pairs a list of packs with a list of places by index.
 * Every tile gets all its marks at once, and RENTAL_PACK_ICON later switches them on and off.
 * Texts that depend on the player's state start empty and are filled by the components that hold
 * them.
 */
using static Kelu.Game.GameSecret.ePack_ItemIdx;
using static Kelu.Game.keluText_EnglishTbl;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>Builds the screen on which friends swap recipes: a board for the seasons' packs, and one for the others.</summary>
sealed class RentalScene : IContent
{
    const float TileWidth = 118, TileHeight = 108;

    /// <summary>
    /// The order counts: a pack's index picks its place, its colours and the number in its name.
    /// PACK_11 has index 4, so it is called number 5 and lies at (-162.5, -82). Whoever adds a pack
    /// must add a place too, or Tiles runs past the end of the places.
    /// </summary>
    static readonly Pack[] Seasons = [PACK_06, PACK_07, PACK_08, PACK_09, PACK_11, PACK_12, PACK_13, PACK_14];
    static readonly Pack[] Others = [PACK_01, PACK_02, PACK_03, PACK_04, PACK_05];

    /// <summary>Where their middles lie on the two boards.</summary>
    static readonly Vector2[] SeasonPlaces =
    [
        new(-130, 45), new(0, 45), new(130, 45), new(-285, 0), new(-162.5f, -82), new(0, -82), new(162.5f, -82), new(285, 0),
    ];

    /// <summary>
    /// The steps of 162.5 leave 44.5 between tiles that are 118 wide. The outer ones end at 384,
    /// within the board's half width of 400.
    /// </summary>
    static readonly Vector2[] OtherPlaces = [new(-325, -13), new(-162.5f, -13), new(0, -13), new(162.5f, -13), new(325, -13)];

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_Rental.SceneName, Build);

    static void Build()
    {
        var root = Ui.Group(null, "RecipeSwap");
        Ui.Backdrop(root, Backdrops.Wallpaper(Palette.Mint, "love_letter", "shortcake", "spaghetti", "cupcake"));

        // Between the backdrop and the boards, so that it covers nothing.
        var sparkle = FrontEffects.AreaSparkle(root);
        sparkle.SetSortingOrder(0);
        var icons = keluFunc_Menu.ReadKelu_RecipeIconAll();
        var seasons = Board(root, "Seasons", 155, Crown, eKELU_TEXT.RTL_EVENTPACK, 125, Slabs.Primary);
        // Finds the band by the name that Board gives it, so the two must change together.
        AfterTitleTag.Show(seasons.Descendant("Title")!, MENUCHOICE_MODE.RENTAL);
        var others = Board(root, "Others", -80, UiSprites.Board(800, 142), eKELU_TEXT.RTL_PACK, 65, Slabs.Good);
        var corner = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        root.Add(new MENU_Rental
        {
            Packs = [.. Tiles(others, Others, OtherPlaces, eTEXT.PACK, icons),
                .. Tiles(seasons, Seasons, SeasonPlaces, eTEXT.EVENT, icons)],
            m_tkFBInviteBtn = Invitation(corner),
            m_tkExplainIncludeTxt = Explanation(root),
            m_oScreenStar = sparkle,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
            p_oTitleTag = task_TitleTag.Template,
        });
    }

    /// <summary>The ground of the seasons' packs, of which three stand higher. It leaves the screen's corners free.</summary>
    static Sprite Crown => Painter.Sprite("Crown", 780, 330, static p =>
    {
        // Two boxes joined, the wide one for the whole board and the narrow, taller one for the
        // three upper tiles. Their middles are set so that both end at -147: -42 - 105 and -10 -
        // 137. An inset takes the same from each side and from the corner's radius, which keeps
        // the rim evenly wide. At 9 the wide box is 706 by 192 with corners of 27, and both end at
        // -138.
        static Figure Shape(float inset) => (Figure.Box(724 - 2 * inset, 210 - 2 * inset, 36 - inset).At(0, -42)
            + Figure.Box(416 - 2 * inset, 274 - 2 * inset, 36 - inset).At(0, -10)).Grown(0);
        p.Shadow(Shape(0), drop: 14, blur: 12, strength: 0.34f).Lip(Shape(0), Slabs.Cream.Lip, 8)
            .Fill(Shape(0), Color.White).Fill(Shape(9), Slabs.Cream.Face);
    });

    /// <summary>
    /// Places of tiles and the title's height count from the middle of the group that is returned,
    /// not from the ground, which lies 9 lower.
    /// </summary>
    static SceneObject Board(
        SceneObject root, string name, float y, Sprite ground, eKELU_TEXT title, float titleY, SlabColors colors)
    {
        const float BandWidth = 400, BandHeight = 46;
        var board = Ui.Group(root, name, y: y);
        Ui.Image(board, ground, y: -9);
        var band = Ui.Image(board, UiSprites.Band(BandWidth, BandHeight, colors), y: titleY, name: "Title").Object;
        Texts.On(band, title, colors, 27, width: BandWidth - 50);
        return board;
    }

    /// <summary>
    /// The number in the name is the place in the list and not the pack's own: PACK_06 is the first
    /// of the seasons and gets a 1.
    /// </summary>
    static IEnumerable<RENTAL_PACK_ICON> Tiles(SceneObject board, Pack[] packs, Vector2[] places, eTEXT name, Sprite[] icons) =>
        packs.Select((pack, i) =>
            Tile(board, pack, $"{GetTextName(name)} {i + 1}", icons, WardrobeMarks.SeasonColors(i), places[i]));

    static RENTAL_PACK_ICON Tile(
        SceneObject board, Pack pack, string name, Sprite[] icons, SlabColors colors, Vector2 place)
    {
        const float DishScale = 0.6f, TagWidth = 100, TagHeight = 27;
        var button = Buttons.Tile(board, $"{pack}", TileWidth, TileHeight, place.X, place.Y, colors, corner: 28).Shown();
        // Stands for the pack's first two recipes. They are paired with fixed places, so a missing
        // entry leaves its side empty and the other dish stays where it is.
        var rows = Enumerable.Range(0, 2).Select(entry => GameSecret.Get_SecretTbl_Entry(GameSecret.Chg_SecretNo(pack), entry));
        foreach (var (row, at) in rows.Zip<GAME_SECRET_TBL?, Vector2>([new(-25, 15), new(25, 13)]))
        {
            if (row == null) continue;
            var icon = keluFunc_Menu.GetKelu_RecipeIcon(icons, row.m_eRecipeNo);
            Ui.Image(button.Content, icon, at.X, at.Y).Object.Scaled(DishScale);
        }

        // Shares its place with the lock further down. ShowOptions shows the lock exactly when it
        // hides the tag, so they don't cover each other. The mode's text hangs on the tag and goes
        // with it.
        var tag = Ui.Group(button.Content, "Tag", y: -45);
        Ui.Image(tag, UiSprites.Card(TagWidth, TagHeight, Slabs.Violet, corner: TagHeight / 2));
        var ask = Ui.Group(button.Content, "Ask", 37, 52).Turned(0, 0, 3);
        Ui.Image(ask, UiSprites.Card(76, 23, Slabs.Over, corner: 11));
        Texts.On(ask, eKELU_TEXT.RTL_RENTAL, Slabs.Over, 16, width: 66);
        return button.Object.Add(new RENTAL_PACK_ICON
        {
            m_ePackNo = pack,
            Button = button,
            Name = Texts.On(button.Content, name, Slabs.Secondary, 20, 0, -19, TileWidth - 12),
            Tag = tag,
            m_tkModeTxt = Texts.On(tag, "", Slabs.Violet, 18, width: TagWidth - 14),
            m_oPurchased = Ui.Image(button.Content, Symbols.Sticker(Symbol.Check, 30), -50, 45).Object,
            m_oLock = Ui.Image(button.Content, Symbols.Sticker(Symbol.Lock, 31, Slabs.Violet), y: -48).Object,
            m_tkFontText_Rental = ask,
        });
    }

    static task_SpriteButton Invitation(SceneObject corner)
    {
        var button = Buttons.Tile(corner, "Invite", 76, 72, -58, -54).Shown();
        Ui.Picture(button.Content, "love_letter", 54);
        return button;
    }

    /// <summary>
    /// Returns the lowest text alone, as MENU_Rental rewrites that one for the login and for
    /// refusals. The heading and the rule of one a day stay as they are built here.
    /// </summary>
    static qzFontText Explanation(SceneObject root)
    {
        const float Width = 620, Height = 114;
        var board = Ui.Group(root, "Explanation", y: -245);
        // The tip follows the width: at 620 it is -336 from the bubble's middle, 26 beyond its
        // left edge and towards the face.
        Ui.Image(board, UiSprites.Bubble(Width, Height, tip: new(-Width / 2 - 26, 4)), 40);
        KeluFace.Place(board, 118, -346, 10);
        Texts.Body(board, eKELU_TEXT.RTL_RECIPE, 27, -96, 35, 300);
        Ui.Image(board, UiSprites.Card(240, 32, Slabs.Violet, corner: 16), 204, 35);
        Texts.On(board, eKELU_TEXT.RTL_ONEDAY_ONLY, Slabs.Violet, 20, 204, 35, 216);
        return Texts.Body(board, "", 22, 40, -21, Width - 50, 56);
    }
}
