/*
 * Registers the game house scene, whose builder lays out the fair first, because the attractions
 * are placed on it, and then hands them to MENU_GameHouse with the return bar and the store
 * button.
 */
namespace Kelu.Game;

/// <summary>Builds the game house: a funfair with an attraction for each category.</summary>
sealed class GameHouseScene : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_GameHouse.SceneName, Build);

    static void Build()
    {
        var fair = Fairground.Build();
        var root = Ui.Group(null, "GameHouse");
        // The kinds run from 1 to MAX - 1 in order, and MENU_GameHouse reads index i as CHALLENGE
        // + i.
        root.Add(new MENU_GameHouse
        {
            Attractions = [.. Enumerable.Range(1, (int)GAMEHOUSE_KIND.MAX - 1)
                .Select(kind => Fairground.Place(fair, (GAMEHOUSE_KIND)kind))],
            m_compMenuRoot = FrontStage.ReturnBar(root),
            StoreButton = Store(FrontStage.Corner(root, qzAnchor.Side.TopRight)),
        });
    }

    static task_SpriteButton Store(SceneObject corner)
    {
        var button = Buttons.Tile(corner, "Store", 82, 80, -56, -58, corner: 28).Staying();
        Ui.Picture(button.Content, "shopping_bags", 58);
        return button;
    }
}
