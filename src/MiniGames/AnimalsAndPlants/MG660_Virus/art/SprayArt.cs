/*
 * Draws the spray bottle, its rod and its puffs in code. Build fills the bottle's template and
 * hands the rod and the nozzle to the component that works them, while BuildPuff makes a single
 * puff. The rod hangs in a frame of reduced scale, so that its movement looks shorter than it is
 * while its picture keeps its size.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG660;

/// <summary>The spray bottle and its puffs.</summary>
static class SprayArt
{
    /// <summary>The rod's way is drawn so much shorter than the rules have it.</summary>
    const float RodScale = 0.36f;

    static readonly Color Plastic = Palette.Rgb(0x52C9B0), Head = Palette.Rgb(0xFFF6EA), Knob = Palette.Rgb(0xFF7A6B);
    static readonly Color Mist = Palette.Rgb(0x8FE6F5);

    public static void Build(SceneObject root)
    {
        root.Layer = Ui.Layer;
        var frame = Ui.Group(root, "RodFrame", -14, 0, 2);
        frame.LocalScale = new(RodScale, RodScale, 1);
        var rod = Ui.Group(frame, "Rod");
        // Undoes the frame's scale for the picture alone: 100 / 0.36 is about 278 units in the
        // frame, which shows as 100. A rod moved by 50 is seen to move by 18.
        Ui.Image(rod, Rod, y: 100 / RodScale).Object.LocalScale = new(1 / RodScale, 1 / RodScale, 1);
        Ui.Image(root, Bottle);
        LivingFace.Build(root, 0, -4, 1.1f);
        // Lies on the small box that Bottle draws round (50, 84); move both together.
        var nozzle = Ui.Group(root, "Nozzle", 52, 84, -1);
        root.Add(new tool_2D_spray_00_00 { m_prefabRod = rod, m_prefabNozzleLocate = nozzle });
    }

    public static Puff BuildPuff(SceneObject parent)
    {
        var puff = Ui.Group(parent, "SmokeRot");
        return new(puff, Ui.Image(puff, Smoke));
    }

    /// <summary>A thin mist with droplets in it: the germs behind it must be seen.</summary>
    static Sprite Smoke => Painter.Sprite("tex_EFS_smoke_00_00", 84, 84, p =>
    {
        var cloud = Circle(20).At(-10, 6) + Circle(19).At(11, 8) + Circle(17).At(-6, -11) + Circle(16).At(12, -9) + Circle(20);
        p.Soft(cloud, Mist.WithAlpha(0.36f), blur: 5);
        // Sixteen droplets with radii of 1, 1.7 and 2.4 in turn, 6 to 30 from the middle. Each is
        // turned 137.5 degrees further than the last, so they scatter without forming rows.
        for (int i = 0; i < 16; i++)
            p.Fill(Circle(1 + i % 3 * 0.7f).At(0, 6 + i * 11 % 25).Turned(137.5f * i), Mist);
    }, pixelsPerUnit: 3);

    static Sprite Rod => Painter.Sprite("SprayRod", 50, 190, p => p
        .Clay(Box(11, 150, 5).At(0, -10), Palette.Rgb(0xD9E3EA)).Clay(Circle(17).At(0, 70), Knob));

    static Sprite Bottle => Painter.Sprite("SprayBottle", 170, 230, p =>
    {
        var body = Curve("M-44 -64 Q-46 -74 -34 -74 L34 -74 Q46 -74 44 -64 L42 18 Q40 44 18 54 L-18 54 Q-40 44 -42 18Z").Grown(2);
        p.Shadow(body, drop: 6, blur: 7, strength: 0.28f).Clay(body, Plastic)
            .Fill(Oval(74, 62).At(0, -8), Color.White.WithAlpha(0.55f));
        p.Cheeks(27, -14, width: 16);
        p.Clay(Box(34, 20, 5).At(0, 60), Head.Darker(0.08f));
        p.Clay(Curve("M26 66 Q34 46 22 30 Q40 40 38 68Z").Grown(2), Knob);
        p.Clay(Curve("M-30 68 L30 68 L44 76 L44 92 L-12 98 Q-32 96 -30 68Z").Grown(3), Head)
            .Clay(Box(12, 22, 4).At(50, 84), Knob);
    });
}
