namespace Kelu.Game;

/// <summary>A request for a packaged resource. In an array of them, one without a name marks the end.</summary>
public sealed class QZ_FILE_PARA(
    string fileName = "", int fileType = qzFileIO.QZ_BIT_FILETYPE_NONE, int memType = qzFileIO.QZ_BIT_MEMTYPE_DEF)
{
    public string FileName = fileName;
    public int FileType = fileType;
    public int MemType = memType;

    /// <summary>How many requests stand before the end marker, or before the end of the array.</summary>
    public static int Count(QZ_FILE_PARA[] requests)
    {
        int marker = Array.FindIndex(requests, request => request.FileName == "");
        return marker < 0 ? requests.Length : marker;
    }
}
