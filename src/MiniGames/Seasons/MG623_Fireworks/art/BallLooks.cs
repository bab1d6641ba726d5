using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG623;

/// <summary>
/// A ball with a face. Good ones are round and wear a fuse, a star or a crown by their size; bad ones are spiky, dark and cross.
/// </summary>
sealed class BallLooks
{
    const float Radius = 50, ClickRadius = 64, FaceSize = 1.3f, BadFaceSize = 1.65f, TailRoom = 190;

    static readonly float[] Sizes = [0.75f, 0.9f, 1];

    static readonly Color Soot = Palette.Rgb(0x6B4C86), Ember = Palette.Rgb(0xFF4A5E);

    static readonly AnimationController Flying = new(
        Clip.Loop("Rise", 0.3f).TurnZ("Ball", 0, 10, 0, -10, 0)
            .Stretch("Tail", Vector3.One, new Vector3(0.8f, 1.15f, 1), Vector3.One),
        Clip.Loop("Fall", 1.6f).TurnZ("Ball", 0, 14, 0, -14, 0).Show("Tail", false),
        Clip.Loop("Tumble", 0.5f).Spin("Ball", new(0, 0, 360)).Show("Tail", false));

    static readonly AnimationController Glowing = new(
        Clip.Loop("Rise", 0.667f).Scale("Ball", 1, 0.8f, 1).Fade("Ball/Ember", 0, 1, 0, 1, 0),
        Clip.Loop("Fall", 0.667f).Scale("Ball", 1, 0.8f, 1).Fade("Ball/Ember", 0, 1, 0, 1, 0).Show("Tail", false),
        Clip.Loop("Tumble", 0.5f).Spin("Ball", new(0, 0, 360)).Show("Tail", false));

    readonly SceneObject _looks;
    readonly Animator _animator;
    readonly LivingFace _face;
    readonly bool _isBad;

    BallLooks(SceneObject looks, LivingFace face, bool isBad)
    {
        (_looks, _face, _isBad) = (looks, face, isBad);
        _animator = looks.Animate(isBad ? Glowing : Flying);
    }

    /// <summary>Each size has a colour that leads its fireworks.</summary>
    public static Color ColorOf(MG623_SIZE size) => size switch
    {
        MG623_SIZE.SMALL => Palette.Rgb(0x4FB8FF),
        MG623_SIZE.MIDDLE => Palette.Rgb(0xFFC93C),
        _ => Palette.Rgb(0xFF5470),
    };

    public static BallLooks Build(SceneObject ball, MG623_SIZE size, bool isBad)
    {
        ball.Add(new FlatCircleCollider { Radius = ClickRadius * Sizes[(int)size] });
        var looks = Ui.Group(ball, "objScale");
        looks.LocalScale = new(Sizes[(int)size], Sizes[(int)size], 1);
        Ui.Image(Ui.Group(looks, "Tail"), Tail(isBad), y: -TailRoom / 2);
        var body = Ui.Group(looks, "Ball");
        Ui.Image(body, isBad ? BadBall : Ball(size));
        if (isBad) Ui.Image(body, Glow, name: "Ember");
        return new(looks, LivingFace.Build(body, 0, -4, isBad ? BadFaceSize : FaceSize, isBad ? Mood.Grumpy : Mood.Happy), isBad);
    }

    /// <summary>Paints a good ball, some 100 units across.</summary>
    public static void Paint(Painter p, MG623_SIZE size)
    {
        var (color, round) = (ColorOf(size), Circle(Radius - 3));
        p.Pen(Curve("M0 44 Q2 58 12 64"), Palette.Enamel, 6);
        p.Fill(round.Grown(3), Color.White).Clay(round, color).Inside(round, () =>
        {
            // The paper bands of a shell.
            foreach (int side in (int[])[-1, 1]) p.Pen(Oval(60, 130).At(66 * side, 0), color.Darker(0.28f), 5);
            p.Soft(Oval(64, 30).At(0, -40), color.Darker(0.4f).WithAlpha(0.5f), blur: 8);
        });
        p.Soft(Oval(24, 13).Turned(32).At(-23, 26), Color.White.WithAlpha(0.75f), blur: 2);
        foreach (int side in (int[])[-1, 1]) p.Soft(Oval(15, 10).At(31 * side, -13), Palette.Cherry.WithAlpha(0.4f), blur: 2.5f);
        if (size == MG623_SIZE.SMALL) p.Fill(Circle(7).At(13, 65), (Palette.Sunshine, Palette.Carrot));
        if (size == MG623_SIZE.MIDDLE) p.Sticker(Star(15).At(3, 58), Slabs.Pink, border: 2.5f);
        if (size == MG623_SIZE.LARGE)
        {
            var crown = Polygon((-20, -8), (20, -8), (25, 16), (10, 6), (0, 21), (-10, 6), (-25, 16)).Grown(2);
            p.Sticker(crown.At(0, 55), Slabs.Gold, border: 2.5f);
        }
    }

    /// <summary>It sinks, and is sorry about it.</summary>
    public void Fall()
    {
        _animator.Play("Fall");
        if (!_isBad) _face.Feel(Mood.Crying, 3);
    }

    public void Tumble()
    {
        _animator.Play("Tumble");
        _face.Feel(Mood.Surprised, 3);
    }

    public void Vanish() => _looks.Active = false;

    static Sprite Ball(MG623_SIZE size) => Painter.Sprite("Shell", 130, 170, p => Paint(p, size), size);

    static Sprite BadBall => Painter.Sprite("BadShell", 150, 150, static p =>
    {
        var spiky = Star(66, points: 11, waist: 0.66f);
        p.Fill(spiky.Grown(4), Palette.Rgb(0xE9D8FF)).Clay(spiky, Soot, shine: 0.3f)
            .Fill(Circle(42), (Palette.Rgb(0xD9C2F2), Palette.Rgb(0xB394D4)));
    });

    static Sprite Glow => Painter.Sprite("ShellEmber", 170, 170, static p =>
        p.Soft(Star(70, points: 11, waist: 0.66f).Grown(5) - Circle(36), Ember.WithAlpha(0.8f), blur: 5));

    /// <summary>Sparks below a good ball, smoke below a bad one.</summary>
    static Sprite Tail(bool isBad) => Painter.Sprite("ShellTail", 90, TailRoom, p =>
    {
        var tail = Curve("M-26 60 Q0 84 26 60 Q16 -10 0 -90 Q-16 -10 -26 60Z");
        if (isBad)
        {
            foreach (var (x, y, size) in ((float, float, float)[])
                [(8, 30, 17), (-9, 4, 14), (6, -22, 11), (-4, -46, 8), (3, -66, 5)])
                p.Soft(Circle(size).At(x, y), Palette.Rgb(0x9C7FBD).WithAlpha(0.75f), blur: 4);
            return;
        }
        p.Soft(tail, (Palette.Rgb(0xFFD96B).WithAlpha(0.95f), Palette.Rgb(0xFF8A4A).WithAlpha(0.1f)), blur: 6)
            .Soft(tail.Scaled(0.45f, 0.8f).At(0, 14), (Color.White, Palette.Sunshine.WithAlpha(0.2f)), blur: 3);
        for (int i = 0; i < 9; i++)
            p.Fill(Star(5.5f - 0.35f * i, points: 4, waist: 0.35f).At((i * 23 % 50 - 25) * (1 - 0.08f * i), 40 - 15 * i),
                Palette.Rgb(0xFFF3B8));
    }, isBad);
}
