/*
 * Paints five animals from shared recipes, in which the guest decides fur, coat, ears and a few
 * marks. Build joins a body and a head sprite into a whole figure, BuildHead puts a face on a head
 * alone, and Board draws a sign with two paws on it. Later strokes cover earlier ones, so the
 * order within each painting matters. Pairs are drawn by a loop over side, -1 and 1, which mirrors
 * places and turns.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

public enum Guest { Rabbit, Bear, Chick, Cat, Puppy }

/// <summary>The painted animals that come to the flat shops: whole, or as a head that looks over the edge of something.</summary>
public static class Guests
{
    /// <summary>
    /// Must be kept equal to the number of names in Guest by hand.
    /// </summary>
    public const int Count = 5;

    public const float BoardRadius = 60;

    const float FaceHeight = 4;

    /// <summary>Some 140 units high with its ears.</summary>
    public static LivingFigure Build(SceneObject parent, Guest guest) => LivingFigure.Build(
        parent, $"{guest}", Body(guest), height: 34, Head(guest), neck: new(0, 62), face: new(0, 26), faceSize: 0.95f, Mood.Happy);

    /// <summary>A head alone, some 100 units wide at size 1, on an object of its own.</summary>
    public static LivingFace BuildHead(SceneObject parent, Guest guest, float size)
    {
        var head = Ui.Group(parent, $"{guest}");
        // Scales the picture alone and not the group, so the face needs the size worked into its
        // own numbers: at size 2 it sits at 8 and measures 1.9.
        Ui.Image(head, Head(guest)).Object.LocalScale = new(size, size, 1);
        return LivingFace.Build(head, 0, size * FaceHeight, 0.95f * size);
    }

    /// <summary>A round board that the guest holds up by its upper edge, 120 units wide.</summary>
    public static Sprite Board(Guest guest) => Painter.Sprite("GuestBoard", 150, 150, p =>
    {
        var (fur, coat) = (FurOf(guest), CoatOf(guest));
        p.Slab(Circle(BoardRadius), new SlabColors(coat.Lighter(0.25f), coat, coat.Darker(0.5f)), lip: 5)
            .Fill(Circle(BoardRadius - 8), (Color.White, Palette.Enamel))
            .Sunk(Circle(BoardRadius - 8), depth: 3, strength: 0.16f);
        // The paws come last so that they lie over the rim.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(22, 19).Turned(-35 * side).At(36 * side, 46), fur);
    }, guest);

    /// <summary>
    /// The last branch is the puppy's, here and in CoatOf, so a newly added guest would get its
    /// colours without any error.
    /// </summary>
    static Color FurOf(Guest guest) => guest switch
    {
        Guest.Rabbit => Palette.Rgb(0xFFEDEB),
        Guest.Bear => Palette.Rgb(0xD99A6C),
        Guest.Chick => Palette.Rgb(0xFFDB66),
        Guest.Cat => Palette.Rgb(0xB9AEEA),
        _ => Palette.Rgb(0xFFE3BE),
    };

    static Color CoatOf(Guest guest) => guest switch
    {
        Guest.Rabbit => Palette.Sky,
        Guest.Bear => Palette.Mint,
        Guest.Chick => Palette.Coral,
        Guest.Cat => Palette.Sunshine,
        _ => Palette.Lilac,
    };

    static Sprite Body(Guest guest) => Painter.Sprite("GuestBody", 130, 110, p =>
    {
        var (fur, coat) = (FurOf(guest), CoatOf(guest));
        p.Soft(Oval(92, 18).At(3, -35), Palette.Shadow.WithAlpha(0.3f), blur: 5);
        // Feet come before the coat, which covers their upper parts; arms, paws and collar follow
        // on top of it.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(34, 18).At(18 * side, -31), fur);
        p.Clay(Oval(80, 80).At(0, 2), coat).Fill(Box(9, 60).At(0, -2) & Oval(80, 76), coat.Lighter(0.45f));
        foreach (int side in (int[])[-1, 1])
            p.Clay(Oval(19, 34).Turned(-30 * side).At(32 * side, 6), coat.Darker(0.08f)).Clay(Circle(8).At(23 * side, -7), fur);
        p.Clay(Oval(56, 18).At(0, 31), coat.Lighter(0.55f));
    }, guest);

    static Sprite Head(Guest guest) => Painter.Sprite("GuestHead", 170, 190, p =>
    {
        var fur = FurOf(guest);
        // Ears go first so that the head covers their roots.
        foreach (int side in (int[])[-1, 1]) Ear(p, guest, fur, side);
        p.Clay(Oval(104, 84), fur);
        // The patch is clipped to an oval 6 units smaller than the head each way, which leaves a
        // rim of fur 3 wide.
        if (guest == Guest.Puppy) p.Inside(Oval(98, 78), () => p.Fill(Oval(46, 54).At(-28, 14), Palette.Rgb(0xC98A5E)));
        if (guest == Guest.Cat)
            foreach (var (x, length) in ((float, float)[])[(-11, 11), (0, 15), (11, 11)])
                p.Fill(Pill(5, length).At(x, 25 + length / 2), fur.Darker(0.35f));
        if (guest != Guest.Chick) p.Soft(Oval(56, 34).At(0, -19), Color.White.WithAlpha(0.75f), blur: 5);
        p.Cheeks(35, -12);
        if (guest == Guest.Chick)
            p.Pen(Curve("M0 40 Q5 54 15 52 M0 40 Q-2 58 -10 60"), fur.Darker(0.12f), 6)
                .Clay(Oval(19, 11).At(0, 0), Palette.Tangerine);
        else
            p.Clay(Oval(13, 9).At(0, 1), guest == Guest.Rabbit ? Palette.Rose.Darker(0.1f) : Palette.Cocoa.Darker(0.35f));
    }, guest);

    /// <summary>
    /// The chick has no case and thus no ears; Head gives it a tuft instead.
    /// </summary>
    static void Ear(Painter p, Guest guest, Color fur, int side)
    {
        var inside = Palette.Rose.Lighter(0.25f);
        switch (guest)
        {
            case Guest.Rabbit:
                var ear = Oval(27, 58).Turned(-18 * side).At(27 * side, 48);
                p.Clay(ear, fur).Fill(ear.Grown(-7), inside);
                break;
            case Guest.Bear: p.Clay(Circle(20).At(38 * side, 34), fur).Fill(Circle(11).At(38 * side, 33), inside); break;
            case Guest.Cat:
                // This ear is lopsided, so it is flipped by its scale instead of turned. Its tip
                // at 7 then leans outwards on both sides, to 40 and -40.
                var tip = Polygon((-17, -16), (17, -16), (7, 22)).Grown(5).Scaled(side, 1).At(33 * side, 38);
                p.Clay(tip, fur).Fill(tip.Grown(-8), inside);
                break;
            case Guest.Puppy: p.Clay(Oval(30, 60).Turned(16 * side).At(50 * side, 6), Palette.Rgb(0xB97A52)); break;
        }
    }
}
