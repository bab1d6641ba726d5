/*
 * Runs a jump as a chain of three tween steps: OnStarted starts the rise, whose end calls Fall,
 * then Settle, then End. Go starts each step and names the one that follows. The steps share the
 * scale saved at the start, and stopping the model's tweens breaks the chain.
 */
namespace Kelu.Game;

public enum eME_JUMP_ANIM { NONE, IN, MAX }

/// <summary>Pops a model out: it starts flat, springs up thin, lands squashed and settles on its parent's origin.</summary>
public sealed class task_ModelEffect_Jump : Component
{
    const float StepSeconds = 0.4f;
    const float LandingDepth = -30;

    static readonly Vector3 RECIPE_ICON_ROT = Vector3.Zero;
    static readonly Vector3 RECIPE_ICON_SCA = new(1.5f, 0, 1);

    eMODEL_CAMERA_TYPE_DEF m_eCameraType;
    eME_JUMP_ANIM m_eAnimMove;
    Action<SceneObject>? m_funcCallBack;
    /// <summary>
    /// The scale before the jump. Each stretch multiplies it: a model of scale 2 rises towards 1,
    /// 2.4 and 2.
    /// </summary>
    Vector3 m_vec3Sca;
    float m_fJump_Y = 100;

    public static task_ModelEffect_Jump Entry(SceneObject objModel) => objModel.Add<task_ModelEffect_Jump>();

    public static void Release(SceneObject? objModel) => objModel?.Get<task_ModelEffect_Jump>()?.Release();

    /// <summary>
    /// Read once, when the component starts. Later calls do not change the jump.
    /// </summary>
    public void SetAnim_Jump_Y(float fJump_Y) => m_fJump_Y = fJump_Y;

    public void SetMEJump_CallBack(Action<SceneObject>? funcCallBack) => m_funcCallBack = funcCallBack;

    /// <summary>True while no jump runs: before the first update, and after the end.</summary>
    public bool isAnim_MEJump() => m_eAnimMove == eME_JUMP_ANIM.NONE;

    public void Release()
    {
        // Otherwise the running step would still call the next one after the removal.
        Tween.Stop(Object);
        Remove();
    }

    /// <summary>Destroys the model too.</summary>
    public void Release_MEJump()
    {
        Tween.Stop(Object);
        Object.Destroy();
    }

    protected override void OnStarted()
    {
        m_eCameraType = qzModel_Camera.GetLayer_CameraType((eSYS_LAYER_DEF)Object.Layer);
        // Must be saved before the next line flattens the model.
        m_vec3Sca = Object.LocalScale;
        (Object.LocalAngles, Object.LocalScale) = (RECIPE_ICON_ROT, RECIPE_ICON_SCA);
        m_eAnimMove = eME_JUMP_ANIM.IN;
        Go(m_fJump_Y, new(0.5f, 1.2f, 1), Ease.OutCubic, Fall);
        SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
    }

    void Fall() => Go(LandingDepth, new(1.5f, 0.5f, 1), Ease.InOutSine, Settle);

    void Settle()
    {
        SoundManager.playSEOnePitch(SE.SE_WD1_KYOTSU_BOFUN, 1.3f);
        Go(0, Vector3.One, Ease.InOutSine, End);
    }

    void End()
    {
        Tween.Stop(Object);
        // Runs before the state changes, so isAnim_MEJump is still false inside the callback.
        m_funcCallBack?.Invoke(Object);
        m_eAnimMove = eME_JUMP_ANIM.NONE;
    }

    void Go(float height, Vector3 stretch, Ease ease, Action next)
    {
        Tween.Stop(Object);
        // A 2D model keeps its Z; any other goes to 0.
        Tween.MoveToLocal(Object, new(0, height, m_eCameraType == eMODEL_CAMERA_TYPE_DEF._2D ? null : 0), StepSeconds, ease);
        // Both tweens last equally long, but only this one calls the next step, so that it is
        // called once.
        Tween.ScaleTo(Object, m_vec3Sca * stretch, StepSeconds, ease).Then(next);
    }
}
