namespace Kelu.MiniGames.MG656;

/// <summary>
/// A squirrel in its hole: it comes out, waits for an acorn, and leaves when it has eaten or lost its patience. Its game runs it
/// frame by frame, so that it rests in pauses and after the end.
/// </summary>
sealed class MG656_RisuNoOsewa_task_Risu : Component
{
    public const float F_TIME_IN = 18, F_TIME_OUT = 10, F_TIME_SUCCESS = 40;

    /// <summary>It stands on the lower edge of its hole.</summary>
    static readonly Vector3 VEC_POS_RISU_ADD = new(0, -42, -4);

    static readonly Vector2 VEC_COL_OFFSET = new(12.5f, 73.5f), VEC_COL_SIZE = new(155, 150);
    static readonly Vector3 Middle = new(0, 60, 0);

    SquirrelHole _hole = null!;
    (int Tree, int Hole) _home;
    SquirrelLooks _looks = null!;
    Step m_iProc;
    float m_fWaitTime, m_fScoreTime;
    bool m_bStopWait;

    enum Step { Come, Wait, Cross, Eat, Leave, Gone }

    /// <summary>It is coming out or waiting.</summary>
    public bool IsCheckWait => m_iProc <= Step.Wait;

    public bool IsWaiting => m_iProc == Step.Wait;

    /// <summary>An acorn would be welcome, though perhaps late.</summary>
    public bool IsHungry => m_iProc <= Step.Cross;

    /// <summary>It has got its acorn.</summary>
    public bool IsPlaySuccess { get; private set; }

    /// <summary>It is back in its hole.</summary>
    public bool IsRelease => m_iProc == Step.Gone;

    /// <summary>How long it will still wait.</summary>
    public float FramesLeft => _hole.Patience - m_fWaitTime;

    /// <summary>The middle of it in the world.</summary>
    public Vector3 Place => Object.Position + Middle;

    public static MG656_RisuNoOsewa_task_Risu Entry(SceneObject parent, int tree, int hole)
    {
        var place = new Vector3(SquirrelHole.PlaceOf(tree, hole), 0) + VEC_POS_RISU_ADD;
        var squirrel = Ui.Group(parent, "Squirrel", place.X, place.Y, place.Z);
        squirrel.Add(new FlatBoxCollider { Offset = VEC_COL_OFFSET, Size = VEC_COL_SIZE });
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        return squirrel.Add(new MG656_RisuNoOsewa_task_Risu
        {
            _home = (tree, hole),
            _hole = SquirrelHole.Of(SquirrelHole.TypeOf(hole)),
            _looks = SquirrelLooks.Build(squirrel, tree + hole),
        });
    }

    public bool IsIn(int tree, int hole) => _home == (tree, hole);

    /// <summary>Whether a press has just begun on it.</summary>
    public bool IsCheckTouch() =>
        qzCommon.chkTPcellJust_Camera(Object, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM));

    /// <summary>It won't get cross any more.</summary>
    public void SetStopWait() => m_bStopWait = true;

    public void SetScoreTimeReset() => m_fScoreTime = 0;

    public void LookAt(Vector3 place) => _looks.LookAt(place);

    /// <summary>Gives it an acorn, and answers how quick that was.</summary>
    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Feed()
    {
        IsPlaySuccess = true;
        _looks.Eat();
        Go(Step.Eat);
        return _hole.Rate(m_fScoreTime);
    }

    public void Run()
    {
        m_fScoreTime += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Come when FrameCounter.Reaches(ref m_fWaitTime, F_TIME_IN): Settle(); break;
            case Step.Wait when FrameCounter.Reaches(ref m_fWaitTime, _hole.Patience) && !m_bStopWait: GetCross(); break;
            case Step.Cross when FrameCounter.Reaches(ref m_fWaitTime, _hole.CrossFrames): Stomp(); break;
            case Step.Eat when FrameCounter.Reaches(ref m_fWaitTime, F_TIME_SUCCESS): Leave(); break;
            case Step.Leave when FrameCounter.Reaches(ref m_fWaitTime, F_TIME_OUT): Go(Step.Gone); break;
        }
    }

    void Go(Step step) => (m_iProc, m_fWaitTime) = (step, 0);

    void Settle()
    {
        _looks.Wait();
        m_fScoreTime = 0;
        Go(Step.Wait);
    }

    void GetCross()
    {
        Caption.Mention(Tip.TooSlow);
        _looks.GetCross(_hole.CrossFrames);
        m_fScoreTime = _hole.TooSlow;
        Go(Step.Cross);
    }

    void Stomp()
    {
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
        _looks.Puff();
        Leave();
    }

    void Leave()
    {
        _looks.Leave();
        Go(Step.Leave);
    }
}
