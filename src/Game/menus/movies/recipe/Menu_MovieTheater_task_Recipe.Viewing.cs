/*
 * Shows a chosen recipe film and carries out what follows it: the stamp, the count and the
 * announcement of another film. No coins are involved. Watch reads the result from the page's
 * board before releasing it, CountAsWatched saves the new state, and AnnounceNext presents the
 * film that was picked. VisitPartner stands apart and asks before it opens the partner's page in
 * the browser. Category and m_selThmbNo together name the film, so both must be set before Watch.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_LABEL;
using static Kelu.Game.qzSaveData.KELU_SAVE_MOVIE;

namespace Kelu.Game;

// A film, what comes after it, and the way to the partner's own pages.
public sealed partial class Menu_MovieTheater_task_Recipe
{
    const float STAMP_FRM = 14, BesideTheScreen = 450;

    static readonly Vector3 WEBDISP_POS = new(0, 0, -20), VEC_POS_ZORVELLI = new(0, 0, -23);

    static string PartnerPage => qzWebUrlTable.getString_Movie_URL(qzWebUrlTable.MOVIE_TYPE.ZORVELLI, 0);

    static void Report(KELU_GAI_ACTION action, KELU_GAI_LABEL label) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_CMOVIE, action, label);

    IEnumerator<Wait> Watch()
    {
        Report(eACTION_CHECK, eLABEL_YES);
        _advert.Hide();
        var darkness = Darken();
        SoundManager.pauseBGM();
        // The page goes by picture, not by slot: in category 0, slot 1 looks for the value 2 in
        // INDEX_TBL and finds it at picture 3.
        var board = qzTask_WebDisp.entryTask_WebDisp(null, Object, WEBDISP_POS.X, WEBDISP_POS.Y, WEBDISP_POS.Z, m_fileError,
            qzWebUrlTable.getString_Movie_URL(qzWebUrlTable.MOVIE_TYPE.RECIPE, getTblIndex(Category, m_selThmbNo, total: true)),
            qzTask_WebDisp.BOARD_TYPE.GREEN);
        board.setText(keluTextTable.Get(eKELU_TEXT.TMN_MOVIERECIPE) ?? "", FONTTEXT_COLOR.W_BLUE);
        yield return Wait.Until(board.isEnd);

        bool isShown = board.isShow();
        // States go by slot: slot 3 of category 2 is film 15.
        int movie = Category * THUMB_NUM_MAX + m_selThmbNo;
        // Read before CountAsWatched turns NEW into ON.
        bool isFirst = isShown && Movies[movie] == _FLG.NEW;
        if (!isShown) Report(eACTION_CHECK, eLABEL_NO);
        var stamping = isFirst ? _slots[m_selThmbNo].StampWatched() : null;
        int soon = isFirst ? CountAsWatched(movie) : -1;
        if (board.isShowEnd())
        {
            Report(eACTION_COMPLETE, eLABEL_NONE);
            _advert.Remove();
            _advert.OfferAfterFilm();
        }
        board.release();
        SoundManager.resumeBGM();
        yield return Play(Lighten(darkness));
        // A page that showed nothing leaves the film selected.
        if (!isShown) yield break;

        if (stamping != null) yield return FrameCounter.Frames(STAMP_FRM);
        Deselect(putBack: true);
        if (stamping == null) yield break;
        yield return Wait.Until(stamping.Finish);
        yield return FrameCounter.Frames(StampLookFrames);
        if (soon >= 0) yield return Play(AnnounceNext(soon));
    }

    /// <summary>The film that it announces for tomorrow, or −1.</summary>
    int CountAsWatched(int movie)
    {
        Movies.Set(movie, _FLG.ON);
        if (OpensLater(movie)) Report(eACTION_START, eLABEL_NONE);
        Applause?.Invoke();
        // Announced before the refresh, since the next film may belong to this category and change
        // its mark.
        int soon = checkComingSoon();
        _courses.Refresh(Category);
        return soon;
    }

    /// <summary>A film of another category flies to that side.</summary>
    IEnumerator<Wait> AnnounceNext(int movie)
    {
        var (category, slot) = Math.DivRem(movie, THUMB_NUM_MAX);
        // The slots belong to the category on show, so a film of another one has no slot to mark.
        if (category == Category)
        {
            _slots[slot].MarkSoon();
            _slots[slot].ShowStill();
        }
        _courses.Refresh(category);
        var home = PlaceOf(slot) + THUMB_POS_ORIGIN;
        // Higher categories lie further right on the course board; the height of the slot is kept.
        if (category != Category) home = new(category > Category ? BesideTheScreen : -BesideTheScreen, home.Y, 0);
        var darkness = Darken();
        yield return Play(Present((show, place, scale) => entryThumbObj(show, place, scale, category, slot), home));
        yield return Play(Lighten(darkness));
    }

    IEnumerator<Wait> VisitPartner()
    {
        Report(eACTION_QUIT, eLABEL_POPUP);
        var question = keluDialog.EntryWeb_Zorvelli(task_keluDialog_2DCom.Template, Object, VEC_POS_ZORVELLI);
        yield return Wait.Until(question.IsEnd);
        if (question.GetButtonSelect() == task_keluDialog_2DCom.eBUTTON_SELECT.OK)
        {
            Report(eACTION_QUIT, eLABEL_YES);
            qzWebDisp.windowOpenBrowser(PartnerPage);
        }
        // The dialog is dismissed after either answer.
        yield return question.Dismiss();
    }
}
