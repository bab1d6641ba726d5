namespace Kelu.Game;

/// <summary>The folders and file names behind the sound identifiers, and Kelu's stock phrases by their meaning.</summary>
public static class SoundManagerTable
{
    /// <summary>Closes every table, at the index of the enumeration's MAX.</summary>
    const string End = "end";

    public static readonly string[] _LANG = ["JP", "US", "FR", "GE", "IT", "SP", "KR", End];

    public const VOICE eKELU_VOICE_RESULT_GOOD = VOICE.VOICE_02;
    public const VOICE eKELU_VOICE_RESULT_NORMAL = VOICE.VOICE_03;
    public const VOICE eKELU_VOICE_RESULT_BAD = VOICE.VOICE_04;
    public const VOICE eKELU_VOICE_RESULT_CALL = VOICE.VOICE_05;
    public const VOICE eKELU_VOICE_RESULT_PERFECT = VOICE.VOICE_06;
    public const VOICE eKELU_VOICE_RESULT_BAD2 = VOICE.VOICE_12;
    public const VOICE eKELU_VOICE_NEW_REC = VOICE.VOICE_10;

    /// <summary>"You can do it!"</summary>
    public const VOICE eKELU_VOICE_GANBARE = VOICE.VOICE_08;

    /// <summary>"Almost there!"</summary>
    public const VOICE eKELU_VOICE_MOUSUKOSHI = VOICE.VOICE_09;

    public const VOICE eKELU_VOICE_SHOP_GOOD = VOICE.VOICE_10;
    public const VOICE eKELU_VOICE_SHOP_NORMAL = VOICE.VOICE_11;
    public const VOICE eKELU_VOICE_SHOP_BAD = VOICE.VOICE_12;

    /// <summary>"You did it!"</summary>
    public const VOICE eKELU_VOICE_YATTANE = VOICE.VOICE_07;

    public const string bgmFolder = _Qv_Folder.SOUND + "BGM/";

    public static readonly string[] BGMfile =
        ["KELU4_BGM_GAME1", "KELU4_BGM_MENU", "KELU4_BGM_RESULT", "KELU4_BGM_TITLE", "MGRESULT", "HELPResults", "BGM_REST", End];

    public const string seFolder = _Qv_Folder.SOUND + "SE/";
    public static readonly string[] SEfile = [.. Enum.GetNames<SE>()[..(int)SE.SE_MAX], End];
    public static readonly SE[] SEgroup = [SE.SE_WD1_MG517_TSUBO_DON, SE.SE_EVENT_IKI_FUKU, SE.SE_MAX];

    public const string voiceFolder = _Qv_Folder.SOUND + "VOICE/";
    public static readonly string[] VOICEfile = [.. Enum.GetNames<VOICE>()[..(int)VOICE.MAX], End];

    public static string getBGM(int idx) => BGMfile[idx];

    public static string getSE(int idx) => SEfile[idx];

    /// <summary>The file of a line in the current voice language.</summary>
    public static string getVOICE(int idx) => VOICEfile[idx] + qzLanguage.GetSysLanguage_FileName_Voice();
}
