namespace Kelu.MiniGames.MG026;

public enum eMG026_PEEL_FACE { FRONT, RIGHT, BACK, LEFT, MAX }

/// <summary>The strips of a side. The small ones are what the others leave between them.</summary>
public enum eMG026_PEEL_NO { CENTER, LEFT, RIGHT, LEFT_MINI, RIGHT_MINI, MAX }

/// <summary>
/// A food that is being peeled. This half moves it; the other (<c>Peeling</c>) takes its skin off.
/// </summary>
public sealed partial class scr026_Food : Component
{
    /// <summary>The strips of a whole food.</summary>
    public const int Strips = (int)eMG026_PEEL_FACE.MAX * (int)eMG026_PEEL_NO.MAX;

    const SE SE_PEELER = SE.SE_KAWAMUKI_JYAGAIMO, SE_INGRED = SE.SE_KYOTSU_TOBUOTO_HANYOU, SE_FALL = SE.SE_KYOTSU_OTOSU_HANNYOU;

    /// <summary>How far the food leans back, so that its upper side faces the player.</summary>
    public const float ROLL_TILT = -50;
    const float ROLL_ROT_VEC = 90;
    static readonly float ROLL_FRAME = qzSysDef.qzCHG_FPS(5);

    /// <summary>The strips, side by side, each with the animation in which it comes off.</summary>
    public SceneObject[] OBJ_PEEL = [];

    /// <summary>Where a stroke starts and ends.</summary>
    public SceneObject LOCATER_TOP = null!, LOCATER_BOTTOM = null!;

    MG026_Peeler App = null!;
    Step m_iProc;
    float m_fCount, m_fRotStart;
    MG_IngredMove? m_scrIngredMove;
    eMG026_PEEL_FACE m_ePeelFace;

    enum Step { Idle = 0, Peeling = 21, Turning = 30, MovingIn = 50 }

    public static scr026_Food? Entry(SceneObject parent, SceneObject? template, SceneObject? arrow, eff_PT_LightEx light)
    {
        if (!Given.Template(template)) return null;

        var model = template.Copy(parent);
        model.Active = true;
        var food = model.GetInTree<scr026_Food>()!;
        (food.App, food.m_resLine_MG_LINE_PAT_KOKOKARA, food.SCR_EFF_KIRA) = (parent.Get<MG026_Peeler>()!, arrow, light);
        return food;
    }

    public static void LoadSound() => SoundManager.loadSE(SE_PEELER, SE_INGRED);

    /// <summary>The first food drops in from afar.</summary>
    public void Set_Start() => MoveIn(eINGRED_MOVE_MODE.IN_Z, SE_FALL);

    /// <summary>The next one slides in from the side.</summary>
    public void Set_MoveIn() => MoveIn(eINGRED_MOVE_MODE.IN, SE_INGRED);

    /// <summary>Starts on the side that faces the player.</summary>
    public void Set_Peeler(scr026_Peeler? peeler, Camera camera, SceneObject plane)
    {
        if (peeler == null)
        {
            qzDebug.Warning("WARNING!! No Script!!");
            return;
        }

        (MAIN_CAMERA, SCREEN_UTIL_PLANE) = (camera, plane);
        peeler.Set_Start();
        BeginSide();
        m_iProc = Step.Peeling;
    }

    public void Set_Roll()
    {
        m_fRotStart = Object.LocalAngles.Y;
        m_fCount = 0;
        m_iProc = Step.Turning;
    }

    /// <summary>Turns its copy on the plate so that one sees the last bare side and the next one, which still has skin.</summary>
    public void TurnToRest(SceneObject copy)
    {
        if (m_ePeelFace > 0) copy.LocalRotation *= Rotations.Euler(0, ROLL_ROT_VEC * ((int)m_ePeelFace - 0.5f), 0);
    }

    public void Set_End() => (m_iProc, m_fCount) = (Step.Idle, 0);

    public bool Get_End() => m_iProc == Step.Idle;

    public bool Get_EndAllFace() => m_ePeelFace >= eMG026_PEEL_FACE.MAX;

    public SceneObject Get_Model() => Object;

    /// <summary>Leaning back, and turned about its own length.</summary>
    internal static Vector3 Leaning(float turn) => new(Maths.Cos(turn) * ROLL_TILT, turn, Maths.Sin(turn) * ROLL_TILT);

    protected override void OnStarted()
    {
        PauseStrips();
        m_scrMGLine = MG_Line.EntryWithObject(ArrowHolder(), m_resLine_MG_LINE_PAT_KOKOKARA, eSYS_LAYER_DEF.eL_DEFALUT);
    }

    protected override void OnDestroyed()
    {
        if (m_scrMGLine != null) m_scrMGLine.Release();
    }

    protected override void OnUpdate()
    {
        if (m_iProc != Step.Peeling && MAIN_CAMERA != null) WatchFinger();
        switch (m_iProc)
        {
            case Step.Peeling when Peel(): Set_End(); break;
            case Step.Turning: Turn(); break;
            case Step.MovingIn when m_scrIngredMove!.Get_End():
                m_scrIngredMove.Release();
                Set_End();
                break;
        }

        DropPeeledStrips();
    }

    void MoveIn(eINGRED_MOVE_MODE mode, SE sound)
    {
        m_scrIngredMove = MG_IngredMove.Entry(Object, mode);
        SoundManager.playSEoneShot(sound);
        m_iProc = Step.MovingIn;
    }

    void Turn()
    {
        bool isOver = FrameCounter.Reaches(ref m_fCount, ROLL_FRAME);
        Object.LocalAngles = Leaning(m_fRotStart + (isOver ? 1 : m_fCount / ROLL_FRAME) * ROLL_ROT_VEC);
        if (!isOver) return;

        ForgetSide();
        Set_End();
    }
}
