/*
 * Registers three scenes that open the restaurant close to a change in its day. Each adds a
 * Moment, which lets RestaurantGallery.OpenToday write an open day into the save data and then
 * runs its Prepare action, if it has one, to replace just the values that the scene is about.
 */
namespace Kelu.Game;

/// <summary>
/// Shows the turning points of the restaurant's day: a level that makes the room larger, the evening and the next morning.
/// </summary>
sealed class RestaurantDayGallery : IContent
{
    const int BeforeLargerRoom = 2540, SecondsBeforeEvening = 12;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Restaurant_Growing",
            () => new SceneObject("Page").Add(new Moment { Experience = BeforeLargerRoom }));
        catalogue.Scene("Gallery_Restaurant_Evening", () => new SceneObject("Page").Add(new Moment { Prepare = static () =>
            keluSaveData.SET_SAVE_RESTAURANT_TOTAL_TIME(Menu_Restaurant_Tbl.CLOSE_TIME - SecondsBeforeEvening) }));
        catalogue.Scene("Gallery_Restaurant_Morning", () => new SceneObject("Page").Add(new Moment { Prepare = CloseYesterday }));
    }

    static void CloseYesterday()
    {
        var yesterday = qzSystem.GetDateTime_Now().AddDays(-1);
        keluSaveData.SET_SAVE_RESTAURANT_OPEN_TIME(yesterday.Year, yesterday.Month, yesterday.Day, 12, 0, 0);
        keluSaveData.SET_SAVE_RESTAURANT_STAT(Menu_Restaurant.OPEN_STAT._CLOSE);
    }

    sealed class Moment : Component
    {
        public int Experience = 1600;
        public Action? Prepare;

        protected override void OnStarted()
        {
            RestaurantGallery.OpenToday(Experience, dishes: 12, isAutomatic: true);
            // Has to follow OpenToday, which stores an opening time and the open state itself and
            // would otherwise overwrite what CloseYesterday sets.
            Prepare?.Invoke();
        }
    }
}
