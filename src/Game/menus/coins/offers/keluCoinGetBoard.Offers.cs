/*
 * Settles what a place offers, draws that offer as a row of prizes with its answers, and reports
 * it to the analytics log. Show calls HasOffer first and ends the board when it returns false;
 * otherwise the variant is chosen and reported, and BuildLook draws the board. These steps share
 * m_eKeluCoin, m_iCoin, m_eEntry_AdType and m_eOtameshiKokuchiBtn, so the advert must be found
 * before the coin reason and amount are final. LayEarnings can still change the reason and amount
 * while it draws.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.eOTAMESHI_KOUKOKU;
using static Kelu.Game.KELU_GAI_CATEGORY;
using static Kelu.Game.keluGameInfo;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;

namespace Kelu.Game;

// What is offered at each place, and how the board tells it.
public sealed partial class keluCoinGetBoard
{
    eKELUCOIN m_eKeluCoin;
    int m_iCoin;

    bool IsFirstOffer => m_eKeluCoin == COIN_AD_MOVIE_FIRST;

    bool HasOffer()
    {
        // The order of the theater arms matters: KELU and KELU_FOOD rank below KELU_BOOST and
        // share one reason, while both ZORVELLI types rank above it and fall through to the third
        // arm.
        m_eKeluCoin = _place switch
        {
            Place.Fishing => COIN_FISHING_BAIT,
            Place.RecipeMenu when !m_bRecipeMenu_KoukokuButtonOn => GetOtameshi_KeluCoin(),
            Place.Theater when m_eMode_MovieTheater == THEATER_TYPE.KELU_BOOST => COIN_KELU_MOVIE_BOOST,
            Place.Theater when m_eMode_MovieTheater < THEATER_TYPE.KELU_BOOST => COIN_KELU_MOVIE_FIN,
            Place.Theater => COIN_ZORV_MOVIE_FIN,
            _ => COIN_AD_MOVIE,
        };
        bool hasOffer = _place switch
        {
            Place.RecipeMenu => true,
            Place.Fishing => m_eFishingActType != FISHING_ACT_TYPE.MAX,
            Place.ItemStore => IsStoreOfferDue(),
            _ => FindAdvert(),
        };
        // Must follow the search above, which may have turned a video into a picture. Theater
        // reasons are left alone, so their amount does not depend on the kind of advert.
        if (m_eKeluCoin == COIN_AD_MOVIE && m_eOtameshiKokuchiBtn == CHIRASHI) m_eKeluCoin = COIN_AD_IMG;
        // Read only after the swap, because the two advert reasons have different caps: 20 coins
        // for a video, 10 for a picture.
        m_iCoin = _place == Place.Restaurant ? 0 : task_DispCoinTbl.GetCoin(m_eKeluCoin);
        return hasOffer;
    }

    /// <summary>Looks for the advert that was asked for; a picture serves in place of a video.</summary>
    bool FindAdvert()
    {
        // A type of NONE also becomes PICTURE here, so a caller that wants a video must ask for
        // MOVIE beforehand.
        if (m_eEntry_AdType != eAdType.MOVIE || !qzAdManager.IsAbleToShow(eAdType.MOVIE)) m_eEntry_AdType = eAdType.PICTURE;
        bool isFound = m_eEntry_AdType == eAdType.MOVIE || qzAdManager.IsAbleToShow(eAdType.PICTURE);
        // The cast needs the same numbers in both enums; Entry relies on this in the other
        // direction.
        m_eOtameshiKokuchiBtn = isFound ? (eOTAMESHI_KOUKOKU)m_eEntry_AdType : default;
        return isFound;
    }

    /// <summary>
    /// The visit is counted only once an advert has been found, so a visit without one does not use
    /// up the offer. Skipping the check bypasses the limits, but the visit is still counted.
    /// </summary>
    bool IsStoreOfferDue()
    {
        if (!m_bItemStoreDispCheckSkip
            && (IsSaveOtameshi_AdLookStop_ItemStore()
                || GetSaveOtameshi_AdLookCnt_ItemStore() >= keluJSON.GetADS_OneDayItemStore()))
            return false;
        // EntryItemStore passes NONE, which FindAdvert would turn straight into a picture.
        m_eEntry_AdType = eAdType.MOVIE;
        if (!FindAdvert()) return false;
        AddSaveOtameshi_AdLookCnt_ItemStore();
        SetSaveOtameshi_AdLookStop_ItemStore();
        return true;
    }

    (eKELU_TEXT Title, eKELU_TEXT Message) Captions => (_place, m_ePrcoMode) switch
    {
        (Place.Restaurant, _) => (REST_TIT_GET_FOOD, REST_MESS_GET_FOOD),
        (Place.Fishing, _) => (AD_FISHING_MAKIE, TIPS_FISHING_MAKIE),
        (_, PROC_MODE._TYPE01) => (AD_COIN_GET_CHANCE_2, AD_COIN_GET_CHANCE_2_MESS),
        (_, PROC_MODE._TYPE02 or PROC_MODE._TYPE03) => (AD_COIN_GET_CHANCE_BONUS, AD_COIN_GET_CHANCE_BONUS_MESS),
        (_, PROC_MODE._TYPE04) => (AD_TICKET_TTL, AD_TICKET_MESS),
        _ when IsFirstOffer => (AD_COIN_GET_CHANCE_BONUS, AD_COIN_GET_NOW_BONUS_MESS),
        _ => (AD_COIN_GET_CHANCE_1, AD_COIN_GET_CHANCE_1_MESS),
    };

    CoinBoardLook BuildLook()
    {
        var (title, message) = Captions;
        var look = new CoinBoardLook(Object, _place == Place.Fishing ? VEC_POS_MAIN_FISHING : VEC_POS_MAIN, title, message);
        if (_place == Place.Fishing) LayChum(look);
        else
        {
            look.AddAnswers(m_eOtameshiKokuchiBtn);
            LayEarnings(look);
        }
        if (_place is not (Place.RecipeMenu or Place.ItemStore)) return look;

        look.AddMascot();
        if (IsFirstOffer || m_ePrcoMode != PROC_MODE._DEFAULT) look.AddOnlyNow();
        if (m_eOtameshiKokuchiBtn is MOVIE or CHIRASHI) look.AddTips();
        // With 2 chances left the note is ADV_CHANCE_01 + 2, and with 9 it stops at ADV_CHANCE_05.
        // This needs the texts between them to be consecutive. A negative count shows no note.
        int chances = GetSaveOtameshi_AdPopupMax() - GetSaveOtameshi_AdPopupCnt();
        if (_place == Place.RecipeMenu && !m_bRecipeMenu_KoukokuButtonOn && chances >= 0)
            look.AddNote(ADV_CHANCE_01 + Math.Min(chances, ADV_CHANCE_05 - ADV_CHANCE_01));
        return look;
    }

    void LayChum(CoinBoardLook look)
    {
        look.Lay(new(Ui.Image(null, FishingPictures.Bait).Object, 100), Prize.Arrow, Catch(BURI_BLUE), Catch(TAI_RED),
            Catch(TAKO));
        // Costs are negative in the coin table, so the sign is dropped for display.
        int price = Math.Abs(task_DispCoinTbl.GetCoin(COIN_FISHING_BAIT));
        // BOTH passes true and a price, AD passes true and null, and COIN passes false and a
        // price.
        look.AddChoice(m_eFishingActType != FISHING_ACT_TYPE.COIN,
            m_eFishingActType == FISHING_ACT_TYPE.AD ? null : $"{keluTextTable.Get(CHA_USE_A_COIN)} × {price}");

        static Prize Catch(Menu_Fishing_Tbl.FISH_TYPE type) => Prize.Of(Menu_Fishing_Prefab_Tbl.PictureOf(type, 100, 76), 100);
    }

    /// <summary>
    /// Run this once per board: the doubling for _TYPE02 is written back to m_iCoin, so 20 becomes
    /// 40 and a second run would make it 80.
    /// </summary>
    void LayEarnings(CoinBoardLook look)
    {
        List<Prize> row = [Prize.Of(CoinBoardLook.PictureOf(m_eOtameshiKokuchiBtn), 80), Prize.Arrow];
        bool hasRoulette = m_ePrcoMode == PROC_MODE._TYPE03;
        if (m_ePrcoMode == PROC_MODE._TYPE02) m_iCoin *= 2;
        if (IsTicketDraw) row.AddRange(TicketOrCoins(look));
        else if (_place != Place.Restaurant) row.Add(look.Amount(m_eKeluCoin, m_iCoin));
        // The roulette takes the place of the star card; the two are not shown together.
        if (hasRoulette) row.Add(AddRoulette());
        else if (PaysForStars) row.AddRange([Prize.Plus, Prize.Card]);
        // A restaurant has no coin amount in the row, so its basket stands alone, larger and
        // without a plus.
        if (GivesIngredients && _place == Place.Restaurant) row.Add(Prize.Of("basket", 96));
        else if (GivesIngredients) row.AddRange([Prize.Plus, Prize.Of("basket", 70)]);
        look.Lay(row);
    }

    /// <summary>
    /// The label is the distance from _DEFAULT, so _TYPE02 reports 2. The first offer reports 50
    /// instead of 0, and _TYPE05 reports 0 instead of 5. A variant must have been chosen before, as
    /// NONE would come out as -1.
    /// </summary>
    void ReportVariant(KELU_GAI_ACTION action) => keluGAI.LogEvent(eCATEGORY_KOUKOKU, action, m_ePrcoMode switch
    {
        PROC_MODE._DEFAULT when IsFirstOffer => 50,
        PROC_MODE._TYPE05 => 0,
        _ => m_ePrcoMode - PROC_MODE._DEFAULT,
    });

    void ReportCheck()
    {
        keluGAI.LogEvent(eCATEGORY_KOUKOKU, KELU_GAI_ACTION.eACTION_CHECK,
            m_bRecipeMenu_KoukokuButtonOn ? KELU_GAI_LABEL.eLABEL_YES : KELU_GAI_LABEL.eLABEL_NONE);
        // The age group is sent only while this flag is unset, whereas the event above goes out
        // for each attempt, including a repeated share.
        if (_MenuSystem.CHK_MM_KOUKOKU_GAI_AGE()) return;
        _MenuSystem.SET_MM_KOUKOKU_GAI_AGE();
        keluGAI.LogEvent(eCATEGORY_KOUKOKU, KELU_GAI_ACTION.eACTION_CHECK,
            IsKoukoku_Child() ? KELU_GAI_LABEL.eLABEL_UNDER : KELU_GAI_LABEL.eLABEL_OVER);
    }
}
