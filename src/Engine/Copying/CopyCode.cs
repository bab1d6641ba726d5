/*
 * Emits small methods at run time that finish a copy whose object already exists: FieldsOf handles
 * objects and boxed structs, ElementsOf arrays. Both rely on EmitTransfer, which sends references
 * that may hold state through Copier.Transfer and walks into structs for those inside. Constructor
 * stands apart and only makes a new component. The generated code skips visibility checks, so it
 * reaches private fields and non-public types.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Kelu.Engine;

internal delegate void FieldCopy(object original, object copy, Copier copier);

/// <summary>Generates the code that copies one type, so that no copy has to reflect.</summary>
internal static class CopyCode
{
    static readonly MethodInfo Transfer = typeof(Copier).GetMethod(nameof(Copier.Transfer))!;

    public static Func<Component> Constructor(Type type)
    {
        var method = new DynamicMethod($"Make{type.Name}", typeof(Component), [], typeof(CopyCode), skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Newobj, type.GetConstructor(Type.EmptyTypes)!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<Component>>();
    }

    public static FieldCopy FieldsOf(Type type)
    {
        if (type.IsArray) return ElementsOf(type);
        var (method, code) = NewCopyMethod(type);
        // A field left out here keeps what the copy already holds: the initialiser's value in a
        // newly constructed object, the original's value in a shallow clone.
        foreach (var field in TypeFacts.Fields(type).Where(field => !field.IsDefined(typeof(NotCopiedAttribute))))
        {
            // The copy goes on the stack first and waits beneath the value until Stfld uses both.
            EmitOwner(OpCodes.Ldarg_1);
            EmitOwner(OpCodes.Ldarg_0);
            code.Emit(OpCodes.Ldfld, field);
            EmitTransfer(code, field.FieldType);
            code.Emit(OpCodes.Stfld, field);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<FieldCopy>();

        void EmitOwner(OpCode argument)
        {
            code.Emit(argument);
            // Unbox yields the address inside the box, so Stfld changes the boxed copy itself and
            // not a loose value.
            code.Emit(type.IsValueType ? OpCodes.Unbox : OpCodes.Castclass, type);
        }
    }

    static FieldCopy ElementsOf(Type arrayType)
    {
        var element = arrayType.GetElementType()!;
        // The shallow clone of an int[] already holds the right numbers, so nothing is left to do.
        if (!TypeFacts.MayHoldState(element)) return static (_, _, _) => { };

        // The unused second parameter puts the copier at index 2, where EmitTransfer expects it.
        var method = new DynamicMethod($"Transfer{element.Name}", element, [element, typeof(object), typeof(Copier)],
            typeof(CopyCode), true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        EmitTransfer(code, element);
        code.Emit(OpCodes.Ret);
        var loop = typeof(CopyCode).GetMethod(nameof(LoopOver), BindingFlags.Static | BindingFlags.NonPublic)!;
        return (FieldCopy)loop.MakeGenericMethod(element).Invoke(null, [method])!;
    }

    static FieldCopy LoopOver<T>(DynamicMethod transferOne)
    {
        var transfer = transferOne.CreateDelegate<Func<T, object?, Copier, T>>();
        // The original is ignored: the copy is a shallow clone, so its elements are read and
        // replaced in place.
        return (_, copy, copier) =>
        {
            // Seen as a span, arrays of any rank are alike.
            var array = (Array)copy;
            ref var first = ref Unsafe.As<byte, T>(ref MemoryMarshal.GetArrayDataReference(array));
            foreach (ref var element in MemoryMarshal.CreateSpan(ref first, array.Length))
                element = transfer(element, null, copier);
        };
    }

    static (DynamicMethod, ILGenerator) NewCopyMethod(Type type)
    {
        var method = new DynamicMethod($"Copy{type.Name}", null, [typeof(object), typeof(object), typeof(Copier)],
            typeof(CopyCode), true);
        return (method, method.GetILGenerator());
    }

    /// <summary>Replaces the value on the stack by what the copy gets for it. The copier is the third argument.</summary>
    static void EmitTransfer(ILGenerator code, Type type)
    {
        if (!TypeFacts.MayHoldState(type)) return;
        var value = code.DeclareLocal(type);
        code.Emit(OpCodes.Stloc, value);
        if (!type.IsValueType)
        {
            code.Emit(OpCodes.Ldarg_2);
            code.Emit(OpCodes.Ldloc, value);
            code.Emit(OpCodes.Call, Transfer);
            code.Emit(OpCodes.Castclass, type);
            return;
        }

        // A struct is patched in its local, field by field. For KeyValuePair<string, List<int>>
        // the key is skipped and the value goes through Transfer. Dup supplies one address for
        // Ldfld and one for Stfld.
        foreach (var field in TypeFacts.Fields(type).Where(field => TypeFacts.MayHoldState(field.FieldType)))
        {
            code.Emit(OpCodes.Ldloca, value);
            code.Emit(OpCodes.Dup);
            code.Emit(OpCodes.Ldfld, field);
            EmitTransfer(code, field.FieldType);
            code.Emit(OpCodes.Stfld, field);
        }
        code.Emit(OpCodes.Ldloc, value);
    }
}
