namespace Kelu.MiniGames.MG059;

/// <summary>The scales on the table. What is weighed for a dish is poured onto that, to the left of them.</summary>
sealed class MG059_Scene : IContent
{
    public const string Name = "MG059_HakatteIreru";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG059_Main.PlayView);
        stage.Root.Add(new RoomWithout { Appliances = ["KitchenSwitch"] });
        var game = stage.Add(new MG059_Main());
        Caption<Tip>.Build(stage.Root2D, game: 59, () => game.Advice, cues: [Tip.Swipe], warnings: [Tip.TooMuch]);
    }
}
