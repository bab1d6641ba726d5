namespace Kelu.Game;

public static partial class keluEvent_Season
{
    /// <summary>A season event.</summary>
    public enum EVENT_MODE_DEF
    {
        NONE, _HALLOWEEN, _CHRISTMAS, _NEWYEAR, _VALENTINE, _SPRING, _MOTHERS_DAY, _FATHERS_DAY, _SUMMER_FESTIVAL, MAX,
    }

    /// <summary>How many times a season has come round.</summary>
    public enum eEVENT_SEASON_COUNT
    {
        NONE, _001, _002, _003, MAX,
    }

    /// <summary>A game-park week, named after the game that it offers. The numbers are not in date order.</summary>
    public enum eEVENT_GAME_PARK
    {
        NONE, _KOTORI_NO_OSEWA, _ORANGE_CATCH, _KEISAN_SHIYO, _ICHIGO_NO_SHUUKAKU, _TANGO_WO_TUKURO, _NEKO_NO_ESAYARI,
        _OSAKANA_NO_OSEWA, _PINEAPPLE_BATAKE, _OTURI_WO_WATASOU, _ICECREAM_SHOP, _EGG_HUNT, _CAKE_SHOP, _HAMBURGER_SHOP,
        _OKASHI_WO_MAMOROU, _PRESENT_WO_TUMEYOU, _HANABI_WO_AGEYOU, _PRESENT_WO_WATASOU, _H1_BANANA, _EVENT__MOTHERS, _H0_KANJI,
        _H2_SHIWAKE, _H0_SINKEI_SUIJAKU, _EVENT__FATHERS, _H0_BALANCE, _H0_HOW_MANY, _H1_OHANA, _H2_RECYCLE, _EVENT__SUMMER,
        _JUICE_SHOP, _00_SMALL_NUM, _02_TABLE_CLEAN, _01_RISU, _00_JANKEN, _02_PAN_CAKE, _00_CLOCK, _01_VIRUS, _MACAROON_SHOP,
        _01_DOG_WALK, _00_PLANETARIUM, _02_MAKECAR, _CUPCAKE_SHOP, MAX,
    }

    /// <summary>One of Kelu's movies that open on a fixed date.</summary>
    public enum eEVENT_KELU_MOVIE
    {
        NONE, _CHRISTMAS_01, _CHRISTMAS_02, _NEWYEAR_01, _NEWYEAR_02, _VALENTINE, MAX,
    }
}
