using static Kelu.Game.Quest_Main;
using static Kelu.Game.Quest_Main.eQUEST_APP_PATTERN;

namespace Kelu.Game;

/// <summary>
/// The board that shows the current quest of a line with its three sub-quests. It offers a new quest, shows the running one,
/// or ticks off what the last play has done. Its owner waits for <see cref="IsProcEnd"/> and closes it.
/// </summary>
public abstract partial class QuestWindow<TLine> : Menu_Window
    where TLine : IQuestLine
{
    const SE c_seApp = SE.SE_JIN_EVENT_SUCCESS, c_seArrive = SE.SE_JYOUCHU_HYOUKA_MOJI_HYOUJI;
    const SE c_seDisApp = SE.SE_JYOUCHU_ALL_CLEAR, c_seDisAppCannsel = SE.MENU_WIPE_OUT;
    const float c_secArriveDelay = 0.1f;
    const float c_fFrm_PreEndInterval = 30, FRAME_ANIM_LETS_TRY = 9.6f;
    const float BadgeScale = 0.6f, BadgePulse = 1.2f;

    static readonly Vector3[] c_vec3Pos_Children = [new(0, 85, -3), new(0, -32.5f, -3), new(0, -150, -3)];
    static readonly Vector3 c_vec3Pos_BlackBoard = new(0, 0, 1), c_vec3Pos_InitFace = new(0, 0, -5);
    static readonly Vector3 VEC_POS_LETS_TRY = new(92, 30, -6), VEC_POS_TIPS = new(0, -275, 0);

    public SceneObject m_resQuestChild = null!, m_resBlackBoard = null!, m_objLinkedBoardBase = null!;
    public SceneObject m_prefabDispTips = null!;

    /// <summary>Introduces the line's first quest; a line may do without.</summary>
    public SceneObject? m_resQuestFace;

    public qzFontText m_cmpLinkedFont_Title = null!, Explanation = null!;
    public task_SpriteButton m_cmpLinkedButton_Yes = null!, m_cmpLinkedButton_No = null!, m_cmpLinkedButton_Close = null!;
    public Sprite m_spriteLetsTry = null!;

    readonly List<Quest_Child> m_cmpChildren = [];
    eQUEST_APP_PATTERN m_ePattern;
    (PaidCoins[] Parts, PaidCoins Whole) _paid;
    Sprite[] m_resRecipeIcons = [];
    SceneObject? m_objBlackBoard;
    Quest_Face? m_cmpFace;
    Routine? _show;
    bool m_bYesPush;

    /// <summary>The dish to which the player wants to go from here, or NONE.</summary>
    public RECIPE_NO_DEF Wanted { get; private set; }

    /// <summary>The entries that name a dish and aren't done.</summary>
    IEnumerable<Quest_Child> ToCook => m_cmpChildren.Where(static child => child.Dish != RECIPE_NO_DEF.NONE && !child.IsDone);

    /// <summary>The entry on which the player has just clicked.</summary>
    Quest_Child? Chosen => m_cmpChildren.Find(static child => child.Button.IsButtonTouch());

    public bool IsProcEnd() => _show is { IsDone: true };

    /// <summary>
    /// Null when there is nothing to show. News of the last play go before the pattern asked for; a new quest is only offered
    /// with <paramref name="timeUpdate"/>, once a day, and a quest that is still running reports _BROWSE.
    /// </summary>
    protected static TWindow? Open<TWindow>(
        SceneObject res, SceneObject parent, eQUEST_APP_PATTERN pat, Sprite[] resIcons, Vector3 pos,
        QZ_FILE_SERVER_DATA?[]? resPresent, bool timeUpdate, out eQUEST_APP_PATTERN pattern)
        where TWindow : QuestWindow<TLine>
    {
        pattern = TLine.AdvancedRow >= 0 ? _CLEAR : pat;
        if (pattern == _UPDATE && !(timeUpdate && MoveOn(ref pattern)))
        {
            TLine.ForgetResults();
            return null;
        }

        // Before the window can be left or the game be closed, so that no row is ever saved with the counts of the last.
        if (pattern == _UPDATE) QuestLine<TLine>.MakeQuestData();
        var paid = pattern == _CLEAR ? QuestLine<TLine>.PayDues() : default;
        var window = Placing.Copy<TWindow>(res, parent, pos);
        window._paid = paid;
        (window.m_ePattern, window.m_resRecipeIcons, window.m_resPresent) = (pattern, resIcons, resPresent);
        window.Object.LocalScale = Vector3.UnitZ;
        if (pattern == _UPDATE) window.SetWaitApp();
        return window;
    }

    protected override void Ready()
    {
        m_cmpLinkedFont_Title.SetText(keluTextTable.Get(eKELU_TEXT.REQ_MIDASHI));
        Explanation.SetText(keluTextTable.Get(eKELU_TEXT.REQ_SETSUMEI));
        m_cmpLinkedButton_Yes.SetText(keluMgNameText.Shared("TakeRequest"));
        m_cmpLinkedButton_No.SetText(keluTextTable.Get(eKELU_TEXT.REQ_TEXT_ATODE));
        if (Quest_PatternTbl.IsNowQuestClearGet_Recipe())
            task_DispTips.SetInit_DispOnly(m_prefabDispTips, Object, VEC_POS_TIPS, task_DispTips.TIPS_TYPE.TIPS_REQ_RECIPE);
        if (m_ePattern != _BROWSE) SoundManager.playSE(c_seApp);
        SoundManager.playSE(c_seArrive, delay: c_secArriveDelay);

        MakeChildren(m_ePattern == _CLEAR ? TLine.AdvancedRow : QuestLine<TLine>.GetSaveNowQuest());
        m_objBlackBoard = Dim(c_vec3Pos_BlackBoard);
        _show = StartRoutine(m_ePattern switch
        {
            _CLEAR => ShowProgress(),
            _BROWSE when QuestLine<TLine>.GetSaveIsOrder() >= 1 => Browse(),
            _ => Offer(),
        });
    }

    protected override void ChildOut()
    {
        if (!m_bYesPush) SoundManager.playSE(c_seDisAppCannsel);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoardSub);
        _present?.ShrinkAway(c_fOutTime);
    }

    protected override void Delete()
    {
        m_cmpFace?.Release();
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoard);
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoardSub);
        TLine.ForgetResults();
        SDKManager.CloseNative();
    }

    /// <summary>Moves the line to the quest to offer; false if there is none, or if one is still running.</summary>
    static bool MoveOn(ref eQUEST_APP_PATTERN pattern)
    {
        if (QuestLine<TLine>.GetSaveNowQuest() < 0) return QuestLine<TLine>.IsUpdateOK(true, false);
        bool isIntact = QuestLine<TLine>.IsSaveDataOK();
        if (QuestLine<TLine>.IsClear() || !isIntact) return QuestLine<TLine>.IsUpdateOK(isIntact, false);
        pattern = _BROWSE;
        return false;
    }

    SceneObject Dim(Vector3 offset) => keluFunc_Menu.EntryKelu_BlackBoard(
        m_resBlackBoard, Object.Parent, Object.LocalPosition + offset, eSYS_LAYER_DEF.eL_2D_COM);

    void MakeChildren(int row)
    {
        for (int idx = 0; idx < c_vec3Pos_Children.Length; idx++) m_cmpChildren.Add(SetQuestChild(row, idx));
    }

    Quest_Child SetQuestChild(int row, int idx)
    {
        var detail = QuestLine<TLine>.DetailOf(row, idx);
        if (detail.Category == eQUEST_CATEGORY.NONE)
            return Quest_Child.EntryEmpty(m_resQuestChild, m_objLinkedBoardBase, c_vec3Pos_Children[idx]);

        var child = Quest_Child.Entry(m_resQuestChild, m_objLinkedBoardBase, c_vec3Pos_Children[idx], detail.m_iCategory);
        var (main, side) = QuestLine<TLine>.RecipesOf(idx);
        child.Initialize(keluTextTable.Get(detail.m_eText), m_resRecipeIcons, main, side, QuestLine<TLine>.GetSaveClearCnt(idx),
            detail.m_iPlayNum, Quest_Child.TypeOf(detail.Category));
        if (m_ePattern == _CLEAR) child.Paid = _paid.Parts[idx];
        if (!QuestLine<TLine>.IsClear(idx) || IsJustCleared(idx)) return child;
        child.SetAppCheckObjectFirst();
        if (m_ePattern == _BROWSE) child.SetDisAppPlayNum();
        return child;
    }

    IEnumerator<Wait> Browse()
    {
        m_cmpLinkedButton_Close.SetButtonAnimIn();
        yield return Wait.Until(Stands);
        m_cmpLinkedButton_Close.SetButtonTouchOn(true);
        OfferDishes();
        yield return Wait.Until(() => m_cmpLinkedButton_Close.IsButtonTouch() || Chosen != null);
        Wanted = Chosen?.Dish ?? RECIPE_NO_DEF.NONE;
        yield return Wait.Until(IsExe);
    }

    /// <summary>Lets the entries that name a dish still to be cooked lead to it.</summary>
    void OfferDishes()
    {
        foreach (var child in ToCook) child.Button.SetButtonTouchOn(true);
    }

    IEnumerator<Wait> Offer()
    {
        var (yes, no) = (m_cmpLinkedButton_Yes, m_cmpLinkedButton_No);
        if (m_ePattern == _UPDATE) yield return Wait.For(StartRoutine(Introduce()));
        setIconLetsTry();
        yes.SetButtonAnimIn();
        no.SetButtonAnimIn();
        yield return Wait.Until(Stands);
        yes.SetButtonTouchOn(true);
        no.SetButtonTouchOn(true);
        OfferDishes();

        yield return Wait.Until(() => yes.IsButtonTouch() || no.IsButtonTouch() || Chosen != null);
        m_bYesPush = !no.IsButtonTouch();
        if (m_bYesPush) Wanted = (Chosen ?? ToCook.FirstOrDefault())?.Dish ?? RECIPE_NO_DEF.NONE;
        (m_bYesPush ? no : yes).SetButtonTouchOn(false);
        QuestLine<TLine>.Answer(m_bYesPush);
        if (m_bYesPush)
        {
            SoundManager.playSE(c_seDisApp);
            yield return FrameCounter.Frames(c_fFrm_PreEndInterval);
        }
        yield return Wait.Until(IsExe);
    }

    IEnumerator<Wait> Introduce()
    {
        yield return Wait.Frame;
        if (m_resQuestFace != null && QuestLine<TLine>.GetSaveNowQuest() == 0)
        {
            m_cmpFace = Quest_Face.Entry(m_resQuestFace, Object.Parent, Object.LocalPosition + c_vec3Pos_InitFace);
            yield return Wait.Until(m_cmpFace.IsProcEnd);
            m_cmpFace.SetOut();
            yield return Wait.Until(m_cmpFace.IsEnd);
        }
        SetApp();
        SoundManager.playSE(c_seArrive, delay: c_secArriveDelay);
    }

    void setIconLetsTry()
    {
        var badge = m_spriteLetsTry.Put(m_cmpLinkedButton_Yes.Content, VEC_POS_LETS_TRY, BadgeScale);
        task_CellFade.EntryTask(badge, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ANIM_LETS_TRY, -1, BadgePulse, 1,
            useBase: true);
    }
}
