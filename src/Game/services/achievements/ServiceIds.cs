namespace Kelu.Game;

/// <summary>The ids under which the achievements are registered with a game service.</summary>
public static class AITEM
{
    public static readonly string[] items = [.. Enumerable.Range(0, 20).Select(index => $"kelu.achieve.no.{index:00}")];
}

/// <summary>The ids under which the leaderboards are registered with a game service.</summary>
public static class LITEM
{
    public static readonly string[] items = [.. Enumerable.Range(0, 20).Select(index => $"kelu.ranking.no.{index:00}")];
}

/// <summary>The leaderboards by number.</summary>
public static class qzLB
{
    public static int getItemNum() => LITEM.items.Length;

    public static string? getItem(int index) => LITEM.items.ElementAtOrDefault(index);
}
