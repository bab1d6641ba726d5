using static Kelu.Game.MINIGAMESCORE;

namespace Kelu.Tests;

/// <summary>The player eats the dish, and tells Kelu with a heart how good it was.</summary>
public class TastingTests : BookTest
{
    static int Bites => Scenes.FindAll<Menu_RResult_Mask_Mouth>().Count;

    [Theory]
    [InlineData(0.15f, GOOD, 1)]
    [InlineData(0.3f, NORMAL, 0)]
    [InlineData(1.5f, BAD, 0)]
    public void TheFasterTheHeartIsClickedTheMoreStars(float seconds, MINIGAMESCORE rank, int coins)
    {
        StartGame();
        Taste();
        keluGameInfo.AddSaveOtameshi_MAKERECIPE();
        int before = keluSaveData.GET_SAVE_PLAY_KELUCOIN();
        Eat(bites: 3);
        Hand.TapUntil("Enough", () => Scenes.Find("TastingScreen/Heart") is { ActiveInTree: true });
        Hand.Wait(4);
        var heart = Hand.PlaceOf(Scenes.Find("TastingScreen/Heart")!);
        for (int click = 0; Scenes.Find<task_ResultStar>() == null; click++)
        {
            // Whoever has begun before reading them still needs the words.
            if (click == 6) Assert.Equal(KeluMessageEx.Step.Shown, Scenes.Find<KeluMessageEx>()!.Stat);
            Hand.Tap(heart);
            Hand.Wait(seconds);
        }
        Hand.WaitUntil(() => Scenes.Find<task_ResultStar>()!.IsEnd());
        Hand.Wait(4);

        Assert.Equal(before + coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        LeaveBy("Next", MENUCHOICE_MODE.JISSEKI);
        Assert.Equal((rank, Steak), (_MenuSystem.GET_NEW_PLAY_GOCHISOUMODE(), _MenuSystem.GET_NEW_PLAY_RECIPENO_MAIN_GOCHI()));
    }

    [Fact]
    public void OnlyTheDishIsEatenAndItIsAllGoneInTheEnd()
    {
        StartGame();
        Taste();
        Hand.Tap(new Vector2(60, Screen.Height / 2));
        Assert.Equal(0, Bites);
        Eat(bites: 80);
        Hand.WaitUntil(() => Scenes.Find("TastingScreen/Heart") is { ActiveInTree: true });
        Assert.Equal(80, Bites);
    }

    [Fact]
    public void FromTheBookItCanBeLeftAtAnyTimeAndLeadsBack()
    {
        StartGame();
        Cook(Steak, 100);
        OpenBook();
        Press("Recipe_001");
        LeaveBy("Taste", MENUCHOICE_MODE.GOCHISOU_MODE);
        Hand.WaitUntil(static () => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN);
        Hand.Wait(2);
        Eat(bites: 1);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(() => Scenes.Current == Menu_Combi.SceneName);
    }

    void Taste()
    {
        Launch.Open(Menu_Gochisou.SceneName, new() { Stars = 3 });
        Hand.WaitUntil(static () => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN);
        Hand.Wait(2);
    }

    void Eat(int bites)
    {
        for (int i = 0; i < bites; i++)
        {
            Hand.Tap(Screen.Middle + new Vector2(8 * (i % 10), 6 * (i / 10)));
            Hand.Frames();
        }
    }
}
