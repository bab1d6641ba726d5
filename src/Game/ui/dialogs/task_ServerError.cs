/*
 * Shows a connection error in a message box and steps through its life once per update: show, wait
 * for closing, release, ended. An Entry method creates the component with its error kind,
 * OnStarted prepares the box, and OnUpdate moves m_iProc forward. The caller polls IsEnd and then
 * calls Release, since the component doesn't destroy itself.
 */
using static Kelu.Game.eKELU_SYS_TEXT;

namespace Kelu.Game;

/// <summary>What could not be reached.</summary>
public enum SERVER_ERROR_TYPE { NONE = 0, ERROR = 1, WEB_ERROR = 4, ERROR_RECIPE = 5, ERROR_RESTAURANT = 6, MAX = 9 }

/// <summary>
/// Tells the player in the platform's message box that a connection has failed, and ends when the box is closed.
/// </summary>
public sealed class task_ServerError : Component
{
    /// <summary>
    /// A new component begins at Show, because that is the enum's zero value. The steps only go
    /// forward.
    /// </summary>
    enum Step { Show = 0, Wait = 1, ReleaseDialog = 99, Ended = 100 }

    SERVER_ERROR_TYPE m_eErrorType = SERVER_ERROR_TYPE.ERROR;
    /// <summary>
    /// Null means that the box is made without a template.
    /// </summary>
    SceneObject? m_fileDialog;
    /// <summary>
    /// Set in OnStarted, so it can't be used before then.
    /// </summary>
    qzDialog m_compDialog = null!;
    Step m_iProc;

    public static SceneObject Template => UiTemplates.Of<task_ServerError>();

    /// <summary>The template of the message box.</summary>
    public static SceneObject? LoadError() => qzDialog.Load();

    /// <summary>
    /// A null template falls back to Template. The kind and the box template are set on the copy
    /// here, and OnStarted and OnUpdate read them later.
    /// </summary>
    public static task_ServerError EntryError(
        SceneObject? template, SceneObject? fileDialog, SceneObject? parent,
        SERVER_ERROR_TYPE eErrorType = SERVER_ERROR_TYPE.ERROR)
    {
        var board = Placing.Copy<task_ServerError>(template ?? Template, parent);
        (board.m_eErrorType, board.m_fileDialog) = (eErrorType, fileDialog);
        return board;
    }

    public static task_ServerError EntryDialog(
        SceneObject template, SceneObject? fileDialog, SceneObject? parent, SERVER_ERROR_TYPE eErrorType) =>
        EntryError(template, fileDialog, parent, eErrorType);

    /// <summary>
    /// Copies no template: a bare object is made with the component on it. As m_fileDialog stays
    /// null, OnStarted takes the box without a prefab.
    /// </summary>
    public static task_ServerError EntryError_NoResource(SceneObject? parent, SERVER_ERROR_TYPE eErrorType) =>
        new SceneObject(nameof(task_ServerError), parent).Add(new task_ServerError { m_eErrorType = eErrorType });

    /// <summary>
    /// Becomes true only after the message box has been released, not at the moment the player
    /// closes it.
    /// </summary>
    public bool IsEnd() => m_iProc == Step.Ended;

    /// <summary>
    /// Call it once IsEnd is true; the message box is released by its own step in OnUpdate, not
    /// here.
    /// </summary>
    public void Release() => Object.Destroy();

    /// <summary>
    /// Falls back to the box without a prefab in two cases: no template was given, or Init returned
    /// null for it.
    /// </summary>
    protected override void OnStarted() =>
        m_compDialog = (m_fileDialog == null ? null : qzDialog.Init(Object, m_fileDialog)) ?? qzDialog.Init_NoPrefab(Object);

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Show:
                var (title, message) = TextsOf(m_eErrorType);
                // A kind without texts still shows a box, with empty strings for title, message
                // and button.
                m_compDialog.Show(title ?? "", message ?? "", title == null ? "" : SysText.Get(GC_NOT_LOGIN_BTN) ?? "");
                m_iProc = Step.Wait;
                break;
            // While the box is open the guard fails and no case matches, so the update does
            // nothing.
            case Step.Wait when m_compDialog.isClose():
                m_iProc = Step.ReleaseDialog;
                break;
            case Step.ReleaseDialog:
                m_compDialog.Release();
                m_iProc = Step.Ended;
                break;
        }
    }

    /// <summary>
    /// Kinds without an arm, such as NONE and MAX, give null for both texts. Where two texts are
    /// joined, a missing one counts as empty.
    /// </summary>
    static (string? Title, string? Message) TextsOf(SERVER_ERROR_TYPE kind) => kind switch
    {
        SERVER_ERROR_TYPE.ERROR => (SysText.Get(SYS_ERROR_TITLE), SysText.Get(SYS_ERROR_MSG) + SysText.Get(NET_ERROR_CONNECT)),
        SERVER_ERROR_TYPE.WEB_ERROR =>
            (SysText.Get(NET_ERROR_TITLE), SysText.Get(SYS_ERROR_MSG) + SysText.Get(NET_ERROR_CONNECT)),
        SERVER_ERROR_TYPE.ERROR_RECIPE => (SysText.Get(SYS_ERROR_TITLE), SysText.Get(PLEASE_ON_LINE)),
        SERVER_ERROR_TYPE.ERROR_RESTAURANT => (SysText.Get(SYS_ERROR_TITLE), SysText.Get(REST_ON_LINE)),
        _ => default,
    };
}
