namespace Kelu.Game;

public static partial class qzSystem
{
    /// <summary>How many characters the occurrences of a text take up, not how many occurrences there are.</summary>
    public static int GetString_Cnt(string strMess, string strSearch) =>
        strSearch.Length == 0 ? 0 : strMess.Length - strMess.Replace(strSearch, "").Length;

    /// <summary>Whether the name contains one of the entries.</summary>
    public static bool IsString_Array(string[] strName_Array, string strNameChk) =>
        Array.Exists(strName_Array, strNameChk.Contains);

    /// <summary>Whether one of the entries contains the name.</summary>
    public static bool IsListInString(List<string> strName_List, string strNameChk) =>
        strName_List.Exists(entry => entry.Contains(strNameChk));

    public static List<string> GetStringToChara(string strPara, char cData) => [.. strPara.Split(cData)];

    public static int GetStringToCharaCnt(string strPara, char cData) => strPara.AsSpan().Count(cData) + 1;

    /// <summary>Whether the text starts with the head, and what follows it.</summary>
    public static bool GetString_TopHeadFormBack(string strHead, string strPara, out string strOut_Ret)
    {
        bool starts = strPara.StartsWith(strHead, StringComparison.Ordinal);
        strOut_Ret = starts ? strPara[strHead.Length..] : "";
        return starts;
    }

    public static bool GetStringToNo(string? strPara, out int iNo) => qzSystemPlugins.GetStringToNo(strPara, out iNo);
    public static int GetStringToNo(string? strPara) => qzSystemPlugins.GetStringToNo(strPara);
    public static bool GetStringToNo_Float(string? strPara, out float fNo) =>
        qzSystemPlugins.GetStringToNo_Float(strPara, out fNo);
    public static float GetStringToNo_Float(string? strPara) => qzSystemPlugins.GetStringToNo_Float(strPara);
    public static bool GetStringToNo_Double(string? strPara, out double dNo) => qzSystemPlugins.Parse(strPara, out dNo);
    public static double GetStringToNo_Double(string? strPara) => GetStringToNo_Double(strPara, out double dNo) ? dNo : 0;
    public static bool GetStringToNo_UInt32(string? strPara, out uint uiNo) => qzSystemPlugins.Parse(strPara, out uiNo);
    public static uint GetStringToNo_UINT32(string? strPara) => GetStringToNo_UInt32(strPara, out uint uiNo) ? uiNo : 0;

    /// <summary>Keeps the digits and points of a text.</summary>
    public static bool GetStringToNumber(string strPara, out string strOut)
    {
        strOut = string.Concat(strPara.Where(c => char.IsAsciiDigit(c) || c == '.'));
        return true;
    }

    /// <summary>The member with exactly this name; numbers and lists of names don't count.</summary>
    public static T? GetStringToEnumType<T>(string? strPara) where T : struct, Enum =>
        strPara is not null && Enum.IsDefined(typeof(T), strPara) ? Enum.Parse<T>(strPara) : null;

    public static bool GetStringToEnumType<T>(string? strPara, out T? eObj) where T : struct, Enum =>
        (eObj = GetStringToEnumType<T>(strPara)) is not null;

    /// <summary>The parts of a text that are integers; null when there is none.</summary>
    public static List<int>? GetStringToIntlist(string strPara, char cSplit = ' ')
    {
        List<int>? numbers = null;
        foreach (string part in strPara.Split(cSplit))
            if (int.TryParse(part, out int number)) (numbers ??= []).Add(number);
        return numbers;
    }

    public static int GetVersion_Major(string strVersion) => VersionPart(strVersion, 0);
    public static int GetVersion_Minor(string strVersion) => VersionPart(strVersion, 1);
    public static int GetVersion_Maintenance(string strVersion) => VersionPart(strVersion, 2);

    /// <summary>A version in a form that can be compared: 1.32.1 gives 13201.</summary>
    public static int GetVersion_Int(string strVersion) =>
        VersionNumber($"{GetVersion_Major(strVersion)}{GetVersion_Minor(strVersion):00}{GetVersion_Maintenance(strVersion):00}");

    static int VersionPart(string version, int index) => VersionNumber(version.Split('.').ElementAtOrDefault(index));

    static int VersionNumber(string? text)
    {
        if (!int.TryParse(text, out int number)) qzDebug.Warning($"GetVersion : '{text}' is not a number.");
        return number;
    }
}
