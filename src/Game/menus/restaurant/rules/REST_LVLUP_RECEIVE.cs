namespace Kelu.Game;

/// <summary>
/// What a new level of the restaurant brings: a recipe, a larger room, more furniture or a higher daily bonus. Below the last
/// level, a second line tells of the stock. SKIP_RCP_GET hands over a recipe that is still owed.
/// </summary>
public enum REST_LVLUP_RECEIVE { RECIPE, AREA, ITEM, POINT, RECIPESTOCK, SKIP_RCP_GET, MAX }
