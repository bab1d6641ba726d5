using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG665;

/// <summary>The fox's thought: three windows into its dream, the largest of which holds what it dreams of.</summary>
static class ThoughtBubble
{
    const float PixelsPerUnit = 4;

    /// <summary>From the largest to the smallest, up from the fox's head.</summary>
    static readonly (float X, float Y, float Radius)[] Circles = [(72, 36, 49), (29, 11, 8.5f), (12, 2.5f, 5)];

    public static SceneObject Build() =>
        Ui.Group(null, "Fukidashi").Add(new task_MG_Fukidashi { m_objPrefab = [SceneObject.Template(BuildCircles)] }).Object;

    static SceneObject BuildCircles()
    {
        var bubble = Ui.Group(null, "Thought");
        for (int i = 0; i < Circles.Length; i++)
        {
            var (x, y, radius) = Circles[i];
            Ui.Image(bubble, Rim(radius), x, y);
            Ui.Image(bubble, Window(radius), x, y, name: $"tex_EFS_hukidasi_00_01_{i:00}");
        }
        return bubble;
    }

    static Sprite Rim(float radius) => Painter.Sprite("ThoughtRim", 2 * radius + 16, 2 * radius + 16, p => p
        .Shadow(Circle(radius), drop: 2.5f, blur: 3).Fill(Circle(radius), (Color.White, Palette.Rgb(0xC9C4FA))),
        radius, PixelsPerUnit);

    /// <summary>White, to be tinted.</summary>
    static Sprite Window(float radius) => Painter.Sprite("ThoughtWindow", 2 * radius, 2 * radius, p =>
        p.Fill(Circle(radius - Math.Min(3, radius / 3)), Color.White), radius, PixelsPerUnit);
}
