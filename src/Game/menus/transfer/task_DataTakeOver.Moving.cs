/*
 * Moves a game through the server, with one routine for sending and one for fetching. Connect runs
 * Upload or Download while its own board is open; each leaves its follow-up in _outcome, which
 * Connect runs only after that board is dismissed. The follow-ups tell the player the result and
 * set _next, from which Talk picks the following step. Send gives each request a fresh
 * m_cServerData, so a response has to be read before the next request goes out.
 */
using static Kelu.Game.eKELU_TEXT;
using Choice = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;
using Response = Kelu.Game.QZ_SERVER_RAW_RESPONSE;

namespace Kelu.Game;

// Sending and fetching a game.
public sealed partial class task_DataTakeOver
{
    const int PHONE_ID_RAND_DIGIT = 3;

    /// <summary>What to show once the board of the connection has closed.</summary>
    IEnumerator<Wait>? _outcome;

    /// <summary>By which the server tells this device from others while the game runs: the time and some chance.</summary>
    static string CheckKey
    {
        get
        {
            // The key is made once and then kept in _MenuSystem, so a repeated Load sends the same
            // one until CLR_DATA_HIKITGI_ID drops it.
            if (string.IsNullOrEmpty(_MenuSystem.GET_DATA_HIKITGI_ID()))
            {
                string digits = string.Concat(Enumerable.Range(0, PHONE_ID_RAND_DIGIT).Select(static _ => qzRand.qzGetRand(10)));
                // Month to millisecond gives 13 digits, and the random draws follow them.
                _MenuSystem.SET_DATA_HIKITGI_ID($"{qzSystem.GetDateTime_Now():MMddHHmmssfff}{digits}");
            }

            return _MenuSystem.GET_DATA_HIKITGI_ID()!;
        }
    }

    /// <summary>
    /// Registers the id to get a password, then stores the game under both. Each exit has to set
    /// _outcome, because Connect runs whatever it finds there.
    /// </summary>
    IEnumerator<Wait> Upload()
    {
        yield return Send(buffer => qzServerRawData.Regist(buffer, m_sID, Object));
        var response = qzServerRawData.getRegistResponse(m_cServerData, out m_sPass);
        if (response == Response.REGIST_NG)
        {
            _outcome = OfferRetry(TAKE_OVER_ERROR.ALREADY);
            yield break;
        }

        // Without a password nobody could fetch the game.
        if (response == Response.OK && m_sPass != "")
        {
            yield return Send(buffer =>
                qzServerRawData.Save(buffer, m_sID, m_sPass, qzServerRawData.MakeSendData(), Object));
            response = qzServerRawData.getResponse(m_cServerData);
        }
        else response = Response.NG;

        // A failed registration and an empty password arrive here as NG, a failed Save with its
        // own response.
        if (response != Response.OK)
        {
            _outcome = Fail();
            yield break;
        }

        // Noted only once the server holds the game. After a restart SetStart_CheckInit reads the
        // id and password from the save and goes straight to waiting.
        keluSaveData.SET_SAVE_DATA_HIKITGI_UPLOAD_INFO(m_sID, m_sPass);
        keluSaveData.memCardChkWrite();
        _MenuSystem.CLR_DATA_HIKITGI_ID();
        _outcome = FinishUpload();
    }

    /// <summary>
    /// The game is unpacked and checked before the server hears that it has arrived, and it is installed in one step.
    /// </summary>
    IEnumerator<Wait> Download()
    {
        yield return Send(buffer => qzServerRawData.Load(buffer, m_sID, m_sPass, CheckKey, Object));
        var response = qzServerRawData.getLoadResponse(m_cServerData, out string data);
        // A null here means either a refusal or data that MakeRcvData could not turn into a game.
        // In the second case the response is still OK, so the switch ends in Fail.
        var save = response == Response.OK ? qzServerRawData.MakeRcvData(data) : null;
        if (save == null)
        {
            _outcome = response switch
            {
                Response.BAD_ID => OfferRetry(TAKE_OVER_ERROR.NO_ID),
                Response.BAD_PASS => OfferRetry(TAKE_OVER_ERROR.MISS_PASS),
                Response.PROCESSING => SayOtherDeviceIsFirst(),
                Response.DONE => SayItHasMoved(),
                Response.VERSION => AskForUpdate(),
                _ => Fail(),
            };
            // AskForUpdate writes no log entry, while OfferRetry and Fail write their own.
            if (response == Response.VERSION) LogProgress(KELU_GAI_ACTION.eACTION_ERROR);
            yield break;
        }

        // The other device gives up its game once it hears of this one, so the note must not be there without the game.
        keluSaveData.SET_SAVE_DATA_HIKITGI_DOWNLOAD_INFO(save.Main, m_sID, m_sPass);
        yield return Send(buffer => qzServerRawData.RcvDone(buffer, m_sID, m_sPass, Object));
        // The order matters: Install is tried only after the server has answered RcvDone with OK.
        if (qzServerRawData.getResponse(m_cServerData) != Response.OK || !save.Install())
        {
            _outcome = Fail();
            yield break;
        }

        m_bTakeOver = true;
        _outcome = FinishDownload();
    }

    /// <summary>
    /// This is no iterator, so the log entry is written at the call, while the error shows only
    /// when the returned steps run. Stop.Input makes ShowError keep the typed id and password.
    /// </summary>
    IEnumerator<Wait> Fail()
    {
        LogProgress(KELU_GAI_ACTION.eACTION_ERROR);
        return ShowError(Stop.Input);
    }

    IEnumerator<Wait> FinishDownload()
    {
        LogProgress(KELU_GAI_ACTION.eACTION_COMPLETE);
        FrontStage.CheerOfKelu();
        yield return Ask(keluDialog.Entry_TakeOver_Finish(p_pfbKeluDialog, Object, BOARD_POS, AU_BACKUP_FINISH));
        _next = Stop.Select;
    }

    IEnumerator<Wait> FinishUpload()
    {
        LogProgress(KELU_GAI_ACTION.eACTION_COMPLETE);
        FrontStage.CheerOfKelu();
        yield return Ask(keluDialog.Entry_TakeOver_Finish(p_pfbKeluDialog, Object, BOARD_POS, AU_BACKUP_SUCCESS));
        yield return Ask(keluDialog.Entry_TakeOver_Success(
            p_pfbKeluDialog, Object, BOARD_POS, m_sID, m_sPass, AU_BACKUP_ID_PASS, AU_BACKUP_CARE, p_pfbBoardEpn,
            p_pfbBottonNext));
        _next = Stop.Waiting;
    }

    /// <summary>
    /// After OK, AskForId finds the flag set and offers the same id and password again. After
    /// another choice the flag is false, and the next input starts empty.
    /// </summary>
    IEnumerator<Wait> OfferRetry(TAKE_OVER_ERROR error)
    {
        LogProgress(KELU_GAI_ACTION.eACTION_ERROR);
        yield return Ask(keluDialog.Entry_TakeOver_Already(p_pfbKeluDialog, Object, BOARD_POS, m_sID, m_sPass, error));
        m_bNotResetIDPass = _choice == Choice.OK;
        _next = m_bNotResetIDPass ? Stop.Input : Stop.Select;
    }

    IEnumerator<Wait> SayOtherDeviceIsFirst()
    {
        yield return Ask(keluDialog.Entry_TakeOver_Retry(
            p_pfbKeluDialog, Object, BOARD_POS, AU_BACKUP_ID_PASS, STO_TOJIRU, prefabPlate: null));
        m_bNotResetIDPass = true;
        _next = Stop.Input;
    }

    IEnumerator<Wait> SayItHasMoved()
    {
        yield return Ask(keluDialog.Entry_TakeOver_BackupEnd(p_pfbKeluDialog, Object, BOARD_POS, true, STO_TOJIRU));
        _next = Stop.Select;
    }
}
