namespace Kelu.Game;

/// <summary>Stand-in for the score of a challenge.</summary>
public static class MG_NumberScore
{
    public static void Release() { }
}
