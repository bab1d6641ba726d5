namespace Kelu.Game;

/// <summary>Explains the weekly contest to a player who sees it for the first time, wherever that is.</summary>
static class ContestExplanation
{
    const float Depth = -11, PictureSize = 106;

    public static bool IsDue => !keluSaveData.GET_SAVE_CHALLENGE_FIRST_EXP_FLAG() && keluRankingServer.CheckRankingExist();

    public static IEnumerator<Wait> Show(SceneObject screen)
    {
        var explanation = task_PopUp_FirstInfo_Base.Explain(screen, eKELU_TEXT.CHA_WEEKLY_CONTEST, eKELU_TEXT.CHA_EXP,
            Board_Common.BOARD_COL_DEF.PANEL_FIRST_INFO_CHALLENGE_RANKING, Depth, Pictures.Shadowed("sports_medal", PictureSize),
            Pictures.Shadowed("trophy", PictureSize), Pictures.Shadowed("wrapped_gift", PictureSize));
        while (explanation.MoveNext()) yield return explanation.Current;
        keluSaveData.SET_SAVE_CHALLENGE_FIRST_EXP_FLAG_ON();
    }
}
