namespace Kelu.Game;

/// <summary>
/// The board of the offer of more time: the score beside the week's best, and the buttons that can be offered now.
/// </summary>
public sealed class PopUp_PreTimeEnd : Component
{
    const eKELUCOIN USE_COIN_ENUM = eKELUCOIN.COIN_SUB_CHALLENGE_CONTINUE;
    const float F_TIME_BONUS_ICON = 15, F_PARA_BONUS_ICON_MAX = 1, F_PARA_BONUS_ICON_MIN = 0.9f;
    const float SIZE_COIN = 0.8f;

    /// <summary>The height of the second button without the first.</summary>
    const float AloneAt = -72;

    static readonly Vector3 POS_COIN = new(190, 0, -2);

    public qzFontText NowScore = null!, HighScore = null!;
    public task_SpriteButton AdButton = null!, CoinButton = null!, CancelButton = null!;

    /// <summary>Says that in a skill test the advert earns a bonus as well.</summary>
    public SceneObject BonusIcon = null!;

    /// <summary>Fills the place of the buttons when there is no advert to offer.</summary>
    public SceneObject Consolation = null!;

    public SceneObject p_CoinData = null!;

    /// <summary>Asks whether the player wants more time.</summary>
    public qzFontText Question = null!;

    task_DispCoin? s_CoinTask;
    bool m_bUdedameshi;

    public static task_DispCoin? GetCoinTask(SceneObject? objPopUp) => objPopUp?.Get<PopUp_PreTimeEnd>()?.s_CoinTask;

    /// <summary>Whether the challenge is a skill test.</summary>
    public static bool IsMode_Udedameshi(SceneObject? objPopUp) => objPopUp?.Get<PopUp_PreTimeEnd>()?.m_bUdedameshi ?? false;

    /// <summary>Pays for the time with coins, and answers whether the player had enough.</summary>
    public static bool SetCoinAnim(SceneObject? objPopUp, float fPausePlusCnt)
    {
        if (GetCoinTask(objPopUp) is not { } coins) return false;
        bool canPay = coins.CheckAnimOK_CoinNum();
        if (canPay) coins.SetCoinNumDispON();
        coins.SetPauseCnt(fPausePlusCnt);
        coins.SetChangeAnim();
        return canPay;
    }

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        var game = keluGameInfo.MG_GET_GAMENUM();
        m_bUdedameshi = _MenuSystem.CHK_MM_MODE_UDEDAMESHI_CHALLENGE()
            && keluChallenge_Tbl.GetSelectKind(game) == CHALLENGE_SELECT_KIND.NORMAL;
        var (score, best) = (keluGameInfo.GET_CHALLENGE_SCORE(), keluGameInfo.GetChallengWeeklyScore(game));
        NowScore.SetText($"{score}");
        HighScore.SetText($"{best}");
        if (score > best) Question.SetText(keluMgNameText.Shared("RecordMoreTime"));
        OfferAdvert();
        OfferVideo();
        Consolation.Active = !AdButton.Object.Active && !CoinButton.Object.Active;
        if (Consolation.Active) Question.SetText(keluTextTable.Get(eKELU_TEXT.MG_OSHIMAI));
        task_PopUpCom.SetCancelButton(Object, Arm(CancelButton));
    }

    static task_SpriteButton Arm(task_SpriteButton button)
    {
        button.SetPauseUseOn(true);
        button.SetButtonAnimIn();
        return button;
    }

    void AddExtra(task_SpriteButton button)
    {
        button.SetButtonAnimAction(true);
        button.SetButtonAction_Small();
        task_PopUpCom.SetExButton(Object, Arm(button));
    }

    void OfferAdvert()
    {
        AddExtra(AdButton);
        BonusIcon.Active = m_bUdedameshi;
        task_CellFade.EntryTask(
            BonusIcon, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, F_TIME_BONUS_ICON, -1, F_PARA_BONUS_ICON_MAX,
            F_PARA_BONUS_ICON_MIN, useBase: true)
            .SetUseUnscaledDeltaTime();
        if (keluGameInfo.IsAbleToShow(eAdType.PICTURE)) return;
        AdButton.Object.Active = false;
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CON10, KELU_GAI_ACTION.eACTION_ERROR, KELU_GAI_LABEL.eLABEL_NONE);
    }

    void OfferVideo()
    {
        CoinButton.Object.Active = SDKManager.IsAdReady(VideoData.v_buff_mfzs);
        if (!CoinButton.Object.Active) return;
        AddExtra(CoinButton);
        if (!AdButton.Object.Active) CoinButton.Object.At(0, AloneAt, 0);
        // The time costs nothing, and a coin on the button would say otherwise.
        s_CoinTask =
            task_DispCoin.SetInit_DispOff(USE_COIN_ENUM, p_CoinData, CoinButton.Content, POS_COIN, eSYS_LAYER_DEF.eL_2D_LAST);
        s_CoinTask?.SetNowScale(SIZE_COIN);
        s_CoinTask?.SetBaseSize(SIZE_COIN);
        s_CoinTask?.SetCoinNumDispOFF();
    }
}
