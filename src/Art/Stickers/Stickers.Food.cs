/*
 * Makes the food and kitchen stickers by photographing 3D models through Taken and, for many,
 * painting a face on the picture. Fresh and Ware serve models that exist elsewhere, Served reuses
 * the picture of a numbered dish, and four fruits are modelled at the end. The lists are computed
 * properties, so each read runs their entries again; a caller that wants the same array twice has
 * to keep it.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// What is cooked, what it is cooked in, and what becomes of it: photos of the game's own models, many with a face.
public static partial class Stickers
{
    static Sprite[] Vegetables =>
    [
        Fresh(Foods.Carrot, Mood.Happy, turn: 28, x: 7, y: 14, size: 0.62f),
        Fresh(Foods.Onion, Mood.Shy, y: -14),
        Fresh(Foods.Tomato, Mood.Laughing, y: -8),
        Fresh(Foods.Potato, Mood.Sleepy, turn: -8, y: -2, size: 0.9f),
        Fresh(Foods.Aubergine, Mood.Proud, turn: -14, x: -5, y: -20, size: 0.8f),
        Fresh(Foods.Mushroom, Mood.Winking, y: -26, size: 0.7f),
        Fresh(Foods.Pepper, Mood.Grumpy, y: -10),
        Fresh(Foods.Cabbage, Mood.Singing, y: -10),
    ];

    static Sprite[] Fruit =>
    [
        Fresh(Foods.Strawberry, Mood.Laughing, y: 4, size: 0.85f),
        Fresh(Foods.Apple, Mood.Winking, y: -12),
        Fresh(Foods.Lemon, Mood.Cheeky, turn: -50, y: 0, size: 0.9f),
        Taken("kiwi", place => place.Part("Kiwi", Materials.Wet, static () => Foods.Kiwi.Piece(0, 0.55f).Turn(76, 0, 0)),
            p => p.Face(Mood.Surprised, 0, 0, 0.85f)),
        Taken("avocado", place => place.Part("Avocado", Materials.Wet, Avocado).Turned(0, 0, 12),
            p => p.Face(Mood.Dreamy, 3, -20, 0.75f)),
        Taken("cherries", place => place.Part("Cherries", Materials.Wet, Cherries),
            p => p.Face(Mood.Laughing, -25, -25, 0.6f, 8).Face(Mood.Winking, 27, -22, 0.6f, -8)),
        Taken("watermelon", place => place.Part("Watermelon", Materials.Wet, Watermelon).Turned(0, 0, 10),
            p => p.Face(Mood.Proud, 0, 2, 0.95f, -10)),
        Taken("banana", place => place.Part("Banana", Materials.Vegetable, Banana),
            p => p.Face(Mood.Winking, -8, -16, 0.72f, -14)),
    ];

    /// <summary>
    /// The whisk goes to Taken directly, because Ware offers neither a tilt nor a pitch. The child
    /// node carries the tilt of 38 degrees, apart from the whisk's own turn of -90.
    /// </summary>
    static Sprite[] Kitchenware =>
    [
        Ware(Tools.Pot, Mood.Happy, y: -14),
        Ware(Tools.Kettle, Mood.Singing, y: -14, size: 0.85f),
        Ware(Tools.Cup, Mood.Dreamy, x: -9, y: -20, size: 0.8f),
        Ware(Tools.Fridge, Mood.Proud, y: -14, size: 0.75f),
        Ware(Tools.Shaker, Mood.Cheeky, y: -12, size: 0.8f),
        Ware(Tools.Scales, Mood.Surprised, y: -2, size: 0.6f),
        Ware(Tools.SqueezeBottle, Mood.Laughing, y: -14, size: 0.7f),
        Taken("whisk", place => Tools.Whisk.Build(place.AddChild("Tilted").Turned(0, 0, 38)).Turned(-90, 0, 0), pitch: 8),
    ];

    static Sprite[] Dishes =>
    [
        Served(1), Served(2), Served(6), Served(67), Served(59), Served(75), Served(23), Served(79),
    ];

    static Sprite[] Sweets =>
    [
        Served(42), Served(8), Served(10), Served(40), Served(19), Served(20), Served(30), Served(13),
    ];

    /// <summary>
    /// Turn reaches the model alone, through a child node, while x, y and size place the face on
    /// the picture. A new turn therefore usually needs a new face position.
    /// </summary>
    static Sprite Fresh(Food food, Mood mood, float turn = 0, float x = 0, float y = 0, float size = 1) =>
        Taken(food.Name, place => place.AddChild("Turned").Turned(0, 0, turn)
            .Showing(Meshes.Of(food, static food => food.Whole()), food.Material), p => p.Face(mood, x, y, size), pitch: 10);

    static Sprite Ware(Tool tool, Mood mood, float x = 0, float y = 0, float size = 1) =>
        Taken(tool.Name, place => tool.Build(place), p => p.Face(mood, x, y, size));

    /// <summary>
    /// Art.Dishes is written out because plain Dishes means the sticker list above. A number used
    /// in the lists must have its entry in ByNumber.
    /// </summary>
    static Sprite Served(int recipe) => Taken($"dish {recipe}", Art.Dishes.ByNumber[recipe].Picture, pitch: 42);

    /// <summary>
    /// Skin, flesh and stone are stacked along Y while the fruit lies flat. The two turns come
    /// last, so they swing all three layers together to face the camera.
    /// </summary>
    static Shape Avocado() => Shape
        .Extrude([(0, 6.5f, 2.4f), (-4.6f, -2.4f, 4.4f), (0, -6.4f, 4), (4.6f, -2.4f, 4.4f)], 2.4f, 0.8f)
        .Paint(DarkLeaf.Darker(0.4f))
        .Add(Shape.Extrude([(0, 5.8f, 2), (-4, -2.4f, 4), (0, -5.7f, 3.6f), (4, -2.4f, 4)], 1, 0.4f)
            .Paint(Leaf.Lighter(0.45f)).Move(0, 1, 0))
        .Add(Shape.Ball(2.1f).Paint(Cocoa).Move(0, 1.2f, 1.2f)).Turn(0, 180, 0).Turn(90, 0, 0);

    /// <summary>
    /// Each stalk starts 0.4 below the top of its ball, so no gap shows, and both end at (0, 10,
    /// 0), where they meet.
    /// </summary>
    static Shape Cherries() => Shape.Ball(3.4f, 3.2f, 3.4f).Paint(Cherry).Move(4, 0, 0)
        .Add(Shape.Ball(3.4f, 3.2f, 3.4f).Paint(Cherry).Move(-4.2f, 0.6f, 0.4f))
        .Add(Shape.Sweep([new(4, 2.8f, 0), new(3, 6, 0), new(0, 10, 0)], 0.35f)
            .Add(Shape.Sweep([new(-4.2f, 3.4f, 0.4f), new(-2.6f, 7, 0.2f), new(0, 10, 0)], 0.35f)).Paint(DarkLeaf))
        .Add(Shape.Ball(2.8f, 0.4f, 1.4f).Paint(Leaf).Turn(0, 0, 18).Turn(50, 0, 0).Move(-2.8f, 10, 0));

    static Shape Watermelon()
    {
        // Each smaller wedge is also thicker, 2.4, 2.6, then 2.9, so its face stands out in front
        // of the one around it instead of being buried. The seeds sit at x -5.2 to 5.2 in steps of
        // 2.6, by turns at y -1 and -5.2.
        return Wedge(8.6f, 2.4f, DarkLeaf).Add(Wedge(7.9f, 2.6f, PaleLeaf).Move(0, 0.01f, 0)).Add(Wedge(7.3f, 2.9f, Cherry))
            .Add(Shape.Many(5, i => Shape.Ball(0.28f, 0.5f, 0.2f).Paint(Lash)
                .Move(new Vector3(2.6f * (i - 2), i % 2 == 0 ? -1 : -5.2f, 1.5f))));

        // Makes a half disc by pressing every point above the middle down to Y 0: a point at Y 3
        // lands on 0, one at -3 stays.
        static Shape Wedge(float radius, float thickness, Color color) =>
            Shape.Cylinder(radius, thickness, 0.3f, 48).Turn(90, 0, 0).Deform(point => point.WithY(MathF.Min(point.Y, 0)))
                .Paint(color);
    }

    /// <summary>
    /// The sine is taken from 0.08 to 0.94 of a half turn, so it never falls to zero and the ends
    /// stay blunt: the radius is about 1.2 at the start, 2.5 in the middle and 1.0 at the end. The
    /// brown stalk and tip cover those ends.
    /// </summary>
    static Shape Banana() => Shape.Sweep([new(7, 6, 0), new(5.4f, 1, 0), new(0, -2.4f, 0), new(-6, -1, 0), new(-8.4f, 2.6f, 0)],
            along => 2.5f * MathF.Pow(MathF.Sin(MathF.PI * (0.08f + 0.86f * along)), 0.55f)).Paint(Lemon)
        .Add(Shape.Capsule(new(7, 5.8f, 0), new(7.6f, 8, 0), 0.8f, 0.6f).Paint(Cocoa))
            .Add(Shape.Ball(0.8f).Paint(Cocoa).Move(-8.7f, 3, 0));
}
