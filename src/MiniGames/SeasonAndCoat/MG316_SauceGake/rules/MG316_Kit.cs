namespace Kelu.MiniGames.MG316;

/// <summary>
/// What is served in a variant, and with what. The left bottle's places and turns are mirrored for the right one.
/// </summary>
/// <param name="Props">The left and the right bottle.</param>
/// <param name="Dish">Builds a dish without its sauces, lying along z.</param>
/// <param name="Sauces">The left and the right sauce.</param>
sealed record MG316_Kit(eRES_TOOL_COMMON[] Props, Func<SceneObject> Dish, Sauce[] Sauces) : IShared
{
    public Vector2 ITEM_POS { get; init; }

    public float P_Z_ITEM_START { get; init; }

    public float RZ_ITEM_L { get; init; }

    /// <summary>How far a wrong bottle tips over.</summary>
    public float RX_ITEM_NG { get; init; }

    public BICHA_TYPE_ BICHA_TYPE_L { get; init; }

    public BICHA_TYPE_ BICHA_TYPE_R { get; init; }

    public BICHA_TYPE_ BICHA_TYPE_BOTH { get; init; }

    /// <summary>The box that takes the touches, as seen from the bottle.</summary>
    public Vector3 TouchCenter { get; init; }

    public Vector3 TouchSize { get; init; }

    /// <summary>Where the camera goes when the bottles come.</summary>
    public MOVE_CAMERA_PARA? ServingView { get; init; }

    /// <summary>What is printed on both props.</summary>
    public Func<Shape>? Print { get; init; }

    /// <summary>The height of the marks.</summary>
    public float Top { get; init; }
}
