namespace Kelu.MiniGames.MG317;

/// <summary>What a variant is played with.</summary>
sealed class MG317_Catch_Data
{
    /// <summary>The pie, which has a <see cref="MG317_Catch_Goal"/>.</summary>
    public required SceneObject p_GoalObj { get; init; }

    /// <summary>What goes onto it, with a <see cref="MG317_Catch_Ingred"/>.</summary>
    public required SceneObject p_IngredObj { get; init; }

    public required SceneObject p_StartToolObj { get; init; }
}
