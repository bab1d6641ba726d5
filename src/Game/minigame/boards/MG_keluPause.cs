namespace Kelu.Game;

/// <summary>
/// The pause button and the board that it opens: resume and, in a challenge or in practice, exit. The back key and losing
/// the focus open it too.
/// </summary>
public sealed class MG_keluPause : Component
{
    /// <summary>The least that a frame counts for what moves during a pause.</summary>
    public const float PLUS_CNT_MIN_LIMIT = 0.02f;

    enum PAUSE_MOVE { START_CHECK, IN_ANIM, IN_WAIT, OUT_ANIM, ALL_OUT_ANIM, NONE, EXIT_ANIM, EXIT_END }

    const float PAUSE_ANIM_CNT = 20, ALL_OUT_ANIM_CNT = 20, EXIT_END_CNT = 20;
    const float SET_X = -28, SET_Y = 28, SET_Z = 0;
    const float SIZE_RATIO_LARGE = 1.2f, SIZE_RATIO_BASE = 1;
    const float VeilStrength = 0.45f;
    const int Resume = 0, Exit = 1;

    static readonly Vector3 BOAD_SIZE_MAX = new(2, 2, 1), EXIT_BUTTON_SIZE = new(2, 2, 1);
    static readonly Vector3[] BUTTON_POS = [new(0, 0, -20), new(-60, -60, -1)];

    public SceneObject p_StartButtonData = null!;

    /// <summary>Resume and exit.</summary>
    public SceneObject[] p_PauseButtonData = [];

    public SceneObject p_AnchorTopLeft = null!;

    /// <summary>Dims the game behind the open board.</summary>
    public SpriteRenderer Veil = null!;

    readonly task_SpriteButton?[] s_ButtonTask = new task_SpriteButton?[2];
    task_SpriteButton s_StartButtonTask = null!;
    SceneObject s_BoardBaseObj = null!, s_AnchorTopLeft = null!;
    PAUSE_MOVE s_MoveFlag;
    float s_Cnt;
    bool m_bForcePause, _makesWayForPause;

    /// <summary>The board's size as a share of its full one: now, and when it began to close for good.</summary>
    float _openness, s_BoardSize;

    static bool HasExit => keluGameInfo.CHK_MENU_MODE_CHALLENGE() || keluGameInfo.CHK_MENU_MODE_PRACTICE();

    public static void LoadSE() => SoundManager.loadSE(SE.SE_PAUSE_ON, SE.SE_JYOUCHU_CANCEL);

    public static MG_keluPause SetInit(SceneObject prefab, SceneObject? objOya)
    {
        var board = prefab.Copy(objOya).At(Vector3.Zero).Get<MG_keluPause>()!;
        board.s_StartButtonTask = MakeButton(board.p_StartButtonData, board.Object, new(SET_X, SET_Y, SET_Z));
        qzInput.SetPauseButton(board.GetStartButtonObj());
        return board;
    }

    public static void StopPause_MG()
    {
        keluEveryPlay.PauseRecording();
        qzSystem.StopPause();
        SDKManager.ShowInterstitial("pause", null);
    }

    public static void ResumePause_MG()
    {
        qzSystem.ResumePause();
        keluEveryPlay.ResumeRecording();
    }

    /// <summary>What this frame counts in a pause, in which no game time passes.</summary>
    public static float GetPausePlusCnt() => MathF.Max(qzSysDef.qzUNSCALED_COUNT_UP(), PLUS_CNT_MIN_LIMIT);

    public SceneObject GetStartButtonObj() => s_StartButtonTask.Object;

    public void SetForcePause() => m_bForcePause = true;

    /// <summary>Takes board and button away, until <see cref="ResetOpen"/>.</summary>
    public void SetClose(bool makesWayForPause)
    {
        if (qzSystem.s_bStopGame) qzSystem.ResumePause();
        SetBoardTouch(false);
        foreach (var button in s_ButtonTask) button?.SetButtonAnimOut();
        s_StartButtonTask.SetButtonTouchOn(false);
        s_StartButtonTask.SetButtonAnimOut();
        (s_Cnt, _makesWayForPause, s_BoardSize, s_MoveFlag) = (0, makesWayForPause, _openness, PAUSE_MOVE.ALL_OUT_ANIM);
    }

    public void ResetOpen()
    {
        if (s_MoveFlag is not (PAUSE_MOVE.ALL_OUT_ANIM or PAUSE_MOVE.NONE))
        {
            qzDebug.Report("The pause board is not closed.");
            return;
        }
        ScalePauseButton(1);
        s_StartButtonTask.SetButtonAnimIn();
        (s_Cnt, s_MoveFlag) = (0, WaitForNextPause());
    }

    protected override void OnCreated()
    {
        s_BoardBaseObj = LastLayer.Group("PauseBoardBasePrefab");
        s_AnchorTopLeft = p_AnchorTopLeft.Copy();
    }

    protected override void OnStarted()
    {
        s_StartButtonTask.SetButtonAnimIn();
        s_StartButtonTask.SetButtonTouchOn(true);
    }

    protected override void OnUpdate()
    {
        bool back = BackKey.IsFor(this);
        if (s_MoveFlag == PAUSE_MOVE.START_CHECK) m_bForcePause |= back || s_StartButtonTask.IsButtonTouch();
        s_MoveFlag = s_MoveFlag switch
        {
            // A pause would freeze the curtain over the board, and a curtain that is opening can't be asked to close.
            PAUSE_MOVE.START_CHECK when m_bForcePause && _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN => Open(),
            PAUSE_MOVE.IN_ANIM => PopIn(),
            PAUSE_MOVE.IN_WAIT when IsPressed(Resume) => CloseByClick(),
            PAUSE_MOVE.IN_WAIT when back => Close(),
            PAUSE_MOVE.IN_WAIT when IsPressed(Exit) => BeginExit(),
            PAUSE_MOVE.OUT_ANIM => PopOut(),
            PAUSE_MOVE.ALL_OUT_ANIM => ShrinkAll(),
            PAUSE_MOVE.EXIT_ANIM => WaitForCurtain(),
            _ => s_MoveFlag,
        };
    }

    static task_SpriteButton MakeButton(SceneObject template, SceneObject parent, Vector3 position)
    {
        var button = task_SpriteButton.EntrySpriteButton(template, parent, position, Vector3.One);
        button.SetPauseUseOn(true);
        return button;
    }

    /// <summary>From 0 up past 1 and back to it.</summary>
    static float Pop(float share) =>
        float.Lerp(share <= 0.5f ? 0 : SIZE_RATIO_BASE, SIZE_RATIO_LARGE, Maths.Sin(180 * share));

    bool IsPressed(int button) => s_ButtonTask[button]?.IsButtonTouch() ?? false;

    /// <summary>The share of an animation that is over after this frame.</summary>
    float Advance(float step, float frames) => (s_Cnt = MathF.Min(s_Cnt + step, frames)) / frames;

    void SetBoardTouch(bool on)
    {
        foreach (var button in s_ButtonTask) button?.SetButtonTouchOn(on);
    }

    void ScalePauseButton(float size) => s_StartButtonTask.Object.Scaled(size, size, 1);

    void ScaleBoard(float size)
    {
        _openness = size;
        s_BoardBaseObj.LocalScale = (BOAD_SIZE_MAX * size).WithZ(1);
        s_ButtonTask[Exit]?.Object.LocalScale = (EXIT_BUTTON_SIZE * size).WithZ(1);
        Veil.Color = Veil.Color.WithAlpha(VeilStrength * MathF.Min(size, 1));
        Veil.Enabled = size > 0;
    }

    PAUSE_MOVE Open()
    {
        s_StartButtonTask.SetButtonTouchOn(false);
        s_Cnt = 0;
        s_BoardBaseObj.LocalScale = Vector3.One;
        s_ButtonTask[Resume] = MakeButton(p_PauseButtonData[Resume], s_BoardBaseObj, BUTTON_POS[Resume]);
        s_ButtonTask[Exit] = HasExit ? MakeButton(p_PauseButtonData[Exit], s_AnchorTopLeft, BUTTON_POS[Exit]) : null;
        s_ButtonTask[Exit]?.SetAutoZOFF();
        foreach (var button in s_ButtonTask) button?.SetDef_Open(true);
        ScaleBoard(0);
        StopPause_MG();
        SoundManager.playSEone(SE.SE_PAUSE_ON);
        return PAUSE_MOVE.IN_ANIM;
    }

    PAUSE_MOVE PopIn()
    {
        float share = Advance(GetPausePlusCnt(), PAUSE_ANIM_CNT);
        ScaleBoard(Pop(share));
        ScalePauseButton(1 - share);
        if (share < 1) return PAUSE_MOVE.IN_ANIM;
        SetBoardTouch(true);
        return PAUSE_MOVE.IN_WAIT;
    }

    PAUSE_MOVE CloseByClick()
    {
        // While it shrinks it takes the second click of a double-click, which the game would take for an answer.
        qzInput.SetPauseButton(GetStartButtonObj(), s_ButtonTask[Resume]!.Object);
        return Close();
    }

    PAUSE_MOVE Close()
    {
        // Who leaves the window from now on, while the board still shrinks, needs another pause.
        (s_Cnt, m_bForcePause) = (0, false);
        ResumePause_MG();
        SoundManager.playSEone(SE.SE_JYOUCHU_CANCEL);
        SetBoardTouch(false);
        return PAUSE_MOVE.OUT_ANIM;
    }

    PAUSE_MOVE PopOut()
    {
        float share = Advance(qzSysDef.qzCOUNT_UP(), PAUSE_ANIM_CNT);
        ScaleBoard(1 - share);
        ScalePauseButton(Pop(share));
        return share < 1 ? PAUSE_MOVE.OUT_ANIM : WaitForNextPause();
    }

    PAUSE_MOVE WaitForNextPause()
    {
        ScaleBoard(0);
        foreach (var button in s_ButtonTask) button?.ReleaseSpriteButton();
        Array.Clear(s_ButtonTask);
        s_StartButtonTask.SetButtonTouchOn(true);
        qzInput.SetPauseButton(GetStartButtonObj());
        return PAUSE_MOVE.START_CHECK;
    }

    PAUSE_MOVE ShrinkAll()
    {
        float left = 1 - Advance(_makesWayForPause ? GetPausePlusCnt() : qzSysDef.qzCOUNT_UP(), ALL_OUT_ANIM_CNT);
        if (_makesWayForPause) ScalePauseButton(left);
        ScaleBoard(s_BoardSize * left);
        return left > 0 ? PAUSE_MOVE.ALL_OUT_ANIM : PAUSE_MOVE.NONE;
    }

    PAUSE_MOVE BeginExit()
    {
        s_Cnt = 0;
        SetBoardTouch(false);
        s_ButtonTask[Resume]!.GetObj_Off()!.LocalPosition = Vector3.Zero;
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        return PAUSE_MOVE.EXIT_ANIM;
    }

    PAUSE_MOVE WaitForCurtain()
    {
        if (Advance(GetPausePlusCnt(), EXIT_END_CNT) < 1 || _MenuSystem.GET_CURTAIN_STATUS() != CURTAIN_MODE.CLOSE)
            return PAUSE_MOVE.EXIT_ANIM;
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.END);
        m_bForcePause = false;
        return PAUSE_MOVE.EXIT_END;
    }
}
