using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Access to the lists of the save, which come from a file and so may be absent or shorter than expected.</summary>
public static class SaveLists
{
    public static bool HasIndex<T>([NotNullWhen(true)] this List<T>? list, int index) =>
        list != null && (uint)index < (uint)list.Count;

    /// <summary>The entry, or the type's empty value outside the list.</summary>
    public static T? EntryAt<T>(this List<T>? list, int index) => list.HasIndex(index) ? list[index] : default;

    /// <summary>Replaces the entry; does nothing outside the list.</summary>
    public static void SetEntry<T>(this List<T>? list, int index, T value)
    {
        if (list.HasIndex(index))
            list[index] = value;
    }

    public static void FillWith<T>(this List<T> list, T value)
    {
        for (var i = 0; i < list.Count; i++)
            list[i] = value;
    }

    /// <summary>Appends the value until the list has the count; a longer list is left alone.</summary>
    public static void TopUp<T>(this List<T> list, int count, T value = default) where T : struct
    {
        while (list.Count < count)
            list.Add(value);
    }

    /// <summary>Appends new records until the list has the count; a longer list is left alone.</summary>
    public static void TopUp<T>(this List<T> list, int count, Func<T> make)
    {
        while (list.Count < count)
            list.Add(make());
    }
}
