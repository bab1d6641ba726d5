namespace Kelu.MiniGames.MG014;

public enum MG014_ADD_UP { NONE, SUCCESS, MISS }

/// <summary>
/// On a cut piece, judges whether it has landed in the bowl. On the food itself, keeps the tally of those verdicts.
/// </summary>
public sealed class scr014_Piece : Component, ITriggerListener
{
    const float RELEASE_WAIT = 40;
    const float RELEASE_HEIGHT = -5;
    const float RELEASE_RANGE = 50;
    const float IN_BOWL_RANGE = 10;
    const float IN_BOWL_HEIGHT = 11;

    // How hard the blade shoves a piece that it has overtaken: speed for each unit, its limit, and how far ahead.
    const float ShoveGain = 12;
    const float GreatestShove = 34;
    const float Lead = 3;

    /// <summary>However it came to the edge, a piece leaves at the speed that drops it into the middle of the bowl.</summary>
    const float SpeedOffEdge = 17;

    /// <summary>So far from its middle the bowl's rim begins, and so much speed a piece gets there in each step.</summary>
    const float RimRange = 8, RimPush = 1;

    MG014_ADD_UP[] m_eAddUp = [];
    bool m_bMoveFreeze;

    int m_iNo = -1;
    scr014_Piece? m_scrPiece;
    SceneObject m_objBowl = null!;
    scr014_Manaita m_ManaitaTask = null!;
    Step m_iProc;
    float m_fCount;

    /// <summary>How far along the board the blade has pushed the piece.</summary>
    float _sweptTo = float.NegativeInfinity;

    enum Step { OnBoard = 0, InBowl = 10, Decided = 100 }

    bool IsJudging => m_scrPiece != null && m_iProc != Step.Decided;

    RigidBody? Body => Object.Get<RigidBody>();

    public static scr014_Piece? EntryAddUp(SceneObject? in_objModel, int in_iMax) =>
        IsFree(in_objModel) ? in_objModel!.Add(new scr014_Piece { m_eAddUp = new MG014_ADD_UP[in_iMax] }) : null;

    public static void Entry(SceneObject? in_objModel, int in_iNo, scr014_Piece tally, SceneObject bowl, scr014_Manaita board)
    {
        if (IsFree(in_objModel))
        {
            in_objModel!.Add(new scr014_Piece { m_iNo = in_iNo, m_scrPiece = tally, m_objBowl = bowl, m_ManaitaTask = board });
        }
    }

    /// <summary>Of the tally: how many pieces have this verdict.</summary>
    public int Count(MG014_ADD_UP verdict) => m_eAddUp.AsSpan().Count(verdict);

    public bool IsEnd() => Count(MG014_ADD_UP.NONE) == 0;

    public void SetMoveFreeze() => m_bMoveFreeze = true;

    public Vector3 GetCollisCenter()
    {
        if ((Object.GetInTree<BoxCollider>() ?? (Collider?)Object.GetInTree<MeshCollider>()) is { } collider)
        {
            return collider.Bounds.Center;
        }

        qzDebug.Warning($"Part No:{m_iNo} Not Collider!!!");
        return Vector3.Zero;
    }

    /// <summary>
    /// The blade jumps with the finger, and as a solid it would squeeze pieces out in any direction. So it only marks the
    /// path that it has swept, and whatever lies there slides on until it is ahead of the blade.
    /// </summary>
    public void OnTriggerStay(Collider other)
    {
        if (IsJudging && other.Object.GetInParents<scr014_Hotyo>() is { } knife)
        {
            _sweptTo = Math.Max(_sweptTo, AlongBoard(knife.Object) + Lead);
        }
    }

    public void OnTriggerEnter(Collider other) => OnTriggerStay(other);

    protected override void OnUpdate()
    {
        if (!IsJudging)
        {
            return;
        }

        if (m_iProc == Step.OnBoard)
        {
            LieOnBoard();
        }
        else
        {
            SettleInBowl();
        }

        if (m_iProc != Step.Decided)
        {
            Locate();
        }
    }

    protected override void OnFixedStep()
    {
        if (IsJudging && Body is { } body)
        {
            Slide(body);
            RollOffRim(body);
            KeepWithinWalls(body);
        }
    }

    protected override void OnDestroyed()
    {
        if (IsJudging)
        {
            Decide(MG014_ADD_UP.MISS);
        }
    }

    static bool IsFree(SceneObject? model) => Given.Model(model) && model.Get<scr014_Piece>() == null;

    float AlongBoard(SceneObject thing) => m_ManaitaTask.Object.PointFromWorld(thing.Position).X;

    void Slide(RigidBody body)
    {
        var (along, edge) = (AlongBoard(Object), m_ManaitaTask.MANAITA_EDGE_POS.X);
        if (m_iProc != Step.OnBoard || along > edge + Lead)
        {
            return;
        }

        var downhill = m_ManaitaTask.Object.Right;
        var now = Vector3.Dot(body.Velocity, downhill);
        var shove = Math.Min(ShoveGain * (_sweptTo - along), GreatestShove);
        var wanted = along > edge - Lead ? SpeedOffEdge : Math.Max(now, shove);
        body.Velocity += downhill * (wanted - now);
    }

    /// <summary>A piece that lands on the bowl's rim rolls inwards before it is fixed where it is.</summary>
    void RollOffRim(RigidBody body)
    {
        var outwards = (Object.Position - m_objBowl.Position).WithY(0);
        if (m_iProc == Step.InBowl && outwards.Length() > RimRange) body.Velocity -= RimPush * outwards.Normalized;
    }

    void KeepWithinWalls(RigidBody body)
    {
        var place = Object.Position;
        var within = new Vector3(
            Math.Max(place.X, m_ManaitaTask.Get_XWallPos().X),
            place.Y,
            Maths.Clamp(place.Z, m_ManaitaTask.Get_FarWallPos().Z, m_ManaitaTask.Get_NearWallPos().Z));
        if (within != place && m_ManaitaTask.CehckUseCollider())
        {
            body.MovePosition(within);
        }
    }

    void LieOnBoard()
    {
        if (m_scrPiece!.m_bMoveFreeze && Body != null)
        {
            Fix(MG014_ADD_UP.MISS);
        }

        qzModel_Rigidbody.SetWakeUp(Object);
    }

    void SettleInBowl()
    {
        m_fCount += qzSysDef.qzCOUNT_UP();
        if (m_fCount < RELEASE_WAIT)
        {
            return;
        }

        if (IsInBowl(GetCollisCenter()))
        {
            Fix(MG014_ADD_UP.SUCCESS);
        }
        else
        {
            Discard(MG014_ADD_UP.SUCCESS);
        }
    }

    void Locate()
    {
        var centre = GetCollisCenter();
        if (IsInBowl(centre))
        {
            m_iProc = Step.InBowl;
        }
        else if (centre.Y < RELEASE_HEIGHT || centre.WithY(0).Length() > RELEASE_RANGE)
        {
            Discard(MG014_ADD_UP.MISS);
        }
    }

    bool IsInBowl(Vector3 centre) => (centre - m_objBowl.Position).WithY(0).Length() < IN_BOWL_RANGE && centre.Y < IN_BOWL_HEIGHT;

    /// <summary>The piece stays where it is, and from now on moves with the bowl.</summary>
    void Fix(MG014_ADD_UP verdict)
    {
        Body?.IsKinematic = true;
        Decide(verdict);
        Remove();
    }

    void Discard(MG014_ADD_UP verdict)
    {
        Decide(verdict);
        Object.Destroy();
    }

    void Decide(MG014_ADD_UP verdict)
    {
        m_scrPiece!.m_eAddUp[m_iNo] = verdict;
        m_iProc = Step.Decided;
    }
}
