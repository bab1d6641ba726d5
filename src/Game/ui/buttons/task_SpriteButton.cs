using static Kelu.Game.BUTTON_MODE_DEF;

namespace Kelu.Game;

/// <summary>
/// The button of every screen. It starts hidden, scales in when asked, reports a press for one frame and then scales out or
/// stays. Its owner polls it. <see cref="Buttons"/> builds them in the game's look.
/// </summary>
public sealed partial class task_SpriteButton : Component
{
    enum Step
    {
        Hidden = 0,
        WaitForCurtain = 5,
        Appear = 10,
        Appearing = 11,
        Disappear = 20,
        Disappearing = 21,
        Waiting = 30,
        Chattering = 31,
        HeldInFreeArea = 32,
        PressedFromAfar = 40,
        Stopped = 80,
    }

    /// <summary>Who has it also answers the back key.</summary>
    internal const string CloseButtonName = "Button_Close";

    /// <summary>A mark that the owner shows itself, such as that of an advert.</summary>
    public SceneObject? m_rvIcon;

    public SceneObject m_objSprite = null!;
    public SceneObject? m_objSprite_On;

    /// <summary>Sways on a button that is open from the start.</summary>
    public SceneObject? m_objIcon;

    public SceneObject? m_objIcon_On;

    /// <summary>Appears by itself once the curtain is at rest, with touch on unless <see cref="m_bStart_InputOff"/>.</summary>
    public bool m_bOpne_Start;

    public bool m_bStart_InputOff;

    /// <summary>Stays after a press: until it is restarted or, with <see cref="m_bFreeTouch"/>, ready for the next.</summary>
    public bool m_bTouchEndAnim;

    public bool m_bFreeTouch;

    /// <summary>The camera of the hit tests; by default that of the sprite's layer.</summary>
    public eMODEL_CAMERA_DEF m_eCamera = eMODEL_CAMERA_DEF.eMAX;

    /// <summary>Is shown from the start, without appearing.</summary>
    public bool m_bDef_Open;

    public bool m_bDef_TouchOn;

    /// <summary>Keeps its depth on the last 2D layer, where buttons otherwise all move to one.</summary>
    public bool m_bAutoZOff;

    Step m_sProc;
    BUTTON_MODE_DEF m_eMode;
    bool m_bStartFunc;
    bool m_bProcOff;
    bool m_bPauseUseOn;
    float m_fFrame_Wait;
    bool _hidesWhenCreated = true;

    float FramesPassed => m_bPauseUseOn ? qzSysDef.qzUNSCALED_COUNT_UP() : qzSysDef.qzCOUNT_UP();

    public void SetButtonAnimIn()
    {
        if (Object.ActiveInTree && m_eMode is NONE or OUT) (m_eMode, m_sProc) = (IN, Step.Appear);
    }

    public void SetButtonAnimOut()
    {
        if (Object.ActiveInTree && m_eMode is IN or WAIT) (m_eMode, m_sProc) = (OUT, Step.Disappear);
    }

    /// <summary>Shows the button at once, to stay after a press and never be tinted.</summary>
    public void SetAnimSkip()
    {
        qzModelUtil.SetActive(m_objSprite, true);
        m_bTouchEndAnim = m_bColorOff = true;
        (m_eMode, m_sProc) = (WAIT, Step.Waiting);
    }

    /// <summary>Lets a button that has stopped after a press take the next one.</summary>
    public void RestartButton()
    {
        m_sProc = Step.Waiting;
        if (m_bTouchProcOn || m_eButtonType == BUTTON_TYPE_DEF.ON) ShowLook(BUTTON_TYPE_DEF.OFF);
    }

    public void ReleaseSpriteButton() => Object.Destroy();

    /// <summary>Freezes the button, and with it what it last reported.</summary>
    public void SetProcOFF(bool bProcOff) => m_bProcOff = bProcOff;

    public void SetOpne_Start(bool bOn) => m_bOpne_Start = bOn;

    public void SetDef_Open(bool bOn) => m_bDef_Open = bOn;

    public void SetPara_TouchEndAnim(bool bOn) => m_bTouchEndAnim = bOn;

    public void SetButtonFreeTouch(bool bOn) => m_bFreeTouch = bOn;

    public bool GetButtonFreeTouch() => m_bFreeTouch;

    /// <summary>Lets the button work while the game is paused.</summary>
    public void SetPauseUseOn(bool bOn) => m_bPauseUseOn = bOn;

    public void SetAutoZOFF() => m_bAutoZOff = true;

    /// <summary>Also keeps the captions from turning to their layer's camera.</summary>
    public void SetAutoZOFF_Ex()
    {
        SetAutoZOFF();
        foreach (var caption in Captions(withSub: true)) caption.SetLayerRotTurnOFF(true);
    }

    public bool IsButtonAnimEnd() => m_eMode is NONE or WAIT;

    public bool IsButtonWait() => m_eMode == WAIT;

    public bool IsStart() => m_sProc != Step.Hidden;

    public BUTTON_MODE_DEF GetButtonMode() => m_eMode;

    protected override void OnCreated()
    {
        if (!_hidesWhenCreated) return;
        qzModelUtil.SetActive(m_objSprite, false);
        qzModelUtil.SetActive(m_objSprite_On, false);
    }

    protected override void OnStarted()
    {
        m_bStartFunc = true;
        if (m_camera2D == null) m_camera2D = OwnCamera();
        if (m_objSprite != null) m_vec3Sca_Base = m_objSprite.LocalScale;
        if (m_bOpne_Start) OpenAfterCurtain();
        if (m_bDef_Open) OpenAtOnce();
        if (m_bDef_TouchOn) SetButtonTouchOn(true);
        if (!m_bAutoZOff) MoveToButtonDepth();
        m_objColider = Object;
        if (m_eButton_SeNo_Wk == BUTTON_SE_DEF.NONE) SetButtonSE(m_eButton_SeNo, m_bCol_ErrorColOff);
        if (Object.Name.Contains(CloseButtonName) || m_bTouch_FreeArea) m_bEscKeyOn = true;
    }

    protected override void OnUpdate()
    {
        if (m_bProcOff || !m_bStartFunc) return;
        var touch = ReadTouch();
        m_eTouchOn = m_eTouchOn_SetOff = TOUCH_STATE_DEF.NONE;
        // A board that has closed leaves its buttons at no size.
        bool isBackKeyStruck = m_bEscKeyOn && m_eMode != NONE && Object.Scale.X != 0 && BackKey.IsFor(this);
        switch (m_sProc)
        {
            case Step.WaitForCurtain when Curtains.HasFadedIn: m_sProc = Step.Appear; break;
            case Step.Appear: BeginAppearing(); break;
            case Step.Appearing when HasTweenEnded: EndAppearing(); break;
            case Step.Disappear: BeginDisappearing(); break;
            case Step.Disappearing when HasTweenEnded: EndDisappearing(); break;
            case Step.Waiting when isBackKeyStruck: PressFromAfar(); break;
            case Step.Waiting: WaitForPress(touch); break;
            case Step.Chattering: WaitOutChatter(); break;
            case Step.HeldInFreeArea: FollowHeldFinger(touch); break;
            case Step.PressedFromAfar: FinishPressFromAfar(); break;
        }
    }

    Camera? OwnCamera() => m_eCamera != eMODEL_CAMERA_DEF.eMAX
        ? qzModel_Camera.GetCamera(m_eCamera)
        : Camera.Showing((m_objSprite != null ? m_objSprite : Object).Layer);

    void OpenAfterCurtain()
    {
        if (!m_bStart_InputOff) SetButtonTouchOn(true);
        m_sProc = Step.WaitForCurtain;
    }

    void OpenAtOnce()
    {
        qzModelUtil.SetActive(m_objSprite, true);
        SwayIcon();
        StartPulse();
        (m_eMode, m_sProc) = (WAIT, Step.Waiting);
    }

    void MoveToButtonDepth()
    {
        if (m_objSprite == null || qzModelUtil.GetLayer(m_objSprite) != eSYS_LAYER_DEF.eL_2D_LAST) return;
        foreach (var sprite in Sprites())
        {
            var place = sprite.LocalPosition;
            sprite.Position = sprite.Position.WithZ(defineApl.Z_KELU_BUTTON);
            sprite.LocalPosition = place.WithZ(sprite.LocalPosition.Z);
        }
    }

    void WaitOutChatter()
    {
        m_fFrame_Wait += FramesPassed;
        if (m_fFrame_Wait >= defineApl.MENU_FPS_TOUCH_CHATTERING_WAIT) (m_fFrame_Wait, m_sProc) = (0, Step.Waiting);
    }
}
