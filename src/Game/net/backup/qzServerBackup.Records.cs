/*
 * Writes the lines of text in which changes of the save travel to the server, and reads them back.
 * The makeBackupList methods append to a list that the caller owns; those for a single value go
 * through Add, which puts the fields in order, while the commands lay out their own. getSendList
 * splits a change record and turns its name back into a category. Both directions rest on
 * cat_name, whose order must be that of the category enum.
 */
using System.Globalization;
using Category = Kelu.Game.QZ_BACKUP_CATEGORY;

namespace Kelu.Game;

// A change record is "name,index,type,value". Two kinds of command tell the server that a list of the save has grown.
public static partial class qzServerBackup
{
    /// <summary>By category. Most are the names of the save's own fields.</summary>
    static readonly string[] cat_name =
    [
        "none", "m_iCnt_Request", "m_ucOpen_Array", "m_ucResult_Array", "m_ucBromResult_Array", "m_ucPack_LBR_Array",
        "m_ucResult_Combi_Array", "m_ucBromResult_Combi_Array", "m_iScore", "m_iChaScore02", "m_usRecipeType",
        "m_usRecipeGold", "m_usRecipeMake", "m_usCombiType", "m_usBromGochisou", "m_usBromResultCnt", "m_uiKeluCoin",
        "m_iStampCnt", "m_iYear", "m_cMonth", "m_cDay", "m_cHour", "m_usItemTool", "m_usItemTool_Key", "m_usItemKitchen",
        "m_ucItemTablet", "m_ucKeluIshou_HeadType", "m_ucKeluIshou_HeadCol", "m_ucKeluIshou_BodyType",
        "m_ucKeluIshou_BodyCol", "m_ucKeluIshou_HairCol", "m_ucTool_OpneColorCnt", "m_ucToolKey_OpneColorCnt",
        "m_ucKitchen_OpneColorCnt", "m_ucKeluIshouHead_OpneColorCnt", "m_ucKeluIshouBody_OpneColorCnt",
        "m_ucKeluIshouHair_OpneColorCnt", "m_ucTablet_OpneColorCnt", "m_ucSeal_OpneColorCnt",
        "m_uiEvent_KeluIshou_OpneColorCnt", "m_uiEvent_KitchenTable_OpneColorCnt", "m_uiEvent_KitchenWall_OpneColorCnt",
        "m_uiEvent_KitchenClock_OpneColorCnt", "m_uiEvent_Tablet_OpneColorCnt", "m_uiEvent_Seal_OpneColorCnt",
        "m_uiKeluIshou02_List", "m_uiKeluAcceHeadData_List", "m_uiAcceData_Earring_List", "m_uiAcceData_Neck_List",
        "m_uiAcceData_Ring_List", "m_uiAcceData_Kamikazari_List", "m_sbIsOrder", "m_sbNow", "m_sbQuestClearCnt",
        "m_sSelectRecipeMain", "m_sSelectRecipeSub", "m_bQuestOn_EX", "m_sbQuestCnt_EX", "m_sbIsOrder_EX", "m_sbNow_EX",
        "m_sbQuestClearCnt_EX", "m_sSelectRecipeMain_EX", "m_sSelectRecipeSub_EX", "m_ucClearNormal_Recipe_Array",
        "m_ucClearNormal_Combie_Array", "m_ucClearHard_Recipe_Array", "m_ucClearHard_Combie_Array",
        "m_strInviteFriendsID_Array", "m_strInviteAndInstallFriendsID_Array", "iExp", "bFloor", "bWall", "bTable", "bChair",
        "bFItm", "bWItm", "Fish_iExp", "Fish_iBitOpen", "Fish_listOpen", "Fish_listWeight", "max",
    ];

    /// <summary>
    /// The category's number is the position in cat_name, so a new category needs its name at the
    /// same place; a number past the end throws.
    /// </summary>
    public static string getCategoryName(Category category) => cat_name[(int)category];

    /// <summary>NONE for a name that the game doesn't know.</summary>
    public static Category getCategoryENUM(string name) => (Category)Math.Max(Array.IndexOf(cat_name, name), 0);

    /// <summary>
    /// For the name m_ucOpen_Array, index 3 and value 1, this adds "m_ucOpen_Array,3,ub,1".
    /// </summary>
    public static void makeBackupListByByte(List<string> records, Category category, int index, byte value) =>
        Add(records, category, index, "ub", Digits(value));

    public static void makeBackupListBySbyte(List<string> records, Category category, int index, sbyte value) =>
        Add(records, category, index, "sb", Digits(value));

    /// <summary>
    /// The save walk uses this for all its numbers, so they are tagged "si" whatever width the
    /// save's field has.
    /// </summary>
    public static void makeBackupListByInt(List<string> records, Category category, int index, int value) =>
        Add(records, category, index, "si", Digits(value));

    public static void makeBackupListByUshort(List<string> records, Category category, int index, ushort value) =>
        Add(records, category, index, "us", Digits(value));

    /// <summary>
    /// Values above 2147483647 are written in full, but getSendList reads into an int and returns
    /// false for them.
    /// </summary>
    public static void makeBackupListByUint(List<string> records, Category category, int index, uint value) =>
        Add(records, category, index, "ui", Digits(value));

    /// <summary>
    /// Written as a digit, so that getSendList can read it back as a number.
    /// </summary>
    public static void makeBackupListByBool(List<string> records, Category category, int index, bool value) =>
        Add(records, category, index, "bl", value ? "1" : "0");

    /// <summary>
    /// The text is not escaped. A comma inside it would end the value for getSendList, which takes
    /// only the fourth field.
    /// </summary>
    public static void makeBackupListByString(List<string> records, Category category, int index, string value) =>
        Add(records, category, index, "st", value);

    /// <summary>
    /// The count stands where a change record has its index, and the name comes last, as in
    /// "cmd_add,40,ui,Fish_listOpen".
    /// </summary>
    public static void makeBackupListAddInt(List<string> records, Category category, int count) =>
        records.Add($"cmd_add,{Digits(count)},ui,{getCategoryName(category)}");

    public static void makeBackupListAddString(List<string> records, Category category, int count) =>
        records.Add($"cmd_add,{Digits(count)},st,{getCategoryName(category)}");

    public static void makeBackupListAddIndexInt(List<string> records, Category category, int count, int value) =>
        makeBackupListAddIndexString(records, category, count, Digits(value));

    /// <summary>
    /// The value takes the place of the type tag, as in "cmd_index,5,0,m_iChaScore02" for a count
    /// of 5 and a value of 0.
    /// </summary>
    public static void makeBackupListAddIndexString(List<string> records, Category category, int count, string value) =>
        records.Add($"cmd_index,{Digits(count)},{value},{getCategoryName(category)}");

    /// <summary>
    /// Commands count here as well as changes, one for each line.
    /// </summary>
    public static int getSendListNum(List<string> records) => records.Count;

    /// <summary>
    /// Empties the caller's own list. request puts that same list into its body, so it has to
    /// serialise before it calls this.
    /// </summary>
    public static void ClearBuffer(List<string> records) => records.Clear();

    /// <summary>Takes a record apart again; false for a place without one and for anything that is no change record.</summary>
    public static bool getSendList(
        int position, List<string> records, out Category category, out int index, out string? text, out int number)
    {
        (category, index, text, number) = (Category.NONE, 0, null, 0);
        // The position is checked before the list is read. A record needs at least four fields, of
        // which any further ones are ignored, and a whole number as its index.
        if (!records.HasIndex(position) || records[position].Split(',') is not [var name, var place, var type, var value, ..]
            || !int.TryParse(place, CultureInfo.InvariantCulture, out index))
        {
            qzDebug.Warning($"qzServerBackup: there is no change record {position}");
            return false;
        }

        // An unknown name doesn't fail here; the record comes back with NONE.
        category = getCategoryENUM(name);
        // A number that can't be read gives false without a warning, with category and index
        // already filled in.
        if (type is "sb" or "si" or "bl" or "us" or "ss" or "ub" or "ui")
            return int.TryParse(value, CultureInfo.InvariantCulture, out number);
        // Any other tag, "st" among them, leaves the value as text and number at 0.
        text = value;
        return true;
    }

    static void Add(List<string> records, Category category, int index, string type, string value) =>
        records.Add($"{getCategoryName(category)},{Digits(index)},{type},{value}");

    /// <summary>
    /// A long holds every value of the types passed in, up to the largest uint, and the invariant
    /// culture keeps the device's language out of the digits and the minus sign.
    /// </summary>
    static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);
}
