namespace Kelu.Game;

/// <summary>The icons of the recipes, on two sheets that together are indexed by catalogue number.</summary>
sealed class RecipeIcons : IContent
{
    const int PerSheet = 64;

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(_Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_00", () => Sheet(0));
        catalogue.Asset(_Fenk_Folder.RECIPE_ICON + "tex_icon_RCP_01", () => Sheet(PerSheet));
    }

    static Sprite[] Sheet(int first) => [.. Enumerable.Range(first, PerSheet).Select(Of)];

    static Sprite Of(int catalogueNumber) => catalogueNumber switch
    {
        1 => DishIcons.HamburgerSteak,
        2 => DishIcons.Of("pizza"), // Pizza
        3 => DishIcons.Omelette,
        4 => DishIcons.CabbageRolls,
        5 => DishIcons.Of("dumpling"), // Dumplings
        6 => DishIcons.Of("hot_dog"), // Hot Dog
        7 => DishIcons.Of("moon_cake", "jack_o_lantern"), // Pumpkin Cakes
        8 => DishIcons.Of("cupcake"), // Cupcakes
        9 => DishIcons.Of("wood", "chocolate_bar"), // Chocolate Log
        10 => DishIcons.Of("cookie", "strawberry"), // Jam Cookies
        11 => DishIcons.Of("chocolate_bar", "peanuts"), // Chocolate Nut Drops
        12 => DishIcons.Of("pie", "red_apple"), // Apple Pie
        13 => DishIcons.Of("burrito", "strawberry"), // Sweet Crêpes
        14 => DishIcons.Of("pot_of_food", "oyster"), // Clam Chowder
        15 => DishIcons.Of("sandwich"), // Ham Sandwich
        18 => DishIcons.Of("falafel", "tomato"), // Meatballs
        19 => DishIcons.Of("pancakes"), // Pancakes
        20 => DishIcons.Of("ice_cream"), // Ice Cream
        22 => DishIcons.Of("hamburger", "poultry_leg"), // Chicken Burger
        23 => DishIcons.Of("oden", "poultry_leg"), // Chicken Skewers
        24 => DishIcons.Of("falafel", "teacup_without_handle"), // Sesame Balls
        25 => DishIcons.Of("falafel", "octopus"), // Octopus Balls
        26 => DishIcons.Of("fried_shrimp"), // Shrimp Tempura
        30 => DishIcons.Of("tropical_drink", "red_apple"), // Fruit Punch
        31 => DishIcons.Of("spaghetti", "bacon"), // Carbonara
        33 => DishIcons.Of("fish", "lemon"), // Butter-Fried Fish
        34 => DishIcons.Of("spaghetti"), // Spaghetti Bolognese
        35 => DishIcons.LocoMoco,
        36 => DishIcons.Cutlet,
        37 => DishIcons.Of("shallow_pan_of_food"), // Paella
        38 => DishIcons.Lasagne,
        40 => DishIcons.Of("doughnut"), // Doughnuts
        42 => DishIcons.Of("shortcake"), // Strawberry Cake
        43 => DishIcons.Of("crab", "hot_pepper"), // Stir-Fried Crab
        45 => DishIcons.Of("croissant", "chocolate_bar"), // Chocolate Horns
        46 => DishIcons.Of("curry_rice"), // Curry and Rice
        49 => DishIcons.Of("flatbread", "cooking"), // Galette
        50 => DishIcons.Of("spaghetti", "herb"), // Pesto Pasta
        51 => DishIcons.Of("steaming_bowl", "fish_cake_with_swirl"), // Udon Noodles
        52 => DishIcons.Of("french_fries"), // French Fries
        53 => DishIcons.Of("bread", "butter"), // Pound Cake
        55 => DishIcons.Of("custard"), // Caramel Pudding
        56 => DishIcons.Of("cut_of_meat"), // Steak
        57 => DishIcons.Of("fondue", "potato"), // Potato Gratin
        58 => DishIcons.Of("poultry_leg"), // Fried Chicken
        59 => DishIcons.Of("steaming_bowl"), // Ramen
        61 => DishIcons.Of("pie", "cherries"), // Cherry Pie
        62 => DishIcons.Of("bread", "ghost"), // Spooky Bread Bowl
        63 => DishIcons.Of("cooked_rice", "avocado"), // Tuna Rice Bowl
        64 => DishIcons.Of("cookie", "christmas_tree"), // Gingerbread
        65 => DishIcons.Of("snowman", "potato"), // Potato Snowman
        66 => DishIcons.Of("pot_of_food", "rice_ball"), // Rice Cake Soup
        67 => DishIcons.Of("sushi"), // Sushi
        68 => DishIcons.Of("cookie", "red_heart"), // Heart Cookies
        69 => DishIcons.Of("custard", "chocolate_bar"), // Chocolate Mousse
        70 => DishIcons.Of("egg", "herb"), // Stuffed Eggs
        71 => DishIcons.Of("meat_on_bone", "herb"), // Herb Roast
        72 => DishIcons.Of("shortcake", "lemon"), // Chilled Cheesecake
        73 => DishIcons.Of("birthday_cake", "sushi"), // Sushi Cake
        74 => DishIcons.Of("meat_on_bone", "fire"), // Flambéed Beef
        75 => DishIcons.OmeletteRice,
        76 => DishIcons.Of("shaved_ice"), // Shaved Ice
        77 => DishIcons.Of("steaming_bowl", "ice"), // Chilled Noodles
        78 => DishIcons.Of("spaghetti", "squid"), // Squid Pasta
        79 => DishIcons.Of("hamburger", "french_fries"), // Burger and Fries
        80 => DishIcons.Of("pot_of_food", "shrimp"), // Seafood Stew
        81 => DishIcons.Of("steaming_bowl", "fried_shrimp"), // Tempura Noodles
        82 => DishIcons.Of("dango"), // Sweet Rice Skewers
        83 => DishIcons.Of("bento_box"), // Sushi Lunch Box
        84 => DishIcons.Of("pot_of_food", "potato"), // Meat and Potato Stew
        85 => DishIcons.Of("pie", "cheese_wedge"), // Baked Cheesecake
        86 => DishIcons.Of("baguette_bread", "chocolate_bar"), // Éclairs
        _ => DishIcons.Of("fork_and_knife_with_plate"),
    };
}
