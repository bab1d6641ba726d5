/*
 * Carries out the action in _proc.m_eNextScene and leaves for the scene that belongs to it.
 * TakeAction has setGameInfo tell the game what was chosen, runs LoadAhead, and hands over to
 * Depart, which closes the curtain and sets the next scene. If loading fails, RecoverFromLoadError
 * shows the error, undoes the action and returns to Step.OpenBook. Depart also serves the buttons
 * at the top of the screen, which skip the loading.
 */
using static Kelu.Game.eCOMBI_SELECT_BUTTON;
using static Kelu.Game.QZ_FILEIO_SERVER_STATE;
using Action = Kelu.Game.eCOMBI_SELECT_BUTTON;
using Choice = Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

// Carrying out an action: what the next scene must know, loading ahead, and the way out behind the curtain.
public sealed partial class Menu_Combi
{
    static readonly float FRAME_GAMESTART_WAIT = qzSysDef.qzCHG_FPS60(36), FRAME_END_WAIT = qzSysDef.qzCHG_FPS60(36);

    public SceneObject m_prefabLoading = null!, m_prefabError = null!;

    /// <summary>
    /// Null for a single recipe: setGameInfo clears it, and makeRecipeKoutei is called for pairs
    /// alone.
    /// </summary>
    COMBI_LOAD_DATA? m_clsCombiLoad;
    task_Loading? m_compLoading;

    /// <summary>The book is being opened anew after a failed load.</summary>
    bool m_bLoadError;

    /// <summary>The scene to which an action leads; the debug menu for a value that is no action.</summary>
    public static Choice DestinationOf(Action action) => action switch
    {
        MAKE or PARCTICE or COMBI or FOODON or DOUJYOU or RENTAL24 => Choice.MGSELECT_SCENE,
        LOOK or LOOK_COMBI => Choice.RESULT,
        RET => Choice.MAIN,
        DIARY or DIARY_COMBI => Choice.DIARY,
        GOCHISOU or GOCHISOU_COMBI => Choice.GOCHISOU_MODE,
        >= BROMHYOUKA_BROM and <= BROMHYOUKA_KELU_COMBI => Choice.ORDER_RESULT,
        _ => Choice.DEBUGMENU,
    };

    IEnumerator<Wait> TakeAction()
    {
        var destination = DestinationOf(_proc.m_eNextScene);
        setPageData();
        // Going back to the main scene needs no recipe, so RET skips the loading and departs at
        // once.
        if (setGameInfo())
        {
            // Created before the load and awaited after it, so that loading time counts towards
            // the least wait.
            var leastWait = FrameCounter.Frames(FRAME_GAMESTART_WAIT);
            if (destination == Choice.MGSELECT_SCENE) SetKeluMessage(eKELUCOMMENT.MESS_KELU_U520);
            m_compLoading = task_Loading.EntryLate(m_prefabLoading, Object);
            yield return Wait.For(StartRoutine(LoadAhead(cooks: destination == Choice.MGSELECT_SCENE)));
            // A failed load has already switched to Step.LoadError. Going on would fade the icon
            // and depart while the recovery is using the same icon and book.
            if (_proc.m_sProc != Step.TakeAction) yield break;
            m_compLoading.SetFadeOut();
            yield return leastWait;
        }
        Run(Step.Depart, Depart(destination));
    }

    /// <summary>Tells the game what is to be played or shown; false if the action needs no recipe.</summary>
    bool setGameInfo()
    {
        var (action, main, side) = (_proc.m_eNextScene, Book.m_eRecipeNo_Main, Book.m_eRecipeNo_Sub);
        // What an earlier choice left behind is cleared before any return, so an action without a
        // recipe leaves no recipe set.
        keluGameInfo.setGameInfo_Recipe(RECIPE_NO_DEF.NONE);
        keluGameInfo.SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF.NONE);
        m_clsCombiLoad = null;
        if (DestinationOf(action) == Choice.DEBUGMENU) qzDebug.Warning($"知らない値です！{action}");
        if (DestinationOf(action) is Choice.DEBUGMENU or Choice.MAIN) return false;

        // The record of a recipe depends on the mode that is set while it is made; the two plain modes follow it.
        bool isPair =
            action is COMBI or LOOK_COMBI or DIARY_COMBI or GOCHISOU_COMBI or BROMHYOUKA_BROM_COMBI or BROMHYOUKA_KELU_COMBI;
        if (isPair) makeRecipeKoutei(main, side);
        if (action is not (MAKE or PARCTICE)) keluGameInfo.SET_MENU_MODE_SUB(ModeOf(action));
        keluGameInfo.setGameInfo_Recipe(isPair ? RECIPE_NO_DEF.COMBI : main);
        // For MAKE the record was made under NONE and the mode becomes RECIPE here; for COMBI this
        // repeats the mode set above. Actions that just show something end with NONE.
        keluGameInfo.SET_MENU_MODE_SUB(ModeOf(action));
        if (isPair)
        {
            // The game's recipe is merely COMBI for a pair, so the two real numbers are handed
            // over separately.
            keluGameInfo.MG_SET_RECIPENO_MAIN(main);
            keluGameInfo.MG_SET_RECIPENO_SUB(side);
        }
        // TakeBackAction clears this again if the load fails.
        if (action == PARCTICE) keluGameInfo.SET_MG_RANK_VERYEASY();
        if (action == DOUJYOU) setDoujyouCurtain(true);
        return true;
    }

    static MENU_MODE_SUB_DEF ModeOf(Action action) => action switch
    {
        MAKE => MENU_MODE_SUB_DEF.RECIPE,
        PARCTICE => MENU_MODE_SUB_DEF.PRACTICE,
        COMBI => MENU_MODE_SUB_DEF.COMBI,
        FOODON => MENU_MODE_SUB_DEF.FOODON,
        DOUJYOU => MENU_MODE_SUB_DEF.DOUJYOU,
        RENTAL24 => MENU_MODE_SUB_DEF.RENTAL24,
        _ => MENU_MODE_SUB_DEF.NONE,
    };

    static void setDoujyouCurtain(bool on)
    {
        if (_MenuSystem.GetComp_Curtain() is { } curtain) curtain.SetModeDoujouFlag(on);
    }

    /// <summary>Makes sure of the steps and the dish now, while the player can still be sent back to the book.</summary>
    IEnumerator<Wait> LoadAhead(bool cooks)
    {
        // Starts as SUCCESS so that the second stage also runs when nothing is cooked and the
        // first is skipped.
        var state = SUCCESS;
        if (cooks)
        {
            Menu_GameSelect.LoadGameSelect();
            // The condition stores each answer in state while it is polled, which is how the code
            // below learns how the wait ended.
            yield return Wait.Until(() => (state = Menu_GameSelect.IsLoadGameSelect_End()) is SUCCESS or ERROR);
        }
        if (state == SUCCESS)
        {
            Menu_RecipeFood_Combi.LoadAssetBundle_Recipe(m_clsCombiLoad);
            yield return Wait.Until(() => (state = Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe()) is SUCCESS or ERROR);
            // The bundle stays loaded only when a finished dish is to be shown; for cooking, this
            // load merely proves that it can be had.
            if (cooks || state == ERROR) Menu_RecipeFood_Combi.DelLoadAssetBundle_Recipe();
        }
        if (state == ERROR) Run(Step.LoadError, RecoverFromLoadError(ofAction: true));
    }

    /// <summary>
    /// With ofAction the loading icon must exist: it and the book leave before the error appears,
    /// and the action is undone afterwards. Without it there is just the error and a new attempt at
    /// opening the book.
    /// </summary>
    IEnumerator<Wait> RecoverFromLoadError(bool ofAction)
    {
        if (ofAction)
        {
            var icon = m_compLoading!;
            icon.SetFadeOut();
            Book.SetRecipeBookAnimOut();
            yield return Wait.Until(() => Book.IsRecipeBookAnimEnd() && icon.IsEnd());
            icon.Release();
        }
        var board = task_ServerError.EntryError(
            m_prefabError, task_ServerError.LoadError(), Object,
            ofAction ? SERVER_ERROR_TYPE.ERROR_RECIPE : SERVER_ERROR_TYPE.ERROR);
        yield return Wait.Until(board.IsEnd);
        board.Release();
        if (ofAction) TakeBackAction();
        m_bLoadError = true;
        Go(Step.OpenBook);
    }

    /// <summary>
    /// Puts back the coins and tickets that the book noted beforehand: if 50 coins had become 20,
    /// the save holds 50 again. Those notes must be read before the book is released, and the
    /// display refreshed after the save is written.
    /// </summary>
    void TakeBackAction()
    {
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(Book.m_iOtameshiCoin_Before);
        keluGameInfo.SetSave_OtameshiTicketCnt(Book.m_iOtameshiTicketCnt_Before);
        PlayFee.Settle();
        keluGameInfo.CLR_MG_RANK_VERYEASY();
        SetCoinDisp();
        Book.ReleaseRecipeBook();
        _proc.m_eNextScene = Action.NONE;
    }

    IEnumerator<Wait> Depart(Choice destination)
    {
        _proc.m_clsKeluMessage?.Close();
        if (_proc.m_eNextScene != RET)
        {
            m_compKeluControl?.SetAnim_KeluControl(eCHARA_POSE_CATEGORY_DEF.RR_GOOD, eCHARA_POSE_TYPE_DEF.NO1);
            SoundManager.playSE(SE.GARDEN_JINGLLE_PROMISE_OK);
            yield return FrameCounter.Frames(FRAME_END_WAIT);
            // A message that is missing counts as finished.
            yield return Wait.Until(() => _proc.m_clsKeluMessage?.getStatus() != true);
        }
        yield return Curtains.Close();
        // Waits for the closed curtain, since the model and the result mode change here.
        PrepareBehindCurtain(_proc.m_eNextScene);
        _MenuSystem.SetMenuChoiceMode(Choice.MN_COMBI, destination);
        qzModel_CameraMain.Set_MoveCamera(true);
        setPageData();
        Go(Step.Left);
    }

    void PrepareBehindCurtain(Action action)
    {
        if (action is BROMHYOUKA_KELU or BROMHYOUKA_KELU_COMBI) _MenuSystem.SET_ORDERRESULT_KELU();
        // Nothing was cooked just now: the review shows the verdict of the record.
        if (DestinationOf(action) == Choice.ORDER_RESULT) _MenuSystem.SET_RECIPERESULT_VIWER();
        // Reads the recipe number that setGameInfo stored, so it depends on that having run for
        // this action.
        if (action == FOODON) keluFoodon.SetSave_SubFoodonNo(keluGameInfo.MG_GET_RECIPENO());
        if (action != DOUJYOU) return;
        m_compKeluControl?.Load_KeluIshouData_Doujyou();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_DOJO, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
    }
}
