/*
 * Composes the address of each remote script, page and folder as a plain string: a server's root,
 * mostly the product folder, then a version or service folder and a file name. The roots are read
 * from the current settings at every call and nothing is cached, so changed settings show in the
 * next address. The properties build up shared bases, the Get methods add the last parts, and the
 * private helpers at the end hold the patterns that several of them share. No slash is inserted
 * between pieces, so a folder constant has to end in one, and a root has to bring its own.
 */
namespace Kelu.Game;

/// <summary>
/// Where every remote and packaged file lives. The servers' roots are settings (see <see cref="Servers"/>) and empty by default;
/// configuration and bundles come from the packaged folder unless a root called "assets" is set.
/// </summary>
public static class qzServerPath_Def
{
    /// <summary>The product code.</summary>
    public const string SERVER_APL_NAME = "jx00";

    /// <summary>
    /// Raising this folder moves the scripts that are built through Ranking, but not the time
    /// script or the script that clears scores.
    /// </summary>
    public const string RANKING_PHP_VER = "ranking_118/";

    /// <summary>"Azukari" is the transfer of a save to another device.</summary>
    public const string AZUKARI_PHP_VER = "rawData/";

    /// <summary>
    /// Coins and rental share one folder name, so their addresses differ only in root and file:
    /// "jx00/rental/coin.php" against "jx00/rental/get.php".
    /// </summary>
    public const string COINS_PHP_VER = "rental/";
    public const string RENTAL_PHP_VER = "rental/";
    public const string RANKING_PHP_TIME = "pst_ranking/";
    /// <summary>
    /// Gives "jx00/ranking_118/". Product may be declared further down, because constants are
    /// worked out at compile time and have no order of initialisation.
    /// </summary>
    public const string SERVER_APL_RANKING_PHP = Product + RANKING_PHP_VER;
    public const string SERVER_APL_TIME_PHP = Product + RANKING_PHP_TIME;
    public const string SERVER_APL_AZUKARI_PHP = Product + AZUKARI_PHP_VER;
    public const string SERVER_APL_COINS_PHP = Product + COINS_PHP_VER;
    public const string SERVER_APL_RENTAL_PHP = Product + RENTAL_PHP_VER;

    const string Product = SERVER_APL_NAME + "/";

    /// <summary>
    /// The packaged folder steps in only when Find returns null. Configuration, web pages and
    /// bundles all hang on this one root.
    /// </summary>
    public static string SERVER_TOP_ASSETS => Servers.Current.Find("assets") ?? AssetFiles.Folder;
    public static string SERVER_TOP_PUSH => Root("push");
    public static string SERVER_TOP_PNG => Root("pictures");
    public static string CAMVAS_TOP => Root("canvas");
    public static string SERVER_TOP_KELU_MOVIE => Root("movies");
    public static string SERVER_TOP_ZORVELLI_MOVIE => Root("partner-movies");
    public static string SERVER_TOP_DATA => Root("backup");
    public static string SERVER_TOP_RANKING => Root("ranking");
    public static string SERVER_TOP_TIME => Root("time");
    public static string SERVER_TOP_AZUKARI => Root("transfer");
    public static string SERVER_TOP_COINS => Root("coins");
    public static string SERVER_TOP_RENTAL => Root("rental");
    /// <summary>
    /// Without a "live-ranking" root this is the ordinary ranking root, which makes the comparison
    /// in CheckRankingServerUseReal come out true.
    /// </summary>
    public static string SERVER_TOP_RANKING_REAL => Servers.Current.Find("live-ranking") ?? SERVER_TOP_RANKING;

    /// <summary>
    /// The common base of the configuration, store, web, bundle and image addresses; a change here
    /// moves them all together.
    /// </summary>
    public static string SERVER_APL => SERVER_TOP_ASSETS + Product;
    public static string SERVER_INFO => SERVER_APL;
    public static string SERVER_PNG => SERVER_TOP_PNG + Product;
    /// <summary>
    /// Stands on the "test" root instead of the assets root, with "_fenk/jx00/" after it, so
    /// setting "assets" does not affect it.
    /// </summary>
    public static string SERVER_COMMON_JSON_TESKAR_SERVER => Root("test") + "_fenk/" + Product;
    public static string SERVER_STORE_JSON_TESKAR_SERVER => SERVER_COMMON_JSON_TESKAR_SERVER;
    public static string SERVER_COMMON_JSON => SERVER_INFO;
    public static string SERVER_STORE_JSON => SERVER_INFO;
    public static string SERVER_WEB_URL => SERVER_INFO + "webSrc/";
    public static string SERVER_ASSETBUNDLE => SERVER_APL;
    public static string SERVER_FB_IMAGE => SERVER_APL;
    /// <summary>
    /// The product folder is missing from this base, so the backup scripts lie directly in "FB/"
    /// below their root.
    /// </summary>
    public static string SERVER_DATA => SERVER_TOP_DATA + "FB/";

    // Configuration and bundles
    public static string GetServerPath_Version_Json() => SERVER_COMMON_JSON;
    public static string GetServerPath_Version_Json_QeltServer() => SERVER_COMMON_JSON_TESKAR_SERVER;
    public static string GetServerPath_Store_Json() => SERVER_STORE_JSON;
    public static string GetServerPath_Store_Json_QeltServer() => SERVER_STORE_JSON_TESKAR_SERVER;
    public static string GetServerPath_WEB_URL() => SERVER_WEB_URL;
    public static string GetServerPath_InfoTex_Json() => "";
    public static string GetServerPath_AssetBundle() => SERVER_ASSETBUNDLE;
    public static string GetPlatform() => "android/";
    /// <summary>
    /// Adds "jx00/android/" to the assets root; every bundle folder is built on this through
    /// Bundles.
    /// </summary>
    public static string GetServerPath_AssetBundle_Platform() => SERVER_ASSETBUNDLE + GetPlatform();
    public static string GetServerPath_AssetBundle_MG() => Bundles("/");
    public static string GetServerPath_AssetBundle_Title() => Bundles("/_Title/");
    public static string GetServerPath_AssetBundle_Recipe() => Bundles("/_Recipe/");
    public static string GetServerPath_AssetBundle_GameSelect() => Bundles("/_GameSelect/");
    public static string GetServerPath_AssetBundle_Menu() => Bundles("/_Menu/");
    public static string GetServerPath_AssetBundle_SlidePuzzle() => Bundles("/_PicsPuzzle/");
    public static string GetServerPath_AssetBundle_Restaurant() => Bundles("/_Restaurant/");
    /// <summary>
    /// Names the packaged folder directly, so unlike the other bundle paths it stays the same when
    /// an "assets" root is set.
    /// </summary>
    public static string GetServerPath_AssetBundle_Stream() => "file://" + AssetFiles.Folder;
    public static string GetServerPath_FB_Image() => SERVER_FB_IMAGE + "fb_Image/";
    public static string GetServerPath_CanvasGraphic() => CAMVAS_TOP + Product + "webPlayer/img/";
    /// <summary>
    /// A folder name without a root, as is GetMGPath; it is no complete address until it is joined
    /// to one.
    /// </summary>
    public static string GetQzServer() => "qzServer/";
    public static string GetMGPath() => "_Prefab_MG/";

    // Ranking and time
    public static string GetRankingPath() => Ranking("ranking.php");
    public static string GetLastRankingPath() => Ranking("last.php");
    public static string GetScorePath() => Ranking("score.php");
    public static string GetqzIDPath() => Ranking("regist.php");
    public static string GetServerTimePath() => SERVER_TOP_TIME + SERVER_APL_TIME_PHP + "time.php";
    /// <summary>
    /// Lies on the time server's root and in a "ranking/" folder without a version, so it follows
    /// neither the ranking root nor RANKING_PHP_VER.
    /// </summary>
    public static string GetScoreClearPath() => SERVER_TOP_TIME + Product + "ranking/clearScore.php";
    public static bool CheckRankingServerUseReal() => SERVER_TOP_RANKING_REAL == SERVER_TOP_RANKING;

    // Backup and transfer of saves
    public static string GetMergeClearPath() => SERVER_DATA + "clearScore.php";
    public static string GetFacebookBackupPath() => SERVER_DATA + "merge.php";
    public static string GetUserDataRegistPath() => Transfer("regist.php");
    public static string GetUserDataSavePath() => Transfer("save.php");
    public static string GetUserDataLoadPath() => Transfer("load.php");
    public static string GetUserDataStatusPath() => Transfer("status.php");
    public static string GetUserDataRcvPath() => Transfer("rcv.php");
    public static string GetUserDataDonePath() => Transfer("done.php");
    public static string GetUserDataCancelPath() => Transfer("cancel.php");

    // Coins and rental
    public static string GetWorldCoinPath() => SERVER_TOP_COINS + SERVER_APL_COINS_PHP + "coin.php";
    public static string GetAddCoinPath() => SERVER_TOP_COINS + SERVER_APL_COINS_PHP + "add.php";
    public static string GetRecipeStocksPath() => SERVER_TOP_RENTAL + SERVER_APL_RENTAL_PHP + "get.php";
    public static string GetReauestRentakRecipePath() => SERVER_TOP_RENTAL + SERVER_APL_RENTAL_PHP + "request.php";

    // Pictures and videos
    public static string GetPostPath() => SERVER_PNG + "fup.php";
    public static string GetDeletePath() => SERVER_PNG + "fdel.php";
    /// <summary>
    /// The bare root of the pictures, with neither product folder nor script, whereas GetPostPath
    /// and GetDeletePath name scripts under "jx00/".
    /// </summary>
    public static string GetPostPath_Apl() => SERVER_TOP_PNG;
    /// <summary>
    /// The product code is written into the folder and file names here, once in capitals, so
    /// changing SERVER_APL_NAME leaves both movie addresses as they are.
    /// </summary>
    public static string GetKeluMoviePath() => SERVER_TOP_KELU_MOVIE + "Web_JX00_HTML/jx00KeluMovie.html";
    public static string GetZorvelliMoviePath() => SERVER_TOP_ZORVELLI_MOVIE + "Web_JX00_HTML/jx00ZorvelliMovie.html";

    // Push tokens
    public static string GetGMCPath() => Push("FCM", "regist.php");
    public static string GetDeleteGMCPath() => Push("FCM", "delete.php");
    public static string GetMIPath() => Push("MI", "regist.php");
    public static string GetDeleteMIPath() => Push("MI", "delete.php");
    public static string GetAPNsPath() => Push("APNs", "regist.php");
    public static string GetADMPath() => Push("ADM", "regist.php");
    public static string GetDeleteADMPath() => Push("ADM", "delete.php");
    public static string GetCamvasPath() => Push("CAMVAS", "regist.php");

    static string Root(string server) => Servers.Current.Root(server);

    /// <summary>
    /// The version string is followed directly by the folder, so the argument has to begin with a
    /// slash as well as end with one: "/_Title/" gives the platform folder, the version, then
    /// "/_Title/".
    /// </summary>
    static string Bundles(string folder) =>
        GetServerPath_AssetBundle_Platform() + _QZ_SYSINC.KELU_BUNDLE_CRC_VERSION_STR + folder;

    static string Ranking(string file) => SERVER_TOP_RANKING + SERVER_APL_RANKING_PHP + file;

    static string Transfer(string file) => SERVER_TOP_AZUKARI + SERVER_APL_AZUKARI_PHP + file;

    /// <summary>
    /// Push("FCM", "regist.php") gives the push root followed by "GAME01/FCM/DeviceIF/regist.php".
    /// The product code takes no part in it.
    /// </summary>
    static string Push(string service, string file) => $"{SERVER_TOP_PUSH}GAME01/{service}/DeviceIF/{file}";
}
