/*
 * Builds in code the objects from which the icon board is copied. Register hands over Tabs, which
 * makes the camera window and the hint and fills the component's fields with further templates:
 * Dock for the sliding board, Tab for one flap, Arrow for turning pages. The board and its window
 * both take their height from InPlace, so moving that moves them together.
 */
namespace Kelu.Game;

/// <summary>Builds the tabbed icon board, which is docked to the lower edge of the screen.</summary>
sealed class IconBoardTemplates : IContent
{
    /// <summary>
    /// Top is the upper edge above the board's origin: the body is centred at 104 - 85 = 19 and
    /// reaches from -66 to 104.
    /// </summary>
    const float Width = 844, Height = 170, Top = 104;
    const float TabWidth = 122, TabHeight = 74;

    static readonly Vector3 InPlace = new(0, -276, 0);

    /// <summary>A slot for one icon, 92 units wide.</summary>
    public static SceneObject Slot => Buttons.Template(() => Buttons.Tile(null, "Slot", 92, 88, corner: 20));

    static Sprite MorePages => Painter.Sprite("MorePages", 60, 20, p => p
        .Fill(Symbols.Shape(Symbol.Next, 15).At(18, 0) + Symbols.Shape(Symbol.Back, 15).At(-18, 0), Palette.TextViolet));

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, Tabs);

    static task_CustomBoardTabs Tabs(SceneObject root)
    {
        // Centred at -243 and 118 high, the window reaches from -302 to -184, inside the body's
        // -342 to -172.
        var window = Ui.Group(root, "IconCamera", 0, InPlace.Y + 33);
        var eye = window.AddChild("Eye", new(0, 0, -qzModel_Camera.Distance2D));
        // Sees one layer, which must be the same as IconLayer in task_CustomBoardTabs, or the
        // icons would be missing here. Clearing the depth alone keeps the picture drawn before it.
        var camera = eye.Add(new Camera
        {
            Orthographic = true,
            LayerMask = 1 << (int)eSYS_LAYER_DEF.eL_2D_MGRESULT,
            Clear = ClearMode.Depth,
            Depth = 12,
        });
        // A page is 8 × 100 = 800 wide, so 808 leaves 4 units at either side and cuts off the
        // neighbouring pages.
        window.Add(new BoardWindow { Size = new(808, 118), Camera = camera });
        var hint = Ui.Group(root, "Hint");
        return new()
        {
            m_CameraObj = window,
            m_MaskCamera = camera,
            m_prefabIconBoard = SceneObject.Template(Dock),
            m_prefTab = [SceneObject.Template(Tab)],
            m_spriteLock = Symbols.Sticker(Symbol.Lock, 46),
            m_spriteHatena = Symbols.Sticker(Symbol.Question, 46),
            m_fonttxt = FontTextTemplates.Common,
            m_prefabButtonX = Buttons.Template(() => Buttons.Close(diameter: 42)),
            m_prefabPriceTag = task_PriceTag.Template,
            m_prefab_ButtonArrow = Buttons.Template(Arrow),
            m_compYaji = hint.Add(new task_BookYaji { m_objYaji = Ui.Image(hint, MorePages, y: -67).Object.Hidden() }),
        };
    }

    static SceneObject Dock()
    {
        var root = Ui.Group(null, "IconBoard");
        var body = Ui.Group(root, "Body", y: Top - Height / 2);
        // setBoardColor finds the body by this name, so the two must be changed together.
        Boards.Body(body, Width, Height).Name = "board_white_body";
        body.Add(new FlatBoxCollider { Size = new(Width, Height) });
        return root.Add(new task_DiaryCustomBoard
        {
            SET_BASE_POS = InPlace,
            SET_BASE_OUT_POS = InPlace with { Y = -420 },
            SET_OUT_ALL_POS = InPlace with { Y = -560 },
            INOUT_BUTTON_POS = new(312, 134, -1),
            p_BaseBoardObj = body,
            p_ButtonData = Buttons.Template(() =>
                Signed(Buttons.Tile(null, "InOut", 52, 52, corner: 26), Symbol.Down, 26).Shown()),
        }).Object;
    }

    static SceneObject Tab()
    {
        var tab = Ui.Group(null, "Tab", -130, -15, 2);
        // The face is centred at 135 and reaches from 98 to 172, so its foot goes 6 units below
        // the board's upper edge.
        var face = Ui.Image(tab, UiSprites.Card(TabWidth, TabHeight, Slabs.White, corner: 22), y: Top + 31).Object;
        face.Add(new FlatBoxCollider { Size = new(TabWidth, TabHeight) });
        return tab.Add(new task_CustomBoardTabOne { m_objIcon = Ui.Group(face, "Icon", y: 5) }).Object;
    }

    static task_SpriteButton Arrow() =>
        Signed(Buttons.Tile(null, "Arrow", 34, 96, colors: Slabs.Primary, corner: 17), Symbol.Next, 20);

    /// <summary>
    /// The colour follows the sign: Next is white for the arrow's Primary tile, another sign is
    /// violet.
    /// </summary>
    static task_SpriteButton Signed(task_SpriteButton button, Symbol sign, float size)
    {
        Ui.Image(button.Content, Symbols.Plain(sign, size)).Color = sign == Symbol.Next ? Color.White : Palette.TextViolet;
        return button;
    }
}
