/*
 * Runs the pineapple flicking game: waits for an upward flick on the ripe pineapple, throws it,
 * and scores it when its flight ends. InitSet builds the row of baskets and the plant in Field,
 * which must be set before then, and JustStart makes the arrow that the flick check needs. Play
 * then handles the flick, the pineapples in the air and the waiting limit, in that order. Catches
 * and losses change the shared level, which gives the baskets' speed and the plant's pace. Once
 * time has run out, nothing new is thrown, but whatever is in the air is still run and judged.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;
using static Kelu.Game.SPD_LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG624;

/// <summary>
/// Flick is the standing advice until the first catch, while the others are reasons for a lost
/// combo, given through ResetCombo.
/// </summary>
enum Tip { Flick, TooEarly, TooLate, TooSlow }

/// <summary>
/// Baskets glide by behind a pineapple plant. The player flicks each pineapple up when a basket will be there to catch it. It may
/// bounce off a rim and still fall into a basket.
/// </summary>
sealed class MG624_Pineapple : ScoreGame
{
    const int NORMAL_SCORE = 2778;
    /// <summary>
    /// BASKET_HALF comes to 9.425. BASKET_FIRST is the distance left of the middle at which
    /// BasketRow lets a cart return, so the two must change together.
    /// </summary>
    const float EVA_REPEL_RATIO = 1.2f, BASKET_HALF = 14.5f * 0.5f * 1.3f, BASKET_FIRST = 75, Upwards = 90;
    const float HeartSize = 0.45f, PuffSize = 1.5f, ArrowHeight = 8, ArrowLength = 2.6f;

    /// <summary>In front of what has fallen.</summary>
    static readonly Vector3 PuffOffset = new(0, 0, -41);

    /// <summary>Above the baskets, which shall stay in sight.</summary>
    static readonly Vector3 RatingOffset = new(0, 122, 0), HeartOffset = new(74, 52, 0), StarOffset = new(-74, 30, 0);

    readonly ThrowLevel _level = new();
    /// <summary>
    /// A pineapple is in here from its throw until CheckClear has found its flight ended, and
    /// IsBusy depends on that.
    /// </summary>
    readonly List<MG624_Pineapple_Throw> m_liThrow = [];

    /// <summary>
    /// Null while no flick is awaited, so CheckSlide knows when to set one up and StopWaiting may
    /// be called in every frame.
    /// </summary>
    qzTouchCheck_SpdLine? m_tkSlide;
    MG_Line m_tkMark = null!;
    eff_PT_LightEx _stars = null!;
    SceneObject? _hearts, m_pfbBadEff;
    /// <summary>
    /// Counts towards the limit in CheckAction. A throw sets it back to zero, whether or not the
    /// pineapple is caught later.
    /// </summary>
    float m_fTouchCnt;
    int _caught;
    /// <summary>
    /// True from the first throw on. Until then ResetCombo gives no warning.
    /// </summary>
    bool m_bInitPlay;

    /// <summary>Where +x is right and −z in front.</summary>
    public SceneObject Field { get; set; } = null!;

    public BasketRow Row { get; private set; } = null!;

    public PineapplePlant Plant { get; private set; } = null!;

    public Tip? Advice => _caught == 0 ? Tip.Flick : null;

    protected override bool HasLongCombos => true;

    /// <summary>What is in the air still counts.</summary>
    protected override bool IsBusy => m_liThrow.Count > 0;

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        m_pfbBadEff = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_NG_01_00);
        _hearts = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        _stars = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_JYOUCHU_BATSU_HYOUJI, SE.SE_WD1_KYOTSU_BOFUN,
            SE.SE_WD1_MG517_TSUBO_DON);
    }

    protected override void InitSet()
    {
        Row = BasketRow.Build(Field, _level.BasketSpeed);
        Plant = PineapplePlant.Build(Field);
        qzGesture.EntryGesture();
    }

    protected override void JustStart() => m_tkMark = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);

    protected override void Play()
    {
        if (HasTimeRunOut) StopWaiting();
        else CheckSlide();
        foreach (var pineapple in m_liThrow) pineapple.Run();
        CheckClear();
        if (!HasTimeRunOut)
        {
            CheckAction();
            Plant.Run(_level);
        }
        // Comes last because CheckClear and CheckAction may have changed the level. The row only
        // eases towards this speed, by 0.0005 a frame.
        Row.m_fBasketPurposeSpd = _level.BasketSpeed;
    }

    protected override void MainFunc_Fixed()
    {
        foreach (var pineapple in m_liThrow) pineapple.RunFixed();
    }

    void CheckSlide()
    {
        if (!Plant.IsRipe) return;
        if (m_tkSlide == null) AwaitFlick(Plant.Pineapple!);
        var state = m_tkSlide!.qzCheckLineCommand();
        if (state == SPD_LINE_MOVE_FLAG_JUST_TOUCH) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        if (state == SPD_LINE_MOVE_FLAG_COMMAND) Throw();
    }

    void AwaitFlick(SceneObject pineapple)
    {
        m_tkSlide = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(pineapple, pineapple, Upwards, StartJustTouchFlag: true);
        m_tkSlide.SetStartSpdCheck();
        m_tkSlide.qzPointOffset(0, ArrowHeight);
        m_tkSlide.qzSetLineCommandYaji(m_tkMark);
        m_tkMark.CellLineScale_Per(1, 1, ArrowLength);
        m_tkMark.Change(m_bInitPlay ? INST_CHANGE_COMMAND.INST_OUT_IN_WAIT : INST_CHANGE_COMMAND.INST_IN);
    }

    void Throw()
    {
        // The flick check is tied to this pineapple's model, so it is released before the
        // pineapple leaves the plant.
        StopWaiting();
        m_fTouchCnt = 0;
        m_bInitPlay = true;
        var pineapple = Plant.Take();
        pineapple.SetParent(Field, keepWorldPose: true);
        m_liThrow.Add(MG624_Pineapple_Throw.Entry(pineapple, Row));
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
    }

    void StopWaiting()
    {
        if (m_tkSlide == null) return;
        m_tkSlide.qzReleaseLineCommandTask();
        m_tkSlide = null;
        m_tkMark.Change(INST_CHANGE_COMMAND.INST_OUT);
    }

    void CheckClear()
    {
        // Stepping back after RemoveAt keeps the pineapple that moves into the free place from
        // being skipped.
        for (int i = 0; i < m_liThrow.Count; i++)
        {
            var pineapple = m_liThrow[i];
            var hit = pineapple.GetHitType();
            // A hit on the side squeezes the basket narrow and tall, and a bounce off the rim
            // presses it wide and flat. Knock does nothing while an earlier knock still lasts.
            if (hit == MG624_HIT_TYPE.SIDE) pineapple.Basket!.Knock(new(0.8f, 1.1f, 0.8f), 0.1f);
            else if (hit == MG624_HIT_TYPE.REPEL) pineapple.Basket!.Knock(new(1.2f, 0.8f, 1.2f), 0.1f);
            if (!pineapple.isEnd) continue;
            m_liThrow.RemoveAt(i--);
            if (pineapple.isClear) Evaluation(pineapple);
            else Lose(pineapple);
        }
    }

    void Evaluation(MG624_Pineapple_Throw pineapple)
    {
        _caught++;
        _level.Catch();
        var basket = pineapple.Basket!;
        basket.Knock(new(1.2f), 0.2f);
        var kind = pineapple.m_eClearType;
        float share = kind switch { EXCELLENT => 1.5f, GREAT => 1.333f, NICE => 1.167f, _ => 1 };
        // The fraction is cut off: EXCELLENT after a bounce gives 2778 × 1.5 × 1.2 = 5000.4, thus
        // 5000, and NICE without one gives 3241.
        int points = (int)(NORMAL_SCORE * share * (pineapple.m_nRepel > 0 ? EVA_REPEL_RATIO : 1));
        var place = MGMaker.GetScreenPos(basket.Object).WithZ(defineApl.Z_EFF);
        if (kind == NICE)
        {
            ShowRating(kind, place + RatingOffset);
            AddPoints(points);
            Caption.ReportSuccess();
        }
        else Reward(points, kind, place + RatingOffset);
        if (kind != NONE) eff_PT_ox.SpreadHearts(_hearts, place + HeartOffset, HeartSize);
        if (kind != NICE) _stars.EntryPTLightEx(basket.Object, StarOffset);
        // The cart takes over the object here and destroys it when it returns to the left, so it
        // must not be destroyed in this method as it is in Lose.
        basket.Keep(pineapple.Object);
        pineapple.Remove();
    }

    void Lose(MG624_Pineapple_Throw pineapple)
    {
        // At the first level, what falls between two baskets was flicked when one was there: to wait for it would be in vain.
        bool hadWaited = _level.m_nLv == 0 && pineapple.Basket == null;
        ResetCombo(pineapple.IsTooEarly && !hadWaited ? Tip.TooEarly : Tip.TooLate);
        var puff = eff_PT_Common.EntryParticle(
            m_pfbBadEff, eRES_EFF_PT.PT_NG_01_00, Field, pineapple.Object.LocalPosition + PuffOffset);
        qzParticle.SetScaleAll(puff, PuffSize);
        pineapple.Object.Destroy();
    }

    /// <summary>Who waits while a whole basket goes by loses the combo.</summary>
    void CheckAction()
    {
        // The time a basket needs from x = -75 until its rear edge has passed the middle, 84.425
        // units, plus the plant's share. At a speed of 0.5 the way alone takes about 169 frames,
        // and a slower row allows more.
        float limit = (BASKET_HALF + BASKET_FIRST) / Row.m_fBasketSpd + _level.MakeFrames * 0.5f + _level.MoveFrames;
        if (FrameCounter.Reaches(ref m_fTouchCnt, limit)) ResetCombo(Tip.TooSlow);
    }

    void ResetCombo(Tip why)
    {
        task_ChallengeCombo.ResetComboNum();
        _level.Fail();
        if (m_bInitPlay) Caption.Say(why);
    }
}
