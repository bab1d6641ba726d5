namespace Kelu.Game;

/// <summary>A category of challenge games.</summary>
public enum CHALLENGE_SELECT_KIND
{
    NORMAL, // cooking steps played as skill tests
    SEASON,
    GAME_HOUSE_00, // head games
    GAME_HOUSE_01, // raising animals and plants
    GAME_HOUSE_02, // helping out
    SHOP,
    MAX,
    PAZZLE = MAX, // the picture-puzzle button of the category row
    NONE,
}

/// <summary>The colour of a challenge game's panel.</summary>
public enum CHALLENGE_SELECT_COLOR_KIND
{
    NORMAL, HALLOWEEN, CHRISTMAS, NEWYEAR, VALENTINE, SPRING, MOTHERS, FATHERS, SUMMER, NONE,
}

/// <summary>A medal of the weekly ranking.</summary>
public enum CALLENGE_MEDAL_KIND
{
    _00, _01, _02, MAX, NONE,
}
