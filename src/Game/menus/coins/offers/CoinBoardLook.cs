using static Kelu.Game.Board_Common.BOARD_COL_DEF;

namespace Kelu.Game;

/// <summary>
/// The face of the coin board. A strip in its middle shows what an advert
/// earns, and the buttons below take the offer or leave it.
/// </summary>
sealed class CoinBoardLook
{
    const float Width = 690, Height = 376, StripWidth = 630, StripHeight = 124, StripY = 2, ButtonY = -114;
    const float Gap = 8, CoinScale = 1.6f;

    /// <summary>Where the answers are while the player may give them.</summary>
    public static readonly Vector3 AnswerPlace = new(0, ButtonY, -1);

    static readonly Vector3 TipsPlace = new(0, -276, 0), TipsScale = new(0.84f, 0.84f, 1), BusyPlace = new(-118, ButtonY, 0);

    /// <summary>Hidden until its owner shows it.</summary>
    public readonly SceneObject Board;

    public task_SpriteButton? Watch, Pay;
    public task_SpriteButton No = null!;

    /// <summary>Shows how many coins are on offer.</summary>
    public task_DispCoin Coins = null!;

    readonly SceneObject _strip;
    readonly qzFontText _message;
    SceneObject? _note;
    task_DispTips? _tips;

    public CoinBoardLook(SceneObject owner, Vector3 place, eKELU_TEXT title, eKELU_TEXT message)
    {
        Board = Boards.Tinted(owner, Width, Height, PANEL_COINGET).At(place).Hidden();
        var head = Texts.On(Board, title, Slabs.Title, 29, y: Height / 2, width: Width * Boards.BandShare - 50);
        _message = Texts.Body(Board, message, size: 26, y: 106, width: Width - 60, height: 72);
        Board_Common.SetBoardColor(Board, head, _message, PANEL_COINGET);
        _strip = Ui.Image(Board, UiSprites.Well(StripWidth, StripHeight, corner: 40), y: StripY, name: "Strip").Object;
    }

    static Sprite OnlyNow => Painter.Sprite("OnlyNow", 130, 130, p => p
        .Sticker(Figure.Star(54, points: 12, waist: 0.82f), Slabs.Fair, border: 6)
        .Picture("alarm_clock", 58));

    /// <summary>The sign of an advert: a film to watch, or a page to look at.</summary>
    public static string PictureOf(eOTAMESHI_KOUKOKU kind) => kind switch
    {
        eOTAMESHI_KOUKOKU.CHIRASHI => "newspaper",
        eOTAMESHI_KOUKOKU.FBSHARELINK => "party_popper",
        _ => "television",
    };

    public void AddAnswers(eOTAMESHI_KOUKOKU kind)
    {
        No = Buttons.Pill(Board, "No", eKELU_TEXT.AD_MOVIE_WATCH_NO, -150, ButtonY, 210, 58, Slabs.Secondary).Shown();
        Watch = Buttons.Pill(Board, "Watch", eKELU_TEXT.AD_MOVIE_WATCH_YES, 118, ButtonY, 290, 66, Slabs.Good, PictureOf(kind))
            .Shown();
        No.SetEscKeyOn();
    }

    /// <summary>For what can be had for an advert, for coins or for either.</summary>
    public void AddChoice(bool advert, Words? price)
    {
        bool both = advert && price != null;
        if (advert)
            Watch = Buttons.Pill(Board, "Watch", eKELU_TEXT.AD_MOVIE_WATCH_YES, both ? -150 : 0, ButtonY, 280, 64, Slabs.Good,
                PictureOf(eOTAMESHI_KOUKOKU.CHIRASHI)).Shown();
        if (price is { } coins)
            Pay = Buttons.Pill(Board, "Coins", coins, both ? 156 : 0, ButtonY, 270, 64, both ? Slabs.Secondary : Slabs.Good)
                .Shown();
        No = Buttons.Close(Board, Width / 2 - 12, Height / 2 - 12).Shown();
    }

    /// <summary>Puts pictures side by side on the strip.</summary>
    public void Lay(params IReadOnlyCollection<Prize> row)
    {
        float x = -(row.Sum(static prize => prize.Width) + Gap * (row.Count - 1)) / 2;
        foreach (var (picture, width) in row)
        {
            picture.Put(_strip, new(x + width / 2, 0, -1), picture.LocalScale.X);
            x += width + Gap;
        }
    }

    public void ClearStrip()
    {
        foreach (var piece in _strip.Children.ToArray()) piece.Destroy();
    }

    /// <summary>Leaves the board to what was won.</summary>
    public void MakeRoom() => _strip.Active = _message.Object.Active = false;

    /// <summary>The coins on offer.</summary>
    public Prize Amount(eKELUCOIN reason, int coins)
    {
        var holder = Ui.Group(null, "Amount");
        Coins = task_DispCoin.SetInit(reason, task_DispCoin.Template, holder, Vector3.Zero, bKeepWorld: false)!;
        Coins.SetCoinNo(coins);
        Coins.SetBaseSize(CoinScale);
        Coins.SetInAnim(false);
        return new(holder, 112);
    }

    /// <summary>A merry coin on the board's corner.</summary>
    public void AddMascot()
    {
        var coin = Ui.Image(Board, Symbols.CoinWithFace(104, Mood.Laughing), 32 - Width / 2, Height / 2 - 26).Object;
        task_ModelEffect_Yureru.Entry(coin, eMODELEFFECT_MODE_DEF.ROT_Z, 30, 20);
    }

    /// <summary>Tells that the offer won't come again soon.</summary>
    public void AddOnlyNow()
    {
        var seal = Ui.Image(Board, OnlyNow, Width / 2 - 26, Height / 2 - 20, turn: -14).Object;
        task_CellFade.EntryTask_DefInOut(seal, useBase: true)?.SetTask_FrameRand();
    }

    public void AddNote(eKELU_TEXT note)
    {
        _note = Ui.Image(Board, UiSprites.Card(400, 46, Slabs.Cream, corner: 23), y: -Height / 2 - 4, name: "Note").Object;
        Texts.Body(_note, note, size: 21, width: 370);
    }

    public void AddTips()
    {
        _tips = task_DispTips.SetInit_DispOnly(task_DispTips.Template, Board, TipsPlace, task_DispTips.TIPS_TYPE.TIPS_KOUKOKU);
        _tips.SetScale(TipsScale);
    }

    /// <summary>Turns in the place of the button that was pressed.</summary>
    public task_Loading ShowBusy()
    {
        var busy = task_Loading.EntryLoading(null, Board);
        busy.SetPos(BusyPlace);
        return busy;
    }

    public void BounceCoins(float scale, float frames) => task_CellFade.EntryTask_Kill(Coins.Object, eCELLFADE_TYPE.SCALE,
        eCELLFADE_MODE.OUTIN, frames, 1, 1, scale);

    public void HideAnswers()
    {
        Watch?.SetButtonAnimOut();
        No.SetButtonAnimOut();
        _note?.Destroy();
        _tips?.Release();
    }

    public void SetTouch(bool on)
    {
        Watch?.SetButtonTouchOn(on);
        Pay?.SetButtonTouchOn(on);
        No.SetButtonTouchOn(on);
    }
}
