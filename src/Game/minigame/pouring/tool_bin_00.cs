/*
 * Animates a bottle that is tipped, shaken and set upright, moving on by one step at most per
 * frame. A Set_ call that starts a motion changes the step at once, and OnUpdate carries it on to
 * Idle, which a caller can see through Get_End. Tilting and righting leave the motion to a jump
 * task. Shaking alternates between Shaking and Shaken, then waits and goes Idle by itself.
 */
namespace Kelu.Game;

public enum etool_bin_00_LOCATER { LINE, PARTICLE, MAX }

public enum _eTOOL_BIN_00_SE { _SE_POWDER, _SE_MIZU, _SE_SOSOGU }

/// <summary>A seasoning bottle: it tips, is shaken twice or held to pour, and rights itself.</summary>
public sealed partial class tool_bin_00 : Component
{
    public const string TextureName = "tex_tool_bin_000";

    const float SHAKE_FRAME_DEF = 16, WAIT_FRAME_DEF = 30, TILT_FRAME = 10;
    const int SHAKE_MAX_DEF = 2;
    const eCIRCLE_JUMP_DIR MOVE_DIRE_DEF = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;

    static readonly Vector3 ANIM_ROT = new(0, 0, -135);

    // A tipped bottle reads 225 degrees, so this turns it back the way that it came.
    static readonly Vector3 ANIM_ROT_RET = new(0, 0, 360);
    static readonly Vector3 SHAKE_VEC_DEF = new(1.5f, -1.5f, 0);
    static readonly Vector3 TILT_OFS = new(-3, 3, 0);
    /// <summary>
    /// Indexed by _eTOOL_BIN_00_SE, so both must keep the same order.
    /// </summary>
    static readonly SE[] c_seTbl = [SE.SE_KYOTSU_IRERU_KONA, SE.SE_KYOTSU_IRERU_MIZU, SE.SE_KYOTSU_WINE_SOSOGU];

    public SceneObject m_objToolBin = null!;
    public SceneObject[] LOCATER = [];
    public Texture[] m_texBin_Array = [];
    public _eTOOL_BIN_00_SE SHAKE_SE_DEF;
    public float m_fSpeed = 1;

    Step m_iProc;
    /// <summary>
    /// Shared by shaking and waiting; each zeroes it on finishing, so that the next starts from
    /// nothing.
    /// </summary>
    float m_fCount;
    int m_iShakeCount;
    Vector3 m_vec3PosSet;
    Vector3 m_TiltOfs = TILT_OFS;
    task_ModelCircleJump? m_scrCircleJump;
    bool m_InEndFlag;

    public enum TOOL_BIN_TEXT_DEF { NONE, _000, _001, _002, _003, _004, _005, _100, _101, _102, _103, _104, _105, MAX }

    enum Step { Idle = 0, Moving = 10, Shaking = 20, Shaken = 21, Waiting = 22 }

    public static tool_bin_00? Get_Component(SceneObject? model) => Given.Model(model) ? model.Get<tool_bin_00>() : null;

    public void Set_Tilt() => Move(m_TiltOfs, ANIM_ROT.Z);

    /// <summary>
    /// Mirrors the offset only: the default (-3, 3, 0) becomes (3, 3, 0), while the roll stays
    /// -135.
    /// </summary>
    public void Set_Tilt_R() => Move(m_TiltOfs.WithX(-m_TiltOfs.X), ANIM_ROT.Z);

    public void Set_Remove() => Move(Vector3.Zero, ANIM_ROT_RET.Z);

    /// <summary>
    /// Takes the present position as the rest point of the sway, so the tilt should have ended
    /// first.
    /// </summary>
    public void Set_Shake() => (m_vec3PosSet, m_iProc) = (Object.LocalPosition, Step.Shaking);

    public bool Get_End() => m_iProc == Step.Idle;

    /// <summary>Whether it has ever been shaken to the end.</summary>
    public bool Get_InAnimEnd() => m_InEndFlag;

    public SceneObject? Get_Locater(etool_bin_00_LOCATER e) => Prop.Locator(LOCATER, (int)e);

    public SceneObject[] Get_Locaters() => LOCATER;

    /// <summary>
    /// The enum value is the index, NONE included, so _000 needs entry 1 and _100 entry 7.
    /// </summary>
    public void SetTexture(TOOL_BIN_TEXT_DEF e) =>
        qzModel_Material.SetTextureAuto(m_objToolBin, m_texBin_Array[(int)e], TextureName, true);

    public void Set_Speed(float speed) => m_fSpeed = speed;

    public void SetTiltOffset(Vector3 offset) => m_TiltOfs = offset;

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Moving && m_scrCircleJump!.IsEnd()) Arrive();
        else if (m_iProc == Step.Shaking) Shake();
        else if (m_iProc == Step.Shaken) CountShake();
        else if (m_iProc == Step.Waiting && Advance(WAIT_FRAME_DEF) >= 1) EndPour();
    }

    /// <summary>
    /// Adds to the count on each call, so call it once a frame. At speed 2, 16 frames are over at a
    /// count of 8.
    /// </summary>
    float Advance(float frames) => (m_fCount += qzSysDef.qzCOUNT_UP()) * m_fSpeed / frames;

    void Move(Vector3 place, float roll)
    {
        // Drops a move that is still running, so that two jumps don't drive the same object.
        if (m_scrCircleJump != null) m_scrCircleJump.Release();
        m_scrCircleJump = task_ModelCircleJump.Entry(Object, place, 0, TILT_FRAME / m_fSpeed, MOVE_DIRE_DEF, false);
        m_scrCircleJump.SetRotateLoop(Object.LocalAngles, Object.LocalAngles.WithZ(roll));
        m_iProc = Step.Moving;
    }

    void Arrive()
    {
        m_scrCircleJump!.Release();
        (m_scrCircleJump, m_iProc) = (null, Step.Idle);
    }

    void Shake()
    {
        float share = Advance(SHAKE_FRAME_DEF), yaw = Object.LocalAngles.Y;
        if (share < 1)
        {
            var way = SHAKE_VEC_DEF * new Vector3(Maths.Cos(yaw), 1, Maths.Sin(yaw));
            // The sine goes from 0 to 1 and back, so the bottle swings out and returns. At yaw 0
            // and half time it is 1.5 along x and -1.5 along y from rest.
            if (IsShaken) Object.LocalPosition = m_vec3PosSet + way * Maths.Sin(180 * share);
            return;
        }
        (m_fCount, m_iProc) = (0, Step.Shaken);
        SoundManager.playSEone(c_seTbl[(int)SHAKE_SE_DEF]);
        SetParticle();
    }

    void CountShake()
    {
        // Counts 1, then 0: the first shake leads to another, the second to the wait.
        m_iShakeCount = (m_iShakeCount + 1) % SHAKE_MAX_DEF;
        m_InEndFlag |= m_iShakeCount == 0;
        m_iProc = m_iShakeCount == 0 ? Step.Waiting : Step.Shaking;
    }

    void EndPour()
    {
        (m_fCount, m_iProc) = (0, Step.Idle);
        if (!RunsOut || m_effPowder == null) return;
        SoundManager.stopSE(c_seTbl[(int)SHAKE_SE_DEF]);
        m_effPowder.Destroy();
    }
}
