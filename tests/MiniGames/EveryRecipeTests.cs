namespace Kelu.Tests;

/// <summary>Every recipe is cooked, from its first step back to the book. For a game that isn't built yet its placeholder is played.</summary>
[Trait("Speed", "Slow")]
public class EveryRecipeTests : GameTest
{
    public static TheoryData<RECIPE_NO_DEF> Recipes =>
    [
        .. from recipe in keluRecipeTbl.GetRecipeInfoTbl().OfType<RECIPE_TBL_INFO>()
           where Chg_RecipeNo.GetRecipeTrueNo(recipe.m_eRecipeNo) > 0
           select recipe.m_eRecipeNo,
    ];

    [Theory, MemberData(nameof(Recipes))]
    public void IsCookedToPerfection(RECIPE_NO_DEF recipe)
    {
        Launch.Open(_MenuSystem.SceneOf(MENUCHOICE_MODE.MGSELECT), new() { Recipe = Chg_RecipeNo.GetRecipeTrueNo(recipe) });

        new RecipePlayer(World.Step).CookToTheEnd(stars: 3);

        Assert.Equal(100, keluGameInfo.getRecipeScore_Save(recipe));
    }
}
