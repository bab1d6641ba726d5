namespace Kelu.MiniGames.MG610;

/// <summary>A flower stall on Mother's Day.</summary>
sealed class MG610_Scene : IContent
{
    public const string Name = "MG610_Candy";

    /// <summary>The box is in the picture all the way, however narrow that is.</summary>
    static MOVE_CAMERA_PARA View => new(float.Lerp(315, 262, MiniGameStage.RoomAtSides),
        new(0, 0, float.Lerp(-3, 0.5f, MiniGameStage.RoomAtSides)), new(360 - 42, 0, 0));

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(610), static () => Photos.Of("FlowerBox", 84, 84, BoxArt.Full, pitch: 42));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, View);
        var game = stage.Add(new MG610_Candy { Stall = Stall.Build(stage.Root) });
        Caption<Tip>.Build(stage.Root2D, game: 610, () => game.Advice, warnings: [Tip.NotWanted, Tip.TooLate]);
    }
}
