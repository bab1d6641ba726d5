/*
 * Checks that a cache returns the same object while someone holds it, and otherwise keeps only
 * recent ones within its budget.
 */
using System.Runtime.CompilerServices;

namespace Kelu.Tests;

public class SharedCacheTests
{
    [Fact]
    public void WhatIsInUseStaysTheSameAndOfTheRestOnlyTheLatestIsKept()
    {
        var cache = new SharedCache<int, object>(budget: 10, _ => 1);
        var held = cache.Get(0, Make);
        var forgotten = Enumerable.Range(1, 100).Select(Ask).ToArray();
        GC.Collect();

        Assert.Same(held, cache.Get(0, Make));
        // Each entry costs 1 of a budget of 10, so at most ten unheld objects survive collection,
        // the newest among them.
        Assert.InRange(forgotten.Count(it => it.IsAlive), 5, 10);
        Assert.True(forgotten[^1].IsAlive);

        // Apart, so that no stray reference outlives it.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference Ask(int key) => new(cache.Get(key, Make));

        static object Make(int key) => new();
    }
}
