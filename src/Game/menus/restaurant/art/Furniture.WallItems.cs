/*
 * Builds what hangs on the walls. A piece is put together around its own middle, with its details
 * towards +z and the room, and the last Move hangs it at a height of 15.4 to 17 against the wall.
 * Heights inside a piece, also those in its colour rules, are therefore counted from its own
 * middle.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

// What hangs on the walls, in the middle of a cell.
static partial class Furniture
{
    /// <summary>
    /// The back edge of a cell whose middle is 0. Pieces that add 0.4 to it and are 0.8 deep touch
    /// this plane with their backs.
    /// </summary>
    const float WallZ = -5;

    /// <summary>
    /// The view is only paint on the pane: meadow below a wavy line around -2.4, and above it a sky
    /// that grows lighter with height.
    /// </summary>
    static Shape Window() => Shape.Box(8.2f, 10.4f, 0.9f, 0.35f).Paint(Trim)
        .Add(Shape.Box(6.6f, 8.8f, 1.1f, 0.2f).Paint(static point =>
            point.Y < -2.4f + 0.5f * MathF.Sin(point.X) ? Meadow : Daylight.Lighter(0.3f + 0.05f * point.Y)))
        .Add(Shape.Box(0.6f, 8.8f, 1.4f, 0.2f).Add(Shape.Box(6.6f, 0.6f, 1.4f, 0.2f)).Paint(Trim))
        .Add(Shape.Box(8.8f, 0.8f, 2.2f, 0.3f).Paint(Trim).Move(0, -5.3f, 0.6f))
        .Add(Curtain().AndMirrored()).Add(Shape.Capsule(new(-5.4f, 5.3f, 1.3f), new(5.4f, 5.3f, 1.3f), 0.35f).Paint(Brass))
        .Move(0, 15.4f, WallZ);

    /// <summary>Gathered at the side, in folds.</summary>
    static Shape Curtain() => Shape.Many(4, static fold => Shape.Sweep(
            [new(1.7f + 0.95f * fold, 5, 1.2f), new(3.2f + 0.45f * fold, 1.6f, 1.3f), new(4.1f + 0.15f * fold, -0.8f, 1.3f),
                new(3.5f + 0.5f * fold, -4.4f, 1.2f)], 0.56f)
            .Paint(fold % 2 == 0 ? Coral : Coral.Lighter(0.22f)))
        .Add(Shape.Ball(0.95f, 0.42f, 0.8f).Move(4.3f, -0.8f, 1.4f).Paint(Butter));

    /// <summary>
    /// The bowl and the fruit are flattened to 0.3 of their depth, so that they stand out from the
    /// canvas only like a relief.
    /// </summary>
    public static Shape Painting() => Shape
        .Box(7.4f, 6.2f, 0.8f, 0.4f).Paint(Brass).Add(Shape.Box(6, 4.8f, 1, 0.2f).Paint(Butter))
        .Add(Shape.Lathe((0, -1.6f), (1.4f, -1.6f, 0.2f), (1.7f, -0.4f, 0.3f), (0, -0.4f)).Scale(1, 1, 0.3f).Paint(Sky)
            .Move(0, 0, 0.6f))
        .Add(Shape.Ball(0.9f, 0.9f, 0.3f).Paint(Cherry).Move(-0.7f, 0.2f, 0.6f))
        .Add(Shape.Ball(0.8f, 0.8f, 0.3f).Paint(Leaf).Move(0.8f, 0.1f, 0.65f)).Move(0, 16, WallZ + 0.4f);

    /// <summary>
    /// The case and the face are made lying down and turned upright together. The hands and marks
    /// are added after that, so their numbers are already those of the wall; they show eight
    /// o'clock.
    /// </summary>
    static Shape WallClock() => Shape.Cylinder(3.4f, 1, 0.4f).Paint(Coral)
        .Add(Shape.Cylinder(2.7f, 0.4f, 0.1f).Paint(Enamel).Move(0, 0.8f, 0)).Turn(90, 0, 0)
        .Add(Shape.Capsule(new(0, 0, 1.4f), new(0, 1.7f, 1.4f), 0.22f)
            .Add(Shape.Capsule(new(0, 0, 1.4f), new(-1.1f, -0.6f, 1.4f), 0.25f)).Paint(Text))
        .Add(Shape.Ball(0.22f, 0.22f, 0.1f).Move(0, 2.2f, 1.3f).Add(Shape.Ball(0.22f, 0.22f, 0.1f).Move(0, -2.2f, 1.3f))
            .Add(Shape.Ball(0.22f, 0.22f, 0.1f).Move(2.2f, 0, 1.3f).AndMirrored()).Paint(Text))
        .Move(0, 17, WallZ);

    /// <summary>
    /// The last colour rule runs over lines and dots alike, so it must give the dots their Sunshine
    /// back.
    /// </summary>
    static Shape MenuBoard() => Shape.Box(8.2f, 7.4f, 0.8f, 0.4f).Paint(Wood)
        .Add(Shape.Box(6.8f, 6, 1, 0.2f).Paint(Rgb(0x4F7F74)))
        .Add(Shape.Many(4, i => Shape.Box(3.2f, 0.35f, 0.2f, 0.1f).Move(-0.9f, 1.2f - 1.15f * i, 0.6f)
            .Add(Shape.Ball(0.3f, 0.3f, 0.1f).Paint(Sunshine).Move(2.2f, 1.2f - 1.15f * i, 0.6f)))
            .Paint(static (point, color) => color == Sunshine ? Sunshine : Enamel))
        .Add(Shape.Ball(0.7f, 0.45f, 0.2f).Paint(Coral).Move(0, 2.3f, 0.6f)).Move(0, 15.6f, WallZ + 0.4f);

    /// <summary>
    /// The shade is moved out by 2.6, to the end of the bent arm; the two numbers belong together.
    /// </summary>
    static Shape WallLamp() => Shape.Ball(1, 1.5f, 0.5f).Paint(Brass)
        .Add(Shape.Sweep([new(0, -0.4f, 0.3f), new(0, -1.4f, 1.8f), new(0, -0.2f, 2.6f)], 0.3f).Paint(Brass))
        .Add(Shape.Lathe((0, 0), (1.1f, 0, 0.2f), (2.1f, 3, 0.2f), (0, 2.8f))
            .Paint(static point => point.Y > 2.6f ? Enamel : Butter).Move(0, 0, 2.6f)).Move(0, 15.4f, WallZ + 0.3f);
}
