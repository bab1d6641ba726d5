/*
 * Buys two colours of a costume, quits, starts again and looks whether both are still owned.
 * GoToTheStore boots the game and walks from the book to the costume; TapAll presses buttons in
 * turn, each once it is offered.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Tests;

/// <summary>From the title to the store and back, by touch alone and over two runs.</summary>
public sealed class StoreJourneyTests : JourneyTest
{
    static IEnumerable<int> ColorsOfTheCostume =>
        Enumerable.Range(0, 6).Where(color => GameSecret_Item.IsSecretBit(KELUISHOU_02, 0, color));

    [Fact]
    public void CoinsBuyACostumeAndAnotherColourAndBothAreOwnedAfterARestart()
    {
        GoToTheStore(coins: 230);
        TapAll("Color1", "OK", "Close", "Color4", "OK", "Close", "Return");
        Hand.WaitUntil(() => Scenes.Current == Menu_Combi.SceneName);
        Application.Quit();
        Hand.Frames(2);

        GoToTheStore(coins: null);
        Assert.Equal([1, 4], ColorsOfTheCostume);
        // Two colours at 100 each leave 30 of the 230 coins.
        Assert.Equal(30, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        Assert.NotNull(Scenes.Find("Color4")!.Descendant("Owned"));
        Assert.Null(Scenes.Find("Color3")!.Descendant("Owned"));
    }

    void GoToTheStore(int? coins)
    {
        var player = Boot();
        player.GoToTheBook();
        // Null keeps the saved purse, which the second run needs to prove that the coins lasted.
        if (coins is { } given) keluSaveData.SET_SAVE_PLAY_KELUCOIN(given);
        player.LeaveTheBookBy("Store");
        // Closes however many pop-ups stand in the way, until the categories can be pressed.
        Hand.TapUntil("Button_Close", () => HandOnButtons.IsOffered("Category0"));
        TapAll("Category0", "TopTab2", "Goods0");
    }

    void TapAll(params string[] buttons) => Array.ForEach(buttons, Hand.TapWhenOffered);
}
