using System.Collections.Concurrent;
using System.Reflection;

namespace Kelu.Engine;

/// <summary>The moments of a component's life; each has a method of the same name after "On".</summary>
[Flags]
internal enum Phases
{
    None = 0,
    Created = 1 << 0,
    Enabled = 1 << 1,
    Started = 1 << 2,
    FixedStep = 1 << 3,
    Update = 1 << 4,
    LateUpdate = 1 << 5,
    Disabled = 1 << 6,
    Destroyed = 1 << 7,
    ParentChanged = 1 << 8,
    FocusChanged = 1 << 9,
    PauseChanged = 1 << 10,
}

/// <summary>What is worked out once for each class of component: which phases it cares about, and how to copy it.</summary>
internal sealed class ComponentKind(Type type)
{
    static readonly ConcurrentDictionary<Type, ComponentKind> Known = new();

    public Phases Phases { get; } = Enum.GetValues<Phases>().Where(phase => Overrides(type, phase))
        .Aggregate(Phases.None, (a, b) => a | b);

    public Func<Component> Make => field ??= CopyCode.Constructor(type);

    public FieldCopy CopyFields => field ??= CopyCode.FieldsOf(type);

    public static ComponentKind Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    static bool Overrides(Type type, Phases phase) =>
        type.GetMember($"On{phase}", MemberTypes.Method, BindingFlags.Instance | BindingFlags.NonPublic)
            .Any(member => member.DeclaringType != typeof(Component));
}
