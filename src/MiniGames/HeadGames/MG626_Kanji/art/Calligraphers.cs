/*
 * Builds the two onlookers beside the scroll and lets them react to the game. Build sets both up
 * as living figures, each from a body and a head painted separately. After that MG626_Kanji calls
 * Watch at a click, Praise or Frown for the answer, and Yawn with the hint; each of these calls
 * reaches both figures. The sprites are painted from back to front around their middle, with y
 * pointing up, so the order of the strokes decides what covers what.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG626;

/// <summary>A panda with a brush, and a white cat with her paw up, for good luck.</summary>
sealed class Calligraphers : Component
{
    static readonly Color Ink = Palette.Rgb(0x5B4A78), Robe = Palette.Rgb(0x5CB8A8);

    LivingFigure _panda = null!, _cat = null!;

    public static Calligraphers Build(SceneObject parent)
    {
        // The more room at the sides, the larger the figures and the farther out: a room of 0.5
        // gives size 0.93 and x 420.5. Lerp doesn't clamp, so values outside 0 to 1 would go
        // beyond these limits.
        float room = MiniGameStage.RoomAtSides, size = float.Lerp(0.66f, 1.2f, room), x = float.Lerp(379, 462, room);
        var both = Ui.Group(parent, "Calligraphers", z: 280);
        return both.Add(new Calligraphers
        {
            _panda = Put("Panda", PandasBody, PandasHead, -x),
            _cat = Put("Cat", CatsBody, CatsHead, x),
        });

        // Both share one neck and one face place, so a new body or head must be painted to fit
        // these.
        LivingFigure Put(string name, Sprite body, Sprite head, float place) =>
            LivingFigure.Build(both, name, body, 44, head, neck: new(0, 80), face: new(0, 29), 1.1f)
                .StandAt(new(place, -236), size);
    }

    /// <summary>
    /// Takes a place in the world, as MG626_Kanji hands over the tile's world position.
    /// </summary>
    public void Watch(Vector3 place) => _panda.Face.LooksAt = _cat.Face.LooksAt = place;

    /// <summary>
    /// Quick means EXCELLENT only. It changes the gesture of the panda, but just the mood of the
    /// cat.
    /// </summary>
    public void Praise(bool wasQuick)
    {
        _panda.Do(wasQuick ? Gesture.Cheer : Gesture.Munch, Mood.Proud, 1.1f);
        _cat.Do(Gesture.Munch, wasQuick ? Mood.Loving : Mood.Laughing, 1.1f);
    }

    public void Frown()
    {
        _panda.Do(Gesture.Refuse, Mood.Surprised, 1.4f);
        _cat.Do(Gesture.Startle, Mood.Surprised, 1.4f);
    }

    /// <summary>The search takes long.</summary>
    public void Yawn()
    {
        _panda.Do(Gesture.Rest, Mood.Sleepy, 2);
        _cat.Do(Gesture.Rest, Mood.Dreamy, 2);
    }

    static Sprite PandasBody => Painter.Sprite("PandasBody", 190, 150, p =>
    {
        p.Soft(Oval(130, 18).At(4, -44), Palette.Shadow.WithAlpha(0.35f), blur: 5);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(38, 20).At(26 * side, -40), Ink);
        p.Clay(Oval(106, 100), Robe);
        p.Fill(Polygon((-24, 44), (24, 44), (0, 6)).Grown(2), Color.White)
            .Pen(Curve("M-26 46 L2 4 L-8 -14 M26 46 L0 8"), Robe.Darker(0.3f), 4);
        p.Clay(Box(100, 17, 6).At(0, -16), Palette.Sunshine);
        // The brush.
        p.At(60, 14, () =>
            p.Clay(Box(9, 92, 4).At(0, 16), Palette.Rgb(0xD98A5E)).Clay(Drop(36).Turned(180).At(0, -42), Ink), turn: -12);
        // Painted after the brush, so that the paw at (60, 12) covers the handle and seems to hold
        // it.
        p.Clay(Oval(24, 46).Turned(-38).At(46, 6), Robe.Darker(0.08f)).Clay(Circle(12).At(60, 12), Ink)
            .Clay(Oval(24, 46).Turned(24).At(-48, 2), Robe.Darker(0.08f)).Clay(Circle(11).At(-56, -18), Ink);
    });

    /// <summary>
    /// Has no eyes of its own, only the patches around them.
    /// </summary>
    static Sprite PandasHead => Painter.Sprite("PandasHead", 170, 150, p =>
    {
        foreach (int side in (int[])[-1, 1]) p.Clay(Circle(18).At(42 * side, 34), Ink);
        p.Clay(Oval(112, 92), Color.White);
        // Pale, so that the eyes still show.
        foreach (int side in (int[])[-1, 1]) p.Fill(Oval(27, 33).Turned(-24 * side).At(16 * side, -1), Palette.Rgb(0xBDB0DC));
        p.Cheeks(38, -16).Clay(Oval(12, 8).At(0, -5), Ink);
    });

    /// <summary>
    /// Higher than the panda's: the raised paw has its middle at y 74, and a sprite of 150 would
    /// end at 75 and cut it.
    /// </summary>
    static Sprite CatsBody => Painter.Sprite("CatsBody", 190, 190, p =>
    {
        p.Soft(Oval(120, 18).At(4, -44), Palette.Shadow.WithAlpha(0.35f), blur: 5);
        p.Clay(Oval(100, 100), Palette.Linen);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(32, 18).At(22 * side, -40), Palette.Linen);
        // The raised paw brings luck.
        p.Clay(Pill(26, 84).Turned(-14).At(-52, 36), Palette.Linen).Clay(Oval(31, 27).At(-62, 74), Palette.Linen)
            .Fill(Oval(13, 10).At(-62, 72), Palette.Rose);
        p.Clay(Oval(52, 66).At(10, -10), Palette.Brass);
        p.Text("福", new TextStyle(27, Palette.Rgb(0xC2563A)), 10, -10);
        // The other paw covers the edge of the coin, which ends at x 36, while the paw begins at
        // 27.
        p.Clay(Oval(26, 30).At(40, -10), Palette.Linen);
        p.Clay(Box(76, 12, 6).At(0, 38), Palette.Cherry).Clay(Circle(8).At(0, 32), Palette.Sunshine);
    });

    static Sprite CatsHead => Painter.Sprite("CatsHead", 170, 150, p =>
    {
        // Mirrored first and moved afterwards, so that both ears keep the same distance from the
        // middle.
        foreach (int side in (int[])[-1, 1])
            p.Clay(Polygon((0, 0), (34, 4), (26, 38)).Grown(5).Scaled(side, 1).At(15 * side, 20), Palette.Linen)
                .Fill(Polygon((0, 0), (18, 2), (14, 20)).Grown(3).Scaled(side, 1).At(24 * side, 25), Palette.Rose);
        p.Clay(Oval(110, 84), Palette.Linen).Soft(Oval(34, 26).At(32, 24), Palette.Tangerine.WithAlpha(0.75f), blur: 3);
        p.Cheeks(36, -12).Clay(Oval(10, 7).At(0, -3), Palette.Cherry.Lighter(0.1f));
        foreach (int side in (int[])[-1, 1])
            p.Pen(Curve("M42 -10 L62 -6 M42 -16 L62 -18").Scaled(side, 1), Palette.Linen.Darker(0.6f), 2);
    });
}
