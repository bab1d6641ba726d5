/*
 * Checks the fixed tables behind the recipes: steps, model spots, catalogue numbers, game scenes,
 * texts, packs and ingredient costs. Most tests run over all 72 recipes or 161 games and assert
 * rules that a new or edited row has to keep, such as unique keys and numbering without gaps. The
 * combination is the exception, since its table is filled at run time from other recipes' rows and
 * lives on in static state until Restart.
 */
using static Kelu.Game.keluRecipeTbl;
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

public class RecipeTableTests : GameTest
{
    /// <summary>
    /// These are enum values from 1 to 72. They differ from the catalogue numbers in the member
    /// names, which go up to 086 with gaps.
    /// </summary>
    static IEnumerable<RECIPE_NO_DEF> Recipes => Enumerable.Range(1, 72).Select(number => (RECIPE_NO_DEF)number);

    [Fact]
    public void EveryRecipeHasSixDifferentStepsOfWhichThreeAreKeySteps()
    {
        // One more than the highest recipe value, 72.
        Assert.Equal(73, Get_RecipeMax());
        Assert.All(Recipes, recipe =>
        {
            var steps = GetRecipeTbl(recipe)!;
            Assert.Equal(recipe, GetRecipeInfoTbl_Index((int)recipe)!.m_eRecipeNo);
            // A seventh row with game NONE closes the table; code that walks the steps stops at
            // it.
            Assert.Equal(GAME_NO_DEF.NONE, Assert.Single(steps[6..]).m_eGameNo);
            // Sorted, the priorities must be three 1s and one each of 2, 3 and 4.
            Assert.Equal([1, 1, 1, 2, 3, 4], steps[..6].Select(step => (int)step.m_cCombiPri).Order());
            // Game and variant together identify a step when it is looked up, so a repeated pair
            // would make the later one unreachable.
            Assert.Distinct(steps.Select(step => (step.m_eGameNo, step.m_sGameParaNo)));
        });
    }

    [Fact]
    public void IngredientsAreSetOutInTimeAndNothingSharesASpotAtTheStart() => Assert.All(Recipes, recipe =>
    {
        var steps = GetRecipeTbl(recipe)![..6];
        // The index counts from 0, so the first step's ingredient must have time 1 and the sixth
        // step's may have 1 to 6: an ingredient is never set out later than its own step.
        Assert.All(steps, (step, number) => Assert.InRange((int)step.m_eItemIn_MG, 1, number + 1));
        // Ingredients and utensils are pooled because they share the same spots. Those that appear
        // after TIM00 are left out, as the check concerns the opening layout.
        Assert.Distinct(steps
            .SelectMany(step => new[] { (step.m_eItemIn_MG, step.m_eItemLc_MG), (step.m_eItemIn_Tool, step.m_eItemLc_Tool) })
            .Where(model => model.Item1 == RECIPE_IN_DEF.TIM00));
    });

    /// <summary>
    /// Names are those of scene objects, so the pan carries the "(Clone)" that Unity appends to an
    /// instantiated object and must be found all the same. The oven shows that the answer depends
    /// on the recipe: _001 has none and yields NONE, _057 has one.
    /// </summary>
    [Theory]
    [InlineData(_001, "Frypan00(Clone)", RECIPE_LC_MG_DEF.TOOL_LC01)]
    [InlineData(_001, "121_00", RECIPE_LC_MG_DEF.IN_LC09)]
    [InlineData(_001, "oven_00", RECIPE_LC_MG_DEF.NONE)]
    [InlineData(_057, "oven_00", RECIPE_LC_MG_DEF.TOOL_LC05)]
    [InlineData(_075, "022_01", RECIPE_LC_MG_DEF.IN_LC04)]
    public void AModelIsFoundByItsName(RECIPE_NO_DEF recipe, string model, RECIPE_LC_MG_DEF spot) =>
        Assert.Equal(spot, Get_LocatorNo(recipe, "MENU_GameSelect_" + model));

    [Fact]
    public void ACombinationIsComposedInPlaceAndItsUtensilsMayClash()
    {
        var combination = GetRecipeTbl(COMBI)!;
        var (pan, pot) = (GetRecipeTbl(_001, 1)!, GetRecipeTbl(_004, 1)!);
        // Picks the row by game and variant (160, 24) instead of by position.
        CopyRecipeTbl(combination, 0, GetGameNoToTbl(_063, GAME_NO_DEF._160, 24)!);
        CopyRecipeTbl(combination, 1, pan);

        Assert.Equal(1, GetGameNoToIndex(COMBI, pan.m_eGameNo, pan.m_sGameParaNo));
        // The pot wants the spot that the pan at index 1 already holds, so 1 comes back as the
        // place of the clash. Passing 1 as the third argument leaves that row out and the clash is
        // gone.
        Assert.Equal(1, CheckToolLoc(combination, pot, -1, bChkName: true));
        Assert.Equal(-1, CheckToolLoc(combination, pot, 1, bChkName: true));
        // The same utensil in the same spot is no clash when names are compared, since one pan can
        // serve both steps. Without the comparison it is reported like any other.
        Assert.Equal(-1, CheckToolLoc(combination, pan, -1, bChkName: true));
        Assert.Equal(1, CheckToolLoc(combination, pan, -1, bChkName: false));
        Assert.Equal(-2, CheckToolLoc(combination, combination[0], -1, bChkName: false));

        ClearRecipeTbl_Combie();
        // Clearing empties the step count but leaves the utensil's name in the row, so the count
        // has to be consulted before a row is read. Recipe _001 keeps its six steps because its
        // row was copied, not shared.
        Assert.Equal(0, keluGameInfo.GetRecipeMGCnt(COMBI));
        Assert.Equal(pan.m_strItem_Tool, combination[1].m_strItem_Tool);
        Assert.Equal(6, keluGameInfo.GetRecipeMGCnt(_001));

        Restart();
        Assert.Null(GetRecipeTbl(COMBI, 1)!.m_strItem_Tool);
    }

    [Fact]
    public void CatalogueNumbersLeadBackToTheirRecipes()
    {
        var numbers = Recipes.Select(Chg_RecipeNo.GetRecipeTrueNo).ToList();
        // The catalogue has 14 gaps among its 86 numbers, which leaves the 72 recipes.
        Assert.Equal([16, 17, 21, 27, 28, 29, 32, 39, 41, 44, 47, 48, 54, 60], Enumerable.Range(1, 86).Except(numbers));
        Assert.Equal(Recipes, numbers.Select(Chg_RecipeNo.GetRecipeEnumNo));
        Assert.All([NONE, _087, COMBI], other => Assert.Equal(0, Chg_RecipeNo.GetRecipeTrueNo(other)));
        // 16 is one of the gaps: it leads to NONE and is logged.
        Assert.Equal(NONE, Chg_RecipeNo.GetRecipeEnumNo(16));
        AssertLogged("16");
    }

    [Fact]
    public void EveryGameHasItsSceneUnderBothOfItsNumbers()
    {
        // Rows are fetched by enum value here and by the game's true number further down. Both
        // lookups must return the very same row, and the enum member's name and the scene's name
        // must carry the true number.
        var rows = Enumerable.Range(1, 161).Select(number => keluGameFunc.GetGameFuncTbl((GAME_NO_DEF)number)!).ToList();
        Assert.Equal(67, rows.Sum(row => row.m_cBonusInfo));
        Assert.All(rows, (row, index) =>
        {
            Assert.Equal(index + 1, (int)row.m_eGameNo);
            Assert.Equal($"_{row.m_sGameTrueNo:000}", row.m_eGameNo.ToString());
            Assert.StartsWith($"MG{row.m_sGameTrueNo:000}_", row.m_strGameLevel);
            Assert.Same(row, keluGameFunc.GetGameFuncTbl(row.m_sGameTrueNo));
        });
        Assert.Null(keluGameFunc.GetGameFuncTbl(GAME_NO_DEF.MAX));
        // No game has the true number 9, so the lookup gives null.
        Assert.Null(keluGameFunc.GetGameFuncTbl(9));
        AssertLogged("NOTHING");
    }

    /// <summary>
    /// Variant 3 of _022 has its own name and message, 1 and 5, where variant 0 gets 0 and 7. In
    /// _020 the two variants differ in name but share message 17.
    /// </summary>
    [Theory]
    [InlineData(GAME_NO_DEF._020, 0, 3, 17)]
    [InlineData(GAME_NO_DEF._020, 3, 0, 17)]
    [InlineData(GAME_NO_DEF._022, 0, 0, 7)]
    [InlineData(GAME_NO_DEF._022, 3, 1, 5)]
    [InlineData(GAME_NO_DEF._007, 1, 0, 0)]
    public void AVariantsOwnTextsComeBeforeItsGames(GAME_NO_DEF game, int variant, int name, int message) => Assert.Equal(
        (name, message),
        (gameFuncTextIdx.GetMGFuncText_NameNo(game, variant), gameFuncTextIdx.GetMGFuncText_KeluMessNo(game, variant)));

    [Fact]
    public void TheRentalListIsThePlainRecipesOfTheDefaultPacksInOrder()
    {
        // Takes recipes that are not m_bHakken and whose pack is a default one. Their order by
        // enum value must match the rental index, so adding such a recipe means extending the
        // rental list too.
        var plain = Recipes.Where(recipe =>
            GameSecret.Get_Secret(recipe) is { m_bHakken: false } row && GameSecret.IsPackDefault(row.m_ePackNo));
        Assert.Equal(
            Enumerable.Range(0, keluRecipeTempPlayTbl.RECIPE_MAX),
            plain.Select(keluRecipeTempPlayTbl.GetIndex_ToRecipeNo));
        // _001 does not pass the filter above and has no index.
        Assert.Equal(-1, keluRecipeTempPlayTbl.GetIndex_ToRecipeNo(_001));
    }

    [Fact]
    public void EveryRecipeHasOnePlaceInOnePack()
    {
        var rows = Recipes.Select(recipe => GameSecret.Get_Secret(recipe)!).ToList();
        Assert.Equal(Enumerable.Range(1, 72), rows.Select(row => row.m_iReciepIndex).Order());
        Assert.All(rows.GroupBy(row => row.m_ePackNo), pack =>
        {
            // Entry numbers start at 1 and have no gaps within a pack. For packs up to _005 the
            // Hakken row is the one with the highest entry number; later packs have none, which
            // the fallback turns into 0.
            Assert.Equal(Enumerable.Range(1, pack.Count()), pack.Select(row => (int)row.m_sEntryNo).Order());
            Assert.Equal(
                pack.Key <= GAME_SECRET_PACK._005 ? pack.Count() : 0,
                GameSecret.Get_HakkenTbl(pack.Key)?.m_sEntryNo ?? 0);
        });
    }

    [Fact]
    public void EveryRecipeCostsThreeIngredientItems()
    {
        var costs = Recipes.Select(recipe => keluFoodon.GetFoodonTbl(recipe)!.m_eFoodonNo_list).ToList();
        Assert.All(costs, items => Assert.Equal(3, items.Count));
        // Sorting first brings the counts into the order of the ten kinds. They add up to 216,
        // three for each of 72 recipes, so changing one cost shifts two of them.
        Assert.Equal(
            [17, 11, 35, 30, 7, 35, 18, 17, 26, 20],
            costs.SelectMany(items => items).Order().CountBy(kind => kind).Select(kind => kind.Value));
    }
}
