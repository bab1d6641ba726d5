/*
 * Plays the scene in which today's stamp lands on the card, and a recipe is presented when the
 * card is full. Entry fills in a copy of the template, Ready puts down the earlier stamps and the
 * dimmer, and Run starts Stamp, which presses, counts and perhaps adds a bonus stamp. The count
 * reaches the save in one of two ways: RecordStamps wrote it beforehand, or CountStamp writes it
 * here, unless the card skips the save. IsPushStampEnd tells when the scene is over, IsComplete
 * whether the card was filled, and SetEscape sends it away.
 */
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;

namespace Kelu.Game;

/// <summary>The card that gets a stamp on each day of play. The seventh stamp earns a recipe.</summary>
public sealed partial class LoginBonus_Main : Menu_Window
{
    /// <summary>The stamp after which a first card gives a second one.</summary>
    const int ADD_BONUS_DAY = 1;

    const float FPS_BONUS_WAIT_START = 24, FPS_BONUS_WAIT_SE = 60, c_fFrm_Fade = 3.6f;
    const float c_fSpd_PresentBoxYureru = 25, c_fPara_PresentBoxYureru = 25;
    const SE c_seApp = SE.SE_GOCHISOU_DRUM_CRASH, c_seDisApp = SE.MENU_WIPE_OUT;

    /// <summary>
    /// A smaller z is nearer: a stamp that lands lies before the settled ones, and the bonus mark
    /// before both.
    /// </summary>
    static readonly Vector3 c_vec3Pos_Stamp = new(0, 0, -3), c_vec3Pos_StampApp = new(0, 0, -4),
        c_vec3Pos_StampBonus = new(0, 0, -5);
    static readonly Vector3 c_vec3Pos_BlackBoard = new(0, 0, 1), VEC_POS_B_BOARD_PRESENT = new(0, 0, -20);

    public SceneObject m_resStamp = null!, m_resAddStamp = null!, m_objLinkedPresentBox = null!;
    public SceneObject[] m_objLinkedStampBoards = [];

    QZ_FILE_SERVER_DATA?[]? m_resRecipeIcon;
    RECIPE_NO_DEF m_eOpenRecipe;
    /// <summary>
    /// Both the number of stamps on the card and the index of the next free place, so it stays from
    /// 0 to 6 with seven places.
    /// </summary>
    int m_iSaveStampNum;
    bool m_bComplete, m_bSkipSave;
    SceneObject? m_objBlackBoard, m_objBlackBoardSub;
    Routine? _stamping;
    int? _earlierStamps;

    public static SceneObject Template => LoginCardTemplate.Build();

    /// <param name="earlierStamps">
    /// How many there were before today's, if <see cref="RecordStamps"/> has recorded these already. Else the card does it.
    /// </param>
    public static LoginBonus_Main Entry(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, RECIPE_NO_DEF eRecipeNo,
        QZ_FILE_SERVER_DATA?[]? resRecipeIcon, int? earlierStamps = null)
    {
        var card = template.Copy(objOya).Get<LoginBonus_Main>()!;
        (card.Object.LocalPosition, card.m_eOpenRecipe, card.m_resRecipeIcon) = (vec3Pos, eRecipeNo, resRecipeIcon);
        card._earlierStamps = earlierStamps;
        return card;
    }

    /// <summary>A card that only shows its stamp and leaves the save alone.</summary>
    public static LoginBonus_Main EntrySkipSave(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, RECIPE_NO_DEF eRecipeNo,
        QZ_FILE_SERVER_DATA?[]? resRecipeIcon)
    {
        var card = Entry(template, objOya, vec3Pos, eRecipeNo, resRecipeIcon);
        card.m_bSkipSave = true;
        return card;
    }

    public bool IsPushStampEnd() => _stamping is { IsDone: true };

    public bool IsComplete() => m_bComplete;

    public void SetEscape()
    {
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoardSub);
        SetOut();
        SoundManager.playSE(c_seDisApp);
    }

    protected override void Ready()
    {
        // If today's stamps are already recorded, the save is ahead of what the card should show.
        // With 3 earlier stamps it holds 4, but three are put down here and the fourth is pressed
        // by Stamp.
        m_iSaveStampNum = Math.Max(_earlierStamps ?? Saved.m_iStampCnt, 0);
        if (m_iSaveStampNum >= m_objLinkedStampBoards.Length)
        {
            qzDebug.Warning("save stamp num is over!!!");
            m_iSaveStampNum = 0;
        }
        foreach (var place in m_objLinkedStampBoards.AsSpan(0, m_iSaveStampNum))
            LoginBonus_Stamp.Entry(m_resStamp, place, c_vec3Pos_Stamp, false);
        SoundManager.playSE(c_seApp);
        // The dimmer is a sibling of the card, not a child. So its place builds on the card's own,
        // and Delete has to release it.
        m_objBlackBoard = Dimmer(Object.LocalPosition + c_vec3Pos_BlackBoard);
    }

    protected override void Run() => _stamping ??= StartRoutine(Stamp());

    protected override void Delete()
    {
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoard);
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoardSub);
    }

    SceneObject Dimmer(Vector3 place) => keluFunc_Menu.EntryKelu_BlackBoardEx(Object.Parent, place, eSYS_LAYER_DEF.eL_2D_COM);

    IEnumerator<Wait> Stamp()
    {
        yield return PressStamp();
        CountStamp();
        // The count has moved on, so 1 means that the first stamp was just pressed; the bonus then
        // fills the second place and leaves 2. RecordStamps applies the same test, and the two
        // must agree, or the save and the card drift apart.
        if (m_iSaveStampNum == ADD_BONUS_DAY && task_LoginBonus_Add.IsLoginBonus())
        {
            yield return Wait.For(StartRoutine(AnnounceBonus()));
            yield return PressStamp();
            CountStamp();
            // Nothing was saved, so the bonus is noted for IsGetLoginStamp, which records the
            // stamps later.
            if (m_bSkipSave) _MenuSystem.SET_MM_LOGINSTAMP_FIRST();
        }
        task_ModelEffect_Yureru.Entry(m_objLinkedPresentBox, eMODELEFFECT_MODE_DEF.ROT_Z, c_fSpd_PresentBoxYureru,
            c_fPara_PresentBoxYureru);
        if (m_bComplete)
        {
            yield return Wait.For(StartRoutine(PresentRecipe()));
            yield break;
        }

        task_DispTapTheScreen.SetInit(task_DispTapTheScreen.Template, Object).SetPosition(new(0, -250, 0));
        yield return Wait.Until(() => qzInput.IsTpDatJust() || BackKey.IsFor(this));
    }

    /// <summary>
    /// Not an iterator: the stamp appears, and is logged, at the call itself. What is returned just
    /// waits for the landing.
    /// </summary>
    Wait PressStamp()
    {
        var stamp = LoginBonus_Stamp.Entry(m_resStamp, m_objLinkedStampBoards[m_iSaveStampNum], c_vec3Pos_StampApp, true);
        keluGAI.LogEvent(eCATEGORY_LOGINSTAMP, eACTION_CHECK, m_iSaveStampNum + 1);
        _MenuSystem.SET_MM_LOGINSTAMP_ON();
        return Wait.Until(stamp.IsEnd);
    }

    void CountStamp()
    {
        // The seventh stamp gives (6 + 1) % 7 = 0, so 0 after a step means a full card, and the
        // next one starts empty.
        m_iSaveStampNum = (m_iSaveStampNum + 1) % m_objLinkedStampBoards.Length;
        m_bComplete = m_iSaveStampNum == 0;
        if (m_bComplete)
            keluGAI.LogEvent(eCATEGORY_LOGINSTAMP, eACTION_COMPLETE, KELU_GAI_LABEL.eLABEL_RECIPE, (int)m_eOpenRecipe);
        // If RecordStamps has written the stamps already, saving again would also repeat the daily
        // resets in SaveStamps.
        if (!m_bSkipSave && _earlierStamps == null) SaveStamps(m_iSaveStampNum);
    }

    IEnumerator<Wait> AnnounceBonus()
    {
        yield return FrameCounter.Frames(FPS_BONUS_WAIT_START);
        SoundManager.playSE(SE.MGCOM_PRIZE_GIVE);
        var mark =
            task_LoginBonus_Add.EntryLoginBonus(m_resAddStamp, m_objLinkedStampBoards[m_iSaveStampNum], c_vec3Pos_StampBonus);
        yield return FrameCounter.Frames(FPS_BONUS_WAIT_SE);
        // IsEnd is true since the mark has grown; SetAnimOut restarts its count, so the wait below
        // is for the shrinking.
        mark.SetAnimOut();
        yield return Wait.Until(mark.IsEnd);
        mark.Release();
    }

    IEnumerator<Wait> PresentRecipe()
    {
        var pulse = task_CellFade.EntryTask(m_objLinkedPresentBox, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, c_fFrm_Fade, 2,
            1.5f, 1, useBase: true)!;
        yield return Wait.Until(pulse.Get_End);
        pulse.ReleaseTask();
        // The dimmer behind the card gives way to one in front of it, at z -20. The old field is
        // cleared so that SetEscape and Delete leave the closing one alone.
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        (m_objBlackBoard, m_objBlackBoardSub) = (null, Dimmer(VEC_POS_B_BOARD_PRESENT));
        var present = task_GetPresent.EntryLoginStamp(task_GetPresent.MODE_TYPE.RECIPE, task_GetPresent.Template, m_resRecipeIcon,
            0, 0, Object);
        yield return Wait.Until(present.IsEnd);
        present.Release();
    }
}
