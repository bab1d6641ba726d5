namespace Kelu.MiniGames.MG631;

/// <summary>What a click on a chick did.</summary>
enum ClickResult { None, TooEarly, HopsOn, HopsIntoSack }

/// <summary>
/// A round chick with a gift. It bounces out of its pipe towards the sack; each time that it comes down it needs a click to go
/// on. Its game runs it frame by frame.
/// </summary>
sealed partial class MG631_RoundBirds_Birds : Component
{
    public const int JUMP_NUM = 2;

    const float TOPPASS_TOUCH_OK_FLAME = 35, GIFT_ALPHA_FLAME = 15, ROTATE_SPD_00 = 3, ROTATE_SPD_01 = 8, STARLINE_INTARVAL = 3;
    const float PipeLength = 40, LandingStep = 280 / 3f - 5, MostYaw = 45;

    static readonly Vector3 NORMAL_GOAL_POS = new(140, 100, 50), EXCELLENT_GOAL_POS = new(180, 100, 50);
    static readonly Vector3 AboveChick = new(0, 40, 0);

    /// <summary>How high the middle of a chick is when it stands, by its gift.</summary>
    static readonly float[] GIFT_FIX_CENTER = [20, 20, 27];

    readonly Vector3[] m_v3PurposePos = new Vector3[JUMP_NUM];

    SceneObject m_oGift = null!;
    LivingModel _chick = null!;
    LandingShadow _shadow = null!;
    Effects _effects = null!;
    MG_Line? m_tkMark;
    MG631_BIRDS_CMD m_eProcCmd;
    Leap _leap;
    int m_nJumpCnt;
    float m_fMoveFlameOri, m_fMoveCnt, m_fTopPassCnt, m_fRot, _yaw, _age;
    bool m_bTop, _isHigh;

    enum MG631_BIRDS_CMD { MOVE, GOAL, FAILED, END }

    public MG631_GIFT_TYPE Type { get; private set; }

    public SceneObject Chick => m_oGift;

    /// <summary>How far it is above the ground.</summary>
    public float Height => m_oGift.LocalPosition.Y - GIFT_FIX_CENTER[(int)Type];

    public bool IsBouncing => m_eProcCmd == MG631_BIRDS_CMD.MOVE;

    /// <summary>It has fallen for long enough that a click sends it on.</summary>
    public bool IsReady => IsBouncing && m_fTopPassCnt >= TOPPASS_TOUCH_OK_FLAME;

    public bool IsEnd => m_eProcCmd == MG631_BIRDS_CMD.END;

    /// <summary>It is in the sack, or on its way there.</summary>
    public bool IsClear { get; private set; }

    /// <summary>The click came at the last moment.</summary>
    public bool IsExcellent { get; private set; }

    /// <summary>Nobody clicked it in time.</summary>
    public bool HasLanded { get; private set; }

    /// <summary>On the ground.</summary>
    public static Vector3 LandingPlace(Vector3 pipe, int number) => new(pipe.X + LandingStep * (number + 1), 0, pipe.Z);

    /// <param name="frames">How long a whole bounce takes.</param>
    public static MG631_RoundBirds_Birds Entry(
        SceneObject field, MG631_GIFT_TYPE type, Vector3 pipe, float frames, Effects effects, bool isPointedAt)
    {
        var place = field.AddChild("Gift");
        var gift = place.AddChild("Chick", pipe + new Vector3(PipeLength, 0, 0));
        var bird = place.Add(new MG631_RoundBirds_Birds
        {
            Type = type, m_oGift = gift, _chick = GiftBird.Build(gift, type), _shadow = LandingShadow.Build(place),
            _effects = effects, m_fMoveFlameOri = frames, _yaw = MostYaw - qzRand.qzGetRand((int)(2 * MostYaw)),
        });
        for (int i = 0; i < JUMP_NUM; i++)
            bird.m_v3PurposePos[i] = LandingPlace(pipe, i) with { Y = GIFT_FIX_CENTER[(int)type] };
        if (isPointedAt) bird.MakeMark();
        bird.StartBounce(isHigh: false);
        bird.ShowPose();
        return bird;
    }

    /// <param name="aimsAtSack">Whether it is as low as it must be to hop straight into the sack.</param>
    public ClickResult SetTouch(bool aimsAtSack)
    {
        if (!IsBouncing || _age < GIFT_ALPHA_FLAME) return ClickResult.None;
        var result = IsReady ? HopOn(aimsAtSack) : HopHigher();
        if (result == ClickResult.None) return result;
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        SetMarkActive(false);
        return result;
    }

    public void SetMarkActive(bool isShown)
    {
        if (isShown && !(IsBouncing && m_bTop)) return;
        m_tkMark?.Change(isShown ? INST_CHANGE_COMMAND.INST_IN : INST_CHANGE_COMMAND.INST_OUT);
    }

    /// <param name="isOver">The time is up, so nobody minds if it lands.</param>
    public void Run(bool isOver)
    {
        float frames = qzSysDef.qzCOUNT_UP();
        _age += frames;
        switch (m_eProcCmd)
        {
            case MG631_BIRDS_CMD.MOVE: Bounce(frames, isOver); break;
            case MG631_BIRDS_CMD.GOAL: FlyIntoSack(frames); break;
            case MG631_BIRDS_CMD.FAILED: Fail(); break;
            default: return;
        }
        m_fRot = (m_fRot - (IsReady ? ROTATE_SPD_01 : ROTATE_SPD_00) * frames) % 360;
        ShowPose();
    }

    public void Release()
    {
        m_tkMark?.Release();
        Object.Destroy();
    }

    void MakeMark()
    {
        m_tkMark = MG_Line.EntryWithObject(Object.Parent!.Parent, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_tkMark.Line_MdlFollowOfs(m_oGift, AboveChick, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_tkMark.Change(INST_CHANGE_COMMAND.INST_OUT);
    }

    void ShowPose()
    {
        // It grows out of the pipe, and shrinks away after a failure.
        float size = MathF.Min(_age / GIFT_ALPHA_FLAME, 1) * (1 - _vanished);
        m_oGift.LocalScale = new(MathF.Max(size, 0.01f));
        m_oGift.LocalAngles = new(0, _yaw, m_fRot);
        _shadow.Show(m_oGift.LocalPosition, GIFT_FIX_CENTER[(int)Type], size);
    }
}
