using static Kelu.Game.keluGameInfo;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>Decides where the player goes after a mini-game, and keeps the records of a recipe that is finished by it.</summary>
public static class keluRecipeCntl
{
    static bool IsRetry => GET_MG_END_STATE() == MG_STATE_END_DEF.RETRY;

    static bool HasStepToPlay => GET_MGNO_NOW() != GAME_NO_DEF.NONE;

    /// <summary>The scene that asks for the change: a game that was left from the pause board has no result.</summary>
    static MENUCHOICE_MODE Leaver => IS_MG_FORCED_END() ? GO_GAME_SCENE : MGRESULT;

    public static void recipeProcCntl() => recipeProcCntl(out _, bDoujyouLoadError: false);

    /// <param name="bDoujyouLoad">The dojo goes on: its next game is set up, and the caller is to load it.</param>
    /// <param name="bDoujyouLoadError">Loading the dojo's next game has failed.</param>
    public static void recipeProcCntl(out bool bDoujyouLoad, bool bDoujyouLoadError)
    {
        bDoujyouLoad = false;
        task_Everyplay.StopEveryplay();
        Menu_GameSelect_Item.Release();

        switch (GET_MENU_MODE())
        {
            case MENU_MODE_DEF.DEBUG: ReturnToMenu(MGRESULT, DEBUGMENU); break;
            case MENU_MODE_DEF.DEBUG_MG: ReturnToMenu(MGRESULT, DEBUG_MGVIEWER); break;
            case MENU_MODE_DEF.DEBUG_R: ReturnToMenu(MGRESULT, DEBUG_RECIPEVIEWER); break;
            case MENU_MODE_DEF.CHALLENGE:
                _MenuSystem.SET_MM_SAVE_ON();
                ReturnToMenu(Leaver, CHALLENGE);
                break;
            case MENU_MODE_DEF.RECIPE: bDoujyouLoad = GoOnWithRecipe(bDoujyouLoadError); break;
        }
    }

    /// <summary>Whether the recipe ends with this mini-game, so that the result scene closes the curtain.</summary>
    public static bool IsGameEnd() => GET_MENU_MODE() switch
    {
        MENU_MODE_DEF.DEBUG or MENU_MODE_DEF.CHALLENGE => true,
        MENU_MODE_DEF.RECIPE when IsPlayedStepByStep(GET_MENU_MODE_SUB()) && !IsRetry =>
            GET_MG_END_STATE() == MG_STATE_END_DEF.RETURN || GET_RECIPETBL_NEXT().m_eGameNo == GAME_NO_DEF.NONE,
        _ => false,
    };

    static bool IsPlayedStepByStep(MENU_MODE_SUB_DEF mode) =>
        mode is MENU_MODE_SUB_DEF.RECIPE or MENU_MODE_SUB_DEF.COMBI or MENU_MODE_SUB_DEF.FOODON or MENU_MODE_SUB_DEF.RENTAL24;

    static void ReturnToMenu(MENUCHOICE_MODE from, MENUCHOICE_MODE menu)
    {
        qzSceneLoad_Bundle.ReleaseMG();
        qzScreenShot.ReleaseScreen();
        _MenuSystem.SetMenuChoiceMode(from, menu);
    }

    /// <summary>Answers whether the caller is to load the dojo's next game.</summary>
    static bool GoOnWithRecipe(bool loadFailed)
    {
        if (CHK_MENU_MODE_PRACTICE()) EndPractice();
        else if (!CHK_MENU_MODE_RECIPE()) return false;
        else if (IsRetry) Retry();
        else if (!CHK_MENU_MODE_DOUJYOU()) AdvanceRecipe();
        else if (loadFailed || GET_MG_END_STATE() == MG_STATE_END_DEF.RETURN) LeaveDojo();
        else return AdvanceDojo();
        return false;
    }

    static void EndPractice()
    {
        qzSceneLoad_Bundle.ReleaseMG();
        if (IS_MG_FORCED_END()) qzScreenShot.ReleaseScreen();
        GoToStepSelect(Leaver);
    }

    static void Retry()
    {
        setGameInfo_MiniGame();
        _MenuSystem.SetMenuChoiceMode(MGRESULT, GO_GAME);
    }

    static void GoToStepSelect(MENUCHOICE_MODE from)
    {
        qzModel_CameraMain.Set_MoveCamera(false);
        qzModel_CameraMain.Set_NoneSet(true);
        _MenuSystem.SetMenuChoiceMode(from, MGSELECT);
    }

    static void AdvanceRecipe()
    {
        ADD_MGCURNO();
        if (CHK_MENU_MODE_FOODON()) keluFoodon.SetMGCurNext();
        qzSceneLoad_Bundle.ReleaseMG();
        if (HasStepToPlay)
        {
            GoToStepSelect(MGRESULT);
            return;
        }

        CountFinishedRecipe();
        _MenuSystem.CLR_MM_RESTAURANT_TOAST_CNT_ALL();
        RecordByKindOfPlay(MG_GET_RECIPENO());
        DishRewards.Give();
        LeaveRecipe(RESULT);
    }

    static bool AdvanceDojo()
    {
        ADD_MGCURNO();
        qzSceneLoad_Bundle.ReleaseMG();
        if (HasStepToPlay)
        {
            setGameInfo_MiniGame();
            return true;
        }

        var recipe = MG_GET_RECIPENO();
        CountFinishedRecipe();
        keluSaveData.SET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(recipe, 0);
        if (!keluSaveData.IS_SAVE_DOUJYOU_RECIPE_CLEAR(recipe))
        {
            keluSaveData.SET_SAVE_DOUJYOU_RECIPE_CLEAR(recipe);
            _MenuSystem.SET_MM_NEW_DOUJYOUCLEAR();
        }
        DishRewards.Give();
        LeaveRecipe(RESULT);
        return false;
    }

    static void LeaveDojo()
    {
        // A failed load comes after the step number has moved on, to a step whose grade only reads GOOD because it is unset.
        if (GET_GAME_SCORE() == MINIGAMESCORE.GOOD && GET_MG_END_STATE() == MG_STATE_END_DEF.RETURN) ADD_MGCURNO();
        keluSaveData.SET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(MG_GET_RECIPENO(), GET_MGCURNO());
        qzSceneLoad_Bundle.ReleaseMG();
        LeaveRecipe(MN_COMBI);
    }

    static void CountFinishedRecipe()
    {
        _MenuSystem.SET_MM_CLEAR_RECIPEGAME();
        AddSaveOtameshi_MAKERECIPE();
        AddSaveOtameshi_ADRECIPE();
        keluSaveData.ADD_SAVE_JSON_STOREREVIER();
        ClrSaveOtameshi_AdLookStop_ItemStore();
        CLR_AD_PIC_FOODON();
    }

    static void RecordByKindOfPlay(RECIPE_NO_DEF recipe)
    {
        if (CHK_MENU_MODE_FOODON()) keluFoodon.SetSave_RecipeClear(recipe);
        else if (CHK_MENU_MODE_RENTAL24()) keluSaveData.SET_SAVE_RENTAL24_RECIPECLEAR(recipe);
        else if (CHK_OTAMESHI_RECIPE_TICKET()) return;
        else if (CHK_OTAMESHI_RECIPE()) SetROtameshi_Open(recipe);
        else if (!CHK_FBRENTAL_PLAY()) RecordOrdinaryPlay(recipe);
        else if (IsOtameshiRecipe(recipe, bSkipFBRental: true)) SetROtameshi_Open(recipe);
    }

    static void RecordOrdinaryPlay(RECIPE_NO_DEF recipe)
    {
        if (CHK_MENU_MODE_RECIPE_DEFAULT() && !keluSaveData.IS_SAVE_DOUJYOU_POPUP_OPEN())
        {
            keluSaveData.SET_SAVE_DOUJYOU_POPUP_OPEN();
            _MenuSystem.SET_MM_NEW_DOUJYOUOPEN();
        }
        setRecipeResult(getRecipeScore());
        _MenuSystem.SET_MM_PLAY_UNJUDGED();
        _MenuSystem.SET_NEW_PLAY_RECIPENO_MAIN(recipe == RECIPE_NO_DEF.COMBI ? MG_GET_RECIPENO_MAIN() : recipe);
        _MenuSystem.SET_NEW_PLAY_RECIPENO_SUB(MG_GET_RECIPENO_SUB());
        _MenuSystem.SET_NEW_PLAY_RECIPE_RESULT(getRecipeRankNo(GRRANK_MODE_DEF.MODE_R4, (int)recipe));
    }

    static void LeaveRecipe(MENUCHOICE_MODE target)
    {
        qzModel_CameraMain.Set_MoveCamera(false);
        Menu_GameSelect.ReleaseAll(true, true);
        qzScreenShot.ReleaseScreen();
        _MenuSystem.SetMenuChoiceMode(MGRESULT, target);
    }
}
