using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG652;

/// <summary>Wooden blocks with a picture on each side.</summary>
static class ToyBlocks
{
    /// <summary>A little less than a cell, so that neighbours stay apart.</summary>
    const float Size = 5.84f;

    const float Canvas = 64;

    static readonly Texture[] Sides =
    [
        Side(Palette.Coral, Star(17, waist: 0.52f)), Side(Palette.Sky, Heart(31)),
        Side(Palette.Tangerine, Circle(15) - Circle(14).At(9, 5)), Side(Palette.Lilac, Petals),
    ];

    static readonly Texture Outline = Painter.Texture("Cell", Canvas, Canvas, p => p
        .Fill(Box(59, 59, 9), Palette.Enamel.WithAlpha(0.5f)).Outline(Box(57, 57, 8), Palette.Enamel, 3), mipmaps: true);

    public static int Count => Sides.Length;

    static Figure Petals =>
        Circle(6) + Circle(7.5f).At(0, 10) + Circle(7.5f).At(10, 0) + Circle(7.5f).At(0, -10) + Circle(7.5f).At(-10, 0);

    /// <summary>It throws a shadow only once it has landed.</summary>
    public static SceneObject Template(int picture) => SceneObject.Template(() => Block(null, picture).WithoutShadow());

    /// <summary>The mark of a cell on the ground.</summary>
    public static SceneObject Cell() => new SceneObject("Cell").Showing(
            Meshes.Of(static () => Shape.Ground(6, 6).Move(0, 0.06f, 0)),
            new Material("Cell") { Texture = Outline, Blended = true, Glow = 1 })
        .WithoutShadow();

    /// <summary>Some blocks that stand for the game.</summary>
    public static void Heap(SceneObject parent)
    {
        var heap = parent.AddChild("Heap").Turned(0, 24, 0);
        Block(heap, 1).At(-3.2f, 0, 0);
        Block(heap, 2).At(3.2f, 0, 0);
        Block(heap, 0).At(0, 6, 0).Turned(0, 12, 0);
    }

    public static SceneObject Block(SceneObject? parent, int picture) => new SceneObject("Block", parent).Showing(
        Meshes.Of(static () => Shape.Box(Size, Size, Size, 0.45f).Move(0, Size / 2, 0)),
        Materials.Enamel.Pictured(Sides[picture]));

    static Texture Side(Color color, Figure picture) => Painter.Texture("Block", Canvas, Canvas, p => p
        .Fill(p.Whole, color.Darker(0.75f)).Fill(Box(60, 60, 7), color)
        .Fill(Box(48, 48, 9), color.Lighter(0.78f)).Sunk(Box(48, 48, 9), depth: 2, strength: 0.25f)
        .Fill(picture, color.Darker(0.05f)), mipmaps: true);
}
