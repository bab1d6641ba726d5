namespace Kelu.MiniGames.MG115;

/// <summary>What one variant serves: the food that is spread, layer by layer.</summary>
/// <param name="Food">Without any paste.</param>
sealed record Serving(Func<SceneObject> Food, params Spread[] Layers) : IShared
{
    /// <summary>A spoon, a palette knife or a paddle, with the hand that holds it.</summary>
    public required Func<SceneObject> Tool { get; init; }

    public required MG115_pKnifeCollider Contact { get; init; }

    /// <summary>Lays the table; else it has a blue mat.</summary>
    public Action<SceneObject>? Table { get; init; }

    /// <summary>What the food is made of, which lies on that mat.</summary>
    public Func<Shape>? Beside { get; init; }

    public eRES_TOOL_COMMON Tray { get; init; } = eRES_TOOL_COMMON.tool_bat_04;

    public Vector3 TraySize { get; init; } = Vector3.One;

    /// <summary>Each layer is on a food of its own.</summary>
    public bool HasOneEach { get; init; }

    /// <summary>Appears on the food when its last layer is done.</summary>
    public Func<SceneObject>? Finish { get; init; }

    /// <summary>The food is in a vessel, whose walls the tool doesn't pass.</summary>
    public bool HasWalls { get; init; }

    /// <summary>The food itself is named before play.</summary>
    public bool IsNamed { get; init; }

    /// <summary>How far away the camera is. The tool always looks as large as at 100.</summary>
    public float Distance { get; init; } = 80;

    public float ToolSize => Distance / 100;

    public float Pitch { get; init; } = 58;
}

/// <summary>A layer of paste, and what drops on it when it is done.</summary>
/// <param name="Height">The height of what it is spread on.</param>
sealed record Spread(Paste Paste, PasteGround Ground, float Height, params Topping[] Toppings) : IShared
{
    /// <summary>The ingredient's name, if it is shown with the first stroke.</summary>
    public MG_INGRED_DISP_TBL_NO_ Name { get; init; } = MG_INGRED_DISP_TBL_NO_._NONE;
}

/// <summary>Something that drops onto the food.</summary>
/// <param name="Height">Where it comes to rest.</param>
/// <param name="Arc">How high it flies from the far side; null if it comes straight down.</param>
sealed record Topping(Func<SceneObject> Build, float Height, float? Arc = null) : IShared
{
    public MG_INGRED_DISP_TBL_NO_ Name { get; init; } = MG_INGRED_DISP_TBL_NO_._NONE;
}
