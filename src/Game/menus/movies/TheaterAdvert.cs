/*
 * Keeps at most one advert button at the anchor and switches it between two kinds of offer.
 * OfferAfterFilm and OfferBoost each drop a button of the other kind, call Build if none is left
 * and an advert is ready, and then show the result. IsBoost and HasFood describe the present
 * button and are cleared with it in Remove; KeluOffer and the logged action are derived from them.
 */
using static Kelu.Game.keluCoinGetBoard;

namespace Kelu.Game;

/// <summary>The button that offers coins for an advert: after a film, or to whoever can't pay for the next one.</summary>
sealed class TheaterAdvert(SceneObject anchor, KELU_GAI_CATEGORY list)
{
    const int RAND_AD_FOOD = 3;
    const float PulseFrames = 8, PulseLow = 0.75f;

    static readonly Vector3 VEC_POS_BTN_AD = new(-55, -732, 34), VEC_SCA_BTN_AD = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_AD_FOOD = new(-30, 25, -1), VEC_SCA_AD_FOOD = new(0.45f, 0.45f, 1);
    static readonly Vector3 GET_COIN_POS = new(-15, 10, -1);

    task_SpriteButton? _button;
    task_CellFade? _pulse;

    public eAdType Type { get; private set; }

    /// <summary>Whether it would pay for the film that the player has just chosen.</summary>
    public bool IsBoost { get; private set; }

    public bool HasFood { get; private set; }

    /// <summary>
    /// HasFood can't be true together with IsBoost, as OfferBoost removes an after-film button, and
    /// its food, before it sets IsBoost.
    /// </summary>
    public THEATER_TYPE KeluOffer => IsBoost ? THEATER_TYPE.KELU_BOOST : HasFood ? THEATER_TYPE.KELU_FOOD : THEATER_TYPE.KELU;

    public bool IsTouched => _button != null && _button.IsButtonTouch();

    KELU_GAI_ACTION Action => IsBoost ? KELU_GAI_ACTION.eACTION_ADREWD : KELU_GAI_ACTION.eACTION_ADINTER;

    public void OfferAfterFilm()
    {
        if (IsBoost) Remove();
        // A button left from an earlier film is kept, with food or without, and there is neither a
        // new draw nor another check for adverts.
        if (_button == null)
        {
            if (!qzAdManager.IsAbleToShow(eAdType.PICTURE)) return;
            HasFood = qzRand.qzGetRand(RAND_AD_FOOD) == 0;
            var button = Build(eAdType.PICTURE);
            Ui.Image(button.Content, Symbols.Coin(26), 18, -18);
            if (HasFood)
                Ui.Picture(button.Content, "basket", 84, turn: 30).Object.At(VEC_POS_AD_FOOD).LocalScale = VEC_SCA_AD_FOOD;
        }
        Show();
    }

    /// <summary>Offers what the next film costs, if there is any advert to be had.</summary>
    public void OfferBoost()
    {
        if (!IsBoost) Remove();
        if (_button == null)
        {
            if (!qzAdManager.IsAbleToShow(eAdType.MOVIE) && !qzAdManager.IsAbleToShow(eAdType.PICTURE)) return;
            // Must be set before Build, which logs the new button under the action that IsBoost
            // selects.
            IsBoost = true;
            var button = Build(qzAdManager.IsAbleToShow(eAdType.MOVIE) ? eAdType.MOVIE : eAdType.PICTURE);
            Ui.Image(button.Content, Symbols.Coin(30)).Object.At(GET_COIN_POS);
        }
        Show();
        SetTouch(true);
    }

    public void SetTouch(bool on)
    {
        if (_button != null) _button.SetButtonTouchOn(on);
    }

    public void Show()
    {
        if (_button == null) return;
        _button.SetButtonAnimIn();
        // Show can run many times on one button, so the pulse is started just once; Remove clears
        // the field so that the next button gets its own.
        if (_pulse == null)
            _pulse = task_CellFade.EntryTask(_button.Content, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, PulseFrames, -1, 1,
                PulseLow);
    }

    public void Hide()
    {
        if (_button != null) _button.SetButtonAnimOut();
    }

    public void Remove()
    {
        if (_button != null) _button.ReleaseSpriteButton();
        (_button, _pulse, IsBoost, HasFood) = (null, null, false, false);
    }

    public void Report(KELU_GAI_LABEL what) => keluGAI.LogEvent(list, Action, what);

    task_SpriteButton Build(eAdType type)
    {
        const float Side = 56;
        Type = type;
        Report(KELU_GAI_LABEL.eLABEL_NEW);
        _button = Buttons.Tile(anchor, "Advert", Side, Side, colors: Slabs.Good, corner: 18);
        _button.Object.At(VEC_POS_BTN_AD).LocalScale = VEC_SCA_BTN_AD;
        // The cast carries the number over unchanged, so both enums must give the same advert the
        // same value.
        Ui.Picture(_button.Content, CoinBoardLook.PictureOf((eOTAMESHI_KOUKOKU)type)!, 42);
        return _button;
    }
}
