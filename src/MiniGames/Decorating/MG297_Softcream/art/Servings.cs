using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG297;

/// <summary>What the cream goes on in each variant.</summary>
static class Servings
{
    const int WhiteCream = 1, MashedPotato = 3;

    public static readonly Func<MG297_Softcream_Data>[] All = [Pancakes, Cupcake, PotatoSnowman];

    public static SceneObject Build(int variant)
    {
        var data = All[variant]();
        data.p_TimeLimit = 600 * data.IngredSetNum;
        data.ItemData = SceneObject.Template(Squeezer.Build);
        data.IngredSlowNGData = SceneObject.Template(Squeezer.BuildDrip);
        data.IngredBottomData = SceneObject.Template(() => Layer(SoftSwirl.Turn));
        data.IngredTopData = SceneObject.Template(() => Layer(SoftSwirl.Peak, SoftSwirl.PeakTaper));
        return new SceneObject($"MG297_{variant:00}").Add(data).Object;
    }

    static MG297_Softcream_Data Pancakes() => new()
    {
        IngredSetNum = 3,
        Filling = WhiteCream,
        LayTable = Toppings.ForPancakes,
        Spacing = 11,
        OthersSize = 0.5f,
        IngredBaseData = Base(5.4f, dish =>
        {
            Tools.Plate.Build(dish, Sky);
            dish.Part("Pancakes", Materials.Vegetable, () => Preparations.PancakeStack().Scale(1.15f, 1, 1.15f)).At(0, 0.5f, 0);
        }),
    };

    static MG297_Softcream_Data Cupcake() => new()
    {
        IngredSetNum = 3,
        p_TexChangeFlag = true,
        LayTable = Toppings.ForCupcakes,
        IngredBaseData = Base(7.6f, cake =>
        {
            cake.Part("Paper", Materials.Clay.Tinted(Sky), Bakery.CupcakePaper).Scaled(1.75f);
            cake.Part("Sponge", Materials.Vegetable, () => Bakery.CupcakeSponge(1).Scale(1.5f, 1.7f, 1.5f));
        }),
    };

    static MG297_Softcream_Data PotatoSnowman() => new()
    {
        IngredSetNum = 4,
        MinSize = 0.6f,
        Filling = MashedPotato,
        LayTable = Toppings.ForSnowman,
        Spacing = 11,
        OthersSize = 0.5f,
        IngredBaseData = Base(2.8f, dish =>
        {
            Tools.Plate.Build(dish, Cherry);
            dish.Part("Lettuce", Materials.Vegetable, () =>
                Garnish.Lettuce(4.8f).Turn(10, 0, 0).Move(5, 0.8f, 0).Around(6).Add(Garnish.Lettuce(5.4f).Move(0, 1.9f, 0)))
                .At(0, 0.6f, 0);
        }),
    };

    static SceneObject Base(float height, Action<SceneObject> fill) => SceneObject.Template(() =>
    {
        var dish = new SceneObject("Serving");
        fill(dish);
        dish.AddChild("pos_food_00", new(0, height, 0));
        return dish;
    });

    /// <summary>White, to be tinted.</summary>
    static SceneObject Layer(Func<float, Vector3> path, Func<float, float>? taper = null)
    {
        var layer = new SceneObject("Layer").AsMover();
        Rope.Build(layer, "Cream", Materials.Vegetable,
            new(SoftSwirl.Thickness, Color.White) { Ridges = 7, Twist = 9, Taper = taper, Swelling = 5 }, path);
        return layer;
    }
}
