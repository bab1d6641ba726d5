namespace Kelu.Game;

/// <summary>Calls back once after a number of updates, however long they take and also while the game is paused.</summary>
public sealed class task_Invoke : Component
{
    const int c_iProc_Execute = 0;
    const int c_iProc_End = 1;

    int m_iProc = c_iProc_Execute;
    Action<object?>? m_funcCallBack;
    object? m_clsValue;
    float m_fFrame;
    float m_fCounter;
    bool m_bAutoKill;

    public static task_Invoke Entry_Frame(
        SceneObject in_obj, float in_fFrame, Action<object?> in_func, object? in_clsValue, bool in_bAutoKill = true) =>
        in_obj.Add(new task_Invoke
        {
            m_fFrame = in_fFrame,
            m_funcCallBack = in_func,
            m_clsValue = in_clsValue,
            m_bAutoKill = in_bAutoKill,
        });

    public bool IsEnd() => m_iProc == c_iProc_End;

    public void Release() => RemoveAtOnce();

    protected override void OnUpdate()
    {
        if (IsEnd() || ++m_fCounter < m_fFrame) return;
        m_funcCallBack!(m_clsValue);
        m_iProc = c_iProc_End;
        if (m_bAutoKill) Remove();
    }
}
