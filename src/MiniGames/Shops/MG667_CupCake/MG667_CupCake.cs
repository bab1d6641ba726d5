using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG667;

enum Tip { PickThree, Serve, OneOfEach, Wrong, Gone }

/// <summary>
/// The cupcake stall: customers pass by, each with a picture of a cupcake. Its topping, its cream and its cup must be picked, one
/// from each row, and then the customer clicked before it has gone. The better it goes, the faster they come.
/// </summary>
sealed class MG667_CupCake : ScoreGame
{
    public const int CAKE_FLOOR_NUM = 3;

    const float ORDER_HINT_OK_POS_X = 430;

    static readonly Vector3[] CAKE_POS = [new(0, 20, 0), new(0, -90, 0), new(0, -203, 0)];
    static readonly Vector3 EVA_DISP_OFFSET = new(0, -78, -20), GuideAbove = new(0, 22, 0);

    /// <summary>By level, the frames between two customers and how fast they pass.</summary>
    static readonly (float Interval, float Speed)[] Levels = [(270, 0.5f), (240, 0.625f), (210, 0.75f), (180, 0.875f), (150, 1)];

    /// <summary>From the quickest on, how far to the right a customer still is.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, float FromX, int Points)[] Ratings =
        [(EXCELLENT, 125, 4300), (GREAT, 0, 3824), (NICE, -125, 3362), (NONE, float.MinValue, 2900)];

    readonly MG667_CupCake_CakeMng[] m_cmpCakeMng = new MG667_CupCake_CakeMng[CAKE_FLOOR_NUM];
    readonly List<MG667_CupCake_Order> m_clsOrder = [];
    readonly CupcakeOrders _orders = new();

    public Stallholder Stallholder = null!;
    public SceneObject Curtain = null!;

    task_BG_Mask m_cmpMask = null!;
    MG_Line _guide = null!;
    SceneObject? _guidedTo;
    int m_nLv, _guests;
    float _sinceLastOrder, _interval;

    /// <summary>Until the first cupcake is right, there is only one customer at a time, and the way is shown.</summary>
    bool m_bFirst = true;

    public OrderMarks Marks { get; private set; } = null!;

    /// <summary>Whether parts can be picked, and customers served.</summary>
    public bool MayServe => !HasTimeRunOut && !m_clsOrder.Exists(static order => order.IsGathering);

    public IReadOnlyList<MG667_CupCake_CakeMng> Rows => m_cmpCakeMng;

    /// <summary>The customer who will be gone first, of those who can be clicked.</summary>
    public MG667_CupCake_Order? NextOrder => m_clsOrder.Find(static order => order.IsPassing && order.X < ORDER_HINT_OK_POS_X);

    public Tip? Advice =>
        !m_bFirst ? null : _guidedTo != null && _guidedTo == NextOrder?.Object ? Tip.Serve : Tip.PickThree;

    protected override bool IsBusy => m_clsOrder.Exists(static order => order.IsBusy);

    public bool IsBehindCurtain() => m_cmpMask.CatchesTouch();

    public void Enjoy(MG667_CupCake_Order order, SceneObject treat)
    {
        var (kind, _, points) = Array.Find(Ratings, rating => order.X >= rating.FromX);
        Reward(points, kind, Object.PointFromWorld(treat.Position) + EVA_DISP_OFFSET);
        Marks.Praise(treat, kind);
        Stallholder.Celebrate();
    }

    protected override void Load()
    {
        base.Load();
        Marks = new(m_objMainParent2D);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_WD1_KYOTSU_FADE_OUT, SE.SE_HOTDOG_SAUSAGE_OCHIRU, SE.KELU4_MGCOM_TOBU);
    }

    protected override void InitSet()
    {
        m_cmpMask = task_BG_Mask.Entry(Object, Curtain);
        m_cmpMask.SetLayer(eSYS_LAYER_DEF.eL_2D_COM);
        m_cmpMask.SetPosition(Stall.CurtainPlace);
        m_cmpMask.SetBocCollider2D(Stall.CurtainMiddle, Stall.CurtainSize);
        for (int row = 0; row < CAKE_FLOOR_NUM; row++)
            m_cmpCakeMng[row] = MG667_CupCake_CakeMng.Entry(this, (CupcakePart)row, CAKE_POS[row]);
        _guide = MG_Line.PointAt(m_objMainParent, default).When(() => _guidedTo != null);
    }

    protected override void Play()
    {
        SupplyOrders();
        foreach (var row in m_cmpCakeMng) row.Run();
        foreach (var order in m_clsOrder) order.Run();
        if (MayServe && m_clsOrder.Find(static order => order.IsClicked()) is { } clicked) Serve(clicked);
        ShowTheWay();
        RemoveOrders();
    }

    void SupplyOrders()
    {
        _sinceLastOrder += qzSysDef.qzCOUNT_UP();
        if (HasTimeRunOut || (m_clsOrder.Count > 0 && (m_bFirst || _sinceLastOrder < _interval))) return;
        var (interval, speed) = Levels[m_nLv];
        m_clsOrder.Add(MG667_CupCake_Order.Entry(this, _orders.Draw(), (Guest)(_guests++ % Guests.Count), speed));
        (_sinceLastOrder, _interval) = (0, interval);
    }

    void Serve(MG667_CupCake_Order order)
    {
        Stallholder.Watch(order.Object.Position);
        if (!Array.TrueForAll(m_cmpCakeMng, static row => row.Picked != null))
        {
            ChangeLevel(-1);
            order.Complain();
            return;
        }
        bool isRight = order.Wanted.SequenceEqual(m_cmpCakeMng.Select(static row => row.Picked!.Value));
        ChangeLevel(isRight ? 1 : -1);
        m_bFirst &= !isRight;
        order.Take([.. m_cmpCakeMng.Reverse().Select(static row => row.TakeOut())], isRight);
    }

    /// <summary>Customers who are on their way hurry up, but don't slow down again.</summary>
    void ChangeLevel(int by)
    {
        m_nLv = Math.Clamp(m_nLv + by, 0, Levels.Length - 1);
        if (by > 0) m_clsOrder.ForEach(order => order.Hurry(Levels[m_nLv].Speed));
    }

    /// <summary>The served parts have left their rows, which can be picked from again.</summary>
    public void Refill()
    {
        foreach (var row in m_cmpCakeMng) row.Refill();
    }

    /// <summary>Points at one part after the other, and then at the customer.</summary>
    void ShowTheWay()
    {
        _guidedTo = m_bFirst && MayServe && NextOrder is { } order ? NextStep(order) : null;
        if (_guidedTo == null) return;
        var place = _guidedTo.Position + GuideAbove;
        _guide.Move(-place.X, place.Y);
    }

    SceneObject NextStep(MG667_CupCake_Order order)
    {
        for (int row = 0; row < CAKE_FLOOR_NUM; row++)
            if (m_cmpCakeMng[row].Picked != order.Wanted[row]) return m_cmpCakeMng[row].PartOf(order.Wanted[row]);
        return order.Object;
    }

    void RemoveOrders()
    {
        for (int i = m_clsOrder.Count - 1; i >= 0; i--)
        {
            if (!m_clsOrder[i].HasEnded) continue;
            if (m_clsOrder[i].HasGone) ChangeLevel(-1);
            m_clsOrder[i].Object.Destroy();
            m_clsOrder.RemoveAt(i);
        }
    }
}
