namespace Kelu.MiniGames.MG026;

/// <summary>The peeler, which appears under a finger and follows it over the food.</summary>
public sealed class scr026_Peeler : Component
{
    static readonly Vector3 TOOL_OFS = new(0, -2, 0);
    const float TOOL_SCALE = 0.75f;

    /// <summary>The further out, the more the tool leans round the food: half as much as it can at this distance.</summary>
    const float Roundness = 3;

    public SceneObject SCREEN_UTIL_PLANE = null!;

    Camera MAIN_CAMERA = null!;
    SceneObject _tool = null!;
    Step m_iProc;

    enum Step { Idle = 0, Waiting = 10, Following = 11 }

    public static scr026_Peeler? Entry(SceneObject parent, SceneObject? template)
    {
        if (!Given.Template(template)) return null;

        var peeler = parent.AddChild("Peeler").AsMover();
        var tool = template.Copy(peeler).At(TOOL_OFS).Scaled(TOOL_SCALE);
        HeldPeeler.Pose(tool);
        return peeler.Add(new scr026_Peeler { _tool = tool.Hidden().Add<ReachingHand>().Object });
    }

    public void Set_Start() => m_iProc = m_iProc == Step.Idle ? Step.Waiting : m_iProc;

    /// <summary>The finger may still be down, and the peeler would lie over the result.</summary>
    public void Set_End()
    {
        m_iProc = Step.Idle;
        _tool.Active = false;
    }

    protected override void OnCreated() => MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;

    protected override void OnStarted() => Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Idle) return;

        bool isDown = qzInput.IsTpDat();
        if (isDown != (m_iProc == Step.Following))
        {
            _tool.Active = isDown;
            m_iProc = isDown ? Step.Following : Step.Waiting;
        }

        if (isDown) Follow(qzInput.GetTpDat().m_vec3Touch);
    }

    void Follow(Vector3 touch)
    {
        var hit = qzScreenUtil.qzGetPointOnSquare(MAIN_CAMERA, touch.X, touch.Y, SCREEN_UTIL_PLANE);
        if (!hit.m_bResult) return;

        Object.Position = hit.m_vec3HitPosition;
        Object.LocalAngles = scr026_Food.Leaning(Maths.Atan2(hit.m_vec3HitPosition.X, Roundness));
    }
}
