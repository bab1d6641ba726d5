namespace Kelu.Game;

/// <summary>How the post of a push token stands.</summary>
public enum DeviceTokenSendResult { NONE, SENDING, OK, ERROR }

/// <summary>One post to the push server. Its reply is not read.</summary>
public abstract class DeviceTokenPost : Component
{
    protected DeviceTokenSendResult isEnd = DeviceTokenSendResult.SENDING;
    protected string url = "";
    protected WebForm Form = new();

    WebRequest? _request;

    protected override void OnStarted() => _request = WebRequest.Post(url, Form);

    protected override void OnUpdate()
    {
        if (isEnd == DeviceTokenSendResult.SENDING && _request!.IsDone)
            isEnd = _request.Error is null ? DeviceTokenSendResult.OK : DeviceTokenSendResult.ERROR;
    }

    protected override void OnDestroyed() => _request?.Dispose();
}

/// <summary>Registers a token, with the languages and the time zone in which the player wants to be addressed.</summary>
public sealed class CommitDeviceToken : DeviceTokenPost
{
    public static CommitDeviceToken Commit(
        SceneObject atObj, string url, string token, string lang, string slang, string tzone) =>
        atObj.Add(new CommitDeviceToken
        {
            url = url,
            Form = new WebForm().Add("token", token).Add("lang", lang).Add("slang", slang).Add("tzone", tzone),
        });

    public DeviceTokenSendResult GetResult() => isEnd;

    public void ResetResult() => isEnd = DeviceTokenSendResult.NONE;

    public void Release() => Remove();
}

/// <summary>Withdraws a token that was replaced, and removes itself.</summary>
public sealed class DeleteDeviceToken : DeviceTokenPost
{
    public static DeleteDeviceToken Delete(SceneObject atObj, string url, string token) =>
        atObj.Add(new DeleteDeviceToken { url = url, Form = new WebForm().Add("token", token) });

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isEnd != DeviceTokenSendResult.SENDING) Remove();
    }
}
