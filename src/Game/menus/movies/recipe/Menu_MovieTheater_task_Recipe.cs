/*
 * Turns touches on the recipe theater's films, categories, partner button and advert into one
 * result, and acts on it. OnCreated lays out the pieces; Listen then takes a result from
 * ReadButtons and starts the matching routine, while Select, Deselect and PutBack keep the display
 * in step. m_selThmbNo is the slot touched last and m_bkThmbNo the slot now brought forward, or -1
 * for none, so a touch that finds them equal plays the film. Both count slots within the current
 * Category, and ReadButtons rebuilds _slots when another category is touched.
 */
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

// The categories and the six films of one of them. The first touch brings a film forward, the second plays it.
public sealed partial class Menu_MovieTheater_task_Recipe
{
    public enum eMOVIE_BUTTON { NONE, CATE, SELECT, ZORVELLI, AD, CANCEL, MAX }

    const int THUMB_NUM_X = 3;
    const float THUMB_POS_W = 260, THUMB_POS_H = -160, THUMB_POS_SEL_ADJ = 0.85f, THUMB_POS_SEL_Z = -8;
    const float THUMB_SCL = 0.7f, THUMB_SCL_SEL = 1.1f;

    static readonly Vector3 THUMB_POS_ORIGIN = new(0, -48, 0), THUMB_POS_TOP = new(-260, 80, 0), PLAY_MARK_POS = new(0, 0, -6);
    static readonly Vector3 VEC_POS_BTN_ZORV = new(-55, -48, 49), VEC_SCA_BTN_ZORV = new(1.5f, 1.5f, 1);

    MovieSlot[] _slots = [];
    CourseBoard _courses = null!;
    SceneObject m_objThmb = null!;
    SceneObject? m_objPlayMark;
    qzFontText m_Mess = null!;
    TheaterAdvert _advert = null!;
    /// <summary>
    /// Stays null unless the conditions in OnCreated are met, so its users test for it first.
    /// </summary>
    task_SpriteButton? m_compButtonZorvelli;
    int m_selThmbNo, m_bkThmbNo = -1;

    /// <summary>What the player has chosen.</summary>
    public eMOVIE_BUTTON m_eButton_Result { get; private set; }

    public static Menu_MovieTheater_task_Recipe entry(SceneObject template, SceneObject oya, SceneObject? errFile) =>
        Entry<Menu_MovieTheater_task_Recipe>(template, oya, errFile);

    /// <summary>
    /// A film's first touch doesn't lock the scene, because Listen sets the result back to NONE
    /// before it starts Select.
    /// </summary>
    public override bool isSceneLock() => m_eButton_Result is eMOVIE_BUTTON.SELECT or eMOVIE_BUTTON.ZORVELLI or eMOVIE_BUTTON.AD;

    public override void setButtonTouchOn(bool bOn)
    {
        _courses.SetTouch(bOn);
        foreach (var slot in _slots) slot.Button.SetButtonTouchOn(bOn);
        if (m_compButtonZorvelli != null) m_compButtonZorvelli.SetButtonTouchOn(bOn);
        _advert.SetTouch(bOn);
    }

    protected override void OnCreated()
    {
        keluSaveData.SET_SAVE_MOVIE_FST_OPEN(_TYPE.RECIPE);
        if (!s_OpenFlg) checkOpenNewArrival();
        // The number counts films through all categories. With six to a category, 8 gives category
        // 1 and slot 2; a negative number becomes 0, the very first film.
        if (s_OpenFlg) (Category, m_selThmbNo) = Math.DivRem(Math.Max(0, getStaticOpenNo()), THUMB_NUM_MAX);
        setStaticOpenNo(-1);

        _courses = new(Object, Category);
        m_objThmb = Ui.Group(Object, "Films").At(THUMB_POS_ORIGIN);
        // Needs Category and m_objThmb, so both have to be set by now.
        setThumbParts();
        m_Mess = RecipeTheaterLook.Message(Object);
        var anchor = Anchor(Object);
        _advert = new(anchor, KELU_GAI_CATEGORY.eCATEGORY_CMOVIE);
        if (keluJSON.IsMovie_ZorvelliBtn_DispON() && !_MenuSystem.IS_CHIILD_AGE_GOOGLE() && PartnerPage != "")
            m_compButtonZorvelli = RecipeTheaterLook.PartnerButton(anchor, VEC_POS_BTN_ZORV, VEC_SCA_BTN_ZORV);
    }

    private protected override void Listen()
    {
        // Whoever comes for a certain film finds it selected.
        if (s_OpenFlg)
        {
            // Cleared first, so that the next pass reads the buttons. Select leaves the film
            // forward, and a single touch then plays it.
            s_OpenFlg = false;
            Do(Select());
            return;
        }

        m_eButton_Result = ReadButtons();
        switch (m_eButton_Result)
        {
            // ReadButtons has already replaced the slots, so m_bkThmbNo would point at a film of
            // the new category. It is forgotten without moving anything.
            case eMOVIE_BUTTON.CATE: Deselect(putBack: false); break;
            // With slot 2 forward, touching 2 plays it. Touching 4 falls to the next case, where
            // Select puts 2 back and brings 4 forward.
            case eMOVIE_BUTTON.SELECT when m_selThmbNo == m_bkThmbNo: Do(Watch()); break;
            case eMOVIE_BUTTON.SELECT:
                m_eButton_Result = eMOVIE_BUTTON.NONE;
                Do(Select());
                break;
            case eMOVIE_BUTTON.ZORVELLI: Do(VisitPartner()); break;
            case eMOVIE_BUTTON.AD:
                Do(Earn(keluCoinGetBoard.EntryMovieTheater_ZORVELLI(
                    keluCoinGetBoard.Template, Object, _advert.Type, _advert.HasFood), _advert));
                break;
            case eMOVIE_BUTTON.CANCEL: Deselect(putBack: true); break;
        }
    }

    /// <summary>
    /// Slots run left to right, then down. Slot 4 is column 1 of row 1: (-260 + 260, 80 - 160),
    /// which is (0, -80).
    /// </summary>
    static Vector3 PlaceOf(int slot) =>
        THUMB_POS_TOP + new Vector3(THUMB_POS_W * (slot % THUMB_NUM_X), THUMB_POS_H * (slot / THUMB_NUM_X), 0);

    /// <summary>
    /// Gives one result a call. A category comes first, then a film, the partner's button, the
    /// advert and last a cancel. On the way it may change Category, _slots and m_selThmbNo.
    /// </summary>
    eMOVIE_BUTTON ReadButtons()
    {
        if (_courses.Touched is >= 0 and var category)
        {
            Category = category;
            _courses.Choose(category);
            foreach (var slot in _slots) slot.Frame.Destroy();
            setThumbParts();
            // Reaches the slots just built, which earlier calls couldn't.
            setButtonTouchOn(true);
            return eMOVIE_BUTTON.CATE;
        }

        // The back key counts only while a film is forward. It then outranks a touched film, but
        // not the partner's button or the advert.
        bool wantsBack = m_bkThmbNo >= 0 && BackKey.IsFor(this);
        int touched = Array.FindIndex(_slots, static slot => slot.Button.IsButtonTouch());
        if (touched >= 0 && !wantsBack)
        {
            m_selThmbNo = touched;
            return eMOVIE_BUTTON.SELECT;
        }

        bool isRefused = Array.Exists(_slots, static slot => slot.Refuses());
        // A touch that ends on nothing listed before it cancels, and so does a slot that refuses.
        return m_compButtonZorvelli != null && m_compButtonZorvelli.IsButtonTouch() ? eMOVIE_BUTTON.ZORVELLI
            : _advert.IsTouched ? eMOVIE_BUTTON.AD
            : isRefused || wantsBack || qzInput.IsTpDatJust_Ended() ? eMOVIE_BUTTON.CANCEL
            : eMOVIE_BUTTON.NONE;
    }

    void setThumbParts() => _slots = [.. Enumerable.Range(0, THUMB_NUM_MAX).Select(slot =>
    {
        var frame = entryThumbPartsOne(m_objThmb, Category).At(PlaceOf(slot)).Scaled(THUMB_SCL, THUMB_SCL, 1);
        // Copied into locals, so that the still's delegate keeps the category of its slot even
        // after Category changes.
        int category = Category, picture = getTblIndex(category, slot, false);
        var film = new MovieSlot(frame, () => FilmStills.OfRecipe(category, picture), $"thmb{slot}", THUMB_BTN_SCL,
            Movies[category * THUMB_NUM_MAX + slot], OpensLater(slot));
        film.ShowStill();
        return film;
    })];

    IEnumerator<Wait> Select()
    {
        const float SEL_POP_FRM = 4, PopHigh = 1.25f, SEL_WAIT_FRM = defineApl.MENU_FPS_TOUCH_CHATTERING_WAIT + 8;
        // Has to come before m_bkThmbNo is overwritten, since PutBack reads the old number from
        // it.
        PutBack();
        m_bkThmbNo = m_selThmbNo;
        var frame = _slots[m_selThmbNo].Frame;
        var place = PlaceOf(m_selThmbNo);
        // Drawn a little towards the middle and in front of its neighbours: slot 0 goes from
        // (-260, 80) to (-221, 68).
        frame.At(THUMB_POS_SEL_ADJ * place.X, THUMB_POS_SEL_ADJ * place.Y, THUMB_POS_SEL_Z)
            .Scaled(THUMB_SCL_SEL, THUMB_SCL_SEL, 1);
        task_CellFade.EntryTask_Kill(frame, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, SEL_POP_FRM, 1, PopHigh * THUMB_SCL_SEL,
            THUMB_SCL_SEL);
        m_objPlayMark = Ui.Image(frame, Symbols.Sticker(Symbol.Play, 84), name: "PlayMark").Object.At(PLAY_MARK_POS);
        m_Mess.SetText(keluTextTable.Get(eKELU_TEXT.MOVIE_KELU_WATCH));
        yield return FrameCounter.Frames(SEL_WAIT_FRM);
    }

    void Deselect(bool putBack)
    {
        if (putBack) PutBack();
        m_bkThmbNo = -1;
        m_Mess.SetText(keluTextTable.Get(eKELU_TEXT.MOVIE_KELU_SELECT));
    }

    /// <summary>
    /// Removes the play mark, then returns the film that is forward, if there is one, to its place
    /// and size. It leaves m_bkThmbNo alone; both callers set that afterwards.
    /// </summary>
    void PutBack()
    {
        const float FADE_OUT = 6, PopLow = 0.8f;
        if (m_objPlayMark != null) m_objPlayMark.Destroy();
        if (m_bkThmbNo < 0) return;
        var frame = _slots[m_bkThmbNo].Frame.At(PlaceOf(m_bkThmbNo)).Scaled(THUMB_SCL, THUMB_SCL, 1);
        task_CellFade.EntryTask_Kill(frame, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, FADE_OUT, 1, THUMB_SCL,
            PopLow * THUMB_SCL);
    }
}
