namespace Kelu.Art;

/// <summary>
/// The white knob under the coloured light of a trace, with a hand on it. It follows the light without taking its colour.
/// </summary>
public sealed class TraceHandle : GuideRenderer
{
    public SceneObject Light { get; set; } = null!;

    /// <summary>Draws the hand, which belongs above the light, instead of the knob, which belongs below it.</summary>
    public bool IsHand { get; set; }

    public override void AddQuads(QuadList quads)
    {
        quads.Transform =
            Matrix4x4.CreateScale(Light.Scale.X / GuideFigures.DesignUnitsPerUnit) * Matrix4x4.CreateTranslation(Light.Position);
        AddUpright(quads, IsHand ? GuideSprites.HandFromBelow : GuideSprites.TraceRim);
    }
}
