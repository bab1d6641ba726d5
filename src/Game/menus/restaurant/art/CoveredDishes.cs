/*
 * Models the covered dishes of the stock row in two ways: as separate pieces handed to
 * task_Restaurant_Cloche_Data, and as a photo of one plate with its lid. Both take the same Plate
 * and Lid, so a change to either shape shows in the room and in the picture. The shapes are passed
 * on as functions, which Piece turns into templates with a mesh and a material.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The pieces of the row that shows the stock: little tables, dishes with silver lids, and marks.</summary>
static class CoveredDishes
{
    const float MarkSize = 60;

    /// <summary>
    /// The two marks are told apart only by their place in the array: the round one comes first,
    /// the star second.
    /// </summary>
    public static SceneObject Template => SceneObject.Template(() => new SceneObject("CoveredDishes")
        .Add(new task_Restaurant_Cloche_Data
        {
            p_oCloche = Piece(Materials.Steel, Lid),
            p_oClocheDish = Piece(Materials.Enamel, Plate),
            p_oClocheTable = Piece(Materials.Clay, ClothedTable),
            p_oClocheTable_Mini = Piece(Materials.Clay, LittleTable),
            p_sprExclamation = [OneSoldOut, AllSoldOut],
        }).Object);

    public static Sprite Picture(float size) => Photos.Of("CoveredDish", size, size, static place =>
    {
        place.Part("Plate", Materials.Enamel, Plate);
        place.Part("Lid", Materials.Steel, Lid);
    }, pitch: 25);

    static Sprite OneSoldOut => Painter.Sprite("OneSoldOut", MarkSize, MarkSize, static p => p
        .Sticker(Figure.Circle(20), Slabs.Fair).Text("!", TextStyles.On(Slabs.Fair, 34)));

    static Sprite AllSoldOut => Painter.Sprite("AllSoldOut", MarkSize, MarkSize, static p => p
        .Sticker(Figure.Star(25, 9, 0.76f), Slabs.Over).Text("!!", TextStyles.On(Slabs.Over, 32)));

    static SceneObject Piece(Material material, Func<Shape> shape) =>
        SceneObject.Template(() => new SceneObject("Piece").Showing(Meshes.Of(shape), material));

    /// <summary>
    /// The profile runs down the inside from 3.2 to the rim and back up the outside to 3.62, which
    /// leaves the lid hollow with a wall. The knob reaches down to 3.5, a little into the top, so
    /// that no gap shows.
    /// </summary>
    static Shape Lid() => Shape
        .Lathe(40, (0, 3.2f), (1.2f, 3, 1.4f), (2.2f, 2.35f, 1.4f), (2.9f, 1.4f, 1.4f), (3.1f, 0), (3.6f, 0, 0.1f),
            (3.6f, 0.4f, 0.1f), (3.35f, 0.5f), (3.12f, 1.7f, 1.4f), (2.38f, 2.7f, 1.4f), (1.3f, 3.38f, 1.4f), (0, 3.62f))
        .Paint(Steel)
        .Add(Shape.Ball(0.7f, 0.6f, 0.7f, segments: 16).Paint(Brass).Move(0, 4.1f, 0));

    /// <summary>
    /// Modelled around the same origin as the lid, so Picture can lay one on the other without
    /// moving them: the lid's rim ends at 3.6, inside the plate's 4.
    /// </summary>
    static Shape Plate() => Shape
        .Lathe(40, (0, 0), (2.6f, 0, 0.1f), (4, 0.35f, 0.1f), (3.9f, 0.5f, 0.1f), (2.7f, 0.2f, 0.1f), (0, 0.2f))
        .Paint(Enamel);

    /// <summary>A round table whose cloth falls to the floor in folds. It gets its colour in the room.</summary>
    static Shape ClothedTable() => Shape.Lathe(48, (0, 0), (4.3f, 0), (4, 5.4f, 0.6f), (0, 5.5f)).Deform(static point =>
    {
        // Nine whole waves meet without a seam where Atan2 jumps from pi to -pi. They fade with
        // height: at the floor the radius of 4.3 swings between about 4 and 4.6, at 5.5 not at
        // all.
        float fold = 1 + 0.07f * (1 - point.Y / 5.5f) * MathF.Cos(9 * MathF.Atan2(point.Z, point.X));
        return point with { X = fold * point.X, Z = fold * point.Z };
    });

    /// <summary>Paler than a stool, so that nobody takes it for a seat.</summary>
    static Shape LittleTable() => Shape.Lathe((0, 0), (2, 0, 0.3f), (1.8f, 0.6f, 0.2f), (0.5f, 1, 0.3f), (0.5f, 3.9f), (0, 3.9f))
        .Add(Shape.Cylinder(2.8f, 0.7f, 0.3f).Move(0, 3.8f, 0)).Paint(Enamel)
        .Add(Shape.Torus(2.5f, 0.2f).Paint(Mint).Move(0, 4.45f, 0));
}
