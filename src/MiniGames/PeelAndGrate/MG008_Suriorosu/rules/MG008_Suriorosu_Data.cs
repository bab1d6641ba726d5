namespace Kelu.MiniGames.MG008;

/// <summary>What differs from variant to variant.</summary>
sealed class MG008_Suriorosu_Data : Component
{
    /// <summary>The food; its stages show it more and more grated.</summary>
    public SceneObject p_IngredData = null!;

    /// <summary>What gathers below the plate and then falls, and the heap in the box.</summary>
    public SceneObject p_FallIngredData = null!, p_ClearIngredData = null!;

    /// <summary>Of what flies about.</summary>
    public eEFF_POWDER_COLOR PowderColor;

    /// <summary>The way to rub the food in the whole game.</summary>
    public float p_AllMoveLength;

    /// <summary>The passes, and the knocks that end each.</summary>
    public int p_BeatPlayNum, p_BeatOnePlayNum;

    /// <summary>How far the food can be moved from the middle of the plate.</summary>
    public float p_MoveEdgeDiv;
}
