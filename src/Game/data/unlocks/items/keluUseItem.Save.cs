/*
 * Prepares the lists in which keluUseItem stores the player's choices, and repairs choices that
 * don't exist. MakeSaveBuff works on the current save, while reMakeSaveBuff takes an older one and
 * adds what its version lacks. ReplaceUnknown goes through the getters and setters of the other
 * parts, so it acts on the current save and not on one handed to it.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;
using Head = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// The lists of a new save, and the ones that an older save lacks.
public static partial class keluUseItem
{
    public static void MakeSaveBuff()
    {
        if (keluSaveData.getKeluSAVEdata() is not { } save)
            return;

        save.m_strUseItemInfo.m_usItemTool.TopUp((int)eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF.MAX);
        makeSaveBuff_ToolKey(save);
        makeSaveBuff_Kitchen(save);
        makeSaveBuff_KeluIshou(save);
        makeSaveBuff_KeluIshouAcce(save);
    }

    /// <summary>
    /// The two checks stand apart, so a save below both versions goes through all four steps, and
    /// one between them gets only the accessories.
    /// </summary>
    public static void reMakeSaveBuff(qzSaveData.KELU_SAVE_DATA save)
    {
        int version = qzSystem.GetVersion_Int(save.m_strVersion_Kelu ?? "");
        if (version < qzSystem.GetVersion_Int("1.1.0"))
        {
            makeSaveBuff_ToolKey(save);
            makeSaveBuff_Kitchen(save);
            makeSaveBuff_KeluIshou(save);
        }

        if (version < qzSystem.GetVersion_Int("1.11.2"))
            makeSaveBuff_KeluIshouAcce(save);
    }

    /// <summary>
    /// Fills the list only when it is null, so colours already chosen survive a second call. The
    /// new list holds 6 zeros, one per key utensil.
    /// </summary>
    public static void makeSaveBuff_ToolKey(qzSaveData.KELU_SAVE_DATA save) =>
        save.m_strUseItemInfo.m_usItemTool_Key ??= [.. new sbyte[(int)eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF.MAX]];

    public static void makeSaveBuff_Kitchen(qzSaveData.KELU_SAVE_DATA save) =>
        save.m_strUseItemInfo.m_usItemKitchen ??= [.. new sbyte[(int)eKELU_SAVE_USE_ITEM_KITCHEN_DEF.MAX]];

    public static void makeSaveBuff_KeluIshou(qzSaveData.KELU_SAVE_DATA save) => save.m_strUseItemInfo_KeluIshou ??= new();

    public static void makeSaveBuff_KeluIshouAcce(qzSaveData.KELU_SAVE_DATA save)
    {
        // Creates the costume block if needed, since reMakeSaveBuff can come here without having
        // called makeSaveBuff_KeluIshou.
        var worn = (save.m_strUseItemInfo_KeluIshou ??= new()).m_uiKeluIshou_Acce_Array;
        if (worn.Count == 0)
            worn.TopUp((int)eKELU_SAVE_USE_ITEM_ACCE_CATEGORY.MAX);
    }

    /// <summary>A damaged save may name things that don't exist. The first of their kind take their places.</summary>
    public static void ReplaceUnknown()
    {
        for (var tool = eTOOL_CHG_COLOR_DEF._FRYPAN; tool < eTOOL_CHG_COLOR_DEF.MAX; tool++)
        {
            // Tests the range itself, because SetTool_Col checks the type but not the colour.
            if (GetTool_Col(tool) is < 0 or >= ToolColorTbl.c_iHaveColorMax)
                SetTool_Col(tool, 0);
        }

        for (var part = KitchenPart._TABLE; part < KitchenPart.MAX; part++)
        {
            if (!HasColour(KITCHEN, (int)part, GetKitchen_Col(part)))
                SetKitchen_Col(part, 0);
        }

        for (var slot = Slot._EARRING; slot < Slot.MAX; slot++)
        {
            GetKeluIshouAcce(slot, out int type, out int colour);
            // The setter checks the replacement as well, so the empty slot is stored only if type
            // 0 of the category has at least one colour.
            if (!HasColour(chgUseItemToSecret_Acce(slot), type, colour))
                SetKeluIshouAcce(slot, USE_ITEM_NO_EQUIP, 0);
        }

        if (!HasColour(TABLET, 0, GetTablet_Col()))
            SetTablet_Col(0);
        if (!HasColour(KELUISHOU_HAIR, 0, GetKeluIshouHair_Col()))
            SetKeluIshouHair_Col(0);

        // The wardrobe numbers the seasons' hats like colours of the hoods, which no hood comes in.
        var head = GetKeluIshouHead_Type();
        // Here default is _ZUKIN01, the first head piece. Type and colour are reset together, as
        // the old colour may not exist for the new type.
        if (!IsKnown(head, Head.MAX)
            || (head.IsHood && GetKeluIshouHead_Col() >= GameSecret_Item.SECRTE_COLOR_MAX_KELUISHOU_HEAD))
            SetKeluIshouHead(default, 0);
        // A body piece is valid only as a pair that keluControlTbl knows, so type and colour are
        // looked up together.
        if (keluControlTbl.GetKeluTbl(GetKeluIshouBody_Type(), GetKeluIshouBody_Col()) == null)
            SetKeluIshouBody(default, 0);
    }

    /// <summary>Does nothing: the zeros of a new save are the first choices already.</summary>
    public static void initKeluSaveUseItemInfo()
    {
    }
}
