using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG614;

/// <summary>A magic wand with a star, and the light that it throws: pale while it searches, golden when it hits.</summary>
static class WandArt
{
    /// <summary>Of the beam at full length, as the wand reckons with it.</summary>
    const float BeamLength = 825;

    const float TipHeight = 104;

    static readonly Color Pale = Palette.Rgb(0xBFEBFF), Gold = Palette.Rgb(0xFFD84A);

    public static void Build(SceneObject root)
    {
        root.Layer = Ui.Layer;
        var line = Ui.Group(root, "Line", 0, TipHeight, 1);
        var ball = Ui.Group(root, "Ball", 0, TipHeight, 0.5f);
        SceneObject[] lines = [Beam(line, Pale, 22), Beam(line, Gold, 34)];
        SceneObject[] balls = [Glow(ball, Pale, 84), Glow(ball, Gold, 112)];
        lines[1].Active = balls[1].Active = false;
        Ui.Image(root, Wand, y: 30);
        root.Add(new tool_2D_stick_00
        {
            m_objBeamLine = line, m_objBeamBall = ball, m_objBeamLine_DispObj = lines, m_objBeamBall_DispObj = balls,
        });
    }

    static SceneObject Beam(SceneObject line, Color color, float width)
    {
        const float Length = 190;
        var light = Painter.Sprite("Beam", 40, Length + 10, p => p
            .Soft(Box(width, Length, width / 2), color.WithAlpha(0.45f), blur: 3)
            .Fill(Box(0.4f * width, Length, 0.2f * width), Color.White.WithAlpha(0.85f)), (color, width), pixelsPerUnit: 1);
        return Ui.Image(line, light, y: BeamLength / 2).Object.Scaled(1, BeamLength / Length, 1);
    }

    /// <summary>A ring of light with sparkles, through which a face can be seen.</summary>
    static SceneObject Glow(SceneObject ball, Color color, float width)
    {
        var glow = Ui.Image(ball, Painter.Sprite("Glow", 130, 130, p =>
        {
            p.Soft(Ring(0.5f * width, 0.13f * width), color.WithAlpha(0.8f), blur: 4).Fill(Ring(0.46f * width, 5), Color.White);
            for (int i = 0; i < 4; i++) p.Fill(Star(11, 4, 0.3f).At(0, 0.46f * width).Turned(90 * i + 45), Color.White);
        }, (color, width))).Object;
        glow.Animate(Clip.Loop("Turn", 1.6f).TurnZ("", 0, 360));
        return glow;
    }

    static Sprite Wand => Painter.Sprite("Magic wand", 110, 180, p => p
        .Clay(Box(15, 120, 7).At(0, -28), Palette.Witch).Clay(Box(19, 20, 6).At(0, 22), Palette.Pumpkin)
        .Clay(Star(44, waist: 0.55f).At(0, 44), Gold)
        .Fill(Circle(4).At(-10, 46) + Circle(4).At(10, 46), Palette.Lash).Pen(Curve("M-6 36 Q0 31 6 36"), Palette.Lash, 3));
}
