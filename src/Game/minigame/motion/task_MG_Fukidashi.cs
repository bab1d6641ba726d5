namespace Kelu.Game;

/// <summary>A thought bubble ("fukidashi") of three circles that can hold an object, such as what a customer asks for.</summary>
public sealed class task_MG_Fukidashi : Component
{
    /// <summary>The frames in which it grows, and shrinks.</summary>
    const float APPEAR_FRAME = 10;

    static readonly string[] Circles =
        ["tex_EFS_hukidasi_00_01_00", "tex_EFS_hukidasi_00_01_01", "tex_EFS_hukidasi_00_01_02"];

    /// <summary>Where the held object is, by type.</summary>
    static readonly Vector3[] FUKIDASHI_INC_POS = [new(50, 90, -1), Vector3.Zero];

    /// <summary>The circles from the largest to the smallest, by colour type.</summary>
    static readonly Color32[][] THINK_COLOR =
    [
        [new(255, 255, 255), new(255, 255, 255), new(255, 255, 255)],
        [new(10, 20, 128), new(30, 100, 230), new(100, 180, 255)],
    ];

    /// <summary>The first is the bubble's template.</summary>
    public SceneObject[] m_objPrefab = [];

    Step m_nProcNo;
    FUKIDASHI_TYPE m_eType;
    THINK_COLOR_TYPE m_eThinkColType;
    bool m_bAppear;
    eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;
    Vector3 m_v3InitPos;
    Vector3 m_v3InitRot;
    Vector3 m_v3InitSca;
    SceneObject m_objFukidashiParent = null!;
    SceneObject? m_objInclude;
    task_CellFade? m_cmpFade;

    public enum FUKIDASHI_TYPE { THINK, MAX }

    public enum THINK_COLOR_TYPE { WHITE, BLUE, MAX }

    enum Step { Idle = 0, Appear = 100, Appearing = 101, Shown = 200, Exit = 300, Exiting = 301, Ended = 99999 }

    public static task_MG_Fukidashi Entry(SceneObject template, SceneObject oParent, Vector3 v3Pos, FUKIDASHI_TYPE eType)
    {
        var bubble = template.Copy(oParent).Get<task_MG_Fukidashi>()!;
        (bubble.m_v3InitPos, bubble.m_eType) = (v3Pos, eType);
        return bubble;
    }

    // The looks count only until the bubble's first frame.
    public void SetLayer(eSYS_LAYER_DEF eLayer) => m_eLayer = eLayer;

    public void SetRotation(Vector3 v3Rot) => m_v3InitRot = v3Rot;

    /// <summary>Without it the bubble has no size.</summary>
    public void SetScale(Vector3 v3Sca) => m_v3InitSca = v3Sca;

    public void SetThinkColorType(THINK_COLOR_TYPE eType) => m_eThinkColType = eType;

    /// <param name="bPos">Whether the position counts; otherwise the object gets the usual one.</param>
    public void SetIncludeObj(SceneObject obj, bool bPos = false, Vector3 v3Pos = default)
    {
        m_objInclude = obj;
        obj.LocalPosition = bPos ? v3Pos : FUKIDASHI_INC_POS[(int)m_eType];
    }

    public void SetAppear() => m_nProcNo = Step.Appear;

    public void SetExit() => m_nProcNo = Step.Exit;

    /// <summary>True once, when the bubble has fully appeared.</summary>
    public bool IsAppear()
    {
        bool appeared = m_bAppear;
        m_bAppear = false;
        return appeared;
    }

    public bool IsEnd() => m_nProcNo == Step.Ended;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_objFukidashiParent = Object.AddChild("FukidashiParent", m_v3InitPos).Scaled(0);
        var bubble = m_objPrefab[0].Copy(m_objFukidashiParent);
        foreach (var (i, name) in Circles.Index())
            qzModel_Material.SetColor_AllRendersEx(bubble.Child(name), THINK_COLOR[(int)m_eThinkColType][i]);
        qzModelUtil.SetLayer(bubble, m_eLayer);
        (bubble.LocalAngles, bubble.LocalScale) = (m_v3InitRot, m_v3InitSca);
        m_objInclude?.SetParent(m_eType == FUKIDASHI_TYPE.THINK ? bubble.Child(Circles[0]) : m_objFukidashiParent,
            keepWorldPose: false);
    }

    protected override void OnUpdate()
    {
        if (m_nProcNo == Step.Appear) Scale(eCELLFADE_MODE.IN, useBase: false, Step.Appearing);
        else if (m_nProcNo == Step.Exit) Scale(eCELLFADE_MODE.OUT, useBase: true, Step.Exiting);
        else if (m_nProcNo == Step.Appearing && EndFade()) (m_bAppear, m_nProcNo) = (true, Step.Shown);
        else if (m_nProcNo == Step.Exiting && EndFade()) m_nProcNo = Step.Ended;
    }

    void Scale(eCELLFADE_MODE mode, bool useBase, Step next)
    {
        m_cmpFade?.ReleaseTask();
        m_cmpFade = task_CellFade.EntryTask(m_objFukidashiParent, eCELLFADE_TYPE.SCALE, mode, APPEAR_FRAME, useBase: useBase);
        m_nProcNo = next;
    }

    bool EndFade()
    {
        if (m_cmpFade is { } fade && !fade.Get_End()) return false;
        m_cmpFade?.ReleaseTask();
        m_cmpFade = null;
        return true;
    }
}
