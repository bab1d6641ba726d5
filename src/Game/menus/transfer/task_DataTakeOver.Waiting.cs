/*
 * Holds the sending device at a waiting board until its game has moved or has been taken back. The
 * player either says that the other device has the game, which leads to a Status request, or takes
 * it back, which leads to a Cancel request. The response picks the next steps. Talk starts
 * AwaitOtherDevice again as long as _next stays Waiting, so steps that only show a message return
 * to the waiting board.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.keluSaveData;
using Choice = Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;
using Response = Kelu.Game.QZ_SERVER_RAW_RESPONSE;

namespace Kelu.Game;

// The device that has sent its game waits here until the other one has it, also after a restart.
public sealed partial class task_DataTakeOver
{
    IEnumerator<Wait> AwaitOtherDevice()
    {
        // LogProgress takes its category from this mode, so it is set before the first entry.
        m_eServerMode = SERVER_MODE.CANCEL;
        LogProgress(KELU_GAI_ACTION.eACTION_START);
        var board = keluDialog.Entry_TakeOver_Cancel(p_pfbKeluDialog, Object, BOARD_POS, p_pfbBoardEpn, p_pfbBottonID);
        board.LeavesBackKeyToScreen = true;
        yield return Wait.Until(board.IsEnd);
        // A touched sprite button ends the board without being an answer: the id and password are
        // shown, and the same board resumes. A number below 0 means that the player has chosen.
        while (board.GetSpriteButton_TouchNo() >= 0)
        {
            yield return Ask(keluDialog.Entry_TakeOver_Success(
                p_pfbKeluDialog, Object, BOARD_SUCCESS_POS_ID, m_sID, m_sPass, AU_BACKUP_ID_PASS, AU_BACKUP_CARE,
                p_pfbBoardEpn, p_pfbBottonNext));
            board.Resume();
            yield return Wait.Until(board.IsEnd);
        }

        bool isFinished = board.GetButtonSelect() == Choice.OK;
        // Closes the way back during the talk with the server, since FailToReachServer may have
        // opened it in an earlier round.
        m_bNotTouchRootBtn = true;
        yield return board.Dismiss();
        // With a cancel still noted from an earlier run, the claim that the game has moved is
        // answered with SayItIsStillHere, without asking the server.
        yield return Run(!isFinished ? TakeBack() : m_bCancelNow ? SayItIsStillHere() : AskWhetherItHasMoved());
    }

    IEnumerator<Wait> AskWhetherItHasMoved()
    {
        yield return Run(SendWithIcon(buffer => qzServerRawData.Status(buffer, m_sID, m_sPass, Object)));
        yield return Run(qzServerRawData.getResponse(m_cServerData) switch
        {
            Response.DONE => OfferToStartAnew(),
            Response.BAD_ID => AskWhereTheGameIs(),
            Response.NO_PROCESSING => SayItIsStillHere(),
            Response.PROCESSING => SayItIsOnItsWay(p_pfbBoardEpn),
            _ => FailToReachServer(),
        });
    }

    /// <summary>
    /// A cancel is noted until it is answered. An id that the server has forgotten can't be fetched, so that is a yes too.
    /// </summary>
    IEnumerator<Wait> TakeBack()
    {
        LogProgress(KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_CANCEL);
        // Written before the request, so that a game closed in the middle finds the note at the
        // next start, where OnStarted reads it into m_bCancelNow.
        SET_SAVE_DATA_HIKITGI_TORIKESHI_FLG();
        memCardChkWrite();
        yield return Run(SendWithIcon(buffer => qzServerRawData.Cancel(buffer, m_sID, m_sPass, Object)));

        var response = qzServerRawData.getResponse(m_cServerData);
        bool isTakenBack = response is Response.OK or Response.BAD_ID;
        // The note survives only if the response is NG and the cancel was already pending when
        // this screen started. An NG to a first cancel clears it, as does each other response.
        if (response != Response.NG || !m_bCancelNow)
        {
            CLR_SAVE_DATA_HIKITGI_TORIKESHI_FLG();
            m_bCancelNow = false;
            if (isTakenBack) CLR_SAVE_DATA_HIKITGI_TORIKESHI();
            memCardChkWrite();
        }

        // The guarded case comes first because BAD_ID has no case of its own and would otherwise
        // end in FailToReachServer.
        yield return Run(response switch
        {
            _ when isTakenBack => SayItStays(),
            Response.DONE => SayItHasMovedAlready(),
            Response.PROCESSING => SayItIsOnItsWay(plate: null),
            _ => FailToReachServer(),
        });
    }

    /// <summary>
    /// The response stays in m_cServerData for the caller, and the icon is gone before the next
    /// board opens. It moves to the corner only if the board with the two directions exists, which
    /// is not so when waiting began right after a restart.
    /// </summary>
    IEnumerator<Wait> SendWithIcon(Action<QZ_FILE_SERVER_DATA?[]> request)
    {
        var loading = task_Loading.EntryLoading(p_pfbLoading, Object);
        if (m_tkUorD != null) loading.SetPos(TopRightCorner);
        yield return Send(request);
        loading.SetFadeOut();
        yield return Wait.Until(loading.IsEnd);
        loading.Release();
    }

    /// <summary>A server that has gone for good must not keep the player from the game, so the way back opens.</summary>
    IEnumerator<Wait> FailToReachServer()
    {
        LogProgress(KELU_GAI_ACTION.eACTION_ERROR, KELU_GAI_LABEL.eLABEL_CANCEL);
        yield return Run(ShowError(Stop.Waiting));
        // Set after the error has closed, so the way back is open while the next waiting board
        // shows.
        m_bNotTouchRootBtn = false;
    }

    /// <summary>
    /// The server forgets an id once the game has moved, but also when its time is up. Only the player can tell the two apart.
    /// </summary>
    IEnumerator<Wait> AskWhereTheGameIs()
    {
        yield return Ask(keluDialog.Entry_TakeOver_LostId(p_pfbKeluDialog, Object, BOARD_POS));
        if (_choice == Choice.OK)
        {
            yield return Run(OfferToStartAnew());
            yield break;
        }

        // The player says that the game has not moved, so the note of the transfer goes and the
        // choice of direction follows.
        CLR_SAVE_DATA_HIKITGI_TORIKESHI();
        memCardChkWrite();
        yield return Run(SayItStays());
    }

    IEnumerator<Wait> OfferToStartAnew()
    {
        yield return Ask(keluDialog.Entry_TakeOver_Success_InitInfo(p_pfbKeluDialog, Object, BOARD_POS, p_pfbBoardEpn));
        // After a refusal _next is still Waiting and nothing has been cleared.
        if (_choice != Choice.OK) yield break;
        LogProgress(KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_INIT);
        ClearSaveData_DaraHikitgi();
        // IsInit reports this to the owner, while Stop.End ends the loop in Talk and makes IsEnd
        // true.
        m_bInit = true;
        _next = Stop.End;
    }

    IEnumerator<Wait> SayItStays()
    {
        LogProgress(KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_CANCEL);
        yield return Ask(keluDialog.Entry_TakeOver_Finish2(p_pfbKeluDialog, Object, BOARD_POS, bBlackBoard: true));
        _next = Stop.Select;
    }

    IEnumerator<Wait> SayItIsStillHere()
    {
        yield return Ask(keluDialog.Entry_TakeOver_NotBackup(p_pfbKeluDialog, Object, BOARD_POS, p_pfbBoardEpn));
    }

    IEnumerator<Wait> SayItIsOnItsWay(SceneObject? plate)
    {
        yield return Ask(keluDialog.Entry_TakeOver_Retry(
            p_pfbKeluDialog, Object, BOARD_POS, AU_BACKUP_LOAD, KELU_BTN_RETURN, plate));
    }

    IEnumerator<Wait> SayItHasMovedAlready()
    {
        yield return Ask(keluDialog.Entry_TakeOver_BackupEnd(p_pfbKeluDialog, Object, BOARD_POS, true, KELU_BTN_RETURN));
    }
}
