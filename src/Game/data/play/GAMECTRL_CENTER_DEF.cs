namespace Kelu.Game;

/// <summary>The kitchen station on which the camera is centred.</summary>
public enum GAMECTRL_CENTER_DEF
{
    NONE,
    _TABLE,
    _CONRO, // stove
    _CONRO_CENTER_ZERO,
    _SINK,
    _REIZOUKO, // fridge
    _KAMA, // kiln
    _OVEN,
    _NO_KITCHEN,
    MAX,
}
