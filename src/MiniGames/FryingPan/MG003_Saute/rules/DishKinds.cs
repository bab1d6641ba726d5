namespace Kelu.MiniGames.MG003;

/// <summary>The dishes, by the number of their variant.</summary>
enum _MG003_SAUTE_PARA_DEF
{
    _ONION, _CURRY, _STICK_POTATO, _CHOCOLATE, _CLAM_CHOWDER, _MEAT_BALL, _PAELLA, _LASAGNA, _BOLOGNESE, _PUMPKIN_GRATIN,
    _KELU_OSIZUSI, _BEEF_WINE, _IKASUMI_PASTA, _SEAFOOD_CURRY, _NIKU_JAGA, _MAX,
}

/// <summary>
/// What can go into the pan. Ika is squid, ebi shrimp, ninniku garlic, hikiniku mince, toriniku chicken, asari clams and
/// buta bara pork belly.
/// </summary>
enum _MG003_USE_INGRED_DEF
{
    _NONE, _ONION, _POTETO, _CARROT, _STICK_POTETO, _ONION_02, _CARROT_02, _BACON, _IKA, _SAUSAGE, _NUTS, _MEAT_BALL, _EBI,
    _PAPRIKA, _NINNIKU, _HIKINIKU, _HIKINIKU_01, _BEEF, _CUT_VEGE, _TORINIKU, _EBI_01, _ASARI, _BUTA_BARA, _MAX,
}

/// <summary>The two items that come along from step select.</summary>
enum _MG003_ITEMS_DEF { _INGRED, _TOOL, _MAX }

/// <summary>One row of a dish: an ingredient, and which of the cooking times it takes.</summary>
sealed record _clsMG003_SAUTE_INFO(_MG003_USE_INGRED_DEF m_eKind, int m_iTimeMaxTblNum) : IShared;

/// <summary>A dish: its vessel, its ingredients in the order in which they go in, and what is added after them.</summary>
sealed record Dish(eRES_TOOL_COMMON Vessel, params _clsMG003_SAUTE_INFO[] Rows) : IShared
{
    public string[] Containers { get; init; } = [];

    /// <summary>The colour of the puddle that each container leaves, if they hold liquids.</summary>
    public Color32[] Puddles { get; init; } = [];

    public bool IsInPot => Vessel == eRES_TOOL_COMMON.tool_nabe_00_00;

    public Hollow Hollow => (IsInPot ? Tools.Pot : Tools.Pan).Hollow!;
}
