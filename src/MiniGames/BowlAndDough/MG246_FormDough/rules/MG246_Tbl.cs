namespace Kelu.MiniGames.MG246;

static class MG246_Tbl
{
    /// <summary>The frames of each hop of the hand, by level.</summary>
    public static readonly float[] c_fFrm_MoveTbl = [60, 45, 30];
}
