/*
 * Builds the unlock part of a save and brings older ones up to date. The lists must be there
 * before colours are opened, so MakeSaveBuff has to run before InitSecretItem, and reMakeSaveBuff
 * keeps the same order within its version steps. Lists that exist are left as they are, but
 * opening cannot be repeated without effect: SetSecret opens a further colour at each call, so the
 * first colours are to be handed out once per save.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

// The lists and first colours of a new save, and the ones that an older save lacks.
public static partial class GameSecret_Item
{
    // The word lists are longer than today's types need.
    const int SecondCostumeWords = 16;
    const int HeadAccessoryWords = 15;
    const int AccessoryWords = 17;

    public static void MakeSaveBuff()
    {
        if (Items is not { } items)
            return;

        items.m_ucTool_OpneColorCnt.TopUp(GetTypeMax(TOOL));
        MakeColourLists(items);
        items.m_ucSeal_OpneColorCnt ??= NewCounts(SEAL);
        MakeAccessoryLists(items);
    }

    public static void InitSecretItem()
    {
        OpenFirstColours(TOOL);
        InitSecretItem_1_1_0();
        InitSecretItem_1_2_0();
    }

    public static void InitSecretItem_1_1_0()
    {
        for (var category = TOOL_KEY; category <= TABLET; category++)
            OpenFirstColours(category);
    }

    public static void InitSecretItem_1_2_0() => OpenFirstColours(SEAL);

    /// <summary>Hands out the seals that version 1.3.0 owed for finished extra quests.</summary>
    public static void InitSecretItem_1_3_1()
    {
        int quest = Quest_PatternTbl_Ex.GetSaveNowQuest();
        if (quest < 0)
            return;

        // Quests count from 0. While quest 3 is running, 0 to 2 are finished, so 20 + 2 * 3 = 26
        // seals are due; once it is over, 28. A player with 22 seals and 26 due gets two rewards.
        int finished = Quest_PatternTbl_Ex.GetSaveQuestOn() ? quest : quest + 1;
        int due = SECRTE_SEAL_DEFAULT_MAX + (SECRTE_SEAL_OPEN_MAX * finished);
        for (int seals = GetSecretAllGet(SEAL, false); seals < due && !IsSecret_Complete(SEAL); seals += SECRTE_SEAL_OPEN_MAX)
            SetSecret_Seal();
    }

    /// <summary>Brings the selected save, given here, up from the version that wrote it.</summary>
    public static void reMakeSaveBuff(qzSaveData.KELU_SAVE_DATA strSaveData)
    {
        var items = strSaveData.m_strSecretItemData;
        int version = qzSystem.GetVersion_Int(strSaveData.m_strVersion_Kelu ?? "");
        // The steps add up: a 1.1.5 save gets the seals and the accessories, and one from before
        // 1.1.0 the colour lists as well. The seals owed go to saves of 1.3.0 alone.
        if (version < qzSystem.GetVersion_Int("1.1.0"))
        {
            MakeColourLists(items);
            InitSecretItem_1_1_0();
        }

        if (version < qzSystem.GetVersion_Int("1.2.0"))
        {
            items.m_ucSeal_OpneColorCnt ??= NewCounts(SEAL);
            InitSecretItem_1_2_0();
        }

        if (version == qzSystem.GetVersion_Int("1.3.0"))
            InitSecretItem_1_3_1();
        if (version < qzSystem.GetVersion_Int("1.11.2"))
            MakeAccessoryLists(items);
    }

    static List<byte> NewCounts(SECRET_ITEM_CATEGORY category) => [.. new byte[GetTypeMax(category)]];

    static void MakeColourLists(qzSaveData.KELU_SECRET_ITEM_DATA items)
    {
        items.m_ucToolKey_OpneColorCnt ??= NewCounts(TOOL_KEY);
        items.m_ucKitchen_OpneColorCnt ??= NewCounts(KITCHEN);
        items.m_ucKeluIshouHead_OpneColorCnt ??= NewCounts(KELUISHOU_HEAD);
        items.m_ucKeluIshouBody_OpneColorCnt ??= NewCounts(KELUISHOU_BODY);
        items.m_ucKeluIshouHair_OpneColorCnt ??= NewCounts(KELUISHOU_HAIR);
        items.m_ucTablet_OpneColorCnt ??= NewCounts(TABLET);
    }

    /// <summary>
    /// The lists go into the save data given, but SetSecretBit writes through Items. Both must be
    /// the same save, or the bits land in another one.
    /// </summary>
    static void MakeAccessoryLists(qzSaveData.KELU_SECRET_ITEM_DATA items)
    {
        items.m_uiKeluIshou02_List ??= [.. new uint[SecondCostumeWords]];
        items.m_uiKeluAcceHeadData_List ??= [.. new uint[HeadAccessoryWords]];
        items.m_uiAcceData_Earring_List ??= [.. new uint[AccessoryWords]];
        items.m_uiAcceData_Neck_List ??= [.. new uint[AccessoryWords]];
        items.m_uiAcceData_Ring_List ??= [.. new uint[AccessoryWords]];
        items.m_uiAcceData_Kamikazari_List ??= [.. new uint[AccessoryWords]];

        // Wearing nothing is always a choice.
        for (var category = KELU_ACCE_EARRING; category <= KELU_ACCE_KAMIKAZARI; category++)
            SetSecretBit(category, keluUseItem.USE_ITEM_NO_EQUIP, 0);
    }

    /// <summary>
    /// Deals the colours out over the types in turn: 5 colours over 3 types go to types 0, 1, 2, 0
    /// and 1. With no colours to open, the loop and its division by the number of types are
    /// skipped.
    /// </summary>
    static void OpenFirstColours(SECRET_ITEM_CATEGORY category)
    {
        int types = GetTypeMax(category);
        for (int colour = 0; colour < getDefOpenMax(category); colour++)
            SetSecret(category, colour % types);
    }
}
