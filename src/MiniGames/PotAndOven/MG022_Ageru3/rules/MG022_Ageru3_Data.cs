namespace Kelu.MiniGames.MG022;

/// <summary>"Age" is frying, "yude" is boiling.</summary>
enum MG022_SE_TYPE { AGE, YUDE }

/// <summary>One kind of food, and how it cooks.</summary>
/// <param name="Norma">How many pieces there are.</param>
/// <param name="p_SetIngredNum">How many fit into the pot at once.</param>
/// <param name="p_IngredData">The template of a piece.</param>
sealed record MG022_Ageru3_Data(int Norma, int p_SetIngredNum, MG022_SE_TYPE p_AgeSEType, SceneObject p_IngredData) : IShared
{
    /// <summary>The range of distances from the pot's middle at which pieces drop in.</summary>
    public float p_IngredSetMinR { get; init; } = 4.8f;
    public float p_IngredSetMaxR { get; init; } = 5.6f;

    public float p_WaterY { get; init; } = 7;

    public float p_BubbleSize { get; init; } = 1;

    public eEFF_SIBUKI_COLOR p_SibukiColor { get; init; }
}
