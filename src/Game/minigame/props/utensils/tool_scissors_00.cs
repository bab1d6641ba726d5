namespace Kelu.Game;

/// <summary>A pair of scissors. It starts open.</summary>
public sealed class tool_scissors_00 : Component
{
    /// <summary>The animator's number that closes and opens the blades.</summary>
    public const string StateParameter = "state";

    public const int Closed = 1, Open = 2;

    public Animator m_cmpLinkedAnimator = null!;

    /// <summary>Holds the collider between the blades.</summary>
    public SceneObject m_objLinkedCollider_TipSphere = null!;

    bool _closed;

    public static tool_scissors_00? GetComponentSub(SceneObject obj) => obj.Get<tool_scissors_00>();

    public void SetOpen() => Set(closed: false);

    public void SetClose() => Set(closed: true);

    public void SetColliderActive_TipSphere(bool active) => m_objLinkedCollider_TipSphere.Active = active;

    void Set(bool closed)
    {
        if (_closed == closed) return;
        _closed = closed;
        m_cmpLinkedAnimator.Set(StateParameter, closed ? Closed : Open);
    }
}
