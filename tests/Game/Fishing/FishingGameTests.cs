using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_Fishing_Tbl;

namespace Kelu.Tests;

public class FishingGameTests : SaveTest
{
    Angler Angler => new(Hand);

    static task_DispTips.TIPS_TYPE? Told => Scenes.Find<task_DispTips>()?.GetTipsType();

    static int Caught => Enumerable.Range(0, (int)FISH_TYPE.MAX).Count(IS_SAVE_FISHING_COLLECTION_OPEN);

    [Theory, Trait("Speed", "Slow")]
    [InlineData(0, 0.3f)]
    [InlineData(1, 0.7f)]
    [InlineData(2, 0.9f)]
    [InlineData(3, 0.5f)]
    public void AFishIsLandedInEachWaterAndIsThereAfterARestart(int water, float power)
    {
        RestartOnDisk();
        Go(water, experience: 2400);
        Angler.Catch(power);
        Assert.Equal(1, Caught);
        int experience = GET_SAVE_FISHING_EXP(), weight = GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL();
        Assert.True(experience > 2400);

        WriteAtTheEnd();
        RestartOnDisk();
        Launch.StartServices();
        Assert.Equal((1, experience, weight), (Caught, GET_SAVE_FISHING_EXP(), GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL()));
    }

    [Fact, Trait("Speed", "Slow")]
    public void TheBookIsFilledAndTheDaysCatchExchangedAndBothAreThereAfterARestart()
    {
        RestartOnDisk();
        Go(0, experience: 5000);
        for (int type = 0; type < (int)FISH_TYPE.MAX; type++)
            if (type is not ((int)FISH_TYPE.BURI_YELLOW or (int)FISH_TYPE.TAI_LIGHTBLUE))
                SET_SAVE_FISHING_COLLECTION_OPEN(type, qzSaveData.OPEN_FLG.ON);
        while (Caught < (int)FISH_TYPE.MAX) Angler.Catch(0.5f);

        Clock = Clock.AddDays(1);
        Hand.TapUntil("Return", static () => Scenes.Find("Exchange") != null);
        Hand.TapUntil("Exchange", static () => Scenes.Find("Receive") != null);
        Hand.TapUntil("Receive", static () => GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() == 0);
        int coins = GET_SAVE_PLAY_KELUCOIN(), experience = GET_SAVE_FISHING_EXP();
        WriteAtTheEnd();

        RestartOnDisk();
        Launch.StartServices();
        Assert.Equal((5, (int)FISH_TYPE.MAX, coins, experience),
            (coins, Caught, GET_SAVE_PLAY_KELUCOIN(), GET_SAVE_FISHING_EXP()));
    }

    [Fact]
    public void ClosingTheWindowOnTheWayOutGivesNoTimeBack()
    {
        Go(0, experience: 0, secondsUsed: 100);
        Angler.WaitUntilReady();
        Hand.Wait(5);
        Hand.Tap("Return");
        Hand.Frames(20);
        Assert.Equal(Menu_FishingGame.SceneName, Scenes.Current);
        Menu_FishingGame.SettleAtTheEnd();
        Assert.InRange(GET_SAVE_FISHING_TOTAL_TIME(), 105, 115);
    }

    [Fact]
    public void TheFirstCatchIsAnEasyOne()
    {
        Go(0, experience: 0);
        Angler.Catch(0.9f);
        Assert.True(IS_SAVE_FISHING_COLLECTION_OPEN((int)FISH_TYPE.BURI_BROWN));
        Assert.InRange(GET_SAVE_FISHING_EXP(), 8, 12);
    }

    [Fact]
    public void TheHeartStaysBeforeTheDarkenedSceneOnItsWayToTheMeter()
    {
        Go(0, experience: 0);
        Angler.Cast(0.9f);
        Angler.Strike();
        Angler.Fight();
        Hand.PassBoards(static () => Scenes.Find<task_OkyakuFukidashi>() != null);

        var heart = Scenes.Find<task_OkyakuFukidashi>()!.Object;
        float depth = heart.Position.Z, farthest = depth;
        Hand.WaitUntil(() =>
        {
            if (heart != null) farthest = MathF.Max(farthest, heart.Position.Z);
            return heart == null;
        });
        Assert.Equal(depth, farthest, 0.1f);
    }

    [Fact]
    public void StrikingTooEarlyLosesTheFishAndNothingElse()
    {
        Go(0, experience: 40);
        Angler.Cast(0.5f);
        Hand.Wait(2.5f);
        Hand.Tap(Hand.PlaceOf(Angler.Game.FishingButton.Object));
        Hand.Wait(2);
        Assert.Equal(task_DispTips.TIPS_TYPE.MESS_FISHING_TUTO_02, Told);
        Angler.WaitUntilReady();
        Assert.Equal((0, 40), (Caught, GET_SAVE_FISHING_EXP()));
    }

    [Fact]
    public void WhoOnlyClicksOnTheTargetCanReadThatTheButtonIsToBeHeld()
    {
        Go(0, experience: 200);
        Angler.Cast(0.3f);
        Angler.Strike();
        Hand.WaitUntil(static () => Angler.Game.Target != null);
        for (int click = 0; click < 3; click++)
        {
            Angler.Stop(phase: 0);
            Assert.Equal(task_DispTips.TIPS_TYPE.MESS_FISHING_TUTO_01, Told);
            Hand.WaitUntil(static () => Angler.Game.Target != null);
        }
    }

    [Fact]
    public void AFishThatNobodyFightsGetsAwayAndTheNextOneCanBeCaught()
    {
        Go(0, experience: 0);
        Angler.Cast(0.3f);
        Angler.Strike();
        Hand.WaitUntil(static () => Angler.Game.Target != null);
        Angler.WaitUntilReady();
        Assert.Equal(0, Caught);
        Angler.Catch(0.3f);
        Assert.Equal(1, Caught);
    }

    [Fact]
    public void ACatchLeavesNothingBehindInTheScene()
    {
        Go(0, experience: 0);
        Angler.Catch(0.3f);
        Hand.Wait(4);
        int objects = CountObjects();
        Angler.Catch(0.3f);
        Hand.Wait(4);
        Assert.Equal(objects, CountObjects());

        static int CountObjects() => Scenes.Roots.Sum(static root => root.GetAllInTree<Component>(includeInactive: true).Count);
    }

    [Fact]
    public void WhoeverHesitatesIsHelpedAgain()
    {
        Go(0, experience: 200);
        Angler.Cast(0.3f);
        Angler.Strike();
        Angler.WaitUntilReady();

        Angler.Cast(0.3f);
        Hand.Wait(2);
        Assert.Null(Scenes.Find<task_DispTips>());
        Hand.WaitUntil(static () => Scenes.Find<task_DispTips>() != null, 5);
    }

    [Theory]
    [InlineData("TodaysCatch")]
    [InlineData("FishBook")]
    public void AnOpenBoardLeavesTheWayOutOpenAndTheBackKeyClosesOnlyTheBoard(string button)
    {
        Go(0, experience: 0);
        Angler.WaitUntilReady();
        Hand.Tap(button);
        // While it springs in, the press is lost.
        Hand.Strike(Key.Back);
        Hand.Wait(1.5f);
        Assert.Equal(Menu_FishingGame.SceneName, Scenes.Current);
        Hand.Strike(Key.Back);
        Hand.Wait(1);
        Angler.WaitUntilReady();

        Hand.Tap(button);
        Hand.Wait(1.5f);
        Hand.Tap("Return");
        Hand.WaitUntil(static () => Scenes.Current == Menu_Area_Fishing.SceneName);
    }

    [Fact]
    public void EscapeWithAClickOnTheRodLeavesAWayOut()
    {
        for (int frame = 0; frame < 12; frame++)
        {
            Restart();
            Go(0, experience: 0);
            Hand.WaitUntil(static () => HandOnButtons.IsOffered("Fish"));
            Hand.Frames(frame);
            var place = Hand.PlaceOf(Angler.Game.FishingButton.Object);
            World.Step(new() { Fingers = { new(0, place) } });
            World.Step(new() { Keys = { Key.Back } });

            Hand.WaitUntil(static () => Scenes.Current != Menu_FishingGame.SceneName || HandOnButtons.IsOffered("Return"), 10);
            Hand.Wait(1);
            Assert.True(Scenes.Current != Menu_FishingGame.SceneName || HandOnButtons.IsOffered("Return"), $"In frame {frame}.");
        }
    }

    [Fact]
    public void AMereClickIsNoCast()
    {
        Go(0, experience: 0);
        Angler.WaitUntilReady();
        Hand.Tap(Hand.PlaceOf(Angler.Game.FishingButton.Object));
        Hand.Wait(2);
        Assert.Null(Scenes.Find("Uki"));
        Angler.WaitUntilReady();
    }

    /// <summary>The program may end at any moment between the catch and the end of its last board.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(9)]
    public void ClosingTheWindowAfterACatchLosesNothingAndGivesNothingTwice(float seconds)
    {
        RestartOnDisk();
        Go(0, experience: 149);
        Angler.Cast(0.3f);
        Angler.Strike();
        Hand.WaitUntil(static () => Angler.Game.Target != null);
        while (GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() == 0 && Hand.TryWaitUntil(static () => Angler.Game.Target != null,
            6)) Angler.Stop();
        Hand.WaitUntil(static () => GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() > 0);
        Hand.Wait(seconds);
        WriteAtTheEnd();

        RestartOnDisk();
        Launch.StartServices();
        Assert.Equal(1, Caught);
        int type = Enumerable.Range(0, (int)FISH_TYPE.MAX).First(IS_SAVE_FISHING_COLLECTION_OPEN);
        int weight = GET_SAVE_FISHING_COLLECTION_WEIGHT(type);
        int earned = getExpBySize(getFishData(type).m_eSizeType, getFishRankByWeight((FISH_TYPE)type, weight));
        Assert.Equal((weight, 149 + earned), (GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL(), GET_SAVE_FISHING_EXP()));
        Assert.Equal(qzSaveData._FISHING.STATE.BUY, GET_SAVE_FISHING_AREA_OPEN(1));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(400)]
    [InlineData(-400)]
    public void MidnightOrAnotherDateInTheMiddleOfAFightChangesNoCatch(int days)
    {
        Clock = new(2026, 9, 9, 23, 40, 0);
        Go(0, experience: 0);
        Angler.Cast(0.3f);
        Angler.Strike();
        Clock = Clock.AddDays(days);
        Angler.Fight();
        Angler.PutAway();
        Assert.Equal((1, true), (Caught, GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() > 0));
        Assert.Equal(days > 0, IS_SAVE_FISHING_YESTERDAY_WEIGHT());
        Clock = Clock.AddDays(1);
        Assert.Equal((true, false), (IS_SAVE_FISHING_YESTERDAY_WEIGHT(), IsTimeEnd()));
    }

    [Fact]
    public void WhenTheDaysTimeIsUpTheSceneLeavesWithoutAnOffer()
    {
        Go(0, experience: 0, secondsUsed: CLOSE_TIME - 6);
        Hand.WaitUntil(static () => Scenes.Current != Menu_FishingGame.SceneName, 60);
        Assert.Equal(CLOSE_TIME, GET_SAVE_FISHING_TOTAL_TIME());
    }

    [Theory]
    [InlineData(5, 0, false)]
    [InlineData(50, 10, true)]
    public void ChumIsOfferedOnlyToWhoeverCanPayAndIsPaidOnce(int coins, int price, bool isOffered)
    {
        Go(0, experience: 60, secondsUsed: CLOSE_TIME - AD_TIME - 30);
        SET_SAVE_PLAY_KELUCOIN(coins);
        Angler.WaitUntilReady();
        Hand.Wait(AD_TIME - 5);
        Assert.Equal(isOffered, Hand.TryWaitUntil(static () => Scenes.Find(nameof(keluCoinGetBoard)) != null, 12));
        if (isOffered)
        {
            // However long that takes, the day doesn't end before the chum is used.
            Hand.Wait(40);
            var button = Hand.PlaceOf(Hand.WaitToSee("Coins"));
            Hand.Tap(button);
            Hand.Tap(button);
            Angler.Cast(0.3f);
        }
        Assert.Equal(coins - price, GET_SAVE_PLAY_KELUCOIN());
    }

    static void Go(int water, int experience, int secondsUsed = 0)
    {
        Launch.StartServices();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_TOTAL_TIME(secondsUsed);
        SET_SAVE_FISHING_EXP(experience);
        Launch.Open(Menu_FishingGame.SceneName, new() { Variant = water });
    }
}
