namespace Kelu.Game;

/// <summary>
/// Hands requests for message boxes to the platform, which here is a <see cref="SystemBoard"/>. Only one shows at a time.
/// </summary>
public static class qzPopupProxy
{
    public const string CLASS_NAME = nameof(SystemBoard);

    static SystemBoard? bridge;

    public static void showMessage(string title, string message, string ok = "Ok") => Show(title, message, ok);

    public static void showMessage(string title, string message, string ok, string no) => Show(title, message, ok, no);

    public static void showDialog(string title, string message, string yes = "Yes", string no = "No") =>
        Show(title, message, yes, no);

    public static void showRateDialog(string title, string message, string yes, string later, string no) =>
        Show(title, message, yes, later, no);

    /// <summary>A board without buttons, until it is hidden.</summary>
    public static void ShowPreloader(string title, string message) => Show(title, message);

    public static void HidePreloader() => HideCurrentPopup();

    public static void HideCurrentPopup() => bridge?.Object.DestroyAtOnce();

    static void Show(string title, string message, params string[] buttons)
    {
        HideCurrentPopup();
        bridge = SystemBoard.Build(CLASS_NAME, null, () => new(title, message, buttons));
        bridge.Answered = static index =>
        {
            bridge.Object.Destroy();
            foreach (var request in Scenes.FindAll<qzAndroidMessage>()) request.onPopUpCallBack($"{index}");
        };
    }
}
