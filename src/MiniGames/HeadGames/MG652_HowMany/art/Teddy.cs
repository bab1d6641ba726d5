/*
 * Models the bear as a body, a head and an arm, and hands them to LivingModel with the points
 * where they join and where the face goes. Those points are plain numbers that must follow the
 * shapes: move the muzzle, and Mouth has to move with it.
 */
namespace Kelu.MiniGames.MG652;

/// <summary>A teddy bear that sits on y = 0 and looks towards +z, 18 high.</summary>
static class Teddy
{
    static readonly Color Fur = Palette.Rgb(0xF0B070), Pale = Palette.Rgb(0xFFE6C2);

    public static SceneObject Build(SceneObject parent) => LivingModel.Build(parent, "Teddy", new()
    {
        Body = Meshes.Of(Body),
        Head = Meshes.Of(Head),
        Arm = Arm,
        Neck = new(0, 9.4f, 0.2f),
        Shoulder = new(3.7f, 8, 0.6f),
        Eye = new(1.75f, 4.9f, 4.25f),
        EyeSize = 0.62f,
        Mouth = new(0, 2.1f, 5.55f),
        HeadTilt = -20,
    }).Object;

    /// <summary>
    /// Paint(Fur) colours what has been added up to then, body and legs. Parts added later bring
    /// their own colour, so a new part placed before it would turn to fur.
    /// </summary>
    static Shape Body() => Shape.Ball(4.9f, 5.2f, 4.2f, squareness: 2.3f).Move(0, 5, 0)
        .Add(Shape.Ball(1.9f, 2, 3.2f).Turn(0, 24, 0).Move(3.5f, 1.9f, 3.9f).AndMirrored())
        .Paint(Fur)
        .Add(Shape.Ball(3.3f, 3.6f, 1.4f).Paint(Pale).Move(0, 4.9f, 3.25f))
        .Add(Shape.Ball(1.35f, 1.4f, 0.5f).Turn(-8, 24, 0).Paint(Pale).Move(4.75f, 2.1f, 6.75f).AndMirrored())
        .Add(Shape.Torus(2.9f, 0.75f).Scale(1, 1, 0.95f).Paint(Palette.Mint).Move(0, 9.3f, 0.2f))
        .Add(Shape.Ball(1.5f, 1, 0.6f).Turn(0, 0, 18).Paint(Palette.Mint).Move(1.5f, 8.5f, 3.3f).AndMirrored())
        .Add(Shape.Ball(0.7f).Paint(Palette.Sunshine).Move(0, 8.5f, 3.6f));

    /// <summary>
    /// Modelled from the neck up, with the neck near the origin; Eye and Mouth are measured in the
    /// same way.
    /// </summary>
    static Shape Head() => Shape.Ball(5.3f, 4.5f, 4.5f, squareness: 2.2f).Move(0, 4, 0.2f)
        .Add(Shape.Ball(1.9f, 1.9f, 1).Move(4.1f, 7.6f, 0).AndMirrored())
        .Paint(Fur)
        .Add(Shape.Ball(1.2f, 1.2f, 0.5f).Paint(Palette.Rose.Lighter(0.25f)).Move(4.1f, 7.6f, 0.75f).AndMirrored())
        .Add(Shape.Ball(2.3f, 1.7f, 1.5f).Paint(Pale).Move(0, 2.9f, 4.1f))
        .Add(Shape.Ball(0.85f, 0.6f, 0.5f).Paint(Palette.Cocoa.Darker(0.5f)).Move(0, 3.75f, 5.45f))
        .Add(Shape.Ball(0.95f, 0.6f, 0.3f).Turn(0, 38, 0).Paint(Palette.Rose).Move(3.5f, 3.1f, 3.7f).AndMirrored());

    /// <summary>
    /// Starts at the origin, where the shoulder is, and reaches outwards, down and forwards to the
    /// paw.
    /// </summary>
    static Shape Arm() => Shape.Capsule(Vector3.Zero, new(2.6f, -3, 1.6f), 1.35f, 1.6f).Paint(Fur)
        .Add(Shape.Ball(0.9f).Paint(Pale).Move(3, -3.5f, 2.6f));
}
