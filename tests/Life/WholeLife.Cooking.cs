using static Kelu.Game.keluSaveData;
using static Kelu.Tests.Goals;
using Recipe = Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

// Each recipe by itself: for its medal, on higher difficulties and in the dojo.
public sealed partial class WholeLife
{
    const int DishesADay = 3;

    static List<Recipe> OwnRecipes => Recipes.FindAll(keluGameInfo.IsRecipeOpenCntlEx);

    /// <summary>What each step of the last dish has earned.</summary>
    static string Stars => string.Join(", ", keluGameInfo.getGameInfo().m_clsRecipeTbl_Array!
        .TakeWhile(static step => step.m_eGameNo != GAME_NO_DEF.NONE)
        .Select(static (step, index) => $"{keluGameInfo.StarsOfStep(index)} in {step.m_eGameNo}"));

    void Cook(Recipe recipe)
    {
        bool isFirst = !BookPieces.HasMedal(recipe);
        _player.Cook(recipe, stars: 3);
        Assert.True(IsPerfect(recipe, MG_RANK_DEF.EASY), $"{NameOf(recipe)} isn't perfect: {Stars}.");
        if (isFirst) Note("Cooked", NameOf(recipe));
    }

    void CookWhatIsNew() =>
        OwnRecipes.Where(static recipe => !BookPieces.HasMedal(recipe)).Take(DishesADay).ToList().ForEach(Cook);

    void CookBetter()
    {
        var next = (
            from level in (MG_RANK_DEF[])[MG_RANK_DEF.NORMAL, MG_RANK_DEF.HARD]
            from recipe in OwnRecipes
            where BookPieces.HasMedal(recipe) && !IsPerfect(recipe, level)
            select (Recipe: recipe, Level: level)).Take(DishesADay).ToList();
        foreach (var (recipe, level) in next)
        {
            ChooseDifficulty(recipe, level);
            _player.LeaveTheBookBy("Make");
            _player.CookToTheEnd(stars: 3);
            Assert.True(IsPerfect(recipe, level), $"{NameOf(recipe)} isn't perfect on {level}: {Stars}.");
            Note($"On {level}", NameOf(recipe));
        }
        if (next.Count > 0) ChooseDifficulty(next[0].Recipe, MG_RANK_DEF.EASY);
    }

    void ChooseDifficulty(Recipe recipe, MG_RANK_DEF level)
    {
        _player.OpenCard(recipe);
        for (int presses = 0; keluGameInfo.GET_MG_RANK() != level; presses++)
            Assert.True(presses < 3 && _player.TryPressInTheBook("Difficulty"), $"{NameOf(recipe)} can't be cooked on {level}.");
    }

    void VisitTheDojo()
    {
        var recipes = OwnRecipes.FindAll(static recipe => BookPieces.HasMedal(recipe) && !IS_SAVE_DOUJYOU_RECIPE_CLEAR(recipe));
        foreach (var recipe in recipes.Take(DishesADay))
        {
            _player.Cook(recipe, stars: 3, action: "Dojo");
            Assert.True(IS_SAVE_DOUJYOU_RECIPE_CLEAR(recipe), $"The dojo's {NameOf(recipe)} earned no trophy: {Stars}.");
            Note("Trophies for", NameOf(recipe));
        }
    }
}
