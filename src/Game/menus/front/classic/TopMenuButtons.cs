using static Kelu.Game.Menu_TopMenu_Button;
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Game;

/// <summary>Builds the older top menu's buttons, each as large as the place that the layout leaves it.</summary>
static class TopMenuButtons
{
    /// <summary>What the names of the buttons' pictures have in common.</summary>
    public const string IconPrefix = "Tmenu_icon_";

    const float Width = 310, Height = 84, PictureX = -127, PictureSize = 50, LockSize = 34;

    static readonly (eTOP_SELECT_BUTTON_EX Mode, ModeLook Look, MENUCHOICE_MODE Choice)[] Modes =
    [
        (ORYOURI, ModeLook.Cook, MENUCHOICE_MODE.MN_COMBI), (CHALLENGE, ModeLook.GamePark, MENUCHOICE_MODE.GAME_HOUSE),
        (DESIGN, ModeLook.Design, MENUCHOICE_MODE.TOOL_COLOR_CHANGE),
        (KELUMOVIE, ModeLook.KeluMovies, MENUCHOICE_MODE.MOVIE_THEATER),
        (RECIPEMOVIE, ModeLook.RecipeMovies, MENUCHOICE_MODE.MOVIE_ZORVELLI),
    ];

    /// <summary>A mode that can't be entered now has no button.</summary>
    public static SceneObject Build()
    {
        var root = Ui.Group(null, "ModeButtons");
        var buttons = new SceneObject?[(int)eTOP_SELECT_BUTTON_EX.MAX];
        foreach (var (mode, look, choice) in Modes)
            if (MenuTiles.IsAvailable(choice)) buttons[(int)mode] = Buttons.Template(() => Mode(mode, look));
        buttons[(int)RESTAURANT] = Buttons.Template(Restaurant);
        buttons[(int)OPTION] = ModeLook.Options.Round(76);
        if (MENU_Rental.IsOpen) buttons[(int)FB_RENTAL] = Buttons.Template(static () =>
            Small(FB_RENTAL, ModeLook.Rental, width: 290, height: 50, pictureX: -131, pictureSize: 34));
        if (qzWebDisp.HasNotices) buttons[(int)OSHIRASE] = Buttons.Template(static () =>
            Small(OSHIRASE, ModeLook.Notices, width: 400, height: 78, pictureX: -164, pictureSize: 58));
        if (qzSnsIF.isNetOn() && task_FBFriendInvites.Template != null) buttons[(int)FB_INVITE] = ModeLook.Invite.Round(80);

        return root.Add(new Menu_TopMenu_Button
        {
            m_oButton = buttons,
            p_LeftAnchor = Column(root, qzAnchor.Side.Left, buttons, ORYOURI, RESTAURANT, RECIPEMOVIE, FB_RENTAL),
            p_RightAnchor = Column(root, qzAnchor.Side.Right, buttons, CHALLENGE, KELUMOVIE, DESIGN),
            p_sprKeepOut = Symbols.Sticker(Symbol.Lock, LockSize, Slabs.Violet),
        }).Object;
    }

    /// <summary>It is flat, so that whatever hangs on its buttons stays behind a pop-up.</summary>
    static SceneObject Column(
        SceneObject root, qzAnchor.Side side, SceneObject?[] buttons, params eTOP_SELECT_BUTTON_EX[] modes)
    {
        var column = Ui.Group(root, $"{side}").Add(new qzAnchor { side = side }).Object;
        column.LocalScale = new(1, 1, 0.5f);
        HangSign(column, Array.ConvertAll(Array.FindAll(modes, mode => buttons[(int)mode] != null),
            mode => GetButtonTbl(PlaceOf(mode, buttons))));
        return column;
    }

    /// <summary>The board behind a column's buttons, on two ropes.</summary>
    static void HangSign(SceneObject column, CBUTTON_DATA[] rows)
    {
        const float Margin = 22, Ceiling = 340, Floor = -310, RopeWidth = 9;
        float top = rows.Max(static row => row.m_v3BtnPos.Y + row.m_v3BtnSca.Y * Height / 2) + Margin;
        float bottom = Math.Max(rows.Min(static row => row.m_v3BtnPos.Y - row.m_v3BtnSca.Y * Height / 2) - Margin, Floor);
        float width = rows.Max(static row => row.m_v3BtnSca.X) * Width + 2 * Margin, x = rows[0].m_v3BtnPos.X;
        var sign = Ui.Group(column, "Sign", x, z: 8);
        foreach (int side in (int[])[-1, 1])
            Ui.Image(sign, UiSprites.Card(RopeWidth, Ceiling - top + 20, Slabs.Bronze, RopeWidth / 2), side * (width / 2 - 34),
                (Ceiling + top - 20) / 2);
        Ui.Image(sign, UiSprites.Board(width, top - bottom), y: (top + bottom) / 2);
    }

    static task_SpriteButton Mode(eTOP_SELECT_BUTTON_EX mode, ModeLook look)
    {
        var button = look.Wide(isAvailable: true, Width, Height, PictureX, PictureSize);
        AddCaption(button, mode, look.Colors, Width, size: 30, height: 68);
        return button;
    }

    static task_SpriteButton Small(
        eTOP_SELECT_BUTTON_EX mode, ModeLook look, float width, float height, float pictureX, float pictureSize)
    {
        var button = look.Wide(isAvailable: true, width, height, pictureX, pictureSize);
        AddCaption(button, mode, look.Colors, width, size: height / 2.2f, height - 8);
        return button;
    }

    /// <summary>A sign at its picture tells whether the restaurant is open.</summary>
    static task_SpriteButton Restaurant()
    {
        var button = Mode(RESTAURANT, ModeLook.Restaurant);
        button.Object.Add(new taskButton_Restaurant
        {
            m_compSpriteButton = button,
            m_bMode_TopMenu = true,
            m_spriteState_List = [null, RestaurantSigns.Badge(Slabs.Good, "sun_with_face"),
                RestaurantSigns.Badge(Slabs.Violet, "crescent_moon"), RestaurantSigns.SoldOut],
            m_sprKeepOut = Symbols.Sticker(Symbol.Lock, LockSize, Slabs.Violet),
        });
        return button;
    }

    /// <summary>
    /// The layout scales and places the caption, a little below the middle; its measures are those that it has in the end.
    /// </summary>
    static void AddCaption(
        task_SpriteButton button, eTOP_SELECT_BUTTON_EX mode, SlabColors colors, float buttonWidth, float size, float height)
    {
        const float Margin = 14;
        var row = GetButtonTbl(mode);
        float scale = row.m_v3TxtSca.X, width = buttonWidth / 2 - Margin - row.m_v3TxtPos.X;
        var middle = Ui.Group(button.Content, "Middle", y: -row.m_v3TxtPos.Y);
        button.m_compFontText = Texts.On(middle, "", colors, size / scale, width: width / scale, height: height / scale);
    }
}
