/*
 * Moves one topping through its life as a small state machine. Entry copies it high above its
 * waiting place, and the first update starts the fall. The SetProc methods, called by MG114_Main,
 * start the next movement, OnUpdate notices when it is over, and the Is methods let MG114_Main
 * poll for that. One jump at a time runs, held in m_cmpMove. A hit goes from Move to Success and
 * SuccessEnd; a miss goes through Failure and FailureWait, and after SetProcFailureBound through
 * FailureBound to FailureEnd.
 */
using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.MiniGames.MG114;

/// <summary>A topping: it falls to its waiting place, hops down onto the food, and stays there or bounces off.</summary>
sealed class MG114_Ingred : Component, ITriggerListener
{
    /// <summary>
    /// Wait, Fall, Success, Failure and FailureBound go on by themselves in OnUpdate. The other
    /// steps last until a SetProc method is called.
    /// </summary>
    enum Step { Wait, Fall, FallEnd, Move, Success, SuccessEnd, Failure, FailureWait, FailureBound, FailureEnd }

    public const string Waiting = "Waiting", Resting = "Resting";

    /// <summary>
    /// AdjustZ equals the BasePosition.Z of 2 that each variant has in the table, so the topping
    /// waits at, say, 7.4 + 2 = 9.4.
    /// </summary>
    const float c_fFrm_Fall = 12, StartHeight = 30, AdjustZ = 2;
    const float c_fFrm_Success = 30, c_fHeight_Success = 15, c_fFrm_Failure = 30, c_fHeight_Failure = 15;
    const float c_fLen_Bound = 20, c_fHeight_Bound = 30, c_fFrm_Bound = 30;
    const float c_fDuration_Bofun = 0.1f, c_fDelay_Failure = 0.1f;
    const SE c_seFlying = SE.SE_KYOTSU_TOBUOTO_HANYOU, c_seArrive = SE.SE_KYOTSU_AJIMI_EAT;
    const SE c_seHit = SE.SE_WD1_KYOTSU_BOFUN, c_seFailure = SE.SE_CHANTOKIROU_FAIL;

    static readonly Vector3 c_vec3Rot_Bound = new(360, 0, 0);
    static readonly Vector3 c_vec3Scl_BofunFirst = new(1.2f, 0.8f, 1.2f), c_vec3Scl_BofunLast = Vector3.One;

    /// <summary>The middle of what is to be seen, from the origin.</summary>
    public Vector3 Middle;

    Step m_iProc;
    SceneObject m_resPtBohun = null!;
    Vector3 m_vec3FailScreenPosition;
    float m_fRadius, m_fHeight;
    /// <summary>
    /// Set by a touch in the second half of a failed drop, after frame 15 of 30, and kept until
    /// OnUpdate ends the drop early.
    /// </summary>
    bool m_bBound;
    /// <summary>
    /// Not null while a jump runs, which the steps that test for arrival depend on.
    /// </summary>
    task_ModelCircleJump? m_cmpMove;

    /// <param name="smoke">Puffs up where it lands.</param>
    public static MG114_Ingred Entry(SceneObject template, SceneObject parent, MG114_VARIANT variant, SceneObject smoke)
    {
        var ingred = template.Copy(parent).At(0, StartHeight, variant.Radius).Get<MG114_Ingred>()!;
        ingred.Object.LocalAngles = variant.Angles;
        (ingred.m_fRadius, ingred.m_fHeight, ingred.m_resPtBohun) = (variant.Radius, variant.Height, smoke);
        return ingred;
    }

    /// <summary>A springy pop.</summary>
    public static void Bofun(SceneObject owner, SceneObject target) =>
        task_Bofun.Entry(owner, target, c_vec3Scl_BofunFirst, c_vec3Scl_BofunLast, c_fDuration_Bofun, SE.SE_MAX, 1, true);

    public void SetTexture(int number) => task_ChangeObject.Entry(Object)!.SetTexture(number);

    public void SetProcMove() => m_iProc = Step.Move;

    public void SetProcSuccess(Vector3 target)
    {
        // The target is a world position and the jump wants a local one. Subtracting the parent's
        // position is enough only while the parent is neither turned nor scaled.
        Jump(target - Object.Parent!.Position, c_fHeight_Success, c_fFrm_Success);
        SoundManager.playSE(c_seFlying);
        m_iProc = Step.Success;
    }

    public void SetProcSuccessRot(Vector3 target, Vector3 angles)
    {
        SetProcSuccess(target);
        // Brings the angle into the range up to 180, so that the topping turns the short way: 300
        // becomes -60, while 180 stays.
        m_cmpMove!.SetRotate(angles with { Y = angles.Y > 180 ? angles.Y - 360 : angles.Y });
    }

    /// <summary>Straight down to the height of <paramref name="target"/>, or to what is in the way.</summary>
    public void SetProcFailure(Vector3 target)
    {
        // Has to come before Jump, which looks for the body and tells the movement about it.
        Object.Add(new RigidBody { IsKinematic = true, UseGravity = false });
        var place = Object.LocalPosition;
        Jump(place.WithY(target.Y - Object.Parent!.Position.Y), c_fHeight_Failure, c_fFrm_Failure);
        SoundManager.playSE(c_seFlying);
        m_iProc = Step.Failure;
    }

    /// <summary>Off the food and towards the player, with a somersault.</summary>
    public void SetProcFailureBound()
    {
        var place = Object.LocalPosition;
        // The direction from the parent's axis to the topping, kept level. From (0, y, 9.4) the
        // bounce ends at (0, 0, 29.4). The topping must be off the axis to have a direction.
        var way = Vector3.Normalize(place.WithY(0));
        Jump((place + way * c_fLen_Bound).WithY(0), c_fHeight_Bound, c_fFrm_Bound);
        m_cmpMove!.SetRotate(c_vec3Rot_Bound);
        SoundManager.playSE(c_seHit);
        SoundManager.playSE(c_seFailure, delay: c_fDelay_Failure);
        m_iProc = Step.FailureBound;
    }

    public void SetBofun() => Bofun(Object, Object);

    public bool IsFallEnd() => m_iProc == Step.FallEnd;

    public bool IsSuccessEnd() => m_iProc == Step.SuccessEnd;

    public bool IsFailureWait() => m_iProc == Step.FailureWait;

    public bool IsFailureEnd() => m_iProc == Step.FailureEnd;

    /// <summary>Where on the screen the miss came down.</summary>
    public Vector3 GetFailScreenPosition() => m_vec3FailScreenPosition;

    public void Release() => Object.Destroy();

    /// <summary>What it touches on its way up is only what it hung over.</summary>
    void ITriggerListener.OnTriggerEnter(Collider other) =>
        m_bBound |= m_iProc == Step.Failure && m_cmpMove!.GetNowFrame() > c_fFrm_Failure / 2;

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Wait:
                Jump(new(0, m_fHeight, m_fRadius + AdjustZ), 0, c_fFrm_Fall);
                m_iProc = Step.Fall;
                break;
            case Step.Fall when HasArrived():
                m_iProc = Step.FallEnd;
                break;
            case Step.Success when HasArrived():
                effPT_Smoke_EX.Entry(m_resPtBohun, Object, eEFF_SMOKE_TYPE._12_00, eEFF_SMOKE_APP_COLOR._DEF,
                    eEFF_SMOKE_APP_PAT._SPREAD_SMALL, Middle);
                SoundManager.playSE(c_seArrive);
                Object.GetInTree<Animator>()!.Play(Resting, 0.1f);
                m_iProc = Step.SuccessEnd;
                break;
            case Step.Failure when m_bBound || m_cmpMove!.IsEnd():
                StopJump();
                // Taken before the bounce carries the topping away, because both the shock and the
                // later splat are shown at this point.
                m_vec3FailScreenPosition = qzModel_Matrix.Get_ScreenTranse(Object).WithZ(defineApl.Z_EFF);
                m_iProc = Step.FailureWait;
                break;
            case Step.FailureBound when HasArrived():
                m_iProc = Step.FailureEnd;
                break;
        }
    }

    void Jump(Vector3 target, float height, float frames)
    {
        // Ends a jump that is still running, so that two movements never pull at the same object.
        StopJump();
        bool isBody = Object.Get<RigidBody>() != null;
        m_cmpMove = task_ModelCircleJump.Entry(Object, target, height, frames, eCIRCLE_JUMP_DIR_U_Y, false, isBody);
    }

    /// <summary>
    /// Not a mere query: on arrival it also releases the jump. The caller must change the step at
    /// once, since a second call would find no jump.
    /// </summary>
    bool HasArrived()
    {
        if (!m_cmpMove!.IsEnd()) return false;
        StopJump();
        return true;
    }

    void StopJump()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
    }
}
