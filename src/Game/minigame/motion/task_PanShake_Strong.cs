namespace Kelu.Game;

/// <summary>
/// Tosses what is in a pan: lifts and pushes it, flips it up, and draws it back to wait until the game has caught the food.
/// </summary>
public sealed class task_PanShake_Strong : Component
{
    const SE c_seKaesu = SE.SE_KYOTSU_FRYING_PAN_KAESU;

    static readonly Dictionary<Step, Move> Moves = new()
    {
        [Step.Pull] = new(new(0, 12, 0), new(-30, 0, 0), Frames: 12, Sounds: true),
        [Step.Push] = new(new(0, 12, -6), null, Frames: 12),
        [Step.Tilt] = new(new(0, 12, -6), new(375, 0, 0), Frames: 12, Height: 5, Sounds: true),
        [Step.Return] = new(new(0, 2, 3), new(-5, 0, 0), Frames: 12),
        [Step.Catch] = new(Vector3.Zero, new(360, 0, 0), Frames: 3),
    };

    SceneObject m_objShake = null!;
    SceneObject? m_objShakeParent;
    bool m_bIsFixed;
    Vector3 m_vec3InitPosition;
    task_ModelCircleJump? m_cmpMove;
    Step m_iProc;

    enum Step { Start, Pull, Push, Tilt, Return, RetEnd, Catch, End = 99 }

    /// <param name="addObject">The object that holds the task.</param>
    public static task_PanShake_Strong Entry(SceneObject addObject, SceneObject shakeObject) =>
        Entry(addObject, shakeObject, null, isFixed: false);

    public static task_PanShake_Strong Entry(SceneObject addObject, SceneObject shakeObject, bool isFixed) =>
        Entry(addObject, shakeObject, shakeObject.Parent, isFixed);

    /// <param name="parent">What a pan with a rigid body is placed by.</param>
    /// <param name="isFixed">Goes by the physics steps, for a pan that carries food.</param>
    public static task_PanShake_Strong Entry(SceneObject addObject, SceneObject shakeObject, SceneObject? parent, bool isFixed) =>
        addObject.Add(new task_PanShake_Strong
        {
            m_objShake = shakeObject,
            m_objShakeParent = parent,
            m_bIsFixed = isFixed,
            m_vec3InitPosition = shakeObject.LocalPosition,
        });

    /// <summary>The pan is back and waits for <see cref="SetProcCatch"/>.</summary>
    public bool IsRetEnd() => m_iProc == Step.RetEnd;

    public void SetProcCatch() => Begin(Step.Catch);

    public bool IsEnd() => m_iProc == Step.End;

    /// <summary>Leaves the pan where it is.</summary>
    public void Release()
    {
        ReleaseMove();
        RemoveAtOnce();
    }

    protected override void OnUpdate()
    {
        if (!m_bIsFixed) Run();
    }

    protected override void OnFixedStep()
    {
        if (m_bIsFixed) Run();
    }

    void Run()
    {
        if (m_iProc == Step.Start) Begin(Step.Pull);
        if (m_cmpMove?.IsEnd() != true) return;
        ReleaseMove();
        if (m_iProc == Step.Return) m_iProc = Step.RetEnd;
        else if (m_iProc == Step.Catch) m_iProc = Step.End;
        else Begin(m_iProc + 1);
    }

    void Begin(Step step)
    {
        m_iProc = step;
        var move = Moves[step];
        var place = m_vec3InitPosition + move.Offset;
        const eCIRCLE_JUMP_DIR up = eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y;
        m_cmpMove = m_bIsFixed && m_objShakeParent != null
            ? task_ModelCircleJump.Entry(m_objShake, m_objShakeParent, place, move.Height, move.Frames, up, false)
            : task_ModelCircleJump.Entry(m_objShake, place, move.Height, move.Frames, up, false, in_bCheckKinematic: true);
        if (move.Turn is { } turn) m_cmpMove.SetRotate(turn);
        if (move.Sounds) SoundManager.playSEone(c_seKaesu);
    }

    void ReleaseMove()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
    }

    /// <param name="Offset">Counted from where the pan stood.</param>
    sealed record Move(Vector3 Offset, Vector3? Turn, float Frames, float Height = 0, bool Sounds = false) : IShared;
}
