/*
 * Asks the quit question through a qzDialog, while the answer lives in the static state of
 * qzNativeDialog. Creation opens that state, the start puts up the board, and updates watch for
 * the close. Callers poll isClose and then read isQuit, both static, so they need no reference to
 * the object.
 */
namespace Kelu.Game;

/// <summary>The question whether to quit. It removes itself once it is answered.</summary>
public sealed class qzEndDialog : Component
{
    const string TemplatePath = _Qv_Folder.NATIVE + "EndDialog";

    public SceneObject? m_fileDialog;

    qzDialog? m_Dialog;

    public static SceneObject? Load() => qzFileIO.Load<SceneObject>(TemplatePath);

    public static qzEndDialog? Init(SceneObject? at_Obj, SceneObject? ld_Obj) => ld_Obj?.Copy(at_Obj).Get<qzEndDialog>();

    public static bool isClose() => qzNativeDialog.isClose();

    public static bool isQuit() => qzNativeDialog.m_YesNo;

    protected override void OnCreated()
    {
        // Resets the answer before opening, so a yes left by an earlier box cannot be read as this
        // one's.
        qzNativeDialog.SetYesNo(false);
        qzNativeDialog.setOpen();
    }

    protected override void OnStarted()
    {
        m_Dialog = qzDialog.Init(Object, m_fileDialog) ?? qzDialog.Init_NoPrefab(Object);
        string quit = keluTextTable.Get(eKELU_TEXT.BTN_END);
        m_Dialog.Show(quit, keluTextTable.Get(eKELU_TEXT.TMN_QEND), quit, keluTextTable.Get(eKELU_TEXT.KELU_BTN_RETURN));
    }

    protected override void OnUpdate()
    {
        if (isClose()) Object.Destroy();
    }

    sealed class Content : IContent
    {
        public void Register(Catalogue catalogue)
        {
            catalogue.Template(qzDialog.TemplatePath, () => qzDialog.Init_NoPrefab(null).Object);
            catalogue.Template(TemplatePath,
                () => new SceneObject("EndDialog").Add(new qzEndDialog { m_fileDialog = qzDialog.Load() }).Object);
        }
    }
}
