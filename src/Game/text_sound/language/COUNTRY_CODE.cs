/*
 * Numbers the countries that qzLanguageBinding pairs with two-letter codes; NONE is its answer
 * when the current code matches no country.
 */
namespace Kelu.Game;

/// <summary>The countries that the game tells apart.</summary>
public enum COUNTRY_CODE
{
    NONE,
    UNITED_STATES,
    INDIA,
    INDONESIA,
    AUSTRALIA,
    KAZAKHSTAN,
    CANADA,
    THAILAND,
    TANZANIA_UNITED_REPUBLIC_OF,
    CHINA,
    TURKEY,
    NIGERIA,
    JAPAN,
    NEW_ZEALAND,
    PAKISTAN,
    PHILIPPINES,
    VIET_NAM,
    MALAYSIA,
    SOUTH_AFRICA,
    MEXICO,
    RUSSIAN_FEDERATION,
    MAX,
}
