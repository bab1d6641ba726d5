using static Kelu.Game.keluSaveData;
using static Kelu.Game.task_TabletMenu;
using KeluMovies = Kelu.Game.Menu_MovieTheater_task_Kelu;
using MovieList = Kelu.Game.qzSaveData.KELU_SAVE_MOVIE._TYPE;
using RecipeMovies = Kelu.Game.Menu_MovieTheater_task_Recipe;

namespace Kelu.Game;

// What is new to the player: the marks on the tablet, and the offers of movies that have opened.
public sealed partial class Menu_TopMenu2
{
    public enum ADD_MOVIE_MODE { NONE, RECIPE, KELU, KELU_EX, MAX }

    static readonly Vector3 VEC_POS_ADDMOVIE = new(0, 0, -9);

    public SceneObject m_prefabKeluDialog_2DCom = null!, m_prefabButton_MovieKelu = null!, m_prefabButton_MovieRecipe = null!;
    public SceneObject m_prefabThumbKelu = null!, m_prefabThumbRecipe = null!;

    public static bool IsNew_Oryouri() => !IS_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX.ORYOURI);

    public static bool IsNew_Oshirase() =>
        _MenuSystem.GET_MM_VERSION_JSON() is not 0 and var version && version != GET_SAVE_VERSION_JSON();

    public static bool IsNew_Rental() => !CHK_RENTAL_SELECT_IN();

    /// <param name="bArrival">False if the only news is a theater that was never visited.</param>
    public static bool IsNew_RecipeMovie(out bool bArrival) =>
        HasMovieNews(RecipeMovies.isNewDisp(), MovieList.RECIPE, RecipeMovies.isNotLookMovie(), out bArrival);

    /// <inheritdoc cref="IsNew_RecipeMovie"/>
    public static bool IsNew_KeluMovie(out bool bArrival) =>
        HasMovieNews(KeluMovies.isNewDisp(), MovieList.KELU, KeluMovies.isNotLookMovie(), out bArrival);

    /// <summary>Until a contest has been explained there or, without one, until the first visit.</summary>
    public static bool IsNew_GamePark() => !GET_SAVE_CHALLENGE_FIRST_EXP_FLAG()
        && (keluRankingServer.CheckRankingExist() || !IS_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX.CHALLENGE));

    public static bool IsNew_Design() => !IS_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX.DESIGN);

    public static bool IsNew_Restaurant() =>
        Menu_Restaurant.CheckRestaurant_OpenStatus(
            false) == Menu_Restaurant.OPEN_STAT._NONE && Menu_Restaurant_Tbl.IsRecipeStock_NotYet();

    public static bool IsNew_Village() => !IS_SAVE_HAPPY_FARM_OPEN();

    public static bool IsNew_ItemStore() => GET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO() == 0;

    static bool HasMovieNews(bool hasArrived, MovieList list, bool noneWatched, out bool isArrival)
    {
        bool isUnvisited = !IS_SAVE_MOVIE_FST_OPEN(list) && noneWatched;
        isArrival = hasArrived || !isUnvisited;
        return hasArrived || isUnvisited;
    }

    void setButton_New()
    {
        Mark(IsNew_Oryouri(), BUTTON_DEF.ORYOURI);
        Mark(IsNew_Oshirase() && IsOnline, BUTTON_DEF.OSHIRASE, BUTTON_DEF.SUBMENU);
        Mark(IsNew_Rental(), BUTTON_DEF.FB_RENTAL, BUTTON_DEF.SUBMENU);
        Mark(IsNew_GamePark(), BUTTON_DEF.CHALLENGE);
        Mark(IsNew_Design(), BUTTON_DEF.DESIGN, BUTTON_DEF.SUBMENU);
        Mark(IsNew_ItemStore(), BUTTON_DEF.ITEMSTORE, BUTTON_DEF.SUBMENU);
        setButton_New_Movie(bDirect: false);

        if (IS_SAVE_FISHING_YESTERDAY_WEIGHT()) _tablet.SetIconFoodon_List(BUTTON_DEF.HAPPY_VILLAGE);
        else if (Menu_Restaurant.IsRestaurant_DailyBonus()) _tablet.SetIconCoin_List(BUTTON_DEF.HAPPY_VILLAGE);
        else Mark(IsNew_Village(), BUTTON_DEF.HAPPY_VILLAGE);
    }

    void setButton_New_Movie(bool bDirect)
    {
        Mark(IsNew_RecipeMovie(out bool isArrival), BUTTON_DEF.RECIPEMOVIE, BUTTON_DEF.MOVIE, isArrival, bDirect);
        Mark(IsNew_KeluMovie(out isArrival), BUTTON_DEF.KELUMOVIE, BUTTON_DEF.MOVIE, isArrival, bDirect);
    }

    /// <summary>Marks a button, and the one that opens its list. Nothing lures the player to a mode that is not there.</summary>
    void Mark(bool isNew, BUTTON_DEF button, BUTTON_DEF opener = BUTTON_DEF._NONE, bool isArrival = false, bool atOnce = false)
    {
        if (!isNew || !IsAvailable(button)) return;
        foreach (var marked in (ReadOnlySpan<BUTTON_DEF>)[button, opener])
        {
            if (atOnce) _tablet.SetNewList_Direct(marked, isArrival);
            else _tablet.SetNewList(marked, isArrival);
        }
    }

    IEnumerator<Wait> OfferMovies()
    {
        for (var mode = ADD_MOVIE_MODE.RECIPE; mode < ADD_MOVIE_MODE.MAX; mode++)
        {
            if (entryMoviePopup(mode) is not { } board) continue;
            yield return Wait.Until(() =>
                board.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.CLOSE || board.GetSpriteButton_TouchNo() >= 0);
            bool isTaken = board.GetSpriteButton_TouchNo() >= 0;
            board.SetOut();
            yield return Wait.Until(board.IsEnd);
            board.Release();
            if (!isTaken) continue;

            if (mode == ADD_MOVIE_MODE.RECIPE) RecipeMovies.setNewDispPage();
            else KeluMovies.setNewDispPage(false);
            LeaveFor(mode == ADD_MOVIE_MODE.RECIPE ? MENUCHOICE_MODE.MOVIE_ZORVELLI : MENUCHOICE_MODE.MOVIE_THEATER);
            yield break;
        }

        setButton_New_Movie(bDirect: true);
        Resume();
    }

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

    task_keluDialog_2DCom Offer(
        SceneObject button, SceneObject thumbnail, eKELU_TEXT title, eKELU_TEXT message, bool noJump = false) =>
        keluDialog.EntryAddRecipeMovie(
            m_prefabKeluDialog_2DCom, Object, VEC_POS_ADDMOVIE, button, thumbnail.Hidden(), title, message, noJump);
}
