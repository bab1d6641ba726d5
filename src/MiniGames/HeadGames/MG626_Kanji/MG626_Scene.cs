namespace Kelu.MiniGames.MG626;

/// <summary>A lesson in calligraphy in a tea house.</summary>
sealed class MG626_Scene : IContent
{
    public const string Name = "MG626_Kanji";

    /// <summary>A little smaller than planned, all fits between the score and the caption.</summary>
    const float Size = 0.93f;

    static readonly Vector3 Place = new(0, 6, 300);

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 626, KanjiArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(TeaHouse.Ground);
        var game = stage.Add(new MG626_Kanji { Calligraphers = Calligraphers.Build(stage.Root) });
        game.Object.LocalPosition = Place;
        game.Object.LocalScale = new(Size, Size, 1);
        Caption<Tip>.Build(stage.Root2D, game: 626, () => game.Advice, warnings: [Tip.LooksLike], y: Caption.Lowest);
    }
}
