/*
 * Runs the sound settings pop-up as a state machine that OnUpdate moves on by at most one step a
 * frame. OnStarted notes the current volumes and mutes and shows them on the sliders; each step
 * method then returns the state for the next frame. Touches are taken in _WAIT_TOUCH, a grabbed
 * slider is followed in _VOLUME_SETTING, and OK or close leads through _WAIT_CLOSE to _END. The
 * caller creates the board with Entry, sets the black board before the first update, polls isEnd
 * and then calls Release.
 */
using static Kelu.Game._eSND_METER_KIND;
using static Kelu.Game._eSND_SETTING_PROC;

namespace Kelu.Game;

/// <summary>The two sliders: sound effects with voices, and music.</summary>
public enum _eSND_METER_KIND { _SE, _BGM, _MAX }

/// <summary>The steps of the sound settings board.</summary>
public enum _eSND_SETTING_PROC { _BOARD_INIT, _READY, _WAIT_OPEN, _WAIT_TOUCH, _VOLUME_SETTING, _WAIT_CLOSE, _END, _MAX }

/// <summary>
/// The pop-up with the two volumes and mutes. Changes are heard at once; OK saves them and closing takes them back.
/// </summary>
public sealed class SoundSetting_Main : Component
{
    const SE c_seTestSound = SE.MGCOM_SUCCESS;

    static readonly Color32 c_colFont = new(17, 135, 254);
    static readonly Color32 c_colFont_OutLine = new(255, 255, 255);
    static readonly Vector3 BBOARD_POS = new(0, 0, -3);

    /// <summary>These three go by <see cref="_eSND_METER_KIND"/>.</summary>
    public SoundSetting_Meter[] m_cmpLinkedMeters = [];

    public SceneObject[] m_objLinkedSpeakers = [];
    public qzFontText[] m_cmpLinkedFonts_Mute = [];
    public qzFontText m_cmpLinkedFont_Title = null!, m_cmpLinkedFont_Se = null!, m_cmpLinkedFont_BGM = null!;
    public task_SpriteButton m_cmpLinkedButtonOK = null!, m_cmpLinkedButtonEnd = null!;
    public SceneObject m_objLinkedIcon_Title = null!;
    public SceneObject? m_pfbBlackBoard;

    _eSND_SETTING_PROC m_eProc;
    /// <summary>
    /// Tells FollowSlider which slider was grabbed; it has a meaning only in _VOLUME_SETTING.
    /// </summary>
    _eSND_METER_KIND m_eNowTouch;
    /// <summary>
    /// The values from when the board opened, which TakeBack restores.
    /// </summary>
    float m_fSaveVolume_Se, m_fSaveVolume_BGM;
    bool m_bSaveMute_Se, m_bSaveMute_BGM;
    SceneObject? m_objBlackBoard;
    /// <summary>
    /// The black board is entered under this same parent, beside the pop-up and not inside it.
    /// </summary>
    SceneObject? m_objParent;

    public static SceneObject Template => UiTemplates.Of<SoundSetting_Main>();

    public static SoundSetting_Main Entry(SceneObject oPrefab, SceneObject? oParent, Vector3 v3Pos)
    {
        var board = Placing.Copy<SoundSetting_Main>(oPrefab, oParent, v3Pos);
        board.m_objParent = oParent;
        return board;
    }

    /// <summary>
    /// Has to be called before the first update, because Darken reads the prefab only once. With
    /// null no black board is made.
    /// </summary>
    public void SetBlackBoard(SceneObject? oPrefab) => m_pfbBlackBoard = oPrefab;

    public bool isEnd() => m_eProc == _END;

    public void Release()
    {
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoard);
        task_PopUpCom.Release(Object);
    }

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        m_cmpLinkedFont_Title.SetText(keluTextTable.Get(eKELU_TEXT.OPT_SOUND));
        m_cmpLinkedFont_Title.SetColor(FONTTEXT_COLOR.W_BLUE);
        Write(m_cmpLinkedFont_Se, "Sounds");
        Write(m_cmpLinkedFont_BGM, "Music");
        m_cmpLinkedButtonOK.SetText(keluTextTable.Get(eKELU_TEXT.BTN_SELECT));

        (m_fSaveVolume_Se, m_bSaveMute_Se) = (SoundManager.GetMasterVolume_Se(), SoundManager.GetMasterMute_Se());
        (m_fSaveVolume_BGM, m_bSaveMute_BGM) = (SoundManager.GetMasterVolume_BGM(), SoundManager.GetMasterMute_BGM());
        SetUpSlider(_SE, m_fSaveVolume_Se, m_bSaveMute_Se);
        SetUpSlider(_BGM, m_fSaveVolume_BGM, m_bSaveMute_BGM);
        task_PopUpCom.SetInAnimPattarn(Object, POP_UP_ANIM_PATTARN.SHOP);
    }

    /// <summary>
    /// A guarded state whose animation is still running falls to the last arm and stays as it is,
    /// and so does _END. The start is _BOARD_INIT because it is the enum's zero value.
    /// </summary>
    protected override void OnUpdate() => m_eProc = m_eProc switch
    {
        _BOARD_INIT => Darken(),
        _READY when task_PopUpCom.CheckWait(Object) => RockIcon(),
        _WAIT_OPEN => SwitchButtons(on: true, next: _WAIT_TOUCH),
        _WAIT_TOUCH => WaitForTouch(),
        _VOLUME_SETTING => FollowSlider(),
        _WAIT_CLOSE when task_PopUpCom.CheckEnd(Object) => _END,
        _ => m_eProc,
    };

    void SetUpSlider(_eSND_METER_KIND kind, float volume, bool muted)
    {
        m_cmpLinkedMeters[(int)kind].SetVolume(volume);
        m_cmpLinkedFonts_Mute[(int)kind].SetColor(FONTTEXT_COLOR.RED_WHITE);
        m_cmpLinkedFonts_Mute[(int)kind].SetText("X");
        ShowMute(kind, muted);
    }

    /// <summary>
    /// The cross and the slider change together, since FlipMute later reads the mute state back
    /// from the slider.
    /// </summary>
    void ShowMute(_eSND_METER_KIND kind, bool muted)
    {
        m_cmpLinkedFonts_Mute[(int)kind].Object.Active = muted;
        m_cmpLinkedMeters[(int)kind].SetMute(muted);
    }

    static void Write(qzFontText label, string caption)
    {
        label.SetText(keluMgNameText.Shared(caption));
        label.SetColors(c_colFont, c_colFont_OutLine);
    }

    _eSND_SETTING_PROC Darken()
    {
        if (m_pfbBlackBoard != null)
            m_objBlackBoard =
                keluFunc_Menu.EntryKelu_BlackBoard(m_pfbBlackBoard, m_objParent, BBOARD_POS, eSYS_LAYER_DEF.eL_2D_COM);
        return _READY;
    }

    _eSND_SETTING_PROC RockIcon()
    {
        task_ModelEffect_Yureru.Entry(m_objLinkedIcon_Title, eMODELEFFECT_MODE_DEF.ROT_Z);
        return _WAIT_OPEN;
    }

    /// <summary>
    /// Both buttons are switched together, and the next state is passed through so that a step can
    /// end with this call.
    /// </summary>
    _eSND_SETTING_PROC SwitchButtons(bool on, _eSND_SETTING_PROC next)
    {
        m_cmpLinkedButtonOK.SetButtonTouchOn(on);
        m_cmpLinkedButtonEnd.SetButtonTouchOn(on);
        return next;
    }

    _eSND_SETTING_PROC WaitForTouch()
    {
        // If both buttons report a touch in the same frame, OK wins and the changes are kept.
        if (m_cmpLinkedButtonOK.IsButtonTouch() || m_cmpLinkedButtonEnd.IsButtonTouch())
            return Close(keep: m_cmpLinkedButtonOK.IsButtonTouch());
        // Counts with the field itself, so the grabbed slider is still known after the return.
        // Effects are asked first, and only one slider can be followed at a time.
        for (m_eNowTouch = _SE; m_eNowTouch <= _BGM; m_eNowTouch++)
        {
            if (!m_cmpLinkedMeters[(int)m_eNowTouch].IsTouchKnob()) continue;
            m_cmpLinkedMeters[(int)m_eNowTouch].SetProcMove();
            // The back key must not take the close button away while a slider has the board's attention.
            return SwitchButtons(on: false, next: _VOLUME_SETTING);
        }

        // Reached only if no knob was grabbed, so one touch can't both start a slide and flip a
        // mute.
        for (var kind = _SE; kind <= _BGM; kind++)
            if (qzCommon.chkTPcellJust_Camera(m_objLinkedSpeakers[(int)kind],
                qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM))) FlipMute(kind);
        return _WAIT_TOUCH;
    }

    /// <summary>
    /// The sound manager is told only after the display has changed. For music the master volume is
    /// also set again after the mute.
    /// </summary>
    void FlipMute(_eSND_METER_KIND kind)
    {
        bool muted = !m_cmpLinkedMeters[(int)kind].GetMute();
        ShowMute(kind, muted);
        if (kind == _SE)
        {
            SoundManager.SetMasterMute_Se(muted);
            return;
        }
        SoundManager.SetMasterMute_BGM(muted);
        SoundManager.SetBGMVolume(SoundManager.GetMasterVolume_BGM());
    }

    /// <summary>
    /// Music follows the knob in every frame, including the last one, as its volume is set before
    /// the end is checked. Effects get their volume once, when the knob is let go.
    /// </summary>
    _eSND_SETTING_PROC FollowSlider()
    {
        var slider = m_cmpLinkedMeters[(int)m_eNowTouch];
        if (m_eNowTouch == _BGM) SoundManager.SetBGMVolume(slider.GetVolume());
        if (!slider.IsProcEnd()) return _VOLUME_SETTING;
        if (m_eNowTouch == _SE)
        {
            // Must come before the test sound, which lets the player hear the new volume.
            SoundManager.SetMasterVolume_Se(slider.GetVolume());
            SoundManager.playSEone(c_seTestSound);
        }
        // Puts the slider back to waiting before touches are read again; the buttons that
        // WaitForTouch switched off come back with it.
        slider.SetProcWait();
        return SwitchButtons(on: true, next: _WAIT_TOUCH);
    }

    /// <summary>
    /// Starts the closing animation and leaves the rest to _WAIT_CLOSE. The saving or taking back
    /// is done here, at once, and doesn't wait for the animation.
    /// </summary>
    _eSND_SETTING_PROC Close(bool keep)
    {
        if (keep) SoundManager.SaveMasterVolumeToSaveData();
        else TakeBack();
        task_PopUpCom.SetOut(Object);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        // Shows two objects of the option menu again; without a menu instance the argument is
        // null.
        qzModelUtil.SetActive(MENU_OptionMenu.instance?.pricyObj, true);
        qzModelUtil.SetActive(MENU_OptionMenu.instance?.userAgreeObj, true);
        // With the buttons off, a second tap during the closing animation can't close the board
        // again.
        return SwitchButtons(on: false, next: _WAIT_CLOSE);
    }

    /// <summary>
    /// Undoes what FlipMute and FollowSlider passed to the sound manager. The sliders and crosses
    /// keep their last look, as the board is already on its way out.
    /// </summary>
    void TakeBack()
    {
        SoundManager.SetMasterMute_Se(m_bSaveMute_Se);
        SoundManager.SetMasterMute_BGM(m_bSaveMute_BGM);
        SoundManager.SetMasterVolume_Se(m_fSaveVolume_Se);
        SoundManager.SetBGMVolume(m_fSaveVolume_BGM);
    }
}
