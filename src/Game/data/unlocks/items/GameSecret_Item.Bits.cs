/*
 * Reads and writes the bit words behind these categories and maps the colour numbers of the
 * customisation screens onto them. Access goes through WordOf, which gives a reference to the word
 * in the save; a change reads the word, alters it and stores it whole. Where there is no such
 * word, the reference is to a spare variable of the caller, so reads give 0 and writes are lost.
 * For colours numbered across both parts, SeasonColoursOf tells where the season's part is kept
 * and where it starts.
 */
using System.Runtime.InteropServices;
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;

namespace Kelu.Game;

// The categories whose colours open in any order, for which the save holds a word with one bit a colour.
public static partial class GameSecret_Item
{
    /// <summary>
    /// The word comes back as an int, so it is negative when bit 31, the last of the 32 season
    /// seals, is set. Bits casts it back before any counting or masking.
    /// </summary>
    public static int GetSecretBit_Direct(SECRET_ITEM_CATEGORY eCategory, int iType)
    {
        uint spare = 0;
        return (int)WordOf(eCategory, iType, ref spare);
    }

    public static void SetSecretBit_Direct(SECRET_ITEM_CATEGORY eCategory, int iType, int iPara)
    {
        uint spare = 0;
        WordOf(eCategory, iType, ref spare) = (uint)iPara;
    }

    public static bool IsSecretBit(SECRET_ITEM_CATEGORY eCategory, int iType, int iColIndex) =>
        qzDataBitCtl.IsDataOneBit(Bits(eCategory, iType), iColIndex);

    public static void SetSecretBit(SECRET_ITEM_CATEGORY eCategory, int iType, int iCol) =>
        SetSecretBit_Direct(eCategory, iType, (int)qzDataBitCtl.SetDataOneBit(Bits(eCategory, iType), iCol));

    public static void DelSecretBit(SECRET_ITEM_CATEGORY eCategory, int iType, int iCol) =>
        SetSecretBit_Direct(eCategory, iType, (int)qzDataBitCtl.ClearDataOneBit(Bits(eCategory, iType), iCol));

    /// <summary>
    /// The OR keeps bits above the type's colours. With 6 colours, 10000001 becomes 10111111, of
    /// which GetSecretMaxBit masks out bit 7 and counts 6.
    /// </summary>
    public static void SetSecretBit_ColAll(SECRET_ITEM_CATEGORY eCategory, int iType) =>
        SetSecretBit_Direct(eCategory, iType, (int)(Bits(eCategory, iType) | AllColours(eCategory, iType)));

    /// <summary>How many colours of the type are open.</summary>
    public static int GetSecretMaxBit(SECRET_ITEM_CATEGORY eCategory, int iType) =>
        BitOperations.PopCount(Bits(eCategory, iType) & AllColours(eCategory, iType));

    /// <summary>The colours of a type as the customisation screens number them: its own, then the seasons'.</summary>
    public static int GetSecretFullMaxEx(SECRET_ITEM_CATEGORY eCategory, int iType) =>
        GetItemMax(eCategory, iType)
        + (SeasonColoursOf(eCategory, iType) is var (category, type, _) ? GetItemMax(category, type) : 0);

    /// <summary>Whether a colour in that numbering is open.</summary>
    public static bool IsSecretEvent(SECRET_ITEM_CATEGORY eCategory, int iType, int iColIndex) =>
        IsSecret_EventPara(eCategory, iType, iColIndex)
            ? IsSecretEventSub(eCategory, iType, iColIndex)
            : IsSecret(eCategory, iType, iColIndex);

    /// <summary>Whether a colour in that numbering is a season's. Season seals are told by their type instead.</summary>
    public static bool IsSecret_EventPara(SECRET_ITEM_CATEGORY eCategory, int iType, int iColIndex)
    {
        if (eCategory is < TOOL or > SEAL)
            qzDebug.Warning($"{Unsupported}{eCategory}");

        // Kitchen colour 7 is a season's, as 7 >= 6, and IsSecretEventSub then reads bit 7 - 6 =
        // 1. Seals need the type, because their season part starts at 0 and the index alone would
        // make every seal a season's.
        return eCategory == SEAL
            ? iType >= SECRET_ITEM_TYPE_SEAL_EVENT
            : SeasonColoursOf(eCategory, iType) is var (_, _, firstColour) && iColIndex >= firstColour;
    }

    /// <summary>Whether a season's colour in that numbering is open.</summary>
    public static bool IsSecretEventSub(SECRET_ITEM_CATEGORY eCategory, int iType, int iColIndex) =>
        SeasonColoursOf(eCategory, iType) is var (category, type, firstColour)
        && IsSecretBit(category, type, iColIndex - firstColour);

    /// <summary>Where the season colours of a counted category are kept, and the number that the first of them has.</summary>
    static (SECRET_ITEM_CATEGORY Category, int Type, int FirstColour)? SeasonColoursOf(
        SECRET_ITEM_CATEGORY category, int type) =>
        category switch
        {
            KITCHEN => (EVENT_SEASON_KITCHEN, type, SECRTE_COLOR_MAX_KITCHEN),
            KELUISHOU_HEAD => (EVENT_SEASON_KELUISHOU, SECRET_ITEM_TYPE_NONE, SECRTE_COLOR_MAX_KELUISHOU_HEAD),
            KELUISHOU_BODY => (EVENT_SEASON_KELUISHOU, SECRET_ITEM_TYPE_NONE, SECRTE_COLOR_MAX_KELUISHOU_BODY),
            TABLET => (EVENT_SEASON_TABLET, SECRET_ITEM_TYPE_NONE, SECRTE_COLOR_MAX_TABLET),
            SEAL => (EVENT_SEASON_SEAL, SECRET_ITEM_TYPE_NONE, 0),
            _ => null,
        };

    static uint Bits(SECRET_ITEM_CATEGORY category, int type) => (uint)GetSecretBit_Direct(category, type);

    /// <summary>
    /// With 6 colours this is 64 - 1 = 63, the six lowest bits. The shift is done on a long, since
    /// an int shifted by 32 is not shifted at all, and 32 colours would then give an empty mask.
    /// </summary>
    static uint AllColours(SECRET_ITEM_CATEGORY category, int type) => (uint)((1L << GetItemMax(category, type)) - 1);

    static void setSecretFullOpen(SECRET_ITEM_CATEGORY category)
    {
        foreach (int type in TypesOf(category))
            SetSecretBit_ColAll(category, type);
    }

    /// <summary>The saved word of a type, or the spare one if there is none.</summary>
    static ref uint WordOf(SECRET_ITEM_CATEGORY category, int type, ref uint spare)
    {
        // The spare comes from the caller, because a reference to a local of this method could not
        // be returned.
        if (Items is not { } items)
            return ref spare;

        // The cast only serves to name the kitchen parts; the list categories use the type as
        // their index. A season kitchen part without a word falls through to the warning.
        switch (category, (KitchenPart)type)
        {
            case (EVENT_SEASON_KELUISHOU, _): return ref items.m_uiEvent_KeluIshou_OpneColorCnt;
            case (EVENT_SEASON_KITCHEN, KitchenPart._TABLE): return ref items.m_uiEvent_KitchenTable_OpneColorCnt;
            case (EVENT_SEASON_KITCHEN, KitchenPart._WALL): return ref items.m_uiEvent_KitchenWall_OpneColorCnt;
            case (EVENT_SEASON_KITCHEN, KitchenPart._CLOCK): return ref items.m_uiEvent_KitchenClock_OpneColorCnt;
            case (EVENT_SEASON_TABLET, _): return ref items.m_uiEvent_Tablet_OpneColorCnt;
            case (EVENT_SEASON_SEAL, _): return ref items.m_uiEvent_Seal_OpneColorCnt;
            case (KELUISHOU_02, _): return ref WordIn(items.m_uiKeluIshou02_List, type, ref spare);
            case (KELUISHOU_ACCEHEAD, _): return ref WordIn(items.m_uiKeluAcceHeadData_List, type, ref spare);
            case (KELU_ACCE_EARRING, _): return ref WordIn(items.m_uiAcceData_Earring_List, type, ref spare);
            case (KELU_ACCE_NECK, _): return ref WordIn(items.m_uiAcceData_Neck_List, type, ref spare);
            case (KELU_ACCE_RING, _): return ref WordIn(items.m_uiAcceData_Ring_List, type, ref spare);
            case (KELU_ACCE_KAMIKAZARI, _): return ref WordIn(items.m_uiAcceData_Kamikazari_List, type, ref spare);
        }

        qzDebug.Warning($"{Unsupported}{category}:{type}");
        return ref spare;
    }

    /// <summary>
    /// AsSpan gives a reference into the list's own array, which the indexer cannot. It must be
    /// used at once, since a list that grows moves to another array. A type outside the list gets
    /// the spare without a warning.
    /// </summary>
    static ref uint WordIn(List<uint>? words, int type, ref uint spare) =>
        ref words.HasIndex(type) ? ref CollectionsMarshal.AsSpan(words)[type] : ref spare;
}
