namespace Kelu.Game;

/// <summary>
/// Stand-in for the client of the rental server. It tells a rental that the save holds, and starts or ends none.
/// </summary>
public static class keluSaveServer_Rental24
{
    public static RECIPE_NO_DEF GetRental24_Play() =>
        keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY(out var recipe, out _) ? recipe : RECIPE_NO_DEF.NONE;

    public static void CheckRental24_Play() { }
}
