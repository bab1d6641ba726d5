namespace Kelu.Game;

/// <summary>
/// A guide arrow: the hint that shows where and how to touch. A game loads a pattern's template, makes an arrow from it,
/// places it and then steers it with <see cref="Change(INST_CHANGE_COMMAND)"/>, or hands it to a recogniser that does.
/// The artwork lies in the root's XZ plane and points along +z.
/// </summary>
public sealed partial class MG_Line : Component
{
    public MG_LINE_PAT_NO pno;

    /// <summary>True for an arrow in the 3D scene, false for one on a 2D camera's plane.</summary>
    public bool dim = true;

    /// <summary>The layer forced on the arrow; the default layer leaves the choice to it.</summary>
    public eSYS_LAYER_DEF m_setLayer;

    /// <summary>The arrow belongs to a menu, and shows although no mini-game runs.</summary>
    public bool useMenu;

    /// <summary>The visible model: the root's first child.</summary>
    public SceneObject mdl = null!;

    /// <summary>The scale that gives a 3D arrow the same size on the screen at any distance.</summary>
    public Vector3 m_vec3Sca_Base;

    /// <summary>Factors on top of the base scale.</summary>
    public Vector3 m_vec3Sca_Plus;

    public INST_CHANGE_TYP pat;

    /// <summary>The model is shown.</summary>
    public bool bActive;

    /// <summary>It isn't where it belongs yet, and copying it would lead nowhere: only a pale arrow shows meanwhile.</summary>
    public bool IsUnderWay;

    /// <summary>It shows what will be asked for, and has no hand that calls on the player to do it now.</summary>
    public bool IsDemonstration;

    /// <summary>How many times as fast as usual its hand performs the gesture.</summary>
    public int Haste = 1;

    static readonly List<Renderer> s_renderers = [];
    bool bInitialized;
    MGMULTI_NO_DEF m_Multi_No;

    static float Depth => defineApl.Z_INST_LINE;

    bool IsPlaced => pat != INST_CHANGE_TYP.INST_NONE;

    /// <summary>What begins outside the window can't be copied.</summary>
    bool StartsInSight => Camera.Showing(mdl.Layer) is not { } camera
        || new Rect(0, 0, 1, 1).Contains(
            camera.WorldToViewport(mdl.Get<StrokeGuide>()?.PlaceOnPath(0) ?? mdl.Position).XY);

    MG_LINE_DAT Row => getLineTable((int)pno);

    /// <summary>Makes a hidden arrow of a pattern.</summary>
    public static MG_Line EntryWithObject(SceneObject? parent, MG_LINE_PAT_NO pattern) =>
        EntryWithObject(parent, Load(pattern), eSYS_LAYER_DEF.eL_DEFALUT);

    /// <summary>Makes a hidden arrow from a template that <see cref="Load"/> gave.</summary>
    public static MG_Line EntryWithObject(SceneObject? parent, SceneObject? template, eSYS_LAYER_DEF ex_layer)
    {
        ArgumentNullException.ThrowIfNull(template);
        Initialize();
        var line = template.Copy().Get<MG_Line>()!;
        m_File.TryAdd(line.pno, template);
        line.Object.SetParent(parent, keepWorldPose: true);
        if (ex_layer != eSYS_LAYER_DEF.eL_DEFALUT)
        {
            line.m_setLayer = ex_layer;
        }

        line.SetUp();
        return line;
    }

    /// <summary>Points at a place in the world of a flat game.</summary>
    public static MG_Line PointAt(SceneObject? parent, Vector3 place, MG_LINE_PAT_NO pattern = MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
    {
        var line = EntryWithObject(parent, pattern);
        // Guides lie on the last layer, whose camera looks from the other side.
        line.Line(-place.X, place.Y, pattern);
        return line;
    }

    /// <summary>Writes the scale at which a model at that place looks as large as at the design distance.</summary>
    public static void getInstLineScale(SceneObject? in_Obj, Vector3 vec3Pos_Model, Vector3[]? pvec3Sca)
    {
        if (pvec3Sca != null)
        {
            Camera camera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e3D_01)!;
            qzMath.qzMath_GetCameraToScale(camera.Object.Position, camera.FieldOfView, vec3Pos_Model, pvec3Sca);
        }
    }

    public void Release()
    {
        MG_Line_Multi.GetComp_MGLine_Multi()?.GetComp_MGLine_Multi_Remove(this);
        Object.Destroy();
        ReleaseIcon();
    }

    public void calcLineScale_3D()
    {
        if (IsPlaced)
        {
            Rescale(Object.Position);
        }
    }

    public SceneObject? getCellLine() => IsPlaced ? mdl : null;

    public Vector3 getLineScreenTranse() => IsPlaced ? OnPlane(mdl) : Vector3.Zero;

    public void getCellLineScale_Base(Vector3[] pBaseScale) => pBaseScale[0] = IsPlaced ? m_vec3Sca_Base : Vector3.Zero;

    public bool getDimension() => dim;

    public MG_LINE_PAT_NO GetPatternNo() => pno;

    public void SetParent(SceneObject? parent) => Object.SetParent(parent, keepWorldPose: true);

    public void EntryMultiNo(MGMULTI_NO_DEF no) => m_Multi_No = no == MGMULTI_NO_DEF.NONE ? m_Multi_No : no;

    public MGMULTI_NO_DEF GetMultiNo() => m_Multi_No;

    protected override void OnStarted() => SetUp();

    /// <summary>An icon may stand outside the arrow's tree, and would be left behind.</summary>
    protected override void OnDestroyed() => ReleaseIcon();

    /// <summary>
    /// The dojo is played without hints, except on a retry and in the games that cannot be played without them.
    /// </summary>
    public static bool isDispOff() =>
        keluGameInfo.CHK_MENU_MODE_DOUJYOU()
        && keluGameInfo.GET_MG_END_STATE() != MG_STATE_END_DEF.RETRY
        && keluGameInfo.MG_GET_GAMENUM() is not (GAME_NO_DEF._012 or GAME_NO_DEF._031 or GAME_NO_DEF._267 or GAME_NO_DEF._305);

    static Vector3 OnPlane(SceneObject model) =>
        qzModel_Matrix.Get_ScreenTranse(m_Camera2D, model, qzModel_Matrix.Get_VectorBuff());

    static Vector3 BaseScaleAt(Vector3 place)
    {
        Vector3[] scale = qzModel_Matrix.Get_VectorBuff();
        getInstLineScale(null, place, scale);
        return scale[0];
    }

    void SetUp()
    {
        if (bInitialized)
        {
            return;
        }

        bInitialized = true;
        dim = Is3D(pno);
        mdl = Object.Children[0];
        if (isDispOff())
        {
            Object.GetAllInTree<Renderer>(includeInactive: true).ForEach(renderer => renderer.Enabled = false);
        }

        Load(pno);
        SetUpLayer();
        SetUpScale();
        freepassF = useMenu;
        m_Multi_No = useMenu ? m_Multi_No : keluGameContorl_Multi.GetMGMultiNo(Object);
        MG_Line_Multi.GetComp_MGLine_Multi()?.GetComp_MGLine_Multi_Add(this);
        setActive(false);
        pat = INST_CHANGE_TYP.INST_NODISP;
    }

    void SetUpLayer()
    {
        eSYS_LAYER_DEF layer = m_setLayer != eSYS_LAYER_DEF.eL_DEFALUT ? m_setLayer
            : dim ? eSYS_LAYER_DEF.eL_3D_01
            : eSYS_LAYER_DEF.eL_2D_LAST;
        Object.SetLayerOfTree((int)layer);
        if (layer == eSYS_LAYER_DEF.eL_2D_LAST)
        {
            Object.LocalPosition = Object.LocalPosition.WithZ(Math.Min(Object.LocalPosition.Z, Depth));
        }
    }

    void SetUpScale()
    {
        if (m_vec3Sca_Plus == Vector3.Zero)
        {
            m_vec3Sca_Plus = Vector3.One;
        }

        if (m_vec3Sca_Base == Vector3.Zero)
        {
            m_vec3Sca_Base = Object.LocalScale;
            Rescale(Object.Position);
        }
    }

    void Rescale(Vector3 place)
    {
        if (dim)
        {
            m_vec3Sca_Base = BaseScaleAt(place);
            Object.LocalScale = m_vec3Sca_Base * m_vec3Sca_Plus;
        }
    }

    void setActive(bool active)
    {
        bActive = active;
        if (!active)
        {
            animReset();
        }

        mdl.Active = active;
        ico?.Active = active;
    }

    void setAlpha(float alpha)
    {
        if ((IsUnderWay && pat != INST_CHANGE_TYP.INST_LINE_OUT_HALF) || !StartsInSight) alpha = 0;
        s_renderers.Clear();
        mdl.CollectInTree(s_renderers, includeInactive: true);
        ico?.CollectInTree(s_renderers, includeInactive: true);
        foreach (Renderer renderer in s_renderers)
        {
            renderer.Material.Color = renderer.Material.Color.WithAlpha(alpha);
        }

        s_renderers.Clear();
    }
}
