namespace Kelu.Game;

public static partial class keluGameInfo
{
    /// <summary>The length of a step array: six steps and the end marker.</summary>
    public const int RECIPE_PROCESS_MAX = 7;
    public const int MGRESULT_STAR_MAX = 3;
    public const int BROMRESULT_CNTMAX = 3;

    /// <summary>The saved best of a challenge game that the player doesn't have yet.</summary>
    public const int CHALLENGE_SCORE_NONE = -1;

    /// <summary>The saved best of a challenge game that was obtained but never played.</summary>
    public const int CHALLENGE_SCORE_OPEN = -2;
    public const int CHALLENGE_SCORE_MAX = 9999999;

    /// <summary>The most digits (keta) that a number display shows.</summary>
    public const int CHALLENGE_SCORE_MAX_KETA = 8;

    /// <summary>The saved result of a recipe that was never finished.</summary>
    public const int RECIPE_RESULT_NONE = -1;

    /// <summary>The saved result of a hidden recipe that was found (hakken) but not cooked yet.</summary>
    public const int RECIPE_RESULT_HAKKEN_NEW = -2;
    public const int RECIPE_SCORE_PERFECT = 100;
    public const int RECIPE_SCORE_GOOD = 66;
    public const int RECIPE_SCORE_NORMAL = 33;

    // Trial play (otameshi): the base price, and by how much it rises after how many trials.
    public const int OTAMESHI_RECIPE_COIN_MAX = 100;
    public const int ADD_OTAMESHI_ADD = 100;
    public const int ADD_OTAMESHI_RECIPECNT = 5;

    /// <summary>The larger first advert reward is offered only below this balance.</summary>
    public const int OTAMESHI_RECIPE_COIN_FIRST = 100;
    public const int OTAMESHI_MAKE_RECIPE_MAX = 255;
    public const int OTAMESHI_FB_COIN_MOVIE_MAX = 3;
    public const int OTAMESHI_FB_COIN_MOVIE_MAX_CANVAS = 5;
    public const int OTAMESHI_AD_POPUP_MAX = 5;
    public const int OTAMESHI_AD_LOOK_OFF = 0;
    public const int OTAMESHI_AD_LOOK_ON = 1;
    public const int OTAMESHI_TICKET_MAX = 1;
    public const int OTAMESHI_TICKET_MAX_PRESENT = 99;

    /// <summary>The offer days of one ticket rotation.</summary>
    public const int OTAMESHI_TICKET_LIMIT = 3;
    public const byte RECIPE_OTAMESHI_CLOSE = 0;
    public const byte RECIPE_OTAMESHI_OPEN = 1;

    // The daily advert limits for a configuration that gives none.
    public const int OTAMESHI_AD_COIN_DAY_MAX = 5;
    public const int AD_ONEDAY_ITEMSTORE_MAX = 0;

    /// <summary>The reward that a ticket offer promises for the next day.</summary>
    public enum KELU_TICKET_ITEM
    {
        NONE,
        TICKET,
        COIN_MOVIE,
        COIN_PICTURE,
        MAX,
    }
}
