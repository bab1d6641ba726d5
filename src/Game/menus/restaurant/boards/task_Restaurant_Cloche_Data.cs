namespace Kelu.Game;

/// <summary>What the row of covered dishes is made of.</summary>
public sealed class task_Restaurant_Cloche_Data : Component
{
    public SceneObject p_oCloche = null!, p_oClocheDish = null!;

    /// <summary>The table of a place that has recipes, and the smaller one of a place that has none.</summary>
    public SceneObject p_oClocheTable = null!, p_oClocheTable_Mini = null!;

    /// <summary>The marks for one recipe that is sold out, and for all.</summary>
    public Sprite[] p_sprExclamation = [];
}
