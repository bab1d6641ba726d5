using static Kelu.Game.MENUCHOICE_MODE;
using static Kelu.Game.RESULT_BROM;

namespace Kelu.Tests;

/// <summary>Brom eats the dish that was just cooked, or shows again how he liked an old one.</summary>
public class VerdictTests : BookTest
{
    static Vector2 Cloche => Screen.Middle;

    static int Hearts => Scenes.AllObjects().Count(piece => piece.Name == "Heart" && piece.ActiveInTree);

    static RESULT_BROM Recorded => keluGameInfo.GetSave_BromResult(Steak, RECIPE_NO_DEF.NONE);

    static int Coins => keluSaveData.GET_SAVE_PLAY_KELUCOIN();

    [Theory]
    [InlineData(3, GOOD, 3, 1)]
    [InlineData(2, NORMAL, 2, 0)]
    [InlineData(1, BAD, 1, 0)]
    [InlineData(0, BAD_ZERO, 0, 0)]
    public void TheMealTellsTheVerdictAndCountsForTheQuest(int stars, RESULT_BROM verdict, int hearts, int coins)
    {
        StartGame();
        Serve(new() { Stars = stars });
        int before = Coins - coins;
        LiftTheLid();
        Hand.WaitUntil(() => Scenes.Find<task_ResultHeart>() is { } row && row.IsEnd(), 60);

        Assert.Equal(hearts, Hearts);
        Assert.Equal((verdict, 1), (Recorded, keluSaveData.GET_SAVE_PLAY_BROMGOCHISOU()));
        Assert.Equal(before + coins, Coins);
        Assert.True(_MenuSystem.GET_NEW_QUEST_BROMGOCHISOU());
        Hand.WaitUntil(() => Scenes.Current != Menu_OrderResult.SceneName);
        Assert.Equal(Menu_JissekiMenu.SceneName, Scenes.Current);
        Assert.Null(Menu_RecipeFood_Combi.GetLoadAssetBundle_RecipeMain());
    }

    [Theory]
    [InlineData(110)]
    [InlineData(400)]
    public void AClickSkipsTheMealAndClosingTheGameDuringItLosesNothing(int frame)
    {
        RestartOnDisk();
        Launch.StartServices();
        Serve(new() { Stars = 3 });
        int coins = Coins;
        LiftTheLid();
        Hand.Frames(70 + frame);
        Hand.Tap(Cloche);
        Hand.WaitUntil(() => Scenes.Find<task_ResultHeart>() != null, 1);

        RestartOnDisk();
        Launch.StartServices();
        Assert.Equal((GOOD, coins), (Recorded, Coins));
    }

    [Fact]
    public void AClickDuringTheCloseUpTakesTheCameraBackToTheTable()
    {
        StartGame();
        Serve(new() { Stars = 3 });
        LiftTheLid();
        Hand.WaitUntil(() => Scenes.Find<qzMoveCamera>() == null);
        Hand.WaitUntil(() => Scenes.Find<qzMoveCamera>() != null, 60);
        Hand.Frames(5);
        Hand.Tap(Cloche);
        Hand.WaitUntil(() => Scenes.Find<task_ResultHeart>() != null, 1);
        Hand.Frames(30);

        var camera = Scenes.Find<Menu_OrderResult>()!.m_compCamera3D;
        Assert.Equal(Menu_OrderResult.m_clsMoveCameraPara_Start.m_fDistance, qzMoveCamera.GetCameraData(camera).m_fDistance);
    }

    [Fact]
    public void ABetterVerdictIsKept()
    {
        StartGame();
        keluGameInfo.SetSave_BromResult(Steak, RECIPE_NO_DEF.NONE, GOOD);
        Serve(new() { Stars = 1 });
        Assert.Equal(GOOD, Recorded);
    }

    [Theory]
    [InlineData("Brom reviews")]
    [InlineData("Kelu reviews")]
    public void TheBookShowsAnOldReviewAgainButPaysNothing(string button)
    {
        StartGame();
        Cook(Steak, 100);
        keluGameInfo.SetSave_BromResult(Steak, RECIPE_NO_DEF.NONE, NORMAL);
        OpenBook();
        Press("Recipe_001");
        int coins = Coins;
        LeaveBy(button, ORDER_RESULT);
        LiftTheLid();
        var eater = Scenes.Find<Menu_OrderResult_Brom>()!.Object.GetInTree<keluControl>()!.m_eCharactor;
        Assert.StartsWith($"{eater}", button, StringComparison.OrdinalIgnoreCase);
        Hand.Frames(80);
        Hand.Tap(Cloche);
        Hand.WaitUntil(() => Scenes.Find<task_ResultHeart>() is { } row && row.IsEnd());

        Assert.Equal(2, Hearts);
        Hand.WaitUntil(() => Scenes.Current == Menu_Combi.SceneName);
        Assert.Equal((coins, 0), (Coins, keluSaveData.GET_SAVE_PLAY_BROMGOCHISOU()));
        Assert.False(_MenuSystem.GET_RECIPERESULT_VIWER());
    }

    [Fact]
    public void ADishThatBromNeverTastedHasNoReview()
    {
        StartGame();
        Cook(Steak, 100);
        OpenBook();
        Press("Recipe_001");
        Assert.DoesNotContain(RecipePlayer.OfferedButtons, button => button.Object.Name.EndsWith("reviews"));
    }

    static void Serve(PlayChoice dish)
    {
        Launch.Open(Menu_OrderResult.SceneName, dish);
        new Hand().Frames(2);
    }

    void LiftTheLid()
    {
        Hand.WaitUntil(static () => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN);
        Hand.Frames(70);
        Hand.Tap(Cloche);
        Hand.Frames(30);
    }
}
