using static Kelu.Game.eMGSI_MARK;

namespace Kelu.Game;

/// <summary>The pieces of the way under the icons: a stop ("base") for each step, and bars between them.</summary>
public enum eMGSI_MARK { NONE, BAR_OFF, BAR_ON, BASE_OFF, BASE_ON, MAX }

// What the strip adds in step select: the way so far, the cursor, and the movements of the icons.
public sealed partial class Menu_GameSelect_Icon
{
    const float MG_MARK_BAR_Y = -20, MG_MARK_BAR_Z = 10, BAR_SIZE_X = 48;
    const float MG_MARK_BASE_Y = -20, MG_MARK_BASE_Z = 9, MG_MARK_BASE_SEL_Z = 3;
    const float FRAME_ICON_INOUT = 10, FRAME_ANIM_IN_MARK = 30, FRAME_ANIM_IN_MARKBAR = 60;
    const float YURAYURA_SPEED_ROT_Z = 22.5f, YURAYURA_PARA_ROT_Z_START = -22.5f, YURAYURA_PARA_ROT_Z_END = 22.5f;
    const float PulseScale = 1.2f;
    const float PointerLift = 118;

    static readonly Vector3 MG_MARK_SCA = new(0.5f, 0.5f, 1);

    /// <summary>By <see cref="eMGSI_MARK"/>.</summary>
    public Sprite?[] m_prefabMark = [];

    /// <summary>Tells a newcomer which icon to touch.</summary>
    public Menu_GameSelect_Yaji Pointer = null!;

    SceneObject m_objMark_Oya = null!;
    SceneObject? m_objCursor;

    /// <summary>The bar that grows towards the current step.</summary>
    SceneObject? m_objMark_Bar;
    task_CellFade? m_compCellFade_Select, m_compCellFade_Select_Doujyou;

    public void EntryCursor(int iMGCur)
    {
        if (m_objCursor != null)
        {
            qzDebug.Warning("Menu_GameSelect_Icon : there is a cursor already.");
            return;
        }

        m_objCursor = PutMark(BASE_ON, iMGCur, new(0, MG_MARK_BASE_Y, MG_MARK_BASE_SEL_Z));
        task_CellFade.EntryTask(m_objCursor, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, FRAME_ANIM_IN_MARK, -1, useBase: true);
        selectIcon(iMGCur, ref m_compCellFade_Select);
    }

    public void ReleaseCursor(int iMGCur)
    {
        m_objCursor?.Destroy();
        m_objCursor = null;
        if (GetMGIconObj(iMGCur) is not { } icon) return;

        task_ModelEffect_Yureru.Release(icon);
        StopPulses();
        if (m_bPractice) Sway(icon);
    }

    public void setTouchIcon_Select(int iIconNo, eMGSI_TOUCH_STATE_DEF eState)
    {
        if (iIconNo == NoIcon || !m_bPractice) return;

        if (eState == eMGSI_TOUCH_STATE_DEF.SELECT) EntryCursor(m_iTouchNo);
        else if (eState == eMGSI_TOUCH_STATE_DEF.STAY) ReleaseCursor(m_iTouchNo);
    }

    public void setAnimOut()
    {
        StopPulses();
        foreach (var icon in m_clsIconData_List) task_ModelEffect_Yureru.Release(icon.m_objItem_Entry, bInit: false);
        foreach (var part in m_clsIconData_List.Select(icon => icon.m_objItem_Entry).Concat(m_objMark_Oya.Children.ToArray()))
            part.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_IN);
    }

    protected override void OnUpdate()
    {
        // Who begins the dojo anew loses the steps that were passed before.
        int next = m_iDoujyou_MGCurNo < m_clsIconData_List.Count ? Math.Max(m_iDoujyou_MGCurNo, CurrentStep) : CurrentStep;
        bool isPointing = m_bTouchProcOn && !m_bPractice && next < m_clsIconData_List.Count;
        if (isPointing) Pointer.SetParent(GetMGIconObj(next), PointerLift);
        Pointer.Object.Active = isPointing;
    }

    static void Sway(SceneObject icon) => task_ModelEffect_Yureru.Change_Yureru(
        icon, eMODELEFFECT_MODE_DEF.ROT_Z, YURAYURA_SPEED_ROT_Z, YURAYURA_PARA_ROT_Z_START, YURAYURA_PARA_ROT_Z_END, bRand: true,
        bInit: true);

    static void StopPulse(ref task_CellFade? pulse)
    {
        if (pulse != null) pulse.ReleaseTask(restore: true);
        pulse = null;
    }

    IEnumerator<Wait> Run()
    {
        yield return FrameCounter.MoreThan(FRAME_ANIM_IN + 1);
        entryMark();
        if (m_objMark_Bar != null)
        {
            SoundManager.playSE(SE.SE_EVENT_HSJ_JUMP);
            for (float frames = 0; frames < FRAME_ANIM_IN_MARKBAR; frames += qzSysDef.qzCOUNT_UP())
            {
                m_objMark_Bar.LocalScale = MG_MARK_SCA.WithX(MG_MARK_SCA.X * Maths.Sin(90 * frames / FRAME_ANIM_IN_MARKBAR));
                yield return Wait.Frame;
            }
            m_objMark_Bar.LocalScale = MG_MARK_SCA;
            SoundManager.playSE(SE.KELU4_MGCOM_HAKKEN);
        }

        setIconAnim();
        while (m_eAnimInOut != eMGSI_TOUCH_ANIM_INOUT_DEF.OUT)
        {
            if (m_bTouchProcOn) setInput();
            yield return Wait.Frame;
        }

        setAnimOut();
        yield return FrameCounter.Frames(FRAME_ANIM_IN);
        m_eAnimInOut = eMGSI_TOUCH_ANIM_INOUT_DEF.NONE;
    }

    void entryMark()
    {
        m_objMark_Oya = m_objOya.AddChild("MGIcon_Mark");
        foreach (var (step, icon) in m_clsIconData_List.Index())
        {
            bool isLit = IsDone(step, icon.m_bSkip);
            PutMark(isLit ? BASE_ON : BASE_OFF, step, new(0, MG_MARK_BASE_Y, MG_MARK_BASE_Z));
            if (step == m_clsIconData_List.Count - 1) break;

            var bar = PutMark(isLit ? BAR_ON : BAR_OFF, step, new(BAR_SIZE_X / 2, MG_MARK_BAR_Y, MG_MARK_BAR_Z));
            if (step != CurrentStep - 1 || m_bPractice) continue;

            m_objMark_Bar = bar;
            PutMark(BAR_OFF, step, new(BAR_SIZE_X / 2, MG_MARK_BAR_Y, MG_MARK_BAR_Z + 1));
        }
    }

    SceneObject PutMark(eMGSI_MARK mark, int step, Vector3 offset)
    {
        var image = Ui.Image(m_objMark_Oya, m_prefabMark[(int)mark]!, name: $"{mark}").Object;
        (image.LocalPosition, image.LocalScale) = (offset + MG_SELECT_ICON_WIDTH * step * Vector3.UnitX, MG_MARK_SCA);
        return image;
    }

    void setIconAnim()
    {
        if (m_bPractice)
        {
            foreach (var icon in m_clsIconData_List) Sway(icon.m_objItem_Entry);
            return;
        }

        m_iTouchNo = CurrentStep;
        EntryCursor(CurrentStep);
        // Two pulses on one icon would each take the other's swelling for its size.
        if (m_iDoujyou_MGCurNo == 0 || m_iDoujyou_MGCurNo == CurrentStep) return;
        selectIcon(m_iDoujyou_MGCurNo, ref m_compCellFade_Select_Doujyou);
        m_compCellFade_Select_Doujyou?.SetTask_FrameRand();
    }

    /// <summary>In practice the cursor follows the finger.</summary>
    void setInput()
    {
        int held = IsSelectIcon();
        if (held == m_iTouchNo) return;

        if (m_bPractice && m_iTouchNo != NoIcon) ReleaseCursor(m_iTouchNo);
        if (m_bPractice && held != NoIcon) EntryCursor(held);
        m_iTouchNo = held;
    }

    void selectIcon(int step, ref task_CellFade? pulse)
    {
        if (GetMGIconObj(step) is not { } icon) return;

        task_ModelEffect_Yureru.Release(icon);
        StopPulse(ref pulse);
        pulse = task_CellFade.EntryTask(
            icon, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ICON_INOUT, -1, PulseScale, 1, useBase: true);
    }

    void StopPulses()
    {
        StopPulse(ref m_compCellFade_Select);
        StopPulse(ref m_compCellFade_Select_Doujyou);
    }
}
