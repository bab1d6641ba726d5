namespace Kelu.MiniGames.MG017;

/// <summary>The cutting board from the front, and the bowl from which the foods come.</summary>
sealed class MG017_Scene : IContent
{
    public const string Name = "MG017_DivideCut";

    /// <summary>Turned so far, the knife shows its side, and each food where it will be cut.</summary>
    const float AcrossTheBoard = 38;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-0.2f, 5.9f, 0), pitch: 31, distance: 63);
        stage.Root.AddChild("Ground", new(0, -4, 0)).Add(new BoxCollider { Size = new(200, 10, 120) });
        var bowl = Tools.Bowl.Build(stage.Root, Palette.Sky).At(-15, 0, -9).Scaled(0.62f);
        var game = stage.Add(new MG017_DivideCut { p_StartBowl = bowl, p_FileData = Basket.Templates() });
        game.Object.Turned(0, AcrossTheBoard, 0);
        Caption<Tip>.Build(stage.Root2D, game: 17, () => game.Advice, warnings: [Tip.Hit]);
    }
}
