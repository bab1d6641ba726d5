using static Kelu.Game.eOTAMESHI_KOUKOKU;

namespace Kelu.Game;

/// <summary>
/// Offers coins, ingredients or chum for an advert. It ends at once where nothing can be had; what is earned is in the save
/// before it is shown. Its owner waits for <see cref="IsProcEnd"/> and releases it.
/// </summary>
public sealed partial class keluCoinGetBoard : Component
{
    /// <summary>The offer as it stands, or with one of the bonuses that the recipe menu's may have.</summary>
    public enum PROC_MODE { NONE, _DEFAULT, _TYPE01, _TYPE02, _TYPE03, _TYPE04, _TYPE05, MAX }

    /// <summary>What the chum can be had for.</summary>
    public enum FISHING_ACT_TYPE { BOTH, AD, COIN, MAX }

    /// <summary>What the film theaters offer. FOOD adds an ingredient, BOOST coins for the next film.</summary>
    public enum THEATER_TYPE { NONE, KELU, KELU_FOOD, KELU_BOOST, ZORVELLI, ZORVELLI_FOOD, MAX }

    enum Place { RecipeMenu, ItemStore, Restaurant, Theater, Fishing }

    enum Answer { None, No, Advert, Coins }

    const float FRAME_OUT = 10, SpeedOfEntrance = 0.7f;

    /// <summary>After so many seconds without an end, the player may stop waiting for an advert.</summary>
    const float SecondsUntilWayOut = 10;

    static readonly Vector3 VEC_POS_MAIN = new(0, 25, 0), VEC_POS_MAIN_FISHING = new(0, -40, 0),
        VEC_POS_BLACKBOARD = new(0, 0, 2);

    public SceneObject? m_prefabBlackBoard;

    /// <summary>The advert on offer. NONE once the offer has been used.</summary>
    public eOTAMESHI_KOUKOKU m_eOtameshiKokuchiBtn;

    /// <summary>The offer has been used, whether or not it earned anything.</summary>
    public bool m_bAdKoukokuBtnOn;

    /// <summary>The chum was obtained.</summary>
    public bool m_bSucces_Fishing;

    /// <summary>Drawn when the board begins, unless it is set before.</summary>
    public PROC_MODE m_ePrcoMode;

    Place _place;
    eAdType m_eEntry_AdType;
    THEATER_TYPE m_eMode_MovieTheater;
    FISHING_ACT_TYPE m_eFishingActType;
    bool m_bRecipeMenu_KoukokuButtonOn, m_bItemStoreDispCheckSkip, m_bError_Koukoku;
    Menu_StatusCard.LoadObject? _cardEffects;
    CoinBoardLook _look = null!;
    Routine? _show;
    bool _isClosed;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(keluCoinGetBoard)).Add<keluCoinGetBoard>().Object);

    /// <summary>The recipe menu's board, which may come with a bonus.</summary>
    public static keluCoinGetBoard Entry(SceneObject template, SceneObject objOya, eOTAMESHI_KOUKOKU eKoukoku) =>
        Enter(template, objOya, Place.RecipeMenu, eKoukoku is MOVIE or CHIRASHI ? (eAdType)eKoukoku : eAdType.NONE, eKoukoku);

    /// <summary>At most once a day, unless it is told to skip that check.</summary>
    public static keluCoinGetBoard EntryItemStore(SceneObject template, SceneObject objOya) =>
        Enter(template, objOya, Place.ItemStore, eAdType.NONE);

    /// <summary>Ingredients; also at the end of a day's fishing.</summary>
    public static keluCoinGetBoard EntryRestaurant(SceneObject template, SceneObject objOya, eAdType eType) =>
        Enter(template, objOya, Place.Restaurant, eType);

    public static keluCoinGetBoard EntryMovieTheater(
        SceneObject template, SceneObject objOya, eAdType eType, THEATER_TYPE eTheater)
    {
        var board = Enter(template, objOya, Place.Theater, eType);
        board.m_eMode_MovieTheater = eTheater;
        return board;
    }

    public static keluCoinGetBoard EntryMovieTheater_KELU(
        SceneObject template, SceneObject objOya, eAdType eType, THEATER_TYPE eTheater) =>
        EntryMovieTheater(template, objOya, eType, eTheater);

    public static keluCoinGetBoard EntryMovieTheater_ZORVELLI(
        SceneObject template, SceneObject objOya, eAdType eType, bool bFood) =>
        EntryMovieTheater(template, objOya, eType, bFood ? THEATER_TYPE.ZORVELLI_FOOD : THEATER_TYPE.ZORVELLI);

    /// <summary>Chum, for an advert or for coins.</summary>
    public static keluCoinGetBoard EntryFishing(SceneObject template, SceneObject objOya)
    {
        var board = Enter(template, objOya, Place.Fishing, eAdType.PICTURE);
        board.m_eFishingActType = (board.FindAdvert(), task_DispCoinTbl.isUseCoinOK(eKELUCOIN.COIN_FISHING_BAIT)) switch
        {
            (true, true) => FISHING_ACT_TYPE.BOTH,
            (true, false) => FISHING_ACT_TYPE.AD,
            (false, true) => FISHING_ACT_TYPE.COIN,
            _ => FISHING_ACT_TYPE.MAX,
        };
        return board;
    }

    public void SetBlackBoard(SceneObject? template) => m_prefabBlackBoard = template;

    /// <summary>The player has asked for it, so it comes as it is.</summary>
    public void SetRecipeMenu_KoukokuButtonOn() => m_bRecipeMenu_KoukokuButtonOn = true;

    public void SetItemStoreDispCheckSkip() => m_bItemStoreDispCheckSkip = true;

    public void SetLoadObject_StatusCard(Menu_StatusCard.LoadObject? coinGet, Menu_StatusCard.LoadObject? cardIcon) =>
        _cardEffects = coinGet;

    public bool IsProcEnd() => _show is { IsDone: true };

    public bool IsSucces() => m_bSucces_Fishing;

    public bool IsAdKoukou() => m_bAdKoukokuBtnOn;

    public eOTAMESHI_KOUKOKU GetKokuchiBtn() => m_eOtameshiKokuchiBtn;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    protected override void OnDestroyed() => SilenceCountDown();

    static keluCoinGetBoard Enter(
        SceneObject template, SceneObject parent, Place place, eAdType type, eOTAMESHI_KOUKOKU kind = NONE)
    {
        var board = template.Copy(parent).At(Vector3.Zero).Get<keluCoinGetBoard>()!;
        (board._place, board.m_eEntry_AdType, board.m_eOtameshiKokuchiBtn) = (place, type, kind);
        return board;
    }

    Wait Play(IEnumerator<Wait> sequence) => Wait.For(StartRoutine(sequence));

    IEnumerator<Wait> Show()
    {
        if (!HasOffer()) yield break;
        if (m_ePrcoMode == PROC_MODE.NONE) m_ePrcoMode = ChooseVariant();
        if (m_eFishingActType != FISHING_ACT_TYPE.COIN) ReportVariant(KELU_GAI_ACTION.eACTION_S_TYPE);
        var dark = m_prefabBlackBoard == null ? null
            : keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eSYS_LAYER_DEF.eL_2D_COM);
        if (dark != null) yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        yield return Play(Open());

        var answer = Answer.None;
        do
        {
            BeginBonus();
            _look.SetTouch(true);
            yield return Wait.Until(() => (answer = ReadAnswer()) != Answer.None || !RunBonus());
            EndBonus();
            _look.SetTouch(false);
            if (answer == Answer.Advert) yield return Play(m_eOtameshiKokuchiBtn == FBSHARELINK ? ShareLink() : WatchAdvert());
        }
        while (answer == Answer.Advert && m_bError_Koukoku && m_eOtameshiKokuchiBtn == FBSHARELINK);

        if (answer == Answer.Coins) yield return Play(BuyChum());
        if (answer == Answer.Advert) yield return Play(UseOffer());
        CloseBoard();
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return FrameCounter.Frames(FRAME_OUT);
    }

    IEnumerator<Wait> Open()
    {
        SoundManager.playSE(SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI);
        _look = BuildLook();
        _look.Board.Active = true;
        var entrance = task_ModelEffect_In.EntrySingle(_look.Board, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(SpeedOfEntrance);
        yield return Wait.Until(entrance.Finish);
        if (m_ePrcoMode is PROC_MODE._TYPE02 or PROC_MODE._TYPE03) yield return Play(CountIn());
    }

    void CloseBoard()
    {
        // Who has earned something has seen it go before.
        if (_isClosed) return;
        _isClosed = true;
        _look.Board.Pop(eCELLFADE_MODE.OUT, FRAME_OUT, destroy: true);
        SoundManager.playSE(SE.MENU_WIPE_OUT);
    }

    Answer ReadAnswer() =>
        _look.No.IsButtonTouch() ? Answer.No
        : _look.Watch?.IsButtonTouch() == true ? Answer.Advert
        : _look.Pay?.IsButtonTouch() == true ? Answer.Coins
        : Answer.None;

    IEnumerator<Wait> WatchAdvert()
    {
        ReportCheck();
        qzAdManager.Show(m_eEntry_AdType);
        var waiting = _look.ShowBusy();
        float wayOut = Time.UnscaledNow + SecondsUntilWayOut;
        yield return Wait.Until(() =>
        {
            if (wayOut < Time.UnscaledNow) _look.No.SetButtonTouchOn(true);
            if (_look.No.IsButtonTouch()) qzAdManager.GiveUp();
            return qzAdManager.GetAdState(m_eEntry_AdType) != eAdState.RUNNING;
        });
        _look.No.SetButtonTouchOn(false);
        waiting.Release();
        m_bError_Koukoku = qzAdManager.GetAdState(m_eEntry_AdType) != eAdState.DONE;
    }

    IEnumerator<Wait> ShareLink()
    {
        ReportCheck();
        var share = task_FBShareLink.EntryShareLink(null);
        share.SetKoteiPic();
        yield return Wait.Until(share.IsShareLinkEnd);
        m_bError_Koukoku = !share.IsSuccess();
        share.ReleaseShareLink();
    }

    /// <summary>An advert uses the offer up, even one that was not watched to its end.</summary>
    IEnumerator<Wait> UseOffer()
    {
        if (!m_bError_Koukoku) Earn();
        (m_bAdKoukokuBtnOn, m_eOtameshiKokuchiBtn) = (true, NONE);
        if (!m_bError_Koukoku) yield return Play(ShowEarnings());
    }
}
