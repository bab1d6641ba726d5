/*
 * Builds the gorilla's shapes and holds the places and colours that go with them. Trunk, Skull and
 * Arms join simple bodies in small units and multiply the whole by Size as their last step, so the
 * numbers before it are unscaled. GorillaFigure hangs trunk and arms on the body and the skull at
 * Neck, so the skull's origin is the neck and not the ground. Paired parts are modelled at
 * positive x and mirrored. Paint colours what has been joined so far, so the order of Paint and
 * Add decides what keeps its own colour.
 */
namespace Kelu.MiniGames.MG622;

/// <summary>The gorilla's parts: a mountain of plum-coloured fur, 33 high, that stands on y = 0 and looks towards +z.</summary>
static class GorillaArt
{
    /// <summary>It is modelled smaller, so that it gets no more corners than are seen.</summary>
    public const float Size = 1.8f;

    /// <summary>
    /// Scaled here, because it places a scene object and not a shape: 1.8 * 9.4 puts the neck 16.92
    /// above the ground.
    /// </summary>
    public static readonly Vector3 Neck = Size * new Vector3(0, 9.4f, 1.9f);

    /// <summary>From the neck.</summary>
    public static readonly Vector3 Mouth = Size * new Vector3(0, 1.1f, 5.6f);

    public static readonly Color Skin = Palette.Rgb(0xF7C7A0);

    /// <summary>That of the picture is too wide and soft for a view that is almost level.</summary>
    public static readonly Material Shadow = new("Gorilla's shadow")
    {
        Texture = Painter.Texture("Gorilla's shadow", 96, 96,
            static p => p.Soft(Figure.Oval(66, 66), Palette.Shadow.WithAlpha(0.5f), blur: 7), mipmaps: true),
        Blended = true, Glow = 1,
    };

    /// <summary>
    /// In the skull's unscaled units, from one side to the other; the dip to 6.3 in the middle
    /// draws the brows together.
    /// </summary>
    static readonly Vector3[] Brows =
        [new(-4.2f, 6, 2.9f), new(-2.1f, 7, 3.9f), new(0, 6.3f, 4.2f), new(2.1f, 7, 3.9f), new(4.2f, 6, 2.9f)];

    static readonly Color Fur = Palette.Rgb(0x7B68AE), PaleFur = Palette.Rgb(0xA893D6), Shade = Palette.Rgb(0x5F4E93);

    /// <summary>For the game's icon.</summary>
    public static void Portrait(SceneObject parent)
    {
        var gorilla = GorillaFigure.Build(parent);
        gorilla.Face = GorillaFace.Happy;
        // Gives the baby's proportions, body 1.28 and head 1.32; until Age is set, both keep the
        // size they were modelled in.
        gorilla.Age = 0;
    }

    /// <summary>
    /// The fur darkens towards the ground between y = 6 and y = 0, in units before Scale. Belly,
    /// navel and feet are added after that Paint, or the gradient would cover their colours.
    /// </summary>
    public static Shape Trunk() => Shape.Ball(6.3f, 5.6f, 4.9f, squareness: 2.3f).Move(0, 6, 0)
        .Add(Shape.Ball(3.4f, 3.1f, 3.4f).Move(5, 8.6f, 0.2f).AndMirrored())
        .Add(Shape.Ball(2.7f, 1.9f, 2.9f).Turn(0, 18, 0).Move(3.6f, 1.8f, 1.4f).AndMirrored())
        .Paint(static point => Color.Lerp(Shade, Fur, Maths.SmoothStep(0, 6, point.Y)))
        .Add(Shape.Ball(4.7f, 4.3f, 1.9f, segments: 40).Paint(PaleFur).Move(0, 5, 3.5f))
        .Add(Shape.Ball(0.42f, 0.5f, 0.25f).Paint(PaleFur.Darker(0.35f)).Move(0, 3.9f, 5.35f))
        .Add(Foot().Turn(0, 16, 0).Move(4, 0.9f, 3.6f).AndMirrored())
        .Scale(Size);

    public static Shape Skull() => Shape.Ball(4.9f, 4.2f, 4.1f, squareness: 2.2f).Move(0, 3.7f, 0)
        .Add(Shape.Ball(2.9f, 2.6f, 2.8f).Move(0, 7, -0.6f))
        .Add(Shape.Many(3, static i => Shape.Capsule(new(0.5f * (i - 1), 8.6f, -0.4f),
            new(1.5f * (i - 1), 10.6f - 0.5f * Math.Abs(i - 1), 0.1f), 0.6f, 0.2f)))
        .Paint(static point => Color.Lerp(Fur, PaleFur, Maths.SmoothStep(7, 11, point.Y)))
        .Add(Ear().AndMirrored())
        // A heart-shaped face with a broad muzzle below it.
        .Add(Shape.Ball(2.5f, 2.4f, 1.6f).Move(1.9f, 4.5f, 2.9f).AndMirrored().Paint(Skin))
        .Add(Shape.Ball(4.1f, 2.7f, 2.5f, squareness: 2.2f).Paint(Skin.Lighter(0.25f)).Move(0, 1.5f, 3.2f))
        .Add(Shape.Sweep(Brows, 0.62f).Paint(Shade))
        .Add(Shape.Ball(1.5f, 0.85f, 0.8f).Paint(Skin.Darker(0.22f)).Move(0, 3.2f, 5.2f))
        .Add(Shape.Ball(0.42f, 0.34f, 0.25f).Turn(0, 0, -20).Paint(Palette.Text).Move(0.72f, 3.15f, 5.85f).AndMirrored())
        .Scale(Size);

    /// <summary>
    /// One arm beats at positive x and its raised partner is flipped to the other side, or the
    /// reverse. A value without a case of its own gets the resting pair.
    /// </summary>
    public static Shape Arms(GorillaArms arms) => (arms switch
    {
        GorillaArms.LeftBeats => Beating().Add(Raised().Scale(-1, 1, 1)),
        GorillaArms.RightBeats => Raised().Add(Beating().Scale(-1, 1, 1)),
        _ => Resting().AndMirrored(),
    }).Scale(Size);

    /// <summary>
    /// The fist's middle lies 0.9 below the last joint and reaches 1.6 further down, so from 2.4 it
    /// just touches the ground.
    /// </summary>
    static Shape Resting() => Arm([new(6.2f, 9, 0.2f), new(8.7f, 6, 1.2f), new(8.3f, 2.4f, 2.8f)], Vector3.Zero);

    static Shape Beating() => Arm([new(6.2f, 9, 0.6f), new(8.8f, 6.4f, 3.4f), new(4, 6.9f, 6.6f)], new(0, 0, 40));

    /// <summary>
    /// The half turn points the knuckles up, since Fist models them below the wrist.
    /// </summary>
    static Shape Raised() => Arm([new(6.2f, 9, 0.6f), new(10.2f, 8.4f, 2.6f), new(10, 12.6f, 4)], new(0, 0, 180));

    /// <summary>It ends in a fist that is turned like that.</summary>
    static Shape Arm(Vector3[] joints, Vector3 turn) => Shape
        .Sweep(joints, static along => 1.9f + 0.35f * Maths.Sin(180 * along))
        .Paint(Fur).Add(Fist().Turn(turn.X, turn.Y, turn.Z).Move(joints[^1]));

    /// <summary>
    /// The origin is the wrist, so that Arm can turn the fist about the end of its last joint.
    /// </summary>
    static Shape Fist() => Shape.Ball(2.2f, 1.6f, 2, squareness: 2.4f).Move(0, -0.9f, 0.3f)
        .Add(Shape.Many(4, static i => Shape.Ball(0.68f, 0.8f, 0.7f).Move(1.05f * (i - 1.5f), -1.5f, 1.8f)))
        .Paint(Skin.Darker(0.08f));

    static Shape Foot() => Shape.Ball(1.9f, 1, 2.4f)
        .Add(Shape.Many(4, static i => Shape.Ball(0.62f, 0.62f, 0.7f).Move(i - 1.5f, -0.1f, 2.1f - 0.2f * MathF.Abs(i - 1.5f))))
        .Paint(Skin.Darker(0.08f));

    static Shape Ear() => Shape.Ball(1.5f, 1.6f, 0.8f).Paint(Fur).Add(Shape.Ball(0.95f, 1.05f, 0.5f).Paint(Skin).Move(0, 0, 0.5f))
        .Turn(0, 20, 0).Move(5.2f, 4.4f, 0);
}
