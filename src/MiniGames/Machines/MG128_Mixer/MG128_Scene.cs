namespace Kelu.MiniGames.MG128;

/// <summary>The mixer on the table, at first seen from above, as the ingredients drop in.</summary>
sealed class MG128_Scene : IContent
{
    public const string Name = "MG128_Mixer";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Mixers.Register(catalogue);
        foreach (var (variant, build) in Blends.All.Index()) catalogue.Template(MG128_Mixer_Ingred.Path(variant), build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 15, -1.6f), pitch: 27, distance: 118);
        var game = stage.Add(new MG128_Mixer
        {
            p_TimeLimit = 2100,
            GUSHA_POS_OFS = new(-40, 60, 0),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 128, () => game.Advice, cues: [Tip.LetGo, Tip.Press],
            warnings: [Tip.Rattle, Tip.Refit]);
    }
}
