using static Kelu.Game.QZ_FILEIO_SERVER_TYPE;

namespace Kelu.Game;

/// <summary>A request to a URL loader. In an array of them, one without a name marks the end.</summary>
public sealed class QZ_FILE_SERVER_PARA
{
    /// <summary>The address; for a bundle its path without the extension; for a mini-game the name of its scene.</summary>
    public string m_strFileName = "";

    /// <summary>The template to take out of a bundle; empty for its main object.</summary>
    public string m_strFileName_One = "";

    public QZ_FILEIO_SERVER_TYPE m_eType;
    public WebForm? m_clsWWWForm;

    public QZ_FILE_SERVER_PARA() { }

    public QZ_FILE_SERVER_PARA(string strFileName, QZ_FILEIO_SERVER_TYPE eType) =>
        (m_strFileName, m_eType) = (strFileName, eType);

    public QZ_FILE_SERVER_PARA(string strFileName, WebForm clsWWWForm) : this(strFileName, UPLOAD) => m_clsWWWForm = clsWWWForm;

    public QZ_FILE_SERVER_PARA(string strFileName, string strFileName_One, QZ_FILEIO_SERVER_TYPE eType)
    {
        if (eType is ASSETBUNDLE or ASSETBUNDLE_MG or ASSETBUNDLE_STREAM)
            (m_strFileName, m_strFileName_One, m_eType) = (strFileName, strFileName_One, eType);
        else
            qzDebug.Warning($"ASSETBUNDLEまたは、ASSETBUNDLE_STREAMのみ使用可能です。{strFileName}:{strFileName_One}");
    }

    public bool IsBundle => m_eType is ASSETBUNDLE or ASSETBUNDLE_MG or ASSETBUNDLE_SCENE or ASSETBUNDLE_STREAM;

    public string Address => m_eType switch
    {
        ASSETBUNDLE or ASSETBUNDLE_SCENE => m_strFileName + AssetBundle.Extension,
        ASSETBUNDLE_MG =>
            qzServerPath_Def.GetServerPath_AssetBundle_MG() + m_strFileName.ToLowerInvariant() + AssetBundle.Extension,
        ASSETBUNDLE_STREAM => qzServerPath_Def.GetServerPath_AssetBundle_Stream() + m_strFileName + AssetBundle.Extension,
        _ => m_strFileName,
    };

    /// <summary>The requests before the end marker for which there is a place among the results.</summary>
    internal static List<QZ_FILE_SERVER_PARA> Batch(QZ_FILE_SERVER_PARA?[] requests, int places) =>
        [.. requests.TakeWhile(request => !string.IsNullOrEmpty(request?.m_strFileName))
            .OfType<QZ_FILE_SERVER_PARA>().Take(places)];

    internal WebRequest Send() => m_eType switch
    {
        UPLOAD => WebRequest.Post(Address, m_clsWWWForm ?? new()),
        ASSETBUNDLE or ASSETBUNDLE_SCENE or ASSETBUNDLE_MG when _QZ_SYSINC._SERVER_CACHE =>
            WebRequest.GetCachedBundle(Address, _QZ_SYSINC.KELU_BUNDLE_VERSION),
        _ => IsBundle ? WebRequest.GetBundle(Address) : WebRequest.Get(Address),
    };

    /// <summary>Whether what arrived is of the kind that was asked for.</summary>
    internal bool IsAnsweredBy(WebRequest reply) =>
        IsBundle ? reply.Bundle is not null : m_eType == TEXTURE ? reply.Texture is not null : reply.Text is not null;
}
