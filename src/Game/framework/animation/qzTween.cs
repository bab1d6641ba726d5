namespace Kelu.Game;

/// <summary>
/// Takes an object from the values that it has to targets, on up to thirteen channels at once:
/// <see cref="Initialize(SceneObject, bool, bool, bool)"/>, a time, targets, then <see cref="Execute"/>.
/// </summary>
public sealed partial class qzTween : Component
{
    public enum eTWEEN_STAT { IDLE, START, EXEC, END, MAX }

    SceneObject m_Obj = null!;
    string m_name = "";
    Ease m_eMode = Ease.Linear;
    float m_Time;
    float m_Delay;
    int m_UserData;
    bool m_bLocal;
    bool m_bAlphaChild;

    /// <summary>The passes still to run; without end if below 0.</summary>
    int m_LoopCnt;

    /// <summary>Snap to the end values after each pass and on release.</summary>
    bool m_bReset;

    /// <summary>Remove the component in the frame after the end.</summary>
    bool m_bRelease;

    /// <summary>The present pass is over.</summary>
    bool m_Up;

    /// <summary>Some channel will report the end of the present pass.</summary>
    bool m_Complete;

    Action<qzTween, Component?>? m_CallBack = static (tween, _) => tween.Remove();
    Component? m_Param;

    public eTWEEN_STAT m_eStat { get; private set; }

    public static qzTween? Initialize(SceneObject? obj, bool bReset, bool bRelease, bool bLocal = false) =>
        Initialize(obj, null, bReset, bRelease, bLocal);

    public static qzTween? Initialize(SceneObject? obj, string? name, bool bReset, bool bRelease, bool bLocal = false)
    {
        if (obj == null)
        {
            Log.Warning("qzTween.Initialize() obj is null");
            return null;
        }
        return obj.Add(new qzTween
        {
            m_Obj = obj,
            m_name = name ?? Guid.NewGuid().ToString(),
            m_bReset = bReset,
            m_bRelease = bRelease,
            m_bLocal = bLocal,
        });
    }

    public void setLocal()
    {
        if (HasObject()) m_bLocal = true;
    }

    public void time(float fSeconds, Ease eMode)
    {
        if (HasObject()) (m_Time, m_eMode) = (fSeconds, eMode);
    }

    public void LinerTime(float fSeconds) => time(fSeconds, Ease.Linear);

    public void InTime(float fSeconds) => time(fSeconds, Ease.InSine);

    public void OutTime(float fSeconds) => time(fSeconds, Ease.OutSine);

    public void InOutTime(float fSeconds) => time(fSeconds, Ease.InOutSine);

    /// <summary>So many times there and back; without end if below 0.</summary>
    public void LoopCount(int iCount)
    {
        if (HasObject()) m_LoopCnt = 2 * iCount;
    }

    /// <summary>The wait counts from now, not from <see cref="Execute"/>.</summary>
    public void Delay(float fSeconds)
    {
        if (fSeconds < 0) Log.Warning("qzTween.Delay() the delay is negative");
        else if (HasObject()) m_Delay = fSeconds;
    }

    /// <summary>Called at the end, in place of removing the component.</summary>
    public void CallBack(Action<qzTween, Component?>? func, Component? param)
    {
        if (HasObject()) (m_CallBack, m_Param) = (func, param);
    }

    public void SetUserData(int iData)
    {
        if (HasObject()) m_UserData = iData;
    }

    public int GetUserData() => HasObject() ? m_UserData : 0;

    public void Execute()
    {
        if (HasObject()) m_eStat = eTWEEN_STAT.START;
    }

    /// <summary>Ends at once: at the values reached or, with the reset flag, at the end values.</summary>
    public void Release()
    {
        if (!HasObject()) return;
        Apply();
        if (m_bReset) Snap();
        RemoveAtOnce();
    }

    protected override void OnUpdate()
    {
        if (m_eStat == eTWEEN_STAT.END)
        {
            if (m_bRelease) Release();
            return;
        }

        if (m_Delay > 0) m_Delay -= Time.Delta;
        if (m_Delay > 0) return;
        if (m_eStat == eTWEEN_STAT.START)
        {
            if (AnyAnimated(Channel.TransX, Channel.Alpha)) StartPass();
            else End();
        }
        if (m_eStat == eTWEEN_STAT.EXEC) Run();
    }

    protected override void OnDestroyed() => Tween.Stop(m_Obj, m_name);

    static void callBack(qzTween tween) => (tween.m_Up, tween.m_Complete) = (true, false);

    void StartPass()
    {
        Tween.Stop(m_Obj, m_name);
        m_Complete = false;
        foreach (var track in _tracks)
        {
            if (track is null) continue;
            track.Value = track.From;
            var tween = Tween.Value(m_Obj, track.From, track.To, m_Time, m_eMode, value => track.Value = value).Named(m_name);
            if (!m_Complete) tween.Then(() => callBack(this));
            m_Complete = true;
        }
        m_Up = false;
        m_eStat = eTWEEN_STAT.EXEC;
    }

    void Run()
    {
        Apply();
        if (!m_Up) return;
        if (m_bReset) Snap();
        if (m_LoopCnt < 0 || --m_LoopCnt >= 1)
        {
            foreach (var track in _tracks) track?.TurnBack();
            StartPass();
            return;
        }
        m_LoopCnt = 0;
        Array.Clear(_tracks);
        End();
    }

    void End()
    {
        m_eStat = eTWEEN_STAT.END;
        m_CallBack?.Invoke(this, m_Param);
    }

    bool HasObject([System.Runtime.CompilerServices.CallerMemberName] string operation = "")
    {
        if (m_Obj == null) Log.Warning($"qzTween.{operation}() m_Obj is null");
        return m_Obj != null;
    }
}
