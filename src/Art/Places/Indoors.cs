namespace Kelu.Art;

/// <summary>Floors for rooms of their own, seen from above. They lie at y = 0, where shadows fall.</summary>
public static class Indoors
{
    const float Radius = 110, BoardsLength = 24;

    /// <summary>Painted boards that reach beyond any picture.</summary>
    /// <param name="hole">The radius of the middle that a rug or a table covers.</param>
    public static SceneObject Floor(SceneObject room, Color color, float hole = 0) => room.Part(
        "Floor", Materials.Clay.Patterned(Patterns.Boards, color), Meshes.Of(hole, static hole =>
            Shape.Lathe(48, [.. Enumerable.Range(0, 7).Select(i => new Corner(float.Lerp(Radius, hole, i / 6f), 0))])
                .MapFromAbove(BoardsLength, turned: true))).WithoutShadow();

    /// <summary>Keeps what physics moves on the floor.</summary>
    public static void Ground(SceneObject room)
    {
        const float Depth = 10;
        room.AddChild("Ground", new(0, -Depth / 2, 0)).Add(new BoxCollider { Size = new(2 * Radius, Depth, 2 * Radius) });
    }

    /// <summary>The light of a window with four panes, on the floor and what lies flat on it.</summary>
    public static SceneObject Sunlight(SceneObject room, float size) => room.Part(
        "Sunlight", SunlightArt.Material, Meshes.Of(size, static size => Shape.Ground(size, size)
            .Deform(static point => new(point.X + 0.6f * point.Z, 0.07f, point.Z)))).WithoutShadow();

    static class SunlightArt
    {
        public static readonly Material Material = new("Sunlight")
        {
            Texture = Painter.Texture("Sunlight", 128, 128, Panes, mipmaps: true), Blended = true, Glow = 1,
        };

        static void Panes(Painter p)
        {
            foreach (var (x, y) in ((float, float)[])[(-29, 29), (29, 29), (-29, -29), (29, -29)])
                p.Soft(Figure.Box(50, 50, 5).At(x, y), Palette.Enamel.WithAlpha(0.55f), blur: 1.2f);
        }
    }
}
