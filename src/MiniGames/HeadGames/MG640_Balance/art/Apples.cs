using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG640;

enum AppleKind { Red, Golden }

/// <summary>The apples that serve as weights. The question's are red, with a leaf; the player's golden, with a blossom.</summary>
static class Apples
{
    public const string Popping = "Pop", Swinging = "Swing";

    const float Width = 90, Height = 130, PixelsPerUnit = 2.5f;

    /// <summary>About the upper end of the string.</summary>
    const float StringTop = 60;

    static readonly AnimationController Moves = new AnimationController(
        Clip.Loop("Hang", 3.1f).TurnZ("Looks", 1.5f, -1.5f, 1.5f),
        Clip.Once(Popping, 0.25f).Scale("Looks", 1, (0.08f, 1.2f), (0.17f, 0.95f), 1),
        Clip.Once(Swinging, 0.9f).TurnZ("Looks", 0, 13, -10, 7, -4, 2, 0)).Then(Popping, "Hang").Then(Swinging, "Hang", 0.1f);

    public static Sprite Sample => Painter.Sprite("AppleSample", Width, Height, p =>
    {
        p.Pen(Line(1, (0, 24), (0, StringTop)), Color.White.WithAlpha(0.7f), 3)
            .Fill(Body.Grown(2), Color.White).Pen(Body.Grown(2), Palette.Rgb(0xDE8F1F), 3.5f)
            .Pen(Line(1, (0, -13), (0, 11)) + Line(1, (-12, -1), (12, -1)), Palette.Rgb(0xDE8F1F), 5.5f);
    }, pixelsPerUnit: PixelsPerUnit);

    static Figure Body => (Oval(40, 56).At(-13, -3) + Oval(40, 56).At(13, -3)).Grown(1);

    public static Animator Build(SceneObject parent, AppleKind kind)
    {
        var pivot = Ui.Group(parent, "Looks", 0, StringTop);
        Ui.Image(pivot, Weight(kind), 0, -StringTop);
        return parent.Animate(Moves);
    }

    public static void Paint(Painter p, AppleKind kind)
    {
        var color = kind == AppleKind.Red ? Palette.Rgb(0xF4505A) : Palette.Rgb(0xFFC83C);
        p.Shadow(Body, drop: 3, blur: 3, strength: 0.22f).Clay(Body, color)
            .Soft(Oval(13, 20).Turned(-24).At(-17, 8), Color.White.WithAlpha(0.65f), blur: 2.5f)
            .Soft(Oval(26, 9).At(0, 21), color.Darker(0.7f).WithAlpha(0.7f), blur: 2)
            .Pen(Curve("M0 18 Q1 26 3 32"), Palette.Cocoa, 4.5f);
        if (kind == AppleKind.Red)
        {
            p.Clay(Oval(22, 11).Turned(24).At(14, 29), Palette.Leaf, shine: 0.4f);
            return;
        }
        for (int i = 0; i < 5; i++) p.Fill(Oval(7, 9).At(0, 6).Turned(72 * i).At(12, 28), Color.White);
        p.Fill(Circle(3).At(12, 28), Palette.Tangerine);
    }

    static Sprite Weight(AppleKind kind) => Painter.Sprite("Apple", Width, Height, p =>
    {
        var thread = Line(1, (3, 30), (0, StringTop));
        p.Pen(thread, Palette.Rgb(0xFFF6E6), 4).Pen(thread, Palette.Rgb(0xC9A27C), 2);
        Paint(p, kind);
    }, kind, PixelsPerUnit);
}
