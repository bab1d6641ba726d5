/*
 * Runs a round of goldfish scooping, driven by the news that the scoop returns from its Run each
 * frame. Entering the water asks the fish whether they flee, lifting gathers those that CheckGet
 * accepts, landing scores them, and the end of the show destroys them. The catch list carries the
 * fish through these steps, and while it holds any, the clock that decides on quick catches and
 * lost combos stands still. The number of fish caught so far sets the level, and with it the
 * bonus.
 */
using Fish = Kelu.MiniGames.MG655.MG655_FishScooping_task_Fish;
using Scoop = Kelu.MiniGames.MG655.MG655_FishScooping_task_Player;

namespace Kelu.MiniGames.MG655;

enum Tip { Scoop, Torn, Frightened, TooSlow }

/// <summary>
/// Goldfish scooping at a summer festival: hold the scoop down until it is in the water, slide it under a fish, and let go. Fish
/// flee from a scoop that comes down beside them, and paper that has soaked for too long tears.
/// </summary>
sealed class MG655_FishScooping : ScoreGame
{
    const int I_LEVEL_ONE = 10, I_LEVEL_TWO = 20, I_NICE_SCORE = 200, I_BONUS_ONE = 100, F_ADD_TIME = 480;
    const float F_LIMIT_RESET_COMBO = 120, F_LIMIT_NICE_PLAY = 60, HelpAfterFrames = 600, EdgesDepth = 6;
    const SE TimeAdded = SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI;

    static readonly Vector3 VEC_POS_COMP = new(0, 0, 15);
    static readonly int[] ScoreByType = [600, 700, 800, 900];

    readonly List<Fish> m_compCatchList = [];

    Shoal m_clsManager = null!;
    Onlookers _spectators = null!;
    /// <summary>
    /// Starting at -1, the level differs from 0 at the first catch, so the shoal is told of level 0
    /// as well.
    /// </summary>
    int m_iSuccessCount, m_eLevel = -1;
    float m_fScoreTime;
    bool m_bIsComboReset;

    public Scoop Scoop { get; private set; } = null!;

    public IReadOnlyList<Fish> Fish => m_clsManager.Swimming;

    public Tip? Advice => m_iSuccessCount == 0 || m_fScoreTime > HelpAfterFrames ? Tip.Scoop : null;

    protected override bool IsBusy => !Scoop.IsTouchOn;

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(ScoreByType[(int)FISH_TYPE.BLACK]);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_PRESS);
        SoundManager.loadSE(TimeAdded);
    }

    protected override void InitSet()
    {
        task_BG_watertank_01_00.Entry(SceneObject.Template(FestivalTank.Build), Object, VEC_POS_COMP);
        FestivalTank.BuildEdges(Object, EdgesDepth);
        _spectators = new(Object);
        Scoop = Scoop.Entry(Object, VEC_POS_COMP, eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00));
        m_clsManager = new(Object);
    }

    protected override bool Introduce() => Scoop.HasShownHow();

    protected override void Play()
    {
        Scoop.m_bTouchOn = !HasTimeRunOut && !_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.PRE_TIME_END_STOP);
        if (!Scoop.m_bTouchOn) Scoop.Cancel();
        CountTime();
        switch (Scoop.Run())
        {
            case ScoopNews.EnteredWater: Frighten(); break;
            case ScoopNews.Lifted: LookForCatch(); break;
            case ScoopNews.FishLanded: ScoreCatch(); break;
            case ScoopNews.CatchShown: EndCatch(); break;
            case ScoopNews.Torn: Tear(); break;
        }
        if (Scoop.IsTouchOn) m_clsManager.Refill(m_iSuccessCount);
        _spectators.Watch(Scoop.m_objPoiCenter.Position);
    }

    protected override bool Leave()
    {
        Scoop.HideCount();
        return true;
    }

    /// <summary>Who catches nothing for a while loses the combo.</summary>
    void CountTime()
    {
        // The clock stands still from lifting to EndCatch, so ScoreCatch judges speed by the same
        // time that SetSuccess was told.
        if (m_compCatchList.Count > 0) return;
        m_fScoreTime += qzSysDef.qzCOUNT_UP();
        // A combo is dropped once per dry spell: the flag, which Frighten and Tear also set, stays
        // up until EndCatch, so a combo lost to them brings no second warning for slowness.
        if (m_fScoreTime <= F_LIMIT_RESET_COMBO || m_bIsComboReset) return;
        if (task_ChallengeCombo.GetNowCombo() > 0) Caption.Say(Tip.TooSlow);
        ResetCombo();
    }

    void ResetCombo()
    {
        task_ChallengeCombo.ResetComboNum();
        m_bIsComboReset = true;
    }

    void Frighten()
    {
        int fled = 0;
        // Each fish is asked even after one has fled; a single one is enough to lose the combo.
        foreach (var fish in m_clsManager.Swimming)
            if (fish != null && fish.CheckEscape(Scoop.m_objPoiCenter.Position.XY, Scoop.F_RAD_POI)) fled++;
        if (fled == 0) return;
        ResetCombo();
        Caption.Say(Tip.Frightened);
    }

    void LookForCatch()
    {
        foreach (var fish in m_clsManager.Swimming)
            if (fish != null && fish.CheckGet(Scoop.m_objPoiCenter, Scoop.F_RAD_POI)) m_compCatchList.Add(fish);
        // Removal waits until the loop has ended, because changing the list during it would throw.
        // Null slots stay, since the catch never holds null.
        m_clsManager.Swimming.RemoveAll(m_compCatchList.Contains);
        Scoop.SetSuccess(m_compCatchList, isNice: m_fScoreTime < F_LIMIT_NICE_PLAY);
    }

    void ScoreCatch()
    {
        _spectators.Cheer();
        m_clsManager.Grow();
        foreach (var fish in m_compCatchList)
        {
            // Count and level go up before the points are worked out, so the tenth fish already
            // earns the bonus of level 1: a 600 fish caught in under 60 frames brings 600 + 200 +
            // 200 = 1000.
            m_iSuccessCount++;
            SetLevel(m_iSuccessCount < I_LEVEL_ONE ? 0 : m_iSuccessCount < I_LEVEL_TWO ? 1 : 2);
            int points = ScoreByType[(int)fish.m_eType] + I_BONUS_ONE * (m_eLevel + 1);
            if (m_fScoreTime < F_LIMIT_NICE_PLAY) points += I_NICE_SCORE;
            Reward(points, GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
            if (fish.m_eType != FISH_TYPE.GOLD) continue;
            SoundManager.playSEone(TimeAdded);
            WinFrames(F_ADD_TIME);
        }
    }

    void SetLevel(int level)
    {
        if (level == m_eLevel) return;
        m_eLevel = level;
        m_clsManager.SetLevel(level);
    }

    void EndCatch()
    {
        m_compCatchList.ForEach(static fish => fish.Object.Destroy());
        // Emptying the list also sets the clock going again, from zero.
        m_compCatchList.Clear();
        (m_fScoreTime, m_bIsComboReset) = (0, false);
    }

    void Tear()
    {
        m_clsManager.Shrink();
        ResetCombo();
        _spectators.Regret();
        // Who has dipped onto fish has to learn that first.
        if (Caption.Said is not Tip.Frightened) Caption.Say(Tip.Torn);
    }
}
