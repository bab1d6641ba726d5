namespace Kelu.Game;

/// <summary>The step whose turn brings a model into the step-select kitchen; TIM00 is the first.</summary>
public enum RECIPE_IN_DEF
{
    NONE, TIM00, TIM01, TIM02, TIM03, TIM04, TIM05, TIM06, MAX,
}

/// <summary>
/// A spot of the step-select kitchen: IN for ingredients, TOOL for utensils. IN_LCNN leaves the choice of a free spot to
/// the scene.
/// </summary>
public enum RECIPE_LC_MG_DEF
{
    NONE, IN_LC00, IN_LC01, IN_LC02, IN_LC03, IN_LC04, IN_LC05, IN_LC06, IN_LC07, IN_LC08, IN_LC09, IN_LC10, TOOL_LC00,
    TOOL_LC01, TOOL_LC02, TOOL_LC03, TOOL_LC04, TOOL_LC05, IN_MAX, IN_LCNN, MAX,
}
