using static Kelu.Game.eKELU_TEXT;
using Board = Kelu.Game.task_keluDialog_2DCom;
using Choice = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;

namespace Kelu.Game;

/// <summary>
/// The conversation in which a game moves to another device: one device sends it and waits, the other fetches it. Only when
/// the server knows that it has arrived does the first device start anew.
/// </summary>
public sealed partial class task_DataTakeOver : Component
{
    public enum SERVER_MODE { UPLOAD, DOWNLOAD, CANCEL, SELECT }

    /// <summary>Where the conversation goes on.</summary>
    enum Stop { Select, Input, Waiting, End }

    static readonly Vector3 BOARD_SELECT_POS = Vector3.Zero, BOARD_CARE_POS = Vector3.Zero;
    static readonly Vector3 BOARD_POS = new(0, 0, -6), BOARD_SUCCESS_POS_ID = new(0, 0, -15);

    /// <summary>Where other boards have their close button. The loading icon lies on the mirrored layer.</summary>
    static readonly Vector3 TopRightCorner = new(-310, 185, 0);

    public SceneObject p_pfbKeluDialog = null!, p_pfbButton = null!, p_pfbLoading = null!, p_pfbError = null!;
    public SceneObject p_pfbBoardEpn = null!, p_pfbBottonNext = null!, p_pfbBottonID = null!;

    Stop _next;
    SERVER_MODE m_eServerMode = SERVER_MODE.SELECT;
    string m_sID = "", m_sPass = "";
    bool m_bNotResetIDPass, m_bCancelNow, m_bNotTouchRootBtn = true, m_bInit, m_bTakeOver;
    QZ_FILE_SERVER_DATA?[] m_cServerData = [];
    Board? m_tkUorD;

    /// <summary>What the player chose on the board that closed last, and typed there.</summary>
    Choice _choice;

    string[] _typed = [];

    /// <summary>Whether there is a server that moves games at all.</summary>
    public static bool HasServer => qzServerPath_Def.SERVER_TOP_AZUKARI != "";

    public static task_DataTakeOver Entry(
        SceneObject? parent, SceneObject template, Vector3 position, Vector3 rotation, Vector3 scale)
    {
        var task = Placing.Copy<task_DataTakeOver>(template, parent, position);
        (task.Object.LocalAngles, task.Object.LocalScale) = (rotation, scale);
        return task;
    }

    /// <summary>Reports in the background that a game has arrived here, so that the other device gives up its own.</summary>
    public static void Entry_Done(string strID, string strPass) => TakeOverNotice.Entry(strID, strPass);

    /// <summary>Goes on with the game that this device has sent before, if there is one.</summary>
    public void SetStart_CheckInit()
    {
        keluSaveData.GET_SAVE_DATA_HIKITGI_INFO(out m_sID, out m_sPass);
        if (m_sID != "" && m_sPass != "") _next = Stop.Waiting;
    }

    public void GetIDPass(out string id, out string password) => (id, password) = (m_sID, m_sPass);

    public bool IsEnd() => _next == Stop.End;

    /// <summary>Whether the player has to stay: the game is on its way.</summary>
    public bool IsNotTouchRootBtn() => m_bNotTouchRootBtn;

    /// <summary>Whether this device has given its game up and started anew.</summary>
    public bool IsInit() => m_bInit;

    /// <summary>Whether a game has arrived since the last call.</summary>
    public bool IsTakeOver()
    {
        bool hasArrived = m_bTakeOver;
        m_bTakeOver = false;
        return hasArrived;
    }

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_bCancelNow = keluSaveData.IS_SAVE_DATA_HIKITGI_TORIKESHI_FLG();
        StartRoutine(Talk());
    }

    Wait Run(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    IEnumerator<Wait> Talk()
    {
        if (_next != Stop.Waiting) yield return Ask(keluDialog.Entry_TakeOver_Care(p_pfbKeluDialog, Object, BOARD_CARE_POS));
        while (_next != Stop.End)
        {
            yield return Run(_next switch
            {
                Stop.Input => AskForId(),
                Stop.Waiting => AwaitOtherDevice(),
                _ => ChooseDirection(),
            });
        }
    }

    /// <summary>Shows a board until the player has answered and it has closed.</summary>
    Wait Ask(Board board) => Run(AskOn(board));

    IEnumerator<Wait> AskOn(Board board)
    {
        yield return Wait.Until(board.IsEnd);
        (_choice, _typed) = (board.GetButtonSelect(), board.GetText_MobileInputText() ?? []);
        yield return board.Dismiss();
    }

    /// <summary>The board with the two directions stays where it is, behind all others.</summary>
    IEnumerator<Wait> ChooseDirection()
    {
        if (m_tkUorD == null)
        {
            m_tkUorD = keluDialog.Entry_TakeOver_Select(p_pfbKeluDialog, Object, BOARD_SELECT_POS, p_pfbButton);
            m_tkUorD.LeavesBackKeyToScreen = true;
        }
        else m_tkUorD.Resume();
        m_bNotTouchRootBtn = false;
        yield return Wait.Until(() => m_tkUorD.GetSpriteButton_TouchNo() >= 0);
        m_bNotTouchRootBtn = true;

        var mode = (SERVER_MODE)m_tkUorD.GetSpriteButton_TouchNo();
        if (!qzSnsIF.isNetOn()) yield return Run(ShowError(Stop.Select));
        else if (mode == SERVER_MODE.UPLOAD && !keluJSON.IsLatestVersion()) yield return Run(AskForUpdate());
        else
        {
            m_eServerMode = mode;
            _next = Stop.Input;
            if (mode == SERVER_MODE.DOWNLOAD)
                yield return Ask(keluDialog.Entry_TakeOver_BackupInfo(p_pfbKeluDialog, Object, BOARD_POS));
        }
    }

    IEnumerator<Wait> AskForId()
    {
        if (!m_bNotResetIDPass) m_sID = m_sPass = "";
        m_bNotResetIDPass = false;
        LogProgress(KELU_GAI_ACTION.eACTION_START);
        yield return Ask(keluDialog.Entry_TakeOver_Input(
            p_pfbKeluDialog, Object, BOARD_POS, InputTitle, IsDownload, p_pfbBoardEpn, m_sID, m_sPass));
        (m_sID, m_sPass) = (_typed.ElementAtOrDefault(0) ?? "", _typed.ElementAtOrDefault(1) ?? "");
        if (_choice == Choice.OK) yield return Run(Connect());
        else
        {
            LogProgress(KELU_GAI_ACTION.eACTION_QUIT);
            _next = Stop.Select;
        }
    }

    IEnumerator<Wait> Connect()
    {
        var board = keluDialog.Entry_TakeOver_Regist(p_pfbKeluDialog, Object, BOARD_POS, m_sID, m_sPass, InputTitle,
            IsDownload ? AU_BACKUP_LOAD_NOW : AU_BACKUP_SAVE_NOW, IsDownload, p_pfbBoardEpn);
        var loading = task_Loading.EntryLoading(p_pfbLoading, Object);
        loading.SetPos(TopRightCorner);
        loading.SetSca(new(0.8f, 0.8f, 1));
        yield return Wait.Until(board.IsEnd);
        yield return Run(IsDownload ? Download() : Upload());
        loading.SetFadeOut();
        yield return board.Dismiss();
        loading.Release();
        yield return Run(_outcome!);
    }

    /// <summary>Sends a request and waits for its end.</summary>
    Wait Send(Action<QZ_FILE_SERVER_DATA?[]> request)
    {
        request(m_cServerData = qzServerRawData.GetFileServerData());
        return Wait.Until(() => !qzServerRawData.IsRun(m_cServerData));
    }

    bool IsDownload => m_eServerMode == SERVER_MODE.DOWNLOAD;

    eKELU_TEXT InputTitle => IsDownload ? AU_BACKUP_ID_PASS : AU_BACKUP_ID_SAVE;

    IEnumerator<Wait> ShowError(Stop next)
    {
        var error = task_ServerError.EntryDialog(p_pfbError, task_ServerError.LoadError(), Object, SERVER_ERROR_TYPE.ERROR);
        yield return Wait.Until(error.IsEnd);
        error.Release();
        m_bNotResetIDPass = next == Stop.Input;
        _next = next;
    }

    IEnumerator<Wait> AskForUpdate()
    {
        yield return Ask(keluDialog.Entry_TakeOver_Update(p_pfbKeluDialog, Object, BOARD_POS, bBlackBoard: true));
        _next = Stop.Select;
    }

    void LogProgress(KELU_GAI_ACTION action, KELU_GAI_LABEL label = KELU_GAI_LABEL.eLABEL_NONE) => keluGAI.LogEvent(
        m_eServerMode switch
        {
            SERVER_MODE.DOWNLOAD => KELU_GAI_CATEGORY.eCATEGORY_BACKUP_LOAD,
            SERVER_MODE.CANCEL => KELU_GAI_CATEGORY.eCATEGORY_BACKUP_WAIT,
            _ => KELU_GAI_CATEGORY.eCATEGORY_BACKUP_SAVE,
        },
        action,
        label);
}
