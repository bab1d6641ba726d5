namespace Kelu.MiniGames.MG317;

/// <summary>The pie that catches, with a place for each piece.</summary>
sealed class MG317_Catch_Goal : Component
{
    /// <summary>Its collider's object has this name.</summary>
    public const string Name = "MG317_Dish_00(Clone)";

    const float ONE_LOCATOR_SCALE = 0.8f;

    /// <summary>Holds the places.</summary>
    public SceneObject p_LocatorObj = null!;

    public static string PlaceName(int number) => $"pos_food_{number:00}";

    public SceneObject? GetLocatorPosObj(int number) => p_LocatorObj.Child(PlaceName(number));

    public Vector3 GetLocatorScale() => p_LocatorObj.LocalScale;

    protected override void OnStarted()
    {
        for (int i = 0; i < MG317_Catch.CLEAR_MAX; i++) GetLocatorPosObj(i)?.LocalScale = new(ONE_LOCATOR_SCALE);
    }
}
