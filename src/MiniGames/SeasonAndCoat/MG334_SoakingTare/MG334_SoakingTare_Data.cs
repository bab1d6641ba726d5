namespace Kelu.MiniGames.MG334;

/// <summary>The measures of the game, and what is on the skewers.</summary>
sealed record MG334_SoakingTare_Data : IShared
{
    public required SceneObject[] IngredData { get; init; }

    /// <summary>How many skewers.</summary>
    public int PlayNum { get; init; }

    /// <summary>How many pieces are on each, at most four.</summary>
    public int OneKusiIngredNum { get; init; }

    /// <summary>The direction of the swipe that lifts them, and how its arrow is turned.</summary>
    public float CommandRot { get; init; }

    public Vector3 YajiRot { get; init; }

    /// <summary>
    /// How high the hand begins above the sauce, how deep in it is too deep, and how much deeper it then falls.
    /// </summary>
    public float Hand_WaterY { get; init; }

    public float WaterInNgY { get; init; }

    public float NGAnimY { get; init; }

    public float EndEffectW { get; init; }

    public float EndEffectH { get; init; }

    public required MOVE_CAMERA_PARA StartCameraData { get; init; }

    public required MOVE_CAMERA_PARA EndCameraData { get; init; }
}
