using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG014;

/// <summary>How the player works the knife: by a downward stroke, by taps, or by a stroke towards a wedge's centre.</summary>
public enum eMG014_HOTYO_MODE { NONE, LINE, TAP, KUSHI, MAX }

/// <summary>The knife. The food sends it to each cut and chooses a mode; it then follows the finger.</summary>
public sealed partial class scr014_Hotyo : Component
{
    const float HOTYO_MOVE_FRAME = 10;
    const float HOTYO_FAST_FRAME = 4;

    /// <summary>The knife's height when its edge is on the board.</summary>
    const float HOTYO_BOTTOM = 4;
    static readonly Vector3 HOTYO_POS_START = new(-20, 10, 30);

    /// <summary>The radius from which a wedge is cut.</summary>
    public float m_fRange;
    public eTOOL_HOTYO_00_LOCATER m_UseLocatorNo;

    Step m_iProc;
    SubStep m_iProcSub;
    float m_fCount;
    Camera MAIN_CAMERA = null!;
    tool_hotyo_00 m_scrToolHotyo = null!;
    task_ModelCircleJump? m_scrCircleJump;

    /// <summary>The knife's place for the present cut.</summary>
    Vector3 m_vec3Pos;

    /// <summary>The direction of a wedge's stroke on the screen.</summary>
    float m_fRot;

    SceneObject? m_resLine_MG_LINE_PAT_YAJI_S;
    SceneObject? m_resLine_MG_LINE_PAT_TOUCH;
    SceneObject? m_resLine_MG_LINE_PAT_KOKOKARA;
    SceneObject? m_resLine_MG_LINE_PAT_ROLL;

    enum Step { Idle = 0, Moving = 10, LineCut = 20, Tapping = 22, WedgeCut = 23, Scraping = 40 }

    /// <summary>Ready: nothing has begun, or in tap mode nothing is going on.</summary>
    enum SubStep { Ready = 0, Chopping = 10, Waiting = 11, Following = 12, Advancing = 20 }

    SceneObject Locator => m_scrToolHotyo.Get_Locater(m_UseLocatorNo);

    public static scr014_Hotyo? Entry(SceneObject in_objParent, SceneObject? in_resModel) => Given.Template(in_resModel)
        ? in_resModel.Copy(in_objParent, knife => knife.Name = scr014_Manaita.HOTYO_NAME).Add<scr014_Hotyo>()
        : null;

    public static void LoadSound() => SoundManager.loadSE(SE_PUT, SE_MOVE);

    /// <summary>The knife has no entry of its own, so it is done at once.</summary>
    public static bool func_Start() => true;

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Step.Idle;

    public bool IsEndSub() => m_iProcSub == SubStep.Ready;

    public SceneObject? GetYajiData() => m_resLine_MG_LINE_PAT_YAJI_S;

    public SceneObject? GetRollYajiData() => m_resLine_MG_LINE_PAT_ROLL;

    public SceneObject? GetTouchYajiData() => m_resLine_MG_LINE_PAT_TOUCH;

    public void Set_UseLocator(eTOOL_HOTYO_00_LOCATER in_eLocator) => m_UseLocatorNo = in_eLocator;

    public void Set_Range(float in_fRange) => m_fRange = in_fRange;

    public void Set_Position(Vector3 in_vec3Pos) => Set_Position(in_vec3Pos, 0, HOTYO_MOVE_FRAME);

    /// <param name="in_fRot">The wedge's angle above the board.</param>
    public void Set_Position(Vector3 in_vec3Pos, float in_fRot)
    {
        m_fRot = in_fRot + 180;
        Set_Position(in_vec3Pos, 90 - in_fRot, HOTYO_MOVE_FRAME);
    }

    public void Set_Position(Vector3 in_vec3Pos, float in_fRot, float in_fFrame)
    {
        m_vec3Pos = in_vec3Pos;
        Travel(in_vec3Pos, in_fRot, in_fFrame);
        m_iProc = Step.Moving;
    }

    public void Set_PositionFast(Vector3 in_vec3Pos) => Set_Position(in_vec3Pos, 0, HOTYO_FAST_FRAME);

    /// <summary>Moves on to the next chop and stays in tap mode.</summary>
    public void Set_PositionTap(Vector3 in_vec3Pos)
    {
        m_vec3Pos = in_vec3Pos;
        Travel(in_vec3Pos, 0, HOTYO_FAST_FRAME);
        m_iProcSub = SubStep.Advancing;
    }

    public void Reset_Position() => Travel(HOTYO_POS_START, 0, HOTYO_FAST_FRAME);

    public void Set_MoveOut()
    {
        Travel(HOTYO_POS_START with { X = Object.LocalPosition.X }, 0, HOTYO_MOVE_FRAME);
        m_iProc = Step.Moving;
    }

    public void Set_Cut(eMG014_HOTYO_MODE in_eMode)
    {
        m_iProcSub = SubStep.Ready;
        if (in_eMode == eMG014_HOTYO_MODE.TAP)
        {
            StartTapping();
        }
        else if (in_eMode is eMG014_HOTYO_MODE.LINE or eMG014_HOTYO_MODE.KUSHI)
        {
            m_scrToolHotyo.Set_TouchRadius(0);
            m_iProc = in_eMode == eMG014_HOTYO_MODE.LINE ? Step.LineCut : Step.WedgeCut;
        }
    }

    protected override void OnCreated()
    {
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        m_resLine_MG_LINE_PAT_YAJI_S = MG_Line.Load(MG_LINE_PAT_YAJI_S);
        m_resLine_MG_LINE_PAT_TOUCH = MG_Line.Load(MG_LINE_PAT_TOUCH);
        m_resLine_MG_LINE_PAT_KOKOKARA = MG_Line.Load(MG_LINE_PAT_KOKOKARA);
        m_resLine_MG_LINE_PAT_ROLL = MG_Line.Load(MG_LINE_PAT_ROLL);
    }

    protected override void OnStarted()
    {
        m_scrToolHotyo = tool_hotyo_00.Get_Component(Object)!;
        m_scrToolHotyo.Set_Collider(false);
        m_scrToolHotyo.Set_ColliderTrigger(true);
        Object.LocalPosition = HOTYO_POS_START;
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Moving when Staging.Lands(ref m_scrCircleJump): m_iProc = Step.Idle; break;
            case Step.LineCut or Step.WedgeCut: Stroke(); break;
            case Step.Tapping: Tap(); break;
            case Step.Scraping: Scrape(); break;
        }
    }

    void Travel(Vector3 place, float tilt, float frames)
    {
        Staging.Cancel(ref m_scrCircleJump);
        m_scrCircleJump = Object.Jump(place, frames).Turning(new(0, 0, tilt));
    }
}
