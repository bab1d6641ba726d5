namespace Kelu.Game;

/// <summary>
/// A slide switch. Its knob lies over the caption of the state that is not chosen. With a pop-up board behind it, it can also
/// grow in and shrink away, and rest under a veil.
/// </summary>
public sealed class task_SwitchButton : Component
{
    /// <summary>The captions of the knob and of the two states.</summary>
    public enum _TYPE { _BTN, _OFF, _ON, _MAX }

    public enum _COL { _OFF_PINK_GRAY, _ON_GREEN_LIGHTGREEN, _MAX }

    static readonly float FRM_FADE = qzSysDef.qzCHG_FPS60(10);
    static readonly Color COL_PINK = new Color32(255, 56, 126), COL_GRAY = new Color32(204, 204, 204);
    static readonly Color COL_L_GRN = new Color32(0, 255, 30), COL_GREEN = new Color32(19, 133, 105);
    static readonly Color Veil = Palette.TextViolet.WithAlpha(128 / 255f);
    static readonly Vector3 VEC3_POS_BTN_OFF = new(-50, 0, -3), VEC3_POS_BTN_ON = new(50, 0, -3),
        VEC3_POS_DISABLE = new(0, 0, -7);

    static readonly (Vector3 Position, Vector3 Scale)[] CaptionPlaces =
        [(new(0, 0, -2), new(0.95f, 1, 1)), (new(50, 0, -2), Vector3.One), (new(-50, 0, -2), Vector3.One)];

    /// <summary>The knob, its face, and what it slides on.</summary>
    public SceneObject m_objBtn = null!, m_objBtnTop = null!, m_objBase = null!;

    public task_SpriteButton m_sprtBtn = null!;
    public SceneObject m_Font = null!, m_prefPopUpBd = null!;

    readonly qzFontText?[] _captions = new qzFontText?[(int)_TYPE._MAX];
    readonly _COL m_Col_On = _COL._ON_GREEN_LIGHTGREEN, m_Col_Off = _COL._OFF_PINK_GRAY;
    bool m_SwOn, m_Active;
    SceneObject? m_PopUpBoard, m_DisableBoard;
    task_CellFade? _fade;

    public static SceneObject Template => UiTemplates.Of<task_SwitchButton>();

    public static task_SwitchButton EntrySwitchButton(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Sca)
    {
        var control = Placing.Copy<task_SwitchButton>(template, objOya, vec3Pos);
        control.Object.LocalScale = vec3Sca;
        control.m_sprtBtn.m_bTouchEndAnim = true;
        control.m_sprtBtn.SetAutoZOFF();
        return control;
    }

    /// <summary>The switch starts hidden.</summary>
    public static task_SwitchButton EntrySwitchButton_PopUp(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Sca)
    {
        var control = EntrySwitchButton(template, objOya, vec3Pos - Vector3.UnitZ, vec3Sca);
        control.m_PopUpBoard = control.m_prefPopUpBd.Copy(control.Object).At(0, 0, 1).Scaled(0.5f, 0.5f, 1);
        control.m_PopUpBoard.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        control.Object.Active = false;
        return control;
    }

    public void setLayer(eSYS_LAYER_DEF eLayer)
    {
        Object.SetLayerOfTree((int)eLayer);
        if (eLayer == eSYS_LAYER_DEF.eL_2D_LAST) Object.LocalAngles = new(0, 180, 0);
    }

    public void setType_AutoOnOff(bool bOn)
    {
        setText(_TYPE._BTN, keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.AUTO));
        setText(_TYPE._OFF, keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.OFF));
        setText(_TYPE._ON, keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.ON));
        setSwitch(bOn);
    }

    public void setText(_TYPE eType, string strText)
    {
        if (eType is < _TYPE._BTN or >= _TYPE._MAX) return;
        var caption = _captions[(int)eType] ??= qzFontText.Entry(m_Font, eType == _TYPE._BTN ? m_objBtnTop : m_objBase);
        caption.SetText(strText);
        (caption.Object.LocalPosition, caption.Object.LocalScale) = CaptionPlaces[(int)eType];
        caption.SetLayerRotTurnOFF(true);
    }

    public void setSwitch(bool bOn) => setSwitch_Color(bOn ? m_Col_On : m_Col_Off);

    public void setSwitch_Color(_COL eCol)
    {
        if (eCol is < _COL._OFF_PINK_GRAY or >= _COL._MAX) return;
        m_SwOn = eCol == _COL._ON_GREEN_LIGHTGREEN;
        qzModel_Material.SetColor_AllRendersEx(Picture(m_objBtnTop), Harmony.Face(m_SwOn ? COL_L_GRN : COL_PINK));
        qzModel_Material.SetColor_AllRendersEx(Picture(m_objBase), Harmony.Wash(m_SwOn ? COL_GREEN : COL_GRAY));
        _captions[(int)_TYPE._BTN]?.SetColor(m_SwOn ? FONTTEXT_COLOR.W_GREEN2 : FONTTEXT_COLOR.W_BROWN);
        if (m_SwOn) _captions[(int)_TYPE._ON]?.SetColor(FONTTEXT_COLOR.W_GREEN2);
        else _captions[(int)_TYPE._OFF]?.SetColor(FONTTEXT_COLOR.RED_WHITE);
        m_objBtn.LocalPosition = m_SwOn ? VEC3_POS_BTN_ON : VEC3_POS_BTN_OFF;
    }

    public void setSwitchTouchOn(bool bOn) => m_sprtBtn.SetButtonTouchOn(bOn);

    /// <summary>Whether the switch was tapped in this frame; it has then changed its state.</summary>
    public bool isSwitchTouch()
    {
        if (!m_sprtBtn.IsButtonTouch()) return false;
        setSwitch(!m_SwOn);
        return true;
    }

    public bool getSwitchStatus() => m_SwOn;

    /// <summary>Whether a finger has just come down on the veil of a switch that can't be used yet.</summary>
    public bool IsTouchedInVain() => m_DisableBoard != null && m_Active
        && qzCommon.chkTPcellJust_Camera(m_sprtBtn.Object, Camera.Showing(Object.Layer));

    /// <summary>Lays a veil over the switch, under which it ignores taps. Only a switch with a pop-up board has one.</summary>
    public void setDisable(bool bOn)
    {
        if (m_PopUpBoard == null || bOn == (m_DisableBoard != null)) return;
        if (bOn)
        {
            m_DisableBoard = m_PopUpBoard.Copy(Object).At(VEC3_POS_DISABLE);
            qzModel_Material.SetColor_AllRendersEx(m_DisableBoard, Veil);
            m_sprtBtn.SetButtonTouchOn(false);
            m_sprtBtn.SetButtonTouchOn_Lock(true);
            return;
        }
        m_DisableBoard!.Destroy();
        m_DisableBoard = null;
        m_sprtBtn.SetButtonTouchOn_Lock(false);
        m_sprtBtn.SetButtonTouchOn(m_Active);
    }

    public void setPopUp_Disp(bool bOn)
    {
        m_sprtBtn.SetButtonTouchOn(bOn);
        // A hidden one would never finish to shrink.
        if (bOn == m_Active) return;
        EndFade();
        m_Active = bOn;
        if (bOn) Object.Active = true;
        var mode = bOn ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT;
        _fade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, mode, FRM_FADE, useBase: true);
    }

    /// <summary>Whether the switch has finished growing in or shrinking away. Ask until it has: it then rests.</summary>
    public bool isPopUp_Disp()
    {
        if (m_PopUpBoard == null) qzDebug.Warning("isPopUp_Disp : not PopUpBoard");
        if (_fade == null || m_PopUpBoard == null) return true;
        if (!_fade.Get_End()) return false;
        Object.Active = m_Active;
        EndFade();
        return true;
    }

    /// <summary>The part of a face that takes the colour; its captions have their own.</summary>
    static SceneObject Picture(SceneObject part) => part.Child("Picture")!;

    void EndFade()
    {
        if (_fade != null) _fade.ReleaseTask(restore: true);
        _fade = null;
    }
}
