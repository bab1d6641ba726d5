namespace Kelu.MiniGames.MG622;

/// <summary>A clearing in the jungle where a gorilla waits for the bananas that fall past the player's hand.</summary>
sealed class MG622_Scene : IContent
{
    public const string Name = "MG622_Banana";

    /// <summary>The gorilla stands so high in the space that the game reckons in, and on the ground in this one.</summary>
    const float GroundHeight = 14;

    const float Pitch = -1.5f, Distance = 190;

    /// <summary>At the depth of the bananas, which fall past on the right side.</summary>
    static readonly Vector3 LookAt = new(10.5f, 28.5f, 186);

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(622), static () => Photos.Of("Gorilla", 84, 84, GorillaArt.Portrait, pitch: 4));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, LookAt, Pitch, Distance);
        Jungle.Build(stage.Root);
        var game = stage.Add(new MG622_Banana { Clearing = stage.Root.AddChild("Clearing", new(0, -GroundHeight, 0)) });
        Caption<Tip>.Build(
            stage.Root2D, game: 622, () => game.Advice, warnings: [Tip.TooEarly, Tip.TooLate, Tip.FellPast], y: Caption.Lowest);
    }
}
