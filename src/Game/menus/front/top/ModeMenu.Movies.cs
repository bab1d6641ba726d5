/*
 * Offers newly opened movies on boards, one at a time, and turns an accepted offer into leaving
 * for the matching theater. OfferMovies asks entryMoviePopup for each kind's board, lets
 * AskAboutMovies wait for the answer, and reads the outcome from IsLeaving. It is a routine to be
 * run under PauseFor, as Menu_TopMenu2 does, so that the menu takes no touches while a board is
 * up.
 */
using KeluMovies = Kelu.Game.Menu_MovieTheater_task_Kelu;
using RecipeMovies = Kelu.Game.Menu_MovieTheater_task_Recipe;

namespace Kelu.Game;

// The boards that offer movies which have just opened.
public abstract partial class ModeMenu
{
    public enum ADD_MOVIE_MODE { NONE, RECIPE, KELU, KELU_EX, MAX }

    public SceneObject m_prefabKeluDialog_2DCom = null!, m_prefabButton_MovieKelu = null!, m_prefabButton_MovieRecipe = null!;
    public SceneObject m_prefabThumbKelu = null!, m_prefabThumbRecipe = null!;

    /// <summary>
    /// Shows the boards one after another, and leaves for the theater if the player
    /// takes an offer. There are none where no film can be shown.
    /// </summary>
    protected IEnumerator<Wait> OfferMovies()
    {
        // Tries RECIPE, KELU and KELU_EX in that order; NONE and MAX only bound the range. Taking
        // an offer makes IsLeaving true and ends the loop, so the later boards are not shown.
        for (var mode = ADD_MOVIE_MODE.RECIPE; mode < ADD_MOVIE_MODE.MAX && !IsLeaving; mode++)
        {
            bool isRecipe = mode == ADD_MOVIE_MODE.RECIPE;
            // The theater is checked first, so no board or thumbnail is created for one that
            // cannot be entered.
            if (!MenuTiles.IsAvailable(TheaterOf(isRecipe)) || entryMoviePopup(mode) is not { } board) continue;
            yield return Run(AskAboutMovies(board, isRecipe));
            // AskAboutMovies hands back no answer; whether it called LeaveFor shows in IsLeaving.
            if (!IsLeaving) yield return Run(OnMovieDeclined(isRecipe));
            else if (isRecipe) RecipeMovies.setNewDispPage();
            else KeluMovies.setNewDispPage(false);
        }
    }

    /// <summary>
    /// Does nothing unless a menu overrides it; the empty sequence lets OfferMovies run it without
    /// a null check.
    /// </summary>
    protected virtual IEnumerator<Wait> OnMovieDeclined(bool isRecipe) => Enumerable.Empty<Wait>().GetEnumerator();

    /// <summary>
    /// Waits for the answer to a board about movies, and leaves for their theater if the player wants to see them.
    /// </summary>
    protected IEnumerator<Wait> AskAboutMovies(task_keluDialog_2DCom board, bool isRecipe)
    {
        // Ends on CLOSE or on a touch number of 0 or more, and only the latter counts as
        // acceptance.
        yield return Wait.Until(() =>
            board.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.CLOSE || board.GetSpriteButton_TouchNo() >= 0);
        // Read before Dismiss, so that the answer does not depend on the board once it has been
        // sent away.
        bool isTaken = board.GetSpriteButton_TouchNo() >= 0;
        yield return board.Dismiss();
        if (isTaken) LeaveFor(TheaterOf(isRecipe));
    }

    protected static MENUCHOICE_MODE TheaterOf(bool isRecipe) =>
        isRecipe ? MENUCHOICE_MODE.MOVIE_ZORVELLI : MENUCHOICE_MODE.MOVIE_THEATER;

    /// <summary>
    /// Creates a board only if the check for its kind passes. A failed check falls through to
    /// default and gives null, which OfferMovies skips.
    /// </summary>
    task_keluDialog_2DCom? entryMoviePopup(ADD_MOVIE_MODE mode)
    {
        const int HeldMovie = -1, HeldSpecialMovie = -2;
        var recipes = m_prefabThumbRecipe.Get<RecipeMovies>()!;
        var movies = m_prefabThumbKelu.Get<KeluMovies>()!;
        switch (mode)
        {
            case ADD_MOVIE_MODE.RECIPE when RecipeMovies.checkOpenComingSoon():
                return Offer(m_prefabButton_MovieRecipe, recipes.entryThumbObj(Object, Vector3.Zero, Vector3.One, HeldMovie, 0),
                    eKELU_TEXT.TMN_MOVIERECIPE, eKELU_TEXT.MOVIE_RECIPE_ADD);
            case ADD_MOVIE_MODE.KELU when KeluMovies.checkOpenComingSoon():
                return Offer(m_prefabButton_MovieKelu, movies.entryThumbObj(Object, Vector3.Zero, Vector3.One, HeldMovie),
                    eKELU_TEXT.TMN_MOVIEKELU, eKELU_TEXT.MOVIE_KELU_ADD, KeluMovies.checkOpenSpecialMovie(true));
            case ADD_MOVIE_MODE.KELU_EX when KeluMovies.checkOpenSpecialMovie(false):
                var board =
                    Offer(m_prefabButton_MovieKelu, movies.entryThumbObjSp(Object, Vector3.Zero, Vector3.One, HeldSpecialMovie),
                    eKELU_TEXT.TMN_MOVIEKELU, eKELU_TEXT.MOVIE_KELU_ADD_EX);
                board.SetColor(KeluMovies.getMovieSpEventColDef(HeldMovie));
                return board;
            default:
                return null;
        }
    }

    /// <summary>
    /// The place comes from the concrete menu, for example (0, 0, -9) in Menu_TopMenu2.
    /// </summary>
    task_keluDialog_2DCom Offer(
        SceneObject button, SceneObject thumbnail, eKELU_TEXT title, eKELU_TEXT message, bool noJump = false) =>
        keluDialog.EntryAddRecipeMovie(
            m_prefabKeluDialog_2DCom, Object, Places.Movies, button, thumbnail.Hidden(), title, message, noJump);
}
