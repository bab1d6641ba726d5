using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG657;

enum Tip { SmallestFirst, ThereIsSmaller }

/// <summary>
/// Chocolate coins for the mice: click the numbered coins of a dish from the smallest number to the largest. Two dishes take
/// turns. A dish that goes well is followed by one with more coins, a bad one by one with fewer.
/// </summary>
sealed class MG657_SmallNumTouch : ScoreGame
{
    const int LV_MAX = 4, LV_FAILED_NUM = 2;

    /// <summary>How long the first coins are pointed at before the count-down.</summary>
    const float TIMER_MARK = 120;

    static readonly Vector3 EVA_TEXT_OFFSET = new(0, 30, -2);

    readonly MG657_SmallNumTouch_OneSet[] m_tkOneSet = new MG657_SmallNumTouch_OneSet[2];
    readonly List<MG_Line> m_tkMark = [];

    public CoinTemplates p_oPrefab = null!;
    public Mice Mice = null!;

    Step m_nProcNo;
    int m_nOneSetNo, m_nLv;
    float m_fTimer;

    enum Step { Begin, DishComes, Marks, Play, DishesChange }

    /// <summary>The coin that is to be clicked now; null while none can be.</summary>
    public MG657_SmallNumTouch_Coin? Next => Dish.Next;

    /// <summary>Any other coin that could be clicked by mistake.</summary>
    public MG657_SmallNumTouch_Coin? Wrong => Dish.Last is { } last && last != Next ? last : null;

    public int CoinsLeft => Dish.CoinsLeft;

    public Tip? Advice => m_nLv < 2 ? Tip.SmallestFirst : null;

    protected override bool IsBusy => Array.Exists(m_tkOneSet, static dish => dish.IsNotEnd);

    MG657_SmallNumTouch_OneSet Dish => m_tkOneSet[m_nOneSetNo];

    MG657_SmallNumTouch_OneSet OtherDish => m_tkOneSet[1 - m_nOneSetNo];

    /// <summary>Eaten coins bring points, the sooner the more.</summary>
    public void Enjoy(MG657_SmallNumTouch_Coin coin, int points, GAME_HOUSE_GOOD_DISP_KIND rating)
    {
        ShowRating(rating, EVA_TEXT_OFFSET, thing: coin.Object);
        Reward(points, NONE, default);
        Mice.Taste(coin.Object.Position);
    }

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION);
        p_oPrefab.Heart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        p_oPrefab.Crush = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        p_oPrefab.TouchRing = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00);
        MG657_SmallNumTouch_OneSet.LoadSounds();
        SoundManager.loadSE(SE.KELU4_MGCOM_NEWREC);
    }

    protected override void InitSet()
    {
        for (int i = 0; i < m_tkOneSet.Length; i++) m_tkOneSet[i] = MG657_SmallNumTouch_OneSet.Entry(this);
    }

    protected override bool Introduce()
    {
        foreach (var dish in m_tkOneSet) dish.Run();
        switch (m_nProcNo)
        {
            case Step.Begin:
                Dish.Appear(m_nLv, isFirst: true);
                m_nProcNo = Step.DishComes;
                break;
            case Step.DishComes when Dish.IsAppear:
                foreach (var coin in Dish.Coins) m_tkMark.Add(coin.PointAt(Object, isQuestion: true));
                m_nProcNo = Step.Marks;
                break;
            case Step.Marks when FrameCounter.Reaches(ref m_fTimer, TIMER_MARK):
                m_tkMark.ForEach(static mark => mark.Release());
                m_nProcNo = Step.Play;
                return true;
        }
        return false;
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this);
        Dish.Serve();
    }

    protected override void Play()
    {
        foreach (var dish in m_tkOneSet) dish.Run();
        if (m_nProcNo == Step.Play && Dish.IsSuccesAll) ChangeDishes();
        else if (m_nProcNo == Step.DishesChange && Dish.IsEnd && OtherDish.IsAppear) ServeNextDish();
    }

    void ChangeDishes()
    {
        eff_foodChange.Entry(p_oPrefab.ChangeStar);
        SoundManager.playSEone(SE.KELU4_MGCOM_NEWREC);
        Mice.Celebrate();
        m_nLv = Math.Clamp(Dish.FailedNum < LV_FAILED_NUM ? m_nLv + 1 : m_nLv - 1, 0, LV_MAX);
        Dish.Leave();
        OtherDish.Appear(m_nLv, isFirst: false);
        m_nProcNo = Step.DishesChange;
    }

    void ServeNextDish()
    {
        m_nOneSetNo = 1 - m_nOneSetNo;
        Dish.Serve();
        m_nProcNo = Step.Play;
    }
}
