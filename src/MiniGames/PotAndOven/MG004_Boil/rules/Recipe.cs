namespace Kelu.MiniGames.MG004;

/// <summary>The dishes, by the number of their variant. Ozouni is a soup with rice cakes, niku jaga meat with potatoes.</summary>
enum _eMG004_PARA_DEF
{
    _CURRY, _CLAM_CHOWDER, _MEAT_BALL, _SOBA, _BOLOGNESE, _PUMPKIN_GRATIN, _MASHED_POTATO, _OZOUNI, _BEEF_WINE, _SEAFOOD_CURRY,
    _EBITEN_UDON, _NIKU_JAGA, _MAX,
}

/// <summary>What floats in the pots.</summary>
enum _eMG004_USE_INGRED
{
    MG004_10_01_Ingred, MG004_10_02_Ingred, MG004_10_03_Ingred, MG004_01_01_Ingred, MG004_01_02_Ingred, MG004_01_03_Ingred,
    MG004_01_04_Ingred, MG004_01_05_Ingred, MG004_01_06_Ingred, MG004_20_01_Ingred, MG004_22_00_Ingred, MG004_23_01_Ingred,
    MG004_23_02_Ingred, MG004_23_03_Ingred, MG004_25_01_Ingred, MG004_25_02_Ingred, MG004_25_03_Ingred, MG004_26_00_Ingred,
    MG004_27_01_Ingred, MG004_27_02_Ingred, MG004_27_03_Ingred, MG004_29_04_Ingred, MG004_29_05_Ingred, _MAX,
}

enum Utensil { Ladle, Spatula, Chopsticks }

/// <summary>A command on the bar. Its appearance counts from that of the one before.</summary>
sealed record clsCommandOrderInfo(eKELU_CMD_ICON m_iOrder, float m_fAppTime, float m_fMoveTime, float m_fPlayTime) : IShared
{
    public int Turns { get; init; }

    public _EFF_CONRO_POW_DEF Power { get; init; }

    /// <summary>Numbers in the put list, the right one first.</summary>
    public int[] Candidates { get; init; } = [];

    /// <summary>The ingredient changes the colour of the liquid.</summary>
    public bool m_iChgColor { get; init; }
}

/// <summary>How a dish is simmered.</summary>
sealed record Recipe(Utensil Utensil, clsCommandOrderInfo[] Schedule) : IShared
{
    /// <summary>The kinds of food that float in it.</summary>
    public _eMG004_USE_INGRED[] Kinds { get; init; } = [];

    /// <summary>Kinds that come with an ingredient: their place in <see cref="Kinds"/>, and its number in the put list.</summary>
    public Dictionary<int, int> HiddenUntil { get; init; } = [];

    public IN_INGRED_TYPE[] PutList { get; init; } = [];

    /// <summary>So many from the start of the put list are poured in before play.</summary>
    public int IntroPours { get; init; }

    /// <summary>It boils on full fire from the start.</summary>
    public bool IsStartedHot { get; init; }
}
