namespace Kelu.Engine;

/// <summary>
/// A piece of looks or behaviour on a scene object. Its life: created (once, when its object is first active), enabled,
/// started (once, before its first update), then stepped and updated while it runs, disabled, destroyed.
/// An exception in one of these is logged once and ends that call only.
/// </summary>
public abstract partial class Component : Entity
{
    bool _enabled = true;
    bool _created;
    bool _started;
    bool _ended;

    /// <summary>The scene object that carries this component.</summary>
    public SceneObject Object { get; private set; } = null!;

    /// <summary>The component's own switch. A disabled one is still created, and its routines go on.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            if (_created) Refresh();
        }
    }

    /// <summary>Whether it is enabled on an active object.</summary>
    public bool IsRunning { get; private set; }

    internal ComponentKind Kind { get; private set; } = null!;

    /// <summary>The phases in whose lists it has a place at the moment.</summary>
    internal Phases Listed { get; set; }

    /// <summary>Removes this component, not its object, at the end of this frame or of the frame so many seconds later.</summary>
    public void Remove(float afterSeconds = 0) => Object.World.Stage.DestroyLater(this, afterSeconds);

    public void RemoveAtOnce() => Dismantle();

    public override string ToString() => $"{GetType().Name} on {Object?.Path}";

    protected virtual void OnCreated() { }

    /// <summary>Each time it begins to run.</summary>
    protected virtual void OnEnabled() { }

    protected virtual void OnStarted() { }

    /// <summary>Fifty times a second of game time, before physics moves on.</summary>
    protected virtual void OnFixedStep() { }

    protected virtual void OnUpdate() { }

    /// <summary>After all updates, routines, tweens and animations of the frame.</summary>
    protected virtual void OnLateUpdate() { }

    /// <summary>Each time it stops running, also just before it is destroyed.</summary>
    protected virtual void OnDisabled() { }

    /// <summary>Only components that were created hear of their end.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>While running: its object, or one above it, got another parent.</summary>
    protected virtual void OnParentChanged() { }

    /// <summary>While running: the window gained or lost the keyboard focus (see <see cref="Application.HasFocus"/>).</summary>
    protected virtual void OnFocusChanged(bool hasFocus) { }

    /// <summary>While running: the window was put away or came back (see <see cref="Application.IsPaused"/>).</summary>
    protected virtual void OnPauseChanged(bool isPaused) { }
}
