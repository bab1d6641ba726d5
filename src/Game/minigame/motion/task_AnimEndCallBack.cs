namespace Kelu.Game;

/// <summary>Calls back once, when an animator has played its current state to the end.</summary>
public sealed class task_AnimEndCallBack : Component
{
    Action<Component?> m_funcCallBack = null!;
    Animator m_cmpAnimator = null!;
    Component? m_cbValue;

    public static void Entry(SceneObject obj, Action<Component?> callback, Component? value) => Entry(obj, obj, callback, value);

    /// <param name="obj">Carries the task.</param>
    /// <param name="objAnim">Carries the animator itself, not on a child.</param>
    public static void Entry(SceneObject obj, SceneObject objAnim, Action<Component?> callback, Component? value)
    {
        if (objAnim.Get<Animator>() is { } animator) Entry_Com(obj, animator, callback, value);
        else qzDebug.Warning($"{objAnim.Name} has no animator.");
    }

    public static void Entry_Com(SceneObject obj, Animator animator, Action<Component?> callback, Component? value) =>
        obj.Add(new task_AnimEndCallBack { m_cmpAnimator = animator, m_funcCallBack = callback, m_cbValue = value });

    protected override void OnUpdate()
    {
        if (!qzModelAnim_Mecanim.IsEnd(m_cmpAnimator, 0)) return;
        Remove();
        m_funcCallBack(m_cbValue);
    }
}
