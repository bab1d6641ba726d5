/*
 * Runs the window's routine after a play that advanced the quest. ShowProgress ticks off the new
 * sub-quests one by one and then takes one of three ways: PromisePresent when a finished quest
 * pays later, RevealPresent when a present was handed in, or a plain wait for a tap. The coins
 * were settled in Open before the window existed, so this code only displays them. The window
 * counts as finished once the routine ends, so each way must hold it open until the player has
 * seen the result.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;

namespace Kelu.Game;

// After a play that advanced the quest: the check marks, and for a finished quest its present or the promise of it.
public abstract partial class QuestWindow<TLine>
{
    const SE c_seFade = SE.SE_WD1_KYOTSU_BOFUN, c_seGet = SE.SE_GOCHISOU_DRUM_CRASH, c_seGetAf = SE.SE_JYOUCHU_ALL_RECOPE;
    protected const float c_fFrm_Fade = 7.2f;
    const float c_fFrm_FadeQ = 15, c_fFrm_AppQuestionInterval = 30, c_fFrm_GetAf = 120;
    const float FRAME_CIRCLE_KIRA_WAIT = 60, CIRCLE_KIRA_W = 120, CIRCLE_KIRA_H = 120, F_SCA_CIRCLE_KIRA = 0.6f;
    const float SecondBeatSeconds = 0.25f, RingFrames = 30;
    const int RingSparkles = 10;

    /// <summary>
    /// In front of the window, unlike the first dimming layer at z 1, so that it darkens the
    /// entries as well.
    /// </summary>
    static readonly Vector3 c_vec3Pos_BlackBoardSub = new(0, 0, -30);
    /// <summary>
    /// The prompt moves to the top for a present, because the present's caption takes up the lower
    /// part.
    /// </summary>
    static readonly Vector3 PromptUnderEntries = new(0, -192, 0), PromptOverPresent = new(0, 200, 0);
    static readonly Vector3 VEC_POS_DISPCOIN = new(0, 0, -25), VEC_POS_CIRCLE_KIRA = new(0, 20, -10);
    static readonly Vector3 VEC_POS_DIALOG = new(0, 0, -30), VEC_POS_DIALOG_MESS = new(0, 36, -5);
    static readonly Vector3 VEC_POS_PRESENT_L = new(-70, -58, -5), VEC_POS_PRESENT_R = new(70, -58, -5);
    static readonly Vector3 VEC_ROT_PRESENT_R = new(0, 0, -12);

    public SceneObject m_prefabDialog = null!, m_prefabPresent = null!, m_prefabDispCoin = null!;
    public SceneObject m_prefab_CircleKira = null!, m_prefab_TapTheScreen = null!, m_objLinkedQuestion = null!;
    public Sprite m_spriteBromIcon = null!;

    /// <summary>The caption under the present, with Brom beside it.</summary>
    public task_SpriteButton m_cmpLinkedButton_Present = null!;

    public SceneObject PresentBrom = null!;

    /// <summary>
    /// Null when there is no present to reveal; single files in it may be null too, and
    /// BuildPresent has to cope with that.
    /// </summary>
    QZ_FILE_SERVER_DATA?[]? m_resPresent;
    SceneObject? m_objBlackBoardSub;
    /// <summary>
    /// Kept in a field because the window shrinks the present away when it closes, long after
    /// RevealPresent has built it.
    /// </summary>
    PresentModel? _present;

    protected abstract PresentModel BuildPresent(QZ_FILE_SERVER_DATA?[] file);

    /// <summary>
    /// Clear and gained by this very play. SetQuestChild leaves such an entry unticked so that
    /// ShowProgress can tick it before the player's eyes; one cleared earlier gets its mark at
    /// once.
    /// </summary>
    bool IsJustCleared(int idx) =>
        m_ePattern == Quest_Main.eQUEST_APP_PATTERN._CLEAR && TLine.HasGained(idx) && QuestLine<TLine>.IsClear(idx);

    IEnumerator<Wait> ShowProgress()
    {
        yield return Wait.Frame;
        yield return Wait.Until(IsExe);
        // Each mark finishes before the next begins, so two sub-quests cleared in one play are
        // ticked in turn.
        foreach (var child in m_cmpChildren.Where((_, idx) => IsJustCleared(idx)))
        {
            child.SetProcAppCheckObject();
            yield return Wait.Until(child.IsEnd);
        }

        bool comesTomorrow = keluSaveData.IS_SAVE_QUEST_AFTER_MODE();
        // In after mode a present handed in is not revealed: a finished quest gets the promise, an
        // unfinished one just the prompt. Outside that mode the present alone decides.
        yield return Wait.For(StartRoutine(
            comesTomorrow && QuestLine<TLine>.IsClear() ? PromisePresent()
            : !comesTomorrow && m_resPresent != null ? RevealPresent(m_resPresent)
            : AskForTap(PromptUnderEntries)));
    }

    IEnumerator<Wait> AskForTap(Vector3 place)
    {
        task_DispTapTheScreen.SetInit(m_prefab_TapTheScreen, Object).SetPosition(place);
        // The back key counts as a tap, but only while it is meant for this window.
        yield return Wait.Until(() => qzInput.IsTpDatJust() || BackKey.IsFor(this));
    }

    IEnumerator<Wait> PromisePresent()
    {
        var coins = task_DispCoin.SetInit(eKELUCOIN.COIN_CLEAR_QUESTALL, m_prefabDispCoin, Object, VEC_POS_DISPCOIN)!;
        // Shows the sum for the whole quest; the share of each sub-quest was given to its entry
        // when that was made.
        coins.SetPaid(_paid.Whole);
        coins.SetBaseSize(defineApl.F_SCA_KELUCOIN);
        coins.SetInAnim();
        EntryCircleKira();
        yield return FrameCounter.Frames(FRAME_CIRCLE_KIRA_WAIT);
        coins.SetChangeAnimOut();
        // The coins must have finished leaving before they are released, or they would vanish in
        // the middle of the animation.
        yield return Wait.Until(coins.CheckAnimEnd);
        coins.Release();

        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        var board = EntryQuestAfterBoard();
        yield return Wait.Until(board.IsEnd);
        yield return board.Dismiss();
    }

    void EntryCircleKira()
    {
        // The effect may yield null, in which case the ring is left out and the coins carry on
        // alone.
        var ring = eff_PT_CircleKira.Entry(m_prefab_CircleKira, 0, 0, CIRCLE_KIRA_H, CIRCLE_KIRA_W, RingFrames, RingSparkles);
        ring?.SetPosion(VEC_POS_CIRCLE_KIRA);
        ring?.SetScale(F_SCA_CIRCLE_KIRA);
    }

    task_keluDialog_2DCom EntryQuestAfterBoard()
    {
        var board = task_keluDialog_2DCom.EntryDialog(m_prefabDialog, null, VEC_POS_DIALOG,
            keluTextTable.Get(eKELU_TEXT.RQEST_CONGRATULATIONS), keluTextTable.Get(eKELU_TEXT.RQEST_TOMORROW));
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_QUEST);
        board.SetBlackBoard(m_resBlackBoard);
        board.SetButton_FreeTouch();
        board.m_vec3Pos_FontMessage = VEC_POS_DIALOG_MESS;

        var brom = qzSprite.EntrySprite(m_spriteBromIcon);
        board.SetIcon(brom, VEC_POS_PRESENT_L);
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(brom);
        // A copy, since the template is shared and the board takes over the icon that it is given.
        board.SetIcon(m_prefabPresent.Copy(), VEC_POS_PRESENT_R, VEC_ROT_PRESENT_R, Vector3.One);
        board.SetIn();
        return board;
    }

    IEnumerator<Wait> RevealPresent(QZ_FILE_SERVER_DATA?[] file)
    {
        yield return FrameCounter.Frames(c_fFrm_AppQuestionInterval);
        // The nearer layer is entered before the first one is closed, so the scene isn't left
        // without dimming in between.
        m_objBlackBoardSub = Dim(c_vec3Pos_BlackBoardSub);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        m_objLinkedQuestion.Active = true;
        yield return ScaleQuestion(IN, c_fFrm_FadeQ, 1, 2, 0);
        yield return FrameCounter.Frames(c_fFrm_AppQuestionInterval);
        SoundManager.playSE(c_seFade);
        // The same sound again a quarter of a second later, to go with the two loops of the pulse
        // below.
        SoundManager.playSE(c_seFade, delay: SecondBeatSeconds);
        yield return ScaleQuestion(INOUT, c_fFrm_Fade, 2, 3, 2);

        SoundManager.playSE(c_seGet);
        // Not waited for, on purpose of timing: the call itself starts the fade, so the question
        // mark shrinks while the present is built and jumps out.
        ScaleQuestion(OUT, c_fFrm_Fade, 1, 2, 0);
        _present = BuildPresent(file);
        m_cmpLinkedButton_Present.SetText(keluTextTable.Get(eKELU_TEXT.REQ_PRESENT));
        m_cmpLinkedButton_Present.SetButtonAnimIn();
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(PresentBrom);
        yield return _present.Jump();
        yield return _present.Land();
        _present.Sway();
        SoundManager.playSE(c_seGetAf);
        yield return FrameCounter.Frames(c_fFrm_GetAf);
        yield return Wait.For(StartRoutine(AskForTap(PromptOverPresent)));
    }

    Wait ScaleQuestion(eCELLFADE_MODE mode, float frames, int loops, float large, float small)
    {
        // Ends a fade still attached to the question mark, so that two of them never drive its
        // scale at once. The new one starts right here, not when the returned Wait is yielded.
        task_CellFade.GetComponent(m_objLinkedQuestion)?.ReleaseTask();
        return Wait.Until(task_CellFade.EntryTask(m_objLinkedQuestion, SCALE, mode, frames, loops, large, small, false).Get_End);
    }
}
