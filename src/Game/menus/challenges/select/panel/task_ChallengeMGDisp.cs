using static Kelu.Game.MOVE_CHALLENGE_MG_DISP;

namespace Kelu.Game;

/// <summary>What the panel of a challenge is doing. NONE: the player has chosen, or it has closed.</summary>
public enum MOVE_CHALLENGE_MG_DISP { IN_ANIM, COMMAND, RESET_WAIT, OUT_ANIM, NONE }

/// <summary>
/// The panel of one challenge: its best scores and ranks, and the button that starts it for a coin. It starts nothing itself;
/// its owner asks what the player has chosen, and releases it.
/// </summary>
public sealed partial class task_ChallengeMGDisp : Component
{
    const float SIZE_RATIO_BASE = 1, SIZE_RATIO_LARGE = 1.2f, NoteSeconds = 3;

    static readonly float IN_ANIM_CNT = qzSysDef.qzCHG_FPS60(10), OUT_ANIM_CNT = qzSysDef.qzCHG_FPS60(10);

    /// <summary>Whether the player had the game when the panel opened.</summary>
    public bool s_OpenFlag;

    MOVE_CHALLENGE_MG_DISP s_MoveFlag;
    float s_Cnt;
    bool s_OKFlag, s_StoreFlag;

    public bool CheckOKEnd() => s_OKFlag && CheckEnd();

    public bool CheckStore() => s_StoreFlag && CheckEnd();

    public bool CheckReset() => s_MoveFlag == RESET_WAIT;

    public bool CheckEnd() => s_MoveFlag == NONE;

    public bool CheckNowAnim() => s_MoveFlag is not (COMMAND or NONE);

    public void SetStart() => SetTouch(true);

    public void SetStop() => SetTouch(false);

    /// <summary>Takes the fee.</summary>
    public void SetCoinAnim() => s_CoinTask.SetChangeAnim();

    public void SetOutAnim()
    {
        SetStop();
        (s_MoveFlag, s_Cnt) = (OUT_ANIM, 0);
    }

    /// <summary>Hands the panel back to the player.</summary>
    public void Restart()
    {
        foreach (var button in _buttons) Release(button);
        SetStart();
        (s_OKFlag, s_MoveFlag) = (false, COMMAND);
    }

    /// <summary>At once, as it takes its advert along, and the next panel may ask for one already.</summary>
    public void Release() => Object.DestroyAtOnce();

    protected override void OnUpdate()
    {
        switch (s_MoveFlag)
        {
            case IN_ANIM: PopIn(Advance(IN_ANIM_CNT)); break;
            case COMMAND: ReadButtons(); break;
            case OUT_ANIM: Shrink(Advance(OUT_ANIM_CNT)); break;
        }
    }

    protected override void OnDestroyed() => SDKManager.CloseNative();

    static void Release(task_SpriteButton button)
    {
        button.RestartButton();
        button.SetButtonTouch_DirectOnOff(false);
    }

    void SetTouch(bool on)
    {
        foreach (var button in _buttons) button.SetButtonTouchOn(on);
    }

    /// <summary>Counts one update of a motion of so many frames, and gives the share that is over.</summary>
    float Advance(float frames)
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        return s_Cnt / frames;
    }

    void PopIn(float done)
    {
        SetStop();
        float swing = Maths.Sin(180 * done);
        Scale(done <= 0.5f ? SIZE_RATIO_LARGE * swing : SIZE_RATIO_BASE + (SIZE_RATIO_LARGE - SIZE_RATIO_BASE) * swing);
        if (done < 1) return;
        if (s_LocateFlag) ShowContestMark();
        SetStart();
        s_MoveFlag = COMMAND;
    }

    void Shrink(float done)
    {
        Scale(done < 1 ? SIZE_RATIO_BASE * Maths.Sin(90 + 90 * done) : 0);
        if (done >= 1) s_MoveFlag = NONE;
    }

    void Scale(float ratio) => Object.Scaled(ratio, ratio, 1);

    void ReadButtons()
    {
        if (_close.IsButtonTouch()) SetOutAnim();
        else if (_reset != null && _reset.IsButtonTouch())
        {
            SetStop();
            s_MoveFlag = RESET_WAIT;
        }
        else if (_store != null && _store.IsButtonTouch())
        {
            (s_StoreFlag, s_MoveFlag) = (true, NONE);
            SDKManager.CloseNative();
        }
        else if (_start.IsButtonTouch()) Start();
    }

    void Start()
    {
        if (s_OpenFlag && s_CoinTask.CheckAnimOK_CoinNum())
        {
            (s_OKFlag, s_MoveFlag) = (true, NONE);
            return;
        }

        // A counter that can't be paid shakes and takes nothing.
        if (s_OpenFlag) s_CoinTask.SetChangeAnim();
        else task_QuestionTouchAnim.SetInit(s_LockObj!);
        Release(_start);
        StartRoutine(ShowNote());
    }

    IEnumerator<Wait> ShowNote()
    {
        _note.Active = true;
        yield return Wait.Seconds(NoteSeconds);
        _note.Active = false;
    }
}
