namespace Kelu.Game;

/// <summary>
/// A recipe. Members are named after the catalogue number; the values index the save data and never change. _087 to _100
/// are reserved, MAX also stands for no recipe, and COMBI is the combination being cooked.
/// </summary>
public enum RECIPE_NO_DEF
{
    NONE, _001, _002, _003, _004, _005, _006, _007, _008, _009, _010, _011, _012, _013, _014, _015, _018, _019, _020, _022,
    _023, _024, _025, _026, _030, _031, _033, _034, _035, _036, _037, _038, _040, _042, _043, _045, _046, _049, _050, _051,
    _052, _053, _055, _056, _057, _058, _059, _061, _062, _063, _064, _065, _066, _067, _068, _069, _070, _071, _072, _073,
    _074, _075, _076, _077, _078, _079, _080, _081, _082, _083, _084, _085, _086, _087, _088, _089, _090, _091, _092, _093,
    _094, _095, _096, _097, _098, _099, _100, MAX, COMBI, ALLMAX,
}
