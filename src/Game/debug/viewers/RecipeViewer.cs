/*
 * Gives each recipe a page with one tile per step; touching a tile enters the recipe at that step.
 */
namespace Kelu.Game;

/// <summary>Every recipe with its steps.</summary>
sealed class RecipeViewer : PlayViewer
{
    /// <summary>
    /// Pages count from 0 and recipes from 1: with a maximum of 10, pages 0 to 8 show recipes 1 to
    /// 9.
    /// </summary>
    protected override int PageCount => keluRecipeTbl.Get_RecipeMax() - 1;

    protected override MENU_MODE_DEF Mode => MENU_MODE_DEF.DEBUG_R;

    protected override string Show(SceneObject content)
    {
        var recipe = (RECIPE_NO_DEF)(Page + 1);
        // The first NONE ends the recipe, even if the table goes on.
        var steps = keluRecipeTbl.GetRecipeTbl(recipe)!.TakeWhile(static step => step.m_eGameNo != GAME_NO_DEF.NONE);
        foreach (var (number, step) in steps.Index())
        {
            string scene = keluGameFunc.GetGameFuncTbl(step.m_eGameNo)!.m_strGameLevel;
            AddTile(content, keluFunc_Menu.ReadKelu_MGIcon(step.m_eGameNo, step.m_sGameParaNo), scene,
                () => Launch.EnterStep(recipe, number, PlayMode.Recipe));
        }
        return $"{recipe} {RecipeTbl.GetName((int)recipe)}";
    }
}
