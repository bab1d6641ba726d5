namespace Kelu.Game;

/// <summary>The constants of this build.</summary>
public static class _QZ_SYSINC
{
    public const string KELU_VERSION_APL = "1.32.1";

    /// <summary>The version of every bundle in the download cache.</summary>
    public const int KELU_BUNDLE_VERSION = 1;

    public const int KELU_BUNDLE_CRC_VERSION = 19;

    /// <summary>The bundle table's version as the folder of the bundles on the server.</summary>
    public const string KELU_BUNDLE_CRC_VERSION_STR = "0019";

    // Suffixes of the advert priorities in the version JSON; chirashi are flyers. The last two are the Amazon edition's.
    public const string KELU_JSON_AD_PRI_STR = "";
    public const string KELU_JSON_AD_PRI_CHIRASHI_STR = "011202";
    public const string KELU_JSON_AD_PRI_STR_011300 = "011300";
    public const string KELU_JSON_AD_PRI_CHIRASHI_STR_011300 = "011300";

    /// <summary>The number of the information sticker; its board sparkles once when the saved number differs.</summary>
    public const byte NOW_DISP_STICKERS_NO = 7;

    /// <summary>Hours that the ranking server's day is shifted against UTC.</summary>
    public const int _SERVER_UTC_ADJUST = -8;

    // The switches are not constants, so that the branches behind them stay compiled.

    /// <summary>New save data has every pack open.</summary>
    public static readonly bool _DEBUGDATA = false;

    /// <summary>Assets that the bundle table lists come from bundles.</summary>
    public static readonly bool _SERVER_LOAD = true;

    public static readonly bool _SERVER_CACHE = true;

    public static readonly bool CHK_FACE_BOOK = true;
}
