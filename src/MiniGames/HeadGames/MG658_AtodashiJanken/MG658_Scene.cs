namespace Kelu.MiniGames.MG658;

/// <summary>A toy palace, where a lion king hangs his hand over the table.</summary>
sealed class MG658_Scene : IContent
{
    public const string Name = "MG658_AtodashiJanken";

    /// <summary>The game's things lie in front of the court, but behind its effects.</summary>
    const float VEC_POS_PARENT_Z = 300;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new FlatStage(Hall.Ground);
        Hall.AddTable(stage.Root);
        var game = stage.Add(new MG658_AtodashiJanken { Court = Court.Build(stage.Root) });
        game.Object.LocalPosition = new(0, 0, VEC_POS_PARENT_Z);
        Caption<Tip>.Build(
            stage.Root2D, game: 658, () => game.Advice, warnings: [Tip.Won, Tip.Draw, Tip.TooLate], y: Caption.Lowest);
    }
}
