using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG043;

/// <summary>The meat. It takes the clicks, counts what they are worth, and jumps under each blow.</summary>
public sealed class MG043_Food : Component
{
    public const int SLAP_MAX = 125;

    const int METER_UP_L = 10, METER_UP_S = 1, MARK_STOCK = 10;
    const float c_fScl_Add = 0.2f;

    static readonly float BOFUN_TIME = qzSysDef.qzCHG_FPS(1) / qzSysDef._FPS_UPDATE;
    static readonly Vector3 BOFUN_SCALE_L = new(1.1f, 0.9f, 1.1f), BOFUN_SCALE_S = new(1.025f, 0.975f, 1.025f);

    /// <summary>Where the guide looks for a fresh spot, in shares of the meat's size.</summary>
    static readonly Vector2[] Spots =
    [
        new(0, 0), new(-0.18f, 0), new(0.18f, 0), new(-0.36f, 0), new(0.36f, 0), new(0.2f, -0.2f), new(0, -0.24f),
        new(-0.2f, -0.24f), new(-0.2f, 0.24f), new(0, 0.24f), new(0.2f, 0.24f),
    ];

    /// <summary>The model, in whose measure spots are near or far.</summary>
    public SceneObject OBJ_FOOD = null!;

    /// <summary>What takes the clicks, and the bone, which doesn't.</summary>
    public SceneObject m_objCollision = null!;
    public SceneObject? Bone;
    public SceneObject RES_MARK = null!;

    /// <summary>How near to a dent the meat counts as hit: where the player sees the dent.</summary>
    public float MARK_RANGE;

    /// <summary>Whether it is pricked with a fork rather than pounded.</summary>
    public bool IsPricked;

    /// <summary>Whether it spreads as it is pounded.</summary>
    public bool Grows;

    readonly MG043_Mark?[] m_scrMark = new MG043_Mark?[MARK_STOCK];
    Camera MAIN_CAMERA = null!;
    SceneObject m_objManaita = null!;
    MG_Meter m_scrMeter = null!;
    MG_Line m_scrMGLine = null!;
    eff_PT_LightEx m_cmpKira = null!;
    task_Bofun? m_scrBofun;
    SceneObject _freshSpot = null!;
    int m_iMarkNo;
    bool _wasNear;

    /// <summary>The points so far.</summary>
    public int m_iSlapNo { get; private set; }

    /// <summary>What was wrong with the last click.</summary>
    internal Tip? Mishap { get; private set; }

    /// <summary>A place in the world where a blow would count in full.</summary>
    public Vector3 FreshSpot => _freshSpot.Position;

    MG043_Mark? LastMark => m_scrMark[m_iMarkNo];

    public static MG043_Food Entry(SceneObject parent, SceneObject template) => template.Copy(parent).Get<MG043_Food>()!;

    public void Set_Resources(MG_Meter meter, SceneObject board, eff_PT_LightEx light)
    {
        (m_scrMeter, m_objManaita, m_cmpKira) = (meter, board, light);
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        _freshSpot = OBJ_FOOD.AddChild("FreshSpot");
        FindFreshSpot();
    }

    public void Set_Main()
    {
        m_scrMGLine = MG_Line.EntryWithObject(Object.Parent!, MG_LINE_PAT_TOUCH)
            .When(() => m_iSlapNo < SLAP_MAX && !IsDirection(), isReminder: true);
        m_scrMGLine.Line360_MdlFollow_3D(_freshSpot, MG_LINE_PAT_TOUCH, new(90, 0, 0));
    }

    /// <summary>Leaves the marks as they are.</summary>
    public void Set_End()
    {
        foreach (var mark in m_scrMark) mark?.StopRoutines();
    }

    public bool IsDirection() => Array.Exists(m_scrMark, static mark => mark != null && mark.m_bDirection);

    /// <summary>While a blow goes wrong, only a click on the meat counts, and breaks it off. A good one holds up none.</summary>
    public void TakeTap()
    {
        if (!qzCommon.chkTPcellJust_Camera(m_objManaita, MAIN_CAMERA)) return;

        var clicked = Clicked();
        var last = LastMark;
        if (last is { IsMiss: true, m_bDirection: true })
        {
            if (clicked != m_objCollision) return;
            last.BreakOff();
        }
        else if (last != null) last.PutToolAway();

        m_iMarkNo = (m_iMarkNo + 1) % MARK_STOCK;
        if (clicked == m_objCollision) Slap(last);
        else if (clicked != null) Miss(clicked, Tip.Bone);
        else Miss(m_objManaita, Tip.Beside);
        FindFreshSpot();
    }

    /// <summary>The meat or the bone, whichever is seen there: the bone goes on inside the meat.</summary>
    SceneObject? Clicked()
    {
        foreach (var hit in qzCommon.HitsAt(MAIN_CAMERA, qzInput.GetTpDat().Point))
            if (hit.Object == m_objCollision || hit.Object == Bone) return hit.Object;
        return null;
    }

    void Slap(MG043_Mark? last)
    {
        var place = OBJ_FOOD.PointFromWorld(PointOn(m_objCollision));
        bool isNear = IsHit(place);
        m_iSlapNo += isNear ? METER_UP_S : METER_UP_L;
        m_scrMeter.m_Target = m_iSlapNo;
        // The second click of a double-click is no mistake, though it is worth little.
        bool isSecond =
            !_wasNear && last is { Counts: true, m_bDirection: true } && last.Get_Distance(place) < MARK_RANGE / 2;
        Mishap = isNear && !isSecond ? Tip.FreshSpot : null;
        _wasNear = isNear;

        var mark = m_scrMark[m_iMarkNo] = MG043_Mark.Entry(OBJ_FOOD, RES_MARK, place);
        mark.OBJ_MARK.Get<MG043_Dent>()!.PressInto(m_objCollision.Get<Collider>()!, hasFurrows: IsPricked);
        if (!isNear) m_cmpKira.EntryPTLightEx_Se(mark.Object, bSe: false);
        mark.StartRoutine(mark.Slap(() =>
        {
            HideDentsBelow(mark);
            Bounce(isNear ? BOFUN_SCALE_S : BOFUN_SCALE_L);
        }));
    }

    void Miss(SceneObject target, Tip reason)
    {
        Mishap = reason;
        var mark = m_scrMark[m_iMarkNo] = MG043_Mark.Entry(OBJ_FOOD, RES_MARK, OBJ_FOOD.PointFromWorld(PointOn(target)));
        mark.StartRoutine(mark.Miss());
    }

    bool IsHit(Vector3 place) =>
        Array.Exists(m_scrMark, mark => mark is { Counts: true } && mark.Get_Distance(place) < MARK_RANGE);

    /// <summary>The one furthest from all dents, also from old ones, on which a blow would count again.</summary>
    void FindFreshSpot()
    {
        var flesh = m_objCollision.Get<Collider>()!;
        var size = m_objCollision.Get<MeshRenderer>()!.Mesh!.Bounds;
        var marks = OBJ_FOOD.GetAllInTree<MG043_Mark>().FindAll(static mark => !mark.IsMiss);
        float most = -1;
        foreach (var spot in Spots)
        {
            var above = m_objCollision.PointToWorld(size.Center + size.Size * new Vector3(spot.X, 1, spot.Y));
            if (!flesh.Cast(new Ray(above, -Vector3.UnitY), out var hit)) continue;
            var place = OBJ_FOOD.PointFromWorld(hit.Point);
            float room = IsHit(place) ? 0 : marks.Count == 0 ? 1 : 1 + marks.Min(mark => mark.Get_Distance(place));
            if (room > most) (most, _freshSpot.LocalPosition) = (room, place);
        }
    }

    /// <summary>Dents stay in sight, but not on top of one another.</summary>
    void HideDentsBelow(MG043_Mark mark)
    {
        foreach (var other in OBJ_FOOD.GetAllInTree<MG043_Mark>())
            if (other != mark && other.Get_Distance(mark.Object.LocalPosition) < MARK_RANGE / 2) other.OBJ_MARK.Active = false;
    }

    Vector3 PointOn(SceneObject target)
    {
        var touch = qzInput.GetTpDat().Point;
        return qzScreenUtil.qzGetPointOnSquare(MAIN_CAMERA, touch.X, touch.Y, target).m_vec3HitPosition;
    }

    void Bounce(Vector3 first)
    {
        if (m_scrBofun != null) m_scrBofun.Release();
        float size = Grows ? 1 + c_fScl_Add * m_iSlapNo / SLAP_MAX : 1;
        OBJ_FOOD.LocalScale = new(size);
        m_scrBofun = task_Bofun.Entry(Object, OBJ_FOOD, size * first, new(size), BOFUN_TIME, SE.SE_MAX, 0, bKill: true);
    }
}
