/*
 * Builds the options scene when the catalogue asks for "Menu_OptMenu". Build lays out the board,
 * fills an array of buttons through the tile helpers and then adds one MENU_OptionMenu, which
 * receives the buttons, templates and optional extras. Which buttons exist depends on the backup
 * check, the age mode, the advert network, the country and the publisher's channel. The class
 * keeps no state beyond its table of small tiles, so what Build finds out reaches the menu only
 * through the properties set there.
 */
using static Kelu.Game.MENU_OptionMenu;

namespace Kelu.Game;

/// <summary>Builds the options: sound and language as two large tiles, and the small print in a row below them.</summary>
sealed class OptionsScene : IContent
{
    const float BoardWidth = 760, BoardHeight = 530;
    const float SmallStep = 176;

    /// <summary>
    /// The order here is the order from left to right in the lower row. Build drops Backup where it
    /// is not possible, before it works out the places.
    /// </summary>
    static readonly (Item Item, eKELU_TEXT Caption, string Picture)[] SmallItems =
    [
        (Item.Manual, eKELU_TEXT.OPT_ASOBI, "open_book"), (Item.Privacy, eKELU_TEXT.OPT_PPOLICY, "shield"),
        (Item.Terms, eKELU_TEXT.OPT_RIYOU, "scroll"), (Item.Backup, eKELU_TEXT.AU_BACKUP_LOAD, "package"),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Menu_OptMenu", Build);

    static void Build()
    {
        var root = Ui.Group(null, "OptionsScreen");
        Ui.Backdrop(root, Backdrops.Wallpaper(Palette.Sky, "carrot", "cupcake", "strawberry", "croissant"));
        var board = Ui.Board(root, BoardWidth, BoardHeight, keluTextTable.Get(eKELU_TEXT.TMN_OPTION), y: -3, band: Slabs.Violet);
        AfterTitleTag.Show(board.Child("Band")!, MENUCHOICE_MODE.OPTION);

        // The slots go by Item, not by the order of making. Where a condition below fails, as for
        // Backup, Age or Address, the slot stays null, so whoever reads the array must allow for
        // that.
        var buttons = new task_SpriteButton?[(int)Item.Count];
        buttons[(int)Item.Volume] =
            LargeTile(board, Item.Volume, eKELU_TEXT.OPT_SOUND, "speaker_high_volume", Slabs.Primary, -176);
        buttons[(int)Item.Language] =
            LargeTile(board, Item.Language, eKELU_TEXT.OPT_GENGO, "globe_with_meridians", Slabs.Good, 176);
        // Filtering comes before placing because both the index and the row's length decide x,
        // which keeps the row centred. Four tiles stand at -264, -88, 88 and 264, three at -176, 0
        // and 176.
        var small = Array.FindAll(SmallItems, row => row.Item != Item.Backup || isCanBackup());
        foreach (var (index, (item, caption, picture)) in small.Index())
        {
            buttons[(int)item] = SmallTile(board, item, caption, picture, (index - (small.Length - 1) / 2f) * SmallStep);
        }

        // The age decides about adverts and nothing else.
        bool hasAdverts = AdvertNetwork.Current != null;
        // The round buttons on the right edge stand 74 apart, at 330, 256 and, for the adverts,
        // 182. Each has a fixed place, so a missing one leaves a gap and the others do not move
        // up.
        if (_MenuSystem.CHK_MM_MODE_AGE() && hasAdverts)
            buttons[(int)Item.Age] = EdgeButton(board, nameof(Item.Age), "birthday_cake", 330);
        if (qzLanguage.GetSysCountry() == COUNTRY_CODE.JAPAN)
            buttons[(int)Item.Address] = EdgeButton(board, nameof(Item.Address), "post_office", 256);

        // The common build gets an empty array. ElementAtOrDefault then yields a tuple whose
        // Button is null, and both page objects become null instead of the lookup throwing.
        // Otherwise index 0 must be the privacy page and index 1 the agreement.
        var publisher = SDKManager.IsCommon() ? [] : AddPublisher(board);
        root.Add(new MENU_OptionMenu
        {
            PublisherPages = publisher,
            pricyObj = publisher.ElementAtOrDefault(0).Button?.Object,
            userAgreeObj = publisher.ElementAtOrDefault(1).Button?.Object,
            p_IconObj = Ui.Picture(board, "gear", 84, -250, BoardHeight / 2 + 4).Object,
            p_ButtonTask = buttons,
            p_VolumeData = SoundSetting_Main.Template,
            p_AgeCheckData = keluAgeCheckBoard2.Template,
            m_prefabAddress = task_PopUp_Address.Template,
            m_prefabTitleTag = task_TitleTag.Template,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
            Adverts = hasAdverts ? AdvertOption(root, board) : null,
        });
    }

    static keluAdOnOffButton AdvertOption(SceneObject root, SceneObject board)
    {
        // The option hangs on the root and not on the board, so the board's position is added by
        // hand to bring its button to the lower edge.
        var option = keluAdOnOffButton.Entry(
            keluAdOnOffButton.Template, root, board.LocalPosition + new Vector3(182, -BoardHeight / 2, -1), new(0, 0, -5));
        option.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        // Entry only notes where the button goes; the button itself is made by this call.
        option.open(bReOpen: false);
        return option;
    }

    /// <summary>
    /// A publisher's own pages; some of its channels want a contact address too, and one of them a way to its games.
    /// </summary>
    static (task_SpriteButton Button, Action Open)[] AddPublisher(SceneObject board)
    {
        // The channel is matched by a case-sensitive part of its name, so a longer name that
        // contains "oppo" counts as well.
        string channel = PublisherPlatform.Current.GetChannel();
        bool isOppo = channel.Contains("oppo");
        if (isOppo || channel.Contains("vivo"))
        {
            // The line is 264 wide and centred, so it ends at -132 and leaves 20 free before the
            // button at -182, which reaches to -152.
            var line = Ui.Image(board, UiSprites.Card(264, 42, Slabs.Cream, corner: 21), 0, -BoardHeight / 2,
                name: "Contact").Object;
            Texts.Body(line, string.Format(keluMgNameText.Shared("Contact"), SDKManager.GetCompany()), size: 19, width: 240);
        }
        (task_SpriteButton, Action)[] pages =
        [
            (EdgeButton(board, "PublisherPrivacy", "shield", -330), SDKManager.ShowPrivacy),
            (EdgeButton(board, "PublisherTerms", "scroll", -256), SDKManager.ShowUserAgree),
        ];
        // The games page goes last so that the first two keep the indexes Build reads.
        return isOppo ? [.. pages, (EdgeButton(board, "MoreGames", "shopping_bags", -182), SDKManager.ShowMoreGame)] : pages;
    }

    static task_SpriteButton EdgeButton(SceneObject board, string name, string picture, float x)
    {
        // The centre lies on the board's lower edge, so half the button hangs over it. A corner of
        // 30 on a side of 60 makes it round.
        var button = Buttons.Tile(board, name, 60, 60, x, -BoardHeight / 2, corner: 30).Shown();
        Ui.Picture(button.Content, picture, 42);
        return button;
    }

    static task_SpriteButton LargeTile(
        SceneObject board, Item item, eKELU_TEXT caption, string picture, SlabColors colors, float x)
    {
        // At x = -176 and 176, a width of 334 leaves 18 between the two large tiles, the same gap
        // as between small ones (176 - 158).
        var tile = Buttons.Tile(board, $"{item}", 334, 200, x, 96, colors, corner: 36).Shown();
        Ui.Image(tile.Content, UiSprites.Flat(112, 112), y: 28).Color = Color.White.WithAlpha(0.75f);
        Ui.Picture(tile.Content, picture, 90, y: 28);
        return tile.Captioned(caption, y: -62, size: 32, on: colors);
    }

    static task_SpriteButton SmallTile(SceneObject board, Item item, eKELU_TEXT caption, string picture, float x)
    {
        var tile = Buttons.Tile(board, $"{item}", 158, 150, x, -128).Shown();
        Ui.Picture(tile.Content, picture, 64, y: 30);
        return tile.Captioned(caption, y: -28, size: 19, height: 50, on: Slabs.Secondary);
    }
}
