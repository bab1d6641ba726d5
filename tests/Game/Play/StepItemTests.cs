/*
 * Checks the items and places that step select sets up: when an item reveals the model given to
 * it, what happens with a wrong slot, and which spot counts as free. The items are made, given a
 * model and run through static methods, in that order.
 */
using static Kelu.Game.Menu_GameSelect_Item;

namespace Kelu.Tests;

public class StepItemTests : BetweenGamesTest
{
    const string Unknown = "MENU_GameSelect_999_00";

    [Theory]
    [InlineData(PlayMode.Recipe, false)]
    [InlineData(PlayMode.Challenge, true)]
    public void AGamesModelWaitsForTheHandOverExceptInAChallenge(PlayMode mode, bool isShownMeanwhile)
    {
        Launch.Open(MG_Soon.SceneName, new() { Mode = mode });
        var model = new SceneObject("Model");

        var item = EntryObjItem(Unknown, 1, LoadObjItem(Unknown));
        SetObjItem_Start(item, 0, model);
        RunObjItem(item, Vector3.One, Vector3.Zero, Vector3.One);

        // Checked right after the start, before a frame has passed: in a recipe the model is
        // hidden and the item unfinished, in a challenge both are settled at once.
        Assert.Equal((isShownMeanwhile, isShownMeanwhile), (model.Active, IsObjItem_End(item)));
        Hand.WaitUntil(() => IsObjItem_End(item), 1);
        Assert.True(model.Active);
    }

    [Fact]
    public void ASlotThatWasNotAskedForIsReported()
    {
        Launch.Open(MG_Soon.SceneName);

        // The item is made with one slot, so 0 is the only valid index and 1 lies just beyond it.
        SetObjItem_Start(EntryObjItem(Unknown, 1, LoadObjItem(Unknown)), 1, new SceneObject("Model"));

        AssertLogged("has no slot 1");
    }

    [Fact]
    public void AFreeSpotIsOneThatTheRecipeDoesNotNameAndNothingStandsOn()
    {
        Launch.Open(StepSelect);
        Hand.Wait(1);

        // Asking does not take the spot. Only the entry below occupies IN_LC01 and moves the
        // answer on to IN_LC02.
        Assert.Equal(RECIPE_LC_MG_DEF.IN_LC01, Menu_GameSelect_Locator.GetLocator_Free());
        Menu_GameSelect_Locator.EntryLocatorObj(RECIPE_LC_MG_DEF.IN_LC01);
        Assert.Equal(RECIPE_LC_MG_DEF.IN_LC02, Menu_GameSelect_Locator.GetLocator_Free());
    }
}
