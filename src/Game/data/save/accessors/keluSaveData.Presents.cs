/*
 * Holds a recipe, a tool with its colour and a seal until they are handed over, along with two
 * counts of donated coins. The mode flag and the held presents are set and cleared separately, so
 * a caller has to keep them in step. The coin counts are independent too: one is the running
 * total, the other what is waiting to be sent, and a donation has to be added to both. Without a
 * record, setters do nothing and getters give their empty value.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The presents that quests hold for the next day, and the thank-you coins that the player donates.
public static partial class keluSaveData
{
    static KELU_SAVE_QUEST_AFTER? Held => Record?.m_strQuestAfter;
    static KELU_SAVE_THANQ_COIN_DATA? Donations => Record?.m_strThanqCoinData;

    public static void SET_SAVE_QUEST_AFTER_MODE() => Held?.m_bQuest_Present_After = true;
    public static void CLR_SAVE_QUEST_AFTER_MODE() => Held?.m_bQuest_Present_After = false;
    public static bool IS_SAVE_QUEST_AFTER_MODE() => Held?.m_bQuest_Present_After == true;

    public static void SET_SAVE_QUEST_AFTER_PRESENT_RECIPE(RECIPE_NO_DEF eRecipe) => Held?.m_iGet_Recipe = (int)eRecipe;
    /// <summary>
    /// The recipe is stored without an offset, so recipe number 0 stands for none.
    /// </summary>
    public static RECIPE_NO_DEF GET_SAVE_QUEST_AFTER_PRESENT_RECIPE() => (RECIPE_NO_DEF)(Held?.m_iGet_Recipe ?? 0);
    public static void CLR_SAVE_QUEST_AFTER_PRESENT_RECIPE() => Held?.m_iGet_Recipe = 0;

    public static void SET_SAVE_QUEST_AFTER_PRESENT_TOOL(eTOOL_CHG_COLOR_DEF eGet_Tool, int iCol)
    {
        // Tools are stored one higher because 0 means none: tool 0 is kept as 1, and the getter
        // takes the 1 off again.
        Held?.m_iGet_Tool = (int)eGet_Tool + 1;
        Held?.m_iGet_ToolCol = iCol;
    }

    /// <summary>
    /// MAX is the answer for no tool, so callers must compare with it before using the result.
    /// </summary>
    public static eTOOL_CHG_COLOR_DEF GET_SAVE_QUEST_AFTER_PRESENT_TOOL() =>
        Held is { m_iGet_Tool: > 0 } held ? (eTOOL_CHG_COLOR_DEF)(held.m_iGet_Tool - 1) : eTOOL_CHG_COLOR_DEF.MAX;

    /// <summary>
    /// Colour 0 is also the answer when no tool is held, so ask for the tool first.
    /// </summary>
    public static int GET_SAVE_QUEST_AFTER_PRESENT_TOOLCOL() => Held is { m_iGet_Tool: > 0 } held ? held.m_iGet_ToolCol : 0;

    public static void CLR_SAVE_QUEST_AFTER_PRESENT_TOOL()
    {
        if (Held is { m_iGet_Tool: > 0 } held)
            (held.m_iGet_Tool, held.m_iGet_ToolCol) = (0, 0);
    }

    public static void SET_SAVE_QUEST_AFTER_PRESENT_SEAL(SECRET_ITEM_TYPE_SEAL_DEF eSeal) => Held?.m_iGet_Seal = (int)eSeal + 1;
    public static void CLR_SAVE_QUEST_AFTER_PRESENT_SEAL() => Held?.m_iGet_Seal = 0;

    /// <summary>
    /// Follows the tool's scheme: stored one higher, with MAX for none.
    /// </summary>
    public static SECRET_ITEM_TYPE_SEAL_DEF GET_SAVE_QUEST_AFTER_PRESENT_SEAL() =>
        Held is { m_iGet_Seal: > 0 } held ? (SECRET_ITEM_TYPE_SEAL_DEF)(held.m_iGet_Seal - 1) : SECRET_ITEM_TYPE_SEAL_DEF.MAX;

    public static void SET_SAVE_THANQ_COIN_OPEN() => Donations?.m_ucOpenFlg = SAVE_ON;
    public static bool IS_SAVE_THANQ_COIN_OPEN() => Donations?.m_ucOpenFlg == SAVE_ON;

    /// <summary>Whether the first coin has been donated and the feature is still to be introduced.</summary>
    public static bool IS_SAVE_THANQ_COIN_OPEN_START() => !IS_SAVE_THANQ_COIN_OPEN() && GET_SAVE_THANQ_COIN_ALL() > 0;

    public static ulong GET_SAVE_THANQ_COIN_ALL() => Donations?.m_ulSendCoinAll ?? 0;
    public static void CLR_SAVE_THANQ_COIN_ALL() => Donations?.m_ulSendCoinAll = 0;

    public static void ADD_SAVE_THANQ_COIN_ALL(int iAddCoin)
    {
        if (Donations is not { } donations)
            return;
        // This has to come before the addition, while the total still shows that no coin was
        // donated. After CLR_SAVE_THANQ_COIN_ALL the next donation logs a start again.
        if (iAddCoin > 0 && donations.m_ulSendCoinAll == 0)
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_THANKS_COIN, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
        // The 128-bit sum can neither wrap at the top of ulong nor below zero: a total of 3 and -5
        // give -2, which is stored as 0.
        donations.m_ulSendCoinAll = (ulong)Int128.Clamp((Int128)donations.m_ulSendCoinAll + iAddCoin, 0, THANQ_COIN_MAX);
    }

    // The coins that have not been sent to the server yet.
    public static int GET_SAVE_THANQ_COIN_NOW() => Donations?.m_ulSendCoinNow ?? 0;
    public static void CLR_SAVE_THANQ_COIN_NOW() => Donations?.m_ulSendCoinNow = 0;

    public static void ADD_SAVE_THANQ_COIN_NOW(int iAddCoin) =>
        Donations?.m_ulSendCoinNow = Math.Max(AddUpTo(GET_SAVE_THANQ_COIN_NOW(), iAddCoin, THANQ_COIN_SEND_MAX), 0);
}
