namespace Kelu.Game;

/// <summary>The pieces of background music.</summary>
public enum BGM
{
    GAME1 = 0,
    MENU = 1,
    RESULT = 2,
    TITLE = 3,
    MGRESULT = 4,
    HELPRESULT = 5,
    BGM_REST = 6,
    MAX = 7,
}
