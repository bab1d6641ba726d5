using static Kelu.Game._MenuSystem;

namespace Kelu.Tests;

public sealed class DiaryTests : BookTest
{
    static task_DiaryCustom Decoration => Scenes.Find<task_DiaryCustom>()!;

    [Fact]
    public void TheResultLendsItsDishToTheDiaryAndTakesItBack()
    {
        StartGame();
        Launch.Open(Menu_RecipeResult.SceneName, new() { Stars = 1 });
        AwaitButtons();
        Hand.Tap("Diary");
        Hand.WaitUntil(() => Decoration != null);
        AwaitButtons();
    }

    void AwaitButtons()
    {
        Hand.WaitUntil(() => Scenes.Find<Menu_RecipeResult>()!.IsIdle, 60);
        Hand.Frames(3);
    }
}
