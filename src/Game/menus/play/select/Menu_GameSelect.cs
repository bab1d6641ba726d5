using static Kelu.Game.FrameCounter;
using static Kelu.Game.KELU_GAI_SCENE;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

/// <summary>
/// Step select: before each mini-game of a recipe Kelu stands in the kitchen and presents the steps, and the player starts
/// one or goes back to the book. Kitchen, camera and items go along into the game. <see cref="StepSelectScene"/> builds it.
/// </summary>
public sealed partial class Menu_GameSelect : Component
{
    const float FRAME_MGSTART_WAIT = 60, FRAME_MGSTART_WAIT_DOUJYOU = 18;
    const float FRAME_KELU_OUTWAIT = 20;
    const int NoStep = -1;

    static readonly Vector3 VEC_POS_MGICON = new(0, -9, 0), VEC_POS_MGICON_IPHONEX = new(0, 8, 0);
    static readonly Vector3 VEC_POS_DIFF = new(370, 264, 0), VEC_SCA_DIFF = Vector3.One;

    public SceneObject m_prefab_Menu_GameSelect_Icon = null!;
    public keluMGName m_comp_keluMGName = null!;
    public SceneObject m_prefabError = null!;
    public task_PrefabBuff m_prefab_DiffIcon = null!;
    public SceneObject DifficultyHolder = null!;
    public Sprite m_sprite_Retry = null!;

    /// <summary>Where the camera stood when the dish was photographed; it draws back from there.</summary>
    public QZ_CAMERA_INFO? LastView;

    Menu_GameSelect_Icon m_compSelectIcon = null!;
    keluControl m_compKeluControl = null!;
    bool m_bPractice, m_bCombiMode, m_bDoujouMode;
    bool m_bMGRetry;

    /// <summary>The step whose icon is held.</summary>
    int m_iSelectNo = NoStep;
    SceneObject? m_fileError;
    SceneObject? m_objDiffIcon;
    task_CellFade? m_compCellFade_Diff;
    RetryMark? _retryMark;

    static Wait Loaded => Wait.Until(() => !qzFileIO_ASync.IsFileIOASync_End());

    KELU_GAI_SCENE AnalyticsName =>
        m_bPractice ? eSCENE_MGSELECTP : m_bCombiMode ? eSCENE_MGSELECTC : m_bDoujouMode ? eSCENE_MGSELEDOJO : eSCENE_MGSELECT;

    protected override void OnCreated() => m_fileError = task_ServerError.LoadError();

    protected override void OnStarted()
    {
        qzGesture.EntryGesture();
        qzGesture.SetDragDetector(true);
        m_bPractice = keluGameInfo.CHK_MENU_MODE_PRACTICE();
        m_bCombiMode = keluGameInfo.CHK_MENU_MODE_COMBI();
        m_bDoujouMode = keluGameInfo.CHK_MENU_MODE_DOUJYOU();
        if (IsRecipeModel()) keluGameInfo.SET_MG_STATE(MG_STATE_DEF.NONE);
        if (!m_bPractice) keluGameInfo.setGameInfo_MiniGame();

        SoundManager.playBGM(BGM.MENU);
        m_compKeluControl = keluControl.Get_compKeluControl()!;
        m_compKeluControl.Object.Active = true;
        setKeluAnim_First();
        var stripPlace = qzSystemPlugins.IsDevice_IphoneX() ? VEC_POS_MGICON_IPHONEX : VEC_POS_MGICON;
        m_compSelectIcon = Menu_GameSelect_Icon.Entry(m_prefab_Menu_GameSelect_Icon, Object, stripPlace);
        if (LastView != null) qzModel_Camera.SetCamera_Transform(qzModel_CameraMain.Get_GameObj_Parent(), LastView);

        m_bMGRetry = keluGameInfo.GET_MG_END_STATE() == MG_STATE_END_DEF.RETRY;
        if (m_bMGRetry) entryRetry();
        entryButtonModoru();
        if (IsRecipeModel()) keluGAI.LogScreen(AnalyticsName);

        var arrival = IsRecipeModel() ? ComeFromBook() : ComeFromGame();
        StartRoutine(Load().Concat(arrival).Concat(Present()).Concat(Choose()).GetEnumerator());
    }

    static Wait MoveCurtain(CURTAIN_REQ request, CURTAIN_MODE end)
    {
        _MenuSystem.SET_CURTAIN_REQUEST(request);
        return Wait.Until(() => _MenuSystem.GET_CURTAIN_STATUS() == end);
    }

    static Wait OpenCurtain() => MoveCurtain(CURTAIN_REQ.OPEN, CURTAIN_MODE.OPEN);

    static Wait CloseCurtain() => MoveCurtain(CURTAIN_REQ.CLOSE, CURTAIN_MODE.CLOSE);

    void entryRetry()
    {
        keluGameInfo.CLR_MG_END_STATE();
        _retryMark = RetryMark.Show(m_sprite_Retry, Object);
        _retryMark.Stays = true;
    }

    IEnumerable<Wait> Load()
    {
        yield return Wait.Until(() => !_MenuSystem.IS_MENU_SELECT_FLG());
        // The spots of the items are noted when the scene starts, perhaps after this component.
        yield return Wait.Frame;
        if ((IsRecipeModel() || m_bPractice) && !isLoad_Item()) LoadItem();
        m_compSelectIcon.LoadIcon();
        yield return Loaded;
        yield return Wait.Until(m_compKeluControl.IsStartFunc);
    }

    IEnumerable<Wait> ComeFromBook()
    {
        StartRoutine(entryItem_CoroutinMain());
        yield return OpenCurtain();
        foreach (var wait in Greet()) yield return wait;
    }

    IEnumerable<Wait> ComeFromGame()
    {
        if (m_bCombiMode) ReleaseItem();

        // Who has left a game in the middle finds the kitchen cleared.
        if (m_bPractice) StartRoutine(entryItem_CoroutinMain());
        qzScreenShot.SetScreenFadeOut();
        qzModel_CameraMain.Set_MoveCamera(true);
        qzModel_CameraMain.Set_NoneSet(false);
        qzModel_CameraMain.UpdateCameraInfo();
        yield return Wait.Until(() => is_End() && (qzScreenShot.IsEnd_ScreenOut() || !qzScreenShot.IsRenderScreenOBJ()));

        _retryMark?.Leave();
        yield return Wait.Until(() => _retryMark == null);
        qzScreenShot.ReleaseScreen();
        yield return OpenCurtain();
        setKeluMessage(bFirst: false);
        React();
    }

    IEnumerable<Wait> Present()
    {
        m_compSelectIcon.EntryIcon(m_bPractice);
        ShowButtons();
        yield return Wait.Until(AreButtonsAtRest);
        SetButtonsTouch(true);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);

        if (m_bDoujouMode)
        {
            m_comp_keluMGName.SetAnim_OutIn(keluTextTable.Get(eKELU_TEXT.RMN_KELUDOJO));
        }
        else
        {
            if (!m_bPractice) ShowGameName();
            Act(eKELU_ANIM_BODY_DEF.NONE, eKELU_ANIM_EYE_DEF.RECOVRY_SUCCESS, eKELU_ANIM_MOUTH_DEF.NONE);
            m_objDiffIcon =
                Menu_Combi.EntryDiff(keluGameInfo.GET_MG_RANK(), m_prefab_DiffIcon, DifficultyHolder, VEC_POS_DIFF, VEC_SCA_DIFF);
            m_compCellFade_Diff = Menu_Combi.SetDiffAnimIn(m_objDiffIcon);
        }
        yield return Wait.Until(() => Menu_Combi.IsDiffAnimEnd(m_compCellFade_Diff));
    }

    IEnumerable<Wait> Choose()
    {
        int step = NoStep;
        bool leaves = false;
        while (step == NoStep && !leaves)
        {
            m_compSelectIcon.SetButtonTouchOn(true);
            while (step == NoStep && !IsBackPressed())
            {
                yield return Wait.Frame;
                FollowHeldIcon();
                step = m_compSelectIcon.IsKetteiIcon() is not NoStep and var pressed ? pressed : ChosenDojoStep();
            }

            m_compSelectIcon.SetButtonTouchOn(false);
            SetButtonsTouch(false);
            if (step != NoStep) break;

            leaves = true;
            if (LosesSteps) foreach (var wait in AskToStop(answer => leaves = answer)) yield return wait;
        }
        foreach (var wait in step == NoStep ? ReturnToBook() : Fetch(step)) yield return wait;
    }

    /// <summary>Whether the steps that are cooked would be lost with the way back.</summary>
    bool LosesSteps => !m_bPractice && !m_bDoujouMode && keluGameInfo.GET_MGCURNO() > 0;

    IEnumerable<Wait> AskToStop(Action<bool> answer)
    {
        var question = keluDialog.EntryStopCooking(task_keluDialog_2DCom.Template, Object);
        yield return Wait.Until(question.IsEnd);
        bool stops = question.m_eButtonSelect == task_keluDialog_2DCom.eBUTTON_SELECT.OK;
        yield return question.Dismiss();
        answer(stops);
        if (stops) yield break;

        ShowButtons();
        yield return Wait.Until(AreButtonsAtRest);
        SetButtonsTouch(true);
    }

    void FollowHeldIcon()
    {
        int held = m_compSelectIcon.IsSelectIcon();
        if (held == m_iSelectNo) return;

        m_iSelectNo = held;
        if (held == NoStep) return;

        keluGameInfo.SET_MGCURNO(held);
        keluGameInfo.setGameInfo_MiniGame();
        ShowGameName();
    }

    void ShowGameName() =>
        m_comp_keluMGName.SetAnim_OutIn(keluGameInfo.MG_GET_GAMENUM(), (short)keluGameInfo.MG_GET_GAMEPARANUM());

    IEnumerable<Wait> Fetch(int step)
    {
        keluGameInfo.SET_MGCURNO(step);
        keluGameInfo.setGameInfo_MiniGame();
        HideButtons();
        if (m_compCellFade_Diff != null) m_compCellFade_Diff.ReleaseTask();
        if (m_objDiffIcon != null) Menu_Combi.SetDiffAnimOut(m_objDiffIcon);

        if (LoadMGScene())
        {
            yield return Wait.Until(() => IsLoadMGScene() != QZ_FILEIO_SERVER_STATE.LOAD);
            if (IsLoadMGScene() == QZ_FILEIO_SERVER_STATE.ERROR)
            {
                foreach (var wait in ShowError().Concat(ReturnToBook())) yield return wait;
                yield break;
            }
            SetLoadMGScene();
        }
        foreach (var wait in StartGame()) yield return wait;
    }

    IEnumerable<Wait> ShowError()
    {
        var error = task_ServerError.EntryError(m_prefabError, m_fileError, Object);
        yield return Wait.Until(error.IsEnd);
        error.Release();
    }

    IEnumerable<Wait> StartGame()
    {
        _MenuSystem.LoadMenuChoiceMode(MGSELECT, GO_GAME);
        IntroduceGame();
        yield return Wait.Until(isKeluMessageWait);
        float frames = 0;
        yield return Wait.Until(() =>
            Reaches(ref frames, m_bDoujouMode ? FRAME_MGSTART_WAIT_DOUJYOU : FRAME_MGSTART_WAIT) || qzInput.IsTpDatJust());

        closeKeluMessage();
        m_compKeluControl.SetKeluAnim_WaitToOut(FRAME_KELU_OUTWAIT);
        m_compSelectIcon.SetTask_GSIcon_Out();
        m_comp_keluMGName.SetAnim_Out();
        if (!m_bDoujouMode) SoundManager.playSE(SE.MENU_WIPE_IN);
        yield return Wait.Until(() => isKeluMessageClose() && m_comp_keluMGName.IsAnimEnd() && m_compSelectIcon.IsAnimEnd());

        yield return CloseCurtain();
        foreach (var item in s_listItem_Entry) task_ModelEffect_Yureru.Release(item);
        _MenuSystem.RunMenuChoiceMode(MGSELECT, GO_GAME);
    }

    static IEnumerable<Wait> ReturnToBook()
    {
        yield return CloseCurtain();
        ReleaseAll(bFullDestroy: false, bFile_GameSelect: true);
        _MenuSystem.SetMenuChoiceMode(MGSELECT, MN_COMBI);
    }
}
