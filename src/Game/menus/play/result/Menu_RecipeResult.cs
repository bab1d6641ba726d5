using static Kelu.Game.QZ_FILEIO_SERVER_STATE;
using Choice = Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>
/// The end of a recipe: serves the finished dish, has it evaluated, and then offers what to do with it. The recipe book
/// also opens it to view a recorded result.
/// </summary>
public sealed partial class Menu_RecipeResult : Component
{
    public const string SceneName = "Menu_RecipeResult";

    /// <summary>Two dishes on a tray have just enough room between the rosette and Kelu.</summary>
    const float TrayScale = 0.88f;

    internal static readonly Vector3 VEC_POS_KELU = new(-93, 24, 0);
    static readonly Vector3 SmokePatchPlace = new(0, -600, -720);

    public Camera m_camera_3DMGResult = null!;
    public SceneObject m_prefab_Hyouka = null!, m_prefabError = null!;

    readonly MENU_RECIPE_RESULT_PROC m_clsProc = new();
    bool m_bMode_Doujyou, m_bSkip_Effect, m_bLoadError_Recipe, m_bLoadError_Diary;
    COMBI_DATA m_clsCombiData = null!;
    COMBI_LOAD_DATA m_clsCombiLoad = null!;
    Menu_RecipeFood_Combi? m_compCombi;
    Menu_RecipeResult_Hyouka2 m_compHyouka = null!;
    keluControl m_compKeluControl = null!;
    task_ServerError? m_compError;
    SceneObject? m_fileError, m_prefab_Effect_Patch, _sparkleTemplate;

    enum Step
    {
        Load = 0,
        Serve = 1,
        Evaluate = 10,
        ButtonsIn = 15,
        BoardShown = 20,
        HideBoard = 60,
        BoardHidden = 63,
        ShowBoard = 64,
        Leave = 90,
        Left = 100,
        LeaveDiary = 200,
    }

    /// <summary>Whether it waits for the player's choice.</summary>
    public bool IsIdle => m_clsProc.m_sProc is Step.BoardShown or Step.BoardHidden;

    static bool IsViewing => _MenuSystem.GET_RECIPERESULT_VIWER();

    protected override void OnCreated()
    {
        var caller = _MenuSystem.GET_MENU_MODE_CALLME();
        m_bSkip_Effect = caller != Choice.MGRESULT;
        if (caller is Choice.MGRESULT or Choice.RESTAURANT) _MenuSystem.CLR_RECIPERESULT_VIWER();
        else _MenuSystem.SET_RECIPERESULT_VIWER();

        LookUpDishes();
        if (caller is Choice.MGRESULT or Choice.DEBUGMENU || Menu_RecipeFood_Combi.GetLoadAssetBundle_RecipeMain() == null)
            Menu_RecipeFood_Combi.LoadAssetBundle_Recipe(m_clsCombiLoad);
        else m_clsProc.m_sProc = Step.Serve;

        m_fileError = task_ServerError.LoadError();
        m_compHyouka = m_prefab_Hyouka.Copy(Object).Get<Menu_RecipeResult_Hyouka2>()!;
        if (caller == Choice.MGRESULT) m_compHyouka.Rewards = DishRewards.Take();
        m_compHyouka.Load();
        if (m_bSkip_Effect) m_compHyouka.SetSkip_Effect();
        m_prefab_Effect_Patch = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_Smoke_00);
        _sparkleTemplate = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira);
        m_DiaryLoadTask = task_DiaryCustom_Load.SetInit(Object);
    }

    protected override void OnStarted()
    {
        qzModel_Camera.SetCamera_ClearFlag(qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e3D_01),
            eMODEL_CAMERA_CLEARFLAG_DEF.NOTHING);
        SoundManager.playBGM(BGM.RESULT);
        m_compKeluControl = keluControl.Get_compKeluControl()!;
        m_compKeluControl.SetTask_KeluControl_Pos(VEC_POS_KELU);
        m_compHyouka.InitRecipeResultHyouka(m_compKeluControl, IsViewing, _sparkleTemplate, m_camera_3DMGResult);
        m_bMode_Doujyou = keluGameInfo.CHK_MENU_MODE_DOUJYOU();
        SetUpButtons();
        KeepWhatWasWon();
        if (!IsViewing) keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_RECIPERESULT);
        if (m_clsProc.m_sProc == Step.Load) Run(Step.Load, AwaitLoads());
        else Run(Step.Serve, Serve());
    }

    protected override void OnUpdate()
    {
        switch (m_clsProc.m_sProc)
        {
            case Step.Evaluate: WatchEvaluation(); break;
            case Step.BoardShown: WatchWithBoardShown(); break;
            case Step.BoardHidden: WatchWithBoardHidden(); break;
        }
    }

    protected override void OnDestroyed()
    {
        Menu_RecipeFood_Combi.Release_CombiTableFile();
        if (m_eButton_Kettei is eRRESULT_BUTTON.MODORU or eRRESULT_BUTTON.NEXT) Menu_RecipeFood_Combi.DelLoadAssetBundle_Recipe();
    }

    void Run(Step step, IEnumerator<Wait> sequence)
    {
        m_clsProc.m_sProc = step;
        StartRoutine(sequence);
    }

    void LookUpDishes()
    {
        var (main, sub) = Menu_RecipeResult_Hyouka2.CookedRecipes;
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        m_clsCombiData = Menu_RecipeFood_Combi.Make_CombiTable() ?? new();
        Menu_RecipeFood_Combi.Get_CombiTable(m_clsCombiData, main, sub);
        m_clsCombiLoad = Menu_RecipeFood_Combi.Get_CombiLoadData(m_clsCombiData);
    }

    IEnumerator<Wait> AwaitLoads()
    {
        yield return Wait.Until(() => m_DiaryLoadTask.IsLoadDiaryCustom() is SUCCESS or ERROR);
        m_bLoadError_Diary = m_DiaryLoadTask.IsLoadDiaryCustom() == ERROR;
        yield return Wait.Until(static () => Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe() != LOAD);
        m_bLoadError_Recipe = Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe() == ERROR;
        if (m_bLoadError_Recipe)
        {
            m_compError = task_ServerError.EntryError(m_prefabError, m_fileError, Object);
            yield return Wait.Until(m_compError.IsEnd);
            m_compError.Release();
        }
        Run(Step.Serve, Serve());
    }

    IEnumerator<Wait> Serve()
    {
        yield return Wait.Until(() => !m_compHyouka.IsLoadIconEnd());
        m_compCombi = Menu_RecipeFood_Combi.Serve(m_clsCombiLoad, Object);
        if (m_clsCombiLoad is { m_bHakken: false, m_eRecipe_Up: not RECIPE_NO_DEF.NONE }) m_compCombi.Object.Scaled(TrayScale);

        // The dojo's ceremony begins in front of the curtain and opens it itself.
        if (!m_bMode_Doujyou) _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        yield return Wait.Until(
            () => m_compCombi.Is_StartEnd() && (m_bMode_Doujyou || _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN));
        if (m_compCombi.GetEffectObj() == null) AddSmokePatch();
        // The dojo's ceremony darkens the dish, but its steam would stay bright.
        else if (m_bMode_Doujyou) m_compCombi.GetEffectObj()!.Active = false;
        m_compHyouka.StartRecipeResultHyouka();
        m_clsProc.m_sProc = Step.Evaluate;
    }

    /// <summary>Steam out of sight, so that the effects' camera draws alike for hot dishes and cold ones.</summary>
    void AddSmokePatch()
    {
        const _ePPT_SMOKE_00_TYPE_DEF White = _ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE;
        if (m_prefab_Effect_Patch?.Copy(Object).At(SmokePatchPlace).Get<eff_PT_Smoke_00>() is not { } smoke) return;
        smoke.SetParticlePower(White, 0.5f);
        smoke.SetMaxParticles(White, 0.5f);
        smoke.SetSimulationSpace(_ePT_SIMULATE_SPACE._WORLD);
        smoke.Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
    }

    void WatchEvaluation()
    {
        if (!m_compHyouka.GetSkip_Effect() && qzInput.IsTpDatJust()) m_compHyouka.SetSkip_Effect();
        if (!m_compHyouka.IsRecipeResultEnd()) return;
        KeepWhatWasWon();
        if (m_compHyouka.IsGoRestaurant()) LeaveBy(eRRESULT_BUTTON.RESTAURANT);
        else Run(Step.ButtonsIn, BringButtonsIn());
    }

    /// <summary>The book saves too, but a player may well close the window while admiring the medal.</summary>
    static void KeepWhatWasWon()
    {
        if (!IsViewing) keluSaveData.memCardChkWrite();
    }

    void LeaveBy(eRRESULT_BUTTON button)
    {
        m_eButton_Kettei = button;
        SetButtonsTouch(false);
        Run(Step.Leave, Leave());
    }

    IEnumerator<Wait> Leave()
    {
        yield return Curtains.Close();
        if (m_DiaryPlayFlag) Menu_Diary.SetDiaryEndFunc(m_compDiaryCustom);
        var destination = DestinationOf(m_eButton_Kettei);
        if (m_eButton_Kettei == eRRESULT_BUTTON.BROMRESULT_KELU) _MenuSystem.SET_ORDERRESULT_KELU();
        if (m_eButton_Kettei == eRRESULT_BUTTON.MODORU) _MenuSystem.CLR_RECIPERESULT_VIWER();
        if (m_eButton_Kettei != eRRESULT_BUTTON.RESTAURANT) _MenuSystem.CLR_MM_RESTAURANT_GETRECIPE();
        _MenuSystem.SetMenuChoiceMode(Choice.RESULT, destination);
        m_clsProc.m_sProc = Step.Left;
    }

    static Choice DestinationOf(eRRESULT_BUTTON button) => button switch
    {
        eRRESULT_BUTTON.MODORU when IsViewing => Choice.MN_COMBI,
        eRRESULT_BUTTON.MODORU or eRRESULT_BUTTON.NEXT => Choice.JISSEKI,
        eRRESULT_BUTTON.BROMRESULT or eRRESULT_BUTTON.BROMRESULT_KELU => Choice.ORDER_RESULT,
        eRRESULT_BUTTON.GOCHISOU_MODE => Choice.GOCHISOU_MODE,
        eRRESULT_BUTTON.RESTAURANT => Choice.RESTAURANT,
        _ => Choice.MN_COMBI,
    };

    sealed class MENU_RECIPE_RESULT_PROC
    {
        public Step m_sProc;
    }
}
