/*
 * Shows the explanation of recordings once per save: IsDue tells whether it is still to come, and
 * Show marks it as seen.
 */
namespace Kelu.Game;

/// <summary>Explains recordings at the first place that offers them.</summary>
static class RecordingExplanation
{
    public static bool IsDue => keluEveryPlay.IsRecordingSupported() && !keluSaveData.GET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON();

    public static IEnumerator<Wait> Show(SceneObject screen, float z)
    {
        // Runs at the call itself, before the returned routine takes its first step, since Show is
        // no iterator.
        keluSaveData.SET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON();
        return task_PopUp_FirstInfo_Base.Explain(screen, eKELU_TEXT.EVE_TITLE, eKELU_TEXT.EVE_EXP,
            Board_Common.BOARD_COL_DEF.PANEL_EVERYPLAY, z, Pictures.Shadowed("video_camera", 112));
    }
}
