namespace Kelu.MiniGames.MG046;

/// <summary>A station and its place on the table.</summary>
sealed record MG046_COMMAND_TBL(SceneObject CommandObj, Vector3 Pos);

/// <summary>What a variant coats, and in what.</summary>
/// <param name="p_PlayMax">So many are to be coated.</param>
/// <param name="p_CommandTbl">The stations in the order of play.</param>
/// <param name="p_IngredData">Templates. If there are several, each comes once.</param>
sealed record MG046_IroiroMabusu_Data(int p_PlayMax, MG046_COMMAND_TBL[] p_CommandTbl, SceneObject[] p_IngredData)
{
    public int p_TimeLimit = 10800;

    /// <summary>How far above its place each one comes in.</summary>
    public float p_DivStartIngredY = 30;

    /// <summary>The view of all stations, if there are several.</summary>
    public MOVE_CAMERA_PARA p_StartCameraTbl = new();

    /// <summary>Names what it is coated in before play begins.</summary>
    public bool p_StartIngredName;

    public bool HasSeveralStations => p_CommandTbl.Length > 1;

    /// <summary>What the camera shows first.</summary>
    public MOVE_CAMERA_PARA StartView =>
        HasSeveralStations ? p_StartCameraTbl : p_CommandTbl[0].CommandObj.Get<MG046_IroiroMabusu_Command>()!.View;

    public bool Check_IngredTypeChange() => p_IngredData.Length > 1;

    public string GetIngredName(int kind) => p_IngredData[kind].Name;

    public SceneObject InitIngredObj(int kind, SceneObject parent)
    {
        var ingredient = p_IngredData[kind].Copy(parent);
        foreach (var animator in ingredient.GetAllInTree<Animator>()) qzModelAnim_Mecanim.SetStop(animator);
        return ingredient.Scaled(ingredient.Get<MG046_IroiroMabusu_IngredData>()!.p_BaseSize);
    }
}

/// <summary>Sits on the template of what is coated.</summary>
sealed class MG046_IroiroMabusu_IngredData : Component
{
    /// <summary>The pieces that are coated one by one, if it has any. Each has an animator of its own.</summary>
    public SceneObject[] p_OnPartData = [];

    public float p_BaseSize = 1;

    /// <summary>How high its middle is above what it lies on.</summary>
    public float p_DivY;

    /// <summary>How much it rises as it turns over, so that its ends clear the tray.</summary>
    public float RollHeight;
}
