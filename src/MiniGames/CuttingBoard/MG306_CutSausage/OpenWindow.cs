using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG306;

/// <summary>A wide window behind the string: the sausages stand out against sky and meadows.</summary>
static class OpenWindow
{
    const float HalfWidth = 38, Top = 62, Sill = 9, Horizon = 22;

    public static void Build(SceneObject root)
    {
        var window = root.AddChild("Window", new(0, 0, -14));
        window.Part("View", Materials.Glow, static () => Shape.Box(2 * HalfWidth, Top - Sill, 0.2f).Move(0, (Top + Sill) / 2, 0)
            .Paint(static point => Color.Lerp(Sky.Lighter(0.7f), Sky.Lighter(0.12f), Maths.InverseLerp(Horizon, 40, point.Y)))
            .Add(Cloud().Move(23, 44, 0.2f)).Add(Cloud().Scale(0.8f).Move(-25, 49, 0.2f))
            .Add(Hill(Meadow.Lighter(0.35f), 34).Move(-16, Sill, 0.3f)).Add(Hill(Meadow, 30).Move(20, Sill - 3, 0.5f))
            .Deform(static point => point with { X = Math.Clamp(point.X, -HalfWidth, HalfWidth) }));
        window.Part("Frame", Materials.Clay, static () => Shape.Box(3, Top - Sill, 3, 0.8f)
            .Move(HalfWidth, (Top + Sill) / 2, 0.6f).AndMirrored()
            .Add(Shape.Box(2 * HalfWidth + 8, 2, 8, 0.7f).Move(0, Sill, 3)).Paint(Sleeve)
            .Add(Shape.Box(2 * HalfWidth + 4, Sill, 2).Move(0, Sill / 2, 0.6f).Paint(Mint.Lighter(0.3f)))).NeverShaded();
    }

    static Shape Hill(Color color, float width) => Shape.Ball(width, 16, 0.1f, segments: 40).Paint(color);

    static Shape Cloud() => Shape.Ball(7.5f, 2.4f, 0.1f).Add(Shape.Ball(4, 4, 0.1f).Move(0.8f, 1.8f, 0)).Paint(Color.White);
}
