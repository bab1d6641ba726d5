namespace Kelu.Game;

/// <summary>The result of one request to a URL loader. It belongs to the caller, and outlives the loader.</summary>
public sealed class QZ_FILE_SERVER_DATA
{
    public QZ_FILEIO_SERVER_STATE m_eLoadState;
    public JsonTree? m_clsJSONObject;
    public Texture? m_texData;
    public string? m_strText;

    /// <summary>The template taken out of a bundle. It stays null for a scene, which is loaded by its name.</summary>
    public SceneObject? m_objAssetBundle_One;

    public bool m_bCancel;
    public bool m_bSkip_TimeOut;
    public bool m_bTimeOut;

    /// <summary>Seconds from the start of the request to the end of its download.</summary>
    public float m_fLoadTime;

    /// <summary>
    /// Keeps what arrived. For an object that is asked for by name it returns what the bundle has under that name.
    /// </summary>
    internal BundleItem? TakeOver(QZ_FILE_SERVER_PARA request, WebRequest reply)
    {
        if (request.IsBundle && !string.IsNullOrEmpty(request.m_strFileName_One))
            return reply.Bundle!.Take(request.m_strFileName_One);

        if (request.IsBundle) m_objAssetBundle_One = reply.Bundle!.Main;
        else if (request.m_eType == QZ_FILEIO_SERVER_TYPE.JSON) m_clsJSONObject = JsonTree.Parse(reply.Text!);
        else if (request.m_eType == QZ_FILEIO_SERVER_TYPE.TEXTURE) m_texData = reply.Texture;
        else m_strText = reply.Text;
        return null;
    }

    /// <summary>Fills the array with new results, of which the first <paramref name="loading"/> are under way.</summary>
    internal static void Renew(QZ_FILE_SERVER_DATA?[] results, int loading)
    {
        for (int i = 0; i < results.Length; i++)
            results[i] = new() { m_eLoadState = i < loading ? QZ_FILEIO_SERVER_STATE.LOAD : QZ_FILEIO_SERVER_STATE.NONE };
    }

    internal static bool Any(QZ_FILE_SERVER_DATA?[]? results, QZ_FILEIO_SERVER_STATE state)
    {
        foreach (var result in results ?? [])
            if (result?.m_eLoadState == state) return true;
        return false;
    }

    internal static QZ_FILEIO_SERVER_STATE StateAt(QZ_FILE_SERVER_DATA?[] results, int index)
    {
        if ((uint)index < results.Length) return results[index]?.m_eLoadState ?? QZ_FILEIO_SERVER_STATE.NONE;
        qzDebug.Warning($"配列値がオーバーしています。{results.Length}:{index}");
        return QZ_FILEIO_SERVER_STATE.ERROR;
    }
}
