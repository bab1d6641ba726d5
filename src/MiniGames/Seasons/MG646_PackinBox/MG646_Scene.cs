namespace Kelu.MiniGames.MG646;

/// <summary>A table at home on Father's Day.</summary>
sealed class MG646_Scene : IContent
{
    public const string Name = "MG646_PackinBox";

    /// <summary>The box is behind all effects and captions.</summary>
    const float Depth = 250;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 646, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(LivingRoom.Pitch);
        LivingRoom.Build(stage.Place);
        var game = stage.Add(new MG646_PackinBox { Family = new(stage.Place) });
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 646, () => game.Advice, warnings: [Tip.WrongRow, Tip.NoRoom], y: Caption.Lowest);
    }

    static void Icon(Painter p) => BoxArt.PaintIcon(p);
}
