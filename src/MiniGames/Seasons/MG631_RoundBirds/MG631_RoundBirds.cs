/*
 * Runs the catching game frame by frame. Play lets MakeBirds send chicks out of the pipes, gives a
 * click to the nearest chick under the pointer, runs the chicks in m_tkBirdsList and then takes
 * out those that have ended. A chick decides for itself what a click does to it; the game reads
 * its state afterwards, to pay for an arrival in Receive or to note a failure in CountLanded.
 * _received, the arrivals so far, governs the captions and the pointing marks, while m_nMadeNum
 * governs the pace, rising with each chick made and falling when one lands.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Birds = Kelu.MiniGames.MG631.MG631_RoundBirds_Birds;

namespace Kelu.MiniGames.MG631;

enum Tip { Click, LastMoment, TooEarly, Landed }

/// <summary>
/// Christmas: round chicks with gifts bounce out of three pipes. Clicked as they come down, they hop on towards Santa's sack, and
/// straight into it if the click comes at the last moment.
/// </summary>
sealed class MG631_RoundBirds : ScoreGame
{
    const int LINE_NUM = 3, MAKE_OVER_FLAME_NUM = 10, HEAL_TIME = 90, LandedStep = 4, ChicksToLearn = 6;
    const int MAKE_BIRDS_FLAME_MAX = 120, MAKE_BIRDS_FLAME_MIN = 75, MOVE_FLAME_MAX = 180, MOVE_FLAME_MIN = 120;
    const float EXCELLENT_POSY = 15, SquashSeconds = 0.2f;

    /// <summary>
    /// By gift, and so by pipe: the first pipe, with the smallest z and so nearest the player, pays
    /// 2500.
    /// </summary>
    static readonly int[] NORMAL_SCORE = [2500, 2000, 1500];
    static readonly Vector3 BAG_POS = new(130, 0, 50), SAX_POS = new(-140, 100, -20), SAX_STEP = new(0, 0, 70);
    static readonly Vector3 Squashed = new(1.35f, 0.8f, 1.35f), HeartsAbove = new(0, 100, 0);

    readonly List<Birds> m_tkBirdsList = [];
    readonly MG631_RoundBirds_Sax[] m_tkSaxList = new MG631_RoundBirds_Sax[LINE_NUM];
    readonly int[] m_iPointInNumTbl = new int[LINE_NUM];

    /// <summary>What the rules measure in: x runs from the pipes to the sack, z away from the player.</summary>
    public SceneObject Field = null!;

    public Onlookers Onlookers = null!;

    SceneObject m_oObj = null!;
    SceneObject? m_oHeart, m_oTouchParticle;
    eff_PT_LightEx m_tkSpread = null!;
    Birds.Effects _effects = null!;
    task_Bofun? m_tkImpactBag;
    /// <summary>
    /// m_iPreSetPoint is -1 until a pipe has been chosen. m_nMadeNum stays between 0 and
    /// MAKE_OVER_FLAME_NUM.
    /// </summary>
    int m_iPreSetPoint = -1, m_nMadeNum, _received;
    float m_fMakeCnt, m_fMakeFlame;
    bool m_bFirstMade, m_bFirstEnd;

    /// <summary>Where chicks come down between their pipe and the sack.</summary>
    public static IEnumerable<(Vector3 Place, int Pipe)> LandingPlaces =>
        from pipe in Enumerable.Range(0, LINE_NUM)
        from landing in Enumerable.Range(0, Birds.JUMP_NUM)
        select (Birds.LandingPlace(SAX_POS + pipe * SAX_STEP, landing), pipe);

    public IReadOnlyList<Birds> Chicks => m_tkBirdsList;

    /// <summary>
    /// Changes with the first arrival and falls silent with the sixth.
    /// </summary>
    public Tip? Advice => _received == 0 ? Tip.Click : _received < ChicksToLearn ? Tip.LastMoment : null;

    /// <summary>
    /// Chicks that fly to the sack, fail or have ended but are still in the list count; those still
    /// bouncing don't.
    /// </summary>
    protected override bool IsBusy => m_tkBirdsList.Exists(static bird => !bird.IsBouncing);

    /// <summary>So low it hops straight into the sack.</summary>
    public static bool IsAtLastMoment(Birds bird) => bird.Height <= EXCELLENT_POSY;

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(NORMAL_SCORE[^1]);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_oTouchParticle = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00);
        m_tkSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        _effects = new(eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.COLORFUL_00),
            eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha), effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._13_00));
        SoundManager.loadSE(SE.SE_KYOTSU_TOBUOTO_HANYOU, SE.SE_WD1_MG088_BALLOON_TOBU, SE.KELU4_MGCOM_BOYON,
            SE.SE_WD1_KYOTSU_SCROLL_IDO, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_KYOTSU_AJIMI_EAT);
    }

    protected override void InitSet()
    {
        qzInput.TakeDoubleClickForOne(this);
        m_oObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_hukuro_01_00)!.Copy(Field).At(BAG_POS);
        for (int i = 0; i < LINE_NUM; i++)
            m_tkSaxList[i] = MG631_RoundBirds_Sax.Entry(Field, (TOOL_PIPE_COLOR)i, SAX_POS + i * SAX_STEP);
    }

    protected override void Play()
    {
        if (!HasTimeRunOut) MakeBirds();
        if (qzInput.IsTpDatJust()) Click();
        foreach (var bird in m_tkBirdsList)
        {
            // Both are read before Run so that the change can be seen: HasLanded stays true once
            // set, and without this a landing would count again in every later frame.
            var (wasReady, hadLanded) = (bird.IsReady, bird.HasLanded);
            bird.Run(isOver: false);
            if (_received == 0 && bird.IsReady && !wasReady) bird.SetMarkActive(true);
            if (bird.HasLanded && !hadLanded) CountLanded();
        }
        // Only after the loop, as foreach fails if its list loses an item on the way.
        RemoveEnded();
        // New chicks are added at the end, so the first is the one longest under way.
        Onlookers.Watch(m_tkBirdsList.Count > 0 ? m_tkBirdsList[0].Chick.Position : null);
    }

    /// <summary>Those that are still in the air come down.</summary>
    protected override void EndWait()
    {
        foreach (var bird in m_tkBirdsList) bird.Run(isOver: true);
    }

    /// <summary>
    /// The counter stops at m_fMakeFlame. That is 0 at the start, so the first chick comes at once.
    /// The second waits until the first has ended, and then comes without delay if the counter is
    /// already full.
    /// </summary>
    void MakeBirds()
    {
        m_fMakeCnt = MathF.Min(m_fMakeCnt + qzSysDef.qzCOUNT_UP(), m_fMakeFlame);
        if (m_fMakeCnt < m_fMakeFlame || (m_bFirstMade && !m_bFirstEnd)) return;
        // If none lands, ten chicks come at the slow pace; from the eleventh on the gap is 75
        // instead of 120 and the bounce time varies. A landing at the full count of 10 leaves 6,
        // which makes the next four slow again.
        bool isLate = m_nMadeNum >= MAKE_OVER_FLAME_NUM;
        float frames = isLate ? MGMaker.GetRand(MOVE_FLAME_MAX, MOVE_FLAME_MIN) : MOVE_FLAME_MAX;
        int pipe = ChoosePipe();
        m_tkBirdsList.Add(Birds.Entry(
            Field, (MG631_GIFT_TYPE)pipe, m_tkSaxList[pipe].Object.LocalPosition, frames, _effects, isPointedAt: _received == 0));
        m_tkSaxList[pipe].Puff();
        (m_fMakeCnt, m_fMakeFlame) = (0, isLate ? MAKE_BIRDS_FLAME_MIN : MAKE_BIRDS_FLAME_MAX);
        m_nMadeNum = Math.Min(m_nMadeNum + 1, MAKE_OVER_FLAME_NUM);
        m_bFirstMade = true;
    }

    /// <summary>One of the least used, and never the same twice if there is another.</summary>
    int ChoosePipe()
    {
        // Pipes are used in rounds: with counts of 1, 1, 1 and pipe 2 chosen last, the draw is
        // between 0 and 1. While m_iPreSetPoint is -1, Remove changes nothing.
        int least = m_iPointInNumTbl.Min();
        var choice = Enumerable.Range(0, LINE_NUM).Where(pipe => m_iPointInNumTbl[pipe] == least).ToList();
        if (choice.Count > 1) choice.Remove(m_iPreSetPoint);
        m_iPreSetPoint = choice[qzRand.qzGetRand(choice.Count)];
        m_iPointInNumTbl[m_iPreSetPoint]++;
        return m_iPreSetPoint;
    }

    /// <summary>Of several under the pointer the nearest counts.</summary>
    void Click()
    {
        eff_EF_touch_00.SetInit(m_oTouchParticle);
        // MinBy gives null when no chick is under the pointer.
        var clicked = m_tkBirdsList.Where(static bird => qzCommon.chkTPcellJust(bird.Chick))
            .MinBy(static bird => bird.Chick.LocalPosition.Z);
        if (clicked == null) return;
        var result = clicked.SetTouch(IsAtLastMoment(clicked));
        if (result == ClickResult.TooEarly) Caption.Say(Tip.TooEarly);
        else if (result != ClickResult.None && Caption.Said is Tip.TooEarly) Caption.ReportSuccess();
    }

    void CountLanded()
    {
        task_ChallengeCombo.ResetComboNum();
        m_nMadeNum = Math.Max(m_nMadeNum - LandedStep, 0);
        Onlookers.Regret();
        // Until one is in the sack, the caption says what to do.
        if (_received > 0) Caption.Mention(Tip.Landed);
    }

    void RemoveEnded()
    {
        // Backwards, so that RemoveAt doesn't shift the chicks still to be visited.
        for (int i = m_tkBirdsList.Count - 1; i >= 0; i--)
        {
            var bird = m_tkBirdsList[i];
            if (!bird.IsEnd) continue;
            if (bird.IsClear) Receive(bird);
            bird.Release();
            m_tkBirdsList.RemoveAt(i);
            m_bFirstEnd = true;
        }
    }

    void Receive(Birds bird)
    {
        Reward(NORMAL_SCORE[(int)bird.Type], GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
        if (bird.IsExcellent)
        {
            WinFrames(HEAL_TIME);
            m_tkSpread.EntryPTLightEx(m_oObj, HeartsAbove);
        }
        eff_PT_ox.SpreadHearts(m_oHeart, (MGMaker.GetScreenPos(m_oObj) + HeartsAbove).WithZ(defineApl.Z_EFF));
        // A squash still under way is ended and the scale reset, or two arrivals close together
        // would leave two tasks setting the sack's scale.
        m_tkImpactBag?.Release();
        m_oObj.LocalScale = Vector3.One;
        m_tkImpactBag = task_Bofun.Entry_Relative(m_oObj, m_oObj, Squashed, Vector3.One, SquashSeconds, default, 0, bKill: false);
        SoundManager.playSEone(SE.SE_KYOTSU_AJIMI_EAT);
        Onlookers.Cheer();
        _received++;
    }
}
