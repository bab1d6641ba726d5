namespace Kelu.Game;

/// <summary>
/// Counts the seconds of fishing that are used up today, and shows what is left of them. It saves nothing by itself: its owner
/// calls <see cref="SetSaveTime"/> whenever the time must survive.
/// </summary>
public sealed class task_FishingViewTime : Component
{
    const float BOARD_INOUT_FRAME = 10;

    public SceneObject m_pfbViewTime = null!;

    float m_fTimeCount;
    bool m_bCountStop;
    Vector3 m_v3DefScale = new(0.7f, 0.7f, 1);
    task_ViewTime m_cmpViewTime = null!;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "FishingTime").Add(new task_FishingViewTime { m_pfbViewTime = task_ViewTime.Template }).Object);

    public float m_fRemainingTime { get; private set; } = Menu_Fishing_Tbl.CLOSE_TIME;

    /// <summary>The day's time has run out.</summary>
    public bool m_bEnd { get; private set; }

    public static task_FishingViewTime Entry(SceneObject template, SceneObject objParent, Vector3 v3Pos) =>
        template.Copy(objParent).At(v3Pos).Get<task_FishingViewTime>()!;

    /// <summary>Keeps the whole seconds that were used.</summary>
    public void SetSaveTime() => keluSaveData.SET_SAVE_FISHING_TOTAL_TIME(m_fTimeCount);

    public void SetTimeCountStop() => m_bCountStop = true;

    public void SetTimeCountRestart() => m_bCountStop = false;

    public void SetScale(Vector3 v3Scale) => m_v3DefScale = v3Scale;

    public void SetDispInOut(bool bIn)
    {
        Object.LocalScale = m_v3DefScale;
        task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.SCALE, bIn ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT,
            BOARD_INOUT_FRAME, useBase: true);
    }

    public float GetTime() => m_fRemainingTime;

    public bool IsTimeEnd() => m_bEnd;

    protected override void OnStarted()
    {
        m_fTimeCount = keluSaveData.GET_SAVE_FISHING_TOTAL_TIME();
        m_cmpViewTime = task_ViewTime.Entry(m_pfbViewTime, Object, Menu_Fishing_Tbl.CLOSE_TIME, Vector3.Zero, Vector3.One)
            .AsCard();
        Object.LocalScale = m_v3DefScale;
    }

    protected override void OnUpdate()
    {
        if (m_bEnd) return;
        if (!m_bCountStop) m_fTimeCount += qzSysDef.qzGetDeltaTime();
        m_fRemainingTime = Menu_Fishing_Tbl.CLOSE_TIME - m_fTimeCount;
        m_cmpViewTime.SetTime(m_fRemainingTime);
        m_bEnd = m_fRemainingTime <= 0;
    }
}
