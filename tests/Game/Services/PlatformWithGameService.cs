namespace Kelu.Tests;

/// <summary>A device with a game service and push notifications, whose sign-in the test answers.</summary>
sealed class PlatformWithGameService : DevicePlatform
{
    public Action<bool>? Answer { get; private set; }

    public override bool IsAndroid => true;

    public override void Authenticate(Action<bool> done) => Answer = done;
}
