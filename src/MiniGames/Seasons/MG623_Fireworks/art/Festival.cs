/*
 * Sets up eight mortars, a bank of snow and two guests, and lets them react to the game. Build
 * must come first, as it fills the list of mortars and both guests, which the other methods use
 * without checks. When the component starts, a random place in the list of fireworks is drawn for
 * each size, and LightUp goes on from there. LightUp and Cough turn the gaze of both guests
 * through Watch before any gesture.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG623;

/// <summary>Eight mortars in the snow on New Year's Eve, and two friends who look up at what flies from them.</summary>
sealed class Festival : Component
{
    const float MortarApart = 84, MortarHeight = -260, GuestHeight = -254;

    /// <summary>The mortars hide what is still in them.</summary>
    const float MortarDepth = 250, SnowDepth = 245;

    /// <summary>By the size of the ball. Fireworks open above the roofs.</summary>
    static readonly float[] Reach = [185, 230, 290], LowestBurst = [120, 90, 45];

    static readonly Color[] Accents =
    [
        Palette.Rgb(0xFF9AD5), Palette.Rgb(0x8CFF9E), Palette.Rgb(0xC9A2FF), Palette.Rgb(0xFFA552), Palette.Rgb(0x7CF0FF),
    ];

    /// <summary>
    /// The names Flash and Tube must match the children that Build makes under each mortar.
    /// </summary>
    static readonly AnimationController Recoil = new(
        Clip.Once("Wait").Show("Flash", false),
        Clip.Once("Shoot", 0.35f).Squash("Tube", 1, (0.06f, 0.72f), (0.16f, 1.12f), (0.25f, 0.96f), 1)
            .Scale("Flash", 0.3f, (0.07f, 0.8f, Ease.OutBack), (0.22f, 0)).Show("Flash", true));

    readonly List<Animator> _mortars = [];
    readonly int[] _shown = new int[3];
    LivingFigure _rabbit = null!, _bear = null!;
    int _accent;

    public static Festival Build(SceneObject parent)
    {
        var place = Ui.Group(parent, "Festival");
        var festival = place.Add(new Festival());
        for (int lane = 0; lane < 8; lane++)
        {
            // Lanes 0 to 7 stand evenly about the middle: lane 0 at 84 * -3.5 = -294, lane 7 at
            // 294.
            var mortar = Ui.Group(place, "Mortar", MortarApart * (lane - 3.5f), MortarHeight, MortarDepth);
            Ui.Image(mortar, Flash, y: 62, name: "Flash");
            Ui.Image(Ui.Group(mortar, "Tube"), Mortar(lane % 4));
            // Added in the order of the lanes, since Shoot takes the lane as the index.
            festival._mortars.Add(mortar.Animate(Recoil));
        }
        // The more room at the sides, the further out and the larger the guests: at 0 they stand
        // 383 from the middle at size 0.62, at 1 they stand 474 away at 0.95.
        float room = MiniGameStage.RoomAtSides, x = float.Lerp(383, 474, room), size = float.Lerp(0.62f, 0.95f, room);
        var front = Ui.Group(place, "Snow", z: SnowDepth);
        Ui.Image(front, SnowFront, y: -300);
        foreach (int side in (int[])[-1, 1]) Ui.Image(front, Mound, x * side, GuestHeight - 24);
        festival._rabbit = Guests.Build(front, Guest.Rabbit).StandAt(new(-x, GuestHeight), size);
        festival._bear = Guests.Build(front, Guest.Bear).StandAt(new(x, GuestHeight), size);
        return festival;
    }

    /// <summary>Each night has a programme of its own.</summary>
    protected override void OnStarted()
    {
        for (int size = 0; size < _shown.Length; size++) _shown[size] = qzRand.qzGetRand(Firework.Of((MG623_SIZE)size).Length);
    }

    public void Shoot(int lane) => _mortars[lane].Play("Shoot");

    /// <summary>No burst looks like the one before it.</summary>
    public void LightUp(SceneObject sky, MG623_Fireworks_Ball ball)
    {
        int size = (int)ball.Size;
        var kinds = Firework.Of(ball.Size);
        // The count only grows and the remainder wraps it, so all kinds of a size come before one
        // repeats: from 5 with seven kinds it goes 5, 6, 0, 1.
        var firework = kinds[_shown[size]++ % kinds.Length];
        var accent = Accents[_accent++ % Accents.Length];
        // Sparks name their colour by its place here, so the order matters; the green at 3 is for
        // the leaves of the berry.
        Color[] tones = [BallLooks.ColorOf(ball.Size), accent, Palette.Rgb(0xFFF3B8), Palette.Rgb(0x7CF08E)];
        var place = ball.Object.LocalPosition + new Vector3(0, 0, 4);
        // The last value is the lift a low ball still needs. A small one in lane 2 must reach 120
        // + 70 = 190: at 150 it gets 40, at 200 nothing. The remainder staggers neighbouring
        // lanes.
        Burst.Show(sky, place, firework, tones, Reach[size], MathF.Max(LowestBurst[size] + 35 * (ball.Lane % 3) - place.Y, 0));
        Watch(ball.Object.Position);
        if (ball.Size == MG623_SIZE.LARGE) Celebrate();
    }

    public void Celebrate()
    {
        _rabbit.Do(Gesture.Cheer, Mood.Laughing, 1.4f);
        _bear.Do(Gesture.Cheer, Mood.Loving, 1.4f);
    }

    /// <summary>They don't care for smoke.</summary>
    public void Cough(Vector3 smoke)
    {
        Watch(smoke);
        _rabbit.Do(Gesture.Startle, Mood.Surprised, 1.8f);
        _bear.Do(Gesture.Refuse, Mood.Crying, 1.8f);
    }

    void Watch(Vector3 place) => _rabbit.Face.LooksAt = _bear.Face.LooksAt = place;

    static Sprite Flash => Painter.Sprite("MortarFlash", 130, 130, static p => p
        .Soft(Circle(40), Palette.Rgb(0xFFB65C).WithAlpha(0.7f), blur: 10)
        .Fill(Star(46, points: 9, waist: 0.55f), (Palette.Custard, Palette.Tangerine)).Soft(Circle(17), Color.White, blur: 4));

    static Sprite Mortar(int kind) => Painter.Sprite("Mortar", 100, 130, p =>
    {
        // The kind must be 0 to 3. It is also handed to Sprite, because the four pictures share
        // one name.
        Color[] paints = [Palette.Cherry, Palette.Rgb(0x3FBFA8), Palette.Rgb(0xFFB43C), Palette.Rgb(0x7A78E8)];
        var (paint, tube) = (paints[kind], Box(74, 104, 10).At(0, -10));
        p.Clay(tube, paint).Inside(tube, () =>
        {
            for (int i = 0; i < 3; i++)
                p.Fill(Polygon((-44, -54 + 38 * i), (44, -36 + 38 * i), (44, -22 + 38 * i), (-44, -40 + 38 * i)), Palette.Enamel);
            p.Fill(Box(30, 120).At(-36, -10), Color.White.WithAlpha(0.14f))
                .Fill(Box(24, 120).At(34, -10), paint.Darker(1).WithAlpha(0.3f));
        });
        p.Slab(Pill(80, 20).At(0, 42), new(paint.Lighter(0.35f), paint, paint.Darker(0.5f)), lip: 4, shadow: false)
            .Fill(Oval(64, 10).At(0, 43), Palette.Rgb(0x4A3A70));
    }, kind);

    static Sprite Mound => Painter.Sprite("Mound", 230, 110, static p =>
        p.Fill(Oval(210, 84), (Palette.Rgb(0xF2F3FF), Palette.Rgb(0xA9AEE8))));

    static Sprite SnowFront => Painter.Sprite("SnowFront", Backdrops.Width, 110, static p =>
    {
        var snow = Box(Backdrops.Width + 4, 60).At(0, -30);
        // Heights vary from 44 to 66 without chance, beginning 44, 61, 55. The ovals are 170 wide
        // and 117 apart, so they overlap and leave no gap.
        for (int i = 0; i < 14; i++) snow += Oval(170, 44 + i * 17 % 23).At(-760 + 117 * i, 0);
        p.Fill(snow, (Palette.Rgb(0xEDF0FF), Palette.Rgb(0xA4A9E4)));
        for (int i = 0; i < 26; i++)
            p.Fill(Star(4, points: 4, waist: 0.35f).At(-750 + 61 * i, -4 - i * 13 % 34), Color.White);
    }, pixelsPerUnit: 1);
}
