/*
 * Moves a component through its life by comparing its own flags with its object's state and
 * calling the matching hook on each change. Join comes first, since Refresh reads Object and Call
 * reads Kind. Refresh creates, enables and disables, Start runs once, and TellDestroyed then
 * MarkDestroyed end it. Copies bypass Join: CopyShell sets both properties itself.
 */
namespace Kelu.Engine;

public abstract partial class Component
{
    internal void Join(SceneObject carrier)
    {
        if (Object is not null) throw new InvalidOperationException($"{this} can't be added to a second object.");
        Object = carrier;
        Kind = ComponentKind.Of(GetType());
    }

    /// <summary>Brings the component in line with its own and its object's switch.</summary>
    internal void Refresh()
    {
        if (!Object.ActiveInTree) StopRoutines();
        else if (!_created && !_ended)
        {
            // Set before the hook, because an OnCreated that sets Enabled re-enters Refresh and
            // would otherwise create twice.
            _created = true;
            Call(Phases.Created);
        }

        // Worked out after OnCreated, which may have switched or ended the component; if a nested
        // Refresh already settled it, the next check returns.
        bool shouldRun = _enabled && !_ended && Object.ActiveInTree;
        if (shouldRun == IsRunning) return;
        IsRunning = shouldRun;
        if (shouldRun) Object.World.Schedule.Admit(this, _started);
        Call(shouldRun ? Phases.Enabled : Phases.Disabled);
    }

    internal void Start()
    {
        if (_started || !IsRunning) return;
        _started = true;
        Object.World.Schedule.Admit(this, started: true);
        Call(Phases.Started);
    }

    internal void Call(Phases phase)
    {
        // Skips phases whose hook the class doesn't override.
        if ((Kind.Phases & phase) == 0) return;
        try
        {
            switch (phase)
            {
                case Phases.Update: OnUpdate(); break;
                case Phases.LateUpdate: OnLateUpdate(); break;
                case Phases.FixedStep: OnFixedStep(); break;
                case Phases.Created: OnCreated(); break;
                case Phases.Enabled: OnEnabled(); break;
                case Phases.Started: OnStarted(); break;
                case Phases.Disabled: OnDisabled(); break;
                case Phases.Destroyed: OnDestroyed(); break;
                case Phases.ParentChanged: OnParentChanged(); break;
                case Phases.FocusChanged: OnFocusChanged(Application.HasFocus); break;
                case Phases.PauseChanged: OnPauseChanged(Application.IsPaused); break;
            }
        }
        catch (Exception exception)
        {
            Log.Exception(exception, this);
        }
    }

    internal override void Dismantle()
    {
        TellDestroyed();
        Object.Drop(this);
        MarkDestroyed();
    }

    internal void TellDestroyed()
    {
        if (_ended) return;
        // Set before Refresh, which then can't create the component but still sends OnDisabled if
        // it was running. IsDestroyed stays false until the hooks are done.
        _ended = true;
        Refresh();
        StopRoutines();
        if (_created) Call(Phases.Destroyed);
    }

    internal void MarkDestroyed() => IsDestroyed = _ended = true;

    internal Component CopyShell(SceneObject carrier)
    {
        var copy = Kind.Make();
        copy.Object = carrier;
        copy.Kind = Kind;
        copy._enabled = _enabled;
        // CopyFields finds its target here, once the whole tree has shells.
        CopyInProgress = copy;
        return copy;
    }

    internal void CopyFields(Copier copier) => Kind.CopyFields(this, CopyInProgress!, copier);
}
