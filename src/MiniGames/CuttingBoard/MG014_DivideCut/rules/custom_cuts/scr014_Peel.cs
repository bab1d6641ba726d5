/*
 * Counts the touches on one patch of skin and throws off a flake for each. OnUpdate calls
 * func_Peel, which moves m_iProc between Rubbing and WaitingForFingerToLeave until the third touch
 * sets Peeled; from then on IsEnd is true and updates do nothing. The camera fetched in OnCreated
 * and the collider added in OnStarted have to be there before the first touch is tested.
 */
namespace Kelu.MiniGames.MG014;

/// <summary>A patch of skin. Each time the finger comes onto it a flake flies off, until it is gone.</summary>
public sealed class scr014_Peel : Component
{
    const int PEEL_MAX = 3;
    const float PEEL_FORCE_WIDTH = 30;
    const float PEEL_FORCE_HEIGHT = 50;
    const float PEEL_MOVE_FRAME = 40;
    const float PEEL_RIG_DRAG = 3;
    const float FlakeSize = 0.5f;
    const SE SE_PEEL = SE.SE_PASTA_HAKARU_IRERU;

    /// <summary>
    /// Peeled is 0, the enum's default, so without this start value a new patch would count as
    /// done.
    /// </summary>
    Step m_iProc = Step.Rubbing;
    Camera MAIN_CAMERA = null!;
    SceneObject m_resModel = null!;
    SphereCollider m_comCollider = null!;
    int m_iPeelNo;

    enum Step { Peeled = 0, Rubbing = 10, WaitingForFingerToLeave = 20 }

    /// <param name="in_resModel">The template of the flakes.</param>
    public static scr014_Peel? Entry(SceneObject? in_objModel, SceneObject in_resModel) =>
        Given.Model(in_objModel) ? in_objModel.Add(new scr014_Peel { m_resModel = in_resModel }) : null;

    public static void LoadSound() => SoundManager.loadSE(SE_PEEL);

    public bool IsEnd() => m_iProc == Step.Peeled;

    public void Release() => Object.Destroy();

    protected override void OnCreated() => MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;

    protected override void OnStarted()
    {
        Set_Collider();
        // The skin needs a blending shader before Set_Peel can fade it by its alpha.
        MakeTransparent(Object);
    }

    protected override void OnUpdate()
    {
        // Leaves out the frame in which the finger comes down, so a press counts from the next
        // frame at the earliest.
        if (!IsEnd() && !qzInput.IsTpDatJust())
        {
            func_Peel();
        }
    }

    static void MakeTransparent(SceneObject model) =>
        qzModel_Material.SetShaderAuto_Alpha(model, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));

    void Set_Collider() => m_comCollider = Object.Add<SphereCollider>();

    /// <summary>
    /// Counts one touch per visit. A finger resting on the patch gives one flake, and the patch is
    /// armed again only when the finger is off it. Touches 1 and 2 lead to waiting; touch 3 reaches
    /// PEEL_MAX and ends it.
    /// </summary>
    void func_Peel()
    {
        if (!qzCommon.chkTPcell_Camera(Object, MAIN_CAMERA))
        {
            m_iProc = Step.Rubbing;
        }
        else if (m_iProc == Step.Rubbing)
        {
            m_iPeelNo++;
            Set_Peel();
            m_iProc = m_iPeelNo >= PEEL_MAX ? Step.Peeled : Step.WaitingForFingerToLeave;
        }
    }

    void Set_Peel()
    {
        // Outside the row's model, so that the last flakes fly on when the next row takes over.
        var flake = m_resModel.Copy(Object.Parent!.Parent);
        flake.Scaled(FlakeSize).WithoutShadow().Position = Object.PointToWorld(m_comCollider.Center);
        var scatter = new Vector3(qzRand.qzGetRandF(0.5f, 1.5f), 0, qzRand.qzGetRandF(0.5f, 1.5f));
        // Points from the collider's centre back across the model's origin, flattened and
        // scattered: a centre of (2, 1, 0) gives (-1, 0, 0).
        var way = (-m_comCollider.Center * scatter).Normalized;
        var body = flake.Add(new RigidBody { Drag = PEEL_RIG_DRAG, Interpolation = Interpolation.Interpolate });
        body.AddForce((way * PEEL_FORCE_WIDTH).WithY(PEEL_FORCE_HEIGHT), ForceMode.VelocityChange);
        // The axis is square to both up and the way, so the flake tumbles forward as it flies.
        body.AngularVelocity = Vector3.Cross(Vector3.UnitY, way) * body.MaxAngularSpeed;
        MakeTransparent(flake);
        task_CellFade.EntryTask_Kill(flake, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, PEEL_MOVE_FRAME, killObject: true);

        // func_Peel has already counted this touch, so the alpha goes 2/3, 1/3, 0.
        qzModel_Material.SetAlpha_AllRenders(Object, (PEEL_MAX - m_iPeelNo) / (float)PEEL_MAX);
        SoundManager.playSEone(SE_PEEL);
    }
}
