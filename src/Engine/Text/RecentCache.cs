namespace Kelu.Engine;

/// <summary>
/// Keeps what was used lately, up to a budget. It holds two generations: when the young one is half the budget, the old one
/// is dropped, except for what has been asked for again since.
/// </summary>
internal sealed class RecentCache<TKey, TValue>(long budget, Func<TKey, TValue> make, Func<TValue, long> costOf)
    where TKey : notnull
{
    Dictionary<TKey, TValue> young = [];
    Dictionary<TKey, TValue> old = [];
    long youngCost;

    public TValue Get(TKey key)
    {
        if (young.TryGetValue(key, out var value))
            return value;
        if (!old.Remove(key, out value))
            value = make(key);
        long cost = costOf(value);
        if (youngCost + cost > budget / 2)
        {
            (young, old, youngCost) = (old, young, 0);
            young.Clear();
        }
        youngCost += cost;
        return young[key] = value;
    }
}
