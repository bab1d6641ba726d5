namespace Kelu.MiniGames.MG616;

/// <summary>
/// The customer's paw. It carries fruit and money over the counter, palm down, and then waits for the change, palm up. Its game
/// runs it frame by frame, so that it rests in pauses.
/// </summary>
sealed class MG616_PassTheChange_Hand : Component
{
    const float F_LIMIT_MOVE = 6, F_LIMIT_BACK = 2.5f, F_LIMIT_ROLL = 12, F_LIMIT_SHAKE = 60, F_POS_MOVE_UP = 9;

    /// <summary>Palm down, and palm up towards the player.</summary>
    static readonly Vector3 Carrying = new(0, 0, 180), Waiting = new(50, 0, 360);

    public static readonly Vector3 VEC_POS_CHANGE_WAIT = new(0, 8.6f, 16.5f), VEC_POS_INIT = new(-6, 2, -6);

    static readonly Vector3 VEC_POS_SHAKE = new(1.6f, 0, 0), TouchSize = new(17, 5, 16);

    SceneObject m_objHand = null!;
    Vector3 m_vecBasePos, m_vecEndPos;
    bool _isArc;
    float m_fTime, m_fMoveCnt, m_fRollCnt;
    task_ModelWarning? m_compShake;

    /// <summary>Holds the coins in the paw.</summary>
    public SceneObject Palm { get; private set; } = null!;

    public bool IsAtRest => m_fMoveCnt >= 2 * m_fTime && m_fRollCnt >= F_LIMIT_ROLL;

    public bool IsTouch => qzCommon.chkTPcell(m_objHand);

    public static MG616_PassTheChange_Hand Entry(SceneObject parent)
    {
        var hand = parent.AddChild("Hand", VEC_POS_CHANGE_WAIT);
        var model = Paw.Build(hand, out var palm);
        model.LocalAngles = Waiting;
        model.Add(new BoxCollider { Size = TouchSize });
        return hand.Add(new MG616_PassTheChange_Hand { m_objHand = model, Palm = palm, m_fRollCnt = F_LIMIT_ROLL });
    }

    /// <summary>Carries something up and over the counter.</summary>
    public void MoveOver(Vector3 end)
    {
        m_objHand.LocalAngles = Carrying;
        Move(end, F_LIMIT_MOVE, isArc: true);
    }

    /// <summary>Comes straight to where it waits for the change, and turns its palm up.</summary>
    public void OfferPalm()
    {
        Move(VEC_POS_CHANGE_WAIT, F_LIMIT_MOVE, isArc: false);
        m_fRollCnt = 0;
    }

    /// <summary>Takes the change home.</summary>
    public void GoBack() => Move(VEC_POS_INIT, F_LIMIT_BACK, isArc: true);

    public void SetShake()
    {
        m_compShake?.Release(true);
        m_compShake = task_ModelWarning.EntryPlay(m_objHand, VEC_POS_SHAKE, F_LIMIT_SHAKE, eMODELWARNING_MODE.START);
    }

    public void Run()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (m_fMoveCnt < 2 * m_fTime)
        {
            m_fMoveCnt = MathF.Min(m_fMoveCnt + frames, 2 * m_fTime);
            Object.LocalPosition = PlaceAt(m_fMoveCnt);
        }
        if (m_fRollCnt < F_LIMIT_ROLL)
        {
            m_fRollCnt = MathF.Min(m_fRollCnt + frames, F_LIMIT_ROLL);
            m_objHand.LocalAngles = Vector3.Lerp(Carrying, Waiting, m_fRollCnt / F_LIMIT_ROLL);
        }
        if (m_compShake?.IsEnd() != true) return;
        m_compShake.Release(true);
        m_compShake = null;
    }

    void Move(Vector3 end, float halfTime, bool isArc)
    {
        (m_vecBasePos, m_vecEndPos, m_fTime, m_fMoveCnt, _isArc) = (Object.LocalPosition, end, halfTime, 0, isArc);
    }

    Vector3 PlaceAt(float frames)
    {
        var place = Vector3.Lerp(m_vecBasePos, m_vecEndPos, frames / (2 * m_fTime));
        if (!_isArc) return place;
        // Up to the top in the first half, and down from there in the second.
        float end = frames < m_fTime ? m_vecBasePos.Y : m_vecEndPos.Y;
        return place with { Y = end + (F_POS_MOVE_UP - end) * Maths.Sin(90 * frames / m_fTime) };
    }
}
