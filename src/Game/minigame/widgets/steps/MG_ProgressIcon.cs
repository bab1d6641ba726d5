using Order = Kelu.Game._eMG_PROGRESS_ICON_ORDER_DEF;

namespace Kelu.Game;

/// <summary>The steps of a game at the stove. <see cref="_CHANGE"/> is turning the food over.</summary>
public enum _eMG_PROGRESS_ICON_ORDER_DEF
{
    _CHANGE, _MOVE_PAN, _PUSH, _HEAT_CONTROL_MIN, _HEAT_CONTROL_LOW, _HEAT_CONTROL_NORMAL, _HEAT_CONTROL_HIGH,
    _HEAT_CONTROL_MAX, _SAUCE_IN, _MAX,
}

/// <summary>Whether the row of steps is shown.</summary>
public enum _eMG_PROGRESS_ICON_PROC_DEF { _APP, _END }

/// <summary>A game's steps as a row of icons: the present one in a frame, those to come in a queue on its right.</summary>
public sealed class MG_ProgressIcon : Component
{
    public const float c_fChildWidth = 50;
    public const float c_fScale = 1.5f;

    const float c_fChildPosAdjust = 5;
    const int c_iChildMax = 14;

    public SceneObject m_resChild_Prefab = null!, m_resChild_Container = null!, m_resChild_Start = null!, m_resChild_End = null!;
    public SceneObject m_resChild_Change = null!, m_resChild_MovePan = null!, m_resChild_Push = null!, m_resChild_SauceIn = null!;
    public SceneObject m_resChild_HeatControlMin = null!, m_resChild_HeatControlLow = null!, m_resChild_HeatControlNormal = null!;
    public SceneObject m_resChild_HeatControlHigh = null!, m_resChild_HeatControlMax = null!;
    public Vector3 c_vec3Pos_ChildInit = new(0, 10, 0);

    readonly SceneObject?[] m_objIconChild = new SceneObject?[c_iChildMax];
    Order[] m_eOrders = [];

    public SceneObject? m_objIconFound { get; private set; }

    public SceneObject? m_objIconStart { get; private set; }

    public int m_iNowOrderNo { get; private set; } = -1;

    public _eMG_PROGRESS_ICON_PROC_DEF m_eProc { get; private set; }

    public static SceneObject? Entry(SceneObject? in_objMgProgressIconPrefab, Order[]? in_eOrders, float x, float y)
    {
        if (in_objMgProgressIconPrefab == null || in_eOrders is null)
        {
            qzDebug.Warning(
                in_objMgProgressIconPrefab == null ? "in_objMgProgressIconPrefab is null!!!" : "in_eOrders is null!!!");
            return null;
        }
        var row = Widget.CopyAt(in_objMgProgressIconPrefab, new Vector3(x, y, defineApl.Z_MG_ICON));
        row.LocalScale = new Vector3(c_fScale);
        if (in_eOrders.Length < c_iChildMax)
            row.Get<MG_ProgressIcon>()!.m_eOrders = in_eOrders;
        else
            qzDebug.Warning($"MG_ProgressIcon: {in_eOrders.Length} steps are too many");
        return row;
    }

    public static MG_ProgressIcon? GetComponentSub(SceneObject? row)
    {
        if (row != null)
            return row.Get<MG_ProgressIcon>();
        qzDebug.Warning("MG_ProgressIcon: the object is null");
        return null;
    }

    /// <summary>Shrinks a row whose end would lie outside the narrowest window.</summary>
    public void KeepOnScreen()
    {
        const float rightEdge = 420;
        float length = c_fChildWidth * (m_eOrders.Length + 1.5f) + c_fChildPosAdjust;
        Object.LocalScale = new Vector3(Math.Min(c_fScale, (rightEdge - Object.Position.X) / length));
    }

    public void SetNextIcon()
    {
        BuildOnce();
        if (m_iNowOrderNo < c_iChildMax)
            ChildOf(m_iNowOrderNo < 0 ? m_objIconStart : m_objIconChild[m_iNowOrderNo])?.SetFadeOut();
        m_iNowOrderNo++;
        for (int i = m_iNowOrderNo; i < c_iChildMax; i++)
            ChildOf(m_objIconChild[i])?.SetMove(selected: i == m_iNowOrderNo);
    }

    protected override void OnStarted() => BuildOnce();

    static MG_ProgressIcon_Child? ChildOf(SceneObject? holder) =>
        holder == null ? null : holder.Get<MG_ProgressIcon_Child>();

    void BuildOnce()
    {
        if (m_objIconFound != null)
            return;
        m_objIconFound = Hold(m_resChild_Container, Order._MAX, Vector3.Zero, isInFrame: true);
        m_objIconStart = Hold(m_resChild_Start, Order._MAX, Vector3.Zero, isInFrame: true);
        for (int i = 0; i <= m_eOrders.Length; i++)
        {
            var kind = i < m_eOrders.Length ? m_eOrders[i] : Order._MAX;
            var place = c_vec3Pos_ChildInit with { X = c_fChildWidth * (i + 1) + c_fChildPosAdjust };
            m_objIconChild[i] = Hold(IconOf(kind), kind, place, isInFrame: false);
        }
        m_eProc = _eMG_PROGRESS_ICON_PROC_DEF._APP;
    }

    SceneObject? Hold(SceneObject icon, Order kind, Vector3 place, bool isInFrame) =>
        MG_ProgressIcon_Child.Entry(m_resChild_Prefab, icon, Object, kind, place, isInFrame);

    SceneObject IconOf(Order kind) => kind switch
    {
        Order._CHANGE => m_resChild_Change,
        Order._MOVE_PAN => m_resChild_MovePan,
        Order._PUSH => m_resChild_Push,
        Order._HEAT_CONTROL_MIN => m_resChild_HeatControlMin,
        Order._HEAT_CONTROL_LOW => m_resChild_HeatControlLow,
        Order._HEAT_CONTROL_NORMAL => m_resChild_HeatControlNormal,
        Order._HEAT_CONTROL_HIGH => m_resChild_HeatControlHigh,
        Order._HEAT_CONTROL_MAX => m_resChild_HeatControlMax,
        Order._SAUCE_IN => m_resChild_SauceIn,
        _ => m_resChild_End,
    };
}
