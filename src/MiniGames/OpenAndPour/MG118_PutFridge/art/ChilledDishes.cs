/*
 * Builds a template for each of the seven variants, which differ in their contents and in the room
 * they take. All pairs a width and height with a fill method; Dish makes the root with its trigger
 * box and hands it to that method, which adds the model parts. Parts are placed in the root's own
 * space, so contents that lie at 6 or 7 leave the space below them to a holder.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG118;

/// <summary>What is to be chilled, as the step before has left it. Each lies where its holder has room for it.</summary>
static class ChilledDishes
{
    /// <summary>By variant. The width is that of the holder.</summary>
    public static SceneObject[] All() =>
    [
        Dish(20, 9, MarinatedChicken), Dish(20, 9, IceCream), Dish(19, 5, Drops), Dish(19, 6, Dough),
        Dish(18.4f, 10, Mousse), Dish(20, 7, LemonMousse), Dish(20, 7, Cheesecake),
    ];

    static SceneObject Dish(float width, float height, Action<SceneObject> fill) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Dish");
        // Half the height as the centre puts the bottom at y = 0: 20 by 9 reaches from 0 to 9 in y
        // and from -10 to 10 in x.
        root.Add(new BoxCollider { Center = new(0, height / 2, 0), Size = new(width, height, 18), IsTrigger = true });
        fill(root);
        return root;
    });

    static void MarinatedChicken(SceneObject dish)
    {
        dish.Part("Marinade", Materials.Wet, () => Broth(Soup.Darker(0.15f))).At(0, 6.2f, 0);
        // The share of Soup in the colour swings between 0.1 and 0.6 with x and z.
        dish.Part("Chicken", Materials.Wet, () => Shape.Ball(2.2f, 1.5f, 1.8f, squareness: 2.6f).Wobble(0.12f, 2)
            .Paint(point => Color.Lerp(Chicken, Soup, 0.35f + 0.25f * MathF.Sin(2 * point.X + 3 * point.Z)))
            .Heap(14, 6.6f, 3, tumble: 30)).At(0, 6.8f, 0);
    }

    static void IceCream(SceneObject dish) => dish.Part("Ice cream", Materials.Clay, () => Shape.Lathe(40,
            (8.7f, 0, 0, EggCream), (7.6f, 0.9f, 0.8f, Butter.Lighter(0.55f)), (5.4f, 0.7f, 0.6f), (3.6f, 1.8f, 0.8f),
            (1.6f, 1.5f, 0.5f), (0, 2.6f))
        .Wobble(0.05f, 3)).Scaled(1.04f, 1.4f, 1.04f).At(0, 7, 0);

    /// <summary>
    /// The remainder gives the column and the whole division the row: drop 4 gets x = 6 * 1 - 6 = 0
    /// and z = 6 * 1 - 3 = 3.
    /// </summary>
    static void Drops(SceneObject dish) => dish.Part("Drops", Materials.Wet,
        () => Shape.Many(6, i => ChocolateNutDrop(i).Move(6 * (i % 3) - 6, 0, 6 * (i / 3) - 3))).At(0, 0.4f, 0);

    static void Dough(SceneObject dish) =>
        dish.Part("Dough", Materials.Dough, Foods.DoughBall).At(0, 0.3f, 0).Scaled(0.95f, 0.9f, 1.2f);

    static void Mousse(SceneObject dish) => dish.Part("Mousse", Materials.Clay, () => Shape.Lathe(40,
        (8.2f, 0, 0, Chocolate), (7, 0.7f, 0.6f, Chocolate.Lighter(0.12f)), (4.6f, 0.6f, 0.6f), (2.6f, 1.7f, 0.8f), (0, 2.2f)))
        .At(0, 6.6f, 0);

    static void LemonMousse(SceneObject dish) => dish.Part("Mousse", Materials.Wet, () => Shape.Lathe(40,
        (9.1f, 0, 0, Lemon.Lighter(0.45f)), (8.4f, 0.3f, 0.3f, Lemon.Lighter(0.6f)), (0, 0.35f))).At(0, 6, 0);

    static void Cheesecake(SceneObject dish) =>
        dish.Part("Cheesecake", Materials.Clay, () => Bakery.Cheesecake(Round(8.6f)).Scale(1, 1.35f, 1)).At(0, 0.8f, 0);
}
