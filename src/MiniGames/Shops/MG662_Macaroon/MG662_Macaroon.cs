using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG662;

enum Tip { SlideTrains, ClickCustomer, WrongColor }

/// <summary>
/// The macaron shop at the railway: three toy trains carry upper shells, fillings and lower shells. They are dragged until what
/// stands before a customer has the colour that it wants, and then the customer is clicked.
/// </summary>
sealed class MG662_Macaroon : ScoreGame
{
    /// <summary>A customer who is served within so many frames raises the level.</summary>
    public const float QuickEnough = 280;

    const float DISP_FRAME = 120, HalfAWagon = MG662_Macaroon_Lane.LANE_WIDTH / 2;

    static readonly Vector3[] LANE_POS = [new(0, 10, 0), new(0, -100, 0), new(0, -210, 0)];
    static readonly Vector3 EVA_DISP_OFFSET = new(0, -58, -20);
    static readonly Vector3 GuideAbove = new(0, 22, 0);

    /// <summary>By level, how many customers there may be, and the frames until the next one.</summary>
    static readonly (int Customers, float Interval)[] Levels = [(2, 190), (2, 150), (3, 130), (3, 90), (3, 70)];

    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, float Frames, int Points)[] Ratings =
        [(EXCELLENT, 210, 5000), (GREAT, 240, 4660), (NICE, QuickEnough, 4330), (NONE, float.MaxValue, 4000)];

    readonly MG662_Macaroon_Lane[] m_cmpLane = new MG662_Macaroon_Lane[3];
    readonly List<MG662_Macaroon_Order> m_cmpOrder = [];

    public StationMaster Master = null!;

    MACAROON_TYPE m_eMacaroonType_FirstOrder;
    OrderMarks _marks = null!;
    SceneObject _slideGuide = null!;
    MG_Line? m_cmpMark;
    int m_nLv, _guests;
    float _untilNext, m_fTimer;

    /// <summary>There is only one customer until the first one has been served.</summary>
    bool m_bFirst = true;

    /// <summary>Lights up behind the parts that a customer would get.</summary>
    public SceneObject ColumnGuide { get; private set; } = null!;

    /// <summary>Trains can be dragged. That ends with the time, or a train that is held would hold up the end.</summary>
    public bool IsOpen => !IsSelling && TakesOrders;

    /// <summary>Customers can be clicked, and are served one after the other.</summary>
    public bool TakesOrders => !HasTimeRunOut;

    public IReadOnlyList<MG662_Macaroon_Lane> Lanes => m_cmpLane;

    /// <summary>Those who wait, the one who has waited longest first.</summary>
    public IEnumerable<MG662_Macaroon_Order> Waiting => m_cmpOrder.Where(static order => order.IsWaiting);

    public bool IsMoving => Array.Exists(m_cmpLane, static lane => lane.IsMove);

    public Tip? Advice =>
        !m_cmpOrder.Exists(m_bFirst ? static order => order.IsWaiting : static order => order.IsImpatient) ? null
        : Waiting.Any(HasAllBefore) ? Tip.ClickCustomer : Tip.SlideTrains;

    protected override bool IsBusy => IsMoving || m_cmpOrder.Exists(static order => order.IsBusy);

    bool IsSelling => m_cmpOrder.Exists(static order => order.IsTouched || order.IsSellNow);

    public static float XOf(int column) => MG662_Macaroon_Lane.LANE_WIDTH * (column - MacaronRing.Columns / 2);

    /// <summary>All parts before a customer have its colour.</summary>
    public bool HasAllBefore(MG662_Macaroon_Order order) =>
        Array.TrueForAll(m_cmpLane, lane => lane.WayFor(order) == 0);

    public void Enjoy(MG662_Macaroon_Order order, SceneObject macaron)
    {
        var (kind, _, points) = Array.Find(Ratings, rating => order.PlayFrames <= rating.Frames);
        Reward(points, kind, order.Object.LocalPosition + EVA_DISP_OFFSET);
        _marks.Praise(macaron, kind);
        Master.Celebrate();
    }

    public eff_Gusha? Refuse(MG662_Macaroon_Order order)
    {
        Master.Wince();
        return _marks.Splat(
            order.Object.Position.WithZ(defineApl.Z_EFF), XOf(order.Column) <= 0 ? eEF_GUSHA_DIRECT.DR : eEF_GUSHA_DIRECT.DL);
    }

    /// <summary>The parts have left their wagons.</summary>
    public void Refill(MG662_Macaroon_Order order)
    {
        foreach (var lane in m_cmpLane) lane.RemakeMacaroon();
        m_nLv = Math.Clamp(m_nLv + order.LevelChange, 0, Levels.Length - 1);
    }

    protected override void Load()
    {
        base.Load();
        _marks = new(m_objMainParent2D);
        ColumnGuide = MG_Guide.Load(eKELU_GUIDE_FILE_NO.Guide_62_00_2D)!;
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.SE_HOTDOG_TE_UGOKASU, SE.SE_WD1_MG052_KUTTSUKERU,
            SE.SE_HOTDOG_SAUSAGE_OCHIRU, SE.SE_KYOTSU_KOSURI_ARAI);
    }

    protected override void InitSet()
    {
        m_eMacaroonType_FirstOrder = MACAROON_TYPE.RED + qzRand.qzGetRand((int)MACAROON_TYPE.MAX);
        for (int i = 0; i < m_cmpLane.Length; i++)
            m_cmpLane[i] = MG662_Macaroon_Lane.Entry(this, (MACAROON_MODE)i, m_eMacaroonType_FirstOrder, LANE_POS[i]);
        _slideGuide = Railway.AddSlideGuide(Object).Hidden();
    }

    protected override bool Introduce()
    {
        if (m_cmpOrder.Count == 0) MakeOrder(MacaronRing.Columns / 2, m_eMacaroonType_FirstOrder);
        if (!m_cmpOrder[0].IsWaiting)
        {
            m_cmpOrder[0].Run();
            return false;
        }
        ShowTheWay();
        return FrameCounter.Reaches(ref m_fTimer, DISP_FRAME);
    }

    protected override void JustStart() => _untilNext = Levels[m_nLv].Interval;

    protected override void Play()
    {
        SupplyOrders();
        foreach (var lane in m_cmpLane) lane.Run();
        foreach (var order in m_cmpOrder) order.Run();
        if (!IsMoving && !m_cmpOrder.Exists(static order => order.IsSellNow)
            && m_cmpOrder.Find(static order => order.IsTouched) is { } clicked) Serve(clicked);
        if (m_bFirst) ShowTheWay();
        RemoveOrders();
    }

    void SupplyOrders()
    {
        _untilNext -= qzSysDef.qzCOUNT_UP();
        if (HasTimeRunOut || (m_bFirst && m_cmpOrder.Count > 0)) return;
        var (most, interval) = Levels[m_nLv];
        if (m_cmpOrder.Count > 0 && (_untilNext > 0 || m_cmpOrder.Count >= most)) return;
        var free = Enumerable.Range(0, MacaronRing.Columns).Except(m_cmpOrder.Select(static order => order.Column)).ToList();
        int column = free[qzRand.qzGetRand(free.Count)];
        MakeOrder(column, m_cmpLane[qzRand.qzGetRand(m_cmpLane.Length)].Ring.ColorAt(column));
        _untilNext = interval;
    }

    void MakeOrder(int column, MACAROON_TYPE wanted) =>
        m_cmpOrder.Add(MG662_Macaroon_Order.Entry(this, column, wanted, (Guest)(_guests++ % Guests.Count)));

    void Serve(MG662_Macaroon_Order order)
    {
        Master.Watch(order.Object.Position);
        bool isRight = HasAllBefore(order);
        order.Take([.. m_cmpLane.Reverse().Select(lane => lane.GetMacaroon(order.Column))], isRight);
    }

    void RemoveOrders()
    {
        for (int i = m_cmpOrder.Count - 1; i >= 0; i--)
        {
            if (!m_cmpOrder[i].HasEnded) continue;
            if (m_cmpOrder.Count >= Levels[m_nLv].Customers) _untilNext = Levels[m_nLv].Interval;
            m_cmpOrder[i].Object.Destroy();
            m_cmpOrder.RemoveAt(i);
            m_bFirst = false;
        }
    }

    /// <summary>For the first customer only: points at the train that must move, and then at the customer.</summary>
    void ShowTheWay()
    {
        var order = m_cmpOrder.Find(static order => order.IsWaiting);
        var train = order == null ? null : Array.Find(m_cmpLane, lane => lane.WayFor(order) != 0);
        _slideGuide.Active = train != null && !IsMoving && !HasTimeRunOut;
        if (train != null)
        {
            int way = Math.Sign(train.WayFor(order!));
            _slideGuide.LocalScale = new(way, 1, 1);
            _slideGuide.LocalPosition = train.Object.LocalPosition + new Vector3(XOf(order!.Column) - way * HalfAWagon, 0, -10);
        }
        if (order != null && train == null)
        {
            m_cmpMark ??= MG_Line.PointAt(Object, order.Object.Position + GuideAbove);
            return;
        }
        m_cmpMark?.Release();
        m_cmpMark = null;
    }
}
