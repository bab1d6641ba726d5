namespace Kelu.MiniGames.MG030;

/// <summary>How fast skewers cook, and how long they take.</summary>
static class MG030_Tbl
{
    /// <summary>By heat level, what a skewer gains a frame.</summary>
    public static readonly float[] s_fAddBurnTbl = [1, 8, 16, 32];

    /// <summary>The fans' angles by slot.</summary>
    public static readonly float[] s_vec3RotUchiwaTbl = [-10, -10, 10, 10];

    /// <summary>By doneness level, the gain at which the next one begins.</summary>
    static readonly float[] s_fBurnLevelTbl = [960, 3840, 7680, 19200], s_fBurnLevelTbl_Easy = [960, 3840, 7680, 24960],
        s_fBurnLevelTbl_Hard = [960, 3840, 7680, 13440];

    public static float NextLevelAt(int level) => (keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.EASY => s_fBurnLevelTbl_Easy,
        MG_RANK_DEF.HARD => s_fBurnLevelTbl_Hard,
        _ => s_fBurnLevelTbl,
    })[level];
}
