/*
 * Registers the boot scene and a template of the main object, both built by BuildMainObject.
 * Opening the scene builds the main object first, then a second object whose qzFirstScene holds
 * the loading and save server templates. Other code gets the same main object into an open scene
 * through AddMainObject, which copies the template and so needs Register to have run.
 */
namespace Kelu.Game;

/// <summary>The first scene of a run: the main object with the fixed cameras, and the boot steps.</summary>
public sealed class BootScene : IContent
{
    public const string Name = "Boot";

    const string MainTemplate = _Fenk_Folder.COMMON + _MainSystem.ObjectName;

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(MainTemplate, BuildMainObject);
        catalogue.Scene(Name, () =>
        {
            BuildMainObject();
            new SceneObject("FirstScene").Add(new qzFirstScene
            {
                m_prefabLoading = Resources.Template(task_Loading.TemplatePath),
                m_prefabSaveServer = Resources.Template(keluSaveServer.TemplatePath),
            });
        });
    }

    /// <summary>Adds the main object to whatever scene is open.</summary>
    internal static void AddMainObject() => Resources.Template(MainTemplate)!.Copy();

    static SceneObject BuildMainObject()
    {
        var main = SceneCameras.BuildFixed(new SceneObject(_MainSystem.ObjectName));
        // The texts are handed over as a function, not as strings, because the text table is not
        // yet loaded when this runs.
        var exitPanel = SystemBoard.Build("ExitPanel", main, () => new(
            keluTextTable.Get(eKELU_TEXT.BTN_END),
            keluTextTable.Get(eKELU_TEXT.TMN_QEND),
            [keluTextTable.Get(eKELU_TEXT.BTN_END), keluTextTable.Get(eKELU_TEXT.KELU_BTN_RETURN)]));
        exitPanel.Object.Active = false;
        main.Add<StorageNotice>();

        // The panel must exist before _MainSystem, which takes its object, while the panel's
        // answer handler is a method of that new component; hence it is assigned last.
        exitPanel.Answered = main.Add(new _MainSystem
        {
            exitPanel = exitPanel.Object,
            rect = AdvertArea.Reserve(exitPanel.Object, 420, 130, new(0, -228, 0)),
            rvErrorText = BuildNoAdvertNotice(main),
            m_prefabFileIOServer = Resources.Template(qzFileIO_Server.TemplatePath),
            m_prefabFileIOASync = Resources.Template(qzFileIO_ASync.TemplatePath),
            m_prefabGesture = Resources.Template(qzGesture.TemplatePath),
            m_prefabHead_Kelu = Resources.Template(keluControl.KeluHeadPath),
            m_prefabHead_Brom = Resources.Template(keluControl.BromHeadPath),
        }).AnswerExitPanel;
        return main;
    }

    static SceneObject BuildNoAdvertNotice(SceneObject main)
    {
        var notice = SystemBoard.FrontGroup("NoAdvertNotice", main);
        // Switched off before the label is added, so that NoAdvertText looks up its text only once
        // the notice is shown.
        notice.Active = false;
        var card = Ui.Image(notice, UiSprites.Card(560, 72), y: -200).Object.Popping();
        Ui.Label(card, "", width: 520, height: 60).Object.Add<NoAdvertText>();
        return notice;
    }

    /// <summary>The texts are loaded after the main object is built, and the language may change.</summary>
    sealed class NoAdvertText : Component
    {
        /// <summary>
        /// Read anew at each enabling; a language change while the notice is showing appears only
        /// the next time. It needs a TextRenderer on the same object, which the label brings.
        /// </summary>
        protected override void OnEnabled() => Object.Get<TextRenderer>()!.Text = keluTextTable.Get(eKELU_TEXT.WEB_NET_ERROR);
    }
}
