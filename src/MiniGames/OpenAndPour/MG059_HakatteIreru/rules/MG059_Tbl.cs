using static Kelu.Game.MG_INGRED_DISP_TBL_NO_;
using static Kelu.Game.SE;

namespace Kelu.MiniGames.MG059;

/// <summary>One ingredient of a list.</summary>
/// <param name="m_iGramMax">The weight that is asked for.</param>
/// <param name="m_iGramOne">What a portion weighs.</param>
/// <param name="m_seInto">How it sounds when it is poured.</param>
/// <param name="m_iIconNo">Its number among the <see cref="Ingredient"/>s.</param>
sealed record MG059IngredInfo(
    int m_iGramMax, int m_iGramOne, SE m_seInto, int m_iIconNo, MG_INGRED_DISP_TBL_NO_ m_eName) : IShared
{
    /// <summary>The portions that make exactly the weight.</summary>
    public int m_iInCountMax => m_iGramMax / m_iGramOne;
}

/// <summary>What a variant weighs, and in which time.</summary>
/// <param name="Ingredients">In the order of weighing.</param>
sealed record MG059UseIngredInfo(float TimeLimit, MG059IngredInfo[] Ingredients) : IShared
{
    /// <summary>Where each is poured once it is weighed; else the bowl is carried away with it.</summary>
    public Serving? Serving { get; init; }
}

static class MG059_Tbl
{
    static readonly MG059IngredInfo[] Tempura =
    [
        new(15, 3, SE_KYOTSU_IRERU_KONA, Ingredient.Salt, _6),
        new(100, 25, SE_KYOTSU_MIZU_SOSOGU, Ingredient.Water, _5),
        new(100, 20, SE_KYOTSU_IRERU_KONA, Ingredient.CakeFlour, _4),
        new(50, 10, SE_KYOTSU_IRERU_KONA, Ingredient.PotatoStarch, _3),
        new(10, 2, SE_KYOTSU_IRERU_KONA, Ingredient.BakingPowder, _1),
        new(8, 2, SE_KYOTSU_IRERU_KONA, Ingredient.Pepper, _2),
    ];

    static readonly MG059UseIngredInfo[] MG059UseIngredInfoTbl =
    [
        new(900,
        [
            new(100, 20, SE_KYOTSU_IRERU_KONA, Ingredient.Flour, _0),
            new(15, 3, SE_KYOTSU_IRERU_KONA, Ingredient.Sugar, _1),
            new(100, 25, SE_KYOTSU_MIZU_SOSOGU, Ingredient.Milk, _2),
        ]),
        new(2820, Tempura) { Serving = Serving.IntoBowl },
        new(900,
        [
            new(15, 3, SE_KYOTSU_IRERU_KONA, Ingredient.Salt, _0),
            new(8, 2, SE_KYOTSU_IRERU_KONA, Ingredient.Pepper, _1),
            new(12, 3, SE_KYOTSU_MIZU_SOSOGU, Ingredient.SesameOil, _2),
        ]),
        new(900,
        [
            new(100, 25, SE_KYOTSU_MIZU_SOSOGU, Ingredient.Milk, _0),
            new(15, 3, SE_KYOTSU_IRERU_KONA, Ingredient.Sugar, _1),
            new(100, 25, SE_KYOTSU_MIZU_SOSOGU, Ingredient.Cream, _2),
        ]),
        new(1800,
        [
            new(100, 25, SE_KYOTSU_MIZU_SOSOGU, Ingredient.Water, _1),
            new(8, 2, SE_KYOTSU_IRERU_KONA, Ingredient.Saffron, _2),
            new(15, 3, SE_KYOTSU_IRERU_KONA, Ingredient.Salt, _3),
            new(8, 2, SE_KYOTSU_IRERU_KONA, Ingredient.Pepper, _4),
        ]) { Serving = Serving.IntoPaella },
        new(3600, Tempura),
    ];

    public static int Last => MG059UseIngredInfoTbl.Length - 1;

    public static MG059UseIngredInfo GetMG059UseIngredInfo(int variant) => MG059UseIngredInfoTbl[variant];
}
