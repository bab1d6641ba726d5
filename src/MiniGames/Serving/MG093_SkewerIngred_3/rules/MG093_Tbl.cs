namespace Kelu.MiniGames.MG093;

/// <summary>The lanes, how fast they are, and the places on a skewer.</summary>
static class MG093_Tbl
{
    public const int Lanes = 4, LevelMax = 2;

    /// <summary>By lane, from the back of the board to its front.</summary>
    public static readonly bool[] sc_bIsRightTbl = [false, true, false, true];
    public static readonly float[] sc_fPositionZTbl = [-8, -3.5f, 1, 5.5f];

    /// <summary>By level, the pieces to collect for the next one.</summary>
    public static readonly int[] sc_iStabedDifficultyTbl = [3, 4, 5];

    /// <summary>The place of each piece along the skewer, the first one's next to the handle.</summary>
    public static readonly float[] sc_fStabPositionTbl = [-3, -6.25f, -9.5f, -12.75f];

    /// <summary>By level, the frames in which a piece may cross the board.</summary>
    static readonly float[][] sc_fFrmDifficultyTbl = [[270, 270, 270], [210, 240, 240], [120, 150, 180]];

    public static float DrawCrossing(int level) => sc_fFrmDifficultyTbl[level][Chance.Range(0, 3)];
}
