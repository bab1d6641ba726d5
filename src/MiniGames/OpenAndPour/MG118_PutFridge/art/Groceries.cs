/*
 * Supplies the groceries' models and the trigger boxes that tell their size. Each row of All ties
 * a tool kind to a width, a height and a method that shapes the model, and Register makes a prop
 * template of it. The boxes come from the table and are not measured from the models, so a model
 * that changes its size needs its row changed too.
 */
using static Kelu.Art.Palette;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG118;

/// <summary>What fills the fridge. Each stands on y = 0, and its collider says how much room it takes.</summary>
static class Groceries
{
    const float Depth = 9;

    /// <summary>
    /// The containers get their width twice, once for the box and once for the model; the two
    /// numbers must stay equal.
    /// </summary>
    static readonly (eRES_TOOL_COMMON Kind, float Width, float Height, Func<Shape> Model)[] All =
    [
        (tool_reizou_10, 5, 11.4f, Milk), (tool_reizou_11, 7.2f, 7, Tomatoes), (tool_reizou_12, 5, 14, Bottle),
        (tool_reizou_13, 6.8f, 8.4f, Can), (tool_reizou_14, 13, 6.8f, () => Container(13, Tangerine, Pea)),
        (tool_reizou_15, 12, 6.8f, () => Container(12, Bowl, Rose)), (tool_reizou_16, 5.6f, 13, Juice),
    ];

    public static void Register(Catalogue catalogue)
    {
        foreach (var (kind, width, height, model) in All)
        {
            // The loop variables are new on each pass, so this lambda keeps its own row whenever
            // it runs.
            PropTemplates.Add(catalogue, kind, root =>
            {
                root.Part("Model", Materials.Enamel, Meshes.Of(kind, _ => model()));
                // Milk, 11.4 high, gets its centre at 5.7 and so reaches from 0 to 11.4.
                root.Add(new BoxCollider { Center = new(0, height / 2, 0), Size = new(width, height, Depth), IsTrigger = true });
            });
        }
    }

    static Shape Milk() => Tools.Carton(4.8f, 8.4f, Enamel, Sky)
        .Add(Shape.Ball(1.1f, 1.3f, 0.25f).Paint(Enamel).Move(0, 3.6f, 2.6f));

    static Shape Juice() => Tools.Carton(5.4f, 10, Tangerine, Leaf)
        .Add(Shape.Ball(1.7f, 1.7f, 0.3f).Paint(Sunshine).Move(0, 4.6f, 2.85f))
        .Add(Shape.Ball(0.8f, 0.35f, 0.2f).Turn(0, 0, 30).Paint(Leaf).Move(0.7f, 6.4f, 2.95f));

    /// <summary>
    /// The ball is 3 high each way from its centre, so lifting it by 3 rests it on y = 0 and puts
    /// its top at 6, where leaf and stalk begin.
    /// </summary>
    static Shape Tomatoes() => Shape.Ball(3.5f, 3, 3.4f).Paint(Tomato).Move(0, 3, 0)
        .Add(Shape.Extrude(Outline.Star(5, 2, 0.7f, 0.15f), 0.3f).Paint(Leaf).Move(0, 6, 0))
        .Add(Shape.Capsule(new(0, 6, 0), new(0.4f, 7.1f, 0), 0.28f).Paint(DarkLeaf));

    static Shape Bottle() => Tools.Bottle.ToShape(Leaf).Scale(1.06f);

    /// <summary>
    /// The coloured band has a radius of 3.36 against the wall's 3.3, so it lies just outside the
    /// metal and is not hidden in it.
    /// </summary>
    static Shape Can() => Shape.Lathe((0, 0, 0, SteelShade), (3.3f, 0, 0.3f), (3.3f, 7.8f, 0.2f), (3, 8.2f, 0.1f),
            (2.9f, 7.9f), (0, 7.9f))
        .Add(Shape.Lathe((3.36f, 0.9f, 0, Coral), (3.36f, 7.1f)))
        .Add(Shape.Ball(1.6f, 1.1f, 0.3f).Paint(EggCream).Move(0, 4, 3.25f));

    /// <summary>A box of leftovers under a coloured lid.</summary>
    static Shape Container(float width, Color lid, Color food) => Shape.Box(width - 0.8f, 5, 8, 0.9f).Paint(Glass)
        .Move(0, 2.5f, 0)
        .Add(Shape.Box(width - 2, 2.6f, 8.1f, 0.5f).Paint(food).Move(0, 2, 0))
        .Add(Shape.Box(width, 1.4f, 8.8f, 0.6f).Paint(lid).Move(0, 5.6f, 0))
        .Add(Shape.Box(width - 3, 0.5f, 5.8f, 0.2f).Paint(lid.Lighter(0.25f)).Move(0, 6.4f, 0));
}
