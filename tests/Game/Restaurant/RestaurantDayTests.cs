using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Restaurant.OPEN_STAT;

namespace Kelu.Tests;

public sealed class RestaurantDayTests : RestaurantTest
{
    const long MegabytesOfCaches = 4;

    [Fact]
    public void TheDayEndsAfterItsTimeWhenAllGuestsHaveLeftAndTheNextBringsABonusOnce()
    {
        Enter(dishes: 99, experience: 1550, isAutomatic: true);
        Room.m_TimeCount = Menu_Restaurant_Tbl.CLOSE_TIME - 25;
        Hand.PassBoards(static () => GET_SAVE_RESTAURANT_STAT() == _CLOSE);
        int guests = GET_SAVE_RESTAURANT_DAY_CUSTOMER();
        Assert.True(guests > 3);
        Hand.PassBoards(static () => Room.m_chara.m_lst_Chara.Count == 0);
        Assert.Equal((Room.m_Order, 0), (Room.m_GoOut, GET_SAVE_RESTAURANT_LOST_ORDER()));

        Clock = Clock.AddDays(1);
        int coins = GET_SAVE_PLAY_KELUCOIN();
        Launch.Open(Menu_Restaurant.SceneName);
        Hand.PassBoards(static () => GET_SAVE_RESTAURANT_STAT() == _OPEN);
        int bonus = GET_SAVE_PLAY_KELUCOIN() - coins;
        // As many guests as four chairs take in a day have come meanwhile.
        Assert.Equal(10 + (int)(1.1f * 30), bonus);

        foreach (int days in (int[])[-1, 1])
        {
            Clock = Clock.AddDays(days);
            SET_SAVE_RESTAURANT_STAT(_CLOSE);
            Launch.Open(Menu_Restaurant.SceneName);
            Hand.PassBoards(static () => GET_SAVE_RESTAURANT_STAT() == _OPEN || Room.m_compMenuRoot.Is_ButtonAnimEnd());
        }
        Assert.Equal(coins + bonus, GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void AfterMidnightTheDayGoesOnAndTheNextOneBeginsWithWhatTheNightBrought()
    {
        Clock = new(2026, 9, 9, 23, 59, 0);
        Enter(dishes: 99, experience: 2500, isAutomatic: true);
        Hand.WaitUntil(static () => Room.m_Order > 1, 40);
        int guests = GET_SAVE_RESTAURANT_DAY_CUSTOMER(), coins = GET_SAVE_PLAY_KELUCOIN(), time = (int)Room.m_TimeCount;
        Clock = Clock.AddMinutes(5);
        Visit();
        Assert.Equal(guests, GET_SAVE_RESTAURANT_DAY_CUSTOMER());
        Assert.InRange(Room.m_TimeCount, time, time + 20);

        Clock = Clock.AddMinutes(30);
        Launch.Open(Menu_Restaurant.SceneName);
        Hand.PassBoards(() =>
        {
            // Whenever the window closes, the bonus is either paid and over or still to come.
            Assert.Equal(GET_SAVE_RESTAURANT_BONUS_DAY() != 0, GET_SAVE_PLAY_KELUCOIN() > coins);
            return GET_SAVE_RESTAURANT_OPEN_DAY() == Clock.Date;
        });
        Assert.Equal((3, (8, 8)), (GET_SAVE_RESTAURANT_LV(), Menu_Restaurant.getMyFieldNow(0)));
        Hand.WaitUntil(static () => Room.m_Order > 0, 40);
    }

    [Fact]
    public void WhatIsCookedInTheMorningIsNotForTheGuestsOfTheLastDay()
    {
        Enter(dishes: 40);
        Clock = Clock.AddDays(1);
        foreach (int recipe in (int[])[2, 3])
        {
            Launch.Open(Menu_RecipeResult.SceneName, new() { Recipe = recipe, Stars = 3 });
            Hand.Wait(1);
        }
        _MenuSystem.SET_MENU_MODE_CALLME(MENUCHOICE_MODE.MAIN);
        Visit();
        Assert.Equal([0, 23, 23], new[] { Steak, RECIPE_NO_DEF._002, RECIPE_NO_DEF._003 }
            .Select(static recipe => (int)GET_SAVE_RESTAURANT_RECIPE_STOCK(recipe)));
    }

    [Theory]
    [InlineData(590, 1, 1)]
    [InlineData(6890, 6, 2)]
    public void ItsTwoRecipesComeWithTheirLevels(int experience, int level, int recipes)
    {
        Enter(dishes: 40, experience, isAutomatic: true);
        Hand.PassBoards(() => GET_SAVE_RESTAURANT_LV() == level);
        Hand.PassBoards(() => GameSecret.RECIPE_RESTAURANT_TBL.Count(keluGameInfo.IsRecipeOpenCntl) == recipes);
        int time = (int)Room.m_TimeCount;
        Hand.PassBoards(() => Room.m_TimeCount > time + 1);
    }

    [Fact, Trait("Speed", "Slow")]
    public void AFullDayLeavesNothingBehind()
    {
        Enter(dishes: 99, experience: 22300, isAutomatic: true);
        Menu_Restaurant.setFullOpen();
        Visit();
        Hand.Wait(120);
        var (objects, memory) = Held();
        Hand.Wait(Menu_Restaurant_Tbl.CLOSE_TIME - 150);
        var (objectsLater, memoryLater) = Held();
        Assert.InRange(objectsLater, 0, objects + 300);
        Assert.InRange(memoryLater - memory, long.MinValue, MegabytesOfCaches << 20);

        static (int Objects, long Bytes) Held() => (Scenes.AllObjects().Count, GC.GetTotalMemory(forceFullCollection: true));
    }

    void Visit()
    {
        Launch.Open(Menu_Restaurant.SceneName);
        Hand.PassBoards(static () => Menu_Restaurant.getStatClose() == Menu_Restaurant.STAT.OPEN);
    }
}
