/*
 * Stores the verdict, shows it in hearts and leaves the scene. Record has to run before Judge, for
 * it pays the coin that Judge shows, and it saves through setSaveBromResult where the play counts.
 * Judge ends the meal's pose, waits for the hearts, plays the reaction and goes on to Leave. The
 * viewer flag ties the two ends together: Record stores nothing while it is set, and Leave picks
 * the next menu by it and clears it.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.eMENU_BROM_STATUS;
using static Kelu.Game.FrameCounter;
using static Kelu.Game.RESULT_BROM;

namespace Kelu.Game;

// The verdict in hearts, and what it leaves behind.
public sealed partial class Menu_OrderResult
{
    const float F_SCA_COIN = 2, FRAME_RESULT_END_WAIT = 30, FRAME_RESULT_END_WAIT2 = 90, FRAME_SE_KETTEI_WAIT = 30;

    static readonly Vector3 VEC_POS_COIN = new(250, -150, 0);

    /// <summary>For every few hearts.</summary>
    PaidCoins? _coin;

    static bool IsCounted =>
        !keluGameInfo.CHK_OTAMESHI_RECIPE() && !keluGameInfo.CHK_FBRENTAL_PLAY() && !CHK_QUEST_SKIPRECIPE();

    /// <summary>
    /// Records the verdict before the show, during which the game may be closed. Seeing an old one again brings nothing.
    /// </summary>
    void Record()
    {
        if (GET_RECIPERESULT_VIWER()) return;
        // The coin hangs on this count alone, so plays that IsCounted leaves out can bring one
        // too.
        if (keluSaveData.ADD_SAVE_PLAY_BROMRESULT_CNT(m_eResult))
            _coin = task_DispCoin.Pay(eKELUCOIN.COIN_BROM_EAT, task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_BROM_EAT));
        if (IsCounted)
        {
            setSaveBromResult();
            keluSaveData.ADD_SAVE_PLAY_BROMGOCHISOU();
            SET_NEW_QUEST_BROMGOCHISOU();
        }
        // Comes last, so that the changes above are in what is written.
        keluSaveData.memCardChkWrite();
    }

    void setSaveBromResult()
    {
        var best = keluGameInfo.GetSave_BromResult(m_eRecipeNo_Main, m_eRecipeNo_Sub);
        // A saved BAD_ZERO gives way to whatever gets this far, as if nothing were saved;
        // otherwise only a better verdict replaces it, so the enum's values must rise with the
        // verdict.
        if (m_eResult is BAD_ZERO or RESULT_BROM.NONE || (best != BAD_ZERO && best >= m_eResult)) return;
        keluGameInfo.SetSave_BromResult(m_eRecipeNo_Main, m_eRecipeNo_Sub, m_eResult);
    }

    IEnumerator<Wait> Judge()
    {
        // Null except after EatWithDelight. Released first, so that it no longer holds the camera
        // when the start parameters are applied.
        if (_closeUp != null) _closeUp.Release();
        qzMoveCamera.Entry_Kill(m_compCamera3D, m_clsMoveCameraPara_Start);
        m_compBrom.SetOkyakuStatus(SHISHOKU_WAIT_DIRECT);
        m_compKansezu.SetFoodActive(false);
        m_compKansezu.Set_FoodRot(Vector3.Zero);
        SoundManager.playSE(SE.SE_JIN_EVENT_SUCCESS);
        yield return Wait.Frame;

        SoundManager.playBGM(BGM.HELPRESULT);
        var hearts = task_ResultHeart.Entry(m_prefab_Heart, Object, Vector3.Zero, m_eResult);
        SoundManager.playLoopSE(SE.SE_GOCHISOU_DRUM_ROLL);
        yield return Wait.Until(() =>
        {
            // A click only hurries the hearts; the wait still ends with IsEnd.
            if (qzCommon.chkTP_NoColliderObj()) hearts.SetSkipProc();
            return hearts.IsEnd();
        });
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        SoundManager.stopSE(SE.SE_GOCHISOU_DRUM_ROLL);
        yield return Frames(FRAME_RESULT_END_WAIT);

        if (_coin is { } coin) yield return Wait.For(StartRoutine(ShowCoin(coin)));
        PlayResult(isFinal: true);
        // GOOD and NONE are written in full because both of the enums imported above have them.
        m_compBrom.SetOkyakuStatus(m_eResult switch
        {
            BAD => RESULTBAD,
            NORMAL => RESULTNORMAL,
            RESULT_BROM.GOOD => RESULTGOOD,
            BAD_ZERO => RESULTBADZERO,
            _ => eMENU_BROM_STATUS.NONE,
        });
        yield return Frames(FRAME_RESULT_END_WAIT2);
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        yield return Wait.For(StartRoutine(Leave()));
    }

    IEnumerator<Wait> ShowCoin(PaidCoins paid)
    {
        var counter = task_DispCoin.SetInit(eKELUCOIN.COIN_BROM_EAT, m_prefab_KeluCoin, Object, VEC_POS_COIN)!;
        counter.SetPaid(paid);
        yield return Wait.For(StartRoutine(counter.ShowPaid(F_SCA_COIN)));
    }

    /// <summary>The scene goes on by itself; the button only saves the wait.</summary>
    IEnumerator<Wait> Leave()
    {
        m_compButtonNext.SetButtonAnimIn();
        m_compButtonNext.SetButtonTouchOn(true);
        m_compButtonNext.SetTouch_FreeArea(true);
        float frames = 0;
        // Reaches counts on from one check to the next, so the variable must live outside the
        // lambda.
        yield return Wait.Until(() => m_compButtonNext.IsButtonTouch() || Reaches(ref frames, FRAME_SE_KETTEI_WAIT));
        yield return Curtains.Close();

        bool isViewing = GET_RECIPERESULT_VIWER();
        CLR_RECIPERESULT_VIWER();
        if (isViewing) SetMenuChoiceMode(MENUCHOICE_MODE.ORDER_RESULT, MENUCHOICE_MODE.MN_COMBI);
        else SetMenuChoiceMode(MENUCHOICE_MODE.RESULT, MENUCHOICE_MODE.JISSEKI);
    }

    /// <summary>
    /// The names shift by one step: GOOD here is PERFECT there, NORMAL is GOOD and BAD is NORMAL;
    /// the rest become BAD.
    /// </summary>
    void PlayResult(bool isFinal) => SoundManager.playSE(Menu_RecipeResult_Hyouka2.GetResultSeNo(m_eResult switch
    {
        RESULT_BROM.GOOD => RECIPE_RANK_DEF.PERFECT,
        NORMAL => RECIPE_RANK_DEF.GOOD,
        BAD => RECIPE_RANK_DEF.NORMAL,
        _ => RECIPE_RANK_DEF.BAD,
    }, isFinal ? 1 : 0));
}
