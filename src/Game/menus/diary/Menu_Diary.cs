/*
 * Runs a visit to the diary from loading the dish to choosing the next menu. OnCreated prepares
 * the recipe table and the page, OnStarted launches Visit, and Visit waits for the dish, opens the
 * curtains and holds until the return button is touched. Leave then records the decoration, if it
 * counts, and picks the destination. OnDestroyed releases the table and the dish's asset bundle.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// The diary: a finished dish on a page that the player paints and puts stickers on. The page is not kept; the extra quests
/// are told which dish was decorated, and with how many pieces.
/// </summary>
public sealed class Menu_Diary : Component
{
    public const string SceneName = "Menu_Diary";

    public qzMenu_Root m_compMenuRoot = null!;
    public SceneObject p_TitleTagData = null!;

    COMBI_LOAD_DATA m_clsCombiLoad = null!;
    SceneObject? m_objDiaryCustom;
    task_DiaryCustom? m_compDiaryCustom;

    static (RECIPE_NO_DEF Main, RECIPE_NO_DEF Side) Decorated
    {
        get
        {
            // COMBI only says that two dishes were combined, so the main dish is then looked up
            // separately.
            var main = keluGameInfo.MG_GET_RECIPENO();
            return (main == RECIPE_NO_DEF.COMBI ? keluGameInfo.MG_GET_RECIPENO_MAIN() : main,
                keluGameInfo.MG_GET_RECIPENO_SUB());
        }
    }

    /// <summary>Notes for the extra quests what was decorated. Borrowed recipes don't count.</summary>
    public static void SetDiaryEndFunc(task_DiaryCustom? in_compDiaryCustom)
    {
        // Skipped recipes, trials and rentals return before anything is written, so the earlier
        // notes stay as they were.
        if (CHK_QUEST_SKIPRECIPE() || keluGameInfo.CHK_OTAMESHI_RECIPE() || keluGameInfo.CHK_FBRENTAL_PLAY()) return;
        var (main, side) = Decorated;
        SET_NEW_PLAY_RECIPENO_MAIN_DIARY(main);
        SET_NEW_PLAY_RECIPENO_SUB_DIARY(side);
        // Lines and stickers are added together: 3 lines and 4 stickers count as 7. Without a page
        // the dishes are still noted, but the count is left untouched.
        if (in_compDiaryCustom != null)
            SET_NEW_PLAY_SEALPUT(in_compDiaryCustom.GetNowLineDispNum() + in_compDiaryCustom.GetNowSealNum());
    }

    protected override void OnCreated()
    {
        var (main, side) = Decorated;
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        var table = Menu_RecipeFood_Combi.Make_CombiTable() ?? new();
        Menu_RecipeFood_Combi.Get_CombiTable(table, main, side);
        m_clsCombiLoad = Menu_RecipeFood_Combi.Get_CombiLoadData(table);
        // Only a visit from the debug menu requests the dish here; otherwise Visit uses whatever
        // is already loaded.
        if (GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.DEBUGMENU) Menu_RecipeFood_Combi.LoadAssetBundle_Recipe(m_clsCombiLoad);
        m_objDiaryCustom = task_DiaryCustom_Load.SetInit(Object).GetLoadDiaryCustom();
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.TITLE);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_DIARY);
        StartRoutine(Visit());
    }

    protected override void OnDestroyed()
    {
        Menu_RecipeFood_Combi.Release_CombiTableFile();
        Menu_RecipeFood_Combi.DelLoadAssetBundle_Recipe();
    }

    IEnumerator<Wait> Visit()
    {
        // Without a main dish the page opens empty.
        if (Menu_RecipeFood_Combi.GetLoadAssetBundle_RecipeMain() is { } dish)
        {
            // Any state but LOAD ends the wait, so a load that stops without success does not hold
            // up the visit here.
            yield return Wait.Until(static () =>
                Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe() != QZ_FILEIO_SERVER_STATE.LOAD);
            Menu_RecipeFood_Combi.Entry_RecipeFood_Combi(
                m_clsCombiLoad, dish, Menu_RecipeFood_Combi.GetLoadAssetBundle_RecipeSub(), Object, bEffectOff: true);
        }

        yield return Curtains.OpenAtOnce();
        task_TitleTag.SetInit(p_TitleTagData, Object, MENUCHOICE_MODE.DIARY);
        m_compMenuRoot.Set_ButtonAnimIn();
        if (m_objDiaryCustom != null) m_compDiaryCustom = task_DiaryCustom.SetInit(m_objDiaryCustom, Object);

        // Touch is enabled only after the buttons have slid in, and disabled again before the
        // curtains close so that no second touch counts.
        yield return Wait.Until(m_compMenuRoot.Is_ButtonAnimEnd);
        m_compMenuRoot.SetButtonTouch(true);
        yield return Wait.Until(() => m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN);
        m_compMenuRoot.SetButtonTouch(false);
        yield return Curtains.Close();
        Leave();
    }

    void Leave()
    {
        // From the main menu nothing is noted and the player returns there. Otherwise the
        // decoration is noted, and the way leads to the result if its viewer is set, or else to
        // the combination menu.
        bool isFromTopMenu = GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.MAIN;
        if (!isFromTopMenu) SetDiaryEndFunc(m_compDiaryCustom);
        SetMenuChoiceMode(MENUCHOICE_MODE.DIARY, isFromTopMenu ? MENUCHOICE_MODE.MAIN
            : GET_RECIPERESULT_VIWER() ? MENUCHOICE_MODE.RESULT
            : MENUCHOICE_MODE.MN_COMBI);
    }
}
