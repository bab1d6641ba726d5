/*
 * Plays through the store by touch and checks coins, ownership and the scene that follows. Most
 * tests begin with OpenStore, which restarts the game with a given purse and clears the first
 * pop-ups away, and then walk to the goods by button names. Coins and HasBlueCostume read the save
 * afresh at each use, so they show the state at that moment. A colour of the costume costs 100
 * coins and the game bought here 200.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENUCHOICE_MODE;
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Tests;

public sealed class ItemStoreTests : BookTest
{
    static int Coins => GET_SAVE_PLAY_KELUCOIN();

    /// <summary>
    /// The last argument is the colour, the same number as in the button "Color2".
    /// </summary>
    static bool HasBlueCostume => GameSecret_Item.IsSecretBit(KELUISHOU_02, 0, 2);

    [Theory]
    [InlineData(100, 0, true)]
    [InlineData(99, 99, false)]
    public void AColourCostsItsPriceOrNothing(int coins, int left, bool isBought)
    {
        OpenStore(coins, hasDraw: false);
        GoToTheFirstCostume();
        Hand.TapWhenOffered("Color2");
        // Nobody is asked for coins that they don't have.
        if (isBought) Hand.TapWhenOffered("OK");
        else Hand.WaitUntil(() => Scenes.Find<PopUp_ItemStore_FewCoin>() != null);
        Hand.TapWhenOffered("Close");
        Assert.Equal((left, isBought), (Coins, HasBlueCostume));

        // The question must not come back in either case: a bought colour is already owned, and
        // with 99 coins the pop-up about too few coins takes its place.
        Hand.TapWhenOffered("Color2");
        Assert.False(Hand.TryWaitUntil(() => Scenes.Find<PopUp_ItemStore_Check>() != null, seconds: 1));
    }

    /// <summary>While it springs in it can't answer, and the press is lost.</summary>
    [Theory, InlineData(0.02f, false), InlineData(0.1f, false), InlineData(1, true)]
    public void TheBackKeyIsForTheQuestionAlone(float seconds, bool closes)
    {
        OpenStore(coins: 150, hasDraw: false);
        GoToTheFirstCostume();
        Hand.WaitToSee("Color2");
        // Lets the page settle, so that the short waits below measure only the question's own
        // opening.
        Hand.Wait(1);
        Hand.Tap("Color2");
        Hand.Wait(seconds);
        Hand.Strike(Key.Back);
        Hand.Wait(2);

        Assert.Equal(closes, Scenes.Find<PopUp_ItemStore_Check>() == null);
        // Whether the press was lost or closed the question, it must not also leave the page
        // behind it.
        Assert.NotNull(Scenes.Find("Color2"));
    }

    [Fact]
    public void WhateverEndsAPurchaseEndsItBeforeOrAfter()
    {
        OpenStore(coins: 150, hasDraw: false);
        GoToTheFirstCostume();
        Hand.TapWhenOffered("Color2");
        Hand.Tap("OK");
        Hand.Tap(Anywhere);
        for (int frame = 0; frame < 200; frame++)
        {
            // Coins and costume have to change within the same frame. A state such as (50, false)
            // would lose the purchase if the game ended just then.
            Assert.True((Coins, HasBlueCostume) is (150, false) or (50, true));
            // Keeps pressing OK every third frame while it can be seen, so a second press during
            // the closing must not buy or charge again.
            if (frame % 3 == 0 && Scenes.Find("OK") is { } ok && Hand.CanSee(ok)) Hand.Tap(ok);
            Hand.Frames(1);
        }
        Assert.Equal((50, true), (Coins, HasBlueCostume));
    }

    [Fact]
    public void ABoughtGameIsOpenAndItsScreenIsOneClickAway()
    {
        OpenStore(coins: 250, hasDraw: false);
        Hand.TapWhenOffered("Category1");
        Hand.TapWhenOffered("TopTab3");
        Hand.TapWhenOffered("Goods0");
        Hand.TapWhenOffered("OK");
        Hand.TapWhenOffered("GoScene");
        Assert.Equal((50, true), (Coins, keluChallenge_Tbl.CheckMGOpen(GAME_NO_DEF._628)));
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(CHALLENGE));
        // The game's own row must be the chosen page, so that the player needn't search for it.
        Assert.Equal(keluChallenge_Tbl.GetTblNo(GAME_NO_DEF._628), _MenuSystem.GET_MENU_PAGE_NO_EX(5));
    }

    [Fact]
    public void TouchingAGameThatIsStillToComeSaysWhen()
    {
        OpenStore(coins: 250, hasDraw: false);
        // These two lines make the game one that is still to come. They follow OpenStore because
        // it restarts the game.
        Array.Clear(_MenuSystem.GET_MENU_INFO().m_clsEventSeasonInfo.m_bOpen_GamePark_Array);
        CLR_SAVE_WEEKLY_PRESENT();
        Hand.TapWhenOffered("Category1");
        Hand.TapWhenOffered("TopTab3");
        Hand.TapWhenOffered("Goods0");
        Hand.WaitUntil(() => Scenes.Find<PopUp_EventStartTimeKokuchi>() != null);
        Hand.Wait(1);
        Hand.Tap(Anywhere);
        Hand.WaitUntil(() => Scenes.Find<PopUp_EventStartTimeKokuchi>() == null);
        // The tab answers again, so the closed notice no longer blocks the store.
        Hand.TapWhenOffered("TopTab2");
        Assert.Equal(250, Coins);
    }

    [Fact]
    public void WhatWasBoughtCanBePutOnAtOnceAndTheStoreOpensWhereItWas()
    {
        OpenStore(coins: 100, hasDraw: false);
        GoToTheFirstCostume();
        foreach (string button in (string[])["Color2", "OK", "GoScene"]) Hand.TapWhenOffered(button);
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(TOOL_COLOR_CHANGE));
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == MENU_ItemStore.SceneName);
        // Color2 is found without walking there again, so the store has reopened on the same
        // goods. Return then leads to the main menu and not back to the wardrobe.
        Assert.NotNull(Scenes.Find("Color2")!.Descendant("Owned"));
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(MAIN));
    }

    [Fact]
    public void TheReducedPriceIsShownAndPaid()
    {
        // Fifty coins pay only for the halved price, so the purchase succeeds only if the
        // reduction counts for the payment as well as for the label.
        OpenStore(coins: 50, hasDraw: false);
        var configuration = new keluJSON.KELU_JSON_DATA();
        configuration.m_clsFileDataJSON_Array[0] =
            new() { m_clsJSONObject = JsonTree.Parse("""{ "ItemStoreSale_Google": [2] }""") };
        keluJSON.SetJSON_Store(configuration);
        GoToTheFirstCostume();
        Hand.TapWhenOffered("Color2");
        Assert.Contains(Scenes.Find<PopUp_ItemStore_Check>()!.Object.GetAllInTree<qzFontText>(), text => text.GetText() == "50");
        Hand.TapWhenOffered("OK");
        Assert.Equal((0, true), (Coins, HasBlueCostume));
    }

    [Fact]
    public void WhatIsTooDearIsEnteredInTheDrawAndDrawnOnceOnTheNextDay()
    {
        OpenStore(coins: 10, hasDraw: true);
        GoToTheFirstCostume();
        Hand.TapWhenOffered("Color2");
        Hand.TapWhenOffered("NG");
        Assert.Equal(0, Entries());
        Hand.TapWhenOffered("Color2");
        Hand.TapWhenOffered("OK");
        // Entering is free: the ten coins stay, and refusing with NG has left no entry.
        Assert.Equal((1, 0, 10), (Entries(), CHECK_SAVE_ITEM_GIFT_CAMPAIGN(), Coins));

        Clock = Clock.AddDays(1);
        Launch.Open(MENU_ItemStore.SceneName);
        Hand.WaitUntil(() => Scenes.Find<task_PopUp_ItemGift_Lottery>() != null);
        // The draw is random, so both outcomes are allowed: the costume with 10 coins, or 3 coins
        // of consolation. The entry is used up and the result saved while the pop-up is still
        // open.
        Assert.Equal((0, HasBlueCostume ? 10 : 13), (Entries(), Coins));
        Hand.Wait(4);
        Hand.Tap(HasBlueCostume ? "OK" : "Close");
        Hand.WaitUntil(() => Scenes.Find<task_PopUp_ItemGift_Lottery>() == null);
        // Closing the pop-up must not pay the consolation a second time.
        Assert.Equal(HasBlueCostume ? 10 : 13, Coins);
    }

    [Fact]
    public void WhoComesFromTheWardrobeFindsItsGoodsAndGoesBackThere()
    {
        StartGame(TOOL_COLOR_CHANGE);
        _MenuSystem.SetMenuChoiceMode(TOOL_COLOR_CHANGE, ITEM_STORE);
        Hand.WaitUntil(() => Scenes.Current == MENU_ItemStore.SceneName);
        Hand.TapWhenOffered("Button_Close");
        Hand.TapWhenOffered("Button_Close");
        Assert.NotNull(Scenes.Find("Goods4"));
        // The other category may be missing or merely inactive; both are accepted.
        Assert.False(Scenes.Find("RightTab1") is { Active: true });
        Hand.Strike(Key.Back);
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(TOOL_COLOR_CHANGE));
    }

    static Vector2 Anywhere => Screen.Area.At(new(0.98f, 0.03f));

    /// <summary>
    /// A slot counts as taken once the time it reports is above zero.
    /// </summary>
    static int Entries() => Enumerable.Range(0, SAVE_ITEM_GIFT_ENTRY_MAX)
        .Count(slot => GET_SAVE_ITEM_GIFT_CAMPAIGN_ENTRY_KEIKA(slot) > TimeSpan.Zero);

    /// <summary>
    /// The order matters: coins are set after the restart, and the draw is switched off before the
    /// scene opens, because the store then decides on its pop-ups. With a draw there is a second
    /// one to close.
    /// </summary>
    void OpenStore(int coins, bool hasDraw)
    {
        RestartWith(static _ => { });
        Launch.StartServices();
        SET_SAVE_PLAY_KELUCOIN(coins);
        if (!hasDraw) _MenuSystem.CLR_MM_MODE_ITEM_GIFT_CAMPAIGN();
        Launch.Open(MENU_ItemStore.SceneName);
        Hand.TapWhenOffered("Button_Close");
        if (hasDraw) Hand.TapWhenOffered("Button_Close");
    }

    void GoToTheFirstCostume()
    {
        Hand.TapWhenOffered("Category0");
        Hand.TapWhenOffered("TopTab2");
        Hand.TapWhenOffered("Goods0");
    }
}
