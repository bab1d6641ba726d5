namespace Kelu.Game;

/// <summary>Explains recordings at the first place that offers them.</summary>
static class RecordingExplanation
{
    public static bool IsDue => keluEveryPlay.IsRecordingSupported() && !keluSaveData.GET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON();

    public static IEnumerator<Wait> Show(SceneObject screen, float z)
    {
        keluSaveData.SET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON();
        var explanation = task_PopUp_FirstInfo_Base.Entry(task_PopUp_FirstInfo_Base.Template, screen,
            eKELU_TEXT.EVE_TITLE, eKELU_TEXT.EVE_EXP, bClose_FreeArea: true);
        explanation.SetBoadColor(Board_Common.BOARD_COL_DEF.PANEL_EVERYPLAY);
        explanation.Object.LocalPosition = new(0, 0, z);
        explanation.Pictures = [Pictures.Shadowed("video_camera", 112)];
        yield return Wait.Until(explanation.isEnd);
        explanation.Release();
    }
}
