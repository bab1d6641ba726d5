namespace Kelu.MiniGames.MG658;

/// <summary>
/// The king's hand. It drops in from the top, perhaps after peeking in once or twice, waits for an answer ever more impatiently,
/// and is drawn up again.
/// </summary>
sealed class MG658_AtodashiJanken_task_Enemy : Component
{
    const int I_EVAL_MAX = 4, I_SHAKE_MAX = 3;
    const float F_TIME_SHAKE = 180;

    /// <summary>As large as the player's hands, and clear of the combo beside it.</summary>
    const float Size = 0.9f;

    static readonly Vector3 VEC_POS_INIT = new(0, 490, -1), VEC_POS_IN_HALF = new(0, 165, -1), VEC_POS_NORMAL = new(0, 115, -1);
    static readonly Vector3 VEC_POS_SHAKE_LEN = new(4, 0, 0);

    readonly SceneObject[] m_objHandTypeArray = new SceneObject[(int)HAND_TYPE.MAX];

    JankenLevel _level = JankenLevel.All[0];
    Step m_iProc = Step.Away;
    int _peeksLeft, m_iSameHandCnt, m_iShakeLevel;
    bool _isFirst = true;
    task_ModelCircleJump? m_compMove;
    task_ModelWarning? m_compShake;

    enum Step { Away, Peek, PeekEnds, Descend, Arrived, Wait, Stopped, Leave }

    /// <summary>The hand that counts.</summary>
    public HAND_TYPE m_eHandType { get; private set; }

    /// <summary>Frames since the question; it stands still once there is an answer.</summary>
    public float m_fTime { get; private set; }

    public bool IsEndAdmission => m_iProc == Step.Arrived;

    public bool IsEndOut => m_iProc == Step.Away;

    public bool m_bLimitOver { get; private set; }

    /// <summary>The game's time is up: there is no hurry any more.</summary>
    public bool m_bTimeStop { get; set; }

    public static MG658_AtodashiJanken_task_Enemy Entry(SceneObject parent)
    {
        var board = HandBoard.Build(parent, "Enemy", HandBoard.KingsColor, HAND_TYPE.NONE);
        board.LocalPosition = VEC_POS_INIT;
        board.LocalScale = new(Size, Size, 1);
        HandBoard.AddCords(board);
        var enemy = board.Add<MG658_AtodashiJanken_task_Enemy>();
        for (var hand = HAND_TYPE.GUU; hand < HAND_TYPE.MAX; hand++)
            enemy.m_objHandTypeArray[(int)hand] = HandBoard.AddHand(board, hand, turn: 180).Hidden();
        enemy.Show(enemy.m_eHandType = HAND_TYPE.GUU + qzRand.qzGetRand(HAND_TYPE.MAX - HAND_TYPE.GUU));
        return enemy;
    }

    /// <summary>Straight down, with the hand that it has.</summary>
    public void Descend()
    {
        Move(VEC_POS_NORMAL, _level.In, SE.SE_WD1_MG088_BALLOON_BOYON);
        m_iProc = Step.Descend;
    }

    /// <summary>Down after some peeks, with a new hand. The very first question has the hand that was shown before.</summary>
    public void SetAdmission(int level)
    {
        (_level, _peeksLeft) = (JankenLevel.All[level], JankenLevel.All[level].Peeks);
        if (_level.Feint) Show(Janken.Draw());
        else if (!_isFirst) DrawHand();
        Peek();
    }

    public void SetWait() => (m_iProc, m_fTime, m_bLimitOver) = (Step.Wait, 0, false);

    /// <summary>There is an answer.</summary>
    public void SetInputWait()
    {
        (m_iProc, _isFirst) = (Step.Stopped, false);
        ReleaseShakeComp();
    }

    public void SetOut()
    {
        Move(VEC_POS_INIT, _level.Out, SE.SE_KIJI_NOBASU);
        m_iProc = Step.Leave;
    }

    /// <summary>0 for an answer in the first quarter of the time, 3 for one in the last.</summary>
    public int GetEval() => Math.Min((int)(m_fTime / (_level.Limit / I_EVAL_MAX)), I_EVAL_MAX - 1);

    public void Run()
    {
        if (m_iProc == Step.Wait) Wait();
        else if (m_compMove?.IsEnd() == true) Arrive();
    }

    void Arrive()
    {
        m_compMove!.Release();
        m_compMove = null;
        switch (m_iProc)
        {
            case Step.Peek: EndPeek(); break;
            case Step.PeekEnds when _peeksLeft > 0: Peek(); break;
            case Step.PeekEnds:
                if (_level.Feint) DrawHand();
                Descend();
                break;
            case Step.Descend: m_iProc = Step.Arrived; break;
            case Step.Leave: m_iProc = Step.Away; break;
        }
    }

    void Peek()
    {
        _peeksLeft--;
        Move(VEC_POS_IN_HALF, _level.In, SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        m_iProc = Step.Peek;
    }

    void EndPeek()
    {
        Move(VEC_POS_INIT, _level.In, null);
        m_iProc = Step.PeekEnds;
    }

    void Move(Vector3 goal, float frames, SE? sound)
    {
        m_compMove?.Release();
        m_compMove = task_ModelCircleJump.Entry(Object, goal, 0, frames);
        if (sound is { } heard) SoundManager.playSE(heard);
    }

    void DrawHand() => Show(m_eHandType = Janken.DrawAfter(m_eHandType, ref m_iSameHandCnt));

    void Show(HAND_TYPE shown)
    {
        for (var hand = HAND_TYPE.GUU; hand < HAND_TYPE.MAX; hand++) m_objHandTypeArray[(int)hand].Active = hand == shown;
    }

    void Wait()
    {
        if (m_bTimeStop)
        {
            ReleaseShakeComp();
            return;
        }
        if (m_fTime >= _level.Limit / I_EVAL_MAX * (m_iShakeLevel + 1)) Shake();
        m_fTime += qzSysDef.qzCOUNT_UP();
        if (m_fTime < _level.Limit || _isFirst) return;
        m_bLimitOver = true;
        SetInputWait();
    }

    /// <summary>Each quarter of the time makes it more impatient.</summary>
    void Shake()
    {
        if (!_isFirst || !SoundManager.IsPlay(SE.SE_WD1_MG536_BURUBURU)) SoundManager.playSE(SE.SE_WD1_MG536_BURUBURU);
        if (m_iShakeLevel == I_SHAKE_MAX) return;
        if (m_compShake == null)
        {
            m_compShake = task_ModelWarning.EntryPlay(Object, VEC_POS_SHAKE_LEN, F_TIME_SHAKE, eMODELWARNING_MODE.LOOP);
            m_compShake.Set_SE(SE.SE_MAX);
        }
        m_compShake.Set_MoveLen(++m_iShakeLevel * VEC_POS_SHAKE_LEN);
    }

    void ReleaseShakeComp()
    {
        m_compShake?.Release(true);
        (m_compShake, m_iShakeLevel) = (null, 0);
    }
}
