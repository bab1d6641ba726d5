using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

/// <summary>A film in a theater's list: its frame, its picture, which is a button, and the marks that tell its state.</summary>
sealed class MovieSlot
{
    const float SEL_POP_FRM = 4, PulseLow = 0.8f, StampSpeed = 0.7f;

    static readonly Vector3 THUMB_NEW_POS = new(-125, 94, -6), THUMB_NEW_ARVL_SCL = new(1.2f, 1.2f, 1);
    static readonly Vector3 MarkPlace = new(0, 0, -6), EXP_MARK_POS = new(140, -70, -6);

    static readonly Color COMING_FNT_BASE_COL = new Color32(94, 0, 0);

    readonly Func<Sprite> _still;
    readonly SceneObject? _new;
    SceneObject? _overlay;
    bool _isLocked;

    /// <param name="still">Gives its picture, which is not taken before it can be seen.</param>
    /// <param name="opensLater">Whether it is announced as a new arrival once it has opened.</param>
    public MovieSlot(SceneObject frame, Func<Sprite> still, string name, float scale, _FLG state, bool opensLater)
    {
        (Frame, _still) = (frame, still);
        Button = Buttons.Of(frame, name, FilmStills.Blank).Shown();
        Button.Object.At(MovieThumbnails.THUMB_BTN_POS).Scaled(scale, scale, 1);
        Button.m_bColorOff = true;
        switch (state)
        {
            case _FLG.NONE: Lock(); break;
            case _FLG.SOON: MarkSoon(); break;
            case _FLG.ON: MarkWatched(); break;
            case _FLG.NEW when opensLater:
                _new = task_NewDisp.Entry(task_NewDisp.Template, frame, THUMB_NEW_POS, Vector3.Zero, THUMB_NEW_ARVL_SCL);
                break;
        }
    }

    /// <summary>It is moved and scaled as a whole.</summary>
    public SceneObject Frame { get; }

    public task_SpriteButton Button { get; }

    /// <summary>Says on a film's picture that it opens tomorrow, below whoever is to be seen there.</summary>
    public static SceneObject Announce(SceneObject frame)
    {
        var display = Ui.Group(frame, "Comming").At(MarkPlace);
        var band = Ui.Image(display, UiSprites.Band(308, 46, Slabs.White), y: -84);
        band.Color = Harmony.Face(COMING_FNT_BASE_COL);
        Texts.On(band.Object, eKELU_TEXT.COM_COMING_TOMORROW, Slabs.Over, 28, width: 280);
        task_NewDisp.Entry(task_NewDisp.Template, display, THUMB_NEW_POS - MarkPlace, Vector3.Zero, THUMB_NEW_ARVL_SCL);
        return display;
    }

    /// <summary>Shows the film's picture, unless it is still a secret.</summary>
    public void ShowStill()
    {
        var face = Button.m_objSprite.Get<ButtonLook>()!.Face;
        if (!_isLocked && face.Sprite == FilmStills.Blank) face.Sprite = _still();
    }

    /// <summary>Shrinks for a moment, as an answer to a touch.</summary>
    public void Pulse() => task_CellFade.EntryTask_Kill(
        Frame, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, SEL_POP_FRM, 1, 1, PulseLow, useBase: true);

    /// <summary>Answers a touch that can't open the film.</summary>
    public bool Refuses()
    {
        if (!Button.IsButtonTouchError()) return false;
        if (_overlay != null) task_QuestionTouchAnim.SetInit(_overlay);
        return true;
    }

    public void MarkSoon()
    {
        Refuse();
        _isLocked = false;
        Cover(Announce(Frame));
    }

    public void MarkWatched()
    {
        if (_new != null) _new.Destroy();
        Cover(Ui.Image(Frame, Symbols.Sticker(Symbol.Check, 52), name: "Watched").Object.At(EXP_MARK_POS));
    }

    /// <summary>The mark comes down like a stamp. The owner waits for it and releases it.</summary>
    public task_ModelEffect_In StampWatched()
    {
        MarkWatched();
        var stamping = task_ModelEffect_In.Entry(_overlay!, eME_IN_MODE._004_001);
        stamping.SetSpeedPer(StampSpeed);
        return stamping;
    }

    /// <summary>Lets only a part of the film be touched, as a share of its height from its middle.</summary>
    public void TouchBetween(float bottom, float top)
    {
        var area = Button.m_objSprite.Get<FlatBoxCollider>()!;
        float height = Button.m_objSprite.Get<ButtonLook>()!.Size.Y;
        area.Enabled = top > bottom;
        (area.Size, area.Offset) = (area.Size with { Y = (top - bottom) * height }, new(0, (top + bottom) / 2 * height));
    }

    void Lock()
    {
        Refuse();
        _isLocked = true;
        Cover(Ui.Image(Frame, Symbols.Sticker(Symbol.Lock, 76), name: "Lock").Object.At(MarkPlace));
    }

    void Refuse()
    {
        Button.SetButtonSE(BUTTON_SE_DEF.ERROR);
        Button.m_eButton_SeNo = BUTTON_SE_DEF.ERROR;
    }

    void Cover(SceneObject overlay)
    {
        if (_overlay != null) _overlay.Destroy();
        _overlay = overlay;
    }
}
