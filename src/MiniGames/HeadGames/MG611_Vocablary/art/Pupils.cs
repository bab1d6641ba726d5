/*
 * Builds the two onlookers left and right of the tray and lets them react to the spelling. Each is
 * a LivingFigure put together from a body and a head sprite, joined at the neck offsets given in
 * Build. MG611_Scene builds them and hands them to MG611_Vocablary, which calls Applaud when the
 * word is right and Wonder while the letters say something else.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG611;

/// <summary>
/// Miss Owl, who teaches English, and her best pupil, a bookworm who lives in an apple. They stand behind the desk.
/// </summary>
sealed class Pupils : Component
{
    /// <summary>
    /// Used for both body and head, which are separate sprites and have to match at the neck.
    /// </summary>
    static readonly Color Feathers = Palette.Rgb(0xA98BD8), Worm = Palette.Rgb(0xA5DB5C);

    LivingFigure _owl = null!, _worm = null!;

    public static Pupils Build(SceneObject parent)
    {
        // More room at the sides makes the figures larger and moves them outwards: 0 gives size
        // 0.74 at 374, 1 gives 1.13 at 455. MG611_Scene enlarges the tray by the same measure, so
        // change them together.
        float room = MiniGameStage.RoomAtSides, size = float.Lerp(0.74f, 1.13f, room), x = float.Lerp(374, 455, room);
        // Deeper than the game, which MG611_Scene places at 300.
        var pupils = Ui.Group(parent, "Pupils", z: 350);
        return pupils.Add(new Pupils
        {
            _owl = Put(LivingFigure.Build(pupils, "Owl", OwlsBody, 22, OwlsHead, neck: new(0, 46), face: new(0, 26), 1.6f), -x),
            _worm = Put(LivingFigure.Build(pupils, "Worm", WormsApple, 30, WormsHead, neck: new(0, 66), face: new(0, 22)), x),
        });

        LivingFigure Put(LivingFigure figure, float place) =>
            figure.StandAt(new(place, Classroom.Desk), size);
    }

    /// <summary>The word is spelled, and perhaps quickly.</summary>
    public void Applaud(bool wasQuick)
    {
        // Quick means the best rating only; a merely great answer gets the calmer gestures.
        _owl.Do(wasQuick ? Gesture.Cheer : Gesture.Munch, Mood.Proud, 1.1f);
        _worm.Do(Gesture.Munch, wasQuick ? Mood.Loving : Mood.Laughing, 1.1f);
    }

    /// <summary>The letters say something else.</summary>
    public void Wonder()
    {
        // The game calls this in each frame in which a wrong word lies on the tray, so the same
        // gestures are asked for again and again.
        _owl.Do(Gesture.Refuse, Mood.Surprised, 1.2f);
        _worm.Do(Gesture.Startle, Mood.Surprised, 1.2f);
    }

    static Sprite OwlsBody => Painter.Sprite("OwlsBody", 170, 130, p =>
    {
        // The wings come first, so that the body covers their inner edges.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(34, 74).Turned(16 * side).At(50 * side, -6), Feathers.Darker(0.15f));
        p.Clay(Oval(104, 112).At(0, -6), Feathers).Fill(Oval(66, 82).At(0, -14), Feathers.Lighter(0.6f));
        // Rows of three, the second shifted by half a step: feather 4 is in column 1 of row 1, at
        // x 11 and y -8. The last row has just two.
        for (int i = 0; i < 8; i++)
            p.Pen(Curve("M-7 4 Q0 -6 7 4").At(-22 + 22 * (i % 3) + (i / 3 % 2) * 11, 6 - 14 * (i / 3)), Feathers, 2.6f);
        // One triangle with its tip at the origin, mirrored by the negative scale, makes both
        // halves of the bow; the knot then covers where they meet.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((0, 0), (19, 11), (19, -11)).Grown(3).Scaled(side, 1).At(0, 34), Palette.Cherry);
        p.Clay(Circle(6).At(0, 34), Palette.Cherry.Darker(0.1f));
    });

    static Sprite OwlsHead => Painter.Sprite("OwlsHead", 180, 160, p =>
    {
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((0, 0), (30, 2), (31, 33)).Grown(5).Scaled(side, 1).At(18 * side, 20), Feathers);
        p.Clay(Oval(116, 92), Feathers);
        foreach (int side in (int[])[-1, 1])
        {
            var disc = Circle(22).At(21 * side, 0);
            p.Fill(disc, (Color.White, Palette.Linen)).Pen(disc, Palette.Text, 3.4f);
        }
        p.Pen(Curve("M-3 6 Q0 9 3 6"), Palette.Text, 3.4f)
            .Clay(Polygon((-8, 0), (8, 0), (0, -12)).Grown(2).At(0, -13), Palette.Tangerine);
        // A mortarboard.
        p.Clay(Box(62, 18, 5).At(0, 42), Palette.KnifeGrip.Darker(0.1f))
            .Clay(Polygon((-50, 0), (0, 15), (50, 0), (0, -15)).Grown(2).At(0, 56), Palette.KnifeGrip)
            .Pen(Curve("M0 56 Q30 56 40 34"), Palette.Sunshine, 3).Clay(Box(9, 15, 3).At(41, 27), Palette.Sunshine);
    });

    static Sprite WormsApple => Painter.Sprite("WormsApple", 180, 150, p =>
    {
        var apple = Circle(46).At(-20, -6) + Circle(46).At(20, -6) + Oval(84, 60).At(0, -26);
        p.Clay(apple, Palette.Cherry).Soft(Oval(18, 32).Turned(-24).At(-42, 6), Color.White.WithAlpha(0.5f), blur: 5);
        // The order makes the worm come out of the apple: first the hole, then the neck, and last
        // a strip of peel over the neck's foot. The strip is the part of an oval that lies below
        // 22.
        p.Fill(Oval(44, 20).At(0, 26), (Palette.Sauce, Palette.Sauce.Lighter(0.2f)));
        p.Clay(Box(36, 40, 15).At(0, 40), Worm).Pen(Curve("M-16 36 Q0 30 16 36"), Worm.Darker(0.25f), 3);
        p.Clay(Oval(52, 20).Turned(24).At(48, 44), Palette.Leaf)
            .Clay(Oval(56, 24).At(0, 20) & Box(80, 14).At(0, 15), Palette.Cherry.Lighter(0.05f), shine: 0.2f);
    });

    static Sprite WormsHead => Painter.Sprite("WormsHead", 150, 140, p =>
    {
        // Painted before the head, which hides the roots of the feelers.
        foreach (int side in (int[])[-1, 1])
            p.Pen(Curve("M12 24 Q16 44 26 48").Scaled(side, 1), Worm.Darker(0.2f), 5)
                .Clay(Circle(7).At(27 * side, 49), Palette.Sunshine);
        p.Clay(Oval(84, 72), Worm).Soft(Oval(50, 28).At(0, -16), Color.White.WithAlpha(0.45f), blur: 5)
            .Cheeks(29, -10, width: 15);
        foreach (int side in (int[])[-1, 1])
            p.Fill(Circle(13).At(12.5f * side, 1), Color.White.WithAlpha(0.6f))
                .Pen(Circle(13).At(12.5f * side, 1), Palette.Cherry, 3);
    });
}
