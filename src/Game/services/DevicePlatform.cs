namespace Kelu.Game;

/// <summary>
/// What the device's own game service offers. A desktop has none: nobody can sign in and no score is taken.
/// A platform that has one derives from this.
/// </summary>
public class DevicePlatform
{
    public static DevicePlatform Current { get; set; } = new();

    /// <summary>Push notifications exist only there.</summary>
    public virtual bool IsAndroid => OperatingSystem.IsAndroid();

    /// <summary>Whether players can sign in, collect achievements and send scores.</summary>
    public virtual bool HasGameService => false;

    /// <summary>Signs the player in, and tells once whether that worked.</summary>
    public virtual void Authenticate(Action<bool> done) => done(false);

    /// <summary>Opens the service's own screen of achievements.</summary>
    public virtual void ShowAchievements() { }

    public virtual void ReportScore(string leaderboard, long score, Action<bool> done) => done(false);

    /// <summary>Whether the device has a sheet of its own for handing things on to others.</summary>
    public virtual bool CanShare => false;

    /// <summary>Opens that sheet.</summary>
    /// <param name="picture">The full path of a picture's file.</param>
    public virtual void Share(string text, string address, string picture) { }
}
