namespace Kelu.Engine;

/// <summary>
/// Finds again by its key what was made once. What is in use anywhere stays known for as long as it lives; beyond that, only what
/// was asked for lately is kept, up to a budget. Any thread may ask.
/// </summary>
public sealed class SharedCache<TKey, TValue>(long budget, Func<TValue, long> costOf) where TKey : notnull where TValue : class
{
    readonly Lock _gate = new();
    readonly Dictionary<TKey, WeakReference<TValue>> _known = [];
    HashSet<TValue> _young = new(ReferenceEqualityComparer.Instance);
    HashSet<TValue> _old = new(ReferenceEqualityComparer.Instance);
    long _youngCost;

    public TValue Get(TKey key, Func<TKey, TValue> make)
    {
        lock (_gate)
            if (Find(key) is { } known) return known;

        // Making may take long, and may need others of this cache.
        var made = make(key);
        lock (_gate)
        {
            if (Find(key) is { } quicker) return quicker;
            _known[key] = new(made);
            Keep(made);
            return made;
        }
    }

    TValue? Find(TKey key)
    {
        if (!_known.TryGetValue(key, out var reference) || !reference.TryGetTarget(out var value)) return null;
        Keep(value);
        return value;
    }

    // Two generations: when the young one has used up half the budget, the old one is let go.
    void Keep(TValue value)
    {
        if (_young.Contains(value)) return;
        long cost = costOf(value);
        if (_youngCost + cost > budget / 2)
        {
            (_old, _young, _youngCost) = (_young, _old, 0);
            _young.Clear();
            ForgetTheDead();
        }
        _old.Remove(value);
        _young.Add(value);
        _youngCost += cost;
    }

    void ForgetTheDead()
    {
        foreach (var (key, reference) in _known)
            if (!reference.TryGetTarget(out _)) _known.Remove(key);
    }
}
