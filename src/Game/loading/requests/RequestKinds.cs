namespace Kelu.Game;

/// <summary>What a request to a URL loader fetches.</summary>
public enum QZ_FILEIO_SERVER_TYPE
{
    NONE = 0,
    JSON = 1,
    TEXT = 2,
    TEXTURE = 3,
    ASSETBUNDLE = 4,

    /// <summary>A mini-game's bundle, by the name of its scene.</summary>
    ASSETBUNDLE_MG = 5,

    ASSETBUNDLE_SCENE = 6,

    /// <summary>A bundle from the packaged folder.</summary>
    ASSETBUNDLE_STREAM = 7,

    /// <summary>A form post, whose reply is a text.</summary>
    UPLOAD = 8,

    MAX = 9,
}

/// <summary>How far a request or a batch of them has come.</summary>
public enum QZ_FILEIO_SERVER_STATE { NONE, LOAD, SUCCESS, ERROR, MAX }
