namespace Kelu.MiniGames.MG660;

/// <summary>How a germ comes: it is there from the start, fades in, grew out of two, or is left of a larger one.</summary>
enum GermEntry { First, Normal, Merged, Split }

/// <summary>
/// A germ. It wanders or gets ready to grow together with another one, and takes what the spray deals out. Its game runs it
/// frame by frame, so that it rests in pauses.
/// </summary>
sealed partial class MG660_Virus_task_Enemy : Component
{
    const float F_OFFSET_ADD = 30, F_ROT_MODEL = 30, F_SCA_DESTROY_SIZE = 0.1f;
    const float F_TIME_IN_ALPHA = 16, PopFrames = 5, F_TIME_OUT = 22.5f;
    const float F_TIME_FUSION_ON = 67.5f, F_TIME_FUSION_MOVE = 180, VEC_ROT_FUSION = 1890;
    const float Forever = 1000;

    static readonly Vector3 VEC_POS_SET_OUT = new(0, 50, 0);

    SceneObject _body = null!;
    Germ _looks = null!;
    Step m_iProc;
    Vector3 _from, m_vecPosFusionEnd;
    float _count, _entryFrames, m_fTimeFusionOn, m_fScoreTime, m_fTotalTime;
    int m_eTotalSize;

    enum Step { Enter, Idle, Await, Travel, Arrived, FadeOut, Gone }

    public GermKind Kind { get; private set; } = null!;

    /// <summary>So many puffs it still takes.</summary>
    public int Life { get; private set; }

    /// <summary>Where it was made, or is nearest to; none while it travels.</summary>
    public int Block { get; private set; }

    /// <summary>Keeps germs of a kind apart in depth.</summary>
    public int Column { get; private set; }

    public MG660_Virus_task_Enemy? Partner { get; private set; }

    public Vector2 Place => Object.LocalPosition.XY;

    /// <summary>It hasn't been wiped out or grown together with another one.</summary>
    public bool IsAlive => m_iProc < Step.FadeOut;

    /// <summary>The spray reaches it.</summary>
    public bool IsOpen => m_iProc is >= Step.Idle and < Step.Arrived && Life > 0;

    /// <summary>It was hit often enough.</summary>
    public bool IsDestroy => Life <= 0 && IsAlive;

    public bool IsFusionOn => m_iProc == Step.Idle && m_fTimeFusionOn >= F_TIME_FUSION_ON && Life > 0;

    public bool HasArrived => m_iProc == Step.Arrived;

    /// <summary>Nothing is under way with it.</summary>
    public bool IsAtRest => m_iProc is Step.Idle or Step.Await or Step.Gone;

    public bool IsGone => m_iProc == Step.Gone;

    public static MG660_Virus_task_Enemy Entry(
        SceneObject parent, GermKind kind, Vector2 place, float depth, int block, int column, GermEntry entry)
    {
        if (entry != GermEntry.Split)
            place += new Vector2(qzRand.qzGetRandF(-F_OFFSET_ADD, F_OFFSET_ADD), qzRand.qzGetRandF(-F_OFFSET_ADD, F_OFFSET_ADD));
        var root = Ui.Group(parent, "Enemy", place.X, place.Y, depth);
        var body = Ui.Group(root, "Tex");
        body.LocalAngles = new(0, 0, qzRand.qzGetRandF(-F_ROT_MODEL, F_ROT_MODEL));
        body.LocalScale = new(kind.Scale, kind.Scale, 1);
        var germ = root.Add(new MG660_Virus_task_Enemy
        {
            Kind = kind, Block = block, Column = column, _body = body, _looks = Germ.Build(body, kind.Looks),
            Life = kind.Life, m_eTotalSize = kind.Size, m_fRotMoveZ = qzRand.qzGetRandF(0, 360),
        });
        germ.Enter(entry);
        return germ;
    }

    /// <summary>Its rating counts from the first germ of which it is left.</summary>
    public void Inherit(MG660_Virus_task_Enemy larger) =>
        (m_fTotalTime, m_eTotalSize) = (larger.m_fTotalTime + larger.m_fScoreTime, larger.m_eTotalSize);

    public void SetTimeReset() => m_fScoreTime = 0;

    public (GAME_HOUSE_GOOD_DISP_KIND Kind, int Points) Rate() => Kind.Rate(m_fTotalTime + m_fScoreTime, m_eTotalSize);

    public void Run()
    {
        if (m_iProc != Step.Enter) m_fScoreTime += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Enter when FrameCounter.Reaches(ref _count, _entryFrames): m_iProc = Step.Idle; break;
            case Step.Idle when Life > 0: Live(); break;
            case Step.Travel when Life > 0: Travel(); break;
            case Step.FadeOut: FadeOut(); break;
        }
    }

    /// <summary>A puff has reached it.</summary>
    public void Damage()
    {
        _looks.Wobble();
        float size = Kind.Scale - F_SCA_DESTROY_SIZE * (1 - (float)Life / Kind.Life);
        _body.LocalScale = new(size, size, 1);
        Life--;
        float left = (float)Life / Kind.Life;
        var mood = left < Kind.Scared ? Mood.Surprised : left < Kind.Worried ? Mood.Grumpy : Mood.Cheeky;
        if (mood != _looks.Face.Mood) _looks.Face.Feel(mood, Forever);
    }

    /// <summary>Sends it to another one, with which it will grow together.</summary>
    public void SetStartFusion(MG660_Virus_task_Enemy partner)
    {
        (Partner, partner.Partner, partner.m_iProc) = (partner, this, Step.Await);
        (_from, m_vecPosFusionEnd) = (Object.LocalPosition, partner.Object.LocalPosition.WithZ(Object.LocalPosition.Z));
        (Block, _count, m_iProc) = (GermBlocks.None, 0, Step.Travel);
    }

    /// <summary>Its partner was wiped out.</summary>
    public void SetFusionOut()
    {
        (Partner, m_iProc, m_fMoveTime) = (null, Step.Idle, 0);
        Block = GermBlocks.Nearest(Place);
    }

    /// <summary>It travels no further.</summary>
    public void SetEnemyStop()
    {
        if (m_iProc is Step.Travel or Step.Arrived) m_iProc = Step.Await;
    }

    /// <summary>It has been wiped out: a small one rises and fades.</summary>
    public void Die()
    {
        (_from, _count, Partner) = (Object.LocalPosition, 0, null);
        m_iProc = Kind.Size == 1 ? Step.FadeOut : Step.Gone;
        if (Kind.Size == 1)
            task_CellFade.EntryTask(_body, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, F_TIME_OUT);
    }

    /// <summary>It has grown together with its partner.</summary>
    public void Vanish() => m_iProc = Step.Gone;

    void Enter(GermEntry entry)
    {
        switch (entry)
        {
            case GermEntry.First: m_iProc = Step.Idle; break;
            case GermEntry.Normal:
                _entryFrames = F_TIME_IN_ALPHA;
                task_CellFade.EntryTask(_body, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, F_TIME_IN_ALPHA);
                _looks.Pop();
                break;
            case GermEntry.Merged:
                _entryFrames = PopFrames;
                _looks.Flash();
                break;
            case GermEntry.Split:
                _entryFrames = PopFrames;
                _looks.Pop();
                break;
        }
    }

    void Live()
    {
        if (Kind.Wanders) Wander();
        else if (Kind.Merges) m_fTimeFusionOn += qzSysDef.qzCOUNT_UP();
    }

    void Travel()
    {
        _count = MathF.Min(_count + qzSysDef.qzCOUNT_UP(), F_TIME_FUSION_MOVE);
        float share = _count / F_TIME_FUSION_MOVE, turn = m_vecPosFusionEnd.X <= _from.X ? VEC_ROT_FUSION : -VEC_ROT_FUSION;
        Object.LocalPosition = Vector3.Lerp(_from, m_vecPosFusionEnd, share);
        Object.LocalAngles = new(0, 0, turn * share);
        if (share >= 1) m_iProc = Step.Arrived;
    }

    void FadeOut()
    {
        _count += qzSysDef.qzCOUNT_UP();
        Object.LocalPosition = _from + VEC_POS_SET_OUT * MathF.Min(_count / F_TIME_OUT, 1);
        if (_count >= F_TIME_OUT) m_iProc = Step.Gone;
    }
}
