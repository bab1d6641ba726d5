/*
 * Checks the rules for ingredients: how awards are shared out, how a recipe spends them, and how
 * the short ingredient play runs and is scored. The tests work on a new player's save without a
 * scene, stocking it through keluSaveData and reading the outcome from keluFoodon and
 * keluGameInfo.
 */
using static Kelu.Game.keluFoodon;

namespace Kelu.Tests;

public class IngredientItemTests : NewPlayerTest
{
    /// <summary>
    /// The numbers are the stock of the other kinds, of flour and of eggs; 999 is full. With 999,
    /// 998 and 100 only flour and eggs have room, so both get one and the third goes to the scarcer
    /// eggs. With eggs at 997 only two fit, so one is lost. If all are full a single KOKUMOTU is
    /// still listed, and UPDATE gives its award whatever the stock.
    /// </summary>
    [Theory]
    [InlineData(eFOODON_GET_MODE.RESULT, 0, 0, 0, "KOKUMOTU 1, KAJITU 1, KONA 1")]
    [InlineData(eFOODON_GET_MODE.RESULT_LITTLE, 5, 4, 3, "EGG 1, KONA 1")]
    [InlineData(eFOODON_GET_MODE.MGRESULT, 5, 4, 4, "KONA 1")]
    [InlineData(eFOODON_GET_MODE.RESULT, 999, 998, 100, "EGG 2, KONA 1")]
    [InlineData(eFOODON_GET_MODE.RESULT, 999, 998, 998, "KONA 1, EGG 1")]
    [InlineData(eFOODON_GET_MODE.RESULT, 999, 999, 900, "EGG 3")]
    [InlineData(eFOODON_GET_MODE.RESULT, 999, 999, 997, "EGG 2")]
    [InlineData(eFOODON_GET_MODE.RESULT, 999, 999, 999, "KOKUMOTU 1")]
    [InlineData(eFOODON_GET_MODE.UPDATE, 0, 999, 0, "KONA 1, EGG 1, MILK 1")]
    public void AnAwardGoesToTheScarcestKindsThatHaveRoom(
        eFOODON_GET_MODE occasion, int others, int flour, int eggs, string award)
    {
        for (var kind = eFOODON_TYPE.KOKUMOTU; kind < eFOODON_TYPE.MAX; kind++)
        {
            int stock = kind switch { eFOODON_TYPE.KONA => flour, eFOODON_TYPE.EGG => eggs, _ => others };
            keluSaveData.SET_SAVE_FOODON_COUNT_ADD(kind, stock);
        }

        Assert.Equal(award, string.Join(", ", GetFoodon_GetNo(occasion).Select(line => $"{line.m_eFoodon} {line.m_iGetPoint}")));
    }

    [Fact]
    public void AKindListedTwiceIsNeededAndSpentTwice()
    {
        keluSaveData.SET_SAVE_FOODON_COUNT_ADD(eFOODON_TYPE.YASAI, 1);
        keluSaveData.SET_SAVE_FOODON_COUNT_ADD(eFOODON_TYPE.EGG, 1);
        // One egg is too few, so this must take nothing: a single added egg is then enough, which
        // shows that the vegetable was not spent.
        SetSave_SubFoodonNo(RECIPE_NO_DEF._003);
        Assert.False(IsHave_FoodonNo(RECIPE_NO_DEF._003));

        keluSaveData.SET_SAVE_FOODON_COUNT_ADD(eFOODON_TYPE.EGG, 1);
        Assert.True(IsHave_FoodonNo(RECIPE_NO_DEF._003));
        SetSave_SubFoodonNo(RECIPE_NO_DEF._003);
        Assert.All(Enum.GetValues<eFOODON_TYPE>(), kind => Assert.Equal(0, keluSaveData.GET_SAVE_FOODON_COUNT(kind)));
    }

    [Fact]
    public void AShortPlayCooksAndScoresOnlyTheKeySteps()
    {
        StartRecipe(RECIPE_NO_DEF._046, MENU_MODE_SUB_DEF.FOODON);
        EarnStars("113201");
        List<int> steps = [];
        do
        {
            steps.Add(keluGameInfo.GET_MGCURNO());
            Assert.Equal(steps.Count == 3, keluGameInfo.GET_RECIPETBL_NEXT().m_eGameNo == GAME_NO_DEF.NONE);
            // Adding one leaves the current step; SetMGCurNext then moves on to the next key step,
            // or returns false with the number at 6.
            keluGameInfo.ADD_MGCURNO();
        }
        while (SetMGCurNext());

        Assert.Equal([2, 3, 4], steps);
        // Steps 2, 3 and 4 earned 3, 2 and 0 stars, and 5 of 9 is 55 percent rounded down. All six
        // steps would give 8 of 18, or 44.
        Assert.Equal((6, 55), (keluGameInfo.GET_MGCURNO(), keluGameInfo.getRecipeScore()));

        SetSave_RecipeClear(RECIPE_NO_DEF._046);
        Assert.Equal(1, GetSave_RecipeClearCnt());
        _MenuSystem.CLR_MM_MODE_FOODON();
        // The clear was counted for the ingredient play, so outside that mode the recipe is still
        // not cleared.
        Assert.False(IsSave_RecipeClearOne());
    }
}
