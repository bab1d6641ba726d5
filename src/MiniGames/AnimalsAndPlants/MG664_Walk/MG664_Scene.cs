namespace Kelu.MiniGames.MG664;

/// <summary>A way through the country, from the afternoon into the night.</summary>
sealed class MG664_Scene : IContent
{
    public const string Name = "MG664_Walk";

    /// <summary>The walk is behind all effects and captions.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 664, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Sprite.White);
        var game = stage.Add(new MG664_Walk());
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 664, () => game.Advice, warnings: [Tip.WrongOne, Tip.Faster]);
    }

    static void Icon(Painter p)
    {
        p.At(-2, 4, () => WalkingDog.PaintPortrait(p), scale: 0.76f);
        p.At(24, -24, () => p.Sticker(Figure.Circle(15), Slabs.Over, border: 3).Fill(Figure.Heart(17), Color.White));
    }
}
