/*
 * Builds the two figures beside the game and lets them react to it. Build paints body and head of
 * each, puts them together as a LivingFigure and places them left and right; from then on the game
 * only calls Watch while a question runs, and one of the three reactions when it is over. The
 * sprites are painted from back to front, so the order of the shapes matters.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG658;

/// <summary>The little king, who must win, and his butler, who knows that.</summary>
sealed class Court : Component
{
    static readonly Color Fur = Palette.Rgb(0xFFC65C), Mane = Palette.Rgb(0xE8813A), Robe = Palette.Rgb(0xE2506E);
    static readonly Color Coat = Palette.Rgb(0x5A62AE);

    LivingFigure _king = null!, _butler = null!;

    public static Court Build(SceneObject parent)
    {
        // With no room at the sides the two stand 272 from the middle at size 1, with a full share
        // 322 away at 1.22; halfway it is 297 and 1.11.
        float room = MiniGameStage.RoomAtSides, size = float.Lerp(1, 1.22f, room);
        // Two behind the table at 303, which covers the lower part of both.
        var court = Ui.Group(parent, "Court", z: 305);
        return court.Add(new Court
        {
            _king = Put("King", KingsBody, KingsHead, x: -float.Lerp(272, 322, room), mood: Mood.Proud)
                .WithNose(Palette.Cocoa.Darker(0.3f)),
            _butler = Put("Butler", ButlersBody, ButlersHead, x: float.Lerp(272, 322, room), mood: Mood.Happy),
        });

        // Uses court as parent, so it can only be called once the group exists.
        LivingFigure Put(string name, Sprite body, Sprite head, float x, Mood mood) =>
            LivingFigure.Build(court, name, body, height: 40, head, neck: new(0, 78), face: new(0, 30), faceSize: 1.05f, mood)
                .StandAt(new(x, -26), size);
    }

    /// <summary>
    /// Takes a place in the world, as the game hands over: the king's hand when a question opens,
    /// then the clicked button.
    /// </summary>
    public void Watch(Vector3 place) => _king.Face.LooksAt = _butler.Face.LooksAt = place;

    /// <summary>The king has won.</summary>
    public void Applaud()
    {
        _king.Do(Gesture.Cheer, Mood.Laughing, 1.2f);
        _butler.Do(Gesture.Munch, Mood.Winking, 1.2f);
    }

    /// <summary>He has not.</summary>
    public void Sulk()
    {
        _king.Do(Gesture.Refuse, Mood.Grumpy, 2);
        _butler.Do(Gesture.Startle, Mood.Surprised, 2);
    }

    /// <summary>He has waited too long.</summary>
    public void Doze()
    {
        _king.Do(Gesture.Rest, Mood.Sleepy, 1.6f);
        _butler.Do(Gesture.Refuse, Mood.Surprised, 1.6f);
    }

    static Sprite KingsBody => Painter.Sprite("KingsBody", 170, 130, p =>
    {
        p.Clay(Oval(126, 118).At(0, -8), Robe).Clay(Oval(46, 104).At(0, -16), Fur.Lighter(0.25f), shine: 0.3f);
        // The cut-out reaches from 4 to 28 while the oval ends at 25, so the collar is open at the
        // top, where the head sits.
        var ermine = (Oval(112, 50) - Oval(58, 24).At(0, 16)).At(0, 32);
        p.Clay(ermine, Palette.Linen);
        // The spots follow the curve of the collar, from 34 at its ends down to 14 in the middle.
        foreach (var (x, y) in ((float, float)[])[(-38, 34), (-22, 20), (0, 14), (22, 20), (38, 34)])
            p.Fill(Oval(5, 9).At(x, y), Palette.Text);
        p.Clay(Circle(8).At(0, 6), Palette.Brass);
    });

    static Sprite KingsHead => Painter.Sprite("KingsHead", 190, 190, p =>
    {
        // The mane comes first, so that ears and face cover its middle; the face in turn covers
        // the lower edge of the ears.
        p.Clay(Star(72, points: 14, waist: 0.86f).At(0, -2), Mane);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Circle(17).At(40 * side, 38), Fur).Clay(Circle(9).At(40 * side, 38), Palette.Rose, shine: 0.2f);
        p.Clay(Oval(100, 84).At(0, -2), Fur).Soft(Oval(54, 34).At(0, -20), Color.White.WithAlpha(0.75f), blur: 5);
        p.Cheeks(34, -13);
        // The crown's points count from its base, which is then lifted to 44. The jewels are
        // placed on the head itself, so they must be moved along with it.
        var crown = Polygon((-30, 0), (-36, 34), (-16, 17), (0, 42), (16, 17), (36, 34), (30, 0)).Grown(3).At(0, 44);
        p.Clay(crown, Palette.Brass).Clay(Circle(5).At(0, 55), Palette.Cherry).Clay(Circle(4).At(-18, 53), Palette.Sky)
            .Clay(Circle(4).At(18, 53), Palette.Sky);
    });

    static Sprite ButlersBody => Painter.Sprite("ButlersBody", 170, 130, p =>
    {
        // Painted before the body, which hides where the wings join it.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(24, 78).Turned(20 * side).At(56 * side, -8), Coat.Darker(0.1f));
        p.Clay(Oval(112, 118).At(0, -8), Coat).Clay(Oval(76, 104).At(0, -16), Palette.Linen, shine: 0.3f);
        // One half of the bow tie, mirrored by a scale of -1. The knot, painted later, covers the
        // point where both tips meet.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((0, 0), (22, 12), (22, -12)).Grown(3).Scaled(side, 1).At(0, 32), Robe);
        p.Clay(Circle(6).At(0, 32), Robe).Fill(Circle(3.5f).At(0, 8) + Circle(3.5f).At(0, -8), Coat);
    });

    static Sprite ButlersHead => Painter.Sprite("ButlersHead", 150, 150, p =>
    {
        // Joined into one shape, so that the gradient runs through without seams.
        var mask = Circle(25).At(-18, 4) + Circle(25).At(18, 4) + Oval(70, 40).At(0, -16);
        p.Clay(Oval(108, 94), Coat).Fill(mask, (Color.White, Palette.Linen));
        p.Cheeks(34, -13);
        p.Clay(Oval(20, 12).At(0, 0), Palette.Tangerine);
        // Both strokes start at 46, just inside the head's upper edge at 47, so the tuft grows out
        // of it.
        p.Pen(Curve("M0 46 Q4 56 12 54 M0 46 Q-2 58 -10 58"), Coat, 5);
    });
}
