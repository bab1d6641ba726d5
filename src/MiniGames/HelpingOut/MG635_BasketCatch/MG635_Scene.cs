namespace Kelu.MiniGames.MG635;

/// <summary>An apple orchard, where a basket can be slid to and fro.</summary>
sealed class MG635_Scene : IContent
{
    public const string Name = "MG635_BasketCatch";

    /// <summary>Where the camera is, and gets back to.</summary>
    public static MOVE_CAMERA_PARA View => new(120, new(0, 10, 0), Vector3.Zero);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(635), static () => Photos.Of("Apple basket", 84, 84, FallArt.Picture, pitch: 16));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, View);
        var game = stage.Add(new MG635_BasketCatch { Orchard = Orchard.Build(stage.Root) });
        Caption<Tip>.Build(stage.Root2D, game: 635, () => game.Advice, warnings: [Tip.Missed, Tip.Spilled], y: Caption.Lowest);
    }
}
