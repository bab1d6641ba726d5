using System.Collections;
using System.Reflection;
using static Kelu.Game.keluSaveData;
using static Kelu.Game.MENU_ItemStore_OneKindData;
using static Kelu.Game.Menu_Restaurant_Tbl;

namespace Kelu.Tests;

/// <summary>What a player has at one moment.</summary>
sealed class Belongings
{
    /// <summary>The parts of the save from which nothing is ever taken away: what is owned, and what was achieved.</summary>
    static readonly string[] Lasting =
    [
        "m_strRecipeSecret.m_ucOpen_Array", "m_strRecipeSecret.m_ucPack_LBR_Array", "m_strSecretItemData", "m_strDifficulty",
        "m_strDoujyouData.m_ucClearBit", "m_listPieceClear", "m_iScore", "m_strUdedameshiRebornData", "bFloor", "bWall",
        "bTable", "bChair", "bFItm", "bWItm", "iExp", "listOpen", "listWeight",
    ];

    readonly Dictionary<string, long> _lasting;

    Belongings()
    {
        Add("main", qzSaveData.getKeluSAVEdata());
        Add("restaurant", qzSaveData.getKeluSAVEdata_Restaurant());
        Add("farm", qzSaveData.getKeluSAVEdata_HappyFarm());
        _lasting = Save.Where(static entry => Array.Exists(Lasting, entry.Key.Contains)).ToDictionary();
        Coins = GET_SAVE_PLAY_KELUCOIN();
        Fortune = Coins + Wares() + Furniture();
    }

    public static Belongings Now => new();

    /// <summary>Every number of the save, by its path.</summary>
    public Dictionary<string, long> Save { get; } = [];

    public int Coins { get; }

    /// <summary>The coins and the prices of all goods. No purchase changes it.</summary>
    public int Fortune { get; }

    /// <summary>
    /// All that a day or a dish can bring, in sums, since chance decides which ingredients and stickers these are.
    /// </summary>
    public (int Fortune, long Ingredients, long Owned, long Stamps) Gains =>
        (Fortune, SumOf("m_usFoodonCount"), _lasting.Values.Sum(), SumOf("m_iStampCnt"));

    public IEnumerable<string> LostSince(Belongings before) => before._lasting
        .Where(had => had.Value > 0 && Save.GetValueOrDefault(had.Key) < had.Value).Select(Change);

    public IEnumerable<string> ChangedSince(Belongings before) =>
        before.Save.Where(had => Save.GetValueOrDefault(had.Key) != had.Value).Select(Change);

    static int Wares() => (
        from category in Enumerable.Range(0, CategoryCount)
        from tab in Enumerable.Range(0, GetTopTabNum(category))
        from place in Enumerable.Range(0, GetTblMaxNum(category, tab))
        let row = GetStoreKindTblData(category, tab, place)
        from color in Enumerable.Range(0, GetColorNum(row))
        where CheckItemHave(row, color)
        select MENU_ItemStore.GetPrice(row)).Sum();

    static int Furniture() => (
        from shelf in ITEM_BUY_TBL.Index()
        from piece in shelf.Item.Index()
        let category = (Menu_Restaurant_Parts._CATEGORY)(shelf.Index + 1)
        select piece.Item.price * GET_SAVE_RESTAURANT_ITEM(category, piece.Index)).Sum();

    string Change(KeyValuePair<string, long> had) => $"{had.Key} was {had.Value} and is {Save.GetValueOrDefault(had.Key)}";

    long SumOf(string field) => Save.Where(entry => entry.Key.Contains(field)).Sum(static entry => entry.Value);

    void Add(string path, object? value)
    {
        if (value is null or string) return;
        if (value is IConvertible number) Save[path] = Convert.ToInt64(number);
        else if (value is IEnumerable list)
            foreach (var (place, entry) in list.Cast<object?>().Index()) Add($"{path}[{place}]", entry);
        else
            foreach (var field in value.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
                Add($"{path}.{field.Name}", field.GetValue(value));
    }
}
