/*
 * Shows a box through qzAndroidMessage and lets the caller poll for the answer: once isClose is
 * true, isYes holds the choice. Both read static state in qzNativeDialog that all dialogs share,
 * so only one question should be open at a time. The dialog itself lives on until Release.
 */
namespace Kelu.Game;

/// <summary>Marks the interface object of a <see cref="qzDialog"/>.</summary>
public sealed class qzDialogIF : Component;

/// <summary>A message or a question in the platform's own box.</summary>
public sealed class qzDialog : Component
{
    internal const string TemplatePath = _Qv_Folder.NATIVE + "qzDialog";

    /// <summary>The interface object; a dialog without one can't be used.</summary>
    public SceneObject? m_Dialog;

    public static SceneObject? Load() => qzFileIO.Load<SceneObject>(TemplatePath);

    /// <summary>
    /// The template is checked before it is copied, so a missing template, component or interface
    /// object gives null and leaves no stray copy behind.
    /// </summary>
    public static qzDialog? Init(SceneObject? at_Obj, SceneObject? ld_Obj) =>
        ld_Obj?.Get<qzDialog>()?.m_Dialog == null ? null : ld_Obj.Copy(at_Obj).Get<qzDialog>();

    /// <summary>
    /// Builds the dialog and its interface child in code, so it needs no template and never returns
    /// null.
    /// </summary>
    public static qzDialog Init_NoPrefab(SceneObject? objOya)
    {
        var dialog = new SceneObject("qzDialg", objOya);
        return dialog.Add(new qzDialog { m_Dialog = dialog.AddChild("qzDialogIF").Add<qzDialogIF>().Object });
    }

    public void Show(string title, string message, string button) => Await(qzAndroidMessage.Create(title, message, button));

    public void Show(string title, string message, string yes, string no) =>
        Await(qzAndroidMessage.Create(title, message, yes, no));

    public void ShowPreloader(string title, string message) => qzAndroidMessage.PreLorder(title, message);

    public void HidePreloader() => qzAndroidMessage.HidePreloader();

    public bool isClose() => qzNativeDialog.isClose();

    public bool isYes() => qzNativeDialog.m_YesNo;

    public void Release() => Object.Destroy();

    static void Await(qzAndroidMessage request)
    {
        // onPopUpCallBack stores the choice first and then calls this, so isYes is up to date when
        // isClose turns true.
        request.OnComplete = qzNativeDialog.setClose;
        qzNativeDialog.setOpen();
    }
}
