/*
 * Builds four sitting animals from one common figure, and three seats to go under them. Each
 * animal hands its colours and a function for its ears and other extras to Sit, which joins them
 * to the shared head and passes all to LivingModel with the points where neck, shoulders, eyes and
 * mouth belong. What that function returns is in the head's coordinates, whose origin is the neck,
 * not the seat.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>Who keeps the angler company, one at each water. They sit on y = 0, look towards +z and are 18 high.</summary>
public static class Bystanders
{
    /// <summary>
    /// The tail comes along with the ears and so counts from the neck at 9.4: its y of -8.4 is 1
    /// above the seat. One tooth is placed at x = 0.52 and mirrored, which leaves a slit of 0.09
    /// between the two.
    /// </summary>
    public static LivingModel Beaver(SceneObject parent) => Sit(parent, "Beaver", Rgb(0xC68B5E), Rgb(0xFFE3C4), static fur =>
        Shape.Ball(1.1f, 1.1f, 0.8f).Move(4.5f, 6.2f, -0.2f).AndMirrored().Paint(fur.Darker(0.25f)).Add(StrawHat())
            .Add(Shape.Box(0.95f, 1.5f, 0.5f, 0.2f).Move(0.52f, 0.85f, 5.2f).AndMirrored().Paint(Enamel))
            .Add(Shape.Ball(2.3f, 0.6f, 4.6f).Turn(0, 62, 0).Move(-6.8f, -8.4f, -1).Paint(fur.Darker(0.45f))));

    /// <summary>
    /// The rose inner ear lies 0.7 further forward than the ear, or it would be hidden inside. The
    /// stripes are spread over the middle by i - 1, while the whiskers are made on one side and
    /// mirrored, two to a cheek.
    /// </summary>
    public static LivingModel Cat(SceneObject parent) => Sit(parent, "Cat", Rgb(0xFFB056), Enamel, static fur =>
        FishForm.Upright(Shape.Extrude([(-1.9f, 0, 0.3f), (1.9f, 0, 0.3f), (0.5f, 3.6f, 0.5f)], 1.5f, 0.6f)).Turn(0, 0, -14)
            .Move(3.2f, 6.9f, 0).AndMirrored().Paint(fur)
            .Add(FishForm.Upright(Shape.Extrude([(-1, 0.2f, 0.2f), (1.1f, 0.2f, 0.2f), (0.35f, 2.5f, 0.3f)], 0.6f))
                .Turn(0, 0, -14).Move(3.2f, 7, 0.7f).AndMirrored().Paint(Rose))
            .Add(Shape.Many(3, i => Shape.Capsule(new(1.1f * (i - 1), 8.3f, 1.3f), new(0.9f * (i - 1), 6.9f, 3.1f), 0.36f, 0.2f))
                .Paint(fur.Darker(0.35f)))
            .Add(Shape.Many(2, i => Shape.Capsule(new(2.4f, 2.9f - 0.7f * i, 4.6f), new(5.9f, 3.2f - 1.1f * i, 4), 0.1f))
                .AndMirrored().Paint(Enamel)));

    /// <summary>
    /// The leaf on the head has five lobes: the cosine's absolute value repeats every 72 degrees,
    /// and the radius swings between 1.6 and 2.4. It is added after the ears were mirrored, so
    /// there is just one.
    /// </summary>
    public static LivingModel BearCub(SceneObject parent) => Sit(parent, "Bear cub", Rgb(0xA56F52), Rgb(0xF6D2AC), static fur =>
        Shape.Ball(1.8f, 1.8f, 1).Move(4, 7.4f, 0).AndMirrored().Paint(fur)
            .Add(Shape.Ball(1.1f, 1.1f, 0.5f).Move(4, 7.4f, 0.75f).AndMirrored().Paint(Rgb(0xF6D2AC)))
            .Add(FishForm.Upright(Shape.Extrude(
                [.. Outline.Polar(20, static angle => 1.6f + 0.8f * MathF.Abs(MathF.Cos(2.5f * angle)))], 0.4f)).Turn(-30, 0, 20)
                    .Move(1.2f, 8.6f, 1.6f)
                .Paint(Rgb(0xF26A48))));

    /// <summary>
    /// Goes without the muzzle, as the beak takes its place, and so names its own mouth. The white
    /// patches around the eyes bulge from the face, which is why Sit puts the eyes further forward
    /// here.
    /// </summary>
    public static LivingModel Penguin(SceneObject parent) => Sit(parent, "Penguin", Rgb(0x52619F), Enamel, static fur =>
        Shape.Ball(3, 3, 1.4f).Move(1.9f, 4, 3.45f).AndMirrored().Paint(Enamel)
            .Add(Shape.Ball(1.3f, 0.7f, 1.8f).Move(0, 3.1f, 5.3f).Paint(Tangerine))
            .Add(Shape.Lathe(26, (5, 6.9f, 0.4f, Enamel), (5.1f, 7.9f, 0.4f), (4.6f, 8.2f, 0, Sky), (3.8f, 9.6f, 0.8f),
                (0, 10.1f)))
            .Add(Shape.Ball(0.9f).Move(0, 10.3f, 0).Paint(Coral)), mouth: new(0, 1.6f, 4.9f), muzzle: false);

    /// <summary>A log, a stone or a buoy to sit on, with its top at y = 0.</summary>
    public static Shape Log() => Shape.Lathe(26, (0, -9.5f, 0, Wood), (1.7f, -9.5f), (1.8f, -9.5f, 0, Grain), (2.9f, -9.5f),
        (3, -9.5f, 0, Cocoa.Lighter(0.1f)), (3.4f, -9.4f, 0.2f), (3.3f, 9.4f, 0.6f), (0, 9.5f)).Turn(0, 0, -90)
        .Turn(0, 20, 0).Move(0, -3.3f, 0)
        .Add(Shape.Ball(2, 0.5f, 1.4f).Move(5, 0, 1).Paint(Leaf));

    /// <summary>
    /// The shape is the same for each colour; the scenes pass the colour of their own rocks.
    /// </summary>
    public static Shape Stone(Color color) => Scenery.Rock(8.5f, color, 2).Move(0, -5.8f, 0);

    /// <summary>
    /// Ring and tube give a top at exactly y = 0. The angle is mapped to 0 to 8 and cut to a whole
    /// number for eight stripes; without the added 4 it would be cut towards zero from both sides
    /// and make one stripe of double width.
    /// </summary>
    public static Shape Buoy() => Shape.Torus(6.6f, 3.4f).Move(0, -3.4f, 0)
        .Paint(point => (int)(4 + 4 * MathF.Atan2(point.X, point.Z) / MathF.PI) % 2 == 0 ? Coral : Enamel)
        .Add(Shape.Cylinder(5.4f, 1).Move(0, -1.2f, 0).Paint(Wood));

    /// <summary>
    /// In the head's coordinates: the crown of the hat rises to 10.6 and so covers the head's top
    /// at 8.5.
    /// </summary>
    static Shape StrawHat() => Shape.Lathe(30, (6.4f, 7.4f, 0.2f, Sunshine), (6.2f, 7.9f, 0.2f), (3.5f, 8, 0.2f, Coral),
        (3.4f, 8.9f, 0, Sunshine), (3, 10.4f, 0.9f), (0, 10.6f)).Turn(-10, 0, 0);

    /// <summary>
    /// The head's top at 8.5 over the neck at 9.4 makes the height of 18. The mouth can be left
    /// null for the usual place, just before the muzzle's surface; a figure without muzzle should
    /// name its own.
    /// </summary>
    static LivingModel Sit(SceneObject parent, string name, Color fur, Color pale, Func<Color, Shape> ears,
        Vector3? mouth = null, bool muzzle = true) =>
        LivingModel.Build(parent, name, new()
        {
            Body = Body(fur, pale).ToMesh(),
            Head = Head(fur, pale, muzzle).Add(ears(fur)).ToMesh(),
            Arm = () => Shape.Capsule(Vector3.Zero, new(2.4f, -3.2f, 1.6f), 1.25f, 1.45f).Paint(fur),
            Neck = new(0, 9.4f, 0.2f),
            Shoulder = new(3.7f, 8, 0.6f),
            Eye = new(1.9f, 4.6f, muzzle ? 4.25f : 4.55f),
            EyeSize = 0.74f,
            Mouth = mouth ?? new(0, 2.1f, 5.55f),
        });

    /// <summary>
    /// The first paint covers the trunk and both feet; the pale belly is added afterwards so that
    /// it keeps its colour. The trunk reaches 0.4 below y = 0 and so sinks slightly into the seat.
    /// </summary>
    static Shape Body(Color fur, Color pale) => Shape.Ball(4.8f, 5.4f, 4.2f, squareness: 2.3f).Move(0, 5, 0)
        .Add(Shape.Ball(1.8f, 1.6f, 2.9f).Turn(0, 24, 0).Move(3.3f, 1.3f, 3.9f).AndMirrored()).Paint(fur)
        .Add(Shape.Ball(3.4f, 3.9f, 1.4f).Paint(pale).Move(0, 4.9f, 3.25f));

    static Shape Head(Color fur, Color pale, bool muzzle)
    {
        // The fur is painted before the cheeks are added, or they would lose their rose.
        var head = Shape.Ball(5.2f, 4.5f, 4.5f, squareness: 2.2f).Move(0, 4, 0.2f).Paint(fur)
            .Add(Shape.Ball(0.95f, 0.6f, 0.3f).Turn(0, 38, 0).Paint(Rose).Move(3.5f, 2.9f, 3.8f).AndMirrored());
        // Without a muzzle there is no nose either, which leaves the front free for a beak.
        return muzzle
            ? head.Add(Shape.Ball(2.3f, 1.7f, 1.5f).Paint(pale).Move(0, 2.7f, 4.1f))
                .Add(Shape.Ball(0.8f, 0.56f, 0.5f).Paint(Cocoa.Darker(0.5f)).Move(0, 3.6f, 5.45f))
            : head;
    }
}
