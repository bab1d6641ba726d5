using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>The base of tests that visit the restaurant as a player does.</summary>
public abstract class RestaurantTest : BookTest
{
    protected static Menu_Restaurant Room => Scenes.Find<Menu_Restaurant>()!;

    protected void Enter(short dishes, int experience = 0, bool isAutomatic = false)
    {
        Launch.StartServices();
        SET_SAVE_RESTAURANT_RECIPE_STOCK(Steak, dishes);
        SET_SAVE_RESTAURANT_EXP(experience);
        SET_SAVE_RESTAURANT_AUTO_TOUCH_FLG(isAutomatic);
        Launch.Open(Menu_Restaurant.SceneName);
        Hand.PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.OPEN);
        Room.m_AutoTouch = isAutomatic;
        Hand.Frames(60);
    }
}
