using static Kelu.Game.Quest_Main;

namespace Kelu.Game;

// The quest button and the two quest windows.
public sealed partial class Menu_Combi
{
    static readonly Vector3 VEC_POS_QUEST = Vector3.Zero, VEC_POS_QUESTCHECK = new(24, -22, -1);

    public SceneObject m_prefab_Quest = null!, m_prefab_QuestEx = null!;
    public Sprite m_sprite_QuestCheck = null!;

    eQUEST_STATUS_END m_eQuestStatusEnd;
    SceneObject? _questCheck;

    /// <summary>The window of the main quests, to browse them or to report progress; null if it has nothing to show.</summary>
    public Quest_Main? EntryQuest(bool bBromButton, out eQUEST_APP_PATTERN eQuestPattern_Ret) =>
        Quest_Main.Entry(m_prefab_Quest, Object, PatternFor(bBromButton), m_sprReciprIcon_Array, VEC_POS_QUEST,
            m_file_QuestPresent, MayOfferQuest, out eQuestPattern_Ret);

    public Quest_Main_Ex? EntryQuestEx(bool bBromButton, out eQUEST_APP_PATTERN eQuestPattern_Ret) =>
        Quest_Main_Ex.Entry(m_prefab_QuestEx, Object, PatternFor(bBromButton), m_sprReciprIcon_Array, VEC_POS_QUEST,
            m_file_QuestPresent, MayOfferQuest, out eQuestPattern_Ret);

    /// <summary>The window of either line, with the test for the end of its show and the dish that was chosen in it.</summary>
    internal (Menu_Window Window, Func<bool> IsDone, Func<RECIPE_NO_DEF> Wanted)? OpenQuests(
        bool extra, bool bBromButton, out eQUEST_APP_PATTERN pattern)
    {
        if (extra)
            return EntryQuestEx(bBromButton, out pattern) is { } extras ? (extras, extras.IsProcEnd, () => extras.Wanted) : null;
        return EntryQuest(bBromButton, out pattern) is { } main ? (main, main.IsProcEnd, () => main.Wanted) : null;
    }

    static eQUEST_APP_PATTERN PatternFor(bool byButton) => byButton ? eQUEST_APP_PATTERN._BROWSE : eQUEST_APP_PATTERN._UPDATE;

    void ShowQuestStatus()
    {
        var status = GetQuestStatusEnd();
        if (status == m_eQuestStatusEnd) return;
        m_eQuestStatusEnd = status;
        if (status is < eQUEST_STATUS_END.PLAY or > eQUEST_STATUS_END.ENDALL) return;
        var button = Button(BUTTON_NO_DEF.QUEST)!;
        _questCheck?.Destroy();
        button.SetColor(status >= eQUEST_STATUS_END.END ? BUTTON_SE_DEF.ERROR : BUTTON_SE_DEF.KETTEI);
        _questCheck = status == eQUEST_STATUS_END.PLAY ? null : m_sprite_QuestCheck.Put(button.Content, VEC_POS_QUESTCHECK);
    }

    IEnumerator<Wait> ShowQuests()
    {
        // Past midnight nobody has to wait for tomorrow: the book opens anew, and the day brings what was promised.
        if (m_eQuestStatusEnd == eQUEST_STATUS_END.CLEAR && LoginBonus_Main.IsNextDay_SkipSave())
        {
            Run(Step.Depart, Depart(MENUCHOICE_MODE.MN_COMBI));
            yield break;
        }
        if (m_eQuestStatusEnd != eQUEST_STATUS_END.PLAY)
        {
            bool areOver = m_eQuestStatusEnd is eQUEST_STATUS_END.END or eQUEST_STATUS_END.ENDALL;
            Explain(Button(BUTTON_NO_DEF.QUEST)!, keluTextTable.Get(areOver ? eKELU_TEXT.MG_OSHIMAI : eKELU_TEXT.REQ_TOMORROW));
        }
        else if (OpenQuests(Quest_Main_Ex.IsSaveQuestEx_Go(), bBromButton: true, out _) is var (window, isDone, wanted))
        {
            yield return Wait.Until(isDone);
            Book.ShowPageOf(wanted());
            yield return window.Dismiss();
        }
        yield return Wait.Frame;
        BackToIdle();
    }
}
