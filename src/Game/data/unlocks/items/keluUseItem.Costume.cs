/*
 * Reads and changes what Kelu wears, straight in the costume block of the current save. Without a
 * save or a costume block the head, body and hair getters answer 0 and the setters store nothing.
 * Setters that take a colour first ask HasColour whether the type comes in it. An accessory slot
 * holds type and colour packed into one number, which SetKeluIshouAcce makes and GetKeluIshouAcce
 * takes apart.
 */
using Body = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using Head = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// Kelu's costume (ishou): head piece, body piece, hair and accessories.
public static partial class keluUseItem
{
    /// <summary>The accessory type of an empty slot.</summary>
    public const int USE_ITEM_NO_EQUIP = 0;

    static qzSaveData.KELU_SAVE_USEITEM_INFO_KELUISHOU? Costume =>
        keluSaveData.getKeluSAVEdata()?.m_strUseItemInfo_KeluIshou;

    public static Head GetKeluIshouHead_Type() => (Head)(Costume?.m_ucKeluIshou_HeadType ?? 0);
    public static int GetKeluIshouHead_Col() => Costume?.m_ucKeluIshou_HeadCol ?? 0;
    /// <summary>
    /// Passes the current type along, so the colour is checked against the piece that Kelu wears
    /// now.
    /// </summary>
    public static void SetKeluIshouHead_Col(int iColNo) => SetKeluIshouHead(GetKeluIshouHead_Type(), iColNo);

    /// <summary>
    /// Leaves the stored colour as it is and does not check it against the new type;
    /// SetKeluIshouHead changes both together.
    /// </summary>
    public static void SetKeluIshouHead_Type(Head eType)
    {
        if (IsKnown(eType, Head.MAX))
            Costume?.m_ucKeluIshou_HeadType = (byte)eType;
    }

    /// <summary>
    /// Both checks come before the first write, so a refused choice leaves the old type and colour
    /// in place as a pair.
    /// </summary>
    public static void SetKeluIshouHead(Head eType, int iColNo)
    {
        if (!IsKnown(eType, Head.MAX) || !HasColour(SECRET_ITEM_CATEGORY.KELUISHOU_HEAD, (int)eType, iColNo))
            return;

        Costume?.m_ucKeluIshou_HeadType = (byte)eType;
        Costume?.m_ucKeluIshou_HeadCol = (byte)iColNo;
    }

    public static Body GetKeluIshouBody_Type() => (Body)(Costume?.m_ucKeluIshou_BodyType ?? 0);
    public static int GetKeluIshouBody_Col() => Costume?.m_ucKeluIshou_BodyCol ?? 0;
    public static void SetKeluIshouBody_Col(int iColNo) => SetKeluIshouBody(GetKeluIshouBody_Type(), iColNo);

    public static void SetKeluIshouBody_Type(Body eType)
    {
        if (IsKnown(eType, Body.MAX))
            Costume?.m_ucKeluIshou_BodyType = (byte)eType;
    }

    public static void SetKeluIshouBody(Body eType, int iColNo)
    {
        if (!IsKnown(eType, Body.MAX) || !HasColour(SECRET_ITEM_CATEGORY.KELUISHOU_BODY, (int)eType, iColNo))
            return;

        Costume?.m_ucKeluIshou_BodyType = (byte)eType;
        Costume?.m_ucKeluIshou_BodyCol = (byte)iColNo;
    }

    public static int GetKeluIshouHair_Col() => Costume?.m_ucKeluIshou_HairCol ?? 0;

    public static void SetKeluIshouHair_Col(int iColNo)
    {
        if (HasColour(SECRET_ITEM_CATEGORY.KELUISHOU_HAIR, 0, iColNo))
            Costume?.m_ucKeluIshou_HairCol = (byte)iColNo;
    }

    /// <summary>Kelu wears her first kerchief and apron, in whatever colours, and her own hair colour.</summary>
    public static bool IsDefKeluIshou() =>
        GetKeluIshouHead_Type() == Head._ZUKIN01 && GetKeluIshouBody_Type() == Body._APRON01 && GetKeluIshouHair_Col() == 0;

    /// <summary>
    /// Adds the slot number to the first accessory category, so both enums must keep the same
    /// order: _RING is 2, and KELU_ACCE_EARRING + 2 is KELU_ACCE_RING. Another value gives MAX,
    /// which has no rows in the table.
    /// </summary>
    public static SECRET_ITEM_CATEGORY chgUseItemToSecret_Acce(Slot eCategory)
    {
        if (eCategory is >= Slot._EARRING and < Slot.MAX)
            return SECRET_ITEM_CATEGORY.KELU_ACCE_EARRING + (int)eCategory;

        qzDebug.Warning($"サポートしてません。{eCategory}");
        return SECRET_ITEM_CATEGORY.MAX;
    }

    public static int GetKeluIshouAcceTypeMax(Slot eCategory) => GameSecret_Item.GetTypeMax(chgUseItemToSecret_Acce(eCategory));

    public static int GetKeluIshouAcceColMax(Slot eCategory, int iType) =>
        GameSecret_Item.GetSecretFullMaxEx(chgUseItemToSecret_Acce(eCategory), iType);

    public static void SetKeluIshouAcce(Slot eCategory, int iType, int iColNo)
    {
        // Type and colour share one number. If SECRET_ITEM_COL_BIT_MAX were 10, type 3 in colour 4
        // would be 34. The colour must stay below that constant, or DivRem in GetKeluIshouAcce
        // would read back another type.
        uint worn = (uint)((iType * GameSecret_Item.SECRET_ITEM_COL_BIT_MAX) + iColNo);

        // A type that doesn't exist has no colours.
        if (IsKnown(eCategory, Slot.MAX) && HasColour(chgUseItemToSecret_Acce(eCategory), iType, iColNo))
            Costume?.m_uiKeluIshou_Acce_Array.SetEntry((int)eCategory, worn);
    }

    public static bool GetKeluIshouAcce(Slot eCategory, out int iType_Ret, out int iCol_Ret)
    {
        bool known = IsKnown(eCategory, Slot.MAX);
        // The parentheses end the null-conditional chain, so EntryAt is called for a missing list
        // too. An unknown slot reads as 0, which splits into USE_ITEM_NO_EQUIP and colour 0.
        int worn = known ? (int)(Costume?.m_uiKeluIshou_Acce_Array).EntryAt((int)eCategory) : 0;
        (iType_Ret, iCol_Ret) = Math.DivRem(worn, GameSecret_Item.SECRET_ITEM_COL_BIT_MAX);
        return known;
    }
}
