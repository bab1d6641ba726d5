namespace Kelu.MiniGames.MG368;

/// <summary>The pumpkin on its tray.</summary>
sealed class MG368_Scene : IContent
{
    public const string Name = "MG368_PanHozi";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 8, 1), pitch: 48, distance: 92);
        var spoon = Tools.Spoon.Build(stage.Root).Turned(-24, -25, 0).AsMover();
        PlayerHand.Gripping(spoon, Tools.Spoon);
        var game = stage.Add(new MG368_PanHozi
        {
            p_FileData = SceneObject.Template(HollowPumpkin.Build),
            Spoon = spoon.Hidden().Add<ReachingHand>().Object,
        });
        Caption<Tip>.Build(stage.Root2D, game: 368, () => game.Advice, warnings: [Tip.Across, Tip.Beside]);
    }
}
