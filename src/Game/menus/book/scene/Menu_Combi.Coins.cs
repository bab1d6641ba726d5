/*
 * Shows the player's coins on the board and on the gauge of the trial button, and opens the thanks
 * coins when the board is pressed. ShowButtons enters the button and the board; checkCoinBoard can
 * later light up a board that was entered without thanks coins. m_bThanksCoin_On decides both the
 * colour of the board and whether it takes touches. The saved coins are not watched, so
 * SetCoinDisp must be called after they change.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

// The board with the player's coins, and the button whose gauge fills towards a trial.
public sealed partial class Menu_Combi
{
    static readonly float FRAME_ANIM_INOUT = qzSysDef.qzCHG_FPS60(6);
    static readonly Vector3 VEC_POS_BTN_TICKET = new(24, 22, -1), VEC_POS_THANKSCOIN_HAND = new(30, -20, -3);

    public task_SpriteButton m_compSpButton_CoinBoard = null!;
    public qzFontText m_compFontTex_CoinBoard = null!;

    /// <summary>The trial button while a trial can be paid, and while it cannot.</summary>
    public SceneObject m_objSpButtonCoinOpen = null!, m_objSpButtonCoinClose = null!;

    public SceneObject m_prefab_PopUp_ThanksCoin = null!;
    public SceneObject? m_prefab_GetCoinBonusChance;
    public Sprite m_sprite_Ticket = null!;

    /// <summary>
    /// Belongs to the current CoinButton and is set and dropped with it; without a button the gauge
    /// updates are skipped.
    /// </summary>
    task_Guage? m_compGuageCoin;
    task_CellFade? m_compCellFade_CoinBoard;
    SceneObject? m_objHandIcon_ThanksCoin;
    bool m_bThanksCoin_On;

    /// <summary>
    /// Kept in MenuButtons so that the common loops for touch, animation and polling cover this
    /// button too.
    /// </summary>
    task_SpriteButton? CoinButton
    {
        get => Button(BUTTON_NO_DEF.OTAMESHI_COIN);
        set => MenuButtons[(int)BUTTON_NO_DEF.OTAMESHI_COIN] = value;
    }

    public void SetCoinDisp()
    {
        // Coins counted by DailyCoins are left out: 120 saved and 20 there show as 100. Without
        // DailyCoins nothing is subtracted.
        int coins = GET_SAVE_PLAY_KELUCOIN() - (DailyCoins?.Coins ?? 0);
        m_compFontTex_CoinBoard.SetText($"{coins}");
        m_compGuageCoin?.SetPara(coins);
        m_compGuageCoin?.SetParaMax(keluGameInfo.GetOtameshi_RecipePlayCoinMax());
    }

    void entryCoinBoard()
    {
        // The colour is chosen from this flag, so it must be set first.
        m_bThanksCoin_On = HasThanksCoins;
        setCoinBoardColor();
        SetCoinDisp();
        m_compCellFade_CoinBoard = m_compSpButton_CoinBoard.Object.PopWatched(eCELLFADE_MODE.IN, FRAME_ANIM_INOUT);
    }

    static bool HasThanksCoins => task_PopUp_ThanksCoin.HasServer && GET_SAVE_THANQ_COIN_ALL() != 0;

    void setCoinBoardColor() => func_info_board_coin_00.SetColor(
        m_compSpButton_CoinBoard.Object,
        m_bThanksCoin_On ? func_info_board_coin_00.COLOR_TYPE.RED : func_info_board_coin_00.COLOR_TYPE.BASE);

    void checkCoinBoard()
    {
        if (!HasThanksCoins) return;
        // Asked before the return below, so that a board already lit on entering can still get its
        // hand.
        if (m_objHandIcon_ThanksCoin == null && IS_SAVE_THANQ_COIN_OPEN_START())
            m_objHandIcon_ThanksCoin = PointAt(m_compSpButton_CoinBoard.Object, "ThanksCoin_Hand", VEC_POS_THANKSCOIN_HAND, 1);
        if (m_bThanksCoin_On) return;
        m_bThanksCoin_On = true;
        setCoinBoardColor();
        // The board joins late and copies the touch state of a neighbour; otherwise it could be
        // pressed while the other buttons are switched off.
        m_compSpButton_CoinBoard.SetButtonTouchOn(Button(BUTTON_NO_DEF.STATUS_CARD)!.GetButtonTouchOn());
    }

    bool IsCoinBoardPressed() => m_compSpButton_CoinBoard.IsButtonTouch();

    IEnumerator<Wait> ShowThanksCoins()
    {
        // The opening is recorded while the hand still hangs, because checkCoinBoard consults the
        // save data before hanging another. The advert, too, belongs to this case alone.
        if (m_objHandIcon_ThanksCoin != null)
        {
            SET_SAVE_THANQ_COIN_OPEN();
            _MenuSystem.SET_MM_SAVE_ON();
            ReleaseHand(ref m_objHandIcon_ThanksCoin);
            SDKManager.ShowInterstitial(AdvertPlacement, null);
        }
        var popUp = task_PopUp_ThanksCoin.Entry(m_prefab_PopUp_ThanksCoin, Object);
        yield return Wait.Until(() => popUp.m_bIsEnd);
        popUp.Release();
        BackToIdle();
    }

    void entryCoinButton()
    {
        // An existing button is kept as it is. Since the open or closed look is chosen at
        // creation, a change shows only after releaseCoinButton and a new entry.
        if (!_MenuSystem.CHK_MM_MODE_OTAMESHI() || CoinButton != null || m_bOtameshi_DefPackAll) return;
        CoinButton = task_SpriteButton.EntrySpriteButton(
            keluGameInfo.IsOtameshi_RecipePlayOn() ? m_objSpButtonCoinOpen : m_objSpButtonCoinClose,
            m_objAnchor_TopLeft, VEC_POS_BUTTON_POS[(int)BUTTON_NO_DEF.OTAMESHI_COIN], Vector3.One, eSYS_LAYER_DEF.eL_2D_COM);
        m_compGuageCoin = task_Guage.GetComponent(CoinButton.Object);
        // Gives the gauge its value and maximum before it starts.
        SetCoinDisp();
        m_compGuageCoin?.StartProc();
        if (keluGameInfo.GetSave_OtameshiTicketCnt() > 0) m_sprite_Ticket.Put(CoinButton.Content, VEC_POS_BTN_TICKET, 0.4f);
        if (_MenuSystem.CHK_MM_FIRSTAGE()) CoinButton.SetButtonAnimAction();
    }

    void releaseCoinButton()
    {
        CoinButton?.ReleaseSpriteButton();
        (CoinButton, m_compGuageCoin) = (null, null);
    }

    /// <summary>
    /// Null when no chance is due. Otherwise the caller waits for its end, releases it and
    /// refreshes the coin display.
    /// </summary>
    Menu_GetCoinBonusChance? entryGetCoinBonusChance()
    {
        bool isDue = m_prefab_GetCoinBonusChance != null && _MenuSystem.CHK_MM_MODE_OTAMESHI()
            && keluGameInfo.CHK_SAVE_OTAMESHI_COIN_ON() && Menu_GetCoinBonusChance.CheckCanPlay_Weekend();
        return !isDue ? null : Menu_GetCoinBonusChance.Entry(
            m_prefab_GetCoinBonusChance!, new(0, 0, -10), Menu_GetCoinBonusChance.MostCoins);
    }
}
