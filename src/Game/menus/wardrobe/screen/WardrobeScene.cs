/*
 * Registers the wardrobe's scene and builds it in Build. The dressing room comes first, then a
 * root that holds the board, a front group nearer to the camera and a corner group at the top
 * right. The finished pieces go to one MENU_SelectToolColor, which runs the screen from then on.
 */
using static Kelu.Game.task_ColorChangeOne;

namespace Kelu.Game;

/// <summary>Builds the wardrobe: a board full of choices beside Kelu, who wears them in her own kitchen.</summary>
sealed class WardrobeScene : IContent
{
    const float BoardX = -178;

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_SelectToolColor.SceneName, Build);

    static void Build()
    {
        DressingRoom.Build();
        var root = Ui.Group(null, "Wardrobe");
        var board = Ui.Group(root, "Board", BoardX);
        Ui.ReadyBehind(Ui.Image(board, UiSprites.Board(BoardWidth, BoardHeight), y: BoardY),
            Board, MessageBoardTemplate.BubbleBelowKelu);
        // The front group is a sibling of the board, not its child, so BoardX has to be added by
        // hand: the close button lands at -178 + 204 = 26.
        var front = Ui.Group(root, "Front", z: -8);
        var side = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        root.Add(new MENU_SelectToolColor
        {
            p_TitleTagData = task_TitleTag.Template,
            p_BoardBaseObj = board,
            p_TabletObj = Tablet(side),
            BatuButton = Buttons.Close(front, BoardX + 204, 206, 60).Staying(),
            PresentButton = Way(side, "Presents", "wrapped_gift", -58),
            ItemStoreButton = Way(side, "Store", "shopping_bags", -152),
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
        });
    }

    static task_SpriteButton Way(SceneObject side, string name, string picture, float y)
    {
        // Staying keeps the button from vanishing after its first press.
        var button = Buttons.Tile(side, name, 82, 80, -56, y, corner: 28).Staying();
        Ui.Picture(button.Content, picture, 58);
        return button;
    }

    /// <summary>The recipe book on its little shelf.</summary>
    static SceneObject Tablet(SceneObject side)
    {
        Ui.Image(side, UiSprites.Card(104, 14, Slabs.Bronze, corner: 6), -56, -450);
        var book = Ui.Group(side, "Book", -56, -402).Scaled(0.155f, 0.155f, 1);
        return BookTemplates.AddSheets(book, pixelsPerUnit: 0.5f);
    }
}
