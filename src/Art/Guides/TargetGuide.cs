namespace Kelu.Art;

/// <summary>The place to drop something: a breathing ring with an arrow hopping above it.</summary>
public sealed class TargetGuide : GuideRenderer
{
    public override void AddQuads(QuadList quads)
    {
        float hop = Maths.Sin(180 * Progress);
        AddFlat(quads, GuideSprites.Target, scale: 1.06f - 0.12f * hop);
        AddUpright(quads, GuideSprites.Pointer, shift: new(0, 22 * hop));
    }
}
