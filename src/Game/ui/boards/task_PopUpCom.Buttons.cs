namespace Kelu.Game;

public sealed partial class task_PopUpCom
{
    sealed class ExtraButton(task_SpriteButton button)
    {
        public readonly task_SpriteButton Button = button;
        public bool s_EX_Push;
        public bool s_EX_Touching;
        public float s_EX_PushCnt;
    }

    /// <summary>How long an extra button is held before it repeats.</summary>
    static readonly float BUTTON_LOOP_START_CNT = qzSysDef.qzCHG_FPS60(30);

    // How long a tap anywhere does not count: after the opening, and after a button was held.
    static readonly float FIRST_OPEN_TOUCH_START_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly float RESTART_CNT = qzSysDef.qzCHG_FPS60(10);

    readonly List<ExtraButton> p_ExButtonTask = [];
    task_SpriteButton? p_OKButtonTask;
    task_SpriteButton? p_CancelButtonTask;
    float s_TouchStartCnt;
    bool s_OK_Push;
    bool s_Cancel_Push;
    bool s_ButtonFlag;
    bool s_EscOFF;
    bool _isBackKeyStruck;

    int ButtonCount => p_ExButtonTask.Count + (p_OKButtonTask == null ? 0 : 1) + (p_CancelButtonTask == null ? 0 : 1);

    public static void SetOKButton(SceneObject? in_Obj, task_SpriteButton? in_ButtonTask) =>
        GetTask(in_Obj)?.p_OKButtonTask = Off(in_ButtonTask);

    public static void SetCancelButton(SceneObject? in_Obj, task_SpriteButton? in_ButtonTask) =>
        GetTask(in_Obj)?.p_CancelButtonTask = Off(in_ButtonTask);

    /// <summary>Adds an extra button and returns its number.</summary>
    public static int SetExButton(SceneObject? in_Obj, task_SpriteButton in_ButtonTask)
    {
        if (GetTask(in_Obj) is not { } popUp) return 0;
        popUp.p_ExButtonTask.Add(new(Off(in_ButtonTask)!));
        return popUp.p_ExButtonTask.Count - 1;
    }

    /// <summary>Destroys an extra button; the numbers of the later ones go down by one.</summary>
    public static void ReleaseExButton(SceneObject? in_Obj, int in_EXNo)
    {
        if (Extra(in_Obj, in_EXNo) is not { } extra) return;
        extra.Button.ReleaseSpriteButton();
        GetTask(in_Obj)!.p_ExButtonTask.Remove(extra);
    }

    public static task_SpriteButton? GetExButton(SceneObject? in_Obj, int in_EXNo) => Extra(in_Obj, in_EXNo)?.Button;

    public static int GetExNum(SceneObject? in_Obj) => GetTask(in_Obj)?.p_ExButtonTask.Count ?? 0;

    /// <summary>Leaves the back key to the screen, or to a button that has been given it.</summary>
    public static void SetEscOFF(SceneObject? in_Obj) => GetTask(in_Obj)?.s_EscOFF = true;

    public static void SetEscON(SceneObject? in_Obj)
    {
        GetTask(in_Obj)?.s_EscOFF = false;
        if (CheckWait(in_Obj)) GetTask(in_Obj)!.GiveBackKey();
    }

    public static void SetButtonON(SceneObject? in_Obj) => GetTask(in_Obj)?.SwitchButtons(on: true);

    public static void SetButtonOFF(SceneObject? in_Obj) => GetTask(in_Obj)?.SwitchButtons(on: false);

    public static void SetCancelButtonOFF(SceneObject? in_Obj) => Off(GetTask(in_Obj)?.p_CancelButtonTask);

    /// <summary>Gives all extra buttons the sound of a refusal.</summary>
    public static void SetButtonSE_Ex(SceneObject? in_Obj) => GetTask(in_Obj)?.p_ExButtonTask.ForEach(static extra =>
        extra.Button.SetButtonSE_Ex(BUTTON_SE_DEF.ERROR, false, SE.SE_NONE, SE.SE_HOTDOG_SAUSAGE_OCHIRU));

    public static void SetAutoPushCancel(SceneObject? in_Obj) => GetTask(in_Obj)?.s_Cancel_Push = true;

    public static bool CheckOKButtonExist(SceneObject? in_Obj) => GetTask(in_Obj)?.p_OKButtonTask != null;

    public static bool CheckButtonPlural(SceneObject? in_Obj) => GetTask(in_Obj)?.ButtonCount > 1;

    public static bool CheckPushOK(SceneObject? in_Obj) => GetTask(in_Obj) is { s_OK_Push: true };

    public static bool CheckPushCancel(SceneObject? in_Obj) => GetTask(in_Obj) is { s_Cancel_Push: true };

    public static bool CheckPushEx(SceneObject? in_Obj, int in_ButtonNo) => Extra(in_Obj, in_ButtonNo) is { s_EX_Push: true };

    /// <summary>Whether the player has answered: by any button or, where there is no choice, by a tap anywhere.</summary>
    public static bool CheckPush(SceneObject? in_Obj) =>
        GetTask(in_Obj) is not { s_MoveFlag: not MOVE_POP_UP_COM.END, s_OK_Push: false, s_Cancel_Push: false } popUp
        || popUp.p_ExButtonTask.Exists(static extra => extra.s_EX_Push)
        || popUp.WasTappedAnywhere();

    /// <summary>
    /// For plus and minus buttons: true when the button goes down, and in every frame once it has been held a while.
    /// </summary>
    public static bool CheckTouchingEx(SceneObject? in_Obj, int in_ButtonNo)
    {
        if (Extra(in_Obj, in_ButtonNo) is not { } extra) return false;
        if (extra.s_EX_Touching) return extra.s_EX_PushCnt >= BUTTON_LOOP_START_CNT;
        extra.s_EX_PushCnt = 0;
        return extra.s_EX_Touching = extra.Button.IsButtonTouch_Select();
    }

    /// <summary>Forgets all pushes and lets the buttons take new ones. It always returns false.</summary>
    public static bool ResetPush(SceneObject? in_Obj)
    {
        if (GetTask(in_Obj) is not { } popUp) return false;
        popUp.s_OK_Push = popUp.s_Cancel_Push = false;
        foreach (var extra in popUp.p_ExButtonTask)
            (extra.s_EX_Push, extra.s_EX_Touching, extra.s_EX_PushCnt) = (false, false, 0);
        popUp.ForEachButton(static button => button.RestartButton());
        popUp.s_TouchStartCnt = RESTART_CNT;
        return false;
    }

    static ExtraButton? Extra(SceneObject? root, int number) => GetTask(root)?.p_ExButtonTask.ElementAtOrDefault(number);

    static task_SpriteButton? Off(task_SpriteButton? button)
    {
        button?.SetButtonTouchOn(false);
        return button;
    }

    bool WasTappedAnywhere() =>
        ButtonCount <= 1 && s_ButtonFlag && s_TouchStartCnt <= 0 && s_MoveFlag == MOVE_POP_UP_COM.WAIT
        && (!qzInput.GetTpDat().m_bTouchOn && qzInput.GetTpDatBf().m_bTouchOn || _isBackKeyStruck);

    void GiveBackKey() => (p_CancelButtonTask != null ? p_CancelButtonTask : p_OKButtonTask)?.SetEscKeyOn();

    void SwitchButtons(bool on)
    {
        s_ButtonFlag = on;
        ForEachButton(on ? static button => button.SetButtonTouchOn(true) : static button => button.SetButtonTouchOn(false));
    }

    void ForEachButton(Action<task_SpriteButton> act)
    {
        foreach (var extra in p_ExButtonTask) act(extra.Button);
        if (p_OKButtonTask != null) act(p_OKButtonTask);
        if (p_CancelButtonTask != null) act(p_CancelButtonTask);
    }

    void ReadButtons()
    {
        s_OK_Push |= WasPushed(p_OKButtonTask);
        s_Cancel_Push |= WasPushed(p_CancelButtonTask);
        foreach (var extra in p_ExButtonTask)
        {
            extra.s_EX_Push |= WasPushed(extra.Button);
            extra.s_EX_Touching &= extra.Button.IsButtonTouch_Select();
            extra.s_EX_PushCnt = extra.s_EX_Touching
                ? Math.Min(extra.s_EX_PushCnt + qzSysDef.qzCOUNT_UP(), BUTTON_LOOP_START_CNT)
                : 0;
        }
    }

    bool WasPushed(task_SpriteButton? button)
    {
        if (button == null) return false;
        if (button.IsButtonTouch_Select()) s_TouchStartCnt = RESTART_CNT;
        return button.IsButtonTouch();
    }
}
