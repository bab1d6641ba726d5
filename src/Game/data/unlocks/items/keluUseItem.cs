/*
 * Stores the chosen colours of utensils, kitchen and tablet in the current save, and holds the two
 * checks that the costume setters share: IsKnown for a type and HasColour for a colour. The
 * utensils lie in two lists, one for the quests and one for the key utensils; SetTool_Col and
 * GetTool_Col pick the list from the combined enum. Without a save, setters store nothing.
 */
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Game;

/// <summary>
/// The colours and the costume that the player has chosen. A choice that doesn't exist is reported and not stored.
/// This file keeps the utensils, the kitchen and the tablet.
/// </summary>
public static partial class keluUseItem
{
    // The seasons' walls follow the six plain ones.
    public const int HALLOWEEN_NO_WALL = 6;
    public const int CHRISTMAS_NO_WALL = 7;
    public const int NEWYEAR_NO_WALL = 8;
    public const int VALENTINE_NO_WALL = 9;
    public const int SPRING_NO_WALL = 10;
    public const int MOTHERS_DAY_NO_WALL = 11;
    public const int FATHERS_DAY_NO_WALL = 12;
    /// <summary>
    /// GetKitchenBG_Event takes the walls from HALLOWEEN_NO_WALL to this one as an unbroken run in
    /// season order, so a wall added behind it needs a new upper bound there.
    /// </summary>
    public const int SUMMER_FESTIVAL_NO_WALL = 13;

    // The dojo's design, shown in place of the chosen one and never stored.
    public const int DOUJYOU_NO_TABLE = 99;
    public const int DOUJYOU_NO_WALL = 99;
    public const int DOUJYOU_NO_CLOCK = 99;

    static qzSaveData.KELU_SAVE_USEITEM_INFO? Colours => keluSaveData.getKeluSAVEdata()?.m_strUseItemInfo;

    /// <summary>
    /// Checks the type only. The colour goes in as given, cast to sbyte, and ReplaceUnknown is
    /// where utensil colours are held against a range.
    /// </summary>
    public static void SetToolQuest_Col(eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF eType, int iColNo)
    {
        if (IsKnown(eType, eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF.MAX))
            Colours?.m_usItemTool.SetEntry((int)eType, (sbyte)iColNo);
    }

    /// <summary>
    /// Without the parentheses a missing save would skip EntryAt and make the result nullable; with
    /// them EntryAt is called on the null list and gives a plain number.
    /// </summary>
    public static int GetToolQuest_Col(eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF eType) => (Colours?.m_usItemTool).EntryAt((int)eType);

    public static void SetToolKey_Col(eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF eType, int iColNo)
    {
        if (IsKnown(eType, eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF.MAX))
            Colours?.m_usItemTool_Key.SetEntry((int)eType, (sbyte)iColNo);
    }

    public static int GetToolKey_Col(eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF eType) => (Colours?.m_usItemTool_Key).EntryAt((int)eType);

    /// <summary>
    /// Values before _REIZOUKO belong to the quests and the rest to the key utensils. One outside
    /// both, such as MAX, is turned into the target enum's MAX, which IsKnown then refuses.
    /// </summary>
    public static void SetTool_Col(eTOOL_CHG_COLOR_DEF eType, int iColNo)
    {
        if (eType < eTOOL_CHG_COLOR_DEF._REIZOUKO)
            SetToolQuest_Col(getToolQuest(eType), iColNo);
        else
            SetToolKey_Col(getToolKey(eType), iColNo);
    }

    public static int GetTool_Col(eTOOL_CHG_COLOR_DEF eType) =>
        eType < eTOOL_CHG_COLOR_DEF._REIZOUKO ? GetToolQuest_Col(getToolQuest(eType)) : GetToolKey_Col(getToolKey(eType));

    /// <summary>
    /// A plain cast is enough because both enums start with the same six utensils in the same
    /// order.
    /// </summary>
    public static eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF getToolQuest(eTOOL_CHG_COLOR_DEF eType) =>
        eType is >= eTOOL_CHG_COLOR_DEF._FRYPAN and <= eTOOL_CHG_COLOR_DEF._MAT
            ? (eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF)eType
            : eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF.MAX;

    /// <summary>
    /// The key utensils start at 6 in the combined enum and at 0 in their own: _OVEN is 11, and 11
    /// - 6 gives 5.
    /// </summary>
    public static eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF getToolKey(eTOOL_CHG_COLOR_DEF eType) =>
        eType is >= eTOOL_CHG_COLOR_DEF._REIZOUKO and <= eTOOL_CHG_COLOR_DEF._OVEN
            ? (eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF)(eType - eTOOL_CHG_COLOR_DEF._REIZOUKO)
            : eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF.MAX;

    public static void SetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF eType, int iColNo)
    {
        if (IsKnown(eType, eKELU_SAVE_USE_ITEM_KITCHEN_DEF.MAX) && HasColour(SECRET_ITEM_CATEGORY.KITCHEN, (int)eType, iColNo))
            Colours?.m_usItemKitchen.SetEntry((int)eType, (sbyte)iColNo);
    }

    public static int GetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF eType) => (Colours?.m_usItemKitchen).EntryAt((int)eType);

    /// <summary>The season whose design the wall shows.</summary>
    public static EVENT_MODE_DEF GetKitchenBG_Event()
    {
        int wall = GetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL);
        // The distance from the first season wall is the distance from _HALLOWEEN: wall 8 gives
        // the event two places after it. Plain walls 0 to 5 give NONE.
        return wall is >= HALLOWEEN_NO_WALL and <= SUMMER_FESTIVAL_NO_WALL
            ? EVENT_MODE_DEF._HALLOWEEN + (wall - HALLOWEEN_NO_WALL)
            : EVENT_MODE_DEF.NONE;
    }

    public static void SetTablet_Col(int iColNo)
    {
        if (HasColour(SECRET_ITEM_CATEGORY.TABLET, 0, iColNo))
            Colours?.m_ucItemTablet = (byte)iColNo;
    }

    public static int GetTablet_Col() => Colours?.m_ucItemTablet ?? 0;

    /// <summary>
    /// MAX is a defined member too, so Enum.IsDefined alone would let the end marker through as a
    /// type.
    /// </summary>
    static bool IsKnown<T>(T type, T end)
        where T : struct, Enum
    {
        if (Enum.IsDefined(type) && !type.Equals(end))
            return true;

        qzDebug.Report($"not ToolType : {type}");
        return false;
    }

    /// <summary>
    /// Valid colours run from 0 to colours - 1. A refusal is reported here, so callers just skip
    /// the write.
    /// </summary>
    static bool HasColour(SECRET_ITEM_CATEGORY category, int type, int colour)
    {
        int colours = GameSecret_Item.GetSecretFullMaxEx(category, type);
        if (colour >= 0 && colour < colours)
            return true;

        qzDebug.Report($"カラー値がオーバーしています。{colour}[{colours}]");
        return false;
    }
}
