/*
 * Builds the scenery behind the game: a painted backdrop, the ground, a group of plants and rocks,
 * and the bunch that bananas seem to drop from. Build hangs them all under one object, and nothing
 * here changes afterwards. PaintView paints the distance into the backdrop's texture, while the
 * nearer things are real shapes.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG622;

/// <summary>A clearing among palms, seen from a little above its ground at y = 0.</summary>
static class Jungle
{
    /// <summary>
    /// The texture's 1320 by 560 pixels are four to a unit of this size; if one is changed alone,
    /// the painting is stretched.
    /// </summary>
    const float BackdropZ = -70, BackdropWidth = 330, BackdropHeight = 140;

    static readonly Outdoors Light = Outdoors.Day with
    {
        Zenith = Palette.Rgb(0xA5E4F2),
        Horizon = Palette.Rgb(0xF4F8D8),
        Grass = Palette.Rgb(0xA6DE7E),
        Leaf = Palette.Rgb(0x74CC7C),
    };

    static readonly Color Grass = Palette.Rgb(0xB4E58C), Stone = Palette.Rgb(0xCFC4EC);

    /// <summary>
    /// It stays below Light, because static fields are set in the order of the text and PaintView
    /// reads Light.
    /// </summary>
    static readonly Material View =
        new("Jungle") { Texture = Painter.Texture("Jungle", 1320, 560, PaintView, mipmaps: true), Glow = 1 };

    public static SceneObject Build(SceneObject parent)
    {
        var jungle = parent.AddChild("Jungle");
        jungle.Part("View", View, static () => Shape.Sheet(BackdropWidth, BackdropHeight)).At(0, 50, BackdropZ).WithoutShadow();
        // Its 290 of depth around z = 75 begin at -70, where the backdrop stands, so that no gap
        // shows between them.
        jungle.Part("Ground", Materials.Clay, static () => Shape.Ground(360, 290, 12).Paint(Grass)).At(0, 0, 75).WithoutShadow();
        jungle.Part("Palms", Materials.Clay, Palms).WithoutShadow();
        // Falling bananas start at (-10, 56, 186) in the game's space, which MG622_Scene sets 14
        // lower. That is y = 42 here, just under the bunch, so both places have to move together.
        jungle.Part("Bunch", Materials.Vegetable, BananaArt.Bunch).At(-10, 56, 184).WithoutShadow();
        return jungle;
    }

    /// <summary>
    /// All of it stands at z = 26 or less, behind the line z = 30 on which the gorilla walks in.
    /// </summary>
    static Shape Palms() => Scenery.Palm().Scale(4.2f).Move(74, 0, -20)
        .Add(Scenery.Rock(7, Stone, 1).Move(66, 2, 14)).Add(Scenery.Rock(4.5f, Stone, 2).Move(56, 1, 20))
        .Add(Fern(1.5f).Move(-24, 0, 8)).Add(Fern(1.2f).Move(78, 0, 26)).Add(Fern(1.1f).Move(-48, 0, 4));

    /// <summary>Fronds that lean out on all sides, 9 high.</summary>
    static Shape Fern(float size) => Detail.Coarse(() => Shape.Many(9, static i =>
    {
        float height = 7 + 3 * Shape.Jitter(i, 4);
        // The angle runs from 15 to 175 degrees, so a frond is 0.28 thick at its root, 1.1 near
        // the middle and 0.1 at its tip.
        return Shape.Sweep([new(0, 0, 0), new(0, 0.7f * height, 2), new(0, 0.8f * height, 5.5f)],
                static along => 1.1f * Maths.Sin(15 + 160 * along), flatness: 0.25f, segments: 8)
            .Paint(i % 2 == 0 ? Palette.DarkLeaf.Lighter(0.15f) : Palette.Pea).Turn(0, 40 * i, 0);
    })).Scale(size);

    /// <summary>
    /// Painted from back to front, as later things cover earlier ones, with far falling from 0.75
    /// for the hills to 0.2 for the front bushes.
    /// </summary>
    static void PaintView(Painter p)
    {
        Light.Sky(p).Cloud(p, -250, 120, 1).Cloud(p, 150, 140, 0.8f).Cloud(p, 420, 110, 0.9f)
            .Hill(p, Oval(900, 400).At(-360, -210), far: 0.75f).Hill(p, Oval(1200, 380).At(380, -220), far: 0.65f);
        // Remainders by 3 and by 4 vary height and size together, so the pair repeats only after
        // 12 trees.
        for (int i = 0; i < 13; i++) Light.Tree(p, -620 + 104 * i, -110 + 14 * (i % 3), 1.25f + 0.14f * (i % 4), i, far: 0.55f);
        for (int i = 0; i < 14; i++) Light.Bush(p, -620 + 96 * i, -152 + 9 * (i % 2), 1.35f, far: 0.42f);
        for (int i = 0; i < 12; i++) Light.Bush(p, -590 + 110 * i, -196, 1.2f + 0.2f * (i % 2), far: 0.2f);
        foreach (var (x, petal) in ((float, Color)[])
            [
                (-330, Palette.Rose), (-262, Palette.Sunshine), (-120, Palette.Coral), (-30, Palette.Rose), (96, Palette.Lilac),
                (170, Palette.Coral), (300, Palette.Sunshine),
            ])
            Light.Flower(p, x, -206, petal, 0.9f);
    }
}
