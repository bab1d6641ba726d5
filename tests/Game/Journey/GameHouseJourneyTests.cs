namespace Kelu.Tests;

/// <summary>From the first coins to a record in a game of one's own, by touch alone and over two runs.</summary>
[Trait("Speed", "Slow")]
public sealed class GameHouseJourneyTests : JourneyTest
{
    const int SmallNumbers = 50;

    static int Coins => keluSaveData.GET_SAVE_PLAY_KELUCOIN();

    [Fact]
    public void ANewPlayerEarnsCoinsBuysAGameAndKeepsItsRecord()
    {
        var player = Boot();
        player.GoToTheBook();
        int coins = Coins;
        player.Cook(Steak, stars: 3);
        Assert.True(Coins > coins);

        // As many as two dozen dishes more bring.
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(201);
        player.LeaveTheBookBy("Store");
        Hand.TapUntil("Button_Close", () => RecipePlayer.OfferedButtons.Exists(button => button.Object.Name == "Category0"));
        TapAll("Category1", "TopTab4", "Goods5", "OK", "GoScene", "Play");
        int record = PlayForPoints("MG657_SmallNumTouch");
        Assert.Equal((record, 0), (keluGameInfo.GetChallengScore(SmallNumbers), Coins));
        Assert.Contains(Scenes.Find<task_ChallengeMGDisp>()!.Object.GetAllInTree<qzFontText>(), text => text.GetText() == $"{record:#,0}");

        // A skill test, which is free from the start, brings points towards the next game.
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(1);
        TapAll("Button_Close", "Category_NORMAL", "Game0", "Play");
        PlayForPoints("MG016_EggCrack");
        int skill = keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_EXP();
        Assert.True(skill > 0);

        keluSaveData.WriteAtTheEnd();
        Boot().GoToTheBook();
        Assert.Equal((record, 0, skill), (keluGameInfo.GetChallengScore(SmallNumbers), Coins, keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_EXP()));
    }

    /// <summary>Plays to the end of the time and goes on until the panel is back.</summary>
    int PlayForPoints(string scene)
    {
        Hand.WaitUntil(() => Scenes.Current == scene);
        GameContent.PlayerOf(scene)!.PlayThrough(stars: 3, RunFrame);
        int points = keluGameInfo.GET_CHALLENGE_SCORE();
        Assert.True(points > 0);
        Hand.TapUntil("Next", () => Scenes.Current == MENU_SelectChallenge.SceneName, seconds: 60);
        Hand.WaitUntil(() => Scenes.Find<task_ChallengeMGDisp>() != null);
        Hand.Wait(1);
        return points;
    }

    void TapAll(params string[] buttons) => Array.ForEach(buttons, Hand.TapWhenOffered);
}
