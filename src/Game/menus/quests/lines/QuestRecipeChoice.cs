using static Kelu.Game.Quest_Main.eQUEST_CATEGORY;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Game;

/// <summary>Chooses the recipes that the sub-quests of one new quest name: open ones, and none of them twice.</summary>
sealed class QuestRecipeChoice
{
    // Named when too few recipes are left to choose from.
    const Recipe FirstFallback = (Recipe)1, SecondFallback = (Recipe)3;

    readonly List<Recipe> m_eSelectedRecipeList = [];
    readonly List<Recipe> m_NoPlayRecipeList, m_PlayRecipeList;
    readonly List<Recipe> _open =
        [.. Enumerable.Range(0, (int)Recipe.MAX).Select(number => (Recipe)number).Where(keluGameInfo.IsRecipeOpenCntlEx)];

    public QuestRecipeChoice()
    {
        m_PlayRecipeList = _open.FindAll(recipe => BookPieces.HasMedal(recipe));
        m_NoPlayRecipeList = [.. _open.Except(m_PlayRecipeList)];
    }

    public (Recipe Main, Recipe Side) For(QUEST_INFO_DETAIL detail)
    {
        if (detail.m_iUseRecipe < 1) return (Recipe.NONE, Recipe.NONE);
        var main = Choose(detail);
        if (detail.m_iUseRecipe == 1) return (main == Recipe.NONE ? FirstFallback : main, Recipe.NONE);
        var side = Choose(detail);
        return main == Recipe.NONE || side == Recipe.NONE ? (FirstFallback, SecondFallback) : (main, side);
    }

    // Only a dish that was cooked can be decorated or eaten; what is to be cooked alone should be new to the player.
    Recipe Choose(QUEST_INFO_DETAIL detail) => detail.Category is SEAL or GOCHISOU
        ? Search(m_PlayRecipeList)
        : GetQuestRecipe(isNoPlay: detail.m_iUseRecipe == 1 && detail.Category != COMBI);

    Recipe GetQuestRecipe(bool isNoPlay)
    {
        if (isNoPlay && Search(m_NoPlayRecipeList) is not Recipe.NONE and var untried) return untried;
        var numbers = Enumerable.Range(0, (int)_open.LastOrDefault() + 1).Select(number => (Recipe)number);
        return Search([.. numbers.Select(recipe => _open.Contains(recipe) ? recipe : Recipe.NONE)]);
    }

    /// <summary>Takes the first free recipe round the list, from a chance place after its first.</summary>
    Recipe Search(List<Recipe> recipes)
    {
        int start = recipes.Count > 1 ? qzRand.qzGetRand(1, recipes.Count) : 0;
        var found = recipes.Skip(start).Concat(recipes.Take(start))
            .FirstOrDefault(recipe => recipe != Recipe.NONE && !m_eSelectedRecipeList.Contains(recipe));
        m_eSelectedRecipeList.Add(found);
        return found;
    }
}
