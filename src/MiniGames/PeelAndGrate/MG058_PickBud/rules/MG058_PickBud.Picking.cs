namespace Kelu.MiniGames.MG058;

// From potato to potato, and the points of a challenge.
public sealed partial class MG058_PickBud
{
    static readonly Vector2 EFF_C_KIRA_SIZE = new(200, 200);
    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15), EFF_C_KIRA_WAIT = qzSysDef.qzCHG_FPS(30);
    const int EFF_C_KIRA_MAX = 15;

    // By how many frames lie between two picks: how quick is quick, and how long there are points for haste at all.
    const float CHALLENGE_BONUS_TIME = 45, CHALLENGE_SCORE_TIME = 600;
    const int CHALLENGE_PLUS_TIME = 80, PLUS_SCORE = 30, c_iAddScore = 90;

    static readonly HastePoints s_points = new(c_iAddScore, PLUS_SCORE, CHALLENGE_SCORE_TIME);

    Step m_iProcSub;
    float m_fCount, s_ScoreCnt;

    /// <summary>The number of the potato.</summary>
    int m_iModelNo;
    int m_iScore;
    eff_PT_ox? m_objEffHart;

    enum Step { Begin, Picking, Praise, Leaving, Entering, Ring, Ended = 100 }

    /// <summary>Finished potatoes.</summary>
    public override int Done => m_iScore;

    protected override int Goal => m_resIngreds.Length;

    public Tip? Advice => m_iProcSub == Step.Picking ? Tip.Circle : null;

    protected override bool IsBusy => m_iProcSub switch
    {
        Step.Begin or Step.Picking => m_scrFood.m_bDirection,
        Step.Ended => false,
        _ => true,
    };

    /// <summary>Counts the time between two picks, for as long as there is something to pick.</summary>
    public void FowardTimeCount() => s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);

    /// <summary>Scores a pick. Points, combo and added time only count in a challenge.</summary>
    public void GetChallengePoint(SceneObject bud)
    {
        bool isQuick = s_ScoreCnt <= CHALLENGE_BONUS_TIME;
        s_points.Add(isQuick, s_ScoreCnt, CHALLENGE_PLUS_TIME);
        if (isQuick && IsChallenge) s_EffectTask.EntryPTLightEx(bud);
        s_ScoreCnt = 0;
    }

    protected override void Play() => m_iProcSub = Next();

    Step Next()
    {
        switch (m_iProcSub)
        {
            case Step.Begin:
            case Step.Entering when m_scrFood.IsEnd():
                m_scrFood.Set_Pick();
                return Step.Picking;
            case Step.Picking when m_scrFood.IsEnd():
                return FinishFood();
            case Step.Praise when m_objEffHart == null:
                m_scrFood.Set_MoveOut();
                return Step.Leaving;
            case Step.Leaving when m_scrFood.IsEnd():
                m_scrFood.Object.Destroy();
                if (IsChallenge && m_iModelNo == m_resIngreds.Length - 1) m_iModelNo = 0;
                m_iModelNo++;
                CreateFood();
                m_scrFood.Set_MoveIn();
                return Step.Entering;
            case Step.Ring when FrameCounter.Reaches(ref m_fCount, EFF_C_KIRA_WAIT):
                return Step.Ended;
            default:
                return m_iProcSub;
        }
    }

    Step FinishFood()
    {
        MG_Count.plusMgCnt();
        Served[m_iModelNo].Active = true;
        m_iScore++;
        if (m_iScore < m_resIngreds.Length || IsChallenge)
        {
            m_objEffHart = eff_PT_ox.EntryEff_Heart(RES_EFF_MARU, Vector3.Zero);
            return Step.Praise;
        }

        eff_PT_CircleKira.Entry(RES_EFF_C_KIRA, 0, 0, EFF_C_KIRA_SIZE.Y, EFF_C_KIRA_SIZE.X, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        return Step.Ring;
    }
}
