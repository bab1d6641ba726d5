using System.Collections;
using System.Reflection;
using System.Text;

namespace Kelu.Engine;

/// <summary>What copying and the fresh start need to know about a type.</summary>
internal static class TypeFacts
{
    const BindingFlags OwnFields =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Whether an instance is nothing but its fields, so that one with equal fields can stand in for it.</summary>
    public static bool IsPlainData(Type type)
    {
        if (type.IsAssignableTo(typeof(IShared)) || type.IsAssignableTo(typeof(Entity))) return false;
        if (type.IsAssignableTo(typeof(Delegate)) || type.IsEnum) return false;
        if (type.IsArray || type == typeof(StringBuilder)) return true;
        if (type.Namespace == typeof(List<>).Namespace) return type.IsAssignableTo(typeof(IEnumerable));
        return type.Assembly.FullName!.StartsWith(nameof(Kelu), StringComparison.Ordinal);
    }

    /// <summary>Whether a value of this declared type may lead to something that is not simply shared.</summary>
    public static bool MayHoldState(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type.IsPointer || type == typeof(string)) return false;
        if (type.IsValueType) return Fields(type).Any(field => MayHoldState(field.FieldType));
        return !type.IsAssignableTo(typeof(IShared));
    }

    /// <summary>The instance fields of a type and its bases, without the engine's book-keeping for components.</summary>
    public static IEnumerable<FieldInfo> Fields(Type type)
    {
        for (var level = type; level is not null && level != typeof(Component); level = level.BaseType)
            foreach (var field in level.GetFields(OwnFields))
                yield return field;
    }
}
