using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG613;

enum Tip { Drag, AsManyAsItWants, Missed, TooSlow }

/// <summary>
/// Hungry cats look over the garden fence, and a balloon tells how many fish each of them wants. The player drags the fish out of
/// the basket, one by one, and lets them go at a cat's mouth.
/// </summary>
sealed class MG613_FeedCat : ScoreGame
{
    const float CAT_MOUCE_WIDTH = 55, HeartSize = 0.45f;

    static readonly Vector3 BASKET_POS = new(0, -33, 45), BASKET_ROT = new(10, 0, 0), BASKET_SCA = new(2.5f, 2.5f, 2.5f);

    static readonly Vector3 FEED_SCA = new(2, 2, 1);

    /// <summary>Where the mouths are seen, by line.</summary>
    static readonly Vector3[] CAT_MOUSE_POS = [new(0, 0, -5), new(-280, 0, -5), new(280, 0, -5)];

    /// <summary>Beside a face that shall stay free.</summary>
    static readonly Vector3 RatingOffset = new(0, 150, 0), HeartOffset = new(100, 66, 0), StarOffset = new(-104, 30, 0);

    readonly List<MG613_FeedCat_Feed> m_tkFeedList = [];

    MG613_FeedCat_CatManage m_tkCat = null!;
    eff_PT_LightEx m_tkStarSpread = null!;
    SceneObject? m_oHeart, m_oCrushMark;
    MG_Line? m_tkMark;
    int _taken, _served;

    /// <summary>The middle of the game, above the lawn.</summary>
    public SceneObject Yard { get; set; } = null!;

    public SceneObject Basket { get; private set; } = null!;

    /// <summary>Who would like a fish.</summary>
    public IEnumerable<MG613_FeedCat_Cat> Hungry => m_tkCat.Cats.Where(static cat => cat.IsWaiting);

    public bool IsHolding => m_tkFeedList.Exists(static fish => fish.IsHeld);

    public Tip? Advice => _served == 0 ? Tip.Drag : m_tkCat.Level == 1 ? Tip.AsManyAsItWants : null;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => !m_tkCat.isAllWait;

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_oCrushMark = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_tkStarSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_IKA_MAMORU_CAT, SE.SE_GOCHISOU_EAT);
    }

    protected override void InitSet()
    {
        Basket = FishArt.Basket(Yard);
        (Basket.LocalPosition, Basket.LocalAngles, Basket.LocalScale) = (BASKET_POS, BASKET_ROT, BASKET_SCA);
        m_tkCat = MG613_FeedCat_CatManage.Entry(Yard, m_objMainParent2D, m_oCrushMark);
    }

    /// <summary>The first cat comes before the count-down, so that one sees what it is about.</summary>
    protected override bool Introduce()
    {
        m_tkCat.Run();
        return m_tkCat.isAllWait;
    }

    protected override void JustStart()
    {
        m_tkMark = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        PointAtCat();
    }

    protected override void Play()
    {
        if (HasTimeRunOut) m_tkCat.SetTimeUp();
        else TakeFish();
        foreach (var fish in m_tkFeedList) fish.Run();
        CheckEat();
        DropMissed();
        bool wasFailed = m_tkCat.isFailed;
        m_tkCat.Run();
        while (m_tkCat.TakeServed() is { } cat) Evaluation(cat);
        if (m_tkCat.isFailed)
        {
            // Once is enough, when one cat after the other leaves. But who is bringing a fish then has come too late, not missed.
            if (!wasFailed && (task_ChallengeCombo.GetNowCombo() > 0 || m_tkFeedList.Count > 0)) Caption.Say(Tip.TooSlow);
            task_ChallengeCombo.ResetComboNum();
        }
        LetCatsWatch();
    }

    void TakeFish()
    {
        if (IsHolding || !qzCommon.chkTPcellHeld(Basket)) return;
        var fish = MG613_FeedCat_Feed.Entry(Yard, _taken++);
        fish.Object.LocalScale = FEED_SCA;
        m_tkFeedList.Add(fish);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        m_tkMark?.Change(INST_CHANGE_COMMAND.INST_OUT);
    }

    void CheckEat()
    {
        for (int i = m_tkFeedList.Count - 1; i >= 0; i--)
        {
            var fish = m_tkFeedList[i];
            if (!fish.IsFalling || EaterOf(fish) is not { } eater) continue;
            eater.SetEat();
            if (Caption.Said is Tip.Missed) Caption.ReportSuccess();
            Remove(fish);
        }
    }

    MG613_FeedCat_Cat? EaterOf(MG613_FeedCat_Feed fish)
    {
        var place = MGMaker.GetScreenPos(fish.Object);
        foreach (var cat in m_tkCat.Cats)
        {
            var way = place - CAT_MOUSE_POS[cat.Line];
            if (cat.IsWaiting && MathF.Abs(way.X) <= CAT_MOUCE_WIDTH && MathF.Abs(way.Y) <= CAT_MOUCE_WIDTH) return cat;
        }
        return null;
    }

    void DropMissed()
    {
        if (m_tkFeedList.Find(static fish => fish.IsGone) is not { } missed) return;
        Remove(missed);
        // The cat may have left while the fish was on its way. Who only clicks the basket still reads that one must drag.
        if (missed.WasDragged) Caption.Mention(Tip.Missed);
        PointAtCat();
    }

    void Remove(MG613_FeedCat_Feed fish)
    {
        fish.Object.Destroy();
        m_tkFeedList.Remove(fish);
    }

    void Evaluation(MG613_FeedCat_Cat cat)
    {
        _served++;
        var (rating, points) = cat.Rate();
        var mouth = CAT_MOUSE_POS[cat.Line].WithZ(0);
        Reward(points, rating, mouth + RatingOffset);
        if (rating != GAME_HOUSE_GOOD_DISP_KIND.NONE) m_tkStarSpread.EntryPTLightEx(cat.Object, StarOffset);
        eff_PT_ox.SpreadHearts(m_oHeart, (mouth + HeartOffset).WithZ(defineApl.Z_EFF), HeartSize);
    }

    /// <summary>Until the first cat has been fed.</summary>
    void PointAtCat()
    {
        if (_served == 0 && Hungry.FirstOrDefault() is { } cat) m_tkMark?.PointAcross(Basket.Position, cat.Mouth);
    }

    void LetCatsWatch()
    {
        Vector3? fish = m_tkFeedList.Count > 0 ? m_tkFeedList[^1].Object.Position : null;
        foreach (var cat in m_tkCat.Cats) cat.Watch(fish);
    }
}
