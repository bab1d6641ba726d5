using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG277;

/// <summary>Four dishes around the plate on which the burger grows.</summary>
sealed class MG277_Scene : IContent
{
    public const string Name = "MG277_Burger";

    const float FoodSize = 1.5f;

    /// <summary>Behind and before the burger, so that it has the middle to itself. The last one is the top.</summary>
    static readonly Vector3[] DishPlaces = [new(14.8f, 0, 7.5f), new(15, 0, -13), new(-15, 0, -13), new(-14.8f, 0, 7.5f)];

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG277_Burger.BASE_CAMERA_DATA);
        var game = stage.Add(new MG277_Burger
        {
            s_GameData = Layers(MG277_Burger.ChosenVariant()),
            p_Main2D = stage.Root2D,
            END_KIRA_W = 210,
            END_KIRA_H = 190,
            DIV_Y_2D_KIRAKIRA = 60,
        });
        Caption<Tip>.Build(stage.Root2D, game: 277, () => game.Advice, warnings: [Tip.Wrong, Tip.Beside]);
    }

    /// <summary>What the steps before have made ready.</summary>
    static MG277_Burger_Data Layers(int variant) => variant switch
    {
        1 => Data(
            Base(2, () => BagelHalf().Add(Shape.Torus(2.95f, 1.3f).Scale(1, 0.25f, 1).Paint(Garnish.Cream).Move(0, 1.75f, 0))),
            Layer(0.6f, () => Garnish.Lettuce(5.4f)), Layer(0.7f, TomatoSlices),
            Layer(0.6f, () => RawHamSlices().Scale(1, 0.55f, 1)), Layer(1.8f, BagelTop)),
        2 => Data(Base(1.6f, BunFoot), Layer(0.5f, () => Garnish.Lettuce(5.8f)), Layer(2.2f, CheesyPatty),
            Layer(0.7f, TomatoSlices), Layer(3.6f, BunTop)),
        _ => Data(Base(1.6f, BunFoot), Layer(0.6f, () => Garnish.Lettuce(5.8f)), Layer(1.9f, ChickenSteak),
            Layer(0.6f, HamSlices), Layer(3.6f, BunTop)),
    };

    static MG277_Burger_Data Data((SceneObject Model, float Height) foot, params SceneObject[] layers) => new()
    {
        p_BaseModelData = foot.Model, p_BaseSetOnY = foot.Height, p_IngredData = layers, p_IngredSetPos = DishPlaces,
    };

    static (SceneObject Model, float Height) Base(float height, Func<Shape> model) =>
        (Layer(height, model), MG277_Burger_Data.DishFloor + FoodSize * height);

    /// <param name="height">At which the next layer lies on it.</param>
    static SceneObject Layer(float height, Func<Shape> model) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Layer");
        root.AddChild("Soft").Add<Jelly>().Object.Part("Food", Materials.Wet, model).Scaled(FoodSize);
        root.AddChild(MG277_Burger_FallIngred.POS_NAME, new(0, FoodSize * height, 0));
        return root;
    });
}
