namespace Kelu.MiniGames.MG623;

/// <summary>
/// A ball that is shot up from its lane and falls back. Clicked, a good one bursts into a firework and a bad one into smoke,
/// which blows the others away. Its game runs it frame by frame.
/// </summary>
sealed class MG623_Fireworks_Ball : Component
{
    const int I_HEIGHT_RAND_BLUE = 180, I_HEIGHT_YELLOW = 180, I_HEIGHT_RAND_YELLOW = 160, I_HEIGHT_RED = 400;
    const int I_HEIGHT_RAND_RED = 100;
    const float F_TIME_BALL_MAX = 90, F_TIME_FADE_ALPHA = 90, F_SPEED_BAD_BOMB = 30, F_RISE_BAD_BOMB = 0.9f;

    /// <summary>The frames until its lane is free again.</summary>
    const float F_FIREWORK_TIME = 60, F_SMOKE_TIME = 94;

    const float MortarTop = -200;

    /// <summary>How much of their height the balls of each lane reach, so that even the highest turn round below the score.</summary>
    static readonly float[] HeightInSight = [0.6f, 0.5f, 0.42f, 0.42f, 0.42f, 0.42f, 0.5f, 0.6f];

    static readonly Vector3 AboveFace = new(0, 28, 0);

    STATE m_eState;
    BallLooks _looks = null!;
    MG_Line? m_compYajiTask;
    Vector3 m_vecBasePos, m_vecBadMovingPos;
    float m_fHeight, m_fTimeCnt, m_fAllTimeCnt;
    bool _isFalling;

    enum STATE { NORMAL, BOMB, BAD, BAD_BOMB }

    public MG623_SIZE Size { get; private set; }

    public int Lane { get; private set; }

    public bool IsBad { get; private set; }

    /// <summary>It flies, and can be clicked.</summary>
    public bool IsFlying => m_eState == STATE.NORMAL && !IsEnd;

    /// <summary>It is above the mortars.</summary>
    public bool IsInSight => Object.Position.Y > MortarTop;

    public bool IsEnd { get; private set; }

    /// <summary>It ended because nobody clicked it.</summary>
    public bool HasFallenBack => IsEnd && m_eState == STATE.NORMAL;

    /// <summary>How much time is left for points of haste, from 1 to 0.</summary>
    public float TimeScoreRatio => MathF.Max(1 - m_fAllTimeCnt / F_TIME_BALL_MAX, 0);

    /// <param name="height">How high it flies; drawn by its size if none is given.</param>
    public static MG623_Fireworks_Ball Entry(
        SceneObject sky, int lane, Vector3 place, MG623_SIZE size, bool isBad, float? height = null)
    {
        if (height is { } given)
            size = given < I_HEIGHT_YELLOW ? MG623_SIZE.SMALL : given < I_HEIGHT_RED ? MG623_SIZE.MIDDLE : MG623_SIZE.LARGE;
        var ball = sky.AddChild("Ball", place);
        return ball.Add(new MG623_Fireworks_Ball
        {
            Lane = lane, Size = size, IsBad = isBad, m_vecBasePos = place, _looks = BallLooks.Build(ball, size, isBad),
            m_fHeight = HeightInSight[lane] * (height ?? size switch
            {
                MG623_SIZE.SMALL => qzRand.qzGetRand(I_HEIGHT_RAND_BLUE),
                MG623_SIZE.MIDDLE => I_HEIGHT_YELLOW + qzRand.qzGetRand(I_HEIGHT_RAND_YELLOW),
                _ => I_HEIGHT_RED + qzRand.qzGetRand(I_HEIGHT_RAND_RED),
            }),
        });
    }

    public bool IsClicked() =>
        IsFlying && qzCommon.chkTPcellJust_Camera(Object, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM));

    /// <summary>While it can be seen, a hand points at it.</summary>
    public void PointAt(SceneObject parent)
    {
        if (!IsInSight)
        {
            ReleaseYaji();
            return;
        }
        if (m_compYajiTask != null || !IsFlying) return;
        m_compYajiTask = MG_Line.EntryWithObject(parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_compYajiTask.Line_MdlFollowOfsEx(Object, AboveFace, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    void ReleaseYaji()
    {
        m_compYajiTask?.Release();
        m_compYajiTask = null;
    }

    public void Explode()
    {
        Change(IsBad ? STATE.BAD_BOMB : STATE.BOMB);
        _looks.Vanish();
        if (IsBad) Smoke.Show(Object);
    }

    /// <summary>A bad one has exploded at that place.</summary>
    public void BlowAway(Vector3 from)
    {
        if (m_eState is STATE.BOMB or STATE.BAD_BOMB) return;
        Change(STATE.BAD);
        m_vecBadMovingPos = F_SPEED_BAD_BOMB * (Object.LocalPosition - from).WithZ(0).Normalized
            + new Vector3(0, F_RISE_BAD_BOMB, 0);
        _looks.Tumble();
        task_CellFade.EntryTask(Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, F_TIME_FADE_ALPHA, useBase: true);
    }

    public void Run()
    {
        if (IsEnd) return;
        float frames = qzSysDef.qzCOUNT_UP();
        m_fAllTimeCnt += frames;
        switch (m_eState)
        {
            case STATE.NORMAL: Fly(frames); break;
            case STATE.BOMB: IsEnd |= FrameCounter.Reaches(ref m_fTimeCnt, F_FIREWORK_TIME); break;
            case STATE.BAD_BOMB: IsEnd |= FrameCounter.Reaches(ref m_fTimeCnt, F_SMOKE_TIME); break;
            case STATE.BAD:
                Object.LocalPosition += frames * m_vecBadMovingPos;
                IsEnd |= FrameCounter.Reaches(ref m_fTimeCnt, F_TIME_FADE_ALPHA);
                break;
        }
    }

    public void Release()
    {
        ReleaseYaji();
        Object.Destroy();
    }

    void Fly(float frames)
    {
        m_fTimeCnt = MathF.Min(m_fTimeCnt + frames, F_TIME_BALL_MAX);
        float share = Maths.Sin((_isFalling ? 90 : 0) + 90 * m_fTimeCnt / F_TIME_BALL_MAX);
        Object.LocalPosition = m_vecBasePos with { Y = float.Lerp(m_vecBasePos.Y, m_fHeight, share) };
        if (m_fTimeCnt < F_TIME_BALL_MAX) return;
        if (_isFalling) IsEnd = true;
        (_isFalling, m_fTimeCnt) = (true, 0);
        _looks.Fall();
    }

    void Change(STATE state)
    {
        ReleaseYaji();
        (m_eState, m_fTimeCnt) = (state, 0);
    }
}
