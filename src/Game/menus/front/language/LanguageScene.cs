namespace Kelu.Game;

/// <summary>Builds the language screen: a board with a window on the list, and the confirm button on its lower edge.</summary>
sealed class LanguageScene : IContent
{
    const float BoardWidth = 690, BoardHeight = 520;
    const float RowWidth = 480, ListX = -30, ListY = 8, ListHeight = 410;

    public void Register(Catalogue catalogue) => catalogue.Scene("Menu_SelectLanguage", Build);

    static void Build()
    {
        var root = Ui.Group(null, "LanguageScreen");
        Ui.Backdrop(root, Backdrops.Wallpaper(Palette.Mint, "croissant", "bento_box", "pizza", "dumpling", "spaghetti"));
        var board =
            Ui.Board(root, BoardWidth, BoardHeight, keluTextTable.Get(eKELU_TEXT.OPT_GENGO), band: Slabs.Good).At(0, 0, 20);
        Ui.Image(board, UiSprites.Well(RowWidth + 60, ListHeight), ListX, ListY);

        var area = Rect.Around(new(0, ListY), new(RowWidth + 60, ListHeight - 4));
        var window = Ui.Group(root, "List", ListX);
        window.Add(new ClipArea { Area = area });
        var touchArea = Ui.Group(root, "ScrollArea", ListX, ListY, 12);
        touchArea.Add(new FlatBoxCollider { Size = area.Size });

        root.Add(new MENU_SelectLanguage
        {
            p_IconObj = Ui.Picture(board, "globe_with_meridians", 80, -226, BoardHeight / 2 + 2).Object,
            p_SelectOneData = SceneObject.Template(Row),
            p_DispScrollData = task_DispScrollBar.Template,
            p_ScrollParentObj = Ui.Group(window, "Rows"),
            p_ScrollTouchObj = touchArea,
            p_ButtonTask = Buttons.Pill(root, "Confirm", "", 0, -254, width: 240, height: 68).Shown(),
            PageUp = Buttons.Round(root, Symbol.Up, 356, 70, colors: Slabs.Good).Shown(),
            PageDown = Buttons.Round(root, Symbol.Down, 356, -70, colors: Slabs.Good).Shown(),
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
        });
    }

    static SceneObject Row()
    {
        var row = Ui.Group(null, "Row");
        var shown = Ui.Group(row, "Shown");
        var button = Buttons.Tile(shown, "Button", RowWidth, 76, corner: 38).Shown();
        Ui.Image(button.Content, UiSprites.Well(44, 44, corner: 22), -192);
        return row.Add(new task_SelectOneLangage
        {
            p_DispObj = shown,
            p_ButtonTask = button,
            p_FontTask = Texts.Body(button.Content, "", 34, x: 16, width: 340),
            p_KetteiObj = Ui.Image(button.Content, Symbols.Sticker(Symbol.Check, 56, Slabs.Good), -190, 3).Object,
        }).Object;
    }
}
