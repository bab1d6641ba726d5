/*
 * Assembles the objects that the recipe book is copied from. Book stacks the sheets of the open
 * book, adds a hidden leaf for turning and an area for touches, and gives task_CombiMenu the
 * templates and pictures it needs, among them Page and the card from ActionCardTemplate. Page does
 * the same for task_CombiPage with its slots, names, marks and hand. Small helpers draw single
 * parts, and AddSheets can also lay out a book elsewhere at a lower resolution.
 */
namespace Kelu.Game;

/// <summary>Builds the templates of the book and of its pages.</summary>
static class BookTemplates
{
    public static Sprite BromFace(float size = 64) => Portraits.Brom(size);

    public static Sprite Trophy => Pictures.Shadowed("trophy", 56);

    /// <summary>A hand that points to the left.</summary>
    public static Sprite LetsTry =>
        Painter.Sprite("LetsTry", 170, 110, p => p.Picture("backhand_index_pointing_up", 84, x: -34, y: -4, turn: 90));

    /// <summary>The pictures of the open book, of its turning leaf and of its cards that take long to paint.</summary>
    public static Sprite[] LargePictures =>
        [BookSprites.Cover(), BookSprites.Corners(), BookSprites.Pages(), BookSprites.Leaf, .. ActionCardTemplate.LargePictures];

    /// <summary>
    /// Makes a template that holds nothing but the picture, for the fields that expect an object to
    /// copy.
    /// </summary>
    public static SceneObject Of(Sprite sprite) => SceneObject.Template(() => Ui.Image(null, sprite).Object);

    public static SceneObject Book() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "RecipeBook");
        var tablet = AddSheets(root);
        // At z -17 the leaf lies in front of the sheets, whose z runs from 8 down to 4. It shares
        // PagesY with the pages and rings, so its spine falls on theirs, and it stays hidden until
        // it is needed.
        var leaf = Sheet(root, BookSprites.Leaf, new(0, BookSprites.PagesY, -17)).Hidden();
        // Has no picture, just a collider as wide as the cover and as high as a leaf, in front of
        // the sheets.
        var touchArea = Ui.Group(root, "Pages to turn", z: 3);
        var pagesSize = new Vector2(task_CombiMenu.RECIPEBOOK_WIDTH, BookSprites.LeafHeight);
        touchArea.Add(new FlatBoxCollider { Offset = Vector2.Zero, Size = pagesSize });
        // The arrays are read by index: stars and hearts have the won or lit one first and the
        // empty one second. TurningLeaf takes the renderer of the hidden leaf above, so that sheet
        // must be made before this component.
        return root.Add(new task_CombiMenu
        {
            m_objTablet = tablet,
            m_objTouch_C = touchArea,
            Leaf = root.Add(new TurningLeaf { Paper = leaf.Get<SpriteRenderer>()! }),
            m_compYaji = SwipeHint(root),
            m_objPageMarkOya = Ui.Group(root, "PageMarks"),
            m_spPageIcon_Array = BookSprites.PageMarks,
            m_prefabRecipeBook_PageOya = Page(),
            m_prefabCombiSubMenu = ActionCardTemplate.Build(),
            m_prefab_ButtonClose =
                Buttons.Template(() => Buttons.Round(null, Symbol.Close, diameter: 42, colors: Slabs.Over).Staying()),
            m_prefabBatu = Of(Symbols.Sticker(Symbol.Plus, 36, Slabs.Primary)),
            m_prefab_Star_Array = [Of(UiSprites.Star(36)), Of(UiSprites.Star(36, won: false))],
            m_prefab_Heart_Array = [Of(BookSprites.Heart(lit: true)), Of(BookSprites.Heart(lit: false))],
            m_prefab_DispRecipeGetMethod = task_DispRecipeGetMethod.Template,
            m_prefab_LoginBonus = LoginBonus_Main.Template,
            m_prefab_DispCoin = task_DispCoin.Template,
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_prefab_Loading = task_Loading.Template,
            m_prefab_AreaKira = FrontEffects.AreaSparkleTemplate,
            m_prefab_GetPresent = task_GetPresent.Template,
            m_prefab_Present = Of(Pictures.Shadowed("wrapped_gift", 110)),
            m_sprite_Question = Symbols.Sticker(Symbol.Question, 54),
            m_sprite_BromIcon = BromFace(),
            m_sprite_LetsTry = LetsTry,
            m_sprite_Rental24_Icon = RentalPieces.Icon,
            m_sprite_Rental24_Free = RentalPieces.Free,
            m_sprite_Rental24_Sorry = RentalPieces.Sorry,
            m_sprite_Rental24_Congratulation = RentalPieces.Congratulation,
        }).Object;
    });

    /// <summary>Lays an empty book open, and returns the cover, which takes the colours of a tablet.</summary>
    /// <param name="pixelsPerUnit">Fewer do for a small book, and spare the graphics card nine megabytes.</param>
    public static SceneObject AddSheets(SceneObject book, float pixelsPerUnit = BookSprites.PixelsPerUnit)
    {
        // Cover and corners have a group of their own because they take the player's colour;
        // pages, ribbon and rings hang directly from the book and keep theirs. A smaller z is
        // nearer to the viewer: corners at 7.5 over the cover at 8, then pages, ribbon and rings.
        var tablet = Ui.Group(book, "Tablet");
        // The cover measures 600 by 640 units, so the usual 1.5 pixels per unit make 900 by 960
        // pixels. Cover, corners and pages follow the parameter; ribbon and rings do not.
        Sheet(tablet, BookSprites.Cover(pixelsPerUnit), new(0, 0, 8)).Name = "Cover";
        Sheet(tablet, BookSprites.Corners(pixelsPerUnit), new(0, 0, 7.5f)).Name = "RCP_tablet_new_01";
        Sheet(book, BookSprites.Pages(pixelsPerUnit), new(0, BookSprites.PagesY, 6));
        Sheet(book, BookSprites.Ribbon, new(-212, 236, 5));
        Sheet(book, BookSprites.Rings, new(0, BookSprites.PagesY, 4));
        return tablet;
    }

    /// <summary>A hand that taps at the place of its object.</summary>
    public static SceneObject PointingHand() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "PointingHand");
        Ui.Image(root, Pictures.Shadowed("backhand_index_pointing_up", 70), 16, -22, turn: 30, name: "Hand");
        // The clip finds the picture by the name "Hand", so the two must agree. The factor (1 +
        // cos) / 2 goes from 1 to 0 at half time and back to 1, so the hand swings smoothly by (7,
        // -12) and the loop closes without a jump.
        root.Animate(Clip.Loop("Tap", 0.9f).Computed((pose, t) =>
            pose.Move("Hand", new Vector3(7, -12, 0) * (1 + Maths.Cos(360 * t)) / 2)));
        return root;
    });

    /// <summary>It points down from a corner.</summary>
    static Sprite HandToTheDish => Painter.Sprite("HandToTheDish", 60, 60,
        p => p.Picture("backhand_index_pointing_up", 40, turn: 135));

    /// <summary>
    /// Ui.Image makes the sheet, and Put then sets its place with the depth z that orders the
    /// stack.
    /// </summary>
    static SceneObject Sheet(SceneObject book, Sprite sprite, Vector3 place) => Ui.Image(book, sprite).Object.Put(book, place);

    static task_BookYaji SwipeHint(SceneObject book)
    {
        var root = Ui.Group(book, "SwipeHint");
        var sprite = Painter.Sprite("SwipeArrow", 190, 60, p =>
        {
            // The head's base at 56 lies inside the bar, which ends at 58, and the mirrored copy
            // makes the left head. Joined into one figure, they get a single border without lines
            // where they meet.
            var head = Figure.Polygon((56, 10), (72, 0), (56, -10)).Grown(3);
            p.Sticker(Figure.Pill(116, 9) + head + head.Scaled(-1, 1), Slabs.Primary, border: 3);
        });
        // The picture starts hidden, while the group with its component stays active and can show
        // it.
        return root.Add(new task_BookYaji { m_objYaji = Ui.Image(root, sprite, y: 256).Object.Hidden() });
    }

    /// <summary>
    /// Left and right are empty groups for the two sides of the open book. The slots, names and
    /// marks are given as templates and pictures, so the page can make as many as it has recipes to
    /// show.
    /// </summary>
    static SceneObject Page() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "Page");
        return root.Add(new task_CombiPage
        {
            m_objLeft = Ui.Group(root, "Left"),
            m_objRight = Ui.Group(root, "Right"),
            m_prefabBoard = Buttons.Template(Slot),
            m_prefabBoard_MGClear = Of(BookSprites.GoldenFrame),
            m_prefab_ButtonArrow = Buttons.Template(() => Buttons.Round(null, Symbol.Next, diameter: 50).Staying()),
            m_prefab_BonusBox = Of(Pictures.Shadowed("wrapped_gift", 108)),
            m_prefab_FBInvite = Of(Pictures.Shadowed("love_letter", 90)),
            m_prefabModelTex_PackIcon = task_ModelTextureChange.Pictures(150, BookSprites.PackEmblems),
            m_prefab_FoodonIcon = Data_Foodon.Template,
            m_prefab_Board_TitleWhite = SceneObject.Template(StockBoard),
            NameTemplate = SceneObject.Template(() => SlotName().Object),
            HandTemplate = PointingHand(),
            m_sprite_Question = Symbols.Sticker(Symbol.Question, 54),
            m_sprite_ComingTomorrow = BookSprites.Tag(eKELU_TEXT.REQ_TOMORROW, Slabs.Pink, 116, 58),
            m_sprite_Key_Array = BookSprites.Locks,
            m_sprite_New_Array = keluFunc_Menu.NewIconSprites(48),
            m_sprite_BromIcon = BromFace(),
            m_sprite_KeluIcon = KeluFace.Now(64),
            m_sprite_RentalIcon = Pictures.Shadowed("love_letter", 40),
            m_sprite_LendIcon = BookSprites.Tag(eKELU_TEXT.RTL_KASI, Slabs.Violet),
            m_sprite_LetsTry = HandToTheDish,
            m_spTrophyIcon = Trophy,
        }).Object;
    });

    /// <summary>
    /// The button is white, and the ground over it carries the name task_CombiPage.BoardTintName,
    /// by which the page can find it to colour it. Taking the name from that constant keeps the two
    /// in step.
    /// </summary>
    static task_SpriteButton Slot()
    {
        var colors = new SlabColors(Color.White, Color.White, Palette.Rgb(0xE8C39E));
        var slot = Buttons.Tile(null, "Slot", BookSprites.SlotSize.X, BookSprites.SlotSize.Y, colors: colors, corner: 22).Shown();
        Ui.Image(slot.Content, BookSprites.SlotGround, name: task_CombiPage.BoardTintName);
        return slot;
    }

    /// <summary>A long name takes a second line, which grows upwards, and the dish makes room for it.</summary>
    static qzFontText SlotName()
    {
        const float Size = 17;
        // A height of 2.36 sizes is about 40, two lines of 20. The width of 150 leaves 8 free on
        // either side of the slot.
        var name = Texts.Body(null, "", Size, width: BookSprites.SlotSize.X - 16, height: 2.36f * Size);
        // The lower anchor keeps the last line in place, whether the name has one line or two.
        name.SetTextAnchorEx(TextAnchor.LowerCenter);
        name.SetColor_Outline(Color.White);
        return name;
    }

    /// <summary>
    /// The text is empty and a child of the board, so a copy can be filled and moved as one. Its
    /// width of 94 leaves 7 at either end of the card of 108.
    /// </summary>
    static SceneObject StockBoard()
    {
        var board = Ui.Image(null, UiSprites.Card(108, 28)).Object;
        Texts.Body(board, "", size: 17, width: 94);
        return board;
    }
}
