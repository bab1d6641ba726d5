using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG615;

enum Tip { Container, StartOver, Flavours, Serve, NotOrdered, TooLate }

/// <summary>
/// Customers want a cone or a cup with certain flavours, one on top of the other. The container is fetched with a button, a click
/// on a tub puts a scoop on it, and the finished ice cream is dragged to whoever ordered it.
/// </summary>
sealed partial class MG615_IcecreamShop : ScoreGame
{
    const int NORMAL_SCORE = 2733, Places = 4, LastExplained = 2;
    const float ORDER_MAKE_FRAME = 180, NobodyFrames = 60;
    const float ORDER_CLEAR_RANGE_X = 80, DropPointAbove = 30;

    /// <summary>The ice cream can be let go anywhere from the top of the order's balloon down to the customer.</summary>
    const float BalloonReach = IceArt.BalloonY + IceArt.BalloonHeight / 2 + DropPointAbove, CustomerReach = 190;

    static readonly Dictionary<GAME_HOUSE_GOOD_DISP_KIND, float> Factors =
        new() { [EXCELLENT] = 2, [GREAT] = 1.666f, [NICE] = 1.333f, [NONE] = 1 };

    readonly List<MG615_IcecreamShop_Order> m_liOrder = [];
    readonly IceWishes _wishes = new();
    IceProgress _progress;
    Parlour _parlour = null!;
    SceneObject? m_oFailed, m_oHeart;
    eff_PT_LightEx m_tkStarSpread = null!;
    Step m_eProcCmd;
    float m_fOrderMakeCnt, m_fOrderNotBeCnt;
    int _ordered, _served;

    enum Step { Play, Change, Chase, Return }

    public Parlour Place { set => _parlour = value; }

    /// <summary>Who has come first stands first.</summary>
    public IReadOnlyList<MG615_IcecreamShop_Order> Orders => m_liOrder;

    /// <summary>Nothing is under way that takes no click.</summary>
    public bool IsIdle => m_eProcCmd == Step.Play && _buttons.IsOn;

    /// <summary>The ice cream can be dragged.</summary>
    public bool IsReady => m_eProcCmd == Step.Play && _inUse is { IsFilled: true };

    /// <summary>Customers may be served in any order, so it is for the one whose ice cream has come furthest.</summary>
    public Tip? Advice => _served >= LastExplained ? null
        : m_liOrder.Where(static order => !order.IsLeaving).Max(order => (Tip?)AdviceFor(order.Wish));

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => m_eProcCmd is Step.Change or Step.Return || _inUse is { IsBeingFilled: true }
        || m_liOrder.Exists(static order => order.IsLeaving);

    /// <summary>The very first customer waits patiently, and nobody else comes before it is served.</summary>
    bool IsFirstOrderOut => _served == 0 && _ordered > 0;

    protected override void Load()
    {
        base.Load();
        m_oFailed = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_Gusha);
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00);
        m_tkStarSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        SoundManager.loadSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU, SE.SE_KYOTSU_CHIGIRU, SE.SE_WD1_KYOTSU_HALF_CUT, SE.SE_1ST_FINGER_TEST,
            SE.SE_HOTDOG_TE_UGOKASU, SE.KELU4_MGCOM_FUKU, SE.SE_WD1_KYOTSU_FADE_IN, SE.SE_WD1_KYOTSU_SCROLL_IDO);
    }

    protected override void InitSet()
    {
        var slide = Object.AddChild("Slide");
        (_cone, _cup) = (IceContainer.Entry(slide, MG615_USE_TYPE.CORN), IceContainer.Entry(slide, MG615_USE_TYPE.CUP));
        _buttons = ContainerButtons.Build(m_objMainParent2D);
    }

    /// <summary>The first customer comes before the count-down, so that one sees what it is about.</summary>
    protected override bool Introduce()
    {
        MakeOrder();
        m_liOrder[0].Run();
        return m_liOrder[0].IsWaiting;
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this, unless: place => IsSameWantedOnTop() || IsOnIceCream(place));
        _buttons.SetTouch(true);
    }

    protected override void Play()
    {
        switch (m_eProcCmd)
        {
            case Step.Play when IsTakenUp(): TakeUp(); break;
            case Step.Play when _buttons.Pressed is var use && use != MG615_USE_TYPE.NONE: Choose(use); break;
            case Step.Play: TakeFlavours(); break;
            case Step.Change:
                Change();
                TakeFlavours();
                break;
            case Step.Chase: Chase(); break;
            case Step.Return when _inUse!.IsAtRest:
                _inUse.Arrive();
                m_eProcCmd = Step.Play;
                break;
        }
        if (m_eProcCmd == Step.Play && !_buttons.IsOn && _inUse?.IsBeingFilled != true) _buttons.SetTouch(true);
        MakeOrder();
        WaitOrder();
        ShowGuide();
    }

    protected override bool Leave()
    {
        _buttons.SetTouch(false);
        HideGuide();
        return true;
    }

    Tip AdviceFor(IceWish wish) => Filled is not { } container || container.Use != wish.Use ? Tip.Container
        : container.Flavours.SequenceEqual(wish.Flavours) ? Tip.Serve
        : wish.Flavours.Take(container.Flavours.Count).SequenceEqual(container.Flavours) ? Tip.Flavours
        : Tip.StartOver;

    void MakeOrder()
    {
        if (m_liOrder.Count >= _progress.MostOrders || IsFirstOrderOut) return;
        bool isDue = _ordered == 0 || FrameCounter.Reaches(ref m_fOrderMakeCnt, ORDER_MAKE_FRAME);
        if (m_liOrder.Count > 0) m_fOrderNotBeCnt = 0;
        else isDue |= FrameCounter.Reaches(ref m_fOrderNotBeCnt, NobodyFrames);
        if (!isDue) return;
        m_fOrderMakeCnt = 0;
        int[] free = [.. Enumerable.Range(0, Places).Where(place => m_liOrder.TrueForAll(order => order.m_nLineNo != place))];
        var wish = _wishes.Draw(_progress.Level, _ordered == 0);
        m_liOrder.Add(MG615_IcecreamShop_Order.Entry(
            m_objMainParent2D, _parlour, m_oFailed, wish, free[qzRand.qzGetRand(free.Length)], _progress.Level, _ordered == 0));
        _ordered++;
    }

    void WaitOrder()
    {
        foreach (var order in m_liOrder)
        {
            order.Run();
            if (_inUse != null) order.Watch(_inUse.Object.Position);
            if (!order.m_bFailed) continue;
            order.m_bFailed = false;
            task_ChallengeCombo.ResetComboNum();
            if (order.IsGivingUp) Caption.Mention(Tip.TooLate);
            if (_progress.IsAtBrink) _wishes.BeginAnew();
            _progress = _progress.AfterFailure();
        }
        for (int i = m_liOrder.Count - 1; i >= 0; i--)
        {
            if (!m_liOrder[i].IsEnd) continue;
            m_liOrder[i].Object.Destroy();
            m_liOrder.RemoveAt(i);
        }
    }

    MG615_IcecreamShop_Order? OrderBelow(SceneObject iceCream)
    {
        var drop = MGMaker.GetScreenPos(iceCream) + new Vector3(0, DropPointAbove, 0);
        return m_liOrder.Find(order => order.IsWaiting
            && MathF.Abs(drop.X - order.Object.LocalPosition.X) <= ORDER_CLEAR_RANGE_X
            && drop.Y - order.Object.LocalPosition.Y is >= -CustomerReach and <= BalloonReach);
    }

    void Serve(MG615_IcecreamShop_Order order)
    {
        bool isRight = order.Wish.Use == _inUse!.Use && order.Wish.Flavours.SequenceEqual(_inUse.Flavours);
        if (isRight)
        {
            _progress = _progress.AfterSuccess();
            if (_progress.Served == 0) _wishes.BeginAnew();
            Evaluate(order);
        }
        else
        {
            _progress = _progress.AfterFailure();
            task_ChallengeCombo.ResetComboNum();
            // With the right scoops in another order it looks right to who begins at the top.
            Caption.Say(HasAllOf(order.Wish) ? Tip.Flavours : Tip.NotOrdered);
        }
        order.Serve(_inUse.HandOver(), isRight);
        if (_served == 0) m_fOrderMakeCnt = ORDER_MAKE_FRAME;
        _served++;
        _inUse = null;
        _buttons.MarkReset(MG615_USE_TYPE.NONE);
    }

    bool HasAllOf(IceWish wish) =>
        wish.Use == _inUse!.Use && wish.Flavours.Order().SequenceEqual(_inUse.Flavours.Order());

    void Evaluate(MG615_IcecreamShop_Order order)
    {
        var rating = order.Rating;
        var (waited, limits) = order.Frames;
        float[] points = [.. Factors.Values.Select(static factor => factor * NORMAL_SCORE)];
        float shopBonus = MG_NumberScore.GetShopPlusScore(
            rating, waited, limits[0], limits[1], limits[2], limits[3], points[0], points[1], points[2], points[3]);
        var place = order.Object.LocalPosition;
        Reward((int)(NORMAL_SCORE * (Factors[rating] + shopBonus / NORMAL_SCORE)), rating, place);
        if (rating != NONE) eff_PT_ox.SpreadHearts(m_oHeart, place);
        if (rating is EXCELLENT or GREAT or NONE) m_tkStarSpread.EntryPTLightEx(order.Object);
    }
}
