namespace Kelu.Game;

/// <summary>A row of a bundle table; one without a name ends the table.</summary>
public sealed record FILE_SERVER_TBL(string? m_strFileName = null, uint m_uiCrc = 0) : IShared;

/// <summary>Says which scenes and models are fetched as bundles, and not loaded from the packaged resources.</summary>
public static class qzFileIO_ServerTbl
{
    /// <summary>The checksum of the bundle that the last part of the name stands for; 0 when it is not listed.</summary>
    public static uint Get_CRC(string fileName)
    {
        string name = fileName[(fileName.LastIndexOf('/') + 1)..].ToLowerInvariant();
        FILE_SERVER_TBL[][] tables =
            [GetFileServerTbl(), GetFileServerTbl_Title(), GetFileServerTbl_Recipe(), GetFileServerTbl_PicsPuzzle()];
        return tables.SelectMany(table => table).FirstOrDefault(row => row.m_strFileName == name)?.m_uiCrc ?? 0;
    }

    public static bool Is_UseAssetBundle(string fileName) => _QZ_SYSINC._SERVER_LOAD && Get_CRC(fileName) != 0;

    public static int Get_Version() => _QZ_SYSINC.KELU_BUNDLE_VERSION;

    public static int Get_CRCVersion() => _QZ_SYSINC.KELU_BUNDLE_CRC_VERSION;

    public static FILE_SERVER_TBL[] GetFileServerTbl() => qzFileIO_ServerTbl_Android.GetFileServerTbl();
    public static FILE_SERVER_TBL[] GetFileServerTbl_Title() => qzFileIO_ServerTbl_Android.GetFileServerTbl_Title();
    public static FILE_SERVER_TBL[] GetFileServerTbl_Recipe() => qzFileIO_ServerTbl_Android.GetFileServerTbl_Recipe();
    public static FILE_SERVER_TBL[] GetFileServerTbl_PicsPuzzle() => qzFileIO_ServerTbl_Android.GetFileServerTbl_PicsPuzzle();
}
