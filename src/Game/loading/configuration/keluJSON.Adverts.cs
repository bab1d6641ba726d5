/*
 * Loads the ADS_Info section into the shared record and answers questions about it.
 * SetJSON_ADSInfo has to run before the getters, which only read; it sends each setting through
 * one of the Fill overloads. Getters that take a network or an index go through EntryOf, which
 * warns and falls back instead of throwing.
 */
namespace Kelu.Game;

// The advert settings: one record for the whole run, in which defaults fill what the file leaves open.
public static partial class keluJSON
{
    static readonly KELU_JSON_ADS_INFO s_clsADSInfo = new();
    static readonly int[] s_bData_DefPriority = [0, 1, 2, 3];
    /// <summary>
    /// Entry 0 belongs to network 1. With this table network 3 gets Unset and network 4 gets 2,
    /// while network 5 lies past the end and gets Unset with a warning.
    /// </summary>
    static readonly int[] s_bData_DefPriority_Amazon = [0, 1, Unset, 2];
    static readonly int[] s_bData_DefPriority_Chirashi = [Unset, Unset];
    static readonly int[] s_bData_DefPriority_Chirashi_Amazon = [Unset, Unset];
    static readonly bool[] s_bData_KoukokuTbl = [true];

    public static KELU_JSON_STATE SetJSON_ADSInfo(KELU_JSON_DATA? record)
    {
        bool amazon = qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.AMAZON;
        var section = Section(record, "ADS_Info");
        var settings = s_clsADSInfo;

        // 0 stands for false and any other number for true, so 1, 0, 2 becomes true, false, true.
        Fill(settings.m_list_Frequency, Numbers(section?["Frequency"]).Select(number => number != 0), s_bData_KoukokuTbl);
        Fill(settings.m_cls_Priority, section?["Priority"],
            amazon ? _QZ_SYSINC.KELU_JSON_AD_PRI_STR_011300 : _QZ_SYSINC.KELU_JSON_AD_PRI_STR,
            amazon ? s_bData_DefPriority_Amazon : s_bData_DefPriority);
        Fill(settings.m_cls_Priority_Chirashi, section?["Priority_Chirashi"],
            amazon ? _QZ_SYSINC.KELU_JSON_AD_PRI_CHIRASHI_STR_011300 : _QZ_SYSINC.KELU_JSON_AD_PRI_CHIRASHI_STR,
            amazon ? s_bData_DefPriority_Chirashi_Amazon : s_bData_DefPriority_Chirashi);
        Fill(ref settings.m_iOneDayCoin, FirstNumber(section, "OneDayCoin"), keluGameInfo.OTAMESHI_AD_COIN_DAY_MAX);
        Fill(ref settings.m_iOneDayItemStore, FirstNumber(section, "OneDayItemStore"), keluGameInfo.AD_ONEDAY_ITEMSTORE_MAX);
        // Without the section the fills above have still run with nothing read, so the record is
        // usable even when this answers ERROR.
        return section is null ? KELU_JSON_STATE.ERROR : KELU_JSON_STATE.SUCCESS;
    }

    public static int GetADS_Priority(eAdNet eNet) => PriorityOf((int)eNet, s_clsADSInfo.m_cls_Priority);

    public static int GetADS_Priority_Chirashi(eAdNetPIC eNet) => PriorityOf((int)eNet, s_clsADSInfo.m_cls_Priority_Chirashi);

    public static int GetADS_FrequencyTblMax() => s_clsADSInfo.m_list_Frequency.Count;

    public static bool GetADS_Frequency(int index) => EntryOf(s_clsADSInfo.m_list_Frequency, index, false);

    public static int GetADS_OneDayCoin() => s_clsADSInfo.m_iOneDayCoin;

    public static int GetADS_OneDayItemStore() => s_clsADSInfo.m_iOneDayItemStore;

    static void Fill(KELU_JSON_ADS_PRIORITY priority, JsonTree? lists, string suffix, int[] defaults)
    {
        Fill(priority.m_list_Adult, Numbers(lists?["Adult" + suffix]), defaults);
        Fill(priority.m_list_Child, Numbers(lists?["Child" + suffix]), defaults);
    }

    static void Fill<T>(List<T> list, IEnumerable<T> read, T[] defaults)
    {
        list.AddRange(read);
        if (list.Count == 0) list.AddRange(defaults);
    }

    /// <summary>
    /// A missing number leaves the cap as it was. A cap that is Unset after that, even by the
    /// file's own value, takes the default.
    /// </summary>
    static void Fill(ref int cap, int? read, int otherwise)
    {
        cap = read ?? cap;
        if (cap == Unset) cap = otherwise;
    }

    static int PriorityOf(int network, KELU_JSON_ADS_PRIORITY priority)
    {
        if (network < 1)
        {
            qzDebug.Error($"keluJSON : {network} is no advert network.");
            return Unset;
        }

        // The age is read at each query, so the answer can move between the two lists without
        // loading anew.
        bool child = _MenuSystem.GET_MM_AGE() < _MenuSystem.AGE_KOUKOKU_OFF;
        return EntryOf(child ? priority.m_list_Child : priority.m_list_Adult, network - 1, Unset);
    }

    static T EntryOf<T>(List<T> list, int index, T otherwise)
    {
        // The cast turns a negative index into a huge number, -1 into 4294967295, so one test
        // covers both ends.
        if ((uint)index < list.Count) return list[index];
        qzDebug.Warning($"keluJSON : the advert settings have no entry {index}.");
        return otherwise;
    }
}
