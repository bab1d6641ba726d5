/*
 * Shows two figures, one on either side of the clock, that react to the game. Build places them by
 * the room at the sides of the screen; Watch turns both gazes to a place, and WakeUp, Cheer, Wince
 * and Doze give each of them a gesture and a mood. Their sprites are painted in layers, later ones
 * over earlier.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG661;

/// <summary>A bear cub who would rather sleep, and a rooster who is proud of being up early.</summary>
sealed class Sleepers : Component
{
    static readonly Color Fur = Palette.Rgb(0xC98F62), Pyjamas = Palette.Rgb(0x7FA8EE), Feathers = Palette.Rgb(0xFFF4E4);

    LivingFigure _bear = null!, _rooster = null!;

    public static Sleepers Build(SceneObject parent)
    {
        // At room 0 they have size 1 and stand 334 from the middle, at room 1 size 1.3 and 396:
        // larger figures also move outwards.
        float room = MiniGameStage.RoomAtSides, size = float.Lerp(1, 1.3f, room);
        var sleepers = Ui.Group(parent, "Sleepers", z: 305);
        return sleepers.Add(new Sleepers
        {
            _bear = Put("Bear", BearsBody, BearsHead, -float.Lerp(334, 396, room), Mood.Sleepy)
                .WithNose(Palette.Cocoa.Darker(0.3f)),
            _rooster = Put("Rooster", RoostersBody, RoostersHead, float.Lerp(334, 396, room), Mood.Proud),
        });

        // They stand at -178, which is 18 below the nightstand's top at -160, and with z 305
        // against its 303 they are behind it, so their lower edge stays hidden.
        LivingFigure Put(string name, Sprite body, Sprite head, float x, Mood mood) =>
            LivingFigure.Build(sleepers, name, body, height: 40, head, neck: new(0, 80), face: new(0, 32), faceSize: 1.1f, mood)
                .StandAt(new(x, -178), size);
    }

    public void Watch(Vector3 place) => _bear.Face.LooksAt = _rooster.Face.LooksAt = place;

    /// <summary>The clock has landed beside them.</summary>
    public void WakeUp()
    {
        Watch(Vector3.Zero);
        _bear.Do(Gesture.Startle, Mood.Surprised, 2);
        _rooster.Do(Gesture.Startle, Mood.Surprised, 1.2f);
    }

    public void Cheer()
    {
        _bear.Do(Gesture.Cheer, Mood.Laughing, 1.2f);
        _rooster.Do(Gesture.Cheer, Mood.Singing, 1.2f);
    }

    public void Wince()
    {
        _bear.Do(Gesture.Startle, Mood.Surprised, 2);
        _rooster.Do(Gesture.Refuse, Mood.Grumpy, 2);
    }

    /// <summary>Nobody has told them the time.</summary>
    public void Doze()
    {
        _bear.Do(Gesture.Rest, Mood.Sleepy, 3);
        _rooster.Do(Gesture.Refuse, Mood.Sleepy, 3);
    }

    /// <summary>So long that they may jump behind the nightstand: they have no feet.</summary>
    static readonly Figure Torso = Box(116, 92).At(0, -54);

    static Sprite BearsBody => Painter.Sprite("BearsBody", 170, 210, p =>
    {
        // Arms come before the trunk and so lie behind it; the rooster's wings come after his and
        // lie in front.
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(34, 76).Turned(22 * side).At(52 * side, -4), Pyjamas.Darker(0.08f));
        // Torso is as wide as the oval and begins at -8, where the oval is widest, so the sides
        // run straight down to -100; the sprite, 210 high, reaches to -105.
        p.Clay(Oval(116, 118).At(0, -8) + Torso, Pyjamas);
        foreach (var (x, y) in ((float, float)[])[(-34, 10), (32, 20), (-22, -24), (28, -14)])
            p.Fill(Star(8, waist: 0.55f).At(x, y), Palette.Rgb(0xFFE9A0));
        for (int button = 0; button < 3; button++) p.Clay(Circle(4).At(0, 20 - 22 * button), Color.White);
    });

    static Sprite BearsHead => Painter.Sprite("BearsHead", 200, 210, p =>
    {
        foreach (int side in (int[])[-1, 1])
            p.Clay(Circle(19).At(42 * side, 32), Fur).Clay(Circle(11).At(42 * side, 31), Palette.Rose, shine: 0.2f);
        p.Clay(Oval(112, 96), Fur).Clay(Oval(50, 34).At(0, -20), Fur.Lighter(0.55f), shine: 0.2f);
        p.Cheeks(35, -13);
        var cap = Curve("M-44 26 Q-34 66 6 70 Q48 74 66 34 Q44 48 36 26 Z");
        // The white band covers the cap's lower edge, and the last circle sits on its tip near
        // (66, 34).
        p.Clay(cap, Pyjamas).Clay(Pill(92, 17).Turned(2).At(-3, 28), Color.White).Clay(Circle(12).At(67, 30), Color.White);
    });

    static Sprite RoostersBody => Painter.Sprite("RoostersBody", 190, 210, p =>
    {
        // Each feather is first raised by 44, so that its lower end is near the origin, then
        // turned about it, and only then moved: this order makes the three fan out from one point.
        foreach (var (turn, color) in ((float, uint)[])[(-62, 0x5FB7C9), (-44, 0xF08A5D), (-26, 0x7C83D6)])
            p.Clay(Oval(24, 92).At(0, 44).Turned(turn).At(14, -20), Palette.Rgb(color));
        p.Clay(Oval(116, 118).At(0, -8) + Torso, Feathers);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Oval(34, 70).Turned(16 * side).At(46 * side, -6), Palette.Rgb(0xF6C48E));
    });

    static Sprite RoostersHead => Painter.Sprite("RoostersHead", 170, 190, p =>
    {
        // The comb comes before the head, which hides its lower part.
        p.Clay(Circle(15).At(-18, 48) + Circle(18).At(2, 56) + Circle(14).At(22, 47), Palette.Cherry);
        p.Clay(Oval(98, 94), Feathers);
        p.Cheeks(35, -13);
        p.Clay(Oval(13, 22).At(-7, -37) + Oval(13, 22).At(7, -37), Palette.Cherry)
            .Clay(Polygon((-13, 2), (13, 2), (0, -13)).Grown(3), Palette.Tangerine);
    });
}
