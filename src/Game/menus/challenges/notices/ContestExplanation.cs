namespace Kelu.Game;

/// <summary>Explains the weekly contest to a player who sees it for the first time, wherever that is.</summary>
static class ContestExplanation
{
    static readonly Vector3 Place = new(0, 0, -11);

    public static bool IsDue => !keluSaveData.GET_SAVE_CHALLENGE_FIRST_EXP_FLAG() && keluRankingServer.CheckRankingExist();

    public static IEnumerator<Wait> Show(SceneObject screen)
    {
        var explanation = task_PopUp_FirstInfo_Base.Entry(task_PopUp_FirstInfo_Base.Template, screen,
            eKELU_TEXT.CHA_WEEKLY_CONTEST, eKELU_TEXT.CHA_EXP, bClose_FreeArea: true);
        explanation.SetBoadColor(Board_Common.BOARD_COL_DEF.PANEL_FIRST_INFO_CHALLENGE_RANKING);
        explanation.Object.LocalPosition = Place;
        explanation.Pictures = Array.ConvertAll(["sports_medal", "trophy", "wrapped_gift"],
            static (string name) => Pictures.Shadowed(name, 106));
        yield return Wait.Until(explanation.isEnd);
        explanation.Release();
        keluSaveData.SET_SAVE_CHALLENGE_FIRST_EXP_FLAG_ON();
    }
}
