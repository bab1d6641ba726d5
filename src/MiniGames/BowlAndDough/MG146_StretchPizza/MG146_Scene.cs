/*
 * Registers the scene and builds its stage: the kitchen without the furniture that would be in the
 * way, the oven wall, and the game with its templates and captions. MG146_Main is given its pizza
 * and whirl here, before it runs.
 */
namespace Kelu.MiniGames.MG146;

/// <summary>High above the table, where there is room for a wide pizza.</summary>
sealed class MG146_Scene : IContent
{
    public const string Name = "MG146_StretchPizza";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        TossingHand.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 30, 0), pitch: 32, distance: 116);
        stage.Kitchen!.g_strKitchenTenjyo.m_bTenjyo = true;
        stage.Root.Add(new RoomWithout { Appliances = ["Wall cupboards", "Shelf", "Crock", "Bottles", "Window"] });
        BrickOven.Build(stage.Root);
        WallStrings.Hang(stage.Root);
        HighRail.Hang(stage.Root);
        var game = stage.Add(new MG146_Main
        {
            m_resIngred = SceneObject.Template(Pizza),
            m_resWind = SceneObject.Template(Whirl.Build),
        });
        // Spin and Charge are in neither list, so they are shown as plain advice. A new Tip needs
        // a decision here.
        Caption<Tip>.Build(stage.Root2D, game: 146, () => game.Advice, cues: [Tip.LetGo, Tip.Again],
            warnings: [Tip.SameWay, Tip.Early, Tip.Late, Tip.TooSoon, Tip.TooSlow, Tip.Ceiling]);
    }

    /// <summary>
    /// Dough and MG146_Pizza share one root, so moving that object moves both.
    /// </summary>
    static SceneObject Pizza()
    {
        var root = new SceneObject("Pizza").AsMover();
        return root.Add(new MG146_Pizza { Dough = StretchedDough.Build(root) }).Object;
    }
}
