/*
 * Registers the leaf-tearing scene and hands the catalogue Build as its maker. Build puts the
 * game, a floor and an empty node for torn leaves on one stage; LeafPile and the caption then read
 * the game's state.
 */
namespace Kelu.MiniGames.MG015;

/// <summary>A head of leaves on the cutting board.</summary>
sealed class MG015_Scene : IContent
{
    public const string Name = "MG015_TakeLettuce";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        // With no room at the sides the distance is 112, with full room 95, so a narrow view shows
        // more.
        float distance = float.Lerp(112, 95, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 6, 0), pitch: 32, distance);

        // On this a head rolls when it is flicked too hard.
        stage.Root.AddChild("Floor", new(0, 0, 0)).Add(new BoxCollider { Size = new(120, 2, 60) });
        var torn = stage.Root.AddChild("Torn leaves");
        var game = stage.Add(new MG015_TakeLettuce
        {
            m_resIngreds = [.. Heads.All.Select(look => SceneObject.Template(() => Heads.Build(look)))],
            Torn = torn,
        });
        torn.Add(new LeafPile { Game = game });
        Caption<Tip>.Build(stage.Root2D, game: 15, () => game.Advice, warnings: [Tip.Weak, Tip.Strong]);
    }
}
