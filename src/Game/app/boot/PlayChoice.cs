namespace Kelu.Game;

/// <summary>How a mini-game that is opened directly is to be played. What is left open is taken from the first step that fits.</summary>
public sealed record PlayChoice
{
    public int? Variant { get; init; }

    /// <summary>The catalogue number of a recipe that has the game as a step.</summary>
    public int? Recipe { get; init; }

    public MG_RANK_DEF Difficulty { get; init; } = MG_RANK_DEF.NORMAL;

    /// <summary>A game that is in no recipe is always played as a challenge.</summary>
    public PlayMode Mode { get; init; }
}

/// <summary>The ways in which a player comes to a mini-game.</summary>
public enum PlayMode { Recipe, Practice, Dojo, Challenge }
