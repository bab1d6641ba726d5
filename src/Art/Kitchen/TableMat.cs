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

    static Shape Sheet(float width, float depth, float height) =>
        Shape.Extrude(Outline.Rectangle(width, depth, 1.6f), height, 0.02f).Move(0, height / 2, 0);
}
