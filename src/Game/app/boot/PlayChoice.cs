namespace Kelu.Game;

/// <summary>
/// How a mini-game that is opened directly is to be played. What is left open is taken from the first step that fits.
/// </summary>
public sealed record PlayChoice
{
    /// <summary>Of a mini-game; for fishing the water, from 0.</summary>
    public int? Variant { get; init; }

    /// <summary>The catalogue number of a recipe that has the game as a step.</summary>
    public int? Recipe { get; init; }

    /// <summary>For step select and the result: the step of the recipe, from 0.</summary>
    public int Step { get; init; }

    /// <summary>For the result: how many stars were earned.</summary>
    public int Stars { get; init; } = 3;

    public MG_RANK_DEF Difficulty { get; init; } = MG_RANK_DEF.NORMAL;

    /// <summary>A game that is in no recipe is always played as a challenge.</summary>
    public PlayMode Mode { get; init; }
}

/// <summary>The ways in which a player comes to a mini-game.</summary>
public enum PlayMode { Recipe, Practice, Dojo, Challenge }
