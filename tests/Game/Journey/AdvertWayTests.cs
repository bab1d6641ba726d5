/*
 * Walks from the menus, the store and the fishing game into an advert and back by tapping buttons
 * by name as they are offered, then checks what the save has gained. Each test calls GoOnline
 * first, directly or through GoFishing, so that services and sample adverts are there before a
 * screen opens. Coins and Ingredients read the save anew at each use, which lets a test compare
 * before and after.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

/// <summary>The ways from the game's screens to an advert and back, with a network that has some.</summary>
public sealed class AdvertWayTests : BookTest
{
    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [1, 2, 3])];

    static int Coins => GET_SAVE_PLAY_KELUCOIN();

    /// <summary>
    /// Enum.GetValues sorts by unsigned value, not by declaration, and the range drops the first
    /// and last of that order.
    /// </summary>
    static int Ingredients =>
        Enum.GetValues<keluFoodon.eFOODON_TYPE>()[1..^1].Sum(static kind => GET_SAVE_FOODON_COUNT(kind));

    [Fact]
    public void TheRecipeMenuOffersCoinsUntilTheyAreTaken()
    {
        // Refusing must leave the offer standing, so the button is tapped again after "No".
        // Watching pays 18 coins and takes the button away.
        GoOnline();
        OpenBook();
        int before = Coins;
        Hand.TapWhenOffered("Movie advert");
        Hand.TapWhenOffered("No");
        Settle();
        Hand.TapWhenOffered("Movie advert");
        Hand.TapWhenOffered("Watch");
        Settle();
        Assert.Equal(before + 18, Coins);
        Assert.False(HandOnButtons.IsOffered("Movie advert"));
    }

    [Fact]
    public void TheStoreOffersCoinsByItselfAndThenByAButton()
    {
        // The first offer appears without a tap and is refused. The exact total of 18 shows that
        // the refusal paid nothing.
        GoOnline();
        SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(MENU_ItemStore_OneKindData.BUY_GROUP_ALL_OPEN_NO);
        _MenuSystem.CLR_MM_MODE_ITEM_GIFT_CAMPAIGN();
        Launch.Open(MENU_ItemStore.SceneName);
        Hand.TapWhenOffered("No");
        Hand.TapWhenOffered("Advert");
        Hand.TapWhenOffered("Watch");
        Hand.WaitUntil(static () => HandOnButtons.IsOffered("Category0"), 40);
        Assert.Equal(18, Coins);
        Assert.False(HandOnButtons.IsOffered("Advert"));
    }

    [Theory]
    [InlineData("Watch", 1)]
    [InlineData("Button_Close", 0)]
    public void ChumIsThrownForAnAdvert(string answer, int thrown)
    {
        // Waits until shortly before the advert is due. The close button is tapped only if the
        // advert was watched, and the reward is chum, so the coins stay at 0.
        var angler = GoFishing(secondsUsed: 0);
        angler.WaitUntilReady();
        Hand.Wait(Menu_Fishing_Tbl.AD_TIME - 5);
        Hand.TapWhenOffered(answer);
        if (thrown > 0) Hand.TapWhenOffered(SampleAdverts.CloseButton);
        angler.WaitUntilReady();
        Assert.Equal((thrown > 0, 0), (Angler.Game.HasChum, Coins));
    }

    [Fact]
    public void ADaysFishingEndsWithAnOfferOfIngredients()
    {
        // Starts six seconds before closing time, so the day ends during the test.
        GoFishing(secondsUsed: Menu_Fishing_Tbl.CLOSE_TIME - 6);
        int before = Ingredients;
        Hand.TapWhenOffered("Watch");
        Hand.WaitUntil(static () => Scenes.Current != Menu_FishingGame.SceneName, 60);
        Assert.Equal(before + 2, Ingredients);
    }

    [Fact]
    public void WhoeverSwitchesAdvertsOffIsOfferedNone()
    {
        GoOnline();
        Launch.Open("Menu_OptMenu");
        // Switching off must stop both kinds, and switching on again must bring both back.
        foreach (bool isOff in (bool[])[true, false])
        {
            Hand.TapWhenOffered("Adverts");
            Hand.TapWhenOffered(isOff ? "OFF" : "ON");
            Assert.Equal((!isOff, !isOff), (qzAdManager.IsAbleToShow(eAdType.MOVIE), qzAdManager.IsAbleToShow(eAdType.PICTURE)));
        }
        Hand.TapWhenOffered("Return");
    }

    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void AMonkeyAmongAdvertsFindsBack(int seed)
    {
        // Nothing is asserted directly: the test passes if the cook gets back to the book from
        // each screen, or if the monkey quits the game. The cook looks up the current world at
        // every step.
        GoOnline();
        PublisherPlatform.Current = new SamplePublisher();
        SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(MENU_ItemStore_OneKindData.BUY_GROUP_ALL_OPEN_NO);
        var monkey = new Monkey(new(seed), framesPerSecond: 30);
        var cook = new RecipePlayer(static (input, seconds) => World.Current.Step(input, seconds));
        OpenBook();
        foreach (var screen in (MENUCHOICE_MODE[])[MN_COMBI, ITEM_STORE, RESTAURANT, FISHING_GAME])
        {
            if (screen != MN_COMBI) _MenuSystem.SetMenuChoiceMode(MN_COMBI, screen);
            for (int act = 0; act < 150 && !World.QuitRequested; act++) monkey.Act();
            if (World.QuitRequested) return;
            cook.GoToTheBook();
        }
    }

    void GoOnline()
    {
        Launch.StartServices();
        _MenuSystem.CLR_MM_FIRSTEVENT();
        SampleAdverts.Attach();
        Hand.Frames(4);
    }

    /// <summary>
    /// The fishing values must be in the save before the scene opens, since it starts from them.
    /// </summary>
    Angler GoFishing(int secondsUsed)
    {
        GoOnline();
        SET_SAVE_FISHING_OPEN_TIME();
        SET_SAVE_FISHING_TOTAL_TIME(secondsUsed);
        SET_SAVE_FISHING_EXP(60);
        Launch.Open(Menu_FishingGame.SceneName);
        return new(Hand);
    }
}
