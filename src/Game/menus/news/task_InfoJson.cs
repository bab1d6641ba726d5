/*
 * Runs the information board as one routine, from waiting for the loaded data to lifting the dark
 * backdrop. Show goes through the pages and waits for ShowPage on each that has a picture;
 * ShowPage builds an InformationPage, passes presses to LogAnswer and Follow, and ends only on No.
 * The backdrop and the start page have to be set before Show reads them. What the player saw,
 * touched and left is recorded at separate moments along the way.
 */
using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.keluJSON;

namespace Kelu.Game;

/// <summary>
/// The information board: shows the pictures of the version file's pages one after another, and opens what they lead to. A page
/// that has no way out stays for good.
/// </summary>
public sealed class task_InfoJson : ShownOnce
{
    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(3);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 1);

    SceneObject? m_prefabBlackBoard;
    /// <summary>
    /// The page to begin with, then the one being shown.
    /// </summary>
    int m_iPage;

    /// <summary>The first page is there at once, and not counted as seen.</summary>
    bool _isDirect;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_InfoJson)).Add<task_InfoJson>().Object);

    public static task_InfoJson EntryInfoBoard(SceneObject template, SceneObject? objOya, Vector3 vec3Pos = default) =>
        Placing.Copy<task_InfoJson>(template, objOya, vec3Pos);

    public void SetBlackBoard(SceneObject? template) => m_prefabBlackBoard = template;

    public void SetBoardPos(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    /// <summary>
    /// Even page 0 given here counts as direct: the backdrop comes at once, and the first page has
    /// neither entrance nor sound.
    /// </summary>
    public void SetStartPage(int iPage) => (m_iPage, _isDirect) = (iPage, true);

    static void setGAI_Com(int page, KELU_GAI_LABEL label)
    {
        if (GetInfo_Mode(page) == KELU_JSON_INFO_MODE.URL)
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_NPOPUPD, KELU_GAI_ACTION.eACTION_C_TYPE, label);
    }

    /// <summary>Only the answers to the notice of an update are of interest.</summary>
    static void LogAnswer(int page, bool isYes)
    {
        if (!IsInfo_UpdateVersion(page))
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_NPOPUPD,
                isYes ? KELU_GAI_ACTION.eACTION_CHECKYES : KELU_GAI_ACTION.eACTION_CHECKNO,
                keluGameInfo.IsKoukoku_Child() ? KELU_GAI_LABEL.eLABEL_UNDER : KELU_GAI_LABEL.eLABEL_OVER);
    }

    /// <summary>
    /// Opens what the page leads to. A page of another mode opens nothing and records no touch, but
    /// the last two calls are made for it too.
    /// </summary>
    static void Follow(int page)
    {
        var mode = GetInfo_Mode(page);
        if (mode == KELU_JSON_INFO_MODE.URL) qzWebDisp.windowOpenBrowser(GetInfo_Url(page));
        if (mode == KELU_JSON_INFO_MODE.STORE) qzWebDisp.OpenAppStore(GetInfo_StoreUrl(page));
        if (mode is KELU_JSON_INFO_MODE.URL or KELU_JSON_INFO_MODE.STORE) AddInfo_SaveData_Touch(page);
        AddInfo_SaveDataMax(page);
        setGAI_Com(page, KELU_GAI_LABEL.eLABEL_YES);
    }

    protected override IEnumerator<Wait> Show()
    {
        if (GetInfo_PageMax() == 0) yield break;
        keluSaveData.SET_SAVE_TIME_APLSTARTUP();
        // Reading the pages before loading ends would find them incomplete. Only ERROR gives up
        // afterwards.
        yield return Wait.Until(static () => IsLoad_InfoStat() != QZ_FILEIO_SERVER_STATE.LOAD);
        if (IsLoad_InfoStat() == QZ_FILEIO_SERVER_STATE.ERROR)
        {
            qzDebug.Error("JSONにお知らせ表示データ読み込み中にエラーが発生しました。");
            yield break;
        }

        var dark = Darken();
        if (dark != null && !_isDirect) yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        for (; m_iPage < GetInfo_PageMax(); m_iPage++)
        {
            // A page without a picture is passed over and leaves no record. If the second of three
            // lacks one, pages 0 and 2 are shown.
            if (GetLoad_InfoData()?.ElementAtOrDefault(m_iPage)?.m_texData is { } picture)
                yield return Wait.For(StartRoutine(ShowPage(m_iPage, picture)));
            // Cleared after the first round, even if that page was passed over, so only the start
            // page can be direct. ShowPage reads it, so it can't be cleared sooner.
            _isDirect = false;
        }

        if (dark == null) yield break;
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
    }

    /// <summary>
    /// Null without a template; the board is then shown with no backdrop, and Show skips both
    /// fades.
    /// </summary>
    SceneObject? Darken() =>
        m_prefabBlackBoard == null ? null
        : _isDirect ? keluFunc_Menu.EntryKelu_BlackBoard_Direct(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eL_2D_COM)
        : keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eL_2D_COM);

    IEnumerator<Wait> ShowPage(int number, Texture picture)
    {
        var page = new InformationPage(Object, number, picture);
        if (!_isDirect)
        {
            var entrance = task_ModelEffect_In.Entry(page.Board, eME_IN_MODE._001_002);
            SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
            yield return Wait.Until(entrance.Finish);
            // Recorded once the entrance is over, not when it begins.
            AddInfo_SaveData_View(number);
            setGAI_Com(number, KELU_GAI_LABEL.eLABEL_NONE);
        }

        page.SetTouch(true);
        for (bool isLeft = false; !isLeft;)
        {
            task_SpriteButton? pressed = null;
            // The press is kept by the same read that ends the wait. Asking Pressed again
            // afterwards could give another answer.
            yield return Wait.Until(() => (pressed = page.Pressed) != null);
            // On a page without a way out No is null, which a press never equals, so the loop goes
            // on.
            isLeft = pressed == page.No;
            // Pressing the picture is no answer, and a page with only a close button asks nothing.
            if (page.Yes != null && pressed != page.Picture) LogAnswer(number, !isLeft);
            // The page stays after Yes or the picture, and can be pressed again.
            if (!isLeft) Follow(number);
        }

        page.SetTouch(false);
        yield return Wait.Until(page.Board.PopWatched(eCELLFADE_MODE.OUT, FRAME_ANIM)!.Get_End);
        page.Board.Destroy();
        // Reached only when the page has been left with No.
        AddInfo_SaveData(number);
    }
}
