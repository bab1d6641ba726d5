namespace Kelu.Game;

public sealed partial class task_SpriteButton
{
    public static readonly float FRAME_ANIM_IN = qzSysDef.qzCHG_FPS60(6);
    public static readonly float FRAME_ANIM_OUT = qzSysDef.qzCHG_FPS60(6);

    /// <summary>Half a beat of the idle pulse.</summary>
    public static readonly float FRAME_ANIM_ACTION = qzSysDef.qzCHG_FPS60(15);

    const float YURAYURA_SPEED_ROT_Z = 30;
    const float YURAYURA_PARA_ROT_Z_START = 22.5f;
    const float YURAYURA_PARA_ROT_Z_END = -22.5f;
    const float PulseScale = 0.8f;
    const float SmallPulseScale = 0.9f;

    eCELLFADE_TYPE m_eCellFadeType = eCELLFADE_TYPE.SCALE;
    task_CellFade? m_clsCellFade_Button;
    task_CellFade? m_clsCellFade_Action;
    Vector3 m_vec3Sca_Base = Vector3.One;
    bool m_bActionOn;
    bool m_bActionOn_Rand;
    bool m_bAction_Small;
    SceneObject? m_objDecoration;
    Vector3 m_vec3DecorationSca_Base;

    bool HasTweenEnded => m_clsCellFade_Button == null || m_clsCellFade_Button.Get_End();

    /// <summary>How the button appears and disappears.</summary>
    public void SetButtonAnimMode(eCELLFADE_TYPE eCellFadeType) => m_eCellFadeType = eCellFadeType;

    /// <summary>Asks for an idle pulse, which starts when the button has appeared.</summary>
    public void SetButtonAnimAction(bool bRand = false)
    {
        if (m_clsCellFade_Action == null && m_objSprite != null) (m_bActionOn, m_bActionOn_Rand) = (true, bRand);
    }

    public void SetButtonAnimAction_Direct()
    {
        SetButtonAnimAction(bRand: true);
        StartPulse();
    }

    public void SetButtonAnimActionStop()
    {
        StopPulse();
        m_bActionOn = m_bActionOn_Rand = false;
    }

    public void SetButtonAction_Small() => m_bAction_Small = true;

    /// <summary>Replaces the object that scales in and out beside the button's sprite.</summary>
    public void SetObj_Decoration_Direct(SceneObject objDecoration, Vector3 vec3Pos, Vector3 vec3Sca)
    {
        if (m_objDecoration != null && m_objDecoration != objDecoration) m_objDecoration.Destroy();
        (m_objDecoration, m_vec3DecorationSca_Base) = (objDecoration, vec3Sca);
        qzModelUtil.SetParent(objDecoration, Object);
        (objDecoration.LocalPosition, objDecoration.LocalScale) = (vec3Pos, vec3Sca);
    }

    /// <summary>The same, hidden until the button next appears.</summary>
    public void SetObj_Decoration(SceneObject objDecoration, Vector3 vec3Pos, Vector3 vec3Sca)
    {
        SetObj_Decoration_Direct(objDecoration, vec3Pos, vec3Sca);
        objDecoration.Active = false;
    }

    public SceneObject? GetObj_Decoration() => m_objDecoration;

    void BeginAppearing()
    {
        m_objSprite.Active = true;
        RestoreNormalLook();
        m_objSprite.LocalScale = m_vec3Sca_Base;
        StartTween(eCELLFADE_MODE.IN, FRAME_ANIM_IN);
        if (m_objDecoration != null)
        {
            (m_objDecoration.Active, m_objDecoration.LocalScale) = (true, m_vec3DecorationSca_Base);
            ScaleDecoration(m_objDecoration, eCELLFADE_MODE.IN);
        }
        m_sProc = Step.Appearing;
    }

    void EndAppearing()
    {
        ReleaseTween();
        StartPulse();
        (m_eMode, m_sProc) = (BUTTON_MODE_DEF.WAIT, Step.Waiting);
    }

    void BeginDisappearing()
    {
        StopPulse();
        // The tween lies on the normal sprite, which must be the one that shows, or it would never end.
        if (m_objSprite_On != null && m_objSprite_On.Active) ShowLook(BUTTON_TYPE_DEF.OFF);
        StartTween(eCELLFADE_MODE.OUT, FRAME_ANIM_OUT);
        if (m_objDecoration != null) ScaleDecoration(m_objDecoration, eCELLFADE_MODE.OUT);
        RestoreNormalLook();
        m_sProc = Step.Disappearing;
        if (!m_objSprite.Active) EndDisappearing();
    }

    void EndDisappearing()
    {
        m_objSprite.Active = false;
        // A fade takes the present alpha as its full one, so the next appearance needs it back.
        ReleaseTween(restore: m_eCellFadeType != eCELLFADE_TYPE.SCALE);
        ForgetFinger();
        (m_eMode, m_sProc) = (BUTTON_MODE_DEF.NONE, Step.Hidden);
    }

    void RestoreNormalLook()
    {
        if (m_bTouchProcOn && !m_bTouchProcOn_Lock) ShowLook(BUTTON_TYPE_DEF.OFF);
    }

    void StartTween(eCELLFADE_MODE mode, float frames)
    {
        ReleaseTween(restore: m_eCellFadeType == eCELLFADE_TYPE.ALPHA);
        m_clsCellFade_Button = Timed(task_CellFade.EntryTask(m_objSprite, m_eCellFadeType, mode, frames, 1, 1, 0, useBase: true));
    }

    void ReleaseTween(bool restore = false)
    {
        if (m_clsCellFade_Button != null) m_clsCellFade_Button.ReleaseTask(restore);
        m_clsCellFade_Button = null;
    }

    void ScaleDecoration(SceneObject decoration, eCELLFADE_MODE mode)
    {
        task_CellFade.EntryTask_Kill(decoration, eCELLFADE_TYPE.SCALE, mode, FRAME_ANIM_IN, useBase: true);
        Timed(task_CellFade.GetComponent_All(decoration)[^1]);
    }

    void StartPulse()
    {
        if (!m_bActionOn || m_clsCellFade_Action != null) return;
        m_clsCellFade_Action = Timed(task_CellFade.EntryTask(m_objSprite, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN,
            FRAME_ANIM_ACTION, -1, 1, m_bAction_Small ? SmallPulseScale : PulseScale, useBase: true));
        if (m_bActionOn_Rand) m_clsCellFade_Action.SetTask_FrameRand();
    }

    void StopPulse()
    {
        if (m_clsCellFade_Action != null) m_clsCellFade_Action.ReleaseTask(restore: true);
        m_clsCellFade_Action = null;
    }

    task_CellFade Timed(task_CellFade tween)
    {
        if (m_bPauseUseOn) tween.SetUseUnscaledDeltaTime();
        return tween;
    }

    void SwayIcon()
    {
        if (m_objIcon == null) return;
        task_ModelEffect_Yureru.Change_Yureru(m_objIcon, eMODELEFFECT_MODE_DEF.ROT_Z,
            YURAYURA_SPEED_ROT_Z, YURAYURA_PARA_ROT_Z_START, YURAYURA_PARA_ROT_Z_END, bRand: true, bInit: true);
    }
}
