namespace Kelu.Game;

// Coins for an advert: offered by itself once a day, and by a button to whoever declined.
public sealed partial class MENU_ItemStore
{
    static readonly Vector3 AdvertButtonPlace = new(-58, -54, 10), AdvertTipsCorner = new(-76, -189, 0);

    public SceneObject TopRight = null!;

    /// <summary>What is still on offer.</summary>
    eOTAMESHI_KOUKOKU s_KoukokuKind;

    task_SpriteButton? _advert, _advertTips;

    IEnumerator<Wait> OfferAdvert(bool isAsked)
    {
        var board = keluCoinGetBoard.EntryItemStore(keluCoinGetBoard.Template, Object);
        board.Object.LocalPosition = POP_UP_BASE_POS;
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        if (isAsked) board.SetItemStoreDispCheckSkip();
        yield return Wait.Until(board.IsProcEnd);
        s_KoukokuKind = board.GetKokuchiBtn();
        board.Release();
        if (_advert == null && s_KoukokuKind != eOTAMESHI_KOUKOKU.NONE) AddAdvertButton();
    }

    void AddAdvertButton()
    {
        _advert = Buttons.Tile(TopRight, "Advert", 76, 72).Ready();
        _advert.Object.LocalPosition = AdvertButtonPlace;
        Ui.Picture(_advert.Content, CoinBoardLook.PictureOf(s_KoukokuKind), 48);
        Ui.Image(_advert.Content, Symbols.Coin(30), 26, -20);
        var corner = TopRight.AddChild("AdvertTips", AdvertTipsCorner);
        _advertTips = func_Button_tips_00.entryKoukokuTipsButton(func_Button_tips_00.Template, corner.AddChild("Offers"));
        _advertTips.Object.Active = true;
        _advertTips.SetButtonAnimIn();
    }

    /// <summary>There is no room for adverts beside the colours.</summary>
    void SetAdvertTouch(bool on)
    {
        bool isOffered = s_KoukokuKind != eOTAMESHI_KOUKOKU.NONE && _view != View.Colors;
        foreach (var button in new[] { _advert, _advertTips })
        {
            button?.Object.Active = isOffered;
            button?.SetButtonTouchOn(on && isOffered);
        }
    }

    IEnumerator<Wait> ShowAdvertTips()
    {
        var tips = task_DispTips.SetInit_PopUp(task_DispTips.Template, Object, Vector3.Zero, task_DispTips.TIPS_TYPE.TIPS_KOUKOKU,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(tips.CheckEnd);
        tips.Release();
    }
}
