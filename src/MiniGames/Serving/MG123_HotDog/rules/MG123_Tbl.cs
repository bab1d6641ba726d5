namespace Kelu.MiniGames.MG123;

/// <summary>Where things fall, and by level how often and how fast.</summary>
static class MG123_Tbl
{
    /// <summary>The highest level.</summary>
    public const int c_iGameLevelMax = 2;

    public static readonly float[] s_fIngredAppPosXTbl = [-15, -7.5f, 0, 7.5f, 15];

    /// <summary>The frames from one to the next.</summary>
    public static readonly float[] s_fFrm_AppIntervalTbl =
        [3.5f * qzSysDef._FPS_UPDATE, 2.5f * qzSysDef._FPS_UPDATE, 1.5f * qzSysDef._FPS_UPDATE];

    /// <summary>Units a frame.</summary>
    public static readonly float[] s_fIngredFallSpdTbl = [0.25f, 0.35f, 0.5f];
}
