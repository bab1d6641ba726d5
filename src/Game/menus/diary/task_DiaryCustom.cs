using static Kelu.Game.MOVE_DIARY_CUSTOM;

namespace Kelu.Game;

/// <summary>What the player is doing with the decoration.</summary>
public enum MOVE_DIARY_CUSTOM { INIT, PAINT_TOUCH_CHECK, PAINT, SEAL_TOUCH_CHECK, SEAL_SELECT, SEAL_MOVE, ALL_OUT }

/// <summary>
/// Lets the player paint over a finished dish and put stickers ("seals") on it. Three sliding boards hold the buttons. The
/// diary places it at once, the recipe's result when the player asks for it; nothing of it outlives their scene.
/// </summary>
public sealed partial class task_DiaryCustom : Component
{
    static readonly float INIT_WAIT_CNT = qzSysDef.qzCHG_FPS60(1);

    /// <summary>The left, the right and the bottom one.</summary>
    public SceneObject[] p_BoardData = [];

    /// <summary>They follow the screen's edges.</summary>
    public SceneObject p_LeftBaseObj = null!, p_RightBaseObj = null!;

    public SceneObject p_MenuParentBaseObj = null!;

    MOVE_DIARY_CUSTOM s_MoveFlag, s_PreMoveFlag;
    task_DiaryCustomBoard[] s_BoardTask = [];
    Camera? s_2DComCamera;
    float s_InitCnt;
    bool s_DispOFFFlag, s_CommandOFFFlag, s_NowButtonOnFlag, s_PreButtonOnFlag;

    task_DiaryCustomBoard LeftBoard => s_BoardTask[0];

    task_DiaryCustomBoard RightBoard => s_BoardTask[1];

    task_DiaryCustomBoard BottomBoard => s_BoardTask[2];

    public static task_DiaryCustom SetInit(SceneObject in_DataObj, SceneObject in_OyaObj) =>
        Placing.Copy<task_DiaryCustom>(in_DataObj, in_OyaObj);

    public void SetMenuDispOFF()
    {
        if (s_MoveFlag == ALL_OUT || s_DispOFFFlag) return;
        s_DispOFFFlag = true;
        LetGo();
        p_MenuParentBaseObj.Active = false;
    }

    public void SetMenuDispON()
    {
        if (!s_DispOFFFlag) return;
        s_DispOFFFlag = false;
        p_MenuParentBaseObj.Active = true;
    }

    /// <summary>Takes no more touches until <see cref="SetMenuCommandON"/>.</summary>
    public void SetMenuCommandOFF()
    {
        if (s_CommandOFFFlag) return;
        s_CommandOFFFlag = true;
        LetGo();
        s_PreButtonOnFlag = s_NowButtonOnFlag;
        SetButtonOFF();
    }

    public void SetMenuCommandON()
    {
        if (!s_CommandOFFFlag) return;
        s_CommandOFFFlag = false;
        if (s_PreButtonOnFlag) SetButtonON();
    }

    /// <summary>Clears the boards away, and leaves the decorated dish.</summary>
    public void SetMenuOutAll()
    {
        if (s_MoveFlag == ALL_OUT) return;
        LetGo();
        foreach (var board in s_BoardTask) board.SetAllOutAnim();
        _words.Active = false;
        (s_PreMoveFlag, s_MoveFlag) = (s_MoveFlag, ALL_OUT);
    }

    public void SetMenuReturn()
    {
        if (s_MoveFlag != ALL_OUT) return;
        _words.Active = true;
        if (s_PreMoveFlag is SEAL_TOUCH_CHECK or SEAL_SELECT) SwitchToStickers();
        else SwitchToPaint();
    }

    /// <summary>Whether the boards are at rest.</summary>
    public bool CheckReleaseOKTiming() => s_BoardTask.All(static board => board.CheckWait());

    public int GetNowSealNum() => s_SealList.Count;

    public int GetNowLineDispNum() => s_SetLineDispNum;

    public bool CheckNowPlayLine() => s_MoveFlag == PAINT;

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        UpdatePaintLimit();
        if (s_CommandOFFFlag || s_DispOFFFlag) return;
        switch (s_MoveFlag)
        {
            case INIT: AwaitLayout(); break;
            case PAINT_TOUCH_CHECK when TakeTouch(s_SealSelectButton): ChangeMode(SwitchToStickers); break;
            case PAINT_TOUCH_CHECK: WatchPaintButtons(); break;
            case PAINT: Paint(); break;
            case SEAL_TOUCH_CHECK when TakeTouch(s_PaintSelectButton): ChangeMode(SwitchToPaint); break;
            case SEAL_TOUCH_CHECK: WatchStickerButtons(); break;
            case SEAL_MOVE: MoveSticker(); break;
        }
    }

    /// <summary>The place on the page that lies under a finger.</summary>
    static Vector2 PagePoint(Vector2 finger)
    {
        // The last 2D layer is mirrored, the page is not.
        var place = qzModel_Matrix.Get_ScreenTranse(finger.X, finger.Y);
        return new(-place.X, place.Y);
    }

    static void ChangeMode(Action change)
    {
        SoundManager.playSE(SE.MG02_BLOOM);
        change();
    }

    void SwitchToStickers()
    {
        s_MoveFlag = SEAL_TOUCH_CHECK;
        ShowStickerMode();
    }

    void SwitchToPaint()
    {
        s_MoveFlag = PAINT_TOUCH_CHECK;
        ShowPaintMode();
    }

    // The boards stay hidden until the screen's layout has moved them to its edges.
    void AwaitLayout()
    {
        s_InitCnt += qzSysDef.qzCOUNT_UP();
        bool isLaidOut = p_LeftBaseObj.LocalPosition != Vector3.Zero && p_RightBaseObj.LocalPosition != Vector3.Zero;
        if (!isLaidOut && s_InitCnt < INIT_WAIT_CNT) return;
        LeftBoard.Object.Active = RightBoard.Object.Active = true;
        s_AllOyaObj = Ui.Group(Object, "Line_AllOya");
        s_AllCircleOyaObj = Ui.Group(Object, "Circle_AllOya");
        s_MoveFlag = SEAL_TOUCH_CHECK;
        SetButtonON();
    }

    void LetGo()
    {
        Deselect();
        RemoveTouchMarker();
    }

    void SetButtonOFF()
    {
        foreach (var tool in s_SealCustomButtonObj) tool.SetButtonTouchOn(false);
        s_ResetButtonTask.SetButtonTouchOn(false);
        foreach (var board in s_BoardTask) board.SetButtonOff();
        s_NowButtonOnFlag = false;
    }

    void SetButtonON()
    {
        if (s_MoveFlag is SEAL_TOUCH_CHECK or SEAL_MOVE) RefreshTools();
        s_ResetButtonTask.SetButtonTouchOn(true);
        foreach (var board in s_BoardTask) board.SetButtonOn();
        s_NowButtonOnFlag = true;
    }

    bool IsTouched(SceneObject piece) => qzCommon.chkTPcellJust_Camera(piece, s_2DComCamera);

    /// <summary>Whether a button was touched in this frame; it then springs under the finger.</summary>
    bool TakeTouch(SceneObject button)
    {
        if (!IsTouched(button)) return false;
        Spring(button);
        return true;
    }

    /// <summary>The number of the button that was touched in this frame, or -1.</summary>
    int TouchedOf(SceneObject[] buttons)
    {
        for (int number = 0; number < buttons.Length; number++)
            if (IsTouched(buttons[number])) return number;
        return -1;
    }

    bool IsOnBoard()
    {
        foreach (var board in s_BoardTask)
            if (qzCommon.chkTPcell_Camera(board.Object, s_2DComCamera)) return true;
        return false;
    }
}
