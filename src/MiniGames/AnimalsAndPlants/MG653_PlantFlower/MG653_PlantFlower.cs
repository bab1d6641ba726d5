using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;
using Flower = Kelu.MiniGames.MG653.MG653_PlantFlower_Flower;

namespace Kelu.MiniGames.MG653;

enum Tip { WhenUpright, Crooked, TooLate }

/// <summary>
/// Flowers turn in the air above their holes: click each when it stands upright, and it drops into the bed. After a full bed
/// comes the next one, with more and quicker flowers if the last one went well.
/// </summary>
sealed class MG653_PlantFlower : ScoreGame
{
    const int NORMAL_SCORE = 1400, LV_FAILED_NUM = 2;
    const float BED_INIT_POS_X = 1030, BED_APPEAR_FRAME = 5, BED_EXIT_FRAME = 5;

    static readonly Vector3 EVA_TEXT_OFFSET = new(0, 142 * Flower.Size, -2);

    readonly List<Flower> m_tkFlower = [];

    public Garden Garden = null!;

    SceneObject? m_pfbHeartSpread, m_pfbFailed, m_pfbTouchStar;
    Step m_nProcNo;
    float _count;
    int m_nLv, m_nFailedNum;
    bool m_bFirst = true, _isUnderWay, _hasEnded;

    enum Step { Play, Praise, Leave, Come }

    /// <summary>Those that can be clicked.</summary>
    public IEnumerable<Flower> Waiting => m_nProcNo == Step.Play ? m_tkFlower.Where(static flower => flower.IsTouchWait) : [];

    public Tip? Advice => m_bFirst ? Tip.WhenUpright : null;

    protected override bool IsBusy => m_nProcNo != Step.Play || _isUnderWay;

    /// <summary>A flower has been planted. The last one of a bed counts more.</summary>
    public void Enjoy(Flower flower, GAME_HOUSE_GOOD_DISP_KIND rating)
    {
        bool isLast = m_tkFlower.TrueForAll(other => other == flower || other.IsPlanted);
        float factor = rating switch { NICE => 1.167f, GREAT => 1.333f, EXCELLENT => 1.5f, _ => 1 } + (isLast ? 1 : 0);
        Reward((int)(NORMAL_SCORE * factor), rating, Object.PointFromWorld(flower.Middle) + EVA_TEXT_OFFSET);
        Garden.Enjoy(flower.Middle);
        if (isLast) m_nProcNo = Step.Praise;
    }

    /// <summary>A flower was clicked at the wrong moment.</summary>
    public void Regret()
    {
        Caption.Say(Tip.Crooked);
        task_ChallengeCombo.ResetComboNum();
        Garden.Regret();
    }

    public void Praise(Vector3 place, float size) => eff_PT_ox.SpreadHearts(m_pfbHeartSpread, place.WithZ(defineApl.Z_EFF), size);

    /// <summary>Marks a hole that a flower has left. Not after the end.</summary>
    public eff_Gusha? Crush(Vector3 place, float frames, float size)
    {
        if (_hasEnded) return null;
        var mark = eff_Gusha.Entry(m_pfbFailed, place, frames, eEF_GUSHA_DIRECT.UL);
        mark?.Set_Scale(size);
        mark?.Set_AutoRelease(false);
        return mark;
    }

    /// <summary>A flower was thrown out, and comes again.</summary>
    public void TryAgain(Flower flower)
    {
        m_nFailedNum++;
        if (!_hasEnded) flower.SetAppear(startWait: 0);
    }

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_pfbHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_pfbFailed = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_pfbTouchStar = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00);
        SoundManager.loadSE(SE.SE_WD1_MG088_BALLOON_BOYON, SE.SE_HOTDOG_TE_UGOKASU, SE.SE_WD1_KYOTSU_SCROLL_IDO,
            SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_CHANTOKIROU_FAIL, SE.SE_1ST_FINGER_TEST, SE.MG12_RAINBOW);
    }

    /// <summary>The first bed lacks only its middle flower.</summary>
    protected override void InitSet()
    {
        var plans = FlowerPlan.FirstBed();
        for (int i = 0; i < plans.Length; i++)
        {
            int kind = qzRand.qzGetRand(LivingFlower.Kinds);
            var flower = Flower.Entry(this, BedLevel.All[m_nLv], plans[i], kind);
            if (i == plans.Length / 2) flower.AddGuide(kind);
            else flower.SetForceSucces();
            m_tkFlower.Add(flower);
        }
    }

    protected override void JustStart() => m_tkFlower.ForEach(static flower => flower.SetAppear(startWait: 0));

    protected override void Play()
    {
        m_tkFlower.ForEach(static flower => flower.Run());
        if (qzInput.IsTpDatJust()) Touch();
        // From a click until all can be clicked again or are planted.
        _isUnderWay &= !m_tkFlower.TrueForAll(static flower => flower.IsTouchWait || flower.IsEnd);
        if (m_nProcNo == Step.Praise && m_tkFlower.TrueForAll(static flower => flower.IsEnd)) LeaveBed();
        else if (m_nProcNo == Step.Leave && Scrolls(0, -BED_INIT_POS_X, BED_EXIT_FRAME)) BringBed();
        else if (m_nProcNo == Step.Come && Scrolls(BED_INIT_POS_X, 0, BED_APPEAR_FRAME)) PlantBed();
    }

    /// <summary>What is in the air comes down, and no more flowers appear.</summary>
    protected override void EndWait()
    {
        _hasEnded = true;
        m_tkFlower.ForEach(static flower => flower.RunToEnd());
    }

    void Touch()
    {
        eff_EF_touch_00.SetInit(m_pfbTouchStar);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        // Where leaning ones lie across each other, the player means the one that is most upright.
        if (m_nProcNo != Step.Play
            || m_tkFlower.Where(static flower => flower.IsTouched())
                .MinBy(static flower => flower.Tilt) is not { } flower) return;
        flower.SetFall();
        _isUnderWay = true;
    }

    void LeaveBed()
    {
        m_bFirst = false;
        m_nLv = Math.Clamp(m_nFailedNum <= LV_FAILED_NUM ? m_nLv + 1 : m_nLv - 1, 0, BedLevel.All.Length - 1);
        if (!m_tkFlower.Exists(static flower => flower.IsSlant)) SoundManager.playSEone(SE.MG12_RAINBOW);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        foreach (var flower in m_tkFlower) flower.Object.SetParent(Garden.Bed);
        Garden.Celebrate();
        m_nProcNo = Step.Leave;
    }

    void BringBed()
    {
        m_tkFlower.ForEach(static flower => flower.Object.Destroy());
        m_tkFlower.Clear();
        SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_BOYON);
        m_nProcNo = Step.Come;
    }

    void PlantBed()
    {
        (m_nFailedNum, _isUnderWay) = (0, false);
        var level = BedLevel.All[m_nLv];
        foreach (var plan in FlowerPlan.Draw(level))
        {
            var flower = Flower.Entry(this, level, plan, qzRand.qzGetRand(LivingFlower.Kinds));
            flower.SetAppear(level.GapFrames * m_tkFlower.Count);
            m_tkFlower.Add(flower);
        }
        m_nProcNo = Step.Play;
    }

    /// <summary>Moves the bed and what lies behind it, and answers whether they have arrived.</summary>
    bool Scrolls(float from, float to, float frames)
    {
        _count = MathF.Min(_count + qzSysDef.qzCOUNT_UP(), frames);
        float share = _count / frames;
        Garden.Scroll(float.Lerp(from, to, share), share);
        if (share < 1) return false;
        _count = 0;
        return true;
    }
}
