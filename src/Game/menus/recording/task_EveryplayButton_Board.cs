using static Kelu.Game.task_EveryplayButton_Board.TYPE_;

namespace Kelu.Game;

/// <summary>
/// The board that a screen shows for recordings: their settings, the last one, and the service's own pages. It steps aside while
/// the settings are open. Where nothing records, the upright board shows nothing, and the level one leads to films of others.
/// </summary>
public sealed class task_EveryplayButton_Board : Component
{
    /// <summary>Upright or level.</summary>
    public enum TYPE_ { TATE, YOKO }

    const float Length = 266, Breadth = 94;

    /// <summary>Lies over a button that can't be used yet.</summary>
    const string VeilName = "Veil";

    static readonly float EVERYPLAY_BOARD_FADE_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly float LAST_RECORDING_CALLBACK_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly Color Veil = Slabs.Disabled.Top.WithAlpha(0.72f);
    static readonly Vector3 POS_EVERY_PLAY_POP_UP = new(0, -5, -12);

    TYPE_ s_Type;
    SceneObject s_BaseObj = null!;
    task_SpriteButton s_RecordButtonTask = null!, s_EveryplaySiteButtonTask = null!;
    task_PopUp_EveryplaySetting? s_task_PopUp_EveryplaySetting;
    task_CellFade? s_EveryplayBoardTask;
    Action? m_funcCallBack;
    bool _hasStarted, _isIn, _isInSettings, _hasScreen, _canReplay;

    public static task_EveryplayButton_Board SetInit(SceneObject in_OyaObj, Vector3 in_BoardPos, TYPE_ in_Type)
    {
        var board = Ui.Group(in_OyaObj, "RecordingBoard").Add(new task_EveryplayButton_Board { s_Type = in_Type });
        board.s_BaseObj = Ui.Group(board.Object, "BoardBaseObj").At(in_BoardPos).Hidden();
        return board;
    }

    /// <param name="in_BBoardData">
    /// The template of what darkens the screen behind the settings, unless the owner does that.
    /// </param>
    public void SetStartFunc(SceneObject? in_BBoardData) => SetStartFunc(in_BBoardData, POS_EVERY_PLAY_POP_UP);

    /// <summary>Shows the board. From the second call on it only comes back.</summary>
    public void SetStartFunc(SceneObject? in_BBoardData, Vector3 vecPos)
    {
        if (!_hasStarted)
        {
            if (keluEveryPlay.IsRecordingSupported()) AddButtons(in_BBoardData, vecPos);
            else if (s_Type == YOKO && !string.IsNullOrEmpty(qzWebUrlTable.getSNSUrl(WEBDISP_PAGE._EVERYPLAY))) AddLink();
            else return;
            _hasStarted = true;
        }
        SetIn();
        SetButtonTouchOn();
    }

    public void SetButtonTouchOn() => SetTouch(true);

    public void SetButtonTouchOff() => SetTouch(false);

    public void SetIn()
    {
        if (_hasStarted && !_isIn) Scale(isIn: true);
    }

    public void SetOut()
    {
        if (_isIn) Scale(isIn: false);
        SetButtonTouchOff();
    }

    /// <summary>Whether the player has asked for the settings, from then until they have closed.</summary>
    public bool CheckNowAnim() => _isInSettings;

    /// <summary>Gives the screen to the settings that were asked for. The owner takes its own buttons away meanwhile.</summary>
    public void OpenSettings() => _hasScreen = true;

    /// <summary>Whether the settings are about to open.</summary>
    public bool CheckPopUpAnim() => s_task_PopUp_EveryplaySetting != null && s_task_PopUp_EveryplaySetting.CheckStartPopUpWait();

    /// <summary>Is called shortly after a replay has begun, to start the next recording.</summary>
    public void SetCallback_PlayLastRecording(Action? funcCallBack) => m_funcCallBack = funcCallBack;

    /// <summary>Lets the replay and the pages be pressed only while recording is on, and a replay only if there is one.</summary>
    public void RefreshReplayButton()
    {
        if (s_task_PopUp_EveryplaySetting == null) return;
        bool isOn = keluSaveData.GET_SAVE_EVERYPLAY_ON();
        _canReplay = isOn && (keluEveryPlay.IsHaveRecordingGame() || keluEveryPlay.IsRecording());
        Allow(s_RecordButtonTask, _canReplay);
        Allow(s_EveryplaySiteButtonTask, isOn);
        if (_canReplay && !_MenuSystem.IS_EVERYPLAY_WATCHPLAY()) s_RecordButtonTask.SetButtonAnimAction_Direct();
        else s_RecordButtonTask.SetButtonAnimActionStop();
    }

    static void Allow(task_SpriteButton button, bool isAllowed)
    {
        if (isAllowed) button.SetButtonSE_Ex(BUTTON_SE_DEF.KETTEI, false);
        else button.SetButtonSE_Ex(BUTTON_SE_DEF.ERROR, false, defineApl.SE_TOUCH, defineApl.SE_CANCEL);
        // Only this keeps it from reporting its presses.
        button.m_eButton_SeNo = isAllowed ? BUTTON_SE_DEF.KETTEI : BUTTON_SE_DEF.ERROR;
        button.Content.Child(VeilName)!.Active = !isAllowed;
    }

    /// <summary>A place on the board, counted from its first button.</summary>
    Vector3 Place(float upright, float level) => s_Type == TATE ? new(0, upright, -2) : new(level, 0, -2);

    void AddButtons(SceneObject? darkness, Vector3 popUpPlace)
    {
        var size = s_Type == TATE ? new Vector2(Breadth, Length) : new Vector2(Length, Breadth);
        Ui.Image(s_BaseObj, UiSprites.Card(size.X, size.Y, Slabs.Pink, corner: 40)).Object.At(0, s_Type == TATE ? -24 : 0, -1);
        s_task_PopUp_EveryplaySetting =
            task_PopUp_EveryplaySetting.SetInit(s_BaseObj, darkness, Place(60, -90), popUpPlace);
        s_RecordButtonTask = Button(Symbol.Play, "Replay", Place(-25, 0));
        s_EveryplaySiteButtonTask = Button(null, "RecordingSite", Place(-100, 90));
        RefreshReplayButton();
        StartRoutine(Run());
    }

    task_SpriteButton Button(Symbol? symbol, string name, Vector3 place)
    {
        const float Diameter = 62;
        var button = symbol is { } sign
            ? Buttons.Round(s_BaseObj, sign, diameter: Diameter, colors: Slabs.Primary, name: name)
            : Buttons.Tile(s_BaseObj, name, Diameter, Diameter, colors: Slabs.White, corner: Diameter / 2);
        if (symbol is null) Ui.Picture(button.Content, "globe_with_meridians", 46);
        Ui.Image(button.Content, UiSprites.Flat(Diameter, Diameter), name: VeilName).Color = Veil;
        button.Object.At(place);
        return button.Shown();
    }

    void AddLink()
    {
        var link = s_EveryplaySiteButtonTask =
            Buttons.Tile(s_BaseObj, "RecordingSite", Length, Breadth, colors: Slabs.Pink, corner: 40).Shown();
        Ui.Picture(link.Content, "globe_with_meridians", 60, -90);
        link.Captioned(eKELU_TEXT.EVE_GAMEPLAYER_REPLAY_VIDEOS, size: 26, width: Length - 110);
        link.GetFontText()!.SetPosition(new(34, 2, -1));
        StartRoutine(FollowLink());
    }

    IEnumerator<Wait> FollowLink()
    {
        while (true)
        {
            yield return Wait.Until(s_EveryplaySiteButtonTask.IsButtonTouch);
            qzWebDisp.OpenWebBrowserSNS(WEBDISP_PAGE._EVERYPLAY);
            yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Run()
    {
        while (true)
        {
            yield return Wait.Frame;
            if (CheckPopUpAnim()) yield return Wait.For(StartRoutine(ShowSettings()));
            else if (_canReplay && s_RecordButtonTask.IsButtonTouch()) yield return Wait.For(StartRoutine(Replay()));
            else if (s_EveryplaySiteButtonTask.IsButtonTouch()) yield return Wait.For(StartRoutine(ShowSite()));
        }
    }

    IEnumerator<Wait> ShowSettings()
    {
        (_isInSettings, _hasScreen) = (true, false);
        // Another board may open first.
        yield return Wait.Until(() => _hasScreen);
        SetOut();
        yield return FrameCounter.Frames(EVERYPLAY_BOARD_FADE_CNT);
        s_task_PopUp_EveryplaySetting!.SetStartPopUp();
        yield return Wait.Until(() => !s_task_PopUp_EveryplaySetting.CheckPopUpIn());
        RefreshReplayButton();
        SetIn();
        _isInSettings = false;
    }

    IEnumerator<Wait> Replay()
    {
        task_Everyplay.StopEveryplay();
        task_Everyplay.Set_PlayLastRecording();
        s_RecordButtonTask.SetButtonAnimActionStop();
        yield return FrameCounter.Frames(LAST_RECORDING_CALLBACK_CNT);
        // The mark of the last recording leaves just as long, and makes way for the next.
        yield return Wait.Frame;
        m_funcCallBack?.Invoke();
    }

    /// <summary>Nothing is recorded while the player looks at the pages outside the game.</summary>
    IEnumerator<Wait> ShowSite()
    {
        if (!keluSaveData.GET_SAVE_EVERYPLAY_ON()) yield break;
        bool wasRecording = keluEveryPlay.IsRecording();
        if (wasRecording) keluEveryPlay.PauseRecording();
        task_Everyplay.Set_Show();
        if (!wasRecording) yield break;
        yield return Wait.For(StartRoutine(OutsidePage.WaitForReturn()));
        keluEveryPlay.ResumeRecording();
    }

    void Scale(bool isIn)
    {
        _isIn = isIn;
        s_BaseObj.Active = true;
        if (s_EveryplayBoardTask != null) s_EveryplayBoardTask.ReleaseTask(restore: true);
        s_EveryplayBoardTask = task_CellFade.EntryTask(s_BaseObj, eCELLFADE_TYPE.SCALE,
            isIn ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT, EVERYPLAY_BOARD_FADE_CNT, useBase: true);
    }

    void SetTouch(bool on)
    {
        if (!_hasStarted) return;
        s_EveryplaySiteButtonTask.SetButtonTouchOn(on);
        if (s_task_PopUp_EveryplaySetting == null) return;
        s_RecordButtonTask.SetButtonTouchOn(on);
        s_task_PopUp_EveryplaySetting.SetButtonTouchOn(on);
    }
}
