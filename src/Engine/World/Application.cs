namespace Kelu.Engine;

/// <summary>The program around the current run.</summary>
public static class Application
{
    public static bool HasFocus => World.Current.HasFocus;

    /// <summary>Whether the window is minimised.</summary>
    public static bool IsPaused => World.Current.IsPaused;

    /// <inheritdoc cref="WorldSettings.Language"/>
    public static string Language => World.Current.Settings.Language;

    /// <inheritdoc cref="WorldSettings.DataFolder"/>
    public static string? DataFolder => World.Current.Settings.DataFolder;

    /// <inheritdoc cref="World.TargetFrameRate"/>
    public static int TargetFrameRate
    {
        get => World.Current.TargetFrameRate;
        set => World.Current.TargetFrameRate = value;
    }

    /// <summary>Addresses may come from a server, so anything but a web page, such as a file or a program, is refused.</summary>
    public static void OpenPage(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https")
            World.Current.Settings.Browser?.Invoke(page);
    }

    /// <summary>Asks the owner of the world to end the program after this frame.</summary>
    public static void Quit() => World.Current.QuitRequested = true;
}
