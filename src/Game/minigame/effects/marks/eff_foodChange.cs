namespace Kelu.Game;

/// <summary>
/// Shown when one food turns into another: a star with a tail of smaller ones hops in from the right, bounces in a puff
/// below the middle and hops out to the left. It removes itself.
/// </summary>
public sealed class eff_foodChange : Component
{
    public static readonly Vector3 EFF_POS_BOUND = new(0, -150, 0);

    const float EFF_POS_ADJUST = 50;
    const float EFF_JUMP_HEIGHT = 100;
    const int EFF_FOLLOW_INTERVAL = 10;
    const float EFF_RANGE = 150;
    const float EdgeHeight = 150;
    const float LeaderWidth = 140;
    const eCIRCLE_JUMP_DIR Up = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    static readonly Vector3 EFF_ROT_BOUND = new(0, 0, 270);
    static readonly Vector3 EFF_ROT_OUT = new(0, 0, 440);
    static readonly Vector3 EFF_SCALE_MAX = new(3);

    public SceneObject RES_EFFECT = null!;
    public int FOLLOW_MAX;
    public int SPLASH_MAX = 2;

    /// <summary>Particles that are switched on at the bounce.</summary>
    public SceneObject? BouncePuff;

    /// <summary>In the scene, where it bounces; the camera may still be on its way.</summary>
    public Vector3? Place;

    Step m_iProc;
    SceneObject[] m_objEffect = [];
    task_ModelCircleJump? m_scrCircleJump;
    Vector3 _bounce = EFF_POS_BOUND;
    Vector3[] m_vec3Pos = [];
    Vector3[] m_vec3Rot = [];
    float m_fScreenWidth;
    float m_fJumpFrame = 30;

    enum Step { HopIn = 0, Falling = 10, Bounce = 20, Leaving = 100 }

    int EFF_MAX => FOLLOW_MAX + 1;

    float Edge => m_fScreenWidth / 2 + EFF_POS_ADJUST;

    SceneObject Leader => m_objEffect[0];

    /// <param name="in_fJumpFrame">The length of a hop in thirtieths of a second.</param>
    /// <param name="bounce">Where it bounces, if what is clicked next lies below the middle.</param>
    public static SceneObject? Entry(SceneObject? in_resModel, float in_fJumpFrame = 15, Vector3? bounce = null)
    {
        if (!Given.Template(in_resModel)) return null;
        var copy = in_resModel.Copy();
        if (copy.Get<eff_foodChange>() is { } change)
            (change.m_fJumpFrame, change._bounce) = (qzSysDef.qzCHG_FPS(in_fJumpFrame), bounce ?? EFF_POS_BOUND);
        return copy;
    }

    protected override void OnStarted()
    {
        m_fScreenWidth = Screen.Width + LeaderWidth;
        var start = new Vector3(Edge, EdgeHeight, 0);
        m_objEffect = new SceneObject[EFF_MAX];
        for (int i = 0; i < EFF_MAX; i++)
        {
            m_objEffect[i] = AddStar(start, alpha: 0.5f * (EFF_MAX - i) / EFF_MAX);
            m_objEffect[i].LocalScale = i == 0 ? EFF_SCALE_MAX : EFF_SCALE_MAX / 2;
        }
        m_vec3Rot = new Vector3[EFF_MAX * EFF_FOLLOW_INTERVAL];
        m_vec3Pos = new Vector3[m_vec3Rot.Length];
        Array.Fill(m_vec3Pos, start);
    }

    protected override void OnUpdate()
    {
        if (qzSystem.GetPause()) return;
        DrawTail();
        if (m_iProc <= Step.Falling && Place is { } place) AimAt(place);
        if (m_iProc == Step.HopIn) Hop(_bounce, EFF_ROT_BOUND, Step.Falling);
        else if (m_iProc == Step.Falling && m_scrCircleJump!.IsEnd()) Land();
        else if (m_iProc == Step.Bounce) Bounce();
        else if (m_iProc == Step.Leaving) Leave();
    }

    static void Remember(Vector3[] history, Vector3 newest)
    {
        history[0] = newest;
        Array.Copy(history, 0, history, 1, history.Length - 1);
    }

    SceneObject AddStar(Vector3 position, float alpha)
    {
        var star = EffectSpawn.CopyUnder(RES_EFFECT, Object, position);
        star.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        if (star.Get<SpriteRenderer>() is { } picture) picture.Color = picture.Color.WithAlpha(alpha);
        return star;
    }

    void DrawTail()
    {
        Remember(m_vec3Pos, Leader.LocalPosition);
        Remember(m_vec3Rot, Leader.LocalAngles);
        for (int i = 1; i < EFF_MAX; i++)
        {
            m_objEffect[i].LocalPosition = m_vec3Pos[i * EFF_FOLLOW_INTERVAL];
            m_objEffect[i].LocalAngles = m_vec3Rot[i * EFF_FOLLOW_INTERVAL];
        }
    }

    void AimAt(Vector3 place)
    {
        var common = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        _bounce = qzModel_Matrix.Get_ScreenTranse(SceneCameras.Main, common, place).WithZ(0);
        m_scrCircleJump?.SetMovePos(_bounce);
    }

    void Hop(Vector3 goal, Vector3 angles, Step next)
    {
        m_scrCircleJump = task_ModelCircleJump.Entry(Leader, goal, EFF_JUMP_HEIGHT, m_fJumpFrame, Up, next == Step.Leaving);
        m_scrCircleJump.SetRotate(angles);
        m_iProc = next;
    }

    void Land()
    {
        m_scrCircleJump!.Release();
        m_iProc = Step.Bounce;
    }

    void Bounce()
    {
        Hop(new(-Edge - 1, EdgeHeight, 0), EFF_ROT_OUT, Step.Leaving);
        Set_Sprite();
        if (BouncePuff == null) return;
        BouncePuff.LocalPosition = _bounce;
        BouncePuff.Active = true;
    }

    void Set_Sprite()
    {
        for (int i = 0; i < SPLASH_MAX; i++)
        {
            float angle = 180f * i / Math.Max(SPLASH_MAX - 1, 1);
            var goal = _bounce + new Vector3(Maths.Cos(angle), Maths.Sin(angle), 0) * EFF_RANGE;
            var star = AddStar(_bounce, alpha: 0.25f);
            task_ModelCircleJump.Entry(star, goal, EFF_JUMP_HEIGHT, m_fJumpFrame, Up, true);
            task_CellFade.EntryTask_Kill(star, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, m_fJumpFrame, 0, 1, 0.1f, useBase: true);
        }
    }

    void Leave()
    {
        foreach (var star in m_objEffect)
            if (star.LocalPosition.X <= -Edge) star.Active = false;
        if (!m_objEffect[^1].Active) Object.Destroy();
    }
}
