namespace Kelu.Engine;

/// <summary>All that a run is given from outside. The same settings and the same touches give the same game.</summary>
public sealed record WorldSettings
{
    /// <summary>The scenes and resources that can be asked for by name.</summary>
    public Catalogue Catalogue { get; init; } = new();

    public int Seed { get; init; } = 1;

    /// <summary>Tells the date and time. Without one, the run begins at <see cref="StartDate"/> and counts its frames.</summary>
    public Func<DateTimeOffset>? WallClock { get; init; }

    public DateTimeOffset StartDate { get; init; } = new(2026, 9, 9, 12, 0, 0, TimeSpan.Zero);

    /// <summary>Where the player's data is kept; without one nothing outlives the run.</summary>
    public string? DataFolder { get; init; }

    /// <summary>The player's language as a tag such as "en-GB" or "zh-Hant".</summary>
    public string Language { get; init; } = "en";

    /// <summary>Shows a web page to the player. Tests and picture runs have nobody to show it to.</summary>
    public Action<Uri>? Browser { get; init; }

    public (int Width, int Height) WindowSize { get; init; } = (1136, 640);
}
