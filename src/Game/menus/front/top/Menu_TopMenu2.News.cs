/*
 * Finds out what is new to the player and marks it on the tablet. The IsNew_ methods answer for
 * one button each, mostly from the save. setButton_New puts the questions and passes the answers
 * to Mark, which drops those whose button is not available and otherwise marks the button and its
 * opener. Movies have a method of their own, since they tell arrivals from unvisited theaters and
 * can be marked at once.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.task_TabletMenu;
using KeluMovies = Kelu.Game.Menu_MovieTheater_task_Kelu;
using MovieList = Kelu.Game.qzSaveData.KELU_SAVE_MOVIE._TYPE;
using RecipeMovies = Kelu.Game.Menu_MovieTheater_task_Recipe;

namespace Kelu.Game;

// What is new to the player, and its marks on the tablet.
public sealed partial class Menu_TopMenu2
{
    public static bool IsNew_Oryouri() => !IS_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX.ORYOURI);

    /// <summary>
    /// Version 0 never counts as news. With 3 in the save, a version of 5 is news and another 3 is
    /// not.
    /// </summary>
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

    /// <summary>
    /// Group number 0 means new, and any other number takes the mark away.
    /// </summary>
    public static bool IsNew_ItemStore() => GET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO() == 0;

    /// <summary>
    /// An arrival is news in any case. Without one, a theater that was neither opened nor watched
    /// is news with isArrival false. With neither, the result is false and isArrival is true, so
    /// read it only after a true result.
    /// </summary>
    static bool HasMovieNews(bool hasArrived, MovieList list, bool noneWatched, out bool isArrival)
    {
        bool isUnvisited = !IS_SAVE_MOVIE_FST_OPEN(list) && noneWatched;
        isArrival = hasArrived || !isUnvisited;
        return hasArrived || isUnvisited;
    }

    void setButton_New()
    {
        Mark(IsNew_Oryouri(), BUTTON_DEF.ORYOURI);
        // A new version alone is not enough: there must also be notices to show.
        Mark(IsNew_Oshirase() && qzWebDisp.HasNotices, BUTTON_DEF.OSHIRASE, BUTTON_DEF.SUBMENU);
        Mark(IsNew_GamePark(), BUTTON_DEF.CHALLENGE);
        Mark(IsNew_Design(), BUTTON_DEF.DESIGN, BUTTON_DEF.SUBMENU);
        Mark(IsNew_ItemStore(), BUTTON_DEF.ITEMSTORE, BUTTON_DEF.SUBMENU);
        setButton_New_Movie(bDirect: false);

        // The village button shows one thing at a time: yesterday's fishing weight comes first,
        // then the daily bonus, and the new mark if there is neither.
        if (IS_SAVE_FISHING_YESTERDAY_WEIGHT()) _tablet.SetIconFoodon_List(BUTTON_DEF.HAPPY_VILLAGE);
        else if (Menu_Restaurant.IsRestaurant_DailyBonus()) _tablet.SetIconCoin_List(BUTTON_DEF.HAPPY_VILLAGE);
        else Mark(IsNew_Village(), BUTTON_DEF.HAPPY_VILLAGE);
    }

    void setButton_New_Movie(bool bDirect)
    {
        // Arguments are evaluated from left to right, so isArrival is filled before it is passed
        // on.
        Mark(IsNew_RecipeMovie(out bool isArrival), BUTTON_DEF.RECIPEMOVIE, BUTTON_DEF.MOVIE, isArrival, bDirect);
        Mark(IsNew_KeluMovie(out isArrival), BUTTON_DEF.KELUMOVIE, BUTTON_DEF.MOVIE, isArrival, bDirect);
    }

    /// <summary>Marks a button, and the one that opens its list. Nothing lures the player to a mode that is not there.</summary>
    void Mark(bool isNew, BUTTON_DEF button, BUTTON_DEF opener = BUTTON_DEF._NONE, bool isArrival = false, bool atOnce = false)
    {
        if (!isNew || !IsAvailable(button)) return;
        // Without an opener, _NONE goes to the tablet too, which has to accept it.
        foreach (var marked in (ReadOnlySpan<BUTTON_DEF>)[button, opener])
        {
            if (atOnce) _tablet.SetNewList_Direct(marked, isArrival);
            else _tablet.SetNewList(marked, isArrival);
        }
    }
}
