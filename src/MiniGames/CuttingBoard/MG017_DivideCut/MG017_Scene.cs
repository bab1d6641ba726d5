namespace Kelu.MiniGames.MG017;

/// <summary>
/// The cutting board from the front. Behind it stand the basket from which the foods come, and what they end on.
/// </summary>
sealed class MG017_Scene : IContent
{
    public const string Name = "MG017_DivideCut";

    /// <summary>Turned so far, the knife shows its side, and each food where it will be cut.</summary>
    const float AcrossTheBoard = 38;

    const float BoardTop = 1;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-0.4f, 4.6f, -3), pitch: 39, distance: 80);
        stage.Root.AddChild("Ground", new(0, -4, 0)).Add(new BoxCollider { Size = new(200, 10, 120) });
        TableMat.Scalloped(stage.Root, 20, 13, Palette.Sky.Lighter(0.3f)).At(0, BoardTop, 0.4f);
        float room = MiniGameStage.RoomAtSides;
        var basket = new WovenBasket { Radius = 5, Height = 3.5f, Rim = Palette.Coral }.Build(stage.Root)
            .At(-float.Lerp(14.5f, 17.5f, room), 0, -15);
        var game = stage.Add(new MG017_DivideCut
        {
            p_StartBowl = basket,
            PlatterPlace = stage.Root.AddChild("Platter", new(float.Lerp(7.4f, 9.4f, room), 0, -15)).Scaled(0.84f),
            p_FileData = Basket.Templates(),
        });
        game.Object.Turned(0, AcrossTheBoard, 0);
        Caption<Tip>.Build(stage.Root2D, game: 17, () => game.Advice, warnings: [Tip.Hit]);
    }
}
