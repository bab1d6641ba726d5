namespace Kelu.MiniGames.MG058;

/// <summary>A tub of potatoes in the sink.</summary>
sealed class MG058_Scene : IContent
{
    public const string Name = "MG058_PickBud";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._SINK, lookAt: new(0, 8.2f, 0), pitch: 18, distance: 100);
        var game = stage.Add(new MG058_PickBud
        {
            m_resIngreds = Potatoes.Templates(),
            Served = Potatoes.Cleared(Tools.Plate.Build(stage.Root).At(-Kitchen.SinkPlace).Hidden()),
            m_objLinkedPutObject = stage.Root.AddChild("Put"),
        });
        game.Tub = WashTub.Build(stage.Root, game);
        Caption<Tip>.Build(stage.Root2D, game: 58, () => game.Advice, warnings: [Tip.Beside, Tip.Smaller, Tip.Further]);
    }
}
