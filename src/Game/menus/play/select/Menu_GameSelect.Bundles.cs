using static Kelu.Game.QZ_FILEIO_SERVER_STATE;

namespace Kelu.Game;

// Fetching the bundles of mini-games. Every screen that starts a game does it through here.
public sealed partial class Menu_GameSelect
{
    static QZ_FILE_SERVER_PARA[]? s_strFileServerPara;
    static QZ_FILE_SERVER_DATA?[]? s_clsFileAssetBundleMG_Array;
    static QZ_FILE_SERVER_DATA?[]? s_clsFileAssetBundleItem_Array;

    /// <summary>The steps of the current recipe, without the end marker.</summary>
    internal static IEnumerable<RECIPE_TBL> Steps =>
        (keluRecipeTbl.GetRecipeTbl(keluGameInfo.MG_GET_RECIPENO()) ?? []).TakeWhile(step => step.m_eGameNo != GAME_NO_DEF.NONE);

    /// <summary>Whether the scene was entered from the recipe book, and not after a game.</summary>
    public static bool IsRecipeModel() => _MenuSystem.GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.MN_COMBI;

    /// <summary>Starts fetching the current game; false if it needs no bundle.</summary>
    public static bool LoadMGScene()
    {
        string scene = keluGameInfo.MG_GET_GAMELEVEL() ?? "";
        if (!ComesInBundle(scene)) return false;

        s_clsFileAssetBundleMG_Array = new QZ_FILE_SERVER_DATA?[2];
        qzFileIO_Server.LoadServer(
            [new(scene, scene, QZ_FILEIO_SERVER_TYPE.ASSETBUNDLE_MG), new()], s_clsFileAssetBundleMG_Array);
        return true;
    }

    public static QZ_FILEIO_SERVER_STATE IsLoadMGScene() =>
        s_clsFileAssetBundleMG_Array is { } results ? qzFileIO_Server.IsFileIOServer_End(results) : SUCCESS;

    /// <summary>Hands what was fetched to the scene through which games start.</summary>
    public static void SetLoadMGScene() =>
        qzSceneLoad_Bundle.s_objPrefab_MG = s_clsFileAssetBundleMG_Array?[0]?.m_objAssetBundle_One;

    /// <summary>Starts fetching all games of the current recipe in advance.</summary>
    public static void LoadGameSelect()
    {
        s_strFileServerPara =
        [
            .. Steps.Select(step => keluGameFunc.GetGameFuncTbl(step.m_eGameNo)?.m_strGameLevel ?? "")
                .Where(ComesInBundle)
                .Select(scene => new QZ_FILE_SERVER_PARA(scene, "", QZ_FILEIO_SERVER_TYPE.ASSETBUNDLE_MG)),
            new(),
        ];
        s_clsFileAssetBundleItem_Array = null;
        if (s_strFileServerPara.Length == 1) return;

        s_clsFileAssetBundleItem_Array = new QZ_FILE_SERVER_DATA?[s_strFileServerPara.Length];
        if (keluGameInfo.CHK_MENU_MODE_COMBI())
            qzFileIO_Server_Old.LoadServer(s_strFileServerPara, s_clsFileAssetBundleItem_Array);
        else qzFileIO_Server.LoadServer(s_strFileServerPara, s_clsFileAssetBundleItem_Array);
    }

    public static QZ_FILEIO_SERVER_STATE IsLoadGameSelect_End() => s_clsFileAssetBundleItem_Array switch
    {
        null => SUCCESS,
        var results when keluGameInfo.CHK_MENU_MODE_COMBI() => qzFileIO_Server_Old.IsFileIOServer_End(results),
        var results => qzFileIO_Server.IsFileIOServer_End(results),
    };

    /// <summary>The template of that name among those that were fetched or loaded for this recipe.</summary>
    public static SceneObject? GetLoadGameSelect(string strFileName) => (s_clsFileAssetBundleItem_Array ?? [])
        .Select(result => result is { m_eLoadState: SUCCESS } ? result.m_objAssetBundle_One : null)
        .Concat(s_clsFileData_Array ?? [])
        .FirstOrDefault(template => template?.Name == strFileName);

    static bool ComesInBundle(string scene) => scene != "" && qzFileIO_ServerTbl.Is_UseAssetBundle(scene);

    static void ReleaseBundles()
    {
        qzFileIO_Server.ReleaseFileIOServer(s_clsFileAssetBundleMG_Array);
        qzFileIO_Server.ReleaseFileIOServer(s_clsFileAssetBundleItem_Array);
        s_clsFileAssetBundleMG_Array = s_clsFileAssetBundleItem_Array = null;
    }
}
