namespace Kelu.MiniGames.MG014;

/// <summary>One variant of the game: how long it lasts and which foods it brings.</summary>
public sealed class MG014_TblData : Component
{
    /// <summary>In frames.</summary>
    public float p_TimeLimit;

    /// <summary>Templates with a <see cref="scr014_FoodMain"/>, in playing order.</summary>
    public SceneObject[] p_IngredKindData = [];

    /// <summary>The template of what stands behind the board.</summary>
    public SceneObject Beside = null!;

    /// <summary>Whether a dish is needed for ends and skins.</summary>
    public bool HasScraps;

    public static MG014_TblData? GetData(SceneObject? in_Obj) => in_Obj?.Get<MG014_TblData>();
}
