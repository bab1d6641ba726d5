namespace Kelu.MiniGames.MG001;

/// <summary>
/// What all steps of the cooking have: a move of the camera, the kitchen timer, and hearts at the end. The game adds one,
/// polls it until it has ended or run out of time, then releases and removes it.
/// </summary>
abstract class MG001_Step : Component
{
    public const eCIRCLE_JUMP_DIR Upwards = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    protected const float FadeFrames = 4;
    protected const float c_fPosTimerX = -280;

    const float c_fPosTimerY = -220;
    const float c_fCameraMoveFrame = qzSysDef._FPS_UPDATE * 0.5f;
    const float c_fWaitCountMax = qzSysDef._FPS_UPDATE;

    static readonly Vector3 c_vec3AppHeartPosition = new(0, 0, defineApl.Z_EFF);

    protected Camera m_cmpCamera = null!;
    protected keluTimer m_cmpTimer = null!;
    protected Vector3 m_vec3DefCameraPosition, m_vec3DefCameraRotation;

    SceneObject m_resPtGood = null!;
    float m_fTimeMax, m_fWaitCounter;
    qzMoveCamera? m_cmpMoveCamera;

    /// <summary>What the player should do now; null while the step takes no touches.</summary>
    public abstract Tip? Advice { get; }

    public void InitMeter(keluTimer in_cmpTimer) => m_cmpTimer = in_cmpTimer;

    public void InitDefCameraPosAndRot(Vector3 in_vec3Position, Vector3 in_vec3Rotation) =>
        (m_vec3DefCameraPosition, m_vec3DefCameraRotation) = (in_vec3Position, in_vec3Rotation);

    public abstract bool IsEnd();

    public abstract bool IsTimeOver();

    public virtual void Release() => m_cmpTimer.fadeOut(FadeFrames);

    protected void Initialize(SceneObject camera, SceneObject goodMark, float seconds) =>
        (m_cmpCamera, m_resPtGood, m_fTimeMax) = (camera.Get<Camera>()!, goodMark, seconds);

    /// <summary>Winds the timer to the step's whole seconds. It runs as soon as it has come in.</summary>
    protected void StartTimer(float x = c_fPosTimerX)
    {
        m_cmpTimer.reset();
        m_cmpTimer.setFrame((int)m_fTimeMax);
        m_cmpTimer.m_bTimerAnim = true;
        m_cmpTimer.Object.LocalPosition = m_cmpTimer.Object.LocalPosition with { X = x, Y = c_fPosTimerY };
        m_cmpTimer.fadeIn(FadeFrames);
    }

    protected void MoveCamera(float distance, Vector3 position, Vector3? angles = null) =>
        m_cmpMoveCamera = qzMoveCamera.Entry(
            m_cmpCamera, distance, position, angles ?? m_vec3DefCameraRotation, c_fCameraMoveFrame);

    protected bool HasCameraArrived()
    {
        if (m_cmpMoveCamera == null) return true;
        if (!m_cmpMoveCamera.Finish()) return false;
        m_cmpMoveCamera = null;
        return true;
    }

    /// <summary>Stops the timer and shows hearts: on a model, or in the middle of the screen.</summary>
    protected void Praise(SceneObject? model = null)
    {
        m_cmpTimer.stop();
        if (model is null) eff_PT_ox.SpreadHearts(m_resPtGood, c_vec3AppHeartPosition, size: 1);
        else eff_PT_ox.SpreadHearts(m_resPtGood, model);
    }

    /// <summary>Counts a frame of the praise.</summary>
    protected bool IsPraiseOver() => (m_fWaitCounter += qzSysDef.qzCOUNT_UP()) >= c_fWaitCountMax;
}
