/*
 * Builds a fenced oval lawn with a house, a flower, tulips and a chick on it. The lawn's surface
 * is at 0.6, the height at which the plants and the chick are placed; the house reaches a little
 * into it. Plants have their origin at the root, so the clip's turns sway them from the ground,
 * and the chick's hops and squashes share their key times.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>Pets and plants: a little house with a green roof, a chick at its door and flowers as tall as the house.</summary>
static class PetHouse
{
    public static void Build(SceneObject place)
    {
        place.Part("Lawn", Materials.Clay, static () => Detail.Coarse(Lawn));
        place.Part("House", Materials.Clay, House).At(-1.6f, 0, -2);
        place.Part("Flower", Materials.Clay, static () => Detail.Coarse(Flower)).At(8, 0.6f, -1.4f);
        place.Part("Tulips", Materials.Clay, Tulips).At(-9.3f, 0.6f, 2);
        place.Part("Chick", Materials.Clay, static () => Detail.Coarse(Creatures.Chick).Scale(0.82f)).At(3.6f, 0.6f, 5.4f)
            .Turned(0, -14, 0);
        // Flower and tulips lean opposite ways at the same times. The chick is pressed to 0.86 at
        // take-off, stretched to 1.06 at the top of each hop and pressed to 0.88 on landing;
        // moving a hop means moving both tracks.
        place.Animate(Attractions.Rest, Clip.Once(Attractions.Act, 4.8f).TurnZ("Flower", 0, (1.2f, 5), (2.4f, 0), (3.6f, -5), 0)
            .TurnZ("Tulips", 0, (1.2f, -4), (2.4f, 0), (3.6f, 4), 0)
            .MoveY("Chick", 0, (1.4f, 0), (1.55f, 1.9f, Ease.OutQuad), (1.7f, 0, Ease.InQuad), (1.85f, 1.9f, Ease.OutQuad),
                (2, 0, Ease.InQuad), 0)
            .Squash("Chick", 1, (1.3f, 1), (1.4f, 0.86f), (1.55f, 1.06f), (1.7f, 0.88f), (1.85f, 1.06f), (2, 0.88f), (2.15f, 1),
                1));
    }

    /// <summary>
    /// Nine posts from −84° to 84° in steps of 21° leave the front open.
    /// </summary>
    static Shape Lawn() =>
        Shape.Lathe((0, 0), (12, 0, 0.3f), (12, 0.6f, 0.3f), (0, 0.6f)).Scale(1, 1, 0.86f).Paint(Leaf.Lighter(0.25f))
        .Add(Shape.Many(9, static i => Post(-84 + 21 * i)));

    /// <summary>
    /// The half turn puts angle 0 behind the house. Scaling follows the turn, with the lawn's own
    /// 0.86, so that the fence keeps to the oval edge.
    /// </summary>
    static Shape Post(float turn) => Detail.Coarse(static () => Shape.Capsule(new(0, 0.6f, 10.6f), new(0, 3, 10.6f), 0.55f)
        .Add(Shape.Box(4.2f, 0.6f, 0.5f, 0.2f).Move(0, 1.9f, 10.5f))).Paint(Enamel).Turn(0, 180 + turn, 0).Scale(1, 1, 0.86f);

    /// <summary>
    /// In the gable's outline up is −y, so its tip ends at 9 + 6.2 = 15.2, where the ridge lies.
    /// The slope of 6.2 over 6 is about 46°, the tilt of the roof panels; these three belong
    /// together. The door's arch has half the door's width as its radius and sits on its top edge
    /// at 5.8.
    /// </summary>
    static Shape House() => Shape.Box(12, 9, 9.5f, 0.5f).Paint(EggCream).Move(0, 4.9f, 0)
        .Add(Shape.Extrude([(-6, 0), (6, 0), (0, -6.2f)], 9.4f, 0.2f).Turn(90, 0, 0).Paint(EggCream).Move(0, 9, 0))
        .Add(Shape.Box(10, 1.3f, 12, 0.5f).Turn(0, 0, -46).Move(3.5f, 11.9f, 0.2f).AndMirrored().Paint(Mint))
        .Add(Shape.Capsule(new(0, 15.2f, -5.6f), new(0, 15.2f, 6), 0.8f).Paint(Mint.Darker(0.15f)))
        .Add(Shape.Box(4.4f, 5.6f, 1, 0.5f).Move(0, 3, 4.6f)
            .Add(Shape.Cylinder(2.2f, 1, 0.3f).Turn(90, 0, 0).Move(0, 5.8f, 4.1f)).Paint(Coral))
        .Add(Shape.Ball(0.4f).Paint(Brass).Move(-1.4f, 3, 5.3f))
        .Add(Heart(2).Paint(Rose).Move(0, 11, 4.9f))
        .Add(Shape.Box(2.3f, 2.3f, 0.6f, 0.3f).Paint(Sky).Move(4.2f, 5.2f, 4.7f).AndMirrored());

    /// <summary>
    /// Two mirrored lobes above a squarish ball, which stands on its corner after the turn and
    /// forms the point.
    /// </summary>
    static Shape Heart(float size) => Shape.Ball(0.62f * size, 0.62f * size, 0.4f).Move(0.5f * size, 0.3f * size, 0).AndMirrored()
        .Add(Shape.Ball(0.78f * size, 0.78f * size, 0.4f, squareness: 4).Turn(0, 0, 45).Scale(0.95f, 1, 1)
            .Move(0, -0.2f * size, 0));

    /// <summary>
    /// The petals are set around the upright axis first; only then is the whole head tilted by 64°
    /// and lifted onto the stem.
    /// </summary>
    static Shape Flower() => Shape.Sweep([new(0, 0, 0), new(0.5f, 5, 0.2f), new(0, 11, 0.6f)], 0.5f).Paint(DarkLeaf)
        .Add(Shape.Ball(2.1f, 0.4f, 1).Turn(0, 0, 28).Move(2, 4.4f, 0.3f).AndMirrored().Paint(Leaf))
        .Add(Detail.Coarse(static () => Shape.Ball(1.25f, 0.5f, 2).Move(0, 0, 2.6f).Around(10)).Paint(Sunshine)
            .Add(Shape.Ball(2.3f, 1, 2.3f).Paint(Cocoa)).Turn(64, 0, 0).Move(0, 12, 1));

    static Shape Tulips() =>
        Tulip(0, 5.6f, Cherry).Add(Tulip(2.4f, 4.2f, Sunshine).Move(0, 0, 1.6f)).Add(Tulip(-1.9f, 4, Rose).Move(0, 0, 1));

    /// <summary>
    /// The rim is waved before the flower is lifted, because the limit of 0.6 counts from the
    /// flower's own middle. Three waves move the rim at 0.9 between 0.5 and 1.3, and the lower part
    /// keeps its form. The flower's base lies 0.3 below the stem's end.
    /// </summary>
    static Shape Tulip(float x, float height, Color color) =>
        Detail.Coarse(() => Shape.Capsule(Vector3.Zero, new(0, height, 0), 0.3f).Paint(DarkLeaf)
        .Add(Shape.Ball(0.35f, 1.9f, 0.8f).Turn(0, 0, -24).Move(0.8f, 1.6f, 0).AndMirrored().Paint(Leaf))
        .Add(Shape.Lathe((0, -1.2f), (1.1f, -0.7f, 0.4f), (1.25f, 0.9f, 0.2f), (0.2f, 0.5f), (0, 0.5f))
            .Deform(static point =>
                point.Y > 0.6f ? point + new Vector3(0, 0.4f * MathF.Sin(3 * MathF.Atan2(point.X, point.Z)), 0) : point)
            .Move(0, height + 0.9f, 0).Paint(color))).Move(x, 0, 0);
}
