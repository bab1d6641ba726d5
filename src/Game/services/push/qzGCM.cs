namespace Kelu.Game;

/// <summary>Receives the calls of the platform's push service, which finds them by these very names.</summary>
public sealed class qzGCM : Component
{
    public void OnRegistrationReviced(string id) => qzNoticeResult.setDeviceToken(id);

    public void OnRegistrationFailed() => qzNoticeResult.setNotifyError();

    public void OnLastMessageLoaded(string json) => qzDebug.Report(json);
}
