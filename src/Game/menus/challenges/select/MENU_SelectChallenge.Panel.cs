/*
 * Runs the panel of one game as a loop. OpenGame darkens the screen, opens the panel and polls
 * ReactOnPanel, which turns a touch or news from the server into a routine; the loop runs that
 * routine to its end and polls again. A routine may replace the panel, so s_DispTask is read
 * afresh each time. The loop ends when the panel has closed, or when a routine has set _isLeaving.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.QZ_FILEIO_SERVER_STATE;

namespace Kelu.Game;

// The panel of one game, from the touch on its button to the start of the play.
public sealed partial class MENU_SelectChallenge
{
    static readonly Vector3 MG_DISPMAIN = new(0, -27, -20);
    static readonly float HART_EFFECT_WAIT_CNT = qzSysDef.qzCHG_FPS60(60);

    task_ChallengeMGDisp s_DispTask = null!;
    bool _isServerTold;

    /// <param name="darkness">What already lies behind the panel.</param>
    IEnumerator<Wait> OpenGame(Game game, SceneObject? darkness = null)
    {
        // Remembered for Leave: if the player goes to the store from here, this row brings the
        // same panel back afterwards.
        s_ChallengeTblNo = game.Row;
        darkness ??= Darken();
        OpenPanel(game);
        while (!_isLeaving)
        {
            IEnumerator<Wait>? reaction = null;
            // Each poll calls ReactOnPanel first, so a reaction wins over a closed panel. If the
            // wait ends with no reaction, the panel was closed.
            yield return Wait.Until(() => (reaction = ReactOnPanel(game)) != null || HasPanelClosed);
            if (reaction == null) break;
            // The panel and the buttons beside it rest while the reaction runs. A reaction that
            // comes back to the same panel must start it again itself.
            SetOwnTouch(false);
            s_DispTask.SetStop();
            yield return Wait.For(StartRoutine(reaction));
        }
        // On the way to another scene the panel and the darkness stay up, since the curtain is
        // closed by then.
        if (_isLeaving) yield break;

        s_DispTask.Release();
        keluFunc_Menu.CloseKelu_BlackBoard(darkness);
        game.Button.GetButtonTask().RestartButton();
        ShowStoreButton(true);
    }

    SceneObject Darken() => keluFunc_Menu.EntryKelu_BlackBoard(
        keluFunc_Menu.ReadKelu_WhiteBoard(), Object, P_Z_BLACK_BOARD, eSYS_LAYER_DEF.eL_2D_COM);

    /// <summary>
    /// The panel also ends when the player chooses to play or to visit the store. Those ends belong
    /// to ReactOnPanel and must not count as closing.
    /// </summary>
    bool HasPanelClosed => s_DispTask.CheckEnd() && !s_DispTask.CheckOKEnd() && !s_DispTask.CheckStore();

    void OpenPanel(Game game)
    {
        ShowStoreButton(false);
        SoundManager.playSEone(SE.SE_GOCHISOU_DRUM_CRASH);
        SDKManager.OnShowMSG(rect, "load_msg");
        s_DispTask = task_ChallengeMGDisp.SetInit(
            Object, MG_DISPMAIN, game.Row, game.Icon, keluChallenge_Tbl.CheckMGOpen(game.Row));
        // The request belongs to one panel, so each new panel asks for its ranking again.
        _isServerTold = false;
    }

    /// <summary>
    /// What the player's last touch leads to, or what the ranking server has told; null while there is nothing.
    /// </summary>
    IEnumerator<Wait>? ReactOnPanel(Game game)
    {
        if (!FollowServer(game.Row)) return null;
        // Repeated at each poll, so the buttons beside the panel come alive only when its
        // animation is over.
        SetOwnTouch(!s_DispTask.CheckNowAnim());
        if (s_DispTask.CheckOKEnd()) return StartGame(game.Row);
        if (s_DispTask.CheckStore()) return GoToStore(game.Row);
        if (s_DispTask.CheckReset()) return ResetRanking(game);
        // The panel was told at its opening whether the game is open. If the table now says yes
        // and the panel still says no, it has to be made anew.
        if (!s_DispTask.s_OpenFlag && keluChallenge_Tbl.CheckMGOpen(game.Row)) return ShowAsOpen(game);
        if (m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) return Leave(ReturnTarget());
        if (SkillTestButton.IsButtonTouch()) return InPlaceOfPanel(game, ShowPoints(darkens: false));
        if (s_task_EveryplayButton_Board.CheckNowAnim()) return InPlaceOfPanel(game, ChangeRecording(darkens: false));
        return !s_ServerTask.CheckServerNowAccess() && task_SelectChallenge_Server.IsResult_Next() ? InviteToResult() : null;
    }

    /// <summary>
    /// Has the game's ranking fetched and shown. False until the server takes the request; until then nothing can be pressed.
    /// </summary>
    bool FollowServer(int row)
    {
        if (!_isServerTold)
        {
            _isServerTold = s_ServerTask.SetServerFunc_ChallengeMGSelect(row);
            if (!_isServerTold) s_DispTask.SetStop();
            // While it still pops in, the panel starts by itself.
            else if (!s_DispTask.CheckNowAnim()) s_DispTask.SetStart();
        }
        // A running request does not hold the player up: once it has been taken this returns true,
        // and the panel can be used under its small loading sign.
        if (s_ServerTask.CheckServerNowAccess())
        {
            s_DispTask.SetMiniLoading();
            return _isServerTold;
        }
        if (keluRankingServer.CheckFirstRankingDataGet()) s_DispTask.SetLoadAferDisp();
        s_DispTask.SetOutMiniLoading();
        return _isServerTold;
    }

    /// <summary>The game has just come to the player, with a score from another device.</summary>
    IEnumerator<Wait> ShowAsOpen(Game game)
    {
        game.Button.Show(OfferOf(game.Row));
        s_DispTask.Release();
        OpenPanel(game);
        yield break;
    }

    /// <summary>Takes the fee only once the game is there.</summary>
    IEnumerator<Wait> StartGame(int row)
    {
        var game = keluChallenge_Tbl.GetTblData(row);
        keluGameInfo.setGameInfo(game.m_eGameNo, game.m_sGameParaNo);
        // When this returns false there is nothing to wait for, and the start goes straight on.
        if (Menu_GameSelect.LoadMGScene())
        {
            var icon = task_Loading.EntryLate(null, Object);
            var state = NONE;
            yield return Wait.Until(() => (state = Menu_GameSelect.IsLoadMGScene()) is SUCCESS or ERROR);
            icon.SetFadeOut();
            // Nothing has been paid and _isLeaving is still false, so after the error board
            // OpenGame's loop goes on with the same panel.
            if (state == ERROR)
            {
                yield return Wait.Until(icon.IsEnd);
                yield return Wait.For(StartRoutine(ReportError(SERVER_ERROR_TYPE.ERROR_RECIPE)));
                s_DispTask.Restart();
                yield break;
            }
            Menu_GameSelect.SetLoadMGScene();
        }

        // From here there is no way back. The flag makes OpenGame and Visit end instead of waiting
        // for another touch.
        _isLeaving = true;
        s_DispTask.SetCoinAnim();
        FrontStage.CheerOfKelu();
        yield return FrameCounter.Frames(HART_EFFECT_WAIT_CNT);
        yield return Curtains.Close();
        SET_CHALLENGE_GAME_HOUSE(keluChallenge_Tbl.CheckSelectKind_GameHouse(s_SelectKind));
        // Leaves the row for the next visit, where ReturnToGame reads it to open this game's panel
        // again.
        SET_MENU_PAGE_NO_EX(GamePage, row);
        SetMenuChoiceMode(MENUCHOICE_MODE.CHALLENGE, MENUCHOICE_MODE.GO_GAME_SCENE);
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CHALLENGE, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
    }

    IEnumerator<Wait> ReportError(SERVER_ERROR_TYPE type)
    {
        var board = task_ServerError.EntryError(null, task_ServerError.LoadError(), Object, type);
        yield return Wait.Until(board.IsEnd);
        board.Release();
    }
}
