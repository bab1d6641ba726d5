/*
 * Starts the game at its title and checks what a player meets there: the introduction, the
 * language, presents and the weekend's rain of coins. State is prepared through the save or the
 * menu flags before the title opens, and AcceptPresents then taps OK until Start is offered. Many
 * tests go through the title twice, because a present must be neither lost nor handed out again.
 * Boot or WriteAtTheEnd stand between the visits where the save matters.
 */
namespace Kelu.Tests;

public class TitleTests : FrontMenuTest
{
    [Fact]
    public void ANewPlayerHearsSevenLinesAndIsNotIntroducedAgain()
    {
        Boot();
        Press("Start");
        WaitFor("Menu_FirstPlayAnim");
        for (var line = 0; line < 7; line++)
        {
            Press("Next");
            Hand.Wait(0.2f);
        }

        WaitFor("Menu_TopMenu2");

        // This start reads the save: Start must now lead past the introduction, straight to the
        // top menu.
        Boot();
        AcceptPresents();
        Press("Start");
        WaitFor("Menu_TopMenu2");
    }

    [Fact]
    public void ALanguageChosenAtTheTitleIsKeptAndTheIntroductionStillComes()
    {
        Boot();
        Press("Language");
        WaitFor("Menu_SelectLanguage");
        Press("GERMAN");
        Press("Confirm");
        WaitFor("Menu_Title");
        Press("Start");
        WaitFor("Menu_FirstPlayAnim");

        // The introduction was reached but not finished, and the language must have been saved all
        // the same.
        Boot();
        WaitFor("Menu_Title");
        Assert.Equal(LANGUAGE_CODE.GERMAN, qzLanguage.GetSysLanguage());
    }

    [Fact]
    public void EveryPresentThatIsDueIsHandedOutBeforeTheButtons()
    {
        Launch.StartServices();
        _MenuSystem.SET_VERSION_UP_FIRST_PLAY();
        _MenuSystem.CLR_MM_NEWUSER();
        _MenuSystem.SET_T_SHIRT_GET_TIMING_FLAG(true);
        // Read before the title opens, as the presents are paid there.
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        Scenes.Open("Menu_Title");

        AcceptPresents();

        Assert.Equal(coins + task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_UPDATE_USER), keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void TheThanksForAnUpdateAreNotLostWhenTheGameIsClosedBeforeTheyAreTaken()
    {
        BootToTopMenu();
        // An older version number in the save makes the next start count as the first one after an
        // update.
        Record.m_strVersion_Kelu = "1.31.0";
        keluSaveData.memCardChkWrite();
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN(),
            flour = keluSaveData.GET_SAVE_FOODON_COUNT(keluFoodon.eFOODON_TYPE.KONA);

        for (int start = 0; start < 2; start++)
        {
            Boot();
            // The first start stops with OK on offer and doesn't press it. The second finds Start,
            // so the thanks aren't shown again, and the sums are the same in both: 50 coins and
            // one KONA more, credited before OK is taken.
            Hand.WaitUntil(() => start == 0 ? IsOffered("OK") : IsOffered("Start"));
            Assert.Equal(
                (coins + 50, flour + 1),
                (keluSaveData.GET_SAVE_PLAY_KELUCOIN(), keluSaveData.GET_SAVE_FOODON_COUNT(keluFoodon.eFOODON_TYPE.KONA)));
            keluSaveData.WriteAtTheEnd();
        }
    }

    /// <summary>Without a network their recipes are free.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANetworkCelebratesNoRecipesThatNoFriendHasBrought(bool isThereFromTheStart)
    {
        for (int start = 0; start < 2; start++)
        {
            RestartOnDisk();
            // With false the first start has no network and the second one does, so the case where
            // friends appear later is covered too.
            if (isThereFromTheStart || start == 1) SampleFriends.Attach();
            Launch.Open();
            // Stops at a status card as well, so that the check below can tell it from Start
            // instead of tapping it away.
            Hand.TapUntil("OK", () => IsOffered("Start") || Scenes.Find<Menu_StatusCard>() != null);
            Assert.Null(Scenes.Find<Menu_StatusCard>());
            _MenuSystem.CLR_MM_FIRSTEVENT();
            keluSaveData.WriteAtTheEnd();
        }
    }

    [Fact]
    public void WhatFriendsHaveBroughtIsHandedOutOnce()
    {
        Launch.StartServices();
        SampleFriends.Attach();
        keluSaveData.SET_SAVE_FB_USERID(SampleFriends.Me);
        qzFB.OnUrlRecived("dravenhulst://invite");
        int coins = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        for (int start = 0; start < 2; start++)
        {
            Scenes.Open("Menu_Title");
            AcceptPresents();
        }

        // The title was opened twice, yet each sum is added once.
        Assert.Equal(coins + 200 + keluFacebook.FB_INVITE_COIN, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Theory]
    [InlineData("OK", "Menu_SelectLanguage")]
    [InlineData("NG", "Menu_Title")]
    public void AJapanesePlayerOfAnOldVersionIsOfferedKanji(string answer, string next)
    {
        Restart(settings => settings with { Language = "ja" });
        Launch.StartServices();
        _MenuSystem.SET_VERSION_UP_FIRST_PLAY();
        _MenuSystem.CLR_MM_NEWUSER();
        _MenuSystem.SET_MM_PRE_UPDATE_VERSION("1.27.9");
        Scenes.Open("Menu_Title");
        // The tapping has to end as soon as this appears, or it would give the answer OK before
        // the one under test is pressed.
        Hand.TapUntil("OK", () => Scenes.Find<task_FoodonGetAnim>() != null);

        Press(answer);

        Hand.WaitUntil(() => IsOffered("Start") || IsOffered("Confirm"));
        Assert.Equal(next, Scenes.Current);
    }

    /// <summary>
    /// The 12th is a Saturday and the 13th a Sunday. A chance taken on the 6th belongs to the
    /// weekend before and allows a new one, while one taken on the 12th rules out both days. Dates
    /// that can't exist, such as 31 February, and dates still to come don't block the chance.
    /// </summary>
    [Theory]
    [InlineData(11, 2026, 9, 5, false)] // a Friday
    [InlineData(12, 2026, 9, 6, true)]
    [InlineData(12, 2026, 9, 12, false)]
    [InlineData(13, 2026, 9, 12, false)]
    [InlineData(12, 0, 0, 0, true)]
    [InlineData(12, 2026, 2, 31, true)]
    [InlineData(12, -4, 13, 1, true)]
    [InlineData(12, 9999, 12, 31, true)] // the clock was ahead then
    public void TheCoinChanceComesOnceAWeekend(int dayInSeptember, int lastYear, byte lastMonth, byte lastDay, bool allowed)
    {
        Clock = new(2026, 9, dayInSeptember, 12, 0, 0);
        StartSave();
        keluSaveData.SET_COIN_BONUS_CHANCE_TIME(lastYear, lastMonth, lastDay);

        Assert.Equal(allowed, Menu_GetCoinBonusChance.CheckCanPlay_Weekend());
        // Asking uses the chance up, so a second call is refused even where the first was allowed.
        Assert.False(Menu_GetCoinBonusChance.CheckCanPlay_Weekend());
    }

    [Fact]
    public void ACoinChanceIsStillThereWhenTheWindowClosesBeforeItsRain()
    {
        Clock = new(2026, 9, 12, 12, 0, 0);
        StartSave();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        Assert.True(Menu_GetCoinBonusChance.CheckCanPlay_Weekend());
        // The chance was taken by the call above, but closing the game before the rain gives it
        // back.
        keluSaveData.WriteAtTheEnd();
        Assert.True(Menu_GetCoinBonusChance.CheckCanPlay_Weekend());
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(12, false)]
    [InlineData(5, true)]
    public void CoinsCaughtInTheRainArePaidAndSaved(int catches, bool isClosedInTheRain)
    {
        Clock = new(2026, 9, 12, 12, 0, 0);
        Boot();
        Hand.WaitUntil(() => Scenes.Current == "Menu_Title");
        keluGameInfo.SET_SAVE_OTAMESHI_COIN_ON();
        Press("StartRain");
        // Read once the rain has been started, so the difference at the end comes from the coins
        // that are caught.
        int before = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        for (var caught = 0; caught < catches; caught++)
        {
            // Coins come into reach one after another, so each round waits for the next one.
            Hand.WaitUntil(() => LowestCoin() != null);
            Assert.Contains(Scenes.FindAll<qzFontText>(), text => text.GetText() == keluMgNameText.Shared("ClickCoins"));
            Hand.Tap(LowestCoin()!);
            Hand.Wait(0.3f);
        }

        if (isClosedInTheRain)
        {
            _MenuSystem.CLR_MM_FIRSTEVENT();
            // Closing in the middle of the rain must save the five coins caught so far, just as
            // Collect does at the regular end.
            keluSaveData.WriteAtTheEnd();
        }
        else
        {
            Press("Collect");
            Hand.WaitUntil(() => IsOffered("Start"));
        }
        Boot();
        AcceptPresents();

        Assert.Equal(before + catches, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        // Once the rain has begun the chance is spent, even if the game was closed during it or
        // nothing was caught.
        Assert.False(Menu_GetCoinBonusChance.CheckCanPlay_Weekend());
    }

    void AcceptPresents() => Hand.TapUntil("OK", () => IsOffered("Start"));

    /// <summary>
    /// Takes the first coin found with a height above -100 and below 250. It is null while no coin
    /// is in that band, which is why callers wait for it first.
    /// </summary>
    static SceneObject? LowestCoin() =>
        Scenes.AllObjects().Find(child => child.Name == "coin" && child.Position.Y is > -100 and < 250);
}
