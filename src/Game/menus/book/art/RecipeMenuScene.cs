/*
 * Assembles the recipe menu as a tree of objects: a room behind it, then a root that carries
 * Menu_Combi and receives its sprites, anchors and templates through the initializer. Build runs
 * the helpers in a fixed order, because AddButtons and AddCoinBoard read the corner anchors back
 * from the finished menu. The trial buttons and the balloon are built without a parent and handed
 * over as templates instead of being hung under the root. Two nested components then keep the
 * layout inside narrow screens by working out scale and place from Screen.Width on their updates.
 */
using static Kelu.Game.Menu_Combi.BUTTON_NO_DEF;

namespace Kelu.Game;

/// <summary>Builds the scene of the recipe menu.</summary>
sealed class RecipeMenuScene : IContent
{
    const float ButtonSize = 68;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_Combi.SceneName, Build);

    static void Build()
    {
        BuildBackdrop();
        var root = Ui.Group(null, Menu_Combi.SceneName);
        // The initializer runs before root.Add, so the corners, the tag group and the name label
        // already hang under root when the menu component joins it.
        var menu = root.Add(new Menu_Combi
        {
            m_objAnchor_TopLeft = Corner(root, qzAnchor.Side.TopLeft),
            m_objAnchor_TopRight = Corner(root, qzAnchor.Side.TopRight),
            m_objRecipeBook = BookTemplates.Book(),
            TagPlace = Ui.Group(root, "Tags").Add<StaysBesideBook>().Object,
            m_comp_keluMGName = TextBoardTemplates.NameLabel(root, -176, -280),
            m_prefab_DiffIcon = DifficultyTemplates.Board(),
            m_sprite_DiffIcon_Array =
                [BookSprites.Medal, Pictures.Shadowed("crown", 56), Pictures.Shadowed("thumbs_up", 56)],
            m_sprite_BromResultIcon_Array = BookSprites.Verdicts,
            m_sprite_New_Array = keluFunc_Menu.NewIconSprites(48),
            m_sprite_QuestCheck = Symbols.Sticker(Symbol.Check, 30),
            m_sprite_LetsTry = BookTemplates.LetsTry,
            m_sprite_Ticket = Pictures.Shadowed("admission_tickets", 90),
            m_sprite_Present = Pictures.Shadowed("wrapped_gift", 110),
            m_sprite_FoodonIcon = Pictures.Shadowed("basket", 64),
            m_spriteCoin = Symbols.Coin(),
            m_prefab_MGHandIcon = BookTemplates.PointingHand(),
            m_objSpButtonCoinOpen = TrialButton(Slabs.Gold),
            m_objSpButtonCoinClose = TrialButton(Slabs.Secondary),
        });
        // AddButtons and AddCoinBoard take their parents from the menu's anchor fields, so neither
        // can move above the creation of the menu.
        AddButtons(menu);
        AddCoinBoard(menu);
        HandOverWindows(menu);
    }

    /// <summary>
    /// The room sits in a group of its own on the layer eL_2D_BEFORE, outside the menu's root, so
    /// moving or scaling the root leaves it alone. Kelu and the main camera are set up here too.
    /// The camera's distance is worked out from ViewHeight, so changing that number changes how
    /// large Kelu appears.
    /// </summary>
    static void BuildBackdrop()
    {
        const float ViewHeight = 160;
        var room = FacingCamera.Group(null, "Room", eSYS_LAYER_DEF.eL_2D_BEFORE);
        Ui.Backdrop(room, BookSprites.Room);
        Ui.ReadyBehind(Ui.Image(room, BookSprites.Rug, 256, -208), BookTemplates.LargePictures);
        Characters.Kelu().Object.At(-64, -52, 0).Turned(0, 14, 0).Scaled(0.87f);
        SceneCameras.BuildMain(Vector3.Zero, new(-4, 0, 0), Characters.CameraDistance(ViewHeight));
    }

    /// <summary>
    /// Gives the menu its window templates, separately from the initializer in Build. The balloon
    /// is the only one put together in this class; the others come from the Template member of
    /// their own type.
    /// </summary>
    static void HandOverWindows(Menu_Combi menu)
    {
        menu.m_prefabDialog = task_keluDialog_2DCom.Template;
        menu.m_prefabLoading = task_Loading.Template;
        menu.m_prefabError = task_ServerError.Template;
        menu.m_prefab_Fukidashi = BalloonUnderAButton();
        menu.m_prefab_TitleTag_00 = task_TitleTag.Template;
        menu.m_prefab_Quest = Quest_Main.Template;
        menu.m_prefab_QuestEx = Quest_Main_Ex.Template;
        menu.m_prefabOtameshiBoard = keluOtameshiBoard.Template;
        menu.m_prefab_StatusCard = Menu_StatusCard.Template;
        menu.m_prefabFoodonInfo = task_PopUp_FoodonInfo.Template;
        menu.m_prefab_PopUpMain_StoreReview = task_PopUpMain_StoreReview.Template;
        menu.m_prefab_PopUp_ThanksCoin = task_PopUp_ThanksCoin.Template;
        menu.m_prefab_GetCoinBonusChance = Menu_GetCoinBonusChance.Template;
        menu.m_prefabDispTips = task_DispTips.Template;
        menu.m_prefab_GetPresent = task_GetPresent.Template;
        menu.m_prefab_FoodnGetAnim = task_FoodonGetAnim.Template;
    }

    /// <summary>
    /// The hidden group "Oya" is part of the template, so its field refers to an object inside the
    /// same tree and not to something in the scene.
    /// </summary>
    static SceneObject BalloonUnderAButton() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "Balloon");
        return root.Add(new task_Fukidashi
        {
            m_objOya = Ui.Group(root, "Oya").Hidden(),
            m_prefabFukidashi = BookTemplates.Of(UiSprites.Bubble(500, 100, tip: new(40, 84))),
            m_prefabFontText = FontTextTemplates.Boxed(350),
        }).Object;
    });

    /// <summary>
    /// Makes a group that follows one corner of the screen and shrinks with its width. What hangs
    /// under it is placed relative to that corner, and scaling therefore draws the buttons towards
    /// the corner instead of the middle.
    /// </summary>
    static SceneObject Corner(SceneObject root, qzAnchor.Side side)
    {
        var corner = Ui.Group(root, $"Anchor_{side}");
        corner.Add(new qzAnchor { side = side, bPosZ_Zero = true });
        return corner.Add<ShrinksOnNarrowScreens>().Object;
    }

    /// <summary>
    /// Fills both corners. The local function Add files each button in MenuButtons under its enum
    /// value and looks its position up under the same value, so a new place needs an entry in both
    /// arrays.
    /// </summary>
    static void AddButtons(Menu_Combi menu)
    {
        var (left, right) = (menu.m_objAnchor_TopLeft, menu.m_objAnchor_TopRight);
        var bar = Ui.Group(left, "MenuRoot", z: 10);
        menu.m_compMenuRoot = bar.Add(new qzMenu_Root
        {
            m_clsButton = { m_compSpriteButton_Array = [Buttons.Round(bar, Symbol.Back, 46, -46, ButtonSize, Slabs.Violet)] },
        });
        Add(JISSEKI, right, "Achievements", "trophy");
        // Add returns the button it has filed, which lets the store and the status card receive a
        // further component on the same object.
        Add(ITEMSTORE, right, "Store", "shopping_bags").Object.Add(new task_ButtonItemStore
        {
            m_sprtMark = Pictures.Shadowed("wrapped_gift", 22),
        });
        Add(DESIGN, right, "Colours", "artist_palette");
        Add(CHALLENGE, right, "Game house", "circus_tent");
        // Without a picture the tile's content stays empty here; the miniature of the status card
        // is handed to the component instead.
        Add(STATUS_CARD, left, "Status card", null).Object.Add(new task_ButtonStatusCardDisp
        {
            p_func_ButtonStatusCardDispBoard = StatusCardTemplate.Miniature(),
        });
        Add(FOODON_INFO, left, "Ingredients", "basket");
        Add(QUEST, left, "Quests", "scroll");

        // Index 0 holds null, so code that walks this array has to expect a gap there. The two
        // adverts follow at 1 and 2.
        menu.m_compSpButtonOtameshi_Array =
            [null, Advert("Movie advert", eOTAMESHI_KOUKOKU.MOVIE), Advert("Picture advert", eOTAMESHI_KOUKOKU.CHIRASHI)];
        menu.m_objOtameshi_Oya = Ui.Group(Ui.Group(right, "Adverts", -70, -295), "Offers");

        task_SpriteButton Add(Menu_Combi.BUTTON_NO_DEF place, SceneObject corner, string name, string? picture) =>
            menu.MenuButtons[(int)place] = PictureButton(corner, name, picture, Menu_Combi.VEC_POS_BUTTON_POS[(int)place]);

        // Both adverts take the position of SHOP, so they lie on the same spot and differ only in
        // name and picture. They aren't filed in MenuButtons.
        task_SpriteButton Advert(string name, eOTAMESHI_KOUKOKU kind) =>
            PictureButton(right, name, CoinBoardLook.PictureOf(kind), Menu_Combi.VEC_POS_BUTTON_POS[(int)SHOP]);
    }

    /// <summary>
    /// The tile is 68 wide and 64 high, from ButtonSize and ButtonSize - 4. A null picture leaves
    /// it blank, and a null parent serves templates. The place is set after the tile is made and
    /// includes z, so it decides depth as well.
    /// </summary>
    static task_SpriteButton PictureButton(
        SceneObject? parent, string name, string? picture, Vector3 place, SlabColors? colors = null)
    {
        var button = Buttons.Tile(parent, name, ButtonSize, ButtonSize - 4, colors: colors).Staying();
        button.Object.LocalPosition = place;
        if (picture != null) Ui.Image(button.Content, Pictures.Sprite(picture, 48));
        return button;
    }

    /// <summary>
    /// A key button with a small gauge along its lower edge. The backing is 58 by 14 and the bar 52
    /// by 8, which leaves a rim of 3 units on all sides.
    /// </summary>
    static SceneObject TrialButton(SlabColors colors) => Buttons.Template(() =>
    {
        const float BarWidth = 52;
        var button = PictureButton(null, "Trials", "key", Vector3.Zero, colors);
        button.SetButtonAction_Small();
        var gauge = Ui.Image(button.Content, UiSprites.Flat(BarWidth + 6, 14), y: -27);
        gauge.Color = Palette.TextViolet;
        // The group's origin lies at the bar's left end, x = -26, and the image is shifted by +26
        // inside it, so it reaches from -26 to 26. Scaling the group in x to 0.5 then leaves the
        // bar between -26 and 0: it empties towards the left instead of shrinking to its middle.
        var bar = Ui.Group(gauge.Object, "Bar", -BarWidth / 2);
        Ui.Image(bar, UiSprites.Flat(BarWidth, 8), BarWidth / 2).Color = Slabs.Gold.Top;
        button.Object.Add(new task_Guage { m_objGuage = bar, m_objGuage_Oya = gauge.Object, m_bGuageLimit = true });
        return button;
    });

    /// <summary>
    /// Builds the coin counter as a button whose face is made of three stacked plates: 112 by 44,
    /// 105 by 37 and 102 by 34. They show as a rim 3.5 units wide, a line of 1.5 and the face
    /// inside.
    /// </summary>
    static void AddCoinBoard(Menu_Combi menu)
    {
        const float Width = 112, Height = 44;
        var board = Buttons.Of(menu.m_objAnchor_TopLeft, "CoinBoard", UiSprites.Card(Width, Height, Slabs.White, corner: Height),
            158, -45, new(Width, Height));
        // Only z is replaced; x and y stay as Buttons.Of set them.
        board.Object.LocalPosition = board.Object.LocalPosition.WithZ(10);
        var rim = Ui.Image(board.Content, UiSprites.Flat(Width, Height)).Object;
        var line = Ui.Image(board.Content, UiSprites.Flat(Width - 7, Height - 7)).Object;
        var face = Ui.Image(board.Content, UiSprites.Flat(Width - 10, Height - 10)).Object;
        // The plates are passed from the outermost to the innermost, and the component receives
        // them by position, so their order matters.
        board.Object.Add(new func_info_board_coin_00 { p_BoardPart = [rim, line, face] });
        Ui.Image(board.Content, Symbols.Coin(46), x: -Width / 2 + 12);
        menu.m_compSpButton_CoinBoard = board.Shown();
        menu.m_compFontTex_CoinBoard = Texts.Body(board.Content, "0", size: 25, x: 14, width: 62);
    }

    /// <summary>Keeps the two halves of the row of buttons apart.</summary>
    sealed class ShrinksOnNarrowScreens : Component
    {
        /// <summary>
        /// Width at which the buttons have their full size. A screen of 930 or more gives a scale
        /// of 1, one of 744 gives 0.8.
        /// </summary>
        const float RowWidth = 930;

        protected override void OnLateUpdate()
        {
            float scale = Math.Min(Screen.Width / RowWidth, 1);
            Object.LocalScale = new(scale, scale, 1);
        }
    }

    /// <summary>Lets tags come to rest between the row of buttons and Kelu's hat.</summary>
    sealed class StaysBesideBook : Component
    {
        const float BookEdge = 80, Margin = 12, RestingY = 176;

        /// <summary>
        /// Fits a tag into the strip between BookEdge and the screen's edge. With a screen width of
        /// 1000 the edge is at 488, which leaves 408 units; a wider tag is scaled down to that, a
        /// narrower one keeps its size. Half the scaled width is added to BookEdge, so the tag's
        /// inner side stays at 80 whatever the scale. The stop offset is scaled too before it is
        /// subtracted, which keeps the resting height at 176.
        /// </summary>
        protected override void OnUpdate()
        {
            float screenEdge = Screen.Width / 2 - Margin;
            float scale = Math.Min((screenEdge - BookEdge) / task_TitleTag.Width, 1);
            Object.LocalScale = new(scale, scale, 1);
            // Tags are seen by the last 2D camera, which has +x on the left.
            Object.LocalPosition =
                new(-BookEdge - task_TitleTag.Width * scale / 2, RestingY - scale * task_TitleTag.VEC_POS_TAG_STOP.Y, 0);
        }
    }
}
