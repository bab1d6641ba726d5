namespace Kelu.Game;

/// <summary>A pause counted in frames, or a clock that runs up or down on game time or on the device's own time.</summary>
public sealed class task_Timmer : Component
{
    public enum COUNT_MODE { REAL_UP, REAL_DOWN, UP, DOWN, FRAME_UP }

    public enum COUNT_CMD { PAUSE, COUNT, STOP }

    public enum CNTDRAW_MODE { HMS, MS, NO }

    /// <summary>23:59:59.</summary>
    const int COUNT_MAX_SECOND = 86399;

    public COUNT_MODE CountMode = COUNT_MODE.UP;
    public COUNT_CMD ProcCmd;
    public CNTDRAW_MODE DrawMode;
    public qzFontText p_Text = null!;

    /// <summary>The time that is shown.</summary>
    public TimeSpan TimeSubst;

    bool bInit;
    DateTime StartTime_Real;
    float StartTime_Apl;
    TimeSpan CountStartTime_Real;
    float CountStartTime_Apl;
    int nMaxSeconds;
    float m_fWaitFrame, m_fWaitFrameCnt;
    (long Seconds, CNTDRAW_MODE Mode)? _drawn;

    public static SceneObject Template => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "Timmer");
        return root.Add(new task_Timmer { p_Text = qzFontText.Entry(FontTextTemplates.Boxed(220), root) }).Object;
    });

    bool IsDown => CountMode is COUNT_MODE.DOWN or COUNT_MODE.REAL_DOWN;

    bool IsReal => CountMode is COUNT_MODE.REAL_UP or COUNT_MODE.REAL_DOWN;

    /// <summary>A clock that stands until it is told to count, and stops at the given time.</summary>
    public static task_Timmer Entry(
        SceneObject template, SceneObject parent, Vector3 position, COUNT_MODE countMode, CNTDRAW_MODE drawMode,
        int hours, int minutes, int seconds)
    {
        var timer = template.Copy(parent).At(position).Get<task_Timmer>()!;
        (timer.CountMode, timer.DrawMode) = (countMode, drawMode);
        timer.SetStopTime(hours, minutes, seconds);
        timer.SetTextColor(FONTTEXT_COLOR.ORANGE_WHITE);
        return timer;
    }

    public static task_Timmer Entry(SceneObject parent, float frames) => parent.AddChild("Timmer").Add(new task_Timmer
    {
        DrawMode = CNTDRAW_MODE.NO,
        CountMode = COUNT_MODE.FRAME_UP,
        ProcCmd = COUNT_CMD.COUNT,
        m_fWaitFrame = frames,
    });

    public void SetCommand(COUNT_CMD command) => ProcCmd = command;

    /// <summary>Has it count from its start value again.</summary>
    public void SetCountInit() => bInit = false;

    public void SetStartTime(int hours, int minutes, int seconds)
    {
        var start = new TimeSpan(hours, minutes, seconds);
        if (IsReal) CountStartTime_Real = start;
        else CountStartTime_Apl = (float)start.TotalSeconds;
        TimeSubst += start;
    }

    /// <summary>Zero lets a clock that counts up run for a day.</summary>
    public void SetStopTime(int hours, int minutes, int seconds) =>
        nMaxSeconds = (int)new TimeSpan(hours, minutes, seconds).TotalSeconds;

    /// <summary>A clock that has run out shows zero, or counting up the most that it can.</summary>
    public bool CheckStop()
    {
        if (CountMode == COUNT_MODE.FRAME_UP) return ProcCmd == COUNT_CMD.STOP;
        int limit = nMaxSeconds == 0 ? COUNT_MAX_SECOND : nMaxSeconds;
        bool isOver = IsDown ? TimeSubst <= TimeSpan.Zero : TimeSubst.TotalSeconds >= limit;
        if (isOver) TimeSubst = TimeSpan.FromSeconds(IsDown ? 0 : COUNT_MAX_SECOND);
        return isOver;
    }

    public void GetNowTime(out int hours, out int minutes, out int seconds) =>
        (hours, minutes, seconds) = (TimeSubst.Hours, TimeSubst.Minutes, TimeSubst.Seconds);

    public void SetTextColor(FONTTEXT_COLOR color) => p_Text.SetColor(color);

    public void SetTransform(Vector3 position, Vector3 scale, float alpha)
    {
        p_Text.SetPosition(position);
        p_Text.SetScale(scale);
        p_Text.SetAlpha(alpha);
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        if (ProcCmd == COUNT_CMD.COUNT && (CountMode == COUNT_MODE.FRAME_UP ? CountFrames() : CountTime()))
            ProcCmd = COUNT_CMD.STOP;
        // So that it goes on from where it stands.
        if (ProcCmd == COUNT_CMD.PAUSE) StartTime_Apl += Time.Delta;
        if (DrawMode != CNTDRAW_MODE.NO) Draw();
    }

    bool CountFrames() => FrameCounter.Reaches(ref m_fWaitFrameCnt, m_fWaitFrame);

    bool CountTime()
    {
        if (!bInit) (StartTime_Real, StartTime_Apl, bInit) = (Calendar.Now, qzSystem.GetAplTime(), true);
        int direction = IsDown ? -1 : 1;
        TimeSubst = IsReal
            ? CountStartTime_Real + direction * (Calendar.Now - StartTime_Real)
            : TimeSpan.FromSeconds((int)(CountStartTime_Apl + direction * (qzSystem.GetAplTime() - StartTime_Apl)));
        return CheckStop();
    }

    void Draw()
    {
        var shown = ((long)TimeSubst.TotalSeconds, DrawMode);
        if (_drawn == shown) return;
        _drawn = shown;
        p_Text.SetText(TimeSubst.ToString(DrawMode == CNTDRAW_MODE.HMS ? @"hh\:mm\:ss" : @"mm\:ss"));
    }
}
