/*
 * Paints a squirrel in a given fur colour and assembles it as a LivingFigure, which brings the
 * face, the gestures and the moods. Build then hangs a tail and a pair of paws on the figure's
 * trunk, so they go along when the body moves. The head and the acorn can also be painted on their
 * own, into a caller's picture.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// A painted squirrel, some 150 units high. Its paws and its tail are parts of their own, "Paws" and "Tail", for games to move.
/// </summary>
public static class Squirrel
{
    public static readonly Color Russet = Palette.Rgb(0xF0874A), Chestnut = Palette.Rgb(0xC97250), Smoky = Palette.Rgb(0xA99AB4);

    const float PixelsPerUnit = 2.5f;

    static readonly Color Cream = Palette.Rgb(0xFFF1DC);

    /// <summary>The tail's foot, which it turns about.</summary>
    static readonly Vector2 TailPlace = new(22, 14);

    public static LivingFigure Build(SceneObject parent, Color fur)
    {
        // The height puts the feet on the ground: they are painted 30 below the body's middle and
        // 17 high, so they end at 38 - 30 - 8.5, about 0. The head overlaps the body's top, which
        // hides the joint when it tilts.
        var figure = LivingFigure.Build(
            parent, "Squirrel", Body(fur), height: 38, Head(fur), neck: new(0, 66), face: new(0, 30), faceSize: 1.12f);
        // Relies on LivingFigure calling its trunk "Body".
        var trunk = figure.Object.Child("Body")!;
        var tail = Ui.Group(trunk, "Tail", TailPlace.X, TailPlace.Y, z: 1);
        Ui.Image(tail, Tail(fur));
        // One group holds both paws, so a game moves them together; the negative z brings them
        // before the body, as the tail's positive one puts it behind.
        var paws = Ui.Group(trunk, "Paws", 0, 50, z: -1);
        foreach (int side in (int[])[-1, 1]) Ui.Image(paws, Paw(fur), 13 * side, 0, turn: 38 * side);
        return figure;
    }

    /// <summary>An acorn, 38 units high.</summary>
    public static Sprite Acorn => Painter.Sprite("Acorn", 60, 64, PaintAcorn, pixelsPerUnit: 3);

    public static void PaintAcorn(Painter p)
    {
        var nut = Curve("M-12 6 Q-13 -9 0 -18 Q13 -9 12 6Z").Grown(1.5f);
        var cup = Curve("M-16 3 Q-15 17 0 18 Q15 17 16 3 Q0 -2 -16 3Z").Grown(1);
        p.Pen(Curve("M0 16 Q1 22 5 25"), Palette.Cocoa, 4.5f).Clay(nut, Palette.Rgb(0xF2B04A), shine: 0.8f)
            .Clay(cup, Palette.Rgb(0xA9683F), shine: 0.4f);
        // The crossed lines run from -19 to 19, wider than the cup, and are cut off at its edge.
        p.Inside(cup, () =>
        {
            for (int i = -2; i <= 2; i++)
                p.Pen(Line(1, (7 * i - 5, 0), (7 * i + 5, 18)) + Line(1, (7 * i + 5, 0), (7 * i - 5, 18)),
                    Palette.Cocoa.WithAlpha(0.4f), 1.4f);
        });
    }

    /// <summary>Its head, which also stands for it on icons.</summary>
    public static void PaintHead(Painter p, Color fur)
    {
        // Ears go first, so that the face covers their lower ends. Each is mirrored about its own
        // axis before it is moved to its side.
        foreach (int side in (int[])[-1, 1])
        {
            var ear = Curve("M-14 -12 Q-13 12 3 27 Q15 10 13 -12Z").Scaled(side, 1).At(29 * side, 31);
            p.Clay(ear.Grown(1), fur).Soft(ear.Grown(-6.5f), Palette.Rose.Lighter(0.1f), blur: 1.5f);
        }
        var face = Oval(94, 76) + Oval(104, 44).At(0, -12);
        p.Clay(face, fur);
        // Keeps the blurred cream, which reaches the face's edge, from spilling over it. No eyes
        // or mouth are painted: LivingFace adds them to the figure, and an icon has to do without.
        p.Inside(face, () =>
        {
            foreach (int side in (int[])[-1, 1]) p.Soft(Oval(50, 40).At(23 * side, -18), Cream, blur: 2.5f);
            p.Soft(Oval(11, 40).At(0, 34), fur.Darker(0.35f).WithAlpha(0.6f), blur: 3);
        });
        p.Cheeks(34, -13);
        p.Clay(Oval(11, 7.5f).At(0, 1), Palette.Rgb(0x7A4048));
    }

    static Sprite Head(Color fur) =>
        Painter.Sprite("SquirrelHead", 130, 130, p => PaintHead(p, fur), fur, PixelsPerUnit);

    static Sprite Body(Color fur) => Painter.Sprite("SquirrelBody", 110, 100, p =>
    {
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(30, 17).At(19 * side, -30), fur.Darker(0.2f));
        p.Clay(Oval(68, 74), fur).Soft(Oval(42, 54).At(0, -4), Cream, blur: 3);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(20, 34).Turned(14 * side).At(28 * side, -14), fur.Darker(0.06f));
    }, fur, PixelsPerUnit);

    static Sprite Paw(Color fur) => Painter.Sprite("SquirrelPaw", 40, 44, p => p
        .Clay(Oval(15, 27), fur.Darker(0.08f)).Clay(Circle(6.5f).At(0, 10), Palette.Rgb(0x9A5A4C)), fur, PixelsPerUnit);

    /// <summary>
    /// The tail's foot is painted near the picture's middle, because that is the point it turns
    /// about. Hence the sprite is 250 high for a tail that rises about 110, and most of its lower
    /// half stays empty.
    /// </summary>
    static Sprite Tail(Color fur) => Painter.Sprite("SquirrelTail", 170, 250, p =>
    {
        var tail = Curve("M-8 -8 Q34 -16 52 18 Q64 44 54 76 Q44 106 18 98 Q2 92 10 78 Q26 84 28 66 Q28 48 14 34 Q-4 16 -8 -8Z");
        p.Clay(tail.Grown(4), fur.Darker(0.05f));
        p.Inside(tail.Grown(4), () => p.Soft(
            Curve("M8 0 Q40 12 44 48 Q44 78 24 90").Stroked(15), Color.Lerp(fur, Cream, 0.55f).WithAlpha(0.9f), blur: 4));
        p.Pen(Curve("M22 4 Q42 22 46 46 M34 4 Q56 30 54 62"), fur.Darker(0.4f).WithAlpha(0.4f), 2.2f);
    }, fur, PixelsPerUnit);
}
