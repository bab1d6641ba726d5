using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG659;

/// <summary>A table that slides past, with its spots, what stands on it, and a guest who waits for it.</summary>
sealed class MG659_Cleaning_Table : Component
{
    const float CIRCLE_STAR_WAIT_FRAME = 30, EVA_EXC_ADD_FRAME = 10, EVA_EXC_ADD_FRAME_RUB = 2.5f, CrossFrames = 56;
    const float FirstStart = -520, Height = -62, PlacesFromMiddle = 120;
    const float CheerSeconds = 1, OrderDepth = -6, OrderSize = 0.72f, LeavingWidth = 160, GuideSize = 0.7f;
    const int Places = 5;

    /// <summary>How far beyond the window's edge a table of each kind starts.</summary>
    static readonly float[] Beyond = [322, 282, 232];

    CleaningLevel _level = null!;
    SceneObject _top = null!, _side = null!, _order = null!;
    Visitors _guests = null!;
    LivingModel _guest = null!;
    MG_Line? m_tkMark;
    float _end, _turn, m_fPlayCnt, _cleanFrames, _crossFrames = CrossFrames;

    public static int Kinds => Beyond.Length;

    /// <summary>Half the width of the window, in which tables are to be seen.</summary>
    public static float Edge => float.Lerp(426, 568, MiniGameStage.RoomAtSides);

    public List<Spot> Spots { get; } = [];

    public List<Obstacle> Obstacles { get; } = [];

    public float Speed { get; set; }

    public int m_nFailedNum { get; private set; }

    public bool IsClean { get; private set; }

    public bool HasPassed => Object.LocalPosition.X >= _end;

    /// <summary>The end of the time waits for its praise.</summary>
    public bool IsPraised => IsClean && _cleanFrames < CIRCLE_STAR_WAIT_FRAME;

    /// <summary>While its cross shows, nothing on it can be pushed again.</summary>
    public bool ShowsCross => _crossFrames < CrossFrames;

    /// <summary>What the speed of the cleaning is worth.</summary>
    public GAME_HOUSE_GOOD_DISP_KIND Rating
    {
        get
        {
            float window = _level.ExcellentFrames + EVA_EXC_ADD_FRAME_RUB * Spots.Sum(static spot => spot.StrokesNeeded);
            return m_fPlayCnt <= window ? EXCELLENT
                : m_fPlayCnt <= window + EVA_EXC_ADD_FRAME ? GREAT
                : m_fPlayCnt <= window + 2 * EVA_EXC_ADD_FRAME ? NICE : NONE;
        }
    }

    /// <param name="order">What its guest gets; see <see cref="TableArt.Order"/>.</param>
    /// <param name="isFirst">It is already in sight.</param>
    /// <param name="isExample">It has one spot in the middle, and a guide that shows how to rub.</param>
    public static MG659_Cleaning_Table Entry(
        SceneObject parent, Visitors guests, int order, CleaningLevel level, bool isFirst, bool isExample)
    {
        int kind = qzRand.qzGetRand(Kinds);
        float start = -Edge - Beyond[kind];
        var root = Ui.Group(parent, "Table", isFirst ? FirstStart : start, Height);
        Ui.Image(root, TableArt.Shadow);
        var table = root.Add(new MG659_Cleaning_Table
        {
            _level = level, _end = -start, Speed = level.Speed,
            _guests = guests, _guest = guests.Come(Cafe.SeatAt(root.LocalPosition.X)),
            _turn = qzRand.qzGetRand(2) == 0 ? level.Turn : -level.Turn,
            _side = Ui.Image(root, TableArt.Side(kind), y: -13).Object,
            _top = Ui.Image(root, TableArt.Top(kind)).Object,
            _order = Ui.Image(Ui.Group(root, "Order", z: OrderDepth).Scaled(OrderSize), TableArt.Order(order)).Object.Hidden(),
        });
        table._order.Add(new PopIn());
        table.LayOut(isExample);
        return table;
    }

    public void Run()
    {
        if (IsClean) Serve();
        if (ShowsCross) _crossFrames += qzSysDef.qzCOUNT_UP();
        foreach (var obstacle in Obstacles) obstacle.Run();
    }

    public void Release()
    {
        _guests.Go(_guest);
        Object.Destroy();
    }

    /// <summary>The guide makes room for the cloth.</summary>
    public void MakeRoom() => m_tkMark?.Change(INST_CHANGE_COMMAND.INST_OUT_IN_WAIT);

    public void EndExample()
    {
        m_tkMark?.Release();
        m_tkMark = null;
    }

    public void Praise()
    {
        IsClean = true;
        _guest.Do(Gesture.Cheer, Mood.Laughing, CheerSeconds);
    }

    public void Push(Obstacle obstacle)
    {
        m_nFailedNum++;
        _crossFrames = 0;
        obstacle.Complain();
        _guest.Do(Gesture.Startle, Mood.Surprised, 1.2f);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        Object.LocalPosition += new Vector3(Speed * frames, 0, 0);
        _guest.Object.LocalPosition = Cafe.SeatAt(Object.LocalPosition.X);
        if (!IsClean) m_fPlayCnt += frames;
        if (!IsClean && Object.LocalPosition.X > Edge - LeavingWidth) _guest.Do(Gesture.Rest, Mood.Grumpy, 1);
        if (_turn != 0) Turn(_turn * frames);
    }

    /// <summary>Once the praise is over, the guest gets what he has waited for.</summary>
    void Serve()
    {
        _cleanFrames += qzSysDef.qzCOUNT_UP();
        if (_order.Active || _cleanFrames < CIRCLE_STAR_WAIT_FRAME) return;
        _order.Active = true;
        _guest.Do(Gesture.Munch, Mood.Loving, float.MaxValue);
    }

    void LayOut(bool isExample)
    {
        var places = Enumerable.Range(0, Places).Select(static i => 360f * i / Places)
            .Select(static angle => PlacesFromMiddle * new Vector2(Maths.Sin(angle), Maths.Cos(angle))).ToList();
        for (int i = 0; i < _level.Spots; i++)
            Spots.Add(new(_top, isExample ? Vector2.Zero : Draw(), qzRand.qzGetRand(SpotArt.Kinds)));
        if (isExample) m_tkMark = MG_Line.RubAcross(Object.Parent, Spots[0].Object, GuideSize);
        int obstacles = qzRand.qzGetRand(_level.FewestObstacles, _level.MostObstacles + 1);
        for (int i = 0; i < obstacles; i++) Obstacles.Add(new(_top, Draw(), qzRand.qzGetRand(ObstacleArt.Kinds)));
        if (_turn != 0) Turn(qzRand.qzGetRand(360));

        Vector2 Draw()
        {
            int place = qzRand.qzGetRand(places.Count);
            var drawn = places[place];
            places.RemoveAt(place);
            return drawn;
        }
    }

    /// <summary>What has a face stays upright.</summary>
    void Turn(float degrees)
    {
        _top.LocalAngles = _side.LocalAngles = new(0, 0, _top.LocalAngles.Z + degrees);
        foreach (var spot in Spots) spot.StandUpright();
        foreach (var obstacle in Obstacles) obstacle.StandUpright();
    }
}
