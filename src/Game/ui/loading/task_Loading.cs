namespace Kelu.Game;

/// <summary>The spinning icon that shows while something loads. It counts real time, so it also runs in a pause.</summary>
public sealed class task_Loading : Component
{
    enum Step { Begin = 0, Growing = 1, Shown = 10, Shrink = 80, Shrinking = 81, Gone = 99 }

    public const string TemplatePath = UiTemplates.Prefix + nameof(task_Loading);

    static readonly Vector3 VEC_POS_LOADING = new(0, 0, defineApl.LAST_Z_LOADING);
    static readonly Vector3 VEC_SCA_LOADING = new(1.1f, 1.1f, 1);
    static readonly float FRAME_ROT = qzSysDef.qzCHG_FPS60(60);
    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(20);

    /// <summary>So long a player waits without wondering.</summary>
    const float PatientSeconds = 0.5f;

    static float c_FadeSize = 1;

    public Sprite m_sprite_Loading = null!;

    Step m_iProc;
    float m_fFrame_Rot;
    bool m_bRotOn;
    bool m_bFadeOut;
    SceneObject m_obj_Loading = null!;
    task_CellFade? m_compCellFade;

    public static SceneObject Template => UiTemplates.Of<task_Loading>();

    public static task_Loading EntryLoading(SceneObject? prefab, SceneObject? objOya) =>
        Placing.Copy<task_Loading>(prefab ?? Template, objOya);

    /// <summary>For what is nearly always there at once: the icon comes only where one has to wait for it.</summary>
    public static task_Loading EntryLate(SceneObject? prefab, SceneObject? objOya)
    {
        var icon = EntryLoading(prefab, objOya);
        icon.m_obj_Loading.Active = false;
        icon.After(PatientSeconds, () => icon.m_obj_Loading.Active = !icon.m_bFadeOut);
        return icon;
    }

    /// <summary>An icon that outlives scene changes, until the menu system clears it.</summary>
    public static task_Loading EntryLoading_DontDestroy(SceneObject? prefab)
    {
        var icon = EntryLoading(prefab, _MainSystem.GetObj_MainSystem());
        _MenuSystem.SET_MM_LOADING_DONTDESTROY(icon);
        return icon;
    }

    /// <summary>The size of the icons that appear from now on.</summary>
    public static void SetFadeSize(float in_Size) => c_FadeSize = in_Size;

    /// <summary>Whether the icon has fully appeared or, once it was asked to, has gone.</summary>
    public bool IsEnd() => m_iProc == (m_bFadeOut ? Step.Gone : Step.Shown);

    public void SetFadeOut()
    {
        m_bFadeOut = true;
        if (!m_obj_Loading.Active) m_iProc = Step.Gone;
    }

    public bool IsFadeOut() => m_bFadeOut;

    public void Release(bool bDontDestroy = false) => Object.Destroy();

    public void SetPos(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    public void SetSca(Vector3 vec3Sca) => Object.LocalScale = vec3Sca;

    public void SetPos_Icon(Vector3 vec3Pos) => m_obj_Loading.LocalPosition = vec3Pos;

    public void SetLayer(eSYS_LAYER_DEF eLayer)
    {
        qzModelUtil.SetLayer(Object, eLayer);
        if (qzModel_Camera.IsCameraEngixType(eLayer)) Object.LocalScale *= new Vector3(-1, 1, 1);
    }

    protected override void OnCreated()
    {
        m_obj_Loading = Placing.Sprite(m_sprite_Loading, Object, VEC_POS_LOADING, Vector3.Zero, VEC_SCA_LOADING);
        qzSprite.SetSpriteLayer(m_obj_Loading, eSYS_LAYER_DEF.eL_2D_LAST);
        m_obj_Loading.Moving = m_bRotOn = true;
        Scale(eCELLFADE_MODE.IN, c_FadeSize, Step.Growing);
    }

    protected override void OnUpdate()
    {
        if (m_iProc is Step.Growing or Step.Shrinking && m_compCellFade!.Get_End())
        {
            m_compCellFade.ReleaseTask();
            m_bRotOn = m_iProc == Step.Growing;
            m_iProc = m_bRotOn ? Step.Shown : Step.Gone;
        }
        else if (m_iProc == Step.Shown && m_bFadeOut) m_iProc = Step.Shrink;
        else if (m_iProc == Step.Shrink) Scale(eCELLFADE_MODE.OUT, 1, Step.Shrinking);

        if (!m_bRotOn) return;
        m_fFrame_Rot = (m_fFrame_Rot + qzSysDef.qzUNSCALED_COUNT_UP()) % FRAME_ROT;
        m_obj_Loading.LocalAngles = new(0, 180, qzSysDef.QZ_ROT_ONE * (1 - m_fFrame_Rot / FRAME_ROT));
    }

    void Scale(eCELLFADE_MODE mode, float size, Step next)
    {
        m_compCellFade =
            task_CellFade.EntryTask(m_obj_Loading, eCELLFADE_TYPE.SCALE, mode, FRAME_ANIM, 1, size, useBase: true);
        m_compCellFade.SetUseUnscaledDeltaTime();
        m_iProc = next;
    }
}
