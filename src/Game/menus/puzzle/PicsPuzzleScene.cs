/*
 * Lays out the picture puzzle's scene and hands the pieces to the components that run the game.
 * Register stores Build under the scene's name; Build then makes the wall, the root and a
 * Menu_PicsPuzzle filled with pictures, buttons and board templates. One of these templates,
 * PuzzleBoard, carries a Menu_PicsPuzzle_Puzzle with templates of its own for the timer, the size
 * buttons and the new record. The methods below are passed as builders for those templates, so
 * they make parentless objects and keep no state.
 */
namespace Kelu.Game;

/// <summary>Builds the picture puzzle: a board with the small pictures, and the one on which a picture is put together.</summary>
sealed class PicsPuzzleScene : IContent
{
    const float BoardWidth = 640, BoardHeight = 450;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_PicsPuzzle.SceneName, Build);

    static void Build()
    {
        const float BesideTheSizes = 0.58f;
        FrontStage.WallWithKelu(
            Backdrops.Wallpaper(Palette.Lilac, "puzzle_piece", "framed_picture", "star", "artist_palette"), BesideTheSizes);
        var root = Ui.Group(null, "PicsPuzzle");
        // The small pictures are made in the order of PuzzlePictures.Names, so a picture's index
        // in the array is its number.
        root.Add(new Menu_PicsPuzzle
        {
            m_objPicsSumb = [.. Enumerable.Range(0, PuzzlePictures.Names.Length)
                .Select(static picture => PuzzlePictures.Small(picture, Menu_PicsPuzzle_thumb.PictureSide))],
            m_prefabMainBoard = SceneObject.Template(MainBoard),
            m_ObjFst_Info = SceneObject.Template(Explanation),
            m_ObjPuzzle = SceneObject.Template(PuzzleBoard),
            m_prefabButtonX = Buttons.Template(CloseButton),
            m_prefabButtonStore = Buttons.Template(StoreButton),
            StorePlace = FrontStage.Corner(root, qzAnchor.Side.TopRight),
            m_prefabBlackBoard = keluFunc_Menu.ReadKelu_WhiteBoard(),
            m_prefabNewDisp = task_NewDisp.Template,
            m_prefabLoading = task_Loading.Template,
            m_prefabError = task_ServerError.Template,
            m_sprite_Rock = Symbols.Sticker(Symbol.Lock, 44),
            m_sprite_Store = Pictures.Shadowed("shopping_bags", 44),
            m_compMenuRoot = FrontStage.ReturnBar(root),
        });
    }

    static SceneObject MainBoard()
    {
        var root = Ui.Group(null, "MainBoard");
        var board = Boards.Tinted(root, BoardWidth, BoardHeight);
        // Half the board's height, 225, puts the middle of the title on the upper edge of the
        // board.
        Texts.On(board, eKELU_TEXT.COIN_PUZZLE_TTL, Slabs.Title, 32, y: BoardHeight / 2,
            width: BoardWidth * Boards.BandShare - 50)
            .SetColor(FONTTEXT_COLOR.W_BLUEGARY);
        return root;
    }

    static SceneObject Explanation()
    {
        const float Width = 680, Height = 400;
        var root = Ui.Group(null, "Explanation");
        var board = Boards.Tinted(root, Width, Height, name: "info_board_white_00");
        Texts.On(board, eKELU_TEXT.COIN_PUZZLE_TTL, Slabs.Title, 32, y: Height / 2, width: Width * Boards.BandShare - 50)
            .SetColor(FONTTEXT_COLOR.W_BLUEGARY);
        Texts.Body(board, eKELU_TEXT.COIN_PUZZLE_MESS, 28, y: -116, width: Width - 90, height: 110)
            .SetColor(FONTTEXT_COLOR.BLUE_WHITE);
        ShowHow(board);
        return root;
    }

    /// <summary>A tile on its way into the gap.</summary>
    static void ShowHow(SceneObject board)
    {
        // A tile is 174 / 3 = 58 units wide, the same as the box drawn in TileSprite, so
        // neighbours touch. Change both together.
        const float Side = 174, Tile = Side / 3, Y = 56;
        Ui.Image(board, UiSprites.Well(Side + 16, Side + 16, corner: 20), y: Y);
        // Eight tiles fill a grid of three by three row by row from the upper left, and the ninth
        // cell stays free as the gap. Tile 0 lies at -58, 114; tile 5 has column 2 and row 1 and
        // lies at 58, 56, right above the gap.
        for (int i = 0; i < 8; i++)
        {
            Ui.Image(board, TileSprite(i), Tile * (i % 3 - 1), Y + Tile * (1 - i / 3));
        }
        // Lies in the gap itself, at 58, -2.
        Ui.Image(board, Symbols.Sticker(Symbol.Next, 44), Tile, Y - Tile);
    }

    /// <summary>
    /// Numbers start at 0 but are shown from 1. Even and odd alone give a chequered pattern here,
    /// because a row has three tiles; with an even number in a row the colours would form columns.
    /// </summary>
    static Sprite TileSprite(int number) => Painter.Sprite("ExplainedTile", 66, 66, p => p
        .Slab(Figure.Box(58, 58, 10), number % 2 == 0 ? Slabs.Low : Slabs.Fair, lip: 4)
        .Text($"{number + 1}", TextStyles.On(number % 2 == 0 ? Slabs.Low : Slabs.Fair, 28)), number);

    static SceneObject PuzzleBoard()
    {
        var root = Ui.Group(null, "PuzzleBoard");
        var caption = Texts.On(root, keluMgNameText.Shared("BestTime"), Slabs.Violet, 24, -58, -293, width: 180);
        // Range takes a start and a count, so the buttons are for 3, 4 and 5 tiles a side, and
        // index 0 belongs to side 3. The caption is a hidden child of this board and not a
        // template, unlike the other pieces.
        return root.Add(new Menu_PicsPuzzle_Puzzle
        {
            m_prefabButtonX = Buttons.Template(CloseButton),
            m_prefabButtonStart = Buttons.Template(StartButton),
            m_prefabButtonRetry = Buttons.Template(RetryButton),
            m_prefabButtonSlt = [.. Enumerable.Range(3, 3).Select(side => Buttons.Template(() => SizeButton(side)))],
            m_prefabTask_Timer = SceneObject.Template(Timer),
            m_prefabSmplBoard = SceneObject.Template(PictureTemplates.Frame),
            m_prefabCoundDown = SceneObject.Template(BoardTemplates.CountDown),
            m_prefabNewRec = SceneObject.Template(NewRecord),
            m_prefabAreaKiraData = FrontEffects.AreaSparkleTemplate,
            m_prefabTxt = caption.Object.Hidden(),
        }).Object;
    }

    /// <summary>A clock on a plate of its own, since it hangs over the frame.</summary>
    static SceneObject Timer()
    {
        const float Size = 0.86f;
        var root = Ui.Group(null, "Timer");
        Ui.Image(root, UiSprites.Band(118, 35, Slabs.Cream));
        // Made after the plate and handed to the timer below, which gets this very text to write
        // to.
        var text = qzFontText.Entry(FontTextTemplates.Boxed(120), root);
        text.SetScale(new(Size, Size, 1));
        return root.Add(new task_Timmer { p_Text = text }).Object;
    }

    static task_SpriteButton CloseButton() =>
        Buttons.Round(null, Symbol.Close, diameter: 46, colors: Slabs.Over, name: "Close").Staying();

    static task_SpriteButton RetryButton()
    {
        var button = Buttons.Round(null, Symbol.Retry, diameter: 46, colors: Slabs.Violet, name: "Retry");
        // Replaces the button's sound with that for cancelling, since a retry gives up the current
        // try.
        button.m_eButton_SeNo = BUTTON_SE_DEF.CANCEL;
        return button;
    }

    static task_SpriteButton StartButton() =>
        Buttons.Pill(null, "Start", eKELU_TEXT.BTN_CHALLENGE, width: 210, height: 76);

    static task_SpriteButton StoreButton()
    {
        var button = Buttons.Tile(null, "Store", 50, 48, corner: 18).Staying();
        Ui.Picture(button.Content, "shopping_bags", 34);
        return button;
    }

    /// <summary>Shows into how many tiles the picture is cut.</summary>
    static task_SpriteButton SizeButton(int side)
    {
        const float Grid = 24;
        var button = Buttons.Tile(null, $"Size{side}", 40, 40, colors: Slabs.Secondary, corner: 12).Staying();
        Ui.Image(button.Content, Painter.Sprite("SizeGrid", Grid + 4, Grid + 4, p =>
        {
            float tile = Grid / side;
            // Leaves out the last cell, at the lower right, as the puzzle's gap: side 3 draws 8
            // tiles, side 5 draws 24.
            for (int i = 0; i < side * side - 1; i++)
            {
                // Centres the grid on the button. With side 4 a tile is 6 units and the first lies
                // at -9, 9; dividing by 2 instead of 2f would drop the half and shift the grid.
                float x = tile * (i % side - (side - 1) / 2f), y = tile * ((side - 1) / 2f - i / side);
                // Each box is 1.4 units smaller than its cell, which leaves a line between tiles.
                // Column plus row is used for the colour because it stays chequered for side 4
                // too, where the plain index would not.
                p.Fill(Figure.Box(tile - 1.4f, tile - 1.4f, 1.2f).At(x, y),
                    (i % side + i / side) % 2 == 0 ? Palette.Coral : Palette.Tangerine);
            }
        }, side, pixelsPerUnit: 4));
        return button;
    }

    static SceneObject NewRecord()
    {
        const float Width = 470, Height = 250;
        var root = Ui.Group(null, "NewRecord");
        Ui.Image(root, UiSprites.Rays(420));
        Ui.Board(root, Width, Height);
        // The trophy's middle is at 131, just above the board's upper edge at 125, so it overlaps
        // the edge; it is added after the board for that reason.
        Ui.Picture(root, "trophy", 84, y: Height / 2 + 6);
        Texts.On(root, eKELU_TEXT.CHA_UDEDAMESHI_NEW_REC_POINT, Slabs.Title, 40, y: 24, width: Width - 70);
        return root;
    }
}
