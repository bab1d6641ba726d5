/*
 * Runs the two dialogues of the 24-hour rental, each as a sequence that keeps the book in its own
 * step. CheckRentals fetches the stock if needed and shows it, while RequestRental asks for the
 * chosen recipe and reports success or refusal. Both get a client from AskServer, wait for it to
 * end and release it. They finish either through ResumeAfterRental, which returns to the pages, or
 * through AskForNewBook, which leaves the book in Step.RentalChanged for the scene to act on.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_LABEL;
using static Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

// Borrowing a recipe for 24 hours: looking what the rental server has in stock, and asking for one recipe of it.
public sealed partial class task_CombiMenu
{
    /// <summary>
    /// The first wait follows the opening of either result board; the second follows the sound of a
    /// refusal.
    /// </summary>
    static readonly float FRAME_RENTAL24_OK_WAIT = qzSysDef.qzCHG_FPS60(60), FRAME_RENTAL24_NG_WAIT = qzSysDef.qzCHG_FPS60(60);
    static readonly Vector3 VEC_POS_DIALOG_RENTALCHECK = new(0, 0, -20), VEC_POS_DIALOG_RENTAL_REQUEST = new(0, 0, -20);
    static readonly Vector3 VEC_POS_DIALOG_RENTAL_REQUEST_RESULT = new(0, 0, -28);

    /// <summary>Above the boards.</summary>
    static readonly Vector3 LoadingPlace = new(0, 252, 0);

    /// <summary>Between the board and its darkening, so that the sparkles cover nothing.</summary>
    static readonly Vector3 VEC_POS_REA_KIRA = new(0, 0, -26);

    public SceneObject m_prefab_Loading = null!, m_prefab_AreaKira = null!;
    public Sprite m_sprite_Rental24_Icon = null!, m_sprite_Rental24_Free = null!, m_sprite_LetsTry = null!,
        m_sprite_Rental24_Sorry = null!, m_sprite_Rental24_Congratulation = null!;

    /// <summary>Asks the scene for a new book, because the server's reply has changed what this one offers.</summary>
    public bool m_bRental24_ChgPage;

    public bool IsRental24_ChgPage() => m_bRental24_ChgPage;

    public void Run_Rental24_Check() => Run(Step.RentalCheck, CheckRentals());

    /// <summary>
    /// True once AskForNewBook has run. A check that was given up, failed or needed no server goes
    /// back to Step.Idle instead, so a caller must watch for that as well.
    /// </summary>
    public bool Is_Rental24_Check() => m_iProc == Step.RentalChanged;

    static void Log(KELU_GAI_ACTION action, KELU_GAI_LABEL label = eLABEL_NONE) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_RENTAL24, action, label);

    /// <summary>The server is asked only if its answer could be news.</summary>
    IEnumerator<Wait> CheckRentals()
    {
        // ResumeAfterRental turns touch on again. The way through AskForNewBook leaves it off.
        m_compMenuCombi.SetButtonTouchOn_ComAll(false);
        // If the stock is known, a rental is running or the check button reports no access, the
        // known state is shown without a request.
        bool asks = !_MenuSystem.IS_RECIPE_RENTAL24_STOCK() && !keluSaveData.IS_SAVE_RECIPE_RENTAL24_PLAY()
            && !_MenuSystem.IS_RECIPE_RENTAL24_CHECK_BUTTON_NO_ACCESS();
        if (asks)
        {
            var notice = keluDialog.EntryRental24RecipeCheck(
                m_prefabDialog, Stage, VEC_POS_DIALOG_RENTALCHECK, m_sprite_Rental24_Icon, m_sprite_Rental24_Free);
            var client = AskServer();
            client.DownLoadData();
            Log(eACTION_CHECK);
            // Ends when the player closes the notice, or when the client is done and the notice
            // has finished opening. A very quick answer therefore does not cut the opening short.
            yield return Wait.Until(() => notice.IsEnd() || (notice.IsWait() && client.IsSaveDataEnd()));
            // Closing the notice wins: if the answer arrives in the same frame, the check still
            // counts as given up and the answer is not used.
            bool isGivenUp = notice.IsEnd(), hasFailed = !isGivenUp && client.IsSaveDataError();
            if (isGivenUp) client.Cancel();
            var closing = notice.Dismiss();
            if (hasFailed) yield return Play(ReportServerError());
            yield return closing;
            // A cancelled client also has to come to its end before it may be released. After an
            // ordinary answer this passes at once.
            yield return Wait.Until(client.IsSaveDataEnd);
            client.Release();
            if (isGivenUp || hasFailed)
            {
                ResumeAfterRental();
                yield break;
            }

            // Reached only with a good answer, so a cancelled or failed check leaves no trace of
            // having been made.
            _MenuSystem.SET_RECIPE_RENTAL24_CHECK_DATETIME();
            _MenuSystem.SET_RECIPE_RENTAL24_DOWNLOAD();
            _MenuSystem.SET_RECIPE_RENTAL24_LETS_TRY();
            if (!_MenuSystem.IS_RECIPE_RENTAL24_STOCK_OK()) Log(eACTION_COMPLETE, eLABEL_NO);
        }

        var result = ShowStock();
        yield return Wait.Until(result.IsEnd);
        yield return result.Dismiss();
        // A new book is needed only if the server was asked, since otherwise nothing on offer has
        // changed.
        if (asks) AskForNewBook();
        else ResumeAfterRental();
    }

    /// <summary>
    /// Without a running rental, the icon and name are passed as null and the recipe from the save
    /// data is not used.
    /// </summary>
    task_keluDialog_2DCom ShowStock()
    {
        bool isRented = keluSaveData.GET_SAVE_RECIPE_RENTAL24_PLAY(out var recipe, out _);
        return keluDialog.EntryRental24RecipeCheckResult(
            m_prefabDialog, Stage, m_sprite_Rental24_Icon, isRented ? IconOf(recipe) : null, m_sprite_Rental24_Sorry,
            m_sprite_Rental24_Free, isRented ? RecipeTbl.GetName((int)recipe) : null, VEC_POS_DIALOG_RENTALCHECK,
            _MenuSystem.GET_RECIPE_RENTAL24_STOCK_OK());
    }

    IEnumerator<Wait> RequestRental()
    {
        // Kept in a local because the same recipe is needed across several waits: for the request,
        // the save data and the result board.
        var recipe = m_eRecipeNo_Main;
        var question = keluDialog.EntryRental24Request(
            m_prefabDialog, Stage, VEC_POS_DIALOG_RENTAL_REQUEST, recipe, IconOf(recipe), m_sprite_Rental24_Icon,
            m_sprite_Rental24_Free, m_sprite_LetsTry);
        Log(eACTION_START);
        yield return Wait.Until(question.IsEnd);
        // Any way of closing the question other than OK counts as not asking.
        bool isAsked = question.GetButtonSelect() == eBUTTON_SELECT.OK, hasFailed = false, isRented = false;
        if (isAsked)
        {
            var client = AskServer();
            client.SendData(recipe);
            // IsAnswered is awaited apart from IsSaveDataEnd, so that a granted rental is saved as
            // soon as the answer is there and not only when the client has finished.
            yield return Wait.Until(client.IsAnswered);
            hasFailed = client.IsSaveDataError();
            // A refusal is not an error: the client reports no error but the result differs from
            // SUCCESS, and ExplainRefusal follows instead of the error message.
            isRented = !hasFailed && _MenuSystem.GET_RECIPE_RENTAL24_STOCK().m_eResult == eRecipeGetResponse.SUCCESS;
            if (isRented)
            {
                // The server has counted it, so it must not get lost with the program.
                keluSaveData.SET_SAVE_RECIPE_RENTAL24_PLAY(recipe);
                keluSaveData.memCardChkWrite();
            }

            yield return Wait.Until(client.IsSaveDataEnd);
            client.Release();
            if (hasFailed) yield return Play(ReportServerError());
        }

        // Nothing was decided by the server, so the player returns to the pages of the same book.
        if (!isAsked || hasFailed)
        {
            yield return question.Dismiss();
            ResumeAfterRental();
            yield break;
        }

        yield return question.Dismiss();
        Log(eACTION_REQUEST, isRented ? eLABEL_YES : eLABEL_NO);
        yield return Play(isRented ? CelebrateRental(recipe) : ExplainRefusal());
        // Done after a refusal too, because the answer may have changed what is in stock.
        AskForNewBook();
    }

    /// <summary>
    /// The board takes its closing touch only after the pause, the end of its opening and the start
    /// of the sparkles, so the celebration cannot be closed before it is seen.
    /// </summary>
    IEnumerator<Wait> CelebrateRental(RECIPE_NO_DEF recipe)
    {
        var board = keluDialog.EntryRental24RequestResult_Success(
            m_prefabDialog, Stage, VEC_POS_DIALOG_RENTAL_REQUEST_RESULT, m_sprite_Rental24_Icon, IconOf(recipe),
            m_sprite_Rental24_Congratulation, m_sprite_Rental24_Free);
        board.SetButton_SkipOpenButtonTouchOn(true);
        yield return FrameCounter.Frames(FRAME_RENTAL24_OK_WAIT);
        yield return Wait.Until(board.IsWait);
        keluDialog.SetRental24RequestResult_Success_RecipeIconYureru(board);
        var sparkle = eff_PT_AreaKira.Entry(m_prefab_AreaKira, Stage, VEC_POS_REA_KIRA);
        sparkle.SetExecute();
        sparkle.SetMugen();
        sparkle.SetZ(VEC_POS_REA_KIRA.Z);
        sparkle.SetSortingOrder(0);
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
        board.SetButton_TouchOn(true);
        yield return Wait.Until(board.IsEnd);
        // Stopped before the board closes but released after it, so the sparkles have the closing
        // time to die away.
        sparkle.SetStop();
        yield return board.Dismiss();
        sparkle.Release();
    }

    /// <summary>
    /// Waits as long as the success board does, then plays the sound and pauses again before the
    /// board can be closed.
    /// </summary>
    IEnumerator<Wait> ExplainRefusal()
    {
        var board = keluDialog.EntryRental24RequestResult_Failed(
            m_prefabDialog, Stage, VEC_POS_DIALOG_RENTAL_REQUEST_RESULT, m_sprite_Rental24_Icon, m_sprite_Rental24_Sorry,
            m_sprite_Rental24_Free, _MenuSystem.GET_RECIPE_RENTAL24_STOCK_OK());
        board.SetButton_SkipOpenButtonTouchOn(true);
        yield return FrameCounter.Frames(FRAME_RENTAL24_OK_WAIT);
        yield return Wait.Until(board.IsWait);
        SoundManager.playSE(SE.MGCOM_JINGLE_FAIL);
        yield return FrameCounter.Frames(FRAME_RENTAL24_NG_WAIT);
        board.SetButton_TouchOn(true);
        yield return Wait.Until(board.IsEnd);
        yield return board.Dismiss();
    }

    /// <summary>What was known of the stock counts no more.</summary>
    IEnumerator<Wait> ReportServerError()
    {
        // CheckRentals skips the server while a stock is known, so clearing it lets the next check
        // ask again.
        _MenuSystem.CLR_RECIPE_RENTAL24_STOCK();
        var error = task_ServerError.EntryError_NoResource(Object, SERVER_ERROR_TYPE.ERROR);
        yield return Wait.Until(error.IsEnd);
        error.Release();
    }

    /// <summary>
    /// Only prepares the client. The caller starts it with DownLoadData or SendData, and must wait
    /// for IsSaveDataEnd before releasing it.
    /// </summary>
    keluSaveServer_Rental24 AskServer()
    {
        var client = keluSaveServer_Rental24.Entry(Stage);
        client.m_prefab_Loading = m_prefab_Loading;
        client.Object.At(LoadingPlace).Scaled(0.8f);
        return client;
    }

    SceneObject IconOf(RECIPE_NO_DEF recipe) => RentalPieces.Dish(m_sprReciprIcon_Array, recipe, Stage);

    /// <summary>
    /// OnUpdate has no case for Step.RentalChanged, so the book stands still until the scene
    /// replaces it or sends it elsewhere.
    /// </summary>
    void AskForNewBook()
    {
        m_eRecipeNo_Main = RECIPE_NO_DEF.NONE;
        m_bRental24_ChgPage = true;
        Go(Step.RentalChanged);
    }

    /// <summary>
    /// Forgets the chosen recipe before going to Step.Idle, so that the pages start without a
    /// selection.
    /// </summary>
    void ResumeAfterRental()
    {
        m_eRecipeNo_Main = RECIPE_NO_DEF.NONE;
        m_compMenuCombi.SetButtonTouchOn_ComAll(true);
        Go(Step.Idle);
    }
}
