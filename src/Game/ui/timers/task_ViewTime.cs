namespace Kelu.Game;

/// <summary>A board that shows a remaining time beside a swaying clock, and turns grey when the time has run out.</summary>
public sealed partial class task_ViewTime : Component
{
    /// <summary>The bare time; then with a leading word: and the day, on two lines, on one line.</summary>
    public enum VIEW_MODE { NONE, TYPE00, TYPE01, TYPE02, TYPE03, MAX }

    public delegate float FUNC_SECOND();

    public delegate TimeSpan FUNC_TIMESPAN();

    enum Step { FadeIn = 0, Growing = 1, Show = 10, FadeOut = 80, Shrinking = 81, Destroy = 99 }

    const float RestaurantOpenSeconds = 900;

    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(10);

    /// <summary>What the time is that of, where that isn't plain.</summary>
    public string? Subject;

    Step m_iProc;
    float m_fFrame;
    float m_fTime;
    FUNC_SECOND? m_func_GetSecond;
    FUNC_TIMESPAN? m_funcTimeSpan;
    long? _shownSeconds;

    public static task_ViewTime Entry(SceneObject template, SceneObject parent, float seconds, Vector3 position, Vector3 scale)
    {
        var board = template.Copy(parent).At(position).Get<task_ViewTime>()!;
        board.Object.LocalScale = scale;
        board.SetTime(seconds);
        return board;
    }

    /// <summary>Shows how long the restaurant stays open.</summary>
    public static task_ViewTime Entry(
        SceneObject template, SceneObject parent, Menu_Restaurant restaurant, Vector3 position, Vector3 scale) =>
        EntryCallback(template, parent, () => RestaurantOpenSeconds - restaurant.m_TimeCount, position, scale);

    public static task_ViewTime EntryCallback(
        SceneObject template, SceneObject parent, FUNC_SECOND secondsLeft, Vector3 position, Vector3 scale)
    {
        var board = Entry(template, parent, secondsLeft(), position, scale);
        board.m_func_GetSecond = secondsLeft;
        return board;
    }

    public static task_ViewTime EntryCallback_TimeSpan(
        SceneObject template, SceneObject parent, FUNC_TIMESPAN timeLeft, Vector3 position, Vector3 scale)
    {
        var board = Entry(template, parent, 0, position, scale);
        board.m_funcTimeSpan = timeLeft;
        return board;
    }

    public void SetTime(float seconds) => m_fTime = seconds;

    /// <summary>The board shrinks away and then destroys itself.</summary>
    public void Release() => m_iProc = Step.FadeOut;

    protected override void OnStarted()
    {
        Build();
        Refresh();
        if (m_iProc == Step.FadeIn && !m_bFadeIn) m_iProc = Step.Show;
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Show) Refresh();
        if (m_iProc == Step.Destroy) Object.Destroy();
        m_iProc = m_iProc switch
        {
            Step.FadeIn => Fade(eCELLFADE_MODE.IN, Step.Growing),
            Step.Growing when FrameCounter.Reaches(ref m_fFrame, FRAME_ANIM) => Step.Show,
            Step.FadeOut => Fade(eCELLFADE_MODE.OUT, Step.Shrinking),
            Step.Shrinking when FrameCounter.Reaches(ref m_fFrame, FRAME_ANIM) => Step.Destroy,
            _ => m_iProc,
        };
    }

    Step Fade(eCELLFADE_MODE mode, Step next)
    {
        Object.FadeOnce(eCELLFADE_TYPE.SCALE, mode, FRAME_ANIM);
        m_fFrame = 0;
        return next;
    }

    void Refresh()
    {
        m_fTime = Math.Max(0, m_func_GetSecond?.Invoke() ?? (float?)m_funcTimeSpan?.Invoke().TotalSeconds ?? m_fTime);
        long seconds = (long)Math.Round(m_fTime, 3);
        if (seconds != _shownSeconds) m_compTimeText.SetText(Format(DateTime.MinValue.AddSeconds(seconds)));
        _shownSeconds = seconds;
        ShowWhetherRunning();
    }

    string Format(DateTime left)
    {
        string clock = $"{left.Hour:00}:{left.Minute:00}:{left.Second:00}";
        return m_eViewMode switch
        {
            VIEW_MODE.TYPE00 => clock,
            // Another time may run beside it that is over tomorrow.
            VIEW_MODE.TYPE01 => $"{Subject}: {After()} {(left.Day > 1 ? keluMgNameText.Counted("Day", left.Day) : clock)}",
            VIEW_MODE.TYPE02 => $"{After()}\n{clock}",
            VIEW_MODE.TYPE03 => $"{After()} {clock}",
            _ => "",
        };

        static string? After() => keluTextTable.Get(eKELU_TEXT.TIME_AFTER);
    }
}
