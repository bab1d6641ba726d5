/*
 * Answers how many colours of an item type are open and opens more, for the categories TOOL to
 * SEAL. One number per type is enough there: a count of n means that colours 0 to n - 1 are open.
 * The limits come from GameSecret_ItemTbl through GetItemMax, the counts from the current save
 * through CountsOf. GetSecret reads a count and SetSecret_Direct writes it, and the other methods
 * build on these two.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>
/// Which colours of which items the player has unlocked. This file answers how many colours there are, and keeps the
/// categories whose colours open in order, for which the save holds a count.
/// </summary>
public static partial class GameSecret_Item
{
    const string Unsupported = "サポートしてない番号です。";

    static qzSaveData.KELU_SECRET_ITEM_DATA? Items => keluSaveData.getKeluSAVEdata()?.m_strSecretItemData;

    /// <summary>
    /// Takes the first row that fits both category and type. A pair without a row gives 0, so OrEnd
    /// then answers SECRET_ITEM_END and OpenNextColour refuses.
    /// </summary>
    public static int GetItemMax(SECRET_ITEM_CATEGORY eCategory, int iType)
    {
        foreach (var row in getItemTbl())
        {
            if (row.m_eItemCategory == eCategory && row.m_iItemType == iType)
                return row.m_iGetMax;
        }

        return 0;
    }

    public static int GetSecretFullMax(SECRET_ITEM_CATEGORY eCategory, int iType) => GetItemMax(eCategory, iType);

    /// <summary>
    /// Counts rows, and type 0 of an accessory has a row too: KELU_ACCE_NECK has row 0 and rows 1
    /// to 5, so 6 types.
    /// </summary>
    public static int GetTypeMax(SECRET_ITEM_CATEGORY eItemCategory) =>
        getItemTbl().Count(row => row.m_eItemCategory == eItemCategory);

    /// <summary>The number of types of a category, or -1 if it is none.</summary>
    public static int GetSecretKindNum(SECRET_ITEM_CATEGORY eCategory)
    {
        if (eCategory is > NONE and < MAX)
            return GetTypeMax(eCategory);

        qzDebug.Warning($"{Unsupported}{eCategory}");
        return -1;
    }

    /// <summary>How many colours of the type are open.</summary>
    public static int GetSecret(SECRET_ITEM_CATEGORY eCategory, int iType) => CountsOf(eCategory).EntryAt(iType);

    /// <summary>
    /// Holds because colours open in order: with a count of 3, indexes 0 to 2 are open and 3 is
    /// not.
    /// </summary>
    public static bool IsSecret(SECRET_ITEM_CATEGORY eCategory, int iType, int iColIndex) =>
        iColIndex < GetSecret(eCategory, iType);

    /// <summary>The colour that opens next, or SECRET_ITEM_END.</summary>
    public static int GetSecretMax(SECRET_ITEM_CATEGORY eCategory, int iType) =>
        OrEnd(GetSecret(eCategory, iType), eCategory, iType);

    /// <summary>The same for the season categories too.</summary>
    public static int GetSecretMax_All(SECRET_ITEM_CATEGORY eCategory, int iType) =>
        IsSeasonCategory(eCategory) ? OrEnd(GetSecretMaxBit(eCategory, iType), eCategory, iType) : GetSecretMax(eCategory, iType);

    /// <summary>Opens the next colour.</summary>
    public static void SetSecret(SECRET_ITEM_CATEGORY eCategory, int iType) => OpenNextColour(eCategory, iType);

    /// <summary>
    /// Stores a count, not a colour index, and does not compare it with GetItemMax, so the caller
    /// has to stay within the limit.
    /// </summary>
    public static void SetSecret_Direct(SECRET_ITEM_CATEGORY eCategory, int iType, int iPara) =>
        CountsOf(eCategory).SetEntry(iType, (byte)iPara);

    public static void DelSecret(SECRET_ITEM_CATEGORY eCategory, int iType) => SetSecret_Direct(eCategory, iType, 0);

    public static void SetSecretAllGet(SECRET_ITEM_CATEGORY eCategory)
    {
        foreach (int type in TypesOf(eCategory))
            SetSecret_Direct(eCategory, type, GetItemMax(eCategory, type));
    }

    /// <summary>The open colours of a whole category; with <paramref name="bDefCut"/> only those earned.</summary>
    public static int GetSecretAllGet(SECRET_ITEM_CATEGORY eCategory, bool bDefCut) =>
        TypesOf(eCategory).Sum(type => GetSecret(eCategory, type)) - (bDefCut ? getDefOpenMax(eCategory) : 0);

    /// <summary>Only counted categories can be completed: season items never are, and the rest need no completing.</summary>
    public static bool IsSecret_Complete(SECRET_ITEM_CATEGORY eCategory) =>
        eCategory is >= TOOL and <= SEAL
            ? TypesOf(eCategory).All(type => GetSecretMax(eCategory, type) == SECRET_ITEM_END)
            : !IsSeasonCategory(eCategory);

    static GAME_SECRET_ITEM_TBL[] getItemTbl() => GameSecret_ItemTbl.s_clsGameScretItem_Array;

    /// <summary>
    /// Derives the type numbers from the row count, so the table must number a category's types
    /// from 0 without gaps. The -1 for an invalid category becomes 0, since Enumerable.Range throws
    /// on a negative count.
    /// </summary>
    static IEnumerable<int> TypesOf(SECRET_ITEM_CATEGORY category) =>
        Enumerable.Range(0, Math.Max(GetSecretKindNum(category), 0));

    static bool IsSeasonCategory(SECRET_ITEM_CATEGORY category) =>
        category is >= EVENT_SEASON_KELUISHOU and <= EVENT_SEASON_SEAL;

    /// <summary>
    /// The count is also the index of the next colour: with 2 of 5 open the answer is 2, the third
    /// colour, and with 5 of 5 it is SECRET_ITEM_END.
    /// </summary>
    static int OrEnd(int open, SECRET_ITEM_CATEGORY category, int type) =>
        open < GetItemMax(category, type) ? open : SECRET_ITEM_END;

    static bool OpenNextColour(SECRET_ITEM_CATEGORY category, int type)
    {
        int open = GetSecret(category, type);
        if (open >= GetItemMax(category, type))
        {
            qzDebug.Warning($"GameSecret_Item:取得できません。{type}:{open}");
            return false;
        }

        // Going from 2 to 3 opens the colour with index 2, the old count.
        SetSecret_Direct(category, type, open + 1);
        return true;
    }

    /// <summary>
    /// SetSecret_Direct writes into the list returned here, so it must be the save's own and not a
    /// copy. Other categories warn and get null, as does a missing save.
    /// </summary>
    static List<byte>? CountsOf(SECRET_ITEM_CATEGORY category)
    {
        if (category is < TOOL or > SEAL)
            qzDebug.Warning($"{Unsupported}{category}");

        return category switch
        {
            TOOL => Items?.m_ucTool_OpneColorCnt,
            TOOL_KEY => Items?.m_ucToolKey_OpneColorCnt,
            KITCHEN => Items?.m_ucKitchen_OpneColorCnt,
            KELUISHOU_HEAD => Items?.m_ucKeluIshouHead_OpneColorCnt,
            KELUISHOU_BODY => Items?.m_ucKeluIshouBody_OpneColorCnt,
            KELUISHOU_HAIR => Items?.m_ucKeluIshouHair_OpneColorCnt,
            TABLET => Items?.m_ucTablet_OpneColorCnt,
            SEAL => Items?.m_ucSeal_OpneColorCnt,
            _ => null,
        };
    }

    /// <summary>
    /// Counts for the whole category, not for one type, because GetSecretAllGet takes it off the
    /// sum over the types.
    /// </summary>
    static int getDefOpenMax(SECRET_ITEM_CATEGORY category)
    {
        if (category is < TOOL or > SEAL)
            qzDebug.Error($"{Unsupported}{category}");

        return category switch
        {
            TOOL => DEF_MAX_TOOL,
            TOOL_KEY => DEF_MAX_TOOL_KEY,
            KITCHEN => DEF_MAX_KITCHEN,
            KELUISHOU_HEAD => DEF_MAX_KELUISHOU_HEAD,
            KELUISHOU_BODY => DEF_MAX_KELUISHOU_BODY,
            KELUISHOU_HAIR => DEF_MAX_KELUISHOU_HAIR,
            TABLET => DEF_MAX_TABLET,
            SEAL => DEF_MAX_SEAL,
            _ => 0,
        };
    }
}
