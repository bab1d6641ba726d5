using static Kelu.MiniGames.MG649.MG649_LEVER_TYPE;

namespace Kelu.MiniGames.MG649;

/// <summary>The vegetables. Each has its crate at the end of the lane with the same number.</summary>
enum MG649_STUFF_TYPE { TOMATO, PIMENT, POTATO }

/// <summary>
/// A vegetable that rides along its lane, over a bridge to the next one, and into a crate or past it. It tells when it runs into
/// a bar; the game decides what comes of that.
/// </summary>
sealed class MG649_SortVege_Stuff : Component
{
    const float INIT_POS_Y = 4, INIT_POS_Z = -162, EXIT_POS_Z = 138, MOVE_SPD_Z = 0.75f, ASSORT_SPD_Z = 2;
    const float FAILED_POS_FIX_X = 70, FAILED_POS_FIX_Z = 50, FAILED_JUMP_HEIGHT = 70, FAILED_FRAME = 45, FAILED_ROT_SPD = 3;
    const float ASSORT_ROT_Y = 30, ASSORT_ROT_SPD = 7, VanishFrames = 7;

    /// <summary>As bars feel it.</summary>
    const float Radius = 14;

    readonly bool[] m_bBarSE = new bool[MG649_SortVege.ASSORT_LANE_NUM_Z];

    SceneObject _field = null!;
    HarvestModel _model = null!;
    Step m_eProcCmd;
    task_ModelCircleJump? m_tkMove;
    (int Row, int Bar)? _touched;
    bool m_bAppearSE, m_bReverse;
    float m_fSpdMagn, m_fStartRot, m_fRotCnt;

    enum Step { Move, Assort, Stop, Failed, End }

    public MG649_STUFF_TYPE Type { get; private set; }

    /// <summary>The lane it is on; on a bridge, the one that it has left.</summary>
    public int Lane { get; private set; }

    /// <summary>The lane that it will come to over the next bridge, if it isn't there yet.</summary>
    public int LaneAhead => IsCrossing ? NextLane : Lane;

    /// <summary>The row of the last bar that it ran into.</summary>
    public int Row { get; private set; }

    /// <summary>That bar's number in its row.</summary>
    public int Bar { get; private set; }

    /// <summary>It has run into a bar since the game last asked.</summary>
    public bool IsHit { get; set; }

    /// <summary>How often levers have been clicked on its way.</summary>
    public int Clicks { get; set; }

    public bool IsJudged { get; set; }

    /// <summary>The way that it was last sent.</summary>
    public MG649_LEVER_TYPE Way { get; private set; }

    public bool IsStopped => m_eProcCmd == Step.Stop;

    public bool IsCrossing => m_eProcCmd == Step.Assort;

    /// <summary>The first row that it hasn't passed.</summary>
    public int NextRow =>
        IsCrossing ? Row + 1 : Enumerable.Range(0, MG649_SortVege.ASSORT_LANE_NUM_Z).Count(row => Place.Z > MG649_SortVege.RowZ(row));

    public bool IsGone => m_eProcCmd == Step.End;

    public bool IsInItsLane => (int)Type == Lane;

    /// <summary>On the field.</summary>
    public Vector3 Place
    {
        get => _field.PointFromWorld(Object.Position);
        private set => Object.Position = _field.PointToWorld(value);
    }

    public static MG649_SortVege_Stuff Entry(SceneObject field, MG649_STUFF_TYPE type, int lane, float speed)
    {
        var root = field.AddChild($"{type}", new(MG649_SortVege.LaneX(lane), INIT_POS_Y, INIT_POS_Z));
        return root.Add(new MG649_SortVege_Stuff
        {
            _field = field, _model = HarvestModel.Build(root, type), Type = type, Lane = lane, m_fSpdMagn = speed,
        });
    }

    public static void LoadSounds()
    {
        SoundManager.loadSE(SE.SE_WD1_MG517_TSUBO_DON, SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_CHANTOKIROU_FAIL);
    }

    public void SetMagnification(float speed) => m_fSpdMagn = speed;

    /// <summary>Sends it over a bridge to the next lane.</summary>
    public void SetAssort(MG649_LEVER_TYPE way, SceneObject bridge)
    {
        (Way, m_eProcCmd) = (way, Step.Assort);
        Object.SetParent(bridge);
        if (!m_bReverse) (m_fStartRot, m_fRotCnt) = (Object.LocalAngles.Y, 0);
    }

    /// <summary>Lets it ride on from where it is.</summary>
    public void SetMove()
    {
        Object.SetParent(_field);
        (m_eProcCmd, _touched) = (Step.Move, null);
    }

    /// <summary>On a bridge, it now comes from the lane that it was going to.</summary>
    public void SetReverse()
    {
        (Lane, m_bReverse) = (NextLane, true);
        Way = Way == LEFT ? RIGHT : LEFT;
    }

    /// <summary>Lets it wait at a place on the field.</summary>
    public void SetStop(Vector3 place)
    {
        _model.GlideFrom(Object.Position);
        (Place, m_eProcCmd) = (place, Step.Stop);
    }

    /// <summary>It jumps off beside a crate that isn't its own.</summary>
    public void SetFailed(Vector3 goal)
    {
        Object.SetParent(_field);
        float side = Place.X >= goal.X ? FAILED_POS_FIX_X : -FAILED_POS_FIX_X;
        m_tkMove = task_ModelCircleJump.Entry(
            Object, new(goal.X + side, SortingYard.GroundY, goal.Z + FAILED_POS_FIX_Z), FAILED_JUMP_HEIGHT, FAILED_FRAME);
        m_fRotCnt = side > 0 ? -FAILED_ROT_SPD : FAILED_ROT_SPD;
        m_eProcCmd = Step.Failed;
        SoundManager.playSEone(SE.SE_CHANTOKIROU_FAIL);
    }

    public void Run()
    {
        float way = m_fSpdMagn * qzSysDef.qzCOUNT_UP();
        switch (m_eProcCmd)
        {
            case Step.Move: Ride(MOVE_SPD_Z * way); break;
            case Step.Assort: Cross(way); break;
            case Step.Failed:
                Object.LocalAngles += new Vector3(0, m_fRotCnt * way, 0);
                _model.Vanish((FAILED_FRAME - m_tkMove!.GetNowFrame()) / VanishFrames);
                if (m_tkMove.IsEnd()) m_eProcCmd = Step.End;
                break;
        }
        _model.Run(Place.Z);
    }

    /// <summary>Whether it has run into a bar in this frame.</summary>
    public void Feel(IReadOnlyList<MG649_SortVege_Lever> levers)
    {
        (int Row, int Bar)? touched = null;
        for (int row = 0; row < levers.Count && touched == null; row++)
            if (levers[row].BarAt(Place, Radius) is { } bar) touched = (row, bar);
        if (touched == _touched) return;
        _touched = touched;
        if (touched is not { } hit || m_eProcCmd != Step.Move || levers[hit.Row].BarZ <= Place.Z) return;
        (Row, Bar, IsHit) = (hit.Row, hit.Bar, true);
        if (m_bBarSE[hit.Row]) return;
        m_bBarSE[hit.Row] = true;
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
    }

    int NextLane => MG649_SortVege.LaneBeside(Lane, Way);

    void Ride(float way)
    {
        if (!m_bAppearSE) SoundManager.playSEone(SE.SE_WD1_MG517_TSUBO_DON);
        m_bAppearSE = true;
        Object.LocalPosition += new Vector3(0, 0, way);
        if (Object.LocalPosition.Z >= EXIT_POS_Z) m_eProcCmd = Step.End;
    }

    void Cross(float way)
    {
        int side = Way == LEFT ? 1 : -1;
        Object.LocalPosition += new Vector3(side * ASSORT_SPD_Z * way, 0, 0);
        if (!m_bReverse)
        {
            m_fRotCnt = Math.Clamp(m_fRotCnt - side * ASSORT_ROT_SPD * way, -ASSORT_ROT_Y, ASSORT_ROT_Y);
            Object.LocalAngles = new(0, m_fStartRot + m_fRotCnt, 0);
        }
        float target = MG649_SortVege.LaneX(NextLane);
        if (side * (Place.X - target) < 0) return;
        Place = Place with { X = target };
        (Lane, m_bReverse, m_eProcCmd) = (NextLane, false, Step.Move);
        Object.SetParent(_field);
    }
}
