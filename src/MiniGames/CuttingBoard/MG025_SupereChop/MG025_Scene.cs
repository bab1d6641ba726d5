namespace Kelu.MiniGames.MG025;

/// <summary>The cutting board from above.</summary>
sealed class MG025_Scene : IContent
{
    public const string Name = "MG025_SupereChop";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-0.5f, 1.5f, 0.2f), pitch: 54, distance: 74);
        var bowl = Tools.SmallBowl.Build(stage.Root, Palette.Coral).At(25, 0, -10);
        var game = stage.Add(new MG025_SupereChop { p_FileData = Minced.Templates(), p_StartBowl = bowl });
        Caption<Tip>.Build(stage.Root2D, game: 25, () => game.Advice);
    }
}
