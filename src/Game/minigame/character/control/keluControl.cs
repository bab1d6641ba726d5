namespace Kelu.Game;

/// <summary>
/// Shows Kelu or Brom and plays their reactions. One Kelu outlives scene loads: each scene places its own copy (see
/// <see cref="Characters"/>), and a copy that finds her already there hands over its pose and place, and goes.
/// </summary>
public sealed partial class keluControl : Component
{
    public enum CHARACTOR_DEF { KELU, BROM, MAX }

    public enum Step { Start = 0, Idle = 10, Sliding = 20, Rebuild = 30, RebuildStates = 31 }

    public const string BromName = "Prefab_BromControl";

    public static SceneObject? s_objKeluControl;

    public bool _DEBUG_LOG;

    /// <summary>Whether a copy hands over its category and variant, or its body, eye and mouth.</summary>
    public bool m_bUseCharPose = true;

    /// <summary>Makes this instance the scene's own: it neither becomes the lasting Kelu nor hands over to her.</summary>
    public bool m_bScebeChangeRelease;

    public eCHARA_POSE_CATEGORY_DEF m_eCharPose_Category = eCHARA_POSE_CATEGORY_DEF.VERYGOOD;
    public eCHARA_POSE_TYPE_DEF m_eCharPose_Type;
    public eKELU_ANIM_BODY_DEF m_eBody;
    public eKELU_ANIM_EYE_DEF m_eEye;
    public eKELU_ANIM_MOUTH_DEF m_eMouth;
    public eKELU_ANIM_FACE_DEF m_eFace;
    public SceneObject? s_clsEffectPrefab;
    public CLASS_KELUCONTORL s_clsKeluProc = new();
    public bool m_bStartFuncOn;
    public CHARACTOR_DEF m_eCharactor;

    keluControl_Mouth? m_compKeluControl_Mouth;

    CLASS_KELUCONTORL Run => s_clsKeluProc;

    public static keluControl Entry(SceneObject template) => template.Copy().Get<keluControl>()!;

    public static SceneObject? Get_KeluControl() => s_objKeluControl == null ? null : s_objKeluControl;

    public static keluControl? Get_compKeluControl() => Get_KeluControl()?.Get<keluControl>();

    public static void Destroy_KeluControl()
    {
        Get_KeluControl()?.Destroy();
        s_objKeluControl = null;
    }

    public void Release_KeluControl()
    {
        Object.Destroy();
        s_objKeluControl = null;
    }

    public bool IsStartFunc() => m_bStartFuncOn;

    public void SetTask_KeluControl_Pos(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    public void SetTask_KeluControl_PosOut() => Object.LocalPosition = Object.LocalPosition.WithY(KELU_OUT_Y);

    public void SetTask_KeluControl_Rot(Vector3 vec3Rot) => Object.LocalAngles = vec3Rot;

    public Vector3 GetTask_KeluControl_Rot() => Object.LocalAngles;

    public void SetTask_KeluControl_Sca(Vector3 vec3Sca) => Object.LocalScale = vec3Sca;

    public Vector3 GetTask_KeluControl_Sca() => Object.LocalScale;

    protected override void OnCreated()
    {
        m_eCharactor = Object.Name.Contains(BromName) ? CHARACTOR_DEF.BROM : CHARACTOR_DEF.KELU;
        if (m_bScebeChangeRelease) return;
        if (Get_compKeluControl() is { } lasting)
        {
            HandOverTo(lasting);
            return;
        }

        s_objKeluControl = Object;
        Object.KeptAcrossScenes = true;
    }

    // Animators start over when their object has been hidden, and would show the waiting pose.
    protected override void OnEnabled() => _mustReplay = m_bStartFuncOn;

    protected override void OnStarted()
    {
        m_compKeluControl_Mouth = Object.Add<keluControl_Mouth>(lips => lips.SetKeluControl(this));
        Run.m_clsEffectComp = s_clsEffectPrefab?.Get<keluControl_Effect>();
        if (Run.m_clsEffectComp == null) qzDebug.Warning("not keluControl_Effect");
        Run.m_fBlendSpd = ANIM_BLEND_SPD;
        m_bStartFuncOn = true;
        if (m_clsBodyObj == null)
        {
            ForgetWhatIsBuilt();
            entryModel();
            BuildStateIds();
        }

        // A request that came before the start has cleared the pose, and stands.
        if (m_eCharPose_Category != eCHARA_POSE_CATEGORY_DEF.NONE || m_eCharPose_Type != eCHARA_POSE_TYPE_DEF.NONE)
            SetAnim_KeluControl(m_eCharPose_Category, m_eCharPose_Type);
        ApplyRequests();
    }

    protected override void OnUpdate()
    {
        switch (Run.m_iProc)
        {
            case Step.Start:
                Run.m_iProc = Step.Idle;
                break;
            case Step.Idle:
                WatchPose();
                ApplyRequests();
                break;
            case Step.Sliding:
                if (IsKeluAnim()) EndSlide();
                break;
            case Step.Rebuild:
                entryModel();
                Run.m_iProc = Step.RebuildStates;
                break;
            case Step.RebuildStates:
                BuildStateIds();
                Run.m_iProc = Run.m_compCircleJump_Kelu == null ? Step.Idle : Step.Sliding;
                break;
        }
    }

    void HandOverTo(keluControl lasting)
    {
        if (m_bUseCharPose) lasting.SetAnim_KeluControl(m_eCharPose_Category, m_eCharPose_Type);
        else lasting.SetAnim_KeluControl(m_eBody, m_eEye, m_eMouth);

        var target = lasting.Object;
        if (target.Layer != Object.Layer) target.SetLayerOfTree(Object.Layer);
        (target.LocalPosition, target.LocalRotation, target.LocalScale) =
            (Object.LocalPosition, Object.LocalRotation, Object.LocalScale);
        Enabled = false;
        Object.Destroy();
    }
}
