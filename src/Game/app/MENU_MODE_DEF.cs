namespace Kelu.Game;

/// <summary>What the player is doing. In a row of the menu-choice table, <c>NOSET</c> keeps the current mode.</summary>
public enum MENU_MODE_DEF { DEBUG, DEBUG_MG, DEBUG_R, RECIPE, CHALLENGE, FARM_GAME, DESIGN, DIARY, OPTION, NOSET, NONE, MAX }
