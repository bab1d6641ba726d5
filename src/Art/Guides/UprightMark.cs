namespace Kelu.Art;

/// <summary>A sprite that always faces the camera the right way up, on any layer and under any turned parent.</summary>
public sealed class UprightMark : GuideRenderer
{
    public Sprite Sprite { get; set; } = Sprite.White;

    public float Scale { get; set; } = 1;

    public float Opacity { get; set; } = 1;

    public override void AddQuads(QuadList quads) => AddUpright(quads, Sprite, scale: Scale, alpha: Opacity);
}
