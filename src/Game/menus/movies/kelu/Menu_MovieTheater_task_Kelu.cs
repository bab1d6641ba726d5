/*
 * Lays Kelu's films out in two columns that scroll, and turns touches into a choice. OnCreated
 * builds the slots and scrolls to the film held in the static fields; OnStarted goes straight to
 * Offer if the visit came to open that film. After that, Listen reads scrolling and buttons and
 * starts Offer or EarnCoins. The height of m_objThmb is the scroll position, and Arrange must
 * follow a change to it so that pictures and touch areas fit.
 */
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

// The list on the screen, which scrolls.
public sealed partial class Menu_MovieTheater_task_Kelu
{
    public enum eMOVIE_BUTTON { NONE, SELECT, AD, MAX }

    const int THUMB_NUM_X = 2, SCROLL_NO_NUM = 4;
    const float THUMB_POS_W = 368, THUMB_POS_H = -230, SCROLL_LIM = 120, SCROLL_MIN = 0;
    /// <summary>
    /// Rows beyond the two that fit, times the row height, with whole-number division: 7 films
    /// would give (7 - 4 + 1) / 2 = 2 rows, so 460.
    /// </summary>
    const float SCROLL_MAX = -THUMB_POS_H * ((MOVIE_NUM_LIM - SCROLL_NO_NUM + THUMB_NUM_X - 1) / THUMB_NUM_X);

    static readonly Vector3 THUMB_POS_TOP = new(-184, 110, 0), SCROLL_BAR_POS = new(400, -20, -5);
    static readonly Vector3 SCROLL_TCH_POS = new(0, -50, 0), SCROLL_TCH_SIZE = new(800, 500, 0),
        COIN_BOARD_POS = new(0, 273, -20);

    MovieSlot[] _slots = [];
    SceneObject m_objThmb = null!;
    task_ScrollCommand m_scrollTask = null!;
    task_HaveCoinBoard? m_CoinBoardTask;
    TheaterAdvert _advert = null!;
    int m_selThmbNo;

    /// <summary>What the player has chosen.</summary>
    public eMOVIE_BUTTON m_eButton_Result { get; private set; }

    public static Menu_MovieTheater_task_Kelu entry(SceneObject template, SceneObject oya, SceneObject? errFile) =>
        Entry<Menu_MovieTheater_task_Kelu>(template, oya, errFile);

    public override bool isSceneLock() => m_eButton_Result is eMOVIE_BUTTON.SELECT or eMOVIE_BUTTON.AD;

    public override void setButtonTouchOn(bool bOn)
    {
        foreach (var slot in _slots) slot.Button.SetButtonTouchOn(bOn);
        _advert.SetTouch(bOn);
    }

    /// <summary>Shows the purse, once there is room for it.</summary>
    public void ShowCoinBoard()
    {
        m_CoinBoardTask = task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, Object);
        m_CoinBoardTask.SetPos(COIN_BOARD_POS.X, COIN_BOARD_POS.Y, COIN_BOARD_POS.Z);
    }

    protected override void OnCreated()
    {
        keluSaveData.SET_SAVE_MOVIE_FST_OPEN(_TYPE.KELU);
        // Without a film asked for, a new arrival may be held here, which turns the flag to
        // _SCROLL for the lines below.
        if (s_OpenFlg == OPEN_FLG._NONE) checkOpenNewArrival();
        _advert = new(Anchor(Object), KELU_GAI_CATEGORY.eCATEGORY_MMOVIE);

        var window = Ui.Group(Object, "Window");
        window.Add(new ClipArea { Area = Cinema.Screen });
        m_objThmb = Ui.Group(window, "Films");
        bool isOneWaiting = checkComingSoonCount() > 0;
        _slots = [.. Movies.All.Select(movie => AddSlot(movie, isOneWaiting))];

        var scrollTch = Ui.Group(Object, "scrollTch").At(SCROLL_TCH_POS);
        scrollTch.Add(new FlatBoxCollider { Size = SCROLL_TCH_SIZE.XY });
        m_scrollTask = task_ScrollCommand.SetInit(Object, scrollTch);
        task_DispScrollBar.SetInit(task_DispScrollBar.Template, Object, SCROLL_BAR_POS, m_objThmb, SCROLL_MIN, SCROLL_MAX);

        if (s_OpenFlg != OPEN_FLG._NONE) m_selThmbNo = Math.Max(0, getStaticOpenNo(true));
        // Brings the film's row to height 0 where the limits allow: film 4 lies at -350, so the
        // list is moved up by 350, while film 0 asks for -110 and the list stays at 0.
        if (s_OpenFlg != OPEN_FLG._NONE) ScrollBy(-PlaceOf(m_selThmbNo).Y);
        Arrange();
        // _OPEN is left for OnStarted. The held numbers are let go only now that the selection has
        // been taken from them.
        if (s_OpenFlg == OPEN_FLG._SCROLL) s_OpenFlg = OPEN_FLG._NONE;
        setStaticOpenNo(-1);
    }

    /// <summary>Whoever comes from an offer of a film is asked at once whether to watch it.</summary>
    protected override void OnStarted()
    {
        if (s_OpenFlg == OPEN_FLG._NONE) return;
        (s_OpenFlg, m_eButton_Result) = (OPEN_FLG._NONE, eMOVIE_BUTTON.SELECT);
        Do(Offer());
    }

    private protected override void Listen()
    {
        m_scrollTask.SetUpDate();
        ScrollBy(m_scrollTask.GetScrollY());
        // Buttons are off while the list is dragged, so that a drag doesn't count as a touch on a
        // film.
        if (m_scrollTask.CheckJustCommandStart()) setButtonTouchOn(false);
        if (m_scrollTask.CheckJustCommandEnd()) setButtonTouchOn(true);

        m_eButton_Result = m_scrollTask.s_ScrollStartFlag ? eMOVIE_BUTTON.NONE : ReadButtons();
        if (m_eButton_Result == eMOVIE_BUTTON.AD) Do(EarnCoins());
        else if (m_eButton_Result == eMOVIE_BUTTON.SELECT)
        {
            _slots[m_selThmbNo].Pulse();
            StartRoutine(BringIntoView());
            Do(Offer());
        }
    }

    /// <summary>
    /// Film 3 is in the second column of the second row: x is -184 + 368 = 184, y is 110 - 230 =
    /// -120.
    /// </summary>
    static Vector3 PlaceOf(int movie) =>
        THUMB_POS_TOP + new Vector3(THUMB_POS_W * (movie % THUMB_NUM_X), THUMB_POS_H * (movie / THUMB_NUM_X), 0);

    MovieSlot AddSlot(int movie, bool isOneWaiting)
    {
        var frame = entryThumbPartsOne(m_objThmb, movie, false).At(PlaceOf(movie));
        // A film marked SOON gets the state NONE on screen when checkComingSoonCount finds none
        // waiting among the daily films.
        var state = Movies[movie] == _FLG.SOON && !isOneWaiting ? _FLG.NONE : Movies[movie];
        return new(
            frame, () => FilmStills.OfKelu(movie), $"thmb{movie}", THUMB_BTN_SCL, state,
            movie >= keluSaveData.MOVIE_KELU_DEF_OPEN);
    }

    eMOVIE_BUTTON ReadButtons()
    {
        if (_advert.IsTouched) return eMOVIE_BUTTON.AD;
        foreach (var slot in _slots) slot.Refuses();
        int touched = Array.FindIndex(_slots, static slot => slot.Button.IsButtonTouch());
        if (touched < 0) return eMOVIE_BUTTON.NONE;
        m_selThmbNo = touched;
        return eMOVIE_BUTTON.SELECT;
    }

    void ScrollBy(float way)
    {
        if (way == 0) return;
        var place = m_objThmb.LocalPosition;
        m_objThmb.LocalPosition = place with { Y = Math.Clamp(place.Y + way, SCROLL_MIN, SCROLL_MAX) };
        Arrange();
    }

    /// <summary>Has the pictures taken that can soon be seen. What lies beyond the edge of the screen can't be touched.</summary>
    void Arrange()
    {
        for (int movie = 0; movie < _slots.Length; movie++)
        {
            const float Height = -THUMB_POS_H;
            float y = PlaceOf(movie).Y + m_objThmb.LocalPosition.Y;
            if (MathF.Abs(y) < 2 * Height) _slots[movie].ShowStill();
            // The bounds are shares of the slot's height, measured from its centre: with the lower
            // edge at -200 and a slot at -250, touches begin at 50 / 230, about 0.22. A slot
            // wholly outside gets two equal bounds.
            _slots[movie].TouchBetween(
                Math.Clamp((Cinema.Screen.Y - y) / Height, -0.5f, 0.5f),
                Math.Clamp((Cinema.Screen.Max.Y - y) / Height, -0.5f, 0.5f));
        }
    }

    IEnumerator<Wait> BringIntoView()
    {
        const float ShareAFrame = 0.25f, NearlyThere = 2.5f;
        float height = PlaceOf(m_selThmbNo).Y + m_objThmb.LocalPosition.Y;
        // Zero within 120 of the middle; a height of -350 leaves -230.
        float left = height - Math.Clamp(height, -SCROLL_LIM, SCROLL_LIM);
        while (left != 0)
        {
            // Takes a quarter of the rest for a count of 1, so 230 shrinks by 57.5 at first. The
            // last 2.5 go in one step, which brings left to exactly 0 and ends the loop, even if
            // ScrollBy was held at a limit.
            float step = MathF.Abs(left) <= NearlyThere ? left : left * (1 - MathF.Pow(1 - ShareAFrame, qzSysDef.qzCOUNT_UP()));
            ScrollBy(-step);
            left -= step;
            yield return Wait.Frame;
        }
    }
}
