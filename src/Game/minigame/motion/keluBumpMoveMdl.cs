/*
 * Runs one model through the values of Step, driven by OnUpdate. A rigid body carries it sideways
 * until it is far enough from its parent's origin, then a circle jump takes it back to the pose
 * saved in OnStarted, and a squash follows the landing. Set_Resources should come before the bump,
 * which uses the first template. At the end the component stays, so the owner polls IsEnd and then
 * calls Release.
 */
namespace Kelu.Game;

/// <summary>Throws a model to a side, lets it bump there, and brings it back in a hop that ends with a squash.</summary>
public sealed class keluBumpMoveMdl : Component
{
    const SE SE_ROLL = SE.SE_EVENT_KOROBU_2, SE_CRASH = SE.SE_WD1_MG088_BALLOON_TOBU, SE_BOWND = SE.SE_WD1_KYOTSU_BOFUN;
    const float FORCE_POW = 5;
    const float TORQUE_POW = -15;
    const float JUMP_HEIGHT = 20;
    const float JUMP_FRAME = 40;
    const float BOFUN_TIME = 16f / 60;
    const float PuffFade = 0.2f;

    static readonly Vector3 BOFUN_SCALE = new(1.5f, 0.5f, 1.5f), BOFUN_SCALE2 = new(0.7f, 1.3f, 0.7f);

    SceneObject? m_resEffShock00, m_resEffShock07_01;
    float m_fDistance;
    Vector3 m_vec3Pos;
    Vector3 m_vec3Rot;
    RigidBody? m_comRigidbody;
    task_ModelCircleJump? m_scrCircleJump;
    task_Bofun? m_scrBofun;
    Step m_iProc;

    enum Step { Throw, Slide, Hop, Squash, End }

    /// <param name="in_fDistance">How far it slides; its sign gives the side.</param>
    public static keluBumpMoveMdl? Entry(SceneObject? in_objModel, float in_fDistance) =>
        Given.Model(in_objModel) ? in_objModel.Add(new keluBumpMoveMdl { m_fDistance = in_fDistance }) : null;

    /// <summary>The templates of the stars at the bump and of the puff at the landing.</summary>
    public void Set_Resources(SceneObject? in_resEffShock00, SceneObject? in_resEffShock07_01) =>
        (m_resEffShock00, m_resEffShock07_01) = (in_resEffShock00, in_resEffShock07_01);

    public bool IsEnd() => m_iProc == Step.End;

    public void Release() => RemoveAtOnce();

    /// <summary>
    /// Both the hop's target and the final pose come from here, so it must run before the throw
    /// moves the model.
    /// </summary>
    protected override void OnStarted() => (m_vec3Pos, m_vec3Rot) = (Object.LocalPosition, Object.LocalAngles);

    protected override void OnUpdate()
    {
        // While time stands still no step begins or ends.
        if (Time.Scale == 0) return;
        // One step at most is handled in an update. The slide ignores the sign: with a distance of
        // -3 it ends once the local X is beyond 3 on either side.
        if (m_iProc == Step.Throw) Throw();
        else if (m_iProc == Step.Slide && MathF.Abs(Object.LocalPosition.X) > MathF.Abs(m_fDistance)) Bump();
        else if (m_iProc == Step.Hop && m_scrCircleJump!.IsEnd()) Land();
        else if (m_iProc == Step.Squash && (m_scrBofun == null || m_scrBofun.isEnd())) m_iProc = Step.End;
    }

    void Throw()
    {
        m_comRigidbody = Object.Add<RigidBody>();
        // The distance sets speed and spin as well: 2 gives a velocity of 10 and a spin of -30,
        // and -2 the reverse.
        m_comRigidbody.Velocity = new(m_fDistance * FORCE_POW, 0, 0);
        m_comRigidbody.AngularVelocity = new(0, 0, m_fDistance * TORQUE_POW);
        SoundManager.playSEone(SE_ROLL);
        m_iProc = Step.Slide;
    }

    void Bump()
    {
        // The stars appear at the point that the distance marks, not where the model has got to,
        // and the side of the screen decides their angle.
        var place = qzModel_Matrix.Get_ScreenTranse(
            SceneCameras.Main, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM), new(m_fDistance, 0, 0));
        eff_EF_Shock_00.SetInit(m_resEffShock00, place, EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, place.X > 0 ? 180 : 0, 60, 3);
        SoundManager.playSEone(SE_CRASH);

        // A body is moved in the world, where its parent may stand anywhere.
        var home = m_vec3Pos + (Object.Parent?.Position ?? Vector3.Zero);
        m_scrCircleJump = task_ModelCircleJump.Entry(Object, home, JUMP_HEIGHT, JUMP_FRAME);
        m_scrCircleJump.SetRotate(m_vec3Rot);
        m_iProc = Step.Hop;
    }

    void Land()
    {
        // The jump and the body go first, so that neither moves the model after its saved pose is
        // restored.
        m_scrCircleJump!.Release();
        m_comRigidbody!.RemoveAtOnce();
        (Object.LocalPosition, Object.LocalAngles) = (m_vec3Pos, m_vec3Rot);
        m_scrBofun = task_Bofun.Entry_Relative(Object, Object, BOFUN_SCALE, BOFUN_SCALE2, BOFUN_TIME, SE_BOWND, 0, true);
        EF_shock_07_01.Entry(Object.Parent, m_resEffShock07_01, Object.Position, Vector3.UnitY, PuffFade, true);
        SoundManager.playSEone(SE_BOWND);
        m_iProc = Step.Squash;
    }
}
