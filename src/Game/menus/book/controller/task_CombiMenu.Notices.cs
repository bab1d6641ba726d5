/*
 * Plays the notices that come between the book's slide-in and its first page, one after another in
 * a single sequence. OnUpdate starts ShowOpeningNotices at Step.Arrived and then leaves the book
 * alone until the sequence goes to Step.StartPage. Each notice is a nested sequence run through
 * Play, so the next one waits for it. The notices share m_bQuest_GetPresent, m_eNewTool and the
 * new seal, which are cleared once announced, so their order decides what is announced where.
 */
using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.Board_Common;

namespace Kelu.Game;

// What is shown between the book's arrival and its first page: the day's coins, the stamp card, presents and quests.
public sealed partial class task_CombiMenu
{
    static readonly float FRAME_HAKEN_END = qzSysDef.qzCHG_FPS60(108);
    static readonly Vector3 VEC_POS_DAILYPRESENT_DISPCOIN = new(0, 0, -10), VEC_POS_LOGINBONUS = new(0, 0, -5);

    public SceneObject m_prefab_LoginBonus = null!, m_prefab_DispCoin = null!, m_prefabDialog = null!;

    /// <summary>An opening notice was shown.</summary>
    public bool m_bFirstPopup;

    /// <summary>
    /// Set in OnStarted when a new recipe, tool or seal is pending, and cleared when the notices
    /// are over. It lets through both the next-day present and the farewell dialog.
    /// </summary>
    bool m_bQuest_GetPresent;

    static SECRET_ITEM_TYPE_SEAL_DEF NewSeal => _MenuSystem.GET_MM_NEW_SEAL();

    /// <summary>
    /// MAX means none, for the tool as well as for the seal.
    /// </summary>
    bool HasNewToolOrSeal => m_eNewTool != eTOOL_CHG_COLOR_DEF.MAX || NewSeal != SECRET_ITEM_TYPE_SEAL_DEF.MAX;

    SceneObject Stage => m_compMenuCombi.Object;

    public bool IsFirstPOPUP() => m_bFirstPopup;

    IEnumerator<Wait> ShowOpeningNotices()
    {
        // Set before the first wait, so IsFirstPOPUP can be asked while the notices are still
        // running. FollowQuestWindow raises it too.
        m_bFirstPopup = m_bNextDay || m_bLoginBonusOn;
        if (m_compMenuCombi.DailyCoins is { } coins) yield return Play(ShowDailyCoins(coins));
        if (m_bLoginBonusOn) yield return Play(StampCard());
        // Comes before the quest window because it reads m_eNewTool and NewSeal, which the cheer
        // after that window clears.
        if (keluSaveData.IS_SAVE_QUEST_AFTER_MODE() && m_bNextDay && m_bQuest_GetPresent)
            yield return Play(PresentOfTheNextDay());
        if (OpenQuestWindow() is { } window) yield return Play(FollowQuestWindow(window));
        // The flag is tested first because entryKeluDialog_Oshimai puts up its dialog as soon as
        // it is called.
        if (m_bQuest_GetPresent && entryKeluDialog_Oshimai() is { } farewell)
        {
            yield return Wait.Until(farewell.IsEnd);
            yield return farewell.Dismiss();
        }
        m_bQuest_GetPresent = false;
        // OnUpdate has no case for Step.OpeningNotices, so without this step change the book would
        // never reach its first page.
        Go(Step.StartPage);
    }

    /// <summary>
    /// The caller must yield the result; otherwise the nested sequence runs alongside the caller
    /// instead of holding it up.
    /// </summary>
    Wait Play(IEnumerator<Wait> sequence) => Wait.For(StartRoutine(sequence));

    IEnumerator<Wait> ShowDailyCoins(PaidCoins paid)
    {
        var counter = task_DispCoin.SetInit_Auto(
            eKELUCOIN.COIN_DAYRY_GIFTS, m_prefab_DispCoin, Stage, VEC_POS_DAILYPRESENT_DISPCOIN, defineApl.F_SCA_KELUCOIN,
            eL_2D_COM)!;
        counter.SetPaid(paid);
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();
        // Cleared after the showing, so that ShowOpeningNotices does not announce the same payment
        // again.
        m_compMenuCombi.DailyCoins = null;
        SetCoinDisp();
    }

    IEnumerator<Wait> StampCard()
    {
        // The card is not created while the title is still due.
        yield return Wait.Until(() => !m_compMenuCombi.IsTitleDue);
        var card = LoginBonus_Main.Entry(m_prefab_LoginBonus, Stage, VEC_POS_LOGINBONUS, m_eRecipe_LoginBonus_Get,
            m_file_LoginBonus, m_compMenuCombi.EarlierStamps);
        yield return Wait.Until(card.IsPushStampEnd);
        card.SetEscape();
        yield return Wait.Until(card.IsEnd);
        card.Release();
    }

    /// <summary>The line of quests whose turn it is goes first; if it has nothing to show, the other one takes over.</summary>
    (Menu_Window Window, Func<bool> IsDone, Func<RECIPE_NO_DEF> Wanted)? OpenQuestWindow()
    {
        // May switch the turn to the extra quests, so it has to happen before the turn is read on
        // the next line.
        if (m_compMenuCombi.MayOfferQuest && Quest_Main_Ex.IsSaveQuestEx_Cnt()) Quest_Main_Ex.SetSaveQuestEx_Go();
        bool extraFirst = Quest_Main_Ex.IsSaveQuestEx_Go();
        var first = m_compMenuCombi.OpenQuests(extraFirst, bBromButton: false, out var pattern);
        // A _BROWSE pattern ends the search even without a window: the other line is then not
        // tried.
        if (first != null || pattern == Quest_Main.eQUEST_APP_PATTERN._BROWSE) return first;

        var second = m_compMenuCombi.OpenQuests(!extraFirst, bBromButton: false, out _);
        if (second == null) return null;
        // The turn passes to the line that did have something to show. For example, if the extra
        // quests were first but empty, their mark is deleted and the next call begins with the
        // ordinary ones.
        if (extraFirst) Quest_Main_Ex.DelSaveQuestEx();
        else Quest_Main_Ex.SetSaveQuestEx_Go();
        return second;
    }

    IEnumerator<Wait> FollowQuestWindow((Menu_Window Window, Func<bool> IsDone, Func<RECIPE_NO_DEF> Wanted) quests)
    {
        m_bFirstPopup = true;
        yield return Wait.Until(quests.IsDone);
        // The wanted recipe is read and its page set while the window is still up; the window is
        // dismissed afterwards.
        ShowPageOf(quests.Wanted());
        SetCoinDisp();
        yield return quests.Window.Dismiss();
        // False if the next-day present has already led to the cheer, which clears what it
        // announces.
        if (HasNewToolOrSeal) yield return CheerNewToolOrSeal();
    }

    /// <summary>
    /// An ordinary method, not a sequence: message, voice, sound and clearing happen at the call,
    /// and only the pause is left to the returned Wait. Code that still needs the new tool or seal
    /// must read it before calling.
    /// </summary>
    Wait CheerNewToolOrSeal()
    {
        m_compMenuCombi.SetKeluMessage(eKELUCOMMENT.MESS_KELU_U180);
        keluSound.KeluVoicePlay(SoundManagerTable.eKELU_VOICE_YATTANE);
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        m_eNewTool = eTOOL_CHG_COLOR_DEF.MAX;
        _MenuSystem.CLR_MM_NEW_SEAL();
        return FrameCounter.Frames(FRAME_HAKEN_END);
    }

    /// <summary>Says that the quests are over, for now or for good; null while they go on.</summary>
    task_keluDialog_2DCom? entryKeluDialog_Oshimai()
    {
        var status = Quest_Main.GetQuestStatusEnd();
        if (status is not (Quest_Main.eQUEST_STATUS_END.END or Quest_Main.eQUEST_STATUS_END.ENDALL)) return null;
        bool moreToCome = status == Quest_Main.eQUEST_STATUS_END.END;
        var dialog = QuestBoard(eKELU_TEXT.REQ_STOP, moreToCome ? keluTextTable.Get(eKELU_TEXT.REQ_NEXTQUEST) : "",
            BOARD_COL_DEF.PANEL_QUEST_END);
        // With more to come the title moves up to y 55 to leave room for the message at y 20.
        // After ENDALL the message is empty and the title stays at 0.
        dialog.m_eBoard_Type = task_keluDialog_2DCom.eBOARD_TYPE.NO_TITLE;
        (dialog.m_vec3Pos_FontTitle, dialog.m_vec3Pos_FontMessage) = (new(0, moreToCome ? 55 : 0, -1), new(0, 20, -1));
        dialog.SetMessage_LineSpace(1.2f);
        dialog.SetAnchor_Message(TextAnchor.UpperCenter);
        return dialog;
    }

    /// <summary>
    /// Common base of the farewell and the next-day board. Callers adjust type, positions and icons
    /// on the returned dialog straight away, in the same frame as SetIn.
    /// </summary>
    task_keluDialog_2DCom QuestBoard(eKELU_TEXT title, string message, BOARD_COL_DEF colors)
    {
        var dialog = task_keluDialog_2DCom.EntryDialog(m_prefabDialog, Stage, Vector3.Zero, keluTextTable.Get(title), message);
        dialog.m_eBoardCol = colors;
        dialog.SetBlackBoard(m_prefab_BlackBoard);
        dialog.SetButton_FreeTouch();
        dialog.SetIn();
        return dialog;
    }
}
