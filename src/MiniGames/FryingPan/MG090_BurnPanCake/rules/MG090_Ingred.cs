/*
 * Moves the food and records what became of each move in a step that the main game polls. A Set
 * method or a meeting with the plate calls StartMove, which stores the step and its move together;
 * OnUpdate tests for the plate first and for the end of the move second, and Arrive turns a
 * finished move into a resting step. Browning is counted elsewhere and handed in through
 * SetBurnLevel; the levels are judged only on landing on the plate. New food from Entry is
 * invisible until SetProcPreSpread.
 */
namespace Kelu.MiniGames.MG090;

/// <summary>
/// The pancake, the egg or the patty. It is tossed and turns over in the air, and finds out by itself what becomes of it when it
/// meets the plate.
/// </summary>
sealed partial class MG090_Ingred : Component
{
    /// <summary>
    /// The order of the numbers matters: OnUpdate looks for the plate only up to Jump, so food that
    /// is landing, knocked away or leaving cannot meet it again.
    /// </summary>
    public enum Proc
    {
        PreWait, PreWaitSpread, Wait, Jump, PutOn = 10, PutOnEnd, FlyingAway = 20, FlyingAwayEnd, FlyingReturn = 30,
        FlyingReturnEnd, Escape = 40, End = 99,
    }

    /// <summary>The burn level of a side that is done.</summary>
    public const int Done = 2;

    const float c_fFrm_Spread = 0.5f * qzSysDef._FPS_UPDATE;
    /// <summary>
    /// A toss lasts 1.5 seconds, so with LastCatch at 0.55 it counts as too low after 0.825
    /// seconds.
    /// </summary>
    const float c_fHeight_Jump = 20, c_fFrm_Jump = 1.5f * qzSysDef._FPS_UPDATE, LastCatch = 0.55f;
    const float c_fHeight_Escape = 10, c_fFrm_Escape = 1 * qzSysDef._FPS_UPDATE;
    const SE c_seYakuOneShot = SE.SE_KYOTSU_YAKU_ONESHOT_KYOU, c_seJump = SE.SE_KYOTSU_TOBUOTO_HANYOU;

    static readonly Vector3 c_vec3ArrivePosition = new(0, 3, 0), c_vec3EscapePosition = new(-60, 2, 10);

    public SceneObject m_resPtBohun = null!;
    public FriedSide m_cmpLinked_D = null!;

    /// <summary>Null for an egg, which fries on one side and is never turned over.</summary>
    public FriedSide? m_cmpLinked_U;

    public Jelly Jelly = null!;

    Proc m_iProc;
    /// <summary>
    /// Levels belong to the sides of the food, not to whichever side is down at the moment.
    /// </summary>
    int m_iBurnLevel_U, m_iBurnLevel_D;
    task_ModelCircleJump? m_cmpMove;
    SceneObject m_objParent_Wait = null!, m_objParent_Jump = null!;
    MG090_Catch _plate = null!;
    Vector3 m_vec3InitPosition;

    /// <summary>Its lower side is against the pan, or will be after the present toss.</summary>
    public bool IsUpright { get; private set; } = true;

    /// <summary>
    /// Set on landing on the plate: both sides must be at Done, or just the lower one for an egg.
    /// </summary>
    public bool IsBurnOk { get; private set; }

    public Proc Step => m_iProc;

    bool HasOneSide => m_cmpLinked_U == null;

    public bool IsWait => m_iProc == Proc.Wait;

    public bool IsJump => m_iProc == Proc.Jump;

    /// <summary>It comes down, and who only now went to fetch the plate would knock it away.</summary>
    public bool IsTooLow => IsJump && m_cmpMove!.GetNowFrame() > LastCatch * m_cmpMove.GetMaxFrame();

    public bool IsEnd => m_iProc == Proc.End;

    public static MG090_Ingred Entry(
        SceneObject template, SceneObject pan, SceneObject root, Vector3 place, MG090_Catch plate)
    {
        // Scale zero hides the food until it spreads. Pan and place are kept so that Arrive can
        // put it back exactly there after a toss.
        var food = template.Copy(pan).At(place).Scaled(0).Get<MG090_Ingred>()!;
        (food.m_objParent_Wait, food.m_objParent_Jump, food.m_vec3InitPosition) = (pan, root, place);
        food._plate = plate;
        return food;
    }

    public void Release() => Object.Destroy();

    /// <param name="done">How brown it is, from 0 over 1, done, to more.</param>
    public void SetBurnLevel(bool isUpperSide, int level, float done)
    {
        // The upper side must not be named for an egg, which has none. The frying code keeps to
        // this because an egg is never turned and so stays upright.
        if (isUpperSide) m_iBurnLevel_U = level;
        else m_iBurnLevel_D = level;
        (isUpperSide ? m_cmpLinked_U! : m_cmpLinked_D).Doneness = done;
    }

    public void SetScorch()
    {
        if (m_cmpLinked_U != null) m_cmpLinked_U.Scorch();
        m_cmpLinked_D.Scorch();
    }

    public void SetProcPreSpread()
    {
        // An egg is full-sized and waiting at once; the others grow for half a second, and Rest
        // makes them wait only then.
        m_iProc = HasOneSide ? Proc.Wait : Proc.PreWaitSpread;
        if (HasOneSide) Object.Scaled(1);
        else Tween.ScaleTo(Object, Vector3.One, c_fFrm_Spread / qzSysDef._FPS_UPDATE, Ease.OutBack).Then(Rest);
        SoundManager.playSEone(c_seYakuOneShot);
    }

    public void SetProcWait() => m_iProc = Proc.Wait;

    public void SetProcJump()
    {
        Object.SetParent(m_objParent_Jump);
        // Only the frame of entering the plate's reach counts as a meeting, so each toss starts as
        // outside it.
        _isAtPlate = false;
        StartMove(Proc.Jump, c_vec3ArrivePosition, c_fHeight_Jump, c_fFrm_Jump);
        if (HasOneSide)
        {
            Object.LocalAngles = Vector3.Zero;
        }
        else
        {
            // Flipped at the start, so it already names the side that will land. Upright food
            // turns from 0 to 180 degrees, and the next toss turns it from 180 to 360.
            IsUpright = !IsUpright;
            TurnTo(IsUpright ? 180 : 0, IsUpright ? 360 : 180);
        }

        SoundManager.playSEone(c_seJump);
    }

    /// <summary>Back into the pan from the plate.</summary>
    public void SetProcJumpEx()
    {
        // The food starts within the plate's reach, so _isAtPlate is left set and the start is no
        // new meeting. It does not turn either, and the same side stays down.
        Object.SetParent(m_objParent_Jump);
        StartMove(Proc.Jump, c_vec3ArrivePosition, c_fHeight_Jump / 2, c_fFrm_Jump / 2);
    }

    /// <summary>A burnt one leaves the pan.</summary>
    public void SetProcEscape()
    {
        Object.SetParent(m_objParent_Jump);
        StartMove(Proc.Escape, m_objParent_Wait.LocalPosition + c_vec3EscapePosition, c_fHeight_Escape, c_fFrm_Escape);
    }

    protected override void OnUpdate()
    {
        if (m_cmpMove == null) return;

        // Meeting the plate may replace the move, so the end is tested on whichever move is
        // current afterwards.
        if (m_iProc <= Proc.Jump && MeetsPlate()) MeetPlate();
        if (m_cmpMove.IsEnd()) Arrive();
    }

    void StartMove(Proc step, Vector3 place, float height, float frames)
    {
        ReleaseMove();
        m_iProc = step;
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, height, frames);
    }

    /// <summary>
    /// Applies to the current move, so it has to follow StartMove.
    /// </summary>
    void TurnTo(float from, float to) => m_cmpMove!.SetRotate_Quaternion(from, to, eCIRCLE_JUMP_AXIS._eX);

    void ReleaseMove()
    {
        if (m_cmpMove != null) m_cmpMove.Release();
        m_cmpMove = null;
    }

    void Arrive()
    {
        ReleaseMove();
        switch (m_iProc)
        {
            case Proc.Jump or Proc.FlyingReturn:
                bool isReturn = m_iProc == Proc.FlyingReturn;
                Object.SetParent(m_objParent_Wait);
                Object.LocalPosition = m_vec3InitPosition;
                SoundManager.playSEone(c_seYakuOneShot);
                Rest();
                // Overrides the Wait from Rest, so that the main game sees the bounce and confirms
                // it with SetProcWait.
                if (isReturn) m_iProc = Proc.FlyingReturnEnd;
                break;
            case Proc.PutOn:
                LandOnPlate();
                break;
            case Proc.FlyingAway:
                m_iProc = Proc.FlyingAwayEnd;
                break;
            case Proc.Escape:
                m_iProc = Proc.End;
                break;
        }
    }

    void Rest()
    {
        m_iProc = Proc.Wait;
        Settle();
    }

    void Settle()
    {
        Jelly.Slap(0.3f);
        eff_PT_Smoke_Common.Entry_Smoke12_00(
            m_resPtBohun, Object, Vector3.Zero, eEFF_PT_SMOKE_12_00_TYPE._APP_AROUND_HUMBURG);
    }
}
