namespace Kelu.MiniGames.MG611;

/// <summary>An English lesson with letter biscuits.</summary>
sealed class MG611_Scene : IContent
{
    public const string Name = "MG611_Vocablary";

    /// <summary>Clear of the caption, and behind the effects.</summary>
    static readonly Vector3 Place = new(0, 15, 300);

    /// <summary>Below the tray.</summary>
    const float CaptionHeight = -262;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 611, LetterArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Classroom.Ground);
        var game = stage.Add(new MG611_Vocablary { Pupils = Pupils.Build(stage.Root) });
        game.Object.LocalPosition = Place;
        Caption<Tip>.Build(stage.Root2D, game: 611, () => game.Advice, warnings: [Tip.OtherOrder], y: CaptionHeight);
    }
}
