/*
 * Models small creatures and a piece of soap by joining simple solids, without keeping any state.
 * The order in each chain matters: a part is turned about its own centre before Move puts it in
 * place, and AndMirrored then adds its twin on the other side of x = 0. Paint colours what has
 * been joined so far, so the body is put together and painted first, and parts with their own
 * colour are painted separately and added after it. Eyes sets a pair on a head by calling Eye for
 * x and -x; Bee uses it too, around the origin, so that it can squash the eyes in place for a
 * blink.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>Little creatures that get in the way. They look towards +z.</summary>
public static class Creatures
{
    /// <summary>A rubber duck, 8 high; it sits on y = 0.</summary>
    public static Shape RubberDuck() => Shape.Ball(3.7f, 2.7f, 4.3f, squareness: 2.3f).Move(0, 2.7f, -0.4f)
        .Add(Shape.Sweep([new(0, 3.4f, -3), new(0, 4.5f, -4.5f), new(0, 5.5f, -5.2f)], along => 1.7f - 1.3f * along))
        .Add(Shape.Ball(2.6f).Move(0, 6.1f, 1.4f))
        .Add(Shape.Ball(0.8f, 1.7f, 2.2f).Turn(-18, 0, 0).Move(3.5f, 3.2f, -0.8f).AndMirrored())
        .Add(Shape.Sweep([new(0, 8.4f, 1.2f), new(0, 9, 0.6f), new(0.2f, 9.2f, -0.2f)], along => 0.5f - 0.35f * along))
        .Paint(Sunshine)
        .Add(Shape.Ball(1.5f, 0.5f, 1.3f).Paint(Tangerine).Move(0, 5.6f, 4.1f))
        .Add(Shape.Ball(1.2f, 0.4f, 1).Paint(Coral).Move(0, 5.15f, 3.9f))
        .Add(Eyes(1.25f, 6.9f, 3.5f, 0.55f))
        .Add(Shape.Ball(0.6f, 0.35f, 0.25f).Turn(0, 38, 0).Paint(Rose).Move(2, 5.6f, 3).AndMirrored());

    /// <summary>7 high, sitting on y = 0.</summary>
    public static Shape Frog() => Shape.Ball(4.4f, 3.1f, 3.7f, squareness: 2.3f).Move(0, 3, 0)
        .Add(Shape.Ball(1.5f).Move(2.2f, 5.8f, 1.2f).AndMirrored())
        .Add(Shape.Ball(1.5f, 1.9f, 2.6f).Turn(0, 24, 0).Move(4, 1.7f, -0.4f).AndMirrored())
        .Add(Shape.Ball(1.3f, 0.5f, 1.5f).Turn(0, 20, 0).Move(4.3f, 0.5f, 2.4f).AndMirrored())
        .Add(Shape.Capsule(new(1.7f, 2.2f, 3), new(2, 0.5f, 3.9f), 0.65f, 0.8f).AndMirrored())
        .Paint(Leaf)
        .Add(Shape.Ball(3, 2, 1.2f).Paint(PaleLeaf.Lighter(0.3f)).Move(0, 2.2f, 2.75f))
        .Add(Eyes(2.2f, 6, 2.4f, 0.7f))
        .Add(Detail.Coarse(() => Shape.Sweep([new(-1.6f, 4.4f, 3.55f), new(0, 3.9f, 3.85f), new(1.6f, 4.4f, 3.55f)], 0.16f))
            .Paint(Text))
        .Add(Shape.Ball(0.6f, 0.35f, 0.2f).Turn(0, 30, 0).Paint(Rose).Move(2.9f, 4.1f, 3).AndMirrored());

    /// <summary>A chick that looks out of its shell, 8 high.</summary>
    public static Shape Chick() => Shape.Ball(3.2f, 3, 3.1f).Move(0, 4.6f, 0)
        .Add(Shape.Ball(0.8f, 1.6f, 1.5f).Turn(0, 0, 24).Move(3.2f, 4.3f, 0).AndMirrored())
        .Add(Shape.Many(3, i => Shape.Capsule(new(0, 7.4f, 0), new(0.7f * (i - 1), 8.6f, -0.2f), 0.35f, 0.2f)))
        .Paint(Butter)
        .Add(Shape.Ball(0.8f, 0.45f, 0.8f).Paint(Tangerine).Move(0, 4.9f, 3.2f))
        .Add(Eyes(1.3f, 5.6f, 2.65f, 0.45f))
        .Add(Shape.Ball(0.55f, 0.32f, 0.2f).Turn(0, 36, 0).Paint(Rose).Move(2, 4.8f, 2.4f).AndMirrored())
        .Add(Shape.Lathe(36, (0, 0, 0, EggCream), (2.6f, 0.1f, 1.6f), (3.9f, 3.2f, 1.5f), (4, 4), (3.7f, 4), (3.5f, 3), (0, 1))
            .Deform(point => point.Y < 3.5f ? point
                : point + new Vector3(0, 0.65f * MathF.Abs(MathF.Sin(4.5f * MathF.Atan2(point.X, point.Z))) - 0.3f, 0)));

    /// <summary>A piece of soap with its foam, 9 long; from afar it could be a rice cake.</summary>
    public static Shape Soap() => Shape.Ball(4.6f, 1.7f, 3.3f, squareness: 3.2f).Move(0, 1.7f, 0).Paint(Enamel)
        .Add(Shape.Ball(3.1f, 0.4f, 2, squareness: 3).Move(0, 3.15f, 0).Paint(Rose.Lighter(0.5f)))
        .Add(Shape.Extrude(Outline.Star(5, 1.2f, 0.6f, 0.2f), 0.4f).Move(0, 3.5f, 0).Paint(Rose))
        .Add(Detail.Coarse(() => Shape.Join(
                Shape.Ball(1.2f).Move(3.6f, 2.9f, 1.6f), Shape.Ball(0.8f).Move(4.8f, 2.1f, 0.6f), Shape.Ball(0.65f)
                    .Move(2.6f, 3.6f, 2.4f),
                Shape.Ball(0.9f).Move(-4.3f, 1, 2.1f), Shape.Ball(0.55f).Move(-3.3f, 0.6f, 3.2f)))
            .Paint(Glass));

    /// <summary>Two eyes with a gleam in each.</summary>
    public static Shape Eyes(float x, float y, float z, float size) => Eye(x, y, z, size).Add(Eye(-x, y, z, size));

    /// <summary>
    /// A dark, upright ellipsoid with a light ball for the gleam. All measures are multiples of
    /// size, so the look stays the same at any scale: at 0.68 the eye is 0.85 in half-height and
    /// 0.34 in half-depth, with a gleam of about 0.23 in radius. The gleam's front reaches 0.74 ×
    /// size, past the eye's own 0.5, so it stays visible. It sits towards +x whatever the sign of
    /// x, which is why Eyes calls this twice: mirroring one eye would put the two gleams on
    /// opposite sides. Move comes last to carry both parts to the centre given.
    /// </summary>
    public static Shape Eye(float x, float y, float z, float size) => Detail.Coarse(() =>
        Shape.Ball(size, 1.25f * size, 0.5f * size, segments: Detail.Usually(18)).Paint(Text)
            .Add(Shape.Ball(0.34f * size).Paint(Enamel).Move(0.2f * size, 0.5f * size, 0.4f * size))
            .Move(x, y, z));
}
