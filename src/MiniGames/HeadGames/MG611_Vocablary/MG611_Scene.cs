namespace Kelu.MiniGames.MG611;

/// <summary>An English lesson with letter biscuits.</summary>
sealed class MG611_Scene : IContent
{
    public const string Name = "MG611_Vocablary";

    /// <summary>Clear of the caption, and behind the effects.</summary>
    static readonly Vector3 Place = new(0, 15, 300);

    /// <summary>Below the tray.</summary>
    const float CaptionHeight = -272;

    /// <summary>In a wide window there is room for larger letters between the pupils.</summary>
    const float LargestSize = 1.15f;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 611, LetterArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Classroom.Ground);
        var game = stage.Add(new MG611_Vocablary { Pupils = Pupils.Build(stage.Root) });
        float size = float.Lerp(1, LargestSize, MiniGameStage.RoomAtSides);
        (game.Object.LocalPosition, game.Object.LocalScale) = (Place, new(size, size, 1));
        Caption<Tip>.Build(stage.Root2D, game: 611, () => game.Advice, y: CaptionHeight);
    }
}
