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
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(202);
        player.LeaveTheBookBy("Back");
        Hand.TapUntil("GamePark", () => Scenes.Current == MENU_GameHouse.SceneName, seconds: 60);
        EnterAttraction("Brain");
        int place = GamesOf(CHALLENGE_SELECT_KIND.GAME_HOUSE_00).IndexOf(SmallNumbers);
        TapAll($"Game{place}", "ToStore");
        Hand.TapUntil("Button_Close", () => HandOnButtons.IsOffered("Goods5"));
        TapAll("Goods5", "OK", "Return", "Play");
        int record = PlayForPoints("MG657_SmallNumTouch");
        Assert.Equal((record, 1), (keluGameInfo.GetChallengScore(SmallNumbers), Coins));
        Assert.Contains(Scenes.Find<task_ChallengeMGDisp>()!.Object.GetAllInTree<qzFontText>(),
            text => text.GetText() == $"{record:#,0}");

        // A skill test, which is free from the start, brings points towards the next game.
        TapAll("Button_Close", "Return");
        EnterAttraction("SkillTests");
        TapAll("Game0", "Play");
        PlayForPoints("MG016_EggCrack");
        int skill = keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_EXP();
        Assert.True(skill > 0);

        keluSaveData.WriteAtTheEnd();
        Boot().GoToTheBook();
        Assert.Equal((record, 0, skill),
            (keluGameInfo.GetChallengScore(SmallNumbers), Coins, keluSaveData.GET_SAVE_UDEDAMESHI_REBORN_EXP()));
    }

    void TapAll(params string[] buttons) => Array.ForEach(buttons, Hand.TapWhenOffered);
}
