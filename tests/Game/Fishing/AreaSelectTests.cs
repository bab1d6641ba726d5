using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl;
using STATE = Kelu.Game.qzSaveData._FISHING.STATE;

namespace Kelu.Tests;

public class AreaSelectTests : SaveTest
{
    [Fact]
    public void TheFirstWaterIsFreeAndTheOthersWaitForALevel()
    {
        Open();
        PassTheGreeting();
        foreach (var (water, level) in ((string, string)[])[("TEIBO", "Lv 3"), ("RIVER", "Lv 6")])
        {
            Hand.Tap(water);
            Hand.Wait(1);
            string refusal = string.Format(keluMgNameText.Shared("WaterOpensAt"), level);
            Assert.Equal([refusal], Scenes.FindAll<task_TitleTag>().Select(static tag => tag.Object.GetInTree<qzFontText>()!.GetText()));
        }
        Hand.Tap("TodaysCatch");
        Hand.Wait(1);
        Assert.Null(Scenes.Find<task_TitleTag>());
        Hand.Tap("Close");
        Hand.Wait(1);
        Hand.Tap("LAKE");
        Hand.WaitUntil(static () => Scenes.Current == Menu_FishingGame.SceneName);
        Assert.Equal((0, STATE.ON, STATE.NONE), (_MenuSystem.GET_HAPPY_FARM_FISHING_AREA_NO(), GET_SAVE_FISHING_AREA_OPEN(0),
            GET_SAVE_FISHING_AREA_OPEN(1)));
    }

    [Theory]
    [InlineData(49, false)]
    [InlineData(50, true)]
    public void AWaterIsSoldToWhoeverHasTheCoins(int coins, bool isSold)
    {
        Open(static () => SET_SAVE_FISHING_AREA_OPEN(1, STATE.BUY));
        SET_SAVE_PLAY_KELUCOIN(coins);
        PassTheGreeting();
        Hand.Tap("TEIBO");
        Hand.Wait(1.2f);
        Hand.Tap("OK");
        Hand.Frames(3);
        // Whatever is shown now, the bargain is settled.
        Assert.Equal((isSold ? 0 : coins, isSold ? STATE.ON : STATE.BUY),
            (GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_FISHING_AREA_OPEN(1)));
        Hand.Wait(3);
        Press("Close");
        Hand.TapUntil("LAKE", static () => Scenes.Current == Menu_FishingGame.SceneName);
    }

    /// <summary>The program may end at any moment of the exchange.</summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(9)]
    [InlineData(60)]
    public void YesterdaysCatchIsExchangedOnceWheneverTheGameIsClosed(float seconds)
    {
        RestartOnDisk();
        Open(CatchSomething);
        for (float time = 0; time < seconds; time += 1)
        {
            if (time > 5) Press("Exchange", "Receive");
            Hand.Wait(1);
        }
        WriteAtTheEnd();

        RestartOnDisk();
        Open(static () => { });
        PassTheGreeting();
        Assert.Equal((0, 10, 3), (GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL(), GET_SAVE_PLAY_KELUCOIN(),
            Enumerable.Range(1, 10).Sum(static food => GET_SAVE_FOODON_COUNT((keluFoodon.eFOODON_TYPE)food))));
    }

    [Fact]
    public void WhenTheDaysTimeIsUpNobodyFishesUntilTomorrow()
    {
        Open(static () => SET_SAVE_FISHING_TOTAL_TIME(CLOSE_TIME));
        PassTheGreeting();
        Hand.Tap("LAKE");
        Hand.Wait(1);
        Assert.Equal(Menu_Area_Fishing.SceneName, Scenes.Current);
        Hand.Tap("TodaysCatch");
        Hand.Wait(1);
        Hand.Tap("Close");
        Hand.Wait(1);

        Clock = Clock.AddDays(1);
        Launch.Open(Menu_Area_Fishing.SceneName);
        PassTheGreeting();
        Hand.TapUntil("LAKE", static () => Scenes.Current == Menu_FishingGame.SceneName);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void MidnightOnTheMapBeginsANewDay(bool hasCaught)
    {
        Open(static () => SET_SAVE_FISHING_TOTAL_TIME(CLOSE_TIME));
        PassTheGreeting();
        if (hasCaught) SET_SAVE_FISHING_DAYLY_WEIGHT(3, 12000);
        Clock = Clock.AddDays(1);
        if (hasCaught)
        {
            Hand.WaitUntil(static () => Scenes.Find("Exchange") != null);
            Hand.TapUntil("Exchange", static () => Scenes.Find("Receive") != null);
            Hand.TapUntil("Receive", static () => Scenes.Find<Menu_Area_Fishing>()!.HarvestButton.GetButtonTouchOn());
        }
        Hand.TapUntil("LAKE", static () => Scenes.Current == Menu_FishingGame.SceneName);
        Assert.Equal((hasCaught ? 10 : 0, 0), (GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_FISHING_TOTAL_TIME()));
    }

    void CatchSomething()
    {
        SET_SAVE_FISHING_DAYLY_WEIGHT(3, 12000);
        SET_SAVE_FISHING_DAYLY_FISH_NO(3);
        Clock = Clock.AddDays(1);
    }

    void Open(Action? prepare = null)
    {
        Launch.StartServices();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        if (prepare != null && !IS_SAVE_FISHING_OPEN_TIME()) SET_SAVE_FISHING_OPEN_TIME();
        prepare?.Invoke();
        Launch.Open(Menu_Area_Fishing.SceneName);
    }

    void PassTheGreeting()
    {
        Hand.WaitUntil(static () => Scenes.Find("TodaysCatch") != null);
        Hand.Wait(3);
        for (int i = 0; i < 20 && !Scenes.Find<Menu_Area_Fishing>()!.HarvestButton.GetButtonTouchOn(); i++)
        {
            Press("Button_Close");
            Hand.Wait(1);
        }
    }

    void Press(params string[] names)
    {
        foreach (string name in names)
            if (RecipePlayer.OfferedButtons.Find(button => button.Object.Name == name) is { } button) Hand.Tap(button.Object);
    }
}
