namespace Kelu.Game;

/// <summary>
/// Offers something for an advert or, in the fishing game, for coins. What can't be had isn't offered: without an advert network
/// only the coins are left, and every other offer ends at once.
/// </summary>
public sealed class keluCoinGetBoard : Component
{
    /// <summary>What the chum can be had for.</summary>
    public enum FISHING_ACT_TYPE { BOTH, AD, COIN, MAX }

    static readonly Vector3 BoardPlace = new(0, -40, 0), ClosePlace = new(284, 176, -2), BaitPlace = new(-150, -10, -1),
        BaitScale = new(1.25f, 1.25f, 1);
    static readonly Vector3 MessagePlace = new(70, 24, -1), CoinButtonPlace = new(0, -132, -2), AdButtonPlace = new(0, -60, -2),
        CoinPlace = new(0, -60, -6);

    /// <summary>The offer has been used.</summary>
    public bool m_bAdKoukokuBtnOn;

    bool m_bSucces_Fishing, _hasEnded = true;

    public static SceneObject? Template => null;

    public static keluCoinGetBoard Entry(SceneObject? template, SceneObject objOya, eOTAMESHI_KOUKOKU eKoukoku) =>
        new SceneObject(nameof(keluCoinGetBoard)).Add<keluCoinGetBoard>();

    /// <summary>The offer of the restaurant, and of the end of a day's fishing.</summary>
    public static keluCoinGetBoard EntryRestaurant(SceneObject? template, SceneObject objOya, eAdType eType, Vector3 position) =>
        objOya.AddChild(nameof(keluCoinGetBoard), position).Add<keluCoinGetBoard>();

    /// <summary>Sells the chum.</summary>
    public static keluCoinGetBoard EntryFishing(SceneObject objOya)
    {
        var offer = Ui.Group(objOya, nameof(keluCoinGetBoard)).Add(new keluCoinGetBoard());
        var choice = FishingChoice();
        if (choice == FISHING_ACT_TYPE.MAX) return offer;
        offer._hasEnded = false;
        offer.StartRoutine(offer.SellBait(choice));
        return offer;
    }

    public void SetLoadObject_StatusCard(Menu_StatusCard.LoadObject? coinGet, Menu_StatusCard.LoadObject? cardIcon) { }

    public void SetRecipeMenu_KoukokuButtonOn() { }

    public bool IsProcEnd() => _hasEnded;

    /// <summary>Whether the chum was obtained.</summary>
    public bool IsSucces() => m_bSucces_Fishing;

    public void Release() => Object.Destroy();

    static FISHING_ACT_TYPE FishingChoice() =>
        (qzAdManager.IsAbleToShow(eAdType.PICTURE), task_DispCoinTbl.isUseCoinOK(eKELUCOIN.COIN_FISHING_BAIT)) switch
        {
            (true, true) => FISHING_ACT_TYPE.BOTH,
            (true, false) => FISHING_ACT_TYPE.AD,
            (false, true) => FISHING_ACT_TYPE.COIN,
            _ => FISHING_ACT_TYPE.MAX,
        };

    IEnumerator<Wait> SellBait(FISHING_ACT_TYPE choice)
    {
        var board = Build(choice, out var advert);
        board.SetIn();
        yield return Wait.Until(board.IsEnd);
        bool isAdvert = advert != null && board.GetSpriteButton_TouchNo() == 0;
        bool isPaid = !isAdvert && board.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.OK;
        if (isAdvert) yield return Wait.For(StartRoutine(WatchAdvert()));
        if (isPaid) yield return Wait.For(StartRoutine(Pay(board)));
        board.SetOut();
        yield return Wait.Frame;
        yield return Wait.Until(board.IsEnd);
        board.Release();
        _hasEnded = true;
    }

    task_keluDialog_2DCom Build(FISHING_ACT_TYPE choice, out task_SpriteButton? advert)
    {
        var board = task_keluDialog_2DCom.EntryDialog(task_keluDialog_2DCom.Template, Object, Vector3.Zero,
            keluTextTable.Get(eKELU_TEXT.AD_FISHING_MAKIE), keluTextTable.Get(eKELU_TEXT.TIPS_FISHING_MAKIE));
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_COINGET);
        board.SetBoardScale(new(0.86f, 0.95f, 1));
        board.SetPos_MessageTitle(new(0, 160, 0));
        board.SetPos_Message(MessagePlace);
        board.SetScale_Message(new(0.85f, 0.85f, 1));
        board.SetIcon(Ui.Image(null, FishingPictures.Bait).Object, BaitPlace, Vector3.Zero, BaitScale);
        board.SetPosition_Board(BoardPlace);
        board.SetBlackBoard(true);
        board.SetButton_Close();
        board.SetPos_ButtonClose(ClosePlace);
        advert = null;
        if (choice != FISHING_ACT_TYPE.AD)
        {
            int price = Math.Abs(task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_FISHING_BAIT));
            board.SetButton_Ok($"{keluTextTable.Get(eKELU_TEXT.CHA_USE_A_COIN)} × {price}");
            board.SetPos_ButtonOk(CoinButtonPlace);
        }
        if (choice == FISHING_ACT_TYPE.COIN) return board;
        advert = Buttons.Pill(board.GetMainObj(), "Watch", eKELU_TEXT.AD_MOVIE_WATCH_YES, AdButtonPlace.X, AdButtonPlace.Y)
            .Ready();
        board.SetSpriteButton(advert);
        return board;
    }

    IEnumerator<Wait> WatchAdvert()
    {
        qzAdManager.Show(eAdType.PICTURE);
        yield return Wait.Until(static () => qzAdManager.GetAdState(eAdType.PICTURE) != eAdState.RUNNING);
        m_bAdKoukokuBtnOn = true;
        m_bSucces_Fishing = qzAdManager.GetAdState(eAdType.PICTURE) == eAdState.DONE;
    }

    IEnumerator<Wait> Pay(task_keluDialog_2DCom board)
    {
        var coins = task_DispCoin.SetInit_Auto(eKELUCOIN.COIN_FISHING_BAIT, task_DispCoin.Template, board.GetMainObj(),
            CoinPlace, 2,
            eSYS_LAYER_DEF.eL_2D_COM)!;
        yield return Wait.Until(coins.CheckAnimEnd);
        coins.Release();
        m_bSucces_Fishing = true;
    }
}
