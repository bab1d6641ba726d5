/*
 * Runs one board from entrance to exit in the routine Show, which OnStarted begins. It darkens the
 * background, may offer an advert, explains trials where that applies, and closes. The Entry and
 * Set methods only store settings that Show reads on its way, so they belong before the start. The
 * owner polls IsProcEnd, reads the results and then calls Release, as the board does not destroy
 * itself.
 */
namespace Kelu.Game;

/// <summary>
/// The board that explains trials of locked recipes and shows how far the player's coins go towards one. As a notice it
/// celebrates that a trial can be played.
/// </summary>
public sealed class keluOtameshiBoard : Component
{
    const float FRAME_OUT = 10, FRAME_CIRCLE_KIRA_WAIT = 60, SoundDelay = 0.1f;
    static readonly Vector3 OfferPlace = new(0, 0, -2);

    const float CIRCLE_KIRA_W = 220, CIRCLE_KIRA_H = 100, CIRCLE_KIRA_MAX = 20;

    public SceneObject m_objMain = null!, TicketGroup = null!;
    public qzFontText m_compFont_Mess = null!, m_compFont_RecipePlayNo = null!, m_compFont_CoinMax = null!;
    public qzFontText CoinCount = null!, TicketCount = null!;
    public GaugeLook m_objGuage = null!;
    public task_SpriteButton CloseButton = null!;

    eOTAMESHI_KOUKOKU m_eOtameshiKokuchiBtn;
    /// <summary>
    /// m_bOtameshiStart turns the explanation into the notice. EntryOtameshiStartKokuchi sets it,
    /// but OfferAdvert overwrites it with what holds after the advert.
    /// </summary>
    bool m_bOtameshiStart, m_bKoukouSelectOpen, m_bRecipeMenu_KoukokuButtonOn, m_bAdKoukokuBtnOn, m_bOtameshiKoukokuStartOn;
    SceneObject? m_prefabBlackBoard;
    Menu_StatusCard.LoadObject? m_clsLoadObject_StatusCard_CoinGet, m_clsLoadObject_StatusCard_CardIcon;
    Routine? _show;

    public static SceneObject Template => TrialBoardTemplate.Build();

    public static keluOtameshiBoard Entry(SceneObject template, eOTAMESHI_KOUKOKU eKoukoku)
    {
        var board = template.Copy().Get<keluOtameshiBoard>()!;
        board.m_eOtameshiKokuchiBtn = eKoukoku;
        return board;
    }

    public static keluOtameshiBoard EntryOtameshiStartKokuchi(SceneObject template, eOTAMESHI_KOUKOKU eKoukoku)
    {
        var board = Entry(template, eKoukoku);
        board.m_bOtameshiStart = true;
        return board;
    }

    /// <summary>Offers an advert first, if there is one.</summary>
    public void SetKoukouSelectOpen() => m_bKoukouSelectOpen = true;

    /// <summary>
    /// Sets both flags, because the button setting is passed on only within the offer of an advert.
    /// </summary>
    public void SetRecipeMenu_KoukokuButtonOn() => m_bRecipeMenu_KoukokuButtonOn = m_bKoukouSelectOpen = true;

    /// <summary>
    /// Without a template there is no dark background and also no offer of an advert, even after
    /// SetKoukouSelectOpen.
    /// </summary>
    public void SetBlackBoard(SceneObject? template) => m_prefabBlackBoard = template;

    public void SetLoadObject_StatusCard(Menu_StatusCard.LoadObject? coinGet, Menu_StatusCard.LoadObject? cardIcon) =>
        (m_clsLoadObject_StatusCard_CoinGet, m_clsLoadObject_StatusCard_CardIcon) = (coinGet, cardIcon);

    /// <summary>
    /// False before the start too, and true only after the closing animation has had its frames.
    /// </summary>
    public bool IsProcEnd() => _show is { IsDone: true };

    /// <summary>Whether the offer of an advert was used up.</summary>
    public bool IsAdKoukou() => m_bAdKoukokuBtnOn;

    /// <summary>Whether the notice has reached its message.</summary>
    public bool IsOtameshiKoukokuStart() => m_bOtameshiKoukokuStartOn;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    IEnumerator<Wait> Show()
    {
        var dark = m_prefabBlackBoard == null ? null
            : keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, new(0, 0, 2), eSYS_LAYER_DEF.eL_2D_COM);
        if (dark != null) yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        bool offersAdvert = dark != null && m_bKoukouSelectOpen && m_eOtameshiKokuchiBtn != eOTAMESHI_KOUKOKU.NONE;
        if (offersAdvert) yield return Wait.For(StartRoutine(OfferAdvert()));
        // Without an offer the explanation always shows. After an offer it shows only if a trial
        // can now start; otherwise the board goes straight to its exit.
        if (!offersAdvert || m_bOtameshiStart) yield return Wait.For(StartRoutine(Explain()));
        m_objMain.Pop(eCELLFADE_MODE.OUT, FRAME_OUT);
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        // Keeps the routine alive while the panel pops out, so that the owner doesn't release the
        // board too early.
        yield return FrameCounter.Frames(FRAME_OUT);
    }

    IEnumerator<Wait> OfferAdvert()
    {
        var offer = keluCoinGetBoard.Entry(keluCoinGetBoard.Template, Object, m_eOtameshiKokuchiBtn);
        offer.Object.LocalPosition = OfferPlace;
        offer.SetLoadObject_StatusCard(m_clsLoadObject_StatusCard_CoinGet, m_clsLoadObject_StatusCard_CardIcon);
        if (m_bRecipeMenu_KoukokuButtonOn) offer.SetRecipeMenu_KoukokuButtonOn();
        yield return Wait.Until(offer.IsProcEnd);
        // Copied before Release destroys the offer, so that IsAdKoukou can still answer.
        m_bAdKoukokuBtnOn = offer.m_bAdKoukokuBtnOn;
        offer.Release();
        // Checked anew because the advert may have changed whether a trial can start.
        m_bOtameshiStart = _MenuSystem.CHK_MM_START_OTAMESHI() && !GameSecret.Is_PackOpen_Def();
    }

    IEnumerator<Wait> Explain()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI, delay: SoundDelay);
        // The texts are filled in before the panel becomes active, so it doesn't appear with empty
        // figures.
        ShowFigures();
        if (m_bOtameshiStart) CloseButton.SetTouch_FreeArea(m_objMain);
        m_objMain.Active = true;
        var entrance = task_ModelEffect_In.EntrySingle(m_objMain, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(0.7f);
        yield return Wait.Until(entrance.Finish);
        if (m_bOtameshiStart)
        {
            eff_PT_CircleKira.Entry(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira), 0, -100,
                CIRCLE_KIRA_H, CIRCLE_KIRA_W, qzSysDef._FPS_UPDATE / 2f, CIRCLE_KIRA_MAX)?.SetScale(0.5f);
            // The sparkle gets 60 frames before the message changes. IsOtameshiKoukokuStart turns
            // true in the same step as the new text and its sound.
            yield return FrameCounter.Frames(FRAME_CIRCLE_KIRA_WAIT);
            m_bOtameshiKoukokuStartOn = true;
            m_compFont_Mess.SetText(keluTextTable.Get(eKELU_TEXT.OTM_COIN_EMPTY));
            SoundManager.playSE(SE.SE_JIN_EVENT_SUCCESS);
        }
        // Touch is turned on after the entrance and, for a notice, after the message, so the wait
        // below begins with everything in view.
        CloseButton.SetButtonTouchOn(true);
        yield return Wait.Until(CloseButton.IsButtonTouch);
    }

    /// <summary>
    /// Shows the coins twice: as they are against the most that can be held, and capped at the
    /// price of a trial. With a price of 50, 30 coins give "30 / 50" and a gauge of 0.6, while 70
    /// give "50 / 50" and 1. The price has to be above 0 for the gauge to have a meaning.
    /// </summary>
    void ShowFigures()
    {
        var (coins, price) = (keluSaveData.GET_SAVE_PLAY_KELUCOIN(), keluGameInfo.GetOtameshi_RecipePlayCoinMax());
        int tickets = keluGameInfo.GetSave_OtameshiTicketCnt();
        CoinCount.SetText($"{coins} / {qzSaveData.KELUCOIN_MAX_OTAMESHI}");
        m_compFont_CoinMax.SetText($"{Math.Min(coins, price)} / {price}");
        m_compFont_RecipePlayNo.SetText($"× {keluGameInfo.GetOtameshi_RecipePlayAll()}");
        // The cast keeps this from being a whole-number division, which would give 0 until the
        // price is reached.
        m_objGuage.Value = Math.Min(coins, price) / (float)price;
        TicketGroup.Active = !_MenuSystem.CHK_MM_MODE_OTAMESHI_TICKET_OFF();
        // The upper limit appears only in the mode with presented tickets; otherwise the count
        // stands alone.
        TicketCount.SetText(_MenuSystem.CHK_MM_MODE_OTAMESHI_TICKET_PRESENT()
            ? $"{tickets} / {keluGameInfo.OTAMESHI_TICKET_MAX_PRESENT}" : $"{tickets}");
        if (tickets < 1) TicketGroup.Children[0].Dim();
    }
}
