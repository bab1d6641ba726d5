/*
 * Builds the scene object behind the diary's decoration screen and files it in the catalogue under
 * one path. Register hands over Decoration, which fills a task_DiaryCustom with board templates,
 * button templates, sprites and the sticker album. Boards come from Board and Body, signs from
 * Sign and ModeSign, single pictures from Picture. Several lists are read by index later, so the
 * order of boards, tool signs and title stickers must be kept.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Builds the decoration of the diary: its boards, buttons, brushes and the album of stickers.</summary>
sealed class DiaryTemplates : IContent
{
    /// <summary>The size of a plain button's face. On the side boards buttons are shown at about half of it.</summary>
    const float Face = 90;

    /// <summary>
    /// Upper edge of the bottom board: its body is 150 high with its middle at 94 - 75 = 19, so it
    /// ends at 94.
    /// </summary>
    const float BodyTop = 94;

    /// <summary>Which sticker stands for its set.</summary>
    static readonly int[] TitleStickers = [0, 0, 0, 0, 0, 0, 0, 0, 3, 1, 0, 4, 0, 4];

    /// <summary>
    /// At 98 the frame surrounds a face of 90 when it is put on a button at scale 1. The white
    /// outline comes first, or it would cover the narrower coloured one.
    /// </summary>
    static Sprite Marker => Painter.Sprite("Marker", 116, 116, p =>
    {
        var frame = Box(Face + 8, Face + 8, 32);
        p.Outline(frame, Color.White, 13).Outline(frame, Slabs.Primary.Face, 8);
    });

    /// <summary>
    /// Both turning tools get this sign; ToolButton flips the one for turning right.
    /// </summary>
    static Sprite Turn => Sign("Turn", Symbols.Shape(Symbol.Retry, 22).Scaled(-1, 1));

    static Sprite Bin => Sign("Bin", Box(16, 17, 4).At(0, -3) + Pill(22, 4.4f).At(0, 8) + Pill(9, 4).At(0, 10.5f)
        - Pill(2.4f, 10).At(-3.6f, -3) - Pill(2.4f, 10).At(3.6f, -3));

    static Sprite UndoArrow => Sign("Undo", Arc(8.5f, -90, 200, 4.2f).At(1, -2) + Line(4.2f, (1, -10.5f), (-6, -10.5f))
        + Polygon((-8, 0), (-2, 9), (-13, 9)).Turned(16).At(1, 0));

    public void Register(Catalogue catalogue) => catalogue.Template(task_DiaryCustom_Load.TemplatePath, Decoration);

    static SceneObject Decoration()
    {
        var root = Ui.Group(null, "task_DiaryCustom");
        // OnCreated reads p_BoardData as left, right, bottom. p_CustomButtomSprite is indexed by
        // Tool: enlarge, shrink, turn left, turn right, delete.
        return root.Add(new task_DiaryCustom
        {
            p_LeftBaseObj = FrontStage.Corner(root, qzAnchor.Side.Left),
            p_RightBaseObj = FrontStage.Corner(root, qzAnchor.Side.Right),
            p_MenuParentBaseObj = FrontStage.Corner(root, qzAnchor.Side.Bottom),
            p_BoardData = [.. ((Func<SceneObject>[])[LeftBoard, RightBoard, BottomBoard]).Select(SceneObject.Template)],
            p_SealData = Album(root),
            p_SealBaseObjData = Picture("Seal_BaseObj", UiSprites.Flat(1, 1)),
            p_ButtonBoardData = SceneObject.Template(PlainButton),
            p_ButtonOnData = Picture("Icon", UiSprites.Flat(1, 1)),
            p_ButtonData = Buttons.Template(() => Buttons.Tile(null, "Tool", Face, Face, corner: 28).Shown()),
            p_ResetButtonData = Buttons.Template(UndoButton),
            p_CircleModelData = Picture("Dot", UiSprites.Flat(24, 24)),
            p_LineModelData = Picture("Segment", UiSprites.Flat(30, 24, corner: 0)),
            p_SealSelectSprite = ModeSign("Stickers", p => p.Sticker(Heart(26).Turned(-10).At(0, 1), Slabs.Pink, border: 3.5f)),
            p_PaintPalleteSprite = ModeSign("Paint", p => p.Picture("artist_palette", 38)),
            p_SizeSelectSprite = Sign("BrushSize", Circle(15), size: 34),
            p_SelectIconData = Marker,
            p_QuestionData = Symbols.Sticker(Symbol.Question, 46),
            p_CustomButtomSprite =
            [
                Sign("Enlarge", Symbols.Shape(Symbol.Plus, 21)), Sign("Shrink", Symbols.Shape(Symbol.Minus, 21)),
                Turn, Turn, Bin,
            ],
        }).Object;
    }

    static SceneObject Picture(string name, Sprite sprite) =>
        SceneObject.Template(() => Ui.Image(null, sprite, name: name).Object);

    /// <summary>
    /// The lists run in step by set number. Zip stops at the shorter input, so TitleStickers needs
    /// an entry for every set that gets a button, 14 at most. Set 8, for example, is shown by its
    /// sticker 3; a number beyond the end of a set would throw here.
    /// </summary>
    static SceneObject Album(SceneObject root)
    {
        var sets = Stickers.Sets;
        return root.AddChild("Album").Add(new func_SealData
        {
            p_SealData = [.. sets.Select(static set => new SEAL_DATA { SpriteData = set })],
            p_TitleSealData = [.. sets.Zip(TitleStickers, static (set, title) => set[title])],
            p_TitleSealSize = [.. sets.Select(static _ => 0.64f)],
        }).Object;
    }

    /// <summary>
    /// The sticker buttons of the bottom board stand 100 apart at scale 1, so colliders 100 wide
    /// meet edge to edge although the faces are 90.
    /// </summary>
    static SceneObject PlainButton()
    {
        var button = Ui.Image(null, UiSprites.Card(Face, Face, Slabs.White, corner: 28), name: "Button").Object;
        // Neighbours touch each other, so that no press falls between them.
        button.Add(new FlatBoxCollider { Size = new(100, 100) });
        return button;
    }

    static task_SpriteButton UndoButton()
    {
        var button = Buttons.Tile(null, "Undo", 50, 50, corner: 16).Shown();
        Ui.Image(button.Content, UndoArrow);
        button.m_bFreeTouch = false;
        return button;
    }

    static Sprite ModeSign(string name, Action<Painter> picture) => Painter.Sprite(name, 78, 78, p =>
    {
        p.Slab(Box(50, 50, 16), Slabs.White, lip: 4);
        picture(p);
    }, pixelsPerUnit: 3);

    static Sprite Sign(string name, Figure shape, float size = 28) =>
        Painter.Sprite(name, size, size, p => p.Fill(shape, Palette.TextViolet), pixelsPerUnit: 4);

    static SceneObject LeftBoard() => Board("Left", 110, 322, new(25, 0), new task_DiaryCustomBoard
    {
        SET_BASE_POS = Vector3.Zero,
        SET_BASE_OUT_POS = new(-72, 0, 0),
        SET_OUT_ALL_POS = new(-240, 0, 0),
        INOUT_BUTTON_POS = new(100, -8, -1),
    }, Symbol.Back);

    /// <summary>
    /// The larger bodies keep the width of 150 and grow in height from 322 to 382 and 438. They are
    /// handed over as templates, while Board builds the plain body at once.
    /// </summary>
    static SceneObject RightBoard() => Board("Right", 150, 322, new(-5, 0), new task_DiaryCustomBoard
    {
        SET_BASE_POS = new(-56, 0, 0),
        SET_BASE_OUT_POS = new(72, 0, 0),
        SET_OUT_ALL_POS = new(260, 0, 0),
        INOUT_BUTTON_POS = new(-100, 50, -1),
        p_BigBoardData = SceneObject.Template(() => Body(null, 150, 382, new(-5, 0))),
        p_LBoardData = SceneObject.Template(() => Body(null, 150, 438, new(-5, -60))),
        p_DivBoardBaseY = [0, 30, 78],
    }, Symbol.Next);

    static SceneObject BottomBoard() => Board("Bottom", 842, 150, new(0, BodyTop - 75), new task_DiaryCustomBoard
    {
        SET_BASE_POS = new(0, 12, 0),
        SET_BASE_OUT_POS = new(0, -84, 0),
        SET_OUT_ALL_POS = new(0, -240, 0),
        INOUT_BUTTON_POS = new(0, BodyTop + 18, -1),
    }, Symbol.Down);

    /// <summary>
    /// Completes the component it is given and adds it to a new root, so each call needs a
    /// component of its own. The button is round because its corner of 27 is half of 54.
    /// </summary>
    static SceneObject Board(string name, float width, float height, Vector2 middle, task_DiaryCustomBoard board, Symbol away)
    {
        var root = Ui.Group(null, $"{name}Board");
        board.p_BaseBoardObj = Body(root, width, height, middle);
        board.p_ButtonData = Buttons.Template(() =>
        {
            var button = Buttons.Tile(null, $"{name}InOut", 54, 54, corner: 27).Shown();
            Ui.Image(button.Content, Symbols.Plain(away, 26)).Color = Palette.TextViolet;
            return button;
        });
        return root.Add(board).Object;
    }

    /// <summary>
    /// Picture and collider share one object and one size, so the board takes touches where it is
    /// drawn. The middle shifts the picture inside the returned group, not the group itself.
    /// Templates pass a null parent.
    /// </summary>
    static SceneObject Body(SceneObject? parent, float width, float height, Vector2 middle)
    {
        // The board puts the larger bodies into their places itself.
        var body = Ui.Group(parent, "Body");
        Ui.Image(body, UiSprites.Board(width, height), middle.X, middle.Y)
            .Object.Add(new FlatBoxCollider { Size = new(width, height) });
        return body;
    }
}
