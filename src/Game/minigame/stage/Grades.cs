using static Kelu.Game.MINIGAMESCORE;

namespace Kelu.Game;

/// <summary>The rules by which most games grade themselves, where no success counter or norma bar does it for them.</summary>
public static class Grades
{
    /// <summary>GOOD for all, NORMAL from half (rounded down), else BAD.</summary>
    public static MINIGAMESCORE ByHalf(int count, int max) => count >= max ? GOOD : count >= max / 2 ? NORMAL : BAD;

    /// <summary>A grade less for each third (rounded down) that is missing.</summary>
    public static MINIGAMESCORE ByThirds(int count, int max) =>
        count >= max ? GOOD : count >= max * 2 / 3 ? NORMAL : count >= max / 3 ? BAD : BAD_ZERO;

    /// <summary>Three for GOOD, none for BAD_ZERO.</summary>
    public static int Stars(this MINIGAMESCORE grade) => BAD_ZERO - grade;
}
