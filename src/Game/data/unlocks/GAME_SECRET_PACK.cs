namespace Kelu.Game;

/// <summary>A recipe pack. The values follow the order in which the packs came out, not their names.</summary>
public enum GAME_SECRET_PACK
{
    NONE,
    _000, // base pack
    _001, // _001 to _005: the default packs
    _002,
    _003,
    _004,
    _005,
    _999, // log-in bonus
    _006, // Halloween
    _998, // social
    _007, // Christmas
    _008, // New Year
    _009, // Valentine
    _010, // holds no recipes
    _011, // spring
    _012, // Mother's Day
    _013, // Father's Day
    _014, // summer festival
    _017, // Japanese food
    _997, // restaurant
    _019, // sweets
    MAX,
}
