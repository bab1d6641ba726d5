namespace Kelu.MiniGames.MG606;

/// <summary>A juice bar with four living juicers.</summary>
sealed class MG606_Scene : IContent
{
    public const string Name = "MG606_JuiceShop";

    static readonly MOVE_CAMERA_PARA View = new(250, new(0, 0, 15), new(360 - 42, 0, 0));

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(606), static () => Photos.Of("Juicer", 84, 84, static place =>
            JuicerArt.Build(place, MG606_INGRED_TYPE.ORANGE, out _), pitch: 24));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, View);
        var game = stage.Add(new MG606_JuiceShop { Belt = JuiceBar.Build(stage.Root), Guests = Regulars.Build(stage.Root) });
        Caption<Tip>.Build(stage.Root2D, game: 606, () => game.Advice, warnings: [Tip.WrongFruit]);
    }
}
