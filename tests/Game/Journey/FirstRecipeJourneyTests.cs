/*
 * Plays the first recipe through complete runs of the program and checks what remains of it in the
 * save data. Boot restarts on the same temporary folder and returns the RecipePlayer that taps
 * through the book and cooks, so values asserted after a second Boot show what outlasted the
 * restart. Results are read from static game state, which is why numbers needed for a comparison
 * are copied into locals before the next Boot.
 */
namespace Kelu.Tests;

/// <summary>The whole way of a new player, from an empty data folder and by touch alone.</summary>
public class FirstRecipeJourneyTests : JourneyTest
{
    static (int Score, int Coins, float Music) Progress => (
        keluGameInfo.GetSave_RecipeResult(Steak),
        keluSaveData.GET_SAVE_PLAY_KELUCOIN(),
        SoundManager.GetMasterVolume_BGM());

    [Fact]
    public void TheFirstRecipeIsCookedAndAllIsStillThereAfterARestart()
    {
        var player = Boot();
        player.GoToTheBook();
        keluSaveData.SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._BGM, 0.2f);
        int coinsBefore = Progress.Coins;

        player.Cook(Steak, stars: 3);
        int coins = Progress.Coins;
        Boot();

        Assert.True(coins > coinsBefore);
        Assert.Equal((100, coins, 0.2f), Progress);
        // The player from the first Boot still works here, because its frames go to RunFrame,
        // which looks up World at each call.
        player.GoToTheBook();
        Assert.NotNull(Scenes.Find($"Recipe{Steak}")!.Descendant("GoldenFrame"));
    }

    [Fact, Trait("Speed", "Slow")]
    public void ARequestOutlastsARestartAndIsMetByCookingItsDish()
    {
        Boot().GoToTheBook();
        Application.Quit();
        Hand.Frames(2);
        var player = Boot();
        player.GoToTheBook();
        Assert.Equal(Quest_Main.eQUEST_STATUS.PLAY, Quest_Main.GetQuestStatus());
        // Request 0 is pointed at the dish about to be cooked, so exactly its count rises and the
        // expected counts are 1, 0, 0.
        Quest_PatternTbl.SetSaveSelectRecipeMain(0, (int)Steak);

        player.Cook(Steak, stars: 3);

        Assert.Equal([1, 0, 0], Enumerable.Range(0, 3).Select(Quest_PatternTbl.GetSaveClearCnt));
    }

    [Fact, Trait("Speed", "Slow")]
    public void ADishServedToBromMeetsHisRequestsAndLeadsToAHiddenRecipe()
    {
        var player = Boot();
        player.GoToTheBook();
        // With the same dish in all three requests, one serving has to count once for each: 1, 1,
        // 1.
        for (int idx = 0; idx < 3; idx++) Quest_PatternTbl.SetSaveSelectRecipeMain(idx, (int)Steak);
        var hidden = GameSecret.Get_Quest_RecipeOpen();
        player.Guest = "Brom tastes";
        player.Cook(Steak, stars: 3);
        // Read before the next day begins. The tuple compared after the restart therefore reads
        // closed after cooking, open after the next visit to the book.
        var (coins, isOpen) = (Progress.Coins, keluGameInfo.IsRecipeOpenCntlEx(hidden));

        Boot(daysLater: 1).GoToTheBook();
        Assert.Equal((false, true), (isOpen, keluGameInfo.IsRecipeOpenCntlEx(hidden)));
        Assert.True(Progress.Coins >= coins);
        Boot();

        Assert.True(keluGameInfo.IsRecipeOpenCntlEx(hidden));
        Assert.Equal(RESULT_BROM.GOOD, keluGameInfo.GetSave_BromResult(Steak, RECIPE_NO_DEF.NONE));
        Assert.Equal([1, 1, 1], Enumerable.Range(0, 3).Select(Quest_PatternTbl.GetSaveClearCnt));
    }

    [Theory, Trait("Speed", "Slow")]
    [InlineData(0, 30, 852, 640)]
    [InlineData(1, 144, 2100, 900)]
    public void ABadCookFindsTheWayTooOnAnyMachine(int stars, int framesPerSecond, int width, int height)
    {
        Restart(settings => settings with { WindowSize = (width, height) });

        Boot(framesPerSecond).Cook(Steak, stars);

        Assert.InRange(Progress.Score, 0, 66);
    }

    [Fact, Trait("Speed", "Slow")]
    public void TenRoundsLeaveNothingBehind()
    {
        var player = Boot();
        var rounds = new List<(int Objects, int Materials, int Cameras, long Megabytes)>();

        for (int round = 0; round < 10; round++)
        {
            player.Cook(Steak, stars: 3);
            // Counts the whole tree below each kept root, so children piling up under a single
            // root show as well.
            int kept = Scenes.Roots.Where(root => root.KeptAcrossScenes).Sum(root => root.Tree().Count);
            rounds.Add((kept, Material.Copies.Count, Camera.All.Count, GC.GetTotalMemory(forceFullCollection: true) >> 20));
        }

        // The first rounds raise the difficulty and open things, which fills caches and changes the book.
        var (settled, last) = (rounds[4], rounds[^1]);
        Assert.Equal(settled with { Megabytes = 0 }, last with { Megabytes = 0 });
        // The shift by 20 bits above turns bytes into whole mebibytes. Between the fifth and the
        // tenth round memory may shrink by any amount but grow by 4 at most, while the other
        // counts must match exactly.
        Assert.InRange(last.Megabytes - settled.Megabytes, long.MinValue, 4);
    }
}
