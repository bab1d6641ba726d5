/*
 * Adds the weekly ranking to the screen: a medal on the contest's game, the invitation to last
 * week's result, and the reset of a doubted score. Visit calls MarkContest once, before any panel
 * opens. The two dialogs are reactions of an open panel, which OpenGame has stopped beforehand, so
 * each of them has to start it again, replace it or leave the screen.
 */
using static Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;

namespace Kelu.Game;

// What the weekly ranking adds to the screen. Without a server there is nothing of it.
public sealed partial class MENU_SelectChallenge
{
    const float ResetCoinScale = 2.5f;

    static readonly float RANKING_ICON_FADE_CNT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 DIV_RANKING_ICON = new(-30, 30, 0), POS_OWABI_COIN = new(0, 0, -30);

    void MarkContest()
    {
        // The contest's game may belong to another category; then no button here is marked.
        if (!keluRankingServer.CheckRankingExist()
            || _games.Find(static game => game.Row == keluRankingServer.GetCurrentChallengeID()) is not { } game) return;
        var mark = Ui.Image(game.Button.GetButtonTask().Content, Symbols.Medal(1, 44)).Object.At(DIV_RANKING_ICON);
        mark.FadeOnce(eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, RANKING_ICON_FADE_CNT);
        task_CellFade.EntryTask_Kill(mark, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, RANKING_ICON_FADE_CNT, 1, 1, 2,
            useBase: true);
    }

    /// <summary>Last week's result waits in the game house.</summary>
    IEnumerator<Wait> InviteToResult()
    {
        var invitation = keluDialog.EntryRankingResult(task_keluDialog_2DCom.Template, Object);
        invitation.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        yield return Wait.Until(invitation.IsEnd);
        if (invitation.m_eButtonSelect == OK)
        {
            // Leave sets _isLeaving, which also ends the panel's loop. The invitation is not
            // dismissed, as the curtain closes over it.
            yield return Wait.For(StartRoutine(Leave(MENUCHOICE_MODE.GAME_HOUSE)));
            yield break;
        }
        yield return invitation.Dismiss();
        s_DispTask.SetStart();
    }

    /// <summary>Clears a score that the server doubts, if the player agrees, and makes up for it with coins.</summary>
    IEnumerator<Wait> ResetRanking(Game game)
    {
        var question = keluDialog.EntryRankingReset(task_keluDialog_2DCom.Template, Object);
        yield return Wait.Until(question.IsEnd);
        // The answer is read before the dialog is dismissed.
        bool agrees = question.m_eButtonSelect == OK;
        yield return question.Dismiss();
        if (agrees)
        {
            var client = keluRankingServer.SetInit(Object, task_Loading.Template);
            client.SetSendRankingDataClear(game.Row);
            yield return Wait.Until(client.CheckEnd);
            // A failed request counts as a refusal from here on: after the error board the scores
            // stay, no coins are paid and the same panel restarts.
            agrees = !client.CheckError();
            client.Release();
            if (!agrees) yield return Wait.For(StartRoutine(ReportError(SERVER_ERROR_TYPE.ERROR)));
        }
        if (!agrees)
        {
            s_DispTask.Restart();
            yield break;
        }

        // In one step, so that whatever ends the game ends it either before or after.
        ClearScores(game.Row);
        var paid = task_DispCoin.Pay(eKELUCOIN.COIN_RANKING_OWABI, task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_RANKING_OWABI));
        // Scores, flag and coins are saved before the first wait of the animation, which only
        // shows what has already been paid.
        keluSaveData.memCardChkWrite();
        var coins = task_DispCoin.SetInit_Auto(eKELUCOIN.COIN_RANKING_OWABI, task_DispCoin.Template, Object, POS_OWABI_COIN,
            ResetCoinScale, eSYS_LAYER_DEF.eL_2D_LAST)!;
        coins.SetPaid(paid);
        yield return Wait.Until(coins.CheckAnimEnd);
        coins.Release();
        s_DispTask.Release();
        // A new panel is needed to show the cleared score. It also asks the server for the ranking
        // again.
        OpenPanel(game);
    }

    static void ClearScores(int row)
    {
        keluGameInfo.SetChallengScore(row, 0);
        keluGameInfo.SetChallengWeeklyScore(row, 0);
        keluSaveData.SET_SAVE_CHALLENGE_RESET_FLAG(row, false);
        _MenuSystem.CLR_RANKING_SERVER_MG_DATA_ONE(row);
        // The last score sent is kept for the current contest only, so clearing another game must
        // leave it alone.
        if (row == keluRankingServer.GetCurrentChallengeID()) _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE_WITH_SAVE(0);
    }
}
