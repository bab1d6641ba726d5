/*
 * Builds in code the scene objects that the quest windows work with. Register enters one template
 * for each line's window and one for each sheet of stickers. Both windows go through Furnish,
 * which lays out the shared board and ends with HandOverTemplates, where the window gets the
 * prefabs that it copies while it runs. Texts are mostly left empty here, since the window fills
 * them in when it opens. Positions have to agree with the constants in QuestWindow, above all the
 * depths.
 */
namespace Kelu.Game;

/// <summary>Builds the two quest windows, their entries, Brom's introduction and an extra quest's sheets of stickers.</summary>
sealed class QuestTemplates : IContent
{
    /// <summary>
    /// RevealDepth must stay below the -30 of the window's second dimming layer; smaller z is
    /// nearer, so at -35 the question mark and the present stand in front of it.
    /// </summary>
    const float ButtonRow = -192, RevealDepth = -35;
    const float EntryWidth = 740, EntryHeight = 104, TextColumn = -70, TextWidth = 370;

    static Sprite Gift => Pictures.Shadowed("wrapped_gift", 104);

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, root =>
        {
            // Only the main line gets a face, so its first quest is introduced by Brom; the extra
            // window leaves the field null and skips that step.
            var main = new Quest_Main { m_resQuestFace = SceneObject.Template(Face) };
            Furnish(main, root, Slabs.Title);
            return main;
        });
        UiTemplates.Register(catalogue, root =>
        {
            var extra = new Quest_Main_Ex { m_resGiftIcons = Pictures.Shadowed("wrapped_gift", 116) };
            Furnish(extra, root, Slabs.Violet);
            return extra;
        });
        // Each set is cut into sheets of SECRTE_SEAL_OPEN_MAX stickers. The number of stickers in
        // a set has to be a multiple of that, or the last AsSpan would reach past the end and
        // throw.
        for (var set = SECRET_ITEM_TYPE_SEAL_DEF._SEAL01; set < SECRET_ITEM_TYPE_SEAL_DEF.MAX; set++)
            for (int first = 0; first < GameSecret_Item.SECRTE_COLOR_MAX_SEAL; first += GameSecret_Item.SECRTE_SEAL_OPEN_MAX)
                RegisterStickers(catalogue, (int)set, first);
    }

    /// <summary>
    /// The path is the key under which a sheet is found again, so it must come from SealPathOf with
    /// the same set and first sticker. The sheet itself is built in the callback, not at
    /// registration.
    /// </summary>
    static void RegisterStickers(Catalogue catalogue, int set, int first) => catalogue.Template(
        Quest_Main_Ex.SealPathOf(set, first),
        () => StickerSheet(Stickers.Sets[set].AsSpan(first, GameSecret_Item.SECRTE_SEAL_OPEN_MAX)));

    static SceneObject StickerSheet(ReadOnlySpan<Sprite> stickers)
    {
        var root = Ui.Group(null, "PresentSeal");
        var card = UiSprites.Card(stickers.Length * Stickers.Side + 16, Stickers.Side + 16, Slabs.White);
        // The stickers are children of the card, so they tilt with it, while the root stays
        // straight for whoever places the sheet.
        var sheet = Ui.Image(root, card, turn: -5, name: "Diary_icon_seal_00").Object;
        // Centres the row on the card: three stickers stand at -1, 0 and 1 times Side, four at
        // -1.5, -0.5, 0.5 and 1.5.
        for (int i = 0; i < stickers.Length; i++) Ui.Image(sheet, stickers[i], Stickers.Side * (i - (stickers.Length - 1) / 2f));
        return root;
    }

    /// <summary>
    /// The band's colours are the one thing that differs between the lines here; what belongs to a
    /// single line is set in Register.
    /// </summary>
    static void Furnish<TLine>(QuestWindow<TLine> window, SceneObject root, SlabColors band)
        where TLine : IQuestLine
    {
        Ui.Image(root, UiSprites.Board(740, 500), y: 19);
        Ui.Image(root, UiSprites.Band(420, colors: band), y: 266);
        window.m_cmpLinkedFont_Title = Texts.On(root, "", band, 29, y: 266, width: 360);
        Ui.Image(root, Portraits.Brom(96), -272, 214, turn: 8);
        Ui.Picture(root, "wrapped_gift", 64, 276, 204, turn: -10);
        window.Explanation = Texts.Body(root, "", size: 21, y: 196, width: 420, height: 56);
        // The window puts its entries 117.5 apart, which leaves 13.5 between cards 104 high. The
        // scale of 0.9 brings their width from 740 to 666, so that they fit inside the board.
        window.m_objLinkedBoardBase = Ui.Group(root, "Entries", y: 35).Scaled(0.9f, 0.9f, 1);

        // Accept and Later share the row with Close at its centre. They don't collide because the
        // window brings in either the pair, for an offer, or Close alone, for browsing.
        window.m_cmpLinkedButton_Yes = Buttons.Pill(root, "Accept", "", 125, ButtonRow, 210);
        window.m_cmpLinkedButton_No = Buttons.Pill(root, "Later", "", -125, ButtonRow, 210, colors: Slabs.Secondary);
        window.m_cmpLinkedButton_No.SetEscKeyOn();
        window.m_cmpLinkedButton_Close = Buttons.Round(root, Symbol.Close, 0, ButtonRow, 58, Slabs.Violet, "Button_Close");
        window.m_spriteLetsTry = BookTemplates.LetsTry;

        var reveal = Ui.Group(root, "Reveal", z: RevealDepth);
        // Hidden until RevealPresent switches it on; the present's caption below is brought in by
        // its own button animation.
        window.m_objLinkedQuestion = Ui.Picture(reveal, "red_question_mark", 100).Object.Hidden();
        window.m_cmpLinkedButton_Present = Buttons.Pill(reveal, "Present", "", 0, -225, 340, 70, Slabs.Title);
        // Brom hangs on the button's content, so he comes and goes with the caption.
        window.PresentBrom = Ui.Image(window.m_cmpLinkedButton_Present.Content, Portraits.Brom(120), -190, 16).Object;
        HandOverTemplates(window);
    }

    /// <summary>
    /// Prefabs are handed over as templates and must not be shown or changed themselves; the window
    /// copies them for each use.
    /// </summary>
    static void HandOverTemplates<TLine>(QuestWindow<TLine> window)
        where TLine : IQuestLine
    {
        window.m_resQuestChild = SceneObject.Template(Entry);
        window.m_resBlackBoard = keluFunc_Menu.ReadKelu_WhiteBoard();
        window.m_prefabDialog = task_keluDialog_2DCom.Template;
        window.m_prefabPresent = UiTemplates.Picture(Gift);
        window.m_prefabDispCoin = task_DispCoin.Template;
        window.m_prefabDispTips = task_DispTips.Template;
        window.m_prefab_CircleKira = FrontEffects.CircleSparkle;
        window.m_prefab_TapTheScreen = task_DispTapTheScreen.Template;
        window.m_spriteBromIcon = Portraits.Brom(110);
    }

    /// <summary>
    /// One entry serves all categories: it carries the icons for each of them, and Quest_Child
    /// chooses when it is initialized. The check mark, the plus sign and the gauge start hidden.
    /// </summary>
    static SceneObject Entry()
    {
        var button = Buttons.Of(null, nameof(Quest_Child), UiSprites.Card(EntryWidth, EntryHeight, Slabs.White, corner: 32),
            size: new(EntryWidth, EntryHeight)).Shown();
        var root = button.Content;
        // Smaller than the card by 12, so a rim 6 wide stays visible around the plate.
        var plate = Ui.Image(root, UiSprites.Flat(EntryWidth - 12, EntryHeight - 12, corner: 27));
        Ui.Image(root, UiSprites.Well(78, 78, Slabs.Cream.Top, corner: 39), x: -308);
        // The gauge lies in almost the same place as DishNames, at -24 and -22, so the two can't
        // be shown together.
        var gauge = Ui.ProgressBar(root, TextColumn, -24, 280, 14);
        var plus = FontTextTemplates.Build(root, "+", x: 235, size: 44).Object.At(235, 0, -4).Hidden();
        return button.Object.Add(new Quest_Child
        {
            Button = button,
            m_resCoin = task_DispCoin.Template,
            m_objLinkedChgColorIn = plate,
            m_objCheckObject = Ui.Image(root, Symbols.Sticker(Symbol.Check, 84), name: "Check").Object.At(-304, 4, -12).Hidden(),
            m_cmpLinkedText_Quest = FontTextTemplates.Build(root, "", x: TextColumn, y: 19, size: 31, width: TextWidth),
            DishNames = Texts.Body(root, "", size: 25, x: TextColumn, y: -22, width: TextWidth),
            m_cmpLinkedText_Max = FontTextTemplates.Build(root, "", x: 318, size: 40),
            m_cmpLinkedText_Plus = plus.Get<qzFontText>()!,
            Gauge = gauge.Object.Hidden().Get<GaugeLook>()!,
            m_spriteDiary = Stickers.Album(80),
            m_spriteGochi = Pictures.Shadowed("face_savoring_food", 80),
            m_spriteBromGochi = Portraits.Brom(84),
            AnyDish = Pictures.Shadowed("cooking", 80),
            Medal = Symbols.Medal(1),
        }).Object;
    }

    /// <summary>
    /// The board on which Brom introduces the first main quest, copied by the window's Introduce.
    /// </summary>
    static SceneObject Face()
    {
        var root = Ui.Group(null, nameof(Quest_Face));
        Ui.Image(root, UiSprites.Board(680, 270));
        Ui.Image(root, UiSprites.Band(400), y: 132);
        return root.Add(new Quest_Face
        {
            m_cmpLinkedFont_Title = Texts.On(root, "", Slabs.Title, 29, y: 132, width: 340),
            m_cmpLinkedFont_Sentence = Texts.Body(root, "", size: 29, x: 92, y: -10, width: 410, height: 150),
            m_cmpLinkedButton_Brom = Ui.Image(root, Portraits.Brom(170), -218, -8).Object,
        }).Object;
    }
}
