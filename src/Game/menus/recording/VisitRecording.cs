namespace Kelu.Game;

/// <summary>
/// Records a visit to the restaurant or to the water from its beginning to its end, for a player who wants that. Where there is
/// nothing to record with, it has no buttons.
/// </summary>
sealed class VisitRecording
{
    static readonly Vector3 BoardPlace = new(70, -300, defineApl.Z_KELU_BUTTON);

    /// <summary>In front of the meters of both screens.</summary>
    static readonly Vector3 SettingsPlace = new(0, -5, -32);

    readonly SceneObject _screen;
    readonly task_EveryplayButton_Board? _board;
    bool _hasEnded;

    /// <param name="corner">The upper left one.</param>
    public VisitRecording(SceneObject screen, SceneObject corner)
    {
        _screen = screen;
        if (!keluEveryPlay.IsRecordingSupported()) return;
        _board = task_EveryplayButton_Board.SetInit(corner, BoardPlace, task_EveryplayButton_Board.TYPE_.TATE);
        _board.SetCallback_PlayLastRecording(Begin);
    }

    /// <summary>Whether the player wants to change the settings.</summary>
    public bool IsAsked => _board != null && _board.CheckNowAnim();

    public void Begin()
    {
        // A replay begins the next recording a little later.
        if (_hasEnded) return;
        if (keluSaveData.GET_SAVE_EVERYPLAY_ON())
        {
            if (keluSaveData.GET_SAVE_EVERYPLAY_STATUS() is EVERY_PLAY_STATUS.MIK or EVERY_PLAY_STATUS.FACE)
                keluEveryPlay.StartFaceCam();
            task_Everyplay.StartRecording(task_EveryplayRecMark.TemplateAtTheLeft);
        }
        _board?.RefreshReplayButton();
    }

    public void End()
    {
        _hasEnded = true;
        task_Everyplay.StopEveryplay();
    }

    public void ShowButtons(bool on)
    {
        if (_board == null) return;
        if (on) _board.SetStartFunc(null, SettingsPlace);
        else _board.SetOut();
    }

    public void SetTouch(bool on)
    {
        if (_board == null) return;
        if (on) _board.SetButtonTouchOn();
        else _board.SetButtonTouchOff();
    }

    /// <summary>Waits for the settings to close, and records anew with them.</summary>
    public IEnumerator<Wait> ChangeSettings()
    {
        task_Everyplay.StopEveryplay();
        _board!.OpenSettings();
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), _screen, SettingsPlace + 2 * Vector3.UnitZ, eSYS_LAYER_DEF.eL_2D_COM);
        yield return Wait.Until(() => !IsAsked);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        keluFunc_Menu.ReleaseKelu_BlackBoard(dark);
        Begin();
    }
}
