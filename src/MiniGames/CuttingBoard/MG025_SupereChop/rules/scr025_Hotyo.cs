namespace Kelu.MiniGames.MG025;

/// <summary>The knife. Its tip stays on the board while its handle goes up and down, and slowly sweeps to and fro.</summary>
public sealed class scr025_Hotyo : Component
{
    const float CHOP_ROT_CUT = -30, MOVE_ROT_MAX = 25, MOVE_COUNT_MAX = 16;

    /// <summary>Above this height on the screen the guide's hand would leave the picture, so it comes from below.</summary>
    const float HighOnScreen = 140;

    static readonly Vector3 START_POS = new(8, 1, 0);
    static readonly float CHOP_FRAME = qzSysDef.qzCHG_FPS(3);

    Camera MAIN_CAMERA = null!;
    SceneObject[] m_objLocaterHotyo = [];
    MG_IngredMove? m_scrIngredMove;
    Step m_iProc;
    float m_fCount, m_fMoveCount;

    enum Step { Idle = 0, Entering = 10, Chopping = 20 }

    /// <summary>Shows where to tap.</summary>
    public MG_Line Guide { get; private set; } = null!;

    public static scr025_Hotyo? Entry(SceneObject parent, SceneObject? template)
    {
        if (!Given.Template(template)) return null;

        var knife = template.Copy(parent);
        Grips.HoldKnife(knife);
        return knife.Add<scr025_Hotyo>();
    }

    public void Set_Start()
    {
        Grips.Show(Object, true);
        m_scrIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN);
        m_iProc = Step.Entering;
    }

    public void Set_Chop() => (m_iProc, m_fCount) = (Step.Chopping, 0);

    public bool Get_Touch() => qzCommon.chkTPcellJust_Camera(Object, MAIN_CAMERA);

    public bool IsEnd() => m_iProc == Step.Idle;

    protected override void OnCreated()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        Object.At(START_POS).LocalAngles = new(0, 0, CHOP_ROT_CUT);
        m_objLocaterHotyo = tool_hotyo_01.Get_Locater(Object)!;
        Guide = MG_Line.EntryWithObject(Object.Parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        Grips.Show(Object, false);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Entering && m_scrIngredMove!.Get_End())
        {
            m_scrIngredMove.Release();
            PlaceGuide();
            m_iProc = Step.Idle;
        }
        else if (m_iProc == Step.Chopping)
        {
            Chop();
        }
    }

    void Chop()
    {
        bool isOver = FrameCounter.Reaches(ref m_fCount, CHOP_FRAME);
        float share = m_fCount / CHOP_FRAME;
        if (isOver) m_fMoveCount++;
        float sweep = MOVE_ROT_MAX * Maths.Sin(360 * (m_fMoveCount + share) / MOVE_COUNT_MAX);
        Object.LocalAngles = new(0, sweep, CHOP_ROT_CUT * (1 - Maths.Sin(180 * share)));
        if (!isOver) return;

        PlaceGuide();
        m_iProc = Step.Idle;
    }

    void PlaceGuide()
    {
        Guide.Line_Mdl(MAIN_CAMERA, m_objLocaterHotyo[0], Vector3.Zero);
        bool isHigh = qzModel_Matrix.Get_ScreenTranse(m_objLocaterHotyo[0]).Y > HighOnScreen;
        Guide.Rot(isHigh ? new(-90, 180, 0) : new Vector3(90, 0, 0), eMATH_PLANE_DEF.eMATH_PLANE_XZ);
    }
}
