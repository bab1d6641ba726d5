/*
 * Opens a board with a title, a web page and a close button, and keeps what the page reports. The
 * owner calls entryTask_WebDisp and then the setters, before OnStarted runs Visit, which reads
 * their values once. Visit loads the page while the board springs open, uncovers it, waits for the
 * close button and folds the board up. The owner waits for isEnd, asks how far the page came and
 * calls release.
 */
using static Kelu.Game.Board_Common;

namespace Kelu.Game;

/// <summary>
/// A board that springs open over a screen and shows a web page, such as a film, until the player closes it. The page may report
/// how far it has come.
/// </summary>
public sealed class qzTask_WebDisp : Component
{
    public enum BOARD_TYPE { GREEN, BLUE, NORMAL, MAX }

    /// <summary>What the page has reported.</summary>
    public enum CB_STAT { NONE, CONNECT, READY, PLAY, FINISH, ERROR, MAX }

    public enum MARGIN_TYPE { DEF, KELU_MOVIE, MAX }

    const float FADE_FRM = 8, SpeedOfEntrance = 0.7f;
    const float Width = 838, Top = 265, Rim = 14, KeluMovieBottom = 1 / 1.5f;

    static readonly Vector2 VEC_POS_BTN_END = new(386, 276);

    /// <summary>
    /// One state is shared by all boards, so the answers of isShow, HasPlayed and isShowEnd concern
    /// the board entered last and must be read before another is entered.
    /// </summary>
    static CB_STAT m_CallBackStat;

    string m_webUrl = "", m_txt = "";
    BOARD_TYPE m_bdTyp;
    BOARD_COL_DEF m_BoardCol;
    MARGIN_TYPE m_MarginType;
    FONTTEXT_COLOR m_txtCol;
    SceneObject? m_resError;
    bool _isClosed;

    public static SceneObject Template => UiTemplates.Of<qzTask_WebDisp>();

    /// <param name="resError">The message box for a page that can't be reached.</param>
    public static qzTask_WebDisp entryTask_WebDisp(
        SceneObject? pref_taskWebDisp, SceneObject? Oya, float pos_x, float pos_y, float pos_z, SceneObject? resError,
        string webUrl, BOARD_TYPE bdTyp)
    {
        var board = Placing.Copy<qzTask_WebDisp>(pref_taskWebDisp ?? Template, Oya, new(pos_x, pos_y, pos_z));
        (board.m_resError, board.m_webUrl, board.m_bdTyp) = (resError, webUrl, bdTyp);
        // Without this, a FINISH left by an earlier board would count for the new one.
        m_CallBackStat = CB_STAT.NONE;
        return board;
    }

    public void setText(string text_title, FONTTEXT_COLOR col) => (m_txt, m_txtCol) = (text_title, col);

    /// <summary>
    /// Matters only to a board of type NORMAL; the others take their colours from BOARD_TYPE.
    /// </summary>
    public void setBoardColor(BOARD_COL_DEF col) => m_BoardCol = col;

    public void setMarginType(MARGIN_TYPE typ) => m_MarginType = typ;

    public void setCallBackStat(CB_STAT stat) => m_CallBackStat = stat;

    public bool isEnd() => _isClosed;

    /// <summary>Whether the page was shown. One that reports nothing counts as shown.</summary>
    public bool isShow() => m_CallBackStat is not (CB_STAT.CONNECT or CB_STAT.READY or CB_STAT.ERROR);

    /// <summary>Whether the page says that its film has begun.</summary>
    public bool HasPlayed() => m_CallBackStat is CB_STAT.PLAY or CB_STAT.FINISH;

    /// <summary>Whether it was watched to its end.</summary>
    public bool isShowEnd() => m_CallBackStat == CB_STAT.FINISH;

    public void release() => Object.Destroy();

    protected override void OnStarted() => StartRoutine(Visit());

    /// <summary>
    /// WebView passes the page's reports to this. Unknown words and null leave the state as it was.
    /// ERROR isn't among the reports: it is set when the page can't be shown.
    /// </summary>
    static void Hear(string? message) => m_CallBackStat = message switch
    {
        "MOVIE_CONNECT" => CB_STAT.CONNECT,
        "MOVIE_READY" => CB_STAT.READY,
        "MOVIE_PLAY" => CB_STAT.PLAY,
        "MOVIE_FINISH" => CB_STAT.FINISH,
        _ => m_CallBackStat,
    };

    IEnumerator<Wait> Visit()
    {
        var holder = Ui.Group(Object, "WebBoard");
        float bottom = m_MarginType == MARGIN_TYPE.KELU_MOVIE ? KeluMovieBottom : WebView.DefaultBottom;
        // The board reaches Rim below the lower edge of the page, so both follow the same margin.
        BuildBoard(holder, WebView.AreaFor(bottom).Y - Rim);
        var close = Buttons.Close(holder, VEC_POS_BTN_END.X, VEC_POS_BTN_END.Y).Shown();
        // Loading begins before the entrance, so the time of the animation isn't lost; Show
        // uncovers the page afterwards.
        var view = WebView.Entry(holder, m_webUrl, bottom, Hear);

        var entrance = task_ModelEffect_In.EntrySingle(holder, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(SpeedOfEntrance);
        yield return Wait.Until(entrance.Finish);
        // If there is no page, this also waits until the player has dismissed the message, and
        // ERROR is set before that message appears.
        yield return Wait.For(StartRoutine(view.Show(m_resError, failed: static () => m_CallBackStat = CB_STAT.ERROR)));

        // Only now does the button take touches, so the board can't be closed while it opens or
        // while an error is being read.
        close.SetButtonTouchOn(true);
        yield return Wait.Until(close.IsButtonTouch);
        close.SetButtonTouchOn(false);
        view.MakeWay();
        yield return Wait.Until(holder.PopWatched(eCELLFADE_MODE.OUT, FADE_FRM)!.Get_End);
        // Set after the board has folded up. The object itself remains until the owner calls
        // release.
        _isClosed = true;
    }

    void BuildBoard(SceneObject holder, float bottom)
    {
        // On a screen 640 high with the default margin, bottom is 25.5 - 320 - 14 = -308.5, so the
        // board is 573.5 high and centred at -21.75.
        var (height, y) = (Top - bottom, (Top + bottom) / 2);
        var band = m_bdTyp == BOARD_TYPE.GREEN ? Slabs.Good : Slabs.Low;
        SceneObject board;
        if (m_bdTyp == BOARD_TYPE.NORMAL) board = Boards.Tinted(holder, Width, height, m_BoardCol);
        else
        {
            board = Ui.Board(holder, Width, height);
            Ui.Image(board, UiSprites.Band(Boards.BandShare * Width, colors: band), y: height / 2);
        }
        board.LocalPosition = new(0, y, 0);
        var title = Texts.On(holder, m_txt, band, 29, 0, Top, width: Boards.BandShare * Width - 90);
        // The default value means that no colour was chosen, and the title keeps the one it got
        // from the band.
        if (m_txtCol != default) title.SetColor(m_txtCol);
    }
}
