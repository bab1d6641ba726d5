namespace Kelu.Art;

/// <summary>An arrow that is a gauge: it fills during the first half of its animation and turns red during the second.</summary>
public sealed class ChargeGuide : GuideRenderer
{
    public override void AddQuads(QuadList quads)
    {
        AddFlat(quads, GuideSprites.ChargeFrame);
        AddFlat(quads, GuideSprites.ChargeFill, fill: Maths.Clamp01(2 * Progress));
        if (Progress > 0.5f) AddFlat(quads, GuideSprites.ChargeOver, fill: Maths.Clamp01(2 * Progress - 1));
    }
}
