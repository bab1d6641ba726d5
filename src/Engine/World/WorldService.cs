namespace Kelu.Engine;

/// <summary>
/// A part of the engine that has state of its own for one run, such as physics or sound. It is reached through
/// <see cref="World.Service{T}"/>, and the world calls its hooks in the order in which they stand here.
/// </summary>
public abstract class WorldService : IDisposable, IShared
{
    /// <summary>Within each hook, services with a lower number come first.</summary>
    public virtual int Order => 0;

    /// <summary>Time and input are those of the new frame; no component has run yet.</summary>
    protected internal virtual void BeginFrame() { }

    /// <summary>After the components' fixed step.</summary>
    protected internal virtual void FixedStep() { }

    /// <summary>After the components' update and their routines.</summary>
    protected internal virtual void AfterUpdate() { }

    /// <summary>After the components' late update, before drawing.</summary>
    protected internal virtual void AfterLateUpdate() { }

    /// <summary>After drawing.</summary>
    protected internal virtual void EndFrame() { }

    public virtual void Dispose() { }
}
