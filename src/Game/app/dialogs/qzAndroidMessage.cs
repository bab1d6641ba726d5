/*
 * Gives each request an object of its own, shows it through qzPopupProxy and keeps it until
 * onPopUpCallBack brings the answer. Create shows the box before it returns, and the caller then
 * sets OnComplete on the request it gets back, as qzDialog does.
 */
namespace Kelu.Game;

/// <summary>One request for a message box, which lives until its answer.</summary>
public sealed class qzAndroidMessage : Component
{
    public string title = "", message = "", ok = "", no = "";
    /// <summary>
    /// Does nothing by default, so a request that nobody listens to can be answered without a null
    /// check.
    /// </summary>
    public Action OnComplete = static () => { };

    public static qzAndroidMessage Create(string title, string message, string ok = "Ok")
    {
        var request = Make(title, message, ok, "");
        request.init();
        return request;
    }

    public static qzAndroidMessage Create(string title, string message, string ok, string no)
    {
        var request = Make(title, message, ok, no);
        request.initYesNo();
        return request;
    }

    public static void PreLorder(string title, string message) => qzPopupProxy.ShowPreloader(title, message);

    public static void HidePreloader() => qzPopupProxy.HidePreloader();

    public static void HideCurrentPopup() => qzPopupProxy.HideCurrentPopup();

    public void init() => qzPopupProxy.showMessage(title, message, ok);

    public void initYesNo() => qzPopupProxy.showMessage(title, message, ok, no);

    /// <summary>The platform's answer; the first button is yes.</summary>
    public void onPopUpCallBack(string buttonIndex)
    {
        // Stored before OnComplete runs, so that a listener can already read the choice. Only the
        // string 0 means yes.
        qzNativeDialog.SetYesNo(buttonIndex == "0");
        OnComplete();
        Object.Destroy();
    }

    static qzAndroidMessage Make(string title, string message, string ok, string no) =>
        new SceneObject("qzAndroidPopUp").Add(new qzAndroidMessage { title = title, message = message, ok = ok, no = no });
}
