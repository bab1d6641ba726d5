namespace Kelu.Game;

/// <summary>What the transfer server answers.</summary>
public enum QZ_SERVER_RAW_RESPONSE
{
    NONE,
    OK,

    /// <summary>Refused, not reached, or an answer that makes no sense.</summary>
    NG,

    /// <summary>The id is taken.</summary>
    REGIST_NG,

    BAD_ID,
    BAD_PASS,
    NO_DATA,

    /// <summary>No device has begun to fetch the save.</summary>
    NO_PROCESSING,

    /// <summary>Another device is fetching the save.</summary>
    PROCESSING,

    /// <summary>The save has moved.</summary>
    DONE,

    /// <summary>The save comes from a later version of the game.</summary>
    VERSION,

    MAX,
}
