namespace Kelu.Game;

/// <summary>The places of the game house: the weekly contest, the categories of games, and the picture puzzles.</summary>
public enum GAMEHOUSE_KIND
{
    RANKING,
    CHALLENGE, // the skill tests
    SEASON,
    GAME_HOUSE_00,
    GAME_HOUSE_01,
    GAME_HOUSE_02,
    PUZZLE,
    SHOP,
    MAX,
}
