using static Kelu.Game.Board_Common;

namespace Kelu.Game;

/// <summary>Builds the boards that <see cref="Board_Common"/> tints, and registers the toolkit's common templates.</summary>
public sealed class Boards : IContent
{
    public const float BandHeight = 58;

    public const float BandShare = 0.74f;

    const float Rim = 9;
    const float InnerCorner = 26;

    // On cream, a blue wash would turn grey.
    static readonly SlabColors Ground = Slabs.Cream with { Top = Color.White, Bottom = Palette.Rgb(0xFBF3FF) };

    /// <summary>
    /// A board that reads rightly on every layer; what is added to it is laid out as on the common one. The colours are
    /// washes over a pale ground, so that even the strongest of them stays friendly. The band's middle is the top edge.
    /// </summary>
    public static SceneObject Tinted(
        SceneObject? parent, float width, float height, BOARD_COL_DEF colors = BOARD_COL_DEF.DEFAULT, bool band = true,
        string name = "Board")
    {
        var board = FacingCamera.Group(parent, name);
        Body(board, width, height);
        if (band) Band(board, width * BandShare, height / 2);
        SetBoardColor(board, null, null, colors);
        return board;
    }

    /// <summary>Adds a board's ground, and returns the wash that takes the body colour.</summary>
    public static SceneObject Body(SceneObject parent, float width, float height)
    {
        Ui.Image(parent, UiSprites.Board(width, height, Ground), name: "Ground");
        return Wash(parent, BodyWash(width - 2 * Rim, height - 2 * Rim), BOARD_NAME_BODY);
    }

    /// <summary>Adds a title band, and returns the wash that takes the head colour.</summary>
    public static SceneObject Band(SceneObject parent, float width, float y)
    {
        var band = Ui.Image(parent, UiSprites.Band(width, BandHeight, Slabs.White), y: y).Object;
        var wash = Wash(band, BandWash(width), BOARD_NAME_HEAD);
        Ui.Image(band, BandShine(width));
        return wash;
    }

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(keluFunc_Menu.WhiteBoardPath, BuildWhiteBoard);
        catalogue.Template(PathOf(eRES_BOARD_DEF.total_info_board_00_00), () => InfoBoard(band: true));
        catalogue.Template(PathOf(eRES_BOARD_DEF.total_info_board_00_01), () => InfoBoard(band: false));

        RegisterServiceButton(catalogue, task_SpriteButton_Platform.SignInSheet, Slabs.Secondary);
        RegisterServiceButton(catalogue, task_SpriteButton_Platform.IosSheet, Slabs.Pink);
        RegisterServiceButton(catalogue, task_SpriteButton_Platform.AndroidSheet, Slabs.Good);
        RegisterServiceButton(catalogue, task_SpriteButton_Platform.AmazonSheet, Slabs.Fair);
    }

    static void RegisterServiceButton(Catalogue catalogue, string sheet, SlabColors colors)
    {
        const float Diameter = 2 * task_SpriteButton_Platform.Radius;
        catalogue.Asset<Sprite[]>(_Fenk_Folder.PLATFORM + sheet, () =>
            [UiSprites.RoundButton(Symbol.Star, Diameter, colors),
                UiSprites.RoundButton(Symbol.Star, Diameter, colors, ButtonState.Pressed)]);
    }

    static SceneObject InfoBoard(bool band)
    {
        var root = Ui.Group(null, "InfoBoard");
        Tinted(root, 680, 440, band: band);
        return root;
    }

    static SceneObject BuildWhiteBoard()
    {
        var board = qzModel.CreatePrimitive_Quad(null, "Com_WhiteBoard");
        board.Get<Renderer>()!.SharedMaterial.TwoSided = true;
        return board;
    }

    // Some boards are tinted by the name of the sprite, others by that of a part around it.
    static SceneObject Wash(SceneObject parent, Sprite sprite, string name) =>
        Ui.Image(parent.AddChild("Wash"), sprite, name: name).Object.Parent!;

    static Sprite BodyWash(float width, float height) => Painter.LongSprite("BodyWash", width, height, InnerCorner, (p, width) =>
        p.Fill(Figure.Box(width, height, InnerCorner), (Color.White.WithAlpha(0.36f), Color.White.WithAlpha(0.58f))),
            pixelsPerUnit: 1);

    static Sprite BandWash(float width) => Painter.LongSprite("BandWash", width + 4, BandHeight + 16, BandHeight, (p, width) =>
    {
        var pill = Figure.Pill(width - 4, BandHeight);
        p.Fill(pill + pill.At(0, -3) + pill.At(0, -6) - pill, Palette.Rgb(0xBFA3C4).WithAlpha(0.9f))
            .Fill(pill, (Color.White.WithAlpha(0.66f), Color.White.WithAlpha(0.9f)));
    });

    static Sprite BandShine(float width) =>
        Painter.LongSprite("BandShine", width, BandHeight, BandHeight, (p, width) => p.Shine(Figure.Pill(width, BandHeight)));
}
