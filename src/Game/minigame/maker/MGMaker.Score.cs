namespace Kelu.Game;

/// <summary>
/// What an action does to a challenge: points, with a combo or without, or the end of the combo, with a loss or without.
/// </summary>
public enum MGM_CHALLANGE_COUNT { NORMAL, GOOD, BAD, BAD_MINUS_SCORE }

// The points of a challenge. Outside of one nothing here has an effect, so games call it without asking.
public sealed partial class MGMaker
{
    /// <summary>The score display adds no points for the time itself.</summary>
    const int NoTimeScore = -1;

    public bool m_bChallange, m_bHouse, m_bSeason;
    public float m_fCllTimeLimit, m_fCllHealTime;
    public int m_nCllNormalScore, m_nCllBonusScore;

    SceneObject? m_oGameHouseDisp;

    /// <summary>The points that the last action with a share of the reward time won or lost.</summary>
    public int LastScore { get; private set; }

    public void SetChallengeMode(float fTimeLimit, bool bFlag) =>
        SetChallengeMode(bFlag ? MGM_CHALLENGE_MODE.HOUSE : MGM_CHALLENGE_MODE.NORMAL, fTimeLimit);

    /// <summary>Shows the score and counts points from now on. The time is in frames.</summary>
    public void SetChallengeMode(MGM_CHALLENGE_MODE eMode, float fTimeLimit)
    {
        MG_NumberScore.LoadAndEntry(m_o2DParent);
        (m_bChallange, m_fCllTimeLimit) = (true, fTimeLimit);
        (m_bHouse, m_bSeason) = (eMode == MGM_CHALLENGE_MODE.HOUSE, eMode == MGM_CHALLENGE_MODE.SEASON);
    }

    /// <summary>What an action earns: base points, bonus points and time.</summary>
    public void SetCllInit(int nNormalScore, int nBonusScore, float fHealTime)
    {
        (m_nCllNormalScore, m_nCllBonusScore, m_fCllHealTime) = (nNormalScore, nBonusScore, fHealTime);
        if (m_bSeason)
            MG_NumberScore.SetSeasonBaseScore(nNormalScore);
    }

    /// <summary>Loads what the game house needs besides.</summary>
    public void Load()
    {
        if (m_bHouse)
            LoadGameHouseEva();
    }

    public void LoadGameHouseEva() => m_oGameHouseDisp = task_GameHouseGoodDisp.Load();

    /// <param name="fPercent">The share of the bonus points that the action deserves.</param>
    public void SetCallengeCountFunc(MGM_CHALLANGE_COUNT eType, float fPercent = 0, float in_OneRatio = 1)
    {
        int bonus = (int)(Maths.Clamp01(fPercent) * m_nCllBonusScore);
        Count(eType, (int)((m_nCllNormalScore + bonus) * in_OneRatio), healsOnLoss: !m_bHouse);
    }

    /// <summary>With factors for the base points, the bonus points and their sum.</summary>
    public void SetCallengeCountFunc_Ex(MGM_CHALLANGE_COUNT eType, float fNormal, float fBonus, float fRatio) =>
        Count(eType, Points(fNormal, fBonus, fRatio), healsOnLoss: false);

    /// <summary>Here +1 adds points, a combo or time, -1 takes them away, and 0 leaves them alone.</summary>
    public void SetCallengeCountFunc_Ex2(float fNormal, float fBonus, float fRatio, int nAddScore, int nCombo, int nHeal)
    {
        if (!m_bChallange)
            return;
        Score(Points(fNormal, fBonus, fRatio), nAddScore);
        Chain(nCombo);
        if (nHeal != 0)
            MoveClock.m_AddTime = nHeal * (int)m_fCllHealTime;
    }

    /// <summary>
    /// As <see cref="SetCallengeCountFunc_Ex2"/>, with a share of the reward time, which pops up when it is won.
    /// </summary>
    public void SetCallengeCountFunc_Ex3(
        float fNormal, float fBonus, float fRatio, float fHeal, int nAddScore, int nCombo, int nHeal)
    {
        if (!m_bChallange)
            return;
        int points = Points(fNormal, fBonus, fRatio);
        Score(points, nAddScore);
        if (nAddScore != 0)
            LastScore = nAddScore * points;
        Chain(nCombo);
        if (nHeal == 0)
            return;
        int time = (int)(m_fCllHealTime * fHeal);
        MoveClock.m_AddTime = nHeal * time;
        if (nHeal < 0)
            return;
        if (m_oAddClock == null)
            qzDebug.Report("//【MGMaker】there is no pop-up for added time//");
        else
            task_PushAddTime.Entry(m_oAddClock, m_o2DParent, GetFloor(time / 100f, 1));
    }

    /// <summary>Shows how well an action of a game-house game went.</summary>
    public void SetCallengeCountFunc_House(GAME_HOUSE_GOOD_DISP_KIND eType, Vector3 Pos, float in_OneRatio = 1)
    {
        if (m_bHouse && m_oGameHouseDisp != null)
            task_GameHouseGoodDisp.SetInit(m_oGameHouseDisp, Object, eType, Pos, in_OneRatio);
        else
            qzDebug.Report("//This game mode is not Game House.//");
    }

    int Points(float normal, float bonus, float ratio) =>
        (int)((m_nCllNormalScore * normal + m_nCllBonusScore * bonus) * ratio);

    void Count(MGM_CHALLANGE_COUNT type, int points, bool healsOnLoss)
    {
        if (!m_bChallange)
            return;
        bool isGood = type == MGM_CHALLANGE_COUNT.GOOD, isLoss = type == MGM_CHALLANGE_COUNT.BAD_MINUS_SCORE;
        Score(points, isGood || type == MGM_CHALLANGE_COUNT.NORMAL ? 1 : isLoss ? -1 : 0);
        if ((isGood && !m_bHouse) || (isLoss && healsOnLoss))
            MoveClock.m_AddTime = (int)m_fCllHealTime;
        Chain(isGood ? 1 : isLoss || type == MGM_CHALLANGE_COUNT.BAD ? -1 : 0);
    }

    static void Score(int points, int sign)
    {
        if (sign != 0)
            MG_NumberScore.AddScore(sign > 0 ? task_ChallengeCombo.GetNowScore(points, NoTimeScore) : -points);
    }

    void Chain(int sign)
    {
        if (sign > 0)
            task_ChallengeCombo.AddComboNum(m_bHouse);
        else if (sign < 0)
            task_ChallengeCombo.ResetComboNum();
    }
}
