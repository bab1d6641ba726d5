namespace Kelu.Game;

/// <summary>The kind of an advert.</summary>
public enum eAdType
{
    NONE,
    MOVIE, // rewarded video
    PICTURE,
    MAX,
}

/// <summary>The way to earn coins that the trial (otameshi) board offers.</summary>
public enum eOTAMESHI_KOUKOKU
{
    NONE,
    MOVIE,
    CHIRASHI, // picture advert
    FBSHARELINK,
    MAX,
}
