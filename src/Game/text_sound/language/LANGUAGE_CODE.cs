namespace Kelu.Game;

/// <summary>The languages of the game. The numbers are saved; a saved MAX means "follow the device".</summary>
public enum LANGUAGE_CODE
{
    JAPANESE = 0,
    ENGLISH,
    FRENCH,
    GERMAN,
    ITALIAN,
    SPANISH,
    PORTUGUESE,
    KOREAN,
    SIMP_CHINESE,
    TRAD_CHINESE,
    ARABIC = 10,
    CZECH,
    DUTCH,
    FILIPINO,
    HINDI,
    INDONESIAN,
    MALAY,
    PERSIAN,
    POLISH,
    RUSSIAN,
    THAI = 20,
    TURKISH,
    VIETNAMESE,
    BRASIL,
    MEXICANOS,
    MAX,
}
