/*
 * Builds an animated flower from sprites painted here, and a pale, still picture of the same
 * flower. Build hangs stalk, bloom and face on one group, which the clips move while the earth
 * stays put. BuildPale puts the same painting methods into a single sprite, at the same heights,
 * so the two match.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// A flower with a face, dug out with the earth around its roots: some 150 units high. Its own place is the middle of the earth.
/// </summary>
public sealed class LivingFlower : Component
{
    /// <summary>Tulip, sunflower, daisy, rose and bellflower.</summary>
    public const int Kinds = 5;

    /// <summary>
    /// Build and BuildPale both place the parts by StalkFoot and BloomHeight. The stalk's painted
    /// length, from -38 to 36, and the sprites' sizes are written out separately and don't follow a
    /// change here.
    /// </summary>
    const float EarthRadius = 23, StalkFoot = 15, BloomHeight = 74, PixelsPerUnit = 2.5f;

    /// <summary>
    /// The clips find their group by the name "Stalk" that Build gives it, so rename both together.
    /// Plop passes on to Stand, while Dance loops with nothing set to follow it.
    /// </summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Loop("Stand", 2.6f).TurnZ("Stalk", 0, 2.5f, 0, -2.5f, 0),
        Clip.Once("Plop", 0.4f).Squash("Stalk", 1, (0.05f, 0.74f), (0.14f, 1.15f), (0.25f, 0.95f), 1),
        Clip.Loop("Dance", 1.5f).TurnZ("Stalk", 0, 15, 0, -15, 0).Squash("Stalk", 1, 1.14f, 1, 1.14f, 1, 1.14f, 1, 1.14f, 1))
        .Then("Plop", "Stand");

    Animator _motion = null!;

    public LivingFace Face { get; private set; } = null!;

    /// <param name="kind">From 0 on.</param>
    public static LivingFlower Build(SceneObject parent, int kind)
    {
        var flower = Ui.Group(parent, "LivingFlower");
        Ui.Image(flower, Earth);
        // The origin is the stalk's foot, so it turns and squashes from the earth upwards.
        var stalk = Ui.Group(flower, "Stalk", y: StalkFoot, z: 0.5f);
        Ui.Image(stalk, Stalk, y: BloomHeight / 2);
        Ui.Image(stalk, Bloom(kind), y: BloomHeight);
        return flower.Add(new LivingFlower
        {
            Face = LivingFace.Build(stalk, 0, BloomHeight + 1, 0.95f), _motion = flower.Animate(Moves),
        });
    }

    /// <summary>The flower without a face and at rest, pale as a hint of what is wanted.</summary>
    public static SceneObject BuildPale(SceneObject parent, int kind, float alpha)
    {
        var flower = Ui.Group(parent, "PaleBlossom");
        // Painting 40 lower and placing the image 40 higher cancel out. Unmoved, the bloom's top,
        // at about 15 + 74 + 39 = 128, would pass the sprite's edge, 105 from its middle.
        Ui.Image(flower, Painter.Sprite("PaleBlossom", 130, 210, p => p.At(0, -40, () =>
        {
            PaintEarth(p);
            p.At(0, StalkFoot + BloomHeight / 2, () => PaintStalk(p));
            p.At(0, StalkFoot + BloomHeight, () => Paint(p, kind));
        }), kind), y: 40).Color = Color.White.WithAlpha(alpha);
        return flower;
    }

    /// <summary>It lands on its roots.</summary>
    public void Plop() => _motion.Play("Plop");

    public void Dance() => _motion.Play("Dance", 0.1f);

    /// <summary>Paints a bloom alone, some 78 units across.</summary>
    public static void Paint(Painter p, int kind)
    {
        // 4 and any number without a case give the bellflower, so a new kind needs its own case as
        // well as a higher Kinds.
        switch (kind)
        {
            case 0: Tulip(p); break;
            case 1: Petals(p, 14, new(17, 30), 27, Palette.Rgb(0xFFC531), Palette.Rgb(0xC98A4B)); break;
            case 2: Petals(p, 11, new(19, 29), 26, Color.White, Palette.Rgb(0xFFD04A)); break;
            case 3: Rose(p); break;
            default: Petals(p, 6, new(33, 34), 23, Palette.Rgb(0x8E8CF5), Palette.Rgb(0xD9D6FF)); break;
        }
    }

    static Sprite Earth => Painter.Sprite("BlossomEarth", 70, 70, PaintEarth, pixelsPerUnit: PixelsPerUnit);

    static Sprite Stalk => Painter.Sprite("BlossomStalk", 80, 100, PaintStalk, pixelsPerUnit: PixelsPerUnit);

    static Sprite Bloom(int kind) => Painter.Sprite("BlossomBloom", 110, 110, p => Paint(p, kind), kind, PixelsPerUnit);

    static void PaintEarth(Painter p)
    {
        // Roots come first, so that the earth covers their upper ends and only the tips show.
        var roots = Curve("M-9 -14 Q-14 -24 -12 -30 M1 -16 Q0 -26 4 -31 M11 -13 Q17 -20 15 -28");
        p.Pen(roots, Palette.Rgb(0xE8C79A), 3.2f)
            .Clay(Circle(EarthRadius).Scaled(1.06f, 0.9f), Palette.Rgb(0x9A6248), shine: 0.4f);
        foreach (var (x, y) in ((float, float)[])[(-11, 3), (8, -7), (12, 7), (-3, -11), (0, 8)])
            p.Fill(Circle(2.4f).At(x, y), Palette.Rgb(0xC08A64));
    }

    static void PaintStalk(Painter p)
    {
        var green = Palette.Rgb(0x58B35C);
        p.Pen(Line(1, (0, -38), (0, 36)), green.Darker(0.2f), 8).Pen(Line(1, (-1, -38), (-1, 36)), green.Lighter(0.15f), 4);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Curve("M0 -30 Q8 -6 33 -3 Q28 -28 0 -30Z").Grown(1).Scaled(side, 1), green, shine: 0.4f);
    }

    static void Petals(Painter p, int count, Vector2 size, float distance, Color petal, Color heart)
    {
        for (int i = 0; i < count; i++)
        {
            var color = i % 2 == 0 ? petal : petal.Darker(0.06f);
            // Moved out before it is turned, a petal goes round the centre: 6 of them stand 60
            // degrees apart. The other order would tilt them all in one place.
            p.Clay(Oval(size.X, size.Y).At(0, distance).Turned(360f * i / count), color, shine: 0.3f);
        }
        p.Clay(Circle(25), heart, shine: 0.35f);
    }

    static void Tulip(Painter p)
    {
        var red = Palette.Rgb(0xFF6B7D);
        foreach (int side in (int[])[-1, 1])
            p.Clay(Curve("M0 -33 Q40 -30 35 34 Q14 26 0 -4Z").Grown(2).Scaled(side, 1), red.Darker(0.08f), shine: 0.4f);
        p.Clay(Curve("M0 -34 Q-32 -26 -24 14 Q-12 24 0 38 Q12 24 24 14 Q32 -26 0 -34Z").Grown(2), red);
    }

    static void Rose(Painter p)
    {
        var pink = Palette.Rgb(0xFF93C0);
        // Painted from the outside in, each ring overlaps the one before. The outer one reaches 22
        // + 17 = 39, so the rose is 78 across.
        for (int i = 0; i < 7; i++) p.Clay(Circle(17).At(0, 22).Turned(360f * i / 7 + 10), pink.Darker(0.12f), shine: 0.4f);
        for (int i = 0; i < 6; i++) p.Clay(Circle(14).At(0, 14).Turned(60 * i), pink.Lighter(0.05f), shine: 0.3f);
        p.Clay(Circle(23), pink.Lighter(0.35f), shine: 0.3f);
    }
}
