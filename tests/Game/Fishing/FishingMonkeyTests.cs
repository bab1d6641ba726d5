using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>
/// A monkey is let loose on the happy farm: nothing is lost or comes from nowhere, and there is always a way on.
/// </summary>
[Trait("Speed", "Slow")]
public class FishingMonkeyTests : JourneyTest
{
    /// <summary>Where it may stay as long as it likes.</summary>
    static readonly string[] Places = [Menu_FishingGame.SceneName, Menu_Area_Fishing.SceneName, MENU_HappyFarm.SceneName];

    const int Acts = 260, ActsToTell = 10, Coins = 300;

    readonly List<string> _acts = [];

    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [1, 2, 3])];

    [Theory, MemberData(nameof(Seeds))]
    public void ItNeverGetsStuck(int seed)
    {
        Restart(settings => settings with { Seed = seed });
        var monkey = new Monkey(new(seed), 60);
        var cook = Boot();
        cook.GoToTheBook();
        SET_SAVE_PLAY_KELUCOIN(Coins);
        SET_SAVE_FISHING_EXP(40 * seed);
        int experience = GET_SAVE_FISHING_EXP(), caught = GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL();
        for (int act = 0; act < Acts && !World.QuitRequested; act++)
        {
            if (!Places.Contains(Scenes.Current))
                GoToThe(act % 2 == 0 ? MENUCHOICE_MODE.FISHING_GAME : MENUCHOICE_MODE.HAPPY_FARM, cook, act % 4);
            _acts.Add(monkey.Act());
            Assert.True(GET_SAVE_FISHING_EXP() >= experience && GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() >= caught, LastActs);
            (experience, caught) = (GET_SAVE_FISHING_EXP(), GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL());
            Assert.True((Coins - GET_SAVE_PLAY_KELUCOIN()) % 10 == 0, LastActs);
        }
        if (!World.QuitRequested) cook.GoToTheBook();
    }

    string LastActs => string.Join('\n', _acts.TakeLast(ActsToTell));

    void GoToThe(MENUCHOICE_MODE place, RecipePlayer cook, int water)
    {
        cook.GoToTheBook();
        _MenuSystem.SET_HAPPY_FARM_FISHING_AREA_NO(water);
        _MenuSystem.SetMenuChoiceMode(MENUCHOICE_MODE.MN_COMBI, place);
        Hand.WaitUntil(() => Scenes.Current == _MenuSystem.SceneOf(place));
    }
}
