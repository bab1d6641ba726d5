/*
 * Moves the result screen between the shown board, the hidden board and the diary. The two Watch
 * methods read the buttons and start a coroutine through Run; each coroutine plays its animations,
 * waits for them and ends with Await on the step it leads to. m_DiaryStartFlag links them:
 * TakeDiaryPress sets it, HideBoard opens the diary because of it, and LeaveDiary clears it.
 */
using static Kelu.Game.eRRESULT_BUTTON;

namespace Kelu.Game;

// Clearing the board and Kelu away, to look at the dish or to decorate it for the diary.
public sealed partial class Menu_RecipeResult
{
    task_DiaryCustom_Load m_DiaryLoadTask = null!;
    task_DiaryCustom? m_compDiaryCustom;

    /// <summary>The diary decoration is open; it has been open at some time.</summary>
    bool m_DiaryStartFlag, m_DiaryPlayFlag;

    /// <summary>It was the button that hides the board which gave way to the diary.</summary>
    bool m_bActiveWindow00;

    bool IsStageStill() => m_compHyouka.IsRecipeResultHyoukaAnimEnd() && m_compKeluControl.IsKeluAnim()
        && HasSettled(m_compButtonWindow00) && HasSettled(m_compButtonWindow01);

    /// <summary>
    /// A diary that was never opened counts as put away, so the waits don't hang on it.
    /// </summary>
    bool IsDiaryPutAway() => m_compDiaryCustom == null || m_compDiaryCustom.CheckReleaseOKTiming();

    bool TakeDiaryPress()
    {
        if (m_DiaryStartFlag || !m_compButtonDiary.IsButtonTouch()) return false;
        // Set before HideBoard runs, as that coroutine reads the flag to choose between the diary
        // and the button that brings the board back.
        m_DiaryStartFlag = m_DiaryPlayFlag = true;
        return true;
    }

    void WatchWithBoardShown()
    {
        if (ChosenButton() is not NONE and var chosen) LeaveBy(chosen);
        else if (TakeDiaryPress() || m_compButtonWindow00.IsButtonTouch()) Run(Step.HideBoard, HideBoard());
    }

    void WatchWithBoardHidden()
    {
        // MODORU does not go to LeaveBy here, as it does while the board is shown. It goes back
        // one stage: from the diary to the hidden board, or from there to the shown board.
        var chosen = ChosenButton();
        if (m_DiaryStartFlag) m_compDiaryCustom?.SetMenuCommandON();
        if (TakeDiaryPress())
        {
            Run(Step.HideBoard, HideBoard());
        }
        else if (chosen is not (NONE or MODORU))
        {
            m_compDiaryCustom?.SetMenuCommandOFF();
            LeaveBy(chosen);
        }
        else if (chosen == MODORU || m_compButtonWindow01.IsButtonTouch())
        {
            SetButtonsTouch(false);
            m_compDiaryCustom?.SetMenuOutAll();
            if (m_DiaryStartFlag) Run(Step.LeaveDiary, LeaveDiary());
            else Run(Step.ShowBoard, ShowBoard(reopensButtons: chosen == MODORU || m_compDiaryCustom != null));
        }
    }

    IEnumerator<Wait> HideBoard()
    {
        SetButtonsTouch(false);
        // Must be read before the board is sent out below. If the board is out already,
        // m_compButtonWindow01 is the button to take away.
        m_bActiveWindow00 = !m_compHyouka.IsRecipeResultHyoukaAnimOut();
        TakeOut(m_bActiveWindow00 ? m_compButtonWindow00 : m_compButtonWindow01);
        m_compHyouka.SetRecipeResultHyoukaAnim_Out();
        m_compKeluControl.SetKeluAnim_Out(bActiveSkip: true);
        if (m_DiaryStartFlag)
        {
            HideButtons();
            m_compDiaryCustom?.SetMenuDispOFF();
        }
        yield return Wait.Until(IsStageStill);
        if (m_DiaryStartFlag) OpenDiary();
        else BringIn(m_compButtonWindow01);
        yield return Wait.Until(IsStageStill);
        Await(Step.BoardHidden);
    }

    IEnumerator<Wait> ShowBoard(bool reopensButtons)
    {
        TakeOut(m_compButtonWindow01);
        m_compHyouka.SetRecipeResultHyoukaAnim_In();
        m_compKeluControl.SetKeluAnim_In(VEC_POS_KELU, bActiveSkip: true);
        // The buttons come back only once the diary is out of the way too.
        yield return Wait.Until(() => IsStageStill() && IsDiaryPutAway());
        if (reopensButtons) ShowButtons();
        BringIn(m_compButtonWindow00);
        yield return Wait.Until(IsStageStill);
        Await(Step.BoardShown);
    }

    void OpenDiary()
    {
        m_compHyouka.SetSparkleOn(false);
        ShowButtons();
        // The diary is made on the first opening and reused after that.
        if (m_compDiaryCustom == null)
            m_compDiaryCustom = task_DiaryCustom.SetInit(m_DiaryLoadTask.GetLoadDiaryCustom()!, Object);
        else m_compDiaryCustom.SetMenuReturn();
    }

    IEnumerator<Wait> LeaveDiary()
    {
        HideButtons();
        m_compHyouka.SetSparkleOn(true);
        // Must be false before BoardHidden is watched again, or the next press to go back would
        // leave the diary a second time and the diary button would be ignored.
        m_DiaryStartFlag = false;
        yield return Wait.Until(() => IsStageStill() && IsDiaryPutAway());
        ShowButtons();
        BringIn(m_compButtonWindow01);
        yield return Wait.Until(IsStageStill);
        Await(Step.BoardHidden);
    }
}
