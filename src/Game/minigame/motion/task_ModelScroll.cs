namespace Kelu.Game;

/// <summary>
/// Moves objects at a steady speed and sends each back to its start when it passes its end: an endless backdrop.
/// </summary>
public sealed class task_ModelScroll : Component
{
    public const string MAIN_OBJ_NAME = "task_ModelScroll";

    readonly List<SCROLL_OBJ> m_clsScrollObj_List = [];
    Step m_nProcNo;
    ENTRY_TYPE m_eEntry;
    bool m_bStop;
    bool m_bOnce;
    Vector3 m_v3Speed;
    Axes m_v3FixPos;
    Row? _row;

    /// <summary>One object that is there, a row of copies, or objects that the caller adds.</summary>
    public enum ENTRY_TYPE { NONE, MADE, MAKE, APLMAKE, MAX }

    enum Step { New = 0, Stopped = 100, Scrolling = 200 }

    /// <summary>Scrolls a row of copies, <paramref name="v3Dis"/> apart and centred on the parent.</summary>
    public static task_ModelScroll Entry(
        SceneObject oPrefab, SceneObject? oParent, Vector3 v3Rot, Vector3 v3Sca, Vector3 v3Dis, int nNum,
            eSYS_LAYER_DEF eLayer) =>
        new SceneObject(MAIN_OBJ_NAME, oParent)
            .Add(new task_ModelScroll { m_eEntry = ENTRY_TYPE.MAKE, _row = new(oPrefab, v3Rot, v3Sca, v3Dis, nNum, eLayer) });

    /// <summary>Scrolls what the caller adds with <see cref="SetScrollObj"/>.</summary>
    public static task_ModelScroll Entry(SceneObject? oParent, Vector3 v3Dis, eSYS_LAYER_DEF eLayer) =>
        new SceneObject(MAIN_OBJ_NAME, oParent).Add(new task_ModelScroll { m_eEntry = ENTRY_TYPE.APLMAKE });

    public static task_ModelScroll Entry(SceneObject oObj, Vector3 v3InitPos, Vector3 v3EndPos)
    {
        var task = oObj.Add(new task_ModelScroll { m_eEntry = ENTRY_TYPE.MADE });
        task.SetScrollObj(oObj, v3InitPos, v3EndPos);
        return task;
    }

    /// <param name="v3Speed">In units a frame, towards greater coordinates.</param>
    public void SetSpeed(Vector3 v3Speed) => m_v3Speed = v3Speed;

    public void SetStop(bool bStop) => m_bStop = bStop;

    /// <summary>Lets each object stop at its end.</summary>
    public void SetOnce() => m_bOnce = true;

    public void SetFixPosX(float fPosX) => m_v3FixPos = m_v3FixPos with { X = fPosX };

    public void SetFixPosY(float fPosY) => m_v3FixPos = m_v3FixPos with { Y = fPosY };

    public void SetFixPosZ(float fPosZ) => m_v3FixPos = m_v3FixPos with { Z = fPosZ };

    public void SetScrollObj(SceneObject oObj, Vector3 v3InitPos, Vector3 v3EndPos) =>
        m_clsScrollObj_List.Add(new(oObj, v3InitPos, v3EndPos));

    public SceneObject[] GetScrollObj() => [.. m_clsScrollObj_List.Select(scrolled => scrolled.m_oObj)];

    public Vector3 GetScrollSpeed() => m_v3Speed;

    public bool IsAllScrollEnd() => m_bOnce && m_clsScrollObj_List.TrueForAll(static scrolled => scrolled.m_bOnce);

    /// <summary>It has no end of its own.</summary>
    public bool IsEnd() => false;

    public void Release() => Object.Destroy();

    public void ReleaseCmp() => Remove();

    protected override void OnStarted()
    {
        if (m_eEntry != ENTRY_TYPE.MAKE || _row is not { } row) return;
        var start = m_v3FixPos.Over(-row.Spacing * (row.Count - 1) / 2);
        for (int i = 0; i < row.Count; i++)
        {
            var copy = EffectSpawn.CopyUnder(row.Template, Object, start + row.Spacing * i, row.Angles);
            copy.LocalScale = row.Scale;
            qzModelUtil.SetLayer(copy, row.Layer);
            SetScrollObj(copy, start, start + row.Spacing * row.Count);
        }
    }

    protected override void OnUpdate()
    {
        if (m_nProcNo == Step.New || m_bStop) m_nProcNo = Step.Stopped;
        else if (m_nProcNo == Step.Stopped) m_nProcNo = Step.Scrolling;
        else foreach (var scrolled in m_clsScrollObj_List) Scroll(scrolled);
    }

    void Scroll(SCROLL_OBJ scrolled)
    {
        if (scrolled.m_oObj == null || scrolled.m_bOnce) return;
        scrolled.m_oObj.LocalPosition += m_v3Speed * qzSysDef.qzCOUNT_UP();
        var beyond = scrolled.m_oObj.LocalPosition - scrolled.m_v3EndPos;
        if (beyond is not { X: >= 0, Y: >= 0, Z: >= 0 }) return;
        if (m_bOnce) scrolled.m_bOnce = true;
        else scrolled.m_oObj.LocalPosition = scrolled.m_v3InitPos + beyond;
    }

    public sealed record SCROLL_OBJ(SceneObject m_oObj, Vector3 m_v3InitPos, Vector3 m_v3EndPos)
    {
        /// <summary>Whether it has stopped at its end.</summary>
        public bool m_bOnce;
    }

    sealed record Row(SceneObject Template, Vector3 Angles, Vector3 Scale, Vector3 Spacing, int Count, eSYS_LAYER_DEF Layer);
}
