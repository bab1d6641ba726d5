/*
 * Decides after a game whether to offer an advert, builds the board for it and pays out the
 * reward. entryKoukoku makes the board but leaves it inactive; RunAdvert then moves
 * m_iProc_Koukoku on by at most one transition per call, through growing, offering, watching and,
 * for ingredient items, their animation. An advert that does not finish leads back to the offer.
 * While it is watched, m_bRetryNow is set and the common buttons and both offers are off, so this
 * code shares its state with the retry button.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;
using static Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

// The board that offers an advert ("koukoku"): for a retry after a poor grade, else for ingredient items ("foodon").
public sealed partial class MG_MiniGameResult
{
    enum AdvertStep { Grow = 0, Growing = 1, Offer = 10, Watch = 11, Award = 26, Over = 100 }

    /// <summary>The chance of the board in a challenge, in percent.</summary>
    const int KOUKOKU_PER = 50;
    const float F_TIME_BONUS_ICON = 15, F_PARA_BONUS_ICON_MIN = 0.8f, F_PARA_BONUS_ICON_MAX = 1;
    const float CoinSwaySpeed = 30, CoinSwayDegrees = 15;

    static readonly Vector3 VEC_POS_KOUKOKU = new(-220, -313, defineApl.Z_KELU_BUTTON - 1);
    static readonly Vector3 VEC_POS_KOUKOKU_EVERYPLAY = VEC_POS_KOUKOKU.WithY(-417);
    static readonly Vector3 VEC_POS_FOODN_GETANIM = new(0, 0, defineApl.LAST_Z_APP);

    public Sprite m_spriteGetCoin = null!, m_spriteCoinChan = null!, m_spriteChirashi = null!;
    public Sprite m_spriteFoodon = null!, m_spriteBonusIcon = null!;
    public SceneObject? m_prefab_FoodnGetAnim;

    AdvertStep m_iProc_Koukoku;
    SceneObject? m_objButtonKoukoku_Oya;
    task_SpriteButton? m_compSpriteButton_RetryKoukoku;
    task_CellFade? m_compCellFade_KoukokuRetry;
    task_FoodonGetAnim? m_compFoodonGetAnim;
    /// <summary>
    /// A copy of m_bRetryOn taken when the board is built, so that the reward agrees with the board
    /// on show.
    /// </summary>
    bool m_bKoukokouRetryOn;

    /// <summary>The ingredient items have been given in this recipe already.</summary>
    bool m_bADPicFoodon;

    /// <summary>Which advert is on offer, as a reason for coins.</summary>
    public eKELUCOIN m_eKeluCoin_Koukoku { get; private set; }

    /// <summary>
    /// The dojo is tested before the challenge, and a challenge gets one label for every grade:
    /// GOOD there gives eLABEL_CHALLENGE, as its arm stands before that of eLABEL_MGSELECT_GOOD.
    /// </summary>
    KELU_GAI_LABEL AdvertLabel => (m_bMode_Doujyou, m_eScore == MINIGAMESCORE.GOOD) switch
    {
        (true, true) => eLABEL_DOJO_GOOD,
        (true, false) => eLABEL_DOJO,
        _ when m_bMode_Challenge => eLABEL_CHALLENGE,
        (false, true) => eLABEL_MGSELECT_GOOD,
        _ => eLABEL_MGSELECT,
    };

    bool IsAdvertDue()
    {
        if (_MenuSystem.CHK_MM_ADSKIP_OTAMESHI() || m_bPractice) return false;
        // Any grade but GOOD makes the advert due; the count is asked only after GOOD.
        if (!m_bMode_Challenge) return m_eScore != MINIGAMESCORE.GOOD || keluGameInfo.CHK_KOUKOKU_MG_CNT();
        // With no coin left the advert is due at once; with one or more it takes the high-score
        // flag and then a draw at 50 percent.
        return keluSaveData.GET_SAVE_PLAY_KELUCOIN() < 1
            || (keluGameInfo.GET_CHALLENGE_HIGH_SCORE_ON() && qzRand.IsGetRandPer(KOUKOKU_PER));
    }

    void entryKoukoku()
    {
        // Any early return in this method leaves m_objButtonKoukoku_Oya null, and RunAdvert then
        // stays at Grow and answers false.
        if (!IsAdvertDue()) return;
        if (!keluGameInfo.IsAbleToShow(eAdType.PICTURE))
        {
            keluGAI.LogEvent(eCATEGORY_KOUKOKU2D, eACTION_ERROR, eLABEL_NONE);
            return;
        }

        keluGAI.LogEvent(eCATEGORY_KOUKOKU2D, eACTION_START, AdvertLabel);
        if (!SDKManager.isGetCustomerSwitch) return;

        m_bKoukokouRetryOn = m_bRetryOn;
        m_eKeluCoin_Koukoku = m_bKoukokouRetryOn ? eKELUCOIN.COIN_AD_IMG_MGRESULT_RETRY : eKELUCOIN.COIN_AD_IMG_MGRESULT;
        // Only the plain board makes room for Everyplay, by 104 units: its y goes from -313 to
        // -417.
        var place = !m_bKoukokouRetryOn && task_Everyplay.IsEveryplayShow() ? VEC_POS_KOUKOKU_EVERYPLAY : VEC_POS_KOUKOKU;
        var board = m_objButtonKoukoku_Oya = entryRertyBoard("ButtonKoukoku_Oya", m_compAnchor_TopRight_Relative, place);
        m_compSpriteButton_RetryKoukoku = m_bKoukokouRetryOn ? FillRetryAdvert(board) : FillPlainAdvert(board);
        m_compSpriteButton_RetryKoukoku.Object.Name = "Advert";
        m_compSpriteButton_RetryKoukoku.SetButtonAnimAction();
        // The board stays hidden until Scale activates it in GrowAdvert.
        board.Active = false;
    }

    task_SpriteButton FillRetryAdvert(SceneObject board)
    {
        Show(m_spriteChirashi, board, new(0, 30, 1), 1.5f);
        Show(m_spriteGetCoin, board, new(20, 50, 2), 0.9f);
        string words = keluTextTable.Get(eKELU_TEXT.AD_KOUKOKU_LOOK_YES);
        LastLayer.Text(m_prefab_FontText, board, words, FONTTEXT_COLOR.W_BLUE, new(0, -38, 1), new(0.6f, 0.6f, 1));
        return entryRetryButton(board);
    }

    task_SpriteButton FillPlainAdvert(SceneObject board)
    {
        Show(m_spriteGetCoin, board, new(30, 45, -1), 0.8f);
        var coin = Show(m_spriteCoinChan, board, new(-86, 55, -1), 0.8f);
        task_ModelEffect_Yureru.Entry(coin, eMODELEFFECT_MODE_DEF.ROT_Z, CoinSwaySpeed, CoinSwayDegrees);
        if (!m_bADPicFoodon)
            task_ModelEffect_Yureru.Change_YureruRotZ_Slow(
                Show(m_spriteFoodon, board, new(0, 108, -1), 0.8f), bRand: false, bInit: false);
        if (m_bUdedameshi)
        {
            task_CellFade.EntryTask(Show(m_spriteBonusIcon, board, new(75, 170, 1), 0.55f, tilt: 20), eCELLFADE_TYPE.SCALE,
                eCELLFADE_MODE.OUTIN, F_TIME_BONUS_ICON, -1, F_PARA_BONUS_ICON_MAX, F_PARA_BONUS_ICON_MIN, useBase: true);
        }

        var button = EntryOfferButton(board, "Advert", keluTextTable.Get(eKELU_TEXT.AD_KOUKOKU_LOOK_YES), y: -66, scale: 0.9f);
        button.SetTextScale(new(0.75f, 0.75f, 1));
        return button;
    }

    /// <summary>Answers whether the advert has earned a retry and the screen is to end.</summary>
    bool RunAdvert()
    {
        // A step whose guard fails ends up in the last arm, which keeps it; so Offer, for
        // instance, lasts until the button is touched.
        m_iProc_Koukoku = m_iProc_Koukoku switch
        {
            AdvertStep.Grow when m_objButtonKoukoku_Oya != null => GrowAdvert(),
            AdvertStep.Growing when m_compCellFade_KoukokuRetry!.Get_End() => OfferAdvert(),
            AdvertStep.Offer when m_compSpriteButton_RetryKoukoku!.IsButtonTouch() => ShowAdvert(),
            AdvertStep.Watch => qzAdManager.GetAdState(eAdType.PICTURE) switch
            {
                eAdState.RUNNING => AdvertStep.Watch,
                eAdState.DONE => RewardAdvert(),
                _ => OfferAdvertAgain(),
            },
            AdvertStep.Award when m_compFoodonGetAnim!.CheckEnd() => EndAdvert(),
            _ => m_iProc_Koukoku,
        };
        // A plain advert ends in Over as well, so IsRetry must also hold before the screen is told
        // to end.
        return m_iProc_Koukoku == AdvertStep.Over && IsRetry;
    }

    AdvertStep GrowAdvert()
    {
        m_compCellFade_KoukokuRetry = Scale(m_objButtonKoukoku_Oya, eCELLFADE_MODE.IN, null);
        return AdvertStep.Growing;
    }

    AdvertStep OfferAdvert()
    {
        m_compSpriteButton_RetryKoukoku!.SetButtonTouchOn(true);
        return AdvertStep.Offer;
    }

    AdvertStep ShowAdvert()
    {
        // Both offers are locked, since a retry accepted now would run beside the advert.
        SetOffersTouch(false);
        keluGAI.LogEvent(eCATEGORY_KOUKOKU2D, eACTION_CHECK, AdvertLabel);
        qzAdManager.Show(eAdType.PICTURE);
        m_bRetryNow = true;
        HideCommonButtons();
        return AdvertStep.Watch;
    }

    /// <summary>
    /// Undoes what ShowAdvert did, so that the same board can be pressed again.
    /// </summary>
    AdvertStep OfferAdvertAgain()
    {
        SetOffersTouch(true);
        m_compSpriteButton_RetryKoukoku!.RestartButton();
        ShowCommonButtons();
        m_bRetryNow = false;
        return AdvertStep.Offer;
    }

    AdvertStep RewardAdvert()
    {
        if (m_bUdedameshi) _MenuSystem.SET_UDEDAMESHI_AD_CNT();
        ShrinkOffers();
        // The common buttons stay out, because the screen is about to end; clearing m_bRetryNow
        // lets it.
        if (m_bKoukokouRetryOn)
        {
            keluGameInfo.SET_MG_END_STATE(MG_STATE_END_DEF.RETRY);
            m_bRetryNow = false;
            return AdvertStep.Over;
        }
        // No items are given in a challenge or where they were given before, so there is no
        // animation to wait for and Award is skipped.
        if (m_bMode_Challenge || m_bADPicFoodon) return EndAdvert();

        keluGameInfo.SET_AD_PIC_FOODON();
        m_compFoodonGetAnim = task_FoodonGetAnim.SetInit(
            keluFoodon.eFOODON_GET_MODE.MGRESULT, m_prefab_FoodnGetAnim!, Object, VEC_POS_FOODN_GETANIM, Layer);
        return AdvertStep.Award;
    }

    AdvertStep EndAdvert()
    {
        // Null when RewardAdvert comes here directly, without playing the animation.
        if (m_compFoodonGetAnim != null) m_compFoodonGetAnim.Release();
        ShowCommonButtons();
        m_bRetryNow = false;
        return AdvertStep.Over;
    }
}
