/*
 * Runs from Load to an End step that lasts one frame. Begin looks up the dishes and records the
 * choice in the game info, then the icon grows in, and only then does the asset load start. A
 * success goes straight to End with the icon still spinning; an error first removes the icon and
 * waits for the player to close the message. The owner polls IsLoadEnd in each frame and then
 * reads IsLoadError.
 */
namespace Kelu.Game;

/// <summary>
/// Makes a recipe, or a pair of them, the one to be cooked and loads its dishes behind the loading icon. If they can't be
/// loaded, it tells the player.
/// </summary>
public sealed class task_LoadRecipe : Component
{
    enum Step
    {
        Idle = 0,
        ShowIcon = 10,
        WaitForIcon = 11,
        Loading = 12,
        HideIcon = 70,
        HidingIcon = 71,
        ShowingError = 72,
        End = 99,
        Finished = 100,
    }

    COMBI_LOAD_DATA? m_clsCombiLoad;
    COMBI_DATA? m_clsCombiData;
    Step m_iProc;
    bool m_bLoadError;
    RECIPE_NO_DEF m_eRecipeNo_Main;
    RECIPE_NO_DEF m_eRecipeNo_Sub;
    SceneObject m_prefabLoading = null!;
    SceneObject m_prefabError = null!;
    task_ServerError? m_compError;
    task_Loading? m_compLoading;

    public static task_LoadRecipe Entry(SceneObject? objOya, SceneObject prefabLoading, SceneObject prefabError) =>
        new SceneObject(nameof(task_LoadRecipe),
            objOya).Add(new task_LoadRecipe { m_prefabLoading = prefabLoading, m_prefabError = prefabError });

    public void Load(RECIPE_NO_DEF eRecipeNo_Main, RECIPE_NO_DEF eRecipeNo_Sub) =>
        (m_eRecipeNo_Main, m_eRecipeNo_Sub, m_iProc) = (eRecipeNo_Main, eRecipeNo_Sub, Step.ShowIcon);

    /// <summary>True for one frame, whether the load has succeeded or not.</summary>
    public bool IsLoadEnd() => m_iProc == Step.End;

    public bool IsLoadError() => m_bLoadError;

    /// <summary>The icon is to spin until the scene changes, so the task goes only with its parent.</summary>
    public void Release() { }

    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        Step.ShowIcon => Begin(),
        Step.WaitForIcon when m_compLoading!.IsEnd() => StartLoading(),
        Step.Loading => WatchLoading(),
        Step.HideIcon => HideIcon(),
        Step.HidingIcon when m_compLoading!.IsEnd() => ShowError(),
        Step.ShowingError when m_compError!.IsEnd() => CloseError(),
        Step.End => Finish(),
        _ => m_iProc,
    };

    static Step Finish()
    {
        // The table file that Begin loaded is released here on both paths, as a failed load passes
        // through End too.
        Menu_RecipeFood_Combi.Release_CombiTableFile();
        return Step.Finished;
    }

    Step Begin()
    {
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        // If no table can be made, an empty one takes its place, so the lookups that follow still
        // get an object.
        m_clsCombiData = Menu_RecipeFood_Combi.Make_CombiTable() ?? new();
        Menu_RecipeFood_Combi.Get_CombiTable(m_clsCombiData, m_eRecipeNo_Main, m_eRecipeNo_Sub);
        m_clsCombiLoad = Menu_RecipeFood_Combi.Get_CombiLoadData(m_clsCombiData);

        bool isPair = m_eRecipeNo_Sub != RECIPE_NO_DEF.NONE;
        keluGameInfo.setGameInfo_Recipe(RECIPE_NO_DEF.NONE);
        // A pair is stored as COMBI with both numbers beside it, a single recipe under its own
        // number. NONE as the second number is what marks a single one.
        keluGameInfo.setGameInfo_Recipe(isPair ? RECIPE_NO_DEF.COMBI : m_eRecipeNo_Main);
        keluGameInfo.MG_SET_RECIPENO_MAIN(m_eRecipeNo_Main);
        if (isPair) keluGameInfo.MG_SET_RECIPENO_SUB(m_eRecipeNo_Sub);

        m_compLoading = task_Loading.EntryLoading(m_prefabLoading, Object);
        return Step.WaitForIcon;
    }

    Step StartLoading()
    {
        Menu_RecipeFood_Combi.LoadAssetBundle_Recipe(m_clsCombiLoad);
        return Step.Loading;
    }

    /// <summary>
    /// States other than SUCCESS and ERROR keep the step, so the question is put again at the next
    /// update. An error drops the load before the icon is hidden.
    /// </summary>
    static Step WatchLoading()
    {
        var state = Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe();
        if (state == QZ_FILEIO_SERVER_STATE.SUCCESS) return Step.End;
        if (state != QZ_FILEIO_SERVER_STATE.ERROR) return Step.Loading;
        Menu_RecipeFood_Combi.DelLoadAssetBundle_Recipe();
        return Step.HideIcon;
    }

    Step HideIcon()
    {
        m_compLoading!.SetFadeOut();
        return Step.HidingIcon;
    }

    Step ShowError()
    {
        m_compLoading!.Release();
        m_compError = task_ServerError.EntryError(m_prefabError, null, Object, SERVER_ERROR_TYPE.ERROR_RECIPE);
        return Step.ShowingError;
    }

    Step CloseError()
    {
        m_compError!.Release();
        // Set in the same step that returns End, so IsLoadError already holds in the one frame in
        // which IsLoadEnd is true.
        m_bLoadError = true;
        return Step.End;
    }
}
