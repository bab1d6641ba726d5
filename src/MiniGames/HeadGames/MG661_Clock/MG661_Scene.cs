namespace Kelu.MiniGames.MG661;

/// <summary>An attic room at daybreak, where an alarm clock wakes a bear and a rooster.</summary>
sealed class MG661_Scene : IContent
{
    public const string Name = "MG661_Clock";

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 661, ClockArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Attic.Ground);
        var sleepers = Sleepers.Build(stage.Root);
        Attic.AddNightstand(stage.Root);
        var game = stage.Add(new MG661_Clock { Sleepers = sleepers });
        Caption<Tip>.Build(
            stage.Root2D, game: 661, () => game.Advice, warnings: [Tip.HourHand, Tip.MinuteHand, Tip.TooSlow], y: Caption.Lowest);
    }
}
