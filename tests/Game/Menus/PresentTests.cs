/*
 * Exercises the present pop-up in its coin and recipe forms. Coins must reach the save and the
 * closing must start once, however often the player taps. A recipe must stay centred and readable
 * until Back is struck, and take its sprites with it after Release.
 */
namespace Kelu.Tests;

public sealed class PresentTests : UiTest
{
    [Theory]
    [InlineData(keluGameInfo.KELU_TICKET_ITEM.COIN_MOVIE, 20)]
    [InlineData(keluGameInfo.KELU_TICKET_ITEM.NONE, 10)]
    public void CoinsArePaidBeforeATapCanEndThePresent(keluGameInfo.KELU_TICKET_ITEM item, int coins)
    {
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(0);
        var present = task_GetPresent.EntryCoin(task_GetPresent.Template, Page, item);
        // The counter has to be attached before the first tap, or the single frame in which the
        // closing starts could be missed.
        var closing = Count(present.IsOutStart);
        // The limit of 200 taps turns a present that never ends into a failed assertion instead of
        // a hang.
        for (int taps = 0; taps < 200 && !present.IsEnd(); taps++) Hand.Tap(Corner);

        Assert.True(present.IsEnd());
        Assert.Equal((coins, 1), (keluSaveData.GET_SAVE_PLAY_KELUCOIN(), closing.Frames));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APresentWaitsReadablyInTheMiddleAndLeavesNothingBehind(bool flat)
    {
        SceneCameras.BuildMain(new(30, 50, 0), new(-40, 0, 0), 400);
        Hand.Frames(2);
        // Counted before the present is entered, as the baseline for the comparison at the end.
        int sprites = Scenes.FindAll<SpriteRenderer>().Count;
        var icons = keluFunc_Menu.ReadKelu_RecipeIconAll();
        var present = flat
            ? task_GetPresent.EntryRecipe2D(task_GetPresent.Template, Page, icons, RECIPE_NO_DEF._001)
            : task_GetPresent.EntryRecipe(task_GetPresent.Template, Page, icons, RECIPE_NO_DEF._001);
        // Ten seconds without input must not close it.
        Assert.False(Hand.TryWaitUntil(present.IsEnd, 10));

        var model = present.Object.Descendant("objModel")!;
        Assert.True(Vector2.Distance(Hand.PlaceOf(model.Position, model.Layer), Screen.Middle) < 32);
        Assert.True(ReadsRightly(model) && ReadsRightly(present.Caption.Object));
        Hand.Strike(Key.Back);
        Hand.WaitUntil(present.IsEnd);
        present.Release();
        Hand.Wait(2);
        Assert.Equal(sprites, Scenes.FindAll<SpriteRenderer>().Count);
    }
}
