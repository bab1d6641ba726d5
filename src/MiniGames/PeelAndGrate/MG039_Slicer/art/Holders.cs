using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG039;

/// <summary>What the slices land on, and the hands that hold it.</summary>
static class Holders
{
    const int CheesePlaces = 30;
    const float BaseHeight = 0.9f, TinFloor = 0.8f;

    public static void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_pizza_01, Pizza);

    /// <summary>By variant. They are so far away that a stroke straight at what they hold is never too slanted.</summary>
    public static SceneObject[] Hands()
    {
        var pizza = SceneObject.Template(() => Hand(new(0, 2.1f, -7.5f), new(13.4f, 1.2f, -7.5f), 0, size: 1.2f));
        return [pizza, pizza, SceneObject.Template(() => Hand(new(0, 1, -5.2f), new(11.5f, 7.4f, -5.2f), 5, size: 0.88f))];
    }

    /// <summary>The tin's filling and a quarter of its biscuit base.</summary>
    public static SceneObject TinParts()
    {
        var root = new SceneObject("MG039_20").Hidden();
        var filling = root.AddChild("MG039_20_02").AsMover();
        var quarters = filling.AddChild("LO_MG039_20_03");
        for (int i = 0; i < 4; i++) quarters.AddChild($"Quarter {i}", new(0, TinFloor, 0)).Turned(0, 90 * i, 0);

        // One slice after another as the animation goes on.
        var lemons = filling.AddChild("Lemons", new(0, TinFloor + BaseHeight, 0));
        var clip = Clip.Once("Fill", 1, Ease.Linear);
        for (int i = 0; i < LemonsOnBase; i++)
        {
            lemons.Part($"Lemon {i}", Materials.Wet, Meshes.Of(i, LemonOnBase)).Hidden();
            clip.Show($"Lemon {i}", false, ((i + 0.5f) / LemonsOnBase, true));
        }

        lemons.Animate(clip);
        lemons.Add(new scr039_Anim());
        root.AddChild("MG039_20_03")
            .Part("Biscuit", Materials.Vegetable, () => Layers(Sector(9, 90), (Garnish.Crust, BaseHeight)));
        return root;
    }

    /// <summary>With its sauce, and places for the cheese.</summary>
    static void Pizza(SceneObject root)
    {
        root.Part("Board", Materials.Clay, () => Shape.Cylinder(10.6f, 0.7f, 0.3f).Paint(Wood));
        root.Part("Dough", Materials.Wet, () => PizzaDough().Add(Sauce().Move(0, 0.5f, 0)))
            .At(0, 0.7f, 0);
        root.Add(new tool_pizza_01
        {
            LOCATER_CHEESE = [.. Enumerable.Range(0, CheesePlaces).Select(CheesePlace)],
        });

        SceneObject CheesePlace(int i) =>
            root.AddChild($"Cheese {i}", Shape.Spread(i, CheesePlaces, 6.9f).WithY(1.8f + 0.1f * (i % 4))).Turned(0, 77 * i, 0);
    }

    /// <summary>Spread with the back of a spoon, and strewn with oregano.</summary>
    static Shape Sauce() => Garnish.Pool(Palette.Tomato, 8.5f)
        .Add(Shape.Many(3, i => Shape.Torus(2 + 2.1f * i, 0.42f).Scale(1, 0.4f, 1).Paint(Palette.Tomato.Lighter(0.14f))
            .Move(0.3f * i, 0.42f, 0)))
        .Add(Garnish.Bit(Palette.DarkLeaf, 0.34f, 0.1f, 0.18f).Strewn(34, 7, 0.1f, 3).Move(0, 0.5f, 0));

    /// <param name="tool">The place of what is held.</param>
    /// <param name="grip">The place of the hand on the left, as the player sees it.</param>
    /// <param name="roll">How far the palms turn inwards.</param>
    static SceneObject Hand(Vector3 tool, Vector3 grip, float roll, float size = 1)
    {
        var root = new SceneObject("MG039_PizzaHand").AsMover();
        return root.Add(new scr039_Hand
        {
            LOCATER_TOOL = root.AddChild("Tool", tool).Scaled(size),
            LOCATER_HAND_01 = root.AddChild("Right", grip with { X = -grip.X }).Turned(roll, -90, 0).Scaled(0.85f),
            LOCATER_HAND_02 = root.AddChild("Left", grip).Turned(roll, 90, 0).Scaled(0.85f),
        }).Object;
    }
}
