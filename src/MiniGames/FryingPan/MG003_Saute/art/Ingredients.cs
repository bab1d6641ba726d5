/*
 * Links each kind of ingredient to the handful of pieces that shows it in the pan. MG003_Scene
 * registers a template for each entry of All, which calls Build, and the game loads its
 * ingredients by the same resource path.
 */
using static Kelu.MiniGames.MG003._MG003_USE_INGRED_DEF;

namespace Kelu.MiniGames.MG003;

/// <summary>What each ingredient looks like.</summary>
static class Ingredients
{
    /// <summary>
    /// A kind that a dish uses needs an entry here, or no template is registered for it.
    /// </summary>
    public static readonly Dictionary<_MG003_USE_INGRED_DEF, Handful> All = new()
    {
        [_ONION] = Handfuls.Onion,
        [_ONION_02] = Handfuls.OnionStrips,
        [_POTETO] = Handfuls.Potato,
        [_STICK_POTETO] = Handfuls.PotatoSticks,
        [_CARROT] = Handfuls.Carrot,
        [_CARROT_02] = Handfuls.DicedCarrot,
        [_PAPRIKA] = Handfuls.Pepper,
        [_NINNIKU] = Handfuls.Garlic,
        [_CUT_VEGE] = Handfuls.MixedVegetables,
        [_NUTS] = Handfuls.Nuts,
        [_BACON] = Handfuls.Bacon,
        [_BUTA_BARA] = Handfuls.PorkBelly,
        [_SAUSAGE] = Handfuls.Sausage,
        [_MEAT_BALL] = Handfuls.Meatballs,
        [_HIKINIKU] = Handfuls.LittleMince,
        [_HIKINIKU_01] = Handfuls.Mince,
        [_BEEF] = Handfuls.Beef,
        [_TORINIKU] = Handfuls.Chicken,
        [_IKA] = Handfuls.Squid,
        [_EBI] = Handfuls.Shrimps,
        [_EBI_01] = Handfuls.SmallShrimps,
        [_ASARI] = Handfuls.Clams,
    };

    /// <summary>
    /// m_bColor is set only for food with exactly one look.
    /// </summary>
    public static SceneObject Build(Handful food) => food.Build()
        .Add(new MG003_Saute_Resource { m_resMaterials = food.Looks, m_bColor = food.Looks.Length == 1 }).Object;
}
