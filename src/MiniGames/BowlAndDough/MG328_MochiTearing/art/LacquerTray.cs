using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG328;

/// <summary>A red tray with a golden line and plum blossoms, floured, on which the pale rice cake stands out.</summary>
static class LacquerTray
{
    const float Width = 40, Depth = 19, Corner = 2.4f, Height = 1, Edge = 0.7f;

    static readonly Color Red = Color.Hex(0xC8434E), DarkRed = Color.Hex(0x9C2F45), Gold = Color.Hex(0xFFD27A);

    static readonly Material Lacquer = Materials.Enamel.Pictured(
        Painter.Texture("Lacquer tray", Width, Depth, Paint, pixelsPerUnit: 20, mipmaps: true));

    /// <summary>Its floor is at y = 1.</summary>
    public static SceneObject Build(SceneObject parent)
    {
        var tray = parent.AddChild("Lacquer tray");
        tray.Part("Edge", Materials.Enamel, static () => Slab(Width + 2 * Edge, Depth + 2 * Edge, Height - 0.1f).Paint(DarkRed));
        tray.Part("Floor", Lacquer, static () => Slab(Width, Depth, Height));
        return tray;
    }

    static Shape Slab(float width, float depth, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, Corner), height, 0.1f).Move(0, height / 2, 0);

    static void Paint(Painter p)
    {
        p.Fill(p.Whole, Red).Soft(Oval(30, 13), Color.Hex(0xDD5C5C), 3);
        p.Pen(Box(Width - 3.4f, Depth - 3.4f, 1.6f), Gold, 0.16f);
        for (int i = 0; i < 4; i++)
        {
            var (x, y) = (i % 2 == 0 ? -15.4f : 15.4f, i < 2 ? -5.6f : 5.6f);
            Blossom(p, x, y, 1.35f);
            Blossom(p, x - 2.6f * MathF.Sign(x), y + 0.9f * MathF.Sign(y), 0.75f);
        }
        PastryMat.Dust(p);
    }

    static void Blossom(Painter p, float x, float y, float size) => p.At(x, y, () =>
    {
        for (int i = 0; i < 5; i++) p.At(0, 0, () => p.Fill(Circle(0.46f * size).At(0, 0.62f * size), Gold), turn: 72 * i);
        p.Fill(Circle(0.22f * size), Red);
    });
}
