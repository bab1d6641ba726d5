namespace Kelu.Game;

/// <summary>
/// The components of one kind in an object's tree, for one <c>foreach</c>. Fades walk every frame, so the lists are reused.
/// </summary>
readonly struct FoundInTree<T> where T : class
{
    [ThreadStatic]
    static Stack<List<T>>? s_spare;

    readonly List<T> _found;

    /// <param name="includeInactive">Without it, nothing is found in an object that is not active in the scene.</param>
    public FoundInTree(SceneObject? obj, bool includeInactive)
    {
        _found = (s_spare ??= []).TryPop(out var spare) ? spare : [];
        if (obj != null && (includeInactive || obj.ActiveInTree || obj.IsAside)) obj.CollectInTree(_found, includeInactive);
    }

    public Enumerator GetEnumerator() => new(_found);

    public struct Enumerator(List<T> found) : IDisposable
    {
        int _index = -1;

        public readonly T Current => found[_index];

        public bool MoveNext() => ++_index < found.Count;

        public readonly void Dispose()
        {
            found.Clear();
            s_spare!.Push(found);
        }
    }
}
