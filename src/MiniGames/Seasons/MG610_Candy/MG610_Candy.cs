using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Box = Kelu.MiniGames.MG610.MG610_Candy_task_Box;
using Flower = Kelu.MiniGames.MG610.MG610_Candy_task_Flower;

namespace Kelu.MiniGames.MG610;

enum Tip { MatchPots, NotWanted, TooLate }

/// <summary>
/// A stall on Mother's Day: click the flowers on the belt for which the box has a pot. A full box is followed by one with more
/// colours. A flower that isn't wanted throws others out, and a box that gets to the end of the counter half empty is lost.
/// </summary>
sealed class MG610_Candy : ScoreGame
{
    const int I_FALSE_COLOR_MAX = 2, I_PENALTY_MAX = 2, I_LIMIT_SPEED_ONE = 14, I_LIMIT_SPEED_TWO = 28;
    const int I_NORMAL_SCORE = 1000, I_LEVEL_SCORE = 100, I_BONUS_SCORE = 1400, I_BONUS_SCORE_ADD = 100, F_ADD_TIME = 600;
    const float F_TIME_MAKE_FLOWER = 15, F_TIME_FAST = 500, F_TIME_GUSHA = 20, F_TIME_PRE_TEXT = 120, F_TIME_MAIN_TEXT = 60;

    /// <summary>Over the belt, so that the box is free.</summary>
    const float BannerHeight = -140;

    /// <summary>The other pots stay in sight.</summary>
    const float BurstSize = 0.55f;

    static readonly Vector3 VEC_POS_GUSHA = new(30, 0, 0);

    readonly List<Flower> m_compFlowerList = [];

    public Stall Stall = null!;

    SceneObject? m_prefabGusha, _star;
    eff_PT_LightEx m_compKira = null!;
    GreetingBanner _banner = null!;
    BoxColors _colors = null!;
    eff_Gusha? m_compGusha;
    Step m_iProc;
    int m_iLevel, m_iBadCount, m_iFlowerSuccess;
    float m_fMakeTime, m_fScoreTime;
    bool m_bTouch, m_bFirstClear;

    enum Step { Command, Full, Praise, FullBoxLeaves, WrongFlower, Shake, Lost, NextBox }

    public Box Box { get; private set; } = null!;

    /// <summary>Those that can be clicked now.</summary>
    public IEnumerable<Flower> Waiting =>
        m_iProc == Step.Command && !HasTimeRunOut ? m_compFlowerList.Where(static flower => flower.IsInSight) : [];

    public Tip? Advice => m_bFirstClear ? null : Tip.MatchPots;

    protected override bool IsBusy => m_iProc != Step.Command || IsAnyFlying;

    bool IsAnyFlying => m_compFlowerList.Exists(static flower => flower.IsFlying);

    float Speed => m_iFlowerSuccess < I_LIMIT_SPEED_ONE ? 0.425f : m_iFlowerSuccess < I_LIMIT_SPEED_TWO ? 0.5f : 0.6f;

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(I_BONUS_SCORE);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        m_compKira.BurstSize = BurstSize;
        _star = eff_PT_Common.LoadCustomEffect(pPT_foodChange_00);
        task_ModelWarning.LoadSEDef();
        SoundManager.loadSE(SE.SE_WD1_MG088_BALLOON_BOYON, SE.KELU4_MGCOM_BOYON, SE.SE_WD1_KYOTSU_SCROLL_IDO,
            SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI, SE.GARDEN_JINGLLE_PROMISE_OK, SE.SE_HOTDOG_TE_UGOKASU, SE.SE_CHANTOKIROU_FAIL,
            MG_IngredMove.EFF_SE);
    }

    protected override void InitSet()
    {
        _banner = GreetingBanner.Build(m_objMainParent2D, BannerHeight, qzTextManager.GetTextMgName("_610_Banner"), Slabs.Over,
            static p => Blossoms.Stamp(p, MG610_COLOR.RED, 25, Blossoms.ColorOf(MG610_COLOR.RED)));
        MakeBox(hops: false);
    }

    protected override bool Introduce() => _banner.HasShown(F_TIME_PRE_TEXT);

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this);
        Box.SetMoveBox();
    }

    protected override void Play()
    {
        m_fScoreTime += qzSysDef.qzCOUNT_UP();
        BringFlowers();
        RunFlowers();
        Box.Run();
        switch (m_iProc)
        {
            case Step.Command: Command(); break;
            case Step.Full when !IsAnyFlying: CompleteBox(); break;
            case Step.Praise when _banner.HasShown(F_TIME_MAIN_TEXT): SendOffFullBox(); break;
            case Step.Shake when Box.IsEndShake: m_iProc = Step.Command; break;
            case Step.FullBoxLeaves or Step.Lost when Box.HasHopped: BringNextBox(); break;
            case Step.NextBox when Box.HasHopped: StartBox(); break;
        }
    }

    void MakeBox(bool hops)
    {
        _colors = new(m_iLevel);
        Box = Box.Entry(Object, _colors.Pots, hops);
    }

    void BringFlowers()
    {
        float way = Speed * qzSysDef.qzCOUNT_UP();
        Stall.Belt.Travel += way;
        m_fMakeTime -= way;
        if (m_fMakeTime > 0) return;
        m_fMakeTime += F_TIME_MAKE_FLOWER;
        m_compFlowerList.Add(Flower.Entry(Stall.BeltPlace, DrawColor()));
    }

    /// <summary>At most two flowers in a row are of no use.</summary>
    MG610_COLOR DrawColor()
    {
        var color = _colors.DrawFlower(withOther: m_bFirstClear);
        bool isNeeded = m_iProc == Step.Command && m_compFlowerList.Count >= I_FALSE_COLOR_MAX
            && m_compFlowerList.TakeLast(I_FALSE_COLOR_MAX).All(flower => !Box.Wants(flower.Color));
        return isNeeded ? Box.GetNoUsePlateColor() : color;
    }

    void RunFlowers()
    {
        for (int i = m_compFlowerList.Count - 1; i >= 0; i--)
        {
            var flower = m_compFlowerList[i];
            flower.Run(Speed);
            if (flower.HasLanded) Receive(flower);
            // A box takes its flowers with it.
            if (flower != null && !flower.IsGone) continue;
            flower!.Release();
            m_compFlowerList.RemoveAt(i);
        }
    }

    void Command()
    {
        if (!m_bTouch) PointAtFirst();
        if (!HasTimeRunOut && m_compFlowerList.Find(static flower => flower.IsTouched()) is { } touched) Send(touched);
        if (m_iProc == Step.Command && Box.IsEndMoveBox) LoseBox();
    }

    /// <summary>The one that is furthest on.</summary>
    void PointAtFirst() => m_compFlowerList.Find(static flower => flower.IsInSight)?.PointAt(Object);

    void Send(Flower flower)
    {
        if (!m_bTouch) m_compFlowerList.ForEach(static other => other.ReleaseYaji());
        m_bTouch = true;
        SoundManager.playSEone(SE.SE_WD1_MG088_BALLOON_BOYON);
        if (Box.Take(flower))
        {
            m_iFlowerSuccess++;
            if (Box.Missing == 0) m_iProc = Step.Full;
            return;
        }
        task_ChallengeCombo.ResetComboNum();
        m_iFlowerSuccess = m_iFlowerSuccess < I_LIMIT_SPEED_TWO ? 0 : I_LIMIT_SPEED_ONE;
        m_iBadCount++;
        m_iProc = Step.WrongFlower;
    }

    void Receive(Flower flower)
    {
        if (!flower.Fits)
        {
            flower.BounceOff();
            // Not before: a good flower that is still on its way would end these words.
            Caption.Say(Tip.NotWanted);
            Box.LoseFlowers(I_PENALTY_MAX);
            Box.SetShake(m_prefabGusha);
            Stall.Regret();
            m_iProc = Step.Shake;
            return;
        }
        flower.Stay();
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        Reward(I_NORMAL_SCORE + I_LEVEL_SCORE * m_iLevel, GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
        m_compKira.EntryPTLightEx_Se(flower.Object, bSe: true);
        Box.SetBofun();
        Stall.Enjoy(flower.Object.Position);
    }

    void CompleteBox()
    {
        m_bFirstClear = true;
        Box.SetStopBox();
        AddPoints(I_BONUS_SCORE_ADD + ((int)m_fScoreTime <= F_TIME_FAST ? I_BONUS_SCORE : 0));
        if (m_fScoreTime < F_TIME_FAST)
        {
            SoundManager.playSEone(SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI);
            WinFrames(F_ADD_TIME);
        }
        Stall.Celebrate();
        m_iProc = Step.Praise;
    }

    void SendOffFullBox()
    {
        Box.Leave(_star);
        m_iLevel = m_iBadCount == 0 ? Math.Min(m_iLevel + 1, BoxColors.TopLevel) : Math.Max(m_iLevel - m_iBadCount, 0);
        m_iProc = Step.FullBoxLeaves;
    }

    void LoseBox()
    {
        m_compGusha = eff_Gusha.Entry(m_prefabGusha, MGMaker.GetScreenPos(VEC_POS_GUSHA), F_TIME_GUSHA);
        m_compGusha?.Set_AutoRelease(false);
        task_ChallengeCombo.ResetComboNum();
        Box.Leave(null);
        Stall.Regret();
        m_iLevel = Math.Max(m_iLevel - m_iBadCount - 1, 0);
        Caption.Say(Tip.TooLate);
        m_iProc = Step.Lost;
    }

    void BringNextBox()
    {
        Box.Object.Destroy();
        MakeBox(hops: true);
        Stall.NextCustomer();
        m_iProc = Step.NextBox;
    }

    void StartBox()
    {
        Box.SetMoveBox();
        if (m_compGusha?.IsEnd() == false) return;
        m_compGusha?.Release();
        m_compGusha = null;
        (m_iBadCount, m_fScoreTime, m_iProc) = (0, 0, Step.Command);
    }
}
