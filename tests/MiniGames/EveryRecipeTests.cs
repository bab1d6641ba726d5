namespace Kelu.Tests;

/// <summary>Every recipe is cooked, from its first step back to the book.</summary>
[Trait("Speed", "Slow")]
public class EveryRecipeTests : GameTest
{
    public static TheoryData<RECIPE_NO_DEF> Recipes =>
    [
        .. from recipe in keluRecipeTbl.GetRecipeInfoTbl().OfType<RECIPE_TBL_INFO>()
           where Chg_RecipeNo.GetRecipeTrueNo(recipe.m_eRecipeNo) > 0
           select recipe.m_eRecipeNo,
    ];

    [Fact]
    public void EveryStepHasItsGame() => Assert.All(
        from recipe in keluRecipeTbl.GetRecipeInfoTbl().OfType<RECIPE_TBL_INFO>()
        from step in recipe.m_clsRecipeTbl_Array ?? []
        where step.m_eGameNo is not (GAME_NO_DEF.NONE or GAME_NO_DEF.MAX)
        select keluGameFunc.GetGameFuncTbl(step.m_eGameNo)?.m_strGameLevel,
        static scene => Assert.True(Scenes.Exists(scene!), $"{scene} isn't built."));

    [Theory, MemberData(nameof(Recipes))]
    public void IsCookedToPerfection(RECIPE_NO_DEF recipe)
    {
        Launch.Open(_MenuSystem.SceneOf(MENUCHOICE_MODE.MGSELECT), new() { Recipe = Chg_RecipeNo.GetRecipeTrueNo(recipe) });

        new RecipePlayer(World.Step).CookToTheEnd(stars: 3);

        Assert.Equal(100, keluGameInfo.getRecipeScore_Save(recipe));
    }
}
