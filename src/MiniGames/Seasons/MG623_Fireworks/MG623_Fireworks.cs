namespace Kelu.MiniGames.MG623;

enum Tip { Click, CatchAll, Smoke, FellBack }

/// <summary>
/// New Year's Eve: click the balls that are shot into the sky, the sooner the better, and each becomes another firework. Spiky
/// ones give off nothing but smoke. From time to time a whole series comes, which wins time if none of it is missed.
/// </summary>
sealed partial class MG623_Fireworks : ScoreGame
{
    const int I_PLUS_TIME_COUNT = 1200, I_LEVEL_CLOUD_FIRST = 15, I_LEVEL_CLOUD_SECOND = 30, CatchesPerCloud = 6;
    const float F_LIMIT_MISS_TIME = 120, TimeScoreShare = 0.5f, LowPitch = 0.5f;

    static readonly int[] I_PLUS_SCORE = [500, 700, 900];

    readonly List<MG623_Fireworks_Ball> m_compBallData = [];
    readonly List<MG623_Fireworks_Cloud> m_compCloudList = [];

    public Festival Festival = null!;

    SceneObject? m_objTouchParticle;
    float m_fMissCnt;
    int m_iSuccessTouchCnt;
    bool m_bMissFlag;

    /// <summary>Those that can be clicked now.</summary>
    public IEnumerable<MG623_Fireworks_Ball> Balls => m_bMissFlag ? [] : m_compBallData.Where(static ball => ball.IsFlying);

    public Tip? Advice =>
        m_bMissFlag ? Tip.Smoke
        : _canWinTime ? Tip.CatchAll
        : m_iSuccessTouchCnt == 0 ? Tip.Click
        : null;

    /// <summary>What a bad ball has blown away is seen to its end.</summary>
    protected override bool IsBusy => m_bMissFlag && m_compBallData.Count > 0;

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(I_PLUS_SCORE[^1]);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_objTouchParticle = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_touch_00);
        SoundManager.loadSE(SE.SE_HANABI_UCHIAGE, SE.SE_KYOTSU_DOWN, SE.SE_1ST_FINGER_TEST, SE.SE_HANABI_BAKUHATSU,
            SE.KELU4_MGCOM_FUKU, SE.SE_KYOTSU_EXCLAMATION, SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI);
    }

    protected override void Play()
    {
        if (m_bMissFlag && FrameCounter.Reaches(ref m_fMissCnt, F_LIMIT_MISS_TIME)) (m_bMissFlag, _isFresh) = (false, true);
        if (!m_bMissFlag)
        {
            m_PlayTimeCnt += qzSysDef.qzCOUNT_UP();
            Launch();
            TouchCheck();
        }
        if (qzInput.IsTpDatJust()) eff_EF_touch_00.SetInit(m_objTouchParticle);
        RunSky();
    }

    /// <summary>What is in the air burns out.</summary>
    protected override void EndWait()
    {
        foreach (var ball in m_compBallData) ball.Run();
        foreach (var cloud in m_compCloudList) cloud.Run();
    }

    void TouchCheck()
    {
        foreach (var ball in m_compBallData)
        {
            if (!ball.IsClicked()) continue;
            if (ball.IsBad) Miss(ball);
            else Catch(ball);
        }
    }

    void Catch(MG623_Fireworks_Ball ball)
    {
        int points = I_PLUS_SCORE[(int)ball.Size];
        MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(points, (int)(TimeScoreShare * points * ball.TimeScoreRatio)));
        task_ChallengeCombo.AddComboNum(false);

        ball.Explode();
        Festival.LightUp(Object, ball);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        SoundManager.playSEone(SE.SE_HANABI_BAKUHATSU);
        m_iSuccessTouchCnt++;
        if (_series != null) CountSeries();
        else if (!_isSeriesDue) CountFree();
    }

    void CountFree()
    {
        m_iSuccessCnt++;
        m_iFixStartPlayCnt++;
        if (m_iSuccessTouchCnt % CatchesPerCloud != 0) return;
        int level = m_iSuccessTouchCnt < I_LEVEL_CLOUD_FIRST ? 1 : m_iSuccessTouchCnt < I_LEVEL_CLOUD_SECOND ? 2 : 3;
        m_compCloudList.Add(MG623_Fireworks_Cloud.Entry(Object, level));
    }

    void Miss(MG623_Fireworks_Ball bad)
    {
        var place = bad.Object.LocalPosition;
        bad.Explode();
        foreach (var ball in m_compBallData) ball.BlowAway(place);
        foreach (var cloud in m_compCloudList) cloud.BlowAway(place);
        SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
        SoundManager.playSEone(SE.SE_HANABI_BAKUHATSU, pitch: LowPitch);
        task_ChallengeCombo.ResetComboNum();
        Festival.Cough(bad.Object.Position);
        (m_bMissFlag, m_fMissCnt, m_iSuccessCnt) = (true, 0, 0);
        _isSeriesSpoilt = _isSeriesDue;
    }

    void RunSky()
    {
        for (int i = m_compBallData.Count - 1; i >= 0; i--)
        {
            var ball = m_compBallData[i];
            ball.Run();
            if (m_iSuccessTouchCnt == 0) ball.PointAt(m_objMainParent);
            if (!ball.IsEnd) continue;
            if (ball.HasFallenBack && !ball.IsBad) FallBack();
            if (_series == null) m_iUseLaneList.Add(ball.Lane);
            ball.Release();
            m_compBallData.RemoveAt(i);
        }
        for (int i = m_compCloudList.Count - 1; i >= 0; i--)
        {
            m_compCloudList[i].Run();
            if (!m_compCloudList[i].IsEnd) continue;
            m_compCloudList[i].Object.Destroy();
            m_compCloudList.RemoveAt(i);
        }
        if (_isSeriesDue && m_compBallData.Count == 0 && (_isSeriesSpoilt || IsSeriesLaunched)) EndSeries();
    }

    void FallBack()
    {
        task_ChallengeCombo.ResetComboNum();
        _canWinTime = false;
        // Until then the caption says what to do.
        if (m_iSuccessTouchCnt > 0) Caption.Say(Tip.FellBack);
    }
}
