/*
 * Fits the recipe screen into the shared theater by overriding the menu choice, the screen's name
 * and the step that builds it.
 */
namespace Kelu.Game;

/// <summary>The theater of recipe videos, which a partner makes.</summary>
public sealed class Menu_ZorvelliMovie : MovieTheater
{
    public const string SceneName = "Menu_ZorvelliMovie";

    /// <summary>
    /// Has to be assigned before BuildScreen runs, which makes the screen from it.
    /// </summary>
    public SceneObject prefabMovieRecipe = null!;

    private protected override MENUCHOICE_MODE Choice => MENUCHOICE_MODE.MOVIE_ZORVELLI;

    private protected override KELU_GAI_SCENE ScreenName => KELU_GAI_SCENE.eSCENE_ZORVELLI;

    private protected override MovieScreen BuildScreen(SceneObject? errorFile) =>
        Menu_MovieTheater_task_Recipe.entry(prefabMovieRecipe, Object, errorFile);
}
