namespace Kelu.MiniGames.MG614;

/// <summary>
/// How a ghost flies: to the sweets, where it waits a while, and back to where it came from. A pumpkin crosses the garden once.
/// Who is beaten spins up into the air and vanishes.
/// </summary>
sealed class MG614_DefenceCandy_GhostMoveTask
{
    const float m_fMoveFrame = 120, FadeFrames = 20, FORCE_EXIT_TIME = 35, ROLL_SPD = 20, StopsBefore = 11;

    static readonly Vector3 EXIT_ADD_POSY = new(0, 10, 0);

    readonly SceneObject _ghost;
    readonly Vector3 _start, _goal;
    readonly float m_fStone_time;
    readonly bool m_bUTurn;
    Vector3 _end, _size;
    Step _step = Step.Come;
    float _frames;

    MG614_DefenceCandy_GhostMoveTask(SceneObject ghost, Vector3 goal, float wait, bool turns)
    {
        (_ghost, _start, _goal, m_fStone_time, m_bUTurn) = (ghost, ghost.LocalPosition, goal, wait, turns);
        LookAt(goal);
    }

    enum Step { Come, Wait, Leave, Vanish, End }

    public bool IsEnd => _step == Step.End;

    /// <summary>It is on its way home.</summary>
    public bool m_bReturn => _step == Step.Leave;

    /// <summary>How much of it is to be seen.</summary>
    public float Alpha { get; private set; }

    /// <summary>Flies to a place and stays there.</summary>
    public static MG614_DefenceCandy_GhostMoveTask Cross(SceneObject ghost, Vector3 goal) => new(ghost, goal, 0, turns: false);

    /// <summary>Flies to a thing, waits before it and flies back.</summary>
    public static MG614_DefenceCandy_GhostMoveTask UTurn(SceneObject ghost, Vector3 thing, float wait)
    {
        var way = (ghost.LocalPosition - thing) with { Y = 0 };
        return new(ghost, thing + StopsBefore * way.Normalized, wait, turns: true);
    }

    /// <summary>It has been beaten.</summary>
    public void Vanish() => (_step, _frames, _end, _size) = (Step.Vanish, 0, _ghost.LocalPosition, _ghost.LocalScale);

    public void Run()
    {
        _frames += qzSysDef.qzCOUNT_UP();
        switch (_step)
        {
            case Step.Come:
                Alpha = MathF.Min(_frames / FadeFrames, m_bUTurn ? 1 : (m_fMoveFrame - _frames) / FadeFrames);
                if (Move(_start, _goal)) Enter(m_bUTurn ? Step.Wait : Step.End);
                break;
            case Step.Wait when _frames >= m_fStone_time:
                LookAt(_start);
                Enter(Step.Leave);
                break;
            case Step.Leave:
                Alpha = MathF.Min((m_fMoveFrame - _frames) / FadeFrames, 1);
                if (Move(_goal, _start)) Enter(Step.End);
                break;
            case Step.Vanish:
                float share = MathF.Min(_frames / FORCE_EXIT_TIME, 1);
                Alpha = 1 - share;
                _ghost.LocalPosition = _end + share * EXIT_ADD_POSY;
                _ghost.LocalScale = _size * new Vector3(1 - share, 1 - 0.4f * share, 1 - share);
                _ghost.LocalAngles = new(0, ROLL_SPD * _frames, 0);
                if (share == 1) Enter(Step.End);
                break;
        }
        Alpha = Maths.Clamp01(Alpha);
    }

    /// <summary>Whether it has got there.</summary>
    bool Move(Vector3 from, Vector3 to)
    {
        float share = MathF.Min(_frames / m_fMoveFrame, 1);
        _ghost.LocalPosition = Vector3.Lerp(from, to, share);
        return share == 1;
    }

    void LookAt(Vector3 place)
    {
        var way = place - _ghost.LocalPosition;
        _ghost.LocalAngles = new(0, Maths.Atan2(way.X, way.Z), 0);
    }

    void Enter(Step step) => (_step, _frames) = (step, 0);
}
