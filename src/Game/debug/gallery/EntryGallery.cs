/*
 * Opens five boards in turn from one coroutine, which waits for each to end, releases it and
 * finally starts itself anew. The last is the exception, as it is taken away after a fixed time.
 */
namespace Kelu.Game;

/// <summary>Shows the boards that ask for something, one after another, and last a date board with a button of its own.</summary>
sealed class EntryGallery : Component, IContent
{
    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Entries", () => Ui.Group(null, "Page").Add<EntryGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
        StartRoutine(ShowAll());
    }

    IEnumerator<Wait> ShowAll()
    {
        var date = task_DateSet.Entry(task_DateSet.Template, Object, task_DateSet.DATESET_TYPE.ONCE);
        yield return Wait.Until(date.isEnd);
        date.Release();

        var gate = task_ParentalControl.SetInit(task_ParentalControl.Template, Object, Vector3.Zero);
        // Only the gate's OK end lets the round go on.
        yield return Wait.Until(gate.CheckOKEnd);
        gate.Release();

        var review = task_PopUpMain_StoreReview.Entry(task_PopUpMain_StoreReview.Template, Object, Vector3.Zero);
        yield return Wait.Until(review.isEnd);
        review.Release();

        // The number of the last stickers shown is put back to 0 before each entry, so that a
        // round is not affected by the one before it.
        keluSaveData.SET_LAST_DISP_STICKERS_NO(0);
        var stickers = task_InfoStickers.EntryInfoBoard(task_InfoStickers.Template, Object);
        (stickers.HasStickers, stickers.m_prefab_BlackBoard) = (true, keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(stickers.IsEnd);
        stickers.Release();

        var reopened = task_DateSet.Entry(task_DateSet.Template, Object, task_DateSet.DATESET_TYPE.ALWAYS);
        // This board is not asked for its end: it stays for 15 seconds, whatever is done with it.
        yield return Wait.Seconds(15);
        reopened.Release();
        StartRoutine(ShowAll());
    }
}
