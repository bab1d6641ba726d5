namespace Kelu.MiniGames.MG109;

/// <summary>What a variant wraps.</summary>
/// <param name="PlayNum">How many are to be closed.</param>
/// <param name="TimeLimit">In frames.</param>
sealed record MG109_MakeGyouza_Data(int PlayNum, int TimeLimit) : IShared
{
    /// <summary>Templates: a wrapper with its <see cref="MG109_MakeGyouza_Ingred"/>, the leaf or lid, and the filling.</summary>
    public required SceneObject p_IngredData, p_OnIngredData, p_OnMeatData;

    /// <summary>What presses the edge, if not the player's fingers.</summary>
    public eRES_TOOL_COMMON? p_PushItemData { get; init; }

    /// <summary>Where the wrapper lies.</summary>
    public required Vector3 Place { get; init; }

    /// <summary>At which the leaf or lid comes to rest on the wrapper.</summary>
    public required float OnIngredY { get; init; }

    /// <summary>How far the camera is from its edge.</summary>
    public required MOVE_CAMERA_PARA Camera { get; init; }

    /// <summary>The ring of sparkles around a closed one.</summary>
    public float EndEffectY { get; init; } = 20;
    public float EndEffectW { get; init; } = 250;
    public float EndEffectH { get; init; } = 190;
}
