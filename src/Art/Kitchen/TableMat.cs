namespace Kelu.Art;

/// <summary>A plain mat with a white border, for food that would hardly stand out on the board or cloth below it.</summary>
public static class TableMat
{
    const float Border = 1.1f;

    /// <summary>Lies on y = 0.</summary>
    public static SceneObject Build(SceneObject parent, float width, float depth, Color color, float height = 0.15f) =>
        parent.Part("Mat", Materials.Clay, Meshes.Of((width, depth, color, height), static it =>
                Sheet(it.width, it.depth, it.height * 0.7f).Paint(Palette.Enamel)
                    .Add(Sheet(it.width - 2 * Border, it.depth - 2 * Border, it.height).Paint(it.color))))
            .WithoutShadow();

    /// <summary>
    /// One with pale checks and an edge of round tongues, each with a white stitch. It is thin enough for what physics moves.
    /// </summary>
    public static SceneObject Scalloped(SceneObject parent, float width, float depth, Color color) =>
        parent.Part("Mat", Materials.Clay, Meshes.Of((width, depth, color), static it =>
                Tongues(it.width, it.depth, it.color.Lighter(0.45f)).Add(Sheet(it.width, it.depth, 0.1f).Paint(it.color))
                    .Add(Checks(it.width, it.depth, it.color))))
            .WithoutShadow();

    /// <summary>Broad stripes both ways, hardly paler than the mat, and paler still where they cross.</summary>
    static Shape Checks(float width, float depth, Color color)
    {
        const float Height = 0.115f;
        int across = (int)(width / 3.6f), along = (int)(depth / 3.6f);
        float x = width / across, z = depth / along;
        var (stripe, crossing) = (color.Lighter(0.13f), color.Lighter(0.26f));
        return Shape.Many(across, i => Patch(Place(i, across, x), 0, x / 2, depth, Height, stripe))
            .Add(Shape.Many(along, j => Patch(0, Place(j, along, z), width, z / 2, Height, stripe)))
            .Add(Shape.Many(across * along, i =>
                Patch(Place(i % across, across, x), Place(i / across, along, z), x / 2, z / 2, Height + 0.015f, crossing)));

        static float Place(int number, int count, float step) => (number - (count - 1) / 2f) * step;
    }

    static Shape Patch(float x, float z, float width, float depth, float height, Color color) =>
        Shape.Surface(1, 1, (u, v) => new Vector3(x + (0.5f - u) * width, height, z + (0.5f - v) * depth)).Paint(color);

    static Shape Tongues(float width, float depth, Color color)
    {
        const float Radius = 1.15f;
        int across = (int)(width / 2), along = (int)(depth / 2);
        var tongue = Shape.Lathe(16, (Radius, 0, 0, color), (Radius, 0.07f), (0, 0.07f))
            .Add(Shape.Lathe(10, (0.24f, 0.07f, 0, Palette.Enamel), (0.24f, 0.09f), (0, 0.09f)).Move(0, 0, -0.45f));
        return Row(across, width).Move(0, 0, -depth / 2)
            .Add(Row(across, width).Turn(0, 180, 0).Move(0, 0, depth / 2))
            .Add(Row(along, depth).Turn(0, 90, 0).Move(-width / 2, 0, 0))
            .Add(Row(along, depth).Turn(0, -90, 0).Move(width / 2, 0, 0));

        Shape Row(int count, float length) =>
            Shape.Many(count, i => tongue.Copy().Move(((i + 0.5f) / count - 0.5f) * (length - 1.2f), 0, 0));
    }

    static Shape Sheet(float width, float depth, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, 1.6f), height, 0.02f).Move(0, height / 2, 0);
}
