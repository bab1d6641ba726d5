/*
 * Draws the tablet's case and display and equips a task_TabletMenu with the templates and sprites
 * it works with. Build makes one button template for each entry of Modes, plus the round SUBMENU
 * and close buttons. ModeButton styles a mode by whether Menu_TopMenu2.IsAvailable lets it be
 * entered, the same test that other code can ask before leading there.
 */
using static Kelu.Game.task_TabletMenu;

namespace Kelu.Game;

/// <summary>Builds the top menu's tablet and a button for each mode.</summary>
static class TabletTemplate
{
    const float Width = 440, Height = 500;
    const float ButtonWidth = 336, ButtonHeight = 104;

    /// <summary>
    /// A mode needs an entry here to get a button, and a row in Menu_TopMenu2.DestinationOf to lead
    /// anywhere.
    /// </summary>
    static readonly (BUTTON_DEF Button, ModeLook Look)[] Modes =
    [
        (BUTTON_DEF.ORYOURI, ModeLook.Cook), (BUTTON_DEF.HAPPY_VILLAGE, ModeLook.Village),
        (BUTTON_DEF.CHALLENGE, ModeLook.GamePark), (BUTTON_DEF.ITEMSTORE, ModeLook.Store),
        (BUTTON_DEF.DESIGN, ModeLook.Design), (BUTTON_DEF.OPTION, ModeLook.Options),
        (BUTTON_DEF.RECIPEMOVIE, ModeLook.RecipeMovies), (BUTTON_DEF.KELUMOVIE, ModeLook.KeluMovies),
    ];

    // White, because each list gives the case a colour of its own.
    static Sprite Case => Painter.Sprite("TabletCase", Width + 50, Height + 60, p =>
        p.Slab(Figure.Box(Width, Height, 52), Slabs.White, lip: 8), pixelsPerUnit: 1.5f);

    static Sprite Display => Painter.Sprite("TabletDisplay", Width, Height, p =>
    {
        // The glass is 400 by 434 and centred, so it ends 217 from the middle in height. The heart
        // at -234 and the pill at 233 therefore lie on the frame, outside it.
        var glass = Figure.Box(Width - 40, Height - 66, 32);
        p.Fill(glass, Slabs.Cream.Face).Inside(glass, () =>
        {
            // Offsets run from -250 in steps of 56 up to 198, nine in all. Bands 28 wide leave
            // gaps of 28, which gives a checked cloth, tinted twice where bands cross. Inside
            // clips them to the glass.
            for (float offset = -Height / 2; offset < Height / 2; offset += 56)
            {
                p.Fill(Figure.Box(28, Height).At(offset, 0), Palette.Coral.WithAlpha(0.07f))
                    .Fill(Figure.Box(Width, 28).At(0, offset), Palette.Coral.WithAlpha(0.07f));
            }
        });
        p.Sunk(glass).Fill(Figure.Heart(20).At(0, 16 - Height / 2), Color.White)
            .Fill(Figure.Pill(56, 7).At(0, Height / 2 - 17), Color.White.WithAlpha(0.7f));
    }, pixelsPerUnit: 1.5f);

    public static SceneObject Build()
    {
        var root = Ui.Group(null, "Tablet");
        Ui.Image(root, Case, name: PictureName).Object.At(0, 0, 6);
        Ui.Image(root, Display).Object.At(0, 0, 4);

        // Indexed by the number of the BUTTON_DEF. Values that are neither in Modes nor SUBMENU,
        // such as FB_RENTAL, stay null.
        var buttons = new SceneObject?[(int)BUTTON_DEF._MAX];
        foreach (var (button, look) in Modes)
        {
            buttons[(int)button] = Buttons.Template(() => ModeButton(look, Menu_TopMenu2.IsAvailable(button)));
        }

        buttons[(int)BUTTON_DEF.SUBMENU] =
            Buttons.Template(() => Buttons.Round(null, Symbol.Menu, diameter: 58, colors: Slabs.Violet, name: "More"));
        return root.Add(new task_TabletMenu
        {
            VEC_POS_BUTTON_TOP = new(0, 136, 1),
            VEC_OFF_BUTTON = new(0, -132, 0),
            VEC_POS_NEW = new(-160, 44, -6),
            VEC_POS_NEW_ICON = new(27, 32, -1),
            VEC_POS_FOODON_ICON = new(-140, 38, -6),
            m_prefabButton_List = buttons,
            m_prefabButton_Close = Buttons.Template(CloseButton),
            m_prefabFontText = SceneObject.Template(() => Texts.Body(null, "", 30, width: 600).Object),
            m_sprite_New_Array = keluFunc_Menu.NewIconSprites(),
            m_sprite_New_Arrival_Array = keluFunc_Menu.NewIconSprites(92),
            m_spriteIcon_Foodon = Pictures.Shadowed("fish", 110),
            m_spriteIcon_Coin = Symbols.Coin(),
        }).Object;
    }

    static task_SpriteButton CloseButton()
    {
        var close = Buttons.Round(null, Symbol.Close, diameter: 46, colors: Slabs.Over);
        close.SetEscKeyOn();
        return close;
    }

    static task_SpriteButton ModeButton(ModeLook look, bool available)
    {
        // The picture sits 58 in from the edge: 58 - 336 / 2 = -110 from the middle.
        var button = look.Wide(available, ButtonWidth, ButtonHeight, pictureX: 58 - ButtonWidth / 2, pictureSize: 78);
        var colors = MenuTiles.ColorsOf(look.Colors, available);
        // The text starts empty and is handed to the button as its font text; a mode that cannot
        // be entered gets the smaller size, 28 instead of 34.
        button.m_compFontText = Texts.On(button.Content, "", colors, available ? 34 : 28, x: 48, width: 206, height: 80);
        if (!available) MenuTiles.PutToRest(button, 92, -42);
        return button;
    }
}
