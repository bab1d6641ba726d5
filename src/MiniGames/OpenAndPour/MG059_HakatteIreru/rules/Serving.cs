namespace Kelu.MiniGames.MG059;

/// <summary>A dish that takes up all that is weighed.</summary>
/// <param name="Dish">Its place.</param>
/// <param name="Pouring">From where the bowl is tipped over it.</param>
/// <param name="FirstView">How the game begins.</param>
/// <param name="Build">The dish, with what is in it from the start.</param>
/// <param name="Add">What an ingredient, counted from 0, adds to it.</param>
sealed record Serving(
    eRES_TOOL_COMMON Tool, Vector3 Dish, Vector3 Pouring, MOVE_CAMERA_PARA View, MOVE_CAMERA_PARA FirstView,
    Action<SceneObject> Build, Func<SceneObject, int, MG059_Ingred_Put> Add) : IShared
{
    const float c_fCamDistanse_Pour = 120;

    static readonly Vector3 c_vec3CamRotation_Pour = new(320, 0, 0), c_vec3CamRotation_PourInit = new(305, 0, 0);

    /// <summary>Batter for tempura.</summary>
    public static readonly Serving IntoBowl = new(eRES_TOOL_COMMON.tool_bowl, new(17.5f, 0, 0), new(5.5f, 18, 0),
        new(c_fCamDistanse_Pour, new(17.5f, 14, 1.5f), c_vec3CamRotation_Pour),
        new(c_fCamDistanse_Pour, new(17.5f, 14, 9), c_vec3CamRotation_PourInit), TempuraBatter.Build, TempuraBatter.Add);

    public static readonly Serving IntoPaella = new(eRES_TOOL_COMMON.tool_PaellaNabe_00_00, new(27.5f, 0, 0), new(10.5f, 18, 0),
        new(c_fCamDistanse_Pour, new(27.5f, 14, 10), c_vec3CamRotation_Pour),
        new(c_fCamDistanse_Pour, new(27.5f, 14, 10), c_vec3CamRotation_Pour), Paella.Build, Paella.Add);
}
