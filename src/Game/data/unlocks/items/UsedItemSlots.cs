namespace Kelu.Game;

/// <summary>The utensils whose colours quests give.</summary>
public enum eKELU_SAVE_USE_ITEM_TOOL_QUEST_DEF
{
    _FRYPAN, _NABE, _HOUCHOU, _MANAITA, _BOWL, _MAT, MAX,
}

/// <summary>The key utensils, whose colours come as a present.</summary>
public enum eKELU_SAVE_USE_ITEM_TOOL_KEY_DEF
{
    _REIZOUKO, _HAND_MIXER, _BLENDER, _MEAT_CHOPPER, _PASTA_MACHINE, _OVEN, MAX,
}

/// <summary>The parts of the kitchen that can change design.</summary>
public enum eKELU_SAVE_USE_ITEM_KITCHEN_DEF
{
    _TABLE, _WALL, _CLOCK, MAX,
}

/// <summary>Kelu's head pieces (zukin: kerchief; minzoku: folk costume).</summary>
public enum eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE
{
    _ZUKIN01, _ZUKIN02, _ZUKIN03, _HALLOWEEN, _CHRISTMAS, _NEWYEAR, _VALENTINE, _SPRING, _MOTHERS_DAY, _MINZOKU, _KIMONO,
    _PATISSIERE, _CHINA, _CHEERLEADER, _FATHERS_DAY, _SUMMER_FESTIVAL, MAX,
}

/// <summary>Kelu's body pieces.</summary>
public enum eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE
{
    _APRON01, _APRON02, _APRON03, _HALLOWEEN, _CHRISTMAS, _NEWYEAR, _VALENTINE, _SPRING, _MOTHERS_DAY, _MINZOKU, _KIMONO,
    _PATISSIERE, _CHINA, _CHEERLEADER, _FATHERS_DAY, _ALOHA, _SUMMER_FESTIVAL, _AMAZON_T, _DOJYO, _BROM, MAX,
}

/// <summary>Kelu's accessory slots (kamikazari: hair ornament).</summary>
public enum eKELU_SAVE_USE_ITEM_ACCE_CATEGORY
{
    _EARRING, _NECK, _RING, _KAMIKAZARI, MAX,
}
