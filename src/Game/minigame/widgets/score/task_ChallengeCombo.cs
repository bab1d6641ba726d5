namespace Kelu.Game;

/// <summary>Counts a scene's successes in a row, and turns the base score of an action into the points that it earns.</summary>
public sealed class task_ChallengeCombo : Component
{
    const int MAX_COMBO = 50, GAME_HOUSE_MAX_COMBO = 999, SEASON_MAX_COMBO = 14;

    /// <summary>In the newer formula a combo adds this percentage, and one more for each success.</summary>
    const int ComboPercent = 10;

    static task_ChallengeCombo? g_TaskData;

    int s_ComboNum, s_SeasonComboNum;

    public static void SetInit(SceneObject objOya)
    {
        if (g_TaskData == null)
            g_TaskData = objOya.Add<task_ChallengeCombo>();
    }

    public static void Release()
    {
        g_TaskData?.Remove();
        g_TaskData = null;
    }

    public static void AddComboNum(bool in_GameHouseFlag)
    {
        Caption.ReportSuccess();
        g_TaskData?.s_ComboNum = Math.Min(g_TaskData.s_ComboNum + 1, in_GameHouseFlag ? GAME_HOUSE_MAX_COMBO : MAX_COMBO);
        g_TaskData?.s_SeasonComboNum = Math.Min(g_TaskData.s_SeasonComboNum + 1, SEASON_MAX_COMBO);
    }

    public static void ResetComboNum()
    {
        g_TaskData?.s_ComboNum = 0;
        ResetSeasonComboNum();
    }

    public static void ResetSeasonComboNum() => g_TaskData?.s_SeasonComboNum = 0;

    /// <summary>A negative time score means none.</summary>
    public static int GetNowScore(int in_BaseScore, int in_TimeScore)
    {
        if (g_TaskData == null)
            return in_BaseScore;
        int combo = g_TaskData.s_ComboNum;
        int bonus = combo > 0 && keluChallenge_Tbl.CheckNewScore(keluGameInfo.MG_GET_GAMENUM())
            ? in_BaseScore * (combo + ComboPercent) / 100
            : in_BaseScore * combo;
        return in_BaseScore + bonus + Math.Max(in_TimeScore, 0);
    }

    public static int GetNowCombo() => g_TaskData == null ? 0 : g_TaskData.s_ComboNum;

    public static int GetNowSeasonCombo() => g_TaskData == null ? 0 : g_TaskData.s_SeasonComboNum;

    public static int GetMaxComboNum() => MAX_COMBO;

    public static int GetSeasonMaxComboNum() => SEASON_MAX_COMBO;
}
