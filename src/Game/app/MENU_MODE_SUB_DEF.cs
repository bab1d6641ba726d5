namespace Kelu.Game;

/// <summary>The way a recipe is cooked: <c>FOODON</c> with ingredient items, <c>DOUJYOU</c> in the dojo.</summary>
public enum MENU_MODE_SUB_DEF { NONE, RECIPE, PRACTICE, MULTI, COMBI, FOODON, DOUJYOU = 7, RENTAL24, MAX }
