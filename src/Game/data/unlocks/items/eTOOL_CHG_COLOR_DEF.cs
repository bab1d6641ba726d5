namespace Kelu.Game;

/// <summary>The twelve utensils that can change colour: the six of the quests, then the six key utensils.</summary>
public enum eTOOL_CHG_COLOR_DEF
{
    _FRYPAN,
    _NABE, // pot
    _HOUCHOU, // kitchen knife
    _MANAITA, // cutting board
    _BOWL,
    _MAT,
    _REIZOUKO, // fridge
    _HAND_MIXER,
    _BLENDER,
    _MEAT_CHOPPER,
    _PASTA_MACHINE,
    _OVEN,
    MAX,
}
