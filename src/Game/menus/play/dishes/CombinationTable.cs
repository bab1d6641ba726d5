using static Kelu.Art.Course;

namespace Kelu.Game;

/// <summary>Writes the text of the combination table. How well two dishes go together follows from their courses.</summary>
static class CombinationTable
{
    const int LastRecipe = (int)RECIPE_NO_DEF.MAX - 1;

    public static string Write()
    {
        Course[] courses = [.. Enumerable.Range(1, LastRecipe).Select(CourseOf)];
        return string.Join('\n',
            courses[..^1].Select((first, i) => string.Concat(courses[(i + 1)..].Select(second => Cell(first, second)))));
    }

    static Course CourseOf(int recipe) => Enum.GetName((RECIPE_NO_DEF)recipe) is ['_', ..]
        && Dishes.ByNumber.TryGetValue(Chg_RecipeNo.GetRecipeTrueNo((RECIPE_NO_DEF)recipe), out var dish) ? dish.Course : Side;

    /// <summary>The dish that comes first in <see cref="Course"/> brings the platter.</summary>
    static string Cell(Course first, Course second)
    {
        var (placement, verdict) = first <= second ? (eCOMBI_POS.E, Match(first, second)) : (eCOMBI_POS.V, Match(second, first));
        return $"{placement}{DishTemplates.SharingPattern}{DishTemplates.SharingPattern}{(int)verdict}";
    }

    static RESULT_BROM Match(Course earlier, Course later) => (earlier, later) switch
    {
        (Seafood or Soup, Sweet) => RESULT_BROM.BAD_ZERO,
        (Meat or Staple, Sweet) or (Soup, Soup) => RESULT_BROM.BAD,
        (Meat, Seafood) or (Staple, Staple) or (Side, Sweet) or (Meat, Meat) => RESULT_BROM.NORMAL,
        _ => RESULT_BROM.GOOD,
    };
}
