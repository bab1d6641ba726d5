/*
 * Gathers the dishes in a table by catalogue number, and holds the wrappers that pair a model with
 * its material. ByNumber is filled once, when the class is initialized, so it keeps one Dish for
 * each number although the properties behind it make a new one at every read. The numbers have
 * gaps, such as 16 and 17, for which the dictionary's indexer throws; a lookup that may miss needs
 * TryGetValue, with Covered to serve instead. A number entered twice raises no error: the later
 * dish replaces the earlier.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The finished dishes of all recipes. See them with <c>./play --scene Gallery_Dishes_1</c>.</summary>
public static partial class Dishes
{
    /// <summary>By the recipe's catalogue number.</summary>
    public static IReadOnlyDictionary<int, Dish> ByNumber { get; } = new Dictionary<int, Dish>
    {
        [1] = HamburgerSteak, [2] = Pizza, [3] = CheeseOmelette, [4] = CabbageRolls, [5] = Dumplings, [6] = HotDog,
        [7] = PumpkinCakes, [8] = Cupcakes, [9] = ChocolateLog, [10] = Macarons, [11] = ChocolateNutDrops, [12] = ApplePie,
        [13] = CrepeCake, [14] = ClamChowder, [15] = HamBagels, [18] = Meatballs, [19] = Pancakes, [20] = IceCream,
        [22] = ChickenBurger, [23] = ChickenSkewers, [24] = SesameBalls, [25] = OctopusBalls, [26] = ShrimpTempura,
        [30] = PuddingWithFruit, [31] = Carbonara, [33] = ButterFriedFish, [34] = SpaghettiBolognese, [35] = LocoMoco,
        [36] = PorkCutlet, [37] = Paella, [38] = Lasagne, [40] = Doughnuts, [42] = StrawberryCake, [43] = CrabFriedRice,
        [45] = ChocolateHorns, [46] = CurryAndRice, [49] = Galette, [50] = PestoPasta, [51] = SobaNoodles, [52] = FrenchFries,
        [53] = PoundCake, [55] = CaramelPudding, [56] = Steak, [57] = PotatoGratin, [58] = FriedChicken, [59] = Ramen,
        [61] = CherryPie, [62] = PumpkinGratin, [63] = TunaAvocadoSalad, [64] = Gingerbread, [65] = PotatoSnowman,
        [66] = RiceCakeSoup, [67] = Sushi, [68] = HeartCookies, [69] = ChocolateMousse, [70] = StuffedEggs, [71] = HerbRoast,
        [72] = LemonMousseCake, [73] = SushiCake, [74] = BeefInRedWine, [75] = OmeletteRice, [76] = ShavedIce,
        [77] = ChilledNoodles, [78] = SquidPasta, [79] = BurgerAndFries, [80] = SeafoodCurry, [81] = TempuraUdon,
        [82] = SweetRiceSkewers, [83] = SushiLunchBox, [84] = MeatAndPotatoStew, [85] = BakedCheesecake, [86] = Eclairs,
    };

    /// <summary>What is served when a dish can't be had.</summary>
    public static Dish Covered => new Dish(Course.Side, Ware.Plate(Lilac),
        Shiny(() => Dome(Steel, 8.6f, 7.5f).Add(Disc(SteelShade, 9, 0.6f)).Add(Blob(Brass, 1.2f, 1, 1.2f).Move(0, 7.3f, 0))))
            .Cold;

    /// <summary>
    /// One material covers the whole model, so a dish with both dull and wet surfaces needs two
    /// helpings, as FrenchFries has for its chips and its ketchup.
    /// </summary>
    static Helping Soft(Func<Shape> model) => new(Materials.Vegetable, model);

    /// <summary>
    /// The wet material also covers whatever is added inside the same model, such as the salad
    /// beside the cheese omelette.
    /// </summary>
    static Helping Shiny(Func<Shape> model) => new(Materials.Wet, model);

    /// <summary>Browned meat, modelled in white.</summary>
    static Helping Seared(Func<Shape> model) =>
        new(Materials.Mottled(Color.Hex(0x9A4A22), 0.45f, 0.3f, 0.5f).Tinted(Color.Hex(0xCB7632)), model);

    /// <summary>Golden crumbs, modelled in white.</summary>
    static Helping Fried(Func<Shape> model) =>
        new(Materials.Mottled(Crust, 0.45f, 0.4f, 0.25f).Tinted(Golden.Lighter(0.12f)), model);
}
