namespace Kelu.Game;

/// <summary>
/// Calls back later on behalf of an object, and dies with it: once or again and again after a number of 60-per-second frames,
/// or in every frame until the callback answers true.
/// </summary>
public sealed class task_Func : Component
{
    const int c_iMode_Normal = 0;
    const int c_iMode_Frame = 1;
    const int c_iProc_Execute = 0;
    const int c_iProc_End = 1;
    const int c_iProc_Pause = 2;
    const int c_iProc_ExecuteLoop = 3;

    int m_iMode = c_iMode_Normal;
    int m_iProc = c_iProc_Execute;
    Action<object?>? m_funcCallBack;
    Func<object?, bool>? m_funcCallBackRet;
    object? m_clsValue;
    float m_fFrame;
    float m_fCounter;
    bool m_bAutoKill = true;

    public static task_Func EntryComp(SceneObject in_obj, Func<object?, bool> in_func, object? in_clsValue) =>
        in_obj.Add(new task_Func { m_funcCallBackRet = in_func, m_clsValue = in_clsValue });

    public static void Entry(SceneObject in_obj, Func<object?, bool> in_func, object? in_clsValue) =>
        EntryComp(in_obj, in_func, in_clsValue);

    public static task_Func Entry_Frame(
        SceneObject in_obj, float in_fFrame, Action<object?> in_func, object? in_clsValue, bool in_bAutoKill = true) =>
        in_obj.Add(new task_Func
        {
            m_iMode = c_iMode_Frame,
            m_fFrame = in_fFrame,
            m_funcCallBack = in_func,
            m_clsValue = in_clsValue,
            m_bAutoKill = in_bAutoKill,
        });

    public bool IsEnd() => m_iProc == c_iProc_End;

    public bool IsPause() => m_iProc == c_iProc_Pause;

    public void SetPause() => m_iProc = c_iProc_Pause;

    /// <summary>A task that was looping calls only once more.</summary>
    public void SetResume()
    {
        if (IsPause()) m_iProc = c_iProc_Execute;
    }

    public void SetLoop() => m_iProc = c_iProc_ExecuteLoop;

    public void Release() => RemoveAtOnce();

    protected override void OnUpdate()
    {
        if (m_iMode == c_iMode_Frame) Count();
        else if (m_iProc == c_iProc_Execute && m_funcCallBackRet!(m_clsValue)) End();
    }

    void Count()
    {
        if (IsEnd() || IsPause()) return;
        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (m_fCounter < m_fFrame) return;
        m_funcCallBack!(m_clsValue);
        if (m_iProc == c_iProc_ExecuteLoop) m_fCounter -= m_fFrame;
        else if (m_iProc == c_iProc_Execute) End();
    }

    void End()
    {
        m_iProc = c_iProc_End;
        if (m_bAutoKill) Remove();
    }
}
