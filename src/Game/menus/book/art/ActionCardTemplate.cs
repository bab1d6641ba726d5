/*
 * Builds the card's objects in one template: the paper, a heading for a recipe and one for a pair,
 * the judges' rows, the difficulty button and the buttons of the actions. Build creates the
 * component with its groups first, then passes it to the Add methods, which draw into those groups
 * and store in the component the texts and buttons that it works with later. The array of buttons
 * is indexed by action, which is how the card turns a press into a choice.
 */
using static Kelu.Game.eCOMBI_SELECT_BUTTON;

namespace Kelu.Game;

/// <summary>Builds the template of the card of actions, laid out for a single recipe of the player's own.</summary>
static class ActionCardTemplate
{
    /// <summary>
    /// The places of the pills depend on these sizes. At x -108 and 108, pills of 204 leave 12
    /// between the columns and 24 to the edge of the paper, whose half width is 234.
    /// </summary>
    const float Width = 468, Height = 488;
    const float PillWidth = 204, PillHeight = 50;

    /// <summary>The pictures of the card that take long to paint.</summary>
    public static Sprite[] LargePictures => [Paper, DishDoily];

    /// <summary>
    /// Used by both Build and LargePictures, so a changed size reaches the two of them.
    /// </summary>
    static Sprite Paper => UiSprites.Board(Width, Height);

    static Sprite DishDoily => BookSprites.Doily(100);

    public static SceneObject Build() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "ActionCard");
        Ui.Image(root, Paper, y: 4);
        // The groups made here must exist before the Add methods run: AddRecipeHeading draws into
        // m_objMenu_Oya, and Review puts its buttons into m_objCharIcon_Array. That array is
        // indexed by eCSM_LIST_CHAROBJ, and its first place stays null.
        var card = root.Add(new task_CombiSubMenu
        {
            m_objMenu_Oya = Ui.Group(root, "Recipe"),
            m_objCombi = Ui.Group(root, "Pair"),
            m_objCharIcon_Array =
                [null, Judge(root, KeluFace.Now(44), 152), Judge(root, BookTemplates.BromFace(44), 102)],
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_prefab_FoodonIcon = Data_Foodon.Template,
            m_prefab_FontText = FontTextTemplates.Boxed(40, size: 22),
            m_prefab_ViewTime = task_ViewTime.Template,
            m_spTrophyIcon = BookTemplates.Trophy,
            m_sprite_Rental24Icon = Pictures.Shadowed("alarm_clock", 64),
        });
        AddRecipeHeading(card);
        AddPairHeading(card);
        AddDifficulty(card);
        AddActions(card);
        return root;
    });

    /// <summary>A face with a trough beside it for the stars or the hearts.</summary>
    static SceneObject Judge(SceneObject card, Sprite face, float y)
    {
        // The trough runs from -22 to 150 within the row, and the face, 44 wide and added after
        // it, covers its left end exactly.
        var row = Ui.Group(card, "Judge", 42, y, -1);
        Ui.Image(row, UiSprites.Well(172, 42, Color.White, corner: 21), x: 64);
        Ui.Image(row, face, y: 2);
        return row;
    }

    static void AddRecipeHeading(task_CombiSubMenu card)
    {
        Ui.Image(card.m_objMenu_Oya, DishDoily, -108, 92);
        var band = Ui.Image(card.m_objMenu_Oya, UiSprites.Band(350), y: 232).Object;
        card.m_compText_RecipeName = Texts.On(band, "", Slabs.Title, 29, width: 310);
    }

    static void AddPairHeading(task_CombiSubMenu card)
    {
        // Returns the name's text, still empty, for the card to fill. A doily of radius 82 at 112
        // begins 30 from the middle, so the pair leaves a gap of 60, enough for the plus sign of
        // 38.
        qzFontText Dish(float x, SlabColors colors)
        {
            Ui.Image(card.m_objCombi, BookSprites.Doily(82), x, 124);
            return Texts.On(Ui.Image(card.m_objCombi, UiSprites.Band(208, 38, colors), x, 24).Object, "", colors, 20, width: 186);
        }

        card.PairMainName = Dish(-112, Slabs.Good);
        card.m_compText_RecipeName_Combi = Dish(112, Slabs.Violet);
        Ui.Image(card.m_objCombi, Symbols.Sticker(Symbol.Plus, 38, Slabs.Primary), y: 128);
        // The difficulty board of the book shows to the right of this band.
        var band = Ui.Image(card.m_objCombi, UiSprites.Band(240), -72, 244).Object;
        Texts.On(band, eKELU_TEXT.RMN_COMBINE, Slabs.Title, 29, width: 200);
    }

    static void AddDifficulty(task_CombiSubMenu card)
    {
        var button = Buttons.Tile(card.Object, "Difficulty", 188, 68, 112, 30, corner: 22).Shown();
        button.SetButtonAction_Small();
        card.m_compSpButton_Difficulty = button;
        // An empty parent for the lamps: what is put under it shrinks to 0.8 and moves with the
        // button's content.
        card.m_obj_DiffIcon_Oya = new SceneObject("Lamps").Put(button.Content, new(-48, -16, -2), 0.8f);
        card.m_compText_Difficulty = Texts.Body(button.Content, "", size: 24, x: 40, width: 92);
    }

    static void AddActions(task_CombiSubMenu card)
    {
        var root = card.Object;
        // The local name and the card's field are one array, so filling the one fills the other.
        // PressedButton returns the index as the action, so a button stored in the wrong place
        // would carry out another action. Places left null are actions without a button.
        var buttons = card.m_compSpButton_Array = new task_SpriteButton?[(int)MAX];
        var make = buttons[(int)MAKE] = Buttons.Pill(root, "Make", eKELU_TEXT.RMN_MAKE, 0, -66, 330, 76, picture: "cooking");
        make.SetButtonAction_Small();
        make.SetButtonAnimAction();
        buttons[(int)PARCTICE] = Buttons.Pill(root, "Practice", eKELU_TEXT.RMN_PRACTICE, -108, -144, PillWidth, PillHeight,
            Slabs.Secondary, "hatching_chick");
        buttons[(int)COMBI] =
            Buttons.Pill(root, "Combine", eKELU_TEXT.RMN_COMBINE, 108, -144, PillWidth, PillHeight, Slabs.Secondary, "bento_box");
        buttons[(int)DOUJYOU] = Buttons.Pill(root, "Dojo", eKELU_TEXT.RMN_KELUDOJO, -108, -204, PillWidth, PillHeight,
            Slabs.Secondary, "martial_arts_uniform");
        // Must be set before Look is called, since Look hangs its buttons under it. Three buttons
        // of 62 at -70, 0 and 70 span 202, which fits the column of a pill of 204.
        card.LookButtons = Ui.Group(root, "Looks", 108, -204);
        buttons[(int)LOOK] = Look(card, "Look", Pictures.Sprite("framed_picture", 38), -70);
        buttons[(int)DIARY] = Look(card, "Diary", Stickers.Album(42), 0);
        buttons[(int)GOCHISOU] = Look(card, "Taste", Pictures.Sprite("face_savoring_food", 38), 70);
        buttons[(int)BROMHYOUKA_KELU] =
            Review(card, task_CombiSubMenu.eCSM_LIST_CHAROBJ.KELU, "Kelu reviews", KeluFace.Now(42));
        buttons[(int)BROMHYOUKA_BROM] =
            Review(card, task_CombiSubMenu.eCSM_LIST_CHAROBJ.BROM, "Brom reviews", BookTemplates.BromFace(42));
        foreach (var button in buttons) button?.Shown();
    }

    /// <summary>Covers the judge's face, and shows how the dish was eaten.</summary>
    static task_SpriteButton Review(
        task_CombiSubMenu card, task_CombiSubMenu.eCSM_LIST_CHAROBJ judge, string name, Sprite face)
    {
        // The judge's row is the parent, so the button moves and hides together with it.
        var button = Buttons.Tile(card.m_objCharIcon_Array[(int)judge]!, name, 60, 42, -6, 2, corner: 19);
        Ui.Image(button.Content, face, y: 1);
        return button;
    }

    static task_SpriteButton Look(task_CombiSubMenu card, string name, Sprite picture, float x)
    {
        var button = Buttons.Tile(card.LookButtons, name, 62, PillHeight, x, corner: 20);
        Ui.Image(button.Content, picture);
        return button;
    }
}
