namespace Kelu.Game;

/// <summary>
/// The one way to packaged resources and to scene loads. A missing resource is null, without a word in the log.
/// </summary>
public static class qzFileIO
{
    public const int QZ_BIT_FILETYPE_NONE = 0;

    /// <summary>A file that depends on the language.</summary>
    public const int QZ_BIT_FILETYPE_LANG = 1;

    public const int QZ_BIT_MEMTYPE_DEF = 0;

    public static object? Load(string path) => Load(path, typeof(object));

    public static object? Load(string path, Type type, bool log = false) => Resources.Load(path, type);

    public static T? Load<T>(string path) where T : class => Resources.Load<T>(path);

    /// <summary>The template that is asked for; <see cref="LoadObjectOne{T}"/> gives other kinds of resource.</summary>
    public static SceneObject? LoadObjectOne(QZ_FILE_PARA request) => LoadObjectOne<SceneObject>(request);

    public static T? LoadObjectOne<T>(QZ_FILE_PARA request) where T : class => Load<T>(request.FileName);

    /// <summary>Loads each request before the end marker into the same place of <paramref name="results"/>.</summary>
    public static void LoadObject<T>(QZ_FILE_PARA[] requests, T?[] results) where T : class
    {
        for (int i = 0, count = QZ_FILE_PARA.Count(requests); i < count; i++) results[i] = LoadObjectOne<T>(requests[i]);
    }

    public static Sprite? LoadObjectOne_Sprite(QZ_FILE_PARA request) => LoadObjectOne<Sprite>(request);

    public static void LoadObject_Sprite(QZ_FILE_PARA[] requests, Sprite?[] results) => LoadObject(requests, results);

    public static void ReleaseObject<T>(T?[] results) where T : class => Array.Clear(results);

    /// <summary>Gives null, for the caller to assign to the reference that it drops.</summary>
    public static T? Release<T>(T? resource) where T : class => null;

    public static void UnloadUnusedAssets() => Resources.Forget();

    /// <summary>Starts loading a scene, which then waits for <see cref="SetLoadLevelAsync_Change"/>.</summary>
    public static SceneLoad? LoadLevelAsync(string sceneName)
    {
        var load = qzSceneManager.LoadSceneAsync(sceneName);
        qzSceneManager.SetAllowSceneActivation(load, false);
        return load;
    }

    /// <summary>Starts a mini-game through the scene that can take it from a bundle.</summary>
    public static SceneLoad? LoadLevelAsync_Server(string sceneName)
    {
        if (_QZ_SYSINC._SERVER_LOAD)
        {
            qzSceneLoad_Bundle.s_strFileName = sceneName;
            sceneName = qzSceneLoad_Bundle.SceneName;
        }

        return LoadLevelAsync(sceneName);
    }

    /// <summary>Whether the scene is ready to take over.</summary>
    public static bool IsLoadLevelAsync_End(SceneLoad? load) => load is null || load.Progress >= SceneLoad.ReadyProgress;

    public static bool SetLoadLevelAsync_Change(SceneLoad? load) => qzSceneManager.SetAllowSceneActivation(load, true);

    /// <summary>Whether the scene has taken over.</summary>
    public static bool IsLoadLevelAsync_ChangeEnd(SceneLoad? load) => load is null || load.IsDone;

    public static SceneLoad? LoadLevelAdditiveAsync(string sceneName) => qzSceneManager.LoadSceneAdditiveAsync(sceneName);

    public static bool IsLoadLevelAdditiveAsync_End(SceneLoad? load) => load is null || load.IsDone;
}
