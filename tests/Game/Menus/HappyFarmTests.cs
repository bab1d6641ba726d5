/*
 * Walks through the farm and the places it leads to, checking when a place opens, only wobbles or
 * shows a status. The first test comes from the top menu as a new player and passes the windows of
 * a first visit. The others use Open, which marks the farm as opened in the save and clears the
 * first event before launching the scene. Progress that a test needs is written after
 * StartServices and before Open.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

public class HappyFarmTests : FrontMenuTest
{
    [Fact, Trait("Speed", "Slow")]
    public void ThereIsAWayToTheWatersAndBack()
    {
        BootToTopMenu();
        Press("Village");
        WaitFor(MENU_HappyFarm.SceneName);
        // On a first visit a window stands before the farm, and another before the waters, where
        // Button_Close is pressed.
        Press("OK");
        Press("Fishing");
        WaitFor(Menu_Area_Fishing.SceneName);
        Press("Button_Close");
        Press("LAKE");
        WaitFor(Menu_FishingGame.SceneName);
        Press("Return");
        WaitFor(Menu_Area_Fishing.SceneName);
        Press("Return");
        WaitFor(MENU_HappyFarm.SceneName);
        Press("Ingredients");
        Press("Close");
        Press("Return");
        WaitFor("Menu_TopMenu2");
        // The visit itself must leave the flag that Open sets by hand for the other tests.
        Assert.True(IS_SAVE_HAPPY_FARM_OPEN());
    }

    [Fact]
    public void WhatIsStillToComeOnlyWobbles()
    {
        Open();
        // Restaurant is among these as no recipe is in stock; the next test stocks one and gets
        // in.
        foreach (string place in (string[])["Ranch", "Orchard", "Field", "Restaurant"])
        {
            Press(place);
            Hand.Wait(1);
            Assert.Equal(MENU_HappyFarm.SceneName, Scenes.Current);
        }
    }

    [Fact, Trait("Speed", "Slow")]
    public void WhoHasCookedMayVisitTheRestaurant()
    {
        Launch.StartServices();
        SET_SAVE_RESTAURANT_RECIPE_STOCK(RECIPE_NO_DEF._001, 3);
        Open();
        Press("Restaurant");
        WaitFor(Menu_Restaurant.SceneName);
        // The steps inside the restaurant are not fixed, so whatever leads on is tapped once a
        // second, at most 60 times, until the farm is back.
        for (int i = 0; i < 60 && Scenes.Current != MENU_HappyFarm.SceneName; i++)
        {
            string[] ways = ["OK", "Close", "Button_Close", "Return"];
            // FindLast takes the button offered last when several match; without a match a spot
            // near the right edge is tapped to move things along.
            if (RecipePlayer.OfferedButtons.FindLast(button =>
                ways.Contains(button.Object.Name)) is { } way) Hand.Tap(way.Object);
            else Hand.Tap(Screen.Area.At(new(0.98f, 0.4f)));
            Hand.Wait(1);
        }
        WaitFor(MENU_HappyFarm.SceneName);
    }

    [Theory]
    [InlineData(0, false, "CLOSE")]
    [InlineData(24, false, "NORMAL")]
    [InlineData(24, true, "GET")]
    public void TheHarbourTellsWhatAwaitsThePlayer(int hoursSinceFishing, bool hasCaught, string status)
    {
        Launch.StartServices();
        SET_SAVE_HAPPY_FARM_MODE_OPEN(qzSaveData.KELU_SAVE_HAPPY_FARM._MODE._FISHING, qzSaveData.OPEN_FLG.ON);
        // The opening time is saved before Clock is moved, so 0 hours leaves the harbour at CLOSE,
        // while 24 hours give NORMAL, or GET once a catch of 1000 is stored.
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_TOTAL_TIME(Menu_Fishing_Tbl.CLOSE_TIME);
        if (hasCaught) SET_SAVE_FISHING_DAYLY_WEIGHT(0, 1000);
        Clock = Clock.AddHours(hoursSinceFishing);
        Open();
        // The status belongs to the building, which is the parent of the Fishing object that gets
        // pressed.
        Assert.Equal(status, Scenes.Find("Fishing")!.Parent!.Get<HappyFarmBuilding>()!.Status.ToString());
    }

    void Open()
    {
        Launch.StartServices();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        SET_SAVE_HAPPY_FARM_OPEN();
        Launch.Open(MENU_HappyFarm.SceneName);
        Hand.Wait(2);
    }
}
