/*
 * Paints a germ in code and moves it with two animators on nested objects. The root's animator
 * turns the child "Hit", and the one on "Hit" moves, squashes and flashes what lies in "Looks", so
 * a wobble and a bob can run at once without writing to the same object. Body and white flash take
 * their outline from Shape, which keeps them congruent.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>A painted germ with a face, 220 units across at size 1. It bobs, wobbles when it is hit, and pops up.</summary>
public sealed class Germ : Component
{
    /// <summary>Knobbly orange, prickly blue, lumpy purple, horned red and a black one with a mane.</summary>
    public const int Kinds = 5;

    /// <summary>
    /// The kinds reach about this far: the first has knobs at 96 with a radius of 12, which makes
    /// 108, and the second has prickles up to 104 + 3 = 107.
    /// </summary>
    public const float Radius = 110;

    /// <summary>
    /// The clips find their objects by these names, so Build must use the same ones.
    /// </summary>
    const string Looks = "Looks", White = "White";
    const float FaceSize = 2.7f;

    static readonly Color[] Colors =
        [Palette.Rgb(0xFF9F43), Palette.Rgb(0x4FB4F0), Palette.Rgb(0xA77BEA), Palette.Rgb(0xF0526B), Palette.Rgb(0x5C4C86)];

    static readonly (float X, float Y, float Size)[] Spots =
        [(-50, 40, 11), (54, 30, 8), (-60, -22, 8), (48, -46, 12), (-22, -62, 7)];

    /// <summary>
    /// Pop and Flash share their squash and lead back to Bob. Pop also holds the white at 0,
    /// whereas Flash shows it, fades it out and hides it again at 0.39, just before the clip ends.
    /// </summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Loop("Bob", 1.33f).MoveY(Looks, 0, 5, 0, -5, 0).Squash(Looks, 1, 1.04f, 1, 0.97f, 1),
        Clip.Once("Pop", 0.4f).Squash(Looks, 0.85f, (0.04f, 1.15f), (0.12f, 0.92f), (0.2f, 1.05f), 1).Fade(White, 0),
        Clip.Once("Flash", 0.4f).Squash(Looks, 0.85f, (0.04f, 1.15f), (0.12f, 0.92f), (0.2f, 1.05f), 1)
            .Show(White, true, (0.39f, false)).Fade(White, 1, (0.05f, 1), (0.39f, 0)))
        .Then("Pop", "Bob", 0.1f).Then("Flash", "Bob", 0.1f);

    static readonly AnimationController Hits = new AnimationController(
        Clip.Once("Still", 0.1f), Clip.Once("Hit", 0.13f).TurnZ("Hit", 0, 15, -15, 0)).Then("Hit", "Still");

    Animator _moves = null!, _hits = null!;

    public LivingFace Face { get; private set; } = null!;

    /// <param name="kind">From 0 on.</param>
    public static Germ Build(SceneObject parent, int kind)
    {
        var germ = Ui.Group(parent, "Germ");
        var looks = Ui.Group(Ui.Group(germ, "Hit"), Looks);
        Ui.Image(looks, Body(kind));
        var face = LivingFace.Build(looks, 0, 8, FaceSize, Mood.Cheeky);
        // Stays hidden until the Flash clip shows it.
        Ui.Image(looks, Blank(kind), name: White).Object.Hidden();
        return germ.Add(new Germ
        {
            Face = face, _moves = looks.Parent!.Animate(Moves), _hits = germ.Animate(Hits),
        });
    }

    public void Wobble() => _hits.Play("Hit");

    public void Pop() => _moves.Play("Pop");

    /// <summary>It pops up out of a white flash.</summary>
    public void Flash() => _moves.Play("Flash");

    public static void Paint(Painter p, int kind)
    {
        // A kind outside 0 to 4 fails here at the colours, although Shape would accept it.
        var (color, body) = (Colors[kind], Shape(kind));
        p.Shadow(body, drop: 8, blur: 9, strength: 0.25f).Clay(body, color);
        // The spots are the same for all kinds and are cut off at the outline.
        p.Inside(body, () =>
        {
            foreach (var (x, y, size) in Spots)
                p.Soft(Circle(size).At(x, y), color.Darker(0.28f).WithAlpha(0.7f), blur: 1.5f);
            p.Soft(Oval(70, 30).Turned(20).At(-26, 58), Color.White.WithAlpha(0.4f), blur: 7);
        });
        p.Cheeks(50, -12, width: 30);
    }

    static Sprite Body(int kind) => Painter.Sprite("GermBody", 260, 260, p => Paint(p, kind), kind, Sharpness(kind));

    static Sprite Blank(int kind) =>
        Painter.Sprite("GermBlank", 260, 260, p => p.Fill(Shape(kind), Color.White), kind, pixelsPerUnit: 1);

    /// <summary>Small kinds are drawn smaller.</summary>
    static float Sharpness(int kind) => kind < 2 ? 1 : kind == 2 ? 1.5f : 2;

    /// <summary>
    /// The third and the last kind alternate two sizes by i % 2, so their counts must be even for
    /// the pattern to close around the circle.
    /// </summary>
    static Figure Shape(int kind) => kind switch
    {
        0 => Around(Circle(78), 10, i => Line(11, (0, 70), (0, 92)) + Circle(12).At(0, 96)),
        1 => Around(Circle(84), 13, i => Polygon((-13, 76), (13, 76), (0, 104)).Grown(3)),
        2 => Around(Circle(80), 8, i => Circle(i % 2 == 0 ? 33 : 27).At(0, 74)),
        3 => Around(Circle(82), 8, i => Curve("M-20 70 Q-10 96 8 108 Q16 90 18 70Z").Grown(2)),
        _ => Around(Circle(84), 18, i => Oval(20, i % 2 == 0 ? 56 : 40).At(0, 80)),
    };

    /// <summary>
    /// Each part is drawn at the top and then turned around the middle. With 10 parts they stand at
    /// 8, 44, 80 degrees and so on; the extra 8 keeps the first from standing upright.
    /// </summary>
    static Figure Around(Figure middle, int count, Func<int, Figure> part) => Enumerable.Range(0, count)
        .Aggregate(middle, (whole, i) => whole + part(i).Turned(360f * i / count + 8));
}
