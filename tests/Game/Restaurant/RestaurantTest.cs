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
        PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.OPEN);
        Room.m_AutoTouch = isAutomatic;
        Hand.Frames(60);
    }

    /// <summary>Answers whatever board comes, until something has happened.</summary>
    protected void PassBoards(Func<bool> isOver)
    {
        for (int tries = 0; tries < 240 && !Hand.TryWaitUntil(isOver, 0.5f); tries++)
        {
            var button = RecipePlayer.OfferedButtons.Find(static button =>
                button.Object.Name is "OK" or "Close" or "Button_Close" or "Open" or "Next");
            if (button != null) Hand.Tap(button.Object);
            else if (Scenes.Find<task_keluDialog_2DCom>() != null) Hand.Tap(new Vector2(Screen.Width - 20, 20));
        }
        Assert.True(isOver());
    }
}
