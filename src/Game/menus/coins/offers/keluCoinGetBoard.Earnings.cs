/*
 * Grants what an advert earns and then plays it back. Earn must run first: it pays, saves and
 * leaves the results in _coins, _cardCoins and _ingredients, and ShowEarnings shows whichever of
 * them were filled. A ticket draw replaces all three with its own scene. BuyChum stands apart, as
 * its counter makes the payment while it is shown.
 */
using static Kelu.Game.eKELUCOIN;
using static Kelu.Game.keluFoodon;
using static Kelu.Game.keluGameInfo;

namespace Kelu.Game;

// What an advert earns. All of it reaches the save in one step; what follows only shows it.
public sealed partial class keluCoinGetBoard
{
    static readonly Vector3 VEC_POS_COIN = new(0, 0, -15);

    PaidCoins? _coins, _cardCoins;
    IReadOnlyList<FOODON_INFO_GET> _ingredients = [];

    bool IsTicketDraw => m_ePrcoMode == PROC_MODE._TYPE04;

    /// <summary>The stars of the cook's card earn coins too.</summary>
    bool PaysForStars => _place is Place.RecipeMenu or Place.ItemStore && !IsTicketDraw;

    /// <summary>
    /// The theatre gives ingredients for two of its film types only; other places give them unless
    /// a ticket is drawn.
    /// </summary>
    bool GivesIngredients => !IsTicketDraw
        && (_place != Place.Theater || m_eMode_MovieTheater is THEATER_TYPE.KELU_FOOD or THEATER_TYPE.ZORVELLI_FOOD);

    /// <summary>
    /// Both Give and the award scene read this, so what is shown matches the occasion it was given
    /// for.
    /// </summary>
    eFOODON_GET_MODE Occasion => _place != Place.Restaurant ? eFOODON_GET_MODE.AD
        : m_eEntry_AdType == eAdType.MOVIE ? eFOODON_GET_MODE.REST_AD_MOVIE : eFOODON_GET_MODE.REST_AD;

    int CoinsOfAStar =>
        m_eEntry_AdType == eAdType.PICTURE ? task_DispCoinTbl.PACK_COIN_IMG : task_DispCoinTbl.PACK_COIN_MOVIE;

    void Earn()
    {
        if (_place == Place.Fishing)
        {
            // Fishing pays no coins and writes no save here; the flag alone reports the success.
            m_bSucces_Fishing = true;
            return;
        }

        // Multiplied before anything is paid, so the payment and the number that ShowMultiplied
        // reveals are the same.
        m_iCoin = WithFactor(m_iCoin);
        if (_place == Place.RecipeMenu) CountAdvert();
        if (m_ePrcoMode == PROC_MODE._TYPE01) _MenuSystem.SET_KOUKOKU_BONUSTYPE01();
        // A draw saves its ticket instead of coins. The restaurant gets neither, so _coins stays
        // null and its reward is the ingredients.
        if (IsTicketDraw) SetSave_OtameshiTicket_Start(m_eTicketItem);
        else if (_place != Place.Restaurant)
            _coins = task_DispCoin.Pay(m_eKeluCoin, m_iCoin, skipAdvertRecord: _place != Place.RecipeMenu);
        // Worked out from the same two values that ShowCard gives the card, so the card counts up
        // to what was paid.
        if (PaysForStars)
            _cardCoins = task_DispCoin.Pay(eKELUCOIN.NONE, Menu_StatusCard.CoinsFor(CoinsOfAStar, 0));
        if (GivesIngredients) _ingredients = task_FoodonGetAnim.Give(Occasion);
        // Comes last, so that the one write holds the coins, the card's coins and the ingredients
        // together.
        keluSaveData.memCardChkWrite();
    }

    /// <summary>Every advert that was watched counts, and makes later ones worth more.</summary>
    void CountAdvert()
    {
        _MenuSystem.ADD_MM_ADCOMPLETE_CNT();
        AddSaveOtameshi_AdLookCnt();
        SET_SAVE_OTAMESHI_ADRECIPE_LOOK();
        if (IsFirstOffer) SetROtameshi_Open(RECIPE_NO_DEF.NONE);
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_KOUKOKU, KELU_GAI_ACTION.eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_NONE);
        ReportVariant(KELU_GAI_ACTION.eACTION_C_TYPE);
    }

    IEnumerator<Wait> ShowEarnings()
    {
        // Leaves before CloseBoard, so the draw starts with the board still open.
        if (IsTicketDraw)
        {
            yield return Play(DrawTicket());
            yield break;
        }
        // Must come before CloseBoard, because it animates the counter that lies on the board.
        if (_roulette != null) yield return Play(ShowMultiplied());
        CloseBoard();
        if (_coins is { } coins) yield return Play(ShowCoins(m_eKeluCoin, defineApl.F_SCA_KELUCOIN, coins));
        if (_cardCoins is { } cardCoins) yield return Play(ShowCard(cardCoins));
        if (_ingredients.Count > 0) yield return Play(ShowIngredients());
    }

    IEnumerator<Wait> ShowCoins(eKELUCOIN reason, float scale, PaidCoins paid)
    {
        var counter = task_DispCoin.SetInit_Auto(
            reason, task_DispCoin.Template, Object, VEC_POS_COIN, scale, eSYS_LAYER_DEF.eL_2D_COM)!;
        // Replaces the amount from the table with what was really paid, which may have been
        // multiplied or counted down. Both calls come before the first wait, ahead of the moment
        // when the counter starts its change by itself.
        counter.SetCoinNo(paid.Coins);
        counter.SetPaid(paid);
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();
    }

    IEnumerator<Wait> ShowCard(PaidCoins paid)
    {
        var card = Menu_StatusCard.Entry(Menu_StatusCard.Template, Object, VEC_POS_COIN, Menu_StatusCard.MODE.COIN_GET);
        card.Paid = paid;
        card.setLoadObject(_cardEffects);
        card.SetCoinPara(CoinsOfAStar, 0);
        yield return Wait.Until(card.IsProcEnd);
        card.Release();
    }

    IEnumerator<Wait> ShowIngredients()
    {
        var award = task_FoodonGetAnim.SetInit(Occasion, null, Object, Vector3.Zero);
        // Hands over the ingredients that Earn has already given, before the scene gets its first
        // frame.
        award.Given = _ingredients;
        yield return Wait.Until(award.CheckEnd);
        award.Release();
    }

    /// <summary>The coins that are paid take the place of the button that named the price.</summary>
    IEnumerator<Wait> BuyChum()
    {
        // Pay exists only if AddChoice was given a price, so this must not run on a board without
        // one.
        var button = _look.Pay!.Object;
        button.Active = false;
        // No PaidCoins is handed over, unlike in ShowCoins, so the counter charges the bait's
        // price itself. The button's world position is turned into this object's space, with Z set
        // to -15.
        var counter = task_DispCoin.SetInit_Auto(COIN_FISHING_BAIT, task_DispCoin.Template, Object,
            Object.PointFromWorld(button.Position).WithZ(VEC_POS_COIN.Z), defineApl.F_SCA_KELUCOIN, eSYS_LAYER_DEF.eL_2D_COM)!;
        yield return Wait.Until(counter.CheckAnimEnd);
        counter.Release();
        // Set only after the counter has left, so success isn't reported while the payment is
        // still on screen.
        m_bSucces_Fishing = true;
    }
}
