using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>The window of the main quests. Its static side tells how the quests stand and has a finished play judged.</summary>
public sealed partial class Quest_Main : QuestWindow<Quest_PatternTbl>
{
    public static SceneObject Template => UiTemplates.Of<Quest_Main>();

    /// <summary>Trials, borrowed recipes and the dojo don't count for quests.</summary>
    internal static bool IsPlayIgnored =>
        keluGameInfo.CHK_OTAMESHI_RECIPE() || keluGameInfo.CHK_FBRENTAL_PLAY() || CHK_QUEST_SKIPRECIPE();

    /// <inheritdoc cref="QuestWindow{TLine}.Open"/>
    public static Quest_Main? Entry(
        SceneObject res, SceneObject parent, eQUEST_APP_PATTERN pat, Sprite[] resIcons, Vector3 pos,
        QZ_FILE_SERVER_DATA?[]? resPresent, bool timeUpdate, out eQUEST_APP_PATTERN eQuestAppPattern_Ret) =>
        Open<Quest_Main>(res, parent, pat, resIcons, pos, resPresent, timeUpdate, out eQuestAppPattern_Ret);

    /// <summary>Judges the last play for the line whose turn it is. Each call counts the play anew.</summary>
    public static void SetQuestClear()
    {
        CLR_MM_PLAY_UNJUDGED();
        if (IsPlayIgnored) return;
        if (!Quest_PatternTbl_Ex.GetSaveQuestOn() && Quest_PatternTbl.IsNeedCheck())
        {
            Quest_PatternTbl.JudgePlay();
            return;
        }

        Quest_Main_Ex.SetQuestClear();
        CLR_NEW_QUEST_ALL();
    }

    /// <summary>
    /// When the program ends: a dish that is still on its way to the judgement gets it, and what was finished is paid.
    /// </summary>
    internal static void SettleAtTheEnd()
    {
        if (CHK_MM_PLAY_UNJUDGED()) SetQuestClear();
        Quest_PatternTbl.PayDues();
        Quest_PatternTbl_Ex.PayDues();
    }

    /// <summary>Forgets what the diary and the tasting have reported.</summary>
    public static void ClearMenuPara()
    {
        CLR_NEW_PLAY_SEALPUT();
        CLR_NEW_PLAY_GOCHISOUMODE();
        CLR_NEW_PLAY_RECIPENO_MAIN_DIARY();
        CLR_NEW_PLAY_RECIPENO_SUB_DIARY();
        CLR_NEW_PLAY_RECIPENO_MAIN_GOCHI();
        CLR_NEW_PLAY_RECIPENO_SUB_GOCHI();
    }

    public static eQUEST_STATUS GetQuestStatus() =>
        Quest_PatternTbl.GetStatus(IsAfterPresentOn(), IsAfterPresentOn_Ex() || Quest_Main_Ex.IsSaveQuestEx_Go());

    public static eQUEST_STATUS GetQuestStatus_Ex() =>
        Quest_PatternTbl_Ex.GetStatus(IsAfterPresentOn_Ex(), IsAfterPresentOn() || !Quest_Main_Ex.IsSaveQuestEx_Go());

    public static eQUEST_STATUS_END GetQuestStatusEnd() => (GetQuestStatus(), GetQuestStatus_Ex()) switch
    {
        (eQUEST_STATUS.ENDALL, eQUEST_STATUS.ENDALL) => eQUEST_STATUS_END.ENDALL,
        (eQUEST_STATUS.END or eQUEST_STATUS.ENDALL, eQUEST_STATUS.END or eQUEST_STATUS.ENDALL) => eQUEST_STATUS_END.END,
        (eQUEST_STATUS.CLEAR, eQUEST_STATUS.CLEAR) => eQUEST_STATUS_END.CLEAR,
        (eQUEST_STATUS.END, eQUEST_STATUS.CLEAR) or (eQUEST_STATUS.CLEAR, eQUEST_STATUS.END) when !IS_SAVE_QUEST_AFTER_MODE() =>
            eQUEST_STATUS_END.CLEAR,
        (eQUEST_STATUS.CLEAR, _) when IsAfterPresentOn() || !Quest_Main_Ex.IsSaveQuestEx_Go() => eQUEST_STATUS_END.CLEAR,
        (_, eQUEST_STATUS.CLEAR) when IsAfterPresentOn_Ex() || Quest_Main_Ex.IsSaveQuestEx_Go() => eQUEST_STATUS_END.CLEAR,
        _ => eQUEST_STATUS_END.PLAY,
    };

    public static bool IsMainQuestOn() => GetQuestStatus() is eQUEST_STATUS.WAIT or eQUEST_STATUS.PLAY;

    /// <summary>Whether the player has accepted a request for a dish of this recipe and not met it yet.</summary>
    public static bool IsRequested(RECIPE_NO_DEF recipe) => Quest_PatternTbl_Ex.GetSaveQuestOn()
        ? Quest_PatternTbl_Ex.IsWaitingFor(recipe) : Quest_PatternTbl.IsWaitingFor(recipe);

    /// <summary>Whether such a request is met by putting this side recipe to the chosen main one.</summary>
    public static bool IsRequestedWith(RECIPE_NO_DEF main, RECIPE_NO_DEF side) => Quest_PatternTbl_Ex.GetSaveQuestOn()
        ? Quest_PatternTbl_Ex.IsWaitingForPair(main, side) : Quest_PatternTbl.IsWaitingForPair(main, side);

    /// <summary>A main quest's present waits for the next day, or is being handed over.</summary>
    public static bool IsAfterPresentOn() =>
        IS_SAVE_QUEST_AFTER_MODE()
        && (GET_SAVE_QUEST_AFTER_PRESENT_RECIPE() != RECIPE_NO_DEF.NONE || GET_MM_NEW_HAKKEN() != RECIPE_NO_DEF.NONE
            || GET_SAVE_QUEST_AFTER_PRESENT_TOOL() != eTOOL_CHG_COLOR_DEF.MAX || GET_MM_NEW_TOOL() != eTOOL_CHG_COLOR_DEF.MAX);

    public static bool IsAfterPresentOn_Ex() =>
        GET_SAVE_QUEST_AFTER_PRESENT_SEAL() != SECRET_ITEM_TYPE_SEAL_DEF.MAX
        || GET_MM_NEW_SEAL() != SECRET_ITEM_TYPE_SEAL_DEF.MAX;

    /// <summary>No quest is open although none was finished today: then its present would still be waiting.</summary>
    internal static bool IsOfferMissing =>
        IS_SAVE_QUEST_AFTER_MODE() && !IsAfterPresentOn() && !IsAfterPresentOn_Ex()
        && (Quest_PatternTbl.GetSaveNowQuest() < 0 || GetQuestStatusEnd() == eQUEST_STATUS_END.CLEAR);

    /// <summary>The recipe that is promised for the next day, or NONE.</summary>
    public static RECIPE_NO_DEF GetAfterPresentOn() =>
        IS_SAVE_QUEST_AFTER_MODE() ? GET_SAVE_QUEST_AFTER_PRESENT_RECIPE() : RECIPE_NO_DEF.NONE;

    protected override PresentModel BuildPresent(QZ_FILE_SERVER_DATA?[] file)
    {
        var tool = GET_NEW_QUEST_TOOLTYPE();
        return tool == eTOOL_CHG_COLOR_DEF.MAX
            ? PresentModel.Dish(Object, file)
            : PresentModel.Tool(Object, file, tool, OpenColours(tool) - 1);
    }
}
