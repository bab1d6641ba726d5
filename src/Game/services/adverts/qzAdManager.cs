/*
 * Offers the static calls through which the game shows adverts, all working on the one instance
 * that Init creates. Show only records the request and sets state; OnUpdate then has m_ObjAdMob do
 * the work in later frames, and GetAdState reads the outcome from m_bIsClose, m_bCloseForce and
 * the reward count. GiveUp ends a show early. The rank tables are static and are filled again from
 * keluJSON before each show, reload or query of readiness.
 */
namespace Kelu.Game;

/// <summary>
/// Keeps one rewarded video and one picture advert loaded, and shows them. Callers ask <see cref="IsAbleToShow"/>, call
/// <see cref="Show"/> and poll <see cref="GetAdState"/>. It exists only once the player's age is known.
/// </summary>
public sealed partial class qzAdManager : Component
{
    public enum eManagerID { APP_LOVIN, AD_COLONY, ENGIX_ADS, XIAOMI, AMAZON, FACEBOOK, ADMOB, INMOBI, CHART_BOOST, MAX }

    internal const string TemplatePath = _Qv_Folder.NATIVE + "AdManager";

    const float m_fMasterVolume = 1;

    /// <summary>The networks of videos and of pictures, by rank.</summary>
    public static readonly int[] m_iPriority = new int[(int)eAdNet.MAX], m_iPriorityPIC = new int[(int)eAdNetPIC.MAX];

    public static qzAdManager? instance;

    public SceneObject?[] m_Managers = new SceneObject?[(int)eManagerID.MAX];
    public qzAdMobManager m_ObjAdMob = null!;
    public bool m_bUseAppLovin, m_bUseAdColony, m_bUseEngixAds, m_bUseVungle;
    public bool m_bUseAmazonAds, m_bUseFacebookAds, m_bUseInMobi, m_bUseChartBoost;

    /// <summary>
    /// m_bIsClose is false from an accepted Show until the advert ends. m_bCloseForce marks an end
    /// by GiveUp and lasts until the next Show that finds a network.
    /// </summary>
    bool m_bCloseForce, m_bIsClose;

    public static SceneObject LoadPrefab() => qzFileIO.Load<SceneObject>(TemplatePath)!;

    public static void Init(SceneObject? atObj, SceneObject? template = null)
    {
        if (_MenuSystem.GET_MM_AGE() == 0 || instance != null) return;

        // Must be set before ChangeAge, which finds the manager through it.
        instance = (template ?? LoadPrefab()).Copy(atObj).Get<qzAdManager>()!;
        GetAdsPriority();
        ChangeAge();
        // Nothing is being shown yet; with false, GetAdState would report RUNNING and the timeout
        // would start to count.
        instance.m_bIsClose = true;
        instance.m_ObjAdMob = instance.m_Managers[(int)eManagerID.ADMOB]!.Copy(instance.Object).Get<qzAdMobManager>()!;
    }

    public static void ChangeAge()
    {
        if (Required() is not { } manager) return;
        bool isAdult = !keluGameInfo.IsKoukoku_Child();
        manager.m_bUseAppLovin = manager.m_bUseAdColony = isAdult;
        manager.m_bUseEngixAds |= isAdult;
    }

    public static void Load() => Required()?.Reload();

    public static void Show(eAdType type)
    {
        if (Required() is not { } manager) return;
        // A reward left from the last video would otherwise make this one DONE, even if it is
        // broken off.
        ClrRewardCount();
        // Without a network the show counts as closed at once and state is not touched, so a video
        // polls as CLOSE. With one, RUNNING is reported even before the first step is taken.
        manager.m_bIsClose = !qzSnsIF.isNetOn();
        if (manager.m_bIsClose) return;

        GetAdsPriority();
        (manager.m_bCloseForce, manager._secondsShown) = (false, 0);
        manager.state = type == eAdType.MOVIE ? Step.ShowVideo : Step.ShowPicture;
    }

    /// <summary>Asking for an advert that is not loaded starts the loading again.</summary>
    public static bool IsAbleToShow(eAdType type)
    {
        if (instance == null || !qzSnsIF.isNetOn() || keluGameInfo.GetSaveOtameshi_Ad_Off()) return false;
        GetAdsPriority();
        if (GetLoadState(type) == eAdLoadState.DONE) return true;
        // Only while nothing is shown: leaving a watching step would mean that the advert's end
        // goes unnoticed. Repeated calls do no harm, as a request that is LOADING or DONE isn't
        // made again.
        if (instance.m_bIsClose) instance.state = Step.Reload;
        return false;
    }

    public static eAdState GetAdState(eAdType type)
    {
        if (Required() is not { } manager) return eAdState.NONE;
        // Tested first, because GetReward is true for a picture and would turn an abandoned one
        // into DONE.
        if (manager.m_bCloseForce)
        {
            SoundON();
            return eAdState.CLOSE;
        }

        // A video watched to its end has a count of 1 and gives DONE; one broken off has 0 and
        // gives CLOSE.
        return !manager.m_bIsClose ? eAdState.RUNNING : GetReward(type) ? eAdState.DONE : eAdState.CLOSE;
    }

    /// <summary>Only a video has to be watched to its end.</summary>
    public static bool GetReward(eAdType type) => instance != null && (type != eAdType.MOVIE || GetRewardCount() != 0);

    public static eAdLoadState GetLoadState(eAdType type) => instance?.m_ObjAdMob.GetLoadState(type) ?? eAdLoadState.NONE;

    /// <summary>The player, or the game, waits no longer for an advert to end. It earns nothing.</summary>
    public static void GiveUp()
    {
        // The pattern fails for a missing instance as well as for a closed advert, so a late or
        // second call changes nothing.
        if (instance is not { m_bIsClose: false } manager) return;
        // Makes the network's later answer void, so that it can't add a reward after the advert
        // was given up.
        manager.m_ObjAdMob.Abandon();
        manager.m_bCloseForce = manager.m_bIsClose = true;
        SoundON();
    }

    public static bool IsClose() => Required()?.m_bIsClose ?? false;

    public static int GetRewardCount() => instance?.m_ObjAdMob.GetRewardCount() ?? 0;

    public static void ClrRewardCount() => instance?.m_ObjAdMob.ClrRewardCount();

    public static void SetUseAppLovin(bool use) => instance?.m_bUseAppLovin = use;
    public static bool GetUseAppLovin() => instance?.m_bUseAppLovin ?? false;

    public static void SetUseAdColony(bool use) => instance?.m_bUseAdColony = use;
    public static bool GetUseAdColony() => instance?.m_bUseAdColony ?? false;

    public static void SetUseEngixAds(bool use) => instance?.m_bUseEngixAds = use;
    public static bool GetUseEngixAds() => instance?.m_bUseEngixAds ?? false;

    public static void SetUseAmazonAds(bool use) => instance?.m_bUseAmazonAds = use;
    public static bool GetUseAmazonAds() => instance?.m_bUseAmazonAds ?? false;

    public static void SoundON() => SoundManager.SetMasterVolume(m_fMasterVolume);

    public static void SoundOFF() => SoundManager.SetMasterVolume(0);

    public static string GetStateString() => "";

    /// <summary>
    /// Warns and returns null before Init has created the manager; callers must handle the null.
    /// </summary>
    static qzAdManager? Required()
    {
        if (instance == null) qzDebug.Warning("qzAdManager.Init() is not called");
        return instance;
    }

    static void GetAdsPriority()
    {
        Rank(m_iPriority, static network => keluJSON.GetADS_Priority((eAdNet)network));
        Rank(m_iPriorityPIC, static network => keluJSON.GetADS_Priority_Chirashi((eAdNetPIC)network));
    }

    /// <summary>
    /// Turns a rank for each network into a table with the rank as index. If network 3 has rank 1,
    /// networks[1] becomes 3. Of two networks with one rank, the higher number stays.
    /// </summary>
    static void Rank(int[] networks, Func<int, int> rankOf)
    {
        Array.Clear(networks);
        // Starts at 1 because 0 in the table stands for an empty place.
        for (int network = 1; network < networks.Length; network++)
        {
            int rank = rankOf(network);
            // As uint a negative rank becomes huge, so one comparison rejects both ends: -1 turns
            // into 4294967295.
            if ((uint)rank < networks.Length) networks[rank] = network;
        }
    }
}
