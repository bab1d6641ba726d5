/*
 * Checks that the coin board in the recipe book opens a pop-up only where a coin server is set,
 * and that it shows both the player's own coins and the world's total.
 */
namespace Kelu.Tests;

public sealed class ThanksCoinTests : BookTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheBookShowsWhatHasBeenGivenWhereAServerTakesIt(bool hasServer)
    {
        using var server = new LoopbackServer();
        // The reply is one nine longer than the text expected below, so the total is shown capped.
        server.Serve("jx00/rental/coin.php", "99999999999999999");
        StartGame();
        if (hasServer) Servers.Current.Set("coins", server.Root);
        keluSaveData.ADD_SAVE_THANQ_COIN_ALL(25);
        OpenBook();
        Hand.Wait(1);
        Hand.Tap("CoinBoard");
        Hand.Wait(1.5f);
        var popUp = Scenes.Find<task_PopUp_ThanksCoin>();
        Assert.Equal(hasServer, popUp != null);
        // Without a server the missing pop-up is the whole result, and nothing further can be
        // checked.
        if (popUp == null) return;
        Assert.Contains("25", Texts());

        LoopbackServer.StepUntil(static () => _MenuSystem.GET_MM_THANQ_COIN_WORLD() != 0);
        Hand.Frames(2);
        Assert.Contains("9999999999999999", Texts());
        Hand.TapUntil("Button_Close", popUp.IsEnd, seconds: 3);
        Settle();

        IEnumerable<string?> Texts() => popUp.Object.GetAllInTree<qzFontText>().Select(static text => text.GetText());
    }
}
