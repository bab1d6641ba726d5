using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG623;

/// <summary>A cloud that sleeps through the fireworks.</summary>
static class CloudArt
{
    public static LivingFace Build(SceneObject cloud, float size, bool isMirrored)
    {
        var looks = Ui.Group(cloud, "objScale");
        looks.LocalScale = new(size, size, 1);
        Ui.Image(looks, Picture).FlipX = isMirrored;
        return LivingFace.Build(looks, isMirrored ? 8 : -8, -4, 1.1f, Mood.Sleepy);
    }

    static Sprite Picture => Painter.Sprite("NewYearCloud", 170, 110, static p =>
    {
        var puffs = (Circle(27).At(-42, 2) + Circle(38).At(-6, 12) + Circle(27).At(38, 0) + Pill(144, 42).At(0, -12)).Grown(1);
        p.Fill(puffs, (Palette.Rgb(0xE4E0FF), Palette.Rgb(0x9C96DC))).Shine(puffs, 0.8f)
            .Soft(Oval(70, 16).At(-6, -26), Palette.Rgb(0x7C74C8).WithAlpha(0.5f), blur: 4);
        // Its nightcap.
        p.Clay(Curve("M-34 40 Q-2 66 24 40 Q34 52 50 36 Q40 20 22 36 Q-6 50 -34 40Z").Grown(3), Palette.Cherry)
            .Clay(Circle(8).At(52, 32), Palette.Enamel).Clay(Pill(66, 12).Turned(-1).At(-5, 40), Palette.Enamel);
    });
}
