namespace Kelu.Game;

/// <summary>A set of diary seals; MAX stands for none.</summary>
public enum SECRET_ITEM_TYPE_SEAL_DEF
{
    _SEAL01, _SEAL02, _SEAL03, _SEAL04, _SEAL05, _SEAL06, _SEAL07, _SEAL08, _SEAL09, _SEAL10, MAX,
}

/// <summary>A season's place among the season items.</summary>
public enum SECRET_ITEM_TYPE_SEASON_DEF
{
    _HALLOWEEN, _CHRISTMAS, _NEWYEAR, _VALENTINE, _SPRING, _MOTHERS_DAY, _FATHERS_DAY, _SUMMER_FESTIVAL, MAX,
}

/// <summary>A season's bit among the unlocked season walls.</summary>
public enum SECRET_ITEM_COL_EVENT_SEASON_WALL_DEF
{
    _HALLOWEEN, _CHRISTMAS, _NEWYEAR, _VALENTINE, _SPRING, _MOTHERS_DAY, _FATHERS_DAY, _SUMMER_FESTIVAL, MAX,
}
