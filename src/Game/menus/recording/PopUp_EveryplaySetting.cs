/*
 * Runs the pop-up for the recording settings on top of task_PopUpCom, which reports the presses of
 * OK, cancel and the switch. The choices live in s_SwitchFlag and s_NowStatus, loaded in OnCreated
 * and written back only by Save, so cancelling drops them. Run polls for presses and hands them to
 * Flip or Choose, each of which redraws with SetStatusDisp. A status other than NONE implies that
 * the switch is on; Flip and SetStatusDisp keep that true between them.
 */
using static Kelu.Game.EVERY_PLAY_STATUS;

namespace Kelu.Game;

/// <summary>
/// The settings of the recording: on or off, and with which commentary. They count once the player has confirmed them. A voice
/// needs the microphone, for which the player is asked first.
/// </summary>
public sealed class PopUp_EveryplaySetting : Component
{
    /// <summary>Who hasn't answered about the microphone by then has declined.</summary>
    const float SecondsForMicrophone = 60;

    public task_SpriteButton OKButton = null!, CancelButton = null!;
    public task_SwitchButton Switch = null!;
    public task_EveryplayButton s_EveryplayButton = null!;
    public qzFontText s_ExpTitleFont = null!;

    /// <summary>By the kind of commentary: the buttons of those that can be chosen, and what marks the one that is.</summary>
    public task_SpriteButton[] s_OffButtonList = [];
    public SceneObject[] s_OnButtonList = [];

    /// <summary>
    /// Two reasons for silence are kept apart: s_bSetTouchOFF is the owner's, s_bLocalTouchOFF
    /// holds while the microphone is asked for. s_bFirstCheckFlag is set once that question has
    /// ended.
    /// </summary>
    bool s_SwitchFlag, s_bSetTouchOFF, s_bLocalTouchOFF, s_bFirstCheckFlag;
    EVERY_PLAY_STATUS s_NowStatus;
    int _switchNumber;

    public static SceneObject Template => UiTemplates.Of<PopUp_EveryplaySetting>();

    public static SceneObject SetInit(SceneObject in_Data, SceneObject? in_OyaObj, Vector3 in_Pos) =>
        Placing.Copy<PopUp_EveryplaySetting>(in_Data, in_OyaObj, in_Pos).Object;

    /// <summary>Lets the owner silence the pop-up.</summary>
    public void SetButtonTouchOn(bool in_Flag)
    {
        s_bSetTouchOFF = !in_Flag;
        if (!in_Flag) SetButtonOFF();
        else if (!s_bLocalTouchOFF && task_PopUpCom.CheckWait(Object)) SetButtonON();
    }

    protected override void OnCreated()
    {
        task_PopUpCom.AddInit(Object);
        (s_SwitchFlag, s_NowStatus) = (keluSaveData.GET_SAVE_EVERYPLAY_ON(), keluSaveData.GET_SAVE_EVERYPLAY_STATUS());
    }

    protected override void OnStarted()
    {
        task_PopUpCom.SetOKButton(Object, OKButton);
        task_PopUpCom.SetCancelButton(Object, CancelButton);
        _switchNumber = task_PopUpCom.SetExButton(Object, Switch.m_sprtBtn);
        // The icon has to show the unsaved choice, not the saved one that it would follow by
        // itself.
        s_EveryplayButton.SetManualChangeFlag();
        SetStatusDisp();
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        StartRoutine(Run());
    }

    IEnumerator<Wait> Run()
    {
        yield return Wait.Until(() => task_PopUpCom.CheckWait(Object));
        SetButtonON();
        while (!task_PopUpCom.CheckPushCancel(Object) && !task_PopUpCom.CheckPushOK(Object))
        {
            // The index found is taken as the status, so s_OffButtonList must be in the order of
            // EVERY_PLAY_STATUS; -1 means no press.
            if (task_PopUpCom.CheckPushEx(Object, _switchNumber)) Flip();
            else if (Array.FindIndex(s_OffButtonList, static button => button.IsButtonTouch()) is var kind and >= 0)
                yield return Wait.For(StartRoutine(Choose((EVERY_PLAY_STATUS)kind)));
            yield return Wait.Frame;
        }
        SetButtonOFF();
        if (!task_PopUpCom.CheckPushCancel(Object)) Save();
        task_PopUpCom.SetOut(Object);
    }

    void Flip()
    {
        s_SwitchFlag = !s_SwitchFlag;
        // Otherwise SetStatusDisp would switch the recording on again at once because of the
        // commentary.
        if (!s_SwitchFlag) s_NowStatus = NONE;
        SetStatusDisp();
        task_PopUpCom.ResetPush(Object);
    }

    IEnumerator<Wait> Choose(EVERY_PLAY_STATUS kind)
    {
        if (kind != NONE)
        {
            // Is set before the wait, so that SetButtonTouchOn(true) from the owner can't wake the
            // buttons during the question.
            s_bLocalTouchOFF = true;
            SetButtonOFF();
            keluEveryPlay.GrantForMicrophone();
            float start = Time.Now;
            yield return Wait.Until(() => keluEveryPlay.IsGrantForMicrophoneEnd() || Time.Now > start + SecondsForMicrophone);
            (s_bFirstCheckFlag, s_bLocalTouchOFF) = (true, false);
            SetButtonON();
        }
        // Without a microphone the earlier choice stays, whether the player declined or the time
        // ran out.
        if (kind == NONE || keluEveryPlay.IsMicrophoneEnabled()) s_NowStatus = kind;
        SetStatusDisp();
    }

    void Save()
    {
        // Compares before the two setters run, as afterwards there would be no difference left to
        // ask a save for.
        if ((s_SwitchFlag, s_NowStatus) != (keluSaveData.GET_SAVE_EVERYPLAY_ON(), keluSaveData.GET_SAVE_EVERYPLAY_STATUS()))
            _MenuSystem.SET_MM_SAVE_ON();
        keluSaveData.SET_SAVE_EVERYPLAY_ON(s_SwitchFlag);
        keluSaveData.SET_SAVE_EVERYPLAY_STATUS(s_NowStatus);
    }

    /// <summary>Shows what is chosen. A commentary switches the recording on.</summary>
    void SetStatusDisp()
    {
        for (var kind = NONE; kind < MAX; kind++)
        {
            s_OnButtonList[(int)kind].Active = kind == s_NowStatus;
            s_OffButtonList[(int)kind].Object.Active = kind != s_NowStatus;
        }
        s_SwitchFlag |= s_NowStatus != NONE;
        // The hint about the permission needs both a question that has ended and a microphone that
        // is still off; before any question EVE_NOT_SAVE shows.
        s_ExpTitleFont.SetText(keluTextTable.Get(s_NowStatus switch
        {
            FACE => eKELU_TEXT.EVE_FACECAMERA_SAVE,
            MIK => eKELU_TEXT.EVE_SOUND_SAVE,
            _ => s_bFirstCheckFlag && !keluEveryPlay.IsMicrophoneEnabled() ? eKELU_TEXT.EVE_MIK_PARMISSON
                : eKELU_TEXT.EVE_NOT_SAVE,
        }));
        Switch.setSwitch(s_SwitchFlag);
        s_EveryplayButton.SetEveryplayOnDisp(s_SwitchFlag);
    }

    void SetButtonON()
    {
        // Choose calls this after its wait, and the owner may have silenced the pop-up meanwhile.
        if (s_bSetTouchOFF) return;
        task_PopUpCom.SetButtonON(Object);
        foreach (var button in s_OffButtonList) button.SetButtonTouchOn(true);
    }

    void SetButtonOFF()
    {
        task_PopUpCom.SetButtonOFF(Object);
        foreach (var button in s_OffButtonList) button.SetButtonTouchOn(false);
    }
}
